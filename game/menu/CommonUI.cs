namespace Vornic;

/// <summary>
/// The frame of the main menu: currencies and level at the top, buttons for the five pages at the bottom. It stays open while the page changes.
/// Send <see cref="Events.CommonUIIndexChange"/> to switch to another page.
/// </summary>
[AsksForTips(4335)]
[AsksForTips(3018, LevelTip, Places = 1)]
public sealed partial class CommonUI : BaseUi
{
    public const int ShopPage = 0,
        WeaponPage = 1,
        MainPage = 2,
        SkillPage = 3,
        CampPage = 4;
    public static readonly string[] Pages = [Wndid.ShopPanel, Wndid.WeaponPanel, Wndid.MainPanel, Wndid.SkillUI, Wndid.CampsiteUI];

    const int SkillsLockedTip = 3018,
        CampLockedTip = 4335,
        LevelTip = 15006;
    const float AfterFocusSeconds = .5f;

    /// <summary>
    /// A new day begins only within this many seconds after a touch. Otherwise the player would miss the gifts of all days on which he has just left
    /// the game open.
    /// </summary>
    const float Present = 5;
    const int m_OrderLayer = 35,
        OverWindows = 99;
    const float CountSeconds = .5f;

    /// <summary>Shows the owned amount of an item. Icons of gained items fly there.</summary>
    sealed record Counter(int Item, Node Place, Image Icon, Text Text)
    {
        /// <summary>Whether the counter shows the owned amount. While icons fly there, it keeps showing the old one until the last has arrived.</summary>
        public bool Live = true;

        /// <summary>The amount that the counter shows now.</summary>
        public double Shown;
    }

    public Button m_UserMsg = null!,
        m_Energybg = null!,
        m_Coinbg = null!,
        m_Moneybg = null!,
        m_MDTbg = null!,
        m_WeaponChipbg = null!;
    public Image m_exp = null!,
        m_Energy = null!,
        m_coin = null!,
        m_money = null!,
        m_MDT = null!,
        m_WC = null!,
        m_Heart = null!;
    public Text m_level = null!,
        m_Energytxt = null!,
        m_Cointxt = null!,
        m_Moneytxt = null!,
        m_MDTtxt = null!,
        m_WCtxt = null!,
        m_Hearttxt = null!;
    public Node m_EneryCount = null!,
        m_RedHeartNode = null!,
        m_EffectPos = null!;
    public TabGroup m_button = null!;
    public Canvas Canvas1 = null!,
        purse = null!;
    public CommonUI_shop m_shop = null!;
    public CommonUI_weapon m_weapon = null!;
    public CommonUI_skill m_skill = null!;
    public CommonUI_role m_role = null!;

    Counter[] counters = [];
    string m_CurPannel = "";
    int m_CurPannelIndex = -1;
    float m_CurTime,
        second;
    bool m_FreshInfo,
        lifted;

    static SystemMgr Profile => SystemMgr.Current;

    static double Owned(int item) => GameItemFactory.GetInstance().GetItem(item);

    static int m_SkillUIOpenLevel => Config.Int(ConfigKey.SKILL_UI_OPEN_LEVEL);
    static bool SkillsOpen => Profile.m_AttrMgr.GetLevel() >= m_SkillUIOpenLevel;
    static bool CampOpen => Profile.m_CampNpcBhvrMgr.GetCampSystemOpen();

    protected override void InitOnceInfo()
    {
        counters =
        [
            new(SpecialItemIdConstVal.GOLD, m_Coinbg.Node, m_coin, m_Cointxt),
            new(SpecialItemIdConstVal.DIAMOND, m_Moneybg.Node, m_money, m_Moneytxt),
            new(SpecialItemIdConstVal.MDT, m_MDTbg.Node, m_MDT, m_MDTtxt),
            new(SpecialItemIdConstVal.ENERGY, m_Energybg.Node, m_Energy, m_Energytxt),
            new(SpecialItemIdConstVal.RED_HEART, m_RedHeartNode, m_Heart, m_Hearttxt),
        ];
        m_Moneybg.AddClickListener(OnMoney);
        m_Coinbg.AddClickListener(OnCoin);
        m_MDTbg.AddClickListener(OnMDT);
        m_Energybg.AddClickListener(OnEnergy);
        m_WeaponChipbg.AddClickListener(OnWeaponChip);
        m_UserMsg.AddClickListener(OnUserMsg);
        m_button.OnIndexChanged += index => OnButton(index);
    }

    public override void Init(object? arg)
    {
        (m_CurPannelIndex, m_CurPannel) = (-1, "");
        Lift(false);
        RegisterListeners();
        m_RedHeartNode.Active = false;
        WriteAll();
        OnCommonIndexChange(MainPage);
        BeginAutoPopups();
    }

    void RegisterListeners()
    {
        Hear(Events.GoldChanged, _ => Changed(SpecialItemIdConstVal.GOLD));
        Hear(Events.DiamondChanged, _ => Changed(SpecialItemIdConstVal.DIAMOND));
        Hear(Events.EnergyChanged, _ => Changed(SpecialItemIdConstVal.ENERGY));
        Hear(Events.MDTChanged, _ => Changed(SpecialItemIdConstVal.MDT));
        Hear(Events.RedHeardChanged, _ => Changed(SpecialItemIdConstVal.RED_HEART));
        Hear(Events.DogeAdTimesChanged, AdTimesChanged);
        Hear(Events.EnergyAdTimesChanged, AdTimesChanged);
        Hear(Events.TaskStateChanged, (_, _) => FreshCampNewsImp());
        Hear(Events.CampRedTips, FreshCampNewsImp);
        Hear(Events.UIFresh, UIFresh);
        Hear(Events.CommonUIIndexChange, OnCommonIndexChange);
        Hear(Events.CommonUIIndexChange4Param, OnCommonIndexChange4Param);
        Hear(Events.CheckGameGuide, CheckNewbieButton);
    }

    // ---- tapping a counter opens the shop where its item is sold ----

    static void OnMoney() => Events.CommonUIIndexChange.Send(ShopPage);

    static void OnCoin() => Events.CommonUIIndexChange4Param.Send(ShopPage, "m_gold");

    static void OnMDT() => Events.CommonUIIndexChange4Param.Send(ShopPage, "m_Ad4Mdt");

    static void OnEnergy() => Events.CommonUIIndexChange4Param.Send(ShopPage, "m_Energy");

    static void OnWeaponChip() => Events.CommonUIIndexChange4Param.Send(ShopPage, "m_Boxs");

    static void OnUserMsg() => UIManager.Instance.Show(Wndid.UserMsgUI);

    // ---- pages ----

    public void OnCommonIndexChange(int index) => OnCommonIndexChange4Param(index, null);

    void OnCommonIndexChange4Param(int index, string? param)
    {
        m_button.SetIndex(index);
        OnButton(index, param);
    }

    public void ChangeToCampUi() => OnCommonIndexChange(CampPage);

    /// <summary>Opens a page. With a parameter it is opened again even if it is already open.</summary>
    public void OnButton(int index, string? param = null)
    {
        if (index == SkillPage && !SkillsOpen)
            Refuse(() => Events.ShowGameTipsByIDAndParam.Send(SkillsLockedTip, $"{m_SkillUIOpenLevel}"));
        else if (index == CampPage && !CampOpen)
            Refuse(() => Events.ShowGameTipsByID.Send(CampLockedTip));
        else if (index >= 0 && index < Pages.Length)
        {
            CloseSkillPanel(Pages[index], param);
            m_CurPannelIndex = index;
            if (index == MainPage)
                CheckNewbieButton();
        }
        Events.UIFresh.Send();
    }

    void Refuse(Action tell)
    {
        tell();
        m_button.SetIndex(m_CurPannelIndex);
    }

    /// <summary>Closes the present page and opens another. If a new day is due, it begins in between, and the same page is opened again too.</summary>
    void CloseSkillPanel(string page, string? param)
    {
        if (param == null && page == m_CurPannel && !Profile.IsNewDay)
            return;
        UIManager.Instance.CloseUI(m_CurPannel);
        if (Profile.IsNewDay)
            Profile.AfterInit();
        m_CurPannel = page;
        if (param == null)
            UIManager.Instance.Show(page);
        else
            UIManager.Instance.Show(page, param);
    }

    public void CheckNewbieButton()
    {
        foreach (var target in m_button.Node.GetAll<NewbieGuideButton>())
            target.Ask();
    }

    // ---- counters ----

    Counter? Of(int item) => Array.Find(counters, c => c.Item == item);

    void Changed(int item)
    {
        Write(Of(item)!);
        if (item is SpecialItemIdConstVal.GOLD or SpecialItemIdConstVal.DIAMOND or SpecialItemIdConstVal.RED_HEART)
            Events.UIFresh.Send();
    }

    void WriteAll()
    {
        foreach (var counter in counters)
            Write(counter);
    }

    // Amounts have a decimal point or comma.
    public override void ChangeLanguage()
    {
        base.ChangeLanguage();
        WriteAll();
    }

    void Write(Counter counter)
    {
        if (!counter.Live)
            return;
        Tween.StopAll(counter.Text.Node);
        Say(counter, Owned(counter.Item));
        if (counter.Item == SpecialItemIdConstVal.ENERGY)
            FreshEneryCountImp();
    }

    static void Say(Counter counter, double amount)
    {
        counter.Shown = amount;
        counter.Text.Content = counter.Item == SpecialItemIdConstVal.ENERGY ? EnergyWords(amount) : UiTools.FormateMoney(amount);
    }

    // Counts up from the displayed to the owned amount, with a rising chime.
    static void CountUp(Counter counter)
    {
        double from = counter.Shown,
            to = Owned(counter.Item);
        Tween.StopAll(counter.Text.Node);
        Tween
            .Run(
                counter.Text.Node,
                CountSeconds,
                t =>
                {
                    Say(counter, Math.Round(from + (to - from) * t));
                    CoinChime.Ring();
                }
            )
            .Then(() => Say(counter, Owned(counter.Item)));
    }

    /// <summary>Shows the owned amount without what has just been gained. The counter goes up when the icons have arrived.</summary>
    public void ShowWithout(int itemId, double gained)
    {
        if (Of(itemId) is { } counter)
            Say(counter, Owned(itemId) - gained);
    }

    // The text for the player's energy: red when there isn't enough for a fight.
    static string EnergyWords(double energy)
    {
        string words = FormattableString.Invariant($"{energy}/{Config.Float(ConfigKey.ENERGY_LIMIT)}");
        return energy < Config.Floats(ConfigKey.GAME_CONSUME_ITEMS)[1] ? $"<color=#ff426c>{words}</color>" : words;
    }

    /// <summary>Shows the countdown to the next point of energy. GetNextFreshTime also adds points that are due.</summary>
    void FreshEneryCountImp() => m_EneryCount.Active = Profile.m_AttrMgr.GetNextFreshTime() >= 0;

    /// <summary>
    /// Stops a counter from changing before its item is granted, and lets it change again when the last icon has arrived.
    /// </summary>
    /// <param name="endLock">False stops the counter, true lets it change again.</param>
    /// <param name="playDT">Whether the counter jumps a little, as for each icon that arrives.</param>
    public void UnLockById(int itemId, bool endLock, bool playDT)
    {
        var place = SpecialItemIdConstVal.CAMP_DROP_RES_UI.ContainsKey(itemId) ? m_UserMsg.Node : null;
        if (Of(itemId) is { } counter)
        {
            counter.Live = endLock;
            if (endLock && playDT && Owned(itemId) > counter.Shown)
                CountUp(counter);
            else
                Write(counter);
            place = counter.Place;
        }
        if (place == null || !playDT)
            return;
        Tween.StopAll(place, finish: true);
        Tween.PunchScale(place, .18f, .3f);
    }

    /// <summary>Where the icons of an item fly to.</summary>
    public WidgetArea? GetIconById(int itemId) =>
        Of(itemId) is { } counter ? counter.Icon.Area
        : SpecialItemIdConstVal.CAMP_DROP_RES_UI.ContainsKey(itemId) ? m_exp.Area
        : SpecialItemIdConstVal.CAMP_SOURCES.Contains(itemId) ? m_EffectPos.Area
        : null;

    /// <summary>While icons fly to the counters, shows these above any popup that would cover them.</summary>
    public void Lift(bool up)
    {
        lifted = up;
        bool over = up && UIManager.Instance.GetTopUi()?.m_UiInfo is { NoTouchMask: false } top && top.Order > Canvas1.Order;
        (purse.Order, purse.TakesTouches) = (over ? OverWindows : Canvas1.Order, !over);
    }

    public void SetHeartNodeEnable(bool shown) => m_RedHeartNode.Active = shown;

    public void SetOrderLayer(int order)
    {
        Canvas1.Order = order;
        Lift(lifted);
    }

    public void ResetOrderLayer() => SetOrderLayer(m_OrderLayer);

    // ---- marks ----

    static readonly int[] carried = [ItemTypeConstVal.BASE_MAIN_WEAPON, ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET];

    public void UIFresh()
    {
        m_weapon.m_CanUpgrade.Active = carried.Any(Profile.m_WeaponMgr.CanUpdateWeapon);
        m_weapon.m_Newbg.Active = m_CurPannelIndex != WeaponPage && carried.Any(Profile.m_WeaponMgr.HaveNewWeapon);
        m_skill.m_CanUpgrade.Active = CanUpdateSkill();
        m_skill.m_Lockimg.Active = !SkillsOpen;
        m_role.m_Lockimg.Active = !CampOpen;
        FreshCampNewsImp();
        AdTimesChanged();
        m_WCtxt.Content = UiTools.FormateMoney(Owned(SpecialItemIdConstVal.WEAPON_CHIP));
        ShowLevel();
    }

    static bool CanUpdateSkill() => SkillsOpen && !SkillRaise.IsRationed && TemplateHelper.SkillData.items.Any(SkillRaise.CanBeDrawn);

    void ShowLevel()
    {
        int now = Profile.m_AttrMgr.GetLevel();
        float from = now > 1 ? TemplateHelper.HeroDataConfig.Get(now - 1)!.expRequire : 0,
            to = TemplateHelper.HeroDataConfig.Get(now)!.expRequire;
        m_level.ShowTip(LevelTip, now);
        m_exp.FillAmount = (float)((Profile.m_AttrMgr.GetExp() - from) / (to - from));
    }

    void FreshCampNewsImp() =>
        m_role.m_newHas.Active = m_role.m_NpcIcon.Active =
            m_CurPannelIndex != CampPage && CampOpen && (Profile.m_CampDropMgr.GetCurDropResCount() > 0 || Profile.m_NpcMgr.HasSomethingToTake);

    /// <summary>Shows how many rewarded advertisements are left today.</summary>
    void AdTimesChanged()
    {
        int left = AdOffer.Medals.Left + AdOffer.Energy.Left + AdOffer.Box.Left;
        m_shop.m_newHas.Active = left > 0;
        m_shop.m_num.Content = $"{left}";
    }

    // ---- time ----

    protected override void OnUpdate()
    {
        if (lifted)
            Lift(true); // popups may have opened or closed
        if (m_FreshInfo && (m_CurTime += Time.Delta) > AfterFocusSeconds)
        {
            m_FreshInfo = false;
            FreshEneryCountImp();
            AdTimesChanged();
        }
        if ((second += Time.Delta) >= 1)
        {
            second -= 1;
            FreshEneryCountImp();
            if (Profile.IsNewDay && Input.SecondsSinceTouch is > Quiet and < Present && General.mg.CheckCanOpenAutoUI())
                OnButton(m_CurPannelIndex);
        }
        CountAutoPopups();
    }

    // Another day may have begun meanwhile.
    protected override void OnFocus(bool gained)
    {
        if (gained)
            (m_FreshInfo, m_CurTime) = (true, 0);
    }
}
