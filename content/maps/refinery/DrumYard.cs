/*
 * Builds the yard at the refinery's gate from a floor drawing and Dress, which the Map constructor
 * receives with a seed and the Refinery.Works theme. Dress paints channels, hatches and spills,
 * then places the machines and goods, and last the gate with what stands outside it. Flare and
 * Steaming come from Refinery and bundle a shape with its effects.
 */
namespace Vornic.Content;

/// <summary>The yard behind the refinery's gate, with a tanker that is still being filled.</summary>
static class DrumYard
{
    /// <summary>
    /// The bottom row is the end with low y: the road of = signs leaves there, and the gate stands
    /// near y = -18.
    /// </summary>
    const string Drawing = """
        ######################  9
        ######tttttttttt######  2
        ######..........######  3
        ######.tttttttt.######  2
        ######..........######  4
        ######.ttt..ttt.######  2
        ######..........######
        ######...====...######  2
        ######,,,====,,,######  8
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100021, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.PipeTrench(-10, -1, 10, -1).PipeTrench(0, 5.2f, 0, 10.8f);
            g.CompanySign(0, -4.6f, 1.7f).Hatch(0, -11.6f, 2.6f, .6f).Hatch(-5, 10, 2.4f, .7f);
            g.Slick(-4.4f, -3.4f, 1.2f).Slick(3.4f, 7, 1.4f).Slick(5.6f, -11, 1.2f).Slick(-7, 6.4f, 1);
            g.Spill(5.4f, 9.6f, 1.3f).Beans(-7.6f, 9, 2.2f).Beans(-4.4f, 7, 1.4f).Beans(-7.6f, -11, 1.6f);
            g.Puddle(4.4f, -2.8f, 1.4f, .6f).Puddle(-4.6f, -11.4f, 1.5f, .8f).Puddle(7.6f, 3, 1, .8f);
        });

        map.Put("coffee_tanker", 5, 13.6f, 94).Put("pump_set", 9.2f, 13.6f, 90).Put("fire_hose", 5.6f, 11.2f, 10);
        map.PutAll("bean_sacks", (-9, 12.5f, 0), (-9.1f, 11.1f, 8), (-8.8f, 13.9f, 80), (-4.8f, 7.6f, 20), (-9, -11, 5));
        map.PutAll("jar_pallet", (9.1f, 6.6f, 0), (9.1f, 5.2f, 6), (4.4f, -7.6f, 14), (9.1f, -14.2f, 0));
        map.Put("upagain_pallet", 8.9f, -15.7f).Put("upagain_spill", 6, -6, 30).Put("forklift", -7.3f, 13.6f, 110);
        // Shares the turn of 30 with the spill and lies less than .2 from it, so the two read as
        // one heap. With solid: false the spill remains the obstacle.
        map.Put("upagain_pallet", 6.15f, -6.1f, 30, .9f, solid: false); // adds a pallet, because the tins alone don't look like an obstacle
        map.Put("gas_bottles", -9.3f, 2, 90).Put("syrup_tote", -9.2f, -5).Put("welding_cart", 9.2f, -3.4f, 90);
        // The manifold and the pump sit on the channel at y = -1, and the vent on the one at x =
        // 0, so they depend on the PipeTrench calls above.
        map.Put("pipe_manifold", -4.8f, -1).Put("pump_set", 5, -1).Steaming("steam_vent", 0, 6);
        map.PutAll("hard_hats", (-1.4f, -9.4f, 0), (4.6f, 1.6f, 120), (-7, -4, 50));
        map.Flare(-5.3f, 14.2f);

        map.Put("gate_lodge", -4.4f, -18).Put("coffee_tanker", .6f, -21, 6).Put("barrier", 3, -17.3f, -5).Close(0, -25, 10, 16);
        map.Lamp(-4.2f, -12.6f, -90).Lamp(5, -.56f, 0).Lamp(-9.7f, -1, -90).Lamp(9.7f, -6.4f, 90).Lamp(-4.5f, 8, -90);
    }
}
