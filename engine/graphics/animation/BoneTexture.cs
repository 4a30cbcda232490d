using Raylib_cs;

namespace Vornic.Engine;

/// <summary>A texture with the bone matrices of all animated models in view, one row for each model. They include the model's transform.</summary>
static unsafe class BoneTexture
{
    // Room for 48 bones, with three columns of their matrix each.
    const int Width = 144,
        MinHeight = 64;

    static Vector4[] texels = new Vector4[Width * MinHeight];
    static int modelCount,
        textureHeight;
    static uint texture;

    /// <summary>Adds the bone matrices of a model in its current pose, and returns its row. Without an animator the model has its rest pose.</summary>
    public static int AddModel(Animator? animator, in Matrix4x4 transform)
    {
        if ((modelCount + 1) * Width > texels.Length)
            Array.Resize(ref texels, texels.Length * 2);
        var row = texels.AsSpan(modelCount * Width, Width);
        if (animator != null)
            animator.WriteBoneMatrices(row);
        else
            for (int i = 0; i < Width; i++)
                row[i] = new(i % 3 == 0 ? 1 : 0, i % 3 == 1 ? 1 : 0, i % 3 == 2 ? 1 : 0, 0);
        for (int i = 0; i < Width; i += 3)
        {
            var (x, y, z) = (row[i], row[i + 1], row[i + 2]);
            row[i] = x * transform.M11 + y * transform.M21 + z * transform.M31 + new Vector4(0, 0, 0, transform.M41);
            row[i + 1] = x * transform.M12 + y * transform.M22 + z * transform.M32 + new Vector4(0, 0, 0, transform.M42);
            row[i + 2] = x * transform.M13 + y * transform.M23 + z * transform.M33 + new Vector4(0, 0, 0, transform.M43);
        }
        return modelCount++;
    }

    /// <summary>Uploads the bone matrices that were added since the last call, and returns their texture.</summary>
    public static uint Upload()
    {
        if (modelCount == 0)
            return texture;
        fixed (Vector4* p = texels)
            if (textureHeight < modelCount)
            {
                if (texture != 0)
                    Rlgl.UnloadTexture(texture);
                textureHeight = texels.Length / Width;
                texture = Rlgl.LoadTexture(p, Width, textureHeight, PixelFormat.UncompressedR32G32B32A32, 1);
            }
            else
                Rlgl.UpdateTexture(texture, 0, 0, Width, modelCount, PixelFormat.UncompressedR32G32B32A32, p);
        modelCount = 0;
        return texture;
    }

    static BoneTexture() => Host.Ended += static () => (texture, textureHeight, modelCount) = (0, 0, 0);
}
