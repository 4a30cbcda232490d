/*
 * Builds short percussion sounds as arrays of Tone layers, mostly a pitched body, a burst of
 * filtered noise, or both. Pitches here are the real ones in hertz and not relative to an A of
 * 440. Bodies that imitate a struck skin or a heavy thud start high and drop fast, because the
 * drop is what the ear takes for the blow. Where a method takes a pitch, the pitched layers are
 * computed from it, while noise layers keep fixed filter bands.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Percussion without a drum kit. It is written at the pitch at which it sounds.</summary>
static class Percussion
{
    /// <summary>Boots on wooden planks.</summary>
    public static Tone[] Boots() =>
        [
            new()
            {
                // The pitch drops almost an octave within .05, well inside the release of .16, so
                // most of the thud is heard at 62. The noise has a shorter release, .09, and gives
                // the scrape of the sole at the start.
                Pitch = 120,
                PitchTo = 62,
                PitchSweepTime = .05f,
                Release = .16f,
                Distortion = .6f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -7,
                BandPass = 330,
                Resonance = 2,
                Release = .09f,
                UnisonVoices = 2,
                UnisonWidth = .6f,
            },
        ];

    public static Tone[] Tambourine() =>
        [
            new()
            {
                // The two filters leave a band from 4200 to 8500. A tremolo of 43 a second is too
                // fast to hear as a beat: five or six dips fall within the release and break the
                // noise into a rattle.
                Waveform = Noise,
                Attack = .004f,
                Release = .13f,
                HighPass = 4200,
                LowPass = 8500,
                TremoloRate = 43,
                TremoloDepth = .7f,
                Pan = .3f,
            },
        ];

    public static Tone[] Woodblock(float pitch = 780) =>
        [
            new()
            {
                // A ratio of 1.6 puts the modulation at 1248 for the default pitch, which is no
                // whole multiple and so sounds like wood. It decays in .02, and the rest of the
                // release is a nearly pure tone.
                Pitch = pitch,
                ModulationRatio = 1.6f,
                ModulationDepth = 1.2f,
                ModulationDecay = .02f,
                Release = .07f,
            },
        ];

    /// <summary>
    /// Makes two clicks from the two start times. The gain derives from the time: 0 * -150 is 0 for
    /// the first and .028 * -150 is -4.2 for the second, so a later click is a quieter one. The
    /// release of .035 is longer than the gap, and the clicks overlap into one clack.
    /// </summary>
    public static Tone[] Castanets() =>
        [
            .. ((float[])[0, .028f]).Select(at => new Tone
            {
                Waveform = Noise,
                StartTime = at,
                Gain = at * -150,
                BandPass = 2300,
                Resonance = 3,
                Release = .035f,
                Pan = .35f,
            }),
        ];

    /// <summary>Drum brushes.</summary>
    public static Tone[] Brush() =>
        [
            new()
            {
                // The slow attack of .018 turns the noise into a sweep and not a hit. The layer at
                // 330 adds a soft tap beneath it.
                Waveform = Noise,
                Attack = .018f,
                Release = .1f,
                HighPass = 900,
                LowPass = 5200,
                Pan = -.15f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -9,
                BandPass = 330,
                Release = .05f,
            },
        ];

    /// <summary>An empty oil drum.</summary>
    public static Tone[] Barrel(float pitch = 96) =>
        [
            new()
            {
                // By default the body falls from 124.8 to 96 and the second layer rings at 278.4.
                // The factors 2.9 and 1.47 are not whole numbers, which makes the ring metallic;
                // both layers follow pitch, so the drum keeps its character when it is retuned.
                Pitch = pitch * 1.3f,
                PitchTo = pitch,
                PitchSweepTime = .04f,
                Release = .4f,
                Distortion = 1,
            },
            new()
            {
                Gain = -7,
                Pitch = pitch * 2.9f,
                ModulationRatio = 1.47f,
                ModulationDepth = 2.5f,
                ModulationDecay = .15f,
                Release = .35f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -12,
                LowPass = 1500,
                Release = .04f,
            },
        ];

    /// <summary>Steam from a valve.</summary>
    public static Tone[] Steam() =>
        [
            new()
            {
                // Attack, hold and release add up to .56 and the filter sweep takes .5, so the
                // hiss sinks for nearly as long as it can be heard.
                Waveform = Noise,
                Attack = .03f,
                Hold = .08f,
                Release = .45f,
                BandPass = 4200,
                BandPassTo = 1900,
                FilterSweepTime = .5f,
                UnisonVoices = 2,
                UnisonWidth = .9f,
            },
        ];

    /// <summary>A conga.</summary>
    public static Tone[] Conga(float pitch = 190) =>
        [
            new()
            {
                // The skin starts a quarter above its pitch, 237.5 for the default 190, and
                // settles within .02. The noise is the slap of the hand and fades long before the
                // tone.
                Pitch = pitch * 1.25f,
                PitchTo = pitch,
                PitchSweepTime = .02f,
                Release = .2f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -14,
                BandPass = 900,
                Release = .025f,
            },
        ];

    /// <summary>An electronic beat: a tone that falls to a low pitch.</summary>
    public static Tone[] Pulse() =>
        [
            new()
            {
                // The fall takes .045 and the hold .1, so the pitch has reached 43 before the
                // release begins and the tail is a steady low tone.
                Pitch = 190,
                PitchTo = 43,
                PitchSweepTime = .045f,
                Hold = .1f,
                Release = .3f,
            },
        ];

    /// <summary>A click with a little noise, like a cheap drum machine.</summary>
    public static Tone[] Tick() =>
        [
            new()
            {
                // One square wave makes the whole click. Its pitch drops for half of the release,
                // which is too short for a note to be heard.
                Waveform = Square,
                Pitch = 2100,
                PitchTo = 900,
                PitchSweepTime = .01f,
                Release = .02f,
                LowPass = 6000,
                Pan = .25f,
            },
        ];
}
