using System.Globalization;
using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>A note of a song. Start and length are in beats. The pitch is a MIDI note number: 69 is the A of 440 Hz.</summary>
public struct Note
{
    public float StartBeat,
        Length,
        MidiNote,
        Velocity;
}

/// <summary>An instrument with all the notes that it plays in a song.</summary>
public sealed class Instrument
{
    /// <summary>The tones of which the instrument's sound consists, written for an A of 440 Hz. Drums are written at the pitch at which they sound.</summary>
    public List<Tone> Tones = [];

    /// <summary>How much louder than other instruments this one is, in decibels. With 0 all are equally loud.</summary>
    public float Gain;
    public float Reverb,
        Echo;

    /// <summary>The instrument's position in stereo, from −1 (left) to 1 (right).</summary>
    public float Pan;

    /// <summary>How much quieter this instrument gets, from 0 to 1, at each note of the instrument that triggers ducking.</summary>
    public float Ducking;
    public bool TriggersDucking;

    /// <summary>Each note starts up to this many seconds early or late at random, as when a person plays.</summary>
    public float TimingVariation = .007f;

    /// <summary>Whether the instrument plays a melody, written with <see cref="AddMelody"/>.</summary>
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
                AddNote(startBeat, stepBeats, velocity: strike * velocity);
            startBeat += stepBeats;
        }
    }

    /// <summary>Adds a melody of notes like "a4" and "c#5". "-" extends the last note by a step, "." is a rest, and "|" ends a bar. All bars must be equally long. The melody gets louder and quieter again every 16 beats.</summary>
    public void AddMelody(float startBeat, string notes, float stepBeats = .5f, float velocity = 1, int transposeSemitones = 0)
    {
        PlaysMelody = true;
        if (notes.Split('|').DistinctBy(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length).Count() > 1)
            throw new FormatException($"One of these bars is longer than another: {notes}");
        bool held = false;
        float start = startBeat;
        foreach (var word in notes.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word == "|")
                continue;
            if (word == "-" && held)
                CollectionsMarshal.AsSpan(Notes)[^1].Length += stepBeats;
            else if (held = word is not ("." or "-"))
                AddNote(
                    startBeat,
                    stepBeats,
                    ParseMidiNote(word) + transposeSemitones,
                    velocity * GetAccentFactor(startBeat) * GetSwellFactor((startBeat - start) % PhraseBeats / PhraseBeats)
                );
            startBeat += stepBeats;
        }
    }

    const float PhraseBeats = 16;

    static float GetSwellFactor(float part) => .88f + .2f * MathF.Sin(MathF.PI * MathF.Pow(part, 1.3f));

    /// <summary>The factor on a note's loudness: notes on the beat are played a little louder.</summary>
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

/// <summary>A piece of music that loops: notes at its end ring on at its start.</summary>
public sealed class Song
{
    public float Tempo = 120;
    public int LengthInBeats;

    /// <summary>The number of beats in a bar.</summary>
    public int BeatsPerBar = 4;

    /// <summary>The key, like "c" for C major or "f#m" for F sharp minor. Chimes that sound over the music use it.</summary>
    public string Key = "c";

    /// <summary>Delays the second half of every beat by this fraction of a beat. A sixth makes a shuffle.</summary>
    public float Swing;
    public List<Instrument> Instruments = [];
    public float ReverbSeconds = 1.8f;

    /// <summary>The time between two echoes, in beats.</summary>
    public float EchoBeats = .75f;
    public float EchoFeedback = .4f;

    /// <summary>How much louder than other music this song is, in decibels.</summary>
    public float Gain;

    /// <summary>The level of each section of the song in decibels. The sections are equally long, and the level changes during the last bar of each section.</summary>
    public float[] SectionGains = [0];

    /// <summary>The song's level at this beat, in decibels.</summary>
    public float GetSectionGain(float beat)
    {
        float section = beat * SectionGains.Length / LengthInBeats % SectionGains.Length,
            length = (float)LengthInBeats / SectionGains.Length,
            over = Math.Max(0, 1 - (1 - section % 1) * length / BeatsPerBar);
        int now = (int)section;
        return SectionGains[now] + (SectionGains[(now + 1) % SectionGains.Length] - SectionGains[now]) * over;
    }

    public float Seconds => LengthInBeats * 60f / Tempo;

    /// <summary>The tonic of the major scale that has the song's notes, in semitones above C. For a minor key it is the tonic of the relative major.</summary>
    public int MajorTonic => (Instrument.ParseMidiNote(Key.TrimEnd('m') + "0") + (Key.EndsWith('m') ? 3 : 0)) % 12;

    /// <summary>The time at which a beat is played, with swing.</summary>
    public float ApplySwing(float beat)
    {
        float part = beat - MathF.Floor(beat);
        return beat + Swing * (part <= .5f ? 2 * part : 2 - 2 * part);
    }

    public Instrument AddInstrument(float gain, float reverb, params Tone[] tones)
    {
        var part = new Instrument { Gain = gain, Reverb = reverb };
        part.Tones.AddRange(tones);
        Instruments.Add(part);
        return part;
    }
}
