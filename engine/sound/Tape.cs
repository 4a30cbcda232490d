namespace Vornic.Engine;

/// <summary>Takes down what a player would hear of a run that has no sound device, and what each sound adds to it.</summary>
public sealed class Tape
{
    const int Piece = 1024; // as much as a device asks for at a time

    /// <summary>While it is set, all runs without a player sound onto it.</summary>
    public static Tape? Running { get; set; }

    readonly Dictionary<Sound, SortedDictionary<int, float[]>> parts = [];
    readonly float[] room = new float[Piece * 2],
        alone = new float[Piece * 2];
    double due;

    /// <summary>Left and right in turn, 44,100 times a second.</summary>
    public List<short> Samples { get; } = [];

    /// <summary>What each sound added, both sides as one, by the sample at which a piece of it begins. Between its pieces it is silent.</summary>
    public IReadOnlyDictionary<Sound, SortedDictionary<int, float[]>> Parts => parts;

    internal void Advance(Mixer mixer, float seconds)
    {
        for (due += seconds * Synth.Rate; due >= Piece; due -= Piece)
        {
            mixer.Mix(room);
            foreach (float x in room)
                Samples.Add((short)(x * short.MaxValue));
        }
    }

    /// <summary>An empty room, for a voice to sound by itself before it joins the others.</summary>
    internal Span<float> Alone()
    {
        Array.Clear(alone);
        return alone;
    }

    internal void Join(Sound sound, Span<float> room)
    {
        if (!alone.AsSpan().ContainsAnyExcept(0))
            return;
        if (!parts.TryGetValue(sound, out var part))
            parts[sound] = part = [];
        int from = Samples.Count / 2;
        if (!part.TryGetValue(from, out var piece))
            part[from] = piece = new float[Piece];
        for (int i = 0; i < room.Length; i++)
        {
            room[i] += alone[i];
            piece[i / 2] += alone[i] / 2;
        }
    }
}
