using Vornic.Tools;

namespace Vornic.Tests;

public class FirstStagesTests
{
    [Fact]
    public void TheFirstChapterIsWonInThePictureByWhoMovesAndBuys() =>
        Assert.All(
            Pilot.PlayStages(100001, 100005, seed: 1, buys: true),
            report => Assert.True(report is { Won: true, View.PercentInView: >= 90 }, $"{report}")
        );
}
