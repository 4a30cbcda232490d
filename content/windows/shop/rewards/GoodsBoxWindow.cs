/*
 * Builds the window for a box of items from the shared parts in BoxParts, but with a row for
 * several things instead of a single prize.
 */
using Vornic.DataMgr;
using static Vornic.Content.BoxParts;

namespace Vornic.Content;

/// <summary>The window for opening a box of items, a reward for time spent in the game.</summary>
static class GoodsBoxWindow
{
    /// <summary>
    /// The assignment sets the box type in the manager, and its value is also what the sample
    /// returns.
    /// </summary>
    [Sample(Wndid.GetRewardUI2)]
    static object Sample() => SystemMgr.Current.m_MiscMgr.FallBoxType = GetRewardUI2.CampBox;

    [Template("Prefabs/UI/GetRewardUI2")]
    static Node Build()
    {
        var window = Window<GetRewardUI2>(out var box);
        // Three pictures lie on the same spot and only the closed box starts visible.
        Picture(box, "airdropicon_close", "boxclose4");
        Picture(box, "airdropicon_open", "boxopen4").Hide();
        Picture(box, "airdropicon_open_energy", "boxopen4_energy").Hide();
        Light(window, "light");
        var row = Kit.Row(window, "things", 1000, 250, 24).PinCenter(0, 490);
        row.Get<Layout>()!.Alignment = .5f;
        var cell = Kit.Cell<GetRewardUI2_item>(row, "item", 210, 250, "Kit/Rarity/2");
        Kit.Icon(cell, "icon", "bolt", 140).PinCenter(0, 30);
        Kit.Text(cell, "num", 180, 56, 46).PinBottom(18);
        Kit.Button(window.Find("Choices")!, "Btn2", Look.Green, 600, 180, tip: CommonTips.WatchAd, icon: "ad", size: 60).PinTop(0).Add<PressMePulse>();
        // This button belongs to the window and not to "Choices", so it stays when that node is
        // hidden.
        Kit.Button(window, "Btn", Look.Slate, 380, 130, tip: CommonTips.Close).PinBottom(270);
        return window;
    }
}
