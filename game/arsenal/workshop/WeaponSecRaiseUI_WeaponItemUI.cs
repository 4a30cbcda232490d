/*
 * Draws one second weapon twice, as it is and as it will be once raised. UIFresh rebuilds the
 * whole cell from Row and GearRaise.IsRaised, so nothing about the weapon is kept here. The
 * buttons are wired once in OnCreate and read Row only when clicked.
 */
namespace Vornic;

/// <summary>A second weapon in the workshop, before and after it is raised.</summary>
public sealed class WeaponSecRaiseUI_WeaponItemUI : RowCell<ItemItem>
{
    public Image WeaponIcon = null!,
        WeaponIconNext = null!;
    public Node Arraw = null!,
        RaiseIcon = null!;
    public Button DetailBtn = null!,
        UpBtn = null!;
    public Text WeaponNameTxt = null!,
        WeaponLvTxt = null!,
        Param1Txt = null!;
    public SecondStepCosts Cost = null!;
    public CellGlow m_PreEffect = null!,
        m_NextPreEffect = null!;

    protected override void OnCreate()
    {
        UpBtn.AddClickListener(OnOpenUpWpnUI);
        DetailBtn.AddClickListener(() => Node.GetAbove<WeaponSecRaiseUI>()!.ShowDetails(Row));
    }

    /// <summary>
    /// Hands over the cell itself, not its weapon; WeaponSecRaiseSucess_UI likewise takes its
    /// weapon from such a cell and ignores other arguments.
    /// </summary>
    void OnOpenUpWpnUI() => UIManager.Instance.Show(Wndid.ConfirmSecStepUpUI, this);

    public override void UIFresh()
    {
        bool raised = GearRaise.IsRaised(Row);
        WeaponIcon.ShowWeapon(Row, raised: false);
        WeaponIconNext.ShowWeapon(Row, raised: true);
        UpBtn.Node.Active = Arraw.Active = Cost.Node.Active = !raised;
        RaiseIcon.Active = raised;
        WeaponNameTxt.ShowName(Row);
        WeaponNameTxt.SetColor(ArsenalViews.QualityColor(Row.qualevel));
        WeaponLvTxt.ShowLevel(Weapons.GetWeaponShowLevel(Row.name));
        Param1Txt.Content = GearRaise.Attack(Row) ?? "";
        // Cost.Show runs for its result too, which Light receives for the button.
        UpBtn.Light("Purple", Cost.Show(Row));
        string glow = ArsenalViews.EffectPath(EffectConstVal.SUB_EFFECT, Row.qualevel);
        m_PreEffect.Show(glow);
        m_NextPreEffect.Show(glow);
    }
}
