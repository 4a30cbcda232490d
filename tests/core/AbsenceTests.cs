using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>The player switches to another window, and comes back or doesn't.</summary>
public class AbsenceTests : RunningGame
{
    static UIManager UI => UIManager.Instance;
    static SystemMgr Profile => SystemMgr.Current;

    static void LeaveAndReturn(double hours)
    {
        World.SetFocus(false);
        Time.ClockStart = Time.ClockStart.AddHours(hours);
        World.SetFocus(true);
    }

    void BeAway(double hours)
    {
        LeaveAndReturn(hours);
        Steps(2);
    }

    // What the player was doing, and where the game goes on.
    [Theory, InlineData("fight", "fight"), InlineData("won", "next stage"), InlineData("falling", "fight"), InlineData("menu", "next stage")]
    public void ALongAbsenceNeverEndsAFightAndTheNextMenuBeginsTheDay(string before, string after)
    {
        var fight = StartInFirstStage();
        Seconds(1);
        if (before == "won")
            fight.GameWin();
        if (before == "falling")
            fight.m_MainPlayerComp.OnHitted(1000);
        if (before == "menu")
            General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(3);
        int days = Profile.m_MiscMgr.GetSumLoginDayNum();

        LeaveAndReturn(24);
        if (before != "menu")
            Steps(2);
        if (before == "falling")
            Assert.True(General.mg.gGameCtrl.GetHasGlobalTouchMask()); // the game is blocked until the player answers the question of the revival
        UI.CloseUI(Wndid.FightPausePanel);
        if (after == "next stage")
            General.mg.gGameCtrl.ChangeToFightScene(100002, 0);
        var goesOn = General.mg.CurScene;
        Seconds(2);
        Assert.Same(goesOn, General.mg.CurScene);
        Assert.IsAssignableFrom<FightScene>(goesOn);

        General.mg.gGameCtrl.ChangeToMainScene(false);
        Assert.True(UI.CheckPanelExit(Wndid.LogoPanel));
        Seconds(5);
        Assert.Equal(days + 1, Profile.m_MiscMgr.GetSumLoginDayNum());
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Assert.False(UI.CheckPanelExit(Wndid.LogoPanel));
    }

    /// <summary>The player is away for a day at the moment in which this is hidden.</summary>
    sealed class AwayWhenHidden : Component
    {
        protected internal override void OnDisable() => LeaveAndReturn(24);
    }

    // Without a window the menu is ready at once, so the absence begins when the fight's display closes.
    [Fact]
    public void AnAbsenceOnTheWayToTheMenuBeginsTheDayThere()
    {
        StartInFirstStage();
        Seconds(1);
        UI.GetPanelCompent(Wndid.FightPanel)!.Node.Add<AwayWhenHidden>();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Assert.True(UI.CheckPanelExit(Wndid.LogoPanel));
        Seconds(5);
        Assert.Equal(2, Profile.m_MiscMgr.GetSumLoginDayNum());
        Assert.False(UI.CheckPanelExit(Wndid.LogoPanel) || General.mg.gGameCtrl.BeginsAnew);
    }

    // A conversation, an attack and a supply box don't come again.
    [Theory, InlineData(Wndid.DialogueUI), InlineData(Wndid.ConfirmCampFightUI), InlineData(Wndid.GetRewardUI2)]
    public void WhatAPopupSaysOrOffersIsStillThereAfterALongAbsence(string popup)
    {
        Tools.Screens.Begin(host, stage: 100020);
        Tools.Screens.Open(host, popup);
        Seconds(1);
        BeAway(2);
        Seconds(2);
        Assert.True(UI.CheckPanelExit(popup));
        UI.CloseUI(popup);
        Seconds(1.2f);
        Assert.True(UI.CheckPanelExit(Wndid.LogoPanel));
    }

    // The words after it don't come again either.
    [Fact]
    public void ABuildingThatGoesUpIsFinishedBeforeTheGameBeginsAnew()
    {
        Tools.Screens.Begin(host, stage: 100020);
        Tools.TrialCamp.Grown(3);
        Tools.TrialCamp.Open().BuildSlider(plotId: 14213);
        BeAway(2);
        Seconds(4);
        Assert.True(UI.CheckPanelExit(Wndid.DialogueUI));
        UI.CloseUI(Wndid.DialogueUI);
        Steps(2);
        Assert.True(UI.CheckPanelExit(Wndid.LogoPanel));
    }

    [Fact]
    public void NothingOfTheOldMenuIsSeenOrHeardDuringTheLogo()
    {
        StartInFirstStage();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(1);
        General.mg.gGameCtrl.m_GameTipsMgr.Warn(1002);
        BeAway(2);
        Assert.True(UI.CheckPanelExit(Wndid.LogoPanel)); // at once, since nothing else is left to be seen
        Seconds(1.2f);
        Assert.Null(General.gameRoot.GetBelow<GameTipsUi>());
        Assert.False(AudioManager.Instance.GetMusicSource().IsPlaying);
    }

    [Fact]
    public void HoweverEarlyHeLeavesAFightItGoesOnWhenHeIsBack()
    {
        StartInFirstStage();
        for (int frames = 0; frames < 15; frames++)
        {
            General.mg.gGameCtrl.ChangeToFightScene(100001, 0);
            Steps(frames);
            World.SetFocus(false);
            Seconds(2);
            World.SetFocus(true);
            Steps(2);
            UI.CloseUI(Wndid.FightPausePanel);
            Assert.Equal((frames, 0), (frames, General.mg.CurScene.GetPauseRef()));
        }
    }

    // After a moment away the fight goes on at once, without a pause window that could take the click.
    [Fact]
    public void AfterAGlanceAtAnotherWindowTheThumbMovesTheHero()
    {
        StartInFirstStage();
        Seconds(3);
        World.SetFocus(false);
        Seconds(.5f);
        World.SetFocus(true);
        Input.PutFinger(1, new(Screen.Width / 2, Screen.Height / 4));
        Steps(2);
        Assert.Equal((1, 1), (BaseScene.TimeScale, Joystick.Main!.FingerCount));
    }

    [Theory, InlineData("closed in the background"), InlineData("asleep")]
    public void OnlyTimeBeforeTheWindowCountsAsPlayed(string way)
    {
        StartPastLogo();
        double camp = Profile.m_CampNpcBhvrMgr.GetCampCurTime();
        if (way != "asleep")
            World.SetFocus(false);
        Time.ClockStart = Time.ClockStart.AddHours(8);
        Steps(way == "asleep" ? 2 : 600, .1f); // in the background the game goes on running
        NewRun(Noon.AddHours(9));
        StartPastLogo();
        Assert.Equal(camp, Profile.m_CampNpcBhvrMgr.GetCampCurTime(), tolerance: 20);
        Assert.False(Profile.m_MiscMgr.CheckHasOnlineReward());
    }

    [Fact]
    public void APowerCutLeavesTheTimePlayedUntilTheLastFight()
    {
        StartInFirstStage();
        Saves.Flush();
        double camp = Profile.m_CampNpcBhvrMgr.GetCampCurTime();
        Seconds(60);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(2);
        Saves.Flush();
        Saves.Halt();
        NewRun();
        StartPastLogo();
        Assert.InRange(Profile.m_CampNpcBhvrMgr.GetCampCurTime(), camp + 60, camp + 75);
        Assert.InRange(Profile.m_MiscMgr.FallBoxOnLineTime, 60_000, 75_000);
    }
}
