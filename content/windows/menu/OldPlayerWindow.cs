/*
 * Builds the popup from top to bottom: a lit present, a wrapped text and a row of two gifts hang
 * from the top of the frame, while the claim button is pinned to its bottom edge. Nothing is
 * filled in or claimed here; that is left to the OldPlayer component that Kit.Popup is given.
 */
namespace Vornic.Content;

/// <summary>The window with a gift for players of older versions.</summary>
static class OldPlayerWindow
{
    const int TitleTip = 6035,
        WordsTip = 17014;

    [Template("Prefabs/UI/OldPlayer")]
    static Node Build()
    {
        var window = Kit.Popup<OldPlayer>(out var frame, 880, 1120, TitleTip);
        ShopParts.Lit(frame, "present", "UI/Icon/gift1", 350).PinTop(120);
        Kit.Text(frame, "words", 740, 130, 40, tip: WordsTip, wraps: true).PinTop(490);
        var gifts = ShopParts.Centred(frame, "gifts", 740, 240, 30).PinTop(640);
        ShopParts.Gift(gifts, "DiamondNode", "icon", "DaimondCount", "medal", 240);
        ShopParts.Gift(gifts, "HeardNode", "icon", "HeartCount", "heartPink", 240);
        Kit.Button(frame, "GetBtn", Look.Green, 460, 140, tip: CommonTips.Claim).PinBottom(60).Add<PressMePulse>();
        return window;
    }
}
