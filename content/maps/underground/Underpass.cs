/*
 * Builds a bent passage with a trail for the player to follow. Map passes Drawing and Dress on
 * with a copy of the Station theme that has yellow tiles. Dress paints the line, drains, prints
 * and chalk, then places the fort, kiosks, pillars and lamps, and calls Furnish last. Several
 * painted marks start or end at placed things, so their coordinates belong together.
 */
namespace Vornic.Content;

/// <summary>A passage with two bends and closed kiosks. Small wet footprints lead through it to a fort of blankets.</summary>
static class Underpass
{
    const string Drawing = """
        #######################  8
        ########yyyyyyyyyy#####  6
        #####yyyyyyyyyyyyy#####  5
        #####yyyyyyyyyy########  6
        #######################  8
        """;

    public static readonly Map Map = new(Underground.Station with { Houses = Vaults.YellowTiles }, Seed: 400009, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The two corners follow the shift of the floor from left to right: the line enters at
            // x -3 and leaves at x 3.
            g.Route("M-3 -17 V-4 L3 2 V17", 0x38705c)
                .Drain(-3, -11, 3, across: true)
                .Drain(3, 6, 3, across: true)
                .Puddle(-3, -13, 1.6f, .9f)
                .Puddle(5, -2, 1.2f, .7f);
            // The trail starts in the puddle at (-3, -13) and stops at (4, 13), before the fort.
            g.Footprints("M-3 -13 C0 -11 2 -9 1 -7 S-8 -5 -7 -1 S4 -2 7 1 S0 6 -1 8 S2 12 4 13");
            g.Chalk(-.6f, -4, Stories.Arrow, size: .7f).Chalk(1, 3.4f, Stories.Hopscotch).Chalk(6.6f, 10.6f, Stories.Smile);
            g.Chalk(1.4f, 11.6f, "M0 -1.1 V.2 C-.6 .4 -.4 1.2 0 1.2 C.4 1.2 .6 .4 0 .2"); // Milo's sign: a spoon
            g.Newspapers(0, 0, 11, 26).Cracks(-3, -8, 5, 8).Cracks(4, 5, 5, 8);
        });

        map.Put("blanket_fort", 4, 15, 180).Light(4, 13.6f, .8f, 0xffd890).Clearing(4, 14);
        // Each kiosk stands 1.2 from the wall at its back: 180 suits an upper wall, 90 the right
        // one.
        map.Put("metro_kiosk_red", .6f, 15.8f, 180)
            .Put("metro_kiosk", -10, 3.8f, 180)
            .Put("metro_kiosk", 11.3f, 15.8f, 180)
            .Put("metro_kiosk", 5.8f, -11, 90)
            .Put("shopping_cart", 6.6f, 14, 60);
        map.PutAll("metro_pillar_yellow", (-6, -8.6f, 0), (2.6f, -4.6f, 0), (-3, 2.6f, 0), (7.4f, 6, 0));
        map.Put("busker", -6, -13, -30).Put("line_map", -.4f, -16.3f, 180).PutAll("briefcases", (-3, -6, 70), (9, -2, 10)).Put("upagain_spill", 4, 8, 90);
        // Each lamp has its clearing. With the fort's there are five.
        map.Lamp(-1, -9.6f).Lamp(-6.6f, 1.6f).Lamp(6, 2.6f).Lamp(-2, 11).Clearing(-1, -9.6f).Clearing(-6.6f, 1.6f).Clearing(6, 2.6f).Clearing(-2, 11);
        map.Mould((-9, -11), (0, -1), (10, 9), (-4.6f, 7));
        map.Furnish(.45f);
    }
}
