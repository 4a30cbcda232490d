/*
 * Builds the recipes for a turret's whole life: it is set up, fires in one of three ways and
 * breaks down. Shared tones supply the impacts, and tones written out in place supply the motors,
 * the beam and the fire. Within a recipe the start times put the parts in order, and the recipe's
 * gain then sets its level against the other sounds. The three firing recipes sit lowest, at -8,
 * -13 and -10, and the methods don't call each other.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of turrets. They fire constantly beside the hero, so they are much quieter than his gun.</summary>
static class TurretSounds
{
    /// <summary>
    /// The Body gives the shot its weight: its low-pass falls from 640 to 192 over .5, long after
    /// the Crack is gone. The faint Clink at .03 follows as the moving metal.
    /// </summary>
    [Sound("turret_fire")]
    static SoundRecipe Fire() =>
        new(Crack(-3, 2200, .025f), Bark(0, 1050, .09f), Thump(-4, 200, .08f), Body(5, 640, .5f), Clink(-15, 1500, .04f, .03f))
        {
            Variants = 6,
            Gain = -8,
            MaxVoices = 2,
        };

    /// <summary>
    /// The pitch doesn't move, so the beam gets its life from three detuned voices and a fast
    /// tremolo. It lasts .2 in all.
    /// </summary>
    [Sound("turret_laser")]
    static SoundRecipe Laser() =>
        new(
            new Tone
            {
                Waveform = Saw,
                Pitch = 330,
                Attack = .02f,
                Hold = .1f,
                Release = .08f,
                LowPass = 1900,
                Resonance = 2,
                UnisonVoices = 3,
                Detune = 18,
                TremoloRate = 30,
                TremoloDepth = .3f,
            }
        )
        {
            Gain = -13,
            MaxVoices = 2,
        };

    /// <summary>
    /// One puff lasts .29, and its slow attack lets repeated puffs run into each other as a steady
    /// flame.
    /// </summary>
    [Sound("turret_flames")]
    static SoundRecipe Flames() =>
        new(
            new Tone
            {
                Waveform = Noise,
                Attack = .05f,
                Hold = .08f,
                Release = .16f,
                LowPass = 1100,
                HighPass = 120,
                TremoloRate = 19,
                TremoloDepth = .4f,
                UnisonVoices = 2,
                UnisonWidth = .8f,
            }
        )
        {
            Variants = 3,
            Gain = -10,
            MaxVoices = 3,
        };

    /// <summary>The turret unfolds its legs, raises its head and beeps.</summary>
    [Sound("turret_born")]
    static SoundRecipe Born() =>
        new(
            Thump(0, 130, .14f),
            Clink(-4, 620, .1f, .1f),
            Clink(-4, 780, .1f, .24f),
            new()
            {
                Waveform = Saw,
                Gain = -12,
                StartTime = .4f,
                Pitch = 120,
                PitchTo = 420,
                PitchSweepTime = .6f,
                Attack = .05f,
                Hold = .45f,
                Release = .15f,
                LowPass = 1600,
                TremoloRate = 40,
                TremoloDepth = .4f,
            },
            Bar("a5", 1.1f, -6, .1f),
            Bar("e6", 1.2f, -6, .2f)
        )
        {
            // The motor above starts at .4 and is over at 1.05, just before the first beep at 1.1.
            // Lengthen it and the beeps must move too.
            Gain = -3,
        };

    /// <summary>
    /// The motor winds down from 380 to 60 over .7, exactly its hold plus release. The Thump and
    /// Clink land at .65 and .68, as it dies, so the turret seems to drop when its power fails.
    /// </summary>
    [Sound("turret_end")]
    static SoundRecipe End() =>
        new(
            Sparks(-4, 160, .5f),
            new()
            {
                Waveform = Saw,
                Gain = -9,
                Pitch = 380,
                PitchTo = 60,
                PitchSweepTime = .7f,
                Hold = .3f,
                Release = .4f,
                LowPass = 1400,
                TremoloRate = 26,
                TremoloDepth = .5f,
            },
            Thump(-2, 120, .15f, .65f),
            Clink(-6, 540, .14f, .68f)
        )
        {
            Gain = -5,
        };
}
