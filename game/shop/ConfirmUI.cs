namespace Vornic;

/// <summary>Asks before goods are bought. Opened with their cell in the shop.</summary>
public sealed class ConfirmUI : BaseUi
{
    public Image Itemicon = null!,
        Itemvalueicon = null!,
        Moneyiconbtn = null!;
    public Text Itemvaluetxt = null!,
        Confirmtxt3 = null!,
        Moneycostbtn = null!;
    public Button Btn1 = null!,
        Btn2 = null!;

    ShopUI_ShopItemUI goods = null!;
    Vector3 mFxPos;

    protected override void InitOnceInfo()
    {
        Btn1.AddClick(TouchClose);
        Btn2.AddClick(Buy);
    }

    public override void Init(object? arg)
    {
        goods = (ShopUI_ShopItemUI)arg!;
        mFxPos = goods.Node.Position;
        AssetHelper.SetSpriteByName(Itemicon, goods.Row.itemIcon);
        goods.ShowPrice(Moneyiconbtn, Moneycostbtn);
        Itemvaluetxt.Content = UiTools.FormateMoneyUP(goods.m_ItemNum);
        Itemvalueicon.ShowItem(goods.Row.goodsType);
        Confirmtxt3.Content = CampItemViews.ItemName(goods.Row.goodsType);
    }

    void Buy()
    {
        if (!goods.CheckForSale())
            return;
        var (row, items) = (goods.Row, GameItemFactory.GetInstance());
        if (items.ReduceItem(Record(row.consumeType, row.price)))
        {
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
