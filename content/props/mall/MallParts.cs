using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Shared parts of the shopping centre's objects. Everything stands on y = 0 and looks along z.</summary>
static class MallParts
{
    public const uint Brand = Upagain.Blue,
        Cream = Upagain.Cream,
        Coffee = Upagain.Coffee,
        Brass = 0xb08c48,
        Chrome = 0xa4adb6,
        Rubber = 0x26282e,
        Stone = 0x8c8490,
        Pine = 0xb08a5c,
        Leaf = 0x3c7048,
        Pink = 0xd8589c,
        Glass = 0x5c8c98;

    /// <summary>The rotation that lays a disc or a ring flat.</summary>
    public static readonly Vector3 Level = V(90, 0, 0);

    static readonly uint[] packaging = [0x9c5850, 0x4c6c94, 0xa48c50, 0x587f64, 0xa49c90, 0x7c5c88, 0xa4704c, 0x4c8488];

    public static Sculpt Thing() => new Sculpt().Faceted();

    public static uint Any(Random random) => packaging[random.Next(packaging.Length)];

    public static uint Darker(uint color, float by = .3f) => (uint)Brush.Shade(color, -by) & 0xffffff;

    /// <summary>An upright cylinder between two heights.</summary>
    public static Sculpt Drum(this Sculpt s, float x, float z, float radius, float from, float to) =>
        s.Disc(V(x, (from + to) / 2, z), radius, (to - from) / 2, MathF.Min(.02f, (to - from) / 3), Level);

    /// <summary>Places at equal distances on a circle around the y axis, with their numbers.</summary>
    public static IEnumerable<(int Number, Vector3 At)> Around(int count, float radius) =>
        Enumerable.Range(0, count).Select(i => (i, V(MathF.Sin(i * MathF.Tau / count), 0, MathF.Cos(i * MathF.Tau / count)) * radius));

    /// <summary>Packets side by side along x, a few of each kind, with gaps.</summary>
    public static Sculpt Packets(this Sculpt s, Random random, Vector3 middle, float half, float deep, float size = .3f)
    {
        for (float x = -half + size / 2; x < half; x += size)
        {
            if (x < -half + size || random.Next(3) == 0)
                s.Paint(Any(random));
            float high = size * (.4f + .2f * random.Next(2));
            if (random.Next(7) > 0)
                s.Box(middle + V(x, high, 0), V(size * .42f, high, deep), 0);
        }
        return s;
    }

    /// <summary>A tin of coffee.</summary>
    public static Sculpt Tin(this Sculpt s, Vector3 foot, float radius)
    {
        s.Paint(Brand).Drum(foot.X, foot.Z, radius, foot.Y, foot.Y + radius * 2); // tin
        s.Paint(Cream).Drum(foot.X, foot.Z, radius * 1.03f, foot.Y + radius * .7f, foot.Y + radius * 1.3f); // label
        return s.Paint(Brass).Drum(foot.X, foot.Z, radius * .6f, foot.Y + radius * 2, foot.Y + radius * 2.08f); // lid
    }

    /// <summary>Leaves that rise from a point and hang down.</summary>
    public static Sculpt Fronds(this Sculpt s, Vector3 from, float reach, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float length = reach * (i % 2 == 0 ? .5f : .38f);
            s.Paint(Darker(Leaf, i % 3 * .1f - .12f));
            s.At(from, V(i % 2 == 0 ? -22 : -48, i * 360f / count, 0)).Ball(V(0, 0, length * .8f), V(.2f, .05f, 1) * length); // stalk end
            s.Ball(V(0, -.02f, length * 1.35f), V(.36f, .06f, .72f) * length); // blade
        }
        return s.At(default);
    }
}
