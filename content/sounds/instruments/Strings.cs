/*
 * Builds plucked and bowed strings as arrays of Tone layers, made afresh at each call. Plucked
 * sounds rest mainly on the Pluck waveform, often with a plain tone for body or a very short noise
 * for the finger. Bowed sounds use Saw with a slower attack, and most of them add several detuned
 * voices or vibrato. Layers that glide do so towards 440, so a played note ends in tune.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Plucked and bowed strings. They are written for an A of 440 hertz.</summary>
static class Strings
{
    /// <summary>
    /// Two plucked strings make up each note, as on a guitar with doubled strings.
    /// </summary>
    public static Tone[] Guitar() =>
        [
            new()
            {
                // The second string is written at 441.6, about 6 cents above 440. At the A the two
                // beat between one and two times a second, which keeps a held note alive. Hold and
                // Release are equal in both layers, so neither string rings on alone.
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
                // The modulation fades in .4, sooner than the decay of .7, so the note loses its
                // edge first and its level later. The triangle below is not modulated and keeps
                // the bass audible once the edge has gone.
                Attack = .008f,
                Sustain = .55f,
                Decay = .7f,
                Release = .12f,
                ModulationRatio = 1,
                ModulationDepth = 1.3f,
                ModulationDecay = .4f,
            },
            new()
            {
                Waveform = Triangle,
                Gain = -9,
                Release = .1f,
                Sustain = .5f,
            },
        ];

    public static Tone[] Cello() =>
        [
            new()
            {
                // An attack of .09 makes the bow take hold slowly, so very short notes do not
                // reach full level. The narrow unison width keeps the three voices close together,
                // like one player and not a section.
                Waveform = Saw,
                Attack = .09f,
                Sustain = .85f,
                Decay = 1,
                Release = .35f,
                LowPass = 2300,
                UnisonVoices = 3,
                Detune = 8,
                UnisonWidth = .3f,
                VibratoDepth = .18f,
                VibratoRate = 5,
                Distortion = .5f,
            },
        ];

    /// <summary>A low electric guitar with tremolo.</summary>
    public static Tone[] Twang() =>
        [
            new()
            {
                // Tremolo is set on the plucked layer alone. The quiet saw underneath, at -17,
                // does not pulse, so it fills the dips a little, and its filter closes from 2400
                // to 900 as the string would lose its brightness.
                Waveform = Pluck,
                Hold = .9f,
                Release = .35f,
                LowPass = 4600,
                Distortion = 1.2f,
                TremoloRate = 6.2f,
                TremoloDepth = .35f,
            },
            new()
            {
                Waveform = Saw,
                Gain = -17,
                Attack = .004f,
                Sustain = .15f,
                Decay = .5f,
                Release = .25f,
                LowPass = 2400,
                LowPassTo = 900,
                FilterSweepTime = .3f,
            },
        ];

    /// <summary>A slide guitar.</summary>
    public static Tone[] Slide() =>
        [
            new()
            {
                // 415 is one semitone below 440. The attack of .006 is far shorter than the glide
                // of .16, so the slide is heard at full level and not hidden in the attack. The
                // faint noise layer is the scrape of the bar on the string.
                Waveform = Saw,
                Pitch = 415,
                PitchTo = 440,
                PitchSweepTime = .16f,
                Attack = .006f,
                Sustain = .25f,
                Decay = 1.1f,
                Release = .25f,
                LowPass = 3600,
                LowPassTo = 1300,
                FilterSweepTime = .5f,
                UnisonVoices = 2,
                Detune = 5,
                UnisonWidth = .3f,
                VibratoDepth = .25f,
                VibratoRate = 5.2f,
                Distortion = .8f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -22,
                BandPass = 2600,
                Resonance = 2,
                Release = .05f,
            },
        ];

    public static Tone[] Banjo() =>
        [
            new()
            {
                // The short hold and release give the dry, quick tone. HighPass takes away the
                // body that a guitar would have, the layer at 880 adds a ring an octave higher,
                // and the noise around 1300 stands for the skin that the bridge rests on.
                Waveform = Pluck,
                Hold = .06f,
                Release = .16f,
                HighPass = 300,
                LowPass = 7000,
            },
            new()
            {
                Gain = -9,
                Pitch = 880,
                Release = .1f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -17,
                BandPass = 1300,
                Resonance = 3,
                Release = .03f,
            },
        ];

    /// <summary>A double bass, plucked.</summary>
    public static Tone[] UprightBass() =>
        [
            new()
            {
                // Three layers share the work: this one carries the low tone, the pluck at Gain 1
                // gives the string, and noise at -20 gives the finger. The modulation is gone
                // after .15, so the attack has an edge and the held part is round.
                Attack = .006f,
                Sustain = .25f,
                Decay = .55f,
                Release = .12f,
                ModulationRatio = 1,
                ModulationDepth = 1.1f,
                ModulationDecay = .15f,
            },
            new()
            {
                Waveform = Pluck,
                Gain = 1,
                Hold = .25f,
                Release = .2f,
                LowPass = 1800,
            },
            new()
            {
                Waveform = Noise,
                Gain = -20,
                BandPass = 900,
                Release = .025f,
            },
        ];

    public static Tone[] Pizzicato() =>
        [
            new()
            {
                // The hold of .03 stops the string almost at once, which separates this from Harp.
                // Two voices spread to the sides suggest several players, and the plain layer
                // gives the short note a clear pitch.
                Waveform = Pluck,
                Hold = .03f,
                Release = .22f,
                LowPass = 2600,
                UnisonVoices = 2,
                Detune = 7,
                UnisonWidth = .6f,
            },
            new() { Gain = -5, Release = .16f },
        ];

    public static Tone[] Harp() =>
        [
            new()
            {
                // The long hold of 1.1 lets strings ring into each other. The plain layer has
                // Sustain 0 and decays in 1.4, so it supports the pluck without turning into a
                // held tone.
                Waveform = Pluck,
                Hold = 1.1f,
                Release = .8f,
                LowPass = 3400,
            },
            new()
            {
                Gain = -10,
                Attack = .003f,
                Sustain = 0,
                Decay = 1.4f,
                Release = .6f,
            },
        ];

    public static Tone[] Fiddle() =>
        [
            new()
            {
                // The bow reaches the note from 432, about a third of a semitone low. Vowels and
                // ThroatLength, which Winds.Choir uses for singers, here shape the saw like the
                // resonance of a wooden body. The second layer has no glide, so the pitch is clear
                // from the start; its vibrato equals this one, which keeps both layers moving
                // together.
                Waveform = Saw,
                Pitch = 432,
                PitchTo = 440,
                PitchSweepTime = .07f,
                Attack = .045f,
                Sustain = .8f,
                Decay = .6f,
                Release = .14f,
                HighPass = 260,
                LowPass = 5200,
                Vowels = "ee",
                ThroatLength = .8f,
                VibratoDepth = .28f,
                VibratoRate = 5.9f,
            },
            new()
            {
                Waveform = Saw,
                Gain = -8,
                Attack = .05f,
                Sustain = .8f,
                Release = .14f,
                HighPass = 400,
                LowPass = 3000,
                VibratoDepth = .28f,
                VibratoRate = 5.9f,
            },
        ];

    /// <summary>Strings that play short notes.</summary>
    public static Tone[] Bows() =>
        [
            new()
            {
                // The attack must stay short for fast figures. AirfieldMusic.FullThrust plays
                // sixteenths at 152 beats per minute, which last about .1 seconds, and .025 takes
                // up a quarter of that.
                Waveform = Saw,
                Attack = .025f,
                Sustain = .7f,
                Decay = .2f,
                Release = .12f,
                LowPass = 3000,
                UnisonVoices = 4,
                Detune = 12,
                UnisonWidth = .9f,
            },
        ];
}
