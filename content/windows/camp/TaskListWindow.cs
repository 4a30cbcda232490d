/*
 * Builds the task window as one scrolling list and fills the camp for a sample. Build puts two
 * headings, two texts for empty lists and one cell of each kind into the list. Both kinds of cell
 * come from the generic Cell, so they have the same node names and layout and differ only in their
 * component. Cell in turn uses Face for each look that its button can take.
 */
using Vornic.DataMgr;
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with all tasks: those of the old woman, and the daily ones of the other survivors.</summary>
static class TaskListWindow
{
    const int TitleTip = 20081,
        LastingTip = 20082,
        DailyTip = 20083,
        NothingTip = 20084,
        NoWishesTip = 20085,
        UnderWayTip = 20086;
    const float Width = 920;

    [Template("Prefabs/UI/CampTaskDetails")]
    static Node Build()
    {
        var window = Kit.Popup<CampTaskDetails>(out var frame, 1000, 1560, TitleTip, close: "m_CloseBtn");
        // The list is 12 wider than its cells. From the top, 90 + 1420 = 1510, which leaves 50 of
        // the frame's 1560 free below it.
        var list = Kit.Scroll(frame, "list", Width + 12, 1420, gap: 12);
        list.Parent!.PinTop(90);
        Heading(list, "m_TotalTaskNode", Look.Purple, Width, LastingTip);
        Kit.Text(list, "m_none", Width, 110, 36, Kit.Pale, tip: NothingTip);
        Heading(list, "m_DayTaskNode", Look.Blue, Width, DailyTip);
        Cell<CampTaskDetails_TotalTaskItem>(list, "m_TotalTaskItem");
        Cell<CampTaskDetails_DayTaskItemUI>(list, "m_DayTaskItemUI");
        Kit.Text(list, "m_noWishes", Width, 110, 36, Kit.Pale, tip: NoWishesTip);
        return window;
    }

    /// <summary>
    /// The columns must fit into Width: the target ends at 16 + 178 = 194, the texts run from 208
    /// to 678, and the award and the button start at 920 - 20 - 206 = 694. If one grows, its
    /// neighbour has to move.
    /// </summary>
    static void Cell<T>(Node list, string name)
        where T : CampTaskCell, new()
    {
        var cell = Kit.Cell<T>(list, name, Width, 236, "Kit/Plate/Cream");
        var target = Kit.Well(cell, "target", 178, 186).PinLeft(16, 4);
        Kit.Icon(target, "m_TargetIcon", "people", 130).PinTop(8);
        Kit.Text(target, "m_TaskTargetAmount", 140, 48, 38, align: TextAlignment.Right).PinTopRight(12, 94);
        Kit.Text(target, "m_IName", 168, 36, 26, Kit.Pale).PinBottom(10);
        Kit.Text(cell, "m_Title", 470, 52, 38, Kit.Ink, TextAlignment.Left).PinTopLeft(208, 16);
        Kit.Text(cell, "m_TaskTargetText", 470, 88, 30, Kit.Brown, TextAlignment.Left, wraps: true).PinTopLeft(208, 68);
        Kit.Text(Kit.Bar(cell, "m_Progress", Look.Orange, 470, 46).PinTopLeft(208, 162), "m_Amount", 300, 40, 30).PinCenter(0, 2);

        var award = Kit.Image(cell, "m_Award", "Kit/Pill", 206, 84).PinTopRight(20, 22);
        Kit.Amount(award, "amount", "m_AwardAmount", "coin", 190, 54, "m_AwardIcon").PinCenter(0, 3);
        var button = Kit.Button(cell, "m_Btn", Look.Grey, 206, 100).PinTopRight(20, 112);
        // The faces are added after this clock and are as large as the button, so a shown face
        // covers it.
        Kit.Icon(button, "waits", "clock", 56).PinCenter(0, 4);
        Face(button, "m_OnGoing", Look.Grey, UnderWayTip);
        Face(button, "m_Claimable", Look.Green, CommonTips.Claim).Add<PressMePulse>();
        // This face has a tick in place of words, so Face gets no tip and the tick goes onto the
        // node it returns.
        Kit.Icon(Face(button, "m_Received", Look.Slate), "tick", "check", 70).PinCenter(0, 4);
    }

    /// <summary>The look of the button in one state of the task.</summary>
    static Node Face(Node button, string name, Look look, int tip = 0)
    {
        var face = Kit.Image(button, name, "Kit/Button/" + look, 206, 100);
        if (tip != 0)
            Kit.Text(face, "label", 186, 60, 34, tip: tip).PinCenter(0, 4);
        return face;
    }

    [Sample(Wndid.CampTaskDetails)]
    static void Sample()
    {
        FillCamp();
        SystemMgr.Current.m_NpcMgr.AchievementMap["11"] = SystemMgr.Current.m_NpcMgr.MakeNpcQuestItemDTO("", (int)SpecialAchievement.ACHIEVEMENT_SLIDER);
        foreach (var material in TemplateHelper.CampRecycleConfig.items)
            DevCommands.Grant(material.id, 7);
    }
}
