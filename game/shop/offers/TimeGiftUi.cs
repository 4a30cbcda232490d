namespace Vornic;

/// <summary>One of the two offers of a campaign that lasts some days.</summary>
public abstract class TimeGiftUi : TimedOfferUi
{
    protected abstract string ProductKey { get; }

    protected override bool StillOffered => Misc.NotHaveShowTimeGift(ProductKey);
    protected override double EndMills => Misc.TimeGiftStartTime + Config.Int(ConfigKey.TIME_GIFT_SHOW_DAYS) * DateTimeUtil.m_Day_Mills;
}

public sealed class TimeGiftUI1 : TimeGiftUi
{
    public Image NextGunIcon = null!;
    public Text NextGunName = null!;
    public OfferGifts Reward = null!;

    protected override string ProductKey => ConfigKey.TIME_GIFT1_PRODUCT;

    public override void Init(object? arg)
    {
        base.Init(arg);
        Present(ItemOf(Config.Text(ProductKey)), NextGunIcon, NextGunName);
        Reward.Show(ConfigKey.TIME_GIFT1, 0);
    }
}

public sealed class TimeGiftUI2 : TimeGiftUi
{
    protected override string ProductKey => ConfigKey.TIME_GIFT2_PRODUCT;
}
