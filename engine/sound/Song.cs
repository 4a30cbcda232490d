using System.Globalization;
using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>When and how long, in beats; its key (69 is the A of 440 Hertz); and how hard it is struck.</summary>
public struct Note
{
    public float At,
        Length,
        Key,
        Velocity;
}

/// <summary>An instrument and all that it plays in a song.</summary>
public sealed class Instrument
{
    /// <summary>Written for the A of 440 Hertz; drums are written as they sound and always play that key.</summary>
    public List<Tone> Tones = [];

    /// <summary>How loud its notes are heard, in decibels: 0 is the same for every instrument.</summary>
    public float Gain;
    public float Reverb,
        Echo;

    /// <summary>−1 is left, 1 right.</summary>
    public float Pan;

    /// <summary>Steps back by so much (0 to 1) when the drum strikes that leads the song.</summary>
    public float Ducks;
    public bool TriggersDucking;

    /// <summary>Nobody plays like a clock: so many seconds early or late a note may come.</summary>
    public float TimingVariation = .007f;

    /// <summary>It has lines of its own, written as notes.</summary>
    public bool IsTune { get; private set; }
    public List<Note> Notes = [];

    public void Add(float at, float length, float key = 69, float force = 1) =>
        Notes.Add(
            new()
            {
                At = at,
                Length = length,
                Key = key,
                Velocity = force,
            }
        );

    /// <summary>A beat written as a row of steps: "X" strikes hard, "x" plainly, "o" softly, anything else rests. Blanks only help the eye.</summary>
    public void Beat(float at, string steps, float step = .25f, float force = 1)
    {
        foreach (char c in steps)
        {
            if (c == ' ')
                continue;
            float strike = c switch
            {
                'X' => 1,
                'x' => .75f,
                'o' => .4f,
                _ => 0,
            };
            if (strike > 0)
                Add(at, step, force: strike * force);
            at += step;
        }
    }

    /// <summary>A tune written as notes: "a4", "c#5"; "-" holds the last one for a step more, "." rests, "|" ends a bar, and all bars are equally long. It swells towards the middle of every four bars.</summary>
    public void Line(float at, string notes, float step = .5f, float force = 1, int keys = 0)
    {
        IsTune = true;
        if (notes.Split('|').DistinctBy(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length).Count() > 1)
            throw new FormatException($"One of these bars is longer than another: {notes}");
        bool held = false;
        float start = at;
        foreach (var word in notes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
                continue;
            if (word == "-" && held)
                CollectionsMarshal.AsSpan(Notes)[^1].Length += step;
            else if (held = word is not ("." or "-"))
                Add(at, step, KeyOf(word) + keys, force * Accent(at) * Swell((at - start) % Phrase / Phrase));
            at += step;
        }
    }

    const float Phrase = 16;

    static float Swell(float part) => .88f + .2f * MathF.Sin(MathF.PI * MathF.Pow(part, 1.3f));

    /// <summary>How hard a player strikes at this place of a beat.</summary>
    static float Accent(float at) => MathF.Abs(at - MathF.Round(at)) < .01f ? 1 : .93f;

    public static int KeyOf(string note)
    {
        int key = "c d ef g a b".IndexOf(note[0]);
        if (key < 0)
            throw new FormatException($"'{note}' is no note.");
        int sharp = note.Contains('#') ? 1 : 0;
        return 12 * (int.Parse(note.AsSpan(1 + sharp), CultureInfo.InvariantCulture) + 1) + key + sharp;
    }
}

/// <summary>A piece of music that runs in a circle: its last bar rings on into its first.</summary>
public sealed class Song
{
    public float Tempo = 120;
    public int Beats;

    /// <summary>Beats in a bar.</summary>
    public int Bar = 4;

    /// <summary>Its key: "c" is C major, "f#m" F sharp minor. What rings over it keeps to it.</summary>
    public string Key = "c";

    /// <summary>The second half of every beat comes later by this part of a beat; a sixth is a shuffle.</summary>
    public float Swing;
    public List<Instrument> Instruments = [];
    public float ReverbSeconds = 1.8f;

    /// <summary>Between two echoes, in beats.</summary>
    public float EchoBeats = .75f;
    public float EchoFeedback = .4f;

    /// <summary>Louder or softer than other music, in decibels.</summary>
    public float Gain;

    /// <summary>How loud each of its sections is played, in decibels. They are equally long, and the last bar of one leads over to the next.</summary>
    public float[] SectionGains = [0];

    /// <summary>The same at any beat.</summary>
    public float SectionGain(float beat)
    {
        float section = beat * SectionGains.Length / Beats % SectionGains.Length,
            length = (float)Beats / SectionGains.Length,
            over = Math.Max(0, 1 - (1 - section % 1) * length / Bar);
        int now = (int)section;
        return SectionGains[now] + (SectionGains[(now + 1) % SectionGains.Length] - SectionGains[now]) * over;
    }

    public float Seconds => Beats * 60f / Tempo;

    /// <summary>The place of the major scale that holds its notes, in half tones above C: a minor key has that of the major key above it.</summary>
    public int Scale => (Instrument.KeyOf(Key.TrimEnd('m') + "0") + (Key.EndsWith('m') ? 3 : 0)) % 12;

    /// <summary>Where a beat falls once it swings.</summary>
    public float Swung(float at)
    {
        float part = at - MathF.Floor(at);
        return at + Swing * (part <= .5f ? 2 * part : 2 - 2 * part);
    }

    public Instrument Add(float gain, float room, params Tone[] tones)
    {
        var part = new Instrument { Gain = gain, Reverb = room };
        part.Tones.AddRange(tones);
        Instruments.Add(part);
        return part;
    }
}
