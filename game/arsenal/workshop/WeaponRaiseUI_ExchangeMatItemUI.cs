/*
 * Draws an offer of the camp and takes it through the purchase. A click opens the confirmation,
 * which calls ExchangeHeartImp, and a successful purchase opens the success window, which calls
 * AfterSuccess on closing. Both windows receive this cell as their argument.
 */
namespace Vornic;

/// <summary>One of the camp's items: for sale, sold out, or locked until the camp is larger.</summary>
public sealed class WeaponRaiseUI_ExchangeMatItemUI : RowCell<CampShopItem>
{
    const string SoldOutColor = "#ABABABA0";

    public Button MatItemBtn = null!;
    public Image MatIcon = null!,
        HeartIcon = null!;
    public Text MatName = null!,
        HeartCount = null!,
        NoOpenText = null!;
    public Node ExchangeNode = null!,
        SellOut = null!,
        NoOpenNode = null!;

    protected override void OnCreate() => MatItemBtn.AddClickListener(OnExChangeHeart);

    public override void UIFresh()
    {
        bool locked = Row.IsLocked(),
            soldOut = Row.IsSoldOut();
        var goods = Row.Goods();
        // Being a weapon outweighs the limit: weapons get background 4, other goods 2 if unlimited
        // and 3 if limited.
        MatItemBtn.Image!.ShowSprite(
            ResPathDef.WEAPON_BG_PATH,
            ItemTypeConstVal.isWeapon(goods.showtype) ? 4
                : Row.limitButTimes == -1 ? 2
                : 3
        );
        MatIcon.ShowItem(goods.id);
        MatIcon.SetColor(
            ColorUtil.GetColor(
                locked ? ColorUtil.m_BlackColor
                : soldOut ? SoldOutColor
                : ColorUtil.m_DeaultColor
            )
        );
        MatName.ShowName(goods);
        HeartCount.ShowPrice(Row.Price(), HeartIcon, ArsenalViews.m_CM_COLOR);
        // Exactly one of the three nodes is active. An offer that is both locked and sold out
        // shows only the lock.
        ExchangeNode.Active = !locked && !soldOut;
        SellOut.Active = !locked && soldOut;
        NoOpenNode.Active = locked;
        NoOpenText.ShowTip(CampExchange.LockedTip, Row.campLevel);
    }

    void OnExChangeHeart()
    {
        // Ask shows the reason for a refusal itself.
        if (CampExchange.Ask(Row))
            UIManager.Instance.Show(Wndid.ExchangeConfirmUI, this);
    }

    public bool ExchangeHeartImp()
    {
        // On failure Buy has already shown the reason, and the caller learns from the result that
        // its window should stay.
        if (!CampExchange.Buy(Row))
            return false;
        UIManager.Instance.Show(Wndid.ExchangeSuccessUI, this);
        Events.UIFresh.Send();
        return true;
    }

    /// <summary>Called when the window that shows the purchase has closed.</summary>
    public void AfterSuccess()
    {
        if (Row.Goods().showtype != ItemTypeConstVal.FIREWORKS)
            return;
        UIManager.Instance.CloseUI(Wndid.WeaponRaiseUI); // the window would cover the fireworks
        SystemMgr.Current.m_CampNpcBhvrMgr.LightFireworks();
    }
}
