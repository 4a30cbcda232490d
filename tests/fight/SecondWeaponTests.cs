/*
 * Tries the hero's second weapons, in both of their steps, for effect, timing, clean-up and
 * balance. Carry prepares the profile and must run before the stage is entered, after which the
 * weapon fires by itself at monsters placed by the test. Where exact damage or flight matters,
 * Loose releases a single bullet without any gun, and Rooted gives it a monster that stays put.
 * The last test plays whole waves with SecondsToClear and compares the weapons' times. Live
 * bullets and monsters' losses are the evidence throughout.
 */
using Vornic.Tools;
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class SecondWeaponTests(ITestOutputHelper output) : ProvingGround
{
    /// <summary>
    /// Unlocks first, then sets the step and chooses the weapon, all in the profile. Call it before
    /// entering the stage.
    /// </summary>
    static void Carry(string weapon, int step)
    {
        DevCommands.Unlock(weapon);
        Profile.m_WeaponMgr.SetWeaponStep(weapon, step);
        Profile.m_WeaponMgr.SetCurSubWeapon(weapon);
    }

    static int Count<T>() => Live.OfType<T>().Count();

    /// <summary>
    /// At least four, which is half of the eight monsters that the test using it places.
    /// </summary>
    static Func<List<Monster>, bool> Most(Func<Monster, bool> are) => crowd => crowd.Count(are) >= 4;

    /// <summary>
    /// Each row is a weapon, its step and a condition that is polled until it holds once. Exact
    /// counts therefore need only one frame in which they are true. The howitzer's six rockets are
    /// told by angle: divided by 60, rounded and sorted they must give 0 to 5, so 120.2 degrees
    /// becomes 2.
    /// </summary>
    public static TheoryData<string, int, Func<List<Monster>, bool>> Kinds =>
        new()
        {
            { "weapon_hgrenade", 0, crowd => crowd.All(m => Loss(m) > 0 && !m.HasSkillBrokenBuff()) },
            { "weapon_hgrenade", 1, crowd => crowd.All(m => m.HasSkillBrokenBuff()) },
            { "weapon_icegrenade", 0, Most(m => m.HasSkillBrokenBuff() && !m.CheckHasFrozenBBuff()) },
            { "weapon_icegrenade", 1, Most(m => m.CheckHasFrozenBBuff()) },
            { "weapon_destroyer", 0, _ => Count<HgrenadeExplode>() == 4 },
            { "weapon_destroyer", 1, _ => Count<Grenade>() == 2 },
            { "weapon_boomerang", 0, _ => Count<BoomerangeBullet>() == 1 },
            { "weapon_boomerang", 1, _ => Count<BoomerangeBullet>() == 3 },
            { "weapon_howitzer", 0, crowd => crowd.Count(m => Loss(m) > 0) >= 4 && Count<RocketBullet>() == 1 },
            {
                "weapon_howitzer",
                1,
                crowd =>
                    crowd.Any(m => m.CheckHasFireBuff())
                    && Live.OfType<RocketBullet>().Select(s => MathF.Round(s.Node.Angles.Z / 60, 2)).Order().SequenceEqual([0, 1, 2, 3, 4, 5])
            },
            {
                "weapon_traps",
                0,
                _ => Live.OfType<TrapsBullet>().Any(trap => trap.m_Animator.GetClipName() == GameConstVal.Close) && Count<RocketExplode>() == 0
            },
            { "weapon_traps", 1, _ => Count<RocketExplode>() > 0 },
            { "weapon_elecmine", 0, Most(m => m.GetIncMoveSpeed() < 0) },
            { "weapon_elecmine", 1, crowd => Count<EleMineBullet>() >= 2 && crowd.Any(m => m.GetIncMoveSpeed() < 0) },
            { "weapon_mushroom", 0, _ => Count<MushRoomVenomBullet>() > 0 },
            { "weapon_mushroom", 1, _ => Live.OfType<MushRoomVenomBullet>().Any(cloud => cloud.Node.WorldScale.X > 1) },
            { "weapon_charmroom", 0, _ => Count<CharmRoomFireBullet>() > 0 },
            { "weapon_charmroom", 1, _ => Count<CharmRoomFireBullet>() > 0 },
            { "weapon_mine", 0, Most(m => Loss(m) > 0) },
            { "weapon_mine", 1, Most(m => Loss(m) > 0) },
        };

    [Fact]
    public void ARocketLeavesItsBarrelWhereverTheSecondWeaponHasPutTheMuzzle()
    {
        Carry("weapon_charmroom", 0);
        Enter();
        Hero.ChangeWeapon(GameConstVal.WRPG, 100, 1);
        var arms = Hero.m_WeaponMgr;
        arms.SetCurMainWeaponEnabled(true);
        // Moves the muzzle 5 to the side. A rocket that started there would be outside the
        // distance of 2 allowed below.
        arms.m_FirePoint!.Position += new Vector3(5, 0, 0);
        Crowd(1, 4);
        Assert.True(Within(3, () => Count<RocketBullet>() > 0));
        Assert.InRange(Vector3.Distance(Live.OfType<RocketBullet>().First().Node.Position, Hero.Node.Position), 0, 2);
    }

    /// <summary>
    /// The conditions are delegates, which the test runner can't serialise, so the rows are listed
    /// only when the test runs.
    /// </summary>
    [Theory, MemberData(nameof(Kinds), DisableDiscoveryEnumeration = true)]
    public void EachHurtsInItsOwnWayAndLeavesNothing(string weapon, int step, Func<List<Monster>, bool> doesItsThing)
    {
        // The plain mine isn't carried but lent to the hero as a third weapon, once the stage is
        // running.
        bool lent = weapon == GameConstVal.WWeapon_Mine && step == 0;
        if (!lent)
            Carry(weapon, step);
        Enter();
        // What lies in the layer before the weapon has fired, without a bullet in it, is no
        // leftover and is excluded at the end.
        var scenery = General.bulletLayer.Children.Where(node => node.GetBelow<BaseBullet>(includeInactive: true) == null).ToList();
        if (lent)
            Hero.ChangeThirdWeapon(weapon, 1e6f, 1);
        var gun = lent ? Hero.m_WeaponMgr.m_CurThirdGun! : Hero.m_WeaponMgr.m_SecondGun!;
        // An even bullet id belongs to the higher step, an odd one to step 0. This confirms that
        // the step reached the gun.
        Assert.Equal(step > 0, (int)gun.m_BulletId % 2 == 0);

        // The hero aims, but his main gun isn't allowed to fire.
        Hero.m_Fight.SetRadius(5);
        // With the main gun silent, losses can only come from the weapon under test.
        Hero.m_WeaponMgr.m_FirstGun.Node.Active = false;
        Seconds(6);
        var crowd = Crowd(8, 6);
        Assert.True(Within(10, () => doesItsThing(crowd)));
        // Some conditions only count bullets or look at slowed monsters, so damage is checked as
        // well.
        Assert.True(Within(3, () => crowd.Sum(Loss) > 0));

        // No new bullets from here on, so those in play must run out by themselves.
        gun.Node.Active = false;
        Assert.True(Within(25, () => Live.Count == 0));
        Seconds(2);
        // A leftover node may be inactive or parked beyond x = 900. Anything else still counts as
        // lying about.
        Assert.All(General.bulletLayer.Children.Except(scenery), left => Assert.True(!left.Active || left.Position.X > 900, $"{left} still lies about"));
    }

    [Theory, InlineData("weapon_hgrenade"), InlineData("weapon_elecmine")]
    public void TheWinnerThrowsAndLaysNothing(string weapon)
    {
        Carry(weapon, 0);
        Enter();
        Hero.m_Fight.SetRadius(5);
        Seconds(13); // the next mine is due in two seconds
        scene.GameWin();
        // Bullets already in play at the victory may finish. Only later ones break the rule.
        var before = Live;
        Crowd(1, 4);
        Assert.False(Within(2.5f, () => Live.Except(before).Any(static bullet => bullet is Grenade or LaidMine)));
    }

    [Theory, InlineData("weapon_hgrenade", false), InlineData("weapon_traps", true)]
    public void ItsPictureIsDimWhileItWaitsForATarget(string weapon, bool needsNone)
    {
        Carry(weapon, 0);
        Enter();
        Hero.m_Fight.SetRadius(5);
        var picture = UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel)!.GunPowerProgress.Get<WidgetGroup>()!;
        Seconds(1);
        // Without a monster in range only the weapon that needs no target may be bright.
        Assert.Equal(needsNone, picture.Alpha > .9f);
        Crowd(1, 4);
        Seconds(1);
        Assert.InRange(picture.Alpha, .9f, 1);
    }

    [Fact]
    public void AVictoryCutsAVolleyShort()
    {
        Carry("weapon_boomerang", 1);
        Enter();
        Hero.m_Fight.SetRadius(5);
        Crowd(1, 4);
        // Caught after the first of the three boomerangs that this step throws, so two are still
        // to come when the stage is won.
        Assert.True(Within(15, () => Count<BoomerangeBullet>() == 1));
        scene.GameWin();
        Assert.False(Within(2, () => Count<BoomerangeBullet>() > 1));
    }

    [Fact]
    public void AThrowWaitsUntilThePlayerLetsGoAndHasATarget()
    {
        Carry("weapon_hgrenade", 0);
        Enter();
        Hero.m_Fight.SetRadius(5);
        Assert.False(Within(12, () => Count<Grenade>() > 0));
        // Pressed before the monster appears. The other way round, a throw could slip out first.
        Input.SetKeyDown(Key.Space, true);
        Crowd(1, 4);
        Assert.False(Within(1, () => Count<Grenade>() > 0));
        Input.SetKeyDown(Key.Space, false);
        Steps(3);
        // The throw follows within three frames of letting go, so it was ready and only held back.
        Assert.Equal(1, Count<Grenade>());
        Seconds(.6f);
        Assert.Equal(2, Count<Grenade>()); // the most that can be saved up
        Seconds(2);
        Assert.Equal(0, Count<Grenade>());
    }

    /// <summary>
    /// Copies the bullet from the weapon's template and starts it at the hero, or ahead units in
    /// front of him, turned 90 degrees so that it faces up. Needs an entered stage, and returns the
    /// bullet so that a test can follow it to its end.
    /// </summary>
    BaseBullet Loose(string weapon, double damage, float ahead = 0)
    {
        var from = new Node("hand") { Position = Hero.Node.Position + new Vector3(0, ahead, -1), Angles = new(0, 0, 90) };
        var bullet = Templates.Find("Prefabs/Weapon/" + weapon)!.Get<Gun>()!.Bullet!.Copy().GetBelow<BaseBullet>()!;
        bullet.Init(damage, from, 0, 0, 0);
        return bullet;
    }

    Monster Rooted(float distance)
    {
        var monster = Crowd(1, distance)[0];
        // A stunned monster doesn't walk out of the bullet's way, which keeps the expected losses
        // exact.
        monster.AddBuff(AiBuffType.Dizzy, 1000, -1, 0);
        return monster;
    }

    [Fact]
    public void TheBoomerangHitsOnBothWaysAndFindsAHeroWhoHasMoved()
    {
        Enter();
        var monster = Rooted(2.2f);
        var boomerang = Loose("weapon_boomerang", 10);
        Seconds(.4f);
        // Moves the hero while the boomerang is in the air, so it has to come back to a place it
        // didn't start from.
        Hero.Node.Position += new Vector3(1, -2, 0);
        Assert.True(Within(1, () => !boomerang.IsAlive()));
        // 10 on the way out and 10 on the way back.
        Assert.Equal(20, Loss(monster));
        Assert.InRange(Vector3.Distance(boomerang.Node.Position, Hero.Node.Position), 0, .5f);
    }

    [Fact]
    public void PoisonBitesAgainAndAgainWhoStaysInIt()
    {
        Enter();
        var monster = Rooted(5);
        Loose("weapon_mushroom", 100, ahead: 5);
        Seconds(5);
        Assert.Equal(100 + 4 * 30, Loss(monster), .001); // the first cloud, and then one hit every 0.4 seconds for 1.6 seconds
    }

    [Fact]
    public void TheCharmDrawsWalkersAwayFromTheHeroAndLetsThemGo()
    {
        Enter();
        var crowd = Crowd(4, 4);
        var charm = Loose("weapon_charmroom", 1, ahead: 6.5f).Node.Position;
        Seconds(2.3f);
        Assert.All(crowd, monster => Assert.InRange(Vector3.Distance(monster.Node.Position, charm), 0, 1.5f));
        // Time for the charm to wear off and for the walkers to return to the hero.
        Seconds(9);
        Assert.All(crowd, monster => Assert.InRange(Vector3.Distance(monster.Node.Position, Hero.Node.Position), 0, 2.5f));
    }

    [Theory]
    [InlineData("weapon_mine")]
    [InlineData("weapon_elecmine")]
    public void WhoFliesSetsOffNoMineAndItFizzlesInTheEnd(string weapon)
    {
        Enter();
        var monster = Rooted(5);
        Seconds(.2f);
        // Set before the mine is laid, so that it never has a monster on the ground within reach.
        monster.Node.Layer = GameConstVal.FlyMonsterLayer;
        var mine = Loose(weapon, 100, ahead: 5);
        Seconds(16);
        Assert.False(mine.IsAlive());
        Assert.Equal(0, Loss(monster));
    }

    [Fact]
    public void NothingThrownOrLaidOutlastsTheStage()
    {
        Enter();
        Crowd(4, 4);
        // ToList fires the bullets once, now. Left lazy, the query would create new ones when it
        // is read after the second Enter.
        var things = TemplateHelper.ItemTypeMapData[ItemTypeConstVal.SUB_WEAPON].Select(row => Loose(row.name + "_1", 1, ahead: 3)).ToList();
        Seconds(1.1f);
        Enter();
        Assert.DoesNotContain(things, thing => thing.IsAlive());
        Assert.Empty(Live);
        // Weapons in play may have slowed the game down, and that must not carry over into the
        // next stage.
        Assert.Equal(1, BaseScene.TimeScale);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AtEqualLevelNoneClearsACrowdHalfAsFastAgainAsAnother(int step)
    {
        var seconds = TemplateHelper
            .ItemTypeMapData[ItemTypeConstVal.SUB_WEAPON]
            .ToDictionary(row => row.name, row => Enumerable.Range(0, 5).Average(_ => SecondsToClear(row.name, step)));
        output.WriteLine(string.Join(", ", seconds.Select(one => $"{one.Key} {one.Value:0}")));
        // Each time is an average of five runs, which evens out chance. If the fastest takes 20
        // seconds, the slowest may take 30.
        Assert.InRange(seconds.Values.Max() / seconds.Values.Min(), 1, 1.5);
    }

    // The hero runs along a square and stops for a moment at each corner.
    float SecondsToClear(string weapon, int step)
    {
        const int monsters = 60;
        Key[] round = [Key.W, Key.D, Key.S, Key.A];
        Carry(weapon, step);
        // The same wave for each weapon, with the monster count put into its description, so that
        // the times can be compared.
        scene = TrialStage.Enter(
            stage => stage.Objective<KillMonstersMode>(10, line: [6731]),
            [$"90001,1;0,RNode,{Worker},{monsters},0.5,1,0,0,0,0,1"],
            ("hpParam1", "6"),
            ("dropID", "")
        );
        Steps(5);
        // Keeps the hero alive, since only the speed of killing is measured.
        Hero.m_PlayerData.SetProtectTime(1e6f);
        int frames = 0;
        // Stops at 54 of 60 kills, so that a few stragglers don't decide the time. A weapon that
        // is too slow ends at 9000 frames and is given that time.
        for (; scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum() < monsters - 6 && frames < 9000; frames++)
        {
            // Each corner takes 60 frames: W is held in frames 0 to 29 and released in 30 to 59,
            // then D follows, then S and A.
            Input.SetKeyDown(round[frames / 60 % 4], frames % 60 < 30);
            Steps(1);
        }
        // The loop may end with a key still down, which would steer the hero in the next run.
        foreach (var key in round)
            Input.SetKeyDown(key, false);
        return frames * Frame;
    }
}
