/*
 * Compares a skill's value before and after its latest step. Init fills the two rows through Fill,
 * then the title, description and icons, and lets DelayCall switch on the content a moment later.
 * Closing the window sends FreshSkillHP to the listeners.
 */
namespace Vornic;

/// <summary>Shows a skill that is new or has reached a new step. Opened with the skill's row in Skill.csv.</summary>
[AsksForTips(ImprovedTip, NotLearnedTip)]
public sealed class SkillUp_UI : BaseUi
{
    const int ImprovedTip = 4226,
        NotLearnedTip = 4975;

    public Node m_AllNode = null!,
        m_effectPos = null!;
    public Text m_titletxt = null!,
        m_tip = null!,
        m_About = null!,
        m_preName = null!,
        m_preNum = null!,
        m_curName = null!,
        m_curNum = null!;
    public Image m_PreBg = null!,
        m_CurBg = null!,
        m_Icon = null!,
        m_IconBg = null!,
        m_bottomIcon = null!;
    public Button m_CloseBtn = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        IgnoreFirstTouches(); // the player may go on tapping the button that is now behind it
        // Without a skill nothing is filled and DelayCall isn't scheduled.
        if (arg is not SkillItem skill)
            return;
        var (level, step) = (skill.Level(), skill.Step());
        // The earlier value uses the same level with the step before, so the difference shown
        // comes from the step alone. At step 0 there is no earlier step, and the row shows the
        // skill as not learned.
        if (step > 0)
            Fill(m_PreBg, m_preName, m_preNum, skill.Words(level, step - 1), step - 1);
        else
            Fill(m_PreBg, m_preName, m_preNum, skill.Words(0, 0), null);
        Fill(m_CurBg, m_curName, m_curNum, skill.Words(level, step), step);
        m_tip.ShowTip(ImprovedTip);
        m_titletxt.ShowTip(skill.name);
        m_About.ShowTip(skill.max_desc, skill.Words(level, step));
        AssetHelper.SetSpriteByName(m_Icon, skill.iconPositive);
        m_IconBg.ShowSprite(ResPathDef.SKILL_ITEM_POSITIVE_BG, step);
        m_bottomIcon.ShowSprite(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, step);
        UiTools.GetEffect(ArsenalViews.EffectPath(EffectConstVal.QUALITY_BG, step), m_effectPos, 51);
        Node.After(.2f, Clock.Unpaused, DelayCall);
    }

    void DelayCall() => m_AllNode.Active = true;

    /// <param name="step">Null for a skill that isn't learned yet.</param>
    static void Fill(Image mark, Text name, Text number, string value, int? step)
    {
        // The icon files count from 1 while steps count from 0, so step 0 uses icon 1. A null step
        // stays null here. The names and colors below take the step itself.
        int? n = step + 1;
        AssetHelper.SetSpriteByName(mark, step == null ? ResPathDef.QUALITY_ITEM_ICON_NONE : string.Format(ResPathDef.QUALITY_ITEM_ICON, n, n, n, n));
        name.ShowTip(step == null ? NotLearnedTip : GameConstVal.QualityName[step.Value]);
        number.Content = value;
        var color = step == null ? ColorUtil.GetColor(ColorUtil.m_WhiteColor) : ArsenalViews.QualityColor(step.Value);
        name.SetColor(color);
        number.SetColor(color);
    }

    public override void TouchClose()
    {
        // The event goes out after the base class has handled the closing.
        base.TouchClose();
        Events.FreshSkillHP.Send();
    }
}
