namespace Vornic.Engine;

/// <summary>Records what a player would hear in a run without a sound device: the whole mix, and each sound on a track of its own.</summary>
public sealed class SoundRecorder
{
    const int BlockSamples = 1024; // the samples for each side in one block: as many as a sound device requests at a time

    /// <summary>The recorder in use; null for none. With a recorder even an unattended run has sound.</summary>
    [field: OutlivesHost]
    public static SoundRecorder? Current { get; set; }

    readonly Dictionary<Sound, SortedDictionary<int, float[]>> stems = [];
    readonly float[] buffer = new float[BlockSamples * 2],
        voiceBuffer = new float[BlockSamples * 2];
    double pendingSamples;
    Mixer? recordedMixer; // the mixer of the run that is being recorded; set with the run's first sound

    /// <summary>The recorded samples, left and right interleaved, 44,100 per second for each. The silence before a run's first sound is left out.</summary>
    public List<short> Samples { get; } = [];

    /// <summary>Each sound recorded on its own, in blocks of mono samples. A block's key is its position in the recording, in samples of one side. Between the blocks the sound is silent.</summary>
    public IReadOnlyDictionary<Sound, SortedDictionary<int, float[]>> Stems => stems;

    internal void RecordNextSeconds(Mixer mixer, float seconds)
    {
        for (pendingSamples += seconds * Synth.SampleRate; pendingSamples >= BlockSamples; pendingSamples -= BlockSamples)
        {
            mixer.Mix(buffer);
            if (mixer != recordedMixer && !buffer.AsSpan().ContainsAnyExcept(0))
                continue;
            recordedMixer = mixer;
            foreach (float x in buffer)
                Samples.Add((short)(x * short.MaxValue));
        }
    }

    /// <summary>Returns a buffer of zeros, to which one playing sound adds its samples. <see cref="RecordAndMixVoice"/> then adds them to the mix.</summary>
    internal Span<float> GetClearedVoiceBuffer()
    {
        Array.Clear(voiceBuffer);
        return voiceBuffer;
    }

    internal void RecordAndMixVoice(Sound sound, Span<float> buffer)
    {
        if (!voiceBuffer.AsSpan().ContainsAnyExcept(0))
            return;
        if (!stems.TryGetValue(sound, out var part))
            stems[sound] = part = [];
        int from = Samples.Count / 2;
        if (!part.TryGetValue(from, out var piece))
            part[from] = piece = new float[BlockSamples];
        for (int i = 0; i < buffer.Length; i++)
        {
            buffer[i] += voiceBuffer[i];
            piece[i / 2] += voiceBuffer[i] / 2;
        }
    }
}
