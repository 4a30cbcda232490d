/*
 * Buys, improves and recycles goods through the camp's windows and the code behind them, and
 * checks both what is gained and what is paid. Prices come from the game's tables. Own sets up an
 * exact amount, often with one too few or a few to spare, so each test meets the limit between
 * success and refusal. A refused purchase must leave level and money as they were. The helpers
 * OpenCamp and BuyInTheWorkshop lead to the workshop, and the tests go on from the window that is
 * then open.
 */
using Vornic.Data;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>The camp's goods, super guns, rebuilt second weapons, and two windows that nothing opens yet.</summary>
public class WorkshopTests : AtTheCounter
{
    /// <summary>
    /// Ids as they stand in the camp shop's table. They have to be constants because the test
    /// attributes use them.
    /// </summary>
    const int Fireworks = 90051,
        Rescue = 90050,
        Reaper = 1507,
        Destroyer = 1209;

    public WorkshopTests()
    {
        Screens.SkipGuide();
        // This size is enough for Rescue and Reaper to be on sale but too small for Destroyer.
        TrialCamp.Grown(2);
    }

    /// <summary>
    /// Fails if the table has no offer for the item, so a missing row shows up at once.
    /// </summary>
    static CampShopItem Offer(int item) => TemplateHelper.CampShopConfig.items.First(offer => offer.propId == item);

    CampsiteUI OpenCamp()
    {
        // The pause lets the camp finish opening, so that the tap that follows reaches its
        // buttons.
        var camp = TrialCamp.Open();
        Seconds(2);
        return camp;
    }

    /// <summary>Tries to buy it three times, with enough money for so many purchases.</summary>
    [Theory]
    [InlineData(GOLD, 3, 0, 3), InlineData(GREENCHIP, 2, 0, 2), InlineData(GREENCHIP, 1, -1, 0)]
    [InlineData(Rescue, 3, 0, 1), InlineData(Reaper, 3, 0, 1)] // can be owned only once
    [InlineData(Destroyer, 3, 0, 0)] // needs a larger camp
    public void GoodsCostTheirPriceOrNothing(int item, int prices, double spare, int bought)
    {
        var offer = Offer(item);
        var price = offer.Price();
        double before = Items.GetItem(item);
        Own(price.itemId, prices * price.num + spare);
        // Count calls Buy three times and counts the successes. With money for three, Rescue
        // succeeds once and two prices are left over; with one coin less than a single price,
        // nothing is bought and nothing is taken.
        Assert.Equal(bought, Enumerable.Range(0, 3).Count(_ => CampExchange.Buy(offer)));
        Assert.Equal(before + bought * offer.Amount(), Items.GetItem(item), .001);
        Assert.Equal((prices - bought) * price.num + spare, Items.GetItem(price.itemId));
        Restart();
        // Read after a restart, so the count must have been saved and not only kept in memory.
        Assert.Equal(bought, Profile.m_NpcMgr.GetShopCount(offer));
    }

    [Fact]
    public void WhatWasWonElsewhereIsSoldOut()
    {
        // Granted without the shop, so the offer has to look at what the player owns and not only
        // at its own sales.
        DevCommands.Grant(Reaper);
        Assert.True(Offer(Reaper).IsSoldOut());
    }

    [Theory, InlineData(Reaper, "weapon"), InlineData(Rescue, "misc")]
    public void WhatWasLostWithItsRecordIsForSaleAgain(int item, string record)
    {
        Own(RED_HEART, 500);
        Assert.True(CampExchange.Buy(Offer(item)));
        // The game is closed before its files are deleted, so that it cannot write them again from
        // memory.
        host.Dispose();
        foreach (string file in Directory.GetFiles(Path.Combine(folder, "gamedata"), record + "*"))
            File.Delete(file);
        Restart();
        Assert.False(Offer(item).IsSoldOut());
    }

    /// <summary>
    /// Leaves the success window open, because the callers check what happens before and after it
    /// is closed.
    /// </summary>
    void BuyInTheWorkshop(int item)
    {
        Own(RED_HEART, 500);
        Tap(OpenCamp().m_DrstrangeIconBtn);
        var cells = Window<WeaponRaiseUI>(Wndid.WeaponRaiseUI).Node.GetAll<WeaponRaiseUI_ExchangeMatItemUI>();
        Tap(cells.Single(cell => cell.Row == Offer(item)).MatItemBtn);
        Tap(Window<ExchangeConfirmUI>(Wndid.ExchangeConfirmUI).ConfirmBtn);
    }

    [Fact]
    public void FireworksPayOnceWhateverBecomesOfTheirWindow()
    {
        static int Gifts() => Profile.m_NpcMgr.m_Data.npcRedHeartList.Sum(slot => slot.forceAddHeartNumCount);
        int before = Gifts();
        BuyInTheWorkshop(Fireworks);
        // Taken while the success window is still open: the gift is due on confirming, and closing
        // the window must not add it again.
        int after = Gifts();
        Assert.True(after > before);
        Tap(Window<ExchangeSuccessUI>(Wndid.ExchangeSuccessUI).CloseBtn);
        Assert.Equal(after, Gifts());
    }

    [Theory, InlineData(Fireworks), InlineData(GREENCHIP)]
    public void OnlyFireworksCloseTheWorkshop(int item)
    {
        BuyInTheWorkshop(item);
        Tap(Window<ExchangeSuccessUI>(Wndid.ExchangeSuccessUI).CloseBtn);
        bool open = UIManager.Instance.CheckPanelExit(Wndid.WeaponRaiseUI);
        // The purse's order follows the workshop: 30 while it stays open, as after chips, and 35
        // once fireworks have closed it.
        Assert.Equal((item != Fireworks, open ? 30 : 35), (open, Window<CommonUI>(Wndid.CommonPanel).purse.Order));
    }

    [Theory, InlineData(0, 0, 1.5), InlineData(-1, 9, 1), InlineData(9, -1, 1)]
    public void ASuperGunCostsBothThingsAndHitsHarder(double first, double second, double factor)
    {
        // The displayed strength and the damage of the gun in a fight are both measured before the
        // change, since each has to grow by the same factor.
        double shown = Guns.GetWpnShowAtk(Rifle),
            dealt = EnterFight().m_WeaponMgr.GetFirstGun().GetBaseDamage();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(2);
        Tap(OpenCamp().m_DrstrangeIconBtn);
        // The row holds two pairs of item and amount, at places 1 and 2 and at places 3 and 4.
        var cost = Row(Rifle).supercondition;
        Own((int)cost[1], cost[2] + first);
        Own((int)cost[3], cost[4] + second);
        var shop = Window<WeaponRaiseUI>(Wndid.WeaponRaiseUI);
        Tap(shop.WeaponTab);
        var cell = shop.Node.GetAll<WeaponRaiseUI_WeaponItemUI>().Single(cell => cell.Row.name == Rifle);
        Tap(cell.UpBtn);
        Tap(Window<SuperGunUI>(Wndid.SuperGunUI).m_Btn2);
        bool raised = factor > 1;
        // One missing piece of either thing refuses the whole purchase, and then neither may be
        // taken, even if there are nine too many of the other.
        Assert.Equal(raised ? (0, 0) : (cost[2] + first, cost[4] + second), (Items.GetItem((int)cost[1]), Items.GetItem((int)cost[3])));
        Assert.Equal(raised, cell.RaiseIcon.Active);
        if (raised)
            Tap(Window<WeaponRaiseSucess_UI>(Wndid.WeaponRaiseSucess_UI).CloseBtn);
        Assert.Equal(shown * factor, Guns.GetWpnShowAtk(Rifle), .001);
        Assert.Equal(dealt * factor, EnterFight().m_WeaponMgr.GetFirstGun().GetBaseDamage(), .001);
    }

    /// <summary>A medal replaces five of either material, rounded up for each.</summary>
    [Theory, InlineData(100, 50, 0, 0, true), InlineData(99, 49, 2, 2, true), InlineData(99, 49, 1, 2, false)]
    public void TheArmTakesTheMedalsThatItShows(double iron, double stone, double medals, int shown, bool raised)
    {
        // With 99 iron and 49 stone one of each is missing. Each gap is rounded up to a medal of
        // its own, so two are shown, although a single medal stands for five. With only one medal
        // the raise is refused and the medal is kept.
        const string grenade = "weapon_hgrenade";
        DevCommands.Unlock(grenade);
        Tap(OpenCamp().m_ExcavatorIconBtn);
        Own(IRON, iron);
        Own(STONE, stone);
        Own(MDT, medals);
        // Single relies on the grenade being the only second weapon that the player has.
        var cell = Window<WeaponSecRaiseUI>(Wndid.WeaponSecRaiseUI).Node.GetAll<WeaponSecRaiseUI_WeaponItemUI>().Single();
        Tap(cell.UpBtn);
        var question = Window<ConfirmSecStepUpUI>(Wndid.ConfirmSecStepUpUI);
        Assert.Equal((shown > 0, $"{shown}"), (question.Cost.Cost3.Active, question.Cost.costNum3.Content));
        Tap(question.Btn2);
        if (raised)
            Tap(Window<WeaponSecRaiseSucess_UI>(Wndid.WeaponSecRaiseSucess_UI).CloseBtn);
        Assert.Equal((raised, raised, raised ? 0 : medals), (GearRaise.IsRaised(Row(grenade)), cell.RaiseIcon.Active, Items.GetItem(MDT)));
    }

    [Theory, InlineData(0, true), InlineData(-1, false)]
    public void ARecycledGunPaysItsLevelsBack(double spare, bool done)
    {
        double before = Gold;
        // Raises the gun to level 3, not by three levels, and what it cost is worked out from the
        // gold before and after.
        Assert.True(GunRaise.LevelUp(Row(Rifle), 3));
        double spent = before - Gold,
            medals = Config.Int(ConfigKey.RESET_GUN_NEED_DIAMOND) + spare;
        Own(MDT, medals);
        UIManager.Instance.Show(Wndid.WeaponGunRecycleConfirmUI, Rifle);
        Tap(Window<WeaponGunRecycleConfirmUI>(Wndid.WeaponGunRecycleConfirmUI).m_Btn2);
        // Recycling returns the full price of both steps and takes the medals. With one medal too
        // few, level, gold and medals all stay as they are.
        Assert.Equal(done ? (1, before, 0) : (3, before - spent, medals), (Guns.GetWeaponLevel(Rifle), Gold, Items.GetItem(MDT)));
    }

    /// <summary>The table has columns only for guns, so guns are used here.</summary>
    [Theory, InlineData(0, 2), InlineData(-1, 1)]
    public void TheSupportScreenRaisesForTheTablesPrice(double spare, int level)
    {
        // The price of the step from level 1 to 2, so a spare of -1 leaves the player exactly one
        // coin short.
        double gold = GunRaise.PriceTo(Row(Rifle), 2)!.num + spare;
        Own(GOLD, gold);
        UIManager.Instance.Show(Wndid.SupportPanel);
        var window = Window<SupportUI>(Wndid.SupportPanel);
        window.ShowScrollItem(ItemTypeConstVal.BASE_MAIN_WEAPON);
        Tap(window.Node.GetAll<SupportUI_SupportItemUI>().Single(cell => cell.Row.name == Rifle).m_UpBtn);
        Assert.Equal((level, $"{(level > 1 ? 0 : gold)}"), (Guns.GetWeaponLevel(Rifle), window.m_CoinTxt.Content));
        Tap(window.m_SubTxtBtn);
        Assert.Empty(window.Node.GetAll<SupportUI_SupportItemUI>());
    }
}
