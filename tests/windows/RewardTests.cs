/*
 * Follows rewards from the window that offers them to the player's stock and to the counter that
 * shows it. Start replaces the running game by a new one on a chosen day while the saved profile
 * lives on, so a test can end the game at a bad moment or let days go by. Tap presses a button by
 * its node name and does nothing if it isn't there, which lets the tests press too often on
 * purpose. The amounts are compared as differences, since a new profile may already own something.
 */
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The player gets each reward exactly once, however its window is closed.</summary>
public class RewardTests : RunningGame
{
    static UIManager UI => UIManager.Instance;
    static SystemMgr Profile => SystemMgr.Current;
    static CommonUI Common => UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!;

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    public RewardTests() => Start(0);

    /// <summary>Ends the run, if there is one, and opens the main menu so many days after the first one.</summary>
    void Start(double day)
    {
        NewRun(Noon.AddDays(day));
        Game.Start();
        Steps(5);
        Profile.AfterInit();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(1);
    }

    /// <summary>
    /// A closed window or an unknown name gives null and no click. An empty list of taps therefore
    /// splits into one empty name, which hits nothing.
    /// </summary>
    static void Tap(string window, string button) => UI.GetPanelCompent(window)?.Node.GetAll<Button>().Find(b => b.Node.Name == button)?.Click();

    // The number before the last is the frame in which the window is closed; −1 ends the game instead.
    [Theory]
    [InlineData(Wndid.OpenBoxUI, "Btn1 Btn1 Btn2", 90, 300), InlineData(Wndid.OpenBoxUI, "Btn2", 90, 900), InlineData(Wndid.OpenBoxUI, "Btn2", 0, 900)]
    [InlineData(Wndid.OpenBoxUI, "Btn1", 10, 300), InlineData(Wndid.OpenBoxUI, "Btn1", -1, 300), InlineData(Wndid.OpenBoxUI, "", 10, 0)]
    [
        InlineData(Wndid.GetRewardUI, "Btn1 Btn2 Btn1", 90, 150),
        InlineData(Wndid.GetRewardUI, "Btn2 Btn2", 25, 450),
        InlineData(Wndid.GetRewardUI, "Btn1", -1, 150),
        InlineData(Wndid.GetRewardUI, "", -1, 150)
    ]
    [InlineData(Wndid.GetRewardUI2, "Btn2 Btn2", 40, 5), InlineData(Wndid.GetRewardUI2, "Btn2", 0, 5), InlineData(Wndid.GetRewardUI2, "Btn", 3, 0)]
    public void ABoxPaysOnce(string window, string taps, int closedAfter, double pays)
    {
        // The small box pays energy and the other two pay gold, so the stock and the counter to
        // compare depend on the window.
        int item = window == Wndid.GetRewardUI2 ? ENERGY : GOLD;
        Profile.m_AttrMgr.SetEnergy(20);
        Profile.m_MiscMgr.FallBoxType = GetRewardUI2.EnergyBox;
        Profile.m_QuestMgr.GetQuestItemDTO(4001)!.state = QuestStateConstVal.CAN_RECEIVE;
        double before = Owned(item);
        Common.UnLockById(item, false, false);
        // The box opened with this item pays the 300 given here, or 900 by its second button. The
        // other boxes ignore the amount and pay 150, 450 or 5.
        UI.Show(window, new ItemDTO(GOLD, 300, 0) { param3 = 4001 });
        Steps(3);
        foreach (string button in taps.Split(' '))
            Tap(window, button);
        // Ending the game replaces closing the window: what was already due must be found in the
        // stock of the next run.
        if (closedAfter < 0)
            Start(0);
        // With 0 the window is closed in the very frame of the click, before any animation has
        // moved.
        Steps(Math.Max(0, closedAfter));
        UI.CloseUI(window);
        Steps(120);
        Assert.Equal(before + pays, Owned(item));
        // The counter must end at the true amount too, and not stay at the value it held while the
        // icons were flying.
        Assert.Equal(
            item == GOLD ? UiTools.FormateMoney(before + pays) : $"{before + pays}/100",
            (item == GOLD ? Common.m_Cointxt : Common.m_Energytxt).Content
        );
    }

    [Fact]
    public void ABoxPaysThreeTimesAlsoWhenTheMachineSleepsDuringTheAdvertisement()
    {
        double before = Owned(GOLD);
        SleepDuringAdvertisement(Wndid.GetRewardUI, "Btn2");
        // Three times the simple 150, paid once even though the game began anew in between.
        Assert.Equal(before + 450, Owned(GOLD));
    }

    [Fact]
    public void AWeaponIsLentAlsoWhenTheMachineSleepsDuringTheAdvertisement()
    {
        Profile.m_WeaponMgr.GenerateFreeSecondWpn();
        string offered = Profile.m_WeaponMgr.GetFreeSecondWpnName();
        SleepDuringAdvertisement(Wndid.WeaponSecTryUse, "m_Confirm");
        Assert.Equal(offered, Profile.m_WeaponMgr.GetCurFightWeapon());
    }

    // Afterwards the game begins anew with the logo, over which nothing of the old menu may show.
    void SleepDuringAdvertisement(string window, string button)
    {
        Prefs.Set("ads", "card");
        UI.Show(window);
        Steps(3);
        Tap(window, button);
        Steps(3);
        // Losing the focus, two hours on the clock and the focus again is what the game sees when
        // the machine sleeps.
        World.SetFocus(false);
        Time.ClockStart = Time.ClockStart.AddHours(2);
        World.SetFocus(true);
        // Twelve seconds are enough to see the logo come and go, and each frame is checked, since
        // a leftover window might show for just one.
        for (float time = 0; time < 12; time += Frame)
        {
            Steps(1);
            if (UI.CheckPanelExit(Wndid.LogoPanel))
                Assert.DoesNotContain(UI.m_TopCanvasTsf.Children, shown => shown.Active);
        }
    }

    /// <summary>An opened box closes by itself, just when some want to tap it away.</summary>
    [Theory, InlineData(.1f, false), InlineData(1, true)]
    public void ATapThatComesJustAfterABoxHasClosedHitsNothingBelowIt(float seconds, bool counts)
    {
        UI.Show(Wndid.GetRewardUI);
        Steps(3);
        Tap(Wndid.GetRewardUI, "Btn1");
        // The test doesn't close the box, so the delay below counts from the step in which it has
        // closed itself.
        while (UI.CheckPanelExit(Wndid.GetRewardUI))
            Steps(1);
        Seconds(seconds);
        // Aims at the settings button of the menu: after .1 seconds the tap must be swallowed,
        // after a whole second it must open the settings.
        Input.PutFinger(0, Widgets.GetCenterOnScreen(UI.GetOpenPanelCompent<MainUi>(Wndid.MainPanel)!.Config.Node));
        Steps(2);
        Input.LiftFinger(0);
        Steps(2);
        Assert.Equal(counts, UI.CheckPanelExit(Wndid.GameConfigPanel));
    }

    [Fact]
    public void ATakenBoxIsGone()
    {
        var misc = Profile.m_MiscMgr;
        // A whole day online is surely long enough for a box to fall. Taking it restarts that
        // time, and −1 means that there is none.
        misc.FallBoxOnLineTime = DateTimeUtil.m_Day_Mills;
        Assert.True(misc.HaveFallBox() >= 0);
        misc.FreshOnLineTime();
        Assert.Equal(-1, misc.HaveFallBox());
    }

    [Fact]
    public void AFightLeavesTheGoldOfABoxThatNobodyHasTaken()
    {
        double before = Owned(GOLD);
        UI.Show(Wndid.GetRewardUI);
        // The box is still open and unpaid when the fight begins.
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Steps(3);
        var fight = (FightScene)General.mg.CurScene;
        fight.m_MainPlayerComp.m_PlayerData.AddGold(50);
        fight.GameWin();
        // Read after the victory, so that gold which the victory itself adds is included.
        double won = fight.m_MainPlayerComp.m_PlayerData.GetGold();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        // The 150 of the untouched box and the winnings of the fight must both arrive, neither
        // replacing the other.
        Assert.Equal(before + 150 + won, Owned(GOLD), 3);
    }

    [Theory, InlineData("landed"), InlineData("destroyed"), InlineData("closed"), InlineData("fight"), InlineData("nothing to see")]
    public void ACounterNeverWaitsForEver(string how)
    {
        string before = Common.m_Moneytxt.Content;
        Common.UnLockById(DIAMOND, false, false);
        // Announces flying icons before the item is added, so that the counter waits for them. An
        // amount of 0 creates none, and then nothing may be waited for.
        Events.ShowRewardGetEffect.Send(DIAMOND, how == "nothing to see" ? 0 : 25, default);
        GameItemFactory.GetInstance().AddItem(new ItemDTO(DIAMOND, 70, 0));
        Steps(5);
        var layer = UI.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi)!;
        if (how != "nothing to see")
        {
            Assert.Equal(before, Common.m_Moneytxt.Content);
            // For an amount of 25 only 10 icons fly.
            Assert.Equal(10, layer.Node.GetAll<RewardEffectUi_RewardItem>().Count);
        }
        if (how == "destroyed")
            foreach (var piece in layer.Node.GetAll<RewardEffectUi_RewardItem>())
                piece.Node.Destroy();
        if (how == "closed")
            UI.CloseUI(Wndid.RewardEffectUi);
        if (how == "fight")
            General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        // Whichever way the icons ended, the counter has to show the real stock after 120 steps.
        Steps(120);
        Assert.Equal($"{Owned(DIAMOND)}", Common.m_Moneytxt.Content);
    }

    [Fact]
    public void TheGuideSpeaksOnceTheGoldHasLanded()
    {
        Events.ShowRewardGetEffect.Send(GOLD, 10, default);
        Events.AddGuidePlotUi.Send(6781, 0, false, false);
        // The guide's window exists at once but stays transparent until the gold has arrived.
        var words = Assert.Single(UI.m_TopCanvasTsf.GetAll<NGPlotUI>()).Get<WidgetGroup>()!;
        Steps(10);
        Assert.Equal(0, words.Alpha);
        Steps(120);
        Assert.Equal(1, words.Alpha);
    }

    [Theory]
    [InlineData("Btn1", 35, 0, 20, 15, 0), InlineData("Btn1", 5, 0, 0, 5, 0)]
    [InlineData("AdBtn", 35, 0, 10, 35, 1), InlineData("AdBtn", 35, 4, 10, 35, 5), InlineData("AdBtn", 35, 5, 0, 35, 5)]
    public void EnergyIsBoughtOrWatched(string button, int medals, int adsSeen, int energy, int medalsLeft, int adsCounted)
    {
        // Bought energy costs 20 medals and gives 20, so 35 leave 15. An advertisement gives 10
        // and at most 5 count: from 4 the last one is taken, from 5 nothing changes.
        Profile.m_AttrMgr.SetEnergy(3);
        Profile.m_AttrMgr.SetMDT(medals);
        Profile.m_MiscMgr.adEnegyTimes = adsSeen;
        UI.Show(Wndid.LevelDetail);
        UI.Show(Wndid.EnergyShowPanel);
        Steps(2);
        Tap(Wndid.EnergyShowPanel, button);
        Steps(2);
        if (button == "AdBtn")
            Tap(Wndid.EnergyShowPanel, button); // the button has a waiting time now
        Steps(5);
        Assert.Equal((3 + energy, medalsLeft, adsCounted), (Owned(ENERGY), Owned(MDT), Profile.m_MiscMgr.adEnegyTimes));
        // Too few medals lead to the shop instead, and the energy window closes. That happens only
        // in the case with 5.
        Assert.Equal(medals < 20, UI.CheckPanelExit(Wndid.ShopPanel));
        Assert.NotEqual(medals < 20, UI.CheckPanelExit(Wndid.LevelDetail)); // closed if it would hide the shop
        Assert.NotEqual(medals < 20, UI.CheckPanelExit(Wndid.EnergyShowPanel));
        if (UI.GetOpenPanelCompent<EnergyShow>(Wndid.EnergyShowPanel) is not { } window)
            return;
        Assert.Contains($"{5 - adsCounted}", window.m_AdText.Content);
        // The price turns red as soon as the medals left don't pay for a second purchase, as with
        // 15 after the first.
        Assert.Equal(ColorUtil.GetTextColor(isRed: medalsLeft < 20).Color, window.m_Btn1txt.Color);
    }

    [Fact]
    public void AWeaponsDayIsNeverMissed()
    {
        Start(.4999); // the second day begins while the player is in the shop, and he leaves from there
        Events.CommonUIIndexChange.Send(CommonUI.ShopPage);
        // Twenty seconds carry the clock past midnight, and the tap below tells the game that
        // somebody is there.
        Seconds(20);
        Input.PutFinger(1, new(5, 5));
        Steps(1);
        Input.LiftFinger(1);
        Seconds(3);
        // The second day was counted without going back to the main menu first, so its weapon can
        // be collected.
        Assert.Equal((2, QuestStateConstVal.CAN_RECEIVE), (Profile.m_MiscMgr.GetSumLoginDayNum(), Profile.m_QuestMgr.GetQuestItemDTO(3002)!.state));
        Start(2);
        Steps(5);
        var week = UI.GetOpenPanelCompent<SevenDayUI>(Wndid.SevenDayPanel)!;
        // On the third day the second is ticked, although the player never saw the week's window
        // on it.
        Assert.True(week.m_day2.check.ActiveInScene);
    }

    [Fact]
    public void EachDayHasItsReward()
    {
        const int shotgun = 1103;
        Take(0, "NormalBtn", MDT, 30);
        Assert.Equal(0, Owned(shotgun));
        Start(1);
        Steps(5);
        Assert.True(UI.CheckPanelExit(Wndid.SevenDayPanel)); // opens by itself on days with a weapon
        // The weapon is the player's without a tap on a button, and the window is only there to
        // show it.
        Assert.NotEqual(0, Owned(shotgun));
        Steps(40);
        Assert.True(UI.CheckPanelExit(Wndid.NextDayWeaponUi));
        Start(2); // the third day's reward is missed
        Take(3, "AdBtn", SpecialItemIdConstVal.WEAPON_CHIP, 120);
        // A missed day is closed off as received, and the window tells it apart: it is covered,
        // but has no tick.
        Assert.Equal(QuestStateConstVal.RECEIVED, Profile.m_QuestMgr.GetQuestItemDTO(3003)!.state);
        var week = UI.GetOpenPanelCompent<SevenDayUI>(Wndid.SevenDayPanel)!;
        Assert.True(week.m_day1.check.ActiveInScene && week.m_day3.m_getMask.Active && !week.m_day3.check.Active);
        // The days between are logged into one by one, because the rewards depend on the days the
        // game was opened.
        for (int day = 4; day < 6; day++)
            Start(day);
        Take(6, "NormalBtn", DIAMOND, 120);
        Take(7, "NormalBtn", MDT, 40); // the second week
        for (int day = 8; day < 13; day++)
            Start(day);
        Take(13, "NormalBtn", DIAMOND, 200);
        Profile.m_QuestMgr.GetQuestItemDTO(3014)!.state = QuestStateConstVal.CAN_RECEIVE;
        Start(14); // the last day's reward has expired
        Assert.False(UI.GetOpenPanelCompent<MainUi>(Wndid.MainPanel)!.SevenDayBg.Active);

        // Takes the reward of one day and checks the exact amount. Day 0 was already started by
        // the constructor, and a second start isn't needed.
        void Take(int day, string button, int item, double amount)
        {
            if (day > 0)
                Start(day);
            double before = Owned(item);
            UI.Show(Wndid.SevenDayPanel);
            // Three clicks in the same frame must pay only once.
            for (int i = 0; i < 3; i++)
                Tap(Wndid.SevenDayPanel, button);
            Steps(3);
            Assert.Equal(before + amount, Owned(item));
            Assert.Equal(day < 13, UI.GetOpenPanelCompent<SevenDayUI>(Wndid.SevenDayPanel)!.m_later.Active); // there is nothing after the last day
        }
    }
}
