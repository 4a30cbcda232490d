/*
 * Calls a rescue squad into a staged scene and follows it from landing to departure. Each test
 * enters the scene first, then loads the squad through Call, which also gives it its level. After
 * that the tests advance simulated time and look at the bullet layer, the squad's node and the
 * keys of the damage table, so every assertion depends on the time that has passed before it.
 */
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class RescueSquadTests : ProvingGround
{
    static List<CampSoldier> Soldiers => General.bulletLayer.GetAll<CampSoldier>();
    static List<CampSoldierExplod> Bombs => General.bulletLayer.GetAll<CampSoldierExplod>();

    static Node Call(int level)
    {
        var squad = ResManager.Instance.LoadGameObject(CampRescueCtrl.Path);
        squad.Get<CampRescueCtrl>()!.Init(level);
        return squad;
    }

    [Theory]
    [InlineData(1, 4, 0)]
    [InlineData(2, 5, 0)]
    [InlineData(3, 6, 0)]
    [InlineData(4, 6, 6)]
    [InlineData(9, 6, 6)]
    public void TheyLandRoundTheHeroFightAndLeaveNothingBehind(int level, int soldiers, int bombs)
    {
        Enter(health: 1000);
        Crowd(40, 1);
        var squad = Call(level);
        Steps(9);
        Assert.Equal((soldiers, bombs), (Soldiers.Count, Bombs.Count));
        Assert.All(Soldiers, soldier => Assert.InRange(Vector2.Distance(soldier.Node.Position.AsVector2(), Hero.Node.Position.AsVector2()), 2, 4));

        Seconds(1.5f);
        // Only bombs may have an entry this early, so levels 1 to 3 expect no key.
        int[] early = bombs > 0 ? [(int)WeaponBulletId.S_SoldierExplod] : [];
        Assert.Equal(early, scene.m_WaveMgr.m_DamageInfo.Keys);

        Assert.True(Within(10, () => Soldiers.Count < soldiers));
        // The keys are sorted while the bombs' id is appended last, so it must be higher than the
        // soldiers' consecutive ids.
        Assert.Equal([.. Enumerable.Range((int)WeaponBulletId.S_Soldier01, soldiers), .. early], scene.m_WaveMgr.m_DamageInfo.Keys.Order());
        Assert.True(Within(1.1f, () => Soldiers.TrueForAll(soldier => !Camera.Main!.IsInView(soldier.Node.Position))));
        Assert.True(Within(1.1f, () => !squad.IsAlive()));
        Assert.Empty(Live);
    }

    [Fact]
    public void WithNobodyToShootAtTheyHoldTheirFireAndStillGoHome()
    {
        Enter();
        var squad = Call(3);
        // False means that no gun was enabled for 13 seconds. The squad is asked for its guns only
        // while it is alive.
        Assert.False(Within(13, () => squad.IsAlive() && squad.GetAll<Gun>().Exists(gun => gun.Enabled)));
        Assert.False(squad.IsAlive());
    }

    [Fact]
    public void InAPauseTheyHangInTheAir()
    {
        Enter();
        var squad = Call(4);
        Steps(18);
        scene.Pause(scene);
        Steps(2);
        List<Vector3> Places() => squad.GetAll<Model>().ConvertAll(model => model.Node.Position);
        var before = Places();
        Seconds(15);
        Assert.Equal(before, Places());
        Assert.Equal(6, Bombs.Count);
    }
}
