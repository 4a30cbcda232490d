namespace Vornic.Content;

/// <summary>The harbour: quays, containers, warehouses, piers.</summary>
static class Harbour
{
    static readonly Earth ground = new(
        Kerb: 0x7c8082,
        Paint: 0xa4a49c,
        Yellow: 0xa8843a,
        new('.', Materials.Plates, 0x4c5359),
        new('o', Materials.Cobbles, 0x464e54),
        new('=', Materials.Asphalt, 0x3a4047, Verge.Kerb),
        new(',', Materials.Grass, 0x4e563e, Verge.Border)
    );
    public static readonly Theme Port = new(
        ground,
        HarbourHouses.Halls,
        "lamp_mast",
        "railing",
        ["pallets", "cargo", "drum", "tyres", "net_crates", "crate", "cable_drum", "lifebuoy"],
        ["bush_dry", "rubble", "tyres"]
    )
    {
        Water = 0x164452,
        Litter = ["upagain_spill"],
    };
    public static readonly Theme Yard = Port with { Houses = HarbourHouses.Stacks };

    [Vista(2)]
    static Vista FromAfar() => new(0x2b3f78, 0x7fb4e8, 0x4a6498, 0x26304e);

    // The second name brings rain with it.
    [Registers]
    static void Register() => FightGround.AddScenes("harbour", "lianyouchang_04");

    /// <summary>Something in the water, whose line is so far below the quay.</summary>
    public static MapBuilder Afloat(this MapBuilder map, string shape, float x, float y, float turn = 0, float above = 0) =>
        map.Put(shape, x, y, turn, 1, false, above - 1.1f);
}
