/*
 * Describes the container yard as data: a drawing of the ground, a theme and a seed go into Map,
 * and Dress adds the details. Dress first paints flat marks on the ground, then places models and
 * finally what floats in the water beyond the quay. Paint and models share the same coordinates
 * but aren't linked in code, so a rope or bay that belongs to a model must be moved along with it.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The container yard on a hot noon.</summary>
static class ContainerMaze
{
    const string Drawing = """
        ~~~~~~~~~~~~~~~~~~~~~  6
        ###...............###  19
        ~~~~~~~~~~~~~~~~~~~~~  5
        """;

    public static readonly Map Map = new(Harbour.Yard, Seed: 100007, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // Takes half sizes: the stains cover x from -15 to 15 and y from -20 to 18, the same
            // stretch as the long lines below.
            g.Weathered(0, -1, 15, 19);
            // The bays line up with the containers in the open area. This one has the red
            // container's x and lies 7 south of it; the one at (2.4, -.6) is beside the blue
            // container.
            g.Bay(-5.4f, -14.6f);
            g.Bay(5.6f, 6.6f);
            g.Bay(2.4f, -.6f);
            g.Bay(-7.9f, 8.4f);
            g.Bay(7.8f, -14.6f);
            g.Line(-10, -20, -10, 18, .14f, 0xa8843a);
            g.Line(0, -20, 0, 18, .14f, 0xa8843a, 1.6f, 1.2f);
            g.Line(10, -20, 10, 18, .14f, 0xa8843a);
            g.Stain(1, -8, .9f);
            g.Stain(-6, 3, .7f);
            g.Stain(6, 10, .8f);
            g.Cracks(0, -8, 9, 7);
            g.Cracks(0, 8, 9, 7);
            g.Hatch(0, -15.4f, 2.6f, 1.2f);
            g.Hatch(9.2f, 8, 1.3f, 2);
            g.Chalk(-5.6f, .4f, One, 0xa8a69e, .36f, 1.3f);
            g.Chalk(7.6f, -8.4f, Seven, 0xa8a69e, .36f, 1.3f);
            g.Drain(0, 11, 2, true);
            g.Skid(-.6f, -17, .4f, -10.5f, .6f);
            g.Chalk(0, -5.6f, Arrow, 0xa8a69e, .18f, 1.1f);
            g.Drag(6, -2, 6.6f, 2.4f);
            g.Leaflets(-2, 3, 3.5f, 16);
            g.Leaflets(8, -5, 2.5f, 10);
            // The path is in map coordinates. It starts at (0, 17.4), right by the bollard at (0,
            // 17.7); the next rope starts by the one at (-6, -19.7).
            g.Hawser("M0 17.4 C.6 15 -2.6 15.6 -2 13.6 S1 13 2.6 14");
            g.Hawser("M-6 -19.4 C-4 -18 -3 -19 -1.6 -17.6");
            g.Wrack(4, -18.4f, 1.6f);
            g.Wrack(-6, 16, 1.5f);
        });

        // Crates that the customs have opened.
        map.PutAll("burst_crate", (-2.2f, -10.6f, 0), (-1.6f, 4.6f, 120), (10.4f, -4, 60));
        map.PutAll("upagain_spill", (2.8f, -8.4f, 40), (-8.6f, 2.6f, 200), (7.6f, 13, 110));
        map.PutAll("gulls_standing", (-3.4f, -2.4f, 30), (3.4f, -17.4f, 200), (5.4f, 15.6f, 90));
        map.PutAll("rope_coil", (-9.6f, -12, 20), (3.2f, 14.4f, 160));
        map.Put("anchor", -9.8f, -6.4f, 200);

        // Three containers in the open area, to run around. The others stand at the edge.
        map.Put("container_red", -5.4f, -7.6f, 2);
        // Turned by only a degree, so it looks set down by a crane but still fits the direction of
        // the bays.
        map.Put("container_blue", 5.6f, -.6f, -1);
        map.Put("container_green", -4.6f, 8.4f, -2);
        map.PutAll("container_yellow", (-13.7f, -2, 0), (13.7f, 15.8f, 0));
        map.PutAll("container_white", (-13.7f, 15.8f, 0), (13.7f, -15.6f, 0));
        map.Put("container_orange", 13.7f, 1.4f, 0);
        map.Put("skip_yellow", -11.9f, -18.6f, 90);

        map.Put("forklift", 5.4f, -11.4f, 30);
        map.Put("cargo", 4.2f, 10.4f, 10);
        map.PutAll("pallets", (-9.4f, -1.2f, 4), (1.2f, -3, 30), (9.6f, 7, 70));
        map.PutAll("drum", (14.7f, -5, 0), (14.7f, -5.8f, 0));
        map.PutAll("cone", (.8f, -7.4f, 0), (-.7f, -7.2f, 0));

        // Three pieces at intervals of 12 form one long ship.
        map.Afloat("ship_blue", -12, 22.6f);
        map.Afloat("ship_blue", 0, 22.6f);
        map.Afloat("ship_blue", 12, 22.6f);
        // Afloat subtracts 1.1 from the last value, so the bridge stands 3 above the quay, on top
        // of the hull.
        map.Afloat("ship_bridge", 8, 22.8f, 0, 4.1f);
        map.PutAll("bollard", (-9, 17.7f, 0), (0, 17.7f, 0), (9, 17.7f, 0), (-6, -19.7f, 0), (6, -19.7f, 0));
        map.Afloat("boat", 4, -22.4f, 86);

        map.Gulls((-6, 20, 6), (6, 21, 6), (0, -21, 6));
    }
}
