/*
 * Tests how monsters take damage, carry buffs, die, return from the pool, find their way, and how
 * a boss entrance halts the fight around it. xUnit builds the class anew for each test, so the
 * constructor starts a new stage and shields the hero for a very long time. Tests put monsters
 * ahead of him with Put, strike them with Hit, let time pass with Seconds, Steps or host.Step, and
 * then read their state. The stage's own waves and the hero's shooting go on meanwhile, so many
 * tests raise hit points far beyond what his shots could take.
 */
namespace Vornic.Tests;

/// <summary>Monsters in a fight without a window.</summary>
public class MonsterTests : RunningGame
{
    /// <summary>A bullet without special behaviour.</summary>
    sealed class Shot : BaseBullet;

    const int Walker = 1001,
        Charger = 2004,
        Jelly = 2007,
        Jellet = 2008,
        Sprout = 1006,
        Boss = 3001;

    readonly FightScene scene;
    /// <summary>
    /// Handed to GetMonsters by Count and others. ASplittingMonsterLeavesThreeAndThreeOfEach reads
    /// it straight after Count, so it relies on that call having filled it.
    /// </summary>
    readonly List<Monster> alive = [];

    public MonsterTests()
    {
        scene = StartInFirstStage();
        Seconds(.1f);
        // Long tests would otherwise end with the hero bitten to death. A test that wants him hurt
        // has to take this protection away first.
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
    }

    /// <summary>
    /// Read anew at each use, so distances follow the hero when he moves between two calls.
    /// </summary>
    Vector3 Hero => scene.m_MainPlayer.Position;

    /// <summary>Places a monster at this distance ahead of the hero.</summary>
    Monster Put(int id, float away = 6)
    {
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        wave.CreateFassionMonster(id, Hero + new Vector3(0, away, 0));
        // The new monster is taken as the last in the list of the wave, so this holds only while
        // creation appends to it and nothing else is created in between.
        return wave.m_Monsters[^1];
    }

    Node Bullet(WeaponBulletId id, Vector3 at, Vector3 along)
    {
        var node = new Node("shot") { Position = at, Right = along };
        // Start and end speed are equal, so the push is even: 6 units a second for .2 seconds make
        // 1.2 units, well above the half unit that the push test asks for.
        node.Add<Shot>(s => (s.m_BulletId, s.BackStartSpeed, s.BackEndSpeed, s.BackTime) = (id, 6, 6, .2f));
        return node;
    }

    /// <summary>
    /// The bullet sits on the monster and points along +Y. Put places monsters on that side of the
    /// hero, so the push leads away from him.
    /// </summary>
    void Hit(Monster monster, double damage, WeaponBulletId id = WeaponBulletId.weapon_mg) =>
        monster.OnHit_Vec(damage, Bullet(id, monster.Node.Position, Vector3.UnitY), false);

    /// <summary>
    /// False for a pickup without a label as well as for one whose label is hidden.
    /// </summary>
    static bool IsNamed(Node pickup) => pickup.GetBelow<WorldText>() is { IsHidden: false };

    int Count(int id) => scene.m_WaveMgr.GetMonsters(alive).Count(m => m.m_MonsterId == id);

    // ---- damage ----

    public static TheoryData<int, WeaponBulletId, double> Hits =>
        new()
        {
            { Walker, WeaponBulletId.weapon_mg, 10 },
            { Walker, WeaponBulletId.weapon_hgrenade, 10 },
            { Walker, WeaponBulletId.Dog, 10 },
            { Walker, WeaponBulletId.S_Soldier01, 10 },
            { Boss, WeaponBulletId.weapon_mg, 10 },
            { Boss, WeaponBulletId.S_Soldier01, .05 }, // soldiers of the camp hardly scratch a boss
            { Boss, WeaponBulletId.S_FireTurret, 10 },
        };

    [Theory, MemberData(nameof(Hits))]
    public void AHitCostsWhatItsShooterDeals(int kind, WeaponBulletId shooter, double loss)
    {
        var monster = Put(kind);
        // Both values are set, so that the monster survives and the loss can be read as a
        // difference: a soldier's hit of 10 on the boss must leave 999.95.
        monster.m_Hp = monster.m_MaxHp = 1000;
        Hit(monster, 10, shooter);
        Assert.Equal(1000 - loss, monster.m_Hp, 1e-3);
    }

    [Fact]
    public void ASlowingHitTakesThatPartOfAnySpeed()
    {
        // The slowing comes from a buff of the hero, not from the bullet, so it has to be there
        // before the hit.
        scene.m_MainPlayerComp.m_BuffMgr.AddBuff(BuffType.EleCrossbowReduceMoveSpeed, 60, -.15f);
        foreach (int kind in (int[])[Walker, Charger])
        {
            var monster = Put(kind);
            monster.m_Hp = monster.m_MaxHp = 1000;
            Hit(monster, 1);
            Assert.Equal(-.15f, monster.GetIncMoveSpeed());
            monster.AddBuff(AiBuffType.MoveSpeed, 1, -.05f, 0); // a weaker one doesn't help it
            Assert.Equal(-.15f, monster.GetIncMoveSpeed());
        }
    }

    [Fact]
    public void AHitPushesThenTheChaseGoesOn()
    {
        var monster = Put(Walker, 8);
        monster.m_Hp = monster.m_MaxHp = 1000;
        // The walker needs time to get going, so that the later drop in Y shows a chase taken up
        // again.
        Seconds(.5f);
        float before = monster.Node.Position.Y;
        Hit(monster, 1);
        Seconds(.2f);
        Assert.True(monster.Node.Position.Y > before + .5f);
        // The second comparison starts from the pushed place, not from the first one, so a walker
        // that merely stops being pushed fails.
        float pushed = monster.Node.Position.Y;
        Seconds(.6f);
        Assert.True(monster.Node.Position.Y < pushed - .5f);
    }

    [Fact]
    public void OnlyAFirstDeathCounts()
    {
        int dead = 0;
        // The listener counts the death of any monster. No step runs between the three blows
        // below, so none but this one can add to the number.
        Events.MonsterDead.Listen((_, _, _) => dead++);
        var monster = Put(Walker);
        Hit(monster, 1e6);
        Hit(monster, 1e6);
        monster.HitDeadth();
        Assert.Equal(1, dead);
        Assert.DoesNotContain(monster, scene.m_WaveMgr.GetMonsters(alive));
    }

    [Fact]
    public void ASplittingMonsterLeavesThreeAndThreeOfEach()
    {
        var jelly = Put(Jelly);
        Hit(jelly, 1e6);
        Assert.Equal(3, Count(Jellet));
        // FindAll gives a list of its own, so the loop doesn't depend on what the deaths do to the
        // shared one. Three small ones with three sprouts each make the 9 below.
        foreach (var small in alive.FindAll(m => m.m_MonsterId == Jellet))
            Hit(small, 1e6);
        Assert.Equal((0, 9), (Count(Jellet), Count(Sprout)));
    }

    // ---- lives ----

    [Fact]
    public void ABodyFromThePoolIsAsGoodAsNew()
    {
        var monster = Put(Charger);
        // Leaves the body with as much state as possible, a pause and two buffs of 100 seconds,
        // none of which would have run out by the time it is used again.
        monster.SetCharmMinePauseGo(monster.Node);
        monster.AddBuff(AiBuffType.FrozenA, 100, 0, 0);
        monster.AddBuff(AiBuffType.PatrotInjury, 100, 2, 0);
        Seconds(.2f);
        int guid = monster.m_Guid;
        Hit(monster, 1e6);
        // Time for the dying to end and the body to go back to the pool, where it is disabled and
        // parked at X = 1000.
        Seconds(3);
        Assert.False(monster.Enabled);
        Assert.Equal(1000, monster.Node.Position.X);

        var again = Put(Charger, 8);
        // The object is the same but its guid is not, so whoever remembers a monster over time has
        // to compare the guid and not the reference.
        Assert.Same(monster, again);
        Assert.NotEqual(guid, again.m_Guid);
        Assert.Equal((again.m_MaxHp, false, false, 1.0), (again.m_Hp, again.InDeath, again.HasSkillBrokenBuff(), again.GetBuffDamageIncrease()));
        var before = again.Node.Position;
        Seconds(.5f);
        Assert.True(again.Node.Position.Y < before.Y - .5f, "it chases the hero again");
    }

    [Fact]
    public void TheFrozenStandStillAndThenGoOn()
    {
        var monster = Put(Walker);
        monster.m_Hp = monster.m_MaxHp = 1e9; // so much that the hero's shots don't matter
        Seconds(.2f);
        monster.AddBuff(AiBuffType.FrozenA, 1, 0, 0);
        monster.AddBuff(AiBuffType.FrozenA, .1f, 0, 0); // a shorter freeze doesn't end the longer one
        Seconds(.1f);
        // Taken once the shorter freeze has run out. Were it to end the longer one, the walker
        // would move during the next .7 seconds, which still lie within the first second of ice.
        var place = monster.Node.Position;
        Seconds(.7f);
        Assert.True(Vector3.Distance(place, monster.Node.Position) < .05f);
        Seconds(1);
        Assert.True(Vector3.Distance(place, monster.Node.Position) > .5f);
    }

    [Theory, InlineData(AiBuffType.FrozenA), InlineData(AiBuffType.FrozenC), InlineData(AiBuffType.FrozenD)]
    public void WhoIsSlowedInHisIceDoesNotMoveHisLegs(AiBuffType ice)
    {
        var monster = Put(Walker);
        monster.m_Hp = monster.m_MaxHp = 1e9;
        monster.AddBuff(ice, 1, 0, 0);
        // The slowing ends at .5 seconds and the ice at 1. The check after .8 seconds catches a
        // slowing that sets the legs going again as it ends, and the one after 1.3 sees them move.
        monster.AddBuff(AiBuffType.MoveSpeed, .5f, -.3, 0);
        Steps(1);
        Assert.Equal(0, monster.SkinePlayerAnim.Speed);
        Seconds(.8f);
        Assert.Equal(0, monster.SkinePlayerAnim.Speed);
        Seconds(.5f);
        Assert.NotEqual(0, monster.SkinePlayerAnim.Speed);
    }

    [Fact]
    public void IceThatBreaksAtItsEndMayKill()
    {
        var monster = Put(Walker);
        monster.m_Hp = monster.m_MaxHp = 1e5;
        // The damage of 1e6 falls due when the ice ends at .3 seconds: the monster, with 1e5
        // points, is alive at .2 and dead at .5. The fire would last 10 seconds, so only the death
        // can have put it out.
        monster.AddBuff(AiBuffType.FrozenC, .3f, 1e6, 0);
        monster.AddBuff(AiBuffType.FireBuff, 10, 1, .1f);
        Seconds(.2f);
        Assert.False(monster.InDeath);
        Seconds(.3f);
        Assert.True(monster.InDeath);
        Assert.False(monster.CheckHasFireBuff());
    }

    [Theory, InlineData(AiBuffType.FireBuff), InlineData(AiBuffType.FireBuffC)]
    public void EveryFireProfitsFromTheHerosSkillsAndAWeakerOneDoesNotPutItOut(AiBuffType kind)
    {
        // Burn counts whatever the monster loses, so the hero must not shoot at it while it burns.
        scene.m_MainPlayerComp.m_Fight.SetRadius(0);
        var buffs = scene.m_MainPlayerComp.m_BuffMgr;
        // The order matters: both are measured before the hero has any fire skill, the next two
        // with double damage, and the Burn within the assertion with double time as well.
        double plain = Burn(1),
            weaker = Burn(1, thenWeaker: true);
        buffs.AddBuff(BuffType.BoomCrossbowIncFireDamage, 60, 1);
        double hotter = Burn(1),
            again = Burn(2);
        buffs.AddBuff(BuffType.FireCrossbowIncFireBuffTime, 60, 1);
        // Two equal fires don't add up, so again equals hotter. Within 1.1 seconds fit 4 whole
        // ticks of .25, within 2.2 fit 8, so doubling the time doubles the loss exactly and the
        // last value is four times plain.
        Assert.Equal([plain, 2 * plain, 2 * plain, 4 * plain], [weaker, hotter, again, Burn(2)]);

        double Burn(int times, bool thenWeaker = false)
        {
            var monster = Put(Walker, 12);
            monster.m_Hp = monster.m_MaxHp = 1000;
            for (int i = 0; i < times; i++)
                monster.AddBuff(kind, 1.1f, 10, .25f);
            if (thenWeaker)
                monster.AddBuff(kind, 1.1f, 1, .25f);
            // Longer than the longest fire of 2.2 seconds, so that each burns out before the loss
            // is read.
            Seconds(3);
            return 1000 - monster.m_Hp;
        }
    }

    // ---- skills ----

    [Fact]
    public void AChargeGoesWhereTheHeroStoodAndPausesWithTheGame()
    {
        var monster = Put(Charger, 5);
        monster.InCameraView = true;
        monster.m_Hp = monster.m_MaxHp = 1e6;
        // Gives the monster 200 steps, or 6.7 seconds, to begin by itself. The assertion after the
        // loop tells a start from a timeout.
        for (int i = 0; i < 200 && !monster.m_UsingSkill; i++)
            host.Step(1 / 30f);
        Assert.True(monster.m_UsingSkill);
        Assert.False(monster.TriggerSecondAct()); // one skill at a time
        Seconds(.55f);
        float fast = monster.Node.Get<Body>()!.Velocity.Length();
        Assert.True(fast > 2 * monster.GetMonsterSpeed());
        scene.Pause(this);
        // A short while for the pause to take hold. From then on the place must stay exactly
        // equal, not just nearly.
        Seconds(.1f);
        var place = monster.Node.Position;
        Seconds(.3f);
        Assert.Equal(place, monster.Node.Position);
        // Pause and Resume are given the same object, this, so the pause is lifted by whoever
        // asked for it.
        scene.Resume(this);
        Seconds(1);
        Assert.False(monster.m_UsingSkill);
    }

    [Fact]
    public void AnActiveRangeLetsTheHeroGoFartherThanHeCame()
    {
        var node = new Node("range") { Layer = GameConstVal.OnlyMainRoleLayer };
        node.Add<Body>(body => body.Kind = BodyKind.Kinematic);
        node.Add<CircleCollider>(circle => circle.IsTrigger = true);
        var range = node.Add<AIActiveRange>();
        // The order is part of the test: at 4 units the range is inactive when he comes from 9 but
        // active when he comes from 2. It switches on somewhere between 4 and 2, and off between 4
        // and 6.
        foreach (var (away, active) in ((float, bool)[])[(9, false), (4, false), (2, true), (4, true), (6, false)])
        {
            node.Position = Hero + new Vector3(0, away, 0);
            Steps(2);
            Assert.Equal(active, range.m_Active);
        }
    }

    [Fact]
    public void ABossIsPresentedAndTheFightGoesOn()
    {
        var heart = scene.GetPropMgr()!.AddAppointProp(Hero + new Vector3(4, 4, 0), "CureProp");
        Put(Charger);
        Steps(2);
        // Names and health bars would be written over his face.
        (float, bool, int) Shown() => (BaseScene.TimeScale, IsNamed(heart), General.gameRoot.GetAll<BossHP>().Count);
        var boss = Put(Boss, 7);
        Assert.True(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        var late = scene.GetPropMgr()!.AddAppointProp(heart.Position, "CureProp"); // drops in the same frame
        // Set once more, because a dropped prop may be moved away from others. Both names must lie
        // on one spot for the check of their overlap below.
        late.Position = heart.Position;
        // The fight's time scale is 0 by now, but Seconds goes on and so does the presentation,
        // which is over after 7 seconds in all.
        Seconds(3);
        Assert.Equal((0, false, 0), Shown());
        Assert.False(IsNamed(late));
        Seconds(4);
        Assert.Equal((1, true, 2), Shown());
        Assert.Single([heart, late], static prop => prop.GetBelow<WorldText>()!.Alpha > 0); // not one over the other
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());

        // A boss that disappears during its entrance ends the pause and unblocks the screen.
        boss.RecycleSelf();
        boss = Put(Boss, 7);
        Seconds(1);
        boss.DestroySelf();
        Seconds(.1f);
        Assert.Equal((1, false), (BaseScene.TimeScale, General.mg.gGameCtrl.GetHasGlobalTouchMask()));
    }

    [Fact]
    public void ThePresentationOfABossDoesNotBringBackTheNameOfWhatWasTakenMeanwhile()
    {
        // Lies where the hero stands, so he takes it at once. Its node lives on for the effect,
        // and a presentation that shows all names again at its end would find it.
        var taken = scene.GetPropMgr()!.AddAppointProp(Hero, "AtkProp");
        var boss = Put(Boss, 7);
        // Steps until the component that runs the entrance is gone. Other tests wait in the same
        // way, without relying on its length.
        for (; boss.Get<AIBossShow3001>().IsAlive(); Steps(1)) { }
        Assert.True(taken.IsAlive()); // its last effect goes on
        Assert.False(IsNamed(taken));
    }

    [Fact]
    public void ABossNeverAppearsAroundTheHero()
    {
        var point = new Node { Position = Hero + new Vector3(1, 0, 0) };
        point.Add<Content.ClearOfHero>();
        Steps(2);
        // The point wanted to be 1 unit from the hero and is kept 5 away.
        Assert.Equal(5, Vector3.Distance(Hero, point.Position), .1f);
        scene.m_MainPlayer.Position += new Vector3(-6, 0, 0);
        Steps(2);
        // The hero went 6 to the left, so the place first wanted is now 1 + 6 = 7 away and the
        // point is back on it. Had it stayed where it was pushed to, the distance would be 11.
        Assert.Equal(7, Vector3.Distance(Hero, point.Position), .1f);
    }

    [Theory]
    [InlineData(Boss, true, true), InlineData(Boss, false, false), InlineData(Walker, true, false)]
    public void WhoFallsIsNotStoppedInTheAirByAPauseButOnlyABossWhoIsShownIsGone(int kind, bool shown, bool goes)
    {
        var monster = Put(kind);
        monster.m_Hp = monster.m_MaxHp = 1e9;
        // Long enough for the boss to finish his entrance, so that the pause below is the only
        // one.
        Seconds(8);
        monster.OnHittedDeath(1, false, false);
        scene.Pause(this);
        if (shown)
            General.camerMoveToBossHelper.StartAct(monster.Node, static () => { }, 1);
        Seconds(Content.Bosses.DeathSeconds + .1f);
        // The fall runs nearly to its end in all three cases, though the fight is paused. Only the
        // boss with the camera on him is also disabled.
        Assert.True(monster.SkinePlayerAnim.GetProgress() > .9f);
        Assert.Equal(goes, !monster.Enabled);
    }

    [Fact]
    public void ShotsAreNotSeenWhileABossComesAndThenFlyOn()
    {
        // A puddle lies in the same layer as the shots but must stay visible, so hiding the whole
        // layer would fail.
        var puddle = Templates.Find("Prefabs/Monster/Enemy2001")!.Get<VenomousMonster>()!.m_VenomBullet.Copy(General.bulletLayer);
        Put(Walker, 5).m_Hp = 1e9;
        FlyingBullet? shot = null;
        // Waits at most 300 steps for the hero's first live bullet and keeps it in shot. The
        // walker's 1e9 points keep him firing.
        for (int i = 0; i < 300 && (shot = General.bulletLayer.GetAll<FlyingBullet>().Find(flying => flying.Enabled)) == null; i++)
            Steps(1);
        var boss = Put(Boss, 9);
        Steps(2);
        var place = shot!.Node.Position;
        Assert.NotEmpty(shot.Node.GetAll<Renderer>());
        Assert.All(shot.Node.GetAll<Renderer>(), look => Assert.True(look.IsHidden));
        var flashes = scene.m_MainPlayer.GetAll<Weapon.MuzzleFlash>().SelectMany(flash => flash.Node.GetAll<Renderer>()).ToList();
        Assert.NotEmpty(flashes);
        Assert.All(flashes, look => Assert.True(look.IsHidden));
        var signs = General.roleLayer.GetAll<GroundSign>().ConvertAll(aim => aim.Sign);
        Assert.NotEmpty(signs);
        Assert.All(signs, look => Assert.True(look.IsHidden));
        Assert.All(puddle.GetAll<Renderer>(), look => Assert.False(look.IsHidden));
        // Hidden is not removed: the shot must stay enabled at exactly the same place, or it
        // couldn't fly on afterwards.
        for (; boss.Get<AIBossShow3001>().IsAlive(); Steps(1))
            Assert.Equal((place, true), (shot.Node.Position, shot.Enabled));
        Assert.DoesNotContain(General.bulletLayer.GetAll<Renderer>().Concat(flashes).Concat(signs), look => look.IsHidden);
        // A light that is switched on again would flash without a shot.
        var lights = scene.m_MainPlayer.GetAll<Weapon.MuzzleFlash>().SelectMany(flash => flash.Node.GetAll<PointLight>()).ToList();
        Assert.NotEmpty(lights);
        Assert.All(lights, light => Assert.Equal(0, light.CurrentStrength));
        Steps(1);
        Assert.NotEqual(place, shot.Node.Position);
    }

    [Fact]
    public void AShotThatHangsWhereABossAppearsDoesNotKillHimInHisEntrance()
    {
        Put(Walker, 5).m_Hp = 1e9;
        FlyingBullet? shot = null;
        for (int i = 0; i < 300 && (shot = General.bulletLayer.GetAll<FlyingBullet>().Find(flying => flying.Enabled)) == null; i++)
            Steps(1);
        scene.Pause(this); // the warning, or a conversation
        var boss = Put(Boss, Vector3.Distance(shot!.Node.Position, Hero));
        // Put only gets the distance right, so the boss is moved onto the hanging shot itself, at
        // ground height.
        boss.Node.Position = shot.Node.Position with { Z = 0 };
        boss.m_Hp = 1; // for a gun from the end of the game
        Steps(5);
        scene.Resume(this);
        // One point is all he has, so any hit during the entrance would show. Afterwards the same
        // point must be lost within 3 seconds.
        for (; boss.Get<AIBossShow3001>().IsAlive(); Steps(1))
            Assert.Equal(1, boss.m_Hp);
        Seconds(3);
        Assert.True(boss.m_InDeath);
    }

    [Theory, InlineData("weapon_mg"), InlineData("weapon_firegun"), InlineData("weapon_elecgun")]
    public void NothingOfHisShootingHangsInTheAirWhileTheHeroLies(string gun)
    {
        var hero = scene.m_MainPlayerComp;
        hero.m_WeaponMgr.ChangeWeapon(gun, 60, 1);
        // Close enough for weapons of short reach to be fired as well.
        Put(Walker, 1.5f).m_Hp = 1e9;
        Seconds(1);
        // Gathered before the hero falls, so the checks below follow these very renderers through
        // hiding and showing.
        var seen = General
            .bulletLayer.GetAll<FlyingBullet>()
            .Select(static shot => shot.Node)
            .Append(hero.m_WeaponMgr.m_FirePoint!)
            .Append(General.roleLayer.GetAll<FollowEnemy>()[0].Node)
            .SelectMany(static node => node.GetAll<Renderer>())
            .ToList();
        Assert.True(seen.Count > 1);
        // Takes away the protection given in the constructor, without which the hit would do
        // nothing.
        hero.m_PlayerData.SetProtectTime(0);
        hero.OnHitted(1000);
        Seconds(.2f);
        Assert.All(seen, look => Assert.True(look.IsHidden));
        Seconds(3.4f);
        Assert.All(seen, look => Assert.True(look.IsHidden));
        FightResultManager.instance.SelectRevive(true);
        // No step lies between the revival and this check, so everything has to be visible again
        // at once.
        Assert.All(seen, look => Assert.False(look.IsHidden));
    }

    [Fact]
    public void NobodyIsHitWhenTheCameraHasJustReturnedFromABoss()
    {
        var life = scene.m_MainPlayerComp.m_PlayerData;
        // Ends the long protection from the constructor, so that only what the entrance itself
        // grants can save the hero.
        life.SetProtectTime(-1);
        double hearts = life.GetHp();
        for (var boss = Put(Boss, 9); boss.Get<AIBossShow3001>().IsAlive(); Steps(1)) { }
        Steps(60);
        scene.m_MainPlayerComp.OnHitted(1);
        Assert.Equal(hearts, life.GetHp());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void ABossBeginsHisEntranceWhenTheCameraIsThere(bool warned)
    {
        if (warned)
            scene.Pause(); // as the banner does
        var boss = Put(Boss, 9);
        Seconds(.9f);
        Assert.Equal(0, boss.SkinePlayerAnim.GetProgress());
        Seconds(2);
        Assert.NotEqual(0, boss.SkinePlayerAnim.GetProgress());
    }

    [Fact]
    public void NobodyIsSeenInsideABossWhileHeComes()
    {
        scene.m_MainPlayerComp.SetCarrier(ResManager.Instance.LoadGameObject(CarrieMgr.PathOf("Car_003")), 2, 6, 1);
        // One walker stands where the boss will appear and one 4 units farther. Only the first may
        // vanish, while the hero must stay visible with his vehicle.
        var (inside, beside) = (Put(Walker, 2), Put(Walker, 6));
        var boss = Put(Boss, 2);
        Steps(2);
        Assert.All(inside.Node.GetAll<Renderer>(), look => Assert.True(look.IsHidden));
        Assert.All(beside.Node.GetAll<Renderer>().Concat(scene.m_MainPlayer.GetAll<Renderer>()), look => Assert.False(look.IsHidden));
        while (boss.Get<AIBossShow3001>().IsAlive())
            Steps(1);
        Assert.All(inside.Node.GetAll<Renderer>(), look => Assert.False(look.IsHidden));
    }

    [Fact]
    public void TheHarbourmastersMineGrowsWithTheClawThatHoldsIt()
    {
        var boss = Put(3002);
        Node? mine = null;
        // The step runs once more after the mine is found, so it may have grown a little already.
        // Hence the range up to .1 instead of exactly 0.
        for (; mine == null; Steps(1))
            mine = boss.Node.GetBelow<StoneBullet>()?.Node.Find(StoneBullet.Stone);
        Assert.InRange(mine.LocalScale.X, 0, .1f);
        Seconds(2);
        Assert.Equal(1, mine.LocalScale.X, .001f);
    }

    [Fact]
    public void TheEndingPutsWhoIsLeftToSleep()
    {
        var monster = Put(Walker);
        scene.Pause(this);
        var film = new Node("Film");
        film.Add<Content.Letterbox>();
        Seconds(1);
        Assert.Equal((true, GameConstVal.Death), (monster.m_InDeath, monster.SkinePlayerAnim.GetClipName()));
        // The fight is paused, yet the dying must have advanced.
        Assert.True(monster.SkinePlayerAnim.GetProgress() > 0);
        film.Destroy();
        scene.Resume(this);
        Seconds(8);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
    }

    [Fact]
    public void NobodyIsStuckBehindACar()
    {
        var car = new Node("car")
        {
            Position = Hero + new Vector3(0, 5, 0),
            Tag = GameConstVal.MapTag,
            Layer = GameConstVal.StaticMapLayer,
        };
        // The car covers Y from 4 to 6 ahead of the hero and X from -2.5 to 2.5, right across the
        // straight way of the crowd that starts at 8 and beyond.
        car.Add<BoxCollider>(b => b.Size = new(5, 2));
        // The collider has to be known before the grid is scanned, or paths would lead straight
        // through the car.
        host.Step(0);
        NavGrid.Scan(scene.m_MinBorder, scene.m_MaxBorder);
        var crowd = new List<Monster>();
        for (int i = 0; i < 12; i++)
            crowd.Add(Put(Walker, 8 + i * .5f));
        foreach (var monster in crowd)
        {
            monster.m_Hp = monster.m_MaxHp = 1e9;
            monster.InShadowView = true;
        }
        // Their path requests wait behind those of the stage, and they walk as fast as its first wave.
        for (int second = 0; second < 30 && crowd.Count > 0; second++)
        {
            Seconds(1);
            // The near side of the car is 4 units away, so whoever is closer than that has got
            // past it.
            crowd.RemoveAll(monster => Vector3.Distance(monster.Node.Position, Hero) < 4);
        }
        Assert.Empty(crowd);
    }
}
