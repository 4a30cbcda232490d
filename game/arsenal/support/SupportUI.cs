/*
 * Lists the items of one kind, carriers or specials, together with the player's gold and diamonds.
 * Both tab buttons lead to ShowScrollItem, which sets the kind of the list and has it show its
 * rows.
 */
namespace Vornic;

/// <summary>Vehicles and special weapons. They are raised for the prices in Guns_data.csv. No button opens this window.</summary>
public sealed class SupportUI : BaseUi
{
    public Button m_ExitBtn = null!,
        m_MainTxtBtn = null!,
        m_SubTxtBtn = null!;
    public Text m_CoinTxt = null!,
        m_MoneyTxt = null!;
    public Node m_MainWp = null!,
        m_SubWp = null!;
    public SupportNode m_List = null!;

    protected override void InitOnceInfo()
    {
        m_ExitBtn.AddClickListener(TouchClose);
        m_MainTxtBtn.AddClickListener(OnMain);
        m_SubTxtBtn.AddClickListener(OnSub);
    }

    public override void Init(object? arg)
    {
        Hear(Events.GoldChanged, GoldChanged);
        Hear(Events.DiamondChanged, DiamondChanged);
        // The events only report changes, so the amounts owned at opening are written by calling
        // the same handlers directly.
        GoldChanged(StepPrice.Owned(SpecialItemIdConstVal.GOLD));
        DiamondChanged(StepPrice.Owned(SpecialItemIdConstVal.DIAMOND));
        OnMain();
    }

    void OnMain() => ShowScrollItem(ItemTypeConstVal.CARRIER);

    void OnSub() => ShowScrollItem(ItemTypeConstVal.SPECIAL);

    void GoldChanged(double value) => m_CoinTxt.Content = UiTools.FormateMoneyUP(value);

    void DiamondChanged(double value) => m_MoneyTxt.Content = UiTools.FormateMoneyUP(value);

    public void ShowScrollItem(int itemType)
    {
        // Choosing the kind that is already set leaves the list and the marks as they are.
        if (m_List.Kind == itemType)
            return;
        (m_MainWp.Active, m_SubWp.Active) = (itemType == ItemTypeConstVal.CARRIER, itemType == ItemTypeConstVal.SPECIAL);
        // The kind has to be set before ShowItems, or the list would be built for the former one.
        m_List.Kind = itemType;
        m_List.ShowItems();
    }
}

/// <summary>
/// The filter asks for level 1 whatever level the item has, so raising an item can't remove it from
/// the list.
/// </summary>
public sealed class SupportNode : RowList<ItemItem>
{
    // Items without columns in the table can't be shown.
    protected override IEnumerable<ItemItem> Rows() => AllOfKind.Where(row => WeaponMgr.GetGunParams(row.name, 1).Length > 0);
}
