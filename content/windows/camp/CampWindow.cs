/*
 * Builds the camp's page and the layer that lies over it during a close-up. Build stacks full-size
 * layers from back to front and puts the bar and the two upgrade buttons between them. Buttons
 * that belong to places in the scene go through Floating, which makes them follow a node and
 * leaves them hidden until something shows them. CloseUp is a separate window that takes the
 * page's touches and sets its button's order from the page's entry in the window table. The eye
 * sprite for the page's buttons is painted here too.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>
/// The camp's page: a bar at the top, and buttons that float above the scene. Nothing else may block touches, since the scene is tapped too.
/// </summary>
static class CampWindow
{
    const int BuffsTip = 19000,
        TeamTip = 19001;
    /// <summary>
    /// Both plates of the bar use these, which keeps them level. The plate with the name ends at 16
    /// + 474 = 490 and the supplies start at 502.
    /// </summary>
    const float BarTop = Kit.HeadHeight - 6,
        BarHeight = 112,
        PinSize = 88;

    [Template("Prefabs/UI/CampsiteUI")]
    static Node Build()
    {
        var window = Kit.Canvas(Kit.Window<CampsiteUI>(), null);
        // The order of these calls decides what covers what. The pins come first, so that buttons
        // following the scene pass beneath the bar instead of over it.
        Pins(Layer(window, "Pins"));
        Layer(window, "m_TaskStateNode");
        Sights(window);
        Name(window);
        Supplies(window);
        Raise(window, "m_Buff", "m_BuffUpgrade", Look.Purple, "star", BuffsTip).PinTopRight(20, 200);
        // Hidden from the start, unlike the button for buffs above it. Raise returns the button
        // itself, so its label and arrow are hidden along with it.
        Raise(window, "m_team", "m_teamUpgrade", Look.Green, "shield", TeamTip).PinTopRight(20, 356).Hide();
        Layer(window, "m_CampViewNode");
        Layer(window, "m_RedHeartNode");
        Layer(window, "m_SpeechNode"); // on top, so that nothing covers the speech bubbles; it doesn't block touches
        return window;
    }

    /// <summary>
    /// An empty node as large as the window. It has no image of its own, so it only groups and
    /// orders what is put into it.
    /// </summary>
    static Node Layer(Node window, string name) => Kit.Node(window, name).FillParent();

    // ---- the bar ----

    static void Name(Node window)
    {
        var plate = Kit.Bare(window, "m_NameBg", "Kit/Plate/Cream", 474, BarHeight).PinTopLeft(16, BarTop);
        Kit.Icon(plate, "home", "Kit/Page/role", 92).PinLeft(12, 5);
        Kit.Text(plate, "m_CampName", 348, 44, 34, Kit.Brown, TextAlignment.Left).PinLeft(110, 24);
        var count = Kit.Row(plate, "count", 254, 38, 4).PinLeft(110, -18);
        Kit.Icon(count, "people", "people", 38);
        foreach (string name in (string[])["m_CurNpcNum", "m_MaxNpcNum"])
            Kit.Text(count, name, 80, 38, 32, Kit.Brown).Get<Text>()!.MaxAutoWidth = 80;
        Kit.Node(plate, "m_NameEffectNode", 0, 0);

        // Hangs 8 below the bar and starts hidden.
        var newcomers = Kit.Badge(window, "m_AddPeople", Look.Green, 160, 68).PinTopLeft(126, BarTop + BarHeight + 8).Hide();
        Kit.Icon(newcomers, "m_AddPerpleIcon", "people", 54).PinLeft(12, 2);
        Kit.Text(newcomers, "m_addPerpleNum", 84, 52, 40).PinRight(10, 2);
        newcomers.Add<PopUpAndFade>();
    }

    static void Supplies(Node window)
    {
        var plate = Kit.Bare(window, "m_ResourceBtn", "Kit/Plate/Slate", 398, BarHeight).PinTopLeft(502, BarTop);
        var row = Kit.Row(plate, "m_ResourceNode", 370, 50, 8).PinTop(8);
        row.Get<Layout>()!.Alignment = .5f;
        var cell = Kit.Cell<CampsiteUI_ResourceItemUI>(row, "m_ResourceItemUI", 181, 50);
        Kit.Icon(cell, "m_Materials", "box", 50).PinLeft(6);
        Kit.Text(cell, "m_Amount", 117, 44, 32, align: TextAlignment.Left).PinLeft(62);
        Kit.Text(Kit.Well(plate, "m_ResState", 350, 42).PinBottom(13), "m_CmpState", 336, 38, 32).PinCenter(0, 1);
    }

    /// <summary>
    /// The arrow named by mark starts hidden, and hiding it applies to the arrow alone: the button
    /// is returned visible.
    /// </summary>
    static Node Raise(Node window, string name, string mark, Look look, string icon, int words)
    {
        var button = Kit.Bare(window, name, "Kit/Button/" + look, 132, 132);
        Kit.Icon(button, "icon", icon, 80).PinCenter(0, 16);
        Kit.Text(button, "label", 140, 36, 27, tip: words).PinBottom(12);
        Kit.Icon(button, mark, "arrowUp", 52).PinTopLeft(-18, -16).Hide().Add<PressMePulse>();
        return button;
    }

    // ---- above the scene ----

    static void Pins(Node layer)
    {
        // Buttons of survivors are beside the head, because the task's bubble is above it.
        var beside = new Vector2(-74, -22);
        // Pin makes two nodes: an empty one with the given name, which follows the scene, and
        // inside it the button, named with "Btn" at the end and shifted by the offset. Showing or
        // hiding therefore concerns the outer node.
        Pin(layer, "m_OldWamonIcon", Look.Orange, "calendar", beside);
        Pin(layer, "m_DrstrangeIcon", Look.Blue, "crosshair", beside);
        // Multiplying by (-1, 1) mirrors the offset to (74, -22), on the other side of the head.
        Pin(layer, "m_RecycleIcon", Look.Green, "box", beside * new Vector2(-1, 1));
        Pin(layer, "m_ExcavatorIcon", Look.Blue, "bomb", new(0, 30));
        Pin(layer, "m_BadgeIcon", Look.Gold, "trophy", new(0, 40));
        Pin(layer, "m_RepairBuildIcon", Look.Red, "hammer", new(0, 56), 112).Add<PressMePulse>();
        // The countdown hangs on the button's parent, so it follows the same place without being
        // part of the button. The button reaches up to 40 + 44 = 84, and the text, 40 high around
        // 104, begins right there.
        Kit.Text(Pin(layer, "m_AdIcon", Look.Cream, "ad", new(0, 40)).Parent!, "m_AdCountDown", 150, 40, 32).PinCenter(0, 104);

        // This button follows the scene by itself, without an outer node, because it needs no
        // offset.
        var car = Floating(Kit.IconButton(layer, "m_BtnRandompass", Look.Orange, "people", PinSize));
        Kit.Text(Kit.RedDot(car, "m_newNumBg", 46), "m_newNum", 40, 32, 27).PinCenter(0, 2);
    }

    /// <summary>Creates a button that follows a place in the scene.</summary>
    static Node Pin(Node layer, string name, Look look, string icon, Vector2 offset, float size = PinSize) =>
        Kit.IconButton(Floating(Kit.Node(layer, name, 0, 0)), name + "Btn", look, icon, size).PinCenter(offset.X, offset.Y);

    /// <summary>
    /// Shared by what follows the scene. The widget is returned hidden, so a caller that needs it
    /// visible at once has to show it.
    /// </summary>
    static Node Floating(Node widget)
    {
        widget.Add<FollowNode>();
        widget.Add<Opening>();
        return widget.Hide();
    }

    static void Sights(Node window)
    {
        var eyes = Layer(window, "m_EyeNode");
        foreach (string name in (string[])["m_WarmEye", "m_TaletellingEye", "m_MovieEye", "m_SliderEye", "m_CookEye", "m_DanceEye"])
            Floating(Kit.IconButton(eyes, name, Look.Slate, "eye", PinSize));
        var repairs = Layer(window, "Repairs");
        // Only the hammer rocks. The component sits on the icon and not on the button, whose
        // position is already governed by FollowNode.
        foreach (string name in (string[])["m_RepariBonFire", "m_RepariMovie", "m_RepariSlider", "m_RepairCook"])
            Floating(Kit.IconButton(repairs, name, Look.Red, "hammer", 100)).Find("icon")!.Add<Rocking>();
    }

    [Sprite("Kit/Icon/eye")]
    static void Eye(Brush b)
    {
        // Painted from back to front: the white with its outline, the iris with radius 27, the
        // pupil with 14 and a glint up to the left.
        b.Outlined(6, b => b.Gradient(0xffffff, 0xd6deec, 30, 100).Path("M8 64 C30 22 98 22 120 64 C98 106 30 106 8 64 Z"), drop: 3);
        b.Gradient(0x6dd0fb, 0x2c6fc4, 40, 90).Dot(64, 64, 27).Ink(0x191d29).Dot(64, 64, 14).Ink(0xffffff).Dot(54, 53, 7);
    }

    /// <summary>The layer over the page during a close-up. Only its button and the drops can be touched.</summary>
    [Template(Wndid.CampViewBack)]
    static Node CloseUp()
    {
        var view = Kit.Window<CampViewBack>();
        // Has no picture but takes touches over the whole window, so that taps don't reach the
        // page below. It must be created before the button, or it would lie over it.
        Kit.Image(view, "catcher", "", 100, 100, touch: true).FillParent();
        var back = Kit.IconButton(view, "m_Btn2", Look.Orange, "back", 132).PinBottomLeft(30, Kit.FootHeight + 40);
        back.Add<Opening>();
        // Above the drops. Those that it covers can be picked up after the close-up.
        back.Add<Canvas>().Order = Wndid.gWndInfo[Wndid.CampsiteUI].Order;
        return view;
    }

    // The camp's new level has been celebrated.
    [Sample(Wndid.CampsiteUI)]
    static void Sample()
    {
        CampParts.FillCamp();
        // The level is calculated from the camp's data, so FillCamp has to run first. With both
        // levels equal, there is none left to announce.
        SystemMgr.Current.m_NpcMgr.CampShowLevel = SystemMgr.Current.m_NpcMgr.CalCampLevel();
    }
}
