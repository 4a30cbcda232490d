using System.Globalization;
using System.Text;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Writes the figures of many fights into a page of docs/, a line for each stage, below the text that people have written.</summary>
static partial class BalanceTable
{
    const string Mark = "<!-- Written by tools/";

    static readonly (string Title, Func<StageReport, double> Value) Seconds = ("seconds", r => r.Seconds),
        Bites = ("bites", r => r.Bites),
        FirstBite = ("unbitten for, s", r => r.FirstBite ?? r.Seconds),
        InView = ("kills in view, %", r => r.View.PercentInView),
        Median = ("median in view", r => r.View.Median),
        Empty = ("empty, %", r => r.View.PercentEmpty),
        Lull = ("lull, %", r => r.View.PercentLull),
        GunLevel = ("gun level", r => r.GunLevel),
        Level = ("hero level", r => r.Level),
        Skills = ("skills", r => r.Skills),
        Companion = ("second weapon", r => r.Companion),
        Kills = ("kills", r => r.Kills),
        Medals = ("medals", r => r.Medals),
        Survivors = ("survivors", r => r.Survivors),
        Day = ("day", r => r.Day);

    /// <summary>For the firing range: the place on the curve at which each step of a gun is measured.</summary>
    static readonly int[] StepPlaces = [4, 8, 14, 22, 32, 44];

    public static void WriteLine(string file, List<StageReport> buying, List<StageReport> still, List<StageReport> plain)
    {
        var text = new StringBuilder();
        Sum(text, buying, still, plain);
        Add(text, "Buying as he goes", buying, Seconds, Bites, InView, Median, Empty, Lull, Kills, GunLevel, Level, Skills, Companion, Medals, Survivors, Day);
        Add(text, "Standing still, with the same equipment", still, Seconds, FirstBite, Kills);
        Add(text, "Without any purchase", plain, Seconds, Bites, Kills);
        Replace(file, "pilot", text);
    }

    public static void WriteRange(string file, int seeds)
    {
        var text = new StringBuilder();
        NewGame.Run(seed: 1, () => true); // loads the tables
        Range(text, "Guns", ItemTypeConstVal.BASE_MAIN_WEAPON, StepPlaces, seeds);
        Range(text, "Guns against a lone boss", ItemTypeConstVal.BASE_MAIN_WEAPON, StepPlaces[2..], seeds, boss: true);
        Range(text, "Second weapons, beside the rifle", ItemTypeConstVal.SUB_WEAPON, [StepPlaces[2], StepPlaces[4]], seeds);
        Range(text, "Pets, beside the rifle", ItemTypeConstVal.PET, [StepPlaces[2], StepPlaces[4]], seeds);
        Replace(file, "range", text);
    }

    /// <summary>Replaces the part of a page that belongs to this tool.</summary>
    static void Replace(string file, string tool, StringBuilder text)
    {
        List<string> parts = [.. (File.Exists(file) ? File.ReadAllText(file) : "").Split(Mark)];
        int place = parts.FindIndex(part => part.StartsWith($"{tool}. "));
        if (place >= 0)
            parts.RemoveAt(place);
        parts.Insert(place >= 0 ? place : parts.Count, $"{tool}. -->\n\n{text.ToString().TrimEnd()}\n\n");
        File.WriteAllText(file, string.Join(Mark, parts).TrimEnd() + "\n");
    }

    static void Sum(StringBuilder text, List<StageReport> buying, List<StageReport> still, List<StageReport> plain)
    {
        var players = buying.GroupBy(r => r.Seed).ToList();
        var won = buying.Where(r => r is { Won: true, Try: > 0 } && IsOfLine(r)).ToList();
        var standing = still.Where(r => r.Stage != Career.FirstStage && IsOfLine(r)).ToList();
        text.Append("## The curve\n\n");
        Table(
            text,
            ["", "asked", $"on {players.Count} seeds"],
            [
                ["Last stage won", $"{Curve.Stages}", Span(players.Select(Reached))],
                [
                    "Seconds of a won stage",
                    "60–150",
                    $"{Span(won.Select(r => (double)r.Seconds))}; {won.Count(r => Math.Round(r.Seconds) is < 60 or > 150)} of {won.Count} outside",
                ],
                ["Most tries at one stage", $"{Career.MostTries} at most", Span(players.Select(one => (double)one.Where(IsOfLine).Max(r => r.Try)))],
                ["Lost fights", "", Span(players.Select(one => (double)one.Count(r => !r.Won && IsOfLine(r))))],
                ["Replays", $"{Curve.Stages / 4} at most", Span(players.Select(one => (double)one.Count(r => r.Try == 0 && IsOfLine(r))))],
                ["Bites in the first stage", "few", Span(buying.Where(r => r.Stage == Career.FirstStage).Select(Bites.Value))],
                ["Standing still at the start loses, from the second stage on", "always", $"{standing.Count(r => r.End == StageReport.Ending.Lost)} of {standing.Count}"],
                ["Last stage won without any purchase", $"below {Curve.ChapterLength}", Span(plain.GroupBy(r => r.Seed).Select(Reached))],
                ["Days of 45 minutes, without advertisements", "7 at most", Span(players.Select(one => one.Where(IsOfLine).Max(Day.Value)))],
            ]
        );

        static double Reached(IEnumerable<StageReport> player) => player.Where(r => r.Won && IsOfLine(r)).Select(Number).DefaultIfEmpty().Max();
    }

    // A gun is measured only at the steps that it can have there.
    static void Range(StringBuilder text, string title, int kind, int[] places, int seeds, bool boss = false)
    {
        var rows = TemplateHelper
            .ShowOrderGun[kind]
            .Values.ToList()
            .ConvertAll(arm =>
                (
                    Name: arm.gamename,
                    Seconds: Array.ConvertAll(
                        places,
                        place =>
                            kind == ItemTypeConstVal.BASE_MAIN_WEAPON && new Curve(place).GunStep < arm.qualevel
                                ? (double?)null
                                : FiringRange.Seconds(arm.name, new(place), seeds, boss)
                    )
                )
            );
        var spreads = places.Select((_, i) => rows.Max(row => row.Seconds[i]) / rows.Min(row => row.Seconds[i]));
        text.Append($"## {title}\n\n");
        Table(
            text,
            [boss ? "seconds for the Foreman" : "seconds for the same crowd", .. places.Select(place => $"gun level {new Curve(place).GunLevel}")],
            [
                .. rows.Select(row => row.Seconds.Select(seconds => Text(seconds, "0")).Prepend(row.Name).ToArray()),
                ["**slowest to fastest**", .. spreads.Select(spread => Text(spread, "0.00"))],
            ]
        );
    }

    static void Add(StringBuilder text, string title, List<StageReport> reports, params (string Title, Func<StageReport, double> Value)[] columns)
    {
        text.Append($"## {title}\n\n");
        Table(
            text,
            ["stage", "won", "lost", "revived", .. columns.Select(column => column.Title)],
            reports
                .Where(report => report.Try > 0)
                .GroupBy(report => report.Stage)
                .Select(stage =>
                    (string[])
                        [
                            Name(stage.First()),
                            $"{stage.Count(r => r.Won)}",
                            $"{stage.Count(r => r.End == StageReport.Ending.Lost)}",
                            $"{stage.Count(r => r.Revived)}",
                            .. columns.Select(column => Span(stage.Select(column.Value))),
                        ]
                )
        );
    }

    static void Table(StringBuilder text, string[] titles, IEnumerable<string[]> rows)
    {
        foreach (string[] cells in rows.Prepend([.. titles.Select(_ => "---")]).Prepend(titles))
            text.Append("| ").AppendJoin(" | ", cells).Append(" |\n");
        text.Append('\n');
    }

    static string Span(IEnumerable<double> numbers) =>
        string.Join('–', new[] { numbers.DefaultIfEmpty().Min(), numbers.DefaultIfEmpty().Max() }.Select(n => Text(n, "0")).Distinct());

    static string Text(double? number, string format) => number?.ToString(format, CultureInfo.InvariantCulture) ?? "";

    static int Number(StageReport report) => report.Stage % 1000;

    static bool IsOfLine(StageReport report) => Kind(report) == PassType.MainPass;

    static PassType Kind(StageReport report) => (PassType)TemplateHelper.PassData.Get(report.Stage)!.passType;

    static string Name(StageReport report) =>
        $"{(IsOfLine(report) ? Number(report) : report.Stage)} {TemplateHelper.TipsData.Get(TemplateHelper.PassData.Get(report.Stage)!.missionName)!.txtcontent}";
}
