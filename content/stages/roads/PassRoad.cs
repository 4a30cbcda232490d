/*
 * Places snowy scenery with a RoadBuilder and paints the ground for its parts. The builder's
 * random numbers are seeded with 900003, so the layout is the same on each run. A new or changed
 * Scatter call shifts the random places of those after it.
 */
using static Vornic.Content.RoadBuilder;

namespace Vornic.Content;

/// <summary>A mountain road at night in falling snow.</summary>
static class PassRoad
{
    const int RadioTip = 14054;
    static readonly TimeOfDay Dusk = new(0xa8bcf4, .5f, 0x7088c4, 0x3c5090, new(.5f, -.45f, .9f));

    [Template("Prefabs/MapData/900003")]
    static Node Map()
    {
        var road = new RoadBuilder(900003, Dusk, Ground, radio: RadioTip);
        road.Row("guard_rail", -Edge - .25f, 4);
        road.Row("snow_pole", Edge + .3f, 5);
        // Gives each part one lantern in its middle, since 10 % 20 - 10 = 0. The light is a
        // separate node of the same part and moves along with it.
        for (float y = 10; y < Lap; y += Piece)
        {
            road.Put("lantern", Edge + .8f, y);
            road.Light(Edge + .7f, y, 2.9f, 0xffb765, 8);
        }
        road.Scatter(["fir", "fir", "snow_rock"], 30, (-8, -5.5f));
        road.Scatter(["fir"], 30, (-14, -8.5f), size: 1.35f);
        road.Scatter(["fir", "fir", "snow_rock"], 16, (6, 9), to: 42);
        road.Scatter(["fir"], 24, (11, 15), size: 1.35f);

        road.Put("chalet", 8.2f, 54, turn: -90);
        road.Put("snowman", 5.3f, 47.5f, turn: -150);
        road.Put("bus", 6.3f, 65, turn: 14);
        road.Scatter(["fir", "snow_rock"], 4, (6, 9), from: 72);
        road.Air("road_snow");
        return road;
    }

    static void Ground(FloorPainter g)
    {
        g.Fill(0xe4ecf8);
        g.Mottle(-15, -8.5f, 30, 17, 0x9ab0dc, 110, alpha: .16f);
        Asphalt(g, 0x50545e, 0xf0d060, 0xdfe6f0);
        // Painted after the asphalt, to overlap its edge by about .1. Using x as the shift makes
        // the two strips wave differently.
        foreach (float x in (float[])[-Edge - .9f, Edge - .1f])
            Band(g, x, 1, 0xf6faff, sway: .12f, shift: x); // strips that the snow plough has left
        g.Stains(-3, -8.5f, 6, 17, 0xe4ecf8, 16, size: .2f, alpha: .25f);
    }
}
