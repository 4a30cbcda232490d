/*
 * Shows the squad's level, the price of the next one and a row of all levels, and sells the next
 * level. MiscMgr.RescueLv is the state behind it all: UIFresh derives the whole window from it and
 * from the camp's level, and OnLvUp pays, raises it and calls UIFresh again.
 */
namespace Vornic;

/// <summary>Shows the rescue squad's levels. They are bought one after the other, up to a limit set by the camp's level.</summary>
[AsksForTips(RaiseCampTip, Places = 1)]
public sealed class CampSkillDetail : BaseUi
{
    const int RaiseCampTip = 4963;

    public Button m_Btn1 = null!,
        m_UpBtn = null!;
    public Image m_skillIcon = null!,
        m_RanCmIcon = null!;
    public Text m_lv = null!,
        m_activeTip = null!,
        m_RanCmNum = null!;
    public Node m_lvMsgBox = null!,
        m_maxTip = null!;

    static MiscMgr Misc => SystemMgr.Current.m_MiscMgr;
    /// <summary>
    /// The row of the level already reached, which holds the price of the step to the next. Null if
    /// the table has no such row.
    /// </summary>
    static CampSkillItem? Current => TemplateHelper.CampSkillConfig.Get(Misc.RescueLv);

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(TouchClose);
        m_UpBtn.AddClickListener(OnLvUp);
    }

    public override void Init(object? arg) => UIFresh();

    void UIFresh()
    {
        var levels = TemplateHelper.CampSkillConfig.items;
        int reached = Misc.RescueLv,
            campLevel = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        m_lv.Content = $"{reached}";
        // Matches a price of exactly two numbers, an item id and an amount. Otherwise the icon and
        // the cost stay as they were.
        if (Current is { costNum: [var itemId, var cost] } now)
        {
            AssetHelper.SetSpriteByName(m_skillIcon, now.icon);
            m_RanCmIcon.ShowItem(itemId);
            m_RanCmNum.ShowCost(itemId, cost);
        }
        foreach (var row in levels)
            ShowLevel(row.level, isOpen: row.unLockCampLevel <= campLevel, isReached: row.level <= reached);

        // The table must be sorted by level, since the last row counts as the top, here and in the
        // next line.
        bool isTop = reached >= levels[^1].level;
        // If the camp's level opens rows up to 3, a squad at 3 waits and one at 2 can still buy.
        // With no open row the comparison is with null and gives false.
        bool waitsForCamp = !isTop && reached == levels.LastOrDefault(row => row.unLockCampLevel <= campLevel)?.level;
        m_maxTip.Active = isTop;
        m_activeTip.Node.Active = waitsForCamp;
        m_activeTip.ShowTip(RaiseCampTip, reached + 1);
        m_UpBtn.Node.Active = !isTop && !waitsForCamp;
    }

    void ShowLevel(int level, bool isOpen, bool isReached)
    {
        // The window must hold a node for each row of the table: level 4 needs m_lvMsg4 with
        // m_lvBg4 inside.
        var entry = m_lvMsgBox.Find($"m_lvMsg{level}")!;
        AssetHelper.SetSpriteByName(entry.Find($"m_lvBg{level}")!, isOpen && isReached ? ResPathDef.CAMP_SKILL_BG_HAVE : ResPathDef.CAMP_SKILL_BG_NONE);
        foreach (var part in entry.GetAll<Graphic>())
            part.SetColor(ColorUtil.GetSpecialColor(!isOpen, ColorUtil.m_HalfColor));
    }

    void OnLvUp()
    {
        if (Current is not { costNum: [var itemId, var cost] })
            return;
        // ReduceItem checks and takes the price in one call, so the level rises only once it has
        // been paid.
        if (!GameItemFactory.GetInstance().ReduceItem(new ItemDTO(itemId, cost, BehaviorTypeConstVal.OPT_CAMP_SKILL_LV_UP)))
        {
            CampItemViews.TellNotEnough(itemId);
            return;
        }
        // Raised before UIFresh, which reads it again for the next price and the buttons.
        Misc.RescueLv++;
        UiTools.GetEffect(TemplateHelper.EffectData.Get(EffectConstVal.WEAPON_LEVEL_IP)!.path, m_skillIcon.Node, m_UiInfo.Order + 1).Destroy(3);
        AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
        UIFresh();
        Events.UIFresh.Send();
    }
}
