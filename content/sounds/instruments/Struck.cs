/*
 * Builds struck instruments by adding up fading overtones. Each instrument uses Partial, which
 * turns a multiple of 440 into a tone, and several add Knock for the noise of the hammer. Higher
 * overtones are mostly given a lower gain and a shorter fade, so that a note starts bright and
 * ends pure. Piano also takes two plucked strings at 439 and 441.6, which beat 2.6 times a second
 * at the A, and puts the lower on one side and the higher on the other.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>Bars, bells and strings that are struck. They are written for an A of 440 hertz.</summary>
static class Struck
{
    /// <summary>An overtone at a multiple of the pitch, which fades by itself.</summary>
    static Tone Partial(float times, float gain, float seconds, float flutter = 0) =>
        new()
        {
            Pitch = 440 * times,
            Gain = gain,
            Attack = .002f,
            Sustain = 0,
            Decay = seconds,
            Release = MathF.Min(.5f, seconds * .4f),
            Hold = seconds * .3f,
            TremoloRate = flutter,
            TremoloDepth = .45f,
        };

    /// <summary>
    /// Gives the noise of a hammer or mallet. The pitch is the middle of the noise band in hertz,
    /// not a multiple like the first argument of Partial.
    /// </summary>
    static Tone Knock(float gain, float pitch, float fade) =>
        new()
        {
            Waveform = Noise,
            Gain = gain,
            BandPass = pitch,
            Resonance = 1.5f,
            Release = fade,
        };

    /// <summary>A vibraphone.</summary>
    public static Tone[] Vibes() => [Partial(1, 0, 2.6f, 5.3f), Partial(4, -14, .5f, 5.3f), Partial(10, -24, .08f)];

    /// <summary>
    /// Partial(4, -10, .09f) sounds at 1760, with a hold of .027 and a release of .036, and is gone
    /// long before the ground tone, which fades in .55. That difference makes the bar sound like
    /// wood.
    /// </summary>
    public static Tone[] Marimba() => [Partial(1, 0, .55f), Partial(4, -10, .09f), Knock(-20, 700, .02f)];

    /// <summary>A musical box.</summary>
    public static Tone[] MusicBox() => [Partial(1, 0, 1.3f), Partial(2.01f, -14, .5f), Partial(5.4f, -13, .18f), Knock(-22, 3500, .01f)];

    /// <summary>
    /// Partial limits its release to .5, a limit that is reached from 1.25 seconds on. The ground
    /// tone here would get 1.5 * .4 = .6 and so gets .5.
    /// </summary>
    public static Tone[] Celesta() => [Partial(1, 0, 1.5f), Partial(3, -15, .4f), Partial(4, -12, .5f), Knock(-24, 1800, .015f)];

    /// <summary>Tubular bells, with an impure octave below each tone.</summary>
    public static Tone[] Chimes() =>
        [Partial(1, 0, 3.2f), Partial(.5f, -8, 3.6f), Partial(1.19f, -9, 2.2f), Partial(1.5f, -10, 2), Partial(2.02f, -6, 1.8f), Partial(2.7f, -14, .7f)];

    /// <summary>Drops on a thin metal plate.</summary>
    public static Tone[] Drip() =>
        [
            new()
            {
                // The pitch jumps up from 300 to 440 within .025, as a drop does, where a drum
                // would fall. The multiple 2.76 puts the overtone at 1214.4, outside the harmonic
                // series, which gives the metal.
                Pitch = 300,
                PitchTo = 440,
                PitchSweepTime = .025f,
                Attack = .002f,
                Sustain = 0,
                Decay = .22f,
                Release = .14f,
            },
            Partial(2.76f, -17, .12f),
        ];

    /// <summary>An old piano that is slightly out of tune.</summary>
    public static Tone[] Piano() =>
        [
            .. ((float[])[439, 441.6f]).Select(pitch => new Tone
            {
                Waveform = Pluck,
                Pitch = pitch,
                Hold = .5f,
                Release = .25f,
                LowPass = 3600,
                Pan = pitch > 440 ? .3f : -.3f,
            }),
            Partial(1, -5, 1.2f),
            Partial(2, -13, .7f),
            Knock(-22, 420, .03f),
        ];

    public static Tone[] Timpani() =>
        [
            new()
            {
                // The skin is struck a little over a semitone sharp and settles in .12. This layer
                // is written out because Partial has neither a glide nor distortion. The overtones
                // at 1.5 and 1.98 do not glide, so the drum has a definite pitch from the first
                // moment.
                Pitch = 470,
                PitchTo = 440,
                PitchSweepTime = .12f,
                Attack = .003f,
                Sustain = 0,
                Decay = 1.1f,
                Hold = .3f,
                Release = .5f,
                Distortion = .6f,
            },
            Partial(1.5f, -9, .6f),
            Partial(1.98f, -13, .4f),
            Knock(-12, 260, .06f),
        ];
}
