using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>A square at noon, with the remains of a wedding.</summary>
static class WeddingSquare
{
    const string Drawing = """
        #######################  6
        ####ooooooooooooooo####  5
        ==ooooooooooooooooo####  3
        ####ooooooooooooooo####  7
        ####,,,,,,...,,,,,,####  9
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
            g.Chalk(2.6f, -5, Heart, 0x8c6068, .12f, 1.2f);
            g.Chalk(6.4f, -3.4f, Smile, 0x847c5c);
        });

        map.Put("fountain", 0, 2.5f);
        map.Live(0, 2.5f, n => n.Add<Particles>(p => p.EffectName = "fountain"), 3.2f);
        map.PutAll("tree_autumn", (-9.5f, 11, 0), (9.4f, 11.5f, 90), (-9.6f, -5, 40), (9.6f, -5.5f, 200));
        map.PutAll("tree", (-9.4f, 3, 20), (9.6f, 3, 130));

        map.Wedding(0, 12.4f, 0);
        map.Put("car_wedding", 6.8f, 16.7f, 86);
        map.Put("wedding_garland", 6.8f, 16.7f, 86, 1, false);
        map.Put("statue", -6.2f, 12.8f, 200);

        map.Cafe(-13.9f, -8.8f, 90, "parasol_yellow");
        map.Put("stall_blue", -13.4f, -4.4f, 90);
        map.Put("stall_red", 13.4f, -10.4f, -90);
        map.Put("stall_green", 13.4f, -8, -90);
        // They lead whoever runs along a wall past the stalls.
        map.PutAll(
            "barrels",
            (-13.25f, -2.55f, -38),
            (-14.2f, -1.5f, -38),
            (-14.75f, -.8f, -38),
            (-13.35f, -7.25f, 68),
            (-12.93f, -6.2f, 68),
            (13.25f, -6.15f, 38),
            (14.2f, -5.1f, 38)
        );
        map.PutAll("bench", (-4, -11.5f, 0), (5, -11.5f, 0));

        // At the street's mouth, so that nobody is shut in there, and from the house's corner to the fence's, so that the hero slides past.
        map.PutAll("barrier", (-14.78f, 5.95f, 83), (-15.07f, 3.55f, 83));
        map.Put("van_green", -19, 5.2f, 8);
        map.Close(-19.4f, 5, 8.8f, 8);
        map.Close(0, -21, 8, 17);
        map.PutAll("police_fence", (-2, -12.3f, 0), (0, -12.34f, 0), (2, -12.3f, 0)); // in one line, or the joints hold the hero

        map.Air("falling_leaves", 5, (-6, 4), (6, 4), (0, -5));

        map.Furnish(.3f);
    }
}
