/*
 * Describes a refinery map with four tanks around a small clearing at the origin. Map pairs the
 * drawing with Dress, which goes through the tanks first and then adds the paint and props between
 * them. Trenches, spills and welding gear have coordinates of their own, so they must be moved by
 * hand when an entry in tanks moves.
 */
namespace Vornic.Content;

/// <summary>Storage tanks in the mud, with walkways between them. One of them leaks.</summary>
static class TankFarm
{
    const string Drawing = """
        ###########################  9
        #########mmmmgmmmm#########  2
        ######mmmmmmmgmmmmmmm######
        ######mmm....g....mmm######  4
        ######mmmmmm...mmmmmm######
        ######gggggg...gggggg######
        ######mmmmmm...mmmmmm######
        ######mmm....g....mmm######  4
        ######mmmmmmmgmmmmmmm######
        ######,,,mmmmgmmmm,,,######  2
        ######,,,,,,,,,,,,,,,######  9
        """;

    public static readonly Map Map = new(Refinery.Farm, Seed: 100022, Drawing, Dress);

    /// <summary>
    /// Static initialisers run from top to bottom, so this array is still null while Map is
    /// constructed. Dress reads it and must not be called before that is over.
    /// </summary>
    static readonly (string Paint, float X, float Y)[] tanks = [("petrol", -4.8f, 6.6f), ("oxide", 4.8f, 7), ("zinc", -4.8f, -7), ("petrol", 4.8f, -6.6f)];

    static void Dress(MapBuilder map)
    {
        // The paint completes the shape's name: "petrol" places storage_tank_petrol. The circle
        // kept clear is .2 wider than the stain.
        foreach (var (paint, x, y) in tanks)
            map.Draw(g => g.Stain(x, y, 2.1f).KeepClear(x, y, 2.3f)).Put($"storage_tank_{paint}", x, y);
        map.Draw(g =>
        {
            g.PipeTrench(-3.2f, 7, 3.2f, 7).PipeTrench(-3.2f, -7, 3.2f, -7).KeepClear(0, 0, 2.2f).CompanySign(.1f, 0, 1.3f);
            g.Spill(3.6f, 3.6f, 1.3f)
                .Spill(5.6f, 2, .7f)
                .Slick(-3.2f, -3, 1.3f)
                .Slick(2.8f, -11.6f, 1.4f)
                .Slick(-3, 12, 1.5f)
                .Slick(11.6f, 3, 1.2f)
                .Slick(-12, -3, 1.2f);
            g.Puddle(-3, 3, 1.2f, .6f).Puddle(3.4f, -2.4f, 1.4f, .6f).Puddle(-4, -13, 1.6f, .9f).Puddle(4, 13, 1.6f, .8f).Puddle(-12.6f, 5, .9f, 1.4f);
            g.Skid(-14, 2.4f, -6, 2, .5f).Skid(13, -12, 12, -2, .8f);
        });

        // The cart, the sparks and both spills belong to the oxide tank at (4.8, 7).
        map.Put("welding_cart", 6.8f, 5.6f, 40).Live(4.2f, 5.4f, n => EffectParts.Burst(new("sparks", n) { LocalScale = new(.5f) }, "camp_welding"), .8f);
        map.PutAll("hard_hats", (1.8f, 4.6f, 30), (-2.2f, -9.6f, 200), (9, -2.2f, 90));
        map.Put("gas_vessel", 13.8f, 10.4f).Put("gas_vessel", -13.8f, -10.6f).Put("heat_exchanger", -13.8f, 10.6f).Put("pipe_manifold", 13.9f, -7, 90);
        map.Put("pump_set", -7.6f, 15.9f).Put("pipe_manifold", 6.8f, 15.9f).Put("pump_set", 7.6f, -16.1f);
        map.Steaming("steam_vent", -1.8f, 11).Steaming("steam_vent", 1.8f, -13.6f).Flare(0, 16.2f);
        map.Furnish(.2f);
    }
}
