/*
 * Fills the detail box of one skill from its level, step and price, and keeps none of these, so
 * the box changes only when Show is called again. The base class writes the texts and sets up the
 * upgrade button. The subclasses call it first and then add their own parts: the step's icon and
 * level limit, or the hearts and their progress.
 */
namespace Vornic;

/// <summary>The box with a skill's details: its value now and at the next level, and the button that buys an upgrade.</summary>
[AsksForTips(UpgradeTip, StepUpTip)]
public abstract class SkillUI_tip : UIView
{
    const int UpgradeTip = 4116,
        StepUpTip = 4230;

    public int Location;
    public Text m_title = null!,
        m_tip_text = null!,
        m_tipMax = null!,
        m_dotxt = null!,
        m_CmNum = null!;
    public Button m_Btn = null!;
    public Image m_CmIcon = null!;
    public Node m_unlocktxt = null!;

    protected static int Times => SystemMgr.Current.m_SkillMgr.GetTimes();

    /// <summary>The number of upgrades required for the next heart.</summary>
    protected static int HpGoal(int level) => SkillRaise.HpThresholds[Math.Min(level, SkillRaise.HpThresholds.Length - 1)] + 1;

    /// <summary>
    /// The cast keeps the division from being a whole-number one. With a threshold of 9 the goal is
    /// 10, so 4 upgrades fill 0.4 of the bar. HpGoal stays on the last threshold for higher levels,
    /// and the cap stops the bar at 1.
    /// </summary>
    public static float HpProgress(int level) => Math.Min(1, (float)Times / HpGoal(level));

    public virtual void Show(SkillItem skill)
    {
        m_title.ShowTip(skill.name);
        Describe(skill);
        // A null price means that nothing is left to buy: the box then shows the highest-level
        // text, hides the button and skips the price below.
        var price = SkillRaise.Price(skill);
        m_tipMax.Node.Active = price == null;
        m_tipMax.ShowTip(SkillRaise.HighestTip);
        m_Btn.Node.Active = price != null && SystemMgr.Current.m_PassMgr.GetPassSerial() >= Config.Int(ConfigKey.SKILL_DIAMOND_BTN_OPEN_PASS);
        (m_dotxt.Node.Active, m_unlocktxt.Active) = (skill.Level() > 0, skill.Level() == 0);
        m_dotxt.ShowTip(skill.IsStepDue() ? StepUpTip : UpgradeTip);
        if (price == null)
            return;
        m_CmNum.ShowPrice(price, m_CmIcon);
        m_Btn.Light(skill.IsStepDue() ? "Purple" : "Green", price.IsPayable());
    }

    void Describe(SkillItem skill)
    {
        var (level, step) = (skill.Level(), skill.Step());
        if (!skill.HasNextLevel())
        {
            m_tip_text.ShowTip(skill.max_desc, skill.Words(level, step));
            return;
        }
        // An upgrade that is due for a step changes the step and keeps the level. At level 5 the
        // next value is that of level 5 with the step of level 6; without a due step it is level 6
        // itself.
        string next = skill.Words(skill.IsStepDue() ? level : level + 1, SkillMgr.CalStep(skill, level + 1));
        if (level == 0)
            m_tip_text.ShowTip(skill.desc_nolearn, next);
        else
            m_tip_text.ShowTip(skill.desc, skill.Words(level, step), next);
    }
}

/// <summary>The box of a skill with steps.</summary>
public sealed class SkillUI_stepTip : SkillUI_tip
{
    public Image icon = null!,
        m_icon = null!;
    public Node m_iconLock = null!,
        lvBox = null!;
    public Text m_lvNum = null!,
        m_lvMax = null!;

    public override void Show(SkillItem skill)
    {
        base.Show(skill);
        icon.ShowSprite(ResPathDef.SKILL_ITEM_POSITIVE_BG, skill.Step());
        AssetHelper.SetSpriteByName(m_icon, skill.iconPositive);
        m_icon.Node.Active = lvBox.Active = skill.Level() > 0;
        m_iconLock.Active = skill.Level() == 0;
        m_lvNum.Content = $"{skill.Level()}";
        // The limit belongs to the current step, whose number is the index of the row.
        m_lvMax.Content = $"/{TemplateHelper.SkillStepUpConfig.items[skill.Step()].maxLevel}";
    }
}

/// <summary>The box of the hearts: the ones that the hero has, the ones still to earn, and the progress towards the next.</summary>
public sealed class SkillUI_hpTip : SkillUI_tip
{
    public Node progress_bg = null!,
        bloodIcons = null!;
    public Image m_Progress = null!;
    public Text m_CurText = null!,
        m_MaxText = null!;

    public override void Show(SkillItem skill)
    {
        base.Show(skill);
        progress_bg.Active = skill.HasNextLevel();
        FreshHpTipUI(skill);
    }

    void FreshHpTipUI(SkillItem skill)
    {
        int level = skill.Level();
        m_Progress.FillAmount = HpProgress(level);
        m_CurText.Content = $"{Times}";
        m_MaxText.Content = $"/ {HpGoal(level)}";
        foreach (var heart in bloodIcons.Children)
        {
            // With init 3 and five thresholds, eight hearts are shown. At level 2 the hearts with
            // index 0 to 4 are earned, and those from 5 on count as still to earn.
            heart.Active = heart.Index < skill.init + SkillRaise.HpThresholds.Length;
            heart.Get<Image>()!.SetColor(ColorUtil.GetSpecialColor(heart.Index >= skill.init + level, ColorUtil.m_GreyColor));
        }
    }
}
