using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Does to the game whatever a player could, without sense. Throws a <see cref="StuckException"/> on a logged error and on dead input.</summary>
sealed partial class Monkey : IDisposable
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

    /// <summary>The lengths of a frame on a fast machine, a usual one and a very slow one.</summary>
    static readonly float[] frames = [1 / 60f, 1 / 30f, 1 / 30f, .1f];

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
    bool erred,
        closes;

    /// <param name="tellsAll">Whether to print each action of the monkey.</param>
    public Monkey(int seed, Census census, string language, bool tellsAll)
    {
        (dice, this.census, this.language, this.tellsAll) = (new(seed), census, language, tellsAll);
        audit = new(() => $"at {secondsBefore + Time.Total:0.0} s after: {string.Join("; ", actions.TakeLast(ToldByFinding).Select(action => action.Trim()))}");
        // csharpier-ignore
        habits = [(400, TapButton), (150, Hurry), (120, Explore), (70, TapTwice), (70, TapWithTwoFingers), (40, HoldButton), (15, HoldKey), (100, TapAnywhere), (70, Drag), (50, Escape), (60, SlideOff), (150, Pounce), (8, Resize), (4, ChangeLanguage), (15, LookAway), (10, StayAway), (10, ChangeClock), (200, Play)];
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
            closes = false;
            (hand, steering) = (new(host, null, census, audit: audit) { Frame = dice.GetItems(frames, 1)[0] }, new(dodges: true));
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
                for (double end = Math.Min(Sitting(), 60 * minutesInAll - secondsBefore); Time.Total <= end && !Host.IsQuitting && !closes; )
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
            clock = Time.Now + AnyJump();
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
        windows = OpenWindows;
        Endure("Nothing leads on", windows == before, LongestStay);
    }

    static string OpenWindows => string.Join(", ", Wndid.gWndInfo.Keys.Where(UIManager.Instance.CheckPanelExit));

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
