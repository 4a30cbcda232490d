/*
 * Runs whole stages without a window, from entering them to their result, and checks waves,
 * results, time, leftovers and map data. The constructor starts the first stage before each test
 * case, and most tests then enter the stage they need. Time passes only when a test steps it,
 * through Seconds, Steps or host.Step. ReadOn taps through opening dialogues until a real task has
 * begun, and KillAll fights by killing whatever is alive in each frame. Scene, Passes and Alive
 * read the global game state anew at each use, so they follow a change of scene.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Stages without a window, from their start to their result.</summary>
public class FightTests : RunningGame
{
    const int Stage = 100001;

    public FightTests() => StartInFirstStage();

    /// <summary>Taps through the dialogues at the start of the fight.</summary>
    void ReadOn()
    {
        // Sixty rounds of .2 seconds give the dialogues about 12 seconds. The loop ends early once
        // the current task has begun and is no PlotMode; while there is no task at all, it goes on
        // tapping.
        for (int i = 0; i < 60; i++)
        {
            Seconds(.2f);
            if (Scene.m_TaskModeMgr.GetCurTaskMode() is { } mode and not PlotMode && mode.GetCurTaskState() == BaseTaskMode.TaskState.Begin)
                return;
            Tap();
        }
        Assert.Fail("the dialogue has no end");
    }

    static void Tap()
    {
        // Finger down and up without a frame between them, so the caller has to step the game
        // before the tap can show an effect.
        Input.PutFinger(1, new(Screen.Width / 2, Screen.Height / 2));
        Input.LiftFinger(1);
    }

    /// <summary>
    /// The cast throws while the menu is the current scene. A test that needs the old scene after a
    /// change must keep it in a local.
    /// </summary>
    static FightScene Scene => (FightScene)General.mg.CurScene;
    static PassMgr Passes => General.mg.gSystemMgr.m_PassMgr;
    /// <summary>
    /// A fresh array, so KillAll can go through it while deaths change the waves' own lists.
    /// </summary>
    static Monster[] Alive => [.. Scene.m_WaveMgr.GetMonsters([])];

    static void Enter(int stage) => General.mg.gGameCtrl.ChangeToFightScene(stage, 0);

    /// <summary>
    /// Kills all monsters frame after frame until the time is up or the fight has ended. A frame
    /// with a dialogue is stepped twice but counted once, so the game may run longer than the given
    /// seconds.
    /// </summary>
    void KillAll(float seconds)
    {
        for (float t = 0; t < seconds && !Scene.Ended; t += Frame)
        {
            foreach (var monster in Alive)
                if (!monster.m_InDeath)
                    monster.HitDeadth();
            if (UIManager.Instance.CheckPanelExit(Wndid.DialogueUI))
            {
                Tap();
                host.Step(Frame);
            }
            host.Step(Frame);
        }
    }

    [Fact]
    public void ADarkStageShowsAsMuchInAWindowOfAnyHeight()
    {
        var eye = new Node("Eye");
        eye.Add<Camera>();
        eye.Add<DarkEffect>().AddFocus(new("Lamp"), 96);
        int usual = Screen.Height;
        foreach (int height in (ReadOnlySpan<int>)[700, 960, 1490, 1500])
        {
            Screen.Height = height;
            Steps(1);
            // The focus of 96 is a tenth of a height of 960, and that share must stay: 70 at 700,
            // 150 at 1500.
            Assert.Equal(.1f, eye.Get<Darkness>()!.Holes[0].Z / height, 1e-4f);
        }
        // The screen's height is static, so later tests would otherwise run with 1500.
        Screen.Height = usual;
    }

    [Fact]
    public void WhileNoPointOfTheRingIsFreeTheWavesWait()
    {
        foreach (var point in Scene.m_BornNodes)
            point.Enabled = point.m_RealOutMap = false;
        // Clears the monsters that were already there, so that the count taken next can only grow
        // through new ones.
        KillAll(1);
        int before = Scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        KillAll(14);
        Assert.Equal(before, Scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum());
        // One point outside the map is enough to let the waves go on; more than ten kills have to
        // follow in 14 seconds.
        Scene.m_BornNodes[0].m_RealOutMap = true;
        KillAll(14);
        Assert.True(Scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum() > before + 10);
    }

    [Fact]
    public void TheEndOfTheLastWaveWinsTheStage()
    {
        Enter(Stage);
        var scene = Scene;
        var rows = scene.GetPassData().waveID.Select(id => TemplateHelper.WaveData.Get(id)!);
        KillAll(200);
        Assert.True(scene.Ended);
        Assert.Equal(FightResultManager.FightState.SUCCESS, FightResultManager.instance.GetFightState());
        Assert.Equal(Stage + 1, Passes.GetCurPassId());
        // Every monster in the rows of the stage's waves must have been killed, no more and no
        // fewer. Kills of 3004 are left out, as the rows' numbers don't account for them.
        Assert.Equal(rows.Sum(row => row.enemyNum.Sum()), scene.m_WaveMgr.m_KillMonsterInfo.Where(kills => kills.Key != 3004).Sum(kills => kills.Value));
        Assert.Equal(1, BaseScene.TimeScale);
        // Time still runs at the moment of the win and stands still four seconds later.
        Seconds(4);
        Assert.Equal(0, BaseScene.TimeScale);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void OnlyTheFirstOfAWinAndALossCounts(bool winFirst)
    {
        Enter(Stage);
        Seconds(1);
        if (winFirst)
        {
            Scene.GameWin();
            Scene.GameLose();
        }
        else
        {
            Scene.GameLose();
            Scene.GameWin();
        }
        // Both the progress and the result have to keep the first call: a win followed by a loss
        // gives Stage + 1 and SUCCESS, the reverse gives Stage and FAIL.
        Assert.Equal(winFirst ? Stage + 1 : Stage, Passes.GetCurPassId());
        Assert.Equal(winFirst ? FightResultManager.FightState.SUCCESS : FightResultManager.FightState.FAIL, FightResultManager.instance.GetFightState());
    }

    [Fact]
    public void TheSameSeedGivesTheSameFight()
    {
        // Starts over from nothing, with the old host closed and its folder deleted, so that no
        // saved progress gets into the next fight. The string returned holds health, gold and each
        // living monster's id, place and health, so a small deviation shows.
        string Fight(int seed)
        {
            host.Dispose();
            Directory.Delete(folder, true);
            NewRun(seed: seed);
            StartInFirstStage();
            Enter(Stage);
            Seconds(20);
            var data = Scene.m_MainPlayerComp.m_PlayerData;
            return $"{data.GetHp()} {data.GetGold()} {string.Join(' ', Alive.Select(monster => $"{monster.m_Guid}:{monster.Node.Position.X}:{monster.m_Hp}"))}";
        }
        string first = Fight(5);
        Assert.Equal(first, Fight(5));
        // Another seed must give another string, or the equality above would prove nothing about
        // the seed.
        Assert.NotEqual(first, Fight(6));
    }

    [Fact]
    public void AMonsterThatSplitsCountsWithAllThatItBecomes()
    {
        const int jelly = 2007; // splits into three, and each of those into three again
        // Rows with lists of unequal length are passed over, because Zip below would silently drop
        // what has no partner.
        var row = TemplateHelper.WaveData.items.First(row => row.enemyID.Contains(jelly) && row.enemyNum.Length == row.enemyID.Length);
        Enter(TemplateHelper.PassData.items.First(stage => stage.waveID.Contains(row.id)).id);
        var wave = Scene.m_WaveMgr.GetWavesById(row.id)!;
        // One jelly counts as 1 + 3 + 9 = 13. A wave of two jellies and five others would have to
        // report 2 * 13 + 5 = 31.
        Assert.Equal(row.enemyID.Zip(row.enemyNum).Sum(kind => kind.Second * (kind.First == jelly ? 13 : 1)), wave.GetRealTotalMonsterCount());
        ReadOn();
        int ended = 0;
        // Counts the ends of this wave alone; the stage's other waves may end in the same minute.
        Events.WaveEnded.Listen((_, id) => ended += id == row.id ? 1 : 0);
        KillAll(60);
        Assert.Equal(0, wave.GetRealMonsterCount());
        Assert.Equal(1, ended);
    }

    [Fact]
    public void TheFightStandsStillForTheBossWarningAndGoesOn()
    {
        Enter(100005);
        Seconds(.5f);
        Events.TaskModeBegin.Send(30);
        float time = Scene.m_CurTime;
        Seconds(1);
        // The clock stands for the first second of the warning and has to run again before the
        // second one is over.
        Assert.Equal(time, Scene.m_CurTime);
        Seconds(1);
        Assert.True(Scene.m_CurTime > time);
        Assert.False(Scene.m_MainPlayerComp.m_PlayerData.CanBeHitted()); // by what was in the air when the warning came
        // Leaving during the boss's warning must not affect the next scene.
        Enter(100005);
        Seconds(.5f);
        Events.TaskModeBegin.Send(30);
        Enter(Stage);
        Seconds(2);
        Assert.Equal(1, BaseScene.TimeScale);
        Assert.True(Scene.m_CurTime > 1.5f);
    }

    [Fact]
    public void FightsLeaveNothingBehind()
    {
        int components = 0;
        for (int i = 0; i < 6; i++)
        {
            Enter(100003);
            KillAll(8);
            // Even rounds lose the fight before leaving, odd rounds leave in the middle of it, so
            // both ways out are covered.
            if (i % 2 == 0)
                Scene.GameLose();
            General.mg.gGameCtrl.ChangeToMainScene(false);
            Seconds(3);
            Assert.Equal(1, BaseScene.TimeScale);
            Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
            Assert.Equal(60, Time.TargetFrameRate); // the frame rate of the menu
            // Taken after the second round, when what is made once and kept exists already. The
            // sixth round, which is compared with it, also leaves without a loss.
            if (i == 1)
                components = World.ComponentCount;
        }
        Assert.Equal(components, World.ComponentCount);
    }

    [Theory, InlineData(1, 3, false), InlineData(1, 4, true), InlineData(4, 4, false), InlineData(149, 80, true), InlineData(150, 80, false)]
    public void OnlyAWeakGunIsCalledWeak(int gun, int hero, bool told)
    {
        const int weakGun = 4867;
        var profile = General.mg.gSystemMgr;
        profile.m_WeaponMgr.SetWeaponLevel(profile.m_WeaponMgr.GetCurMainWeapon(), gun);
        // ResetLevel is given experience, not a level: for a hero of level 4 it is the expRequire
        // of row 3.
        profile.m_AttrMgr.ResetLevel(TemplateHelper.HeroDataConfig.Get(hero - 1)!.expRequire);
        Enter(Stage + 1);
        string words = TemplateHelper.GetTipsInCurLanguage(weakGun);
        // Inactive lines are searched too, since no time has passed since entering and the warning
        // may not be on show yet.
        Assert.Equal(told, General.gameRoot.GetAll<FightPlotUI_FightPlotUIItem>(includeInactive: true).Exists(line => line.Plottxt.Content == words));
    }

    [Theory]
    [InlineData(30, 25, .04f)] // one slow frame
    [InlineData(12, 15, .04f)] // but never below 15
    [InlineData(40, 43, .033f, .033f, .033f)] // smooth frames: one more monster for each
    [InlineData(40, 35, .035f, .035f, .035f)] // slow on average
    [InlineData(40, 42, .033f, 0f, .033f)] // a frame during a pause doesn't count
    public void TheCapOnMonstersFollowsTheFrameTime(int alive, int cap, params float[] frames)
    {
        // The cap follows from the number alive: one frame of .04 with 30 alive gives 30 - 5 = 25,
        // and three of .033 with 40 alive give 40 + 3 = 43. Three of .035 take off five only once,
        // which leaves 35.
        var waves = new WaveMgr { CurCreateMonsterCount = alive };
        var calculator = new DynamicCalMst(waves);
        foreach (float frame in frames)
            calculator.Update(frame);
        Assert.Equal(cap, waves.MaxCreateCount);
    }

    [Fact]
    public void EveryMapHasRoomForHeroAndMonsters()
    {
        foreach (var stage in TemplateHelper.PassData.items.Where(stage => stage.passType != (int)PassType.CarPass)) // a road has no ring of spawn points
        {
            Enter(stage.id);
            ReadOn();
            Seconds(2); // a boss's warning may pause the clock
            var scene = Scene;
            // Monsters need either doors in all the stage's colliders or at least one spawn point
            // outside the map.
            Assert.True(
                MapTests.AllHaveDoors(stage.collider) || Array.Exists(scene.m_BornNodes, node => node.m_RealOutMap),
                $"{stage.id}: no way in for monsters"
            );
            var start = scene.m_MainPlayer.Position;
            Assert.True(NavGrid.IsWalkable(new(start.X, start.Y)), $"{stage.id}: the hero starts in a wall");
            Assert.NotEmpty(scene.m_TaskModeMgr.m_TaskModes);
        }
    }
}
