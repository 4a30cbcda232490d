/*
 * Describes the brewing court as a floor drawing and a Dress method, both handed to the Map
 * constructor with a seed and the Refinery.Works theme. Dress paints channels and spills first,
 * then places steaming vessels, sacks and lamps. Drawing uses the characters that key the floor
 * table in Refinery, and the steaming objects go through its Steaming helper, which adds a shape
 * and its steam in one call.
 */
namespace Vornic.Content;

/// <summary>The court where the coffee is brewed, with a large pot at the far end and vats that are still boiling.</summary>
static class BrewHouse
{
    const string Drawing = """
        #####################  9
        ######ttttttttt######  2
        ######kkkkkkkkk######  4
        ######kkkgggkkk######  3
        ######kkkkkkkkk######  3
        ######,,,,,,,,,######  12
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100023, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            // The four channels form a cross but stop 3.2 from the centre, which keeps the middle
            // free.
            g.PipeTrench(0, 3.2f, 0, 11).PipeTrench(-9, 0, -3.2f, 0).PipeTrench(3.2f, 0, 9, 0).PipeTrench(0, -3.2f, 0, -9);
            g.Spill(-5.2f, -2.4f, 1.1f).Spill(4.4f, -7, 1.3f).Spill(-3, 9.8f, 1.2f).Slick(4.4f, 8.6f, 1.2f).Slick(-2.6f, -6.6f, 1.3f);
            g.Beans(-6, 11, 2.2f).Beans(-6.6f, -7, 1.8f).Beans(3, 6, 1);
            g.Puddle(-3, 5.6f, 1.2f, .6f).Puddle(5.6f, -2.4f, .9f, .7f).Puddle(3, 10, 1.3f, .8f);
        });

        // The height of 3.6 replaces Steaming's default of 1.1, which the vats below use. The
        // light is 2.1 in front of the percolator.
        map.Steaming("percolator", -2.6f, 13.1f, 3.6f).Light(-2.6f, 11, .7f, 0x58a8ff, 4);
        map.Put("recipe_board", 2.8f, 13.9f).Light(2.8f, 12, 3, 0xffe8c0, 5).Put("hard_hats", 3.4f, 11.8f);
        map.Steaming("brew_vat", -7.4f, 6).Steaming("brew_vat", 7.4f, -7.4f).Steaming("brew_vat", -7.4f, 1).Steaming("brew_vat", 7.4f, 5.9f);
        map.PutAll(
            "bean_sacks",
            (-8, 13.9f, 0),
            (-6.6f, 14, 10),
            (-5.2f, 13.9f, 95),
            (-8.1f, 12.5f, 84),
            (-6.5f, 12.5f, 4),
            (-4.9f, 12.6f, 88),
            (-8, -8.1f, 0)
        );
        map.PutAll("syrup_tote", (8.1f, 10.8f, 0), (7.3f, 12, 20), (6.6f, 13.2f, 6), (5.7f, 14.3f, 14), (8.2f, 13.8f, 0));
        map.Put("heat_exchanger", 7.9f, 8.6f).Put("pump_set", -8.3f, 3.5f, 90).PutAll("hard_hats", (-4.6f, -6, 70), (4.4f, 5.6f, 160));
        map.Lamp(-2.4f, -10.2f).Lamp(8.7f, 4.2f, 90).Lamp(-8.7f, -.8f, -90).Lamp(-6.6f, 6.8f, -90).Lamp(6.9f, -6.3f, 90);
    }
}
