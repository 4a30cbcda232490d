using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>The buffs that are learnt in the camp, and what they do in a fight.</summary>
public class CampBuffTests : ProvingGround
{
    const string Gun = "weapon_mg",
        SlowGun = "weapon_awp",
        Second = "weapon_hgrenade",
        Pet = "Dog";

    static void RaiseToTheTop(string buff) => Profile.m_NpcMgr.CampBuffMap[buff] = new(buff, NpcMgr.TopBuffLevel) { state = WeaponStateConstVal.EXIST };

    void MakeEveryHitCritical() => Hero.m_BuffMgr.AddBuff(BuffType.RpgIncCrit, effectTime: 1000, val: 101);

    [Theory]
    [InlineData("buff_atkNpc", Gun, 1.15), InlineData("buff_atk", Gun, 1.2), InlineData("buff_fireSpeed", Gun, 1.1)]
    [
        InlineData("buff_critBoom", Gun, 1.25),
        InlineData("buff_critIgnition", SlowGun, 1.1),
        InlineData("buff_second", Second, 1.3),
        InlineData("buff_robot", Pet, 1.3)
    ]
    public void ABuffAddsDamage(string buff, string arm, double atLeast)
    {
        DevCommands.Unlock(arm);
        if (arm is Gun or SlowGun)
            Profile.m_WeaponMgr.SetCurMainWeapon(arm);
        if (arm == Second)
            Profile.m_WeaponMgr.SetCurSubWeapon(arm);
        if (arm == Pet)
            Profile.m_WeaponMgr.SetCurPet(arm);
        double plain = Damage();
        RaiseToTheTop(buff);
        Assert.InRange(Damage() / plain, atLeast, 4);

        double Damage()
        {
            Enter(health: 10_000);
            Hero.m_Fight.SetRadius(5);
            MakeEveryHitCritical();
            Hero.m_WeaponMgr.m_FirstGun.Node.Active = arm is Gun or SlowGun;
            // A single monster that is held in place. In a crowd, chance decides how many a shot hits and where it pushes them.
            var zombie = Crowd(1, 3)[0];
            var place = zombie.Node.Position;
            for (float time = 0; time < 60; time += Frame)
            {
                zombie.Node.Position = place;
                Steps(1);
            }
            return Loss(zombie);
        }
    }

    /// <summary>The perk's window promises a share of a normal hit every 1.25 seconds, however quickly the gun fires.</summary>
    [Theory]
    [InlineData(.1f), InlineData(.5f), InlineData(1), InlineData(1.9f)]
    public void ACritsFireBurnsAsTheWindowSays(float secondsBetweenCrits)
    {
        const float seconds = 25,
            hit = 100;
        RaiseToTheTop("buff_critIgnition");
        Enter(health: 10_000);
        Hero.m_WeaponMgr.m_FirstGun.Node.Active = false;
        var zombie = Crowd(1, 3)[0];
        float nextCrit = 0;
        for (float time = 0; time < seconds; time += Frame)
        {
            if (time >= nextCrit)
            {
                zombie.TriggerCampCripBuff(hit);
                nextCrit += secondsBetweenCrits;
            }
            Steps(1);
        }
        Assert.Equal(1, Loss(zombie) / (seconds / 1.25 * hit), .1);
    }

    [Fact]
    public void ACritsBlastSetsOffNoOther()
    {
        RaiseToTheTop("buff_critBoom");
        Enter(health: 10_000);
        MakeEveryHitCritical();
        Hero.m_WeaponMgr.m_FirstGun.Node.Active = false;
        var crowd = Crowd(30, 1.5f, kind: 1001);
        Steps(2);
        crowd[0].TriggerCampCripBuff(1);
        Steps(3);
        Assert.True(crowd.Count(zombie => Loss(zombie) > 0) > 3);
        Assert.Single(General.bulletLayer.GetAll<RocketExplode>());
    }

    /// <summary>The lightning between two strikes is critical too, and its blasts do as little damage as itself.</summary>
    [Fact]
    public void OnlyTheBlastsOfStrikesShowTheirDamage()
    {
        DevCommands.Unlock(GameConstVal.WElecGun);
        Profile.m_WeaponMgr.SetCurMainWeapon(GameConstVal.WElecGun);
        RaiseToTheTop("buff_critBoom");
        Enter();
        Hero.m_Fight.SetRadius(6);
        MakeEveryHitCritical();
        Crowd(12, 2.5f);
        var shown = NumbersShownWithin(5);
        Assert.NotEmpty(shown);
        Assert.Empty(shown.Intersect(["1", "2", "3"]));
    }

    /// <summary>Hits a hundred zombies once each, with almost no damage, while they have this share of their health.</summary>
    [Theory]
    [
        InlineData("buff_Beheading", .12, 100, 100),
        InlineData("buff_Beheading", .14, 0, 0),
        InlineData("buff_seckill", 1, 3, 20),
        InlineData("buff_seckill", .9, 0, 0)
    ]
    public void ABuffKillsOutright(string buff, double health, int least, int most)
    {
        RaiseToTheTop(buff);
        Enter();
        var crowd = Crowd(100, 3, kind: 1001);
        Steps(2);
        foreach (var zombie in crowd)
        {
            zombie.m_Hp = zombie.m_MaxHp * health;
            zombie.OnHitByRoleImp(.01, 0);
        }
        Assert.InRange(crowd.Count(zombie => zombie.m_Hp <= 0), least, most);
    }
}
