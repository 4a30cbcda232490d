/*
 * Builds the map of a ferry terminal whose upper edge is the side of a ship. Map combines the text
 * drawing with Dress, which paints the ground first, then floats the ship, blocks the edges and
 * sets out props, lamps and gulls. Coordinates fit two units per cell from the drawing's centre,
 * so they depend on the drawing's size. Most of the larger props stand along the edges to keep the
 * middle open for crowds.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The ferry terminal at sunset, below a freighter.</summary>
static class Terminal
{
    /// <summary>
    /// The row heights add up to 6 + 3 + 14 + 7 = 30 cells, so y runs from 30 to -30. Water fills y
    /// 30 to 18, and the open ground between the walls is 15 cells wide, from x = -15 to 15.
    /// </summary>
    const string Drawing = """
        ~~~~~~~~~~~~~~~~~~~~~  6
        ###...............###  3
        ###..===========..###  14
        #####,,,,===,,,,#####  7
        """;

    public static readonly Map Map = new(Harbour.Yard, Seed: 100010, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Weathered(0, 1, 15, 16);
            g.Line(-15, 15.2f, 15, 15.2f, .2f, 0x3a3e46);
            g.Line(-15, 13.4f, 15, 13.4f, .2f, 0x3a3e46);
            g.Line(-15, 11.6f, 15, 11.6f, .16f, 0xa8843a);
            g.Line(-5, -14, -5, 11, .13f, null, 1.6f, 1.2f);
            g.Line(5, -14, 5, 11, .13f, null, 1.6f, 1.2f);
            g.Puddle(-2, -6, 1.6f, .9f);
            g.Puddle(4, 3, 2, 1);
            g.Puddle(-7, 6, 1.6f, .8f);
            g.Puddle(8, -9, 1.2f, .8f);
            g.Stain(0, 0, 1);
            g.Cracks(0, -4, 10, 7);
            g.Cracks(0, 8, 10, 7);
            g.Hatch(0, -13.4f, 3, 1);
            g.Hatch(-8, 7, 1.6f, 2);
            g.Chalk(7.4f, -6, One, 0xa8843a, .4f, 1.5f);
            g.Chalk(0, 4, Sos, 0xa8a69e, .24f, 2);
            g.Skid(2, -16, 0, -10, .5f);
            g.Leaflets(0, 8, 5, 40);
            g.Leaflets(1, -6, 5, 16);
            // Both ropes start at y = 17.2 on the bollards at x = -6 and 6, so they have to follow
            // if those move.
            g.Hawser("M-6 17.2 C-5 14 -8 13.6 -7 11 S-9.6 9.6 -10.6 10.6");
            g.Hawser("M6 17.2 C5 15 8.6 14 8.4 12");
        });

        // Four pieces in even steps of 12, from x = -18 to 18, make up one hull. The bridge has to
        // move with them.
        map.Afloat("ship_red", -18, 19.8f);
        map.Afloat("ship_red", -6, 19.8f);
        map.Afloat("ship_red", 6, 19.8f);
        map.Afloat("ship_red", 18, 19.8f);
        map.Afloat("ship_bridge", -9, 20, 0, 4.1f);

        // Placed in the corners, so that no boss can block a gap behind them.
        map.Put("crane_yellow", 13, 15.2f, 6);
        map.Put("crane_yellow", -13, 15.2f, -8);
        // Blocks x 11.6 to 15.2 and y 13.6 to 18, from the crane's inner side to the wall and the
        // water. The next call mirrors it.
        map.Close(13.4f, 15.8f, 3.6f, 4.4f);
        map.Close(-13.4f, 15.8f, 3.6f, 4.4f);
        map.Put("cargo", 13.2f, 14.8f, 96, 1, solid: false).Put("cargo", -13.2f, 14.8f, 82, 1, solid: false); // so that nobody tries to run through below them
        // Spans the whole width from x = -15 to 15 and y 17.2 to 18.4, so it covers the water's
        // edge at 18.
        map.Close(0, 17.8f, 30, 1.2f); // along the hull
        map.PutAll("bollard", (-6, 17.2f, 0), (0, 17.2f, 0), (6, 17.2f, 0));

        // End to end, since a crowd would shut in whoever ran into a gap between them.
        map.Put("container_blue", -13.7f, 3, 0);
        // The containers follow each other in steps of about 6.6. Moving a single one opens the
        // kind of gap this row is meant to avoid.
        map.Put("container_red", -13.7f, -3.6f, 0);
        map.Put("container_green", -13.7f, -10.3f, 0);
        map.Put("container_yellow", 13.7f, 3.4f, 0);
        map.Put("container_blue", 13.7f, -3.2f, 0);
        map.Put("container_white", 13.7f, -9.9f, 0);
        map.Put("skip_green", -11.6f, -14.7f, 90);

        // Luggage of the passengers.
        map.PutAll("suitcases", (-2.6f, 10, 10), (1, 11, 70), (-4.6f, 8.6f, 140), (3.6f, 7, 200), (-1, -2.4f, 40));
        map.PutAll("life_jackets", (2.6f, -1.4f, 30), (-3.4f, -9, 140), (-2, 13, 250), (8.6f, 6.6f, 80));
        map.PutAll("gulls_standing", (3.4f, 14.4f, 0), (-9.6f, -7, 120));
        map.Put("upagain_spill", 3.4f, -10.4f, 60);
        map.Put("pram", .8f, 8.4f, 30);
        map.Put("bus", 10.4f, -14.4f, 88);
        map.Put("forklift", -7, -1, 40);
        map.Put("cargo", 6.8f, .6f, 10);

        map.Put("police_fence", -1, -18.2f, 4);
        map.Put("police_fence", 1.1f, -18, -5);
        // Begins at y = -18, level with the two fences, and reaches the drawing's lower edge at
        // -30.
        map.Close(0, -24, 10, 12);

        map.Lamp(-5, -4, 0);
        map.Lamp(5, -5, 0);
        map.Lamp(-5, 10.8f, 0);
        map.Lamp(7, 11, 0);
        map.Lamp(-8.5f, -14.8f, 0);

        map.Gulls((0, 18, 6), (8, 19, 5));
    }
}
