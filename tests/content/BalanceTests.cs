using Vornic.Tools;

namespace Vornic.Tests;

public class BalanceTests
{
    [Fact]
    public void TheTablesAreWhatTheScriptWrites() => Assert.Empty(Balance.Stale(TemplateHelper.Folder));

    /// <summary>
    /// The power of these pets and weapons is set in their templates, which the balance script doesn't write. The hero's own gun has others built in, and more
    /// levels if he takes three times the gold, so one that is only a little stronger than the curve's would be a loss.
    /// </summary>
    [Fact]
    public void ALentGunIsStrongerThanTheHerosOwnButNotByFar()
    {
        Content.GameContent.Register();
        var tables = new Data.Tables(TemplateHelper.Folder);
        foreach (var (pickup, first, last) in Balance.Loans)
        {
            if (Templates.Find($"Prefabs/Prop/{pickup}")!.Get<WeaponProp>() is not { SecondWeapon: false } loan)
                continue;
            var gun = tables.Get<Data.Item>().items.First(item => item.name == $"{loan.m_WamponName}");
            var curve = new Tools.Curve((first + last) / 2);
            double lent = loan.DamageCoefficient * Attack(1) * Tools.Curve.Steps[gun.qualevel].Attack,
                own = Attack(curve.GunLevel) * Tools.Curve.Steps[curve.GunStep].Attack;
            Assert.True(lent / own is > 1.8 and < 3.2, $"{pickup}: {lent / own}");

            double Attack(int level) => ReflectionUtil.GetValueByProperty<Data.Guns_dataItem, double[]>(gun.name, tables.Get<Data.Guns_data>().Get(level)!)![0];
        }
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
