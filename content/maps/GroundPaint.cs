/*
 * Paints a map's ground in two stages. Mark methods such as Puddle or Rails draw nothing at first:
 * they queue a drawing action with the current Frame and return the painter for chaining. Paint
 * then lays the earth from the characters of the plan, runs the queue in order and cuts out the
 * water last. The earth is filled with repeating material pictures, which are kept in a static
 * cache that all painters share. Set Frame before adding the marks it should place, and add the
 * marks before calling Paint.
 */
using System.Collections.Concurrent;
using SkiaSharp;

namespace Vornic.Content;

/// <summary>What the ground of a place is made of.</summary>
sealed record Earth(uint Street, uint Stone, uint Cobble, uint Green, uint Kerb, uint Paint, uint Yellow)
{
    /// <summary>Large plates of concrete in place of paving stones.</summary>
    public bool Plates { get; init; }
}

/// <summary>Paints the ground of a map: what it is made of by the plan, then all that lies on it in the order in which it was put there. All is in the map's own units.</summary>
sealed class GroundPaint(Plan plan, Earth earth, int seed)
{
    /// <summary>
    /// A material picture covers Tile units at Sharp pixels each, so it is 8 * 64 = 512 pixels a
    /// side. A pattern repeats without a seam only if its steps divide 8.
    /// </summary>
    const int Sharp = 64, Tile = 8;
    const uint Dark = 0x23232c;

    /// <summary>
    /// Each mark keeps the Frame of the moment it was added, so changing Frame later moves only the
    /// marks that follow.
    /// </summary>
    readonly List<(SKMatrix Frame, Action<SKCanvas, Random> Draw)> marks = [];
    /// <summary>Marks are put relative to this.</summary>
    public SKMatrix Frame = SKMatrix.Identity;

    /// <summary>
    /// The map has its origin at its centre. The point given as middle lands on the origin of the
    /// floor's canvas, and what lies outside the plan stays transparent.
    /// </summary>
    public void Paint(FloorPainter floor, Vector2 middle)
    {
        var canvas = floor.Canvas;
        canvas.Translate(-middle.X, -middle.Y);
        canvas.Clear(SKColors.Transparent);
        canvas.ClipRect(SKRect.Create(-plan.Size.X / 2, -plan.Size.Y / 2, plan.Size.X, plan.Size.Y));
        PaintEarth(canvas);
        for (int i = 0; i < marks.Count; i++)
        {
            // Marks move, turn and clip the canvas without undoing it, as Hatch and Zebra do. This
            // pair keeps that from reaching the next mark.
            canvas.Save();
            canvas.Concat(marks[i].Frame);
            // Each mark gets its own random sequence, so a map looks the same each time it is
            // painted. The seed depends on the place in the queue: with seed 10, the third mark
            // gets 10 + 2 * 7919 = 15848. Inserting a mark therefore changes the look of the
            // random ones after it.
            marks[i].Draw(canvas, new(seed + i * 7919));
            canvas.Restore();
        }
        // Cut after the marks, so that whatever hangs over the shore is erased from the water too.
        using var water = Outline(c => c == '~', out _);
        using var hole = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(water, hole);
    }

    // ---- earth ----

    void PaintEarth(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        var all = SKRect.Create(-plan.Size.X / 2 - 30, -plan.Size.Y / 2 - 30, plan.Size.X + 60, plan.Size.Y + 60);
        paint.Shader = earth.Plates ? Plates(earth.Stone) : Slabs(earth.Stone);
        canvas.DrawRect(all, paint);
        Fill('o', Cobbles(earth.Cobble), 0);

        using (var street = Outline(c => c == '=', out bool any))
            if (any)
            {
                using var round = SKPathEffect.CreateCorner(1.6f);
                // These strokes are centred on the outline, and the asphalt drawn later hides
                // their inner halves. What remains outside is .3 of kerb and, beyond it, .07 of
                // dark rim (.37 - .3). The corner effect is shared with the asphalt, so that all
                // three follow the same curve.
                using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, PathEffect = round, Color = Rgb(Dark, .35f), StrokeWidth = .74f };
                canvas.DrawPath(street, edge);
                (edge.Color, edge.StrokeWidth) = (Rgb(earth.Kerb), .6f);
                canvas.DrawPath(street, edge);
                (paint.Shader, paint.PathEffect) = (Asphalt(earth.Street), round);
                canvas.DrawPath(street, paint);
                // The same paint fills everything below, which would otherwise get rounded corners
                // as well.
                paint.PathEffect = null;
                // Dirt gathers in the gutter.
                using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .25f);
                (edge.Color, edge.StrokeWidth, edge.MaskFilter) = (Rgb(Dark, .5f), .22f, soft);
                canvas.DrawPath(street, edge);
            }

        Fill(',', Grass(earth.Green), .35f);

        // Large uneven patches take the flatness from all of it; then the shade at the foot of houses.
        paint.Shader = Cloud(11, Rgb(Dark, .34f));
        // The two clouds repeat every 22 and 34 units, so together they repeat only every 374.
        canvas.DrawRect(all, paint);
        paint.Shader = Cloud(17, Rgb(0xfff0d8, .16f));
        canvas.DrawRect(all, paint);
        using var houses = Outline(c => c == '#', out _);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .55f);
        // Only the outline is stroked, so the shade reaches .75 units to either side of a wall
        // before the blur widens it. With no houses the path is empty and nothing is drawn.
        using var shade = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 1.5f, Color = Rgb(0x1c1a26, .55f), MaskFilter = blur };
        canvas.DrawPath(houses, shade);

        using var shore = Outline(c => c == '~', out bool wet);
        if (wet)
        {
            // One joint every 2 units. The negative phase starts the line with half a gap, so the
            // joints are centred at 1, 3, 5 and so on.
            using var joints = SKPathEffect.CreateDash([.07f, 1.93f], -.965f);
            using var coping = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 1.3f, Color = Rgb(Dark, .5f) };
            // The coping straddles the shoreline, and Paint later cuts away the half over the
            // water. On land .58 units of stone and a thin dark rim are left.
            canvas.DrawPath(shore, coping);
            (coping.StrokeWidth, coping.Color) = (1.16f, Rgb(earth.Kerb));
            canvas.DrawPath(shore, coping);
            (coping.Color, coping.PathEffect) = (Rgb(Dark, .5f), joints);
            canvas.DrawPath(shore, coping);
        }
        Fill('w', Planks(0x9a7a58), .45f);

        void Fill(char kind, SKShader with, float border)
        {
            // Does nothing if the plan has no cell of this kind. It changes the shader of the
            // shared paint, so later code must set its own. A border lies half outside the cells
            // and covers what was painted there before.
            using var path = Outline(c => c == kind, out bool any);
            if (!any) return;
            paint.Shader = with;
            canvas.DrawPath(path, paint);
            if (border == 0) return;
            using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = border, Color = kind == 'w' ? Rgb(0x5f4a38) : Rgb(earth.Kerb) };
            canvas.DrawPath(path, edge);
        }
    }

    SKPath Outline(Func<char, bool> wanted, out bool any)
    {
        // Joins the rectangles of the wanted cells in a region first, so that edges between
        // neighbours vanish and strokes follow only the outer boundary. The path is then scaled
        // from cells to units and moved so that the plan is centred. The caller disposes of it; if
        // no cell matches, it is empty and any is false.
        using var region = new SKRegion();
        any = false;
        // The operator |= runs the union for each rectangle, where a short-circuiting || would
        // stop after the first.
        foreach (var (x, y, width, height) in plan.Rectangles(wanted)) any |= region.Op(new SKRectI(x, y, x + width, y + height), SKRegionOperation.Union);
        if (!any) return new();
        var path = region.GetBoundaryPath();
        path.Transform(SKMatrix.CreateScale(Plan.Cell, Plan.Cell).PostConcat(SKMatrix.CreateTranslation(-plan.Size.X / 2, -plan.Size.Y / 2)));
        return path;
    }

    // ---- materials: small pictures that repeat ----

    static readonly ConcurrentDictionary<(string, uint), Lazy<SKImage>> pictures = [];

    /// <summary>
    /// Returns a shader that repeats a cached picture every size units. The cache key is only the
    /// name and the colour, so a drawing that depends on anything else needs a name of its own.
    /// Size stays out of the key because it only scales the finished picture.
    /// </summary>
    static SKShader Material(string name, uint color, Action<SKCanvas, SKPaint, Random> draw, float size = Tile)
    {
        // GetOrAdd may run its factory on several threads at once, but only one Lazy is kept, so
        // each picture is drawn once.
        var picture = pictures.GetOrAdd((name, color), _ => new(() =>
        {
            int side = (int)(Tile * Sharp);
            using var map = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
            using var canvas = new SKCanvas(map);
            using var paint = new SKPaint { IsAntialias = true };
            canvas.Clear(SKColors.Transparent);
            canvas.Scale(side / (float)Tile);
            // The seed is fixed, so materials don't vary with the seed of the map.
            draw(canvas, paint, new(5));
            return SKImage.FromBitmap(map);
        })).Value;
        float scale = size / (Tile * Sharp);
        return picture.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), SKMatrix.CreateScale(scale, scale));
    }

    public static SKColor Rgb(uint rgb, float alpha = 1) => Brush.Rgb(rgb, alpha);
    /// <summary>
    /// Adds one random amount, from -by to by inclusive, to all three channels, so the brightness
    /// changes and the tint hardly does. With +10, 0x5d6168 becomes 0x676b72.
    /// </summary>
    static SKColor Near(uint rgb, Random random, int by)
    {
        int g = random.Next(-by, by + 1);
        byte Part(int shift) => (byte)Math.Clamp((int)(rgb >> shift & 255) + g, 0, 255);
        return new(Part(16), Part(8), Part(0));
    }

    static SKShader Asphalt(uint color) => Material("asphalt", color, (c, p, random) =>
    {
        c.Clear(Rgb(color));
        for (int i = 0; i < 9000; i++) { p.Color = Near(color, random, 26).WithAlpha(150); c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .022f * random.NextSingle(), p); }
    });

    // Stones in rows, every other row moved by half.
    static SKShader Slabs(uint color) => Material("slabs", color, (c, p, random) =>
    {
        c.Clear(Brush.Shade(color, -.2f));
        for (int y = 0; y < 8; y++)
            for (int x = -1; x < 5; x++)
            {
                // Five stones of 1.6 fill the 8 units. In odd rows the last one runs from 7.2 to
                // 8.8, past the edge, so x = -1 draws its other half from -.8 to .8.
                float left = x * 1.6f + y % 2 * .8f;
                // The stone at x = -1 takes the seed of x = 4, so both halves of a stone cut by
                // the edge get the same colour.
                p.Color = Near(color, x < 0 ? new(y * 31 + 4) : new(y * 31 + x), 7);
                c.DrawRoundRect(left + .025f, y + .025f, 1.55f, .95f, .05f, .05f, p);
            }
        for (int i = 0; i < 1500; i++) { p.Color = Rgb(random.Next(2) == 0 ? 0xffffffu : 0u, .06f); c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .03f * random.NextSingle(), p); }
    });

    static SKShader Plates(uint color) => Material("plates", color, (c, p, random) =>
    {
        c.Clear(Brush.Shade(color, -.28f));
        for (int i = 0; i < 4; i++)
        {
            // Four plates of 4 units fill the picture: i = 3 gives (4, 4).
            float x = i % 2 * 4, y = i / 2 * 4;
            p.Color = Near(color, random, 6);
            c.DrawRoundRect(x + .03f, y + .03f, 3.94f, 3.94f, .06f, .06f, p);
            p.Color = Rgb(Dark, .25f);
            foreach (var (a, b) in (ReadOnlySpan<(float, float)>)[(.3f, .3f), (3.7f, .3f), (.3f, 3.7f), (3.7f, 3.7f)]) c.DrawCircle(x + a, y + b, .05f, p);
        }
        for (int i = 0; i < 5000; i++) { p.Color = Rgb(random.Next(2) == 0 ? 0xffffffu : 0u, .07f); c.DrawCircle(random.NextSingle() * Tile, random.NextSingle() * Tile, .012f + .03f * random.NextSingle(), p); }
    });

    // Laid in arcs, as in old towns.
    static SKShader Cobbles(uint color) => Material("cobbles", color, (c, p, random) =>
    {
        c.Clear(Brush.Shade(color, -.34f));
        const int across = 24, down = 24;
        const float stone = Tile / (float)across;
        var colors = new SKColor[across * down];
        for (int i = 0; i < colors.Length; i++) colors[i] = Near(color, random, 13);
        // The arc moves a stone by up to .41 units, more than its own size of 1/3, so two extra
        // rows are needed to fill the start of the picture. Their colours wrap around: row -1
        // takes those of row 23, which makes the repeat seamless.
        for (int y = -2; y < down + 2; y++)
            for (int x = 0; x < across; x++)
            {
                // Six stones make an arc, so four whole arcs fit across the 24.
                float arc = MathF.Sin((x + .5f) % 6 / 6 * MathF.PI) * .42f;
                p.Color = colors[(y + down) % down * across + x];
                c.DrawRoundRect(x * stone + .02f, y * stone + arc + .02f, stone - .04f, stone - .04f, .08f, .08f, p);
                p.Color = Rgb(0xffffff, .07f);
                c.DrawRoundRect(x * stone + .06f, y * stone + arc + stone * .5f, stone - .12f, stone * .35f, .07f, .07f, p);
            }
    });

    static SKShader Planks(uint color) => Material("planks", color, (c, p, random) =>
    {
        c.Clear(Brush.Shade(color, -.5f));
        // Sixteen boards of .5 fill the 8 units and run through to both edges, so no board end
        // shows. The nails repeat every 2 units.
        for (int i = 0; i < 16; i++)
        {
            p.Color = Near(color, random, 14);
            c.DrawRect(0, i * .5f + .02f, Tile, .46f, p);
            p.Color = Rgb(Dark, .18f);
            for (int k = 0; k < 5; k++) c.DrawRect(0, i * .5f + .05f + random.NextSingle() * .4f, Tile, .012f, p);
            p.Color = Rgb(Dark, .7f);
            for (int k = 0; k < 4; k++) { c.DrawCircle(k * 2 + .15f, i * .5f + .12f, .03f, p); c.DrawCircle(k * 2 + .15f, i * .5f + .38f, .03f, p); }
        }
    });

    static SKShader Grass(uint color) => Material("grass", color, (c, p, random) =>
    {
        c.Clear(Rgb(color));
        for (int i = 0; i < 5000; i++)
        {
            p.Color = Near(color, random, 22).WithAlpha(170);
            float x = random.NextSingle() * Tile, y = random.NextSingle() * Tile;
            // These are radii: a blade is .06 wide and .18 long.
            c.DrawOval(x, y, .03f, .09f, p);
        }
    });

    // Soft noise that repeats, stretched over many units.
    static SKShader Cloud(float size, SKColor color) => Material("cloud", (uint)color, (c, p, random) =>
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .45f);
        p.MaskFilter = soft;
        for (int i = 0; i < 46; i++)
        {
            float x = random.NextSingle() * Tile, y = random.NextSingle() * Tile, wide = .3f + random.NextSingle() * 1.3f, high = .3f + random.NextSingle() * .9f;
            // Each patch gets between an eighth and a half of the given alpha, for example 10 to
            // 40 of 80. Overlapping patches add up to the darker places.
            p.Color = color.WithAlpha((byte)(color.Alpha * (.25f + .75f * random.NextSingle()) / 2));
            // Draws nine copies, one tile apart, so that what spills over one edge comes in at the
            // opposite one: a patch at 7.8 is also drawn at -.2.
            for (int a = -1; a < 2; a++) for (int b = -1; b < 2; b++) c.DrawOval(x + a * Tile, y + b * Tile, wide, high, p);
        }
    }, size * 2);

    // ---- marks ----

    public GroundPaint Add(Action<SKCanvas, Random> draw) { marks.Add((Frame, draw)); return this; }

    /// <summary>
    /// Each mark starts with a fresh paint, so it may change style, shader or blending without
    /// resetting them.
    /// </summary>
    GroundPaint Add(Action<SKCanvas, Random, SKPaint> draw) => Add((c, random) => { using var paint = new SKPaint { IsAntialias = true }; draw(c, random, paint); });

    static void Soft(SKCanvas c, SKPaint p, float blur, Action draw)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        p.MaskFilter = soft;
        draw();
        // The filter is disposed on return, so the paint must not keep it.
        p.MaskFilter = null;
    }

    // An uneven round shape, no two alike.
    static void Blob(SKCanvas c, SKPaint p, Random random, float x, float y, float wide, float high, float wild = .35f)
    {
        using var builder = new SKPathBuilder();
        const int points = 26;
        // Takes exactly three random numbers, so an equal seed gives an equal shape at any size.
        float two = random.NextSingle() * 6, three = random.NextSingle() * 6, five = random.NextSingle() * 6;
        for (int i = 0; i < points; i++)
        {
            float turn = i * MathF.Tau / points;
            var (sin, cos) = MathF.SinCos(turn);
            // Whole numbers of waves per turn make the end meet the start. The waves add up to at
            // most 1.45, so a wild of .35 keeps the radius between about .49 and 1.51; from about
            // .69 on it could reach zero.
            float r = 1 + wild * (.55f * MathF.Sin(2 * turn + two) + .55f * MathF.Sin(3 * turn + three) + .35f * MathF.Sin(5 * turn + five));
            if (i == 0) builder.MoveTo(x + cos * wide * r, y + sin * high * r); else builder.LineTo(x + cos * wide * r, y + sin * high * r);
        }
        builder.Close();
        using var path = builder.Detach();
        using var round = SKPathEffect.CreateCorner(MathF.Max(wide, high) / 2);
        p.PathEffect = round;
        c.DrawPath(path, p);
        p.PathEffect = null;
    }

    /// <summary>The ground is darker where something stands on it.</summary>
    public GroundPaint Shade(float wide, float high, float alpha = .5f) => Add((c, _, p) => Soft(c, p, .16f, () => { p.Color = Rgb(0x1a1824, alpha); c.DrawRoundRect(-wide, -high, wide * 2, high * 2, .25f, .25f, p); }));

    /// <summary>Water that mirrors the sky.</summary>
    public GroundPaint Puddle(float x, float y, float wide, float high) => Add((c, random, p) =>
    {
        // Both blobs are drawn from this one seed, so the dark rim follows the water's outline,
        // 12% larger.
        int shape = random.Next();
        p.Color = Rgb(Dark, .38f);
        Soft(c, p, .12f, () => Blob(c, p, new(shape), x, y, wide * 1.12f, high * 1.12f));
        (p.Color, p.BlendMode) = (Rgb(0, .5f), SKBlendMode.DstOut);
        // DstOut lowers the opacity of the ground and adds no colour: about half of it is left
        // here. Damp marks wetness in the same way, only more weakly.
        Soft(c, p, .04f, () => Blob(c, p, new(shape), x, y, wide, high));
    });

    /// <summary>All the ground within a rectangle is a little wet.</summary>
    public GroundPaint Damp(float x, float y, float wide, float high, float how = .25f) => Add((c, _, p) =>
    {
        (p.Color, p.BlendMode) = (Rgb(0, how * .5f), SKBlendMode.DstOut);
        // As in the other marks, wide and high are half the sides.
        c.DrawRect(x - wide, y - high, wide * 2, high * 2, p);
    });

    public GroundPaint Leaves(float x, float y, float reach, int count, params uint[] colors) => Add((c, random, p) =>
    {
        if (colors.Length == 0) colors = [0xd88a2c, 0xc8632a, 0xe0b040, 0xa8482c];
        for (int i = 0; i < count; i++)
        {
            // The power of .75 gathers leaves near the middle: half of them fall within about .59
            // of the reach, where an even spread would need .71.
            float a = random.NextSingle() * MathF.Tau, r = reach * MathF.Pow(random.NextSingle(), .75f), size = .07f + .05f * random.NextSingle();
            c.Save();
            c.Translate(x + MathF.Cos(a) * r, y + MathF.Sin(a) * r);
            c.RotateDegrees(random.Next(360));
            p.Color = Rgb(Dark, .3f);
            c.DrawOval(.02f, -.03f, size * 1.5f, size * .8f, p);
            p.Color = Rgb(colors[random.Next(colors.Length)]);
            c.DrawOval(0, 0, size * 1.5f, size * .75f, p);
            c.Restore();
        }
    });

    public GroundPaint Cracks(float x, float y, float reach, int count) => Add((c, random, p) =>
    {
        (p.Style, p.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
        for (int i = 0; i < count; i++)
        {
            // Reach limits only where a crack starts. Its eleven pieces of .12 to .37 units can
            // lead out of that square, thinning from .045 to .015.
            var at = new Vector2(x, y) + new Vector2(random.NextSingle() * 2 - 1, random.NextSingle() * 2 - 1) * reach;
            float way = random.NextSingle() * MathF.Tau;
            for (int j = 0; j < 11; j++)
            {
                way += random.NextSingle() * 1.6f - .8f;
                var next = at + new Vector2(MathF.Cos(way), MathF.Sin(way)) * (.12f + .25f * random.NextSingle());
                (p.Color, p.StrokeWidth) = (Rgb(Dark, .3f), .045f - .003f * j);
                c.DrawLine(at.X, at.Y, next.X, next.Y, p);
                at = next;
            }
        }
    });

    /// <summary>A mended piece of street.</summary>
    public GroundPaint Patch(float x, float y, float wide, float high) => Add((c, _, p) =>
    {
        p.Color = Rgb(Dark, .22f);
        c.DrawRoundRect(x - wide, y - high, wide * 2, high * 2, .08f, .08f, p);
        (p.Style, p.StrokeWidth, p.Color) = (SKPaintStyle.Stroke, .05f, Rgb(Dark, .4f));
        c.DrawRoundRect(x - wide, y - high, wide * 2, high * 2, .08f, .08f, p);
    });

    public GroundPaint Stain(float x, float y, float size, uint color = Dark, float alpha = .4f) => Add((c, random, p) => Soft(c, p, .07f, () =>
    {
        p.Color = Rgb(color, alpha);
        Blob(c, p, random, x, y, size, size * .7f, .4f);
        // Six splashes lie 1.1 to 1.8 sizes from the centre, mostly clear of the main blob.
        for (int i = 0; i < 6; i++) { float a = random.NextSingle() * MathF.Tau, r = size * (1.1f + .7f * random.NextSingle()); Blob(c, p, random, x + MathF.Cos(a) * r, y + MathF.Sin(a) * r * .8f, size * .14f, size * .1f); }
    }));

    /// <summary>Something bleeding was dragged from one place to another.</summary>
    public GroundPaint Drag(float x, float y, float toX, float toY) => Add((c, random, p) =>
    {
        p.Color = Rgb(0x5c1614, .55f);
        Blob(c, p, random, x, y, .5f, .4f, .45f);
        (p.Style, p.StrokeCap) = (SKPaintStyle.Stroke, SKStrokeCap.Round);
        // The side is a unit vector across the way, so the two ends must differ.
        Vector2 way = new(toX - x, toY - y), side = Vector2.Normalize(new(-way.Y, way.X));
        for (int i = 0; i < 7; i++)
        {
            // Each streak starts in the first fifth of the way and stops somewhere in its second
            // half, so the trail frays out.
            float off = (random.NextSingle() - .5f) * .55f, from = random.NextSingle() * .2f, to = .5f + .5f * random.NextSingle();
            (p.StrokeWidth, p.Color) = (.04f + .1f * random.NextSingle(), Rgb(0x5c1614, .28f + .2f * random.NextSingle()));
            c.DrawLine(x + way.X * from + side.X * off, y + way.Y * from + side.Y * off, x + way.X * to + side.X * off, y + way.Y * to + side.Y * off, p);
        }
    });

    /// <summary>Black tracks of a car that braked, bending by so much.</summary>
    public GroundPaint Skid(float x, float y, float toX, float toY, float bend) => Add((c, _, p) =>
    {
        (p.Style, p.StrokeWidth) = (SKPaintStyle.Stroke, .17f);
        Vector2 way = new(toX - x, toY - y), side = Vector2.Normalize(new(-way.Y, way.X));
        foreach (float off in (ReadOnlySpan<float>)[-.62f, .62f])
        {
            // A curve passes halfway between its chord and its control point, so a bend of 2 bows
            // the track by 1 unit. A positive bend goes to the left of the way, with y up.
            Vector2 from = new Vector2(x, y) + side * off, to = new Vector2(toX, toY) + side * off, middle = (from + to) / 2 + side * bend;
            using var builder = new SKPathBuilder();
            builder.MoveTo(from.X, from.Y);
            builder.QuadTo(middle.X, middle.Y, to.X, to.Y);
            using var path = builder.Detach();
            // The track is invisible where braking begins and darkest where the car stopped.
            p.Shader = SKShader.CreateLinearGradient(new(from.X, from.Y), new(to.X, to.Y), [Rgb(0x18181c, 0), Rgb(0x18181c, .55f)], SKShaderTileMode.Clamp);
            c.DrawPath(path, p);
        }
    });

    /// <summary>A worn painted line, whole or in dashes.</summary>
    public GroundPaint Line(float x, float y, float toX, float toY, float width = .14f, uint? color = null, float dash = 0, float gap = 0) => Add((c, _, p) =>
    {
        using var dashes = dash > 0 ? SKPathEffect.CreateDash([dash, gap], 0) : null;
        (p.Style, p.StrokeWidth, p.Color, p.PathEffect) = (SKPaintStyle.Stroke, width, Rgb(color ?? earth.Paint, .82f), dashes);
        c.DrawLine(x, y, toX, toY, p);
    });

    /// <summary>Stripes to cross a street that runs up the screen, or across it.</summary>
    public GroundPaint Zebra(float x, float y, float wide, bool across = false) => Add((c, random, p) =>
    {
        // Turns the canvas about the middle of the crossing, so the loop below serves both
        // directions.
        if (across) { c.Translate(x, y); c.RotateDegrees(90); c.Translate(-x, -y); }
        // A half width of 4 gives eight stripes, starting from -3.7 to 3.65.
        for (float at = -wide + .3f; at < wide - .3f; at += 1.05f)
        {
            p.Color = Rgb(earth.Paint, .72f + .16f * random.NextSingle());
            c.DrawRoundRect(x + at, y - 1.1f, .58f, 2.2f, .04f, .04f, p);
        }
    });

    /// <summary>A field of slanting stripes where nothing may stand.</summary>
    public GroundPaint Hatch(float x, float y, float wide, float high, uint? color = null) => Add((c, _, p) =>
    {
        (p.Style, p.Color, p.StrokeWidth) = (SKPaintStyle.Stroke, Rgb(color ?? earth.Yellow, .78f), .14f);
        var box = SKRect.Create(x - wide, y - high, wide * 2, high * 2);
        c.DrawRect(box, p);
        // Clips only after the frame is drawn, which would otherwise lose the outer half of its
        // line.
        c.ClipRect(box);
        p.StrokeWidth = .2f;
        // Each line moves sideways by as much as it rises, so the loop starts and ends a full high
        // beyond the sides to fill the corners.
        for (float at = -wide - high; at < wide + high; at += .8f) c.DrawLine(x + at - high, y - high, x + at + high, y + high, p);
    });

    /// <summary>A grating that takes the rain, up the screen or across.</summary>
    public GroundPaint Drain(float x, float y, float length, bool across = false) => Add((c, _, p) =>
    {
        c.Translate(x, y);
        if (across) c.RotateDegrees(90);
        p.Color = Rgb(0x7d8388); c.DrawRect(-.24f, -length, .48f, length * 2, p);
        p.Color = Rgb(Dark, .85f);
        // Length is half the grating. The loop stops .1 early, the size of a slot, so none sticks
        // out.
        for (float at = -length + .06f; at < length - .1f; at += .2f) c.DrawRect(-.17f, at, .34f, .1f, p);
    });

    public GroundPaint Manhole(float x, float y) => Add((c, _, p) =>
    {
        p.Color = Rgb(Dark, .55f); c.DrawCircle(x, y, .5f, p);
        p.Color = Rgb(0x6f737a); c.DrawCircle(x, y, .42f, p);
        p.Color = Rgb(0x4a4d54);
        // Leaves out the four corners of the 5 by 5 grid, where the sum is 8, so the 21 studs stay
        // on the round lid.
        for (int i = -2; i <= 2; i++) for (int j = -2; j <= 2; j++) if (i * i + j * j < 6) c.DrawRoundRect(x + i * .15f - .05f, y + j * .15f - .05f, .1f, .1f, .02f, .02f, p);
    });

    /// <summary>Tram rails up the screen.</summary>
    public GroundPaint Rails(float x, float from, float to) => Add((c, _, p) =>
    {
        p.Color = Brush.Shade(earth.Cobble, -.12f).WithAlpha(128);
        c.DrawRect(x - 1.15f, from, 2.3f, to - from, p);
        foreach (float side in (ReadOnlySpan<float>)[-.75f, .75f])
        {
            // The metal is drawn on a wider dark strip, which leaves a groove of .065 on each side
            // of it.
            p.Color = Rgb(Dark, .8f); c.DrawRect(x + side - .1f, from, .2f, to - from, p);
            p.Color = Rgb(0xb9bcc0); c.DrawRect(x + side - .035f, from, .07f, to - from, p);
        }
    });

    /// <summary>Drawn with chalk or a brush: SVG path data in units, y up.</summary>
    public GroundPaint Chalk(float x, float y, string data, uint color = 0xf6f2e6, float width = .12f, float size = 1) => Add((c, _, p) =>
    {
        using var path = SKPath.ParseSvgPathData(data);
        using var rough = SKPathEffect.CreateDiscrete(.12f, .025f);
        (p.Style, p.StrokeWidth, p.StrokeCap, p.StrokeJoin, p.PathEffect) = (SKPaintStyle.Stroke, width / size, SKStrokeCap.Round, SKStrokeJoin.Round, rough);
        c.Translate(x, y);
        c.Scale(size);
        // Two passes over each other cover about 72%, since .55 * .5 of the ground still shows.
        foreach (float alpha in (ReadOnlySpan<float>)[.45f, .5f]) { p.Color = Rgb(color, alpha); c.DrawPath(path, p); }
    });

    /// <summary>Warm light on the ground, as from a shop.</summary>
    public GroundPaint Glow(float x, float y, float wide, float high, uint color = 0xffb060, float how = .5f) => Add((c, _, p) =>
    {
        c.Translate(x, y);
        // Circle and gradient are drawn with a radius of 1, and the scale stretches both into the
        // same ellipse, so the light fades to nothing just at its edge.
        c.Scale(wide, high);
        p.BlendMode = SKBlendMode.Screen;
        p.Shader = SKShader.CreateRadialGradient(default, 1, [Rgb(color, how), Rgb(color, how * .35f), Rgb(color, 0)], [0, .5f, 1], SKShaderTileMode.Clamp);
        c.DrawCircle(0, 0, 1, p);
    });
}
