/*
 * Offers energy for medals or for an advertisement while showing the current amount and the time
 * to the next point. The amount is redrawn on EnergyChanged, whereas the countdown and the state
 * of the advertisement are polled in OnUpdate and redrawn only when they differ from the values
 * last shown. Both ways of getting energy end in Give. If the medals don't suffice, the player is
 * sent to the shop page instead.
 */
namespace Vornic;

/// <summary>Tells the player that he lacks energy for a fight: shows the time until the next point, and two ways to get more at once.</summary>
[AsksForTips(FullTip, GetTip)]
[AsksForTips(3043, Places = 1)]
public sealed class EnergyShow : BaseUi
{
    const int LeftTip = 3043,
        FullTip = 3079,
        GetTip = 17040;

    public Text m_Energytxt = null!,
        m_Timeneed = null!,
        m_Btn1txt = null!,
        m_EnergyNum = null!,
        m_AdBtntxt = null!,
        m_AdEnergyNum = null!,
        m_AdText = null!;
    public Node m_next = null!;
    public Image m_Pronum = null!;
    public Button m_Btn1 = null!,
        m_Btn2 = null!,
        m_AdBtn = null!;

    /// <summary>
    /// Starting values that can't match a real one, so the first ShowTimes draws everything. The
    /// countdown can be negative and needs int.MinValue; Wait and Left are never below 0, so −1 is
    /// enough.
    /// </summary>
    int m_CurRemainSeconds = int.MinValue,
        shownWait = -1,
        shownLeft = -1;

    static double BuyAdd => Config.Double(ConfigKey.ENERGY_BUY_ADD);
    static double AdAdd => Config.Double(ConfigKey.ENERGY_AD_ADD);
    static ItemDTO Price => new(SpecialItemIdConstVal.MDT, Config.Double(ConfigKey.ENERGY_BUY_ONCE), BehaviorTypeConstVal.OPT_MDT_EXCHANGE_ENERGY);

    protected override void InitOnceInfo()
    {
        m_Btn1.AddClickListener(OnEnergy);
        m_Btn2.AddClickListener(TouchClose);
        m_AdBtn.AddClickListener(OnAd);
    }

    public override void Init(object? arg)
    {
        m_Btn1txt.Content = $"×{Config.Int(ConfigKey.ENERGY_BUY_ONCE)}";
        m_EnergyNum.Content = $"×{(int)BuyAdd}";
        m_AdEnergyNum.Content = $"×{(int)AdAdd}";
        Hear(Events.EnergyChanged, _ => ShowEnergy());
        ShowEnergy();
        ShowTimes();
    }

    void ShowEnergy()
    {
        double energy = SystemMgr.Current.m_AttrMgr.GetEnergy(),
            limit = Config.Double(ConfigKey.ENERGY_LIMIT);
        // Energy can exceed the limit, so the bar is capped: 25 of 20 fills it to 1, while the
        // text still says 25/20.
        m_Pronum.FillAmount = (float)Math.Min(1, energy / limit);
        string words = FormattableString.Invariant($"{energy}/{limit}");
        m_Energytxt.Content = energy >= limit ? $"<color=#ff426c>{words}</color>" : words;
        m_Btn1txt.SetColor(ColorUtil.GetTextColor(!Price.IsPayable())); // each purchase leaves fewer medals
    }

    protected override void OnUpdate() => ShowTimes();

    void ShowTimes()
    {
        // This call also grants the points that are due.
        if (SystemMgr.Current.m_AttrMgr.GetNextFreshTime() is var seconds && seconds != m_CurRemainSeconds)
        {
            (m_CurRemainSeconds, m_next.Active) = (seconds, seconds >= 0);
            // A negative time means there is no next point to wait for. At 0 the text still shows
            // one second.
            m_Timeneed.Content = seconds < 0 ? TemplateHelper.GetTipsInCurLanguage(FullTip) : EZMath.FormateTimeMMSS(Math.Max(1, seconds));
        }
        var (wait, left) = (AdOffer.Energy.Wait, AdOffer.Energy.Left);
        if (wait == shownWait && left == shownLeft)
            return;
        (shownWait, shownLeft) = (wait, left);
        m_AdBtntxt.Content = wait > 0 ? EZMath.FormateTime(wait) : TemplateHelper.GetTipsInCurLanguage(GetTip);
        // Wait is also 0 when no advertisement is left, so the button stays clickable then, and
        // Watch answers the click with a message.
        m_AdBtn.IsClickable = wait == 0;
        m_AdText.Content = TemplateHelper.GetTipsInCurLanguage(LeftTip, left);
    }

    /// <summary>
    /// Only energy is credited; pieces just sets the number passed to the effect. With AdAdd at 5,
    /// OnAd passes 15 pieces but grants 5.
    /// </summary>
    static void Give(double energy, double pieces, Vector3 from)
    {
        Events.ShowRewardGetEffect.Send(SpecialItemIdConstVal.ENERGY, pieces, from);
        GameItemFactory.GetInstance().AddItem(new ItemDTO(SpecialItemIdConstVal.ENERGY, energy, BehaviorTypeConstVal.OPT_MDT_EXCHANGE_ENERGY));
    }

    /// <summary>
    /// ReduceItem both tests and takes the price, so its failure leads to the shop. The loop there
    /// ends only when no popup is found, so CloseUI has to remove each one from that search.
    /// </summary>
    void OnEnergy()
    {
        if (GameItemFactory.GetInstance().ReduceItem(Price))
        {
            Give(BuyAdd, BuyAdd, m_Btn1.Node.Position);
            return;
        }
        // Close all popups above the shop, such as the stage map.
        while (UIManager.Instance.GetTopRespondEscapeUi(m_UiInfo.UILevel) is { } popup)
            UIManager.Instance.CloseUI(popup.m_UiName);
        Events.CommonUIIndexChange.Send(CommonUI.ShopPage);
    }

    void OnAd()
    {
        // Read before the advertisement starts, because the reward may be granted after this
        // window has closed.
        var from = m_AdBtn.Node.Position;
        AdOffer.Energy.Watch(() =>
        {
            Give(AdAdd, AdAdd * 3, from);
            return true;
        });
    }
}
