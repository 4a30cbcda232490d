/*
 * Paints a map's ground onto a floor canvas from a plan of letters, an Earth and the marks
 * collected beforehand. Paint keeps a fixed order: the surfaces, the soft picture of dirt and
 * shade, the coping along the water, the planks, then the marks, and last it clears the water
 * cells to transparent. Outline turns the cells with the wanted letters into one path for the
 * surfaces, shades and water. Painting leaves the lists and Frame as they were, so it can be
 * repeated with another middle and give matching pieces.
 */
using SkiaSharp;
using static Vornic.Engine.Brush;

namespace Vornic.Content;

/// <summary>
/// Paints the ground of a map: first the surfaces of the plan, then the marks in the order in which they were added. All positions are in units of
/// the map.
/// </summary>
sealed partial class GroundPaint(Plan plan, Earth earth, int seed)
{
    const int SoftPixelsPerUnit = 10;
    public const uint Dark = 0x23232c;

    static readonly Surface planks = new('w', Materials.Planks, 0x544a44, Verge.Border);

    readonly List<(SKMatrix Frame, Action<SKCanvas, Random> Draw)> marks = [],
        shades = [];
    static readonly GroundTextureCache softOnes = new(most: 3);

    /// <summary>The transformation for all marks that are added.</summary>
    public SKMatrix Frame = SKMatrix.Identity;

    public void Paint(FloorPainter floor, Vector2 middle)
    {
        var canvas = floor.Canvas;
        // From here on drawing is in map coordinates, with the point middle at the former origin
        // of the canvas.
        canvas.Translate(-middle.X, -middle.Y);
        canvas.Clear(SKColors.Transparent);
        canvas.ClipRect(SKRect.Create(-plan.Size.X / 2, -plan.Size.Y / 2, plan.Size.X, plan.Size.Y));
        PaintEarth(canvas);
        for (int i = 0; i < marks.Count; i++)
        {
            canvas.Save();
            canvas.Concat(marks[i].Frame);
            // The seed depends on the map and the index alone, so a mark looks the same whichever
            // piece of the floor is painted. A mark inserted earlier shifts the later ones to
            // other seeds.
            marks[i].Draw(canvas, new(seed + i * 7919));
            canvas.Restore();
        }
        // Cut out last, so that marks and the inner half of the coping don't remain over the
        // water.
        using var water = Outline(c => c == '~', out _);
        using var hole = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
        canvas.DrawPath(water, hole);
    }

    // ---- surfaces ----

    void PaintEarth(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true };
        var all = SKRect.Create(-plan.Size.X / 2 - 30, -plan.Size.Y / 2 - 30, plan.Size.X + 60, plan.Size.Y + 60);
        // The first surface needs no outline, as it covers everything whatever its letter.
        // Surfaces must therefore not be empty.
        paint.Shader = earth.Surfaces[0].Material(earth.Surfaces[0].Color);
        canvas.DrawRect(all, paint);
        foreach (var surface in earth.Surfaces.Skip(1))
            Lay(canvas, surface, earth.Kerb);

        canvas.DrawImage(
            softOnes.Get(this, Soft),
            SKRect.Create(-plan.Size.X / 2, -plan.Size.Y / 2, plan.Size.X, plan.Size.Y),
            new SKSamplingOptions(SKFilterMode.Linear)
        );

        using var shore = Outline(c => c == '~', out bool wet);
        if (wet)
        {
            // Joints .07 long every 2 units. The phase shifts the pattern so that the first is
            // centred 1 unit along the path, from .965 to 1.035.
            using var joints = SKPathEffect.CreateDash([.07f, 1.93f], -.965f);
            using var coping = new SKPaint
            {
                IsAntialias = true,
                Style = SKPaintStyle.Stroke,
                StrokeWidth = 1.3f,
                Color = Rgb(Dark, .5f),
            };
            canvas.DrawPath(shore, coping);
            (coping.StrokeWidth, coping.Color) = (1.16f, Rgb(earth.Kerb));
            canvas.DrawPath(shore, coping);
            (coping.Color, coping.PathEffect) = (Rgb(Dark, .5f), joints);
            canvas.DrawPath(shore, coping);
        }
        // Laid after the coping, so that planks cover it where they meet the shore.
        Lay(canvas, planks, 0x5f4a38);
    }

    void Lay(SKCanvas canvas, Surface surface, uint kerb)
    {
        using var path = Outline(c => c == surface.Letter, out bool any);
        if (!any)
            return;
        using var fill = new SKPaint { IsAntialias = true, Shader = surface.Material(surface.Color) };
        using var edge = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke };
        using var round = SKPathEffect.CreateCorner(1.6f);
        if (surface.Verge == Verge.Kerb)
        {
            // The strokes are centred on the outline and the fill then covers their inner half: .3
            // of kerb is left outside, with a dark rim of .07.
            fill.PathEffect = edge.PathEffect = round;
            Stroke(Rgb(Dark, .35f), .74f);
            Stroke(Rgb(kerb), .6f);
        }
        if (surface.Verge == Verge.Ragged)
        {
            // A thin, wide layer below a thicker, narrow one.
            using var wide = SKPathEffect.CreateDiscrete(.7f, .5f);
            // Compose applies its second effect first: corners are rounded, then the edge is
            // broken up. Only the alpha of the fill colour counts, because the shader supplies the
            // rest.
            using var narrow = SKPathEffect.CreateDiscrete(.25f, .14f);
            (fill.PathEffect, fill.Color) = (SKPathEffect.CreateCompose(narrow, SKPathEffect.CreateCompose(wide, round)), Rgb(0, .5f));
            canvas.DrawPath(path, fill);
            (fill.PathEffect, fill.Color) = (SKPathEffect.CreateCompose(narrow, round), Rgb(0));
        }
        canvas.DrawPath(path, fill);
        // Drawn after the fill, so unlike a kerb the border also covers .19 inside the outline.
        if (surface.Verge == Verge.Border)
            Stroke(Rgb(kerb), .38f);

        void Stroke(SKColor color, float width)
        {
            (edge.Color, edge.StrokeWidth) = (color, width);
            canvas.DrawPath(path, edge);
        }
    }

    /// <summary>
    /// Everything without sharp edges, painted at a low resolution: large irregular patches, dirt in the gutter, and shade beside buildings.
    /// </summary>
    SKImage Soft()
    {
        using var map = new SKBitmap(
            new SKImageInfo((int)plan.Size.X * SoftPixelsPerUnit, (int)plan.Size.Y * SoftPixelsPerUnit, SKColorType.Rgba8888, SKAlphaType.Premul)
        );
        using var canvas = new SKCanvas(map);
        using var paint = new SKPaint { IsAntialias = true };
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(SoftPixelsPerUnit);
        canvas.Translate(plan.Size.X / 2, plan.Size.Y / 2);
        var random = new Random(seed);
        // One patch for every 7 square units, two dark ones for each light one. The fixed seed
        // repeats them exactly.
        for (int i = 0; i < plan.Size.X * plan.Size.Y / 7; i++)
        {
            float x = (random.NextSingle() - .5f) * plan.Size.X,
                y = (random.NextSingle() - .5f) * plan.Size.Y,
                wide = .5f + random.NextSingle() * 2,
                high = .5f + random.NextSingle() * 1.5f,
                strong = random.NextSingle();
            Blur(
                paint,
                .7f,
                () =>
                {
                    paint.Color = i % 3 == 0 ? Rgb(0xfff0d8, .05f * strong) : Rgb(Dark, .17f * strong);
                    canvas.DrawOval(x, y, wide, high, paint);
                }
            );
        }
        paint.Style = SKPaintStyle.Stroke;
        // One outline for all kerbed surfaces together, so no dirt gathers where two of them meet.
        using (var street = Outline(c => earth.Surfaces.Any(s => s.Letter == c && s.Verge == Verge.Kerb), out _))
            Blur(
                paint,
                .25f,
                () =>
                {
                    (paint.Color, paint.StrokeWidth) = (Rgb(Dark, .4f), .5f);
                    canvas.DrawPath(street, paint);
                }
            );
        using (var houses = Outline(c => c == '#', out _))
            Blur(
                paint,
                .55f,
                () =>
                {
                    (paint.Color, paint.StrokeWidth) = (Rgb(0x1c1a26, .55f), 1.5f);
                    canvas.DrawPath(houses, paint);
                }
            );
        foreach (var (frame, draw) in shades)
        {
            canvas.Save();
            canvas.Concat(frame);
            draw(canvas, random);
            canvas.Restore();
        }
        return SKImage.FromBitmap(map);
    }

    SKPath Outline(Func<char, bool> wanted, out bool any)
    {
        using var region = new SKRegion();
        any = false;
        // The operator |= evaluates its right side each time, so every rectangle is joined; a
        // short-circuiting || would skip those after the first. The union removes the borders
        // between neighbouring rectangles.
        foreach (var (x, y, width, height) in plan.Rectangles(wanted))
            any |= region.Op(new SKRectI(x, y, x + width, y + height), SKRegionOperation.Union);
        if (!any)
            return new();
        var path = region.GetBoundaryPath();
        // Scales first, then moves: corner (0, 0) of the plan lands at -Size / 2, which puts the
        // centre of the map at (0, 0).
        path.Transform(SKMatrix.CreateScale(Plan.Cell, Plan.Cell).PostConcat(SKMatrix.CreateTranslation(-plan.Size.X / 2, -plan.Size.Y / 2)));
        return path;
    }
}
