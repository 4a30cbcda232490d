namespace Vornic;

/// <summary>The sound of raising levels. If several are raised in a row, it climbs through a chord.</summary>
static class RaiseChime
{
    // The chord of the sound "upgrade", in semitones above its root.
    static readonly int[] chord = [0, 4, 7, 12, 16, 19];
    public static readonly int Steps = chord.Length;

    /// <summary>Plays the tone for a level in a row. Above the last tone, it cycles through the highest three.</summary>
    public static void Ring(int step) =>
        AudioManager.Instance.PlayPitched(AudioConfig.Raise, MathF.Pow(2, chord[step < Steps ? step : Steps - 3 + step % 3] / 12f));
}
