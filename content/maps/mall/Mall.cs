/*
 * Holds what the shopping centre's maps share: the floor surfaces, the themes Halls and Stores,
 * the times of day and the skyline. Maps take a theme and may change a copy of it. Spotlight joins
 * a live point light to a Sheen of the same colour at the same place, so the floor matches the
 * lamp. Tasting builds its stand in a group, so that the things around it turn with it.
 */
using static Vornic.Content.MallFloors;

namespace Vornic.Content;

/// <summary>The shopping centre, which is all indoors: halls between shops, and large stores.</summary>
static class Mall
{
    /// <summary>
    /// Each sign stands for a floor in the maps' drawings. The field has to stay above Halls and
    /// Stores, because static fields are set from top to bottom and both read it. The entry for ','
    /// has to stay last, since Stores replaces the last one.
    /// </summary>
    static readonly Earth ground = new(
        Kerb: 0x5c5040,
        Paint: 0x98948c,
        Yellow: 0x9c8040,
        new('.', Terrazzo, 0x4a464e),
        new('t', Terrazzo, 0x34484c, Verge.Border),
        new('x', Chequer, 0x445a5c),
        new('r', Chequer, 0x4c4044, Verge.Border),
        new('p', Parquet, 0x463c36),
        new('c', Carpet, 0x34303e, Verge.Border),
        new('v', Carpet, 0x3e2e3a, Verge.Border),
        new('s', Materials.Plates, 0x444a4a),
        new('=', Materials.Asphalt, 0x3a3e46),
        new(',', Materials.Grass, 0x30402e, Verge.Border)
    );

    public static readonly Theme Halls = new(
        ground,
        MallWalls.Shops,
        "mall_lamp",
        "mall_rail",
        ["mall_palm", "shopping_bags", "balloons", "shopping_cart", "mall_palm", "bin", "shopping_bags_2"],
        ["mall_fern"]
    )
    {
        Ambience = "ambience_mall",
        LampColor = 0xffd0a0,
        Stems = [("mall_lamp", .18f), ("mall_palm", .5f), ("cup_fountain", 1.85f), ("cup_ride", 1.85f)],
        Litter = ["shopping_bags", "shopping_bags_2", "wet_floor", "balloons", "gnomes", "mannequin_fallen", "tins_spilt"],
    };

    /// <summary>
    /// The range [..^1] leaves out the last surface, the grass, and a metal floor takes over its
    /// sign ','. If another surface came last in ground, that one would be lost and ',' would be
    /// listed twice.
    /// </summary>
    public static readonly Theme Stores = Halls with
    {
        Earth = ground with { Surfaces = [.. ground.Surfaces[..^1], new(',', Materials.Plates, 0x383c40, Verge.Border)] },
        Houses = Racking.Bays,
        Edge = "railing",
        InYards = ["pallets", "flat_packs"],
        AtWalls = ["flat_packs", "paint_pots", "pallets", "shopping_cart", "gnomes", "crate"],
        LampColor = 0xc8f0e8,
    };

    // The light through the glass roof, and the light that stays on at night.
    public static readonly TimeOfDay OpeningTime = new(0xffecd4, .92f, 0x9498b4, 0x786878, new(.35f, -.4f, 1)) { Lit = .8f },
        TubeLight = new(0xe4f4ec, .88f, 0x849ca0, 0x405854, new(-.1f, -.22f, 1)) { Lit = 1 },
        ShowLight = new(0xffe4dc, .88f, 0x948cac, 0x584050, new(-.35f, -.3f, 1)) { Lit = 1, Lamps = 4 },
        ClosingTime = new(0xffd4a8, .85f, 0x6c84a8, 0x403848, new(-.6f, -.4f, .85f)) { Lit = .7f, Lamps = 5.5f },
        AfterHours = new(0xd0ccf0, .72f, 0x7874a8, 0x281c48, new(.25f, -.45f, 1)) { Lit = 1, Lamps = 9 };

    [Registers]
    static void Register() => FightGround.AddScenes("mall");

    /// <summary>
    /// Dome is not called here but passed on as the method that draws the skyline.
    /// </summary>
    [Vista(4)]
    static Vista FromAfar() => new(0x3c2468, 0xf090b8, 0x74488c, 0x2c2044) { Skyline = Dome };

    /// <summary>The buildings in the background: low wings with lit fronts, a glass dome between them, and a cup on a pole.</summary>
    static void Dome(Brush b, Vista vista, Random dice)
    {
        for (float x = -Vista.Reach; x < Vista.Reach; x += 44)
        {
            // Heights run from 56 to 89, as Next leaves out its upper bound. Up is negative here,
            // so a box starts at -high and reaches down to 0.
            float high = 56 + dice.Next(34);
            b.Ink(vista.Far).Box(x, -high, 40, high, 1);
        }
        // The curve's handles are at -142, but its top is at -122: it climbs three quarters of the
        // 80 between -62 and -142.
        b.Ink(0x78d8e0, .8f).Path("M-62 -62 C-62 -142 62 -142 62 -62 Z"); // dome
        b.Ink(vista.Near).PathLine("M-62 -62 C-62 -142 62 -142 62 -62 M-32 -62 C-32 -142 32 -142 32 -62 M0 -62 V-134 M-53 -92 H53", 3);
        // Still uses the ink set for the ribs. The porch starts at -66 and so hides the foot of
        // the dome at -62, which is why it is drawn later.
        b.Box(-Vista.Reach, -46, Vista.Reach * 2, 48).Box(-72, -66, 144, 30, 3); // wings and porch
        // Window strength is .3, .5 or .7. A window of 24 and a sign of 18 share their middle at x
        // + 16.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 32)
            b.Ink(0xffe0a8, .3f + .2f * dice.Next(3)).Box(x + 4, -26, 24, 20, 2).Ink(dice.Next(2) == 0 ? 0xff6ac0u : 0x58e0e8u).Box(x + 7, -36, 18, 4, 2); // shops
        // The cup is drawn after its pole and covers the top 2 of it, so no gap shows. The steam
        // below keeps the cup's colour.
        b.Ink(vista.Near).Box(76, -112, 5, 70).Ink(0xffe8c8).Path("M60 -138 H97 Q97 -110 78 -110 Q60 -110 60 -138 Z").Ring(99, -127, 6, 3); // cup
        b.PathLine("M72 -144 Q67 -151 73 -158 M85 -144 Q80 -151 86 -158", 2.5f); // steam
    }

    /// <summary>Adds a lamp above the screen, and its colour on the floor.</summary>
    public static MapBuilder Spotlight(this MapBuilder map, float x, float y, uint color) =>
        map.Live(x, y, n => n.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (color, 5, 1.2f)), 3.2f).Draw(g => g.Sheen(x, y, 3.2f, color, .16f));

    /// <summary>A stand for free samples, with dropped cups around it.</summary>
    public static MapBuilder Tasting(this MapBuilder map, float x, float y, float turn) =>
        map.Group(
            x,
            y,
            turn,
            m =>
                m.Put("sample_stand", 0, 0)
                    .Put("balloons", 1.4f, .1f)
                    .Put("shopping_bags", -.9f, -1.5f, 30)
                    .Draw(g => g.Spill(.5f, -1.4f, 2.6f, -4.6f).Leaflets(0, -1, 2.4f, 14))
        );
}
