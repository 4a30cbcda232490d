using System.Globalization;
using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>A note of a song. Its start and length are in beats. Its pitch is a MIDI note number: 69 is the A of 440 Hz, and each number is a semitone.</summary>
public struct Note
{
    public float StartBeat,
        Length,
        MidiNote,
        Velocity;
}

/// <summary>An instrument: the tones that make up each of its notes, and the notes that it plays in a song.</summary>
public sealed class Instrument
{
    /// <summary>The tones that make up one note of the instrument, for an A of 440 Hz. Drums only play this note, so their tones have the pitch at which they are heard.</summary>
    public List<Tone> Tones = [];

    /// <summary>The instrument's loudness in decibels, compared with the song's other instruments. Those with the same value sound equally loud.</summary>
    public float Gain;
    public float ReverbLevel,
        EchoLevel;

    /// <summary>The instrument's place between left (−1) and right (1).</summary>
    public float Pan;

    /// <summary>How much quieter the instrument gets, from 0 to 1, whenever an instrument with <see cref="TriggersDucking"/> plays a note.</summary>
    public float DuckingDepth;
    public bool TriggersDucking;

    /// <summary>Each note starts at random up to this many seconds early or late, as when a person plays.</summary>
    public float TimingVariation = .007f;

    /// <summary>Whether the instrument plays a melody. <see cref="AddMelody"/> sets this.</summary>
    public bool PlaysMelody { get; private set; }
    public List<Note> Notes = [];

    public void AddNote(float startBeat, float length, float midiNote = 69, float velocity = 1) =>
        Notes.Add(
            new()
            {
                StartBeat = startBeat,
                Length = length,
                MidiNote = midiNote,
                Velocity = velocity,
            }
        );

    /// <summary>Adds a rhythm with one character for each step: "X" is a strong beat, "x" a normal one, "o" a soft one, and everything else a rest. Spaces are ignored.</summary>
    public void AddRhythm(float startBeat, string steps, float stepBeats = .25f, float velocity = 1)
    {
        float beat = startBeat;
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
                AddNote(beat, stepBeats, velocity: strike * velocity);
            beat += stepBeats;
        }
    }

    /// <summary>Adds a melody. Each step is a note like "a4" or "c#5", a "-" that extends the last note, or a "." for a rest. "|" ends a bar, and all bars must be equally long. The melody gets louder and quieter again every 16 beats.</summary>
    public void AddMelody(float startBeat, string notes, float stepBeats = .5f, float velocity = 1, int transposeSemitones = 0)
    {
        PlaysMelody = true;
        if (notes.Split('|').DistinctBy(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length).Count() > 1)
            throw new FormatException($"One of these bars is longer than another: {notes}");
        bool held = false;
        float beat = startBeat;
        foreach (var word in notes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
                continue;
            if (word == "-" && held)
                CollectionsMarshal.AsSpan(Notes)[^1].Length += stepBeats;
            else if (held = word is not ("." or "-"))
                AddNote(
                    beat,
                    stepBeats,
                    ParseMidiNote(word) + transposeSemitones,
                    velocity * GetAccentFactor(beat) * GetSwellFactor((beat - startBeat) % PhraseBeats / PhraseBeats)
                );
            beat += stepBeats;
        }
    }

    const float PhraseBeats = 16;

    /// <summary>The factor for a note's velocity at this part of a phrase, from 0 to 1: a phrase gets louder and then quieter again.</summary>
    static float GetSwellFactor(float part) => .88f + .2f * MathF.Sin(MathF.PI * MathF.Pow(part, 1.3f));

    /// <summary>The factor for a note's velocity: notes on a beat are played a little louder than those between two beats.</summary>
    static float GetAccentFactor(float at) => MathF.Abs(at - MathF.Round(at)) < .01f ? 1 : .93f;

    public static int ParseMidiNote(string note)
    {
        int key = "c d ef g a b".IndexOf(note[0]);
        if (key < 0)
            throw new FormatException($"'{note}' is no note.");
        int sharp = note.Contains('#') ? 1 : 0;
        return 12 * (int.Parse(note.AsSpan(1 + sharp), CultureInfo.InvariantCulture) + 1) + key + sharp;
    }
}

/// <summary>A piece of music that loops: notes from its end still ring at its start.</summary>
public sealed class Song
{
    public float BeatsPerMinute = 120;
    public int LengthInBeats;

    public int BeatsPerBar = 4;

    /// <summary>The key, like "c" for C major or "f#m" for F sharp minor. Chimes that sound over the music are tuned to it.</summary>
    public string Key = "c";

    /// <summary>How late a note halfway between two beats is played, as a fraction of a beat. Other notes between two beats are delayed less. A sixth makes a shuffle.</summary>
    public float Swing;
    public List<Instrument> Instruments = [];
    public float ReverbSeconds = 1.8f;

    /// <summary>The time between two echoes, in beats.</summary>
    public float EchoBeats = .75f;
    public float EchoFeedback = .4f;

    /// <summary>The song's loudness in decibels, compared with other songs. Those with the same value sound equally loud.</summary>
    public float Gain;

    /// <summary>The gain of each section of the song, in decibels. The sections are equally long, and during the last bar of each the gain changes to that of the next.</summary>
    public float[] SectionGains = [0];

    /// <summary>The gain at this beat, in decibels, from <see cref="SectionGains"/>.</summary>
    public float GetSectionGain(float beat)
    {
        float section = beat * SectionGains.Length / LengthInBeats % SectionGains.Length,
            length = (float)LengthInBeats / SectionGains.Length,
            over = Math.Max(0, 1 - (1 - section % 1) * length / BeatsPerBar);
        int now = (int)section;
        return SectionGains[now] + (SectionGains[(now + 1) % SectionGains.Length] - SectionGains[now]) * over;
    }

    /// <summary>The song's length.</summary>
    public float Seconds => LengthInBeats * 60f / BeatsPerMinute;

    /// <summary>The tonic of the song's major key, in semitones above C. For a song in a minor key it is that of the major key with the same notes.</summary>
    public int MajorTonic => (Instrument.ParseMidiNote(Key.TrimEnd('m') + "0") + (Key.EndsWith('m') ? 3 : 0)) % 12;

    /// <summary>Converts the beat at which a note is written to the one at which it is played: <see cref="Swing"/> delays notes between two beats.</summary>
    public float ApplySwing(float beat)
    {
        float part = beat - MathF.Floor(beat);
        return beat + Swing * (part <= .5f ? 2 * part : 2 - 2 * part);
    }

    public Instrument AddInstrument(float gain, float reverbLevel, params Tone[] tones)
    {
        var part = new Instrument { Gain = gain, ReverbLevel = reverbLevel };
        part.Tones.AddRange(tones);
        Instruments.Add(part);
        return part;
    }
}
