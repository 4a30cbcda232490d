namespace Vornic;

/// <summary>
/// The display over a fight. It has no state of the fight, but follows its events. <see cref="FightAttrUiMgr"/> shows the health bars above monsters.
/// The display also sends an event for each second of the fight.
/// </summary>
public sealed partial class FightUI : BaseUi
{
    const float RevealSeconds = .3f;
    const int ShortAbsence = 1000;

    public Node DynamicNode = null!,
        StaticNode = null!,
        BossHpNode = null!,
        CryStalNode = null!,
        PetNameNode = null!,
        CrystalModeHpNode = null!,
        CrystalTotalHpNode = null!;

    /// <summary>The parent of the progress bars of rescues.</summary>
    public Node m_NpcProgress = null!;
    public ListCells<FightUI_HeartItem> HeartItem = null!;
    public ListCells<FightUI_Itemtime> Itemtime = null!;
    public Text cointxt = null!,
        wavetxt = null!,
        countdownname = null!,
        countdowntime = null!;
    public Image content = null!,
        BossHpContent = null!,
        PowerBg = null!,
        Itemicon = null!,
        danger = null!;
    public Node progress_bg = null!,
        ChallengeBoss_Progress_bg = null!,
        GunPowerProgress = null!,
        task = null!,
        countdown = null!;

    /// <summary>The number of weapon chips found. Hidden until the first one.</summary>
    public Node chips = null!;
    public Image ChipIcon = null!;
    public Text ChipCount = null!;

    /// <summary>Which stage of the daily challenge this is.</summary>
    public Node m_ChallengeStage = null!;
    public Text m_ChallengeStep = null!;
    public Button pause = null!;

    /// <summary>The button of the shop in the fight.</summary>
    public Node m_gameShop = null!;

    readonly List<FightUI_HeartItem> m_Hearts = [];
    readonly Dictionary<string, FightUI_Itemtime> m_ItimeItems = [];
    FightAttrUiMgr? m_AttrUiMgr;
    float m_CurTime;
    int m_PreTime = -1;
    bool m_ResumeFromeAd,
        m_ShouldOpenPauseUi;
    double gold,
        shownGold;

    /// <summary>When the player left the game's window, or 0 while he is there.</summary>
    double m_EnterBackTime;

    protected override void InitOnceInfo()
    {
        pause.AddClickListener(OnPause);
        m_gameShop.Get<Button>()!.AddClickListener(OpenShopUi);
    }

    static void OnPause() => FightResultManager.instance.ShowPausePanel();

    static void OpenShopUi() => UIManager.Instance.Show(Wndid.ShopGamingUI);

    public override void Init(object? arg)
    {
        m_AttrUiMgr = new(this);
        cointxt.Content = "0";
        UIManager.Instance.Show(Wndid.FightPlotUI);
        RegisterListeners();
        m_gameShop.Active = ShopSkills.IsOpen;
        DelayVisible();
        StartCoroutine(Preloader.FromFight(General.mg.CurScene.GetPassData()!));
    }

    void RegisterListeners()
    {
        Hear(Events.MainRoleHpChange, MainRoleHpChange);
        Hear(Events.FightGainGold, GoldChanged);
        Hear(Events.WpnChipCountChanged, ShowChips);
        Hear(Events.AddFightUICountItem, AddTimeItem);
        Hear(Events.UpdatePlayerEnergy, UpdatePlayerEnergy);
        Hear(Events.FreshGunPower, FreshGunPower);
        Hear(Events.FocusGameObject, FocusGameObject);
        HearObjectives();
    }

    public override void Release()
    {
        m_AttrUiMgr?.Destroy();
        base.Release();
    }

    // Shows the display a moment later, when the stage is set up and all its events have arrived.
    void DelayVisible()
    {
        DynamicNode.Active = StaticNode.Active = false;
        Node.After(
            RevealSeconds,
            Clock.Unpaused,
            () =>
            {
                DynamicNode.Active = StaticNode.Active = true;
                FitTaskIcons();
                if (!Host.HasFocus && m_EnterBackTime == 0)
                    OnFocus(false); // the player had left before the stage was loaded
            }
        );
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if ((int)m_CurTime > m_PreTime)
            Events.TimeCoolDown.Send(m_PreTime = (int)m_CurTime);
        CountGold();
        if (!m_ShouldOpenPauseUi)
            return;
        m_ShouldOpenPauseUi = false;
        if (UIManager.Instance.CheckPanelExit(Wndid.FightPausePanel))
            return;
        OnPause();
        IgnoreFirstTouches();
    }

    // ---- leaving the game's window and coming back ----

    /// <summary>Called before an advertisement, so that returning from it doesn't open the pause window.</summary>
    public void PauseFromAd() => m_ResumeFromeAd = true;

    public void ResumeFromAd() => m_ResumeFromeAd = false;

    protected override void OnFocus(bool gained)
    {
        if (!gained)
        {
            m_EnterBackTime = DateTimeUtil.Now;
            General.mg.CurScene.Pause(this); // the game goes on running in the background, but the fight must not
            return;
        }
        General.mg.CurScene.Resume(this);
        double away = Math.Abs(DateTimeUtil.Now - m_EnterBackTime); // the clock may have been set back
        m_ShouldOpenPauseUi |= m_EnterBackTime > 0 && away > ShortAbsence && !m_ResumeFromeAd && BaseScene.TimeScale > 0;
        (m_ResumeFromeAd, m_EnterBackTime) = (false, 0);
    }

    // ---- hearts and gold ----

    void MainRoleHpChange(float current, float max)
    {
        while (m_Hearts.Count < (int)max)
        {
            var heart = HeartItem.GetInstance();
            heart.Node.Active = true;
            m_Hearts.Add(heart);
        }
        // Hearts are lost from right to left; the first one created is the last in the row.
        for (int i = 0; i < m_Hearts.Count; i++)
            m_Hearts[i].Show(current >= m_Hearts.Count - i);
        danger.Node.Active = current is > 0 and <= 1 && max > 1;
    }

    void GoldChanged(double gained) => gold = gained;

    // The displayed number approaches the real one step by step.
    void CountGold()
    {
        if (shownGold == gold)
            return;
        shownGold = gold - shownGold < 1 ? gold : Math.Min(gold, shownGold + Math.Max(1, (gold - shownGold) * Time.Delta * 8));
        cointxt.Content = UiTools.FormateMoneyUP(shownGold);
    }

    void ShowChips()
    {
        chips.Active = true;
        ChipCount.Content = $"{General.mg.CurScene.GetMainPlayerComp()?.m_PlayerData.GetDropResCount(GameConstVal.WWeaponChip)}";
    }

    /// <summary>The icon to which weapon chips fly.</summary>
    [Kept]
    public WidgetArea GetChipIconRectTsf() => ChipIcon.Node.Area!;

    // ---- temporary effects ----

    void AddTimeItem(string key, string itemName, float seconds)
    {
        var row = TemplateHelper.GetItemDataByName(itemName);
        if (m_ItimeItems.TryGetValue(key, out var bar))
        {
            bar.ResetTime(seconds, row);
            return;
        }
        if (seconds <= 0 || string.IsNullOrEmpty(row?.image_time))
            return;
        bar = Itemtime.GetInstance();
        bar.Node.Active = true;
        m_ItimeItems[key] = bar;
        bar.Init(seconds, key, this, row);
    }

    internal void RemoveCountItem(string key)
    {
        if (m_ItimeItems.Remove(key, out var bar))
            bar.Node.Destroy();
    }

    void UpdatePlayerEnergy(string key, string itemName, float part)
    {
        if (m_ItimeItems.TryGetValue(key, out var bar))
            bar.Timepro.FillAmount = part;
    }

    /// <summary>Shows the charge of the second weapon, or hides it if the charge is below 0. The icon is updated when the charge is 0.</summary>
    void FreshGunPower(float charge, ItemItem? gun)
    {
        GunPowerProgress.Active = charge >= 0;
        if (charge < 0)
            return;
        if (charge == 0 && gun != null)
            AssetHelper.SetSpriteByName(Itemicon, PictureOf(gun));
        PowerBg.FillAmount = charge;
    }

    /// <summary>The picture of the second weapon.</summary>
    public static string PictureOf(ItemItem gun)
    {
        bool raised = SystemMgr.Current.m_WeaponMgr.GetFightSecondWeaponStep(gun.name) > 0;
        return FightUI_Itemtime.PictureOf(gun) + (raised ? "_s" : "");
    }

    void FocusGameObject(Node target, bool set, int radius)
    {
        if (General.mg.CurScene.GetCameraObj()?.GetBelow<DarkEffect>(includeInactive: true) is not { Enabled: true } dark)
            return;
        if (set)
            dark.AddFocus(target, radius);
        else
            dark.LostFocus(target);
    }
}
