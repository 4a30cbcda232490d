using Vornic.DataMgr;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The shop takes and gives exactly once, and its boxes keep to their table.</summary>
public class ShopTests : RunningGame
{
    const int Medals = 1000;

    static UIManager UI => UIManager.Instance;
    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;
    static CommonUI Common => UI.GetUICompent<CommonUI>(Wndid.CommonPanel)!;
    static ShopUI Shop => UI.GetUICompent<ShopUI>(Wndid.ShopPanel)!;

    readonly Dictionary<int, List<int>> drops;
    readonly List<string> told = [];

    public ShopTests()
    {
        Screens.Begin(host);
        drops = new(TemplateHelper.BoxDropRandomMap);
        SystemMgr.Current.m_AttrMgr.SetMDT(Medals);
        Events.CommonUIIndexChange.Send(CommonUI.ShopPage);
        Events.ShowGameTipsByID.Listen(id => told.Add($"{id}"));
        Events.ShowGameTipsByIDAndParam.Listen((id, _) => told.Add($"{id}"));
        Events.ShowGameTipsByStr.Listen(told.Add);
        Steps(2);
    }

    public override void Dispose()
    {
        foreach (var (id, row) in drops)
            TemplateHelper.BoxDropRandomMap[id] = row;
        base.Dispose();
    }

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    /// <summary>Makes the shop's boxes hold so many green chips and nothing else.</summary>
    void FillBoxes(int chips, int tiers = 3)
    {
        foreach (int id in drops.Keys)
            TemplateHelper.BoxDropRandomMap[id] = [GREENCHIP, .. Enumerable.Repeat(id % 10000 == 1 ? chips : 0, 2 * tiers)];
    }

    /// <summary>So many fingers land on a button of the top window and lift in the same frame.</summary>
    void Tap(string name, int fingers = 1)
    {
        var button = UI.GetTopUi()!.Node.GetAll<Button>().Find(b => b.Node.Name == name)!;
        button.Node.GetAbove<ScrollView>()?.Show(button.Node);
        TapAt(Widgets.MiddleOnScreen(button.Node), fingers);
    }

    void TapAt(Vector2 place, int fingers = 1)
    {
        for (int i = 0; i < fingers; i++)
            Input.PutFinger(i, place);
        Steps(1);
        for (int i = 0; i < fingers; i++)
            Input.LiftFinger(i);
        Steps(1);
    }

    // csharpier-ignore
    [Theory]
    [InlineData("MDTEnergyBtn", "", ENERGY, 20, 20, "")]
    [InlineData("MDTEnergyBtn", "two fingers", ENERGY, 20, 20, "")]
    [InlineData("MDTEnergyBtn", "poor", ENERGY, 0, 0, "1005")]
    [InlineData("BuyBtn Btn2", "", GOLD, 630, 10, "")]
    [InlineData("BuyBtn Btn2", "two fingers", GOLD, 630, 10, "")]
    [InlineData("BuyBtn Btn2", "game closed", GOLD, 630, 10, "")]
    [InlineData("BuyBtn Btn1", "", GOLD, 0, 0, "")]
    [InlineData("BuyBtn", "poor", GOLD, 0, 0, "1002")]
    [InlineData("BuyBtn", "no amount", GOLD, 0, 0, "2021")]
    [InlineData("MDTBoxBtn", "", GREENCHIP, 2, 30, "")]
    [InlineData("MDTBoxBtn", "two fingers", GREENCHIP, 2, 30, "")]
    [InlineData("MDTBoxBtn", "game closed", GREENCHIP, 2, 30, "")]
    [InlineData("MDTBoxBtn", "poor", GREENCHIP, 0, 0, "1005")]
    [InlineData("MDTBoxBtn", "empty", GREENCHIP, 0, 0, "Config error!")]
    [InlineData("MdtBoxTenBtn", "", GREENCHIP, 20, 270, "")]
    [InlineData("MdtBoxTenBtn", "two fingers", GREENCHIP, 20, 270, "")]
    [InlineData("MdtBoxTenBtn", "game closed", GREENCHIP, 20, 270, "")]
    [InlineData("MdtBoxTenBtn", "poor", GREENCHIP, 0, 0, "1002")]
    [InlineData("MdtBoxTenBtn", "empty", GREENCHIP, 0, 0, "Config error!")]
    [InlineData("MdtBoxTenBtn", "malformed", GREENCHIP, 0, 0, "Config error!")]
    public void APurchaseTakesAndGivesOnce(string taps, string how, int item, double gives, double takes, string tip)
    {
        FillBoxes(how == "empty" ? 0 : 2, how == "malformed" ? 2 : 3);
        if (how == "poor")
            SystemMgr.Current.m_AttrMgr.SetMDT(9);
        if (how == "no amount")
            Shop.Node.GetBelow<ShopUI_ShopItemUI>()!.Init(TemplateHelper.ShopConfig.Get("gold_1")!, 3);
        var (had, medals) = (Owned(item), Owned(MDT));
        foreach (string button in taps.Split(' '))
        {
            Tap(button, how == "two fingers" ? 2 : 1);
            Seconds(.5f);
        }
        if (how == "game closed")
        {
            NewRun(Noon.AddSeconds(5));
            StartPastLogo();
        }
        Seconds(6);
        Assert.Equal((had + gives, medals - takes, tip), (Owned(item), Owned(MDT), string.Concat(told)));
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        if (tip != "")
            Assert.Same(Shop, UI.GetTopUi());
    }

    [Theory, InlineData("m_Ad4Mdt", MDT, 5, 66), InlineData("AdEnergyBtn", ENERGY, 5, 50), InlineData("AdBoxBtn", GREENCHIP, 3, 6)]
    public void AnAdvertisementPaysWhenWatchedAndNoMoreOftenThanAllowed(string button, int item, int limit, double paysInAll)
    {
        var offer = item == MDT ? AdOffer.Medals : item == ENERGY ? AdOffer.Energy : AdOffer.Box;
        int badge = Parse.Int(Common.shop.num.Content);
        double had = Owned(item);
        FillBoxes(2);
        Assert.Equal(("", limit), Watch("closed"));
        Assert.Equal(("3040", limit), Watch("failed"));
        for (int left = limit - 1; left >= 0; left--)
        {
            (Misc.LastVideoMDTDataMills, Misc.lastAdEnegyMills, Misc.lastAdBoxMills) = (0, 0, 0);
            Assert.Equal(("", left), Watch("earned"));
            Assert.Equal((left > 0 ? "3059" : "3044", left), Watch("earned"));
        }
        Assert.Equal(had + paysInAll, Owned(item));
        Assert.Equal(($"{badge - limit}", $"{Owned(MDT)}"), (Common.shop.num.Content, Common.MDTtxt.Content));

        (string Tip, int Left) Watch(string answer)
        {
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
                var (least, most) = (row[2 * tier + 1], row[2 * tier + 2]);
                Assert.All(amounts, amount => Assert.InRange(amount, least, most));
                Assert.Equal((least + most) / 2.0, amounts.Average(), (most - least) * .04);
            }
        }
    }

    [Theory, InlineData("MDTBoxBtn"), InlineData("MdtBoxTenBtn")]
    public void TheCardsShowWhatWasGrantedAndHoldTheWindowUntilThen(string button)
    {
        int[] kinds = [COLORCHIP, ORANGECHIP, PURPLECHIP, BLUECHIP, GREENCHIP, WEAPON_CHIP, DIAMOND, GOLD];
        double[] had = [.. kinds.Select(Owned)];
        Tap(button);
        var window = UI.GetTopUi()!;
        Seconds(2.2f);
        TapAt(new(20, 20));
        Assert.Same(window, UI.GetTopUi());
        Seconds(3);
        Func<double, string> words = window is OpenMixBoxUI ? UiTools.FormateMoneyUP : UiTools.FormateMoney;
        Assert.Equal(
            kinds.Select((item, i) => Owned(item) - had[i]).Where(gain => gain > 0).Select(words),
            window.Node.GetAll<OpenMixBoxUI_card>().Where(card => card.Show.Node.Active).Select(card => card.num.Content)
        );
        TapAt(new(20, 20));
        Assert.Same(Shop, UI.GetTopUi());
    }

    [Theory, InlineData("Coinbg", "m_gold", 1), InlineData("Energybg", "m_Energy", 1), InlineData("MDTbg", "m_Ad4Mdt", 0), InlineData("WeaponChipbg", "m_Boxs", 0)]
    public void ACounterLeadsToItsSection(string counter, string section, float scrolledTo)
    {
        Shop.Viewport.Part = new(0, scrolledTo);
        Events.CommonUIIndexChange.Send(CommonUI.MainPage);
        TapAt(Widgets.MiddleOnScreen(Common.Node.FindDeep(counter)!));
        Seconds(1);
        var shelf = Shop.Content.Find(section)!;
        float middle = Shop.Viewport.Node.ToLocal(shelf.Position).Y;
        Assert.True(Math.Abs(middle) + shelf.Area!.Actual.Y / 2 <= Shop.Viewport.Node.Area!.Actual.Y / 2);
    }
}
