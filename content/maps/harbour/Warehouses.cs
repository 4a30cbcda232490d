using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The yard behind the warehouses, in the rain. The generators are the last that run.</summary>
static class Warehouses
{
    const string Drawing = """
        ###################  5
        ###.............###  7
        ###.===============  3
        ###.............###  4
        ###,,,,,===,,,,,###  7
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100008, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Damp(0, 0, 30, 30, .1f);
            g.Puddle(0, -5.4f, 1.9f, .8f);
            g.Puddle(-6, 1, 1.4f, 1);
            g.Puddle(6.4f, 7, 1.8f, .9f);
            g.Puddle(-3, 8.4f, 1.3f, .6f);
            g.Puddle(9, -2, 1.4f, .6f);
            g.Puddle(1.6f, -11, .8f, 1.4f);
            g.Line(-10, -.9f, 20, -.9f, .13f, null, 1.4f, 1.2f);
            g.Cracks(0, 3, 9, 7);
            g.Hatch(-2.5f, 2, 1.4f, 1.4f);
            g.Hatch(2.5f, 2, 1.4f, 1.4f);
            g.Drain(0, -2.4f, 5, true);
            g.Chalk(-3.4f, -5.2f, Seven, 0xa8a69e, .34f, 1.2f);
            g.Stain(-4, -4, .7f);
            g.Chalk(0, 5, Cross, 0xa8843a, .2f, 1.5f);
        });

        map.Put("van", 11.6f, -8.6f, 4);
        map.Put("forklift", -7.4f, 9, 200);
        map.PutAll("cargo", (-11.9f, 14.9f, 4), (-10.6f, 15, 20), (5, 14.8f, 0));
        map.PutAll("pallets", (-10.6f, 3, 5), (9.8f, 10, 0));
        map.Put("container_green", 11.5f, 12.6f, 0);
        map.Put("skip_yellow", -9.4f, -10.4f, 90);

        map.PutAll("sandbags", (-12, .6f, 84), (7.4f, -11.4f, -4));
        map.Put("tent_blue", -11.4f, -3.6f, 80);
        map.Put("suitcases", -8.6f, -3.8f, 30);

        map.Put("container_red", 16, 1.6f, 8);
        map.Put("barrier", 16.4f, -2.6f, 82);
        map.Close(18, 0, 5, 10);
        map.Put("car_police", 0, -16, 80);
        map.Beacon(0, -16, 1.3f, 0x2f6aff, 0xff3020);
        map.Put("police_fence", -1, -13.6f, 4);
        map.Put("police_fence", 1.2f, -13.8f, -5);
        map.Close(0, -21, 10, 12);

        map.Lamp(-5, -7.4f, 0);
        map.Lamp(5.4f, 9, 180);
        map.Lamp(-11.6f, -1.6f, -90);
        map.Lamp(6, -4.6f, 0);
        map.Lamp(-5, 11, 180);
        map.Lamp(3.8f, -11, 90);

        map.Furnish(.35f);
    }
}
