namespace Vornic.Engine;

/// <summary>A source of chance. Whole numbers leave out the upper bound, decimal ones include it.</summary>
public sealed class Dice(int seed)
{
    readonly Random random = new(seed);

    public int Range(int low, int high) => high <= low ? low : random.Next(low, high);

    public float Range(float low, float high) => low + (high - low) * (float)(random.Next(0, 16777217) / 16777216.0);

    public float Value => Range(0f, 1f);

    public bool Hit(float chance) => random.NextDouble() < chance;

    public Vector2 InCircle()
    {
        float a = Range(0f, MathF.Tau),
            r = MathF.Sqrt(Value);
        return new(MathF.Cos(a) * r, MathF.Sin(a) * r);
    }
}

/// <summary>The rules' chance. The same seed gives the same game; what is only seen or heard draws from <see cref="Looks"/>.</summary>
public static class Chance
{
    static Dice rules = new(1);
    public static Dice Looks { get; private set; } = new(2);

    public static int Range(int low, int high) => rules.Range(low, high);

    public static float Range(float low, float high) => rules.Range(low, high);

    public static float Value => rules.Value;

    public static bool Hit(float chance) => rules.Hit(chance);

    public static Vector2 InCircle() => rules.InCircle();

    internal static void Reset(int seed)
    {
        rules = new(seed);
        Looks = new(seed ^ 0x5eed);
    }
}
