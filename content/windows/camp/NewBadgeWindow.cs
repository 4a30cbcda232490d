/*
 * Builds the window for a new badge from CampParts.Prize, adding the badge's picture, its name and
 * a line of detail.
 */
using Vornic.Data;

namespace Vornic.Content;

/// <summary>The window that presents a new badge.</summary>
static class NewBadgeWindow
{
    const int TitleTip = 20023;

    [Template("Prefabs/UI/CampBadgeSuccessUI")]
    static Node Build()
    {
        var window = CampParts.Prize<CampBadgeSuccessUI>(out var all, TitleTip);
        Kit.Icon(all, "m_BrageIcon", "", 620).PinTop(210).Add<PopInAndPulse>();
        Kit.Text(all, "m_BrageDes", 900, 100, 72).PinTop(860);
        Kit.Text(all, "m_Detail", 900, 70, 44, Kit.Pale).PinTop(970);
        return window;
    }

    /// <summary>
    /// Takes the fifth badge, so the table needs at least five.
    /// </summary>
    [Sample(Wndid.CampBadgeSuccessUI)]
    static CampBadgeItem Spoon() => TemplateHelper.CampBadgeConfig.items[4];
}
