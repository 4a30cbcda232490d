using static Vornic.Content.LabFloors;

namespace Vornic.Content;

/// <summary>The company's laboratory: blue floors with lines of light, white enamel, and violet liquid.</summary>
static class Laboratory
{
    // . honeycomb   h its pale kind   m its green kind   p panels   d dark panels   o an office's parquet   g lawn
    static readonly Earth ground = new(
        Kerb: 0x485870,
        Paint: 0x8ca0b4,
        Yellow: 0x94783c,
        new('.', Honeycomb, 0x283a56),
        new('h', Honeycomb, 0x384860, Verge.Border),
        new('m', Honeycomb, 0x2a444e, Verge.Border),
        new('p', Panels, 0x364458),
        new('d', Panels, 0x283246, Verge.Border),
        new('o', MallFloors.Parquet, 0x4c3c34, Verge.Border),
        new('g', Materials.Grass, 0x385040, Verge.Border),
        new(',', Panels, 0x202a3c)
    );

    public static readonly Theme Halls = new(
        ground,
        LabWalls.Rooms,
        "lamp_lab",
        "lab_rail",
        ["lab_bottles", "lab_bin", "lab_trolley", "lab_stool", "cup_heap", "lab_glassware"],
        ["lab_duct"]
    )
    {
        Ambience = "ambience_laboratory",
        LampColor = 0xa8e0f8,
        Water = 0x301058,
        Bank = "lab_bank",
        Rail = "lab_rail",
        Litter = ["lab_stool", "lab_glassware", "lab_trolley", "cup_heap", "ward_drip", "lab_deckchair"],
    };

    public static readonly TimeOfDay OfficeHours = new(0xf4f4f0, .98f, 0x90a8c8, 0x587090, new(.3f, -.35f, 1)) { Lit = .8f },
        NightWard = new(0xe0f0ec, .78f, 0x7c98b0, 0x203c4c, new(-.15f, -.3f, 1)) { Lit = .6f, Lamps = 6 },
        GrowLight = new(0xf0e4f4, .84f, 0x8890b4, 0x302c58, new(.4f, -.3f, 1)) { Lit = 1, Lamps = 4 },
        StandbyPower = new(0xf8e4c8, .74f, 0x6c80b0, 0x1c2440, new(-.55f, -.4f, .9f)) { Lit = .35f, Lamps = 8 },
        LastNight = new(0xb8ccf8, .72f, 0x6880bc, 0x18244c, new(-.45f, -.5f, .9f)) { Lit = 1, Lamps = 9 },
        FirstMorning = new(0xffd098, 1.85f, 0xd8b8b0, 0xffd098, LastNight.Toward);

    [Registers]
    static void Register() => FightGround.AddScenes("laboratory");

    [Vista(8)]
    static Vista FromAfar() => new(0x142458, 0x78d0e0, 0x34588c, 0x18284c) { Skyline = Campus };

    /// <summary>The buildings in the background: low wings and a dome under the mountains, and the coffee pot with its chimney.</summary>
    static void Campus(Brush b, Vista vista, Random dice)
    {
        for (float x = -Vista.Reach; x < Vista.Reach; x += 90)
            b.Ink(vista.Far).Polygon(3, x - 50, 2, x + 40, -70 - dice.Next(50), x + 130, 2); // mountains
        b.Ink(vista.Near).Box(-Vista.Reach, -34, 2 * Vista.Reach, 36).Dot(-84, -34, 44).Box(70, -62, 110, 30, 4); // wings and dome
        b.Box(-230, -58, 80, 26, 4).Box(132, -96, 4, 36).Path("M112 -118 Q116 -88 152 -94 Z"); // annexe and dish
        b.Polygon(2, -40, -30, -26, -68, -40, -108, -52, -118, -30, -116, 0, -128, 38, -114, 26, -68, 40, -30).Box(-8, -164, 16, 40); // pot and chimney
        b.Line(7, 36, -108, 56, -104, 52, -76); // handle
        b.Ink(LabParts.Decaf).Dot(-18, -94, 5).Dot(0, -94, 5).Dot(18, -94, 5).Ink(LabParts.Ice).Box(-27, -70, 54, 4).Arc(-84, -34, 32, 200, 70, 3); // lights
        for (float x = -Vista.Reach; x < Vista.Reach; x += 26)
            b.Ink(dice.Next(4) == 0 ? 0xc080ff : LabParts.Ice, .35f + .25f * dice.Next(3)).Box(x, -22, 19, 7, 3); // windows
    }

    /// <summary>Adds bubbles that rise from the moat or a basin at these places.</summary>
    public static MapBuilder Simmer(this MapBuilder map, params ReadOnlySpan<(float X, float Y)> places) => map.Air("lab_bubbles", -1, places);

    [ParticleEffect("lab_bubbles")]
    static ParticleEffect Bubbles =>
        Venom.Bubbling with
        {
            ParticlesPerSecond = 5,
            EmitterSize = 1.6f,
            LifetimeRange = new(.9f, 1.6f),
            WidthOverLife = new(.15f, .6f),
            ColorsOverLife = [0xe0d0ff],
        };

    /// <summary>Adds an open vessel and the trail of the monster that has left it.</summary>
    public static MapBuilder Outbreak(this MapBuilder map, float x, float y, float toX, float toY) =>
        map.Put("lab_vessel_broken", x, y, x * 40).Draw(g => g.Stain(x, y, 1.3f, 0x503080, .55f).Spill(x, y, toX, toY, 0x583488));

    /// <summary>Adds vessels that face down the screen and light the floor around them.</summary>
    public static MapBuilder Vessels(this MapBuilder map, params ReadOnlySpan<(float X, float Y)> places)
    {
        foreach (var (x, y) in places)
            map.Put("lab_vessel", x, y, 180).Draw(g => g.Sheen(x, y, 2.4f, LabParts.Dose, .25f));
        return map;
    }

    /// <summary>Adds a workbench with stools and things that fell off it.</summary>
    public static MapBuilder Workplace(this MapBuilder map, string bench, float x, float y, float turn) =>
        map.Group(x, y, turn, m => m.Put(bench, 0, 0).Put("lab_stool", -.7f, 1.2f).Put("lab_glassware", 1, 1.6f, x * 50).Draw(g => g.Leaflets(0, 1, 2.4f, 7)));
}
