/*
 * Builds the scrolling sheet of camp buffs and the two popups that describe a buff. Build places
 * hotspots named after the buffs, and BigCell and SmallCell lay out cells of the same sizes.
 * Detail makes the box and arrow for both popups, and RaiseDetail adds the button and price to one
 * of them. The table Rows drives the headings, locks and hotspots.
 */
using Vornic.DataMgr;
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>
/// The window with the buffs that the camp gives the hero. At the top is the buff that grows with the number of survivors, then a row for each
/// level of the camp.
/// </summary>
static class BuffsWindow
{
    const int TitleTip = 20071,
        CrowdTip = 20072,
        LearnTip = 20074;
    /// <summary>
    /// Three cells of 292 and two gaps of 12 give exactly the width of 900. The crowd's buff ends
    /// at 78 + 220 = 298, 18 above FirstRow. A row needs 78 + 272 = 350 of its 362.
    /// </summary>
    const float Width = 900,
        CellWidth = 292,
        Gap = 12,
        CellHeight = 272,
        RowHeight = 362,
        FirstRow = 316,
        PopupWidth = 780;

    /// <summary>The distance from the point where the window places a popup down to the upper edge of the buff.</summary>
    const float Drop = 150;

    /// <summary>
    /// The strings are buff ids and also become the names of the hotspots. The sheet's height
    /// counts on three rows, so a fourth needs that factor raised too.
    /// </summary>
    static readonly (int Name, string[] Buffs)[] Rows =
    [
        (7021, ["buff_atk", "buff_fireSpeed"]),
        (7022, ["buff_Beheading", "buff_second", "buff_robot"]),
        (7023, ["buff_seckill", "buff_critBoom", "buff_critIgnition"]),
    ];

    [Template("Prefabs/UI/CampBUFF")]
    static Node Build()
    {
        var window = Kit.Popup<CampBUFF>(out var frame, 1000, 1560, TitleTip, close: "CloseBtn");
        var list = Kit.Scroll(frame, "list", Width + 20, 1420);
        list.Parent!.PinTop(92);
        var sheet = Kit.Node(list, "sheet", Width, FirstRow + 3 * RowHeight);
        // Added before the buffs' hotspots, so that they lie over it and get their own taps.
        Kit.Hotspot(sheet, "maskBtn").FillParent();
        Heading(sheet, "title1", Look.Purple, Width, text: "TopName").PinTop(0);
        Kit.Hotspot(sheet, NpcMgr.CrowdBuff, Width, 220).PinTop(78);
        foreach (var (i, (name, buffs)) in Rows.Index())
        {
            float top = FirstRow + i * RowHeight;
            Heading(sheet, $"title{i + 2}", Look.Blue, Width, name).PinTop(top);
            // The locked heading lies at the same place as the plain one. Its number is one lower,
            // since title1 belongs to the crowd's buff: the first row has title2 and lock1.
            Kit.Icon(Heading(sheet, $"lock{i + 1}", Look.Dark, Width, name).PinTop(top), "icon", "lock", 50).PinLeft(20, 2);
            // Centres the row whatever its length: two buffs land at -152 and 152, three at -304,
            // 0 and 304.
            foreach (var (k, buff) in buffs.Index())
                Kit.Hotspot(sheet, buff, CellWidth, CellHeight).PinTop(top + 78, (k - (buffs.Length - 1) / 2f) * (CellWidth + Gap));
        }
        BigCell(sheet);
        SmallCell(sheet);
        // The popups hang on the frame and not on the sheet, so they do not scroll with the list.
        Detail<CampBUFF_TopItemDetail>(frame, "TopItemDetail", 270, "Icon");
        RaiseDetail(frame);
        return window;
    }

    static void BigCell(Node parent)
    {
        var cell = Kit.Cell<CampBUFF_ItemBig>(parent, "ItemBig", Width, 220, "Kit/Plate/Slate");
        // Lets touches pass the cell, so that they can reach a hotspot beneath it.
        cell.Get<Image>()!.TakesTouches = false;
        Emblem(cell, "goods", 180).PinLeft(22, 4);
        Kit.Text(cell, "desc", 430, 84, 34, Kit.Pale, TextAlignment.Left, CrowdTip, wraps: true).PinTopLeft(226, 24);
        Kit.Amount(cell, "gain", "AddText", "bullet", 220, 70).PinTopRight(24, 30);
        var bar = Kit.Bar(cell, "Progress", Look.Green, 640, 60).PinBottomRight(34, 36);
        var count = Kit.Node(bar, "NormalLevel").FillParent();
        // The right-aligned text ends at -104 + 100 = -4 and the left-aligned one starts at 96 -
        // 100 = -4, so the two numbers meet there. MaxLevel uses the same bar.
        Kit.Text(count, "CurText", 200, 50, 38, align: TextAlignment.Right).PinCenter(-104, 2);
        Kit.Text(count, "MaxText", 200, 50, 38, align: TextAlignment.Left).PinCenter(96, 2);
        Kit.Text(bar, "MaxLevel", 400, 50, 36, tip: CommonTips.Max).PinCenter(0, 2);
    }

    static void SmallCell(Node parent)
    {
        var cell = Kit.Cell<CampBUFF_ItemSmall>(parent, "ItemSmall", CellWidth, CellHeight, "Kit/Plate/Slate");
        cell.Get<Image>()!.TakesTouches = false;
        Emblem(cell, "goods", 150).PinTop(16);
        Kit.Badge(cell, "numberBg", Look.Green, 150, 50, "text").PinTop(146);
        Kit.Text(cell, "name", CellWidth - 12, 50, 30).PinBottom(22);
        Kit.Icon(cell, "UpdateIcon", "arrowUp", 60).PinTopRight(10, 14).Add<Nudge>().By = new(0, 8, 0);
    }

    /// <summary>A buff's picture, with its level or a lock at the corner.</summary>
    static Node Emblem(Node parent, string icon, float size)
    {
        // Level badge and lock take the same corner, so a caller or the cell's own code has to
        // hide one, as Detail does with the lock.
        var field = Kit.Well(parent, "emblem", size, size);
        Kit.Icon(field, icon, "star", size * .8f).PinCenter(0, 3);
        Kit.Badge(field, "lvBg", Look.Orange, 62, 50, "level").PinTopLeft(-14, -6);
        Kit.Icon(field, "lockIcon", "lock", 62).PinTopLeft(-14, -8);
        return field;
    }

    /// <summary>A box above a point, with an arrow that points down to it. Returns the box.</summary>
    static Node Detail<T>(Node parent, string name, float height, string icon)
        where T : UIView, new()
    {
        // The point has no size, and positive offsets go up. The box's lower edge is at 4 - 150 =
        // -146 for any height: 270 gives a centre of -11, 410 gives 59. The arrow hangs on the
        // point, so moving the box does not move it.
        var point = Kit.Cell<T>(parent, name, 0, 0);
        var box = Kit.Plate(point, "Box", Look.Cream, PopupWidth, height).PinCenter(0, height / 2 + 4 - Drop);
        box.Add<KeepInWindow>();
        box.Add<Opening>().Seconds = .14f;
        Kit.Image(point, "arrow", "Camp/Arrow", 56, 40).PinCenter(0, -2 - Drop);
        var emblem = Emblem(box, icon, 170).PinTopLeft(40, 36);
        emblem.Find("lockIcon")!.Hide();
        Kit.Text(box, "name", 470, 60, 44, Kit.Ink, TextAlignment.Left).PinTopLeft(234, 26);
        Kit.Text(box, "desc", 510, 146, 34, Kit.Brown, TextAlignment.Left, wraps: true).PinTopLeft(234, 88);
        return box;
    }

    static void RaiseDetail(Node parent)
    {
        var box = Detail<CampBUFF_ItemDetail>(parent, "ItemDetail", 410, "icon");
        Kit.Icon(box, "up", "arrowUp", 56).PinTopRight(26, 26);
        // This text shares the bottom of the box with the button, as upgrade and unlock share the
        // button's left side. They are alternatives.
        Kit.Text(box, "unlockTips", 700, 70, 40, 0xc0392b, outline: 0).PinBottom(66);
        var button = Kit.Button(box, "Button", Look.Green, 560, 124).PinBottom(34);
        Kit.Text(button, "upgrade", 280, 70, 42, tip: CommonTips.Upgrade).PinLeft(36, 4);
        Kit.Text(button, "unlock", 280, 70, 42, tip: LearnTip).PinLeft(36, 4);
        Kit.Amount(Kit.Image(button, "tag", "Kit/Pill", 200, 76).PinRight(26, 3), "price", "cost", "UI/Icon/t_7007", 180, 52, "heart").PinCenter(0, 3);
    }

    /// <summary>
    /// Both polygons start above the picture's upper edge, so no dark line closes the arrow's top
    /// where it meets the box.
    /// </summary>
    [Sprite("Camp/Arrow", 56, 40)]
    static void Arrow(Brush b) => b.Ink(Kit.Ink).Polygon(6, 0, -12, 56, -12, 28, 39).Ink(0xe8c98e).Polygon(4, 8, -14, 48, -14, 28, 31);

    /// <summary>
    /// Fills the camp and grants hearts before it raises buffs, buff_atk twice and buff_fireSpeed
    /// once, so that the first row is not uniform.
    /// </summary>
    [Sample(Wndid.CampBUFF)]
    static void Sample()
    {
        FillCamp();
        DevCommands.Grant(SpecialItemIdConstVal.RED_HEART, 55);
        foreach (string id in (string[])["buff_atk", "buff_atk", "buff_fireSpeed"])
            SystemMgr.Current.m_NpcMgr.RaiseBuff(TemplateHelper.GetCampBuffById(id)!);
    }
}
