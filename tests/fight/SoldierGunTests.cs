/*
 * Loads a soldier's gun by name, lets it fire in a fresh fight and checks the damage or the
 * rockets that result. Arm enters the fight itself, so nothing that needs the scene, such as the
 * target, may be set up before it. The expected damage is read by reflection from the gun table's
 * column for the stage.
 */
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class SoldierGunTests : ProvingGround
{
    /// <summary>
    /// The column differs from the gun's name in one row: S_Soldier04 has to hurt as column
    /// S_Soldier03 says.
    /// </summary>
    [Theory]
    [InlineData("S_Soldier01", "S_Soldier01")]
    [InlineData("S_Soldier02", "S_Soldier02")]
    [InlineData("S_Soldier03", "S_Soldier03")]
    [InlineData("S_Soldier04", "S_Soldier03")]
    [InlineData("S_Soldier05", "S_Soldier05")]
    [InlineData("S_Soldier06", "S_Soldier06")]
    public void ADefendersGunHurtsAsTheStageSays(string name, string column)
    {
        var gun = Arm(name);
        var target = Crowd(1, 4)[0];
        double damage = ReflectionUtil.GetValueByProperty<Data.GunsPass_dataItem, double[]>(column, scene.GetGunPassDataItem()!)![0];
        Assert.Equal(damage, gun.GetBaseDamage());
        Assert.True(Within(2, () => Loss(target) >= damage - .01));
        Assert.Equal([(int)Enum.Parse<WeaponBulletId>(name)], scene.m_WaveMgr.m_DamageInfo.Keys);
    }

    [Fact]
    public void FurtherRocketsFollowEachShotOneAFrame()
    {
        var gun = (CampSoldierRpgGun)Arm("S_Soldier05");
        gun.ContinuousFireCount = 3;
        int Flying() => Live.OfType<RocketBullet>().Count();
        Assert.True(Within(2, () => Flying() == 1));
        // The second rocket must come within a quarter of GetDtTime() and the third a frame later.
        // The next frame adds none, so a ContinuousFireCount of 3 stands for the whole salvo,
        // first rocket included.
        Assert.True(Within(gun.GetDtTime() / 4, () => Flying() == 2));
        Steps(1);
        Assert.Equal(3, Flying());
        Steps(1);
        Assert.Equal(3, Flying());
    }

    Gun Arm(string name)
    {
        Enter();
        var soldier = new Node("Soldier", General.roleLayer);
        new Node(GameConstVal.FirePoint, soldier) { LocalAngles = new(0, 0, 90) };
        var gun = ResManager.Instance.LoadGameObject(Content.SoldierGuns.Folder + name, new Node("Hand", soldier)).Get<Gun>()!;
        gun.Init(null);
        gun.Enabled = true;
        return gun;
    }
}
