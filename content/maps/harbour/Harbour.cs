/*
 * Holds what the harbour's maps have in common: the ground materials, two themes, the distant view
 * and a helper for floating things. A map passes Port or Yard to its constructor and calls Afloat
 * while it is dressed. Skyline is handed to the Vista as a callback and paints the background.
 */
namespace Vornic.Content;

/// <summary>The harbour: quays, containers, warehouses, piers.</summary>
static class Harbour
{
    /// <summary>
    /// Static fields are set from top to bottom: Port reads ground and Yard copies Port, so this
    /// order must stay. The characters are those used in the maps' drawings.
    /// </summary>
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
        Ambience = "ambience_harbour",
        LampArm = .6f,
        Water = 0x164452,
        Litter = ["upagain_spill"],
    };
    /// <summary>
    /// Differs from Port only in its houses, so a change to Port's water, litter or objects shows
    /// up here too.
    /// </summary>
    public static readonly Theme Yard = Port with { Houses = HarbourHouses.Stacks };

    [Vista(2)]
    static Vista FromAfar() => new(0x2b3f78, 0x7fb4e8, 0x4a6498, 0x26304e) { Skyline = Skyline };

    [Registers]
    static void Register() => FightGround.AddScenes("harbour");

    /// <summary>Adds something in the water. Its waterline is this far below the quay.</summary>
    public static MapBuilder Afloat(this MapBuilder map, string shape, float x, float y, float turn = 0, float above = 0) =>
        map.Put(shape, x, y, turn, 1, false, above - 1.1f);

    /// <summary>
    /// The ground is at y 0 and up is negative. The painting goes from back to front: cranes,
    /// containers, then the freighter.
    /// </summary>
    static void Skyline(Brush b, Vista vista, Random dice)
    {
        foreach (float x in (ReadOnlySpan<float>)[-330, -200, -62, 190, 320])
        {
            b.Ink(vista.Far).Line(6, x - 22, 0, x - 14, -118, x + 14, -118, x + 22, 0).Line(3, x - 19, -40, x + 16, -84, x - 16, -84, x + 19, -40); // a crane's legs
            b.Line(7, x - 36, -122, x + 84, -122).Line(2.5f, x - 34, -124, x, -158, x + 78, -124).Line(4, x, -122, x, -158); // jib and stays of the crane
            b.Line(1.5f, x + 62, -120, x + 62, -96).Box(x + 49, -96, 26, 12, 1); // load of the crane
        }
        uint[] paints = [0xb0503c, 0x3c78a8, 0xc0963c, 0x4c8c6c];
        // Each column gets one to three containers. Steps of 27 and 14 leave gaps of 1 between
        // boxes of 26 by 13. Columns between -110 and 30 are raised by 28, so they stand on the
        // freighter's deck.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 27)
        for (int tier = dice.Next(1, 4); tier > 0; tier--)
            b.Ink(Brush.Mix(paints[dice.Next(paints.Length)], vista.Near, .35f)).Box(x, (x is > -110 and < 30 ? -28 : 0) - tier * 14, 26, 13, 1); // containers
        // Drawn after the containers, so the hull hides the lower two tiers of those on the quay
        // behind it. The deck is at y -28, just under the raised stacks.
        b.Ink(vista.Near).Polygon(2, -138, -38, -112, -28, 104, -28, 98, 2, -116, 2); // a freighter's hull
        b.Box(48, -84, 40, 58).Box(42, -92, 52, 12, 2).Box(68, -116, 15, 26).Line(2, 54, -92, 54, -124); // bridge, funnel and mast of the freighter
        // A red band within the funnel, which has the same x and width.
        b.Ink(0xc8503a).Box(68, -110, 15, 6);
        for (int i = 0; i < 4; i++)
            b.Ink(0xffe9a8).Box(47 + i * 11, -89, 8, 5, 1).Dot(54 + i * 9, -62, 2); // lights
    }
}
