/*
 * Makes both skill bubbles with one generic method, which differs by the number of texts and their
 * height; one sample method fills either, as both are passed as a SkillBubble.
 */
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The bubble that explains a gun's normal or super skill.</summary>
static class SkillBubbleWindow
{
    [Template("Prefabs/UI/WpnNormalSkillBubble")]
    static Node Skill() => Bubble<WpnNormalSkillBubble>(4, 108);

    [Template("Prefabs/UI/WpnSuperSkillBubble")]
    static Node SuperSkill() => Bubble<WpnSuperSkillBubble>(1, 180);

    static Node Bubble<T>(int lines, float high)
        where T : Component, new()
    {
        var window = Kit.Window<T>();
        // For 4 lines of 108 the box is 544 high, and the last text ends at 84 + 3 * 108 + 102 =
        // 510.
        var box = Pointed(window, 960, 112 + lines * high);
        for (int i = 0; i < lines; i++)
            Kit.Text(box, $"m_desc{i + 1}", 890, high - 6, 39, align: TextAlignment.Left, wraps: true).PinTop(84 + i * high);
        return window;
    }

    [Sample(Wndid.WpnNormalSkillBubble), Sample(Wndid.WpnSuperSkillBubble)]
    static void OfTheGunInHand(SkillBubble bubble) => bubble.Init(default, Samples.Gun);
}
