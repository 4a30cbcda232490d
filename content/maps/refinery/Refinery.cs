/*
 * Holds what the refinery's maps share: the table of floors, two themes, six times of day, helpers
 * for steam and flares, and the painted skyline. Maps take Works as their theme, and the
 * characters in their drawings are keys in the floor table. Flare and Steaming chain several
 * builder calls at one point and return the builder, so a map can go on chaining. The static
 * fields build on each other from top to bottom, so their order matters.
 */
namespace Vornic.Content;

/// <summary>
/// The refinery, where it always rains: green, copper and rust in the light of orange lamps. Its stages use a scene name that brings the rain.
/// </summary>
static class Refinery
{
    /// <summary>
    /// Pairs each drawing character with the method that paints its floor, the base colour and, for
    /// some, a verge. It has to stay above Works, because static fields are set in the order of the
    /// text and Works reads this one.
    /// </summary>
    static readonly Earth ground = new(
        Kerb: 0x464c4c,
        Paint: 0x90948c,
        Yellow: 0x907430,
        new('.', RefineryFloors.Honeycomb, 0x283c3e),
        new('m', Materials.Asphalt, 0x302622, Verge.Ragged),
        new('k', RefineryFloors.Clinker, 0x40322e),
        new('=', Materials.Asphalt, 0x2e3238, Verge.Kerb),
        new('t', RefineryFloors.TreadPlate, 0x42342e, Verge.Border),
        new('g', RefineryFloors.Grating, 0x323c40, Verge.Border),
        new(',', Tracks.Ballast, 0x2e3032, Verge.Border)
    );

    public static readonly Theme Works = new(
        ground,
        RefineryPlant.Works,
        "lamp_sodium",
        "pipe_fence",
        ["gas_bottles", "syrup_tote", "bean_sacks", "jar_pallet", "welding_cart", "steam_vent", "upagain_crate"],
        ["pump_set", "syrup_tote", "pipe_stack", "empty_drums", "bean_sacks", "pipe_stack", "empty_drums", "steam_vent"]
    )
    {
        Ambience = "ambience_refinery",
        LampColor = 0xffa048,
        LampArm = .6f,
        Water = 0x301802,
        Bank = "basin_wall",
        Rail = "pipe_fence",
        Stems = [("storage_tank", 1.7f), ("brew_vat", 1.35f), ("percolator", 1.7f), ("flare_stack", .5f)],
        Litter = ["hard_hats", "fire_hose"],
    };
    /// <summary>
    /// Copies Works and swaps only the houses, so whatever is changed in Works reaches Farm too. It
    /// must come after Works for the copy to have a source.
    /// </summary>
    public static readonly Theme Farm = Works with { Houses = RefineryPlant.Tanks };

    /// <summary>
    /// A preset that leaves out a property keeps the default of TimeOfDay: SulphurNoon and
    /// LunchBreak set no Lamps, and LunchBreak sets no haze either. Lit goes from .2 at noon to .9
    /// for NightShift, and Cloudburst has the haze that starts and ends nearest.
    /// </summary>
    public static readonly TimeOfDay EarlyShift =
            new(0xe4f0e4, .85f, 0x78a4a4, 0x3c6464, new(.5f, -.45f, .85f))
            {
                Lit = .5f,
                Lamps = 6,
                HazeFrom = 2,
                HazeTo = 32,
            },
        SulphurNoon =
            new(0xfff0c0, .92f, 0x989c88, 0x747048, new(-.4f, -.35f, 1))
            {
                Lit = .2f,
                HazeFrom = 2,
                HazeTo = 32,
            },
        LunchBreak = new(0xfff4e0, 1, 0x90acbc, 0x70909c, new(.3f, -.5f, 1)) { Lit = .2f },
        NightShift =
            new(0xd0d4f0, .72f, 0x747498, 0x38203c, new(-.45f, -.55f, .9f))
            {
                Lit = .9f,
                Lamps = 9,
                HazeFrom = 2,
                HazeTo = 30,
            },
        Cloudburst =
            new(0xd4e4f8, .82f, 0x6884a8, 0x243858, new(.6f, -.4f, .8f))
            {
                Lit = .7f,
                Lamps = 8,
                HazeFrom = 1,
                HazeTo = 28,
            },
        FlareGlow =
            new(0xffe0c4, .95f, 0x848890, 0x6c3430, new(-.7f, -.4f, .62f))
            {
                Lit = .7f,
                Lamps = 6,
                HazeFrom = 2,
                HazeTo = 32,
            };

    /// <summary>Adds a stack that burns gas and lights the yard.</summary>
    public static MapBuilder Flare(this MapBuilder map, float x, float y) =>
        map.Put("flare_stack", x, y)
            .Live(x, y, n => EffectParts.Burst(new("flame", n) { LocalScale = new(2) }, "campfire"), 3.7f)
            .Light(x, y, 4.2f, 0xff8a3a, 7);

    /// <summary>Adds something that steams, at this height.</summary>
    public static MapBuilder Steaming(this MapBuilder map, string shape, float x, float y, float height = 1.1f) =>
        map.Put(shape, x, y).Air("works_steam", height, (x, y));

    /// <summary>
    /// Steaming and CanteenYard ask for this effect by its name as a string, so a new name has to
    /// be changed there as well. At 4 puffs a second that live 1.2 to 1.9 seconds, each source
    /// shows about 5 to 8 at a time. Their alpha starts and ends at 0, so puffs don't pop in or out
    /// while they widen.
    /// </summary>
    [ParticleEffect("works_steam")]
    static ParticleEffect Steam =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 4,
            Loops = true,
            LifetimeRange = new(1.2f, 1.9f),
            SpeedRange = new(.9f, 1.4f),
            Direction = new(.3f, .1f, -1),
            Spread = 12,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .2f,
            WidthOverLife = new(.4f, 1.5f),
            HasRandomRotation = true,
            SpinSpeed = 20,
            ColorsOverLife = [0xd8dcdc],
            AlphasOverLife = [0, .26f, .12f, 0],
        };

    /// <summary>
    /// Stills is handed over as a callback and later receives a vista, from which it takes the Far
    /// and Near colours.
    /// </summary>
    [Vista(5)]
    static Vista FromAfar() => new(0x24646c, 0xd8a870, 0x487c7c, 0x22444a) { Skyline = Stills };

    /// <summary>The buildings in the background: columns and flares behind tanks, in the rain.</summary>
    static void Stills(Brush b, Vista vista, Random dice)
    {
        // Here y grows downwards and 0 is the horizon, so heights are negative. A column is 9 to
        // 17 wide and its pipe ends 6 beyond that, at most 23 from x, so it never reaches the next
        // column 31 away.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 31)
        {
            float high = 70 + dice.Next(75),
                wide = 9 + dice.Next(9);
            b.Ink(vista.Far).Box(x, -high, wide, high + 8, wide / 2).Line(2, x + wide / 2, -high - 6, x + wide + 6, -high - 6, x + wide + 6, 0); // column with a pipe
            // Starts 16 below the top and stops above -20: a column 70 high gets galleries at -54
            // and -30, one of 144 gets five. The lamp falls at a random spot within the column's
            // width.
            for (float y = -high + 16; y < -20; y += 24)
                b.Ink(vista.Far).Box(x - 4, y, wide + 8, 3).Ink(Pipework.Sodium, .8f).Dot(x + dice.Next((int)wide), y - 3, 1.5f); // galleries
            if (dice.Next(3) == 0)
                b.Transformed(
                    x + wide / 2,
                    -high - 7,
                    1,
                    12,
                    b => b.Ink(0xff8a30).Path("M0 0 C-11 -7 -3 -15 1 -28 C4 -16 11 -8 0 0").Ink(0xffe08a).Oval(0, -6, 2.5f, 5)
                ); // flare
        }
        // Drawn after the columns, so it stands in front of them. The bridge is as long as the
        // step of 72, which makes it run on without gaps.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 72)
        {
            float high = 30 + dice.Next(20);
            b.Ink(vista.Near).Box(x, -14, 72, 4).Box(x + 62, -14, 3, 16); // pipe bridge
            // Both shapes use the Near ink that was set for the bridge.
            if (dice.Next(2) == 0)
                b.Box(x, -high, 54, high + 2).Oval(x + 27, -high, 27, 7); // tank
            else
                b.Dot(x + 27, -32, 25).Box(x + 5, -30, 3, 32).Box(x + 46, -30, 3, 32); // gas holder
            b.Ink(Pipework.Sodium, .9f).Dot(x + 16, -high + 6, 1.8f).Dot(x + 38, -22, 1.8f);
        }
        // The rain comes last, over everything. A streak starts at -14 or higher and falls 14, so
        // it ends at the horizon at the lowest.
        b.Ink(0xd8ecf0, .2f);
        for (int i = 0; i < 320; i++)
        {
            var (x, y) = ((dice.NextSingle() * 2 - 1) * Vista.Reach, -14 - dice.NextSingle() * 260);
            b.Line(.8f, x, y, x - 3, y + 14);
        }
    }
}
