using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>Piers in the sea fog: narrow planks, and water on all sides.</summary>
static class Piers
{
    const string Drawing = """
        ~~~~~~~~~~~~~~~~~~~  9
        ~~~wwwwwwwwwwwww~~~  4
        ~~~www~~~~~~~www~~~  5
        ~~~wwwwwwwwwwwww~~~  4
        ~~~~~~~~www~~~~~~~~  4
        ~~~.............~~~  5
        ~~~~~~~~~~~~~~~~~~~  5
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100009, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Puddle(-4, -4, 1.3f, .5f);
            g.Puddle(5, 14, 1.2f, .5f);
            g.Puddle(0, -20, 1.8f, .8f);
            g.Stain(2, -4.6f, .5f, 0x5c1614, .5f);
            g.Drag(2, -4.6f, 6, -6.8f);
            g.Chalk(0, -12, Arrow, 0xf6f2e6, .16f, 1.1f);
            g.Cracks(0, -20, 8, 8);
        });

        map.PutAll("net_heap", (-9, -5, 20), (8.6f, 12, 70));
        map.PutAll("net_crates", (4.4f, -1.4f, 8), (5.3f, -1.5f, 50), (-4, 16.4f, 0), (-11.6f, 6, 90));
        map.PutAll("crate", (-5, -7.2f, 10), (11.6f, 5, 5));
        map.Put("buoys", 10.6f, -6.6f, 0);
        map.Put("buoys", -11, 15.4f, 90);
        map.Put("lifebuoy", -2.4f, -.8f, 180);
        map.Put("lifebuoy", 3.4f, 17.2f, 180);
        map.Put("drum", -11.8f, -1, 0);

        map.PutAll("bollard", (-12.4f, 2, 0), (12.4f, 8, 0), (-6, -7.6f, 0), (6.6f, -7.6f, 0), (0, 17.4f, 0), (-8, 17.4f, 0));

        map.Afloat("cutter_red", -3.6f, 5.4f, 86);
        map.Afloat("cutter_blue", 3.8f, 4.6f, 268);
        map.Afloat("cutter_green", 15.6f, 4, 4);
        map.Afloat("boat", -15.2f, 11, 8);
        map.Afloat("boat", 6, -12, 60);
        map.Afloat("cutter_blue", -8.6f, -11.8f, 88);
        map.Afloat("cutter_red", 1, 21, 94);

        map.Put("car_cream", -6, -20, 70);
        map.Put("van_green", 7, -21, 100);
        map.Put("container_blue", -11, -20.4f, 4);
        map.Put("pallets", 2.6f, -18, 10);
        map.Put("cargo", 11.4f, -18, 0);

        map.Lamp(-7.4f, -.8f, 180);
        map.Lamp(7.4f, -.8f, 180);
        map.Lamp(-12.4f, 12, -90);
        map.Lamp(12.4f, 13, 90);
        map.Lamp(2.6f, -11, 90);
        map.Lamp(-4, -17, 180);
        map.Lamp(0, 10.8f, 0);

        map.Air("mist", .6f, (0, -5), (-9, 5), (9, 5), (0, 14), (0, -18));
        map.Gulls((-1, 5, 3.5f), (12, -12, 5));
    }
}
