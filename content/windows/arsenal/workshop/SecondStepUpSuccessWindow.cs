/*
 * Builds the window that follows a second weapon's upgrade, with its picture on gold and a wrapped
 * text below. Its sample data comes from SecondWorkshopWindow.Cell.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window after a second weapon's upgrade.</summary>
static class SecondStepUpSuccessWindow
{
    const int TitleTip = 16032;

    [Template("Prefabs/UI/WeaponSecRaiseSucess_UI")]
    static Node Build()
    {
        var window = Triumph<WeaponSecRaiseSucess_UI>(out var all, TitleTip);
        Golden(all, "NextWpnIcon", 290);
        Kit.Text(Kit.Plate(all, "about", Look.Dark, 900, 220).PinTop(904), "m_About", 830, 180, 37, Kit.Cream, wraps: true).PinCenter(0, 4);
        return window;
    }
}
