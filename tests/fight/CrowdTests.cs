/*
 * Checks whom monsters walk to, whether they get there, what the wanted peddler shows, and how
 * strong lent and found guns are. Most tests begin with StartInFirstStage. Those on movement then
 * enter a trial stage built from a map, an objective and wave texts, give the hero protection, let
 * time pass and compare distances. The gun tests stay in the first stage and compare base damage,
 * measured by lending the gun to the hero.
 */
using Vornic.Content;
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>Which target monsters choose, and the weapons that the hero is lent against crowds.</summary>
public class CrowdTests : RunningGame
{
    /// <summary>
    /// The wave text for a single monster. Its 1001 is the id by which
    /// WhoComesIntoViewBetweenATrainAndAWallGetsOutToTheStreet looks the monster up.
    /// </summary>
    const string OneToughWalker = "90001,1;0,S1,1001,1,1,1,0,0,0,0,10000";

    [Theory]
    [InlineData(2, true)]
    [InlineData(8, false)]
    public void TheHeroDrawsThoseNearHimOffWhatHeGuards(float aside, bool drawn)
    {
        // The walker comes from (0, 10) and the generator is at (0, -4), so its way leads past the
        // hero, who stands 2 or 8 units aside.
        StartInFirstStage();
        var scene = TrialStage.Enter(
            stage =>
            {
                stage.Start(aside, 4);
                stage.SpawnPoint(1, 0, 10);
                stage.Objective<KillMonstersGuardCrystalMode>(10).Generators(100, (0, -4));
            },
            [OneToughWalker]
        );
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(100);
        Seconds(14);
        var walker = Assert.Single(scene.m_WaveMgr.GetMonsters([]));
        // The two checks belong together: a walker that was drawn off is near the hero and the
        // generator still has its full 100, while one that wasn't has harmed the generator and is
        // elsewhere.
        Assert.Equal(drawn, Vector3.Distance(walker.Node.Position, scene.m_MainPlayer.Position) < 3);
        Assert.Equal(drawn, scene.m_CrystalCtrl!.m_BaseCrystals[0].GetCurHp() == 100);
    }

    /// <summary>An elite goes to the nearest generator, does it no harm, and stays there until it is shot.</summary>
    [Fact]
    public void ThePilotGoesToTheLastOneAtAGenerator()
    {
        const int gasman = 2014;
        StartInFirstStage();
        // The grenade must be owned before it can be chosen as the second weapon.
        DevCommands.Grant(TemplateHelper.GetItemDataByName("weapon_hgrenade")!.id);
        SystemMgr.Current.m_WeaponMgr.SetCurSubWeapon("weapon_hgrenade");
        var scene = TrialStage.Enter(
            _ => { },
            [$"90001,1;0,A1,{gasman},1,1,1,0,0,0,0,10000"],
            ("collider", "Prefabs/MapData/300001"),
            ("scene", "camp_defence")
        );
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(100);
        Seconds(2);
        var (hero, elite) = (scene.m_MainPlayer, scene.m_WaveMgr.GetMonsterById(gasman)!.Node);
        // Sets the elite right beside the first generator instead of waiting for it to walk there.
        // The hero's place is set as well, so that the pilot's way is the same in each run.
        elite.Position = scene.m_CrystalCtrl!.m_BaseCrystals[0].Node.Position - new Vector3(1.2f, 0, 0);
        hero.Position = new(-4.6f, .3f, 0);
        var steering = new PilotSteering(dodges: true);
        // The pilot has succeeded as soon as the elite is within the radius of the hero's fight
        // component. Both positions are read anew at each call.
        bool Reaches() => Vector3.Distance(elite.Position, hero.Position) < scene.m_MainPlayerComp.m_Fight.GetRadius();
        // Ends as soon as the elite is in reach, or after 300 frames. The check is repeated
        // afterwards, as the loop alone doesn't tell which of the two ended it.
        for (int i = 0; i < 300 && !Reaches(); i++)
        {
            steering.Steer(scene);
            Steps(1);
        }
        steering.Rest();
        Assert.True(Reaches());
    }

    // A pause holds it in its place. In the first frame afterwards its turn may come to follow a path.
    [Fact]
    public void APitcherWalksOnAfterAPause()
    {
        const int pitcher = 2003;
        StartInFirstStage();
        var scene = TrialStage.Enter(stage => stage.Objective<KillMonstersMode>(10), ["90001,1;9000,RNode,1001,1,1,1,0,0,0,0,1"]);
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(100);
        Seconds(.5f);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        // Created directly in the running wave, which puts it last in m_Monsters. The check at the
        // end relies on that.
        wave.CreateFassionMonster(pitcher, new(0, 14, 0));
        // Twenty pauses of one frame, each followed by one running frame, give twenty chances for
        // the pitcher's turn to fall on the first frame after a pause.
        for (int i = 0; i < 20; i++)
        {
            scene.Pause(this);
            Steps(1);
            scene.Resume(this);
            Steps(1);
        }
        Seconds(1.5f);
        Assert.True(Vector3.Distance(wave.m_Monsters[^1].Node.Position, scene.m_MainPlayer.Position) < 12);
    }

    [Fact]
    public void WhoComesIntoViewBetweenATrainAndAWallGetsOutToTheStreet()
    {
        StartInFirstStage();
        var scene = TrialStage.Enter(
            Platforms.Map,
            stage =>
            {
                // Hero and monster begin about 7.2 units apart, so ending within 3 shows that it
                // found its way out.
                stage.Start(1.3f, 6);
                stage.SpawnPoint(1, 1.8f, 13.2f);
                stage.Objective<KillMonstersMode>(10);
            },
            [OneToughWalker]
        );
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(100);
        Seconds(8);
        Assert.True(Vector3.Distance(scene.m_WaveMgr.GetMonsterById(1001)!.Node.Position, scene.m_MainPlayer.Position) < 3);
    }

    [Fact]
    public void ThePeddlerOfAnObjectiveStaysWithinReachUntilHeIsCaught()
    {
        StartInFirstStage();
        var scene = TrialStage.Enter(
            stage =>
            {
                // Hero and peddler begin in opposite corners, and the hero never moves, so nobody
                // catches the peddler during the whole minute.
                stage.Start(-13, -13);
                stage.SpawnPoint(1, 14.5f, 14.5f);
                stage.Objective<KillForPropMode>(10, set: o => (o.m_AppointMonsterId, o.m_GameProp) = (3104, GameProp.MGProp));
            },
            ["90001,1;0,S1,3104,1,1,1,0,0,0,0,10000"]
        );
        for (int second = 0; second < 60; second++)
        {
            Seconds(1);
            // Looked up anew each second, so the test also fails if the peddler has left the
            // stage. He may stray from walkable ground by less than 1 unit.
            var place = scene.m_WaveMgr.GetMonsterById(3104)!.Node.Position.AsVector2();
            Assert.True(Vector2.Distance(place, NavGrid.NearestWalkable(place)) < 1);
        }
    }

    [Theory, InlineData(100002), InlineData(500002)]
    public void TheWantedPeddlerHasHisOwnLookAndShowsWhatHeDrops(int stage)
    {
        StartInFirstStage();
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        // The change of scene takes some frames. If it isn't done after 300, the lines below fail
        // on the wrong stage's data.
        for (int i = 0; i < 300 && General.mg.CurScene.GetPassData()?.id != stage; i++)
            Steps(1);
        // The objective in the stage's own template names both the monster and the prop, so the
        // expected model is taken from the data rather than written here.
        var hunt = Templates.Find(General.mg.CurScene.GetPassData()!.collider)!.GetBelow<KillForPropMode>()!;
        var drop = Templates.Find(PropMgr.PathOf($"{hunt.m_GameProp}"))!.Get<TimedProp>()!.Appear.GetBelow<Model>()!;
        var wanted = Monster(hunt.m_AppointMonsterId);
        var ware = wanted.Copy(General.gameRoot).Get<Content.PeddlerWare>()!;
        // Exactly one of the two wares may be shown, and it must have the model of the prop that
        // he drops.
        Assert.Equal(drop.ModelName, Assert.Single([ware.Gun, ware.Mine], static shown => shown.Active).Get<Model>()!.ModelName);
        Assert.NotEqual(Monster(3004).GetBelow<Model>()!.ModelName, wanted.GetBelow<Model>()!.ModelName); // the one who only passes

        static Node Monster(int id) => Templates.Find(TemplateHelper.MosterData.Get(id)!.path)!;
    }

    [Fact]
    public void ALentGunFiresAtItsOwnLevel()
    {
        var hero = StartInFirstStage().m_MainPlayerComp;
        double Lent()
        {
            hero.ChangeWeapon("weapon_mg", 5, 1);
            return hero.m_WeaponMgr.m_FirstGun.GetBaseDamage();
        }
        double before = Lent();
        DevCommands.MakeRich();
        // The upgrade itself is asserted, because equal damage would prove nothing if no level had
        // been gained. MakeRich comes first so that it can be paid.
        Assert.True(GunRaise.LevelUp(TemplateHelper.GetItemDataByName("weapon_ak47")!));
        Assert.Equal(before, Lent());
    }

    // Its power makes up for the levels that a new gun lacks. His own has them.
    [Theory, InlineData(0, 0), InlineData(10, 0), InlineData(10, 1), InlineData(150, 0), InlineData(150, 1)]
    public void AFoundGunIsAsStrongAsItsPowerSaysOrAsThePlayersOwn(int level, int raised)
    {
        const string gun = "weapon_icecrossbow",
            pickup = "Prefabs/Prop/IcecrossbowGunProp";
        var hero = StartInFirstStage().m_MainPlayerComp;
        double Lent(float power)
        {
            hero.ChangeWeapon(gun, 5, power);
            double damage = hero.m_WeaponMgr.m_FirstGun.GetBaseDamage();
            // Gives the hero his own gun back, so that the next measurement and the pickup both
            // begin from the same state.
            hero.m_WeaponMgr.ResetFirstWeapon();
            return damage;
        }
        // Measured before the player owns the gun, so only the pickup's power counts here. His own
        // gun is measured below with a power of 1, and the stronger of the two is expected.
        double strongest = Lent(Templates.Find(pickup)!.Get<WeaponProp>()!.DamageCoefficient);
        if (level > 0)
        {
            DevCommands.Unlock(gun);
            SystemMgr.Current.m_WeaponMgr.SetWeaponLevel(gun, level);
            SystemMgr.Current.m_WeaponMgr.m_Data.weaponMap[gun].qualityLv = raised;
            strongest = Math.Max(strongest, Lent(1));
        }
        ResManager.Instance.LoadGameObject(pickup, hero.Node.Parent!).Position = hero.Node.Position;
        Seconds(.5f);
        // A ratio is compared instead of a difference, so three decimals mean the same precision
        // at low and high levels.
        Assert.Equal(1, Assert.IsType<Weapon.IceCrossbowGun>(hero.m_WeaponMgr.m_FirstGun).GetBaseDamage() / strongest, 3);
    }
}
