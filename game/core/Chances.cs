namespace Vornic;

/// <summary>Random draws by the tables' chances, which are 10,000ths.</summary>
static class Chances
{
    /// <summary>A chance of 100 %. Draws include this value.</summary>
    public const int Full = 10000;

    /// <summary>Draws an index: the first at which the sum of the chances exceeds a random number, or -1.</summary>
    public static int Draw(ReadOnlySpan<int> chances, float factor = 1)
    {
        int drawn = GameRandom.Range(0, Full + 1),
            sum = 0;
        for (int i = 0; i < chances.Length; i++)
            if ((sum += (int)(chances[i] * factor)) > drawn)
                return i;
        return -1;
    }

    /// <summary>Draws from pairs of a value and its chance. Returns the value, or -1.</summary>
    public static int DrawValue(int[] pairs) => Draw([.. pairs.Where((_, i) => i % 2 == 1)]) is >= 0 and var won ? pairs[2 * won] : -1;
}
