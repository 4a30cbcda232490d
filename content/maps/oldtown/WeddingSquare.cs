using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A square at noon, with a wedding that ended early.</summary>
static class WeddingSquare
{
    const string Drawing = """
        #####################  5
        ####ooooooooooooo####  4
        ==ooooooooooooooo####  3
        ####ooooooooooooo####  4
        ####,,,,,...,,,,,####  2
        ####,,,,,...,,,,,####  6
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100003, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Leaves(-8, 6, 6, 260);
            g.Leaves(8, 7, 6, 260);
            g.Leaves(-8, -4, 6, 240);
            g.Leaves(8, -5, 6, 240);
            g.Leaves(0, 2, 9, 140);
            g.Puddle(3.6f, -2.4f, .9f, .5f);
            g.Chalk(2.6f, -5, Heart, 0xf090a0, .12f, 1.2f);
            g.Chalk(6.4f, -3.4f, Smile, 0xf4dc70);
        });

        map.Put("fountain", 0, 2.5f);
        map.Live(0, 2.5f, n => n.Add<Particles>(p => p.Recipe = "fountain"), 3.2f);

        map.PutAll("tree_autumn", (-9.5f, 9, 0), (9.4f, 9.5f, 90), (-9.6f, -2, 40), (9.6f, -2.5f, 200));
        map.PutAll("tree", (-9.4f, 3.6f, 20), (9.6f, 3.6f, 130));

        map.Wedding(0, 8, 0);
        map.Put("car_wedding", 6.4f, 6, 24);
        map.Put("wedding_garland", 6.4f, 6, 24, 1, false);

        map.Cafe(-5.4f, -6.2f, 0, "parasol_yellow");
        map.Put("stall_blue", -10.5f, -6, 90);
        map.Put("stall_red", 10.6f, -6.5f, -90);
        map.Put("stall_green", 11, 1, -90);
        map.PutAll("bench", (-5, 3, 90), (5, 1.6f, -90));
        map.Put("statue", -7, 6.5f, 200);

        map.Put("van_green", -15, 3.2f, 85);
        map.Close(-18, 3, 6, 8);
        map.Close(0, -17, 8, 12);
        map.Put("police_fence", -1, -10.4f);
        map.Put("police_fence", 1.1f, -10.6f, 8);

        map.Air("falling_leaves", 5, (-6, 4), (6, 4), (0, -5));

        map.Furnish(.3f);
    }
}
