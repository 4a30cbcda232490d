/*
 * Tests the arsenal in two ways. The first half sets a gun's level, step and the player's goods,
 * calls the rules in GunRaise and StepPrice directly, and compares what was taken with what was
 * given. The second half opens the weapon panel and works its buttons by touch, stepping the game
 * so that windows, shows and held fingers take their time. Both halves read results from the same
 * profile, so a tap must have the effect that the rules promise.
 */
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Buying, upgrading and carrying guns, by touch and by calling the rules.</summary>
public class ArsenalTests : AtTheCounter
{
    const string ForSale = "weapon_shotgun";

    public ArsenalTests()
    {
        // The sale is set up in a copy of the tables, which fixes the price of 500 that the
        // purchase below expects. The copy is deleted at once, so Use must have read the tables by
        // then.
        string folder = Tools.TrialTables.Copy();
        Tools.TrialTables.Change(folder, "Item", $"{Row(ForSale).id}", "opencondition", "11;7001;500");
        TemplateHelper.Use(new(folder));
        Directory.Delete(folder, true);
    }

    static WeaponNode List => Window<WeaponUI>(Wndid.WeaponPanel).m_WeaponNode;

    // ---- what is taken and what is given ----

    /// <summary>A level and step, and how much more or less gold the player has than the upgrade costs.</summary>
    [Theory]
    [InlineData(1, 0, 0, true), InlineData(1, 0, -1, false), InlineData(9, 0, 500, true)]
    [InlineData(10, 0, 9000, false)] // the highest level of its step
    [InlineData(10, 1, 0, true), InlineData(99, 5, 0, true), InlineData(100, 5, 90000, false)]
    public void ALevelCostsItsPriceOrNothing(int level, int step, double spare, bool raised)
    {
        (int at, double price) = (level, WeaponMgr.GetGunCost(Rifle, Math.Min(level, 99))[1]);
        Set(level, step);
        Own(SpecialItemIdConstVal.GOLD, price + spare);
        Assert.Equal(raised, GunRaise.LevelUp(Row(Rifle)));
        Assert.Equal((raised ? at + 1 : at, step), (Guns.GetWeaponLevel(Rifle), Guns.GetWeaponStep(Rifle)));
        // A refusal must leave the gold untouched. With one coin too few, the player still has
        // price - 1 afterwards.
        Assert.Equal(raised ? spare : price + spare, Gold);
    }

    /// <summary>The second step costs ten green chips and four blue ones, which can be replaced by one and by twenty medals each.</summary>
    [Theory]
    [InlineData(20, 10, 4, 0, true, 0, 0, 0), InlineData(20, 12, 9, 5, true, 2, 5, 5)]
    [InlineData(20, 8, 4, 2, true, 0, 0, 0), InlineData(20, 8, 3, 22, true, 0, 0, 0), InlineData(20, 0, 0, 98, true, 0, 0, 8)]
    [InlineData(20, 8, 3, 21, false, 8, 3, 21), InlineData(20, 9, 4, 0, false, 9, 4, 0)]
    [InlineData(19, 10, 4, 9, false, 10, 4, 9)] // not at the highest level of its step
    [InlineData(100, 99, 99, 99, false, 99, 99, 99)] // there is no further step
    public void AStepCostsItsPriceOrNothing(
        int level,
        double green,
        double blue,
        double medals,
        bool raised,
        double greenLeft,
        double blueLeft,
        double medalsLeft
    )
    {
        // The cases use level 20 with step 1, and level 100 with step 5, the last one. With 8
        // green and 3 blue chips, 2 green and 1 blue are missing, which costs 2 + 20 = 22 medals.
        // So 22 medals are just enough, and with 21 the step is refused and all three amounts stay
        // as they were.
        int step = level == 100 ? 5 : 1;
        Set(level, step);
        Own(SpecialItemIdConstVal.GREENCHIP, green);
        Own(SpecialItemIdConstVal.BLUECHIP, blue);
        Own(SpecialItemIdConstVal.MDT, medals);
        Assert.Equal(raised, GunRaise.StepUp(Row(Rifle)));
        Assert.Equal(raised ? step + 1 : step, Guns.GetWeaponStep(Rifle));
        Assert.Equal(
            (greenLeft, blueLeft, medalsLeft),
            (Items.GetItem(SpecialItemIdConstVal.GREENCHIP), Items.GetItem(SpecialItemIdConstVal.BLUECHIP), Items.GetItem(SpecialItemIdConstVal.MDT))
        );
    }

    [Fact]
    public void WhatHasNoPriceInMedalsIsNotReplacedByThem()
    {
        Own(SpecialItemIdConstVal.DIAMOND, 3);
        Own(SpecialItemIdConstVal.MDT, 99);
        // Two diamonds are missing. Although there are plenty of medals, the price can't be paid,
        // and Unsold names the item that stands in the way.
        var price = new StepPrice([SpecialItemIdConstVal.DIAMOND, 5]);
        Assert.False(price.IsPayable);
        Assert.Equal(SpecialItemIdConstVal.DIAMOND, price.Unsold!.itemId);
    }

    /// <summary>Tested within a step and at its last level.</summary>
    [Theory, InlineData(5, 6, 0), InlineData(10, 10, 1)]
    public void TheDetailsPromiseWhatTheNextRaiseGives(int level, int nextLevel, int nextStep)
    {
        Set(level, 0);
        UIManager.Instance.Show(Wndid.WeaponGunMsgUI, Rifle);
        // The text is read before the raise, so it is a real prediction. From level 5 the next
        // raise is a level, but from level 10 it is a step, and the level stays 10.
        string promised = Window<WeaponGunMsgUI>(Wndid.WeaponGunMsgUI).m_newAtk.Content;
        Set(nextLevel, nextStep);
        Assert.Equal(UiTools.FormateMoney(Guns.GetWpnShowAtk(Rifle)), promised);
    }

    [Theory, InlineData(4, "Slate"), InlineData(5, "Purple")]
    public void TheQuestionForAStepLooksAsItsAnswerWillBe(int chips, string look)
    {
        Set(10, 0);
        // Five green chips are enough for the first step. With four, and no medals to replace the
        // fifth, the button must already look like a refusal.
        Own(SpecialItemIdConstVal.GREENCHIP, chips);
        Own(SpecialItemIdConstVal.MDT, 0);
        UIManager.Instance.Show(Wndid.ConfirmStepUpUI, GunRaise.StepPrice(Row(Rifle)));
        Assert.Equal(Sprites.Find($"Kit/Button/{look}"), Window<ConfirmStepUpUI>(Wndid.ConfirmStepUpUI).m_Btn2.Image!.Sprite);
    }

    static void Set(int level, int step)
    {
        Guns.SetWeaponLevel(Rifle, level);
        Guns.SetWeaponStep(Rifle, step);
    }

    // ---- by finger ----

    void OpenArsenal()
    {
        Steps(15); // waits until the menu's curtain is up
        Tap(Window<CommonUI>(Wndid.CommonPanel).m_weapon.Node.Find("icon")!.Get<Button>()!);
        Steps(10);
    }

    /// <summary>
    /// Single makes the test fail if the gun isn't listed exactly once.
    /// </summary>
    static WeaponUI_WeaponItemUI Cell(string name) => List.Node.GetAll<WeaponUI_WeaponItemUI>().Single(cell => cell.GetWeaponName() == name);

    [Fact]
    public void FromTheFirstGunToTheNextOne()
    {
        OpenArsenal();
        var plate = List.m_Plate;
        // Three single raises lead from level 1 to 4. The button for several then goes on to 10,
        // the highest level before the first step.
        for (int i = 0; i < 3; i++)
            Tap(plate.m_UpBtn);
        Assert.Equal(4, Guns.GetWeaponLevel(Rifle));
        Tap(plate.m_UpMoreBtn); // the button for several upgrades appears after the third one
        Assert.Equal(10, Guns.GetWeaponLevel(Rifle));
        Own(SpecialItemIdConstVal.GREENCHIP, 6);
        Tap(plate.m_StepUpBtn);
        Tap(Window<ConfirmStepUpUI>(Wndid.ConfirmStepUpUI).m_Btn2);
        Assert.Equal(1, Guns.GetWeaponStep(Rifle));
        Tap(Window<WeaponGunStepUpSuccessUI>(Wndid.WeaponGunStepUpSuccessUI).m_CloseBtn);

        // Despite its name, this button only brings the gun into view on the plate. Equipping
        // takes the two taps at the end of the test.
        Tap(Cell(ForSale).m_EquipBtn);
        double before = Gold;
        Tap(plate.m_UnlockBtn);
        // The price is taken at once, while the show of the purchase is still running and blocks
        // touches.
        Assert.Equal(before - 500, Gold);
        Assert.True(IsBlocked && UIManager.Instance.CheckPanelExit(Wndid.EmptyPage));
        double began = Time.Total;
        // The limit on steps lets a show that never ends fail the range check below instead of
        // hanging the test.
        for (int i = 0; i < 300 && IsBlocked; i++)
            Steps(1);
        Assert.InRange(Time.Total - began, 3.5, 4.2); // the lock, the beam, nine levels
        Assert.False(UIManager.Instance.CheckPanelExit(Wndid.EmptyPage));
        // The bought gun ends at the level that the rifle has, here 10, and isn't yet in the
        // player's hand.
        Assert.Equal((10, ""), (Guns.GetWeaponLevel(ForSale), Guns.StartWeapon));
        Tap(plate.m_EquipBtn);
        Tap(Window<WeaponGunMsgUI>(Wndid.WeaponGunMsgUI).m_EquipBtn);
        Assert.Equal(ForSale, Guns.GetCurMainWeapon());
        Assert.True(plate.m_Equipped.ActiveInScene && Cell(ForSale).m_Equip.Active && !Cell(Rifle).m_Equip.Active);
    }

    [Fact]
    public void TheOfferOfAllLevelsGoesWithTheGoldForIt()
    {
        OpenArsenal();
        Own(SpecialItemIdConstVal.GOLD, 100000);
        for (int i = 0; i < 3; i++)
            Tap(List.m_Plate.m_UpBtn);
        List.m_Plate.m_UpMoreBtn.Click(); // while the window is still opening
        // The button is visible, but the level is still 4, so the early click had no effect.
        Assert.Equal((true, 4), (List.m_Plate.m_UpMoreBtn.Node.Active, Guns.GetWeaponLevel(Rifle)));
        // One coin doesn't pay for the levels on offer, so the button must disappear without being
        // touched.
        Own(SpecialItemIdConstVal.GOLD, 1);
        Steps(10);
        Assert.False(List.m_Plate.m_UpMoreBtn.Node.Active);
    }

    [Fact]
    public void AHeldButtonRaisesUntilTheTopOrTheLastCoin()
    {
        OpenArsenal();
        // The price at a level is what leaving it costs. The sum for levels 1 to 4 therefore leads
        // exactly to level 5, and the extra coin must be left over.
        Own(SpecialItemIdConstVal.GOLD, Enumerable.Range(1, 4).Sum(level => WeaponMgr.GetGunCost(Rifle, level)[1]) + 1);
        Tap(List.m_Plate.m_UpBtn, frames: 90);
        Assert.Equal((5, 1), (Guns.GetWeaponLevel(Rifle), Gold));
        // Now the gold is ample, so what ends the raising is the top of the step. Holding on must
        // not take the step itself.
        Own(SpecialItemIdConstVal.GOLD, 100000);
        Tap(List.m_Plate.m_UpBtn, frames: 90);
        Assert.Equal(10, Guns.GetWeaponLevel(Rifle));
        Assert.Equal(0, Guns.GetWeaponStep(Rifle));
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.ConfirmStepUpUI)); // the question is open, and lifting the finger hasn't answered it
    }

    [Fact]
    public void AHeldButtonRaisesNoOtherGun()
    {
        Guns.SetWeaponOpenState("weapon_mg", WeaponStateConstVal.EXIST);
        OpenArsenal();
        // This finger stays on the upgrade button while another gun is tapped into view. The
        // button then belongs to that gun, and the twenty steps that follow would raise it if the
        // hold carried over.
        Input.PutFinger(2, Widgets.GetCenterOnScreen(List.m_Plate.m_UpBtn.Node));
        Steps(20);
        Tap(Cell("weapon_mg").m_EquipBtn);
        Steps(20);
        Input.LiftFinger(2);
        Steps(2);
        Assert.Equal((true, 1), (Guns.GetWeaponLevel(Rifle) > 1, Guns.GetWeaponLevel("weapon_mg")));
    }

    [Fact]
    public void AGunIsNewUntilThePlayerLooksAtItOrBuildsItIn()
    {
        Guns.SetWeaponOpenState("weapon_mg", WeaponStateConstVal.NEW);
        Guns.SetWeaponOpenState("weapon_awp", WeaponStateConstVal.NEW);
        OpenArsenal();
        Tap(Cell("weapon_mg").m_EquipBtn);
        Assert.Equal((false, true), (Cell("weapon_mg").m_NewIMG.Active, Cell("weapon_awp").m_NewIMG.Active));
        // The first gun lost its mark by being looked at, and this one loses it by being built
        // into the rifle. HaveNewWeapon is false only if both ways work.
        Guns.InlaidWpn(1, Rifle, "weapon_awp");
        Assert.False(Guns.HaveNewWeapon(ItemTypeConstVal.BASE_MAIN_WEAPON));
    }

    [Fact]
    public void TheListOfQualitiesIsThatOfTheGunInView()
    {
        Guns.SetWeaponOpenState("weapon_awp", WeaponStateConstVal.EXIST);
        OpenArsenal();
        Tap(Cell("weapon_awp").m_EquipBtn);
        // The list can be opened from the arsenal and from the details window, and both must mark
        // the same single row, the fifth, for the gun in view. That gun was only looked at, not
        // equipped.
        foreach (bool inDetails in (bool[])[false, true])
        {
            if (inDetails)
                Tap(List.m_Plate.m_detail);
            Tap(inDetails ? Window<WeaponGunMsgUI>(Wndid.WeaponGunMsgUI).m_Confirm : List.m_ShowMaxGunBtn);
            var list = Window<WeaponGunQulityListUI>(Wndid.WeaponGunQulityListUI);
            Assert.Equal([4], list.Node.GetAll<WeaponGunQulityListUI_item>().Index().Where(row => row.Item.here.Active).Select(row => row.Index));
            Tap(list.m_Btn1);
        }
    }

    [Fact]
    public void AShowThatIsCutOffBlocksNothingAndIsNotRepeated()
    {
        Guns.SetWeaponLevel(Rifle, 8);
        OpenArsenal();
        Tap(Cell(ForSale).m_EquipBtn);
        Tap(List.m_Plate.m_UnlockBtn);
        // The panel closes in the middle of the show, which must release the touches and remove
        // the blocking page. After reopening, the gun has the rifle's full 8 levels, so cutting
        // the show short costs the player nothing.
        UIManager.Instance.CloseUI(Wndid.WeaponPanel);
        Assert.False(IsBlocked || UIManager.Instance.CheckPanelExit(Wndid.EmptyPage));
        UIManager.Instance.Show(Wndid.WeaponPanel);
        Steps(3);
        Assert.False(General.mg.gGameCtrl.GetHasGlobalTouchMask());
        Assert.Equal(8, Guns.GetWeaponLevel(ForSale));
    }

    [Fact]
    public void TheListGlidesOnWhenTheFingerIsLifted()
    {
        OpenArsenal();
        var view = List.m_WeaponViewport;
        // Guns from the camp are listed only once they are owned.
        int listed = TemplateHelper.ItemTypeMapData[ItemTypeConstVal.BASE_MAIN_WEAPON].Count(gun => gun.opencondition[0] != FilterTypeConstVal.CAMP);
        Assert.Equal(listed, view.Content!.Children.Count(cell => cell.Active));
        // The position begins at 1 and falls toward 0 as the list is scrolled.
        Assert.Equal(1, view.ScrollPosition.Y);
        var at = Widgets.GetCenterOnScreen(view.Node);
        // The finger moves 40 further with each step, which gives the list the speed to glide on
        // with. It is lifted without a rest, since a pause could take that speed away.
        for (int i = 0; i < 6; i++, at.Y += 40)
        {
            Input.PutFinger(1, at);
            Steps(1);
        }
        Input.LiftFinger(1);
        Steps(1);
        float lifted = view.ScrollPosition.Y;
        Steps(20);
        // The list must move at least .02 more on its own after the finger has gone, without
        // passing its end at 0.
        Assert.InRange(view.ScrollPosition.Y, 0, lifted - .02f);
        Assert.Equal(Rifle, Guns.GetCurMainWeapon()); // scrolling must not count as a tap on a gun
    }
}
