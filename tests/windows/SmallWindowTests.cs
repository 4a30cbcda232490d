/*
 * Opens windows directly by id, without the menus that lead to them, and checks what they pay,
 * show and leave behind. A test usually sets the profile or the clock first, because a window
 * reads them when it opens, then clicks its buttons in code and lets frames pass. The last three
 * tests need no window: they hang bare nodes from Widget on the UI canvas and run a tab group, a
 * reel and a pair of book pages on them.
 */
using Vornic.DataMgr;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>Windows and widgets that a player seldom or never sees.</summary>
public class SmallWindowTests : RunningGame
{
    static UIManager UI => UIManager.Instance;
    static SystemMgr Profile => SystemMgr.Current;
    static MiscMgr Misc => Profile.m_MiscMgr;

    public SmallWindowTests() => Screens.Begin(host);

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    static T Open<T>(string id, object? arg = null)
        where T : BaseUi
    {
        UI.Show(id, arg);
        return UI.GetUICompent<T>(id)!;
    }

    /// <summary>
    /// Time away earns one gold per second with the advertisement and half as much again for 10
    /// medals. A million seconds is capped at 40000, and a time in the future earns nothing. Only
    /// one button pays: AdBtn followed by MoneyBtn ends at 150 gold, not 250.
    /// </summary>
    [Theory]
    [InlineData(100, "MoneyBtn MoneyBtn", 150, 10), InlineData(100, "AdBtn", 100, 0), InlineData(100, "AdBtn MoneyBtn", 150, 10)]
    [InlineData(1e6, "AdBtn", 40000, 0), InlineData(-500, "AdBtn", 0, 0), InlineData(100, "Btn1", 0, 0)]
    public void TimeAwayIsPaidOnce(double seconds, string taps, double gold, double medals)
    {
        Misc.SetLastOffline(DateTimeUtil.Now - seconds * 1000);
        var had = (Gold: Owned(GOLD), Medals: Owned(MDT));
        // The buttons are collected once, before the first click, so the second name is still
        // found if that click closes the window.
        var buttons = Open<OfflineUI>(Wndid.OfflinePanel).Node.GetAll<Button>();
        foreach (string name in taps.Split(' '))
            buttons.Find(button => button.Node.Name == name)!.Click();
        Steps(5);
        Assert.Equal((had.Gold + gold, had.Medals - medals), (Owned(GOLD), Owned(MDT)));
        // Opening the window again must show nothing left to collect, also after Btn1, which pays
        // nothing.
        Assert.Equal("0", Open<OfflineUI>(Wndid.OfflinePanel).m_Itemvaluetxt.Content);
    }

    [Fact]
    public void AnAirdropPaysOnceAndClosesByItself()
    {
        var quest = Profile.m_QuestMgr.GetQuestItemDTO(4001)!;
        quest.state = QuestStateConstVal.CAN_RECEIVE;
        double had = Owned(GOLD);
        // The same quest is shown twice on purpose; its award may arrive only once.
        UI.Show(Wndid.GetMoneyUI, quest);
        UI.Show(Wndid.GetMoneyUI, quest);
        Seconds(2.2f);
        Assert.Equal(had + TemplateHelper.QuestData.Get(4001)!.award[1], Owned(GOLD));
        Assert.False(UI.CheckPanelExit(Wndid.GetMoneyUI));
    }

    [Theory, InlineData(100079, 0, 0), InlineData(100080, 100, 150), InlineData(100299, 150, 300), InlineData(100500, 250, 1500)]
    public void WhoHadComeFarGetsAGiftOnce(int stage, double medals, double hearts)
    {
        // After a restart, before the menu has decided what to open.
        General.mg.ClearData();
        UI.ClossAllUI(true);
        Profile.m_PassMgr.SetCurPassId(stage);
        // The second round finds no window if the gift was given, and the click is then skipped.
        // The totals are compared as they stand and not as differences, so both balances must be
        // zero beforehand.
        for (int i = 0; i < 2; i++)
        {
            Misc.OpenOldPlayerReward();
            UI.GetOpenPanelCompent<OldPlayer>(Wndid.OldPlayer)?.m_GetBtn.Click();
        }
        Assert.Equal((medals, hearts), (Owned(MDT), Owned(RED_HEART)));
    }

    [Fact]
    public void AnOfferCountsDownAndGoesWhenItsGunIsOwned()
    {
        // The offer lasts three days. Starting it that long ago plus 2500 ms leaves 2.5 seconds,
        // shown as 00:00:02.
        Misc.TimeGiftStartTime = DateTimeUtil.Now - 3 * DateTimeUtil.m_Day_Mills + 2500;
        var offer = Open<TimeGiftUI1>(Wndid.TimeGiftUI1);
        Assert.EndsWith("00:00:02", offer.m_TimeCount.Content);
        Seconds(5);
        Assert.EndsWith("00:00:00", offer.m_TimeCount.Content);
        // Running out does not close the offer: a refresh leaves it open at zero until the gun is
        // owned.
        Events.UIFresh.Send();
        Assert.True(offer.IsAlive());
        DevCommands.UnlockAll(ItemTypeConstVal.BASE_MAIN_WEAPON);
        Events.UIFresh.Send();
        Assert.False(offer.IsAlive());
    }

    [Theory, InlineData("gift.loop.7005", "X 500"), InlineData("gift.loop.7001", "X 800"), InlineData("gone.loop.7002", null), InlineData(null, null)]
    public void TheOfferOfTheWeekShowsItsOwnGifts(string? product, string? first)
    {
        Misc.CurLoopLimitActivityProduct = product;
        var gifts = Open<LoopLimitActivityUI>(Wndid.LoopLimitActivityUI).m_Reward;
        // A hidden reward block counts as null, which is expected both for a product that is not
        // on offer and for none at all.
        Assert.Equal(first, gifts.Node.Active ? gifts.m_ItemCount1.Content : null);
    }

    [Fact]
    public void ASkinThatIsOwnedCanBeWornIntoAFight()
    {
        const int homespun = 95002;
        Assert.Single(Cells());
        DevCommands.Grant(homespun, 1);
        Cells()[1].m_bg.Click();
        Assert.Equal([false, true], Cells().Select(cell => cell.m_chooseIcon.Active));
        Assert.True(UI.GetUICompent<MainUi>(Wndid.MainPanel)!.Node.FindDescendant("Hero02")!.Active);
        Assert.Equal("Kit/Face/hero_homespun", UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!.Node.FindDescendant("face")!.Get<Image>()!.Sprite!.Name);
        // Only the hero's picture is exchanged for the skin; the doctor's name must come back
        // unchanged.
        Assert.Equal(["UI/Dialogue/hero_homespun", "UI/Dialogue/doctor"], ((string[])["UI/Dialogue/hero", "UI/Dialogue/doctor"]).Select(HeroPicture.Worn));
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId, 0);
        Seconds(1);
        Assert.Equal("hero_homespun", General.mg.CurScene.GetMainPlayerComp()!.RoleNode.GetBelow<Model>()!.ModelName);

        // Opens the window again at each call, because the grant adds a cell and a list read
        // earlier would not have it.
        static List<MainClothUI_clothBox> Cells() => Open<MainClothUI>(Wndid.MainClothUI).Node.GetAll<MainClothUI_clothBox>();
    }

    [Fact]
    public void TheClockCheckStaysUntilTheClocksAgree()
    {
        int agreed = 0;
        var check = Open<CheckNetUI>(Wndid.CheckNetUI);
        check.m_RightAction = () => agreed++;
        // The steps run in this order on one window: no web time, a time far off, then the present
        // one. A tip of 0 stands for a closed window, and closing must call the action exactly
        // once.
        foreach (var (web, tip) in ((string, int)[])[("", 4198), ("1000", 4201), ($"{(long)DateTimeUtil.Now}", 0)])
        {
            DateTimeUtil.m_WebDateTime = web;
            Steps(2);
            Assert.Equal(tip, check.IsAlive() ? check.Tips.Get<LanguageTip>()!.TipId : 0);
        }
        // The web time is static and would otherwise reach into later tests.
        DateTimeUtil.m_WebDateTime = "";
        Assert.Equal(1, agreed);
    }

    static Node Widget(Node? parent = null)
    {
        // Without a parent the node hangs on the UI canvas. It gets its area here because the
        // tests below read or pass on `Area` without a null check.
        var node = new Node("widget", parent ?? UI.m_UiCanvasTsf);
        node.Add<WidgetArea>();
        return node;
    }

    [Fact]
    public void ATabSwitchesAtOnceOrAtTheEndAndWashesItsColour()
    {
        Image[] images = [Widget().Add<Image>(), Widget().Add<Image>(), Widget().Add<Image>()];
        eTabItemEffectType[] types = [eTabItemEffectType.EnableOnStart, eTabItemEffectType.EnableOnEnd, eTabItemEffectType.ColorOnCanvasRenderer];
        TabItem first = new()
        {
            itemEffects =
            [
                .. types.Zip(
                    images,
                    (type, image) =>
                        new TabItemEffect
                        {
                            m_ItemEffectType = type,
                            Target = image.Node,
                            Switched = image,
                            valueHighlight = Vector4.One,
                        }
                ),
            ],
        };
        var tabs = Widget().Add<TabGroup>(group => group.m_TabItems = [first, new()]);
        tabs.SetIndex(0);
        Steps(1);
        tabs.SetIndex(1);
        Steps(3);
        // Three frames after leaving the first tab, the image switched at the start is already
        // off, the one switched at the end is still on, and the colour is on its way between one
        // and zero.
        Assert.Equal((false, true), (images[0].Enabled, images[1].Enabled));
        Assert.InRange(images[2].ColorMultiplier.X, .1f, .9f);
        Seconds(.3f);
        // The wash works only through the multiplier, so the image's own colour must still be
        // white.
        Assert.Equal((false, Vector4.Zero, 0xffffffu), (images[1].Enabled, images[2].ColorMultiplier, images[2].Color));
    }

    [Fact]
    public void AReelRunsToItsLastCellAndStops()
    {
        var reel = Widget().Add<FightUi_Scroll>(it => it.Cell = Widget().Hide());
        Steps(600);
        // The reel ends shifted by -3800 and its twentieth cell sits at 3800, so the two cancel
        // out and the last cell rests at the reel's starting point.
        Assert.Equal((false, 20, -3800), (reel.Enabled, reel.Node.Children.Count, reel.Node.Area!.Offset.Y));
        Assert.Equal(3800, reel.Node.Children[^1].Area!.Offset.Y);
    }

    [Fact]
    public void ABookHidesOnlyThePagesThatItStillHolds()
    {
        var (left, right) = (Widget().Add<BookInnerTools>(), Widget().Add<BookInnerTools>());
        Node[] pages = [Widget(), Widget(), Widget()];
        // The left side takes page 0 over from the right. When the right side then receives page
        // 1, it must not hide page 0, which it no longer holds; page 1 is still its own when page
        // 2 arrives, and is hidden.
        right.SetChildRectTsf(pages[0].Area!);
        left.SetChildRectTsf(pages[0].Area!);
        right.SetChildRectTsf(pages[1].Area!);
        right.SetChildRectTsf(pages[2].Area!);
        Assert.Equal([true, false, true], pages.Select(page => page.Active));
    }
}
