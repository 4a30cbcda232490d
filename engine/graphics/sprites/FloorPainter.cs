using SkiaSharp;

namespace Vornic.Engine;

/// <summary>Paints a floor. Coordinates are in units from its centre, with y up. Random details are the same each time the floor is painted.</summary>
public sealed class FloorPainter
{
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly Random random = new(3);

    internal FloorPainter(SKCanvas canvas, Vector2 size)
    {
        Canvas = canvas;
        Size = size;
    }

    /// <summary>The canvas, scaled to units, for everything that the painter has no method for.</summary>
    public SKCanvas Canvas { get; }
    public Vector2 Size { get; }
    public Vector2 LowerLeft => -Size / 2;
    public Vector2 UpperRight => Size / 2;

    static SKColor Color(uint rgb, float alpha = 1) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)(255 * alpha));

    float RandomBetween(float low, float high) => low + random.NextSingle() * (high - low);

    public FloorPainter Fill(uint rgb)
    {
        Canvas.Clear(Color(rgb));
        return this;
    }

    /// <summary>Paints a rectangle, given by its lower left corner.</summary>
    public FloorPainter Rect(float x, float y, float width, float height, uint rgb, float alpha = 1, float round = 0)
    {
        paint.Color = Color(rgb, alpha);
        Canvas.DrawRoundRect(x, y, width, height, round, round, paint);
        return this;
    }

    public FloorPainter Dot(float x, float y, float radius, uint rgb, float alpha = 1)
    {
        paint.Color = Color(rgb, alpha);
        Canvas.DrawCircle(x, y, radius, paint);
        return this;
    }

    public FloorPainter Line(Vector2 a, Vector2 b, float width, uint rgb, float alpha = 1)
    {
        (paint.Color, paint.StrokeWidth, paint.StrokeCap) = (Color(rgb, alpha), width, SKStrokeCap.Round);
        Canvas.DrawLine(a.X, a.Y, b.X, b.Y, paint);
        return this;
    }

    /// <summary>Paints faint round patches at random places of a rectangle, so that it doesn't look flat. Their radius is between <paramref name="minRadius"/> and <paramref name="maxRadius"/>.</summary>
    public FloorPainter Mottle(
        float x,
        float y,
        float width,
        float height,
        uint rgb,
        int count,
        float minRadius = .1f,
        float maxRadius = 1.2f,
        float alpha = .12f
    )
    {
        Canvas.Save();
        Canvas.ClipRect(new(x, y, x + width, y + height));
        for (int i = 0; i < count; i++)
            Dot(x + RandomBetween(0, width), y + RandomBetween(0, height), RandomBetween(minRadius, maxRadius), rgb, RandomBetween(alpha * .3f, alpha));
        Canvas.Restore();
        return this;
    }

    /// <summary>Paints paving stones. Each is lighter or darker than the given colour by up to <paramref name="maxChannelDifference"/>, out of 255.</summary>
    public FloorPainter Tiles(float x, float y, float width, float height, float stoneSize, uint rgb, uint jointRgb, int maxChannelDifference = 9)
    {
        Rect(x, y, width, height, jointRgb);
        Canvas.Save();
        Canvas.ClipRect(new(x, y, x + width, y + height));
        for (float b = y; b < y + height; b += stoneSize)
        for (float a = x; a < x + width; a += stoneSize)
        {
            int g = random.Next(-maxChannelDifference, maxChannelDifference + 1);
            uint Channel(int shift) => (uint)Math.Clamp((int)(rgb >> shift & 255) + g, 0, 255) << shift;
            Rect(
                a + stoneSize * .025f,
                b + stoneSize * .025f,
                stoneSize * .95f,
                stoneSize * .95f,
                Channel(16) | Channel(8) | Channel(0),
                round: stoneSize * .04f
            );
        }
        Canvas.Restore();
        return this;
    }

    /// <summary>Paints a dashed line.</summary>
    public FloorPainter Dashes(Vector2 a, Vector2 b, float width, float dash, float gap, uint rgb, float alpha = .85f)
    {
        var direction = b - a;
        float length = direction.Length();
        direction /= length;
        (paint.Color, paint.StrokeWidth, paint.StrokeCap) = (Color(rgb, alpha), width, SKStrokeCap.Butt);
        for (float at = 0; at < length; at += dash + gap)
        {
            var (from, to) = (a + direction * at, a + direction * MathF.Min(length, at + dash));
            Canvas.DrawLine(from.X, from.Y, to.X, to.Y, paint);
        }
        return this;
    }

    /// <summary>Paints random splatters in a rectangle, as of blood or oil.</summary>
    public FloorPainter Stains(float x, float y, float width, float height, uint rgb, int count, float size = .45f, float alpha = .55f)
    {
        for (int i = 0; i < count; i++)
        {
            float a = x + RandomBetween(0, width),
                b = y + RandomBetween(0, height);
            for (int j = 0; j < 9; j++)
                Dot(a + RandomBetween(-size, size), b + RandomBetween(-size, size), RandomBetween(0, size * .5f), rgb, alpha);
        }
        return this;
    }

    /// <summary>Paints thin irregular lines, like cracks in old asphalt.</summary>
    public FloorPainter Cracks(float x, float y, float width, float height, uint rgb, int count, float alpha = .4f)
    {
        for (int i = 0; i < count; i++)
        {
            var at = new Vector2(x + RandomBetween(0, width), y + RandomBetween(0, height));
            float angle = RandomBetween(0, MathF.Tau);
            for (int j = 0; j < 7; j++)
            {
                angle += RandomBetween(-.7f, .7f);
                var next = at + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * RandomBetween(.1f, .4f);
                Line(at, next, .035f - j * .004f, rgb, alpha);
                at = next;
            }
        }
        return this;
    }
}
