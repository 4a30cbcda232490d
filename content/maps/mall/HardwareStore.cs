/*
 * Dresses the hardware store on the theme for large stores. Dress paints an aisle between two long
 * lines, patches of light and the spills, then places shelves, goods and displays to the sides of
 * it. Several displays rest on marks painted earlier at the same coordinates, so a change to one
 * usually needs a change to the other.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The hardware store, with demonstrations of tools and an unfinished barricade.</summary>
static class HardwareStore
{
    const string Drawing = """
        ###################  8
        ####sssssssppp#####  1
        ####ssssssspppp####  3
        ####sssssssssss####  9
        ####ppppsssssss####  4
        ###################  8
        """;

    public static readonly Map Map = new(Mall.Stores, Seed: 100017, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The lines at -3.4 and 3.4 bound the middle aisle, and the arrows below lie on its
            // axis at x = 0.
            g.Line(-3.4f, -17, -3.4f, 17, .14f, 0x9c6838).Line(3.4f, -17, 3.4f, 17, .14f, 0x9c6838);
            g.Chalk(0, -13, Arrow, 0x9c6838, .28f, .6f).Chalk(0, 14, Arrow, 0x9c6838, .28f, .6f);
            // The first rug lies under a lawn mower at (5.4, 1.6), the second under the bathtub at
            // (6, 11).
            g.Rug(5.6f, 1.6f, 1.6f, 2, 0x344834).Rug(6, 11, 2, 1.5f, 0x3c4c58);
            g.Hatch(-8.8f, 14.6f, 1.8f, 1.8f);
            // Eight faint patches in two rows. Sheen paints the floor and adds no light, unlike
            // Spotlight, and .08 is well below its usual strength of .22.
            foreach (float y in (ReadOnlySpan<float>)[-12, -4, 4, 12])
                g.Sheen(-5, y, 4, 0xd0fff0, .08f).Sheen(5, y, 4, 0xd0fff0, .08f);
            // Spill serves for paint here: the blue one starts beside the paint pots at (5.2,
            // -10.6).
            g.Spill(4.4f, -9.6f, .4f, -12.6f, 0x386890).Spill(-5, 3.6f, -1.6f, 1, 0x78508c).Spill(6.6f, 3, 9, -1, 0x487850);
            g.Leaves(0, -3, 3, 130, 0x84704c, 0x6c5c40).Leaves(-6.4f, -4, 2, 60, 0x84704c, 0x6c5c40).Leaves(0, 8, 3, 90, 0x84704c, 0x6c5c40);
            g.Skid(9, 10, 5.6f, -2, 1.2f);
            g.Leaflets(0, 0, 12, 30, 0x9c6030);
        });

        map.PutAll("goods_shelf", (-6, 8.6f, 0), (6.2f, -5.4f, 0), (-9.9f, 2, 90));
        map.PutAll("goods_shelf_2", (-6.2f, -1, 0), (9.9f, -11, 90), (-2, 16, 0));
        map.PutAll("timber_stack", (-6, -7.6f, 80), (9.6f, 1, 0));
        map.PutAll("paint_pots", (5.2f, -10.6f, 10), (-9.7f, 12.9f, 80));
        map.PutAll("lawn_mower", (5.4f, 1.6f, 160), (-10, -16, -40));
        map.PutAll("bathtub", (6, 11, 70), (7.4f, 15, 0), (5.4f, 15.4f, 8));
        map.PutAll("workbench", (-5.6f, -13, 10), (2, 16, 180));
        map.PutAll("gnomes", (3.8f, -7.4f, 180), (-4.2f, 5.6f, 140), (3.8f, 6.6f, 200), (-8, -11, 170));
        map.PutAll("tins_spilt", (-2.2f, 1.4f, 0), (7.6f, -1.4f, 60)).PutAll("shopping_bags", (2.2f, .4f, 20), (-4.4f, 12, 0)).Put("mall_fern", -9.6f, -1.6f);
        map.Put("forklift", -9.8f, 15.3f, 200);
        map.PutAll("checkout", (3, -16.2f, 90), (8.6f, -16.2f, 90));
        map.Put("shopping_cart", -2.6f, -10, 50).Put("wet_floor", 3, -11.6f, 40);

        map.Furnish(.3f);
    }
}
