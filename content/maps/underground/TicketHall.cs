/*
 * Builds the ticket hall, where painted lines lead from the entrance around a mosaic to the
 * escalator. Map passes Drawing and Dress on with the Station theme. Dress paints the floor, then
 * places the furniture and lamps, and lays out a Dormitory at each place in Queues before it calls
 * Furnish. Queues is public, so other code can find the same places.
 */
namespace Vornic.Content;

/// <summary>The ticket hall with a compass in the floor, turnstiles, and queues of sleeping commuters.</summary>
static class TicketHall
{
    const string Drawing = """
        #####################  5
        #########ooo#########  3
        #######ooooooo#######  2
        #####ooooooooooo#####  14
        #######ooooooo#######  2
        #####################  8
        """;

    /// <summary>The places of the sleeping commuters.</summary>
    public static readonly (float X, float Y)[] Queues = [(-3, -4.6f), (6, -1), (-5, 4), (4, 11.6f)];

    /// <summary>
    /// Keep this below Queues: static fields are set from top to bottom, and Dress reads that list.
    /// </summary>
    public static readonly Map Map = new(Underground.Station, Seed: 100026, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The outer lines swing out to x -4.6 and 4.6. The mosaic that follows reaches 3.6
            // from its centre, so it covers the middle line alone.
            g.Route("M-.5 -18 V-9 L-4.6 -5 V12 L-1 15.6 V19", 0x84403c).Route("M0 -18 V19", 0x38705c).Route("M.5 -18 V-9 L4.6 -5 V12 L1 15.6 V19", 0x3c5880);
            g.Mosaic(0, -1, 3.4f).Line(-11, 7, 11, 7, .12f, dash: .5f, gap: .3f);
            g.Puddle(5, -12.6f, 1.3f, .8f).Puddle(-7.6f, -3, 1, .7f).Puddle(1.6f, 9.6f, 1.1f, .6f).Cracks(0, -8, 6, 9).Cracks(0, 8, 6, 9);
            g.Stain(-2, -12.6f, .5f, Upagain.Coffee, .6f).Drag(2, 4, 6, 5.6f).Newspapers(0, 0, 10, 22).Leaves(0, 6, 6, 60, 0x8c7848, 0x84806c); // tickets
        });

        // The alcove spans y 24 to 18: the escalator fills its middle, and the light and clearing
        // mark its mouth.
        map.Put("metro_escalator", 0, 21).Light(0, 18.4f, 2, 0xffd8a0).Clearing(0, 18);
        map.PutAll("turnstiles", (-9.8f, 7, 0), (0, 7, 0), (9.4f, 7, 0));
        map.PutAll("metro_pillar_green", (-6.4f, -9, 0), (6.4f, -5.4f, 0), (-6.4f, -1, 0), (-6.3f, 12.9f, 0), (-6.2f, 17.2f, 0));
        map.Put("metro_kiosk", 9.6f, -12.2f, 90)
            .Put("metro_kiosk", 8.8f, 12.6f, 180)
            .Put("metro_kiosk_red", -8.8f, 12.8f, 180)
            .Put("line_map", 2.8f, -16.8f, 180)
            .Put("busker", -3.2f, -13.4f, 40);
        map.PutAll("metro_seats", (-10.4f, -5, -90), (-10.4f, 1, -90), (10.4f, 2.6f, 90)).Put("upagain_spill", -1.6f, -11, 60);
        map.Lamp(3, -6.6f).Lamp(-2.8f, 13.6f).Lamp(7, 4).Clearing(3, -6.6f);
        // Each Dormitory adds a clearing, which makes six with the two above.
        foreach (var (x, y) in Queues)
            map.Dormitory(x, y);
        map.Furnish(.4f);
    }
}
