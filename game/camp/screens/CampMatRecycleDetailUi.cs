/*
 * Lets the player pick an amount of one material and sell it for gold. Init takes the material
 * from the cell that opened the window and reads its stock once. The buttons then go through
 * Choose, which keeps the amount in range and redraws it with its price, and Sell passes it to
 * CampRecycling. TouchClose refreshes the cell on the way out.
 */
namespace Vornic;

/// <summary>Sells a chosen amount of one material. Opened with the material's cell of <see cref="CampMatBag"/>.</summary>
public sealed class CampMatRecycleDetailUi : BaseUi
{
    public Button m_CloseBtn = null!,
        m_Reduce10 = null!,
        m_Reduce1 = null!,
        m_Add1 = null!,
        m_Max = null!,
        m_ConfirmBtn = null!;
    public Image m_MatIcon = null!;
    public Text m_MatName = null!,
        m_MatPrice = null!,
        m_MatDes = null!,
        m_CountText = null!,
        m_GoldCount = null!;

    CampMatBag_MatItemUI m_MatItemUI = null!;
    CampRecycleItem m_CampRecycleItem = null!;
    /// <summary>
    /// The raw stock, its whole part as the highest choice, and the amount chosen, which Choose
    /// keeps between 0 and m_MaxCount.
    /// </summary>
    double m_RealMaxCount,
        m_MaxCount,
        m_CurSellCount;

    protected override void InitOnceInfo()
    {
        m_CloseBtn.AddClickListener(TouchClose);
        m_Reduce10.AddClickListener(() => Choose(m_CurSellCount - 10));
        m_Reduce1.AddClickListener(() => Choose(m_CurSellCount - 1));
        m_Add1.AddClickListener(() => Choose(m_CurSellCount + 1));
        m_Max.AddClickListener(() => Choose(m_MaxCount));
        m_ConfirmBtn.AddClickListener(Sell);
    }

    public override void Init(object? arg)
    {
        m_MatItemUI = (CampMatBag_MatItemUI)arg!;
        m_CampRecycleItem = m_MatItemUI.GetRecycleItem();
        m_RealMaxCount = GameItemFactory.GetInstance().GetItem(m_CampRecycleItem.id);
        m_MaxCount = CampRecycling.Whole(m_RealMaxCount);
        m_MatIcon.ShowItem(m_CampRecycleItem.id);
        m_MatName.Content = CampItemViews.ItemName(m_CampRecycleItem.id);
        m_MatPrice.Content = UiTools.FormateMoneyUP(CampRecycling.Gold(m_CampRecycleItem, 1));
        m_MatDes.ShowTip(m_CampRecycleItem.dec);
        // Starts with everything chosen. It comes last because Choose needs the row and
        // m_MaxCount.
        Choose(m_MaxCount);
    }

    void Choose(double count)
    {
        // The buttons may ask for too much or too little: 4 minus 10 becomes 0, and one more than
        // the maximum stays at the maximum.
        m_CurSellCount = Math.Clamp(count, 0, m_MaxCount);
        m_CountText.Content = $"{m_CurSellCount:0}/{m_MaxCount:0}";
        m_GoldCount.Content = UiTools.FormateMoneyUP(CampRecycling.Gold(m_CampRecycleItem, m_CurSellCount));
    }

    void Sell()
    {
        if (m_CurSellCount <= 0)
            return;
        // Selling everything also takes the fraction.
        if (CampRecycling.Sell(m_CampRecycleItem, m_CurSellCount, taken: m_CurSellCount >= m_MaxCount ? m_RealMaxCount : m_CurSellCount))
            CampRecycling.ShowCoins(m_ConfirmBtn.Node);
        // Reached after a refused sale as well, so the window closes either way.
        TouchClose();
    }

    public override void TouchClose()
    {
        // The cell may have been destroyed while this window was open.
        if (m_MatItemUI.IsAlive())
            m_MatItemUI.FreshUi();
        base.TouchClose();
    }
}
