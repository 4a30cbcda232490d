/*
 * Draws an item that can be raised and carries out the upgrade when its button is clicked. Level
 * and price are read anew at each use, so after a successful LevelUp a call to UIFresh is enough
 * to show the new state.
 */
using static Vornic.Refusal;

namespace Vornic;

[AsksForTips(CannotPayTip, NoFurtherTip, HighestTip, NoneTip)]
public sealed class SupportUI_SupportItemUI : RowCell<ItemItem>
{
    const int CannotPayTip = 1002,
        NoFurtherTip = 1004,
        HighestTip = 3046,
        NoneTip = 16055;

    public Image m_WeaponIcon = null!,
        m_CmIcon = null!;
    public Text m_WeaponNameTxt = null!,
        m_WeaponLvTxt = null!,
        m_Param1Txt = null!,
        m_Param2Txt = null!,
        m_CmNum = null!,
        m_MaskTxt = null!;
    public Button m_UpBtn = null!;
    public Node m_Mask1 = null!;

    int Level => Weapons.GetWeaponLevel(Row.name);

    /// <summary>
    /// Only a cost of exactly two values, item and amount, makes a price. Any other length gives
    /// null, which hides the price and makes LevelUp refuse.
    /// </summary>
    ItemDTO? Price =>
        WeaponMgr.GetGunCost(Row.name, Level) is [var item, var amount]
            ? new((int)item, amount, BehaviorTypeConstVal.OPT_SUPPORT_LEVEL_UP) { paramStr1 = Row.name }
            : null;

    protected override void OnCreate() => m_UpBtn.AddClickListener(OnLevelUp);

    void OnLevelUp()
    {
        if (LevelUp())
            UIFresh();
    }

    public override void UIFresh()
    {
        string none = TemplateHelper.GetTipsInCurLanguage(NoneTip);
        // The two fillers guarantee that both texts have an entry: a single value of 12 gives "12"
        // and the filler, and no values give the filler twice.
        string[] stats = [.. WeaponMgr.GetGunParams(Row.name, Level).Select(value => value.ToString(NumberText.Format)), none, none];
        (m_Param1Txt.Content, m_Param2Txt.Content) = (stats[0], stats[1]);
        m_WeaponIcon.ShowItem(Row.id);
        m_WeaponNameTxt.ShowName(Row);
        m_WeaponNameTxt.SetColor(ArsenalViews.QualityColor(Row.qualevel));
        m_WeaponLvTxt.ShowLevel(Level);
        m_CmNum.Node.Parent!.Active = Price != null;
        if (Price is { } price)
            m_CmNum.ShowPrice(price, m_CmIcon);
        m_Mask1.Active = !Weapons.GetWeaponOpenState(Row);
        if (m_Mask1.Active)
            m_MaskTxt.Content = FilterFactory.m_Instance.GetUnfinishTips(Row.opencondition) ?? "";
    }

    /// <summary>
    /// The checks that cost nothing come first and the payment last, so a refusal leaves the level
    /// and the player's items alone.
    /// </summary>
    bool LevelUp()
    {
        // The number of rows in the gun table is the highest level.
        if (Level >= TemplateHelper.GunDataConfig.items.Count)
            return Refuse(HighestTip);
        if (WeaponMgr.GetGunParams(Row.name, Level + 1).Length == 0 || Price is not { } price)
            return Refuse(NoFurtherTip);
        if (!GameItemFactory.GetInstance().ReduceItem(price))
            return Refuse(CannotPayTip);
        // Reached only once the price has been taken.
        Weapons.SetWeaponLevel(Row.name, Level + 1);
        return true;
    }
}
