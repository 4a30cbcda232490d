/*
 * Plays through buying, raising, equipping and borrowing gear, partly by calls to the managers and
 * partly by taps in the weapon window. The tests share one pattern: they set the stage and the
 * chips, act, and then read level, open state and stock back from Guns and Items. Window tests
 * skip the guide and set the stage before they open the page, because what can be tapped depends
 * on both. The loan tests at the end restart the game, so they judge what was saved and not only
 * what is in memory.
 */
namespace Vornic.Tests;

/// <summary>Buying, upgrading, carrying and lending second weapons and pets.</summary>
public class GearTests : AtTheCounter
{
    /// <summary>
    /// At stage 100009 the tests raise and carry Grenade and Dog without a tap on m_BtnUnlock,
    /// whereas ForSale has to be bought first. Swapping the names would therefore change what the
    /// tests prove.
    /// </summary>
    const string Grenade = "weapon_hgrenade",
        ForSale = "weapon_howitzer",
        Dog = "Dog";

    /// <summary>
    /// Single throws unless exactly one cell has this name, so the list's tab has to be open and
    /// filled before the call.
    /// </summary>
    static GearItemUI Cell(GearNode list, string name) => list.Node.GetAll<GearItemUI>().Single(cell => cell.Row.name == name);

    /// <summary>Level 0 means that it isn't owned.</summary>
    [Theory]
    [InlineData(ForSale, 0, 0, 1), InlineData(ForSale, 0, -1, 0), InlineData("Ninja", 0, 7, 1)]
    [InlineData(Grenade, 1, 0, 2), InlineData(Grenade, 1, -1, 1), InlineData("Ninja", 39, 3, 40)]
    public void ItCostsItsPriceOrNothing(string name, int level, double spare, int reached)
    {
        // Unlock runs only for cases that start with an owned item, and the level is set only if
        // it succeeds. At level 0 nothing is prepared, and Buy has to open the item itself.
        if (level > 0 && DevCommands.Unlock(name))
            Guns.SetWeaponLevel(name, level);
        // The price is read after the level is set, since it belongs to the next step from there.
        var price = GearRaise.Price(Row(name))!;
        // For owned items the price offered has to agree with what the weapon manager itself would
        // subtract at this level.
        if (level > 0)
            Assert.Equal([price.itemId, price.num], DataMgr.WeaponMgr.GetSubCost(Row(name), level));
        // The stock is given relative to the price: a spare of 0 is just enough, −1 is one too
        // few, and 3 has to be left over after the purchase.
        Own(price.itemId, price.num + spare);
        Assert.Equal(reached > level, GearRaise.Buy(Row(name)));
        Assert.Equal(reached, Guns.GetWeaponOpenState(Row(name)) ? Guns.GetWeaponLevel(name) : 0);
        // A refused purchase leaves the stock untouched. With a spare of −1, price − 1 is there
        // before and after.
        Assert.Equal(reached > level ? spare : price.num + spare, Items.GetItem(price.itemId));
    }

    [Theory, InlineData(false, 1), InlineData(true, 50)]
    public void WhatIsNotWonOrAtItsTopTakesNothing(bool owned, int level)
    {
        if (owned)
            DevCommands.Unlock(Dog);
        // The level is set for the pet that isn't owned too, so that the final comparison has a
        // known level 1 to find unchanged.
        Guns.SetWeaponLevel(Dog, level);
        Own(SpecialItemIdConstVal.WEAPON_CHIP, 9000);
        Assert.False(GearRaise.Buy(Row(Dog)));
        Assert.Equal((owned, level, 9000), (Guns.GetWeaponOpenState(Row(Dog)), Guns.GetWeaponLevel(Dog), Items.GetItem(SpecialItemIdConstVal.WEAPON_CHIP)));
    }

    [Fact]
    public void BoughtRaisedAndCarriedIntoTheFight()
    {
        Tools.Screens.SkipGuide();
        Own(SpecialItemIdConstVal.WEAPON_CHIP, 100);
        var page = Turn<WeaponUI>(CommonUI.WeaponPage);
        Tap(page.m_PetTab.Get<Button>()!);
        // Before the stage is set, a tap on the pet tab must not open its list. The same tap works
        // further down.
        Assert.False(page.m_PetNode.Node.Active);

        DevCommands.SetStage(100009);
        Tap(page.m_SubWeaponTab.Get<Button>()!);
        Tap(Cell(page.m_SubWeaponNode, ForSale).m_EquipBtn);
        // A tap on the equip button of something not yet bought must not put it into the hand.
        Assert.Equal("", Guns.GetCurSubWeapon());
        Tap(Cell(page.m_SubWeaponNode, ForSale).m_BtnUnlock);
        Tap(Cell(page.m_SubWeaponNode, ForSale).m_BtnUpgrade);
        // The first tap on the grenade takes it along, the second puts it back, and the third tap
        // equips the other weapon.
        foreach (var (tapped, carried) in ((string, string)[])[(Grenade, Grenade), (Grenade, ""), (ForSale, ForSale)])
        {
            Tap(Cell(page.m_SubWeaponNode, tapped).m_EquipBtn);
            // The names of all equipped cells are joined, so two weapons carried at once would
            // give a longer string and fail, just as none would.
            Assert.Equal(
                carried,
                string.Concat(page.m_SubWeaponNode.Node.GetAll<GearItemUI>().Where(cell => cell.m_Equip.Active).Select(cell => cell.Row.name))
            );
        }
        Tap(page.m_PetTab.Get<Button>()!);
        Tap(Cell(page.m_PetNode, Dog).m_BtnUpgrade);
        Tap(Cell(page.m_PetNode, Dog).m_EquipBtn);
        // The howitzer comes to level 1 by the purchase and to 2 by the upgrade, the dog to 2 by
        // its upgrade alone.
        Assert.Equal((2, 2), (Guns.GetWeaponLevel(ForSale), Guns.GetWeaponLevel(Dog)));

        var hero = EnterFight();
        Assert.Equal(WeaponBulletId.weapon_howitzer, hero.m_WeaponMgr.m_SecondGun!.m_BulletId);
        Assert.Single(General.gameRoot.GetAll<BasePet>());
    }

    [Fact]
    public void ADoubleClickTakesItAlongAndNotOffAgain()
    {
        Tools.Screens.SkipGuide();
        DevCommands.SetStage(100009);
        var page = Turn<WeaponUI>(CommonUI.WeaponPage);
        Tap(page.m_SubWeaponTab.Get<Button>()!);
        Tap(Cell(page.m_SubWeaponNode, Grenade).m_EquipBtn);
        // Calls the handler directly, right after the tap, as the second half of a double click.
        // Only after a further second does the same call count as a wish to put the grenade back.
        Cell(page.m_SubWeaponNode, Grenade).OnEquip();
        Assert.Equal(Grenade, Guns.GetCurSubWeapon());
        Seconds(1);
        Cell(page.m_SubWeaponNode, Grenade).OnEquip();
        Assert.Equal("", Guns.GetCurSubWeapon());
    }

    /// <summary>Some raise the level of their first gadget, and wonder in the fight why they don't have it.</summary>
    [Fact]
    public void AGadgetAsksToBeTakenAlongUntilOneIs()
    {
        Tools.Screens.SkipGuide();
        DevCommands.SetStage(100009);
        Own(SpecialItemIdConstVal.WEAPON_CHIP, 100);
        var page = Turn<WeaponUI>(CommonUI.WeaponPage);
        Tap(page.m_SubWeaponTab.Get<Button>()!);
        var cell = Cell(page.m_SubWeaponNode, Grenade);
        Tap(cell.m_BtnUpgrade);
        // Raising the grenade while nothing is carried shows the hint, and equipping it has to
        // hide it again.
        Assert.True(cell.m_Take.Active);
        Tap(cell.m_EquipBtn);
        Assert.False(cell.m_Take.Active);
    }

    [Theory, InlineData("weapon_crossbow"), InlineData(ForSale), InlineData("Ninja")]
    public void ADoubleClickBuysItAndDoesNotRaiseItToo(string name)
    {
        Tools.Screens.SkipGuide();
        DevCommands.SetStage(100009);
        Own(SpecialItemIdConstVal.WEAPON_CHIP, 100);
        var page = Turn<WeaponUI>(CommonUI.WeaponPage);
        // The cast gives both branches the same tuple type. A main weapon also gets the second
        // pair, but its tab isn't tapped.
        var (tab, list) = Row(name).showtype == ItemTypeConstVal.PET ? (page.m_PetTab, page.m_PetNode) : (page.m_SubWeaponTab, (GearNode)page.m_SubWeaponNode);
        if (Row(name).showtype == ItemTypeConstVal.BASE_MAIN_WEAPON)
            page.m_WeaponNode.Change2WeaponPos(name);
        else
            Tap(tab.Get<Button>()!);
        // For a main weapon the list stays inactive, and that decides here and in Click that the
        // buttons of the plate are used.
        Tap(list.Node.Active ? Cell(list, name).m_BtnUnlock : page.m_WeaponNode.m_Plate.m_UnlockBtn);
        // Read after the purchase, so the comparison below sees only what the second click takes,
        // which must be nothing.
        var (gold, chips) = (Gold, Items.GetItem(SpecialItemIdConstVal.WEAPON_CHIP));
        Click();
        Assert.Equal(
            (true, 1, gold, chips),
            (Guns.GetWeaponOpenState(Row(name)), Guns.GetWeaponLevel(name), Gold, Items.GetItem(SpecialItemIdConstVal.WEAPON_CHIP))
        );
        Seconds(1);
        Click();
        Assert.Equal(2, Guns.GetWeaponLevel(name));

        // Looks the button up anew at each call, because the purchase may have changed what is
        // shown.
        void Click() => (list.Node.Active ? Cell(list, name).m_BtnUpgrade : page.m_WeaponNode.m_Plate.m_UpBtn).Click();
    }

    [Fact]
    public void ItIsNewUntilThePlayerHasLookedAtIt()
    {
        Tools.Screens.SkipGuide();
        DevCommands.SetStage(100009);
        DevCommands.Unlock(Dog);
        // Another pet is carried, so the dog is marked as new without being in use.
        Guns.SetCurPet("UAV");
        Guns.SetWeaponOpenState(Dog, WeaponStateConstVal.NEW);
        var page = Turn<WeaponUI>(CommonUI.WeaponPage);
        Tap(page.m_PetTab.Get<Button>()!);
        Assert.True(Cell(page.m_PetNode, Dog).m_NewIMG.Active);
        Turn<MainUi>(CommonUI.MainPage);
        // Asks about pets as a whole: leaving the page has to clear the mark, and no other pet may
        // have one.
        Assert.False(Guns.HaveNewWeapon(ItemTypeConstVal.PET));
    }

    [Fact]
    public void TheGuideLeadsToEachNewThing()
    {
        DevCommands.SetStage(100009);
        // The limit ends the loop even if the guide keeps pointing somewhere, and then the
        // comparison below fails instead of the test hanging.
        for (int taps = 0; taps < 12; taps++)
        {
            Seconds(3);
            // Between two guides the main page is opened, where the next one can begin. If no hand
            // appears after that, the guide is through.
            if (!General.mg.gGameCtrl.m_GameGuideMgr.IsHaveGuide())
                Turn<MainUi>(CommonUI.MainPage);
            Seconds(1);
            if (UIManager.Instance.m_TopCanvasTsf.GetBelow<NGhandUI>() is not { } hand)
                break;
            Tap(hand.BtnNode.GetBelow<Button>()!);
        }
        Assert.Equal((Grenade, Dog, 1), (Guns.GetCurSubWeapon(), Guns.GetCurPet(), Profile.m_SkillMgr.GetTimes()));
    }

    [Theory, InlineData(true), InlineData(false), InlineData(null)]
    public void ALoanIsThePlayersOnlyOnceItIsTaken(bool? takes)
    {
        General.adManager.Provider = new WatchedAds();
        Guns.GenerateFreeSecondWpn();
        string offered = Guns.GetFreeSecondWpnName();
        UIManager.Instance.Show(Wndid.WeaponSecTryUse);
        var window = Window<WeaponSecTryUse>(Wndid.WeaponSecTryUse);
        if (takes != null)
            Tap(takes.Value ? window.m_Confirm : window.m_GiveUpBtn);
        Seconds(1);
        // Saved explicitly, so that the restart shows which loan was stored. With null the window
        // is still open at this moment, and nothing may be lent.
        Guns.SaveData();
        Restart();
        Assert.Equal(takes == true ? offered : "", Guns.GetCurFightWeapon());
        EnterFight();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(5);
        // One fight uses the loan up: back in the menu the name is empty.
        Assert.Equal("", Guns.GetCurFightWeapon());
    }

    [Fact]
    public void ALoanServesOneFightAlsoWhenTheGameIsClosedAtItsResult()
    {
        Guns.m_Data.FreeSecondWpnName = Grenade;
        Guns.SaveData();
        EnterFight();
        ((FightScene)General.mg.CurScene).GameWin();
        // The test doesn't save after the victory or return to the menu, so the game itself must
        // have stored that the loan is used.
        Seconds(4);
        Restart();
        Assert.Equal("", Guns.GetCurFightWeapon());
    }

    [Theory, InlineData(false, "", true), InlineData(true, "", false), InlineData(false, Grenade, false)]
    public void ALoanIsOfferedAfterALossUnlessOneWaitsForItsFight(bool won, string waiting, bool offers)
    {
        Steps(15); // until the menu's opening transition is over
        // The finished camp guide and the long online time meet the other conditions, so that only
        // the result and the waiting loan decide.
        Profile.m_CampGuidMgr.SetData(new() { curStep = Tools.TrialCamp.LastStep, curStepFinished = true });
        Profile.m_CampNpcBhvrMgr.AddOnlineTime(1e8);
        Profile.m_PassMgr.m_Data.CurFightResult = won ? 1 : 0;
        Guns.m_Data.FreeSecondWpnName = waiting;
        Assert.Equal(offers, Guns.ShowSecondWpnFreePlayUI());
    }

    [Fact]
    public void ALoanIsOfferedAgainSoonAfterTheCampsClockWasLost()
    {
        Steps(15);
        Profile.m_CampGuidMgr.SetData(new() { curStep = Tools.TrialCamp.LastStep, curStepFinished = true });
        Profile.m_PassMgr.m_Data.CurFightResult = 0;
        // A time stamp far ahead of the camp's clock, as remains when the clock starts again from
        // zero.
        Guns.m_Data.FreeSecondWpnTime = 1e6;
        Assert.False(Guns.ShowSecondWpnFreePlayUI());
        // Adds one second more than the configured wait. Counted from the stamp of 1e6 that would
        // be too little, so the offer proves that the stamp no longer holds.
        Profile.m_CampNpcBhvrMgr.AddOnlineTime(1000 * (Config.Int(ConfigKey.WEAPON_SECTRYDURTIME) + 1));
        Assert.True(Guns.ShowSecondWpnFreePlayUI());
    }

    /// <summary>
    /// Answers at once with a reward, so a loan that depends on an advertisement is granted without
    /// waiting.
    /// </summary>
    sealed class WatchedAds : IAdProvider
    {
        public Task<bool> Start(IReadOnlyList<string> testDevices) => Task.FromResult(true);

        public Task Load(AdKind kind, string unitId) => Task.CompletedTask;

        public Task<AdReward?> Show(AdKind kind, Action clicked) => Task.FromResult<AdReward?>(new(1, "watched"));
    }
}
