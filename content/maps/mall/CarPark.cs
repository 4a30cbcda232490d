/*
 * Lays out the parking level in two layers. Dress paints the lanes and bays, places cars by hand
 * in the painted bays, and then calls Park for rows of cars that stand one Step higher, around the
 * level. Park works in a turned group of its own, so a row is given by a corner, a turn and a list
 * of names.
 */
using static Vornic.Content.Stories;

namespace Vornic.Content;

/// <summary>The lowest parking level below the shops, with police cars.</summary>
static class CarPark
{
    const string Drawing = """
        ###################  8
        ####===========####  16
        ###################  8
        """;

    /// <summary>
    /// Both with expressions work on copies: Stores keeps its own houses and yard things for the
    /// other maps that use it.
    /// </summary>
    public static readonly Map Map = new(
        Mall.Stores with
        {
            Houses = ParkingThings.Decks,
            InYards = ["cone", "tyres", "shopping_cart"],
            AtWalls = ["shopping_cart", "cone", "rubbish", "pallets"],
        },
        Seed: 400006,
        Drawing,
        Dress
    );

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // Eleven lines from -15 to 15 on both sides enclose ten bays, each 3 deep. A car
            // stands in the middle of a bay at a line plus 1.5, such as -10.5 or 7.5 below.
            for (float y = -15; y < 16; y += 3)
                g.Line(-11, y, -6, y, .12f).Line(6, y, 11, y, .12f);
            g.Line(-4.6f, -16, -4.6f, 16, 1.2f, 0x2c5058).Line(4.6f, -16, 4.6f, 16, 1.2f, 0x2c5058);
            g.Chalk(-1.8f, -10, Arrow, width: .3f, size: .8f).Chalk(1.8f, 9, Arrow, width: .3f, size: .8f).Chalk(0, -2, Four, 0x9c8040, .4f, 1.4f);
            g.Zebra(0, 13, 4).Drain(0, -6, 3, true).Puddle(1.6f, -5, 1.3f, .7f).Stain(-8, 4.6f, .8f).Stain(8, -7.6f, .7f);
            g.Skid(1, -13, -1, 2, 1.4f).Spill(3, 4, 6.6f, 1).Leaflets(0, 0, 10, 20).Cracks(0, 0, 9, 6);
        });

        // The beacon repeats the car's position, so move both.
        map.Put("car_police", -1.4f, 4, 62).Beacon(-1.4f, 4, 1.3f, 0x2f6aff, 0xff3020);
        map.PutAll("car_blue", (-8.8f, -10.5f, 90), (8.8f, 7.5f, -92)).PutAll("car_cream", (8.8f, -13.5f, -90), (-8.8f, 13.5f, 88));
        map.Put("car_red", 8.8f, -1.5f, -86).Put("van_green", -8.4f, -1.5f, 90);
        map.Put("trolley_row", 4.6f, -8).Put("vending_machine", 0, 15.3f, 180).Put("tin_pyramid", 3, 15);
        map.PutAll("cone", (1.4f, 2, 0), (-3, 1.4f, 0)).PutAll("shopping_cart", (-3.6f, -7, 30), (5, 10.6f, 120)).Put("tins_spilt", -2.4f, -8);
        map.Spotlight(0, -9, 0xffb060).Spotlight(3, 1, 0xffb060).Spotlight(-2, 11, 0xffb060);

        map.Put("parking_exit", -4.6f, 16, 180, solid: false);
        // The two long rows start at opposite ends with opposite turns, and have twelve bays each.
        Park(map, -13.8f, 16, -90, "car_red", "", "taxi", "car_cream", "", "car_blue", "van", "", "car_red", "car_burnt", "", "car_cream");
        Park(map, 13.8f, -16, 90, "car_blue", "van_green", "", "car_cream", "car_red", "", "", "car_wedding", "car_blue", "", "taxi", "car_red");
        Park(map, 13, 18.8f, 180, "", "car_cream", "car_blue", "", "car_red", "", "", "", "taxi");
        Park(map, -11, 27, 0, "car_blue", "", "", "car_red", "van", "", "car_cream");
        Park(map, -11, -20.8f, 0, "", "car_cream", "", "", "car_blue", "taxi");

        map.Furnish(.3f);
    }

    /// <summary>Adds a row of parking bays on the level above, starting at a corner. An empty name leaves a bay free.</summary>
    static void Park(MapBuilder map, float x, float y, float turn, params string[] cars) =>
        map.Group(
            x,
            y,
            turn,
            row =>
            {
                // Index numbers the bays before Where drops the free ones, so an empty name still
                // takes up its space. In the first row the taxi has i = 2 and stands at 2.5 bays,
                // although it is the second car. The last term turns the cars by -3, 0 and 3
                // degrees in rotation, so that the row looks less exact.
                foreach (var (i, car) in cars.Index().Where(bay => bay.Item != ""))
                    row.Put(car, (i + .5f) * ParkingThings.Bay, 0, i % 3 * 3 - 3, height: ParkingThings.Step);
            }
        );
}
