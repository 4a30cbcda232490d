/*
 * Shows a shop item with its price and, on confirmation, exchanges that price for the goods. Init
 * fills the window from the cell it is given, so it can't be opened without one, and Buy reads the
 * same cell again on the click. The price is taken first, and the goods are added only if that
 * succeeded.
 */
namespace Vornic;

/// <summary>The confirmation before buying something in the shop. Opened with the item's cell.</summary>
public sealed class ConfirmUI : BaseUi
{
    public Image m_Itemicon = null!,
        m_Itemvalueicon = null!,
        m_Moneyiconbtn = null!;
    public Text m_Itemvaluetxt = null!,
        m_Confirmtxt3 = null!,
        m_Moneycostbtn = null!;
    public Button m_Btn1 = null!,
        m_Btn2 = null!;

    ShopUI_ShopItemUI goods = null!;
    Vector3 mFxPos;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(Buy);
    }

    public override void Init(object? arg)
    {
        goods = (ShopUI_ShopItemUI)arg!;
        mFxPos = goods.Node.Position;
        AssetHelper.SetSpriteByName(m_Itemicon, goods.Row.itemIcon);
        goods.ShowPrice(m_Moneyiconbtn, m_Moneycostbtn);
        m_Itemvaluetxt.Content = UiTools.FormateMoneyUP(goods.m_ItemNum);
        m_Itemvalueicon.ShowItem(goods.Row.goodsType);
        m_Confirmtxt3.Content = CampItemViews.ItemName(goods.Row.goodsType);
    }

    /// <summary>
    /// A failed sale check leaves the window open. Once payment has been tried, the window closes
    /// whether it succeeded or not.
    /// </summary>
    void Buy()
    {
        if (!goods.CheckForSale())
            return;
        var (row, items) = (goods.Row, GameItemFactory.GetInstance());
        if (items.ReduceItem(Record(row.consumeType, row.price)))
        {
            // effectNum only feeds the effect; the amount granted below is the cell's m_ItemNum.
            Events.ShowRewardGetEffect.Send(row.goodsType, row.effectNum, mFxPos);
            items.AddItem(Record(row.goodsType, goods.m_ItemNum));
            Events.UIFresh.Send();
        }
        else
            Events.ShowGameTipsByID.Send(ShopUI.CannotPayTip);
        TouchClose();

        ItemDTO Record(int item, double amount) => new(item, amount, BehaviorTypeConstVal.OPT_DIAMOND_EXCHANGE_COIN) { paramStr1 = row.id };
    }
}
