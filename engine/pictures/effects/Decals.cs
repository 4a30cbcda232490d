/*
 * Keeps a list of stains in the order they were put down and draws them as flat squares that fade
 * out. The public Put adds one, and the Put without arguments drops those whose time is over and
 * hands the rest to QuadBatch.
 */
namespace Vornic.Engine;

/// <summary>Stains on the ground. The oldest go when there are too many, and all with their scene.</summary>
public static class Decals
{
    const int Most = 240;

    record struct Stain(Grain Grain, Vector3 Place, float Size, float Turn, uint Color, double Until);

    static readonly List<Stain> stains = [];

    public static void Put(Grain grain, Vector3 place, float size, uint color, float seconds = 20)
    {
        if (Host.Simulated)
            return;
        // New stains go to the end, so the first is the oldest.
        if (stains.Count == Most)
            stains.RemoveAt(0);
        // Z grows downward, so every stain lies just above the ground whatever height was given.
        // The random turn keeps equal stamps from looking alike.
        stains.Add(new(grain, place with { Z = -.012f }, size, Chance.Looks.Range(0, MathF.Tau), color, Time.Total + seconds));
    }

    /// <summary>The ground has moved, and takes them along.</summary>
    public static void Shift(Vector3 by)
    {
        for (int i = 0; i < stains.Count; i++)
            stains[i] = stains[i] with { Place = stains[i].Place + by };
    }

    public static void Clear() => stains.Clear();

    internal static void Put()
    {
        stains.RemoveAll(static s => s.Until < Time.Total);
        foreach (var s in stains)
        {
            var (sin, cos) = MathF.SinCos(s.Turn);
            Vector3 right = new Vector3(cos, sin, 0) * s.Size / 2,
                up = new Vector3(-sin, cos, 0) * s.Size / 2;
            // Fades over the last four seconds: with one left, the opacity is .42 / 4 = .105.
            float left = (float)(s.Until - Time.Total);
            QuadBatch.Add(
                Stamps.Texture,
                -100,
                s.Place - right - up,
                s.Place + right - up,
                s.Place + right + up,
                s.Place - right + up,
                Stamps.Part(s.Grain),
                QuadBatch.Color(s.Color, .42f * MathF.Min(1, left / 4))
            );
        }
    }
}
