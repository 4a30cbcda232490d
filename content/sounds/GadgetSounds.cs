/*
 * Builds the sounds of a stage's machines, traps and goals as SoundRecipes, from tones that start
 * together or at small delays. The methods are independent and keep no state, and the Sound
 * attribute holds the name of each. Only the two pad sounds share a helper, Motor, which makes one
 * swept saw tone. In the longer sounds the layers are matched by their times, where attack, hold
 * and release add up to a tone's length, so a change to one layer often needs a change to its
 * neighbours.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of a stage's gadgets and objectives.</summary>
static class GadgetSounds
{
    /// <summary>
    /// The times scale with seconds: attack, hold and release make .03 + 1.1 × seconds, so the
    /// pitch sweep ends shortly before the tone does. For .45 that is .03 + .27 + .225 = .525. With
    /// from below to the motor starts up; with from above to it runs down.
    /// </summary>
    static Tone Motor(float from, float to, float seconds, float gain = -6) =>
        new()
        {
            Waveform = Saw,
            Gain = gain,
            StartTime = .03f,
            Pitch = from,
            PitchTo = to,
            PitchSweepTime = seconds,
            Attack = .03f,
            Hold = seconds * .6f,
            Release = seconds * .5f,
            LowPass = 1500,
            UnisonVoices = 2,
        };

    [Sound("pad_on")]
    static SoundRecipe PadOn() => new(Thump(0, 150, .12f), Clink(-5, 620, .1f), Motor(70, 260, .45f), Bell("e6", .3f, -10, .4f)) { ReverbLevel = .08f };

    /// <summary>
    /// The motor runs downwards here, from 220 to 50. Its hold is over at .42, so the thump at .5
    /// lands in the fade as the final stop.
    /// </summary>
    [Sound("pad_off")]
    static SoundRecipe PadOff() => new(Motor(220, 50, .6f), Thump(-3, 110, .14f, .5f)) { Gain = -4 };

    [Sound("hold_tick")]
    static SoundRecipe Tick() => new(Bar("a5", fade: .07f), Clink(-14, 2100, .03f)) { Gain = -8 };

    [Sound("spikes")]
    static SoundRecipe Spikes() =>
        new(Whoosh(-4, 1800, 5200, .08f), Clink(0, 1320, .22f, .04f), Clink(-4, 2050, .2f, .05f), Thump(-3, 160, .08f, .04f))
        {
            Variants = 3,
            Gain = -9,
            MaxVoices = 2,
        };

    /// <summary>
    /// The band at 2300 lies above the whole sweep from 380 to 690, so it is mainly the saw wave's
    /// overtones that get through, and the blade screeches instead of humming. Attack, hold and
    /// release make 2, which is also where sparks of 1.9 end if they start at .1.
    /// </summary>
    [Sound("saw")]
    static SoundRecipe Blade() =>
        new(
            new()
            {
                Waveform = Saw,
                Pitch = 380,
                PitchTo = 690,
                PitchSweepTime = .5f,
                Attack = .2f,
                Hold = 1.2f,
                Release = .6f,
                BandPass = 2300,
                Resonance = 1.2f,
                TremoloRate = 46,
                TremoloDepth = .5f,
                VibratoDepth = .4f,
                VibratoRate = 1,
                Distortion = 1.5f,
            },
            Sparks(-9, 200, 1.9f, .1f, 3000)
        )
        {
            Gain = -11,
            MaxVoices = 2,
        };

    [Sound("fireball")]
    static SoundRecipe Fireball() =>
        new(Thump(0, 120, .16f), Whoosh(0, 300, 1300, .4f), Sparks(-12, 120, .4f, .05f, 1200))
        {
            Variants = 3,
            Gain = -6,
            MaxVoices = 3,
        };

    [Sound("drum_lit")]
    static SoundRecipe DrumLit() => new(Clink(-2, 240, .3f), Whoosh(0, 250, 1500, .5f), Sparks(-7, 90, 2.2f, .2f, 1400)) { Variants = 2, Gain = -3 };

    /// <summary>
    /// Boom returns a finished recipe and takes extra tones after its first number. The clinks at
    /// .45 and .7 are metal landing after the blast.
    /// </summary>
    [Sound("drum_blast")]
    static SoundRecipe DrumBlast() => Boom(1.4f, Clink(-4, 170, .5f), Clink(-13, 430, .3f, .45f), Clink(-17, 390, .25f, .7f));

    /// <summary>
    /// The bells at .26 and .32 come in as the .3 sweep reaches 1500, so the rise seems to end in a
    /// chime.
    /// </summary>
    [Sound("portal")]
    static SoundRecipe Portal() =>
        new(
            new()
            {
                Pitch = 180,
                PitchTo = 1500,
                PitchSweepTime = .3f,
                ModulationRatio = 1.5f,
                ModulationDepth = 1.5f,
                Attack = .04f,
                Hold = .15f,
                Release = .3f,
                VibratoDepth = .8f,
                VibratoRate = 18,
            },
            Whoosh(-3, 500, 5000, .35f),
            Bell("b6", .26f, -6, .7f),
            Bell("f#7", .32f, -10, .7f)
        )
        {
            ReverbLevel = .2f,
            EchoLevel = .2f,
            MaxVoices = 1,
        };

    /// <summary>
    /// The HighPass at 200 thins out the square wave's own pitch of 100 and leaves the buzz of its
    /// overtones.
    /// </summary>
    [Sound("pylon")]
    static SoundRecipe Pylon() =>
        new(
            Crack(-2, 2600, .05f),
            Sparks(-2, 380, 1.2f, 0, 2200),
            new()
            {
                Waveform = Square,
                Gain = -4,
                Pitch = 100,
                PitchDrift = 2,
                Hold = .6f,
                Release = 1,
                HighPass = 200,
                LowPass = 2400,
                TremoloRate = 50,
                TremoloDepth = .6f,
                Distortion = 2,
            }
        )
        {
            Gain = -5,
            MaxVoices = 2,
        };

    /// <summary>
    /// The noise and the saw need the same TremoloRate, or the blades would chop out of step. All
    /// three tones last 4.6: the whine as .8 + 1.8 + 2, the others as .6 + 2 + 2.
    /// </summary>
    [Sound("helicopter")]
    static SoundRecipe Helicopter() =>
        new(
            new()
            {
                Waveform = Noise,
                Gain = 4,
                Attack = .6f,
                Hold = 2,
                Release = 2,
                LowPass = 520,
                TremoloRate = 13,
                TremoloDepth = 1,
                Distortion = 2,
            },
            new()
            {
                Waveform = Saw,
                Gain = -5,
                Pitch = 58,
                PitchTo = 50,
                PitchSweepTime = 3,
                Attack = .6f,
                Hold = 2,
                Release = 2,
                LowPass = 300,
                TremoloRate = 13,
                TremoloDepth = .9f,
            },
            new()
            {
                Gain = -26,
                Pitch = 2900,
                PitchTo = 2500,
                PitchSweepTime = 3,
                Attack = .8f,
                Hold = 1.8f,
                Release = 2,
                PitchDrift = .3f,
            }
        )
        {
            MaxVoices = 1,
        };

    /// <summary>
    /// The whistle lasts .3 + .9 + 1 = 2.2, from .15 to 2.35. It climbs for the first .9 and then
    /// stays at 1760 while it fades.
    /// </summary>
    [Sound("pot_whistle")]
    static SoundRecipe Whistle() =>
        new(
            Thump(0, 140, .2f),
            Clink(-4, 520, .4f),
            Whoosh(-2, 600, 3200, 2.2f),
            new()
            {
                StartTime = .15f,
                Gain = -9,
                Pitch = 900,
                PitchTo = 1760,
                PitchSweepTime = .9f,
                Attack = .3f,
                Hold = .9f,
                Release = 1,
                VibratoDepth = .2f,
                VibratoRate = 9,
            }
        )
        {
            Gain = -4,
            ReverbLevel = .2f,
        };

    /// <summary>
    /// The notes climb a c major chord in steps of about .09, with the bell on the upper c as their
    /// goal.
    /// </summary>
    [Sound("rescued")]
    static SoundRecipe Rescued() =>
        new(Thump(-5, 140, .1f), Bar("c5", .02f), Bar("e5", .11f), Bar("g5", .2f), Bell("c6", .3f, -2)) { ReverbLevel = .12f, Gain = -2 };
}
