using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The simulated player's input: touches, keys and the passing of time.</summary>
/// <param name="album">Null if no screenshots are taken.</param>
/// <param name="mayMeddle">Allows changes to saved data between two frames. Otherwise they throw an exception.</param>
sealed class Hand(Host host, Album? album, Census census, bool mayMeddle = true, FightSeeder? dealer = null, Audit? audit = null)
{
    const float Margin = 6;
    const int Finger = 1,
        Thumb = 2,
        FramesOfDrag = 5,
        FramesOfPicture = 3,
        FramesOfCensus = 4;

    // The points at which a widget is tried, relative to its centre and size. Other widgets may cover a part of it.
    // csharpier-ignore
    static readonly Vector2[] spots = [default, new(-.3f, 0), new(.3f, 0), new(0, .3f), new(0, -.3f), new(-.48f, 0), new(.48f, 0), new(0, -.48f), new(0, .48f)];

    static readonly Vector2 thumbSpot = new(.25f, .2f);

    readonly List<Node> under = [];
    Vector2? thumbRest;
    int changes = Saves.Changes;

    /// <summary>How long each frame is, in seconds.</summary>
    public float Frame { get; init; } = 1 / 30f;

    static Vector2 ScreenSize => new(Screen.Width, Screen.Height);

    // ---- time ----

    public void Step()
    {
        Pass(() => host.Step(Frame));
        if (Time.FrameCount % FramesOfCensus == 0)
            census.LookAtWindows();
    }

    void Pass(Action frame)
    {
        if (!mayMeddle && Saves.Changes != changes)
            throw new InvalidOperationException("A record has changed without a touch.");
        frame();
        dealer?.Watch();
        audit?.OnFrame();
        changes = Saves.Changes;
    }

    /// <summary>Runs code that changes saved data between two frames, such as a developer command.</summary>
    public void Meddle(Action what)
    {
        what();
        changes = Saves.Changes;
    }

    public void Wait(float seconds) => Until(() => false, seconds);

    public bool Until(Func<bool> done, float seconds)
    {
        for (double end = Time.Total + seconds; !done(); Step())
            if (Time.Total >= end)
                return false;
        return true;
    }

    /// <summary>Makes the player switch to another window, and return after the given time.</summary>
    public void LookAway(TimeSpan time, float seconds = .1f, bool returns = true)
    {
        Meddle(() => World.SetFocus(false));
        Wait(seconds);
        Time.ClockStart += time;
        if (returns)
            Meddle(() => World.SetFocus(true));
    }

    /// <summary>Takes a screenshot. This lasts the same number of frames whether one is saved or not, so that a seed always gives the same game.</summary>
    public void Look(string subject)
    {
        if (album?.Next(subject) is not { } file)
        {
            for (int frame = 0; frame < FramesOfPicture; frame++)
                Pass(() => host.Step(Frame));
            return;
        }
        Pass(() => host.StepAndDraw(Frame));
        Thread.Sleep(800); // floors and pictures of models are generated in the background after the first frame has requested them
        for (int frame = 2; frame <= FramesOfPicture; frame++)
            Pass(() => host.StepAndDraw(Frame, frame == FramesOfPicture ? file : null));
    }

    public void PressEscape()
    {
        Input.SetKeyDown(Key.Escape, true);
        Input.SetKeyDown(Key.Escape, false);
        Step();
    }

    // ---- widgets ----

    /// <summary>A point of the screen at which the widget isn't covered. Null if there is none.</summary>
    public Vector2? PlaceOf<T>(T target)
        where T : Component
    {
        if (!target.IsAlive() || !target.IsEnabledInScene)
            return null;
        var middle = Widgets.GetCenterOnScreen(target.Node);
        var size = target.Area.ActualSize * (Screen.Width / UIManager.Instance.m_TopCanvasTsf.Area!.ActualSize.X);
        foreach (var spot in spots)
        {
            var place = Vector2.Clamp(middle + spot * size, new(Margin), ScreenSize - new Vector2(Margin));
            if (Top(place)?.GetAbove<T>() == target)
                return place;
        }
        return null;
    }

    public Node? Top(Vector2 place)
    {
        Widgets.HitTest(place, under);
        return under.FirstOrDefault();
    }

    /// <summary>Taps a button. Returns false if it is covered, or doesn't react.</summary>
    public bool TryTap(Button? button)
    {
        if (button is not { IsClickable: true } || PlaceOf(button) is not { } place)
            return false;
        bool answered = false;
        void Answered() => answered = true;
        Button.AnyClicked += Answered;
        Tap(place);
        Button.AnyClicked -= Answered;
        return answered;
    }

    public void Tap(Vector2 place)
    {
        Input.PutFinger(Finger, place);
        Step();
        Input.LiftFinger(Finger);
        Step();
    }

    /// <summary>Scrolls the list that contains the widget towards it, by one drag.</summary>
    public void ScrollTo(Node widget)
    {
        if (!widget.ActiveInScene || widget.GetAbove<ScrollView>() is not { } list || PlaceOf(list) is not { } from)
            return;
        var way =
            (Widgets.GetCenterOnScreen(list.Node) - Widgets.GetCenterOnScreen(widget))
            * new Vector2(list.ScrollsHorizontally ? 1 : 0, list.ScrollsVertically ? 1 : 0);
        // A shorter drag would count as a tap.
        if (way.Length() < Screen.Height * .03f)
            return;
        var to = Vector2.Clamp(from + way, new(Margin), ScreenSize - new Vector2(Margin));
        // The finger pauses at the end of the drag, or the list would keep scrolling.
        for (int frame = 0; frame <= 2 * FramesOfDrag; frame++)
        {
            Input.PutFinger(Finger, Vector2.Lerp(from, to, MathF.Min(1, frame / (float)FramesOfDrag)));
            Step();
        }
        Input.LiftFinger(Finger);
        Step();
    }

    // ---- joystick ----

    /// <summary>Pushes the joystick in a direction, or releases it for a zero vector.</summary>
    public void Steer(Vector2 way)
    {
        if (way == default || Joystick.Main is not { } stick)
        {
            LetGo();
            return;
        }
        if (thumbRest == null || stick.FingerCount == 0)
        {
            LetGo();
            Step();
            var landing = ScreenSize * thumbSpot;
            if (Top(landing)?.GetAbove<Joystick>() != stick)
                return;
            thumbRest = landing;
            Input.PutFinger(Thumb, landing);
            Step();
        }
        Input.PutFinger(Thumb, thumbRest.Value + way * stick.KnobReach);
    }

    public void LetGo()
    {
        Input.LiftFinger(Thumb);
        thumbRest = null;
    }
}
