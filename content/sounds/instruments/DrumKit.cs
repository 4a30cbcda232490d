/*
 * Builds the tones of single drum strokes, one method for each drum, with no calls between them
 * and no shared state. Each returns a new array whose tones sound together as one stroke. Skins
 * are tones whose pitch drops quickly, and hats, shaker and clap are filtered noise; snare, crash
 * and anvil mix noise with a pitched tone. Releases are fixed, so a drum keeps its length whatever
 * the tempo, and Riser alone is given a duration.
 */
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>A drum kit. Drums are written at the pitch at which they sound.</summary>
static class DrumKit
{
    public static Tone[] Kick(float pitch = 165) =>
        [
            new()
            {
                // The pitch drops to 47 within .07, and the ear takes that fall as a punch. The
                // pitch passed in sets where it starts, so it should be well above 47. The noise
                // below lasts .012 and is the click of the beater.
                Pitch = pitch,
                PitchTo = 47,
                PitchSweepTime = .07f,
                Hold = .04f,
                Release = .28f,
                Distortion = .8f,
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
                // There is no noise layer or distortion here, and the attack of .004 rounds off
                // the start, so this kick has no click.
                Pitch = 105,
                PitchTo = 46,
                PitchSweepTime = .06f,
                Attack = .004f,
                Release = .3f,
            },
        ];

    public static Tone[] Snare() =>
        [
            new()
            {
                // The layers end one after another: the body noise at .07, the drum tone at .12
                // and these bright wires at .2. Their upper limit sinks from 9000 to 5000, so the
                // stroke darkens as it fades.
                Waveform = Noise,
                Gain = -6,
                HighPass = 1100,
                LowPass = 9000,
                LowPassTo = 5000,
                Release = .2f,
                UnisonVoices = 2,
                UnisonWidth = .5f,
            },
            new()
            {
                Gain = -3,
                Pitch = 330,
                PitchTo = 185,
                PitchSweepTime = .03f,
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
    /// Several hands never meet exactly, so four bursts start .011 apart, at 0, .011, .022 and
    /// .033. The first three last .03 and overlap, and the last rings for .18 as the room.
    /// </summary>
    public static Tone[] Clap() =>
        [
            .. Enumerable
                .Range(0, 4)
                .Select(i => new Tone
                {
                    Waveform = Noise,
                    Gain = -6,
                    StartTime = i * .011f,
                    BandPass = 1500,
                    Resonance = 1,
                    Release = i == 3 ? .18f : .03f,
                    UnisonVoices = 2,
                    UnisonWidth = .8f,
                }),
        ];

    public static Tone[] Hat() =>
        [
            new()
            {
                // Shares its pan of .2 with OpenHat, so both seem to come from the same pair of
                // cymbals.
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
                // The hold and longer release make it last .33 against .05 for Hat, and slightly
                // lower filters make it fuller.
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
                // The attack of .02 lets the grains slide in instead of striking. It sits on the
                // other side from the hats, which keeps the two patterns apart.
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
                // The noise carries the wash for 2.2. The quiet square below it adds a metallic
                // shimmer, since its modulator at 1.37 times the pitch gives clashing partials,
                // and is gone .6 earlier.
                Waveform = Noise,
                HighPass = 3200,
                LowPass = 10000,
                Release = 2.2f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            new()
            {
                Waveform = Square,
                Gain = -19,
                Pitch = 3170,
                ModulationRatio = 1.37f,
                ModulationDepth = 6,
                Release = 1.6f,
                HighPass = 3000,
            },
        ];

    public static Tone[] Tom(float pitch) =>
        [
            new()
            {
                // Starts at 1.7 times the given pitch and settles on it within .06, so Tom(70)
                // falls from 119 to 70. The argument is therefore the note that is heard.
                Pitch = pitch * 1.7f,
                PitchTo = pitch,
                PitchSweepTime = .06f,
                Release = .35f,
                Distortion = .5f,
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
                // The ratio 2.76 gives partials that fit no scale, the mark of struck metal. The
                // modulation fades in .1, so the hard clang softens into a plainer ring.
                Pitch = 610,
                ModulationRatio = 2.76f,
                ModulationDepth = 5,
                ModulationDecay = .1f,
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

    /// <summary>A rising sound that lasts as long as its note and leads to the next part.</summary>
    public static Tone[] Riser(float seconds) =>
        [
            new()
            {
                // The attack fills the whole length, so the peak comes just as the note ends, and
                // the release cuts it off in .05. The sweep takes 2.5 times as long and is still
                // climbing at that moment: with 4 seconds it is 4 into a sweep of 10. Pass the
                // note's real length, or the peak misses the next part.
                Waveform = Noise,
                Attack = seconds,
                Release = .05f,
                BandPass = 600,
                BandPassTo = 7000,
                FilterSweepTime = seconds * 2.5f,
                Resonance = 2,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
        ];
}
