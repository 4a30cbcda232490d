/*
 * Builds small trial stages around one kind of gadget and checks whom it hurts, how often and when
 * it rests. A test describes the stage in Enter, places dummies, fliers or attackers, lets time
 * pass with Seconds, Stand or Fly, and reads the outcome from the health lost or the state of the
 * gadgets. Two tables of builders, traps and inPlay, let one theory run over many gadgets. Most
 * targets stand at distance Far, so that the hero's gun doesn't add to the damage that is
 * measured.
 */
using Vornic.Content;
using Vornic.Data;
using static Vornic.ElementCtrl;

namespace Vornic.Tests;

public class GadgetTests : OnTrialStage
{
    /// <summary>A distance at which the hero's gun doesn't reach the gadgets.</summary>
    const float Far = 9;

    /// <summary>So much health that the gun makes no difference.</summary>
    const float Tough = 1e9f;

    /// <summary>
    /// Health lost since the monster was last at its maximum, so a test can start a new measurement
    /// by setting m_Hp back to m_MaxHp.
    /// </summary>
    static double Wounds(Monster monster) => monster.m_MaxHp - monster.m_Hp;

    /// <summary>
    /// Each entry takes a site and returns one, so the same trap can follow a pad that switches it
    /// or stand on the bare stage, where it works by itself.
    /// </summary>
    static readonly Dictionary<string, Func<Site, Site>> traps = new()
    {
        ["fire"] = site => site.FirePit(0, Far),
        ["spikes"] = site => site.Spikes(0, Far),
        ["saw"] = site => site.Saw(0, Far),
        ["turret"] = site => site.SwitchedTurret(GameConstVal.WSFireTurret, 2, Far),
        ["wire"] = site => site.LiveWire(0, Far),
    };

    [Theory]
    [InlineData("fire"), InlineData("spikes"), InlineData("saw"), InlineData("turret")]
    public void APadWorksItsTrapForAWhileAndAsOftenAsItMay(string trap)
    {
        Enter(stage => traps[trap](stage.Pad(3, 0, uses: 2, charge: 1, works: 4)));
        var (monster, pad) = (Dummy(0, Far), All<ElementCtrl>()[0]);
        // Keeps the hero at the centre, off the pad, and tells whether the monster lost health in
        // that time.
        bool Hurts(float seconds)
        {
            double before = Wounds(monster);
            Stand(0, 0, seconds);
            return Wounds(monster) > before;
        }

        // .7 seconds are less than the charge of 1, so stepping off this early must not start the
        // trap or cost a use.
        Stand(3, 0, .7f);
        Assert.False(Hurts(4));
        // Two uses, then none. Each time 1.2 seconds complete the charge, the next 6 contain the 4
        // in which the trap works, and the 4 after those must be quiet.
        foreach (bool works in (bool[])[true, true, false])
        {
            Stand(3, 0, 1.2f);
            Assert.Equal(works, Hurts(6));
            Assert.False(Hurts(4));
        }
        Assert.Equal(EleCtrlState.Close, pad.m_EleCtrlerState);
    }

    [Fact]
    public void ASawAtRestSparesWhoTouchesItsHousing()
    {
        Enter(stage => stage.Pad(3, 0).Saw(0, Far));
        Seconds(1);
        // Nobody has stepped on the pad, so the saw is at rest while the two dummies touch its
        // ends.
        Monster[] atItsEnds = [Dummy(-2.4f, Far), Dummy(2.4f, Far)];
        Seconds(2);
        Assert.All(atItsEnds, monster => Assert.Equal(0, Wounds(monster)));
    }

    /// <summary>
    /// Damage picks the array in the stage's row from which the gadget takes its damage. It is null
    /// for the barbed wire, which gets its damage while it is built.
    /// </summary>
    static readonly Dictionary<string, (Action<StageBuilder> Build, Func<GunsPass_dataItem, double[]>? Damage)> inPlay = new()
    {
        ["fire"] = (s => s.Pad(2, 0, uses: 9).FirePit(2, 3), row => row.Office_bonfire),
        ["spikes"] = (s => s.Pad(2, 0, uses: 9).Spikes(2, 3), row => row.Office_prick),
        ["saw"] = (s => s.Pad(2, 0, uses: 9).Saw(2, 3), row => row.Office_saw),
        ["turret"] = (s => s.Pad(2, 0, uses: 9).SwitchedTurret(GameConstVal.WSFireTurret, 4, 2), row => row.S_FireTurret),
        ["wire"] = (s => s.LiveWire(0, 4), row => row.Office__electrom),
        ["barbed wire"] = (s => s.BarbedWire(0, 4, 10 * Tough), null),
        ["drum"] = (s => s.OilDrum(0, 2.5f), row => row.Office__oilDrum),
        ["flamethrower"] = (s => s.Flamethrower(0, 2, period: 3), row => row.Office_flamethrower),
        ["pylons"] = (s => s.PylonRow([(-4, 3), (4, 3)], charge: 1, wall: 4), row => row.Office__electrom),
    };

    /// <summary>
    /// Taken from the table's keys, so a gadget added there is tested without a further line.
    /// </summary>
    public static TheoryData<string> InPlay => new(inPlay.Keys);

    [Theory, MemberData(nameof(InPlay))]
    public void InThePilotsFightAGadgetKillsWhomHisGunCannot(string gadget)
    {
        Enter(stage =>
        {
            inPlay[gadget].Build(stage);
            // Overwrites the first damage value of the row in place. At ten times Tough a single
            // hit kills, which the gun can't do; where Damage is null, nothing is assigned.
            inPlay[gadget].Damage?.Invoke(General.mg.CurScene.GetGunPassDataItem()!)[0] = 10 * Tough;
        });
        // Keeps the hero from dying before the crowd has been led into the gadget.
        Hero.m_PlayerData.SetProtectTime(1000);
        var crowd = Enumerable.Range(-4, 9).Select(x => Attacker(x, 8, Tough)).ToList();
        Assert.True(Fly(() => crowd.Exists(monster => monster.m_InDeath), 30));
    }

    [Theory]
    [InlineData("fire", 10), InlineData("spikes", 8), InlineData("saw", 8), InlineData("wire", 18)]
    public void ATrapHitsWhoStaysAgainAndAgainButNoFlierAndNotInAPause(string trap, int hits)
    {
        Enter(stage => traps[trap](stage));
        var (walker, flier) = (Dummy(0, Far), Flier(.3f, Far));

        Seconds(10.4f);
        // Damage divided by the damage of one hit gives the number of hits. One more or less is
        // allowed, as the first may fall early or late in the 10.4 seconds.
        Assert.InRange(Wounds(walker) / All<Pitfall>()[0].GetDamage(), hits - 1.01, hits + 1.01);
        Assert.Equal(0, Wounds(flier));

        scene.Pause();
        // Two frames let a hit that was already under way land before the health is noted.
        Steps(2);
        double before = Wounds(walker);
        Seconds(5);
        Assert.Equal(before, Wounds(walker));
    }

    [Fact]
    public void BarbedWireScratchesFliersTooOnceAndAsMuchAsItsStageSays()
    {
        Enter(stage => stage.BarbedWire(0, Far, damage: 3));
        Monster[] caught = [Dummy(-1, Far), Flier(1, Far)];
        Seconds(5);
        // The first 3 is the damage, the last one the number of decimals compared. After five
        // seconds in the wire, a second scratch would already show as 6.
        Assert.All(caught, monster => Assert.Equal(3, Wounds(monster), 3));
    }

    [Fact]
    public void OfTheTrapsOnlyTheLiveWireHurtsTheHero()
    {
        Enter(stage => stage.FirePit(0, 0).Spikes(0, 0).Saw(0, 0).BarbedWire(0, 0, 1).LiveWire(6, 0));
        float hearts = Hero.m_PlayerData.GetHp(),
            speed = Hero.GetSpeed();
        Seconds(4);
        Assert.Equal(hearts, Hero.m_PlayerData.GetHp());
        // The wire lies apart at 6, so the four seconds on the other traps are judged before it
        // takes its heart and half the speed.
        Stand(6, 0, .3f);
        Assert.Equal((hearts - 1, speed / 2), (Hero.m_PlayerData.GetHp(), Hero.GetSpeed()));
    }

    [Fact]
    public void ADrumBlowsUpLateHurtsAllAroundAndLightsTheNext()
    {
        Enter(stage =>
        {
            stage.OilDrum(4, 0);
            stage.OilDrum(6, 0);
        });
        float hearts = Hero.m_PlayerData.GetHp();
        // Standing beside the first drum lights it; the time ends .2 seconds before it blows up.
        Stand(3.1f, 0, All<OilDrum>()[0].BurnTime - .2f);
        Assert.Equal([true, false], All<OilDrum>().Select(drum => drum.Burns));
        scene.Pause(Hero);
        // The pause is longer than the .2 seconds left, so a fuse that went on burning would leave
        // only one drum.
        Seconds(1);
        scene.Resume(Hero);
        Assert.Equal(2, All<OilDrum>().Count);
        Assert.Equal(1, Assert.Single(All<DangerMark>()).Rim.Alpha); // it warns up to the blast
        Seconds(.5f);
        Assert.True(Assert.Single(All<OilDrum>()).Burns);
        Assert.Equal(hearts - 1, Hero.m_PlayerData.GetHp());

        Stand(-5, 0);
        var monster = Dummy(7, 0);
        Seconds(5);
        Assert.Empty(All<OilDrum>());
        // Exactly one blast: the monster came after the first drum was gone and stands 1 from the
        // second.
        Assert.Equal(scene.GetGunPassDataItem()!.Office__oilDrum[0], Wounds(monster), 3);
    }

    [Fact]
    public void TheHerosShotsLightADrumAndDrumsStandOnNoSpotTwice()
    {
        // Thirty drums are asked for but only three spots given, and three drums must result.
        Enter(stage => stage.SomeOilDrums(30, (0, 2.5f), (9, 9), (-9, 9)));
        // Stands behind the drum at 2.5, so that shots at it pass through the drum.
        Dummy(0, 4.5f);
        Seconds(1.5f);
        Assert.Equal([true, false, false], All<OilDrum>().Select(drum => drum.Burns));
    }

    [Fact]
    public void AFlamethrowerSetsTheGroundAroundItOnFire()
    {
        Enter(stage => stage.Flamethrower(0, Far, period: 5));
        Seconds(4.5f);
        Assert.Empty(All<FlameThrowerBullet>());
        Seconds(3.7f);
        var patches = All<FlameThrowerBullet>();
        Assert.InRange(patches.Count, 3, 4);
        // The patches have to lie in a ring around the thrower, neither at its foot nor farther
        // than 5.5.
        Assert.All(patches, patch => Assert.InRange(Vector3.Distance(patch.Node.Position, At(0, Far)), 2.5f, 5.5f));
        Stand(-14, -14);
        var place = patches[^1].Node.Position;
        var monster = Dummy(0, 0);
        Pin(monster.Node, place);
        Seconds(1);
        // Only a lower bound, because the ground may burn the monster more than once in the
        // second.
        Assert.True(Wounds(monster) >= scene.GetGunPassDataItem()!.Office_flamethrower[0] - .01);
    }

    [Fact]
    public void APortalCarriesTheHeroAndNeverStaysOpenAlone()
    {
        Enter(stage => stage.PortalGroup([(4, 0), (-9, 9), (9, 9)], coolDown: 3));
        var pads = All<PortalEle>();
        // Takes away any protection left from the start, so that what is found after the passage
        // comes from the portal.
        Hero.m_PlayerData.SetProtectTime(0);
        Stand(4, 0, .5f);
        Assert.False(Hero.m_PlayerData.CanBeHitted());
        var reached = pads.Single(pad => Vector3.Distance(pad.Node.Position, scene.m_MainPlayer.Position) < .1f);
        Assert.NotSame(pads[0], reached);
        // The two pads used count down and the third is frozen, so no pad is open without a
        // partner. After the cooldown of 3 all are active together.
        Assert.All(pads, pad => Assert.Equal(pad == pads[0] || pad == reached ? PortalState.CountDown : PortalState.Frozen, pad.GetProtalState()));
        Seconds(3);
        Assert.All(pads, pad => Assert.Equal(PortalState.Active, pad.GetProtalState()));
    }

    [Fact]
    public void GroundThatOnlyAPortalLeadsToKeepsItsMonstersAndFinds()
    {
        Enter(stage =>
        {
            stage.Map.Close(0, 4, 40, 1);
            stage.PortalGroup([(-4, 0), (-4, 9)]);
            stage.Objective<ReachAssignedPointMode>(10, [Line]).Goal(10, 12);
        });
        var monster = Dummy(4, 10);
        var find = scene.m_PropMgr.AddAppointProp(At(0, 8), $"{GameProp.CureProp}");
        Seconds(5);
        // Neither the monster nor the find may be moved to the hero's side, though no walkable way
        // leads to them.
        Assert.True(Vector3.Distance(monster.Node.Position, At(4, 10)) < .1f && Vector3.Distance(find.Position, At(0, 8)) < .1f);
        monster.OnHittedDeathByEndBorder();
        // The goal lies beyond the closed strip, so the pilot can only end the stage by taking the
        // portal.
        Assert.True(Fly(() => scene.Ended, 20));
    }

    [Fact]
    public void APetComesAlongThroughAPortalWhereItCannotWalk()
    {
        Enter(stage =>
        {
            stage.Map.Close(0, 4, 40, 1);
            stage.PortalGroup([(-4, 0), (-4, 9)]);
        });
        Hero.ChangePet("Ninja", 100, 1);
        Seconds(1);
        Stand(-4, 0, 1);
        Assert.True(Vector3.Distance(Hero.m_PetMgr.GetSecondCurPet()!.Position, At(-4, 9)) < 3);
    }

    [Fact]
    public void JunkIsNotDroppedOntoTheStagesOwn()
    {
        Enter(stage => stage.Junk(7, 0));
        Seconds(1);
        for (int i = 0; i < 60; i++)
            scene.m_PassResDropMgr.AddGargabeProp();
        var piles = All<GarbageProp>();
        // Shows that junk was dropped at all; without it the next check would also pass with the
        // stage's own pile alone.
        Assert.True(piles.Count > 1);
        Assert.Single(piles, pile => Vector3.Distance(pile.Node.Position, At(7, 0)) < 4);
    }

    [Fact]
    public void WhoIsShutInAYardIsLetOutUnlessHeFlies()
    {
        Enter(stage =>
        {
            stage.Map.Close(0, 4, 40, 1);
            stage.Map.Entrance(0, 9);
        });
        var (walker, flier) = (Dummy(-3, Far), Flier(3, Far));
        Seconds(.5f);
        // One long update of the wave manager by hand, instead of waiting for the time to add up
        // frame by frame.
        scene.m_WaveMgr.Update(2.1f);
        // Connected with the origin means let out: the walker must be, while the flier is left
        // where it was.
        Assert.Equal([true, false], new[] { walker, flier }.Select(monster => NavGrid.AreConnected(monster.Node.Position.AsVector2(), default)));
    }

    [Fact]
    public void ThePylonsWallGoesAlongTheRowAndBack()
    {
        Enter(stage => stage.PylonRow([(-8, Far), (0, Far), (5, Far)], charge: 1, wall: 1));
        var (left, right) = (Dummy(-4, Far), Dummy(3, Far));
        var hit = new List<string>();
        // Both dummies are healed before each round, so each entry names only the section struck
        // in it. The wall passes from left to right, turns at the end of the row and comes back,
        // hence right twice and then left twice. Striking both at once would give "leftright" and
        // fail.
        for (int i = 0; i < 5; i++)
        {
            (left.m_Hp, right.m_Hp) = (left.m_MaxHp, right.m_MaxHp);
            Seconds(2.06f);
            hit.Add((Wounds(left) > 0 ? "left" : "") + (Wounds(right) > 0 ? "right" : ""));
        }
        Assert.Equal(["left", "right", "right", "left", "left"], hit);
    }
}
