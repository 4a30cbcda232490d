/*
 * Keeps a list of stains in the order in which they were added. Add appends one with its end time,
 * and AddQuads drops the expired ones and passes the others to QuadBatch as flat quads. The list
 * is static, so Clear also runs when the host ends.
 */
namespace Vornic.Engine;

/// <summary>Stains on the ground. Each fades after some time. The oldest disappear when there are too many, and all of them when the scene changes.</summary>
public static class Decals
{
    const int MaxDecals = 240;

    record struct Decal(ParticleSprite Sprite, Vector3 Position, float Size, float Angle, uint Color, double EndTime);

    static readonly List<Decal> decals = [];

    public static void Add(ParticleSprite sprite, Vector3 position, float size, uint color, float seconds = 20)
    {
        if (Host.Headless)
            return;
        // The list is in order of adding, so index 0 is the oldest, even if another stain would
        // fade sooner.
        if (decals.Count == MaxDecals)
            decals.RemoveAt(0);
        decals.Add(new(sprite, position with { Z = -.012f }, size, GameRandom.Cosmetic.Range(0, MathF.Tau), color, Time.Total + seconds));
    }

    /// <summary>Moves all decals, for a scene whose ground moves.</summary>
    public static void MoveAll(Vector3 by)
    {
        for (int i = 0; i < decals.Count; i++)
            decals[i] = decals[i] with { Position = decals[i].Position + by };
    }

    static Decals() => Host.Ended += Clear;

    public static void Clear() => decals.Clear();

    internal static void AddQuads()
    {
        decals.RemoveAll(static s => s.EndTime < Time.Total);
        foreach (var s in decals)
        {
            var (sin, cos) = MathF.SinCos(s.Angle);
            Vector3 right = new Vector3(cos, sin, 0) * s.Size / 2,
                up = new Vector3(-sin, cos, 0) * s.Size / 2;
            // The stain keeps its alpha of .42 until 4 seconds are left and then fades evenly: 2
            // seconds before its end it is .21.
            float left = (float)(s.EndTime - Time.Total);
            QuadBatch.Add(
                ParticleAtlas.Texture,
                -100,
                s.Position - right - up,
                s.Position + right - up,
                s.Position + right + up,
                s.Position - right + up,
                ParticleAtlas.Uv(s.Sprite),
                QuadBatch.PackColor(s.Color, .42f * MathF.Min(1, left / 4))
            );
        }
    }
}
