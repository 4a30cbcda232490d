namespace Vornic.Content;

/// <summary>The turntable in front of the engine shed. Old engines stand in its bays, and the middle one is empty.</summary>
static class Roundhouse
{
    const float Table = 6,
        Middle = -3;

    const string Drawing = """
        ##########################  9
        ######oooooooooooooo######  1
        ######..cc......cc..######  3
        ######..............######  6
        ######gg..........cc######  4
        ######,,,,,,,,,,,,,,######  7
        """;

    public static readonly Map Map = new(RailYard.Yard with { Houses = Sheds.Engines }, Seed: 100015, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Draw(g =>
        {
            g.Track("M0 3.6 V13", "M2.3 3.2 Q4 7.8 4 13", "M-2.3 3.2 Q-4 7.8 -4 13", "M4.5 1.8 Q8 5.6 8 10 V13", "M-4.5 1.8 Q-8 5.6 -8 10 V13");
            g.Track("M0 -9.6 V-30").Track("M-12.6 -30 V9").Track("M6 -5.8 Q12.6 -9 12.6 -16 V-30");
            g.Turntable(0, Middle, Table);
            g.Stain(0, 8, .7f, 0x141216, .5f).Stain(2.6f, -5, .7f).Puddle(9, -3, 1.2f, .7f).Puddle(-6, -12, 1.3f, .7f);
        });

        map.Put("steam_engine_rust", -8, 12.8f, 180).Put("steam_engine", 8, 12.8f, 180).Air("camp_steam", 3.1f, (8, 10.6f));
        map.Wagons(-12.6f, -13.4f, 0, "coal_wagon", "sample_wagon", "coal_wagon_grey", "sample_wagon");
        map.Put("water_tower", -12, 10.2f).Put("water_crane", 2, 10.6f, 90).Put("coal_heap", 12.4f, 10.2f).Put("coal_heap", 6, -19, 70, 1.3f);
        map.Put("rail_stack", 8.6f, -22.4f, 84).Put("wheelset", 2.6f, -18, 80).Put("sleeper_stack", -5, -18, 10);

        // Pallets of coffee, which the boss has used as fuel. Together with the wheels they leave no room to hide in before the shed.
        map.PutAll("upagain_pallet", (-2, 11, 4), (-3.8f, 11.1f, -5), (-5.6f, 11, 7), (3.1f, 11.1f, 5), (10.2f, 11, -6), (-12.4f, 6.2f, 3), (-10, 11, 8))
            .Put("wheelset", 0, 10.7f, 4);
        map.PutAll("upagain_spill", (2, 7, 40), (-5.6f, 8, 200), (-9, -5, 90));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-6.4f, -9), (5, -10.6f), (-2, 6.4f)])
            map.Put("fire_drum", x, y).Air("campfire", .95f, (x, y)).Light(x, y, 1.5f, 0xff8a3a, 5);

        map.Lamp(-8, -1, -90).Lamp(8, -1, 90).Signal(2.2f, -16.5f);
        map.Weeds((-3.4f, -12), (8, -13), (-10, -10.6f), (10.6f, -5), (-10, 2.6f), (10.6f, 5));
        map.Furnish(.25f);
    }
}
