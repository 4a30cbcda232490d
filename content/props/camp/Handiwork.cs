using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// Builds an object of the camp from boards, rods and drums. One description makes both the object and its wreck, which is sooty, has no lights, and
/// has lost or moved its loose parts. Everything stands on y = 0 and looks along z.
/// </summary>
sealed class Handiwork(bool wrecked)
{
    public const uint Wood = 0xb07c46,
        DarkWood = 0x6f4a2c,
        PaleWood = 0xd6ab6e,
        Stone = 0xaaa59c,
        Iron = 0x4a5058,
        Tin = 0x9fb0b8,
        Linen = 0xf4e8cc;
    public const uint Red = 0xd8503a,
        Teal = 0x3aa39a,
        Blue = 0x4a82c4,
        Yellow = 0xf2bd3a,
        Leaf = 0x5fa844,
        Soil = 0x5e4230,
        Warm = 0xffcf70,
        Dark = 0x2a2630;

    const string Wreck = "_wrecked";

    readonly Sculpt sculpt = new Sculpt().Faceted();
    readonly Random dice = new(7);

    public bool Wrecked => wrecked;

    /// <summary>Registers an object and its wreck.</summary>
    public static void Add(string name, Action<Handiwork> build)
    {
        Models.Register(name, () => Make(build, false));
        Models.Register(name + Wreck, () => Make(build, true));
    }

    /// <summary>The name of an object's wreck, or of the object if it has none.</summary>
    public static string WreckOf(string name) => Models.Exists(name + Wreck) ? name + Wreck : name;

    public static Sculpt Make(Action<Handiwork> build, bool wrecked = false)
    {
        var work = new Handiwork(wrecked);
        build(work);
        return work.sculpt;
    }

    public float Any(float reach) => (dice.NextSingle() * 2 - 1) * reach;

    /// <summary>Varies a colour, so that no two boards look the same.</summary>
    public uint Near(uint color, float reach = .1f) => (uint)Brush.Shade(color, Any(reach)) & 0xffffff;

    Sculpt Coat(uint color) => sculpt.Paint(wrecked ? Brush.Mix(color, 0x38343a, .4f + Any(.18f)) : color);

    /// <summary>Moves and rotates everything that follows, until the next call.</summary>
    public void At(Vector3 place = default, Vector3 degrees = default) => sculpt.At(place, degrees);

    public void Box(uint color, Vector3 middle, Vector3 half, Vector3 degrees = default, float round = .01f) => Coat(color).Box(middle, half, round, degrees);

    /// <summary>A board or tile that can be missing in the wreck.</summary>
    public void Loose(uint color, Vector3 middle, Vector3 half, Vector3 degrees = default)
    {
        if (!wrecked)
            Box(Near(color), middle, half, degrees);
        else if (dice.Next(5) > 1)
            Box(color, middle + V(Any(.12f), Any(.06f), 0), half, degrees + V(Any(9), Any(14), Any(12)));
    }

    public void Rod(uint color, Vector3 from, Vector3 to, float radius, float? tip = null) => Coat(color).Cone(from, to, radius, tip ?? radius);

    public void Post(uint color, float x, float z, float height, float radius = .09f) => Rod(color, V(x, 0, z), V(x, height, z), radius);

    /// <summary>An upright drum.</summary>
    public void Drum(uint color, Vector3 middle, float radius, float half) => Coat(color).Disc(middle, radius, half, .03f, V(90, 0, 0));

    public void Wheel(Vector3 middle, float radius, uint tyre = Dark)
    {
        Coat(tyre).Disc(middle, radius, .12f, .05f);
        Coat(Tin).Disc(middle, radius * .45f, .14f, .02f);
    }

    public void Ball(uint color, Vector3 middle, Vector3 radii) => Coat(color).Ball(middle, radii);

    public void Ball(uint color, Vector3 middle, float radius) => Ball(color, middle, new Vector3(radius));

    public void Ring(uint color, Vector3 middle, float radius, float thick, Vector3 degrees = default) => Coat(color).Ring(middle, radius, thick, degrees);

    public void Light(Vector3 middle, Vector3 half, uint color = Warm, float glow = .9f) =>
        sculpt.Paint(wrecked ? Dark : color, wrecked ? 0 : glow).Box(middle, half, .01f);

    public void Bulb(Vector3 middle, float radius, uint color = Warm) => sculpt.Paint(wrecked ? Iron : color, wrecked ? 0 : 1.3f).Ball(middle, radius);

    /// <summary>Divides the range from −reach to reach into equal parts, and returns the middle of each.</summary>
    public static IEnumerable<(int Index, float At)> Across(int count, float reach) =>
        Enumerable.Range(0, count).Select(i => (i, (2 * i + 1 - count) * reach / count));

    public static readonly int[] BothSides = [-1, 1];

    // ---- shared parts ----

    /// <summary>A window in a wall that looks along z.</summary>
    public void Window(Vector3 middle, uint frame, uint? shutters = null)
    {
        Box(frame, middle, V(.56f, .58f, .06f));
        Light(middle, V(.45f, .47f, .08f));
        Box(frame, middle, V(.04f, .5f, .1f));
        Box(frame, middle, V(.5f, .04f, .1f));
        if (shutters is { } paint)
            foreach (int side in BothSides)
                Loose(paint, middle + V(.78f * side, 0, 0), V(.2f, .56f, .06f));
    }

    public void Door(float x, float z, uint paint, uint frame)
    {
        Box(frame, V(x, 1.15f, z), V(.68f, 1.15f, .06f));
        Box(Dark, V(x, 1.08f, z), V(.55f, 1.08f, .07f));
        Loose(paint, V(x, 1.08f, z + .03f), V(.53f, 1.06f, .07f));
        Ball(Yellow, V(x - .33f, 1.05f, z + .13f), .07f);
        Box(Stone, V(x, .08f, z + .4f), V(.85f, .08f, .42f));
    }

    /// <summary>A striped awning that slopes towards z, with a wavy edge.</summary>
    public void Awning(uint cloth, Vector3 middle, float halfWidth, float halfDepth)
    {
        int stripes = (int)(halfWidth / .25f) | 1;
        foreach (var (i, x) in Across(stripes, halfWidth))
        {
            uint color = i % 2 == 0 ? cloth : Linen;
            Loose(color, middle + V(x, 0, 0), V(halfWidth / stripes, .04f, halfDepth), V(18, 0, 0));
            Loose(color, middle + V(x, -halfDepth * .31f - .12f, halfDepth * .95f), V(halfWidth / stripes * .9f, .15f, .03f));
        }
    }

    public void Flowers(Vector3 middle, float halfWidth, params uint[] blooms)
    {
        foreach (var (i, x) in Across((int)(halfWidth / .16f), halfWidth))
        {
            Ball(Near(Leaf), middle + V(x, 0, 0), .2f);
            Ball(blooms[i % blooms.Length], middle + V(x, .17f + Any(.05f), .06f + Any(.08f)), .12f);
        }
    }

    /// <summary>Rubble in front of a wreck.</summary>
    public void Debris(uint color, float halfWidth, float z)
    {
        if (!wrecked)
            return;
        foreach (var (_, x) in Across((int)(halfWidth * 2.4f), halfWidth))
            Box(color, V(x, .1f, z + .5f + Any(.5f)), V(.45f + Any(.25f), .05f, .17f), V(Any(15), Any(90), Any(15)));
    }
}
