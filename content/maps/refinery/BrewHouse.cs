namespace Vornic.Content;

/// <summary>The court where Upagain is brewed: the pot at its head, the recipe beside it, and vats that nobody has turned off.</summary>
static class BrewHouse
{
    const string Drawing = """
        #######################  9
        ########ttttttt########  2
        ######kkkkkkkkkkk######  4
        ######kkkkgggkkkk######  3
        ######kkkkkkkkkkk######  5
        ######,,kkkkkkk,,######  2
        ######,,,,,,,,,,,######  8
        """;

    public static readonly Map Map = new(Refinery.Works, Seed: 100023, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.PipeTrench(0, 3.2f, 0, 11).PipeTrench(-9, 0, -3.2f, 0).PipeTrench(3.2f, 0, 9, 0).PipeTrench(0, -3.2f, 0, -11);
            g.Spill(-6, -2, 1.1f).Spill(2.4f, -10.4f, 1.3f).Spill(-3, 9.8f, 1.2f).Slick(6.4f, 7.6f, 1.2f).Slick(-5, -12, 1.3f);
            g.Beans(-8, 8, 2.2f).Beans(7, -8, 1.8f).Beans(3, 6, 1).CompanySign(0, -13.6f, 1.5f);
            g.Puddle(-3, 5.6f, 1.2f, .6f).Puddle(3.2f, -6.4f, 1.3f, .6f).Puddle(10, 5, 1, 1.2f).Puddle(-9.6f, -6, 1.3f, .8f);
        });

        map.Steaming("percolator", -2.6f, 13.1f, 3.6f).Light(-2.6f, 11, .7f, 0x58a8ff, 4);
        map.Put("recipe_board", 2.8f, 13.9f).Light(2.8f, 12, 3, 0xffe8c0, 5).Put("hard_hats", 3.4f, 11.8f);
        map.Steaming("brew_vat", -5.6f, 7).Steaming("brew_vat", 5.6f, -6.4f).Steaming("brew_vat", -9.5f, 0).Steaming("brew_vat", 9.5f, 0);
        map.PutAll("bean_sacks", (-9.9f, 9.8f, 0), (-8.5f, 10.1f, 84), (9.9f, -11.8f, 0));
        map.PutAll("syrup_tote", (9.9f, 9.9f, 0), (8.7f, 10.1f, 6), (-9.9f, -11.9f, 0));
        map.Put("heat_exchanger", 9.9f, 5).Put("pump_set", -5.4f, -7, 90).PutAll("hard_hats", (-3, -9, 70), (5, 3.6f, 160));
        map.Lamp(-3.4f, -12.6f, -90).Lamp(5, 7, 90).Lamp(-5.4f, -5.6f, -90).Lamp(-5.6f, 5.4f, 180).Lamp(5.6f, -4.8f, 0);
        map.Furnish(.25f);
    }
}
