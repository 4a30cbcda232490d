namespace Vornic;

/// <summary>A list with a cell for each row of a table. It has cells only while it is shown.</summary>
public abstract class RowList<TRow> : ArsenalList
{
    public Cells<RowCell<TRow>> m_ItemUI = null!;

    /// <summary>Stands in the place of a list without rows.</summary>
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

/// <summary>Is used again for other rows, so it draws all of itself each time.</summary>
public abstract class RowCell<TRow> : View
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

    /// <summary>Lets the tutorial point at this cell's button, and at no other cell's.</summary>
    protected static void Offer(Button button, string name)
    {
        var target = button.Get<NewbieGuideButton>()!;
        target.Param = name;
        target.Ask();
    }
}
