/*
 * Builds the popup for the rescue squad: its picture and level at the top, a list of what the
 * levels add, and the upgrade button or a message at the bottom. The list and the sprites in Level
 * both rely on Gains, which has one model for each level.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the rescue squad's levels.</summary>
static class RescueTeamWindow
{
    const int TitleTip = 18401,
        AboutTip = 18402,
        FirstLevelTip = 18403,
        TopLevelTip = 4383;

    /// <summary>
    /// The model for level n is at index n - 1. The length also sets the number of rows, so a
    /// further level needs its own text as well.
    /// </summary>
    static readonly string[] Gains = ["ak47", "rpg", "elecgun", "goods_bomb"];

    [Template("Prefabs/UI/CampSkillDetail")]
    static Node Build()
    {
        var window = Kit.Popup<CampSkillDetail>(out var frame, 900, 1250, TitleTip, close: "m_Btn1");
        var field = Kit.Rarity(frame, "field", 2, 300, 300).PinTopLeft(50, 104);
        Kit.Icon(field, "m_skillIcon", "", 256).PinCenter(0, -4);
        Kit.Badge(field, "levelBg", Look.Orange, 84, 70, "m_lv").PinTopLeft(-12, -10);
        Kit.Text(frame, "about", 470, 280, 36, Kit.Pale, TextAlignment.Left, AboutTip, wraps: true).PinTopRight(50, 110);

        // Four rows with their gaps take 4 × 126 + 3 × 10 = 534 of the 540.
        var levels = Kit.Column(frame, "m_lvMsgBox", 800, 540, 10).PinTop(428);
        for (int level = 1; level <= Gains.Length; level++)
        {
            var entry = Kit.Node(levels, $"m_lvMsg{level}", 800, 126);
            Kit.Image(entry, $"m_lvBg{level}", ResPathDef.CAMP_SKILL_BG_NONE, 800, 126);
            Kit.Text(entry, "number", 70, 80, 56, text: $"{level}").PinLeft(22, 3);
            Kit.Icon(entry, "picture", $"UI/Icon/Camp/icon{level}", 116).PinLeft(92, 4);
            // The texts must have consecutive numbers: level 3 reads 18403 + 3 - 1 = 18405.
            Kit.Text(entry, "gain", 540, 100, 36, align: TextAlignment.Left, tip: FirstLevelTip + level - 1, wraps: true).PinLeft(228, 4);
        }
        // This text, the next one and the button share the space at the bottom. The button covers
        // 70 to 240 and the texts lie within that, so showing one calls for hiding the others.
        Kit.Text(frame, "m_activeTip", 760, 130, 38, Kit.Gold, wraps: true).PinBottom(90);
        Kit.Text(frame, "m_maxTip", 760, 80, 48, Kit.Gold, tip: TopLevelTip).PinBottom(115);
        Kit.Price(Kit.Button(frame, "m_UpBtn", Look.Green, 480, 170, tip: CommonTips.Upgrade).PinBottom(70), "m_RanCmNum", "medal", "m_RanCmIcon");
        return window;
    }

    /// <summary>The pictures of what each level adds, coming down on parachutes.</summary>
    [Sprite("UI/Icon/Camp/icon*", 256, 256)]
    static void Level(Brush b)
    {
        b.Model("parachute", 128, 108, 200, yaw: 20, pitch: 14);
        // Painted after the parachute and so in front of it. For "icon1" the index is 0, which
        // gives "ak47"; a number beyond the list would throw.
        b.Transformed(128, 184, 1, -10, b => b.Model(Gains[Parse.Int(b.WildcardMatch) - 1], 0, 0, 200, yaw: 90, pitch: 10));
    }

    [Sample(Wndid.CampSkillDetail)]
    static void Sample() => FillCamp();
}
