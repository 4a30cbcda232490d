using System.Globalization;
using System.Text;
using Vornic.Data;

namespace Vornic.Tools;

/// <summary>Shows many reports side by side, a line a stage, below what a page says in its own words.</summary>
static class BalanceTable
{
    const string Mark = "<!-- The pilot writes all below this line. -->";

    static readonly (string Title, Func<StageReport, double> Value) Seconds = ("seconds", r => r.Seconds),
        Bites = ("bites", r => r.Bites),
        FirstBite = ("unbitten for, s", r => r.FirstBite ?? r.Seconds),
        InView = ("kills in view, %", r => r.View.PercentInView),
        Median = ("median in view", r => r.View.Median),
        Empty = ("empty, %", r => r.View.PercentEmpty),
        GunLevel = ("gun level", r => r.GunLevel),
        Damage = ("damage", r => r.Damage),
        Kills = ("kills", r => r.Kills),
        Crowd = ("most at once", r => r.Crowd),
        Gold = ("gold to spend", r => r.Gold);

    public static void Write(string file, List<StageReport> buying, List<StageReport> still, List<StageReport> plain)
    {
        var text = new StringBuilder(File.Exists(file) ? File.ReadAllText(file).Split(Mark)[0] : "").Append(Mark).Append("\n\n");
        Add(text, "Buying upgrades after each stage", buying, Seconds, Bites, InView, Median, Empty, GunLevel, Damage, Kills, Crowd, Gold);
        Add(text, "Standing still, with the same equipment", still, Seconds, FirstBite, Kills);
        Add(text, "Without any upgrade", plain, Seconds, Bites, Kills, Crowd);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllText(file, text.ToString().TrimEnd() + "\n");
    }

    static void Add(StringBuilder text, string title, List<StageReport> reports, params (string Title, Func<StageReport, double> Value)[] columns)
    {
        text.Append($"## {title}\n\n");
        string[] titles = ["stage", "won", "lost", "revived", .. columns.Select(column => column.Title)];
        Row(titles);
        Row(titles.Select(_ => "---"));
        foreach (var stage in reports.GroupBy(report => report.Stage))
        {
            int[] counts = [stage.Count(r => r.Won), stage.Count(r => r.End == StageReport.Ending.Lost), stage.Count(r => r.Revived)];
            Row([
                $"{stage.Key % 1000} {Name(stage.Key)}",
                .. counts.Select(count => $"{count}"),
                .. columns.Select(column => Span(stage.Min(column.Value), stage.Max(column.Value))),
            ]);
        }
        text.Append('\n');

        void Row(IEnumerable<string> cells) => text.Append("| ").AppendJoin(" | ", cells).Append(" |\n");
    }

    static string Span(double least, double most) =>
        string.Join('–', new[] { least, most }.Select(n => n.ToString("0", CultureInfo.InvariantCulture)).Distinct());

    static string Name(int stage) => TemplateHelper.TipsData.Get(TemplateHelper.PassData.Get(stage)!.missionName)!.txtcontent;
}
