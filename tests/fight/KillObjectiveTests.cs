/*
 * Plays short fights on a trial stage and checks how killing objectives are won or lost, when
 * waves arrive, and how a boss is shown on screen. A test describes its waves as rows of text and
 * its objectives through a builder, and Enter turns both into a running scene with a protected,
 * unarmed hero. Kill, Seconds and Steps then move the fight on, and Won reads its outcome. Boss
 * tests start from Harbourmaster, which returns the boss once his entrance is over, and many place
 * him with Pin and OnScreen. Listeners for game events are attached after the scene is entered, so
 * they hear only what comes later.
 */
using Vornic.Content;
using Vornic.Tools;
using static Vornic.BaseTaskMode;

namespace Vornic.Tests;

/// <summary>Objectives that are won by killing, how they can be lost, and their waves.</summary>
public sealed class KillObjectiveTests : OnTrialStage
{
    /// <summary>
    /// A row gives the wave's number, what starts it, the place, the monster kinds, how many come,
    /// the seconds between groups and the size of a group. Start 1;1 means after one second, so
    /// Four brings four of kind 1003 together. Nobody waits 9000 seconds, longer than any test
    /// runs, which leaves the stage without wave monsters.
    /// </summary>
    const string Four = "90001,1;1,RNode,1003,4,0.1,4,0,0,0,0,1",
        Nobody = "90001,1;9000,RNode,1003,1,1,1,0,0,0,0,1";

    /// <summary>
    /// Protection for a million seconds and a switched-off first gun keep the outcome in the test's
    /// hands: the hero neither dies nor kills by himself. A test that needs his death has to lift
    /// the protection first.
    /// </summary>
    void Enter(string[] waves, Action<StageBuilder> build, params (string Column, string Cell)[] cells)
    {
        scene = TrialStage.Enter(build, waves, cells);
        Hero.m_PlayerData.SetProtectTime(1e6f);
        Hero.m_WeaponMgr.m_FirstGun.Node.Active = false;
    }

    /// <summary>
    /// Null means that the fight is still going on, so a test can tell "not yet decided" from a
    /// defeat, which is false.
    /// </summary>
    static bool? Won => !((FightScene)General.mg.CurScene).Ended ? null : FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS;

    /// <summary>Kills living monsters one after another.</summary>
    void Kill(int count)
    {
        // Takes the first monsters in the manager's list and stops quietly when fewer are alive,
        // so Kill(99) clears the stage.
        foreach (var monster in scene.m_WaveMgr.GetMonsters([]).Take(count))
            monster.HitDeadth();
        // Lets the frames after the deaths run, so that objectives and waves have reacted before
        // the caller checks them.
        Steps(2);
    }

    /// <summary>
    /// The second number is how many of the two generators must fall for a defeat. With None it is
    /// 3, which two generators can't reach, so the fight stays open after both are gone and killing
    /// the four monsters still wins it.
    /// </summary>
    [Theory]
    [InlineData(CrystalRelation.Or, 1), InlineData(CrystalRelation.And, 2), InlineData(CrystalRelation.None, 3)]
    public void TheGuardIsLostWithSoManyGenerators(CrystalRelation rule, int fallen)
    {
        Enter([Four], stage => stage.Objective<KillMonstersGuardCrystalMode>(10, [Line], set: o => o.CurCrystalRelation = rule).Generators(9, (9, 0), (-9, 0)));
        Seconds(1.5f);
        var generators = scene.GetCrytalCtrl()!.GetAllCrystal();
        for (int i = 0; i < generators.Count; i++)
        {
            // Takes the full 9 given to Generators, so each pass of the loop destroys one
            // generator.
            generators[i].AddDamage(9);
            Assert.Equal(i + 1 >= fallen ? false : null, Won);
        }
        Kill(4);
        Assert.Equal(fallen > generators.Count, Won);
    }

    /// <summary>The last of a wave may fall in the frame in which the hero does.</summary>
    [Theory, InlineData("talk"), InlineData("look"), InlineData("boss")]
    public void NothingThatTheLastKillWouldBringComesOverADefeat(string next)
    {
        const string boss = "90002,2;90001,RNode,3001,1,1,1,0,1,1,0,1";
        Enter(
            next == "boss" ? [Four, boss] : [Four],
            stage =>
            {
                stage.Objective<KillMonstersMode>(10, [Line]);
                if (next == "talk")
                    stage.Dialogue(20, 4021);
                if (next == "look")
                    stage.Look(20, 9, 9, 4021);
            }
        );
        Seconds(2);
        // The defeat comes before the kills, so the deaths would otherwise complete the objective
        // and start the dialogue, the camera look or the boss wave on top of the lost fight.
        scene.GameLose();
        Kill(4);
        // Checks at once and then every tenth of a second for about three seconds, since something
        // delayed could still open over the defeat panel, block input or change the pause count.
        for (int i = 0; i < 30; i++, Seconds(.1f))
            Assert.Equal((Wndid.FightLosePanel, false, 1), (UIManager.Instance.GetTopUi()!.m_UiName, Blocked, scene.GetPauseRef()));
    }

    /// <summary>
    /// Waves 90003 and 90004 both follow 90002, so they count as one step and the guard speaks of
    /// three waves, not four. The first wave is not announced, and the third clearing wins.
    /// </summary>
    [Fact]
    public void AGuardHearsHowFarHeIs()
    {
        Enter(
            [
                Four,
                "90002,2;90001,RNode,1003,4,0.1,4,0,0,0,0,1",
                "90003,2;90002,RNode,1003,2,0.1,2,0,0,0,0,1",
                "90004,2;90002,RNode,1003,2,0.1,2,0,0,0,0,1",
                // These two stand beside the waves, and aren't counted.
                "90005,1;0,RNode,1003,1,0.1,1,0,0,0,0,1",
                "90006,2;90005,RNode,1003,1,0.1,1,0,0,0,0,1",
            ],
            stage => stage.Objective<KillMonstersGuardCrystalMode>(10, [Line]).Generators(999, (9, 0))
        );
        var said = new List<string>();
        // Messages can arrive as text or as the number of a tip; both go into one list, so their
        // order is checked too.
        Events.ShowFightPlotByStr.Listen(said.Add);
        Events.ShowFightPlotByID.Listen(tip => said.Add(TemplateHelper.GetTipsInCurLanguage(tip)));
        Seconds(1.5f);
        for (int i = 0; i < 3; i++)
        {
            Kill(99);
            Seconds(1);
        }
        Assert.Equal(["Wave 2 of 3!", "The last wave!"], said);
        Assert.True(Won);
    }

    /// <summary>
    /// The two countdowns take 1.5 seconds each, one after the other, 3 in all. A clock of 2.5
    /// seconds runs out first and loses; one of 4 doesn't. Had the clock waited for its turn, 3 + 4
    /// = 7 seconds would be needed and nothing would be decided after 5.
    /// </summary>
    [Theory]
    [InlineData(2.5f, false), InlineData(4, true)]
    public void TheStagesClockRunsBesideItsObjectives(float seconds, bool won)
    {
        Enter(
            [Nobody],
            stage =>
            {
                stage.Objective<CountDownMode>(20, [Line, Line], seconds: 1.5f);
                stage.Objective<CountDownSimble>(30, [Line], seconds: seconds);
                stage.Objective<CountDownMode>(10, [Line, Line], seconds: 1.5f);
            }
        );
        Seconds(5);
        Assert.Equal(won, Won);
    }

    /// <summary>
    /// No wave is due here, so the peddler is the one monster that Kill(1) can find. The second
    /// round shows that his death starts a new wait of at most 31 seconds.
    /// </summary>
    [Fact]
    public void ThePeddlerComesAgainAfterHisDeath()
    {
        const int peddler = 3004;
        Enter([Nobody], stage => stage.Objective<KillMonstersMode>(10, [Line]));
        for (int i = 0; i < 2; i++)
        {
            Seconds(31);
            Assert.NotNull(scene.m_WaveMgr.GetMonsterById(peddler));
            Kill(1);
        }
    }

    [Fact]
    public void WhoHasOnlyThePeddlerLeftSoonMeetsTheNextWave()
    {
        const string late = "90002,1;120,RNode,1003,4,0.1,4,0,0,0,0,1";
        Enter([Four, late], stage => stage.Objective<KillMonstersMode>(10, [Line]));
        Seconds(31);
        // Kills the four of the wave and leaves the peddler, because they came before him and
        // stand first in the list.
        Kill(4);
        Assert.Equal(3004, Assert.Single(scene.m_WaveMgr.GetMonsters([])).m_MonsterId);
        // By now about 37 seconds have passed, while the late wave is due at 120. Its monsters can
        // only be here because the wait was cut short.
        Seconds(6);
        Assert.NotNull(scene.m_WaveMgr.GetMonsterById(1003));
    }

    /// <summary>
    /// Places are for the boss's middle, in the measure of OnScreen. The edges differ: at the right
    /// edge (1, 0) the arrow is already gone, at the upper edge (0, 1) it still leads.
    /// </summary>
    [Theory]
    [
        InlineData(1.2f, 0, true),
        InlineData(-1.2f, 0, true),
        InlineData(0, 1, true),
        InlineData(0, -1.25f, true),
        InlineData(1, 0, false),
        InlineData(0, .7f, false)
    ]
    public void TheSkullLeadsToAWideBossUntilHisMiddleIsSeen(float right, float up, bool leads)
    {
        // Starts with the wrong answer, so the test fails if no arrow event arrives at all.
        bool led = !leads;
        var boss = Harbourmaster();
        // An angle of -100 is the signal that no arrow is shown.
        Events.PointArrowAngle.Listen((angle, _, _) => led = angle != -100);
        Pin(boss, OnScreen(right, up));
        Seconds(.3f);
        Assert.Equal(leads, led);
    }

    [Theory]
    [InlineData(.2f), InlineData(.6f), InlineData(.8f)]
    public void TheObjectiveDoesNotCoverABossesHealth(float up)
    {
        Pin(Harbourmaster(), OnScreen(0, up));
        Seconds(.3f);
        // Sizes of widgets are in units of a screen 1080 wide, while centres are in pixels, hence
        // the scaling. Side 1 gives the upper edge and -1 the lower one, as Y grows upwards.
        float Edge(Node widget, float height) => Widgets.GetCenterOnScreen(widget).Y + height * widget.Area!.ActualSize.Y / 2 * Screen.Width / 1080;
        Assert.True(Edge(All<BossHP>().Single().Node, 1) < Edge(All<FightUI>()[0].Node.Find("DynamicNode/objective")!, -1));
    }

    [Theory]
    [InlineData(1, .5f), InlineData(-1, .5f), InlineData(-1, .1f), InlineData(-1, 0)]
    public void NothingInTheUpperCornersCoversABossesHealth(float right, float up)
    {
        Pin(Harbourmaster(), OnScreen(right, up));
        // Fills the corner with four timed items, which together with the shop button make the
        // five widgets counted below. Without that count, the check could pass on an empty list.
        for (int i = 0; i < 4; i++)
            Events.AddFightUICountItem.Send($"{i}", "weapon_mg", 60);
        Seconds(.3f);
        var bar = All<BossHP>().Single().Node;
        List<Node> corners = [All<FightUI>()[0].m_gameShop, .. All<FightUI_Itemtime>().Select(static time => time.Node).Where(static time => time.Active)];
        Assert.Equal(5, corners.Count);
        Assert.All(
            corners,
            corner =>
            {
                var apart = Vector2.Abs(Widgets.GetCenterOnScreen(bar) - Widgets.GetCenterOnScreen(corner)) * 1080 / Screen.Width;
                var room = (bar.Area!.ActualSize + corner.Area!.ActualSize) / 2;
                // Two boxes are clear of each other when their centres are at least half of both
                // sizes apart on one axis. Widths of 200 and 100, for example, need 150 between
                // the centres.
                Assert.True(apart.X >= room.X || apart.Y >= room.Y);
            }
        );
    }

    /// <summary>
    /// His middle may be outside the picture while part of him is still in it: 1.2 to the right
    /// shows the bar, 1.5 to the left doesn't. Upwards the limit lies between 1 and 1.15, downwards
    /// between 1.25 and 1.4.
    /// </summary>
    [Theory]
    [
        InlineData(1.2f, 0, true),
        InlineData(-1.5f, 0, false),
        InlineData(0, 1, true),
        InlineData(0, 1.15f, false),
        InlineData(0, -1.25f, true),
        InlineData(0, -1.4f, false)
    ]
    public void ABossesHealthIsShownWhileSomethingOfHimIsSeen(float right, float up, bool shown)
    {
        Pin(Harbourmaster(), OnScreen(right, up));
        Seconds(.3f);
        Assert.Equal(shown, IsInPicture(All<BossHP>().Single().Node));
    }

    [Fact]
    public void TheRadioTellsHowToFightABossAfterHisEntrance()
    {
        var said = new List<int>();
        Harbourmaster();
        // Listening starts after the entrance, so a hint given too early would be missed and leave
        // the list empty.
        Events.ShowFightPlotByID.Listen(said.Add);
        Seconds(1);
        Assert.Equal([Line], said);
    }

    [Fact]
    public void TheHeroIsSeenThroughABossesHealth()
    {
        var boss = Harbourmaster();
        Pin(boss, OnScreen(0, .6f));
        Seconds(.5f);
        var bar = All<BossHP>().Single();
        Assert.Equal(1, bar.Get<WidgetGroup>()!.Alpha);
        // Moves the boss down in small steps, with time for fading at each, until his bar is no
        // more than half opaque. The search ends there because the bar could become solid again
        // further down.
        for (float below = 0; below < .8f && bar.Get<WidgetGroup>()!.Alpha > .5f; below += .05f)
        {
            Pin(boss, OnScreen(0, -below));
            Seconds(.2f);
        }
        Assert.True(bar.Get<WidgetGroup>()!.Alpha < .5f);
    }

    [Fact]
    public void TheHeroIsSeenThroughABossButNotInHisEntranceAndDeath()
    {
        var boss = Harbourmaster();
        float Openness() => boss.GetBelow<Model>()!.Openness;
        // The entrance has only just ended, so the fading may have begun; 0 is solid and 1 is
        // fully see-through.
        Assert.InRange(Openness(), 0, .2f);
        Seconds(.5f);
        Assert.Equal(1, Openness());
        boss.Get<Monster>()!.HitDeadth();
        Seconds(1); // in slow motion
        Assert.Equal(0, Openness());
    }

    [Fact]
    public void TwoMessagesLeaveTheSecondWeaponsChargeInSight()
    {
        Enter([Nobody], stage => stage.Objective<KillMonstersMode>(10, [Line]));
        Seconds(1);
        Events.ShowFightPlotByID.Send(PlayerData.ShopHintTip);
        Events.ShowFightPlotByID.Send(Line);
        Events.FreshGunPower.Send(.5f, TemplateHelper.GetItemDataByName("weapon_laser")!);
        Seconds(.3f);
        Assert.All(All<PassingMessage>().Where(static line => line.Node.Active), static line => Assert.True(IsInPicture(line.Node)));
        // The highest upper edge among the visible messages must stay at or below the lower edge
        // of the charge display.
        float top = All<PassingMessage>().Where(static line => line.Node.Active).Max(static line => EdgeOf(line.Node, 1));
        Assert.True(top <= EdgeOf(UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel)!.GunPowerProgress, -1));

        static float EdgeOf(Node widget, int side) => Widgets.GetCenterOnScreen(widget).Y + side * widget.Area!.ActualSize.Y / 2 * Screen.Width / 1080;
    }

    /// <summary>
    /// Line is the hint that Harbourmaster sets up and is heard in each case. Message 12014 follows
    /// when the boss loses no health and is either 8 away or has another monster nearer to the
    /// hero. Losing 2% a second, or standing 2 away with nobody nearer, keeps it silent.
    /// </summary>
    [Theory]
    [InlineData(8, 0, false, Line, 12014)]
    [InlineData(8, .02, false, Line)]
    [InlineData(2, 0, false, Line)]
    [InlineData(2, 0, true, Line, 12014)]
    public void WhoseGunSparesTheBossHearsWhyHeIsUnhurt(float distance, double lossASecond, bool othersAreNearer, params int[] messages)
    {
        var boss = Harbourmaster();
        if (othersAreNearer)
            boss.Get<Monster>()!.m_Wave.CreateFassionMonster(1001, default);
        var said = new List<int>();
        Events.ShowFightPlotByID.Listen(said.Add);
        for (int i = 0; i < 10; i++)
        {
            // Everyone is put back each second, because they move in between. The walker stands
            // one unit beyond the hero, nearer to him than the boss in either distance.
            scene.m_MainPlayer.Position = boss.Position + new Vector3(distance, 0, 0);
            foreach (var walker in scene.m_WaveMgr.GetMonsters([]).Where(static monster => !monster.IsBoss))
                walker.Node.Position = scene.m_MainPlayer.Position + new Vector3(1, 0, 0);
            Seconds(1);
            boss.Get<Monster>()!.m_Hp -= boss.Get<Monster>()!.m_MaxHp * lossASecond;
        }
        Assert.Equal(messages, said);
    }

    /// <summary>A boss after his entrance, who has to be killed.</summary>
    Node Harbourmaster()
    {
        const int kind = 3002;
        // The unfilled wave serves as a home for the boss, who is put into it by hand; his single
        // death is what the objective asks for.
        Enter([Nobody], stage => stage.Objective<KillAppointMonsterMode>(10, [Line], set: o => (o.m_MonsterIds, o.m_KillCount) = ([kind], 1)).Hint(Line));
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        wave.CreateFassionMonster(kind, default);
        // Scene time stands still during the entrance. After one second to let it begin, frames
        // are stepped until time runs again.
        for (Seconds(1); BaseScene.GetDtTime() == 0; Steps(1)) { }
        return wave.m_Monsters[^1].Node;
    }

    /// <summary>The place on the ground that is seen there: 0 is the middle of the screen, 1 its right or upper edge.</summary>
    static Vector3 OnScreen(float right, float up) => Camera.Main!.ScreenToPlane(new Vector2(1 + right, 1 + up) / 2 * new Vector2(Screen.Width, Screen.Height));

    /// <summary>
    /// Thirty of forty monsters die, so the fight isn't won meanwhile. The highest number of pieces
    /// lying about at once is kept, which must reach the planned 2 and not pass it.
    /// </summary>
    [Fact]
    public void NoMoreFallsThanWasPlanned()
    {
        int fell = 0;
        Enter(["90001,1;1,RNode,1003,40,0.1,40,0,0,0,0,1"], stage => stage.Objective<KillMonstersMode>(10, [Line]), ("dropID", ""));
        ((KillMonstersMode)scene.GetTaskMgr().GetCurTaskMode()!).SetGarbagePropCount(2);
        Seconds(1.5f);
        for (int i = 0; i < 30; i++)
        {
            Kill(1);
            fell = Math.Max(fell, All<GarbageProp>().Count);
            Seconds(.2f);
        }
        Assert.Equal(2, fell);
    }

    [Fact]
    public void KillsOfAKindAreCountedAndTheThingAskedForFalls()
    {
        Enter(
            ["90001,1;1,RNode,1003;1001,3;2,0.1,9,0,0,0,0,1", "90002,6;10,RNode,1003,2,0.1,9,0,0,0,0,1"],
            stage =>
            {
                stage.Objective<KillAppointMonsterMode>(10, [Line], set: o => (o.m_MonsterIds, o.m_KillCount) = ([1003], 3));
                stage.Objective<KillForPropMode>(20, [Line], set: o => (o.m_AppointMonsterId, o.m_GameProp) = (1003, GameProp.CollectProp));
            },
            ("dropID", "")
        );
        Seconds(1.5f);
        var tasks = scene.GetTaskMgr();
        // In order of kind, the two of 1001 die first and leave objective 10 in place. The three
        // of 1003 follow, and the third of them brings on objective 20.
        foreach (var monster in scene.m_WaveMgr.GetMonsters([]).OrderBy(monster => monster.m_MonsterId))
        {
            Assert.Equal(10, tasks.GetCurTaskMode()!.GetIndex());
            monster.HitDeadth();
        }
        Assert.Equal(20, tasks.GetCurTaskMode()!.GetIndex());
        Seconds(.5f);
        // Moves the hero out of the way, so that he doesn't pick up the prize before the test has
        // seen it. The wave started by the end of objective 10 supplies the two victims.
        Stand(-14, -14);
        Kill(2);
        var prize = Assert.Single(scene.m_PropMgr.GetProps());
        Assert.Null(Won);
        scene.m_MainPlayer.Position = prize.Position;
        Seconds(.2f);
        Assert.True(Won);
    }

    /// <summary>
    /// Start 3;7;2;8;1 asks for prop 7 twice and prop 8 once. In the order sent, 9 is foreign and
    /// the second 8 is surplus, so only the last 7 completes the demand.
    /// </summary>
    [Fact]
    public void AWaveWaitsForAllThatItAsksForAndIsAsHardAsItAndItsStageSay()
    {
        Enter(["90001,3;7;2;8;1,RNode,1001;1003,9,0.5,3,1,0,0,0,2"], stage => stage.Objective<KillMonstersMode>(10, [Line]), ("hpParam1", "3"));
        Seconds(1);
        foreach (int prop in (int[])[7, 9, 8, 8, 7])
        {
            Seconds(1.2f);
            Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
            Events.ActiveProp.Send(prop);
        }
        var came = new List<int>();
        for (int i = 0; i < 5; i++)
        {
            Seconds(.5f);
            came.Add(scene.m_WaveMgr.GetMonsters([]).Count);
        }
        // Nine monsters come in threes, half a second apart, and the first group also waits its
        // half second.
        Assert.Equal([0, 3, 6, 9, 9], came);
        var monsters = scene.m_WaveMgr.GetMonsters([]);
        Assert.Equal([1001, 1003], monsters.Select(monster => monster.m_MonsterId).Distinct().Order());
        // The wave's last number, 2, times the stage's hpParam1 of 3 gives six times the basic
        // health.
        Assert.All(monsters, monster => Assert.Equal(monster.m_MonsterItem.baseHp * 6, monster.m_MaxHp, .01));
    }

    [Theory]
    [InlineData(1, 1), InlineData(0, 0)]
    public void OnASlowMachineABossComesToAFullStreetAndOthersWait(int force, int came)
    {
        Enter(
            ["90001,1;1,RNode,1001,40,0.1,40,0,0,0,0,1", $"90002,1;2,RNode,3001,1,0.5,1,0,0,{force},0,1"],
            stage => stage.Objective<KillMonstersMode>(10, [Line])
        );
        Seconds(1.5f);
        // Sixty frames of 0.05 seconds make three seconds at 20 frames a second, long enough for
        // the boss due at second 2. Only the wave with the force mark gets in beside the forty
        // walkers.
        for (int i = 0; i < 60; i++)
            host.Step(.05f);
        Assert.Equal(came, scene.m_WaveMgr.GetMonsters([]).Count(monster => monster.m_MonsterId == 3001));
    }

    /// <summary>
    /// Start 5;77 ties both waves to the TaskModeBegin event with this number, so a test can call
    /// boss and crowd in the same moment.
    /// </summary>
    const int BossTime = 77;
    static readonly string[] BossAndCrowd = [$"90001,5;{BossTime},RNode,3001,1,1,1,0,1,1,0,1", $"90002,5;{BossTime},RNode,1001,9,1,1,0,0,0,0,1"];

    /// <summary>They would run on the spot while the camera is with him.</summary>
    [Fact]
    public void WhoComesWithABossWaitsForHisEntrance()
    {
        Enter(BossAndCrowd, stage => stage.Objective<KillMonstersMode>(10, [Line]));
        Seconds(2);
        Events.TaskModeBegin.Send(BossTime);
        var boss = Assert.Single(scene.m_WaveMgr.GetMonsters([]));
        // The entrance lasts as long as this component lives; until then the boss must be alone in
        // every frame.
        for (; boss.Get<AIBossShow3001>().IsAlive(); Steps(1))
            Assert.Single(scene.m_WaveMgr.GetMonsters([]));
        Seconds(.5f);
        Assert.True(scene.m_WaveMgr.GetMonsters([]).Count > 1);
    }

    [Fact]
    public void ABossWaitsWithHisEntranceForAHeroWhoDiedWithTheLastOfTheCrowd()
    {
        Enter(BossAndCrowd, stage => stage.Objective<KillMonstersMode>(10, [Line]));
        Seconds(2);
        // Lifts the protection given by Enter, without which the hit wouldn't kill the hero.
        Hero.m_PlayerData.SetProtectTime(-1);
        Hero.m_PlayerData.OnHit(100);
        Events.TaskModeBegin.Send(BossTime);
        Seconds(4);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));
        FightResultManager.instance.SelectRevive(true);
        Seconds(1.5f);
        // The entrance still runs 1.5 seconds after the revival, so it began only once the hero
        // was back.
        Assert.True(scene.m_WaveMgr.GetMonsterById(3001)!.Get<AIBossShow3001>().IsAlive());
    }
}
