namespace Vornic.Content;

/// <summary>The harbour: quays, containers, warehouses, piers.</summary>
static class Harbour
{
    static readonly Earth ground = new(0x5a6068, 0x9a9f9e, 0x7d858a, 0x7f8660, 0xb8bab4, 0xe8e6da, 0xe8a83a) { Plates = true };
    public static readonly Theme Port = new(
        ground,
        Houses.Kind.Hall,
        "lamp_mast",
        "railing",
        ["pallets", "cargo", "drum", "tyres", "net_crates", "crate", "cable_drum", "lifebuoy"],
        ["bush_dry", "rubble", "tyres"],
        0x2f7f94
    );
    public static readonly Theme Yard = Port with { Houses = Houses.Kind.Stack };

    // The second name brings rain with it.
    [Registers]
    static void Register() => FightGround.AddScenes("harbour", "lianyouchang_04");

    /// <summary>Something in the water, whose line is so far below the quay.</summary>
    public static MapBuilder Afloat(this MapBuilder map, string shape, float x, float y, float turn = 0, float above = 0) =>
        map.Put(shape, x, y, turn, 1, false, above - 1.1f);
}
