namespace Vornic.Engine;

/// <summary>Records what a player would hear in a run without a sound device, and the part of each sound in it.</summary>
public sealed class SoundRecorder
{
    const int BlockSize = 1024; // as many samples as a device requests at a time

    /// <summary>The recorder in use; null for none. It records what would be heard in a headless or unattended run.</summary>
    [field: OutlivesHost]
    public static SoundRecorder? Current { get; set; }

    readonly Dictionary<Sound, SortedDictionary<int, float[]>> stems = [];
    readonly float[] buffer = new float[BlockSize * 2],
        voice = new float[BlockSize * 2];
    double pending;

    /// <summary>The recorded samples, 44,100 per second, alternating left and right.</summary>
    public List<short> Samples { get; } = [];

    /// <summary>Each sound's part of the recording as mono blocks, by the sample at which each block starts. Between the blocks the sound is silent.</summary>
    public IReadOnlyDictionary<Sound, SortedDictionary<int, float[]>> Stems => stems;

    internal void Advance(Mixer mixer, float seconds)
    {
        for (pending += seconds * Synth.Rate; pending >= BlockSize; pending -= BlockSize)
        {
            mixer.Mix(buffer);
            foreach (float x in buffer)
                Samples.Add((short)(x * short.MaxValue));
        }
    }

    /// <summary>An empty buffer for the samples of one voice. <see cref="MixVoice"/> then adds them to the others.</summary>
    internal Span<float> VoiceBuffer()
    {
        Array.Clear(voice);
        return voice;
    }

    internal void MixVoice(Sound sound, Span<float> buffer)
    {
        if (!voice.AsSpan().ContainsAnyExcept(0))
            return;
        if (!stems.TryGetValue(sound, out var part))
            stems[sound] = part = [];
        int from = Samples.Count / 2;
        if (!part.TryGetValue(from, out var piece))
            part[from] = piece = new float[BlockSize];
        for (int i = 0; i < buffer.Length; i++)
        {
            buffer[i] += voice[i];
            piece[i / 2] += voice[i] / 2;
        }
    }
}
