/*
 * Drives the menu frame by frame and checks which windows open unasked, in what order, and which
 * taps or keys may answer them. The attack tests share OpenMenuUnderAttack, which makes a camp
 * attack due before the menu is shown, and then compare Popups with the windows expected. Taps go
 * to fixed screen points and not to buttons, so a finger can land before a window is ready or
 * while none is there. The rule behind these tests is that a window takes an answer only after the
 * player has had it in view for a while.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Windows that open by themselves in the menu.</summary>
public class AutoPopupTests : RunningGame
{
    static UIManager UI => UIManager.Instance;
    static SystemMgr Profile => SystemMgr.Current;
    static CampNpcBehaviorMgr Camp => Profile.m_CampNpcBhvrMgr;

    /// <summary>
    /// The query is lazy, so each use looks at the windows open at that moment. Only level 2
    /// windows count; the menu's other panels don't show up here.
    /// </summary>
    static IEnumerable<string> Popups =>
        Wndid.gWndInfo.Where(window => window.Value.UILevel == 2 && UI.CheckPanelExit(window.Key)).Select(window => window.Key);

    /// <summary>Opens the menu while the camp is under attack, with nothing else left to show.</summary>
    void OpenMenuUnderAttack(Action? more = null)
    {
        Tools.Screens.Begin(host, stage: 100020);
        DevCommands.FinishCampSteps(14);
        // Clearing the fight time and adding online time makes the attack due. What the caller
        // adds must be in place before the scene changes, because the menu then begins to show
        // what is due.
        Camp.m_Data.CampFightTime = 0;
        Camp.AddOnlineTime(1000);
        more?.Invoke();
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }

    [Fact]
    public void AllThatIsDueComesOneAfterTheOther()
    {
        OpenMenuUnderAttack(() =>
        {
            Profile.m_MiscMgr.AddDialogue(1007);
            Profile.m_PassMgr.m_Data.passMaxPass = true;
            DevCommands.SetStage(100040);
            // Looks for the login quest whose first award is a weapon, then fills its progress to
            // the condition so that the gun can be collected at once.
            var gun = TemplateHelper
                .QuestTypeMapData[QuestConst.TYPE_LOGIN]
                .Find(row => DevCommands.IsWeapon(TemplateHelper.ItemData.Get((int)row.award[0])!))!;
            var day = Profile.m_QuestMgr.GetQuestItemDTO(gun.quest_id)!;
            (day.cur, day.state) = ((int)gun.condition[1], QuestStateConstVal.CAN_RECEIVE);
        });
        List<string> seen = [];
        for (int i = 0; i < 900; i++)
        {
            Steps(1);
            string[] open = [.. Popups.Order()];
            // A set of windows is noted only when it differs from the last one noted, and frames
            // without any are skipped. The ids are sorted first, so the same pair gives the same
            // text whatever order they come in.
            if (open.Length > 0 && seen.LastOrDefault() != string.Join('+', open))
                seen.Add(string.Join('+', open));
            // Once in 60 frames one window is closed, unless touches are masked. The gun's window
            // goes first because it lies over the week's.
            if (i % 60 == 59 && open.Length > 0 && !General.mg.gGameCtrl.GetHasGlobalTouchMask())
                UI.GetPanelCompent(open.Contains(Wndid.NextDayWeaponUi) ? Wndid.NextDayWeaponUi : open[0])!.TouchClose();
        }
        string week = Wndid.SevenDayPanel;
        // The week's window is listed three times: alone, beneath the gun's window, and alone
        // again once that is closed.
        Assert.Equal([Wndid.DialogueUI, week, $"{Wndid.NextDayWeaponUi}+{week}", week, Wndid.ThanksUI, Wndid.ConfirmCampFightUI], seen);
    }

    [Fact]
    public void AnAttackIsNeverAnsweredByAFingerThatWasOnItsWay()
    {
        OpenMenuUnderAttack();
        Steps(2);
        // The point is kept because it is tapped again later, when the window has been closed and
        // opened anew.
        var giveUp = Widgets.GetCenterOnScreen(UI.GetOpenPanelCompent<ConfirmCampFightUI>(Wndid.ConfirmCampFightUI)!.m_GiveUpBtn.Node);
        Camp.m_Data.CampFightTimes = 0; // as if today's attack hadn't been offered yet
        // The window has had only two frames, so this tap must not count as an answer.
        Tap(giveUp);
        Assert.Equal([Wndid.ConfirmCampFightUI], Popups);
        UI.CloseUI(Wndid.ConfirmCampFightUI);
        Events.CommonUIIndexChange.Send(CommonUI.WeaponPage);
        // Each round takes 10 frames, so for 600 frames there is no longer pause between taps than
        // 9 frames, and the attack has to hold back.
        for (int i = 0; i < 60; i++)
        {
            Tap(new(5, 500));
            Steps(8);
            Assert.Empty(Popups);
        }
        // Stops at the first frame with a window, which makes the next tap as early as it can be.
        for (int i = 0; i < 300 && !Popups.Any(); i++)
            Steps(1);
        Tap(giveUp);
        Assert.Equal([Wndid.ConfirmCampFightUI], Popups);
        Seconds(1);
        Tap(giveUp);
        Assert.Empty(Popups);
    }

    // Otherwise the click that brings him back to the game's window would answer it.
    [Fact]
    public void NothingOpensWhileThePlayerIsAway()
    {
        World.SetFocus(false);
        OpenMenuUnderAttack();
        Seconds(6);
        Assert.Empty(Popups);
        World.SetFocus(true);
        // Two frames are enough after the return: the window was only held back and needs no new
        // wait.
        Steps(2);
        Assert.Equal([Wndid.ConfirmCampFightUI], Popups);
    }

    [Fact]
    public void TheClickThatBringsThePlayerBackAnswersNothing()
    {
        OpenMenuUnderAttack();
        Seconds(1);
        var giveUp = Widgets.GetCenterOnScreen(UI.GetOpenPanelCompent<ConfirmCampFightUI>(Wndid.ConfirmCampFightUI)!.m_GiveUpBtn.Node);
        World.SetFocus(false);
        Seconds(1);
        World.SetFocus(true);
        // The window had already been open for a second before he left, so this shows that coming
        // back starts the wait afresh.
        Tap(giveUp);
        Assert.Equal([Wndid.ConfirmCampFightUI], Popups);
        Seconds(1);
        Tap(giveUp);
        Assert.Empty(Popups);
    }

    // A player who closed the game at once, and returns on the day that gives a gun, still has to start in the first stage.
    [Fact]
    public void AGunForLoggingInWaitsForTheMenu()
    {
        Game.Start();
        Steps(5);
        Profile.AfterInit();
        // The second run starts a day later, which makes the gun due while he is still in the
        // first stage.
        NewRun(Noon.AddDays(1));
        StartInFirstStage();
        Seconds(1.5f);
        Assert.DoesNotContain(Wndid.NextDayWeaponUi, Popups);
        Assert.True(Profile.m_QuestMgr.HasLoginWeapon);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        for (int i = 0; i < 60 && !Popups.Contains(Wndid.NextDayWeaponUi); i++)
            Steps(1);
        Vector2 beside = new(5, 500);
        Tap(beside); // the player wants to close the week's window, and doesn't see yet what has opened over it
        Assert.Contains(Wndid.NextDayWeaponUi, Popups);
        Seconds(1);
        Tap(beside);
        Assert.Equal([Wndid.SevenDayPanel], Popups);
    }

    /// <summary>
    /// Two presses leave the dialogue on top and the game running; one press during talk in a fight
    /// opens the pause panel above it.
    /// </summary>
    [Theory, InlineData(Wndid.DialogueUI, 2, Wndid.DialogueUI), InlineData(Wndid.FightNpcPlotUi, 1, Wndid.FightPausePanel)]
    public void TheBackKeyIsNotTakenByWhatSomebodySays(string words, int presses, string after)
    {
        Tools.Screens.Begin(host, stage: 100020);
        Steps(30);
        Tools.Screens.Open(host, words);
        for (; presses > 0; presses--)
        {
            Input.SetKeyDown(Key.Escape, true);
            Steps(2);
            Input.SetKeyDown(Key.Escape, false);
            Steps(2);
        }
        Assert.False(Host.IsQuitting);
        Assert.Equal(after, UI.GetTopUi()!.GetName());
    }

    void Tap(Vector2 at)
    {
        Input.PutFinger(1, at);
        Steps(1);
        Input.LiftFinger(1);
        Steps(1);
    }
}
