namespace Vornic.Content;

/// <summary>The yard behind the refinery's gate. Beans came in on the left, jars went out on the right, and the last tanker is still being filled.</summary>
static class DrumYard
{
    const string Drawing = """
        #########################  9
        ######ttttttttttttt######  2
        ######.............######  3
        ######..ttt...ttt..######  2
        ######.............######  4
        ######..ttt...ttt..######  2
        ######.............######
        ######.....===.....######  2
        ######,,,,,===,,,,,######  8
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100021, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.PipeTrench(-13, -1, 13, -1).PipeTrench(0, -.25f, 0, 11);
            g.CompanySign(0, -6, 1.9f).Hatch(0, -12, 2.6f, .6f).Hatch(-6, 10, 2.4f, .7f);
            g.Slick(-3.4f, -3.8f, 1.3f).Slick(3, 7, 1.5f).Slick(5, -11, 1.2f).Slick(-9, 6.4f, 1);
            g.Spill(6.4f, 9.6f, 1.4f).Beans(-9.6f, 9, 2.6f).Beans(-3.4f, 6.4f, 1.4f).Beans(-10, -11, 1.6f);
            g.Puddle(3.4f, -3.2f, 1.4f, .6f).Puddle(-4, -11.4f, 1.6f, .8f).Puddle(10, -3.6f, 1.2f, .8f).Puddle(-2, 2, .8f, 1.1f);
        });

        map.Put("coffee_tanker", 6, 12.6f, 94).Put("pump_set", 10.6f, 13.6f).Put("fire_hose", 6.6f, 10.4f, 10);
        map.PutAll("bean_sacks", (-11.8f, 10, 0), (-11.9f, 8.6f, 8), (-10.4f, 13.8f, 80), (-4.4f, 7.2f, 20), (-11.8f, -11, 5));
        map.PutAll("jar_pallet", (11.9f, 6.6f, 0), (11.9f, 5.2f, 6), (4.2f, -7.8f, 14), (11.8f, -10, 0));
        map.Put("upagain_pallet", 11.8f, 2.6f).Put("upagain_spill", 6, -6.4f, 30).Put("forklift", -6.4f, 13, 110);
        map.Put("pipe_manifold", -5.4f, -1).Put("pump_set", 6.4f, -1).Steaming("steam_vent", 0, 5.4f);
        map.PutAll("hard_hats", (-2.4f, -9.4f, 0), (2.6f, 1.6f, 120), (-8, -4, 50));
        map.Flare(-1.6f, 13.8f);

        map.Put("gate_lodge", -3.4f, -17.8f).Put("coffee_tanker", .6f, -21, 6).Close(0, -25, 8, 16);
        map.Lamp(-3.6f, -9.4f, -90).Lamp(3.4f, 1, 90).Lamp(-9.4f, .8f, -90).Lamp(9.4f, -5.4f, 90).Lamp(-3, 10.6f, 180);
        map.Furnish(.3f);
    }
}
