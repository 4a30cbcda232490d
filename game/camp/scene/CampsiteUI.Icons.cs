/*
 * Connects the floating buttons to their windows and decides which of them can be seen.
 * BindButtons ties clicks and scene positions together; the Fresh methods then show icons
 * according to the finished steps of the introduction, or at once when forced. The billboard works
 * from two stored values: CountAds renews m_HasAdsLeft, and FreshBillboardText turns it into a
 * countdown kept in m_AdSeconds. The car's button leaves the camp for a fight.
 */
namespace Vornic;

// The buttons that float over the scene.
[AsksForTips(NoMoreAdsTip, AdFailedTip)]
public sealed partial class CampsiteUI
{
    const int NoMoreAdsTip = 1007,
        AdFailedTip = 3040;

    public Node m_ExcavatorIcon = null!,
        m_DrstrangeIcon = null!,
        m_RecycleIcon = null!,
        m_OldWamonIcon = null!;
    public Node m_AdIcon = null!,
        m_BadgeIcon = null!,
        m_RepairBuildIcon = null!;
    public Button m_ExcavatorIconBtn = null!,
        m_DrstrangeIconBtn = null!,
        m_RecycleIconBtn = null!,
        m_OldWamonIconBtn = null!;
    public Button m_AdIconBtn = null!,
        m_BadgeIconBtn = null!,
        m_RepairBuildIconBtn = null!,
        m_BtnRandompass = null!;
    public Text m_AdCountDown = null!,
        m_newNum = null!;

    /// <summary>
    /// The answer from the last CountAds. It has to be called again after anything that uses up an
    /// advertisement, or the countdown works with an old answer.
    /// </summary>
    bool m_HasAdsLeft;

    /// <summary>The seconds on the billboard's countdown, or 0 when it is hidden.</summary>
    int m_AdSeconds = -1;

    /// <summary>
    /// The anchors are looked up in the scene, so its nodes must exist before this is called.
    /// </summary>
    void BindButtons()
    {
        m_NameBg.AddClickListener(OpenDetail);
        m_ResourceBtn.AddClickListener(OpenResourceDetail);
        m_team.AddClickListener(OpenTeam);
        m_Buff.AddClickListener(OpenCampBuff);
        m_OldWamonIconBtn.AddClickListener(OpenCampTaskDetails);
        m_DrstrangeIconBtn.AddClickListener(OpenWeaponRaiseUi);
        m_ExcavatorIconBtn.AddClickListener(OpenSecWeaponRaiseUi);
        m_RecycleIconBtn.AddClickListener(OpenMatBg);
        m_BadgeIconBtn.AddClickListener(OpenBadge);
        m_RepairBuildIconBtn.AddClickListener(OpenReapairBuild);
        m_AdIconBtn.AddClickListener(RespondBillboardClick);
        m_BtnRandompass.AddClickListener(OnClickEnterBranchPass);

        Follow(m_ExcavatorIcon, InScene(Site + "SecondWpnUpNode"));
        Follow(m_BadgeIcon, InScene(Site + "BadgeNode"));
        Follow(m_AdIcon, InScene("FightNode/AdNode"));
        Follow(m_BtnRandompass.Node, InScene("buildNode/CarNode"));

        // These icons move to their survivors once those are created; until then they stand at the spawn points.
        Follow(m_OldWamonIcon, InScene(BornNodes + "OldWomanBornNode"));
        Follow(m_DrstrangeIcon, InScene(BornNodes + "DrStrangeBornNode"));
        Follow(m_RecycleIcon, InScene(BornNodes + "RecycleBornNode"));
        Follow(m_RepairBuildIcon, InScene(BornNodes + "WorkerBornNode"));
    }

    static void OpenDetail() => UIManager.Instance.Show(Wndid.CampDetailUI);

    static void OpenResourceDetail() => UIManager.Instance.Show(Wndid.CampResourcesDetailUI);

    static void OpenTeam() => UIManager.Instance.Show(Wndid.CampSkillDetail);

    static void OpenCampBuff() => UIManager.Instance.Show(Wndid.CampBUFF);

    static void OpenCampTaskDetails() => UIManager.Instance.Show(Wndid.CampTaskDetails);

    static void OpenWeaponRaiseUi() => UIManager.Instance.Show(Wndid.WeaponRaiseUI);

    static void OpenSecWeaponRaiseUi() => UIManager.Instance.Show(Wndid.WeaponSecRaiseUI);

    static void OpenMatBg() => UIManager.Instance.Show(Wndid.CampMatBag);

    /// <summary>Plays the effect of a newly unlocked icon.</summary>
    static void Sparkle(Node widget, string effect = EffectConfig.Ui_anniuchuxian_1) => UiTools.GetEffect(effect, widget).Destroy(afterSeconds: 1);

    // ---- icons that the introduction unlocks ----

    public void FreshRecycleAndResState(bool forceShow)
    {
        // forceShow shows the icons without asking for the step and also plays the effect; an
        // ordinary refresh shows them silently.
        bool shown = forceShow || Steps.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep);
        m_RecycleIcon.Active = m_ResourceNode.Active = m_ResState.Active = m_ResourceBtn.Node.Active = shown;
        if (forceShow)
            Sparkle(m_RecycleIconBtn.Node);
    }

    public void FreshTaskIconState(bool forceShow)
    {
        // One step unlocks all three together, so they share one condition.
        m_OldWamonIcon.Active = m_DrstrangeIcon.Active = m_Buff.Node.Active = forceShow || Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep);
        if (!forceShow)
            return;
        Sparkle(m_OldWamonIconBtn.Node);
        Sparkle(m_DrstrangeIconBtn.Node);
        Sparkle(m_Buff.Node);
    }

    /// <summary>
    /// Shows the icon that FreshBuild leaves hidden when the shelter has just been built.
    /// </summary>
    public void FreshBadgeByGuid()
    {
        m_BadgeIcon.Active = true;
        Sparkle(m_BadgeIconBtn.Node);
    }

    static void OpenBadge()
    {
        if (Steps.GetStepFinished(CampNpcBehaviorMgr.ShelterStep))
            UIManager.Instance.Show(Wndid.CampBadgeUI);
    }

    void OpenReapairBuild()
    {
        // The click is ignored before this step of the introduction, and also when the shelter is
        // whole and there is nothing to repair.
        if (!Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) || ShelterIsWhole)
            return;
        // The window gets the worker's own node, or his spawn point as long as he hasn't been
        // created.
        UIManager.Instance.Show(Wndid.CampRepairBuildUI, m_Worker01Behaviro?.GetTaskUINode() ?? InScene(BornNodes + "WorkerBornNode"));
    }

    // ---- the billboard ----

    void CountAds()
    {
        m_HasAdsLeft = Drops.HasAdDropResTimes();
        FreshBillboardText();
    }

    void FreshBillboardText()
    {
        // Zero hides the countdown, both when no advertisement is left and when one is ready.
        // During the pause the elapsed milliseconds become whole seconds: with a pause of 60
        // seconds, 12,700 ms gone would give 60 − 12 = 48. The minimum of 1 keeps a running pause
        // from looking like zero.
        int seconds =
            !m_HasAdsLeft || Drops.GetHasDropResAd()
                ? 0
                : Math.Max(1, CampResDropMgr.AdPauseSeconds - (int)(Drops.GetAdResDropDtTime() / DateTimeUtil.m_Sec_Mills));
        // The widgets are touched only when the second changes. The initial −1 matches no result,
        // so the first call always writes.
        if (seconds == m_AdSeconds)
            return;
        m_AdSeconds = seconds;
        m_AdCountDown.Content = seconds == 0 ? "" : EZMath.FormateTimeMMSS(seconds);
        // The button also stays clickable when no advertisement is left, so that a click can
        // explain this with a tip.
        m_AdIconBtn.IsClickable = seconds == 0;
    }

    static void RespondBillboardClick()
    {
        // A click asks the manager afresh instead of using m_HasAdsLeft. If the pause is still
        // running, neither branch applies and nothing happens.
        if (!Drops.HasAdDropResTimes())
            Events.ShowGameTipsByID.Send(NoMoreAdsTip);
        else if (Drops.GetHasDropResAd())
            UIManager.Instance.Show(Wndid.ConfirmLookAdUI);
    }

    /// <summary>Shows the drops that an advertisement has brought. They are already booked.</summary>
    public void CompleteAds(bool ended)
    {
        if (!ended)
        {
            Events.ShowGameTipsByID.Send(AdFailedTip);
            return;
        }
        // Counted again first, since the advertisement just watched may have been the last one.
        CountAds();
        m_NpcBhvrReward.FreshCampDropRes(true);
        Events.CampRedTips.Send();
    }

    // ---- the car ----

    void FreshBranchButton()
    {
        var stages = SystemMgr.Current.m_PassMgr;
        // Two separate figures: this one decides whether the button shows, the next one is the
        // number written on it.
        m_BtnRandompass.Node.Active = stages.FreshAndGetBranchPassCountByCamp() > 0;
        m_newNum.Content = $"{stages.GetLeftEnterCarPassCount()}";
    }

    static void OnClickEnterBranchPass()
    {
        // Zero or less means that no stage was entered: the windows stay open and the camp
        // remains.
        int stage = SystemMgr.Current.m_PassMgr.EnterBranchPass();
        if (stage <= 0)
            return;
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
    }
}
