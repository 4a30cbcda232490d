using Vornic.Content;

namespace Vornic.Tests;

/// <summary>The nearest monster is hit, whatever stands between it and the hero, and however near it is.</summary>
public class CoverTests : OnTrialStage
{
    const string Street = "oooooooooooooooo  16",
        StreetWithHouse =
            """
                ooooooo#oooooooo  10
                oooooooooooooooo  6
                """;

    [Theory]
    [InlineData("tram", true), InlineData("container_red", true), InlineData("tree", true), InlineData("a house", false)]
    public void ShotsPassOverWhatStandsInTheStreetAndNotThroughHouses(string between, bool hits)
    {
        bool house = between == "a house";
        Enter(
            new Map(
                OldTown.Town,
                Seed: 1,
                house ? StreetWithHouse : Street,
                map =>
                {
                    if (!house)
                        map.Put(between, -1, 4);
                }
            ),
            _ => { }
        );
        Stand(-2.8f, 4);
        var beyond = Dummy(.8f, 4);
        Seconds(2);
        Assert.Equal(beyond.Node, Hero.m_Fight.GetLockEnemy());
        Assert.Equal(hits, beyond.m_Hp < beyond.m_MaxHp);
    }

    /// <summary>The hero passes through monsters, and those who reach him stand behind his muzzle. He aims at them until they are dead, and others bite meanwhile.</summary>
    [Theory]
    [InlineData("weapon_ak47", .02f, Frame), InlineData("weapon_ak47", .6f, .1f)]
    [InlineData("weapon_elecgun", .02f, Frame), InlineData("weapon_elecgun", .6f, Frame)]
    public void WhoeverStandsAtTheHeroIsHitToo(string gun, float apart, float frame)
    {
        Enter(_ => { });
        Hero.m_PlayerData.SetProtectTime(1000);
        Hero.ChangeWeapon(gun, 99, 1);
        Stand(0, 4);
        var near = Dummy(apart, 4);
        Steps((int)(2 / frame), frame);
        Assert.Equal(near.Node, Hero.m_Fight.GetLockEnemy());
        Assert.True(near.m_MaxHp - near.m_Hp >= Hero.m_WeaponMgr.GetFirstGun().GetBaseDamage() * 3);
    }
}
