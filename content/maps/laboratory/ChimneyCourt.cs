namespace Vornic.Content;

/// <summary>The court around the great coffee pot, with a lawn full of waiting zombies behind it.</summary>
static class ChimneyCourt
{
    public const float PotY = 9.8f,
        LawnY = 24;

    const string Drawing = """
        #####ggggggggggggg#####  15
        #####~~~~~~~~~~~~~#####  1
        #######ddddddddd#######  1
        #####ddd.......ddd#####  2
        #####dd.........dd#####  8
        #####ddd.......ddd#####  2
        #######ddddddddd#######  1
        #######################  14
        """;

    public static readonly Map Map = new(Laboratory.Halls with { Houses = LabWalls.Wings }, Seed: 100040, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Cordon(0, PotY, 3.4f, 0x50a890).Cordon(0, -3, 5).Sticker(0, -3, 2.2f);
            g.Glowline("M0 2 V6.4", 0x50a890).Glowline("M-5 -3 H-13 M5 -3 H13 M0 -8 V-16").Glowline("M-3.4 9 H-7 L-11 5 V-8 M3.4 9 H7 L11 5 V-8", 0x7858b0);
            g.Puddle(-6, -8, 1.3f, .8f).Puddle(6.6f, 3, 1.1f, .7f).Leaflets(0, -2, 11, 30).Spill(4, -8, 8, -4);
        });
        // The pot stands in the wall. Otherwise a crowd would shut in whoever ran past it into one of the corners, and they are full for the same reason.
        map.Put("cure_pot", 0, PotY + .4f, 180).Light(0, PotY - 2.4f, 1, 0x58a8ff, 4);
        map.Vessels((-12.1f, 9), (12.1f, 8.9f), (-12.1f, -13), (12.1f, -13)).Outbreak(-12.2f, -11.2f, -7, -8);
        // Many empty cups.
        map.PutAll("cup_heap", (-3, 3.4f, 0), (3.4f, 2.6f, 60), (-5.6f, -5, 120), (3, -9, 10), (-8, 1, 200), (8.4f, -1, 90), (-1.6f, -11, 40), (4.6f, 7.6f, 0));
        // The recesses at both ends are full: a crowd would shut in whoever ran into one.
        map.PutAll("upagain_pallet", (-3.3f, 11, 5), (3.3f, 11, -8), (-5.7f, 11.1f, 90), (5.8f, 11.1f, 84), (-8, 11, 3), (8, 11, -4));
        map.PutAll("upagain_pallet", (-8, -15, 0), (-5.6f, -15.1f, 88), (5.6f, -15, 4), (-1.2f, -15.1f, 93), (1.2f, -15, -5));
        map.PutAll("cup_heap", (-3.3f, -15, 40), (3.4f, -15, 150)).Put("chairman_bust", 8.1f, -15.2f, 200);
        map.Close(6.2f, 11, 5.8f, 2).Close(-6.2f, 11, 5.8f, 2).Close(0, -15, 18, 2);
        map.Vessels((-5, 2), (5, -8)).Outbreak(5, 2, 2, -1).Outbreak(-5, -8, -2, -5);
        // The lamps stand in the vessels, because a post beside one would hold whoever ran in between. The broken ones get a light without a post.
        map.Lamp(-5, 2).Lamp(5, -8).Light(5, 2, 1, 0xa880ff, 4).Light(-5, -8, 1, 0xa880ff, 4).Furnish(.25f);

        map.Draw(g => g.Leaves(0, LawnY + 2, 12, 260, 0x98a090, 0x988c60, 0x587858)); // daisies
        map.PutAll("tree", (-6.6f, LawnY + 3, 0), (7, LawnY + 7, 70), (-3, LawnY + 13, 140), (10, LawnY - 2, 30), (-10.6f, LawnY - 3, 0), (4, LawnY + 16, 0));
        map.PutAll("bush", (6, LawnY - 5, 0), (-5.8f, LawnY - 6, 50), (-8, LawnY + 9, 0)).Tasting(0, LawnY + 7.4f, 180);
        map.PutAll("flower_bed", (-5.2f, LawnY + 6, 0), (5.4f, LawnY + 6.4f, 0), (-5.4f, LawnY - 2, 90), (5.6f, LawnY, 90));
    }
}
