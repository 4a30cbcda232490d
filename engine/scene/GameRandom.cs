namespace Vornic.Engine;

/// <summary>A random number generator with a seed. <see cref="Range(int, int)"/> never returns its upper bound, unless both bounds are equal. <see cref="Range(float, float)"/> can.</summary>
public sealed class RandomStream(int seed)
{
    readonly Random random = new(seed);

    public int Range(int low, int high) => high <= low ? low : random.Next(low, high);

    public float Range(float low, float high) => low + (high - low) * (float)(random.Next(0, 16777217) / 16777216.0);

    /// <summary>A random number from 0 to 1.</summary>
    public float Fraction => Range(0f, 1f);

    /// <summary>Returns true with this probability, which is from 0 to 1.</summary>
    public bool Chance(float probability) => random.NextDouble() < probability;

    /// <summary>A random point in a circle of radius 1 around the origin.</summary>
    public Vector2 PointInCircle()
    {
        float a = Range(0f, MathF.Tau),
            r = MathF.Sqrt(Fraction);
        return new(MathF.Cos(a) * r, MathF.Sin(a) * r);
    }
}

/// <summary>Random numbers for the game's rules: the same seed gives the same game. Effects and sounds must use <see cref="Cosmetic"/> instead, because every number drawn here changes all that follow.</summary>
[OutlivesHost]
public static class GameRandom
{
    static RandomStream rules = new(1);

    /// <summary>Random numbers for effects and sounds, which don't influence the rules.</summary>
    public static RandomStream Cosmetic { get; private set; } = new(2);

    public static int Range(int low, int high) => rules.Range(low, high);

    public static float Range(float low, float high) => rules.Range(low, high);

    /// <summary>A random number from 0 to 1.</summary>
    public static float Fraction => rules.Fraction;

    /// <summary>Returns true with this probability, which is from 0 to 1.</summary>
    public static bool Chance(float probability) => rules.Chance(probability);

    /// <summary>A random point in a circle of radius 1 around the origin.</summary>
    public static Vector2 PointInCircle() => rules.PointInCircle();

    internal static void Reset(int seed)
    {
        rules = new(seed);
        Cosmetic = new(seed ^ 0x5eed);
    }
}
