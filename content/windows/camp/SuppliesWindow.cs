/*
 * Builds the popup about the camp's supplies. The cook's portrait and a text stand above a
 * scrolling list, whose cell shows a supply with a bar for its amount and two figures: the daily
 * use and the days that it lasts. Figure lays out both of these lines.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the camp's supplies and how long they last.</summary>
static class SuppliesWindow
{
    const int TitleTip = 20051,
        UsedTip = 20052,
        DaysTip = 20053,
        GotItTip = 20054;

    [Template("Prefabs/UI/CampResourcesDetailUI")]
    static Node Build()
    {
        var window = Kit.Popup<CampResourcesDetailUI>(out var frame, 920, 1150, TitleTip, close: "m_CloseBtn");
        Portrait(frame, "cook", "Npc_cook", 220).PinTopLeft(50, 104);
        Kit.Text(frame, "m_DName", 570, 76, 58, align: TextAlignment.Left).PinTopLeft(296, 104);
        Kit.Text(frame, "m_Text", 570, 140, 34, Kit.Pale, TextAlignment.Left, wraps: true).PinTopLeft(296, 182);

        var list = Kit.Scroll(frame, "list", 840, 570);
        // Scroll returns the inner list that takes the cells. The outer part is its parent, and
        // that is what has to be placed.
        list.Parent!.PinTop(344);
        var cell = Kit.Cell<CampResourcesDetailUI_ResourceItemUI>(list, "m_ResourceItemUI", 820, 264, "Kit/Well");
        Kit.Icon(cell, "m_Materials", "medal", 200).PinLeft(16, 2);
        Kit.Text(cell, "m_IName", 560, 56, 42, Kit.Gold, TextAlignment.Left).PinTopLeft(230, 16);
        Kit.Text(Kit.Bar(cell, "m_Progress", Look.Green, 560, 52).PinTopLeft(230, 78), "m_Amount", 400, 44, 34).PinCenter(0, 2);
        Figure(cell, UsedTip, "m_ConsumeADayAmount", 142);
        Figure(cell, DaysTip, "m_MaintainedDaysAmount", 194);
        Kit.Button(frame, "m_KnowBtn", Look.Green, 420, 130, tip: GotItTip).PinBottom(66);
        return window;
    }

    /// <summary>
    /// The caption ends at 230 + 380 = 610 and the number starts at 820 - 34 - 170 = 616. Lines are
    /// 48 high, so the callers' 142 and 194 leave a gap of 4.
    /// </summary>
    static void Figure(Node cell, int caption, string number, float below)
    {
        Kit.Text(cell, "caption", 380, 48, 32, Kit.Pale, TextAlignment.Left, caption).PinTopLeft(230, below);
        Kit.Text(cell, number, 170, 48, 38, align: TextAlignment.Right).PinTopRight(34, below);
    }

    [Sample(Wndid.CampResourcesDetailUI)]
    static void Sample() => FillCamp();
}
