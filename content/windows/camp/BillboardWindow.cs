/*
 * Builds the popup that offers drops for watching an advertisement: a heart between two tilted
 * chips, an amount, the offer's text and the button.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the billboard's offer: drops for an advertisement.</summary>
static class BillboardWindow
{
    const int TitleTip = 20011,
        OfferTip = 20012;

    [Template("Prefabs/UI/ConfirmLookAdUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmLookAdUI>(out var frame, 860, 900, TitleTip, close: "Btn1");
        Kit.Rays(frame, "rays", 520, 0xffa6d6).PinTop(20);
        Kit.Icon(frame, "chip", "UI/Icon/t_7006", 130).PinTop(240, -170).LocalAngles = new(0, 0, 14);
        Kit.Icon(frame, "greenChip", "UI/Icon/t_7008", 120).PinTop(150, 160).LocalAngles = new(0, 0, -18);
        // The heart is added after the chips and so lies over them. Its centre at 275 is close to
        // that of the rays at 280; both need to move together.
        Kit.Icon(frame, "heart", "UI/Icon/t_7007", 270).PinTop(140).Add<PopInAndPulse>();
        Kit.Text(frame, "num", 260, 100, 80, Kit.Gold).PinTop(320, 170);
        Kit.Text(frame, "confirmtxt", 740, 170, 38, tip: OfferTip, wraps: true).PinTop(470);
        Kit.Button(frame, "Btn2", Look.Green, 520, 140, tip: CommonTips.WatchAd, icon: "ad").PinBottom(70);
        return window;
    }
}
