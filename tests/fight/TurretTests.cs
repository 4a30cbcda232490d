/*
 * Puts turrets beside the hero, into the stage or into his gun, and checks how they fight, how
 * long they last and that they go. Put loads a turret at his position, and StartBorn then begins
 * its life. m_Borned is true while it serves, and IsAlive stays true a little longer, until the
 * turret has been removed. Kinds pairs the prefabs with a condition that shows their way of
 * fighting, and two tests go through that table.
 */
using Vornic.Content;
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class TurretTests : ProvingGround
{
    /// <summary>
    /// The layer is searched anew at each access, so a condition that is polled sees turrets come
    /// and go.
    /// </summary>
    static List<S_FireTurret> Standing => General.bulletLayer.GetAll<S_FireTurret>();

    /// <summary>
    /// A fight must have been entered before, because the turret takes the hero's present position.
    /// Its life doesn't begin here: the caller decides when to call StartBorn.
    /// </summary>
    S_FireTurret Put(string kind)
    {
        var turret = ResManager.Instance.LoadGameObject(S_FireTurret.Folder + kind, General.bulletLayer);
        turret.Position = Hero.Node.Position;
        return turret.Get<S_FireTurret>()!;
    }

    /// <summary>
    /// Angles are rounded to whole degrees, so shots at 44.8 and 45.1 count as one direction, and
    /// S_Turret002 needs five directions in the air at once. S_Turret003 must hurt exactly one
    /// monster with its beam, while S_BoomTurret and S_Turret005 must hurt three or more.
    /// S_Turret006 is judged by the negative speed bonus of its victims, not by damage.
    /// </summary>
    public static TheoryData<string, Func<List<Monster>, bool>> Kinds =>
        new()
        {
            { "S_FireTurret", _ => Live.OfType<NormalBullet>().Count() >= 2 },
            { "S_Turret002", _ => Live.DistinctBy(shot => MathF.Round(shot.Node.Angles.Z)).Count() == 5 },
            { "S_BoomTurret", crowd => crowd.Count(m => Loss(m) > 0) >= 3 && Live.OfType<RocketExplode>().Any(b => b.Node.Active) },
            { "S_Turret003", crowd => Standing[0].Node.GetBelow<Beam>() != null && crowd.Count(m => Loss(m) > 0) == 1 },
            { "S_Turret005", crowd => crowd.Count(m => Loss(m) > 0) >= 3 && Live.OfType<FireGunBullet>().Any() },
            { "S_Turret006", crowd => crowd.Count(m => m.GetIncMoveSpeed() < 0) >= 4 },
        };

    /// <summary>
    /// The rows hold delegates, which the test runner can't serialize, so they are enumerated when
    /// the test runs and not at discovery.
    /// </summary>
    [Theory, MemberData(nameof(Kinds), DisableDiscoveryEnumeration = true)]
    public void ATurretFightsInItsOwnWayAndLeavesNothing(string kind, Func<List<Monster>, bool> doesItsThing)
    {
        Enter();
        var turret = Put(kind);
        var crowd = Crowd(8, -9); // behind it
        Steps(1);
        turret.StartBorn(6);
        Assert.True(Within(6, () => doesItsThing(crowd)));
        Assert.True(Within(9, () => !turret.IsAlive()));
        Assert.Empty(Live);
        // This matters for S_Turret006, whose condition looks at speed alone: it has to do damage
        // as well.
        Assert.True(crowd.Sum(Loss) > 0);
    }

    [Fact]
    public void NoneHurtsACrowdTwiceAsMuchAsAnother()
    {
        List<double> dealt = [];
        foreach (string kind in Kinds.Select(row => row.Data.Item1))
        {
            Enter(health: 1000);
            Put(kind).StartBorn(10);
            var crowd = Crowd(8, 7);
            Seconds(12);
            dealt.Add(crowd.Sum(Loss));
        }
        // The strongest kind may deal at most twice what the weakest does. Sums of 300 and 550
        // give 1.83 and pass, while 300 and 650 give 2.17 and fail.
        Assert.InRange(dealt.Max() / dealt.Min(), 1, 2);
    }

    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 21.5f)] // created in the same frame in which it starts, as when it is bought in the shop
    public void ItsLifeStandsOnTheDisplayAndHaltsInAPause(bool atOnce, float seconds)
    {
        Enter();
        float shown = 0;
        Events.AddFightUICountItem.Listen((_, _, time) => shown = time);
        var turret = Put("S_FireTurret");
        Steps(atOnce ? 0 : 1);
        turret.StartBorn(20);
        Assert.True(Within(1.5f, () => turret.m_Borned));
        Assert.Equal(seconds, shown);
        scene.Pause(this);
        // Thirty seconds are longer than the whole life, so the turret can outlast them only if
        // its clock stands still in the pause.
        Seconds(30);
        scene.Resume(this);
        // For 20 seconds on the display, the turret must still serve after 19.8, have stopped but
        // still stand after 21.2, and be gone after 21.7.
        Seconds(seconds - .2f);
        Assert.True(turret.m_Borned);
        Seconds(1.4f);
        Assert.True(turret.IsAlive() && !turret.m_Borned);
        Seconds(.5f);
        Assert.False(turret.IsAlive());
    }

    [Fact]
    public void ARingCountsWhileHeStandsInItAndOpensTheOneThatWaitsForIt()
    {
        Enter(stage =>
        {
            stage.Turret("S_FireTurret", -6, 0).WithRange(propId: 7);
            // The ActiveInfo names 7, the propId of the first ring, and so makes this ring wait
            // for that one.
            stage.Turret("S_BoomTurret", 6, 0).WithRange(after: new ActiveInfo(7, 1));
        });
        var turrets = scene.m_TaskModeMgr.m_TaskModes[0].Node.Parent!.Parent!.GetAll<S_FireTurret>();
        var (first, second, away) = (turrets[0], turrets[1], Hero.Node.Position);
        var progress = first.Node.GetBelow<HoldProgress>()!;

        var gun = first.Node.GetBelow<Gun>()!;
        Assert.Equal(scene.GetGunPassDataItem()!.S_FireTurret[0] * gun.DamageCoefficient, gun.GetBaseDamage());

        // Four seconds in the waiting ring must achieve nothing, although 3.5 are enough once it
        // is open. In the first ring, 1.5 seconds bring about 75 percent, so a full count takes
        // about two. Leaving for 1.6 seconds loses the progress.
        Stand(second.Node.Position, 4);
        Stand(first.Node.Position, 1.5f);
        Assert.InRange(int.Parse(progress.m_TextMesh.Text.TrimEnd('%')), 72, 76);
        Stand(away, 1.6f);
        Assert.False(progress.IsShown || first.m_Borned || second.m_Borned);

        Stand(first.Node.Position, 3.5f);
        Assert.True(first.m_Borned);
        Assert.Equal(Turrets.Life + BaseTurret.m_EndedTime, first.Get<DelayDestroy>()!.LiveTime);
        Stand(second.Node.Position, 3.5f);
        Assert.True(second.m_Borned);

        void Stand(Vector3 place, float seconds)
        {
            Hero.Node.Position = place;
            Seconds(seconds);
        }
    }

    [Fact]
    public void TheCampsGuardFightsFromTheStartAndNeverLeaves()
    {
        scene = Tools.TrialStage.Enter(
            stage => stage.Objective<KillMonstersMode>(10, line: [6731]),
            ["90001,1;0,RNode,1001,2,9999,1,9999,0,0,0,1"],
            ("passType", "3")
        );
        Seconds(30);
        // With a radius of 0 the hero doesn't shoot, so whatever the crowd loses comes from the
        // turret.
        Hero.m_Fight.SetRadius(0);
        var crowd = Crowd(2, 7);
        Assert.True(Within(3, () => crowd.Sum(Loss) > 0));
        Assert.IsType<S_RoleTurretGun>(Assert.Single(Standing).Node.GetBelow<Gun>());
    }

    [Theory]
    [InlineData("weapon_ak47", typeof(S_FireTurretGun))]
    [InlineData("weapon_firegun", typeof(S_FireTurret005Gun))]
    [InlineData("weapon_laserX", typeof(S_FireTurret003Gun))]
    [InlineData("weapon_elecgun", typeof(S_FireTurret006Gun))]
    public void AGunBuiltInDropsItsTurretWithNothingToShootAt(string inlaid, Type gun)
    {
        DevCommands.UnlockAll(ItemTypeConstVal.BASE_MAIN_WEAPON);
        Profile.m_WeaponMgr.SetCurMainWeapon("weapon_mg");
        Profile.m_WeaponMgr.InlaidWpn(1, "weapon_mg", inlaid);
        Enter();
        // The first turret has to come between 21.5 and 27 seconds after the start, and be gone 13
        // seconds later.
        Assert.False(Within(21.5f, () => Standing.Count > 0));
        Seconds(5.5f);
        var turret = Assert.Single(Standing);
        Assert.True(turret.m_Borned);
        Assert.IsType(gun, turret.Node.GetBelow<Gun>());
        Assert.Equal(Hero.Node.Position, turret.Node.Position);
        Seconds(13);
        Assert.Empty(Standing);

        // A borrowed gun must not bring a turret along.
        Hero.ChangeWeapon("weapon_shotgun", 30, 1);
        // The first turret took at most 27 seconds, so 50 without one show that the countdown
        // doesn't run on with the borrowed gun. Soon afterwards the next turret must come.
        Assert.False(Within(50, () => Standing.Count > 0));
        Assert.True(Within(5, () => Standing.Count > 0));
    }
}
