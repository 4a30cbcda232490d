/*
 * Builds the page of skills: a title and a notice, both made by ClosedPage, above a grid with one
 * cell of the class SkillUI_item.
 */
using static Vornic.Content.ClosedPage;

namespace Vornic.Content;

/// <summary>The hero's skills.</summary>
static class SkillPage
{
    const int SoonTip = 6330;

    [Template("Prefabs/UI/SkillUI")]
    static Node Build()
    {
        var page = Kit.Page<SkillUI>();
        var canvas = page.Find("Canvas1")!;
        Title(canvas, CommonTips.Skills);
        Soon(canvas, SoonTip).Top(Kit.HeadHeight + 150);
        // Two cells of 500 and the gap of 18 take 1018 of the 1020, so a wider cell or gap needs a
        // wider grid.
        var list = Kit.Grid(canvas, "list", 1020, 1100, 2, 500, 250, 18).Top(Kit.HeadHeight + 400);
        var cell = Kit.Cell<SkillUI_item>(list, "item", 500, 250, "Kit/Plate/Slate");
        Kit.Icon(cell, "icon", "star", 150).Left(26, 4);
        Kit.Text(cell, "title", 290, 56, 38, Kit.Gold, TextAlign.Left).Left(192, 62);
        Kit.Text(cell, "desc", 290, 120, 30, Kit.Pale, TextAlign.Left, wraps: true).Left(192, -34);
        return page;
    }
}
