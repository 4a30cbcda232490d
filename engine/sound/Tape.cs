namespace Vornic.Engine;

/// <summary>Takes down what a player would hear of a run that has no sound device, and what each sound adds to it.</summary>
public sealed class Tape
{
    const int Piece = 1024; // as much as a device asks for at a time

    /// <summary>While it is set, all runs without a player sound onto it.</summary>
    public static Tape? Running { get; set; }

    readonly Dictionary<Sound, List<float>> parts = [];
    readonly float[] room = new float[Piece * 2],
        alone = new float[Piece * 2];
    double due;

    /// <summary>Left and right in turn, 44,100 times a second.</summary>
    public List<float> Samples { get; } = [];

    /// <summary>What each sound added, both sides as one. A part may be shorter than the whole: then the rest of it is silent.</summary>
    public IReadOnlyDictionary<Sound, List<float>> Parts => parts;

    internal void Advance(Mixer mixer, float seconds)
    {
        for (due += seconds * Synth.Rate; due >= Piece; due -= Piece)
        {
            mixer.Mix(room);
            Samples.AddRange(room);
        }
    }

    /// <summary>Lets a voice sound by itself before it joins the others.</summary>
    internal void Add(Sound sound, Span<float> room, Action<float[]> play)
    {
        Array.Clear(alone);
        play(alone);
        if (!parts.TryGetValue(sound, out var part))
            parts[sound] = part = [];
        int from = Samples.Count / 2;
        while (part.Count < from + Piece)
            part.Add(0);
        for (int i = 0; i < room.Length; i++)
        {
            room[i] += alone[i];
            part[from + i / 2] += alone[i] / 2;
        }
    }
}
