/*
 * Lays out a junction of two streets whose four arms are all closed off, so that play stays around
 * the crossing. Map passes the plan in Drawing and the method Dress to its constructor. Dress
 * paints the ground, puts the vehicles and street furniture, then shuts the arms in the order top,
 * bottom, right, left. At each arm the things you see and the block made by Close have to match,
 * or the hero would stop at nothing or walk into the scenery.
 */
namespace Vornic.Content;

/// <summary>A street crossing in the rain.</summary>
static class Crossing
{
    /// <summary>
    /// With two units to a character and to each counted row, the 35 rows span y 35 to -35. The
    /// level street fills y 5 to -1, so the junction's middle is at (0, 2) and not at the origin.
    /// </summary>
    const string Drawing = """
        #######...===...#######  11
        #####.....===.....#####  2
        ..........===..........  2
        =======================  3
        ..........===..........  2
        #####.....===.....#####  2
        #######...===...#######  13
        """;

    public static readonly Map Map = new(OldTown.Town, Seed: 100002, Drawing, Dress) { Outskirts = (1, 1) };

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The zebras lie evenly around the middle: 8.6 and -4.6 are both 6.6 from y 2. The
            // four lines below start beyond them, at y 10 and -6 and at x 6.5 and -6.5, so that
            // none crosses a zebra or the junction.
            g.Zebra(0, 8.6f, 3);
            g.Zebra(0, -4.6f, 3);
            g.Zebra(-4.7f, 2, 3, true);
            g.Zebra(4.7f, 2, 3, true);
            g.Line(0, 10, 0, 36, .13f, null, 1.4f, 1.2f);
            g.Line(0, -6, 0, -36, .13f, null, 1.4f, 1.2f);
            g.Line(6.5f, 2, 24, 2, .13f, null, 1.4f, 1.2f);
            g.Line(-6.5f, 2, -24, 2, .13f, null, 1.4f, 1.2f);
            g.Damp(0, 0, 30, 40, .1f);
            g.Puddle(-1.2f, -1.6f, 1.7f, .9f);
            g.Puddle(1.8f, 6, 1.3f, .6f);
            g.Puddle(-1.6f, -10, 1.1f, 1.6f);
            g.Puddle(9, 1, 1.8f, .7f);
            g.Puddle(-10, 3.6f, 1.5f, .7f);
            g.Puddle(1.7f, 14, .8f, 1.5f);
            g.Puddle(5, -9, .9f, .6f);
            g.Puddle(-5, 11, .8f, 1);
            g.Newspapers(7, -5, 2.4f, 7);
            g.Newspapers(-8, 7.6f, 2, 5);
            g.Manhole(1.2f, 1.2f);
            g.Cracks(0, 2, 4, 8);
        });

        map.Ambulance(-2.6f, 5, 38);
        map.Put("traffic_light", 3.7f, 5.8f, 200);
        map.Put("traffic_light", -3.7f, -1.9f, 20);
        map.Put("traffic_light", 3.7f, -1.9f, 110);
        map.Put("car_red", 10.5f, 3.2f, 80);
        map.Put("taxi", -11.5f, .4f, 262);
        map.Put("van", 1.7f, -15, 176);
        map.Put("car_blue", 1.5f, 16.6f, 12);

        map.Put("bus_stop", 11.4f, -6.6f, 90);
        map.Put("ad_column", -9, 9.6f);
        map.Put("phone_box", 11.6f, 11.6f, 90);
        map.Put("shopping_cart", -5.6f, -6.4f, 60);
        map.Put("suitcases", 4.6f, -10.4f, 30);
        map.Put("bicycle", -6.4f, -12, 10);
        map.PutAll("tree", (-8.6f, -5.4f, 0), (7.6f, 9, 70));

        map.PoliceLine(0, 20, 0, 8);
        // Blocks y 20 to 38, so its near edge lies on the police line at y 20.
        map.Close(0, 29, 46, 18);
        map.Put("car_burnt", -1, -23.5f, 75);
        map.PutAll("barrier", (.7f, -21.9f, -5), (2.8f, -22, 8), (5.6f, -22.2f, -4), (-4.6f, -22, -6), (-7, -22.3f, 5));
        // Only for the eye: the street is closed behind them, so its gaps mustn't look open.
        map.Put("barrier", -3.1f, -22.3f, 4, .6f, solid: false)
            .Put("barrier", 4.2f, -22.3f, 2, .6f, solid: false)
            .Put("barrier", 7.7f, -22, 6, .6f, solid: false);
        map.PutAll("rubble", (4.2f, -24.6f, 20), (-5.8f, -24.8f, 140)).Put("rubble", 1.6f, -27, 250, 1.4f);
        map.Close(0, -29, 46, 14);

        map.Put("bus", 19, 2, 4);
        map.PutAll("barrier", (18.4f, 7.6f, 86), (18.4f, -3.6f, 95));
        map.Put("rubble", 20.6f, -3.8f, 60, 1.3f).Put("rubble", 20.6f, 7.8f, 200, 1.3f);
        // Blocks x 18 to 24 and y -6 to 10. That is one unit more on each side than the street
        // with its pavements, which spans y -5 to 9, so no slit is left along the houses.
        map.Close(21, 2, 6, 16);
        map.Put("van_green", -19, 5.6f, -8);
        map.Put("car_cream", -19, .6f, 12);
        map.Put("barrier", -18.4f, -3.4f, 84);
        map.Put("rubble", -20.6f, -3.6f, 110, 1.3f);
        map.Close(-21, 2, 6, 16);

        map.Lamp(-5, -4);
        map.Lamp(6.5f, 6.4f, 90);
        map.Lamp(-4, 14);
        map.Lamp(-4, -16);
        map.Lamp(-14.9f, -4.95f);
        map.Lamp(13, -2.2f);

        map.Furnish(.25f);
    }
}
