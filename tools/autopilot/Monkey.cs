using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Does to the game whatever a player could, without sense. Throws a <see cref="StuckException"/> on a logged error and on dead input.</summary>
sealed class Monkey : IDisposable
{
    const int Remembered = 40,
        ToldByFinding = 4,
        FirstFinger = 3,
        SecondFinger = 4;

    /// <summary>The longest time without any reaction of the game: longer than any scene that takes the input away, and than any advertisement.</summary>
    const float Patience = 45;

    /// <summary>How many seconds the monkey goes on tapping into a blocked screen.</summary>
    const float Moment = 2;

    /// <summary>The longest stay in one window. By then the monkey has tried every way out many times.</summary>
    const float LongestStay = 240;

    /// <summary>The tutorial's hand must move on after this many taps on its button.</summary>
    const int MostGuidedTaps = 5;

    /// <summary>A player who accepts all offers.</summary>
    static readonly Persona willing = new(PlayerKind.All[PlayerKind.Diligent]);

    readonly Random dice;
    readonly Census census;
    readonly Audit audit;
    readonly string language;
    readonly bool tellsAll;
    readonly (int Weight, Action Do)[] habits;
    readonly Queue<string> actions = [];
    readonly Dictionary<string, int> tapsByButton = [];
    readonly Dictionary<string, double> troubleSince = [];
    Hand hand = null!;
    PilotSteering steering = null!;
    DateTime clock = new HostOptions().ClockStart;
    double secondsBefore;
    int starts;
    string windows = "";
    Button? guided;
    int guidedTaps;
    bool erred;

    /// <param name="tellsAll">Whether to print each action of the monkey.</param>
    public Monkey(int seed, Census census, string language, bool tellsAll)
    {
        (dice, this.census, this.language, this.tellsAll) = (new(seed), census, language, tellsAll);
        audit = new(() => $"at {secondsBefore + Time.Total:0.0} s after: {string.Join("; ", actions.TakeLast(ToldByFinding).Select(action => action.Trim()))}");
        // csharpier-ignore
        habits = [(400, TapButton), (150, Hurry), (70, TapTwice), (70, TapWithTwoFingers), (40, HoldButton), (100, TapAnywhere), (70, Drag), (50, Escape), (15, LookAway), (10, StayAway), (80, Play)];
        Log.LineWritten += Hear;
    }

    public void Dispose() => Log.LineWritten -= Hear;

    void Hear(string kind, string text) => erred |= kind == "error";

    public double Minutes => secondsBefore / 60;
    public IEnumerable<string> LastActions => actions;

    /// <summary>Prints the findings. Returns true if there are none.</summary>
    public bool Report() => audit.Report();

    public override string ToString() => $"{Minutes:0} minutes, {starts} starts and {tapsByButton.Values.Sum()} taps on {tapsByButton.Count} buttons";

    /// <summary>Starts the game and plays until the game quits, the player closes it at a random moment, or his time is over.</summary>
    public void Sit(string profile, int minutesInAll)
    {
        using (
            var host = new Host(
                new()
                {
                    Width = 540,
                    Height = 960,
                    Seed = dice.Next(),
                    ClockStart = clock,
                    DataFolder = profile,
                }
            )
        )
        {
            (hand, steering) = (new(host, null, census, audit: audit), new(dodges: true));
            audit.OnStart();
            troubleSince.Clear();
            starts++;
            Prefs.Set("ads", "card");
            Game.Start();
            Note("starts the game");
            try
            {
                if (starts == 1 && hand.Until(() => General.mg?.gSystemMgr != null, Patience))
                    SystemMgr.Current.m_MiscMgr.Language = language;
                for (double end = Math.Min(dice.Next(60, 1200), 60 * minutesInAll - secondsBefore); Time.Total <= end && !Host.IsQuitting; )
                    Act();
            }
            finally
            {
                secondsBefore += Time.Total;
                audit.OnEnd();
                // Half of the runs are killed instead of closed: only what is in the files remains.
                if (starts % 2 == 0)
                {
                    Saves.Flush();
                    Saves.Halt();
                }
            }
            clock = Time.Now + Absence();
        }
        CheckLog();
    }

    void Act()
    {
        int roll = dice.Next(habits.Sum(habit => habit.Weight));
        habits.First(habit => (roll -= habit.Weight) < 0).Do();
        // Usually shorter than the opening and closing of a window.
        Wait(dice.Next(4) == 0 ? dice.NextSingle() * 2 : dice.NextSingle() * .2f);
        CheckLog();
        CheckInput();
    }

    void Wait(float seconds) => hand.Until(() => Host.IsQuitting, seconds);

    // ---- what he does ----

    void TapButton() => Touch(Aim());

    void TapAnywhere() => Touch(Anywhere());

    // Taps the buttons that lead to the next fight as soon as they appear, like an experienced player.
    void Hurry()
    {
        for (int taps = dice.Next(2, 12); taps > 0 && !Host.IsQuitting; taps--)
        {
            if (WayOn() is { IsClickable: true } button && hand.PlaceOf(button) is { } place)
                Touch(place);
            Wait(dice.NextSingle() * .15f);
        }
    }

    Button? WayOn()
    {
        if (Popups.Guided is { } guided)
            return guided;
        if (Popups.Open.LastOrDefault() is { } popup)
            return Popups.Answer(popup, ads: dice.Next(4) == 0, willing);
        if (UIManager.Instance.GetOpenPanelCompent<MainUi>(Wndid.MainPanel) is { } menu && dice.Next(3) > 0)
            return Array.Find([menu.Btnstart, menu.BtnstartHard, menu.Btnstartbranch], button => button.IsEnabledInScene);
        return UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel) is { } frame
            ? frame.m_button.m_TabItems[dice.Next(CommonUI.Pages.Length)].button
            : null;
    }

    void TapWithTwoFingers() => Touch(Aim(), Aim());

    void TapTwice()
    {
        var place = Aim();
        Touch(place);
        Touch(place);
    }

    // The other hand goes on meanwhile.
    void HoldButton()
    {
        var place = Aim();
        Note($"holds {NameAt(place)}");
        Input.PutFinger(SecondFinger, place);
        Wait(dice.NextSingle());
        dice.GetItems<Action>([TapButton, Escape, LookAway, Drag], 1)[0]();
        Wait(dice.NextSingle());
        Note("lets it go");
        Input.LiftFinger(SecondFinger);
    }

    void Touch(params Vector2[] places)
    {
        Note($"taps {string.Join(" and ", places.Select(NameAt))}");
        if (guided != null && places.Any(place => hand.Top(place)?.GetAbove<Button>() == guided))
            guidedTaps++;
        for (int i = 0; i < places.Length; i++)
            Input.PutFinger(FirstFinger + i, places[i]);
        Wait(.01f);
        for (int i = 0; i < places.Length; i++)
            Input.LiftFinger(FirstFinger + i);
        Wait(.01f);
    }

    void Drag()
    {
        var (from, to) = (Anywhere(), Anywhere());
        Note($"drags from {NameAt(from)} to {to:0}");
        for (int frame = 0, frames = dice.Next(2, 20); frame <= frames; frame++)
        {
            Input.PutFinger(FirstFinger, Vector2.Lerp(from, to, frame / (float)frames));
            Wait(.01f);
        }
        Input.LiftFinger(FirstFinger);
    }

    void Escape()
    {
        Note("presses Escape");
        hand.PressEscape();
    }

    void LookAway() => Leave(TimeSpan.Zero);

    // One time in six the clock is set back instead.
    void StayAway() => Leave(Absence() * (dice.Next(6) == 0 ? -1 : 1));

    void Leave(TimeSpan jump)
    {
        Note($"takes the focus away, and moves the clock by {jump.TotalMinutes:0} minutes");
        hand.LookAway(jump, dice.NextSingle() * 3);
    }

    // Without a spell of sense now and then he would never see a stage's end.
    void Play()
    {
        if (General.mg?.CurScene is not FightScene fight)
            return;
        Note("steers");
        for (double end = Time.Total + dice.Next(60); Time.Total < end && General.mg.CurScene == fight && !fight.Ended && fight.GetPauseRef() == 0; hand.Step())
            if (steering.Think(fight) is { } way)
                hand.Steer(way);
        hand.LetGo();
        troubleSince.Clear(); // the game isn't stuck if a fight can be played
    }

    /// <summary>Draws how long the player stays away: from a minute to three days.</summary>
    TimeSpan Absence() => TimeSpan.FromMinutes(Math.Round(Math.Pow(3 * 24 * 60, dice.NextDouble())));

    Vector2 Anywhere() => new(dice.Next(Screen.Width), dice.Next(Screen.Height));

    /// <summary>Chooses where to tap. Of two buttons that can be reached, the monkey takes the one that it knows less: so it gets deep into the windows.</summary>
    Vector2 Aim()
    {
        var buttons = Buttons();
        dice.Shuffle(buttons);
        if (buttons.Where(CanReach).Take(2).MinBy(button => tapsByButton.GetValueOrDefault(Name(button.Node))) is not { } chosen)
            return Anywhere();
        tapsByButton[Name(chosen.Node)] = tapsByButton.GetValueOrDefault(Name(chosen.Node)) + 1;
        return hand.PlaceOf(chosen)!.Value;
    }

    static Button[] Buttons() =>
        [.. Canvas.UpdateAndGetInDrawingOrder().ToArray().Where(canvas => canvas.IsRoot).SelectMany(canvas => canvas.Node.GetAll<Button>())];

    bool CanReach(Button button) =>
        button.IsClickable && hand.Top(Widgets.GetCenterOnScreen(button.Node))?.GetAbove<Button>() == button && hand.PlaceOf(button) != null;

    // ---- what he watches ----

    void CheckLog()
    {
        if (erred)
            throw new StuckException("An error was logged");
    }

    void CheckInput()
    {
        if (General.mg?.gGameCtrl is not { } game)
        {
            Endure("The game doesn't start", true);
            return;
        }
        WaitOut("Input stays blocked", game.GetHasGlobalTouchMask);
        WaitOut("The fight stands still without a window", () => General.mg.CurScene is FightScene && !Plays && !Popups.Open.Any());
        WaitOut("The stick is out of reach", () => Plays && !Popups.Open.Any() && (Joystick.Main is not { } stick || hand.PlaceOf(stick) == null));
        CheckTutorial();
        Endure("There is nothing to tap", !Plays && !Buttons().Any(button => button.IsClickable && hand.PlaceOf(button) != null));
        string before = windows;
        windows = string.Join(", ", Wndid.gWndInfo.Keys.Where(UIManager.Instance.CheckPanelExit));
        Endure("Nothing leads on", windows == before, LongestStay);
    }

    void CheckTutorial()
    {
        var now = Popups.Guided;
        if (now != guided)
            (guided, guidedTaps) = (now, 0);
        if (guidedTaps > MostGuidedTaps)
            throw new StuckException($"The tutorial's hand stays on '{guided!.Node.Name}'");
    }

    static string Place =>
        General.mg?.CurScene is FightScene fight
            ? $"stage {fight.GetPassData().id} after {fight.m_CurTime:0} s in {fight.m_TaskModeMgr.GetCurTaskMode()?.GetType().Name}, health {fight.m_MainPlayerComp.m_PlayerData.GetHp()}{(fight.Ended ? ", ended" : "")}"
            : "in the menu";

    static bool Plays => General.mg.CurScene is FightScene { Ended: false } fight && fight.GetPauseRef() == 0;

    /// <summary>Watches something that has to pass by itself. Once it lasts, the monkey keeps its hands off, or it would leave by some other way and never know.</summary>
    void WaitOut(string trouble, Func<bool> holds)
    {
        Endure(trouble, holds());
        if (!troubleSince.TryGetValue(trouble, out double since) || Time.Total - since < Moment)
            return;
        if (!hand.Until(() => Host.IsQuitting || !holds(), Patience))
            throw new StuckException($"{trouble} ({Place}; open: {windows})");
        troubleSince.Remove(trouble);
    }

    void Endure(string trouble, bool holds, float patience = Patience)
    {
        if (!holds)
            troubleSince.Remove(trouble);
        else if (troubleSince.TryAdd(trouble, Time.Total))
            return;
        else if (Time.Total - troubleSince[trouble] > patience)
            throw new StuckException($"{trouble} ({Place}; open: {windows})");
    }

    // While trouble lasts, what led to it is worth more than what he tries against it.
    void Note(string action)
    {
        if (troubleSince.Values.Any(since => Time.Total - since > Patience / 2))
            return;
        actions.Enqueue($"  {Time.Total:0.00} {action}");
        if (tellsAll)
            Console.WriteLine(actions.Last());
        if (actions.Count > Remembered)
            actions.Dequeue();
    }

    string NameAt(Vector2 place) => hand.Top(place) is { } top ? Name(top.GetAbove<Button>()?.Node ?? top) : $"{place:0}";

    static string Name(Node widget) => $"{widget.GetAbove<BaseUi>()?.GetType().Name}/{widget.Parent?.Name}/{widget.Name}";
}
