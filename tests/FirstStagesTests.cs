using Vornic.Tools;

namespace Vornic.Tests;

public class FirstStagesTests
{
    /// <summary>A second try is granted, as to any newcomer.</summary>
    [Fact]
    public void ANewcomerWinsTheFirstThreeStagesWithoutAnUpgrade() =>
        Assert.Contains([1, 2], seed => Pilot.Fly(100001, 100003, seed, buys: false) is { Count: 3 } flights && flights.TrueForAll(flight => flight.Won));
}
