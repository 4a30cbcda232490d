using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>Lanes in the fog, up to the court with the old general.</summary>
static class Lanes
{
    const string Drawing = """
        ################  5
        ###oooooooooo###  8
        ######ooo#######  6
        ###oooooo#######  3
        ###ooo##########  4
        ###ooooooooo####  3
        #########ooo####  6
        ####,,,,,ooo,,,#  4
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100005, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Puddle(5, -17, .9f, 1.2f);
            g.Puddle(-4, -9.4f, 1.5f, .7f);
            g.Puddle(-1, 8, .8f, 1.2f);
            g.Puddle(3, 21, 1.6f, .9f);
            g.Leaves(4, -20, 4, 80);
            g.Leaves(-6, -7, 4, 80);
            g.Leaves(-5, 22, 5, 160);
            g.Drag(5, -13, 1, -9.5f);
            g.Drag(-1, 3, -1, 8);
            g.Chalk(-6.6f, -2, Arrow, 0xf6f2e6, .16f, 1.2f);
            g.Chalk(-1, 12.2f, Cross, 0xe05040, .18f, 1.3f);
        });

        map.Put("statue", 0, 22, 180);
        map.Put("barrels", 7, -18);
        map.Put("shopping_cart", 3.6f, -10.6f, 40);
        map.Put("rubbish", -8.6f, -11);
        map.Put("bicycle", -9.3f, 0, 8);
        map.Put("crate", 1.2f, 5, 12);
        map.Put("suitcases", -1.9f, 11, 50);

        map.PutAll("tree_autumn", (-7.5f, 24.5f, 0), (7.6f, 24, 120));
        map.PutAll("bench", (-3.4f, 22, 90), (3.4f, 22, -90));
        map.Put("car_burnt", 7, 17, 60);
        map.Put("stall_red", -8.4f, 18, 90);

        map.Put("barrier", 3.9f, -25.4f, 4);
        map.Put("barrier", 6.3f, -25.7f, -7);
        map.Put("car_burnt", 5, -31, 70);
        map.Close(5, -32.5f, 20, 13);

        map.Lamp(2.5f, -19);
        map.Lamp(7.4f, -11.4f);
        map.Lamp(-9.4f, -7);
        map.Lamp(-4.6f, 3.4f);
        map.Lamp(-3.4f, 9.6f);
        map.Lamp(-6, 20);
        map.Lamp(6, 20);

        map.Air("mist", .8f, (5, -18), (-4, -8), (0, 6), (0, 20));

        map.Furnish(.36f);
    }
}
