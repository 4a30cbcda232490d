/*
 * Presses the shop's buttons with simulated fingers and compares balances and tips before and
 * after, and checks box contents against the drop table. The constructor brings the game to the
 * shop page with extra medals and starts recording tips in `told`; tests that need a known yield
 * then call FillBoxes, press buttons through Tap, let game time run and assert. The drop table is
 * shared static state, so Dispose puts its rows back from `drops`. The rates test draws boxes
 * directly instead, and the last test starts from the main page to see whether a counter scrolls
 * the shop to its section.
 */
using Vornic.DataMgr;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The shop takes and gives exactly once, and its boxes contain what their table says.</summary>
public class ShopTests : RunningGame
{
    const int Medals = 1000;

    static UIManager UI => UIManager.Instance;
    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;
    static CommonUI Common => UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!;
    static ShopUI Shop => UI.GetUICompent<ShopUI>(Wndid.ShopPanel)!;

    /// <summary>
    /// Copies the dictionary but not the lists in it. That is enough to restore the table because
    /// FillBoxes replaces whole rows; a test that edited a row in place would change this copy too.
    /// </summary>
    readonly Dictionary<int, List<int>> drops;
    readonly List<string> told = [];

    public ShopTests()
    {
        Screens.Begin(host);
        drops = new(TemplateHelper.BoxDropRandomMap);
        DevCommands.Grant(MDT, Medals);
        Events.CommonUIIndexChange.Send(CommonUI.ShopPage);
        // Tips of all three kinds land in one list, ids as text, so a test can compare the joined
        // string with one expected value and an extra tip makes it fail.
        Events.ShowGameTipsByID.Listen(id => told.Add($"{id}"));
        Events.ShowGameTipsByIDAndParam.Listen((id, _) => told.Add($"{id}"));
        Events.ShowGameTipsByStr.Listen(told.Add);
        Seconds(2);
    }

    public override void Dispose()
    {
        foreach (var (id, row) in drops)
            TemplateHelper.BoxDropRandomMap[id] = row;
        base.Dispose();
    }

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    /// <summary>Fills the shop's boxes with so many green chips and nothing else.</summary>
    void FillBoxes(int chips, int tiers = 3)
    {
        // A row is an item id followed by a least and a most amount for each tier. With 2 chips
        // and 3 tiers, ids ending in 0001 get [GREENCHIP, 2, 2, 2, 2, 2, 2] and the others get
        // zeros, so the yield is the same whichever tier is drawn. With 2 tiers the row has 5
        // entries and nothing for a third tier.
        foreach (int id in drops.Keys)
            TemplateHelper.BoxDropRandomMap[id] = [GREENCHIP, .. Enumerable.Repeat(id % 10000 == 1 ? chips : 0, 2 * tiers)];
    }

    /// <summary>Presses a button of the top window with several fingers in the same frame.</summary>
    void Tap(string name, int fingers = 1)
    {
        var button = UI.GetTopUi()!.Node.GetAll<Button>().Find(b => b.Node.Name == name)!;
        // Scrolling comes first because the button's centre on the screen is read afterwards and
        // would otherwise be out of date.
        button.Node.GetAbove<ScrollView>()?.ScrollTo(button.Node);
        TapAt(Widgets.GetCenterOnScreen(button.Node), fingers);
    }

    void TapAt(Vector2 place, int fingers = 1)
    {
        // The fingers all go down before the step, so the game meets them in one frame, and they
        // are lifted together before the next.
        for (int i = 0; i < fingers; i++)
            Input.PutFinger(i, place);
        Steps(1);
        for (int i = 0; i < fingers; i++)
            Input.LiftFinger(i);
        Steps(1);
    }

    // csharpier-ignore
    [Theory]
    [InlineData("MDTEnergyBtn", "", true, "")]
    [InlineData("MDTEnergyBtn", "two fingers", true, "")]
    [InlineData("MDTEnergyBtn", "poor", false, "1005")]
    [InlineData("BuyBtn Btn2", "", true, "")]
    [InlineData("BuyBtn Btn2", "two fingers", true, "")]
    [InlineData("BuyBtn Btn2", "game closed", true, "")]
    [InlineData("BuyBtn Btn1", "", false, "")]
    [InlineData("BuyBtn", "poor", false, "1002")]
    [InlineData("BuyBtn", "no amount", false, "2021")]
    [InlineData("MDTBoxBtn", "", true, "")]
    [InlineData("MDTBoxBtn", "two fingers", true, "")]
    [InlineData("MDTBoxBtn", "game closed", true, "")]
    [InlineData("MDTBoxBtn", "poor", false, "1005")]
    [InlineData("MDTBoxBtn", "empty", false, "Config error!")]
    [InlineData("MdtBoxTenBtn", "", true, "")]
    [InlineData("MdtBoxTenBtn", "two fingers", true, "")]
    [InlineData("MdtBoxTenBtn", "game closed", true, "")]
    [InlineData("MdtBoxTenBtn", "poor", false, "1002")]
    [InlineData("MdtBoxTenBtn", "empty", false, "Config error!")]
    [InlineData("MdtBoxTenBtn", "malformed", false, "Config error!")]
    public void APurchaseTakesAndGivesOnce(string taps, string how, bool bought, string tip)
    {
        var gold = Shop.Node.GetBelow<ShopUI_ShopItemUI>()!;
        // The box yields follow from FillBoxes: one box holds 2 green chips, ten hold 20. The gold
        // amount depends on the hero's level.
        var (item, gives, takes) = taps switch
        {
            "MDTEnergyBtn" => (ENERGY, Config.Double(ConfigKey.ENERGY_BUY_ADD), Config.Double(ConfigKey.ENERGY_BUY_ONCE)),
            "MDTBoxBtn" => (GREENCHIP, 2, Config.Double(ConfigKey.BOX_BUY_ONCE)),
            "MdtBoxTenBtn" => (GREENCHIP, 20, Config.Double(ConfigKey.SHOP_TENBOXTAKE)),
            _ => (GOLD, TemplateHelper.ShopDataConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel())!.stageGet_1, gold.Row.price),
        };
        FillBoxes(how == "empty" ? 0 : 2, how == "malformed" ? 2 : 3);
        // One medal below the price tests the very edge of the refusal. The balances are read
        // after this, so `medals` is already the lowered amount.
        if (how == "poor")
            SystemMgr.Current.m_AttrMgr.SetMDT(takes - 1);
        if (how == "no amount")
            gold.Init(gold.Row, 3);
        var (had, medals) = (Owned(item), Owned(MDT));
        // Each name is looked up in whichever window is on top by then: BuyBtn brings up a second
        // window, where Btn2 accepts and Btn1 declines. The pause gives that window time to
        // appear.
        foreach (string button in taps.Split(' '))
        {
            Tap(button, how == "two fingers" ? 2 : 1);
            Seconds(.5f);
        }
        // The restart comes half a second after the last tap, so the purchase must already be kept
        // by then and may not wait for the cards.
        if (how == "game closed")
        {
            NewRun(Noon.AddSeconds(5));
            StartPastLogo();
        }
        Seconds(6);
        Assert.Equal(bought ? (had + gives, medals - takes, tip) : (had, medals, tip), (Owned(item), Owned(MDT), string.Concat(told)));
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        if (tip != "")
            Assert.Same(Shop, UI.GetTopUi());
    }

    [Theory, InlineData("m_Ad4Mdt", MDT), InlineData("AdEnergyBtn", ENERGY), InlineData("AdBoxBtn", GREENCHIP)]
    public void AnAdvertisementPaysWhenWatchedAndNoMoreOftenThanAllowed(string button, int item)
    {
        var offer =
            item == MDT ? AdOffer.Medals
            : item == ENERGY ? AdOffer.Energy
            : AdOffer.Box;
        int limit = offer.Limit();
        // The medal ladder has its own amount per view, so its rows are summed; the other two
        // offers pay the same each time, a box being worth the 2 chips set below.
        double paysInAll =
            item == MDT ? MdtLadder.mGetMDTConfig.Sum(row => row.goodsNum) : limit * (item == ENERGY ? Config.Double(ConfigKey.ENERGY_AD_ADD) : 2);
        int badge = Parse.Int(Common.m_shop.m_num.Content);
        double had = Owned(item);
        FillBoxes(2);
        Assert.Equal(("", limit), Watch("closed"));
        Assert.Equal(("3040", limit), Watch("failed"));
        // Zeroing the times of the last views lifts the waiting period, so the first view pays.
        // The second follows at once and is refused, with 3059 while views are left and 3044 when
        // none are. With a limit of 3, `left` runs 2, 1, 0.
        for (int left = limit - 1; left >= 0; left--)
        {
            (Misc.LastVideoMDTDataMills, Misc.lastAdEnegyMills, Misc.lastAdBoxMills) = (0, 0, 0);
            Assert.Equal(("", left), Watch("earned"));
            Assert.Equal((left > 0 ? "3059" : "3044", left), Watch("earned"));
        }
        Assert.Equal(had + paysInAll, Owned(item));
        Assert.Equal(($"{badge - limit}", $"{Owned(MDT)}"), (Common.m_shop.m_num.Content, Common.m_MDTtxt.Content));

        (string Tip, int Left) Watch(string answer)
        {
            // Clearing the tips ties the result to this view alone, and the answer has to be
            // stored before the tap that asks for it. Closing the box window puts the shop back on
            // top for the next Tap.
            told.Clear();
            Prefs.Set("ads", answer);
            Tap(button);
            Seconds(7);
            UI.CloseUI(Wndid.OpenMixBoxUI);
            return (string.Concat(told), offer.Left);
        }
    }

    [Fact]
    public void AnEmptyBoxUsesUpNoAdvertisement()
    {
        FillBoxes(0);
        Tap("AdBoxBtn");
        Steps(5);
        Assert.Equal(("Config error!", 0, 0), (string.Concat(told), Misc.adBoxTimes, AdOffer.Box.Wait));
    }

    [Theory, InlineData(TemplateHelper.m_ADBox), InlineData(TemplateHelper.m_MDTBox)]
    public void BoxesComeOutAtTheRatesOfTheirTable(int kind)
    {
        // With 40000 draws the standard error of a tier's share is at most sqrt(.25 / 40000) =
        // .0025, so a tolerance of .006 leaves room for chance. Fewer draws would need a wider
        // one.
        const int many = 40000;
        var ids = TemplateHelper.BoxDropTypeMap[kind];
        int[] weights = TemplateHelper.DropData.Get(ids[0])!.rate;
        var tiers = BoxDraw.Draw(kind, many, 0).ToLookup(box => box.Tier);
        foreach (var (tier, weight) in weights.Index())
        {
            Assert.Equal((double)weight / weights.Sum(), (double)tiers[tier].Count() / many, .006);
            foreach (var row in ids.Select(id => drops[id]))
            {
                double unit = row[0] == GOLD ? NpcMgr.GoldFactor : 1;
                double[] amounts = [.. tiers[tier].Select(box => Math.Round(box.Items.Where(item => item.itemId == row[0]).Sum(item => item.num) / unit))];
                // Tier 0 reads entries 1 and 2, tier 2 entries 5 and 6. The mean must lie within
                // 4% of the range's width from its middle: for 10 to 20 that is 15 give or take
                // .4, and equal bounds allow no deviation.
                var (least, most) = (row[2 * tier + 1], row[2 * tier + 2]);
                Assert.All(amounts, amount => Assert.InRange(amount, least, most));
                Assert.Equal((least + most) / 2.0, amounts.Average(), (most - least) * .04);
            }
        }
    }

    [Theory, InlineData("MDTBoxBtn"), InlineData("MdtBoxTenBtn")]
    public void TheCardsShowWhatWasGrantedAndHoldTheWindowUntilThen(string button)
    {
        // The order matters, because the cards are expected in this sequence, without a card for
        // an item that brought nothing.
        int[] kinds = [COLORCHIP, ORANGECHIP, PURPLECHIP, BLUECHIP, GREENCHIP, WEAPON_CHIP, DIAMOND, GOLD];
        double[] had = [.. kinds.Select(Owned)];
        Tap(button);
        var window = UI.GetTopUi()!;
        Seconds(2.2f);
        // This early tap must leave the window open; the same tap three seconds later closes it.
        TapAt(new(20, 20));
        Assert.Same(window, UI.GetTopUi());
        Seconds(3);
        Func<double, string> words = window is OpenMixBoxUI ? UiTools.FormateMoneyUP : UiTools.FormateMoney;
        Assert.Equal(
            kinds.Select((item, i) => Owned(item) - had[i]).Where(gain => gain > 0).Select(words),
            window.Node.GetAll<OpenMixBoxUI_card>().Where(card => card.m_Show.Node.Active).Select(card => card.m_num.Content)
        );
        TapAt(new(20, 20));
        Assert.Same(Shop, UI.GetTopUi());
    }

    [
        Theory,
        InlineData("Coinbg", "m_gold", 1),
        InlineData("Energybg", "m_Energy", 1),
        InlineData("MDTbg", "m_Ad4Mdt", 0),
        InlineData("WeaponChipbg", "m_Boxs", 0)
    ]
    public void ACounterLeadsToItsSection(string counter, string section, float scrolledTo)
    {
        Shop.m_Viewport.ScrollPosition = new(0, scrolledTo);
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        TapAt(Widgets.GetCenterOnScreen(Common.Node.FindDescendant(counter)!));
        Seconds(1);
        var shelf = Shop.m_Content.Find(section)!;
        float middle = Shop.m_Viewport.Node.ToLocal(shelf.Position).Y;
        // The section is wholly visible if its middle is no further from the viewport's centre
        // than half the difference of their heights: 350 for a section of 300 in a viewport of
        // 1000.
        Assert.True(Math.Abs(middle) + shelf.Area!.ActualSize.Y / 2 <= Shop.m_Viewport.Node.Area!.ActualSize.Y / 2);
    }
}
