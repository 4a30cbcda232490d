/*
 * Adds marks to the refinery's ground as extension methods on GroundPaint that return it for
 * chaining. Some pass a drawing callback to Add, others reuse Leaves, Chalk or Line with fixed
 * colours. Marks made of several layers draw the widest or darkest first and cover it step by
 * step. Positions and sizes are in the map's units.
 */
using SkiaSharp;
using static Vornic.Content.GroundPaint;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>Marks on the refinery's ground: spilt liquids, channels and paint.</summary>
static class RefineryMarks
{
    /// <summary>
    /// Drawn from -1 to 1 around the origin, so CompanySign can use size as the scale and make the
    /// stroke .11 of it.
    /// </summary>
    const string Eye =
        "M-1 0 Q0 1 1 0 Q0 -1 -1 0 M.3 0 A.3 .3 0 0 0 -.3 0 A.3 .3 0 0 0 .3 0 M-.03 0 h.06 M0 .68 v.28 M-.42 .58 l-.1 .26 M.42 .58 l.1 .26 M-.8 .38 l-.18 .22 M.8 .38 l.18 .22";

    /// <summary>Oil on wet ground, with colours like a rainbow.</summary>
    public static GroundPaint Slick(this GroundPaint g, float x, float y, float size) =>
        g.Add(
            (c, random, p) =>
            {
                // One number is kept as a seed, and every Blob gets a new Random from it. The pool
                // and its rings thus share one outline; passing random itself would give each its
                // own.
                int shape = random.Next();
                p.Color = Rgb(0x12121a, .75f);
                Blur(p, .05f, () => Blob(c, p, new(shape), x, y, size, size * .7f));
                (p.Style, p.StrokeWidth) = (SKPaintStyle.Stroke, size * .13f);
                uint[] sheen = [0x6a3c8c, 0x2c64a0, 0x2c907c, 0x8c8434, 0x90406c, 0x34588c];
                // The rings shrink from .86 to .31 of the size, fade from .3 to .15 and drift
                // sideways. The stroke of .13 is a little wider than the step of .11, so
                // neighbouring colours overlap.
                for (int i = 0; i < sheen.Length; i++)
                {
                    float ring = size * (.86f - i * .11f);
                    p.Color = Rgb(sheen[i], .3f - i * .03f);
                    Blur(p, size * .05f, () => Blob(c, p, new(shape), x + i * size * .025f, y, ring, ring * .7f));
                }
            }
        );

    /// <summary>Spilt coffee with froth at the edge.</summary>
    public static GroundPaint Spill(this GroundPaint g, float x, float y, float size) =>
        g.Add(
            (c, random, p) =>
            {
                int shape = random.Next();
                p.Color = Rgb(0x7c5c38, .7f);
                // The froth is the same outline, larger by .08 both ways at any size, so only a
                // rim of it shows once the coffee is drawn over it.
                Blob(c, p, new(shape), x, y, size + .08f, size * .7f + .08f);
                p.Color = Rgb(0x2c1a10, .95f);
                Blur(p, .05f, () => Blob(c, p, new(shape), x, y, size, size * .7f));
            }
        );

    /// <summary>
    /// The number of beans grows with the reach, not the area: 50 for a reach of 1, 110 for 2.2.
    /// Large patches are therefore thinner.
    /// </summary>
    public static GroundPaint Beans(this GroundPaint g, float x, float y, float reach) =>
        g.Leaves(x, y, reach, (int)(reach * 50), 0x5c3820, 0x6e4628, 0x482a18);

    /// <summary>Three pipes in a channel, covered by bars.</summary>
    public static GroundPaint PipeTrench(this GroundPaint g, float x, float y, float toX, float toY) =>
        g.Add(
            (c, _, p) =>
            {
                float length = float.Hypot(toX - x, toY - y);
                // After the shift and turn, x runs along the trench from 0 to length and y across
                // it, so the rest needs no angles.
                c.Translate(x, y);
                c.RotateRadians(MathF.Atan2(toY - y, toX - x));
                Strip(0, 1.5f, 0x3e4444);
                Strip(0, 1.26f, 0x14181c);
                foreach (var (off, wide, paint) in (ReadOnlySpan<(float, float, uint)>)[(-.36f, .36f, 0x1c4646), (.05f, .26f, 0x563822), (.4f, .24f, 0x383e42)])
                {
                    Strip(off, wide, Mix(paint, 0, .4f));
                    Strip(off, wide * .66f, paint);
                    Strip(off + wide * .1f, wide * .16f, Mix(paint, 0xffffff, .1f));
                }
                p.Color = Rgb(0x3a4042);
                // Fits whole gaps of about 1.3 into the length: 22 gives 17 gaps and 18 bars.
                // Taking off .001 keeps rounding errors from pushing the last bar past the end.
                // Below .65 the count rounds to 0, the step becomes infinite and only the first
                // bar is drawn.
                for (float at = 0; at <= length; at += length / MathF.Round(length / 1.3f) - .001f)
                    c.DrawRect(at - .07f, -.7f, .14f, 1.4f, p);

                // Draws along the full length with off as the middle of its width. It relies on
                // the transform above.
                void Strip(float off, float wide, uint paint)
                {
                    p.Color = Rgb(paint);
                    c.DrawRect(0, off - wide / 2, length, wide, p);
                }
            }
        );

    /// <summary>A dashed warning ring.</summary>
    public static GroundPaint KeepClear(this GroundPaint g, float x, float y, float radius) =>
        g.Add(
            (c, _, p) =>
            {
                // Makes the ring hold a whole number of dash and gap pairs, so it closes without a
                // short piece. A radius of 2 gives a dash of about .52, and 24 of them, 12 painted
                // and 12 gaps, fill the circle.
                float dash = radius * MathF.PI / MathF.Round(radius * 6);
                using var dashes = SKPathEffect.CreateDash([dash, dash], 0);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .26f, Rgb(Dark, .6f));
                // The dark ring is drawn whole before the dashes are switched on, so it shows in
                // the gaps.
                c.DrawCircle(x, y, radius, p);
                (p.Color, p.PathEffect) = (Rgb(0x747468, .5f), dashes);
                c.DrawCircle(x, y, radius, p);
            }
        );

    /// <summary>The company's logo in worn paint.</summary>
    public static GroundPaint CompanySign(this GroundPaint g, float x, float y, float size) => g.Chalk(x, y, Eye, 0x50747c, size * .11f, size);

    /// <summary>The tracks of a tank.</summary>
    public static GroundPaint TankTracks(this GroundPaint g, float x, float y, float toX, float toY)
    {
        // A quarter turn from the direction of travel, .8 long, which puts the tracks 1.6 apart.
        // The two ends must differ, as a zero vector can't be normalized.
        var side = Vector2.Normalize(new(y - toY, toX - x)) * .8f;
        // The result of Line is dropped, so this counts on Line adding to g itself.
        foreach (var off in (ReadOnlySpan<Vector2>)[side, -side])
            g.Line(x + off.X, y + off.Y, toX + off.X, toY + off.Y, .42f, 0x24242a, .13f, .14f);
        return g;
    }
}
