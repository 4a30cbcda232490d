/*
 * Plays the camp's popups by finger in a running game and checks the stock, the camp's records and
 * the labels afterwards. Most tests first set the stock and records directly, then open a window,
 * by its id or through a button of the camp, and tap its buttons. The order matters, because the
 * expected labels and sums follow from what is owned at that moment. Game time moves only when a
 * test asks for it, so each tap or opening is followed by some frames in which the game can react.
 */
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The camp's popups, played by touch.</summary>
public class CampWindowsTests : LivingCamp
{
    const uint Red = 0xff0000;

    /// <summary>
    /// Runs after the base constructor has started the game, so each test case begins with the
    /// camp's introduction already finished.
    /// </summary>
    public CampWindowsTests() => DevCommands.FinishCampSteps(14);

    /// <summary>
    /// Lets 0.4 seconds pass after showing the window, so that callers can tap it at once. If no
    /// such window is open by then, the result is null and the caller fails at its first use.
    /// </summary>
    T Open<T>(string id)
        where T : BaseUi
    {
        UI.Show(id);
        Seconds(.4f);
        return UI.GetOpenPanelCompent<T>(id)!;
    }

    /// <summary>
    /// Aims at the button's centre on the screen, so the touch goes through the game's input
    /// instead of calling the button. The nine frames afterwards give the game time to handle it;
    /// tests that wait for something longer add their own seconds.
    /// </summary>
    void Tap(Component button)
    {
        Input.PutFinger(0, Widgets.GetCenterOnScreen(button.Node));
        Input.LiftFinger(0);
        Steps(9);
    }

    /// <summary>
    /// Checked at the end of several tests, since a mask left behind would keep the player from
    /// touching anything.
    /// </summary>
    static bool IsBlocked => General.mg.gGameCtrl.GetHasGlobalTouchMask();

    CampsiteUI OpenCamp()
    {
        Tools.TrialCamp.Grown(1);
        Tools.TrialCamp.Only(CampDropPoint.None);
        var camp = Tools.TrialCamp.Open();
        Seconds(2);
        return camp;
    }

    [Fact]
    public void EachOpensFromItsButtonInTheCampAndGivesWayAgain()
    {
        DevCommands.Grant(TemplateHelper.ItemTypeMapData[ItemTypeConstVal.RESCUE][0].id);
        var camp = OpenCamp();
        (Button Button, string Window)[] ways =
        [
            (camp.m_NameBg, Wndid.CampDetailUI),
            (camp.m_ResourceBtn, Wndid.CampResourcesDetailUI),
            (camp.m_team, Wndid.CampSkillDetail),
            (camp.m_Buff, Wndid.CampBUFF),
            (camp.m_OldWamonIconBtn, Wndid.CampTaskDetails),
            (camp.m_RecycleIconBtn, Wndid.CampMatBag),
            (camp.m_BadgeIconBtn, Wndid.CampBadgeUI),
            (camp.m_AdIconBtn, Wndid.ConfirmLookAdUI),
        ];
        // All the buttons belong to one open camp, so each popup has to be closed before the next
        // button can be reached.
        foreach (var (button, window) in ways)
        {
            Tap(button);
            Assert.Equal(window, UI.GetTopUi()!.GetName());
            // The windows name their closing button differently; the first button with one of
            // these four names is taken.
            Tap(UI.GetTopUi()!.Node.GetAll<Button>().First(close => close.Node.Name is "m_CloseBtn" or "CloseBtn" or "m_Btn1" or "Btn1"));
            Assert.Same(camp, UI.GetTopUi());
        }
    }

    [Fact]
    public void EveryWornOutBuildingIsRepairedFromItsMarker()
    {
        var camp = OpenCamp();
        Own(MDT, 20);
        // Set while the camp is already open; the six seconds that follow let it notice and show
        // the markers.
        Life.m_Data.BonFireOkTime = Life.m_Data.MovieOkTime = Life.m_Data.SliderOkTime = Life.m_Data.CookOkTime = 0;
        Seconds(6);
        Button[] markers = [camp.m_RepariBonFire, camp.m_RepariMovie, camp.m_RepariSlider, camp.m_RepairCook];
        foreach (var marker in markers)
        {
            Tap(marker);
            Tap(((CampRepairUI)UI.GetTopUi()!).m_Btn2);
            // Gives the paid window time to disappear, so that it doesn't cover the next marker.
            Seconds(1);
        }
        Seconds(6);
        Assert.All(markers, marker => Assert.False(marker.Node.Active));
        Assert.Equal((0, false), (Owned(MDT), IsBlocked));
        Assert.Equal((1, 1, 1, 1), (Life.GetBornFireRepairTimes(), Life.GetMoveRepairTimes(), Life.GetSliderRepairTimes(), Life.GetCookRepairTimes()));
        Assert.InRange(Drops.GetCurDropResCount(), 19, 20); // one draw in ten thousand brings nothing
    }

    [Fact]
    public void FinishedAchievementsPlayAtTheCampsOpeningOneAtATime()
    {
        BringHome(12);
        Own(WOOD, 40);
        Survivors.CampShowLevel = 3;
        SystemMgr.Current.m_PassMgr.GetData().curPassId = 100023;
        Tools.TrialCamp.Open();
        Steps(2); // a visit that ends this early leaves them for the next one
        List<BaseUi> seen = [];
        for (int opening = 0; opening < 2; opening++)
        {
            Tools.TrialCamp.Turn(CommonUI.MainPage);
            var camp = Tools.TrialCamp.Open();
            for (int second = 0; second < 20; second++)
            {
                Seconds(1);
                // With nothing above the camp there is nothing to close in this second.
                if (UI.GetTopUi() is not { } top || top == camp)
                    continue;
                // A window that is still on top a second later is added again; Distinct removes
                // such repetitions before the count.
                seen.Add(top);
                // A dialogue closes by a tap on its background. Anything else has to be the
                // clothes window, or the cast fails the test.
                Tap(top is DialogueUI dialogue ? dialogue.BgBtn : ((CampGetClothUI)top).CloseBtn);
            }
        }
        Assert.Equal([.. Enumerable.Repeat(Wndid.DialogueUI, 5), Wndid.CampGetClothUI], seen.Distinct().Select(window => window.GetName()));
        Assert.Equal((true, 0, false), (Life.GetSliderActiveOpen(), Owned(WOOD), IsBlocked));
        Assert.Equal(TemplateHelper.ItemTypeMapData[ItemTypeConstVal.SKIN][^1].id, SystemMgr.Current.m_MiscMgr.CurSkin);
    }

    [Fact]
    public void AnAdvertisementPaysEvenWhenTheCampIsGoneByItsEnd()
    {
        Tap(OpenCamp().m_AdIconBtn);
        // Clicked directly, with no frames before the scene changes, so the camp is gone while the
        // advertisement still runs.
        UI.GetOpenPanelCompent<ConfirmLookAdUI>(Wndid.ConfirmLookAdUI)!.Btn2.Click();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        // Waits at most 60 seconds; if the advertisement is still pending then, the last assertion
        // fails.
        for (int i = 0; i < 60 && Drops.GetHasDropResAd(); i++)
            Seconds(1);
        Assert.Equal((Drops.GetAdDropCount(), 1), (Drops.GetCurDropResCount(), Drops.GetCampAdDropResWatchTimes()));
        Assert.False(Drops.GetHasDropResAd()); // the next advertisement has a waiting time
    }

    /// <summary>Repairing the bonfire costs 15 wood, or 5 medals, and more with each repair on the same day.</summary>
    [Theory]
    [InlineData(0, 20, 0, "20/15", 0, 15), InlineData(0, 14, 9, "14/15", 1, 12), InlineData(0, 0, 5, "0/15", 5, 0), InlineData(0, 4, 3, "4/15", 4, -1)]
    [InlineData(1, 0, 8, "0/23", 8, 0), InlineData(1, 20.19, 9, "20.1/23", 1, 20.19), InlineData(7, 30, 0, "30/30", 0, 30)]
    public void ARepairCostsWhatItsWindowShows(int repairsToday, double wood, double medals, string stock, int substitutes, double taken)
    {
        Own(WOOD, wood);
        // A medal stands in for up to three missing wood. With 14 of 15 wood, one medal is needed
        // and 12 wood are taken; with 4 of 15, eleven are missing, which makes four medals.
        Own(MDT, medals);
        (Life.m_Data.BonFireOkTime, Life.m_Data.BonFireRepairTimes) = (0, repairsToday);
        var window = Open<CampRepairUI>(Wndid.CampRepairFireUI);
        // A negative amount marks the row in which the medals don't suffice and nothing may be
        // taken.
        bool paid = taken >= 0;
        // The stock turns red only if the repair can't be paid at all: 14/15 with enough medals
        // keeps its colour. Fractions are cut, so 20.19 shows as 20.1.
        Assert.Equal(
            (stock, $"{substitutes}", substitutes > 0, !paid),
            (window.m_num.Content, window.m_diamondnum.Content, window.m_NeedDiamond.Active, window.m_num.Color == Red)
        );
        Tap(window.m_Btn2);
        Seconds(1);
        Assert.Equal(paid ? (wood - taken, medals - substitutes) : (wood, medals), (Owned(WOOD), Owned(MDT)));
        Assert.Equal((!paid, !paid, false), (Life.GetNeedRepairBonFire(), window.IsAlive(), IsBlocked));
    }

    [Fact]
    public void AnAttackThatIsGivenUpRuinsTheShelterUntilItIsPaidFor()
    {
        Assert.False(Life.ShowCampFightUI());
        Life.AddOnlineTime(5 * CampNpcBehaviorMgr.OneDayTime * 1000);
        Seconds(6);
        Tap(UI.GetOpenPanelCompent<ConfirmCampFightUI>(Wndid.ConfirmCampFightUI)!.m_GiveUpBtn);
        Assert.Equal((0, false), (Life.GetCampBuildActiveSelf(), Life.ShowCampFightUI()));

        // 20 wood, 20 stone and 8 iron, each in four parts.
        Own(WOOD, 25);
        Own(STONE, 7);
        Own(IRON, 7);
        Own(MDT, 3);
        // Four medals are needed and three are there, so the shelter stays ruined and not even the
        // wood is taken.
        Tap(Open<CampRepairBuildUI>(Wndid.CampRepairBuildUI).m_RewardBtn);
        Assert.Equal((0, 25), (Life.GetCampBuildActiveSelf(), Owned(WOOD)));

        Own(MDT, 5);
        var bill = Open<CampRepairBuildUI>(Wndid.CampRepairBuildUI);
        // Stone comes in parts of 5 and iron in parts of 2. Seven stone fill one part and seven
        // iron fill three, which leaves 3 + 1 parts, at one medal each.
        Assert.Equal("4", bill.m_diamondnum.Content);
        Tap(bill.m_RewardBtn);
        // Touches are blocked while the shelter is being rebuilt, and free again 2.5 seconds
        // later.
        Assert.True(IsBlocked);
        Seconds(2.5f);
        Assert.Equal([5, 2, 1, 1], new[] { WOOD, STONE, IRON, MDT }.Select(Owned));
        Assert.Equal((1, Config.Int(ConfigKey.CAMP_BUILD_REPAIRFALL), false), (Life.GetCampBuildActiveSelf(), WaitingDrops, IsBlocked));
    }

    [Theory]
    [InlineData(10.4, 0, 0, 10), InlineData(10.6, 0, 0, 11), InlineData(10.5, 2, 1.5, 9), InlineData(2, 5, 2, 0)]
    public void TheDealerPaysForWhatIsChosen(double bread, int fewer, double left, int paidFor)
    {
        Own(BREAD, bread);
        Own(GOLD, 0);
        var bag = Open<CampMatBag>(Wndid.CampMatBag);
        Tap(bag.Node.GetBelow<CampMatBag_MatItemUI>()!.m_MatItemBtn);
        var sale = UI.GetOpenPanelCompent<CampMatRecycleDetailUi>(Wndid.CampMatRecycleDetailUi)!;
        // Each tap lowers the chosen amount, down to zero: of 10.5 bread, two taps leave 9 for
        // sale and 1.5 in stock, while five taps on 2 bread sell nothing. Without a tap the
        // fraction goes too, and the pay is rounded: 10.4 pays for 10, 10.6 for 11.
        for (int i = 0; i < fewer; i++)
            Tap(sale.m_Reduce1);
        Tap(sale.m_ConfirmBtn);
        Assert.Equal((left, paidFor * TemplateHelper.CampRecycleConfig.Get(BREAD)!.price, left == 0), (Owned(BREAD), Owned(GOLD), bag.m_EmptyTip.Active));
    }

    [Fact]
    public void SellingAllKeepsTheStoreAndWhatTasksAskFor()
    {
        // Clears all tasks first, so that only the one set next holds back materials.
        foreach (var figure in Survivors.NpcQuestList)
            figure.state = NpcState.None;
        (Ordinary.First().npcQuestId, Ordinary.First().state) = (32, NpcState.OnGoing); // 12 wood
        double store = new CampSupplies().Items[0].Target;
        Own(BREAD, store + 5.5);
        Own(WOOD, 20);
        Own(IRON, 3);
        Tap(Open<CampRecycleUi>(Wndid.CampRecycleUi).m_ExchangeAllBtn);
        // Bread is sold in whole units above the store, so 5 of the extra 5.5 go. The task keeps
        // 12 of the 20 wood, and nothing keeps the iron.
        Assert.Equal([store + .5, 12, 0], new[] { BREAD, WOOD, IRON }.Select(Owned));
    }

    [Theory]
    [
        InlineData("buff_atk", 35, 2, 5),
        InlineData("buff_atk", 14, 0, 14),
        InlineData("buff_second", 999, 0, 999),
        InlineData("buff_fireSpeed", 9999, 10, 9999 - 25 - 915)
    ]
    public void ABuffIsRaisedAsFarAsHeartsAndTheCampsLevelGo(string id, double hearts, int level, double left)
    {
        Own(RED_HEART, hearts);
        var window = Open<CampBUFF>(Wndid.CampBUFF);
        Tap(window.Content.GetAll<Button>().First(slot => slot.Node.Name == id));
        var popup = window.Node.GetBelow<CampBUFF_ItemDetail>()!;
        // Raises the buff until the button hides. The limit of twelve lies above the ten levels
        // expected at most, so a level too many would show up in the result.
        for (int i = 0; i < 12 && popup.Button.Node.Active; i++)
            Tap(popup.Button);
        // Two levels of buff_atk cost 30 hearts together, and 14 don't pay for the first. The 999
        // hearts for buff_second remain because the camp's level, not the stock, stands in the
        // way.
        Assert.Equal((level, left), (Survivors.CampBuffMap[id].level, Owned(RED_HEART)));
    }

    [Fact]
    public void TheRescueTeamRisesUpToWhatTheCampsLevelOpens()
    {
        Own(MEDICALKITS, 100);
        var window = Open<CampSkillDetail>(Wndid.CampSkillDetail);
        Tap(window.m_UpBtn);
        Tap(window.m_UpBtn);
        Assert.Equal((2, 90, true), (SystemMgr.Current.m_MiscMgr.RescueLv, Owned(MEDICALKITS), window.m_activeTip.Node.Active));
    }

    [Fact]
    public void AFinishedTaskStandsOnTopUntilItIsClaimed()
    {
        // Takes the last figure with a task, so that its place on top comes from its state and not
        // from its place in the list.
        var last = Ordinary.Last(figure => figure.npcQuestId > 0);
        last.state = NpcState.UnReceived;
        var task = new CampTaskInfo(NpcMgr.TaskOf(last)!, 0);
        double before = Owned(task.Reward.id);
        var window = Open<CampTaskDetails>(Wndid.CampTaskDetails);
        var cell = window.Node.GetBelow<CampTaskDetails_DayTaskItemUI>()!;
        Tap(cell.m_Btn);
        Assert.Equal(before + task.RewardAmount, Owned(task.Reward.id));
        Assert.True(cell.m_Received.Active);
        // Once claimed, the same cell has moved from the first place to the last.
        Assert.Same(cell, window.Node.GetAll<CampTaskDetails_DayTaskItemUI>()[^1]);
    }
}
