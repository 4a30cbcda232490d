using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The fishermen's quay on a clear morning.</summary>
static class Quay
{
    const string Drawing = """
        ~~~~~......####  13
        ~~~~~.........#  4
        ~~~~~......####  5
        ~~www......####  2
        ~~~~~......####  16
        """;

    public static readonly Map Map = new(Harbour.Port, Seed: 100006, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Line(-3.6f, -40, -3.6f, 40, .16f, 0xe8a83a);
            g.Line(3.4f, -40, 3.4f, 40, .12f, null, 1.6f, 1.2f);
            g.Puddle(0, -7, 1.5f, .8f);
            g.Puddle(2, 5, 1, 1.4f);
            g.Puddle(-1.6f, 13, 1.2f, .7f);
            g.Stain(1, -1, .7f);
            g.Cracks(1, -3, 5, 5);
            g.Cracks(1, 12, 5, 5);
            g.Drag(1.6f, 1, -2.6f, 2.6f);
            g.Rails(.4f, -40, 40);
            g.Hatch(5.2f, .2f, 1.5f, 2.2f);
            g.Chalk(-1.8f, -9.4f, Four, 0xe8a83a, .34f, 1.1f);
            g.Drain(2.4f, 2, 2.2f);
            g.Drain(2.4f, -14, 2.2f);
        });

        map.PutAll("bollard", (-4.4f, -14, 0), (-4.4f, -9, 0), (-4.4f, -1, 0), (-4.4f, 4, 0), (-4.4f, 9.5f, 0), (-4.4f, 16, 0));

        map.Afloat("cutter_blue", -7.3f, 1.4f, 3);
        map.Afloat("cutter_red", -7.4f, 12, -4);
        map.Afloat("cutter_green", -7.2f, -13.4f, 176);
        map.Afloat("boat", -9, -6.2f, 80);

        map.Put("net_heap", -2.6f, 6.4f, 20, 1, false);
        map.Put("net_heap", 1.6f, -11, 80, 1, false);
        map.PutAll("net_crates", (-2.9f, -3.4f, 10), (-2.2f, -4.2f, 60), (4.4f, 2.2f, 90), (4.8f, 1.2f, 80), (-8, -5.2f, 0));
        map.Put("forklift", 3.6f, 7.8f, 150);
        map.Put("van", 1.7f, 16.5f, 12);
        map.Put("buoys", -2.6f, 10.6f, 30);
        map.Put("lifebuoy", -4.2f, -6.6f, 90);

        map.Put("container_yellow", 10.4f, 11, 90);
        map.Put("pallets", 8.6f, 8.4f, 5);
        map.Put("cargo", 10.2f, 8.2f, 12);
        map.Put("car_red", 4.4f, -8.4f, 6);
        map.Put("crane_blue", -2.9f, 25.5f, 70);
        map.Put("tyres", 5.7f, -15, 0);

        map.Put("van_green", 0, 22, 84);
        map.Put("barrier", 4.8f, 21.4f, 5);
        map.Close(0, 31, 14, 19);
        map.Put("container_red", -1, -24, 88);
        map.Put("skip_blue", 4.6f, -23.4f, 96);
        map.Close(0, -32, 14, 17);

        map.Lamp(5.8f, -4, 90);
        map.Lamp(5.8f, 4.8f, 90);
        map.Lamp(5.8f, 16, 90);
        map.Lamp(5.8f, -18, 90);

        map.Gulls((-9, 0, 5), (-9, 14, 5), (-9.5f, -12, 6));

        map.Furnish(.3f);
    }
}
