/*
 * Lays out fields on both sides of a RoadBuilder's lap and paints the ground beneath them. The
 * objects stand at fixed places along y, so stretches such as maize and pumpkins follow each
 * other. Ground paints from the fields inwards to the road.
 */
using static Vornic.Content.RoadBuilder;

namespace Vornic.Content;

/// <summary>A road through fields on an autumn evening.</summary>
static class FarmRoad
{
    const int RadioTip = 14053;
    static readonly TimeOfDay Harvest = new(0xffd6a4, 1.12f, 0x8c90b8, 0xc89c78, new(-.7f, -.35f, .7f));

    [Template("Prefabs/MapData/900002")]
    static Node Map()
    {
        var road = new RoadBuilder(900002, Harvest, Ground, radio: RadioTip);
        road.Row("field_fence", -Edge - .5f, 4);
        // The last post stands at y = 42, which leaves the side open for the tractor at 47 and the
        // barn at 56.
        road.Row("field_fence", Edge + .5f, 4, to: 44);
        road.Row("telegraph_pole", Edge + 1.2f, 16);
        foreach (float x in (float[])[-6.4f, -9.4f, -12.4f])
            road.Row("maize", x, 3, to: 48);
        road.Put("scarecrow", -5.6f, 58, turn: 160, size: 1.2f);
        road.Scatter(["pumpkin"], 46, (-11, -5), from: 50);

        road.Scatter(["hay_bale"], 13, (5.8f, 11), to: 42);
        road.Put("tractor", 5.9f, 47, turn: -145);
        road.Put("barn", 9, 56, turn: -90);
        road.Put("barrels", 5.4f, 61);
        road.Scatter(["tree_autumn"], 6, (5.8f, 9), from: 64);
        road.Scatter(["tree_autumn", "tree"], 14, (12, 15), size: 1.2f);
        road.Air("road_leaves");
        return road;
    }

    static void Ground(FloorPainter g)
    {
        g.Fill(0xa88c48);
        for (float x = 5.4f; x < 16; x += .7f)
            g.Rect(x, -11, .22f, 22, 0x80642c, .45f); // stubble
        g.Rect(-16, -11, 11.2f, 22, 0x604834);
        for (float x = -16; x < -5; x += .75f)
            g.Rect(x, -11, .3f, 22, 0x403024, .6f); // furrows
        // Reaches from -5 to 5 and covers the inner edge of the ploughed field at -4.8. The
        // asphalt then covers its middle.
        Band(g, -5, 10, 0x66803c, sway: .14f); // verges
        g.Mottle(5.5f, -8.5f, 10, 17, 0xf0dc90, 40, alpha: .14f);
        Asphalt(g, 0x484850, 0xf0c840, 0xe8e0cc);
        g.Stains(-3.6f, -9, 7.2f, 18, 0xd0862e, 12, size: .12f, alpha: .8f); // leaves
    }
}
