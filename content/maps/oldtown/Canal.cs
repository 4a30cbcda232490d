/*
 * Lays out a map whose two ends are shut, the street at the top and the bridge at the bottom, with
 * a camp in the open ground between them. Map passes Drawing, the coarse plan of the ground, and
 * Dress, which adds the details, to the constructor. Dress paints the ground, puts things on it,
 * closes both ends, sets the lamps and calls Furnish last.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The canal at dusk, with a camp of people who need light.</summary>
static class Canal
{
    /// <summary>
    /// A character is two units wide, and the number after a row says how many two-unit steps it
    /// fills. The 34 steps run from y 34 down to -34, which puts the water at y -8 to -16 and the
    /// street's three = at x -7 to -1.
    /// </summary>
    const string Drawing = """
        #####..===..#########  9
        ###ooooooooooooooo###  10
        ###...............###  2
        ~~~~~~~~~ooo~~~~~~~~~  4
        .....................  3
        #####################  6
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100004, Drawing, Dress) { Outskirts = (0, 4) };

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Line(-4, 16, -4, 36, .13f, null, 1.4f, 1.2f);
            g.Puddle(-1, 2.2f, 1.4f, .6f);
            g.Puddle(7, 6, 1.1f, .7f);
            g.Puddle(-4.6f, 12, .8f, 1.3f);
            g.Puddle(-9, -4, 1.6f, .6f);
            g.Leaves(-7, 1, 4, 90);
            g.Leaves(9, 3, 5, 90);
            g.Chalk(1, -3.4f, Sos, 0xa8a69e, .14f, 1.1f);
            g.Cracks(0, 4, 6, 8);
            // The first two cables end beside the lamp strings put at y 15.4 and 15.6, and the
            // third ends at the radio, so move them together.
            g.Cable("M4.8 4.8 C5.6 8 7.4 7 7.4 10 S6 14 8 15.6", 0x84502c);
            g.Cable("M-4.8 6.4 C-3 9 .6 8 1.4 11 S1 14.6 2.4 15.6", 0x84502c);
            g.Cable("M-5.4 5.8 C-7 4.6 -8.6 6 -11.4 7.6");
            g.Newspapers(-4, -1, 2, 5);
        });

        map.Camp(10.4f, 9.6f, 10);
        map.Put("lamp_string", 10, 15.4f, 4, 1, false, 2.7f);
        map.Put("lamp_string", 4.2f, 15.6f, -2, 1, false, 2.7f);
        map.Put("couch", -12.8f, 6, 80);
        map.Put("radio", -11.6f, 8, 160);
        map.Put("sleeping_bag", -6.6f, 7, 60);
        map.Put("suitcases", 6.4f, 1, 10);
        map.Put("car_red", -8.8f, 11.9f, 78);
        map.Put("van", .9f, 21.4f, 176);

        map.PutAll("sandbags", (-4.6f, -7.3f, 6), (4.6f, -7.3f, -5));
        map.Put("crate", 13.4f, -6.6f, 15);
        map.Put("barrels", -13.55f, -2.6f);
        map.PutAll("crate", (11.2f, 14.6f, -6), (12.3f, 14.7f, 5), (13.5f, 14.6f, 0), (13.4f, 13.3f, 80), (13.4f, 12, 8));

        map.PutAll("police_fence", (-9.5f, 24.2f, -8), (-7.4f, 24, 0), (-5.3f, 24.3f, 9), (-3.2f, 24, 0), (-1.1f, 24.2f, -6));
        // Close takes a centre and a size: y 29 and depth 10 block y 24 to 34, from the fence to
        // the map's edge.
        map.Close(0, 29, 42, 10);
        map.PutAll("police_fence", (-2, -14.4f, 4), (0, -14.6f, -5), (2, -14.4f, 3));
        map.Close(0, -19, 42, 9);

        // The last number is the height, and -1.2 sets the boats below the banks.
        map.Put("boat", -9, -10.4f, 84, 1, false, -1.2f);
        map.Put("boat", 8.5f, -11.6f, 98, 1, false, -1.2f);

        map.Lamp(-6.4f, -2.6f);
        map.Lamp(6.6f, -3.6f);
        map.Lamp(-5, 9.2f);
        map.Lamp(5.4f, 8.4f);
        map.Lamp(10.8f, 1.4f);
        map.Lamp(-6.8f, 19);
        map.Lamp(-5, -17);

        map.Furnish(.3f);
    }
}
