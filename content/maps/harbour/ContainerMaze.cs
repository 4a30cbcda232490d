using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A maze of containers in the heat of noon.</summary>
static class ContainerMaze
{
    const string Drawing = """
        ~~~~~~~~~~~~~~~~~~~  6
        ###.............###  19
        ~~~~~~~~~~~~~~~~~~~  5
        """;

    public static readonly Map Map = new(Harbour.Yard, Seed: 100007, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Line(-6.6f, -20, -6.6f, 18, .14f, 0xe8a83a);
            g.Line(0, -20, 0, 18, .14f, 0xe8a83a, 1.6f, 1.2f);
            g.Line(6.6f, -20, 6.6f, 18, .14f, 0xe8a83a);
            g.Stain(1, -8, .9f);
            g.Stain(-6, 3, .7f);
            g.Stain(6, 10, .8f);
            g.Cracks(0, -8, 9, 7);
            g.Cracks(0, 8, 9, 7);
            g.Hatch(0, -15.4f, 2.6f, 1.2f);
            g.Hatch(8.4f, 8, 1.5f, 2);
            g.Chalk(-7.6f, -1, One, 0xf0ece0, .36f, 1.3f);
            g.Chalk(7.6f, -8.4f, Seven, 0xf0ece0, .36f, 1.3f);
            g.Drain(0, 11, 2, true);
            g.Skid(-.6f, -17, .4f, -10.5f, .6f);
            g.Chalk(0, -5.6f, Arrow, 0xf6f2e6, .18f, 1.1f);
            g.Drag(6, -2, 6.6f, 2.4f);
        });

        map.PutAll("container_red", (-3.9f, -9.6f, 2), (11.6f, 1.4f, 0));
        map.PutAll("container_blue", (3.9f, -10, -1), (-3.9f, 10, 0));
        map.PutAll("container_yellow", (-11.6f, -4, 0), (3.9f, 2.4f, 0));
        map.PutAll("container_green", (-3.9f, .4f, -2), (11.6f, -11.6f, 0));
        map.PutAll("container_white", (-11.6f, 9.6f, 0), (3.9f, 13.6f, 2));
        map.Put("container_orange", 11.6f, 11.4f, 0);

        map.PutAll("skip_yellow", (-9.9f, -14.6f, 90));
        map.PutAll("skip_red", (8, -4.4f, 92));
        map.PutAll("skip_blue", (-8, 4.6f, 88));

        map.Put("forklift", .2f, -2.4f, 30);
        map.Put("cargo", 1.2f, .4f, 10);
        map.Put("pallets", -9.4f, -8.2f, 4);
        map.Put("cable_drum", 9.6f, 6.2f, 20);
        map.Put("drum", -1, 5, 0);
        map.Put("drum", -.4f, 5.6f, 0);
        map.PutAll("cargo", (11.4f, 16, 5), (-9, 14, 30));
        map.Put("cone", .8f, -7.4f, 0, 1, false);
        map.Put("cone", -.7f, -7.2f, 0, 1, false);

        map.Afloat("ship_blue", -12, 22.6f);
        map.Afloat("ship_blue", 0, 22.6f);
        map.Afloat("ship_blue", 12, 22.6f);
        map.Afloat("ship_bridge", 8, 22.8f, 0, 4.1f);
        map.PutAll("bollard", (-9, 17.4f, 0), (0, 17.4f, 0), (9, 17.4f, 0), (-6, -19.4f, 0), (6, -19.4f, 0));
        map.Afloat("boat", 4, -22.4f, 86);

        map.Gulls((-6, 20, 6), (6, 21, 6), (0, -21, 6));
    }
}
