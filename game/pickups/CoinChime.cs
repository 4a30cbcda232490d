namespace Vornic;

/// <summary>Coins that are caught one after the other ring higher and higher.</summary>
static class CoinChime
{
    const double BreakSeconds = .5;

    // Five tones an octave, in half tones: they go with any music.
    static readonly int[] scale = [0, 2, 4, 7, 9, 12, 14, 16, 19, 21, 24];
    const int Octave = 5;
    static int step;
    static double last;

    public static void Ring()
    {
        if (Time.Total - last is > BreakSeconds or < 0)
            step = 0;
        last = Time.Total;
        if (AudioManager.Instance.PlayPitched(AudioConfig.Coin, MathF.Pow(2, scale[step] / 12f), .5f))
            step = step + 1 < scale.Length ? step + 1 : scale.Length - Octave; // in a long row the highest tone would soon grate
    }
}
