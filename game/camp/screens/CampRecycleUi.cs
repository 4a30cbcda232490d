/*
 * Offers the list from CampRecycling.Spare for sale in one go, beside the survivor who was passed
 * in. Init fills two views of it, a short folded row and a full list that Unfold shows or hides.
 * SellAll sells each entry, then closes the window.
 */
namespace Vornic;

/// <summary>Sells all materials that the camp doesn't need with one button. Opened with the survivor beside whom it is shown.</summary>
public sealed class CampRecycleUi : BaseUi
{
    const int FoldedCells = 4;

    public Node m_AdaptNode = null!,
        m_UnExpansionImage = null!;
    public Text m_Num = null!;
    public Button m_ExchangeAllBtn = null!,
        m_ExpansionBtn = null!,
        m_AllExchangeMatBg = null!;
    public ListCells<CampRecycleUi_ExchangeItem> m_ExchangeItem = null!;
    public ListCells<CampRecycleUi_NewExchangeItem> m_NewExchangeItem = null!;

    /// <summary>
    /// Taken once in Init and used for the total, the cells and the sale, so that what is sold
    /// matches what was shown.
    /// </summary>
    List<(CampRecycleItem Row, int Count)> m_RecyclyMat = [];

    protected override void InitOnceInfo()
    {
        m_ExchangeAllBtn.AddClickListener(SellAll);
        m_ExpansionBtn.AddClickListener(() => Unfold(true));
        m_AllExchangeMatBg.AddClickListener(() => Unfold(false));
    }

    public override void Init(object? arg)
    {
        if (arg is NpcBehavior survivor)
            m_AdaptNode.Area!.Offset = UiTools.WorldToRectPos(m_AdaptNode, survivor.GetTaskUINode().Position);
        m_RecyclyMat = CampRecycling.Spare();
        m_Num.Content = UiTools.FormateMoneyUP(m_RecyclyMat.Sum(spare => CampRecycling.Gold(spare.Row, spare.Count)));
        // With six materials the folded row gets the first four, while the full list below gets
        // six.
        foreach (var (row, count) in m_RecyclyMat.Take(FoldedCells))
            m_ExchangeItem.Add().Show(row.id, count);
        foreach (var (row, count) in m_RecyclyMat)
            m_NewExchangeItem.Add().Show(row.id, count);
    }

    /// <summary>
    /// The background is itself the button that folds the list again, so it is shown and hidden
    /// along with it.
    /// </summary>
    void Unfold(bool unfolded) => m_AllExchangeMatBg.Node.Active = m_UnExpansionImage.Active = unfolded;

    void SellAll()
    {
        bool sold = false;
        // The |= still calls Sell after an earlier success. A || would stop at the first one and
        // leave the rest unsold.
        foreach (var (row, count) in m_RecyclyMat)
            sold |= CampRecycling.Sell(row, count, taken: count);
        if (sold)
            CampRecycling.ShowCoins(m_AdaptNode);
        TouchClose();
    }
}

public abstract class CampRecycleCell : UIView
{
    public Image m_Icon = null!;
    public Text m_Count = null!;

    public void Show(int itemId, int count)
    {
        m_Icon.ShowItem(itemId);
        m_Count.Content = $"{count}";
    }
}

public sealed class CampRecycleUi_ExchangeItem : CampRecycleCell;

public sealed class CampRecycleUi_NewExchangeItem : CampRecycleCell;
