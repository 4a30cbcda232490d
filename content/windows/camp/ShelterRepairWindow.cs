/*
 * Builds the bill for repairing the shelter as a bubble that follows a place in the scene. The
 * point follows, the frame hangs on it, and KeepInWindow is added to the frame alone.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window with the price for repairing the ruined shelter.</summary>
static class ShelterRepairWindow
{
    const int TitleTip = 20038;

    [Template("Prefabs/UI/CampRepairBuildUI")]
    static Node Build()
    {
        var window = Kit.Window<CampRepairBuildUI>();
        var point = Kit.Node(window, "m_TaskAdaptNode", 0, 0);
        point.Add<FollowNode>();
        // Half of 740 is 370, so the frame's lower edge is 20 above the point.
        var frame = Kit.Frame(point, 640, 740, TitleTip, "m_TitleText").PinCenter(0, 390);
        frame.Add<KeepInWindow>();
        var bill = Kit.Column(frame, "bill", 540, 420, 10).PinTop(96);
        bill.Get<Layout>()!.Alignment = .5f;
        // The column has room for three such rows and the medals: 4 × 96 + 3 × 10 = 414 of 420.
        var row = Kit.Cell<CampRepairBuildUI_needItem1>(bill, "m_needItem1", 540, 96, "Kit/Well");
        Kit.Icon(row, "m_taskIcon", "medal", 88).PinLeft(22, 2);
        Kit.Text(row, "m_prNum", 380, 64, 46, align: TextAlignment.Right).PinRight(34, 2);
        Substitute(bill, "m_NeedDiamond", "medal", "m_diamondnum", 540);
        Kit.Button(frame, "m_RewardBtn", Look.Green, 440, 130, tip: RepairTip, icon: "hammer").PinBottom(62);
        return window;
    }

    [Sample(Wndid.CampRepairBuildUI)]
    static void Sample() => FillCamp();
}
