namespace Vornic.Content.Sounding;

/// <summary>Functions that write chords for instruments.</summary>
static class Band
{
    /// <summary>
    /// The tones of a chord such as "am", "f", "e7" or "dsus4" in semitones above its root, and the root's position in the octave. "c/e" has an E in
    /// the bass.
    /// </summary>
    public static (int Root, int[] Steps) Chord(string name)
    {
        name = name.Split('/')[0];
        int length = name.Length > 1 && name[1] == '#' ? 2 : 1;
        int root = Instrument.ParseMidiNote(name[..length] + "0") - 12;
        return (
            root,
            name[length..] switch
            {
                "" => [0, 4, 7],
                "m" => [0, 3, 7],
                "7" => [0, 4, 7, 10],
                "m7" => [0, 3, 7, 10],
                "maj7" => [0, 4, 7, 11],
                "sus4" => [0, 5, 7],
                "sus2" => [0, 2, 7],
                "5" => [0, 7, 12],
                "6" => [0, 4, 7, 9],
                "m6" => [0, 3, 7, 9],
                "9" => [0, 4, 10, 14],
                "m9" => [0, 3, 10, 14],
                "dim" => [0, 3, 6],
                "aug" => [0, 4, 8],
                var unknown => throw new FormatException($"'{unknown}' is no kind of chord."),
            }
        );
    }

    /// <summary>Holds a chord, with each tone as near to the middle key as possible, so that chords follow each other smoothly.</summary>
    public static void Hold(this Instrument on, float at, float beats, string chord, string middle = "c4", float force = .8f)
    {
        var (root, steps) = Chord(chord);
        int centre = Instrument.ParseMidiNote(middle);
        foreach (int step in steps)
            on.AddNote(at, beats, step > 10 ? Near(root, centre) + step : Near(root + step, centre), force); // a seventh right below the root would sound harsh; an octave below is moved up to the root
    }

    /// <summary>
    /// Plays the tones of a chord one by one: 0 is the lowest, each higher number the next tone, "." a rest. Each character lasts a quarter of a
    /// beat.
    /// </summary>
    public static void Walk(this Instrument on, float at, string chord, string steps, string middle = "c4", float force = .7f, float step = .25f)
    {
        var (root, tones) = Chord(chord);
        int low = Near(root, Instrument.ParseMidiNote(middle) - 5);
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] == '.')
                continue;
            int n = steps[i] - '0';
            on.AddNote(at + i * step, step, low + tones[n % tones.Length] + n / tones.Length * 12, OnBeat(i * step) ? force : force * .85f);
        }
    }

    /// <summary>
    /// A bass line: "1" is the root, "3", "5", "7" and "8" the other tones above it, "&lt;" the semitone below the next root, "-" holds the tone, "."
    /// is a rest.
    /// </summary>
    public static void Ground(
        this Instrument on,
        float at,
        string chord,
        string steps,
        float force = .85f,
        string lowest = "c2",
        float step = .25f,
        string next = ""
    )
    {
        int low = Instrument.ParseMidiNote(lowest),
            root = From(low, Root(chord)),
            third = Chord(chord).Steps[1];
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is '.' or '-')
                continue;
            int held = 1;
            while (i + held < steps.Length && steps[i + held] == '-')
                held++;
            int key = steps[i] switch
            {
                '3' => root + Math.Min(third, 4),
                '5' => root + 7,
                '7' => root + 10,
                '8' => root + 12,
                '<' => From(low, Root(next)) - 1,
                _ => root,
            };
            on.AddNote(at + i * step, held * step - .02f, key, OnBeat(i * step) ? force : force * .88f);
        }
    }

    static int Root(string chord) => chord.Split('/') is [_, var below] ? Instrument.ParseMidiNote(below + "0") - 12 : Chord(chord).Root;

    static int From(int lowest, int key) => lowest + ((key - lowest) % 12 + 12) % 12;

    /// <summary>Calls the function for each chord, with the bar's first beat, the chord and the next chord. Each chord lasts a bar.</summary>
    public static void Bars(float from, string chords, Action<float, string, string, int> play, float beats = 4)
    {
        string[] row = chords.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < row.Length; i++)
            play(from + i * beats, row[i], row[(i + 1) % row.Length], i);
    }

    static bool OnBeat(float beats) => MathF.Abs(beats - MathF.Round(beats)) < .01f;

    static int Near(int key, int centre)
    {
        key += (centre - key) / 12 * 12;
        while (key < centre - 6)
            key += 12;
        while (key > centre + 6)
            key -= 12;
        return key;
    }
}
