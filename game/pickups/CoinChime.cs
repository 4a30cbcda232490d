namespace Vornic;

/// <summary>Coins that are caught one after the other ring higher and higher.</summary>
static class CoinChime
{
    const double BreakSeconds = .5;

    // A major scale over two octaves, in half tones.
    static readonly int[] scale = [0, 2, 4, 5, 7, 9, 11, 12, 14, 16, 17, 19, 21, 23, 24];
    static int step;
    static double last;

    public static void Ring()
    {
        if (Time.Total - last is > BreakSeconds or < 0)
            step = 0;
        last = Time.Total;
        if (AudioManager.Instance.PlayPitched(AudioConfig.Coin, MathF.Pow(2, scale[step] / 12f), .5f))
            step = Math.Min(step + 1, scale.Length - 1);
    }
}
