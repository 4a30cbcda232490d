using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays one player's way through stages. The game is started anew for each fight.</summary>
/// <param name="buys">Whether the player spends what he earns. Otherwise he keeps the equipment of a new player.</param>
/// <param name="still">Whether to report how each stage goes when the player stands still.</param>
/// <param name="ahead">How much farther on the curve the place is whose equipment the player gets.</param>
/// <param name="reaction">The seconds between two decisions of the player.</param>
/// <param name="triples">Whether the player watches an advertisement after each fight, for three times the gold.</param>
public sealed class Career(
    int seed,
    bool buys = true,
    bool still = false,
    bool window = false,
    string? pictures = null,
    int ahead = 0,
    bool triples = false,
    float reaction = PilotSteering.Attentive
)
{
    public const int FirstStage = 100001,
        MostTries = 3;
    static readonly TimeSpan Sitting = TimeSpan.FromMinutes(45),
        InMenus = TimeSpan.FromMinutes(1);
    static readonly DateTime FirstDay = new HostOptions().ClockStart;

    readonly List<StageReport> reports = [];
    string folder = "";
    int day,
        profiles;
    TimeSpan played;

    /// <summary>The fights in which the player really advanced, also when the reported ones were those standing still.</summary>
    public List<StageReport> Lived { get; } = [];

    /// <summary>Plays these stages. From the first stage on the player earns everything himself. For any other start he gets the equipment that the curve expects there.</summary>
    public List<StageReport> Play(int first, int last)
    {
        GameContent.Register();
        folder = Directory.CreateTempSubdirectory("pilot").FullName;
        if (first == FirstStage)
            PlayLine(last);
        else
            for (int stage = first; stage <= last; stage++)
            {
                string profile = NewProfile();
                if (buys)
                    Recording.LeaveOut(() => Equip(profile, stage));
                Report(Visit(stage, profile, still));
            }
        Directory.Delete(folder, recursive: true);
        return reports;
    }

    /// <summary>Tells for each of these places how a stage goes for somebody who stays there.</summary>
    public IEnumerable<StageReport> Hold(int stage, IEnumerable<Vector2> places)
    {
        GameContent.Register();
        folder = Directory.CreateTempSubdirectory("pilot").FullName;
        string profile = NewProfile();
        Equip(profile, stage);
        foreach (var place in places)
            if (Visit(stage, CopyOf(profile, NewProfile()), still, post: place) is { } report)
                yield return report;
        Directory.Delete(folder, recursive: true);
    }

    void Equip(string profile, int stage)
    {
        var curve = new Curve(Math.Clamp(PlaceOf(stage).Place + ahead, 1, Curve.LastPlace));
        if ((PassType?)new Tables(TemplateHelper.Folder).Get<Pass>().Get(stage)?.passType is PassType.HardPass or PassType.Challenge or PassType.CampPass)
            Outfit.SaveVeteran(profile, curve, taste: seed + stage);
        else if (triples)
            Outfit.SaveRich(profile, curve);
        else
            Outfit.Save(profile, curve);
    }

    // Includes each side story when it is due, and the hard line after the normal one. Before the last try at a stage the player replays the one before, for its gold.
    void PlayLine(int last)
    {
        string profile = NewProfile();
        for (int stage = FirstStage, tries = 1; tries <= MostTries; tries++)
        {
            if (still && tries == 1 && stage < FirstStage + HardLine.StageShift)
                Report(Visit(stage, CopyOf(profile, NewProfile()), still: true));
            if (tries == MostTries && buys && stage % 1000 > 1 && !IsSideStory(stage))
                Live(stage - 1, tries: 0);
            var report = Live(stage, tries);
            if (report == null || report.Won && stage == last)
                return;
            if (report.Won)
                (stage, tries) = (report.Next, 0);
        }

        StageReport? Live(int stage, int tries)
        {
            if (Visit(stage, profile, still: false, tries, shown: !still) is not { } report)
                return null;
            (report.Try, report.Day) = (tries, day + 1);
            Lived.Add(report);
            played += TimeSpan.FromSeconds(report.Seconds) + InMenus;
            if (played >= Sitting || report.IsTired)
                (day, played) = (day + 1, default);
            if (!still)
                Report(report);
            return report;
        }
    }

    static bool IsSideStory(int stage) => TemplateHelper.PassData.Get(stage)!.passType == (int)PassType.BranckPass;

    void Report(StageReport? report)
    {
        if (report == null)
            return;
        Console.WriteLine(report);
        reports.Add(report);
    }

    /// <param name="tries">How often the player has tried the stage; 0 for one that he has won before.</param>
    /// <param name="post">The place where the player stays.</param>
    StageReport? Visit(int stage, string profile, bool still, int tries = 1, bool shown = true, Vector2? post = null)
    {
        string? kept = shown ? pictures : null;
        using var host = new Host(
            new()
            {
                OpensWindow = shown && window || kept != null,
                Unattended = true,
                OfflineRendering = kept != null,
                Width = 540,
                Height = 960,
                Seed = seed * 7919 + stage + (tries - 1) * 1009,
                ClockStart = FirstDay.AddDays(day) + played,
                DataFolder = profile,
            }
        );
        Game.Start();
        var dealer = new FightSeeder(seed, _ => tries);
        var report = new Pilot(host, dealer, kept == null ? null : Path.Combine(kept, $"{stage}"), still, triples, post, reaction).Play(stage);
        if (report != null)
        {
            report.Seed = seed;
            if (buys)
                Shopper.Spend(dealer);
            report.ReadProfile();
        }
        if (ExceptionGuard.ExceptionCount > 0)
            Console.WriteLine($"{ExceptionGuard.ExceptionCount} faults, the last: {ExceptionGuard.LastException}");
        return report;
    }

    /// <summary>The place on the curve of a player who first reaches this stage.</summary>
    internal static Curve PlaceOf(int stage)
    {
        var tables = new Tables(TemplateHelper.Folder);
        int line = Setting(ConfigKey.INIT_PASS_ID);
        return (PassType?)tables.Get<Pass>().Get(stage)?.passType switch
        {
            PassType.MainPass => new(stage % line),
            PassType.BranckPass when tables.Get<PassBranch>().items.FirstOrDefault(branch => branch.passId == stage) is { } branch => new(branch.mainPassId),
            PassType.HardPass => Curve.OfHardStage(stage % line),
            PassType.Challenge => new(Setting(ConfigKey.DAYFIGHT_OPENPASS) % line),
            PassType.CampPass => new(TrialCamp.FirstMeets(stage, tables)),
            _ => new(Curve.ChapterLength + 1),
        };

        int Setting(string key) => Parse.Int(tables.Get<GeneralConfig>().Get(key)!.content);
    }

    string NewProfile() => Directory.CreateDirectory(Path.Combine(folder, $"{++profiles}")).FullName;

    static string CopyOf(string folder, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string file in Directory.GetFiles(folder))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (string below in Directory.GetDirectories(folder))
            CopyOf(below, Path.Combine(to, Path.GetFileName(below)));
        return to;
    }
}
