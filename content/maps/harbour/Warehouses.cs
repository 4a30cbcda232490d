/*
 * Builds the map of a rainy yard with one road leaving to the right and another downwards. The
 * drawing lays out walls and ground, and Dress paints marks, sets out props and shuts both roads
 * behind visible obstacles. Positions fit two units per cell from the drawing's centre. Hatches,
 * cables and the tent belong together although they are placed by separate calls.
 */
using static Vornic.Content.HarbourMarks;
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The yard behind the warehouses in the rain, with the last generators.</summary>
static class Warehouses
{
    /// <summary>
    /// The heights 5 + 7 + 3 + 4 + 7 make 26 cells, so y runs from 26 to -26. The third row is the
    /// road at y 2 to -4, which breaks through the right wall.
    /// </summary>
    const string Drawing = """
        ###################  5
        ###.............###  7
        ###.===============  3
        ###.............###  4
        ###,,,,,===,,,,,###  7
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100008, Drawing, Dress) { Outskirts = (1, 1) };

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Weathered(0, 2, 13, 14);
            g.Damp(0, 0, 30, 30, .1f);
            g.Puddle(0, -5.4f, 1.9f, .8f);
            g.Puddle(-6, 1, 1.4f, 1);
            g.Puddle(6.4f, 7, 1.8f, .9f);
            g.Puddle(-3, 8.4f, 1.3f, .6f);
            g.Puddle(9, -2, 1.4f, .6f);
            g.Puddle(1.6f, -11, .8f, 1.4f);
            // Follows the middle of the road, whose centre is y = -1.
            g.Line(-10, -.9f, 20, -.9f, .13f, null, 1.4f, 1.2f);
            g.Cracks(0, 3, 9, 7);
            g.Hatch(-2.5f, 2, 1.4f, 1.4f);
            g.Hatch(2.5f, 2, 1.4f, 1.4f);
            g.Drain(0, -2.4f, 5, true);
            g.Chalk(-3.4f, -5.2f, Seven, 0xa8a69e, .34f, 1.2f);
            g.Stain(-4, -4, .7f);
            g.Chalk(0, 7, Anchor, 0x6c8ca0, .22f, 1.6f);
            // Starts at the upper edge of the left hatch and ends at y = 16, where the top wall
            // begins. The next cable does so from the right hatch.
            g.Cable("M-2.5 2.6 C-3 6 -1.6 8 -3.4 10.6 S-3 14 -2.4 16", 0x84502c);
            g.Cable("M2.5 2.6 C3.6 5 2.4 8.6 3.4 11 S2 14 2.6 16", 0x84502c);
            // Leads to the blue tent at (-11.4, -3.6).
            g.Cable("M-3 2 C-6 3 -7 -2 -11 -2.8");
            g.Leaflets(-7, -6, 2.5f, 12);
        });

        // Leftovers of the people who guard the generators.
        map.PutAll("upagain_spill", (-5.6f, 5, 70), (6.4f, 11.6f, 200));
        map.PutAll("burst_crate", (6.6f, 3.6f, 30), (-5.6f, 12.6f, 150));
        map.PutAll("sleeping_bag", (-8.4f, -6.4f, 70), (-9.2f, -.6f, 110));
        map.Put("rope_coil", 3.4f, -7.4f, 40);
        map.Put("fish_spill", 8.6f, -6, 80);

        map.Put("van", 11.6f, -9.6f, 4);
        map.Put("forklift", -7.4f, 9, 200);
        map.PutAll("cargo", (-11.9f, 14.9f, 4), (-10.6f, 15, 20), (5, 14.8f, 0));
        map.PutAll("pallets", (-10.6f, 3, 5), (9.8f, 10, 0));
        map.Put("container_green", 11.5f, 12.6f, 0);
        map.Put("skip_yellow", -9.4f, -10.4f, 90);

        map.PutAll("sandbags", (-12.5f, .6f, 84), (7.4f, -11.4f, -4));
        map.Put("tent_blue", -11.4f, -3.6f, 80);
        map.Put("suitcases", -8.6f, -3.8f, 30);

        map.Put("container_red", 16, 1.6f, 8);
        map.Put("barrier", 16.4f, -2.6f, 82);
        // Covers x 15.5 to 20.5 and y -5 to 5, more than the road's height, so no strip stays open
        // beside the container and the barrier.
        map.Close(18, 0, 5, 10);
        map.Put("car_police", 0, -16, 80);
        // Shares the police car's position; move both together.
        map.Beacon(0, -16, 1.3f, 0x2f6aff, 0xff3020);
        map.Put("police_fence", -1, -13.6f, 4);
        map.Put("police_fence", 1.2f, -13.8f, -5);
        // Starts at y = -15, just behind the fences, and runs past the lower edge at -26.
        map.Close(0, -21, 10, 12);

        map.Lamp(-5, -7.4f, 0);
        map.Lamp(5.4f, 9, 180);
        map.Lamp(-12.7f, -1.4f, -90);
        map.Lamp(6, -4.6f, 0);
        map.Lamp(-4.2f, 11.6f, 180);
        map.Lamp(3.8f, -12.1f, 90);

        map.Furnish(.35f);
    }
}
