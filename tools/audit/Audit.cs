using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Looks after the player: notes where the game takes, breaks off or withholds something without his wish.</summary>
sealed class Audit : IDisposable
{
    /// <summary>What looks like a fault and isn't.</summary>
    static readonly (string Finding, string Why)[] meant = [($"the fight goes on in {nameof(BoyPlotMode)}", "the boy's visit doesn't halt it")];

    readonly AuditCheck[] checks;
    readonly Dictionary<string, (int Times, string First)> findings = [];
    readonly Func<string> occasion;
    double lastTap;

    /// <param name="occasion">When it is, for whoever wants to see it happen.</param>
    public Audit(Func<string> occasion)
    {
        this.occasion = occasion;
        checks =
        [
            new Belongings(this),
            new CampPromises(this),
            new FightEnds(this),
            new Pauses(this),
            new NewDays(this),
            new Manners(this),
            new Tutorial(this),
            new Marks(this),
        ];
        Log.Written += Hear;
    }

    public void Dispose() => Log.Written -= Hear;

    void Hear(string kind, string text)
    {
        if (kind != "info")
            Note($"{kind}: {text}");
    }

    /// <summary>Seconds since he last tapped a button.</summary>
    public double SinceTap => Time.Total - lastTap;

    /// <summary>The game has been started.</summary>
    public void Begin()
    {
        lastTap = double.NegativeInfinity;
        Button.AnyClicked += () => lastTap = Time.Total;
        foreach (var check in checks)
            check.Begin();
    }

    /// <summary>After each frame.</summary>
    public void Look()
    {
        if (General.mg?.gGameCtrl == null || SystemMgr.Current == null)
            return;
        foreach (var check in checks)
            check.Look();
    }

    /// <summary>He has done all that he wanted to do today.</summary>
    public void EndDay()
    {
        foreach (var check in checks)
            check.EndDay();
    }

    /// <param name="details">What differs from time to time.</param>
    public void Note(string finding, string details = "")
    {
        var (times, first) = findings.GetValueOrDefault(finding);
        findings[finding] = (times + 1, times > 0 ? first : $"{occasion()}{(details == "" ? "" : $", {details}")}");
    }

    /// <summary>True when all that it found is meant so.</summary>
    public bool Report()
    {
        foreach (var (finding, (times, first)) in findings.OrderBy(finding => finding.Key))
            Console.WriteLine($"  {(Reason(finding) is { } why ? $"{finding}: {why}" : $"! {finding}")} ({times} times; first {first})");
        return findings.Keys.All(finding => Reason(finding) != null);
    }

    static string? Reason(string finding) => meant.FirstOrDefault(excuse => finding.Contains(excuse.Finding)).Why;
}
