/*
 * Collects sound through SoundRecorder.Current from the moment Into creates a recording until
 * Dispose, which writes the files. Current is shared by the whole program, so a second recording
 * would take the place of the first.
 */
namespace Vornic.Tools;

/// <summary>Records what a player would hear: everything as mix.wav, and each sound's part as a file of its own.</summary>
sealed class Recording : IDisposable
{
    readonly string folder;
    readonly SoundRecorder tape = new();

    Recording(string folder)
    {
        this.folder = folder;
        SoundRecorder.Current = tape;
    }

    /// <summary>
    /// Without a folder there is no recording; a using statement accepts the null.
    /// </summary>
    public static Recording? Into(string? folder) => folder == null ? null : new(folder);

    /// <summary>Does something that isn't recorded.</summary>
    public static void LeaveOut(Action preparation)
    {
        var tape = SoundRecorder.Current;
        SoundRecorder.Current = null;
        preparation();
        SoundRecorder.Current = tape;
    }

    public void Dispose()
    {
        SoundRecorder.Current = null;
        Directory.CreateDirectory(folder);
        SoundSheet.WriteWave(Path.Combine(folder, "mix.wav"), [.. tape.Samples]);
        foreach (var (sound, pieces) in tape.Stems)
        {
            // The mix has two samples for each moment and a stem has one, so half the count makes
            // both equally long.
            var samples = new short[tape.Samples.Count / 2];
            foreach (var (from, piece) in pieces)
                for (int i = 0; i < piece.Length; i++)
                    samples[from + i] = (short)(Math.Clamp(piece[i], -1, 1) * short.MaxValue);
            SoundSheet.WriteWave(Path.Combine(folder, sound.Name + ".wav"), samples, sides: 1);
        }
    }
}
