namespace Vornic;

/// <summary>Coins that are caught one after the other ring higher and higher, in the key of the music.</summary>
static class CoinChime
{
    const double BreakSeconds = .5;

    // Half tones from the C that a coin is made for. Higher than the last it would be shrill.
    const int Lowest = -6,
        Highest = 13,
        Round = 5;

    // Five tones an octave go with any chord of their key.
    static readonly int[] scale = [0, 2, 4, 7, 9];
    static int step;
    static double last;

    static CoinChime() => Host.Ended += static () => (step, last) = (0, 0);

    public static void Ring()
    {
        if (Time.Total - last is > BreakSeconds or < 0)
            step = 0;
        last = Time.Total;
        int[] tones = Tones(AudioManager.Instance.GetMusicSource().Clip?.Song?.Scale ?? 0);
        if (AudioManager.Instance.PlayPitched(AudioConfig.Coin, MathF.Pow(2, tones[step = Math.Min(step, tones.Length - 1)] / 12f), .5f))
            step = step + 1 < tones.Length ? step + 1 : tones.Length - Round; // in a long row the highest tone would soon grate
    }

    internal static int[] Tones(int key) => [.. Enumerable.Range(Lowest, Highest - Lowest).Where(tone => scale.Contains((tone - key + 24) % 12))];
}
