/*
 * Shows the gun picked in the list and runs its purchases. Show stores the tapped cell and its
 * gun, which the click handlers rely on, and UIFresh redraws the plate from saved state, with
 * ShowButtons deciding which actions are offered. OnLevelUp either raises a level at once or opens
 * a confirmation whose callback is StepUp. Both successes play effects and send Events.UIFresh.
 * The offer of several levels shares gun and m_ClickTimes with this code and ends in the same
 * Raised.
 */
using static Vornic.Refusal;

namespace Vornic;

/// <summary>
/// The selected gun with its rotating model, and the buttons to buy it, equip it, raise its level for gold and raise its step for materials.
/// </summary>
[AsksForTips(4521, Places = 2)]
public sealed partial class WeaponPlate : UIView
{
    const int LevelTip = 4521;

    public Image m_WeaponBg = null!,
        m_Stand = null!,
        m_LvBar = null!,
        m_Flash = null!;
    public Text m_WeaponNameTxt = null!,
        m_WeaponLvTxt = null!,
        m_Param1Txt = null!,
        m_NextAtk = null!,
        m_MaskTxt = null!;
    public GunBars m_Bars = null!;
    public Showcase m_Showcase = null!;
    public CellGlow m_Glow = null!;
    public Node m_Confetti = null!,
        m_EffectPos = null!,
        m_Mask1 = null!,
        m_Lock = null!,
        m_Equipped = null!,
        m_LevelInheritance = null!,
        m_Coin = null!,
        m_Actions = null!;
    public Button m_detail = null!,
        m_EquipBtn = null!,
        m_UnlockBtn = null!,
        m_UpBtn = null!,
        m_StepUpBtn = null!,
        m_MaxTxt = null!,
        m_UpMoreBtn = null!;
    public Text m_u_CmNum = null!,
        m_CmNum = null!,
        m_UpMoreCmNum = null!,
        m_UpMoreDoTxt = null!;
    public Image m_u_CmIcon = null!,
        m_CmIcon = null!,
        m_UpMoreCmIcon = null!;
    public GunSkillIcons m_SkillList = null!;
    public StepCosts m_CostNode = null!;

    internal WeaponNode List = null!;

    WeaponUI_WeaponItemUI cell = null!;
    ItemItem? gun;
    /// <summary>
    /// The number now on screen, rewritten on each frame of a count. A negative value makes the
    /// next UIFresh set the attack directly instead of counting up to it.
    /// </summary>
    double shownAttack;
    Tween? attackTween;
    /// <summary>
    /// Raises that each came less than a second after the one before; 0 for the first of a run.
    /// </summary>
    int streak;
    double lastRaise;
    bool m_ShowLock; // during the animation of a new gun, nothing is refreshed

    static WeaponMgr Guns => SystemMgr.Current.m_WeaponMgr;

    protected override void OnCreate()
    {
        // Read before ShowUpMoreBtn first moves the button onto m_UpBtn. Read later, it could give
        // a place in the middle of a slide.
        m_LeftPos = m_UpMoreBtn.Node.Area!.Offset;
        m_detail.AddClickListener(() => cell.OnDetail());
        m_EquipBtn.AddClickListener(() => cell.OnDetail());
        m_UnlockBtn.AddClickListener(OnUnlock);
        m_MaxTxt.AddClickListener(OnLevelUp);
        m_UpMoreBtn.AddClickListener(OnUpMore);
        var up = m_UpBtn.Get<OnButtonPressed>()!;
        up.m_ClickAction += OnLevelUp;
        up.m_PressAction += OnHeld;
    }

    // The tutorial has to hear of this click first: it doesn't count clicks once a window covers its hand.
    protected override void OnStart() => m_StepUpBtn.AddClickListener(OnLevelUp);

    internal void Show(WeaponUI_WeaponItemUI chosen)
    {
        // Compared before the fields are overwritten. Choosing the same gun again only redraws, so
        // a held button, an open offer and a running count carry on.
        bool changed = gun != chosen.GetItemConfig();
        (cell, gun) = (chosen, chosen.GetItemConfig());
        if (!changed)
        {
            UIFresh();
            return;
        }
        m_UpBtn.Get<OnButtonPressed>()!.End(); // a finger that still holds it meant the gun before
        // Also sets m_ClickTimes back to 0, so clicks on the previous gun don't count towards an
        // offer for this one.
        HideUpMoreBtn();
        // A count still running would write the previous gun's attack through ShowAttack and
        // overwrite the -1 set next.
        attackTween?.Stop();
        shownAttack = -1;
        UIFresh();
        m_Bars.Show(gun);
        m_Showcase.Jump(.16f);
        // Runs after UIFresh, which decides which buttons are active. Inactive ones get the gun's
        // name too, so it is right when a later refresh shows them, but only enabled ones ask now.
        foreach (var target in Node.GetAll<NewbieGuideButton>(includeInactive: true))
        {
            target.Param = gun.name;
            if (target.IsEnabledInScene)
                target.Ask();
        }
    }

    // ---- display ----

    public void UIFresh()
    {
        if (gun == null || m_ShowLock)
            return;
        bool owned = Guns.GetWeaponOpenState(gun);
        int step = GunRaise.Step(gun),
            level = Guns.GetWeaponLevel(gun.name);
        // A gun that isn't owned is drawn as step 0, whatever GunRaise.Step returns.
        AssetHelper.SetSpriteByName(m_WeaponBg, string.Format(ResPathDef.SKILL_ITEM_LV_BG, owned ? step : 0));
        AssetHelper.SetSpriteByName(m_Stand, string.Format(ResPathDef.MAIN_UI_WEAPON_DOWN_PATH, owned ? step : 0));
        m_WeaponNameTxt.Content = TemplateHelper.GetTipsInCurLanguage(gun.sourceLanguage);
        m_SkillList.Show(gun);
        ShowModel(owned ? step : 0);
        Deal4Level(level);
        // -1 stands for no next value, which hides m_NextAtk below.
        double attack = Guns.GetWpnShowAtk(gun.name),
            next = owned && !GunRaise.IsAtTop(gun) ? Guns.GetNextShowAtk(gun.name) : -1;
        // Only a rise is counted up. With 100 on screen, 120 runs up while 80 appears at once.
        if (shownAttack < 0 || attack < shownAttack)
            ShowAttack(attack);
        else
            CountUpAttack(attack);
        m_NextAtk.Node.Active = next > 0;
        if (next > 0)
            m_NextAtk.Content = ArsenalViews.Increase(attack, next);
        ShowButtons(owned);
    }

    void Deal4Level(int level)
    {
        // The highest level of the current step, not of the gun. Level 30 of 40 fills .75 of the
        // bar; without the cast to float the integer division would give 0.
        int top = GunRaise.GetMaxLv(gun!);
        m_WeaponLvTxt.Content = TemplateHelper.GetTipsInCurLanguage(LevelTip, level, top);
        m_LvBar.FillAmount = Math.Min(level / (float)top, 1);
    }

    void ShowButtons(bool owned)
    {
        // Exactly one of m_Mask1, m_UnlockBtn, m_MaxTxt, m_StepUpBtn and m_UpBtn ends up active:
        // the first two for a gun that isn't owned, without or with a price, the others for an
        // owned one that is finished, at the top of its step, or below it. Finished is tested
        // first, so a gun with nothing left to raise doesn't offer a step.
        var price = owned ? null : GunRaise.UnlockPrice(gun!);
        bool finished = owned && GunRaise.IsFinished(gun!),
            atTop = owned && !finished && GunRaise.IsAtTop(gun!),
            carried = gun!.name == Guns.GetCurMainWeapon();
        m_Mask1.Active = !owned && price == null;
        m_UnlockBtn.Node.Active = price != null;
        m_EquipBtn.Node.Active = owned && !carried;
        m_Equipped.Active = carried;
        m_detail.Node.Active = owned;
        m_MaxTxt.Node.Active = finished;
        m_StepUpBtn.Node.Active = atTop;
        m_UpBtn.Node.Active = owned && !finished && !atTop;
        if (price != null)
        {
            m_u_CmNum.ShowPrice(price, m_u_CmIcon);
            m_UnlockBtn.Light("Green", price.IsPayable());
        }
        else if (!owned)
            m_MaskTxt.Content = FilterFactory.m_Instance.GetUnfinishTips(gun.opencondition) ?? "";
        if (atTop && GunRaise.StepPrice(gun) is { } step)
        {
            m_CostNode.Show(step);
            m_StepUpBtn.Light("Purple", step.IsPayable);
        }
        if (m_UpBtn.Node.Active && GunRaise.PriceTo(gun, Guns.GetWeaponLevel(gun.name) + 1) is { } cost)
        {
            m_CmNum.ShowPrice(cost, m_CmIcon);
            m_UpBtn.Light("Green", cost.IsPayable());
        }
        // A hidden button must not go on repeating under a finger that still rests on it, and the
        // offer of more levels makes no sense without it.
        if (!m_UpBtn.Node.Active)
        {
            m_UpBtn.Get<OnButtonPressed>()!.End();
            HideUpMoreBtn();
        }
    }

    void ShowModel(int step)
    {
        m_Showcase.Show(gun!, GunRaise.IsGolden(gun!));
        // Only a step above 0 looks up a glow, so a gun that isn't owned, passed as 0 by UIFresh,
        // gets none.
        m_Glow.Show(step > 0 ? ArsenalViews.EffectPath(EffectConstVal.QUALITY, step) : "");
    }

    void ShowAttack(double attack)
    {
        // Field and text change together, so that a new count can start from the number that is
        // visible.
        shownAttack = attack;
        m_Param1Txt.Content = UiTools.FormateMoney(attack);
    }

    void CountUpAttack(double attack)
    {
        if (attack == shownAttack)
            return;
        // Copied because ShowAttack changes shownAttack on each frame. From 100 to 120, t = .5
        // shows 110; if a raise to 140 comes at that moment, the new count starts at 110 without a
        // jump.
        double from = shownAttack;
        attackTween?.Stop();
        attackTween = Tween.Run(m_Param1Txt.Node, .35f, t => ShowAttack(from + (attack - from) * t));
    }

    // ---- levels ----

    /// <summary>Raises the gun by one level. At the highest level of a step, asks whether to raise the step.</summary>
    void OnLevelUp()
    {
        // A click this soon after m_BoughtAt is dropped before it can spend anything or be
        // counted.
        if (Time.Total - m_BoughtAt < ArsenalViews.DoubleClick)
            return;
        // Read before the raise, because Raised looks up the payment by the level the gun has
        // left.
        int level = Guns.GetWeaponLevel(gun!.name);
        // The third click that could raise a level brings the offer. It is priced from level + 1,
        // since this click's own raise follows below: clicks at levels 10, 11 and 12 offer the
        // levels from 13 on. Later clicks call it again, which renews the price and the time until
        // it hides.
        if (Guns.CanLevelUp(gun.name) == 0 && ++m_ClickTimes >= m_ShowClickTimes)
            ShowUpMoreBtn(level + 1);
        // Tested before LevelUp, so a gun with a step to buy opens the question and spends nothing
        // yet.
        if (GunRaise.StepPrice(gun) is { } price)
            AskForStepUp(price);
        else if (GunRaise.LevelUp(gun))
            Raised(level);
        else
        {
            // Ends the hold, or the refusal would repeat for as long as the button is pressed.
            m_UpBtn.Get<OnButtonPressed>()!.End();
            Deny();
        }
    }

    // When the level button is replaced by the step button, the question for the step ends the repetition.
    void OnHeld()
    {
        OnLevelUp();
        // If that raise redrew the plate with the step button, ShowButtons has also ended the
        // hold, so the question is opened here and not left to a further repetition.
        if (m_StepUpBtn.Node.Active)
            OnLevelUp();
    }

    void Raised(int from)
    {
        // Uses lastRaise before it is renewed. Raises at 0, .4 and .8 seconds give 0, 1 and 2,
        // which play the upgrade sound, Ring(0) and Ring(1); a pause of a second or more starts
        // over.
        streak = Time.Total - lastRaise < 1 ? streak + 1 : 0;
        lastRaise = Time.Total;
        if (streak == 0)
            AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
        else
            RaiseChime.Ring(streak - 1);
        Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .5f);
        FlyPayment(GunRaise.CostItem(gun!, from));
        // Finishing the running punch first keeps quick raises from starting the next one at a
        // half-scaled size.
        Tween.StopAll(m_WeaponLvTxt.Node, finish: true);
        Tween.PunchScale(m_WeaponLvTxt.Node, .25f, .3f);
        Events.UIFresh.Send();
    }

    // ---- steps ----

    void AskForStepUp(StepPrice price)
    {
        // The window has to be open before it can be looked up. Nothing is paid here; the payment
        // waits for StepUp, which the window gets as its confirm action.
        UIManager.Instance.Show(Wndid.ConfirmStepUpUI, price);
        if (UIManager.Instance.GetOpenPanelCompent<ConfirmStepUpUI>(Wndid.ConfirmStepUpUI) is not { } window)
            return;
        window.SetUiInfo(GunRaise.Step(gun!), gun!);
        window.SetConfirmAction(StepUp);
    }

    void StepUp()
    {
        // The purchase is tried only now, so it can still fail although the question was shown.
        // Effects and the refresh run on success only.
        if (!GunRaise.StepUp(gun!))
        {
            Deny();
            return;
        }
        AudioManager.Instance.PlayOneShot(AudioConfig.Unlock);
        UIManager.Instance.Show(Wndid.WeaponGunStepUpSuccessUI, gun!.name);
        Celebrate(EffectConstVal.WEAPON_LEVEL_IP, .8f);
        Events.UIFresh.Send();
    }

    // ---- effects ----

    void Celebrate(string effect, float flash)
    {
        // An effect without a row is left out, while the flash and the jump still play.
        if (TemplateHelper.EffectData.Get(effect) is { } row)
            UiTools.GetEffect(row.path, m_EffectPos).Destroy(3);
        m_Flash.Flash(flash);
        m_Showcase.Jump(.14f);
    }

    /// <summary>Lets icons of what was paid fly from its counter to the gun.</summary>
    void FlyPayment(int item)
    {
        var frame = UIManager.Instance.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel);
        // The payment is already made, so without an icon to start from only the animation is
        // skipped.
        if (frame?.GetIconById(item) is not { } purse)
            return;
        // Five coins start .035 seconds apart, the last after .14.
        for (int i = 0; i < 5; i++)
            Fly(string.Format(ResPathDef.RESOURCE_PATH, item), purse.Node.Position, i * .035f, 54);
    }

    void Fly(string picture, Vector3 from, float wait, float size)
    {
        // The copy shares the template's parent, so both offsets are measured in the same space,
        // and the template's own offset serves as the goal.
        var coin = m_Coin.Copy(m_Coin.Parent);
        coin.Area!.Size = new(size);
        AssetHelper.SetSpriteByName(coin, picture);
        coin.Position = from;
        // Has to follow the assignment of Position: the start is the purse's place read back as an
        // offset within the parent.
        var (start, goal) = (coin.Area.Offset, m_Coin.Area!.Offset);
        var bend = new Vector2(GameRandom.Cosmetic.Range(-160f, 160f), GameRandom.Cosmetic.Range(-60f, 120f));
        Tween
            .Run(
                coin,
                .42f,
                t =>
                {
                    // Switched on by the tween and not when copied, so the copy of a hidden
                    // template doesn't appear before its delay is over.
                    coin.Active = true;
                    // The factor 4t(1 - t) is 0 at both ends and 1 at t = .5, so the path bows by
                    // the full bend halfway and still meets start and goal exactly.
                    coin.Area.Offset = Vector2.Lerp(start, goal, t) + bend * (4 * t * (1 - t));
                    coin.LocalScale = new(1 - .5f * t);
                }
            )
            .Easing(Ease.InQuad)
            .Delay(wait)
            .Then(() => coin.Destroy());
    }
}
