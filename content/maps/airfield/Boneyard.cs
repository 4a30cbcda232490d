/*
 * Lays out a field of wrecks as a map. Drawing gives the ground, and Dress, passed to Map as a
 * callback, paints tracks, craters and oil before it puts the wrecks and plants. Tracks and wrecks
 * that belong together are matched only by their numbers, so they have to be moved together.
 */
namespace Vornic.Content;

/// <summary>A hollow among red rocks with old aircraft, which artillery has used for practice.</summary>
static class Boneyard
{
    /// <summary>
    /// At 2 units a character, the 34 rows reach from y 34 to -34. The open ground begins after
    /// nine rows, at 16, and ends at -16.
    /// </summary>
    const string Drawing = """
        ##########################  6
        #######,,,,,,,,,,,,#######  3
        #######............#######  2
        ######....ddd.......######  3
        ######...ddddd......######  2
        ######..............######  4
        ######.......dddd...######  3
        #######.......ddd..#######  2
        ######,,,,,,,,,,,,,,######  9
        """;

    public static readonly Map Map = new(Airfield.Wilds, Seed: 100032, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The first two skids join at (1, 0) and form one long track. The other two end beside
            // the cabin, at (5, 3.4), and the nose, at (-5, -4).
            g.Skid(-1, -17, 1, 0, 2).Skid(1, 0, -.6f, 15, -1.6f).Skid(13, 1, 5, 3.4f, 1).Skid(-13, -2, -5, -4, 1);
            g.Craters(
                (1.4f, 1.6f, .9f),
                (-2.4f, -8.4f, .7f),
                (2.6f, 8.6f, .8f),
                (-7.4f, .6f, 1),
                (8, -1.4f, .7f),
                (-1.6f, 5, .5f),
                (1.6f, -5, .5f),
                (-6, 12, .8f)
            );
            g.Stain(4.6f, 2, .9f).Stain(-4, -2, .7f).Stain(5.4f, -8.6f, 1).Leaves(0, 0, 12, 160, 0x6c747e, 0x464a52); // oil and pieces of metal sheets
        });

        // The three parts of an airliner.
        map.Put("wreck_nose", -4.2f, -3.6f, 215).Put("wreck_cabin", 4.4f, 4.6f, -28).Put("wreck_tail", -4.6f, 7, 150);
        map.PutAll("wreck_wing", (2.6f, -2.2f, 24), (-8.6f, -8, 200), (8.4f, 10, 130));
        map.PutAll("wreck_propeller", (-1.8f, 1.6f, 0), (9.6f, -3.6f, 40), (.4f, 11.4f, 80), (-3.6f, -12, 20));
        map.Put("plane_fighter_olive", 5, -8.4f, 140).Put("plane_light_red", -12.4f, 2, -110).Put("spare_engine", 13, 2, 10);
        map.PutAll("lost_luggage", (1.6f, 5.6f, 40), (-6.8f, 3.4f, 200));

        // The wrecks that still stand in a row.
        for (int i = 0; i < 4; i++)
            map.Put(i == 2 ? "plane_fighter_olive" : "plane_fighter", -8.1f + i * 5.4f, 19, 172 + i % 2 * 14);
        // These lie beyond the lower end of the open ground, as the row above lies beyond its
        // upper end.
        map.Put("plane_fighter", -5, -19.4f, 20).Put("wreck_cabin", 4, -18.4f, 80);
        map.PutAll("shell_crates", (-11, 15, 10), (11, 15, -20), (-11, -15, 0), (11, -15, 30));

        map.PutAll("cactus_tall", (9.4f, 6.4f, 0), (-8.6f, -11.4f, 30)).Put("cattle_bones", -.6f, -11, -60);
        map.Scrub((-2.6f, -.6f), (6, .4f), (-1.6f, 8.6f), (.6f, -8), (-7.4f, -4.6f), (5, 12.6f), (-9.6f, 8), (10, -9), (-4.4f, 14), (2, -14));
        // The lamps stand just inside the widest rows, which reach from x -14 to 14.
        map.Lamp(-13.7f, -6, -90).Lamp(13.7f, 8, 90).Vulture(1, 4, 5).Blowing(0, 12, -13).Furnish(.5f);
    }
}
