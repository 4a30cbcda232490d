/*
 * Builds a tunnel's end, where a curved track leads from the entrance to the boring machine. Map
 * passes Drawing and Dress on with the Tunnel theme. Dress paints track, puddles and webs, then
 * places machine, wagons, cocoons and lamps over them, with Furnish last. Positions are repeated
 * between the painted and the placed things, so they have to be changed in pairs.
 */
namespace Vornic.Content;

/// <summary>The end of a new tunnel, with a boring machine in front of a hole and workers caught in spider webs.</summary>
static class TunnelFace
{
    const string Drawing = """
        ###################  8
        ######...mmmm######  2
        #####.....mm..#####  2
        #####.........#####  4
        ######........#####  3
        #####........######  4
        ######cccccc.######  2
        #######ccccc#######  1
        ###################  8
        """;

    public static readonly Map Map = new(Underground.Tunnel, Seed: 100029, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // S mirrors the last control point, here to (-5, 4), so the track bends without a
            // kink. It ends at (-4, 14), right before the machine.
            g.Track("M0 -18 V-14 C0 -9 -5 -8 -5 -2 S-4 9 -4 14").Cable("M4 -18 C3 -12 7 -8 6.6 -2 S3 6 2.6 9", 0x6c3428);
            g.Puddle(2.4f, -9, 1.3f, .8f).Puddle(-3, 7, 1.4f, .9f).Puddle(1, 8, 1, .7f).Drag(2, 1, 7, 9).Hatch(-3.6f, -14, 1.2f, 1);
            // The first four webs lie exactly under cocoons placed below, and the one at (0, 11)
            // lies almost under the fifth. The other two stay empty.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(4.4f, .6f), (-7, 6.6f), (7.4f, 9), (3.4f, -6.6f), (5.6f, -2), (0, 11), (-6.6f, -7)])
                g.Cobweb(x, y, 2.2f);
        });

        map.Put("boring_machine", -4, 15, 180).Beacon(-4, 14, 4.2f, 0xffa030, 0xffa030).Clearing(-4, 13);
        map.Put("muck_wagon", 0, -16.4f).Put("muck_wagon", -3.8f, 4.4f, -4).Put("muck_wagon", 5.8f, -14.3f, 4);
        map.PutAll("tunnel_segments", (2.6f, -16.4f, 0), (-8, -8, 80), (8, -2.4f, 90)).PutAll("pit_props", (-3, -16.8f, 20), (-7.8f, 10.6f, 20));
        map.PutAll("cocoon", (4.4f, .6f, 40), (-7, 6.6f, 130), (7.4f, 9, -30), (3.4f, -6.6f, 100), (.4f, 11, 70));
        map.PutAll("scree", (4.6f, -3.4f, 0), (-7, -5, 70), (5, 7, 140), (-2.6f, 6.4f, 200), (5, -11, 30), (-1.6f, 10, 90));
        // Three of these four lamps get a clearing. With the machine's and the toadstool's the map
        // has five.
        map.Lamp(2.2f, -11, 150)
            .Lamp(-6.4f, -3, -110)
            .Lamp(5.6f, 3.4f, 110)
            .Lamp(-1.6f, 7.6f, 200)
            .Clearing(2.2f, -11)
            .Clearing(-6.4f, -3)
            .Clearing(6.6f, 3.4f);
        map.TallToadstool(6.3f, 17.3f).Clearing(3, 15).Mould((1, 14), (5, 12), (2.4f, 17), (7, 11));
        map.Furnish(.5f);
    }
}
