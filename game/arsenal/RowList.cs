namespace Vornic;

/// <summary>A list with a cell for each row of a table. The cells only exist while the list is shown.</summary>
public abstract class RowList<TRow> : ArsenalList
{
    public ListCells<RowCell<TRow>> m_ItemUI = null!;

    /// <summary>The widget that is shown if the list is empty.</summary>
    [Optional]
    public Node? m_Empty;

    readonly List<RowCell<TRow>> m_ShowItemList = [];

    protected abstract IEnumerable<TRow> Rows();

    public override void ShowItems()
    {
        base.ShowItems();
        ClearShowList();
        foreach (var row in Rows().ToArray())
        {
            var cell = m_ItemUI.Add();
            cell.Init(row);
            m_ShowItemList.Add(cell);
        }
        m_Empty?.Active = m_ShowItemList.Count == 0;
    }

    public override void DisableItems()
    {
        ClearShowList();
        base.DisableItems();
    }

    void ClearShowList()
    {
        foreach (var cell in m_ShowItemList)
            m_ItemUI.CacheInstance(cell);
        m_ShowItemList.Clear();
    }

    public override void UIFresh()
    {
        foreach (var cell in m_ShowItemList)
            cell.UIFresh();
    }
}

/// <summary>A cell of the list. Cells are used again for other rows, so <see cref="UIFresh"/> has to set everything.</summary>
public abstract class RowCell<TRow> : UIView
{
    TRow row = default!;

    public TRow Row => row;
    protected static WeaponMgr Weapons => SystemMgr.Current.m_WeaponMgr;

    public virtual void Init(TRow shown)
    {
        row = shown;
        UIFresh();
    }

    public abstract void UIFresh();

    /// <summary>Reports this cell's button to the tutorial, which can then point at it.</summary>
    protected static void Offer(Button button, string name)
    {
        var target = button.Get<NewbieGuideButton>()!;
        target.Param = name;
        target.Ask();
    }
}
