/*
 * Builds the laboratory's lobby in three bands, one method for each: Entrance below, Moat in the
 * middle and Gate above. Dress calls them in that order on the same builder and then furnishes the
 * map. Each method uses map coordinates rather than ones of its own band, so a change to the
 * height of one row in the drawing moves the ground under the props of all three.
 */
namespace Vornic.Content;

/// <summary>The entrance hall and the gate, with a moat of violet liquid between them.</summary>
static class Lobby
{
    const uint Carpet = 0x422c3c,
        Mat = 0x484038;

    /// <summary>
    /// The heights make 42 cells: the gate has y 24 to 0, the moat 0 to -4 and the entrance -4 to
    /// -28. The water reaches from wall to wall, x = -11 to 11.
    /// </summary>
    const string Drawing = """
        #####################  9
        #####ppppdddpppp#####  12
        #####~~~~~~~~~~~#####  2
        #####....hhh....#####  12
        #####################  7
        """;

    public static readonly Map Map = new(Laboratory.Halls, Seed: 100036, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        Entrance(map);
        Moat(map);
        Gate(map);
        map.Furnish(.3f);
    }

    static void Entrance(MapBuilder map)
    {
        map.Draw(g =>
        {
            // Carpet follows the middle of the hall; Mat lies under the reception and the seats.
            g.Rug(0, -23, 2.3f, 4.8f, Carpet)
                .Rug(0, -10.6f, 1.5f, 1.8f, Carpet)
                .Rug(-8.3f, -11.2f, 3, 2.4f, Mat)
                .Rug(9, -17, 1.9f, 5, Mat)
                .Rug(-9, -19, 1.9f, 5, Mat);
            g.Sticker(0, -22, 1.6f).Cordon(0, -15, 2.4f).Formula(-6.6f, -19, 1.2f).Formula(7, -11.4f, 1);
            // Both lines start at x = ±2.4, on the ring around the molecule, so they depend on its
            // radius.
            g.Glowline("M-2.4 -15 H-4.4 L-6.4 -13 V-5").Glowline("M2.4 -15 H4.4 L6.4 -17 V-27");
            g.Skylight(-4, -10, 3, 2, 0xc8e8ff, .08f).Skylight(4.6f, -21, 3, 2, 0xc8e8ff, .08f);
            g.Leaflets(0, -18, 9, 30).Spill(-4, -23, -1, -19).Drag(4, -8, 9, -6);
        });
        map.Put("lab_molecule", 0, -15, 180).Put("lab_reception", -8.3f, -10, 180).Put("lab_stool", -8.3f, -8.6f).Put("chairman_bust", 4.4f, -8.6f, 190);
        // Seats at the right wall are turned by 90 and those at the left by -90, so that both face
        // the hall.
        map.PutAll("lab_seats", (10.2f, -14, 90), (10.2f, -20, 90), (-10.2f, -16, -90), (-10.2f, -24.6f, -90));
        map.PutAll("mall_palm", (-10, -27, 0), (10, -27, 50)).Tasting(4.6f, -20.4f, -20);
        map.PutAll("cup_heap", (-4.4f, -13, 0), (2.6f, -24.6f, 70)).Put("wet_floor", -3.6f, -21, 30);
    }

    /// <summary>Things that float in the moat.</summary>
    static void Moat(MapBuilder map)
    {
        // Even steps of 3 along y = -2, the middle of the moat.
        map.Simmer((-9, -2), (-6, -2), (-3, -2), (0, -2), (3, -2), (6, -2), (9, -2));
        map.Afloat("suitcases", -3.6f, -1.8f, 30).Afloat("cup_heap", 2.4f, -1.6f).Afloat("wet_floor", 5, -1.4f, 200).Afloat("cup_heap", -7.6f, -1.8f, 90);
        map.Afloat("lab_deckchair", 8.4f, -1.8f, 150);
    }

    static void Gate(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The ring's radius of 2.5 around y = 11.5 puts its ends at 9 and 14, exactly where
            // the line breaks off and goes on.
            g.Glowline("M0 4.6 V9 M0 14 V24").Cordon(0, 11.5f, 2.5f).Sticker(0, 11.5f, 1.5f);
            g.Glowline("M-2.5 11.5 H-10.6 M2.5 11.5 H10.6", 0x7858b0).Hatch(0, 22.6f, 2.6f, .7f);
            g.Leaflets(0, 9, 9, 30).Drag(-3, 15, -8, 20);
        });
        map.PutAll("lab_scanner", (-4.2f, 8, 0), (4.2f, 8, 0)).Put("lab_stool", 6.4f, 7.4f);
        // The last vessel and the broken one mirror each other at x = ±4.8; the trail leads from
        // there towards the ring.
        map.Vessels((-9.9f, 23), (-8.4f, 23.1f), (8.4f, 23.1f), (9.9f, 23), (-4.8f, 16.4f)).Outbreak(4.8f, 16.4f, 1, 12.6f);
        map.PutAll("lab_computer", (-10.4f, 14, -90), (-10.4f, 15.4f, -90), (10.4f, 14, 90));
        map.PutAll("suitcases", (-3.4f, 4.6f, 40), (7.4f, 3.4f, 200)).Put("lab_trolley", -7, 12.6f, 30).Put("lab_glassware", 2.6f, 19);
    }
}
