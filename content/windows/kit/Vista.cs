namespace Vornic.Content;

/// <summary>
/// Marks a static method that returns the <see cref="Vista"/> of a chapter. The number is the one in <c>mainUIbg</c> of the chapter's stages.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class VistaAttribute(int chapter) : Attribute
{
    public int Chapter { get; } = chapter;
}

/// <summary>A chapter's landscape from a distance. It is shown behind the main menu, which also takes its light, and in the chapter's round icon.</summary>
sealed record Vista(uint Sky, uint Glow, uint Far, uint Near)
{
    /// <summary>How far a skyline extends to each side.</summary>
    public const float Reach = 400;

    static readonly Dictionary<int, Vista> known = AttributedMethods
        .Find<VistaAttribute>(typeof(Vista).Assembly)
        .ToDictionary(found => found.Mark.Chapter, found => found.Method.CreateDelegate<Func<Vista>>()());

    /// <summary>Paints the skyline. (0, 0) is the center of the horizon and negative is up. The round icon shows 110 to each side and 180 up.</summary>
    public required Action<Brush, Vista, Random> Skyline { get; init; }

    public static Vista Of(string chapter) => known[Parse.Int(chapter)];

    public void Paint(Brush b, float w, float h, float horizon, float scale, int seed = 5)
    {
        b.Gradient(Sky, Glow, 0, horizon).Box(0, 0, w, h);
        b.RadialGradient(Brush.Rgb(0xffffff, .55f), Brush.Rgb(Glow, 0), w * .68f, horizon * .72f, w * .5f).Dot(w * .68f, horizon * .72f, w * .5f);
        b.Transformed(w / 2, horizon, scale, 0, b => Skyline(b, this, new(seed)));
        b.Gradient((uint)Brush.Shade(Near, -.05f) & 0xffffff, (uint)Brush.Shade(Near, -.45f) & 0xffffff, horizon, h).Box(0, horizon, w, h - horizon);
        b.Gradient(Brush.Rgb(Glow, 0), Brush.Rgb(Glow, .4f), horizon * .8f, horizon).Box(0, horizon * .8f, w, horizon * .2f); // haze
        b.Gradient(Brush.Rgb(Glow, .28f), Brush.Rgb(Glow, 0), horizon, horizon + (h - horizon) * .5f).Box(0, horizon, w, (h - horizon) * .5f);
        // The street runs toward the middle of the horizon.
        b.Ink(0x14161f, .3f).Polygon(0, w * .44f, horizon, w * .56f, horizon, w * 1.15f, h, -w * .15f, h).Ink(0xfff3d6, .4f);
        for (float t = .04f; t < 1; t = t * 1.5f + .02f)
        {
            float y0 = horizon + (h - horizon) * t,
                y1 = horizon + (h - horizon) * (t * 1.22f);
            b.Polygon(0, w * (.5f - .008f * t * 2), y0, w * (.5f + .008f * t * 2), y0, w * (.5f + .01f * t * 2.4f), y1, w * (.5f - .01f * t * 2.4f), y1);
        }
    }
}
