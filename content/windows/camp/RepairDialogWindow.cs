/*
 * Builds two dialogs that ask before a repair is paid with medals, one for a single building and
 * one for the whole shelter. Both come from the generic Build, which makes the frame, a row of
 * materials and the line with the medals. The sample opens either window and then tells it what to
 * repair.
 */
using Vornic.DataMgr;
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window that asks before medals are spent on a repair.</summary>
static class RepairDialogWindow
{
    const int QuestionTip = 20040;

    [Template("Prefabs/UI/CampReapirTakeDiamondUI")]
    static Node OneBuilding()
    {
        var window = Build<CampReapirTakeDiamondUI>(out var materials, "m_takeIcon");
        // Build hands out its row of materials so that more can be appended: a plus sign and a
        // second well, which has an icon but no number.
        Kit.Text(materials, "and", 70, 80, 64, text: "+");
        Kit.Icon(Kit.Well(materials, "substitute", 216, 220), "m_takeIcon2", "box", 140);
        return window;
    }

    [Template("Prefabs/UI/CampReapirAllBuildTakeDiamondUI")]
    static Node Shelter() => Build<CampReapirAllBuildTakeDiamondUI>(out _, "m_takeIcon1", "m_takeIcon2", "m_takeIcon3");

    static Node Build<T>(out Node materials, params string[] icons)
        where T : CampRepairDialog, new()
    {
        var window = Kit.Popup<T>(out var frame, 860, 830, RepairTip, close: "m_Btn1");
        Kit.Text(frame, "m_confirmtxt", 740, 120, 40, tip: QuestionTip, wraps: true).PinTop(100);
        materials = Kit.Row(frame, "materials", 680, 220).PinTop(240);
        materials.Get<Layout>()!.Alignment = .5f;
        // Numbers start at 1, so the first icon gets "m_confirmtxt_1". Three wells take 3 × 216 =
        // 648 of the row's 680.
        foreach (var (i, icon) in icons.Index())
            Stock(Kit.Well(materials, "material", 216, 220), icon, $"m_confirmtxt_{i + 1}");
        Substitute(frame, "substitute", "m_Diamondicon", "m_DiamondNum", 680).PinTop(478);
        Kit.Button(frame, "m_Btn2", Look.Green, 480, 140, tip: RepairTip, icon: "hammer").PinBottom(70);
        return window;
    }

    [Sample(Wndid.CampReapirTakeDiamondUI), Sample(Wndid.CampReapirAllBuildTakeDiamondUI)]
    static void Sample()
    {
        FillCamp();
        // Scheduled instead of called directly, because TellWhatToRepair looks for windows that
        // are already open.
        General.mg.Node.After(0, Clock.Unpaused, TellWhatToRepair);
    }

    static void TellWhatToRepair()
    {
        var (windows, life) = (UIManager.Instance, SystemMgr.Current.m_CampNpcBhvrMgr);
        // The sample serves both windows, and the null checks skip the one that isn't open.
        windows.GetOpenPanelCompent<CampReapirTakeDiamondUI>(Wndid.CampReapirTakeDiamondUI)?.SetRepairType(RepairGoodsType.Cook, life.RepairCook, null);
        windows.GetOpenPanelCompent<CampReapirAllBuildTakeDiamondUI>(Wndid.CampReapirAllBuildTakeDiamondUI)?.SetRepairInfo(life.RepairBuild, null);
    }
}
