using Raylib_cs;

namespace Vornic.Engine;

/// <summary>How the figures of a picture stand: for each a row of bones on one texture. The first row is a figure at rest.</summary>
static unsafe class Poses
{
    const int Width = 144, Least = 64;

    static Vector4[] rows = [];
    static int count, height;
    static uint texture;

    /// <summary>The figure's row.</summary>
    public static int Add(Animator figure)
    {
        if (count == 0) Rest();
        if ((count + 1) * Width > rows.Length) Array.Resize(ref rows, rows.Length * 2);
        figure.Write(rows.AsSpan(count * Width, Width));
        return count++;
    }

    static void Rest()
    {
        if (rows.Length == 0) rows = new Vector4[Width * Least];
        for (int i = 0; i < Width; i++) rows[i] = new(i % 3 == 0 ? 1 : 0, i % 3 == 1 ? 1 : 0, i % 3 == 2 ? 1 : 0, 0);
        count = 1;
    }

    /// <summary>The texture with the rows added since the last time.</summary>
    public static uint OnCard()
    {
        if (count == 0) Rest();
        fixed (Vector4* p = rows)
            if (height < count)
            {
                if (texture != 0) Rlgl.UnloadTexture(texture);
                height = rows.Length / Width;
                texture = Rlgl.LoadTexture(p, Width, height, PixelFormat.UncompressedR32G32B32A32, 1);
            }
            else Rlgl.UpdateTexture(texture, 0, 0, Width, count, PixelFormat.UncompressedR32G32B32A32, p);
        count = 0;
        return texture;
    }

    public static void Forget() => (texture, height, count) = (0, 0, 0);
}
