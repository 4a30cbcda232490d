/*
 * Lets a Career play the first stages with a fixed seed and judges its reports, one for each
 * stage.
 */
using Vornic.Tools;

namespace Vornic.Tests;

// With one seed each. For docs/balance.md these stages are measured with five.
public class FirstStagesTests
{
    [Fact]
    public void WhoMovesWinsTheFirstStagesAndSeesTheFight() =>
        Assert.All(
            new Career(seed: 2).Play(100002, 100004),
            report => Assert.True(report is { Won: true, View: { PercentInView: >= 85, Median: >= 8 } }, $"{report}")
        );

    [Fact]
    public void StandingStillIsForgivenOnlyInTheFirstStage()
    {
        var reports = new Career(seed: 1, still: true).Play(100001, 100003);
        // Null, for no bite at all, passes too. Of the later stages, one loss is enough.
        Assert.True(reports[0].FirstBite is null or > 20, $"{reports[0]}");
        Assert.Contains(reports.Skip(1), report => report.End == StageReport.Ending.Lost);
    }
}
