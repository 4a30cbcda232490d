/*
 * Lists the owned materials as cells and keeps them in step with the stock while they are sold. A
 * tap opens the sale window with the cell itself as argument. On closing, that window calls the
 * cell's FreshUi, which rewrites the amount or, when nothing is left, takes the cell out through
 * RemoveItem.
 */
namespace Vornic;

/// <summary>The materials in store. The junk dealer buys whichever is tapped.</summary>
public sealed class CampMatBag : BaseUi
{
    public Button m_CloseBtn = null!;
    public ListCells<CampMatBag_MatItemUI> m_MatItemUI = null!;
    public Node m_EmptyTip = null!;

    /// <summary>
    /// Mirrors the cells on show, because its count decides whether the empty tip appears.
    /// </summary>
    readonly List<CampMatBag_MatItemUI> m_AllCampRecycleItem = [];

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg) => CreateMatItem();

    void CreateMatItem()
    {
        // The raw amount is tested, so a stock of 0.4 gets a cell too.
        foreach (var row in TemplateHelper.CampRecycleConfig.items.Where(row => GameItemFactory.GetInstance().GetItem(row.id) > 0))
        {
            var cell = m_MatItemUI.Add();
            // Registered before Init, which ends in FreshUi and may therefore call RemoveItem on
            // this cell.
            m_AllCampRecycleItem.Add(cell);
            cell.Init(row, this);
        }
        FreshTipsState();
    }

    public void RemoveItem(CampMatBag_MatItemUI cell)
    {
        m_MatItemUI.CacheInstance(cell);
        m_AllCampRecycleItem.Remove(cell);
        FreshTipsState();
    }

    void FreshTipsState() => m_EmptyTip.Active = m_AllCampRecycleItem.Count == 0;
}

public sealed class CampMatBag_MatItemUI : UIView
{
    public Button m_MatItemBtn = null!;
    public Text m_MatName = null!,
        m_CurCount = null!;
    public Image m_MatIcon = null!;

    CampRecycleItem m_RecycleItem = null!;
    CampMatBag m_Parrent = null!;

    double Owned => GameItemFactory.GetInstance().GetItem(m_RecycleItem.id);

    public CampRecycleItem GetRecycleItem() => m_RecycleItem;

    public void Init(CampRecycleItem row, CampMatBag bag)
    {
        (m_RecycleItem, m_Parrent) = (row, bag);
        m_MatItemBtn.AddClickListener(OpenRecycleUi);
        m_MatIcon.ShowItem(row.id);
        m_MatName.Content = CampItemViews.ItemName(row.id);
        FreshUi();
    }

    public void FreshUi()
    {
        if (Owned > 0)
            m_CurCount.Content = $"{CampRecycling.Whole(Owned):0}";
        else
            m_Parrent.RemoveItem(this);
    }

    void OpenRecycleUi()
    {
        // Asks again, as the stock may have run out since the cell was drawn.
        if (Owned > 0)
            UIManager.Instance.Show(Wndid.CampMatRecycleDetailUi, this);
    }
}
