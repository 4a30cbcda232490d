namespace Vornic.Engine;

/// <summary>Takes down what a player would hear of a run that has no sound device, and what each sound adds to it.</summary>
public sealed class SoundRecorder
{
    const int BlockSize = 1024; // as much as a device asks for at a time

    /// <summary>While it is set, all runs without a player sound onto it.</summary>
    [field: OutlivesHost]
    public static SoundRecorder? Current { get; set; }

    readonly Dictionary<Sound, SortedDictionary<int, float[]>> stems = [];
    readonly float[] room = new float[BlockSize * 2],
        voice = new float[BlockSize * 2];
    double due;

    /// <summary>Left and right in turn, 44,100 times a second.</summary>
    public List<short> Samples { get; } = [];

    /// <summary>What each sound added, both sides as one, by the sample at which a piece of it begins. Between its pieces it is silent.</summary>
    public IReadOnlyDictionary<Sound, SortedDictionary<int, float[]>> Stems => stems;

    internal void Advance(Mixer mixer, float seconds)
    {
        for (due += seconds * Synth.Rate; due >= BlockSize; due -= BlockSize)
        {
            mixer.Mix(room);
            foreach (float x in room)
                Samples.Add((short)(x * short.MaxValue));
        }
    }

    /// <summary>An empty room, for a voice to sound by itself before it joins the others.</summary>
    internal Span<float> VoiceBuffer()
    {
        Array.Clear(voice);
        return voice;
    }

    internal void MixVoice(Sound sound, Span<float> room)
    {
        if (!voice.AsSpan().ContainsAnyExcept(0))
            return;
        if (!stems.TryGetValue(sound, out var part))
            stems[sound] = part = [];
        int from = Samples.Count / 2;
        if (!part.TryGetValue(from, out var piece))
            part[from] = piece = new float[BlockSize];
        for (int i = 0; i < room.Length; i++)
        {
            room[i] += voice[i];
            piece[i / 2] += voice[i] / 2;
        }
    }
}
