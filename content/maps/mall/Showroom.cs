/*
 * Dresses the furniture store, where rugs stand in for rooms: Dress paints five of them and later
 * gives each its furniture and a lamp by matching coordinates. Map takes the theme for large
 * stores, with RoomSets.Rooms as its houses.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The furniture store: rooms without walls, and arrows on the floor that lead in circles.</summary>
static class Showroom
{
    const string Drawing = """
        ###################  8
        ####ppppppppppp####  15
        ###################  8
        """;

    public static readonly Map Map = new(
        Mall.Stores with
        {
            Houses = RoomSets.Rooms,
            AtWalls = ["flat_packs", "mall_palm", "flat_packs", "shopping_cart"],
        },
        Seed: 400007,
        Drawing,
        Dress
    );

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Rug(0, 0, 2.6f, 2.4f, 0x34485c)
                .Rug(-7.8f, 11.8f, 3, 3, 0x443c5c)
                .Rug(7.8f, 11.8f, 3, 3, 0x385044)
                .Rug(-7, -8.6f, 3, 3, 0x54383c)
                .Rug(7, -8, 3, 3, 0x34485c);
            g.Leaflets(0, 0, 12, 36, 0x385c88);
            g.Spill(1, -7, -2.6f, -11).Chalk(3, 13, Sos, size: .6f);
        });
        // Eight arrows, from 0 to 315 degrees. The group turns around (0, 0), so an arrow drawn at
        // (4.6, 0) moves along the circle and turns with it. The radius clears the middle rug,
        // whose corners are about 3.5 away.
        for (int turn = 0; turn < 360; turn += 45)
            map.Group(0, 0, turn, m => m.Draw(g => g.Chalk(4.6f, 0, Arrow, 0x9c8848, .2f, .5f)));

        map.Put("show_sofa", 0, 1, 180).Put("show_sofa_ochre", -7.4f, -9.6f).Put("show_sofa", 9.6f, 0, 90).Put("show_sofa_ochre", -9.8f, 1, -90);
        map.Put("show_bed", -9.8f, 13.5f, 180).Put("show_bed_green", 9.8f, 13.5f, 180).Put("show_bed", 8, -9, 90).Put("show_bed_green", 0, 13.4f, 180);
        map.PutAll("flat_packs", (2.6f, -9.6f, 30), (-3, 7.6f, -20)).PutAll("chair_fallen", (-3, -5, 40), (4, 6.6f, 100));
        map.Put("shopping_cart", 5.6f, -3.6f, 70).Put("shopping_bags", -5.6f, 3.6f);
        // One lamp for each rug, in the order upper left, upper right, middle, lower left and
        // lower right, if y points up.
        map.Lamp(-8.4f, 14.4f).Lamp(8.4f, 14.7f).Lamp(1.4f, 1.2f).Lamp(-8.8f, -9.8f).Lamp(8.6f, -10.1f);

        map.Furnish(.3f);
    }
}
