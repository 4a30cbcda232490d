namespace Vornic.Tools;

/// <summary>Writes down what a player would hear of a run: all of it as mix.wav, and each sound's share as a file of its own.</summary>
sealed class Recording : IDisposable
{
    readonly string folder;
    readonly Tape tape = new();

    Recording(string folder)
    {
        this.folder = folder;
        Tape.Running = tape;
    }

    public static Recording? Into(string? folder) => folder == null ? null : new(folder);

    public void Dispose()
    {
        Tape.Running = null;
        Directory.CreateDirectory(folder);
        SoundSheet.WriteWave(Path.Combine(folder, "mix.wav"), [.. tape.Samples.Select(Sample)], sides: 2);
        foreach (var (sound, part) in tape.Parts)
            SoundSheet.WriteWave(Path.Combine(folder, sound.Name + ".wav"), [.. part.Select(Sample)], sides: 1);
    }

    static short Sample(float x) => (short)(Math.Clamp(x, -1, 1) * short.MaxValue);
}
