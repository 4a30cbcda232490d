/*
 * Serves two prefabs with one generic layout: SecondWeapon and Pet call Build with their own
 * window type, and differ in the tip for the description, which is 0 for second weapons. A change
 * in Build therefore shows in both windows.
 */
namespace Vornic.Content;

/// <summary>The window with details of a second weapon or a pet.</summary>
static class GearDetailWindow
{
    const int AllPetsTip = 16010;

    [Template("Prefabs/UI/WeaponOtherMsgUI")]
    static Node SecondWeapon() => Build<WeaponOtherMsgUI>(about: 0);

    [Template("Prefabs/UI/WeaponPetMsgUI")]
    static Node Pet() => Build<WeaponPetMsgUI>(AllPetsTip);

    static Node Build<T>(int about)
        where T : GearMsgUI, new()
    {
        var window = Kit.Popup<T>(out var frame, 940, 1280, title: "m_Name", close: "m_Btn1");
        Kit.Image(frame, "m_qualityShadow", "UI/bg/quality_2", 680, 560).PinTop(170);
        PopupParts.Showcase(frame, "m_toGun", 265).PinTop(360);
        Kit.Text(frame, "m_WpnDetails", 820, 160, 37, Kit.Cream, tip: about, wraps: true).PinTop(700);

        var attack = Kit.Well(frame, "attack", 840, 116).PinTop(880);
        Kit.Text(attack, "m_title", 300, 70, 40, Kit.Pale, TextAlignment.Left, CommonTips.Attack).PinLeft(30, 2);
        Kit.Text(attack, "m_maxAtk", 440, 76, 58, Kit.Gold, TextAlignment.Right).PinRight(30, 2);
        // This row covers the place of m_maxAtk, which spans 30 to 470 from the right edge against
        // 20 to 500 here, so the two would overlap if shown together. Its numbers take 400 of 480
        // and leave 80 for the arrow of 52.
        var next = Kit.Node(attack, "m_Up1", 480, 80).PinRight(20, 2);
        Kit.Text(next, "m_oldAtk", 200, 76, 54).PinLeft(0);
        Kit.Icon(next, "arrow", "arrow", 52);
        Kit.Text(next, "m_newAtk", 200, 76, 56, Kit.Lime).PinRight(0);
        Arsenal.Bars(frame, 820, 62, numbers: true).PinTop(1030);
        return window;
    }

    [Sample(Wndid.WeaponOtherMsgUI)]
    static string Grenade() => "weapon_hgrenade";

    [Sample(Wndid.WeaponPetMsgUI)]
    static string Ninja() => "Ninja";
}
