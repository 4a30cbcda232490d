/*
 * Describes the entrance hall: Map joins the common mall theme to a drawing and to Dress, which
 * paints the floor and then places the furniture. The middle of the composition is (0, 2) and not
 * the origin. Floor marks such as Skylight and Spill come from MallMarks, and Tasting is a ready
 * group from Mall.
 */
namespace Vornic.Content;

/// <summary>The entrance hall under its glass roof, with a fountain in the middle.</summary>
static class Atrium
{
    const string Drawing = """
        ###################  8
        ####...........####  3
        ####....ttt....####  13
        ####...........####  3
        ###################  8
        """;

    public static readonly Map Map = new(Mall.Halls, Seed: 100016, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The rosette shares its centre (0, 2) with the fountain and its steam further down,
            // so the three have to move together.
            g.Rosette(0, 2, 5, 0x4c4454, 0x3c3844);
            g.Rug(0, -16.6f, 3, 1.6f, 0x402c34);
            g.Sticker(.8f, -8.6f, 1.1f).Sticker(-.8f, 9.4f, 1.1f);
            g.Skylight(-4, -6, 3, 3).Skylight(4.6f, 1, 3, 3).Skylight(-3.4f, 10, 3, 3).Skylight(5, -13, 3, 2);
            g.Puddle(3.6f, -4.6f, 1.1f, .7f);
            // The first pair of numbers is where the coffee was spilt, the second is where the
            // footprints lead.
            g.Spill(-1.6f, -1, -5, -4.4f).Spill(2.4f, 5, 6.6f, 8);
            g.Leaflets(0, -11, 7, 30).Leaflets(0, 8, 9, 36);
            g.Drag(-8, 11.6f, -4.4f, 15);
        });

        map.Put("cup_fountain", 0, 2, -20).Air("mall_steam", 1.7f, (0, 2));
        map.PutAll("escalator", (-9.2f, 17, 0), (9.2f, 17, 0));
        map.Put("tin_pyramid", 0, 18).Put("tins_spilt", .6f, 15.8f);
        map.PutAll("mall_planter", (-5.6f, -9, 0), (5.8f, 8.4f, 0));
        map.PutAll("mall_palm", (-5.4f, 7.6f, 0), (5.4f, -8.4f, 40), (-3.8f, -18.5f, 0), (3.8f, -18.5f, 70));
        map.Tasting(-6, -.4f, 70).Tasting(6.4f, -1.4f, -60);
        map.Put("mall_directory", 2.6f, -13, 170);
        // The sign belongs to the puddle painted at (3.6, -4.6) and stands just beside it.
        map.Put("wet_floor", 2.2f, -5.4f, 20);
        map.PutAll("shopping_bags_2", (-2, -11.4f, 0), (2.6f, 7.4f, 80), (-3.6f, 12, 10));
        map.PutAll("shopping_cart", (-4.6f, -13, 130), (7, 13, 40));
        map.PutAll("queue_rope", (-9.8f, 4, 90), (9.8f, 3, 90));
        map.Put("trolley_row", -9, -18.2f, 90).Put("kiddie_rocket", 9.5f, -17.9f, 40);
        map.PutAll("vending_machine", (-6.2f, 18.2f, 180), (6.2f, 18.2f, 180));

        // Furnish closes the dressing, after the things with fixed places have been put down.
        map.Furnish(.3f);
    }
}
