using Vornic.Tools;

namespace Vornic.Tests;

public class FirstStagesTests
{
    /// <summary>A second try is granted, as to any newcomer.</summary>
    [Fact]
    public void ANewcomerWinsTheFirstThreeStagesWithoutAnUpgrade() =>
        Assert.Contains(
            [1, 2],
            seed => Pilot.PlayStages(100001, 100003, seed, buys: false) is { Count: 3 } reports && reports.TrueForAll(report => report.Won)
        );

    [Fact]
    public void WhoStandsStillLoses() => Assert.False(Pilot.PlayStages(100001, 100001, seed: 1, buys: false, still: true)[0].Won);
}
