/*
 * Turns reports of fights into tables in Markdown and puts them into a page, where each tool owns
 * one part behind a mark. WriteLine does this for whole careers and WriteRange for measurements of
 * single weapons; both collect their text in a StringBuilder and end in Replace, which leaves the
 * other parts alone. The columns are pairs of a title and a function on a report, so the tables
 * can share them. Nearly every cell passes through Span or Text, which fix the rounding and the
 * number format.
 */
using System.Globalization;
using System.Text;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Writes the figures of many fights into a page of docs/, a line for each stage, below the text that people have written.</summary>
static partial class BalanceTable
{
    /// <summary>
    /// Separates the parts of a page. With another text here, Replace would no longer find the
    /// parts in existing pages and would append new ones.
    /// </summary>
    const string Mark = "<!-- Written by tools/";

    /// <summary>
    /// Columns to choose from for Add and the other tables. A fight without a bite has no FirstBite
    /// and counts with its whole length: 90 seconds without one give 90.
    /// </summary>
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

    /// <summary>A player with all his fights on the line, and with how the same stages go when he stands still.</summary>
    public sealed record Player(string Name, List<StageReport> Lived, List<StageReport> Still);

    /// <summary>For the firing range: the place on the curve at which each step of a gun is measured.</summary>
    public static readonly int[] StepPlaces = [4, 8, 14, 22, 32, 44];

    /// <summary>
    /// Needs at least one player, since Bosses takes its stages from the first. The order of the
    /// list is also the order of the columns and sections.
    /// </summary>
    public static void WriteLine(string file, List<Player> players, List<StageReport> plain)
    {
        var text = new StringBuilder();
        Sum(text, players, plain);
        Bosses(text, players);
        foreach (var player in players)
            Add(
                text,
                player.Name,
                player.Lived,
                Seconds,
                Bites,
                InView,
                Median,
                Empty,
                Lull,
                Kills,
                GunLevel,
                Level,
                Skills,
                Companion,
                Medals,
                Survivors,
                Day
            );
        foreach (var player in players)
            Add(text, $"{player.Name}, standing still", player.Still, Seconds, FirstBite, Kills);
        Add(text, "Without any purchase", plain, Seconds, Bites, Kills);
        Replace(file, "pilot", text);
    }

    /// <summary>
    /// Measures each kind of weapon at places of the curve and writes the part "range". Second
    /// weapons and pets get two places, 14 and 32; the lone boss gets those from 14 on.
    /// </summary>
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
        // The first piece is what stands before any mark. A missing file counts as empty text, so
        // the page is then created with this part alone.
        List<string> parts = [.. (File.Exists(file) ? File.ReadAllText(file) : "").Split(Mark)];
        // The full stop and the space belong to the name: without them "pilot" would also match
        // the part "pilot beside".
        int place = parts.FindIndex(part => part.StartsWith($"{tool}. "));
        if (place >= 0)
            parts.RemoveAt(place);
        // An existing part keeps its place and a new one goes to the end. All that stood between
        // its mark and the next is replaced, so text written there by hand is lost.
        parts.Insert(place >= 0 ? place : parts.Count, $"{tool}. -->\n\n{text.ToString().TrimEnd()}\n\n");
        File.WriteAllText(file, string.Join(Mark, parts).TrimEnd() + "\n");
    }

    /// <summary>
    /// Sets what is asked beside what each player reached. Most rows first reduce each seed to one
    /// number and then show the span over the seeds; the rows with Within take single won fights
    /// instead.
    /// </summary>
    static void Sum(StringBuilder text, List<Player> players, List<StageReport> plain)
    {
        text.Append("## The curve\n\n");
        Table(
            text,
            ["", "asked", .. players.Select(player => player.Name)],
            [
                Row("Last stage won", $"{Curve.Stages}", one => Span(Seeds(one).Select(Reached))),
                Row("Seconds of a won stage", "60–150", one => Within(one, Seconds.Value, 60, 150)),
                Row("Kills in view, %", "90 at least", one => Within(one, InView.Value, 90, 100)),
                Row("Median in view", "10 at least", one => Within(one, Median.Value, 10, 1000)),
                Row("Nobody in view, %", "10 at most", one => Within(one, Empty.Value, 0, 10)),
                Row("Most tries at one stage", $"{Career.MostTries} at most", one => Span(Seeds(one).Select(seed => (double)seed.Max(r => r.Try)))),
                Row("Lost fights", "", one => Span(Seeds(one).Select(seed => (double)seed.Count(r => !r.Won)))),
                Row("Replays", $"{Curve.Stages / 4} at most", one => Span(Seeds(one).Select(seed => (double)seed.Count(r => r.Try == 0)))),
                Row("Bites in the first stage", "few", one => Span(one.Lived.Where(r => r.Stage == Career.FirstStage).Select(Bites.Value))),
                Row("Standing still at the start loses, from the second stage on", "on 4 seeds of 5", StillLost),
                Row("Days of 45 minutes", "7 at most", one => Span(Seeds(one).Select(seed => seed.Max(Day.Value)))),
            ]
        );
        // These reports have no Player around them, so they are grouped by seed here; Reached
        // itself drops the stages off the line.
        text.Append(
            $"Without any purchase, the last stage won is {Span(plain.GroupBy(r => r.Seed).Select(Reached))}; asked is below {Curve.ChapterLength}.\n\n"
        );

        string[] Row(string title, string asked, Func<Player, string> value) => [title, asked, .. players.Select(value)];

        // The highest number among the won stages of the line, or 0 for a seed without a win.
        static double Reached(IEnumerable<StageReport> seed) => seed.Where(r => r.Won && IsOfLine(r)).Select(Number).DefaultIfEmpty().Max();

        // The first stage is left out, as the title of the row says.
        static string StillLost(Player player)
        {
            var standing = player.Still.Where(r => r.Stage != Career.FirstStage && IsOfLine(r)).ToList();
            return $"{standing.Count(r => r.End == StageReport.Ending.Lost)} of {standing.Count}";
        }

        // Rounds before it compares, so that the count agrees with the whole numbers shown: with
        // 60 as the least, 59.6 is inside and 59.4 is outside.
        static string Within(Player player, Func<StageReport, double> value, double least, double most)
        {
            var won = FirstWins(player).Select(value).ToList();
            return $"{Span(won)}; {won.Count(one => Math.Round(one) < least || Math.Round(one) > most)} of {won.Count} outside";
        }
    }

    /// <summary>
    /// Replays stay in, with 0 as their Try, because the rows for replays and lost fights count
    /// them.
    /// </summary>
    static IEnumerable<IGrouping<int, StageReport>> Seeds(Player player) => player.Lived.Where(IsOfLine).GroupBy(r => r.Seed);

    /// <summary>
    /// Try is 0 for a replay, so wins in replays don't enter the figures.
    /// </summary>
    static IEnumerable<StageReport> FirstWins(Player player) => player.Lived.Where(r => r is { Won: true, Try: > 0 } && IsOfLine(r));

    static void Bosses(StringBuilder text, List<Player> players)
    {
        text.Append("## Bosses\n\nSeconds from the first sight of him to his death; asked is 25 to 60.\n\n");
        // The first player's wins decide which stages with a boss get a row. Another player who
        // didn't win there shows 0, since Span gives 0 for no numbers.
        Table(
            text,
            ["stage", .. players.Select(player => player.Name)],
            FirstWins(players[0])
                .Where(r => r.BossSeconds != null)
                .DistinctBy(r => r.Stage)
                .Select(stage =>
                    (string[])
                        [
                            Name(stage),
                            .. players.Select(player => Span(FirstWins(player).Where(r => r.Stage == stage.Stage).Select(r => (double)(r.BossSeconds ?? 0)))),
                        ]
                )
        );
    }

    // A gun is measured only at the steps that it can have there.
    static void Range(StringBuilder text, string title, int kind, int[] places, int seeds, bool boss = false)
    {
        // One row for each weapon, with its seconds in the order of places. Null stands for a gun
        // whose qualevel is above the GunStep at that place, and it becomes an empty cell.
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
        // Max and Min pass over null, so a gun that can't be had yet doesn't count. Times of 40
        // and 32 seconds give 1.25; a column of nulls stays empty.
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

    /// <summary>
    /// One row for each stage, in the order in which the stages first appear in the reports.
    /// Replays are left out. Lost means the ending Lost here, not merely a fight that wasn't won as
    /// in Sum, so won and lost needn't add up to all fights.
    /// </summary>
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
        // The later Prepend comes out on top: titles, then the line of dashes that Markdown needs,
        // then the rows. Each row must have as many cells as there are titles.
        foreach (string[] cells in rows.Prepend([.. titles.Select(_ => "---")]).Prepend(titles))
            text.Append("| ").AppendJoin(" | ", cells).Append(" |\n");
        // The empty line ends the table, so that the next text isn't taken for a row.
        text.Append('\n');
    }

    /// <summary>
    /// Rounds first and then drops a repeated number: 11.8 and 12.3 give "12", while 3 and 7 give
    /// "3–7". No numbers give "0", so callers that want an empty cell must test for that
    /// themselves.
    /// </summary>
    static string Span(IEnumerable<double> numbers) =>
        string.Join('–', new[] { numbers.DefaultIfEmpty().Min(), numbers.DefaultIfEmpty().Max() }.Select(n => Text(n, "0")).Distinct());

    /// <summary>
    /// The invariant culture keeps the decimal point the same on each machine, and null becomes an
    /// empty cell.
    /// </summary>
    static string Text(double? number, string format) => number?.ToString(format, CultureInfo.InvariantCulture) ?? "";

    /// <summary>
    /// Keeps the last three digits of the id, so 2015 would give 15. Stages of different kinds can
    /// share a number, which is why callers test IsOfLine as well.
    /// </summary>
    static int Number(StageReport report) => report.Stage % 1000;

    static bool IsOfLine(StageReport report) => Kind(report) == PassType.MainPass;

    /// <summary>
    /// The stage must be in PassData; the lookup has no fallback.
    /// </summary>
    static PassType Kind(StageReport report) => (PassType)TemplateHelper.PassData.Get(report.Stage)!.passType;

    /// <summary>
    /// A stage off the line shows its whole id, so that it can't be mistaken for the one on the
    /// line with the same number.
    /// </summary>
    static string Name(StageReport report) =>
        $"{(IsOfLine(report) ? Number(report) : report.Stage)} {TemplateHelper.TipsData.Get(TemplateHelper.PassData.Get(report.Stage)!.missionName)!.txtcontent}";
}
