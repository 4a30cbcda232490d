namespace Vornic.Engine;

/// <summary>A random number generator with a seed. Ranges of integers exclude the upper bound, those of floats include it.</summary>
public sealed class RandomStream(int seed)
{
    readonly Random random = new(seed);

    public int Range(int low, int high) => high <= low ? low : random.Next(low, high);

    public float Range(float low, float high) => low + (high - low) * (float)(random.Next(0, 16777217) / 16777216.0);

    public float Value => Range(0f, 1f);

    public bool Chance(float chance) => random.NextDouble() < chance;

    public Vector2 PointInCircle()
    {
        float a = Range(0f, MathF.Tau),
            r = MathF.Sqrt(Value);
        return new(MathF.Cos(a) * r, MathF.Sin(a) * r);
    }
}

/// <summary>The random numbers for the game's rules: the same seed gives the same game. Effects and sounds must use <see cref="Cosmetic"/> instead, since every number taken here changes the game.</summary>
[OutlivesHost]
public static class GameRandom
{
    static RandomStream rules = new(1);
    public static RandomStream Cosmetic { get; private set; } = new(2);

    public static int Range(int low, int high) => rules.Range(low, high);

    public static float Range(float low, float high) => rules.Range(low, high);

    public static float Value => rules.Value;

    public static bool Chance(float chance) => rules.Chance(chance);

    public static Vector2 PointInCircle() => rules.PointInCircle();

    internal static void Reset(int seed)
    {
        rules = new(seed);
        Cosmetic = new(seed ^ 0x5eed);
    }
}
