namespace Vornic;

/// <summary>Levels that follow each other fast climb a chord, so that what still rings goes with what comes next.</summary>
static class RaiseChime
{
    // The chord of "upgrade", in half tones from its root.
    static readonly int[] chord = [0, 4, 7, 12, 16, 19];
    public static readonly int Steps = chord.Length;

    /// <summary>From the top it goes on among the last three: one tone ten times a second would grate.</summary>
    public static void Ring(int step) => AudioManager.Instance.PlayPitched("raise", MathF.Pow(2, chord[step < Steps ? step : Steps - 3 + step % 3] / 12f));
}
