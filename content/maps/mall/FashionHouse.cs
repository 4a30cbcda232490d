/*
 * Dresses the fashion store around a catwalk, a long rug on the middle axis. Map copies the mall
 * theme with other things at the walls and passes on the drawing and Dress. Dress paints the rug,
 * the sale signs and the litter before it places racks, mannequins and lights.
 */
namespace Vornic.Content;

/// <summary>The fashion store during its sale, with a catwalk in the middle.</summary>
static class FashionHouse
{
    const string Drawing = """
        ###################  8
        ######ppppppp######  2
        ####ppppppppppp####  1
        ####pvvvpppvvvp####  4
        ####ppppppppppp####  3
        ####pvvvpppvvvp####  4
        ####ppppppppppp####  3
        ###################  8
        """;

    /// <summary>
    /// A percent sign around (0, 0), drawn with y pointing up: the slash rises from (-.6, -.9) to
    /// (.6, .9), with one ring at the upper left and one at the lower right. Both rings end where
    /// they began.
    /// </summary>
    const string Percent =
        "M-.6 -.9 L.6 .9 M-.5 .85 C-.9 .85 -.9 .25 -.5 .25 C-.1 .25 -.1 .85 -.5 .85 M.5 -.85 C.9 -.85 .9 -.25 .5 -.25 C.1 -.25 .1 -.85 .5 -.85";

    public static readonly Map Map = new(
        Mall.Halls with
        {
            AtWalls = ["mannequin", "shopping_bags", "mannequin_blue", "mall_palm"],
        },
        Seed: 100018,
        Drawing,
        Dress
    );

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The last two sizes are half sizes, so the catwalk is 3 wide and runs from y = -13.6
            // to 15.6.
            g.Rug(0, 1, 1.5f, 14.6f, 0x302a3a);
            g.Chalk(-5.6f, 0, Percent, 0x785460, .22f, 1.2f).Chalk(5.6f, 0, Percent, 0x785460, .22f, 1.2f).Chalk(0, -15.2f, Percent, 0x785460, .2f);
            g.Leaflets(0, -6, 8, 40, 0x70404c).Leaflets(0, 8, 8, 30, 0x70404c);
            g.Skid(-8, -13, -2.4f, 2, 1.6f).Skid(7, 12, 2.6f, -4, -1.2f);
            g.Spill(2.4f, -9, 6, -12).Drag(-3, 9, -7, 12.4f);
        });

        map.PutAll("clothes_wheel", (-5, -6, 0), (5, 7.6f, 0));
        map.PutAll("clothes_rail", (5, -5.6f, 14), (-10, 7, 90), (10, -9, 90));
        map.PutAll("clothes_rail_2", (-5, 7, -10), (10, 5, 90), (-10, -8, 90));
        map.PutAll("bargain_bin", (4.6f, -11.4f, 8), (-5.7f, 16, 4));
        map.PutAll("shirt_table", (-4.8f, -11.8f, 0), (9.6f, -.6f, 90), (-9.6f, 0, 90));
        // The three stand just past the catwalk's end at 15.6, and the outer two are turned 10
        // degrees to either side of 180.
        map.PutAll("mannequin", (-2.2f, 16, 190), (2.2f, 16, 170)).Put("mannequin_blue", 0, 16.2f, 180);
        map.PutAll("mannequin_fallen", (2.6f, -2, 50), (-2.8f, 4, -120), (7, 11, 100), (-7.4f, -14, 20));
        map.PutAll("shopping_bags", (-2.4f, -8.6f, 0), (3, 3.6f, 60)).PutAll("shopping_bags_2", (2.2f, 11, 0), (-3.4f, -2.6f, 0), (7, -3, 40));
        map.PutAll("checkout", (-8.2f, -16.2f, 90), (8.2f, -16.2f, 90));
        // The lights are 9 apart, with the middle one over the centre of the catwalk.
        map.Spotlight(0, -8, 0xff90c8).Spotlight(0, 1, 0xffd0a0).Spotlight(0, 10, 0xff90c8);

        map.Furnish(.3f);
    }
}
