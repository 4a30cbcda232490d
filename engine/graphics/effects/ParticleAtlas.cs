/*
 * Paints the particle sprites into one square texture of 4 by 4 cells. Reading Texture makes it on
 * first use, through MakeTexture, which calls Paint for each value of ParticleSprite. The number
 * of the enum value decides the cell, and Uv finds it again by the same arithmetic, so the two
 * must change together. When the host ends, the texture's id is forgotten, and the next read
 * paints a new one.
 */
using Raylib_cs;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>A texture with the sprites of particles, trails, beams and decals. They are white or light grey, and get their colour when they are drawn.</summary>
static unsafe class ParticleAtlas
{
    /// <summary>
    /// The texture is 512 pixels wide and high. Its 16 cells take the sprite numbers 0 to 15; a
    /// higher number would lie below its lower edge.
    /// </summary>
    const int CellSize = 128,
        Columns = 4;
    static uint texture;

    public static uint Texture => texture == 0 ? texture = MakeTexture() : texture;

    static ParticleAtlas() => Host.Ended += static () => texture = 0;

    /// <summary>A particle sprite's texture coordinates: left, top, right, bottom. Half a pixel is left out on each side, so that the next sprite doesn't show.</summary>
    public static Vector4 Uv(ParticleSprite sprite)
    {
        const float one = 1f / Columns,
            edge = .5f / (CellSize * Columns);
        int x = (int)sprite % Columns,
            y = (int)sprite / Columns;
        // Shard has the number 7, so it lies in column 3 of row 1: without the edge, x goes from
        // .75 to 1 and y from .25 to .5. The edge is .5 / 512.
        return new(x * one + edge, y * one + edge, (x + 1) * one - edge, (y + 1) * one - edge);
    }

    /// <summary>The texture coordinates of the middle of the line sprite. Stretched along each segment of a trail or beam, it leaves no gaps between them.</summary>
    public static Vector4 LineUv
    {
        get
        {
            // The line sprite is the same along x and varies along y. Left and right can therefore
            // both be the middle, .625, and the profile across the beam remains.
            var part = Uv(ParticleSprite.Line);
            float middle = (part.X + part.Z) / 2;
            return part with { X = middle, Z = middle };
        }
    }

    static uint MakeTexture()
    {
        using var map = new SKBitmap(new SKImageInfo(CellSize * Columns, CellSize * Columns, SKColorType.Rgba8888, SKAlphaType.Premul));
        // The canvas is disposed before the pixels are read, and the bitmap stays alive until the
        // texture has been loaded from them.
        using (var canvas = new SKCanvas(map))
        {
            canvas.Clear();
            foreach (var sprite in Enum.GetValues<ParticleSprite>())
            {
                // Save and Restore keep one sprite's transformation from adding to the next one's;
                // the star also rotates the canvas. Paint sees the cell's centre as 0 and its
                // borders as −1 and 1, which are 64 pixels away.
                canvas.Save();
                canvas.Translate((int)sprite % Columns * CellSize + CellSize / 2f, (int)sprite / Columns * CellSize + CellSize / 2f);
                canvas.ClipRect(new(-CellSize / 2f, -CellSize / 2f, CellSize / 2f, CellSize / 2f));
                canvas.Scale(CellSize / 2f);
                Paint(canvas, sprite);
                canvas.Restore();
            }
        }
        uint made = Rlgl.LoadTexture((void*)map.GetPixels(), map.Width, map.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        int steps;
        Rlgl.GenTextureMipmaps(made, map.Width, map.Height, PixelFormat.UncompressedR8G8B8A8, &steps);
        Rlgl.TextureParameters(made, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_MIP_LINEAR);
        Rlgl.TextureParameters(made, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        return made;
    }

    // Paints a particle sprite, in coordinates from −1 to 1.
    static void Paint(SKCanvas c, ParticleSprite sprite)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        void Glow(float radius, params (float At, byte Alpha)[] steps)
        {
            // Each step's place is a share of the radius: (.35, 170) with a radius of .98 gives
            // alpha 170 at .343 from the centre.
            paint.Shader = SKShader.CreateRadialGradient(
                default,
                radius,
                [.. steps.Select(s => new SKColor(255, 255, 255, s.Alpha))],
                [.. steps.Select(s => s.At)],
                SKShaderTileMode.Clamp
            );
            c.DrawCircle(0, 0, radius, paint);
            // All shapes of a sprite share the paint. With the shader left in it, the star's rays
            // would be filled with the glow's gradient.
            paint.Shader = null;
        }
        void Disc(float x, float y, float radius, byte alpha = 255, byte shade = 255)
        {
            paint.Color = new(shade, shade, shade, alpha);
            c.DrawCircle(x, y, radius, paint);
        }
        void Shape(params SKPoint[] points)
        {
            using var path = new SKPathBuilder();
            path.AddPoly(points, true);
            using var done = path.Detach();
            c.DrawPath(done, paint);
        }

        switch (sprite)
        {
            case ParticleSprite.Dot:
                Disc(0, 0, .92f);
                break;
            case ParticleSprite.SoftDot:
                Glow(.98f, (0, 255), (.35f, 170), (.7f, 40), (1, 0));
                break;
            case ParticleSprite.Spark:
                Glow(.98f, (0, 255), (.18f, 255), (.3f, 110), (1, 0));
                break;
            case ParticleSprite.Smoke:
                // Smoke is lit from above, like a drawn cloud.
                foreach (
                    var (x, y, r) in (ReadOnlySpan<(float, float, float)>)
                        [(0, .1f, .62f), (-.42f, .25f, .42f), (.44f, .2f, .44f), (-.2f, -.34f, .46f), (.28f, -.32f, .42f)]
                )
                    Disc(x, y, r, 255, 200);
                // These white discs cover the grey ones but sit a little higher, as y grows
                // downward. The middle grey disc reaches down to .72 and its white one to .48,
                // which leaves a grey shade below.
                foreach (
                    var (x, y, r) in (ReadOnlySpan<(float, float, float)>)
                        [(-.05f, -.02f, .5f), (-.42f, .14f, .3f), (.40f, .08f, .32f), (-.22f, -.42f, .34f), (.26f, -.42f, .30f)]
                )
                    Disc(x, y, r);
                break;
            case ParticleSprite.Ring:
                paint.Style = SKPaintStyle.Stroke;
                // The widest and faintest stroke comes first and the narrow opaque one last, so
                // the ring fades to both sides. It reaches out to .86 + .1 = .96, inside the cell.
                foreach (var (width, alpha) in (ReadOnlySpan<(float, byte)>)[(.2f, 60), (.12f, 130), (.06f, 255)])
                {
                    paint.StrokeWidth = width;
                    paint.Color = new(255, 255, 255, alpha);
                    c.DrawCircle(0, 0, .86f, paint);
                }
                break;
            case ParticleSprite.Star:
                Glow(.6f, (0, 180), (1, 0));
                paint.Color = SKColors.White;
                for (int i = 0; i < 4; i++)
                {
                    Shape(new(0, -.97f), new(.09f, 0), new(-.09f, 0));
                    c.RotateDegrees(90);
                }
                c.RotateDegrees(45);
                for (int i = 0; i < 4; i++)
                {
                    Shape(new(0, -.5f), new(.07f, 0), new(-.07f, 0));
                    c.RotateDegrees(90);
                }
                break;
            case ParticleSprite.Splatter:
                // The fixed seed gives the same splatter each time the texture is made. Drops get
                // smaller further out: at .3 their radius is .189, at .85 about .096, so they stay
                // within the cell.
                var random = new Random(4);
                Disc(0, 0, .5f);
                for (int i = 0; i < 14; i++)
                {
                    float a = random.NextSingle() * MathF.Tau,
                        r = .3f + random.NextSingle() * .55f;
                    Disc(MathF.Cos(a) * r, MathF.Sin(a) * r, .24f - r * .17f);
                }
                break;
            case ParticleSprite.Shard:
                Shape(new(-.7f, .6f), new(.1f, -.9f), new(.8f, .5f), new(.1f, .85f));
                break;
            case ParticleSprite.Flame:
                paint.Shader = SKShader.CreateLinearGradient(
                    new(0, .9f),
                    new(0, -.95f),
                    [SKColors.White, new(255, 255, 255, 230), new(255, 255, 255, 60)],
                    SKShaderTileMode.Clamp
                );
                using (var path = new SKPathBuilder())
                {
                    path.MoveTo(0, -.95f);
                    path.CubicTo(.25f, -.4f, .7f, -.1f, .6f, .4f);
                    path.CubicTo(.5f, .95f, -.5f, .95f, -.6f, .4f);
                    path.CubicTo(-.68f, 0, -.3f, -.2f, 0, -.95f);
                    using var flame = path.Detach();
                    c.DrawPath(flame, paint);
                }
                paint.Shader = null;
                break;
            case ParticleSprite.Square:
                c.DrawRoundRect(-.8f, -.8f, 1.6f, 1.6f, .12f, .12f, paint);
                break;
            case ParticleSprite.Line:
                // Opaque for y from −.16 to .16, and transparent at the upper and lower edge. It
                // must not vary along x, as LineUv takes a single column of it.
                paint.Shader = SKShader.CreateLinearGradient(
                    new(0, -1),
                    new(0, 1),
                    [new(255, 255, 255, 0), new(255, 255, 255, 90), SKColors.White, SKColors.White, new(255, 255, 255, 90), new(255, 255, 255, 0)],
                    [0, .3f, .42f, .58f, .7f, 1],
                    SKShaderTileMode.Clamp
                );
                c.DrawRect(-1, -1, 2, 2, paint);
                paint.Shader = null;
                break;
        }
    }
}
