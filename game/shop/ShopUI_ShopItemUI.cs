/*
 * Shows one item of the shop's list and starts its purchase. ShopUI calls Init with a table row
 * and a position, and later UIFresh to recolor the price. A tap runs OnBuy, which turns away what
 * isn't for sale or can't be paid and otherwise hands this cell to the confirm panel, so nothing
 * is charged here.
 */
namespace Vornic;

/// <summary>An item in the shop. The amount for the price grows with the hero's level.</summary>
[AsksForTips(NotForSaleTip)]
public sealed class ShopUI_ShopItemUI : UIView
{
    const int NotForSaleTip = 2021;

    public Image m_ItemIcon = null!,
        m_CmIcon = null!,
        m_ConsumeIcon = null!,
        m_Cmbglight = null!;
    public Text m_Valuetxt = null!,
        m_ConsumeValue = null!;
    public Button m_BuyBtn = null!;

    Node? mEffect;

    [NotCopied]
    public ShopItem Row { get; private set; } = null!;
    public double m_ItemNum { get; private set; }

    bool CostsMoney => Row.consumeType == SpecialItemIdConstVal.REAL_MONEY;
    bool IsShort => GameItemFactory.GetInstance().GetItem(Row.consumeType) < Row.price;

    protected override void OnCreate()
    {
        m_BuyBtn.AddClickListener(OnBuy);
        // The whole card reacts like its buy button.
        Get<Button>()!.AddClickListener(OnBuy);
    }

    /// <param name="place">The position in the list, which selects the column with the amount.</param>
    public void Init(ShopItem row, int place)
    {
        // Set first, because CostsMoney, IsShort and the price display read it.
        Row = row;
        var amounts = TemplateHelper.ShopDataConfig.Get(SystemMgr.Current.m_AttrMgr.GetLevel());
        // Columns count from 1, so place 0 reads column 1. A level without a table row gives 0,
        // which CheckForSale refuses.
        m_ItemNum = amounts?.StageGet(place + 1) ?? 0;
        m_Valuetxt.Content = amounts == null ? "" : UiTools.FormateMoneyUP(m_ItemNum);
        m_CmIcon.ShowItem(row.goodsType);
        AssetHelper.SetSpriteByName(m_ItemIcon, row.itemIcon);
        AssetHelper.SetSpriteByName(m_Cmbglight, row.bgLight);
        ShowPrice(m_ConsumeIcon, m_ConsumeValue);
        UIFresh();

        // Init can run again on the same cell, so the effect of the previous item is removed.
        mEffect?.Destroy();
        // The digits of the icon's name fill the placeholder in the effect's path: "icon_12" would
        // give "12".
        string sparkle = string.Format(TemplateHelper.EffectData.Get(EffectConstVal.SHOP_GOLD)!.path, string.Concat(row.itemIcon.Where(char.IsAsciiDigit)));
        mEffect = UiTools.GetEffect(sparkle, m_ItemIcon.Node);
    }

    public void ShowPrice(Image icon, Text number)
    {
        icon.Node.Active = !CostsMoney;
        number.Content = CostsMoney ? "$ " + Row.price.ToString(NumberText.Format) : UiTools.FormateMoneyUP(Row.price);
        if (!CostsMoney)
            icon.ShowItem(Row.consumeType);
    }

    public void UIFresh()
    {
        // Items for real money are shown as payable, although CheckForSale refuses them.
        bool payable = CostsMoney || !IsShort;
        m_ConsumeValue.SetColor(ColorUtil.GetTextColor(!payable));
        m_BuyBtn.Light("Green", payable);
    }

    /// <summary>Whether the item can be bought. If it costs real money or the amount would be 0, shows a message and returns false.</summary>
    public bool CheckForSale()
    {
        bool sold = !CostsMoney && m_ItemNum > 0;
        if (!sold)
            Events.ShowGameTipsByID.Send(NotForSaleTip);
        return sold;
    }

    void OnBuy()
    {
        if (!CheckForSale())
            return;
        // A negative price would pass the IsShort check, so it is refused separately.
        if (Row.price < 0 || IsShort)
            Events.ShowGameTipsByID.Send(ShopUI.CannotPayTip);
        else
            UIManager.Instance.Show(Wndid.ConfirmPanel, this);
    }
}
