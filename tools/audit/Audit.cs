using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Watches the running game for what a player would take for a bug: items that disappear, fights that break off, popups at the wrong moment.</summary>
sealed class Audit
{
    /// <summary>Findings that are intended: a part of the finding's text, and the reason.</summary>
    static readonly (string Finding, string Why)[] intended = [($"the fight goes on in {nameof(BoyPlotMode)}", "the boy's visit doesn't pause it")];

    AuditCheck[] checks;
    bool isDeleted;
    readonly Dictionary<string, (int Times, string First)> findings = [];
    readonly Func<string> when;
    double lastClick,
        lastTouch;

    /// <param name="when">Describes the present moment, so that a finding can be reproduced.</param>
    public Audit(Func<string> when)
    {
        this.when = when;
        checks = NewChecks();
    }

    AuditCheck[] NewChecks() =>
        [
            new BelongingsCheck(this),
            new CampTaskCheck(this),
            new CampMarkCheck(this),
            new FightEndCheck(this),
            new PauseCheck(this),
            new NewDayCheck(this),
            new PopupCheck(this),
            new TutorialCheck(this),
            new PromiseCheck(this),
            new ProgressCheck(this),
            new PriceCheck(this),
            new ClockCheck(this),
        ];

    void OnLog(string kind, string text)
    {
        if (kind != "info")
            Add($"{kind}: {text}");
    }

    /// <summary>Seconds since a button was last clicked.</summary>
    public double SinceClick => Time.Total - lastClick;

    /// <summary>Seconds since a finger was on the screen.</summary>
    public double SinceTouch => Time.Total - lastTouch;

    /// <summary>Begins to watch a game that has been started.</summary>
    public void OnStart()
    {
        Log.LineWritten += OnLog;
        lastClick = lastTouch = double.NegativeInfinity;
        Button.AnyClicked += () => lastClick = Time.Total;
        isDeleted = false;
        foreach (var check in checks)
            check.OnStart();
    }

    /// <summary>Stops watching, before the game is closed.</summary>
    public void OnEnd() => Log.LineWritten -= OnLog;

    /// <summary>Runs all checks. To be called after each frame.</summary>
    public void OnFrame()
    {
        if (General.mg?.gGameCtrl == null || SystemMgr.Current == null)
            return;
        if (Input.Touches.Count > 0)
            lastTouch = Time.Total;
        if (!isDeleted && SystemMgr.Current.m_MiscMgr.m_DeleteData != 0)
        {
            isDeleted = true;
            checks = NewChecks(); // what the player has deleted isn't missed
            foreach (var check in checks)
                check.OnStart();
        }
        foreach (var check in checks)
            check.OnFrame();
    }

    /// <summary>Runs the checks for a day's end. To be called on a day on which the player has looked at the whole game, and not only fought.</summary>
    public void OnDayEnd()
    {
        foreach (var check in checks)
            check.OnDayEnd();
    }

    /// <param name="finding">What looks wrong. Findings with the same text are counted.</param>
    /// <param name="details">More about the finding, printed for the first one.</param>
    public void Add(string finding, string details = "")
    {
        var (times, first) = findings.GetValueOrDefault(finding);
        findings[finding] = (times + 1, times > 0 ? first : $"{when()}{(details == "" ? "" : $", {details}")}");
    }

    /// <summary>Prints the findings. Returns true if all of them are intended.</summary>
    public bool Report()
    {
        foreach (var (finding, (times, first)) in findings.OrderBy(finding => finding.Key))
            Console.WriteLine($"  {(Reason(finding) is { } why ? $"Intended: {finding}: {why}" : $"! {finding}")} ({times} times, first {first})");
        return findings.Keys.All(finding => Reason(finding) != null);
    }

    static string? Reason(string finding) => intended.FirstOrDefault(one => finding.Contains(one.Finding)).Why;
}
