/*
 * Builds two offer windows on the common base from OfferParts, one with a gun and gifts and one
 * with gems, and prepares the start time that their samples need.
 */
using Vornic.DataMgr;
using static Vornic.Content.OfferParts;

namespace Vornic.Content;

/// <summary>The two windows with offers of a campaign: a gun with gifts, and diamonds at half price.</summary>
static class TimeGiftWindows
{
    const int TitleTip = 17023,
        WithGiftsTip = 17024,
        HalfPriceTip = 17025,
        DiamondsTip = 17026;

    /// <summary>
    /// Puts the start 2.1 days before now, so both samples show an offer that is already running.
    /// This changes the manager's own state.
    /// </summary>
    [Sample(Wndid.TimeGiftUI1), Sample(Wndid.TimeGiftUI2)]
    static object Sample() => SystemMgr.Current.m_MiscMgr.TimeGiftStartTime = DateTimeUtil.Now - 2.1 * DateTimeUtil.m_Day_Mills;

    [Template("Prefabs/UI/TimeGiftUI1")]
    static Node WithGun()
    {
        var window = Offer<TimeGiftUI1>(out var frame, 1300, TitleTip, "$ 2.99");
        Gun(frame);
        Words(frame, WithGiftsTip).PinTop(644);
        Gifts(frame).PinTop(764);
        return window;
    }

    [Template("Prefabs/UI/TimeGiftUI2")]
    static Node AtHalfPrice()
    {
        var window = Offer<TimeGiftUI2>(out var frame, 1060, TitleTip, "$ 0.99");
        // The small gems stand 190 units to either side and tilt by 18 degrees in opposite
        // directions: side -1 gives 18, side 1 gives -18.
        foreach (int side in (int[])[-1, 1])
            Kit.Icon(frame, "small", "gem", 200).PinTop(300, side * 190).LocalAngles = new(0, 0, -side * 18);
        Kit.Icon(frame, "large", "gem", 330).PinTop(190).Add<Rocking>();
        Kit.Badge(frame, "Half", Look.Green, 400, 90, tip: HalfPriceTip).PinTop(526).LocalAngles = new(0, 0, 4);
        Words(frame, DiamondsTip).PinTop(636);
        return window;
    }
}
