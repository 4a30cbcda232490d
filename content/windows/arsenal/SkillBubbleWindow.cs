/*
 * Builds two windows with skill texts in a box through one generic method, given the window's
 * class and the number and height of the texts.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>A gun's plain or super skill, in words.</summary>
static class SkillBubbleWindow
{
    [Template("Prefabs/UI/WpnNormalSkillBubble")]
    static Node Skill() => Bubble<WpnNormalSkillBubble>(4, 92);

    [Template("Prefabs/UI/WpnSuperSkillBubble")]
    static Node SuperSkill() => Bubble<WpnSuperSkillBubble>(1, 150);

    static Node Bubble<T>(int lines, float high)
        where T : Component, new()
    {
        var window = Kit.Window<T>();
        // The extra 100 hold the title, which ends at 76, and a margin: 4 lines of 92 make a box
        // of 468, and the last text ends at 442.
        var box = Pointed(window, 760, 100 + lines * high);
        for (int i = 0; i < lines; i++)
            Kit.Text(box, $"m_desc{i + 1}", 690, high - 6, 32, align: TextAlign.Left, wraps: true).Top(80 + i * high);
        return window;
    }
}
