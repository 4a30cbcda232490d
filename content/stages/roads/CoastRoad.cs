/*
 * Places scenery with a RoadBuilder, which also builds the rails, lanes and countdown, and returns
 * the builder as its root node. Ground is handed over as a callback that paints one part of the
 * lap, so its pattern has to continue at the ends.
 */
using static Vornic.Content.RoadBuilder;

namespace Vornic.Content;

/// <summary>A road along the sea on a sunny morning, with abandoned beach things.</summary>
static class CoastRoad
{
    const int RadioTip = 14052;
    static readonly TimeOfDay Morning = new(0xfff0cc, 1.02f, 0x84b0d0, 0x9cc8dc, new(.55f, -.35f, .85f));

    [Template("Prefabs/MapData/900001")]
    static Node Map()
    {
        var road = new RoadBuilder(900001, Morning, Ground, radio: RadioTip);
        road.Row("guard_rail", -Edge - .25f, 4);
        road.Row("palm", Edge + 1.1f, 8, turn: 60);
        road.Scatter(["sea_rock"], 16, (-11, -7.4f), size: 1.1f);
        road.Scatter(["parasol_red", "parasol_yellow"], 5, (-5.6f, -5.1f), from: 4, to: 34, size: .8f);
        road.Put("cutter_red", -9.5f, 46, turn: 20);
        road.Put("boat", -6.2f, 62, turn: -35);
        road.Put("lifebuoy", -5, 70, turn: 90);

        string[] huts = ["beach_hut_red", "beach_hut_blue", "beach_hut_yellow"];
        // The remainder repeats the three colours: i = 3 gives 0, red again. The last hut stands
        // at 6 + 2.9 * 6 = 23.4, before the van at 32.
        for (int i = 0; i < 7; i++)
            road.Put(huts[i % huts.Length], 7.2f, 6 + 2.9f * i, turn: -90);
        road.Put("van_green", 6.4f, 32, turn: 25);
        road.Put("suitcases", 5.4f, 29.5f);
        road.Put("lighthouse", 8, 48);
        road.Put("car_blue", 6, 66, turn: -160);
        road.Scatter(["bush", "sea_rock", "bush"], 16, (5.8f, 9), from: 36);
        road.Scatter(["palm", "palm", "bush"], 22, (9.5f, 14));
        road.Air("road_draught");
        return road;
    }

    static void Ground(FloorPainter g)
    {
        g.Fill(0xb8a070);
        Band(g, 5.8f, 12, 0x5c8444, sway: .4f); // dune grass
        g.Mottle(7.5f, -8.5f, 8, 17, 0x34602c, 60, alpha: .16f);
        // The order matters from here to the deepest water: each band starts at -17 and covers the
        // one before except for a strip at its right. The wet sand ends near x = -6, the surf near
        // -6.4.
        Band(g, -17, 11, 0x9c845c, sway: .35f); // wet sand
        Band(g, -17, 10.6f, 0xd0dcdc, sway: .35f); // surf
        Band(g, -17, 10.3f, 0x40a8a8, sway: .3f, shift: .15f);
        Band(g, -17, 9.1f, 0x2488a8, sway: .4f, shift: .5f);
        Band(g, -17, 7.2f, 0x1c649c, sway: .5f, shift: 1.1f);
        Band(g, -7.8f, .14f, 0xb8d8dc, sway: .35f, shift: .4f); // the next waves
        Band(g, -9.7f, .1f, 0x70b0c4, sway: .45f, shift: 1);
        g.Rect(-Edge - .5f, -11, 2 * Edge + 1, 22, 0x8a847a); // kerbs
        Asphalt(g, 0x484a52, 0xd0ccc0, 0xd0ccc0);
    }
}
