/*
 * Fills the window from the item row passed to Init. A weapon brings its own opening condition,
 * picture and light, while for another reward condition and picture come from the next level
 * quest. The condition then yields the two texts about what is missing. ChangeInfo4SevenDay
 * belongs after Init, since it overwrites the texts and raises the light that Init made.
 */
namespace Vornic;

/// <summary>Shows the next reward and what is still missing for it. Opened with the item's table row.</summary>
[AsksForTips(3083, 3084, 3085, 3086)]
public sealed class NextDayWeapon : BaseUi
{
    const int NextWeaponTip = 3083,
        NextRewardTip = 3084,
        DailyRewardTip = 3085,
        YoursTip = 3086,
        OverSevenDays = 50;

    public Button BtnC = null!,
        Btn2 = null!;
    public Text TitleTxt = null!,
        NextGunName = null!,
        Destxt = null!,
        LeftTxt = null!;
    public Image NextGunDown = null!,
        NextGunIcon = null!,
        NextAwardIcon = null!;
    public Node NextDay = null!;

    ItemItem? m_NextGunCfg;
    /// <summary>
    /// Stays null for a reward that isn't a weapon, and ChangeInfo4SevenDay then has no particles
    /// to raise.
    /// </summary>
    Node? m_Effect;

    protected override void InitOnceInfo()
    {
        BtnC.AddClickListener(TouchClose);
        Btn2.AddClickListener(TouchClose);
    }

    public override void Init(object? arg)
    {
        m_NextGunCfg = arg as ItemItem;
        if (m_NextGunCfg == null)
            return;
        bool weapon = Prize.IsWeapon(m_NextGunCfg);
        var quest = weapon ? null : NextQuest();
        // For a reward that isn't a weapon this is null if there is no next quest or its row isn't
        // found. The two texts at the end are then blank.
        var condition = weapon ? m_NextGunCfg.opencondition : quest?.condition;
        TitleTxt.Content = TemplateHelper.GetTipsInCurLanguage(weapon ? NextWeaponTip : NextRewardTip);
        (NextGunName.Node.Active, NextGunIcon.Node.Active, NextAwardIcon.Node.Active) = (weapon, weapon, !weapon);
        NextGunName.ShowName(m_NextGunCfg);
        NextGunName.SetColor(Prize.NameColor(m_NextGunCfg));
        AssetHelper.SetSpriteByName(NextGunDown, Prize.Stand(m_NextGunCfg));
        AssetHelper.SetSpriteByName(weapon ? NextGunIcon : NextAwardIcon, weapon ? m_NextGunCfg.image_grow : quest?.awardIcon ?? "");
        if (weapon)
            m_Effect = Prize.Light(m_NextGunCfg, NextDay);
        Destxt.Content = condition == null ? "" : FilterFactory.m_Instance.GetMiddleUnfinishTips(condition) ?? "";
        LeftTxt.Content = condition == null ? "" : FilterFactory.m_Instance.GetLeftTips(condition) ?? "";
    }

    static QuestItem? NextQuest() => SystemMgr.Current.m_QuestMgr.GetNextLevelDetailQuest() is { } next ? TemplateHelper.QuestData.Get(next.id) : null;

    /// <summary>Changes the window to announce a login reward, by itself on top of the window with the seven days.</summary>
    public void ChangeInfo4SevenDay()
    {
        IgnoreFirstTouches(); // the player may be about to tap that window
        TitleTxt.Content = TemplateHelper.GetTipsInCurLanguage(DailyRewardTip);
        Destxt.Content = TemplateHelper.GetTipsInCurLanguage(YoursTip);
        LeftTxt.Node.Active = false;
        // Climbs from this window's node to the root, so that canvases on its parents are raised
        // too.
        for (var node = Node; node != null; node = node.Parent)
            if (node.Get<Canvas>() is { } canvas)
                canvas.Order = OverSevenDays;
        // Particles have an order of their own. At 55 they stay above the canvases, which are at
        // 50.
        foreach (var particles in m_Effect?.GetAll<Particles>(includeInactive: true) ?? [])
            particles.Order = OverSevenDays + 5;
    }
}
