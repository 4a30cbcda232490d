/*
 * Gives both offers one shared end, computed from the campaign's start, while ProductKey decides
 * for each whether it is still offered.
 */
namespace Vornic;

/// <summary>One of the two offers of a campaign that lasts several days.</summary>
public abstract class TimeGiftUi : TimedOfferUi
{
    protected abstract string ProductKey { get; }

    protected override bool StillOffered => Misc.NotHaveShowTimeGift(ProductKey);
    protected override double EndMills => Misc.TimeGiftStartTime + Config.Int(ConfigKey.TIME_GIFT_SHOW_DAYS) * DateTimeUtil.m_Day_Mills;
}

public sealed class TimeGiftUI1 : TimeGiftUi
{
    public Image m_NextGunIcon = null!;
    public Text m_NextGunName = null!;
    public OfferGifts m_Reward = null!;

    protected override string ProductKey => ConfigKey.TIME_GIFT1_PRODUCT;

    public override void Init(object? arg)
    {
        base.Init(arg);
        // The item's id is the third part of the product's id, so "a.b.123" would show item 123.
        Present(ItemOf(Config.Text(ProductKey)), m_NextGunIcon, m_NextGunName);
        // Shows the first two gifts of the setting.
        m_Reward.Show(ConfigKey.TIME_GIFT1, 0);
    }
}

public sealed class TimeGiftUI2 : TimeGiftUi
{
    protected override string ProductKey => ConfigKey.TIME_GIFT2_PRODUCT;
}
