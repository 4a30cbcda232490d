/*
 * Builds the table of the stages beside the normal line from two sets of fights, one with a hero
 * who moves and one with a hero who stands still, and hands it to Replace as the part "pilot
 * beside". Wins, losses and revivals count all the moving fights of a stage, but the spans take
 * the fights that Counts lets through.
 */
using System.Text;

namespace Vornic.Tools;

// The hard line, the challenges and the defences, with the equipment that the curve expects there.
static partial class BalanceTable
{
    public static void WriteBeside(string file, List<StageReport> moving, List<StageReport> still)
    {
        var text = new StringBuilder($"## Beside the normal line, on {moving.DistinctBy(r => r.Seed).Count()} seeds\n\n");
        text.Append("The figures are those of the fights that he won, and of every first try at the Chairman.\n\n");
        var columns = new[] { Seconds, Bites, InView, Median, Empty, Lull };
        // Rows follow the moving fights; a stage found in the other list alone gets none. Without
        // a fight that counts, the spans stay empty instead of showing 0.
        Table(
            text,
            ["stage", GunLevel.Title, "won", "lost", "revived", .. columns.Select(column => column.Title), "standing still loses"],
            moving
                .GroupBy(report => report.Stage)
                .Select(stage =>
                    (string[])
                        [
                            Name(stage.First()),
                            Span(stage.Select(GunLevel.Value)),
                            $"{stage.Count(r => r.Won)}",
                            $"{stage.Count(r => !r.Won)}",
                            $"{stage.Count(r => r.Revived)}",
                            .. columns.Select(column => stage.Any(Counts) ? Span(stage.Where(Counts).Select(column.Value)) : ""),
                            $"{still.Count(r => r.Stage == stage.Key && r.End == StageReport.Ending.Lost)} of {still.Count(r => r.Stage == stage.Key)}",
                        ]
                )
        );
        Replace(file, "pilot beside", text);

        static bool Counts(StageReport report) => report.Won || report.Stage == Balance.Chairman;
    }
}
