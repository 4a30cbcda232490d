using Vornic.Tools;

namespace Vornic.Tests;

public class BalanceTests
{
    [Fact]
    public void TheTablesAreWhatTheScriptWrites() => Assert.Empty(Balance.Stale(TemplateHelper.Folder));

    /// <summary>
    /// A lent gun is as strong as its template says, which the balance script doesn't write. What the player has built into his own can double it, so a lent one
    /// can be a loss for some, but not by far.
    /// </summary>
    [Fact]
    public void ALentGunFellsABossAtLeastHalfAsFastAsTheHerosOwn()
    {
        Content.GameContent.Register();
        Assert.DoesNotContain(Tools.FiringRange.Loans(), loan => loan.Gain is < .5 or > 3.5);
    }

    /// <summary>An elite tries each weapon's row, and one that its stage doesn't name would have a chance of its own.</summary>
    [Fact]
    public void ElitesLeaveOnlyWhatTheirStageLends()
    {
        var tables = new Data.Tables(TemplateHelper.Folder);
        string[] loans = [.. Balance.Loans.Select(loan => $"{loan.Pickup}")];
        int[] drops = [.. tables.Get<Data.Drop>().items.Where(drop => drop.prop.Length == 1 && loans.Contains(drop.prop[0])).Select(drop => drop.id)];
        Assert.Equal(loans.Length, drops.Length);
        Assert.All(
            tables.Get<Data.Pass>().items,
            stage =>
                Assert.All(
                    drops,
                    drop => Assert.True(Array.IndexOf(stage.dropID, drop) is >= 0 and var at && stage.dropRate[at] is 0 or > 1000, $"{stage.id}: {drop}")
                )
        );
    }
}
