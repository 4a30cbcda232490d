/*
 * Lays out a room with a lift front at four places along three walls. Wide and High are half the
 * room's size, and Dress, passed to Map as a callback, places the lifts, their rugs and their
 * lights from them. Lifts gives other code the points 1.2 behind the same fronts. Both write out
 * the -5 and 5 along the upper wall, so these have to change together.
 */
namespace Vornic.Content;

/// <summary>The Chairman's boardroom at night. Monsters come out of the lifts.</summary>
static class Boardroom
{
    const uint Carpet = 0x402c38;
    const float Wide = 9,
        High = 8;

    /// <summary>
    /// The open part is 9 by 8 characters of 2 units, or 18 by 16, which has to stay twice Wide and
    /// High.
    /// </summary>
    const string Drawing = """
        #################  8
        ####ppppppppp####  1
        ####pcccccccp####  6
        ####ppppppppp####  1
        #################  8
        """;

    // p parquet   c carpet
    static readonly Earth ground = new(
        Kerb: 0x74603c,
        Paint: 0x98906c,
        Yellow: 0x98783c,
        new('p', MallFloors.Parquet, 0x48362e),
        new('c', MallFloors.Carpet, 0x30303e, Verge.Border),
        new(',', MallFloors.Parquet, 0x382a26)
    );

    /// <summary>
    /// Static fields are set from top to bottom, so ground must stand above theme, and theme above
    /// Map, or they would be passed on unset.
    /// </summary>
    static readonly Theme theme = new(ground, BoardThings.Suites, "lamp_lab", "board_table", ["mall_palm", "board_globe"], ["mall_fern"])
    {
        Stems = [("mall_palm", .5f)],
        Litter = ["board_chair", "cup_heap"],
        Ambience = "ambience_mall",
    };

    public static readonly TimeOfDay LateMeeting = new(0xffe0c0, .8f, 0x7480b0, 0x201c38, new(-.4f, -.4f, .95f)) { Lit = .6f, Lamps = 6 };

    public static readonly Map Map = new(theme, Seed: 600003, Drawing, Dress) { Outskirts = (2, 1) };

    /// <summary>The places inside the lifts.</summary>
    public static readonly (float X, float Y)[] Lifts = [(-5, High + 1.2f), (5, High + 1.2f), (-Wide - 1.2f, 0), (Wide + 1.2f, 0)];

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Rug(0, 0, 3.4f, 3.4f, Carpet).Sticker(0, 0, 1.9f).Rug(0, High - 1, 2.2f, .8f, Carpet);
            // A rug 1 unit inside the wall at each lift. Its two sizes are swapped at the side
            // walls.
            g.Rug(-5, High - 1, 1.3f, .8f, Carpet).Rug(5, High - 1, 1.3f, .8f, Carpet).Rug(-Wide + 1, 0, .8f, 1.3f, Carpet).Rug(Wide - 1, 0, .8f, 1.3f, Carpet);
            g.Skylight(-5.6f, -4, 2, 2, 0xa0b8f0, .08f).Skylight(5.6f, 3, 2, 2, 0xa0b8f0, .08f);
            g.Leaflets(0, 0, 8.4f, 60).Spill(2.4f, -3, 5, -5.4f).Stain(-5.4f, 4, .5f, 0x5c1614, .4f).Drag(-3.6f, -5.4f, -6.4f, -6.6f);
        });
        // The turn follows the wall: 180 at High, -90 at -Wide and 90 at Wide.
        map.Put("board_lift", -5, High, 180, 1, false).Put("board_lift", 5, High, 180, 1, false);
        map.Put("board_lift", -Wide, 0, -90, 1, false).Put("board_lift", Wide, 0, 90, 1, false);
        // One light .7 before each lift, for example at (-5, 7.3).
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-5, High - .7f), (5, High - .7f), (-Wide + .7f, 0), (Wide - .7f, 0)])
            map.Light(x, y, 2, 0xffc880, 4);
        map.PutAll("board_chair", (3.4f, -5, 30), (-3.6f, 5.4f, 200), (5.6f, 4.6f, 110)).PutAll("cup_heap", (-6.4f, -5.4f, 0), (6, -2.6f, 70));
        map.Spotlight(0, High - 1.4f, 0xffd8a0);
    }
}
