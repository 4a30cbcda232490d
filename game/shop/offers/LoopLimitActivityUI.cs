namespace Vornic;

/// <summary>The current one of several offers that take turns. The profile holds which one it is and when it began.</summary>
public sealed class LoopLimitActivityUI : TimedOfferUi
{
    /// <summary>The parent of a hidden picture for each product, named by its item's id.</summary>
    public Node m_bg = null!;
    public OfferGifts m_Reward = null!;

    static string? m_IdStr => Misc.CurLoopLimitActivityProduct;

    protected override bool StillOffered => m_IdStr != null && Misc.CanPurchaseProduct(m_IdStr);
    protected override double EndMills => Misc.LoopLimitActivityStartTime + Config.Int(ConfigKey.LOOP_LIMIT_ACTIVITY_CYCLE) * DateTimeUtil.m_Day_Mills;

    public override void Init(object? arg)
    {
        base.Init(arg);
        if (m_IdStr != null)
            m_bg.Find($"{ItemOf(m_IdStr)}")?.Active = true;
        m_Reward.Show(ConfigKey.LOOP_LIMIT_ACTIVITY_GIFT, 2 * Array.IndexOf(Config.Texts(ConfigKey.LOOP_LIMIT_ACTIVITY_PRODUCT), m_IdStr));
    }

    protected override void OnGoTo() { }
}
