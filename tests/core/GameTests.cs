/*
 * Plays through changes of scene, pauses and a failed start, and checks that the game is left in
 * order. The constructor starts the game for each test; the tests then act through the game's
 * controller and the current scene, and let frames pass with Steps. Two things are shared by all
 * scenes and looked at again and again: the time scale, which is 0 during a pause, and the global
 * mask that blocks touches.
 */
namespace Vornic.Tests;

/// <summary>The whole game without a window.</summary>
public class GameTests : RunningGame
{
    /// <summary>
    /// Does nothing by itself. It serves as the owner of a pause or a touch mask, which ends with
    /// it.
    /// </summary>
    sealed class Holder : Component;

    public GameTests()
    {
        Game.Start();
        Steps(5);
        General.mg.gSystemMgr.AfterInit();
    }

    static GameCtrl Ctrl => General.mg.gGameCtrl;
    static BaseScene Scene => General.mg.CurScene;

    /// <summary>
    /// Counts the node itself and everything below it.
    /// </summary>
    static int Nodes(Node node) => 1 + node.Children.Sum(Nodes);

    [Fact]
    public void AHundredChangesOfSceneLeaveNothingBehind()
    {
        // Counted after the first round, so that what is made once and kept doesn't matter. The
        // other 49 rounds must add nothing.
        int nodes = 0;
        for (int i = 0; i < 50; i++)
        {
            Ctrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
            Steps(2);
            Assert.IsType<MainFightScene>(Scene);
            Ctrl.ChangeToMainScene(false);
            Steps(2);
            if (i == 0)
                nodes = Nodes(General.gameRoot);
        }
        Assert.Equal(nodes, Nodes(General.gameRoot));
    }

    [Fact]
    public void AMinuteOfFightsLeavesNothingBehind()
    {
        // The stage changes with i % 3, so the first three rounds visit each of the three stages
        // once and fill what is kept for them. The last three repeat the same stages and must
        // leave no more components than before.
        const int rounds = 6,
            warm = 3,
            seconds = 10;
        var (memory, components) = (0L, 0);
        for (int i = 1; i <= rounds; i++)
        {
            Ctrl.ChangeToFightScene(TemplateHelper.m_MinNormalId + i % 3, 0);
            Steps(2);
            ((FightScene)Scene).m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1000);
            Steps(seconds * 30);
            Ctrl.ChangeToMainScene(false);
            Steps(60);
            if (i == warm)
                (memory, components) = (GC.GetTotalMemory(true), World.ComponentCount);
        }
        Assert.Equal(components, World.ComponentCount);
        // Memory may shrink by any amount, but grow by 1 MiB at most. Both measurements collect
        // garbage first.
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 1 << 20);
        Assert.Equal(1, BaseScene.TimeScale);
        Assert.False(Ctrl.GetHasGlobalTouchMask());
    }

    [Fact]
    public void AStageThatDoesNotExistChangesNothing()
    {
        var before = Scene;
        int heard = 0;
        // Shows that the refused change didn't drop the listeners: one event is still heard once.
        Events.UIFresh.Listen(() => heard++);
        Ctrl.ChangeToFightScene(-1, 0);
        Events.UIFresh.Send();
        Assert.Same(before, Scene);
        Assert.Equal(1, heard);
    }

    [Fact]
    public void TheClockRunsAgainWhenTheLastPauseHasEnded()
    {
        var owner = new Node("owner").Add<Holder>();
        Scene.Resume(); // more calls to Resume than to Pause do no harm
        Scene.Pause();
        // There are now two pauses, one without an owner and one with. The next Resume ends only
        // the first, so the clock still stands.
        Scene.Pause(owner);
        Scene.Resume();
        Assert.Equal(0, BaseScene.TimeScale);
        owner.Node.Destroy(); // the pause ends with its owner
        Steps(1);
        Assert.Equal(1, BaseScene.TimeScale);
    }

    [Fact]
    public void AnOldSceneCannotStopTheNewOne()
    {
        var old = Scene;
        old.Pause();
        Ctrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        // From here on the old scene is no longer the current one, so its calls must leave the
        // time scale alone. The pause of the new scene at the end shows that the scale can still
        // be changed.
        old.Pause();
        old.Resume();
        old.Pause();
        Assert.Equal(1, BaseScene.TimeScale);
        Scene.Pause();
        Assert.Equal(0, BaseScene.TimeScale);
    }

    [Fact, Faults]
    public void AFailedStartSaysWhyAndCanBeLeft()
    {
        string whole = TemplateHelper.Folder;
        // The missing file is deleted from a copy, so the real tables stay whole.
        TemplateHelper.Folder = Tools.TrialTables.Copy();
        File.Delete(Path.Combine(TemplateHelper.Folder, "Item.csv"));
        try
        {
            using var other = new Host();
            Game.Start();
            for (int i = 0; i < 5; i++)
                other.Step(1 / 30f);
            var notice = General.gameRoot.Find("StartFailure");
            Assert.Contains(notice!.GetAll<Text>(), text => text.Content.Contains("Item.csv"));
            // A click takes two frames, one in which the finger is down and one in which it has
            // been lifted.
            Input.PutFinger(1, Widgets.GetPivotOnScreen(notice.Get<StartFailure>()!.Quit.Node));
            other.Step(1 / 30f);
            Input.LiftFinger(1);
            other.Step(1 / 30f);
            Assert.True(Host.IsQuitting);
        }
        finally
        {
            // The folder must be deleted before the path is put back, or this would delete the
            // real tables.
            Directory.Delete(TemplateHelper.Folder, recursive: true);
            TemplateHelper.Folder = whole;
        }
    }

    [Fact]
    public void WhateverThePlayerDoesTheGameGoesOn()
    {
        // The fixed seed gives the same actions on each run, so a failure can be repeated.
        var dice = new RandomStream(3);
        for (int i = 0; i < 600; i++)
        {
            // Few of the cases let a frame pass, so several actions may fall into the same frame,
            // such as two changes of scene or a loss of focus during one.
            switch (dice.Range(0, 10))
            {
                case 0:
                    Ctrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
                    break;
                case 1:
                    Ctrl.ChangeToMainScene(dice.Chance(.3f));
                    break;
                case 2:
                    World.SetFocus(false);
                    break;
                case 3:
                    Time.ClockStart = Time.ClockStart.AddHours(2);
                    World.SetFocus(true);
                    break;
                case 4:
                    Input.SetKeyDown(Key.Escape, true);
                    Steps(1);
                    Input.SetKeyDown(Key.Escape, false);
                    break;
                // A scripted scene that is interrupted because its owner ends.
                case 5:
                    var act = new Node("act").Add<Holder>();
                    Scene.Pause(act);
                    Ctrl.AddGlobalTouchMask(act);
                    // The owner ends up to .2 seconds later, perhaps after the scene has already
                    // changed.
                    act.Node.Destroy(dice.Range(0, .2f));
                    break;
                case 6:
                    General.camerMoveToBossHelper.StartReborn();
                    break;
                default:
                    Steps(dice.Range(1, 5));
                    break;
            }
        }
        Steps(300); // the logo may still be playing, with a reward after it
        Assert.False(Ctrl.GetHasGlobalTouchMask());
        Assert.Equal(1, BaseScene.TimeScale);
        int ticks = 0;
        // A time scale of 1 alone doesn't prove that the scene runs. At thirty frames a second
        // five steps are about .17 seconds, enough for one tick of .1.
        Scene.GetTimerMgr()!.AddTimer(.1f, 1, (_, _) => ticks++);
        Steps(5);
        Assert.Equal(1, ticks);
    }
}
