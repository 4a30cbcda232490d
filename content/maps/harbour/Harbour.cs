namespace Vornic.Content;

/// <summary>The harbour: quays, containers, warehouses, piers.</summary>
static class Harbour
{
    static readonly Earth ground = new(0x3a4047, 0x4c5359, 0x464e54, 0x4e563e, 0x7c8082, 0xa4a49c, 0xa8843a) { Plates = true };
    public static readonly Theme Port = new(
        ground,
        Houses.Kind.Hall,
        "lamp_mast",
        "railing",
        ["pallets", "cargo", "drum", "tyres", "net_crates", "crate", "cable_drum", "lifebuoy"],
        ["bush_dry", "rubble", "tyres"],
        0x164452
    );
    public static readonly Theme Yard = Port with { Houses = Houses.Kind.Stack };

    // The second name brings rain with it.
    [Registers]
    static void Register() => FightGround.AddScenes("harbour", "lianyouchang_04");

    /// <summary>Something in the water, whose line is so far below the quay.</summary>
    public static MapBuilder Afloat(this MapBuilder map, string shape, float x, float y, float turn = 0, float above = 0) =>
        map.Put(shape, x, y, turn, 1, false, above - 1.1f);
}
