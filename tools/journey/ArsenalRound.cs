/*
 * Works through the weapon and skill pages by tapping as a player would: it buys, carries, raises
 * and inlays. Day calls Equip in its preparations between fights and Collect at the start of a day
 * on which the player looks around. Both run their steps in a fixed order that ends with Inlay,
 * because Carry and RaiseSpares may empty the slots of the main gun. No progress is stored here:
 * the loops ask Shopper, GunRaise, GearRaise and SkillRaise again on each pass and stop when
 * nothing is left to do. Choose and Cell lead to a row of the weapon page, for guns and for gear.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the player does on the pages of weapons and skills. <see cref="Shopper"/> decides what is worth its price.</summary>
sealed class ArsenalRound(Visitor visitor)
{
    const int Gun = ItemTypeConstVal.BASE_MAIN_WEAPON;

    static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    public void Equip()
    {
        // The purchase comes first so that CarryBest can already pick the new gun.
        visitor.Do(BuyGun);
        visitor.Do(CarryBest);
        visitor.Do(Raise);
        visitor.Do(RaiseGear);
        visitor.Do(Inlay);
    }

    /// <summary>Once a day the player spends what he doesn't need for his own weapons on the rest of the arsenal.</summary>
    public void Collect()
    {
        visitor.Do(TryNewArms);
        // TryNewArms leaves the newest gear in the player's hands, however weak, so the best has
        // to be taken up again.
        visitor.Do(CarryBest);
        visitor.Do(BuyGear);
        visitor.Do(ChooseSkills);
        visitor.Do(RaiseSpares);
        visitor.Do(Inlay);
    }

    static IEnumerable<ItemItem> All(params int[] kinds) => kinds.SelectMany(kind => TemplateHelper.ShowOrderGun[kind].Values);

    static IEnumerable<ItemItem> Gear => All(ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET);
    /// <summary>
    /// A gun without an unlock price counts as nothing left to buy. A single gun that still has one
    /// holds back the purchases of gear and skills.
    /// </summary>
    static bool HasAllGunsForSale => All(Gun).All(gun => GunRaise.UnlockPrice(gun) == null);

    // ---- guns ----

    /// <summary>Selects a gun on the weapon page.</summary>
    public WeaponPlate Choose(ItemItem gun)
    {
        var page = visitor.Turn<WeaponUI>(CommonUI.WeaponPage);
        // Cell may have left the page on the tab of pets or second weapons.
        if (!page.m_WeaponNode.IsEnabledInScene)
            visitor.Tap(page.m_WeaponTab.Get<Button>()!);
        visitor.LetPass();
        var cell =
            page.m_WeaponNode.Node.GetAll<WeaponUI_WeaponItemUI>().Find(cell => cell.GetWeaponName() == gun.name)
            ?? throw visitor.Stuck($"{gun.name} isn't in the list");
        // The node has one plate for the whole list, so use the returned plate before another gun
        // is chosen.
        if (!page.m_WeaponNode.IsChosen(cell))
            visitor.Tap(cell.m_EquipBtn);
        return page.m_WeaponNode.m_Plate;
    }

    void BuyGun()
    {
        if (Shopper.GunToBuy is not { } gun)
            return;
        visitor.Change(Choose(gun).m_UnlockBtn, () => Shopper.Owns(gun));
        visitor.Diary.Note($"buys {gun.name}");
    }

    // A gun is no longer new once he has chosen it in the list, gear once he has carried it.
    void TryNewArms()
    {
        static bool IsNew(ItemItem arm) => Weapons.GetWeaponOpenState(arm.name) == WeaponStateConstVal.NEW;
        // The list is copied first because choosing a gun changes the very state that the filter
        // reads.
        foreach (var gun in All(Gun).Where(IsNew).ToList())
            Choose(gun);
        foreach (var gear in Gear.Where(IsNew).ToList())
            Carry(gear);
    }

    void CarryBest()
    {
        // A best gun is taken for granted, while a player may have no second weapon or pet yet.
        Carry(Shopper.Best(Gun)!);
        foreach (int kind in (int[])[ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET])
            if (Shopper.Best(kind) is { } gear)
                Carry(gear);
    }

    public void Carry(ItemItem arm)
    {
        bool IsCarried() => arm.name == Weapons.GetCurMainWeapon() || arm.name == Weapons.GetCurSubWeapon() || arm.name == Weapons.GetCurPet();
        if (IsCarried())
            return;
        // The slots are emptied before Choose runs, because the new gun may sit in one of them and
        // the list leaves inlaid guns out.
        if (arm.showtype == Gun)
            TakeOutInlays();
        // A gun is equipped in its details window, gear directly in its cell.
        var button = arm.showtype == Gun ? visitor.Open<WeaponGunMsgUI>(Choose(arm).m_EquipBtn).m_EquipBtn : Cell(arm).m_EquipBtn;
        // The guide may have made the player equip it already.
        if (!IsCarried())
            visitor.Change(button, IsCarried);
    }

    void Raise()
    {
        WeaponPlate? plate = null;
        // A pass does one thing: it draws a skill, fetches the plate or raises the gun. When the
        // skill page has hidden the plate, the pass only fetches it again, and the raise follows
        // after NextRaise has been asked anew.
        while (Shopper.NextRaise is var raise and not Shopper.Raise.None)
        {
            if (raise == Shopper.Raise.Skill)
            {
                var skills = visitor.Turn<SkillUI>(CommonUI.SkillPage);
                visitor.Dealer.BeforeSkillIsDrawn();
                // The dealer acts between the decision and the draw, so the decision is checked
                // again, and nothing is drawn if it has changed. The levels and steps of all
                // skills are summed because this code doesn't know which skill will grow.
                if (Shopper.NextRaise == raise)
                    visitor.Change(skills.m_UpBtn, () => TemplateHelper.SkillData.items.Sum(skill => skill.Level() + skill.Step()));
            }
            else if (plate is not { IsEnabledInScene: true })
                plate = Choose(Shopper.Gun);
            else
                Raise(plate, Shopper.Gun, step: raise == Shopper.Raise.GunStep);
            visitor.LetPass();
        }
    }

    // Diamonds go to guns first, then to gear, then to skills.
    void ChooseSkills()
    {
        // A skill without a price fails the comparison with true, so MinBy only meets real prices.
        // Of payable prices 50 and 30 this pass buys for 30, then the next one looks again. With
        // none left MinBy gives null and the loop ends.
        while (
            HasAllGunsForSale
            && !Gear.Any(GearRaise.IsForSale)
            && TemplateHelper.SkillData.items.Where(skill => SkillRaise.Price(skill)?.IsPayable() == true).MinBy(skill => SkillRaise.Price(skill)!.num)
                is { } cheapest
        )
        {
            var page = visitor.Turn<SkillUI>(CommonUI.SkillPage);
            visitor.Tap(page.Node.GetAll<SkillUI_item>().Single(cell => cell.Location == cheapest.location).Get<Button>()!);
            visitor.Change(page.Node.GetBelow<SkillUI_tip>()!.m_Btn, () => Purse.Of(SpecialItemIdConstVal.DIAMOND));
            visitor.LetPass();
            if (page.m_BgBtn.IsEnabledInScene)
                visitor.Tap(page.m_BgBtn);
        }
    }

    // An inlaid gun gets stronger with each step. The player raises his other guns too, but only with chips that he has and a little gold.
    void RaiseSpares()
    {
        // A level may cost less than this share of the price that Curve gives for the main gun's
        // level. If that is 1000, a level for 40 is bought and one for 60 isn't.
        const double smallChange = .05;
        bool Steps(ItemItem gun) => GunRaise.StepPrice(gun) is { IsPayable: true, StandIn: 0 };
        bool Levels(ItemItem gun) =>
            GunRaise.PriceTo(gun, Weapons.GetWeaponLevel(gun.name) + 1) is { } price
            && price.IsPayable()
            && price.num < smallChange * Curve.GunPrice(Shopper.GunLevel);
        if (!Weapons.GetIsSuperGun(Shopper.Gun))
            return;
        TakeOutInlays(); // the list doesn't show inlaid guns
        // The order is fixed before raising changes the steps it is sorted by. The main gun is in
        // the list too, but it is a super gun by now, so its loop ends at once. A plate is only
        // chosen for a gun that can be raised, and a step goes before a level.
        foreach (var gun in All(Gun).Where(Shopper.Owns).OrderByDescending(GunRaise.Step).ToList())
            for (WeaponPlate? plate = null; !Weapons.GetIsSuperGun(gun) && (Steps(gun) || Levels(gun)); visitor.LetPass())
                Raise(plate ??= Choose(gun), gun, step: Steps(gun));
    }

    void Raise(WeaponPlate plate, ItemItem gun, bool step)
    {
        // A step is confirmed in a second window, a level is bought on the plate itself. The
        // reading given to Change is the number that the purchase raises.
        if (step)
            visitor.Change(visitor.Open<ConfirmStepUpUI>(plate.m_StepUpBtn).m_Btn2, () => GunRaise.Step(gun));
        else
            visitor.Change(plate.m_UpBtn, () => Weapons.GetWeaponLevel(gun.name));
    }

    // ---- inlaid guns ----

    static Button Slot(WeaponGunMsgUI details, int slot) =>
        new[] { details.m_Gun1, details.m_Gun2, details.m_Gun3, details.m_Gun4 }[slot - WeaponMgr.FirstSlot].Get<Button>()!;

    WeaponGunMsgUI Details() => visitor.Open<WeaponGunMsgUI>(Choose(Shopper.Gun).m_detail);

    void TakeOutInlays()
    {
        var inlaid = Weapons.GetInlaidWpn(Shopper.Gun.name);
        if (inlaid.Count == 0)
            return;
        var details = Details();
        // The collection shrinks with each gun taken out, which is why its count serves as the
        // reading and its keys are copied first. Slot numbers begin at FirstSlot, so FirstSlot + 2
        // leads to m_Gun3.
        foreach (string slot in inlaid.Keys.ToArray())
            visitor.Change(visitor.Open<WpnAddGunBubble>(Slot(details, Parse.Int(slot))).m_UnEquipBtn, () => inlaid.Count);
    }

    void Inlay()
    {
        string holder = Shopper.Gun.name;
        var wanted = Shopper.Inlays(holder);
        // An empty wish list passes this test too, and the slots stay as they are.
        if (wanted.TrueForAll(inlay => Weapons.GetInlaidWpnList(holder).Contains(inlay.Gun.name)))
            return;
        // One missing gun is enough to empty all slots and fill them again, so each gun placed
        // below adds one to the count.
        TakeOutInlays();
        var details = Details();
        foreach (var (slot, gun) in wanted)
        {
            var cells = visitor.Open<WeaponAddGunList>(Slot(details, slot)).Node.GetAll<WeaponAddGunList_MatItemUI>();
            // Cells are matched by the name on display, and Single throws unless exactly one fits.
            var cell = cells.Single(cell => cell.m_MatName.Content == CampItemViews.ItemName(gun.id));
            visitor.Change(cell.m_MatItemBtn, () => Weapons.GetInlaidWpn(holder).Count);
        }
    }

    // ---- second weapons and pets ----

    public GearItemUI Cell(ItemItem gear)
    {
        var page = visitor.Turn<WeaponUI>(CommonUI.WeaponPage);
        visitor.Tap((gear.showtype == ItemTypeConstVal.PET ? page.m_PetTab : page.m_SubWeaponTab).Get<Button>()!);
        visitor.LetPass();
        return page.Node.GetAll<GearItemUI>().Find(cell => cell.Row == gear) ?? throw visitor.Stuck($"{gear.name} isn't in the list");
    }

    void BuyGear()
    {
        // Takes the first payable piece in table order, second weapons before pets, and not the
        // cheapest. The price is only read once the piece is known to be for sale.
        while (HasAllGunsForSale && Gear.FirstOrDefault(gear => GearRaise.IsForSale(gear) && GearRaise.Price(gear)!.IsPayable()) is { } gear)
        {
            visitor.Change(Cell(gear).m_BtnUnlock, () => GearRaise.IsForSale(gear));
            visitor.Diary.Note($"buys {gear.name}");
        }
    }

    void RaiseGear()
    {
        // Cell is called on each pass because the next piece may be on the other tab.
        while (Shopper.GearToRaise is { } gear)
            visitor.Change(Cell(gear).m_BtnUpgrade, () => Weapons.GetWeaponLevel(gear.name));
    }
}
