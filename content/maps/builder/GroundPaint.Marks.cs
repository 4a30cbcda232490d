/*
 * Collects drawing actions for the ground and offers ready ones, from puddles to tram rails. A
 * call such as Puddle only stores its action through Add, together with the current Frame; Paint
 * runs the actions later, in the order they were added. It gives each one a saved canvas state and
 * a Random of its own, so an action may move, turn or clip the canvas without undoing it. Blur and
 * Blob are shared tools for use while drawing. Shade fills a separate list, which is painted
 * softly below the marks.
 */
using SkiaSharp;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

// Marks on the ground. Places add their own as extension methods, like <see cref="Tracks"/>.
sealed partial class GroundPaint
{
    /// <summary>
    /// Frame is a struct, so its value at this moment is stored. Set it before adding a mark; a
    /// later change only concerns marks added after it.
    /// </summary>
    public GroundPaint Add(Action<SKCanvas, Random> draw)
    {
        marks.Add((Frame, draw));
        return this;
    }

    /// <summary>
    /// Gives the action a fresh paint each time it is drawn, so a style, blend mode or effect left
    /// on it can't reach the next mark.
    /// </summary>
    public GroundPaint Add(Action<SKCanvas, Random, SKPaint> draw) =>
        Add(
            (c, random) =>
            {
                using var paint = new SKPaint { IsAntialias = true };
                draw(c, random, paint);
            }
        );

    /// <summary>
    /// The action must draw at once, since the filter is disposed on return. The filter ends as
    /// null, so a Blur inside another would leave the rest of the outer one sharp.
    /// </summary>
    public static void Blur(SKPaint p, float blur, Action draw)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        p.MaskFilter = soft;
        draw();
        p.MaskFilter = null;
    }

    /// <summary>Draws an irregular round shape.</summary>
    public static void Blob(SKCanvas c, SKPaint p, Random random, float x, float y, float wide, float high, float wild = .35f)
    {
        using var builder = new SKPathBuilder();
        const int points = 26;
        float two = random.NextSingle() * 6,
            three = random.NextSingle() * 6,
            five = random.NextSingle() * 6;
        for (int i = 0; i < points; i++)
        {
            float turn = i * MathF.Tau / points;
            var (sin, cos) = MathF.SinCos(turn);
            // Whole numbers of waves per turn, 2, 3 and 5, make the outline close without a jump.
            // The factors add up to 1.45, so with a wild of .35 the radius stays between about .49
            // and 1.51 of the given size.
            float r = 1 + wild * (.55f * MathF.Sin(2 * turn + two) + .55f * MathF.Sin(3 * turn + three) + .35f * MathF.Sin(5 * turn + five));
            if (i == 0)
                builder.MoveTo(x + cos * wide * r, y + sin * high * r);
            else
                builder.LineTo(x + cos * wide * r, y + sin * high * r);
        }
        builder.Close();
        using var path = builder.Detach();
        // Rounds the corners between the 26 straight pieces. The paint's path effect is replaced
        // and then cleared, but its mask filter is kept, which lets Blob work inside Blur.
        using var round = SKPathEffect.CreateCorner(MathF.Max(wide, high) / 2);
        p.PathEffect = round;
        c.DrawPath(path, p);
        p.PathEffect = null;
    }

    /// <summary>Darkens the ground where something stands.</summary>
    public void Shade(float wide, float high) =>
        shades.Add(
            (
                Frame,
                (c, _) =>
                {
                    // There is no position to pass: the rectangle is centred on the origin of the
                    // stored Frame, so Frame must be set to the place of the thing beforehand.
                    using var paint = new SKPaint { IsAntialias = true, Color = Rgb(0x1a1824, .55f) };
                    Blur(paint, .16f, () => c.DrawRoundRect(-wide, -high, wide * 2, high * 2, .25f, .25f, paint));
                }
            )
        );

    /// <summary>A puddle: dark water with a darker rim. The sky glints along its far edge and in a narrow streak, and only dimly elsewhere.</summary>
    public GroundPaint Puddle(float x, float y, float wide, float high) =>
        Add(
            (c, random, p) =>
            {
                // One seed for all layers: each call of Water starts a new Random from it and so
                // repeats the same outline, only larger, smaller or shifted.
                int shape = random.Next();
                void Water(float size, float lower = 0) => Blob(c, p, new(shape), x, y + lower * high, wide * size, high * size);
                p.Color = Rgb(Dark, .55f);
                Blur(p, .08f, () => Water(1.1f));
                (p.Color, p.Style, p.StrokeWidth) = (Rgb(0x14161f, .6f), SKPaintStyle.Stroke, .1f);
                Blur(p, .02f, () => Water(1));
                (p.Color, p.Style, p.BlendMode) = (Rgb(0, .09f), SKPaintStyle.Fill, SKBlendMode.DstOut);
                // DstOut takes away opacity instead of adding colour: black at .09 leaves 91% of
                // the ground's alpha inside the puddle.
                Blur(p, .02f, () => Water(.97f));

                using var glint = new SKPaint { Color = Rgb(0, .42f), BlendMode = SKBlendMode.DstOut };
                // The glint is composed in a layer of its own, because cutting one shape out of
                // another directly on the canvas would cut the ground too. Restore then removes
                // 42% of the alpha where the layer is filled, so .91 becomes about .53.
                c.SaveLayer(SKRect.Create(x - wide * 2, y - high * 2, wide * 4, high * 4), glint);
                (p.Color, p.BlendMode) = (Rgb(0), SKBlendMode.SrcOver);
                Water(.86f);
                p.BlendMode = SKBlendMode.DstOut;
                // Cuts out the same shape, slightly larger and moved by .2 of high towards smaller
                // y, which leaves a crescent along the edge with larger y.
                Water(.9f, -.2f);
                p.BlendMode = SKBlendMode.SrcOver;
                c.DrawOval(x + wide * .2f, y - high * .3f, wide * .34f, high * .06f, p);
                c.Restore();
            }
        );

    /// <summary>Makes the ground within a rectangle slightly wet.</summary>
    public GroundPaint Damp(float x, float y, float wide, float high, float how = .25f) =>
        Add(
            (c, _, p) =>
            {
                (p.Color, p.BlendMode) = (Rgb(0, how * .5f), SKBlendMode.DstOut);
                // Lowers the alpha of what is painted so far by half of how: .12 takes away 6%.
                // Marks added later keep their full strength.
                c.DrawRect(x - wide, y - high, wide * 2, high * 2, p);
            }
        );

    public GroundPaint Leaves(float x, float y, float reach, int count, params uint[] colors) =>
        Add(
            (c, random, p) =>
            {
                if (colors.Length == 0)
                    colors = [0x7e5a34, 0x74482e, 0x80693c, 0x663c2e];
                for (int i = 0; i < count; i++)
                {
                    // An even spread over a circle would need the power .5; .75 draws the leaves
                    // towards the middle. A random .5 lands at .59 of reach instead of .71.
                    float a = random.NextSingle() * MathF.Tau,
                        r = reach * MathF.Pow(random.NextSingle(), .75f),
                        size = .07f + .05f * random.NextSingle();
                    c.Save();
                    c.Translate(x + MathF.Cos(a) * r, y + MathF.Sin(a) * r);
                    c.RotateDegrees(random.Next(360));
                    p.Color = Rgb(Dark, .3f);
                    c.DrawOval(.02f, -.03f, size * 1.5f, size * .8f, p);
                    p.Color = Rgb(colors[random.Next(colors.Length)]);
                    c.DrawOval(0, 0, size * 1.5f, size * .75f, p);
                    c.Restore();
                }
            }
        );

    public GroundPaint Cracks(float x, float y, float reach, int count) =>
        Add(
            (c, random, p) =>
            {
                (p.Style, p.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
                for (int i = 0; i < count; i++)
                {
                    // Starts anywhere in a square with half side reach. The crack may then run out
                    // of it, since it takes 11 steps of up to .37.
                    var at = new Vector2(x, y) + new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * reach;
                    float way = random.NextSingle() * MathF.Tau;
                    for (int j = 0; j < 11; j++)
                    {
                        // Turns by at most .8 radians from the previous direction, so the crack
                        // wanders without sharp reversals.
                        way += random.NextSingle() * 1.6f - .8f;
                        var next = at + new Vector2(MathF.Cos(way), MathF.Sin(way)) * (.12f + .25f * random.NextSingle());
                        (p.Color, p.StrokeWidth) = (Rgb(Dark, .3f), .045f - .003f * j);
                        c.DrawLine(at.X, at.Y, next.X, next.Y, p);
                        at = next;
                    }
                }
            }
        );

    /// <summary>A repaired piece of a street.</summary>
    public GroundPaint Patch(float x, float y, float wide, float high) =>
        Add(
            (c, _, p) =>
            {
                p.Color = Rgb(Dark, .22f);
                c.DrawRoundRect(x - wide, y - high, wide * 2, high * 2, .08f, .08f, p);
                (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .05f, Rgb(Dark, .4f));
                c.DrawRoundRect(x - wide, y - high, wide * 2, high * 2, .08f, .08f, p);
            }
        );

    public GroundPaint Stain(float x, float y, float size, uint color = Dark, float alpha = .4f) =>
        Add(
            (c, random, p) =>
                Blur(
                    p,
                    .07f,
                    () =>
                    {
                        p.Color = Rgb(color, alpha);
                        Blob(c, p, random, x, y, size, size * .7f, .4f);
                        for (int i = 0; i < 6; i++)
                        {
                            float a = random.NextSingle() * MathF.Tau,
                                r = size * (1.1f + .7f * random.NextSingle());
                            Blob(c, p, random, x + MathF.Cos(a) * r, y + MathF.Sin(a) * r * .8f, size * .14f, size * .1f);
                        }
                    }
                )
        );

    /// <summary>A trail of blood from one place to another.</summary>
    public GroundPaint Drag(float x, float y, float toX, float toY) =>
        Add(
            (c, random, p) =>
            {
                p.Color = Rgb(0x401412, .6f);
                Blob(c, p, random, x, y, .5f, .4f, .45f);
                (p.Style, p.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
                // A unit vector at right angles to the way. The two places must differ, because a
                // zero vector has no direction and Normalize gives NaN.
                Vector2 way = new(toX - x, toY - y),
                    side = Vector2.Normalize(new(-way.Y, way.X));
                for (int i = 0; i < 7; i++)
                {
                    // Each streak starts in the first fifth of the way and ends in its second
                    // half, so it covers at least .3 of it. It lies up to .275 to either side.
                    float off = (random.NextSingle() - .5f) * .55f,
                        from = random.NextSingle() * .2f,
                        to = .5f + .5f * random.NextSingle();
                    (p.StrokeWidth, p.Color) = (.04f + .1f * random.NextSingle(), Rgb(0x401412, .28f + .2f * random.NextSingle()));
                    c.DrawLine(
                        x + way.X * from + side.X * off,
                        y + way.Y * from + side.Y * off,
                        x + way.X * to + side.X * off,
                        y + way.Y * to + side.Y * off,
                        p
                    );
                }
            }
        );

    /// <summary>Skid marks of a car, bent by this amount.</summary>
    public GroundPaint Skid(float x, float y, float toX, float toY, float bend) =>
        Add(
            (c, _, p) =>
            {
                (p.Style, p.StrokeWidth) = (SKPaintStyle.Stroke, .17f);
                Vector2 way = new(toX - x, toY - y),
                    side = Vector2.Normalize(new(-way.Y, way.X));
                foreach (float off in (ReadOnlySpan<float>)[-.62f, .62f])
                {
                    // The control point is moved by bend, but a quadratic curve goes only halfway
                    // towards it: a bend of 1 moves the middle of the track by .5.
                    Vector2 from = new Vector2(x, y) + side * off,
                        to = new Vector2(toX, toY) + side * off,
                        middle = (from + to) / 2 + side * bend;
                    using var builder = new SKPathBuilder();
                    builder.MoveTo(from.X, from.Y);
                    builder.QuadTo(middle.X, middle.Y, to.X, to.Y);
                    using var path = builder.Detach();
                    p.Shader = SKShader.CreateLinearGradient(
                        new(from.X, from.Y),
                        new(to.X, to.Y),
                        [Rgb(0x18181c, 0), Rgb(0x18181c, .55f)],
                        SKShaderTileMode.Clamp
                    );
                    c.DrawPath(path, p);
                }
            }
        );

    /// <summary>A worn painted line, solid or dashed.</summary>
    public GroundPaint Line(float x, float y, float toX, float toY, float width = .14f, uint? color = null, float dash = 0, float gap = 0) =>
        Add(
            (c, _, p) =>
            {
                using var dashes = dash > 0 ? SKPathEffect.CreateDash([dash, gap], 0) : null;
                (p.Style, p.StrokeWidth, p.Color, p.PathEffect) = (SKPaintStyle.Stroke, width, Rgb(color ?? earth.Paint, .82f), dashes);
                c.DrawLine(x, y, toX, toY, p);
            }
        );

    /// <summary>A zebra crossing on a street that runs up the screen, or across it.</summary>
    public GroundPaint Zebra(float x, float y, float wide, bool across = false) =>
        Add(
            (c, random, p) =>
            {
                if (across)
                {
                    // Turns the canvas around the crossing's own centre, so the bars below use the
                    // same coordinates either way. Paint restores the canvas afterwards.
                    c.Translate(x, y);
                    c.RotateDegrees(90);
                    c.Translate(-x, -y);
                }
                // Bars of .58 every 1.05 leave gaps of .47. For a wide of 3 they start at -2.7,
                // -1.65, -.6, .45, 1.5 and 2.55, and the last one ends at 3.13.
                for (float at = -wide + .3f; at < wide - .3f; at += 1.05f)
                {
                    p.Color = Rgb(earth.Paint, .72f + .16f * random.NextSingle());
                    c.DrawRoundRect(x + at, y - 1.1f, .58f, 2.2f, .04f, .04f, p);
                }
            }
        );

    /// <summary>A hatched area, where parking is forbidden.</summary>
    public GroundPaint Hatch(float x, float y, float wide, float high, uint? color = null) =>
        Add(
            (c, _, p) =>
            {
                (p.Style, p.Color, p.StrokeWidth) = (SKPaintStyle.Stroke, Rgb(color ?? earth.Yellow, .78f), .14f);
                var box = SKRect.Create(x - wide, y - high, wide * 2, high * 2);
                // The frame is drawn before clipping, or the outer half of its stroke would be cut
                // off.
                c.DrawRect(box, p);
                c.ClipRect(box);
                p.StrokeWidth = .2f;
                // The slanted lines cross the middle height at x + at. Running from -wide - high
                // to wide + high brings them into the two corners that the slant reaches first and
                // last.
                for (float at = -wide - high; at < wide + high; at += .8f)
                    c.DrawLine(x + at - high, y - high, x + at + high, y + high, p);
            }
        );

    /// <summary>A grating over a gutter, up the screen or across it.</summary>
    public GroundPaint Drain(float x, float y, float length, bool across = false) =>
        Add(
            (c, _, p) =>
            {
                c.Translate(x, y);
                if (across)
                    c.RotateDegrees(90);
                p.Color = Rgb(0x7d8388);
                c.DrawRect(-.24f, -length, .48f, length * 2, p);
                p.Color = Rgb(Dark, .85f);
                for (float at = -length + .06f; at < length - .1f; at += .2f)
                    c.DrawRect(-.17f, at, .34f, .1f, p);
            }
        );

    public GroundPaint Manhole(float x, float y) =>
        Add(
            (c, _, p) =>
            {
                p.Color = Rgb(Dark, .55f);
                c.DrawCircle(x, y, .5f, p);
                p.Color = Rgb(0x6f737a);
                c.DrawCircle(x, y, .42f, p);
                p.Color = Rgb(0x4a4d54);
                // The condition drops just the four corners of the 5 × 5 grid, whose squares add
                // up to 8, so the 21 studs stay within the circle of .42.
                for (int i = -2; i <= 2; i++)
                for (int j = -2; j <= 2; j++)
                    if (i * i + j * j < 6)
                        c.DrawRoundRect(x + i * .15f - .05f, y + j * .15f - .05f, .1f, .1f, .02f, .02f, p);
            }
        );

    /// <summary>Tram rails up the screen.</summary>
    public GroundPaint Rails(float x, float from, float to) =>
        Add(
            (c, _, p) =>
            {
                p.Color = Rgb(0x43464c, .5f);
                c.DrawRect(x - 1.15f, from, 2.3f, to - from, p);
                foreach (float side in (ReadOnlySpan<float>)[-.75f, .75f])
                {
                    p.Color = Rgb(Dark, .8f);
                    c.DrawRect(x + side - .1f, from, .2f, to - from, p);
                    p.Color = Rgb(0xb9bcc0);
                    c.DrawRect(x + side - .035f, from, .07f, to - from, p);
                }
            }
        );

    /// <summary>A drawing in chalk or paint: SVG path data in units, with y upwards.</summary>
    public GroundPaint Chalk(float x, float y, string data, uint color = 0xa8a69e, float width = .12f, float size = 1) =>
        Add(
            (c, _, p) =>
            {
                using var path = SKPath.ParseSvgPathData(data);
                // The roughness, like the path, is scaled by size, whereas width is divided by it
                // to stay as given: .12 at size 2 is stroked with .06 and comes out as .12.
                using var rough = SKPathEffect.CreateDiscrete(.12f, .025f);
                (p.Style, p.StrokeWidth, p.StrokeCap, p.StrokeJoin, p.PathEffect) = (
                    SKPaintStyle.Stroke,
                    width / size,
                    SKStrokeCap.Round,
                    SKStrokeJoin.Round,
                    rough
                );
                c.Translate(x, y);
                c.Scale(size);
                // Two translucent passes add up: .45 and then .5 cover 1 - .55 * .5, about .73.
                foreach (float alpha in (ReadOnlySpan<float>)[.45f, .5f])
                {
                    p.Color = Rgb(color, alpha);
                    c.DrawPath(path, p);
                }
            }
        );
}
