/*
 * Builds the popup that compares a gun with its super version and asks for confirmation, and
 * supplies the samples for this popup and its success window.
 */
using Vornic.Data;

namespace Vornic.Content;

/// <summary>The window for upgrading a gun to a super gun. It shows the gun before and after.</summary>
static class SuperGunWindow
{
    const int QuestionTip = 16026;

    [Template("Prefabs/UI/SuperGunUI")]
    static Node Build()
    {
        var window = Kit.Popup<SuperGunUI>(out var frame, 940, 1120, GunWorkshopWindow.MakeSuperTip, close: "m_CloseBtn");
        // Rays, both pictures and the arrow share a centre line: 50 + 260 = 310, 166 + 145 = 311,
        // 96 + 215 = 311 and 270 + 40 = 310. Change a size and its top together.
        Kit.Rays(frame, "rays", 520).PinTop(50, 190);
        Kit.Icon(Kit.Rarity(frame, "from", 0, 290, 290).PinTop(166, -274), "m_fromGun", "chip", 260).PinCenter(0, 4);
        Kit.Icon(frame, "arrow", "arrow", 80).PinTop(270, -76);
        Kit.Icon(frame, "m_toGun", "chip", 430).PinTop(96, 200).Add<Rocking>();
        Kit.Text(frame, "m_Gain", 820, 84, 66, Kit.Lime).PinTop(530);
        Kit.Text(frame, "m_Confirmtxt3", 820, 116, 37, Kit.Pale, tip: QuestionTip, wraps: true).PinTop(622);
        WorkshopParts.SuperCosts(Kit.Well(frame, "price", 820, 124).PinTop(756), 640, 76).PinCenter(0, 2);
        Kit.Button(frame, "m_Btn1", Look.Slate, 320, 140, tip: CommonTips.Cancel).PinBottomLeft(60, 60);
        Kit.Button(frame, "m_Btn2", Look.Gold, 470, 140, tip: GunWorkshopWindow.MakeSuperTip).PinBottomRight(60, 60);
        return window;
    }

    [Sample(Wndid.SuperGunUI)]
    static object Cell() => WorkshopParts.CellOf(Wndid.WeaponRaiseUI, Launcher());

    /// <summary>
    /// The success window takes the item itself, whereas the popup above takes a cell. Owned
    /// already unlocks weapon_rpg in its fixed list, so that unlock runs twice.
    /// </summary>
    [Sample(Wndid.WeaponRaiseSucess_UI)]
    static ItemItem Launcher() => WorkshopParts.Owned("weapon_rpg");
}
