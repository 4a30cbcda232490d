namespace Vornic.Content;

/// <summary>The turntable before the engine shed. Every track has its dead engine but the middle one.</summary>
static class Roundhouse
{
    const float Table = 6,
        Stalls = 15.4f;

    const string Drawing = """
        ##########################  6
        ######oooooooooooooo######  2
        ######..cc......cc..######  4
        ######..............######  7
        ######gg..........cc######  3
        ######,,,,,,,,,,,,,,######  6
        """;

    public static readonly Map Map = new(RailYard.Yard, Seed: 100015, Drawing, Dress);

    static void Dress(MapBuilder map)
    {
        map.Group(0, -2, 0, AroundTheTable);
        map.Put("coal_heap", 11.8f, -13.6f).Put("water_tower", -12, 13.6f).Put("water_crane", 2.6f, 11, 90);
        map.Put("sleeper_stack", -11.6f, -13.6f, 10).Put("rail_stack", -12.6f, -6).Put("wheelset", 12.4f, -6.4f, 80).Put("wheelset", 12.6f, -4.6f, 95);

        // He has been burning the samples.
        map.PutAll("upagain_pallet", (4, 14.6f, 8), (-3.8f, 14.8f, -10));
        map.PutAll("upagain_spill", (2.6f, 8, 40), (-3, 11.6f, 200), (-8, -5, 90));
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-7.4f, -9), (7.4f, -9), (-2.6f, 7)])
            map.Put("fire_drum", x, y).Air("campfire", .95f, (x, y)).Light(x, y, 1.5f, 0xff8a3a, 5);

        map.Lamp(-9, -.4f, -90).Lamp(9, -.4f, 90).Signal(2.2f, -14.6f);
        map.Weeds((-4, -12), (4.4f, -11), (-10.4f, -9.6f), (10, -3.6f), (-10.6f, 1.6f), (10.6f, 2));
        map.Furnish(.35f);
    }

    static void AroundTheTable(MapBuilder map)
    {
        foreach (float turn in (ReadOnlySpan<float>)[0, 28, -28, 56, -56, 180])
            map.Group(0, 0, turn, m => m.Draw(g => g.Track("M0 6.6 V27").Stain(0, 10, .7f, 0x141216, .5f)));
        map.Draw(g => g.Turntable(0, 0, Table).Stain(2.6f, -2, .7f).Drag(-2, 2, -5, 6).Puddle(8, -4, 1.2f, .7f));
        map.Group(0, 0, 28, m => m.Put("steam_engine_rust", 0, Stalls + 1, 180));
        map.Group(0, 0, -28, m => m.Put("steam_engine", 0, Stalls + 1, 180).Air("camp_steam", 3.1f, (0, Stalls - 1.2f)));
        map.Group(0, 0, 56, m => m.Put("coal_wagon", 0, Stalls - 1.6f));
        map.Group(0, 0, -56, m => m.Put("sample_wagon", 0, Stalls - 1.6f));
    }
}
