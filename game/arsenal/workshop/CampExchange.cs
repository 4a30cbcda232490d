/*
 * Decides whether an offer of the camp can be bought and carries out the purchase. Ask tests the
 * lock before the limit, so a locked offer is refused for its lock even if it is also sold out.
 * Buy asks again by itself, takes the price, counts the purchase and hands over the goods.
 */
using static Vornic.Refusal;

namespace Vornic;

/// <summary>The items that the camp sells.</summary>
[AsksForTips(SoldOutTip, CannotPayTip)]
[AsksForTips(LockedTip, Places = 1)]
public static class CampExchange
{
    public const int LockedTip = 5109;
    const int SoldOutTip = 4255,
        CannotPayTip = 4262;

    static NpcMgr Camp => SystemMgr.Current.m_NpcMgr;

    public static ItemItem Goods(this CampShopItem offer) => TemplateHelper.ItemData.Get(offer.propId)!;

    /// <summary>
    /// Only gold is scaled: 100 gold at a factor of 3 gives 300, while other goods keep their
    /// number.
    /// </summary>
    public static double Amount(this CampShopItem offer) => offer.propNum * (offer.propId == SpecialItemIdConstVal.GOLD ? NpcMgr.GoldFactor : 1);

    public static ItemDTO Price(this CampShopItem offer) =>
        new((int)offer.price[0], offer.price[1], BehaviorTypeConstVal.OPT_EXCHANGE_REDUCE_HEART) { paramStr1 = $"{offer.propId}" };

    public static bool IsLocked(this CampShopItem offer) => Camp.CalCampLevel() < offer.campLevel;

    /// <summary>
    /// A limit of -1 means unlimited. With a limit of 3, the offer is sold out once three purchases
    /// are counted.
    /// </summary>
    public static bool IsSoldOut(this CampShopItem offer) => offer.limitButTimes != -1 && Camp.GetShopCount(offer) >= offer.limitButTimes;

    /// <summary>Whether the item can be bought. If not, shows why.</summary>
    public static bool Ask(CampShopItem offer) => offer.IsLocked() ? Refuse(LockedTip, $"{offer.campLevel}") : !offer.IsSoldOut() || Refuse(SoldOutTip);

    public static bool Buy(CampShopItem offer)
    {
        if (!Ask(offer))
            return false;
        var (items, weapons, goods) = (GameItemFactory.GetInstance(), SystemMgr.Current.m_WeaponMgr, offer.Goods());
        // Nothing is counted or unlocked before the payment succeeds.
        if (!items.ReduceItem(offer.Price()))
            return Refuse(CannotPayTip);
        Camp.CountPurchase(offer);
        // Main weapons are tested first because they have their own way of being unlocked. Weapon
        // or not, the goods are also added as an item below.
        if (goods.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON)
            weapons.NotConditionUnlockMainWeapon(goods);
        else if (ItemTypeConstVal.isWeapon(goods.showtype))
            weapons.SetWeaponOpenState(goods.name, WeaponStateConstVal.NEW);
        items.AddItem(new ItemDTO(offer.propId, offer.Amount(), BehaviorTypeConstVal.OPT_EXCHANGE_ADD_ITEM));
        if (goods.showtype == ItemTypeConstVal.FIREWORKS)
            SystemMgr.Current.m_CampNpcBhvrMgr.BuyCherrySucess();
        return true;
    }
}
