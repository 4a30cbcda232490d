/*
 * Dresses the food court on the unchanged mall theme. Dress paints light, spills and litter on the
 * floor, then places three stalls with tables, trays and fallen chairs between them, and finishes
 * with lamps and Furnish.
 */
namespace Vornic.Content;

/// <summary>The food court, with meals on the tables and grills in the floor that are still on.</summary>
static class FoodCourt
{
    const string Drawing = """
        #####################  8
        ######xxxxxxxxx######  2
        ####xxxxxxxxxxxxx####  3
        ####xxxxrrrrrxxxx####  5
        ####xxxxxxxxxxxxx####  4
        ######xxxxxxxxx######  2
        #####################  8
        """;

    public static readonly Map Map = new(Mall.Halls, Seed: 100019, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // Both roofs are two rows of four panes, in a warmer colour than Skylight's own.
            g.Skylight(-3, -8, 4, 2, 0xffb070, .14f).Skylight(5, 9, 4, 2, 0xffb070, .14f);
            // The first spill keeps the colour of coffee, while the other two pass colours of
            // their own for the stain and its footprints.
            g.Spill(2.6f, -7, 6, -3).Spill(-7, 3, -3.6f, 7, 0x64241c).Spill(8.6f, 5, 10, 0, 0x6c5c24);
            g.Puddle(-2.6f, -11.6f, 1.2f, .7f);
            g.Sticker(0, -9.4f, 1.1f);
            g.Leaflets(0, 0, 12, 50, 0x905030);
        });

        map.Put("burger_stall", -6.6f, 7.6f).Put("doughnut_stall", 6.4f, 6.2f).Put("pizza_stall", -5.8f, -6.2f);
        // The two places lie close to the burger stall at (-6.6, 7.6) and the pizza stall at
        // (-5.8, -6.2). They are plain coordinates, so the steam stays behind if a stall is moved.
        map.Air("mall_steam", 1, (-6.6f, 6.4f), (-6.4f, -7.8f));
        map.PutAll("diner_table", (5.4f, -6.6f, 10), (-11.4f, 1, 30), (11.4f, -10.8f, 0), (-3.4f, 14.4f, 45));
        map.PutAll("diner_table_red", (11.4f, 2, 20), (-11.2f, -10.8f, 45), (3.6f, -13, 0), (-7.2f, -14.7f, 25), (3.4f, 14.4f, 10));
        map.PutAll("dropped_tray", (1.6f, -6, 30), (-3, 6.6f, 100), (7.4f, -2, -40), (-8, -2.6f, 0), (2.4f, 9, 70), (-1.6f, -12.6f, 10));
        map.PutAll("chair_fallen", (3.4f, -9, 40), (-8.6f, 3.6f, 140), (8.6f, 4, 10));
        map.Put("vending_machine", -7.2f, 15.2f, 180).Put("vending_machine_red", 7.2f, 15.2f, 180).Put("sample_stand", 0, 15.2f, 180);
        // Goes with the puddle at (-2.6, -11.6).
        map.Put("wet_floor", -1.4f, -11, 60);
        map.Lamp(-5.2f, .6f).Lamp(5.2f, .6f).Lamp(0, 11).Lamp(-6.4f, -10.4f).Lamp(6.6f, -10.4f);

        map.Furnish(.25f);
    }
}
