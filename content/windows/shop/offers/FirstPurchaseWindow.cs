using static Vornic.Content.OfferParts;

namespace Vornic.Content;

/// <summary>The window with the gun that is a reward for the first purchase.</summary>
static class FirstPurchaseWindow
{
    const int TitleTip = 17027,
        WordsTip = 17028;

    [Template("Prefabs/UI/FirstPurchaseUI")]
    static Node Build()
    {
        var window = Offer<FirstPurchaseUI>(out var frame, 1000, TitleTip, "$ 0.99");
        Gun(frame);
        Words(frame, WordsTip).PinTop(650);
        return window;
    }
}
