/*
 * Builds wind instruments, organs and voices as arrays of Tone layers, made afresh at each call.
 * Blown sounds combine a main wave with quieter overtones or a band of noise for the breath, and
 * many slide up to 440 as a player does when the note starts. The two organs are built by local
 * functions that make one tone for each multiple of 440. Vowels and ThroatLength give Choir,
 * Harmonica and JawHarp a mouth. Layers that waver together must have equal rates and depths, so
 * change these values in pairs.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Wind instruments and voices. They are written for an A of 440 hertz.</summary>
static class Winds
{
    /// <summary>Somebody who whistles, with much breath in the tone.</summary>
    public static Tone[] Whistle() =>
        [
            new()
            {
                // The note starts at 418, almost a semitone low, and slides up while the attack is
                // still under way. PitchDrift keeps a long note from sounding like a machine. The
                // layers for the overtone and the breath do not slide, and their low gains keep
                // that from being heard as a second voice.
                Pitch = 418,
                PitchTo = 440,
                PitchSweepTime = .09f,
                Attack = .05f,
                Sustain = .85f,
                Release = .14f,
                VibratoDepth = .28f,
                VibratoRate = 5.7f,
                PitchDrift = .12f,
            },
            new()
            {
                Gain = -20,
                Pitch = 880,
                Attack = .05f,
                Release = .1f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -13,
                Attack = .03f,
                Sustain = .6f,
                Release = .12f,
                BandPass = 1050,
                Resonance = 2.5f,
            },
        ];

    public static Tone[] Flute() =>
        [
            new()
            {
                // Vibrato and tremolo share the rate 5.2, so pitch and loudness waver together as
                // they do with a player's breath. The layers at 880 and 1320 are the second and
                // third harmonics. The breath noise falls to .35 in .08, so it is strongest where
                // the note is blown.
                Attack = .05f,
                Sustain = .9f,
                Release = .12f,
                VibratoDepth = .16f,
                VibratoRate = 5.2f,
                TremoloRate = 5.2f,
                TremoloDepth = .12f,
            },
            new()
            {
                Gain = -11,
                Pitch = 880,
                Attack = .06f,
                Release = .1f,
            },
            new()
            {
                Gain = -19,
                Pitch = 1320,
                Attack = .04f,
                Release = .1f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -19,
                Attack = .015f,
                Sustain = .35f,
                Decay = .08f,
                Release = .1f,
                BandPass = 1800,
                Resonance = 1.2f,
            },
        ];

    /// <summary>A dark reed instrument.</summary>
    public static Tone[] Reed() =>
        [
            new()
            {
                // The filter opens from 700 to 1900 in .12, after the attack of .035 is over, so
                // each note starts muffled and then speaks. The saw sits in a band around 1300 and
                // adds the nasal part that a square wave lacks.
                Waveform = Square,
                Attack = .035f,
                Sustain = .85f,
                Release = .1f,
                LowPass = 700,
                LowPassTo = 1900,
                FilterSweepTime = .12f,
                VibratoDepth = .08f,
                VibratoRate = 4.8f,
            },
            new()
            {
                Waveform = Saw,
                Gain = -13,
                Attack = .03f,
                Release = .1f,
                BandPass = 1300,
                Resonance = 1.5f,
            },
        ];

    /// <summary>A harmonica.</summary>
    public static Tone[] Harmonica() =>
        [
            new()
            {
                // The bend comes from 414, about a semitone low, and lasts .12, four times the
                // attack, so it is plainly heard. The vowels move like the hands around the
                // instrument, and the two detuned voices are a pair of reeds. VibratoRate is not
                // set, so the default of Tone applies.
                Waveform = Square,
                Pitch = 414,
                PitchTo = 440,
                PitchSweepTime = .12f,
                Attack = .03f,
                Sustain = .85f,
                Release = .1f,
                HighPass = 350,
                LowPass = 3800,
                Vowels = "oea",
                ThroatLength = .75f,
                UnisonVoices = 2,
                Detune = 9,
                UnisonWidth = .3f,
                TremoloRate = 5.4f,
                TremoloDepth = .3f,
                VibratoDepth = .12f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -24,
                Attack = .02f,
                Sustain = .5f,
                Release = .08f,
                BandPass = 3000,
            },
        ];

    /// <summary>An accordion with two reeds that are slightly out of tune with each other.</summary>
    public static Tone[] Squeezebox() =>
        [
            new()
            {
                // The two reeds are the two voices of this layer, detuned by 15; that beating is
                // the typical sound. The square wave below is a single voice with nearly the same
                // envelope and gives the chord a steady middle.
                Waveform = Saw,
                Attack = .03f,
                Sustain = .85f,
                Release = .08f,
                HighPass = 200,
                LowPass = 3200,
                UnisonVoices = 2,
                Detune = 15,
                UnisonWidth = .5f,
            },
            new()
            {
                Waveform = Square,
                Gain = -7,
                Attack = .035f,
                Sustain = .85f,
                Release = .08f,
                LowPass = 2400,
            },
        ];

    public static Tone[] Trumpet() =>
        [
            new()
            {
                // The filter opens from 900 to 4400 in .09, and this burst of brightness makes the
                // sound brass. The pitch comes from 429, less than half a semitone low. The second
                // layer has no glide but the same vibrato, and its band around 1500 stays when the
                // filter here moves.
                Waveform = Saw,
                Pitch = 429,
                PitchTo = 440,
                PitchSweepTime = .05f,
                Attack = .025f,
                Sustain = .75f,
                Decay = .4f,
                Release = .1f,
                HighPass = 250,
                LowPass = 900,
                LowPassTo = 4400,
                FilterSweepTime = .09f,
                Resonance = 1,
                VibratoDepth = .22f,
                VibratoRate = 5.6f,
                Distortion = .3f,
            },
            new()
            {
                Waveform = Saw,
                Gain = -9,
                Attack = .03f,
                Sustain = .7f,
                Release = .1f,
                BandPass = 1500,
                Resonance = 1.6f,
                VibratoDepth = .22f,
                VibratoRate = 5.6f,
            },
        ];

    /// <summary>Trombones. They start softly and can growl.</summary>
    public static Tone[] LowBrass() =>
        [
            new()
            {
                // The filter takes .22 to open and the attack only .05, so a note is present early
                // but becomes bright late. Short notes end before the filter is open and stay
                // dark. Distortion acts on the three voices and gives the growl.
                Waveform = Saw,
                Attack = .05f,
                Sustain = .85f,
                Decay = .5f,
                Release = .14f,
                LowPass = 500,
                LowPassTo = 2600,
                FilterSweepTime = .22f,
                UnisonVoices = 3,
                Detune = 8,
                UnisonWidth = .5f,
                Distortion = 1,
            },
        ];

    public static Tone[] Tuba() =>
        [
            new()
            {
                // The saw gives the edge and stays dark, since its filter ends at 1000. The plain
                // layer at -2 carries the low tone. Release is .08 in both, which keeps quick bass
                // notes apart.
                Waveform = Saw,
                Attack = .03f,
                Sustain = .6f,
                Decay = .25f,
                Release = .08f,
                LowPass = 380,
                LowPassTo = 1000,
                FilterSweepTime = .1f,
            },
            new()
            {
                Gain = -2,
                Attack = .03f,
                Sustain = .7f,
                Release = .08f,
            },
        ];

    /// <summary>A pipe organ.</summary>
    public static Tone[] PipeOrgan()
    {
        // Each row is one rank of pipes: 220, 440, 880, 1320, 1760 and 3520 for the A. The gains
        // set the balance of the registers, with the ground tone loudest.
        return [Row(.5f, -6), Row(1, 0), Row(2, -4), Row(3, -10), Row(4, -8), Row(8, -15)];

        // The remainder decides the side: 1 and 4 leave 1 when divided by 3 and go to -.3, while
        // .5, 2, 3 and 8 go to .3. The multiples are exact as floats, so the comparison with 1 is
        // reliable; a row such as 1.01 would go to .3.
        static Tone Row(float times, float gain) =>
            new()
            {
                Pitch = 440 * times,
                Gain = gain,
                Attack = .04f,
                Release = .16f,
                PitchDrift = .05f,
                Pan = times % 3 == 1 ? -.3f : .3f,
            };
    }

    /// <summary>A small electric organ with a rotating loudspeaker.</summary>
    public static Tone[] ComboOrgan()
    {
        // The first four harmonics, each quieter than the one before. Adding a bar makes the whole
        // organ louder as well as brighter, as the bars are summed.
        return [Bar(1, 0), Bar(2, -3), Bar(3, -7), Bar(4, -9)];

        // Equal rates of 6.4 for vibrato and tremolo imitate the loudspeaker, which changes pitch
        // and loudness in one turn. Odd multiples go to -.25 and even ones to .25, so the organ
        // has some width without detuning. The short attack and release make the keys click on and
        // off.
        static Tone Bar(float times, float gain) =>
            new()
            {
                Pitch = 440 * times,
                Gain = gain,
                Attack = .006f,
                Release = .05f,
                VibratoDepth = .12f,
                VibratoRate = 6.4f,
                TremoloRate = 6.4f,
                TremoloDepth = .2f,
                Pan = times % 2 == 0 ? .25f : -.25f,
            };
    }

    /// <param name="vowels">The vowels that the choir sings.</param>
    /// <param name="throat">1 for men, 0.85 for women.</param>
    public static Tone[] Choir(string vowels = "uu", float throat = .9f, float attack = .3f) =>
        [
            new()
            {
                // The breath below takes the same attack, vowels and throat as the voices, so that
                // the noise forms the same vowel at the same moment. The default throat of .9 lies
                // between the values for men and women. The release is .5 here and .3 for the
                // breath, so the sung tone ends last.
                Waveform = Saw,
                Attack = attack,
                Sustain = .9f,
                Release = .5f,
                Vowels = vowels,
                ThroatLength = throat,
                UnisonVoices = 4,
                Detune = 16,
                UnisonWidth = 1,
                PitchDrift = .2f,
                VibratoDepth = .2f,
                VibratoRate = 5.1f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -21,
                Attack = attack,
                Release = .3f,
                Vowels = vowels,
                ThroatLength = throat,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
        ];

    /// <summary>A jaw harp.</summary>
    public static Tone[] JawHarp() =>
        [
            new()
            {
                // The pitch has no glide and the filter no sweep, so the movement in the sound
                // rests on the five vowels. The quick attack and the fall to .35 give the pluck of
                // the tongue.
                Waveform = Saw,
                Attack = .002f,
                Sustain = .35f,
                Decay = .3f,
                Release = .15f,
                HighPass = 250,
                Vowels = "uoaei",
                ThroatLength = .9f,
                Distortion = 1.5f,
            },
        ];
}
