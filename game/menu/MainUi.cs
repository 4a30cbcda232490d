/*
 * Runs the main menu's page from opening to refresh. InitOnceInfo connects the buttons; Init then
 * registers for events and resets the level, and the event sent by this makes UIFresh fill in
 * stages, medals and rewards. UIFresh keeps the ready stage award and the items to preview in
 * fields, which the buttons' handlers read on a tap. While the window is shown, OnLateUpdate keeps
 * the hero at his marker, and OnDisable stops the camera from drawing the street.
 */
namespace Vornic;

/// <summary>The main menu's middle page: the hero, the next stages, and rewards.</summary>
[AsksForTips(6050, Places = 2)]
public sealed partial class MainUi : BaseUi
{
    /// <summary>
    /// The tip's number is repeated in the attribute above, and ShowChapter fills its two places
    /// with the chapter's number and name. A MainPassType other than NormalLine is treated as the
    /// hard line.
    /// </summary>
    const int ChapterTip = 6050,
        NormalLine = 1;

    // Stages.
    public Button levelshow = null!,
        chapter = null!,
        Btnstart = null!,
        BtnstartHard = null!,
        Btnstartbranch = null!;
    public Image SceneImg = null!,
        passProgress = null!,
        boxIcon = null!,
        link1 = null!,
        link2 = null!;
    public StageMark pass1 = null!,
        pass2 = null!,
        pass3 = null!;
    public Text chapterName = null!,
        BtnstartCost = null!,
        BtnstartHardCost = null!,
        BtnstartbranchCost = null!;
    public Node rewardBox = null!;

    /// <summary>The strip of stages, and what replaces it while a branch stage is due.</summary>
    public Node levelContent = null!,
        BranchLevel = null!;
    public Text branchName = null!;
    public Image levelBg = null!,
        hardLevelBg = null!;
    /// <summary>
    /// StartGame passes on a typed number of plain digits; empty text, -3 or a number too large for
    /// an int become 0. Init hides the field.
    /// </summary>
    public InputField InputFieldCmp = null!;

    // Missions and challenges.
    public Button BtnRandompass = null!,
        DayFightBtn = null!;
    public Node newNumBg = null!;
    public Text newNum = null!,
        ChallengeTimes = null!;

    // Rewards.
    public RewardTeaser LevelDetailAward = null!,
        NextDay = null!;
    public Button OlcoinBtn = null!,
        OlItemBtn = null!;
    public Node Olcoinbg = null!;

    // Buttons that open other windows.
    public Button Config = null!,
        GetMDT = null!,
        SevenDay = null!,
        JournalBtn = null!,
        Cloth = null!,
        DebugBtn = null!;

    /// <summary>Buttons for offers, which this game doesn't have. They stay hidden.</summary>
    public Button FirstCg = null!,
        TimeGift1 = null!,
        TimeGift2 = null!;
    public Node GetMDTLight = null!,
        SevenDayBg = null!,
        JournalNew = null!;

    // Background and hero.
    public Image Bg = null!;
    public Node Bgeffect = null!,
        MainRoleAdapter = null!;
    public MenuHero MainRoleNode = null!;

    /// <summary>
    /// Set only while a stage award is ready. OpenAward then opens the box, and otherwise the
    /// preview.
    /// </summary>
    QuestItemDTO? m_LevelDetailDTO;
    /// <summary>
    /// What the preview window is opened with. m_LDAGunCfg is null while an award is ready. m_NDCfg
    /// is null when no login reward is left, which also hides its button.
    /// </summary>
    ItemItem? m_LDAGunCfg,
        m_NDCfg;
    /// <summary>
    /// Shared by the level-up and the change of skin, so a new effect replaces the one before.
    /// </summary>
    Node? m_LvUpEffect;

    static float m_LvEffectDelay => Vornic.Config.Float(ConfigKey.MAIN_UI_LV_EFFECT_DELAY_SEC);
    static SystemMgr Profile => SystemMgr.Current;
    static PassMgr Passes => Profile.m_PassMgr;
    static UIManager Windows => UIManager.Instance;

    // ---- opening ----

    protected override void InitOnceInfo()
    {
        ShowBackground();
        ShowNews();
        Btnstart.AddClickListener(StartGame);
        BtnstartHard.AddClickListener(StartGame);
        Btnstartbranch.AddClickListener(StartGame);
        // EnterBranchPass runs on the tap and returns the stage to enter. No price key is given.
        BtnRandompass.AddClickListener(() => StageEntry.Enter(Passes.EnterBranchPass(), null, counts: false));
        DayFightBtn.AddClickListener(EnterChallenge);

        Opens(levelshow, Wndid.LevelDetail);
        Opens(chapter, Wndid.LevelDetail);
        Opens(Config, Wndid.GameConfigPanel);
        Opens(GetMDT, Wndid.NoMDTUI);
        Opens(SevenDay, Wndid.SevenDayPanel);
        Opens(Cloth, Wndid.MainClothUI);
        Opens(DebugBtn, Wndid.DebugPanel);
        JournalBtn.AddClickListener(OpenJournal);
        LevelDetailAward.Button.AddClickListener(OpenAward);
        // The field is read on the tap, not here, as UIFresh fills it later.
        NextDay.Button.AddClickListener(() => Windows.Show(Wndid.NextDayWeaponUi, m_NDCfg));
        OlcoinBtn.AddClickListener(() => OpenFallBox(Wndid.GetRewardUI));
        OlItemBtn.AddClickListener(() => OpenFallBox(Wndid.GetRewardUI2));

        // LogoUi_Logic can take a player with 0 here for a new one and start a fight instead of
        // the menu. The first visit to the menu ends that.
        if (Profile.m_MiscMgr.FirstMain == 0)
            Profile.m_MiscMgr.FirstMain = 1;

        static void Opens(Button button, string window) => button.AddClickListener(() => Windows.Show(window));
    }

    public override void Init(object? arg)
    {
        // The handlers have to be registered before ResetLevel below, or its event would be missed
        // and the page would open without being filled in.
        Hear(Events.ExpChanged, ExpChanged);
        Hear(Events.UIFresh, UIFresh);
        Hear(Events.DogeAdTimesChanged, ShowMedalOffer);
        Hear(Events.EnergyChanged, _ => FreshEnterBtn());
        Hear(Events.SkinChange, ChangeSkin);
        Hear(Events.PassTypeChange, InitPassInfo);

        DebugBtn.Node.Active = Cloth.Node.Active = InputFieldCmp.Node.Active = false;
        MainRoleNode.Dress();
        MainRoleNode.Greet();
        Profile.m_AttrMgr.ResetLevel(Profile.m_AttrMgr.GetExp()); // sends ExpChanged, which calls UIFresh
        ShowOtherFights();
        ShowLevelUp();
        ShowFallBox();
        Profile.m_NpcMgr.FreshCampInfo();
        StartCoroutine(Preloader.FromMenu());
    }

    void ShowBackground()
    {
        var stage = Passes.GetPassItem();
        AssetHelper.SetSpriteByName(Bg, stage?.mainUIbg ?? ResPathDef.DEFAULT_MAIN_BG);
        if (stage?.mainUIeffect is { Length: > 0 } effect)
            UiTools.GetEffect(effect, Bgeffect);
    }

    void ShowLevelUp()
    {
        m_LvUpEffect?.Destroy();
        if (!Profile.m_AttrMgr.LvUp)
            return;
        Node.After(
            m_LvEffectDelay,
            Clock.Game,
            () =>
            {
                // Cleared only when the effect starts. If it were cleared before the delay, a
                // level-up whose delay was cut short would be forgotten.
                Profile.m_AttrMgr.LvUp = false;
                m_LvUpEffect = PlayEffect(EffectConstVal.Big_LEVEL_UP);
            }
        );
    }

    void ChangeSkin()
    {
        m_LvUpEffect?.Destroy();
        MainRoleNode.Dress();
        m_LvUpEffect = PlayEffect(EffectConstVal.SKIN_CHANGE);
        m_LvUpEffect?.Destroy(2);
    }

    Node? PlayEffect(string key) => TemplateHelper.EffectData.Get(key) is { } row ? UiTools.GetEffect(row.path, MainRoleAdapter) : null;

    // The 3D street is only drawn while this window is shown. MainRoleAdapter marks the hero's position on the screen.
    protected override void OnLateUpdate()
    {
        if (Camera.Main is not { } camera)
            return;
        // Set in each frame, because OnDisable leaves the mask at 0 and the window can be shown
        // again.
        camera.LayerMask = Layers.Scene;
        MainRoleNode.Node.Position = camera.ScreenToPlane(Widgets.GetPivotOnScreen(MainRoleAdapter));
    }

    protected override void OnDisable()
    {
        // In another scene, such as a fight, the camera has to go on drawing, so the mask is
        // cleared only in the menu's own scene.
        if (Camera.Main is { } camera && General.mg.CurScene is MainScene)
            camera.LayerMask = 0;
    }

    // ---- updating ----

    static void ExpChanged(double exp, int level) => Events.UIFresh.Send();

    /// <summary>Brings everything on the main menu's middle page up to date.</summary>
    public void UIFresh()
    {
        InitPassInfo();
        ShowMedalOffer();
        SevenDayBg.Active = !Profile.m_QuestMgr.HasLoginWeapon && SevenDayUI.IsWaiting; // a weapon's window opens by itself
        ShowStageAward();
        m_NDCfg = Passes.GetNextGun(FilterTypeConstVal.SUM_LOGIN_DAY);
        NextDay.Node.Active = m_NDCfg != null;
        if (m_NDCfg != null)
            NextDay.Show(m_NDCfg, "", m_NDCfg.opencondition);
    }

    // The medals' button calls the player until he has watched today's last advertisement for them.
    void ShowMedalOffer()
    {
        bool calls = Profile.m_MiscMgr.VideoMDTDataGift != 1 && AdOffer.Medals.Left > 0;
        GetMDTLight.Active = GetMDT.Get<Animator>()!.Enabled = calls;
        if (!calls && GetMDT.Node.Find("icon") is { } medal)
            (medal.LocalScale, medal.LocalAngles) = (Vector3.One, default); // it may have been in the middle of a movement
    }

    /// <summary>
    /// award[0] is the item's id and award[1] the amount, as OpenAward uses them.
    /// </summary>
    static ItemItem? Award(QuestItem? quest) => quest == null ? null : TemplateHelper.ItemData.Get((int)quest.award[0]);

    void ShowStageAward()
    {
        m_LevelDetailDTO = Profile.m_QuestMgr.GetLevelDetailQuest();
        bool ready = m_LevelDetailDTO != null;
        // A ready award comes before the next one. With neither, quest and item are null and the
        // teaser is hidden.
        var quest = (m_LevelDetailDTO ?? Profile.m_QuestMgr.GetNextLevelDetailQuest()) is { } record ? TemplateHelper.QuestData.Get(record.id) : null;
        var item = Award(quest);
        m_LDAGunCfg = ready ? null : item;
        LevelDetailAward.Node.Active = item != null;
        // An item can only come from a quest, hence quest! here. The last argument is null for a
        // ready award; otherwise it is the condition still to be met, the weapon's own or the
        // quest's.
        if (item != null)
            LevelDetailAward.Show(
                item,
                quest!.awardIcon,
                ready ? null
                    : Prize.IsWeapon(item) ? item.opencondition
                    : quest.condition
            );
    }

    // ---- rewards ----

    void OpenAward()
    {
        // A ready award whose row is missing also ends up here, and m_LDAGunCfg is null then.
        if (m_LevelDetailDTO == null || TemplateHelper.QuestData.Get(m_LevelDetailDTO.id) is not { } quest)
        {
            Windows.Show(Wndid.NextDayWeaponUi, m_LDAGunCfg);
            return;
        }
        // param3 carries the quest's id along with the item, so the box's award can be traced to
        // its quest.
        var award = new ItemDTO((int)quest.award[0], quest.award[1], BehaviorTypeConstVal.OPT_LEVEL_DETAIL) { param3 = quest.quest_id };
        Windows.GetUICompent<CommonUI>(Wndid.CommonPanel)?.UnLockById(award.itemId, false, false);
        Windows.Show(Wndid.OpenBoxUI, award);
    }

    void ShowFallBox()
    {
        // Below 0 there is no box, 0 shows the first button, and 1 or more the second.
        int kind = Profile.m_MiscMgr.HaveFallBox();
        Olcoinbg.Active = kind >= 0;
        OlcoinBtn.Node.Active = kind == 0;
        OlItemBtn.Node.Active = kind > 0;
    }

    void OpenFallBox(string window)
    {
        Windows.Show(window);
        Profile.m_MiscMgr.FreshOnLineTime();
        // Stays hidden until the next Init asks HaveFallBox again.
        Olcoinbg.Active = false;
    }

    /// <summary>
    /// ShowNews starts the tween on this node and OpenJournal stops it there, so both have to get
    /// the same one.
    /// </summary>
    Node JournalIcon => JournalBtn.Node.Children[0];

    // The journal's icon rocks until the journal is opened.
    void ShowNews()
    {
        JournalNew.Active = Profile.m_MiscMgr.GetIsUpVersion();
        if (JournalNew.Active)
            Tween.PunchRotation(JournalIcon, new(0, 0, 12), 1.6f, swings: 4).Loop();
    }

    void OpenJournal()
    {
        // The loop doesn't end by itself. Finishing it, rather than just stopping, keeps the icon
        // from staying tilted.
        Tween.StopAll(JournalIcon, finish: true);
        JournalNew.Active = false;
        Profile.m_MiscMgr.SaveCurVersion();
        Windows.Show(Wndid.JournalUI);
    }

    // ---- called by other windows ----

    [Kept]
    public void OpenShopUi()
    {
        Windows.Show(Wndid.ShopPanel);
        Windows.CloseUI(Wndid.MainPanel);
    }

    public void ShowDebugBtn() => DebugBtn.Node.Active = true;

    [Kept]
    public void resetDebugBtn() => DebugBtn.Node.Active = false;

    /// <summary>Switches to the camp's page, after a defence of the camp.</summary>
    public void ChangeToCampUi()
    {
        // Keeps taps out while the switch waits .034 seconds, about two frames at 60 a second. The
        // unpaused clock lets the mask go even if the game is paused.
        AddTouchMask();
        Node.After(
            .034f,
            Clock.Unpaused,
            () =>
            {
                RemoveTouchMask();
                Windows.GetUICompent<CommonUI>(Wndid.CommonPanel)?.ChangeToCampUi();
            }
        );
    }
}
