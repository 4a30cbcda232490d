using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The terminal at sundown, under the freighter that should have taken them all.</summary>
static class Terminal
{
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
            g.Line(-15, 15.2f, 15, 15.2f, .2f, 0x3a3e46);
            g.Line(-15, 13.4f, 15, 13.4f, .2f, 0x3a3e46);
            g.Line(-15, 11.6f, 15, 11.6f, .16f, 0xe8a83a);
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
            g.Chalk(7.4f, -6, One, 0xe8a83a, .4f, 1.5f);
            g.Chalk(0, 4, Sos, 0xf6f2e6, .24f, 2);
            g.Skid(2, -16, 0, -10, .5f);
        });

        map.Afloat("ship_red", -18, 19.8f);
        map.Afloat("ship_red", -6, 19.8f);
        map.Afloat("ship_red", 6, 19.8f);
        map.Afloat("ship_red", 18, 19.8f);
        map.Afloat("ship_bridge", -9, 20, 0, 4.1f);

        map.Put("crane_yellow", 11, 13.4f, 10);
        map.Put("crane_yellow", -12, 13.4f, -14);
        map.PutAll("bollard", (-6, 17.2f, 0), (0, 17.2f, 0), (6, 17.2f, 0));

        map.Put("container_blue", -10.4f, 3, 4);
        map.Put("container_orange", 10.8f, 4.4f, -3);
        map.Put("skip_green", -6.4f, -11, 70);
        map.Put("container_white", 11.6f, -7, 2);
        map.Put("container_red", -12.4f, -7.6f, 0);
        map.Put("skip_yellow", 4.6f, 9, 84);

        map.PutAll("suitcases", (-2.6f, 10, 10), (1, 11, 70), (-4.6f, 8.6f, 140));
        map.Put("pram", .8f, 8.4f, 30);
        map.Put("bus", 8, -12.6f, 72);
        map.Put("forklift", -7, -2, 40);
        map.PutAll("cargo", (6.8f, -1.6f, 10), (7.9f, -1.2f, 30));
        map.Put("barrier", -1, 6.8f, 8);
        map.Put("cable_drum", -6.6f, 8.2f, 60);

        map.Put("police_fence", -1, -18.2f, 4);
        map.Put("police_fence", 1.1f, -18, -5);
        map.Close(0, -24, 10, 12);

        map.Lamp(-5, -4, 0);
        map.Lamp(5, -5, 0);
        map.Lamp(-5, 10.8f, 0);
        map.Lamp(7, 11, 0);
        map.Lamp(-9, -13, 0);

        map.Gulls((0, 18, 6), (8, 19, 5));
    }
}
