/*
 * Sets up the canteen map: a floor drawing for the Refinery.Works theme, and Dress, which paints a
 * pipe channel, the logo and queue lines before it places the canteen, tables and clutter. The
 * builder's methods return the builder, so objects are chained.
 */
namespace Vornic.Content;

/// <summary>The tables in front of the works canteen, with a waiting queue.</summary>
static class CanteenYard
{
    const string Drawing = """
        #######################  9
        ######kkkkkkkkkkk######  3
        ######...kkkkk...######  8
        ######...........######  3
        ######,,,,,,,,,,,######  9
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 400008, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.PipeTrench(-11, -9, 11, -9).CompanySign(0, -3, 1.6f);
            // Gives six lines, at y = 1, 2.5, 4, 5.5, 7 and 8.5, which lead up to the canteen at x
            // = 0. The tables keep clear of them, at least 4.4 to either side.
            for (float y = 1; y < 10; y += 1.5f)
                g.Line(-.9f, y, .9f, y, .14f, 0x907430); // line for the queue
            g.Stain(3, 9, 1, 0x44482a, .6f).Stain(-3, 1, .6f, 0x44482a, .6f).Spill(3, -5.4f, .8f).Slick(-3.6f, -11.6f, 1.3f).Slick(8, -1, 1.1f);
            g.Puddle(-2.6f, -6, 1.3f, .6f).Puddle(7, 8, 1.2f, .8f).Puddle(-8, 1, 1, 1.2f);
        });

        // Calls Air itself because the steam rises beside the canteen's centre; Steaming would put
        // it at the same point as the shape.
        map.Put("works_canteen", 0, 12.7f).Air("works_steam", 3.7f, (2.2f, 13.1f));
        map.PutAll("works_canteen_table", (-4.4f, 5, 4), (4.4f, 4, -8), (-4.6f, -2.4f, -10), (4.8f, -3, 14), (-9.7f, -5, 90), (9.7f, 2, 86));
        map.Steaming("soup_kettle", 4.4f, 12.4f).Put("bean_sacks", -4.3f, 11.9f).Put("dumpster", 9.4f, 13, 180);
        map.PutAll("chair_fallen", (2.4f, 1, 40), (-7, 8, 200)).PutAll("hard_hats", (-2.4f, 7.6f, 0), (2, -7, 100));
        // The vent's y = -9 is that of the pipe channel painted above, so they move together.
        map.Put("welding_cart", -9.8f, -12.8f, 30).Put("pipe_manifold", 9.2f, -13).Steaming("steam_vent", 5.6f, -9);
        map.Lamp(-2.6f, -7.8f, 0).Lamp(6, 7.6f, 90);
        map.PutAll("gas_bottles", (-6.2f, 13.3f, 0), (10.3f, -4, 90))
            .Put("upagain_pallet", -9.9f, 12.9f)
            .Put("jar_pallet", -10.1f, 4)
            .Put("syrup_tote", 10.2f, 9.6f);
    }
}
