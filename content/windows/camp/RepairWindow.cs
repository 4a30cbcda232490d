/*
 * Builds the four windows for repairing the bonfire, the kitchen, the cinema and the slide. They
 * differ only in their type, their title, the sentence about the trouble and the picture, which
 * they pass to the generic Build. The pictures are models of wrecks, painted by Broken under the
 * names that Build asks for.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window for repairing a worn-out building.</summary>
static class RepairWindow
{
    const int BonfireTip = 20032,
        FireIsOutTip = 20033,
        KitchenTip = 20034,
        StoveTip = 20035,
        CinemaTip = 18226,
        ProjectorTip = 20036,
        SlideTip = 18224,
        CollapsedTip = 20037;

    [Template("Prefabs/UI/CampRepairFireUI")]
    static Node Bonfire() => Build<CampRepairFireUI>(BonfireTip, FireIsOutTip, "camp_firepit");

    [Template("Prefabs/UI/CampRepairCookUI")]
    static Node Kitchen() => Build<CampRepairCookUI>(KitchenTip, StoveTip, "camp_stall1");

    [Template("Prefabs/UI/CampRepairMovieUI")]
    static Node Cinema() => Build<CampRepairMovieUI>(CinemaTip, ProjectorTip, "camp_cinema");

    [Template("Prefabs/UI/CampRepairSlideUI")]
    static Node Slide() => Build<CampRepairSlideUI>(SlideTip, CollapsedTip, "camp_slide");

    /// <summary>
    /// The type parameter decides which window class sits on the node, while the layout and the
    /// names of the widgets stay the same for all four.
    /// </summary>
    static Node Build<T>(int name, int trouble, string picture)
        where T : CampRepairUI, new()
    {
        var window = Kit.Window<T>();
        var root = Kit.Node(window, "m_RootNode").FillParent();
        Kit.Veil(root);
        var frame = Kit.Frame(root, 860, 1060, name, close: "m_Btn1");
        // Comes before the building so that it shines from behind it.
        Kit.Image(frame, "glow", "Kit/Glow", 560, 440).PinTop(50).Get<Image>()!.Alpha = .35f;
        Kit.Icon(frame, "building", "Camp/Broken/" + picture, 380).PinTop(80);
        Kit.Text(frame, "m_confirmtxt", 740, 120, 38, tip: trouble, wraps: true).PinTop(460);

        var price = Kit.Column(frame, "price", 640, 210, 12).PinTop(600);
        price.Get<Layout>()!.Alignment = .5f;
        Kit.Amount(Kit.Well(price, "material", 640, 104), "stock", "m_num", "medal", 560, 76, "m_icon").PinCenter(0, 2);
        // The medals' line stands under the material's, in the same column and with the same
        // width.
        Substitute(price, "m_NeedDiamond", "m_diamondicon", "m_diamondnum", 640);
        Kit.Button(frame, "m_Btn2", Look.Green, 480, 140, tip: RepairTip, icon: "hammer").PinBottom(70);
        return window;
    }

    /// <summary>
    /// The star matches the picture's name. For "Camp/Broken/camp_slide" it is "camp_slide", and
    /// WreckOf must know that name.
    /// </summary>
    [Sprite("Camp/Broken/*", 380, 380)]
    static void Broken(Brush b) => b.Model(Handiwork.WreckOf(b.WildcardMatch), 190, 190, 370, yaw: 24, pitch: 24);

    [Sample(Wndid.CampRepairFireUI), Sample(Wndid.CampRepairCookUI), Sample(Wndid.CampRepairMovieUI), Sample(Wndid.CampRepairSlideUI)]
    static void Sample() => FillCamp();
}
