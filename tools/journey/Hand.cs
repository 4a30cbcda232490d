using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>All that a player can do to the game: touch it, and let time pass.</summary>
/// <param name="album">Null where no pictures are kept.</param>
/// <param name="mayMeddle">Otherwise it is a fault when a record changes between two frames.</param>
sealed class Hand(Host host, Album? album, Census census, bool mayMeddle = true, FightSeeder? dealer = null, Audit? audit = null)
{
    const float Frame = 1 / 30f,
        Margin = 6;
    const int Finger = 1,
        Thumb = 2,
        FramesOfDrag = 5,
        FramesOfPicture = 3,
        FramesOfCensus = 4;

    // Where he tries a widget, in parts of its size from its middle. Something else may lie over some of it.
    // csharpier-ignore
    static readonly Vector2[] spots = [default, new(-.3f, 0), new(.3f, 0), new(0, .3f), new(0, -.3f), new(-.48f, 0), new(.48f, 0), new(0, -.48f), new(0, .48f)];

    static readonly Vector2 thumbSpot = new(.25f, .2f);

    readonly List<Node> under = [];
    Vector2? thumbRest;
    int changes = Saves.Changes;

    static Vector2 ScreenSize => new(Screen.Width, Screen.Height);

    // ---- time ----

    public void Step()
    {
        Pass(() => host.Step(Frame));
        if (Time.Frame % FramesOfCensus == 0)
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

    /// <summary>Does something between two frames that may change records.</summary>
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

    /// <summary>Turns to another window, and comes back when so much time has passed.</summary>
    public void LookAway(TimeSpan time, float seconds = .1f, bool returns = true)
    {
        Meddle(() => World.Focus(false));
        Wait(seconds);
        Time.Start += time;
        if (returns)
            Meddle(() => World.Focus(true));
    }

    /// <summary>Takes as long with a picture as without, so that a seed gives the same game.</summary>
    public void Look(string subject)
    {
        if (album?.Next(subject) is not { } file)
        {
            for (int frame = 0; frame < FramesOfPicture; frame++)
                Pass(() => host.Step(Frame));
            return;
        }
        Pass(() => host.Draw(Frame));
        Thread.Sleep(800); // floors and pictures of models come from the background, once a frame has asked for them
        for (int frame = 2; frame <= FramesOfPicture; frame++)
            Pass(() => host.Draw(Frame, frame == FramesOfPicture ? file : null));
    }

    public void PressEscape()
    {
        Input.PressKey(Key.Escape, true);
        Input.PressKey(Key.Escape, false);
        Step();
    }

    // ---- widgets ----

    /// <summary>A point of the screen at which this is on top, or null.</summary>
    public Vector2? PlaceOf<T>(T target)
        where T : Component
    {
        if (!target.IsAlive() || !target.IsOn)
            return null;
        var middle = Widgets.CenterOnScreen(target.Node);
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

    /// <summary>False where it can't be reached, or didn't answer.</summary>
    public bool TryTap(Button? button)
    {
        if (button is not { Usable: true } || PlaceOf(button) is not { } place)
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

    /// <summary>Pushes the list that holds a widget towards it, by one drag.</summary>
    public void ScrollTo(Node widget)
    {
        if (!widget.ActiveInScene || widget.GetAbove<ScrollView>() is not { } list || PlaceOf(list) is not { } from)
            return;
        var way = (Widgets.CenterOnScreen(list.Node) - Widgets.CenterOnScreen(widget)) * new Vector2(list.Horizontal ? 1 : 0, list.Vertical ? 1 : 0);
        // A shorter drag would be a tap.
        if (way.Length() < Screen.Height * .03f)
            return;
        var to = Vector2.Clamp(from + way, new(Margin), ScreenSize - new Vector2(Margin));
        // The finger rests at the end, or the list would glide on.
        for (int frame = 0; frame <= 2 * FramesOfDrag; frame++)
        {
            Input.PutFinger(Finger, Vector2.Lerp(from, to, MathF.Min(1, frame / (float)FramesOfDrag)));
            Step();
        }
        Input.LiftFinger(Finger);
        Step();
    }

    // ---- the stick ----

    /// <summary>Holds the stick one way, or lets it go for none.</summary>
    public void Steer(Vector2 way)
    {
        if (way == default || Joystick.Main is not { } stick)
        {
            LetGo();
            return;
        }
        if (thumbRest == null || stick.Touches == 0)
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
        Input.PutFinger(Thumb, thumbRest.Value + way * stick.Reach);
    }

    public void LetGo()
    {
        Input.LiftFinger(Thumb);
        thumbRest = null;
    }
}
