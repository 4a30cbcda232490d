/*
 * Holds what the rail yard's maps share: a theme, a set of lights for different times of day, the
 * view from afar and three extension methods for MapBuilder. Those methods return a builder, so
 * maps can chain them with Put and Lamp. Some maps use Yard as it is, while others copy it by a
 * with expression and change one property, which leaves Yard itself untouched. Skyline reaches the
 * game through the Vista that FromAfar returns.
 */
namespace Vornic.Content;

/// <summary>The rail yard: rusty ballast, dark brick and many rails.</summary>
static class RailYard
{
    // . ballast   g weeds   c coal dust   o setts   p platform   = road
    static readonly Earth ground = new(
        Kerb: 0x787066,
        Paint: 0xa8a294,
        Yellow: 0xa8843a,
        new('.', Tracks.Ballast, 0x4f453e),
        new(',', Tracks.Ballast, 0x48423a, Verge.Ragged),
        new('g', Materials.Grass, 0x434a32, Verge.Ragged),
        new('c', Tracks.Ballast, 0x34333a, Verge.Ragged),
        new('o', Materials.Cobbles, 0x544a48, Verge.Border),
        new('p', Materials.Slabs, 0x5a5450, Verge.Border),
        new('=', Materials.Asphalt, 0x3c3c42, Verge.Kerb)
    );

    /// <summary>
    /// Must stay below ground, since static fields are set in the order of the text and this one
    /// reads it.
    /// </summary>
    public static readonly Theme Yard = new(
        ground,
        Sheds.Goods,
        "lamp_yard",
        "sleeper_fence",
        ["relay_cabinet", "milk_churns", "mail_sacks", "upagain_crate", "fireweed", "barrels", "fireweed"],
        ["fireweed", "dry_grass", "dry_grass", "fireweed"]
    )
    {
        Ambience = "ambience_railyard",
        LampArm = .6f,
        Stems = [("water_crane", .3f)],
        Litter = ["fireweed", "point_lever", "mail_sacks", "upagain_spill"],
    };

    /// <summary>
    /// One declaration for six fields, so the modifiers hold for all of them. DustyNoon and
    /// Afternoon set no further properties and keep the defaults of TimeOfDay.
    /// </summary>
    public static readonly TimeOfDay Daybreak = new(0xffdcb0, 1.05f, 0x8c98c0, 0xa88c7c, new(.55f, -.5f, .85f)) { Lit = .2f },
        Overcast =
            new(0xe4ece8, .72f, 0x7890a0, 0x4c5c60, new(.3f, -.45f, 1))
            {
                Lit = .35f,
                Lamps = 4,
                HazeFrom = 3,
                HazeTo = 34,
            },
        Moonlight = new(0xa8c4f0, .62f, 0x6478b0, 0x1e2a4c, new(-.45f, -.5f, .9f)) { Lit = .8f, Lamps = 11 },
        DustyNoon = new(0xfff0d0, 1.05f, 0x9aa8c4, 0xb09c78, new(.35f, -.3f, 1)),
        Embers = new(0xffd4b8, .85f, 0x687cb4, 0x40283c, new(.7f, .15f, .7f)) { Lit = .9f, Lamps = 8 },
        Afternoon = new(0xffe8b8, 1, 0x88acb8, 0x8c9c78, new(.6f, .25f, .85f));

    [Registers]
    static void Register() => FightGround.AddScenes("railyard");

    /// <summary>
    /// The left Skyline is the property of Vista, the right one the method below.
    /// </summary>
    [Vista(3)]
    static Vista FromAfar() => new(0x5c6c98, 0xffc888, 0x96706c, 0x48323a) { Skyline = Skyline };

    /// <summary>Adds coupled wagons, starting at this point and leading up the screen unless they are rotated.</summary>
    public static MapBuilder Wagons(this MapBuilder map, float x, float y, float turn, params string[] wagons) =>
        map.Group(
            x,
            y,
            turn,
            m =>
            {
                // The index starts at 0, so the first wagon stands on the given point and each
                // next one a coupled length further along the group's own y axis. The group then
                // turns the row as a whole.
                foreach (var (i, wagon) in wagons.Index())
                    m.Put(wagon, 0, i * RollingStock.Coupled);
            }
        );

    /// <summary>Adds a signal that faces down the screen and lights the ground in front of it.</summary>
    public static MapBuilder Signal(this MapBuilder map, float x, float y, bool clear = false) =>
        map.Put(clear ? "signal_green" : "signal_red", x, y, 180).Light(x - .22f, y - .25f, 2.75f, clear ? 0x40f090u : 0xff4028u, 2.5f, 1);

    /// <summary>Adds weeds at each of these places.</summary>
    public static MapBuilder Weeds(this MapBuilder map, params ReadOnlySpan<(float X, float Y)> places)
    {
        // The turn is worked out from the place, so a clump looks the same each time but turns
        // when it is moved: (1, 1) gives 200 degrees.
        foreach (var (x, y) in places)
            map.Group(x, y, x * 70 + y * 130, m => m.Put("fireweed", 0, 0).Put("dry_grass", .7f, .3f).Put("dry_grass", -.3f, -.8f, 60, .8f));
        return map;
    }

    /// <summary>
    /// Here y is negative upwards, unlike on the maps. Ink stays set until the next call, so the
    /// order of the steps decides both what covers what and the colour.
    /// </summary>
    static void Skyline(Brush b, Vista vista, Random dice)
    {
        b.Ink(vista.Far);
        // Each shed is 41 wide at a step of 40, and the overlap of one hides the seam. The roof
        // falls from 84 to 58, which makes a sawtooth.
        for (float x = -Vista.Reach; x < Vista.Reach; x += 40)
            b.Polygon(0, x, 2, x, -84, x + 41, -58, x + 41, 2); // sheds
        foreach (float x in (ReadOnlySpan<float>)[-230, -150, 205])
            b.Polygon(0, x - 9, 0, x - 5, -170, x + 5, -170, x + 9, 0); // chimneys
        // Seven puffs drift left from x 48 to -96 and rise, while they grow from 11 to 32 and fade
        // from .7 to .22.
        for (int i = 0; i < 7; i++)
            b.Ink(0xfff0dc, .7f - i * .08f).Dot(48 - i * 24, -122 - MathF.Sqrt(i) * 22 + dice.Next(8), 11 + i * 3.5f); // steam
        b.Ink(vista.Near).Box(-Vista.Reach, -7, 2 * Vista.Reach, 9); // embankment
        b.Box(-30, -76, 105, 46, 14).Box(-78, -100, 52, 72, 3).Box(-85, -106, 66, 9, 4).Box(-82, -34, 165, 10); // boiler, cab, roof and frame
        b.Polygon(2, 44, -72, 39, -108, 63, -108, 58, -72).Dot(8, -78, 12).Polygon(1, 76, -32, 100, -7, 72, -7); // chimney, dome and cowcatcher
        foreach (float x in (ReadOnlySpan<float>)[-52, -10, 32])
            b.Ink(vista.Near).Dot(x, -25, 19).Ink(0xc8503a).Ring(x, -25, 13, 4); // wheels
        // The wheels leave red ink behind, so the near colour is set again, and the signal after
        // this loop relies on it. Wagons of 96 at a step of 104 leave gaps of 8.
        for (float x = -190; x > -Vista.Reach - 100; x -= 104)
            b.Ink(vista.Near).Box(x, -78, 96, 56, 5).Dot(x + 20, -17, 11).Dot(x + 76, -17, 11); // wagons
        b.Box(150, -140, 5, 140).Box(118, -134, 36, 8); // signal
        b.Ink(0xffe9a8).Box(-66, -90, 26, 22, 3).Dot(77, -58, 6).Ink(0xff5a3a).Dot(160, -118, 5); // lights
    }
}
