/*
 * Turns chord names and strings of signs into notes, and supplies the sounds that play them. Hold,
 * Walk and Ground each read a chord through Chord, choose its octave and add notes to an
 * instrument. Near does the octave search for Hold and Walk, while Ground counts up from its
 * lowest key. The remaining methods return a new array of layered tones on each call, so a caller
 * may change one without touching another song. Melodic sounds are transposed by key, whereas
 * drums keep the pitches written here.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The instruments of the game's music, and how chords are laid out on them.</summary>
static class Band
{
    /// <summary>The tones of a chord such as "am", "f", "e7" or "dsus4", counted in half tones from its root, and the root's place in the octave.</summary>
    public static (int Root, int[] Steps) Chord(string name)
    {
        // The root is one letter, or two signs with a sharp. Flats are not read: in "bb" the
        // second b would count as the kind and throw. An empty name throws as well.
        int length = name.Length > 1 && name[1] == '#' ? 2 : 1;
        int root = Instrument.KeyOf(name[..length] + "0") - 12;
        // Steps must begin with 0 and rise, because Walk counts its numbers through them from the
        // lowest tone.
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
        // Each tone finds its own octave, so the root need not be lowest. Around c4, "am" gives a3
        // c4 e4 and "f" gives a3 c4 f4: two tones stay and one moves a half tone. The major
        // seventh is instead set 11 above the root.
        foreach (int step in steps)
            on.Add(at, beats, step == 11 ? Near(root, centre) + 11 : Near(root + step, centre), force); // right below the root it would rub
    }

    /// <summary>Walks over a chord's tones: 0 is the lowest, each number one tone higher, "." rests. One sign a quarter of a beat.</summary>
    public static void Walk(this Instrument on, float at, string chord, string steps, string middle = "c4", float force = .7f, float step = .25f)
    {
        var (root, tones) = Chord(chord);
        // Centring five half tones below the middle puts the lowest tone between 11 below and 1
        // above it, so the walk climbs around the middle key. With "b3" and "em" it starts at e3.
        int low = Near(root, Instrument.KeyOf(middle) - 5);
        for (int i = 0; i < steps.Length; i++)
        {
            if (steps[i] == '.')
                continue;
            // Signs other than "." must be digits, as nothing checks them. One digit is the limit,
            // so 9 is the highest tone.
            int n = steps[i] - '0';
            // Past the last tone the count starts again an octave up. For "em", 4 gives tone 1
            // (three half tones) plus 12, so 15 above the lowest. In a four-tone chord such as
            // "b7", 3 is still the seventh and 4 the higher root. Every fourth sign is accented,
            // which is the beat at the default step.
            on.Add(at + i * step, step, low + tones[n % tones.Length] + n / tones.Length * 12, i % 4 == 0 ? force : force * .85f);
        }
    }

    /// <summary>A bass line: "1" the root, "5" the fifth, "8" the octave, "-" holds on, "." rests. One sign a quarter of a beat.</summary>
    public static void Ground(this Instrument on, float at, string chord, string steps, float force = .85f, string lowest = "c2")
    {
        int root = Chord(chord).Root,
            low = Instrument.KeyOf(lowest);
        // Moves the root to the first key of its name at or above the lowest, at most 11 higher.
        // From a1, an e lies 7 up and becomes e2. Adding 12 keeps the remainder from going
        // negative. The fifth and octave are added afterwards and may go higher.
        root = low + (root - low % 12 + 12) % 12;
        for (int i = 0; i < steps.Length; i++)
        {
            // A hold sign is passed over here because the note before it has already counted it.
            // After a rest it has nothing to lengthen and stays silent.
            if (steps[i] is '.' or '-')
                continue;
            // Counts the note's own sign and the hold signs directly after it: "1-." gives 2, so
            // half a beat less the gap.
            int held = 1;
            while (i + held < steps.Length && steps[i + held] == '-')
                held++;
            // The .02 taken off leaves a small gap, so that repeated notes are heard apart. The
            // fifth is 7 half tones whatever the chord's kind, and any sign other than "5" and "8"
            // plays the root.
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

    /// <summary>
    /// Shifts a key by whole octaves until it lies within six half tones of the centre. A key
    /// exactly six away is left where it is, on either side.
    /// </summary>
    static int Near(int key, int centre)
    {
        // Jumps most of the way at once. The division drops its remainder, so the loops finish the
        // job: key 5 with centre 60 goes to 53, then to 65.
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
                // The filter opens from half of bright to bright, 750 to 1500 by default, so a
                // held chord grows clearer. With an attack of .45, short notes hardly reach full
                // level.
                Waveform = Saw,
                Voices = 4,
                Detune = 13,
                Width = 1,
                Attack = .45f,
                Release = 1.1f,
                LowPass = bright * .5f,
                LowPassTo = bright,
                FilterTime = 2,
                PitchDrift = .06f,
            },
        ];

    public static Tone[] Keys() =>
        [
            new()
            {
                // Sustain 0 lets a note die away even while it is held. The second tone, at 880,
                // sounds an octave above the key and fades sooner, so it mostly colours the start.
                Attack = .004f,
                Sustain = 0,
                Decay = 2.4f,
                Release = .5f,
                FmRatio = 1,
                FmDepth = 1.5f,
                FmDecay = .5f,
            },
            new()
            {
                Gain = -13,
                Pitch = 880,
                Attack = .002f,
                Sustain = 0,
                Decay = .8f,
                Release = .3f,
                FmRatio = 3.5f,
                FmDepth = 1,
                FmDecay = .1f,
            },
        ];

    public static Tone[] Guitar() =>
        [
            new()
            {
                // Two strings, the second tuned about 6 hundredths of a half tone sharp (441.6
                // against 440) and set to one side, so the pair shimmers slowly.
                Waveform = Pluck,
                Release = .35f,
                Hold = .5f,
                LowPass = 5200,
            },
            new()
            {
                Waveform = Pluck,
                Gain = -5,
                Pitch = 441.6f,
                Pan = .3f,
                Release = .35f,
                Hold = .5f,
                LowPass = 4200,
            },
        ];

    public static Tone[] SoftBass() =>
        [
            new()
            {
                // The modulation fades faster than the level (.4 against .7), so each note starts
                // with an edge and turns round.
                Attack = .008f,
                Sustain = .55f,
                Decay = .7f,
                Release = .12f,
                FmRatio = 1,
                FmDepth = 1.3f,
                FmDecay = .4f,
            },
            new()
            {
                Waveform = Triangle,
                Gain = -9,
                Release = .1f,
                Sustain = .5f,
            },
        ];

    public static Tone[] HardBass(float open = 4800) =>
        [
            new()
            {
                // The filter closes to 28% of open in .22, from 4800 to 1344 by default, which
                // gives each note a bite at its start. A lower open makes the whole line darker.
                // The second tone has neither filter nor drive and keeps the low end steady.
                Waveform = Saw,
                Attack = .003f,
                Sustain = .6f,
                Decay = .3f,
                Release = .06f,
                LowPass = open,
                LowPassTo = open * .28f,
                FilterTime = .22f,
                Resonance = 1.8f,
                Voices = 2,
                Detune = 9,
                Drive = 1.8f,
            },
            new()
            {
                Gain = -6,
                Attack = .003f,
                Sustain = .8f,
                Release = .06f,
            },
        ];

    public static Tone[] Arpeggio(float open = 4200) =>
        [
            new()
            {
                // With Sustain 0 and a short decay, notes stay separate however long they are
                // held.
                Waveform = Square,
                Attack = .002f,
                Sustain = 0,
                Decay = .3f,
                Release = .12f,
                LowPass = open,
                LowPassTo = open * .3f,
                FilterTime = .2f,
                Resonance = 1.6f,
                Voices = 2,
                Detune = 10,
                Width = .7f,
            },
        ];

    public static Tone[] Lead() =>
        [
            new()
            {
                // The square wave at 220 doubles the melody an octave below the key.
                Waveform = Saw,
                Attack = .012f,
                Sustain = .7f,
                Decay = .5f,
                Release = .2f,
                LowPass = 5200,
                LowPassTo = 2900,
                FilterTime = .4f,
                Voices = 3,
                Detune = 11,
                Width = .5f,
                Vibrato = .12f,
                VibratoRate = 5.4f,
            },
            new()
            {
                Waveform = Square,
                Gain = -9,
                Pitch = 220,
                Attack = .012f,
                Sustain = .7f,
                Release = .2f,
                LowPass = 2400,
            },
        ];

    public static Tone[] Cello() =>
        [
            new()
            {
                // A slower attack than the lead's (.09 against .012) gives a bowed start, so fast
                // runs lose their edge.
                Waveform = Saw,
                Attack = .09f,
                Sustain = .85f,
                Decay = 1,
                Release = .35f,
                LowPass = 2300,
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
                // The strong drive makes the distortion. Release is short so that struck chords
                // stop cleanly between strokes.
                Waveform = Saw,
                Attack = .004f,
                Sustain = .8f,
                Decay = .5f,
                Release = .1f,
                Voices = 3,
                Detune = 14,
                Width = .9f,
                Drive = 5,
                LowPass = 3800,
            },
            new()
            {
                Waveform = Square,
                Gain = -6,
                Attack = .004f,
                Release = .1f,
                LowPass = 2600,
                Drive = 3,
            },
        ];

    // ---- drums: written as they sound ----

    public static Tone[] Kick(float pitch = 165) =>
        [
            new()
            {
                // The fall to 47 makes the thud, and the argument only sets where it starts. The
                // very short noise is the click of the beater.
                Pitch = pitch,
                PitchTo = 47,
                PitchTime = .07f,
                Hold = .04f,
                Release = .28f,
                Drive = .8f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -14,
                HighPass = 1800,
                LowPass = 7000,
                Release = .012f,
            },
        ];

    public static Tone[] SoftKick() =>
        [
            new()
            {
                // Without a noise layer and with a slightly slower attack, it has no click.
                Pitch = 105,
                PitchTo = 46,
                PitchTime = .06f,
                Attack = .004f,
                Release = .3f,
            },
        ];

    public static Tone[] Snare() =>
        [
            new()
            {
                // Three layers: the long noise is the rattle, the falling pitch the drum's body,
                // and the short band of noise the hit.
                Waveform = Noise,
                Gain = -6,
                HighPass = 1100,
                LowPass = 9000,
                LowPassTo = 5000,
                Release = .2f,
                Voices = 2,
                Width = .5f,
            },
            new()
            {
                Gain = -3,
                Pitch = 330,
                PitchTo = 185,
                PitchTime = .03f,
                Release = .12f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -9,
                BandPass = 900,
                Release = .07f,
            },
        ];

    /// <summary>
    /// Four bursts, .011 apart, sound like several hands. Only the last, at .033, has a long tail.
    /// </summary>
    public static Tone[] Clap() =>
        [
            .. Enumerable
                .Range(0, 4)
                .Select(i => new Tone
                {
                    Waveform = Noise,
                    Gain = -6,
                    At = i * .011f,
                    BandPass = 1500,
                    Resonance = 1,
                    Release = i == 3 ? .18f : .03f,
                    Voices = 2,
                    Width = .8f,
                }),
        ];

    public static Tone[] Hat() =>
        [
            new()
            {
                // Closed and open hats share one Pan, so they seem to come from the same place.
                Waveform = Noise,
                HighPass = 7500,
                LowPass = 12000,
                Release = .05f,
                Pan = .2f,
            },
        ];

    public static Tone[] OpenHat() =>
        [
            new()
            {
                Waveform = Noise,
                HighPass = 6500,
                LowPass = 11000,
                Hold = .05f,
                Release = .28f,
                Pan = .2f,
            },
        ];

    public static Tone[] Shaker() =>
        [
            new()
            {
                // The attack of .02 softens each stroke, and Pan puts it on the side away from the
                // hats.
                Waveform = Noise,
                BandPass = 6500,
                Resonance = 1,
                Attack = .02f,
                Release = .06f,
                Pan = -.35f,
            },
        ];

    public static Tone[] Crash() =>
        [
            new()
            {
                // A modulation ratio that is not a whole number gives the second tone clashing,
                // metallic overtones.
                Waveform = Noise,
                HighPass = 3200,
                LowPass = 10000,
                Release = 2.2f,
                Voices = 2,
                Width = 1,
            },
            new()
            {
                Waveform = Square,
                Gain = -19,
                Pitch = 3170,
                FmRatio = 1.37f,
                FmDepth = 6,
                Release = 1.6f,
                HighPass = 3000,
            },
        ];

    public static Tone[] Tom(float pitch) =>
        [
            new()
            {
                // The argument is the pitch it settles on. It starts 1.7 times higher, so 76
                // begins at about 129.
                Pitch = pitch * 1.7f,
                PitchTo = pitch,
                PitchTime = .06f,
                Release = .35f,
                Drive = .5f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -14,
                LowPass = 1800,
                Release = .05f,
            },
        ];

    public static Tone[] Anvil() =>
        [
            new()
            {
                // The uneven ratio makes the clang. Its modulation fades within .1, leaving a
                // plainer ring.
                Pitch = 610,
                FmRatio = 2.76f,
                FmDepth = 5,
                FmDecay = .1f,
                Release = .3f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -10,
                HighPass = 3000,
                Release = .02f,
            },
        ];

    /// <summary>Rises for as long as its note is held: leads into what comes next.</summary>
    public static Tone[] Riser(float seconds) =>
        [
            new()
            {
                // The attack lasts the whole note, so it is loudest at the end. Pass the note's
                // length in seconds, or the peak misses the next bar. The sweep takes 2.5 times as
                // long, so the filter is still rising when the note stops.
                Waveform = Noise,
                Attack = seconds,
                Release = .05f,
                BandPass = 600,
                BandPassTo = 7000,
                FilterTime = seconds * 2.5f,
                Resonance = 2,
                Voices = 2,
                Width = 1,
            },
        ];
}
