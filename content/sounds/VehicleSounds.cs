/*
 * Builds the recipes for engines, a tank's gun and a passing train. Car and Tank both go through
 * Engine, which layers a low tone, a rough copy of it, noise and crackle, and appends any extra
 * tones the caller hands in. The cannon and the train are written out directly, and their start
 * times and envelopes decide how the parts follow each other.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of vehicles.</summary>
static class VehicleSounds
{
    /// <summary>
    /// The strokes are half the pitch, 31 to 62, as they are in Tank with 22 to 44. That matches
    /// the modulator in the pistons, which also runs at half the pitch, so keep this ratio for a
    /// new vehicle.
    /// </summary>
    [Sound("car_run")]
    static SoundRecipe Car() => Engine(62, 31);

    [Sound("tank_run")]
    static SoundRecipe Tank() =>
        Engine(
            44,
            22,
            new Tone
            {
                Waveform = Noise,
                Gain = -8,
                Attack = .3f,
                Hold = 2,
                Release = .2f,
                BandPass = 1900,
                Resonance = 3,
                TremoloRate = 11,
                TremoloDepth = .95f,
            }
        );

    /// <summary>An engine that starts for half a second, then runs evenly.</summary>
    static SoundRecipe Engine(float pitch, float strokes, params Tone[] more)
    {
        // The pitch climbs from .55 of its goal, 34.1 to 62 for the car, and arrives at .45. The
        // hold lasts until 2.23, which leaves nearly 1.8 of even running.
        var running = new Tone
        {
            Pitch = pitch * .55f,
            PitchTo = pitch,
            PitchSweepTime = .45f,
            Attack = .03f,
            Hold = 2.2f,
            Release = .2f,
            Distortion = 2,
        };
        // Copies the start, sweep and envelope from the tone above, so both layers rev up as one
        // engine. A change to those values there changes this layer too.
        var pistons = running with
        {
            Waveform = Saw,
            ModulationRatio = .5f,
            ModulationDepth = 3,
            LowPass = 900,
            Resonance = 1.3f,
            TremoloRate = strokes,
            TremoloDepth = .35f,
            UnisonVoices = 2,
            UnisonWidth = .4f,
            Distortion = 1.5f,
        };
        var exhaust = new Tone
        {
            Waveform = Noise,
            Gain = -9,
            Attack = .05f,
            Hold = 2.2f,
            Release = .2f,
            LowPass = 1600,
            HighPass = 200,
            TremoloRate = strokes,
            TremoloDepth = .7f,
            UnisonVoices = 2,
            UnisonWidth = 1,
        };
        // Extra tones come last and are not fitted to the engine: Tank's noise has its own
        // envelope of 2.5, close to the 2.43 of the main tones.
        return new([pistons, running, exhaust, Sparks(-8, 90, .3f, 0, 300), .. more])
        {
            PitchVariation = 0,
            Gain = -8,
            MaxVoices = 1,
        };
    }

    /// <summary>
    /// Four tones make the blast at once or nearly so, and the quiet Clink at .45 is heard after
    /// it, when the Thump has already faded.
    /// </summary>
    [Sound("tank_fire")]
    static SoundRecipe Cannon() =>
        new(Crack(0, 1400, .06f), Bark(2, 480, .22f), Thump(5, 120, .36f), Tail(-6, 1700, .7f), Clink(-18, 620, .12f, .45f))
        {
            Distortion = 1.5f,
            Variants = 3,
        };

    /// <summary>A distant horn, then the wheels on the rails.</summary>
    [Sound("train_pass")]
    static SoundRecipe Train() =>
        new(
            Horn("d#4", .2f, .9f, -9),
            Horn("f#4", .2f, .9f, -10),
            new()
            {
                Waveform = Noise,
                StartTime = .8f,
                Attack = 1.8f,
                Hold = 1.8f,
                Release = 2,
                LowPass = 420,
                HighPass = 50,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            new()
            {
                Waveform = Noise,
                Gain = -5,
                StartTime = 1.2f,
                Attack = 1.4f,
                Hold = 1.8f,
                Release = 1.6f,
                BandPass = 1100,
                Resonance = 2,
                TremoloRate = 6,
                TremoloDepth = .95f,
            }
        )
        {
            // The horn is over by 1.38. Rumble and wheels start apart, at .8 and 1.2, but their
            // attacks differ so that both are full from 2.6 to 4.4, when the train is closest. The
            // wheels fade out at 6 and the rumble at 6.4.
            Gain = -7,
            MaxVoices = 1,
            ReverbLevel = .15f,
        };
}
