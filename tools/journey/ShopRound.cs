namespace Vornic.Tools;

/// <summary>What the player does in the shop: watches advertisements if he wants to, and buys boxes and gold with spare medals.</summary>
sealed class ShopRound(Visitor visitor)
{
    /// <summary>Medals that are kept for raising a gun.</summary>
    const int Savings = 100;

    bool hasBought;

    bool Watches(AdOffer offer) => visitor.WatchesAds && offer is { Left: > 0, Wait: 0 };

    // Guns that are sold for medals come first.
    bool Buys =>
        !hasBought
        && !TemplateHelper.ShowOrderGun[ItemTypeConstVal.BASE_MAIN_WEAPON].Values.Any(gun => GunRaise.UnlockPrice(gun)?.itemId == SpecialItemIdConstVal.MDT)
        && Purse.SpareMedals >= Savings + Config.Int(ConfigKey.BOX_BUY_ONCE);

    public void Browse()
    {
        if (visitor.Diary.Windows.Contains(Wndid.ShopPanel) && !Watches(AdOffer.Medals) && !Watches(AdOffer.Box) && !Buys)
            return;
        var shop = visitor.Turn<ShopUI>(CommonUI.ShopPage);
        Watch(AdOffer.Medals, shop.m_Ad4Mdt);
        Watch(AdOffer.Box, shop.m_AdBoxBtn);
        if (!Buys)
            return;
        hasBought = true;
        Buy(Purse.SpareMedals >= Savings + ShopUI.m_BuyTenCostMDT.num ? shop.m_MdtBoxTenBtn : shop.m_MDTBoxBtn);
        BuyGold(shop);
    }

    void Watch(AdOffer offer, UIView card)
    {
        if (!Watches(offer))
            return;
        visitor.Change(card.Get<Button>()!, () => offer.Left);
        visitor.LetPass();
    }

    public void Buy(UIView card)
    {
        visitor.Change(card.Get<Button>()!, () => Purse.Medals);
        visitor.LetPass();
    }

    public void BuyGold(ShopUI shop)
    {
        var offer = shop.Node.GetBelow<ShopUI_ShopItemUI>() ?? throw visitor.Stuck("The shop sells no gold");
        visitor.Change(visitor.Open<ConfirmUI>(offer.m_BuyBtn).m_Btn2, () => Purse.Medals);
    }
}
