/*
 * Shows the hero's skills, their detail boxes and the button for a random upgrade. InitOnceInfo
 * builds the arrays and listeners, then Init subscribes to events, clears a broken-off animation
 * and draws. UIFresh redraws all skills and the price unless an animation runs. Buying and its
 * effects share the cells and IsShowing with this code.
 */
namespace Vornic;

/// <summary>The page of the hero's skills: eight in a ring, the hearts in the middle, and a box with details for each.</summary>
[AsksForTips(SkillRaise.LevelTooLowTip, Places = 1)]
public sealed partial class SkillUI : BaseUi
{
    /// <summary>
    /// Matches no box, as locations serve as array indexes and start at 0.
    /// </summary>
    const int NoBox = -1;

    public Button m_BgBtn = null!,
        m_UpBtn = null!;
    public Image m_RanCmIcon = null!;
    public Text m_RanCmNum = null!,
        m_TimesText = null!,
        m_TotalTimes = null!;
    public Node m_UpdateText = null!,
        m_Maxtxt = null!,
        m_TimesNode = null!;

    // Both arrays are indexed by the skill's location.
    SkillUI_item[] cells = [];
    SkillUI_tip[] boxes = [];

    static SkillMgr Skills => SystemMgr.Current.m_SkillMgr;
    static IReadOnlyList<SkillItem> Rows => TemplateHelper.SkillData.items;
    static SkillItem Hearts => TemplateHelper.SkillData.Get(GameConstVal.SExHp)!;

    protected override void InitOnceInfo()
    {
        // Sorting makes index equal location only if locations run from 0 without gaps or repeats.
        // Inactive cells and boxes are included, since leaving one out would shift those after it.
        cells = [.. Node.GetAll<SkillUI_item>(includeInactive: true).OrderBy(cell => cell.Location)];
        boxes = [.. Node.GetAll<SkillUI_tip>(includeInactive: true).OrderBy(box => box.Location)];
        foreach (var row in Rows)
        {
            cells[row.location].Get<Button>()!.AddClickListener(() => OnTipsBtn(row.location));
            boxes[row.location].m_Btn.AddClickListener(() => UpdateOne(row));
        }
        m_BgBtn.AddClickListener(() => OnTipsBtn(NoBox));
        m_UpBtn.AddClickListener(UpdateBtn);
    }

    public override void Init(object? arg)
    {
        Hear(Events.FreshSkillHP, FreshSkillHP);
        Hear(Events.UIFresh, UIFresh);
        Hear(Events.CheckGameGuide, CheckNewbieButton);
        // A broken-off coroutine leaves these set, which would keep the button dead and make
        // UIFresh return. So they are cleared before anything is drawn.
        IsShowing = IsSpinning = false;
        FreshSkillHP(); // shows a heart that is still missing because the animation was interrupted
        UIFresh();
        OnTipsBtn(NoBox);
        CheckNewbieButton();
    }

    void CheckNewbieButton()
    {
        // The button is hidden while the player waits for a level. Init therefore calls this after
        // UIFresh has set its visibility.
        if (m_UpBtn.Node.Active)
            m_UpBtn.Get<NewbieGuideButton>()!.Ask();
    }

    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        UIFresh();
    }

    public void OnTipsBtn(int index)
    {
        // Opening one box closes the others, and NoBox closes all.
        foreach (var box in boxes)
            box.Node.Active = box.Location == index;
    }

    void UIFresh()
    {
        // Keeps the old values visible until the animation gets to them; UpdateSuccess makes up
        // for the skipped refresh.
        if (IsShowing)
            return;
        foreach (var row in Rows)
            SetSkillInfo(row);
        SetConsumeCoin();
    }

    void SetSkillInfo(SkillItem row)
    {
        cells[row.location].Show(row);
        boxes[row.location].Show(row);
    }

    void SetConsumeCoin()
    {
        var price = Skills.GetSkillUpdateItem();
        // With nothing left to buy the price is null, and the button stays with m_Maxtxt instead
        // of a level to wait for. If LEVEL_SKILL_TIMES were 3, a hero of level 7 below the last
        // level could have 6 upgrades before waiting, and NextRation would then name level 9.
        bool waits = price != null && SkillRaise.IsRationed;
        (m_UpBtn.Node.Active, m_TimesNode.Active) = (!waits, waits);
        m_TimesText.ShowTip(SkillRaise.LevelTooLowTip, SkillRaise.NextRation);
        m_TotalTimes.Content = $"{Skills.GetTimes()}";
        m_RanCmIcon.Node.Active = m_RanCmNum.Node.Active = m_UpdateText.Active = price != null;
        m_Maxtxt.Active = price == null;
        // A missing price counts as not payable.
        m_UpBtn.Light("Green", price?.IsPayable() ?? false);
        if (price != null)
            m_RanCmNum.ShowPrice(price, m_RanCmIcon, Config.Text(ConfigKey.YELLOW_COLOR));
    }

    /// <summary>Adds the hearts that the player has earned by the number of upgrades.</summary>
    void FreshSkillHP()
    {
        // The effects play only if ResetHpLevel returns true, so Init and FollowUp can call this
        // without knowing whether a heart is due.
        if (Skills.ResetHpLevel(Hearts.Level()))
            HpLevelUpUI();
    }

    void HpLevelUpUI()
    {
        // Drawn directly, because UIFresh may be blocked by an animation at this moment.
        SetSkillInfo(Hearts);
        cells[Hearts.location].Burst(EffectConfig.UI_Skill_1);
        cells[Hearts.location].SetUpTip("1", ColorUtil.GetColor(ColorUtil.m_DeaultColor));
        AudioManager.Instance.PlayOneShot(AudioConfig.SkillHeart);
    }
}
