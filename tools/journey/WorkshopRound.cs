/*
 * Decides what the simulated player buys in the camp and carries it out through the windows of the
 * game. Spend is the entry: it buys shop offers until none is wanted, then tries the super gun,
 * the second weapon, the rescue team, the buffs and one sale of surplus, in that order. The
 * choices are computed properties that read the live profile and shop on every access, so a
 * purchase changes the next answer. Every purchase goes through the visitor, who opens the window
 * from the camp page, presses the button and is handed a function that reads the value the
 * purchase should move.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the player buys in the camp: supplies that run short, materials that a building needs, limited offers, and buffs with the rest.</summary>
sealed class WorkshopRound(Visitor visitor)
{
    static SystemMgr Profile => SystemMgr.Current;
    static WeaponMgr Weapons => Profile.m_WeaponMgr;

    static IEnumerable<CampShopItem> Offers => TemplateHelper.CampShopConfig.items.Where(offer => !offer.IsLocked() && !offer.IsSoldOut());

    /// <summary>
    /// An offer needs one reason to be bought and must be payable; the lowest number then wins,
    /// whatever currency it is in. While the player saves, a limited offer is no reason by itself,
    /// but the other four reasons still hold. A chip price of 30 counts as spare from a purse of 60
    /// on.
    /// </summary>
    static CampShopItem? Wish =>
        Offers
            .Where(offer =>
                offer.limitButTimes > 0 && !Saves || IsShort(offer.propId) || IsForBuilding(offer.propId) || IsForSuper(offer.propId) || IsSpare(offer.Price())
            )
            .Where(offer => offer.Price().IsPayable())
            .MinBy(offer => offer.Price().num);

    /// <summary>After the last normal stage there are no new guns, so the player saves his hearts to make his gun super.</summary>
    static bool Saves => Profile.m_PassMgr.m_Data.passMaxPass && Weapons.GetQualityLv(Shopper.Gun) == 0;

    /// <summary>
    /// Turns false as soon as the purse holds the amount, which ends the buying for this reason.
    /// </summary>
    static bool IsForSuper(int item) => Saves && Shopper.Gun.supercondition is [_, var wanted, var amount, ..] && wanted == item && Purse.Of(item) < amount;

    /// <summary>True if the price is paid in low chips, of which the player has more than the next gun needs.</summary>
    static bool IsSpare(ItemDTO price) =>
        price.itemId is SpecialItemIdConstVal.GREENCHIP or SpecialItemIdConstVal.BLUECHIP && Purse.Of(price.itemId) >= 2 * price.num;

    /// <summary>
    /// The supplies are built anew on each call, so a purchase that lifts the stock to a day's use
    /// ends the shortage at the next check.
    /// </summary>
    static bool IsShort(int item) => new CampSupplies().Items.Any(supply => supply.ItemId == item && supply.Stock < supply.PerDay);

    /// <summary>
    /// No stock is compared here: the item stays wanted until the step is no longer ongoing.
    /// Conditions that don't have exactly three entries are passed over.
    /// </summary>
    static bool IsForBuilding(int item) =>
        Profile.m_NpcMgr.AchievementMap.Values.Any(step =>
            step.state == NpcState.OnGoing && NpcMgr.TaskOf(step)?.taskCondition is [_, var wanted, _] && wanted == item
        );

    public void Spend()
    {
        // Until this step of the guide is finished, the whole round is skipped.
        if (!Profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep))
            return;
        // Wish is evaluated again on each pass, because a purchase changes both the purse and the
        // offers. The loop ends only when nothing qualifies.
        while (Wish is { } offer)
            visitor.Do(() => Buy(offer));
        if (Saves)
            visitor.Do(() => MakeSuper(Shopper.Gun));
        if (TemplateHelper.GetItemDataByName(Weapons.GetCurSubWeapon() ?? "") is { } second)
            visitor.Do(() => StepUp(second));
        visitor.Do(RaiseTeam);
        visitor.Do(RaiseBuffs);
        visitor.Do(SellSurplus);
    }

    /// <summary>
    /// Starts from the camp page each time, so the methods below don't depend on which window the
    /// previous one left open.
    /// </summary>
    T Open<T>(Func<CampsiteUI, Button> button)
        where T : BaseUi => visitor.Open<T>(button(CampRound.Page(visitor)));

    public void Buy(CampShopItem offer)
    {
        // Single demands exactly one cell for the offer and throws otherwise.
        var cell = Open<WeaponRaiseUI>(camp => camp.m_DrstrangeIconBtn).Node.GetAll<WeaponRaiseUI_ExchangeMatItemUI>().Single(cell => cell.Row == offer);
        // The watched value is the balance of the currency that pays, not the stock of the item.
        visitor.Change(visitor.Open<ExchangeConfirmUI>(cell.MatItemBtn).ConfirmBtn, () => Purse.Of(offer.Price().itemId));
        visitor.Diary.Note($"buys {offer.propName} in the camp");
    }

    /// <summary>Makes the gun super, if the player can pay for it.</summary>
    public void MakeSuper(ItemItem gun)
    {
        // The condition must have exactly five entries, read as two pairs of item and amount after
        // the first entry. A gun with any other shape, a gun that is already super or a purse
        // short of either item ends the method before a window is opened.
        if (
            Weapons.GetQualityLv(gun) > 0
            || gun.supercondition is not [_, var first, var firsts, var second, var seconds]
            || Purse.Of((int)first) < firsts
            || Purse.Of((int)second) < seconds
        )
            return;
        var workshop = Open<WeaponRaiseUI>(camp => camp.m_DrstrangeIconBtn);
        visitor.Tap(workshop.WeaponTab);
        var cell = workshop.Node.GetAll<WeaponRaiseUI_WeaponItemUI>().Single(cell => cell.Row == gun);
        visitor.Change(visitor.Open<SuperGunUI>(cell.UpBtn).m_Btn2, () => Weapons.GetQualityLv(gun));
        visitor.Diary.Note($"makes {gun.name} super");
    }

    /// <summary>Raises a second weapon, if the player has all materials for it.</summary>
    public void StepUp(ItemItem second)
    {
        if (!Profile.m_CampNpcBhvrMgr.GetRobortArmOpen() || GearRaise.IsRaised(second) || new SecondStepPrice(second).StandIn.num > 0)
            return;
        var cell = Open<WeaponSecRaiseUI>(camp => camp.m_ExcavatorIconBtn).Node.GetAll<WeaponSecRaiseUI_WeaponItemUI>().Single(cell => cell.Row == second);
        visitor.Change(visitor.Open<ConfirmSecStepUpUI>(cell.UpBtn).Btn2, () => GearRaise.IsRaised(second));
        visitor.Diary.Note($"steps {second.name} up");
    }

    public void RaiseTeam()
    {
        if (Profile.m_MiscMgr.Rescue > 0 && Profile.m_MiscMgr.CanRescueLevelUp())
            visitor.Change(Open<CampSkillDetail>(camp => camp.m_team).m_UpBtn, () => Profile.m_MiscMgr.RescueLv);
    }

    // A buff may cost at most a third of what the next limited offer costs.
    static CampBuffItem? Buff =>
        TemplateHelper
            .CampBuffConfig.items.Where(row => row.id != NpcMgr.CrowdBuff)
            .Select(row => new CampBuffInfo(row))
            .Where(buff => buff.IsOpen && !Saves && buff.Cost <= Purse.Hearts)
            .Where(buff => Offers.All(offer => offer.limitButTimes < 0 || 3 * buff.Cost <= offer.Price().num))
            .MinBy(buff => buff.Cost)
            ?.Row;

    void RaiseBuffs()
    {
        // Asked before the window is opened, so that no window opens for nothing. With a limited
        // offer at 90, a buff may cost up to 30; offers with a negative limitButTimes set no
        // bound, and while the player saves no buff qualifies.
        if (Buff == null)
            return;
        var window = Open<CampBUFF>(camp => camp.m_Buff);
        while (Buff is { } buff)
        {
            visitor.Tap(window.Content.GetAll<Button>().First(slot => slot.Node.Name == buff.id));
            // The detail pane is looked up right after this and must exist by then.
            visitor.Hand.Wait(.3f);
            visitor.Change(window.Node.GetBelow<CampBUFF_ItemDetail>()!.Button, () => Purse.Hearts);
            visitor.Diary.Note($"raises {buff.id}");
            visitor.Tap(window.maskBtn);
        }
    }

    void SellSurplus()
    {
        const int plenty = 140;
        // Takes just the first material above the limit, so others wait for a later round.
        if (TemplateHelper.CampRecycleConfig.items.FirstOrDefault(row => Purse.Of(row.id) > plenty) is not { } surplus)
            return;
        var cell = Open<CampMatBag>(camp => camp.m_RecycleIconBtn).Node.GetAll<CampMatBag_MatItemUI>().Single(cell => cell.GetRecycleItem() == surplus);
        var sale = visitor.Open<CampMatRecycleDetailUi>(cell.m_MatItemBtn);
        // Taps seven times, for kept from 0 to 60, which takes 70 off the amount to sell before it
        // is confirmed.
        for (int kept = 0; kept < plenty / 2; kept += 10)
            visitor.Tap(sale.m_Reduce10);
        visitor.Change(sale.m_ConfirmBtn, () => Purse.Of(surplus.id));
        visitor.Diary.Note($"sells {CampItemViews.ItemName(surplus.id)}");
    }
}
