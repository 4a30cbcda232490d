/*
 * Builds a popup with a column and one cell as the pattern for a step, holding picture, title,
 * level, attack and a check mark.
 */
namespace Vornic.Content;

/// <summary>The window with all steps of a gun.</summary>
static class QualityListWindow
{
    const int TitleTip = 6216;

    [Template("Prefabs/UI/WeaponGunQulityListUI")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponGunQulityListUI>(out var frame, 900, 1310, TitleTip, close: "m_Btn1");
        var list = Kit.Column(frame, "list", 820, 1160, 12).PinTop(98);
        // Six cells of 180 take 1080 of the column's 1160; a seventh would need 1260 and not fit.
        var cell = Kit.Cell<WeaponGunQulityListUI_item>(list, "m_item", 820, 180, "UI/Icon/Skill/skill_1bg0");
        Kit.Icon(cell, "icon", "UI/Icon/Weapon/weapon_ak47", 190).PinLeft(20, 4);
        Kit.Text(cell, "title", 420, 64, 46, align: TextAlignment.Left).PinLeft(222, 42);
        Kit.Text(cell, "level", 326, 48, 32, Kit.Cream, TextAlignment.Left).PinLeft(222, -38);
        Kit.Text(cell, "attack", 250, 48, 32, Kit.Cream, TextAlignment.Right).PinRight(26, -38);
        Kit.Icon(cell, "here", "check", 70).PinRight(26, 38);
        return window;
    }
}
