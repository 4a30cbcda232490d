/*
 * Lays flat pictures on the ground and draws those used as marks. Lay turns a node that the caller
 * has made into such a mark; HeroEffects uses it with the halo and the lock. The pictures are
 * white, so that the tint given to Lay sets their colour.
 */
namespace Vornic.Content;

/// <summary>Pictures on the ground.</summary>
static class Marks
{
    /// <summary>Places a picture of this width flat on the ground.</summary>
    public static Node Lay(Node node, string sprite, float width, uint tint = 0xffffff, float alpha = 1, bool glows = true)
    {
        // Keeps x and y but replaces any z set before. The mark sits slightly above the ground, as
        // up is -Z, so that the two surfaces don't flicker through each other.
        node.LocalPosition = node.LocalPosition with { Z = -.02f };
        node.Add<SpriteView>(s =>
        {
            s.Sprite = Sprites.Find(sprite);
            s.Size = new(width);
            s.Tint = tint;
            s.Alpha = alpha;
            s.Additive = glows;
            s.Order = -50;
        });
        return node;
    }

    [Sprite("Effect/stand", 128, 128)]
    static void Stand(Brush b) =>
        b.RadialGradient(Brush.Rgb(0xffffff, 0), Brush.Rgb(0xffffff, .45f), 64, 64, 52).Dot(64, 64, 52).Ink(0xffffff, .9f).Ring(64, 64, 54, 5);

    [Sprite("Effect/reach", 512, 512)]
    static void Reach(Brush b)
    {
        b.Ink(0xffffff, .5f);
        // Dashes start every 7.5 degrees and are 4 degrees long, which leaves gaps of 3.5.
        for (int i = 0; i < 48; i++)
        {
            float a = i * MathF.Tau / 48,
                e = a + MathF.Tau / 90;
            b.Line(2.5f, 256 + 252 * MathF.Cos(a), 256 + 252 * MathF.Sin(a), 256 + 252 * MathF.Cos(e), 256 + 252 * MathF.Sin(e));
        }
    }

    /// <summary>A short arc in front of the hero.</summary>
    [Sprite("Effect/reach_front", 512, 512)]
    static void Front(Brush b)
    {
        b.Ink(0xffffff, .8f);
        // Twelve pieces of .045 radians join into an arc of about 31 degrees around the top of the
        // picture. The .5 makes the widths symmetrical: 4.7 in the middle, 1.7 at both ends.
        for (int i = -6; i < 6; i++)
        {
            float a = i * .045f - MathF.PI / 2,
                e = a + .045f;
            b.Line(5 - MathF.Abs(i + .5f) * .6f, 256 + 250 * MathF.Cos(a), 256 + 250 * MathF.Sin(a), 256 + 250 * MathF.Cos(e), 256 + 250 * MathF.Sin(e));
        }
    }

    /// <summary>A ring of light around a pickup.</summary>
    [Sprite("Effect/halo", 128, 128)]
    static void Halo(Brush b) =>
        b.RadialGradient(Brush.Rgb(0xffffff, .75f), Brush.Rgb(0xffffff, 0), 64, 64, 60).Dot(64, 64, 60).Ink(0xffffff, .9f).Ring(64, 64, 46, 3.5f);

    /// <summary>Four corners around the hero's target.</summary>
    [Sprite("Effect/lock", 128, 128)]
    static void Lock(Brush b)
    {
        b.Ink(0xffffff, .55f).Ring(64, 64, 40, 3).Ink(0xffffff);
        for (int i = 0; i < 4; i++)
        {
            float a = i * MathF.PI / 2 + MathF.PI / 4,
                x = MathF.Cos(a),
                y = MathF.Sin(a);
            // A triangle with its tip on the ring at radius 40, pointing inwards, and its base at
            // radius 58, 9 to either side. For i = 0 the tip is at about (92, 92).
            b.Polygon(2, 64 + 40 * x, 64 + 40 * y, 64 + 58 * x - 9 * y, 64 + 58 * y + 9 * x, 64 + 58 * x + 9 * y, 64 + 58 * y - 9 * x);
        }
    }
}
