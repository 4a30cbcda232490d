/*
 * Builds the window for a finished super gun: the new picture on gold, and a plate with the old
 * picture and the attack with its gain. Its sample data comes from SuperGunWindow.Launcher.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window after a gun has become a super gun.</summary>
static class SuperGunSuccessWindow
{
    const int TitleTip = 16027;

    [Template("Prefabs/UI/WeaponRaiseSucess_UI")]
    static Node Build()
    {
        var window = Triumph<WeaponRaiseSucess_UI>(out var all, TitleTip);
        Golden(all, "NextWpnIcon", 380);
        var change = Kit.Plate(all, "change", Look.Dark, 900, 210).PinTop(910);
        Kit.Icon(change, "CurWpnIcon", "chip", 190).PinLeft(30, 4);
        Kit.Text(change, "label", 600, 54, 38, Kit.Pale, tip: CommonTips.Attack).PinCenter(100, 56);
        var numbers = Kit.Row(change, "numbers", 600, 100, 24).PinCenter(100, -26);
        numbers.Get<Layout>()!.Alignment = .5f;
        // The limits equal the boxes' widths, so both numbers and the gap of 24 take at most 594
        // of the row's 600.
        Kit.Text(numbers, "CurVal", 280, 96, 76).Get<Text>()!.MaxAutoWidth = 280;
        Kit.Text(numbers, "IncreaseVal", 290, 96, 76, Kit.Lime).Get<Text>()!.MaxAutoWidth = 290;
        return window;
    }
}
