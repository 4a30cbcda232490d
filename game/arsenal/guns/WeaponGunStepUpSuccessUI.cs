/*
 * Shows a gun at the step it has just reached, with a comparison to the step before in m_Lines; if
 * the name is missing or unknown, nothing is filled in.
 */
namespace Vornic;

/// <summary>Shows a gun after it was raised a step. Opened with the gun's name.</summary>
public sealed class WeaponGunStepUpSuccessUI : BaseUi
{
    public Image m_bgBottom = null!,
        m_MatIcon = null!;
    public Node m_EffectPos = null!;
    public Text m_MatName = null!;
    public StepLines m_Lines = null!;
    public Button m_CloseBtn = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        if (arg is not string name || TemplateHelper.GetItemDataByName(name) is not { } gun)
            return;
        int step = GunRaise.Step(gun);
        AssetHelper.SetSpriteByName(m_bgBottom, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, step));
        AssetHelper.SetSpriteByName(m_MatIcon, WeaponUI_WeaponItemUI.Picture(gun));
        m_MatName.Content = TemplateHelper.GetTipsInCurLanguage(gun.sourceLanguage);
        // The gun already has its new step, so the comparison starts one below: at step 3 it shows
        // 2 and 3. At step 0 the limit prevents an index of -1, and 0 and 1 are shown.
        m_Lines.Show(gun, Math.Max(0, step - 1));
        UiTools.GetEffect(ArsenalViews.EffectPath(EffectConstVal.QUALITY, step), m_EffectPos, 53).LocalScale = new(1.5f);
        Tween.PunchScale(m_MatIcon.Node, .2f, .5f).Delay(.15f);
    }
}
