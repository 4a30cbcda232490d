namespace Vornic;

/// <summary>The sound of coins. If several are collected in a row, it rises in pitch, in the key of the music.</summary>
static class CoinChime
{
    const double BreakSeconds = .5;

    // The range in semitones relative to the sound's own C. Above the highest one it would be shrill.
    const int Lowest = -6,
        Highest = 13,
        RepeatedTones = 5;

    // The pentatonic scale, which fits all chords of its key.
    static readonly int[] scale = [0, 2, 4, 7, 9];
    static int step;
    static double last;

    static CoinChime() => Host.Ended += static () => (step, last) = (0, 0);

    public static void Ring()
    {
        if (Time.Total - last is > BreakSeconds or < 0)
            step = 0;
        last = Time.Total;
        int[] tones = Tones(AudioManager.Instance.GetMusicSource().Clip?.Song?.MajorTonic ?? 0);
        if (AudioManager.Instance.PlayPitched(AudioConfig.Coin, MathF.Pow(2, tones[step = Math.Min(step, tones.Length - 1)] / 12f), .5f))
            step = step + 1 < tones.Length ? step + 1 : tones.Length - RepeatedTones; // at the top, start the last few tones again
    }

    internal static int[] Tones(int key) => [.. Enumerable.Range(Lowest, Highest - Lowest).Where(tone => scale.Contains((tone - key + 24) % 12))];
}
