/*
 * Turns a few numbers into the tones that the sound recipes are layered from. Each builder returns
 * new tones, with gains in decibels and times in seconds, and scales filters and sweeps from its
 * arguments so that a sound keeps its character when its pitch or length changes. Bell, Bar and
 * Horn take note names and go through Hertz, while the others take plain frequencies. The order of
 * the arguments differs between builders, and as these are nearly all floats, a swapped gain and
 * start time still compiles. Boom stacks six of the builders into a finished recipe.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Parts that many sounds are made of.</summary>
static class Tones
{
    /// <summary>
    /// Each note number is a half step, a factor of the twelfth root of 2, counted from 69 at 440:
    /// number 81 gives 880 and 72 about 523.3. Dividing by 12f and not 12 keeps the fraction,
    /// without which the notes inside an octave could collapse into one.
    /// </summary>
    public static float Hertz(string note) => 440 * MathF.Pow(2, (Instrument.ParseMidiNote(note) - 69) / 12f);

    /// <summary>The short sharp beginning of a shot.</summary>
    public static Tone Crack(float gain = 0, float pitch = 2400, float fade = .035f, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            StartTime = at,
            HighPass = pitch,
            LowPass = pitch * 3.5f,
            Release = fade,
            Distortion = 1,
        };

    /// <summary>The main noise of a shot.</summary>
    public static Tone Bark(float gain = 0, float pitch = 900, float fade = .11f, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain - 3,
            StartTime = at,
            BandPass = pitch,
            BandPassTo = pitch * .35f,
            FilterSweepTime = fade,
            Resonance = 1.1f,
            Release = fade,
            Distortion = 3,
        };

    /// <summary>A low thump.</summary>
    public static Tone Thump(float gain = 0, float pitch = 190, float fade = .16f, float at = 0) =>
        new()
        {
            Gain = gain - 5,
            StartTime = at,
            Pitch = pitch,
            PitchTo = pitch * .3f,
            PitchSweepTime = fade * .7f,
            Release = fade,
            Distortion = 1.5f,
        };

    /// <summary>The deep noise of an explosion. <see cref="Thump"/> alone would sound like a drum.</summary>
    public static Tone Body(float gain = 0, float pitch = 300, float fade = .25f, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            StartTime = at,
            Attack = .003f,
            LowPass = pitch,
            LowPassTo = pitch * .3f,
            FilterSweepTime = fade,
            HighPass = 35,
            Release = fade,
            Distortion = 1,
        };

    /// <summary>The fading echo of a shot.</summary>
    public static Tone Tail(float gain = -12, float pitch = 1600, float fade = .4f, float at = .01f) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            StartTime = at,
            Attack = .006f,
            LowPass = pitch,
            LowPassTo = pitch * .2f,
            FilterSweepTime = fade,
            HighPass = 90,
            Release = fade,
            UnisonVoices = 2,
            UnisonWidth = 1,
        };

    /// <summary>
    /// Attack and release split the length 40 to 60 and there is no hold, so the tone swells and
    /// fades in exactly the given seconds. The sweep takes 1.4 times as long, so the band is still
    /// moving when the sound is gone and never rests on its end pitch. With .5 seconds: .2 up, .3
    /// down, a sweep of .7.
    /// </summary>
    public static Tone Whoosh(float gain, float from, float to, float seconds, float at = 0) =>
        new()
        {
            Waveform = Noise,
            Gain = gain - 2,
            StartTime = at,
            Attack = seconds * .4f,
            Release = seconds * .6f,
            BandPass = from,
            BandPassTo = to,
            FilterSweepTime = seconds * 1.4f,
            Resonance = 1.4f,
            UnisonVoices = 2,
            UnisonWidth = .7f,
        };

    /// <summary>A small piece of metal that is hit.</summary>
    public static Tone Clink(float gain, float pitch, float fade = .12f, float at = 0) =>
        new()
        {
            Gain = gain,
            StartTime = at,
            Pitch = pitch,
            ModulationRatio = 2.76f,
            ModulationDepth = 2.4f,
            ModulationDecay = fade * .6f,
            Release = fade,
        };

    /// <summary>
    /// The modulator runs at 3.5 times the pitch, which adds partials that don't line up with the
    /// note, as in real bells. They die within .35 of the fade, .245 by default, and leave a purer
    /// ring. Bar uses the whole ratio 4 and a fixed .05 instead, so it stays woody however long it
    /// fades.
    /// </summary>
    public static Tone Bell(string note, float at = 0, float gain = 0, float fade = .7f) =>
        new()
        {
            Gain = gain,
            StartTime = at,
            Pitch = Hertz(note),
            ModulationRatio = 3.5f,
            ModulationDepth = 1.3f,
            ModulationDecay = fade * .35f,
            Release = fade,
            Attack = .002f,
        };

    /// <summary>A wooden bar that is struck.</summary>
    public static Tone Bar(string note, float at = 0, float gain = 0, float fade = .3f) =>
        new()
        {
            Gain = gain,
            StartTime = at,
            Pitch = Hertz(note),
            ModulationRatio = 4,
            ModulationDepth = .7f,
            ModulationDecay = .05f,
            Release = fade,
            Attack = .002f,
        };

    /// <summary>
    /// The seconds are the hold alone: attack and release add .28, so a horn of .9 sounds for 1.18.
    /// The filter takes a fixed .25 to open, so a much shorter note stays darker.
    /// </summary>
    public static Tone Horn(string note, float at, float seconds, float gain = -4) =>
        new()
        {
            Waveform = Saw,
            Gain = gain,
            StartTime = at,
            Pitch = Hertz(note),
            Attack = .03f,
            Hold = seconds,
            Release = .25f,
            LowPass = 600,
            LowPassTo = 2600,
            FilterSweepTime = .25f,
            UnisonVoices = 3,
            Detune = 9,
            UnisonWidth = .6f,
            VibratoDepth = .08f,
        };

    /// <summary>
    /// The count goes into Pitch, which Crackle reads in place of a musical pitch. Hold and release
    /// share the seconds 30 to 70, and the band sits at 1.5 times the given limit, 2700 by default.
    /// </summary>
    public static Tone Sparks(float gain, float many, float seconds, float at = 0, float above = 1800) =>
        new()
        {
            Waveform = Crackle,
            Gain = gain,
            StartTime = at,
            Pitch = many,
            Attack = .003f,
            Hold = seconds * .3f,
            Release = seconds * .7f,
            BandPass = above * 1.5f,
            Resonance = 1,
            UnisonVoices = 2,
            UnisonWidth = 1,
        };

    /// <summary>A voice: a rough tone and breath, shaped by the same vowels.</summary>
    public static Tone[] Throat(string vowels, float pitch, float pitchTo, float seconds, float size, float rough = .5f, float at = 0, float gain = 0) =>
        [
            new()
            {
                // Roughness drives drift, modulation, tremolo and distortion together. At the
                // default .5 they are 2.5, 1.5, a rate of 28.5 with depth .275, and 1; at 0 the
                // modulation, tremolo and distortion vanish. The breath below rises from -11 to
                // -8.5 at .5, and its own rate of 31 keeps the two from throbbing in step. Attack,
                // hold and release add up to 1.12 times the seconds, so the voice outlasts its
                // pitch slide.
                Waveform = Saw,
                Gain = gain,
                StartTime = at,
                Pitch = pitch,
                PitchTo = pitchTo,
                PitchSweepTime = seconds,
                PitchDrift = 1 + 3 * rough,
                ModulationRatio = .5f,
                ModulationDepth = 3 * rough,
                Attack = seconds * .12f,
                Hold = seconds * .4f,
                Release = seconds * .6f,
                Vowels = vowels,
                ThroatLength = size,
                TremoloRate = 24 + 9 * rough,
                TremoloDepth = .55f * rough,
                Distortion = 2 * rough,
            },
            new()
            {
                Waveform = Noise,
                Gain = gain - 11 + 5 * rough,
                StartTime = at,
                Attack = seconds * .2f,
                Hold = seconds * .3f,
                Release = seconds * .6f,
                Vowels = vowels,
                ThroatLength = size,
                TremoloRate = 31,
                TremoloDepth = .5f * rough,
                UnisonVoices = 2,
                UnisonWidth = .5f,
            },
        ];

    /// <summary>
    /// A larger size divides pitches and multiplies lengths, so size 2 turns the Thump into 55 over
    /// .6 and the Tail into 1100 over 3.4. The Crack stays the same at any size and keeps the start
    /// sharp. Size must be above 0, because it is a divisor.
    /// </summary>
    public static SoundRecipe Boom(float size, params Tone[] more) =>
        new([
            Crack(-1, 1800, .05f),
            Bark(3, 700 / size, .22f * size),
            Thump(4, 110 / size, .3f * size),
            Body(4, 230 / size, 1.8f * size),
            Tail(-1, 2200 / size, 1.7f * size),
            Sparks(-14, 60, .8f * size, .08f, 900),
            .. more,
        ])
        {
            Distortion = 1.6f,
            ReverbLevel = .12f,
            ReverbSeconds = .9f,
            Variants = 4,
            Gain = 1,
            MaxVoices = 3,
        };

    /// <summary>Changes the volume by this many decibels. Below 0 it gets quieter.</summary>
    public static SoundRecipe Louder(this SoundRecipe recipe, float by)
    {
        // Adds to the gain already there instead of replacing it, so chained calls add up: a Boom
        // at 1 goes to -2 after -3, and to -5 after another -3.
        recipe.Gain += by;
        return recipe;
    }
}
