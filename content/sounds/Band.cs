using static Vornic.Engine.Timbre;

namespace Vornic.Content.Sounding;

/// <summary>The instruments of the game's music, and how chords are laid out on them.</summary>
static class Band
{
    /// <summary>The tones of a chord such as "am", "f", "e7" or "dsus4", counted in half tones from its root, and the root's place in the octave.</summary>
    public static (int Root, int[] Steps) Chord(string name)
    {
        int length = name.Length > 1 && name[1] == '#' ? 2 : 1;
        int root = Instrument.KeyOf(name[..length] + "0") - 12;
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
                var unknown => throw new FormatException($"'{unknown}' is no kind of chord."),
            }
        );
    }

    /// <summary>Holds a chord, each tone as near to the middle key as it can be: so chords flow into each other.</summary>
    public static void Hold(this Instrument on, float at, float beats, string chord, string middle = "c4", float force = .8f)
    {
        var (root, steps) = Chord(chord);
        int centre = Instrument.KeyOf(middle);
        foreach (int step in steps)
            on.Add(at, beats, step == 11 ? Near(root, centre) + 11 : Near(root + step, centre), force); // right below the root it would rub
    }

    /// <summary>Walks over a chord's tones: 0 is the lowest, each number one tone higher, "." rests. One sign a quarter of a beat.</summary>
    public static void Walk(this Instrument on, float at, string chord, string steps, string middle = "c4", float force = .7f, float step = .25f)
    {
        var (root, tones) = Chord(chord);
        int low = Near(root, Instrument.KeyOf(middle) - 5);
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] == '.')
                continue;
            int n = steps[i] - '0';
            on.Add(at + i * step, step, low + tones[n % tones.Length] + n / tones.Length * 12, i % 4 == 0 ? force : force * .85f);
        }
    }

    /// <summary>A bass line: "1" the root, "5" the fifth, "8" the octave, "-" holds on, "." rests. One sign a quarter of a beat.</summary>
    public static void Ground(this Instrument on, float at, string chord, string steps, float force = .85f, string lowest = "c2")
    {
        int root = Chord(chord).Root,
            low = Instrument.KeyOf(lowest);
        root = low + (root - low % 12 + 12) % 12;
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] is '.' or '-')
                continue;
            int held = 1;
            while (i + held < steps.Length && steps[i + held] == '-')
                held++;
            on.Add(
                at + i * .25f,
                held * .25f - .02f,
                root
                    + steps[i] switch
                    {
                        '5' => 7,
                        '8' => 12,
                        _ => 0,
                    },
                i % 4 == 0 ? force : force * .88f
            );
        }
    }

    static int Near(int key, int centre)
    {
        key += (centre - key) / 12 * 12;
        while (key < centre - 6)
            key += 12;
        while (key > centre + 6)
            key -= 12;
        return key;
    }

    // ---- what is played by key: written for the A of 440 Hertz ----

    /// <summary>Strings from far away.</summary>
    public static Tone[] Pad(float bright = 1500) =>
        [
            new()
            {
                Timbre = Saw,
                Voices = 4,
                Detune = 13,
                Width = 1,
                Attack = .45f,
                Fade = 1.1f,
                Below = bright * .5f,
                BelowTo = bright,
                FilterTime = 2,
                Unsteady = .06f,
            },
        ];

    public static Tone[] Keys() =>
        [
            new()
            {
                Attack = .004f,
                Rest = 0,
                Sink = 2.4f,
                Fade = .5f,
                Bend = 1,
                BendBy = 1.5f,
                BendTime = .5f,
            },
            new()
            {
                Gain = -13,
                Pitch = 880,
                Attack = .002f,
                Rest = 0,
                Sink = .8f,
                Fade = .3f,
                Bend = 3.5f,
                BendBy = 1,
                BendTime = .1f,
            },
        ];

    public static Tone[] Guitar() =>
        [
            new()
            {
                Timbre = Pluck,
                Fade = .35f,
                Hold = .5f,
                Below = 5200,
            },
            new()
            {
                Timbre = Pluck,
                Gain = -5,
                Pitch = 441.6f,
                Pan = .3f,
                Fade = .35f,
                Hold = .5f,
                Below = 4200,
            },
        ];

    public static Tone[] SoftBass() =>
        [
            new()
            {
                Attack = .008f,
                Rest = .55f,
                Sink = .7f,
                Fade = .12f,
                Bend = 1,
                BendBy = 1.3f,
                BendTime = .4f,
            },
            new()
            {
                Timbre = Triangle,
                Gain = -9,
                Fade = .1f,
                Rest = .5f,
            },
        ];

    public static Tone[] HardBass(float open = 4800) =>
        [
            new()
            {
                Timbre = Saw,
                Attack = .003f,
                Rest = .6f,
                Sink = .3f,
                Fade = .06f,
                Below = open,
                BelowTo = open * .28f,
                FilterTime = .22f,
                Ring = 1.8f,
                Voices = 2,
                Detune = 9,
                Drive = 1.8f,
            },
            new()
            {
                Gain = -6,
                Attack = .003f,
                Rest = .8f,
                Fade = .06f,
            },
        ];

    public static Tone[] Arpeggio(float open = 4200) =>
        [
            new()
            {
                Timbre = Square,
                Attack = .002f,
                Rest = 0,
                Sink = .3f,
                Fade = .12f,
                Below = open,
                BelowTo = open * .3f,
                FilterTime = .2f,
                Ring = 1.6f,
                Voices = 2,
                Detune = 10,
                Width = .7f,
            },
        ];

    public static Tone[] Lead() =>
        [
            new()
            {
                Timbre = Saw,
                Attack = .012f,
                Rest = .7f,
                Sink = .5f,
                Fade = .2f,
                Below = 5200,
                BelowTo = 2900,
                FilterTime = .4f,
                Voices = 3,
                Detune = 11,
                Width = .5f,
                Vibrato = .12f,
                VibratoRate = 5.4f,
            },
            new()
            {
                Timbre = Square,
                Gain = -9,
                Pitch = 220,
                Attack = .012f,
                Rest = .7f,
                Fade = .2f,
                Below = 2400,
            },
        ];

    public static Tone[] Cello() =>
        [
            new()
            {
                Timbre = Saw,
                Attack = .09f,
                Rest = .85f,
                Sink = 1,
                Fade = .35f,
                Below = 2300,
                Voices = 3,
                Detune = 8,
                Width = .3f,
                Vibrato = .18f,
                VibratoRate = 5,
                Drive = .5f,
            },
        ];

    public static Tone[] PowerChord() =>
        [
            new()
            {
                Timbre = Saw,
                Attack = .004f,
                Rest = .8f,
                Sink = .5f,
                Fade = .1f,
                Voices = 3,
                Detune = 14,
                Width = .9f,
                Drive = 5,
                Below = 3800,
            },
            new()
            {
                Timbre = Square,
                Gain = -6,
                Attack = .004f,
                Fade = .1f,
                Below = 2600,
                Drive = 3,
            },
        ];

    // ---- drums: written as they sound ----

    public static Tone[] Kick(float pitch = 165) =>
        [
            new()
            {
                Pitch = pitch,
                PitchTo = 47,
                PitchTime = .07f,
                Hold = .04f,
                Fade = .28f,
                Drive = .8f,
            },
            new()
            {
                Timbre = Noise,
                Gain = -14,
                Above = 1800,
                Below = 7000,
                Fade = .012f,
            },
        ];

    public static Tone[] SoftKick() =>
        [
            new()
            {
                Pitch = 105,
                PitchTo = 46,
                PitchTime = .06f,
                Attack = .004f,
                Fade = .3f,
            },
        ];

    public static Tone[] Snare() =>
        [
            new()
            {
                Timbre = Noise,
                Gain = -6,
                Above = 1100,
                Below = 9000,
                BelowTo = 5000,
                Fade = .2f,
                Voices = 2,
                Width = .5f,
            },
            new()
            {
                Gain = -3,
                Pitch = 330,
                PitchTo = 185,
                PitchTime = .03f,
                Fade = .12f,
            },
            new()
            {
                Timbre = Noise,
                Gain = -9,
                Around = 900,
                Fade = .07f,
            },
        ];

    public static Tone[] Clap() =>
        [
            .. Enumerable
                .Range(0, 4)
                .Select(i => new Tone
                {
                    Timbre = Noise,
                    Gain = -6,
                    At = i * .011f,
                    Around = 1500,
                    Ring = 1,
                    Fade = i == 3 ? .18f : .03f,
                    Voices = 2,
                    Width = .8f,
                }),
        ];

    public static Tone[] Hat() =>
        [
            new()
            {
                Timbre = Noise,
                Above = 7500,
                Below = 12000,
                Fade = .05f,
                Pan = .2f,
            },
        ];

    public static Tone[] OpenHat() =>
        [
            new()
            {
                Timbre = Noise,
                Above = 6500,
                Below = 11000,
                Hold = .05f,
                Fade = .28f,
                Pan = .2f,
            },
        ];

    public static Tone[] Shaker() =>
        [
            new()
            {
                Timbre = Noise,
                Around = 6500,
                Ring = 1,
                Attack = .02f,
                Fade = .06f,
                Pan = -.35f,
            },
        ];

    public static Tone[] Crash() =>
        [
            new()
            {
                Timbre = Noise,
                Above = 3200,
                Below = 10000,
                Fade = 2.2f,
                Voices = 2,
                Width = 1,
            },
            new()
            {
                Timbre = Square,
                Gain = -19,
                Pitch = 3170,
                Bend = 1.37f,
                BendBy = 6,
                Fade = 1.6f,
                Above = 3000,
            },
        ];

    public static Tone[] Tom(float pitch) =>
        [
            new()
            {
                Pitch = pitch * 1.7f,
                PitchTo = pitch,
                PitchTime = .06f,
                Fade = .35f,
                Drive = .5f,
            },
            new()
            {
                Timbre = Noise,
                Gain = -14,
                Below = 1800,
                Fade = .05f,
            },
        ];

    public static Tone[] Anvil() =>
        [
            new()
            {
                Pitch = 610,
                Bend = 2.76f,
                BendBy = 5,
                BendTime = .1f,
                Fade = .3f,
            },
            new()
            {
                Timbre = Noise,
                Gain = -10,
                Above = 3000,
                Fade = .02f,
            },
        ];

    /// <summary>Rises for as long as its note is held: leads into what comes next.</summary>
    public static Tone[] Riser(float seconds) =>
        [
            new()
            {
                Timbre = Noise,
                Attack = seconds,
                Fade = .05f,
                Around = 600,
                AroundTo = 7000,
                FilterTime = seconds * 2.5f,
                Ring = 2,
                Voices = 2,
                Width = 1,
            },
        ];
}
