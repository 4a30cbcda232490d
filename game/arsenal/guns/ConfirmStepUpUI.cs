/*
 * Asks for a confirmation but doesn't pay or raise anything itself. The opener supplies three
 * things: the StepPrice as argument of Init, the gun through SetUiInfo and the work through
 * SetConfirmAction. Both buttons close the window; the second runs the action first.
 */
namespace Vornic;

/// <summary>The confirmation before a gun is raised a step. Shows the changes and the price.</summary>
public sealed class ConfirmStepUpUI : BaseUi
{
    public Button m_Btn1 = null!,
        m_Btn2 = null!;
    public Text m_GunName = null!;
    public Image m_toGun = null!,
        m_Stand = null!;
    public Node m_costTip = null!;
    public StepLines m_Lines = null!;
    public StepCosts m_CostNode = null!;

    Action? m_CofirmAction;

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_Btn2.AddClickListener(OnConfirm);
    }

    public override void Init(object? arg)
    {
        // Without a StepPrice the costs and the confirm button keep their previous look.
        if (arg is not StepPrice price)
            return;
        m_CostNode.Show(price, full: true);
        m_costTip.Active = price.StandIn > 0;
        m_Btn2.Light("Purple", price.IsPayable);
    }

    public void SetUiInfo(int qualityLevel, ItemItem itemCfg)
    {
        m_GunName.Content = TemplateHelper.GetTipsInCurLanguage(itemCfg.sourceLanguage);
        AssetHelper.SetSpriteByName(m_toGun, WeaponUI_WeaponItemUI.Picture(itemCfg));
        // The pictures count from 1 and the quality from 0, so quality 0 uses picture 1. The
        // effect below takes the unshifted number and is left out for 0.
        AssetHelper.SetSpriteByName(m_Stand, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, qualityLevel + 1));
        m_Lines.Show(itemCfg, qualityLevel);
        if (qualityLevel >= 1)
            UiTools.GetEffect(ArsenalViews.EffectPath(EffectConstVal.QUALITY, qualityLevel), m_toGun.Node, 53);
    }

    public void SetConfirmAction(Action action) => m_CofirmAction = action;

    public void OnConfirm()
    {
        // If no action was set, confirming only closes the window.
        m_CofirmAction?.Invoke();
        TouchClose();
    }
}
