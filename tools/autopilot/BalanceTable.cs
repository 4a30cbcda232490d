using System.Globalization;
using System.Text;

namespace Vornic.Tools;

/// <summary>Shows many reports side by side, a line a stage.</summary>
static class BalanceTable
{
    public static void Write(string file, List<StageReport> upgraded, List<StageReport> plain)
    {
        var text = new StringBuilder(
            """
            # Balance

            What the pilot made of the stages, each seed on a new profile. Written by `dotnet run --project tools -- pilot 100001 100010 --seeds 5 --table docs/balance.md`.

            The first three stages can be won without an upgrade; from the fourth on upgrades are needed, and playing pays for them.


            """
        );
        Add(text, "Buying upgrades after each stage", upgraded);
        Add(text, "Without any upgrade", plain);
        if (Path.GetDirectoryName(Path.GetFullPath(file)) is { } folder)
            Directory.CreateDirectory(folder);
        File.WriteAllText(file, text.ToString().TrimEnd() + "\n");
    }

    static void Add(StringBuilder text, string title, List<StageReport> reports)
    {
        text.Append(
            $"## {title}\n\n| stage | won | revived | seconds | hearts left | gun level | damage | kills | most at once | gold to spend |\n|---|---|---|---|---|---|---|---|---|---|\n"
        );
        foreach (var stage in reports.GroupBy(report => report.Stage))
        {
            string Span(Func<StageReport, double> value) =>
                $"{stage.Min(value):0}" is var least && $"{stage.Max(value):0}" is var most && least == most ? least : $"{least}–{most}";
            text.Append(
                CultureInfo.InvariantCulture,
                $"| {stage.Key % 1000} {Name(stage.Key)} | {stage.Count(f => f.Won)} of {stage.Count()} | {stage.Count(f => f.Revived)} | {Span(f => f.Seconds)} | {Span(f => f.Hearts)} | {Span(f => f.GunLevel)} | {Span(f => f.Damage)} | {Span(f => f.Kills)} | {Span(f => f.Crowd)} | {Span(f => f.Gold)} |\n"
            );
        }
        text.Append('\n');
    }

    static string Name(int stage) => TemplateHelper.TipsData.Get(TemplateHelper.PassData.Get(stage)!.missionName)!.txtcontent;
}
