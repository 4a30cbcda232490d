/*
 * Describes the airfield's look as data and adds building steps for its maps. Field puts ground
 * into a Theme, Wilds varies Field, and the TimeOfDay values are the lights to choose from. The
 * extension methods return a MapBuilder so that calls can be chained, and those with moving parts
 * hand Live a callback that goes through Moving. Blowing asks for its sand by the name in
 * BlownSand's attribute, so the two must agree. FromAfar passes on Skyline as the method that
 * draws the distance.
 */
namespace Vornic.Content;

/// <summary>The desert airfield: yellow sand on blue-grey tarmac, bare metal, red rocks and constant wind.</summary>
static class Airfield
{
    public const uint Paint = 0x94928a,
        Yellow = 0x9c8040;

    // . sand   d dry clay   o concrete   = tarmac
    static readonly Earth ground = new(
        Kerb: 0x605c54,
        Paint,
        Yellow,
        new('.', AirfieldGround.Sand, AirfieldGround.SandColor),
        new('d', AirfieldGround.Clay, 0x5a544e, Verge.Ragged),
        new('o', Materials.Plates, 0x4c5054),
        new('=', Materials.Asphalt, 0x363c46)
    );

    /// <summary>
    /// Static fields are set from top to bottom, so this must stay below ground, which it reads,
    /// and above Wilds, which copies it and replaces only three properties.
    /// </summary>
    public static readonly Theme Field = new(
        ground,
        Hangars.Style,
        "lamp_flood",
        "mesh_fence",
        ["wheel_chocks", "tyres", "upagain_crate", "gas_bottles", "agave"],
        ["agave", "dry_grass", "red_stones", "prickly_pear", "dry_grass", "cactus_tall", "red_stones"]
    )
    {
        Ambience = "ambience_airfield",
        LampColor = 0xffe4b0,
        Stems = [("cactus", .25f), ("plane", 1.75f)],
        Litter = ["wreck_propeller", "prickly_pear", "upagain_spill", "wheel_chocks", "agave"],
    };

    /// <summary>The theme outside the fence.</summary>
    public static readonly Theme Wilds = Field with { Houses = Desert.Mesas, Edge = "ranch_fence", AtWalls = ["red_stones", "agave", "prickly_pear"] };

    /// <summary>
    /// Values not set in braces keep the defaults of TimeOfDay. Of the two that set a haze,
    /// Sandstorm has the closer range, 0 to 24 against 3 to 34.
    /// </summary>
    public static readonly TimeOfDay Sunrise = new(0xffe8c4, 1.1f, 0x88a0cc, 0xc8a484, new(-.75f, -.3f, .72f)),
        LongShadows = new(0xffe4b8, 1.12f, 0x8488c0, 0xb88860, new(.85f, .2f, .62f)),
        Starlight = new(0xa8d0e8, .66f, 0x6070b4, 0x242450, new(.4f, -.5f, .9f)) { Lit = .8f, Lamps = 10 },
        WhiteHeat = new(0xfff8e8, 1.08f, 0xa0b0c0, 0xd8ccac, new(.14f, -.2f, 1)) { HazeFrom = 3, HazeTo = 34 },
        Sandstorm =
            new(0xffecd0, 1, 0x9498ac, 0xb88c50, new(.6f, -.3f, .85f))
            {
                Lit = .5f,
                Lamps = 5,
                HazeFrom = 0,
                HazeTo = 24,
            };

    [Registers]
    static void Register() => FightGround.AddScenes("airfield");

    [Vista(7)]
    static Vista FromAfar() => new(0x3c8cb0, 0xffdc98, 0xc88458, 0x6c4830) { Skyline = Skyline };

    /// <summary>Adds sand in the air, and a tumbleweed that crosses the map at each of these heights.</summary>
    public static MapBuilder Blowing(this MapBuilder map, params ReadOnlySpan<float> lanes)
    {
        // The index makes each tumbleweed .7 faster than the one before: 3.6, 4.3, 5. With no
        // heights given, nothing is added.
        foreach (var (i, y) in lanes.ToArray().Index())
            map.Air("blown_sand", .5f, (-5, y)).Live(0, y, node => Moving(node, "tumbleweed").Add<Windblown>(t => t.Speed = 3.6f + i * .7f));
        return map;
    }

    /// <summary>
    /// The pole is put down as a fixed piece and the sock is a live node at the same x and y,
    /// raised by 2.7, so both calls need the same place.
    /// </summary>
    public static MapBuilder Windsock(this MapBuilder map, float x, float y) =>
        map.Put("sign_windsock", x, y).Live(x, y, node => Moving(node, "windsock").Add<Flutter>(), height: 2.7f);

    public static MapBuilder Tower(this MapBuilder map, float x, float y) =>
        map.Put("control_tower", x, y).Live(x, y, node => Moving(node, "radar_dish").Add<TurnAndFloat>(t => t.Speed = 70), height: 4.75f);

    /// <summary>
    /// There is no fixed piece here, only the live node. The map's y is used twice, as its place
    /// and as From.
    /// </summary>
    public static MapBuilder Vulture(this MapBuilder map, float x, float y, float radius) =>
        map.Live(x, y, node => Moving(node, "vulture").Add<Circling>(c => (c.Radius, c.Speed, c.From) = (radius, 2.2f, y)), height: 4.5f);

    /// <summary>Adds a plant at each of these places.</summary>
    public static MapBuilder Scrub(this MapBuilder map, params ReadOnlySpan<(float X, float Y)> places)
    {
        // Kinds follow from the index and the turn from the place, so nothing is random: index 0
        // gives agave with red_stones, 1 prickly_pear with dry_grass, and (2, 1) turns by 270. A
        // place inserted in the middle changes the plants after it.
        foreach (var (i, (x, y)) in places.ToArray().Index())
            map.Group(
                x,
                y,
                x * 70 + y * 130,
                m => m.Put(i % 3 == 1 ? "prickly_pear" : "agave", 0, 0).Put(i % 2 == 0 ? "red_stones" : "dry_grass", .9f, .4f, size: .8f)
            );
        return map;
    }

    /// <summary>Adds a row of small lights up the screen, three units apart.</summary>
    public static MapBuilder EdgeLights(this MapBuilder map, string light, float x, float from, float to)
    {
        // Both ends count: -6 to 6 gives five lights. If from is above to, there are none.
        for (float y = from; y <= to; y += 3)
            map.Put(light, x, y);
        return map;
    }

    /// <summary>
    /// Hands back the node it was given, so that the caller's behaviour is added to the live node
    /// itself.
    /// </summary>
    static Node Moving(Node node, string shape)
    {
        GadgetParts.Stand(node, shape);
        return node;
    }

    /// <summary>
    /// Direction has a length of about 1 and points 30 degrees below the x axis, the angle of
    /// MapBuilder's Turned. SandCloud uses the same one, so change both together. At 16 a second,
    /// living about a second each, some 16 streaks are in the air at once.
    /// </summary>
    [ParticleEffect("blown_sand")]
    static ParticleEffect BlownSand =>
        new()
        {
            Sprite = ParticleSprite.Line,
            ParticlesPerSecond = 16,
            Loops = true,
            LifetimeRange = new(.7f, 1.3f),
            SpeedRange = new(7, 11),
            Direction = new(.87f, -.5f, 0),
            Spread = 3,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 10,
            WidthOverLife = new(.05f),
            Stretch = 22,
            ColorsOverLife = [0xe8d0a0],
            AlphasOverLife = [0, .4f, 0],
        };

    /// <summary>
    /// About 2.2 a second, living some 3 seconds, keeps six or seven clouds up. Alpha starts and
    /// ends at 0, so none pops in or out.
    /// </summary>
    [ParticleEffect("sand_cloud")]
    static ParticleEffect SandCloud =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 2.2f,
            Loops = true,
            LifetimeRange = new(2.5f, 3.5f),
            SpeedRange = new(4, 6),
            Direction = new(.87f, -.5f, 0),
            Spread = 5,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 8,
            WidthOverLife = new(3, 6),
            HasRandomRotation = true,
            SpinSpeed = 30,
            ColorsOverLife = [0xd0ac6c],
            AlphasOverLife = [0, .16f, .16f, 0],
        };

    static void Skyline(Brush b, Vista vista, Random dice)
    {
        b.Ink(vista.Far);
        // Up is negative y. A mesa's foot reaches 25 beyond its width on both sides, so at steps
        // of 170 neighbours overlap once wide passes 120.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 170)
        {
            // Gives heights of 50 to 94 and widths of 90 to 139. The order of the two draws
            // matters for a seeded dice.
            float high = 50 + dice.Next(45),
                wide = 90 + dice.Next(50);
            b.Polygon(2, x - 25, 2, x + 8, -high * .45f, x + 14, -high, x + wide - 14, -high, x + wide - 8, -high * .45f, x + wide + 25, 2); // a mesa
        }
        // From here on the nearer colour is used. The strip spans y from -5 to 2 and so covers the
        // feet of the mesas, which end at 2.
        b.Ink(vista.Near).Box(-Vista.Reach, -5, 2 * Vista.Reach, 7); // runway
        b.Polygon(1, -66, 0, -61, -96, -43, -96, -38, 0).Polygon(2, -72, -94, -80, -124, -24, -124, -32, -94).Box(-84, -130, 64, 8, 3).Box(-54, -154, 3, 26); // tower
        b.Path("M-10 0 C-10 -66 96 -66 96 0 Z M-290 0 C-290 -70 -170 -70 -170 0 Z"); // hangars
        foreach (float x in (ReadOnlySpan<float>)[-125, 165, 290])
            b.Line(11, x, 0, x, -62).Line(8, x - 17, -48, x - 17, -28, x, -24).Line(8, x + 17, -54, x + 17, -38, x, -33); // a cactus
        b.Transformed(
            42,
            -128,
            1,
            -16,
            b => b.Box(-36, -6, 76, 13, 6).Polygon(1, -36, 0, -44, -24, -35, -24, -20, 0).Polygon(1, 12, 0, -16, 27, -24, 27, -8, 0)
        ); // aircraft
        // Drawn last to lie on top of the dark shapes. The coordinates repeat those of the tower,
        // its mast and the right hangar, so move them together.
        b.Ink(0xffe9a8).Polygon(1, -68, -102, -72, -118, -32, -118, -36, -102).Box(24, -28, 38, 24, 2).Ink(0xff5a3a).Dot(-52, -156, 4); // lights
    }
}
