/*
 * Builds the sounds for pets' shots, hits and skills, each as a recipe of short tones that sound
 * together or follow one another. The recipes keep no shared state and are tied to their sounds by
 * the name in the Sound attribute. Guns go through Shot and blows through Hit, which add the
 * settings each group has in common. The skills at the end build their recipes directly, so
 * changes to Shot or Hit don't reach them.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>
/// The sounds of pets. The code plays their guns and cries at a low volume, but their hits at full volume, so those are made quieter here.
/// </summary>
static class PetSounds
{
    /// <summary>
    /// The balance between the layers lies in each tone's own gain, while Gain here moves the whole
    /// shot. Raising it therefore changes the level of all four guns that use this, but not their
    /// mix.
    /// </summary>
    static SoundRecipe Shot(params Tone[] tones) =>
        new(tones)
        {
            Distortion = 1.3f,
            Variants = 6,
            Gain = 4,
            MaxVoices = 2,
            PitchVariation = .3f,
        };

    /// <summary>
    /// Unlike Shot, this takes the overall level from the caller, since blows differ widely: from
    /// -11 for the blade to 3 for the scythe.
    /// </summary>
    static SoundRecipe Hit(float loud, params Tone[] tones) =>
        new(tones)
        {
            Variants = 6,
            Gain = loud,
            MaxVoices = 2,
            PitchVariation = .6f,
        };

    /// <summary>
    /// The second crack and bark come .045 seconds after the first, so that two barrels are heard.
    /// Move these times together, or the second shot falls apart.
    /// </summary>
    [Sound("dog_fire")]
    static SoundRecipe Barrels() =>
        Shot(Crack(-2), Bark(0, 1050, .08f), Crack(-3, at: .045f), Bark(-1, 900, .09f, .045f), Thump(-2, 210, .12f), Body(4, 600, .38f, .045f));

    /// <summary>
    /// The two equal quiet clinks start at .4 and .5 seconds, well after the bang, as two separate
    /// ticks.
    /// </summary>
    [Sound("beetle_fire")]
    static SoundRecipe Cannon() =>
        Shot(Thump(4, 170, .24f), Bark(-2, 520, .14f), Clink(-14, 880, .3f), Clink(-20, 1900, .04f, .4f), Clink(-20, 1900, .04f, .5f));

    [Sound("beetle_burst")]
    static SoundRecipe Shell() => Hit(-7, Crack(-4, 1800, .05f), Bark(0, 1100, .14f), Thump(3, 190, .25f), Tail(-5, 3000, .5f));

    /// <summary>
    /// The pitch drops from 1150 to 420 within .07 seconds, before the release of .13 is over, so
    /// the end of the tone stays low.
    /// </summary>
    [Sound("drone_fire")]
    static SoundRecipe Sting() =>
        Shot(
            new()
            {
                Waveform = Square,
                Gain = -6,
                Pitch = 1150,
                PitchTo = 420,
                PitchSweepTime = .07f,
                Release = .13f,
                LowPass = 3600,
            },
            Crack(-5, 2400, .025f),
            Body(4, 680, .34f)
        );

    /// <summary>
    /// The pitch rises here, from 420 to 980, where the drone's falls. The modulation ratio of 1.41
    /// is not a whole number, so the overtones don't fit the pitch and it buzzes.
    /// </summary>
    [Sound("saucer_fire")]
    static SoundRecipe Spark() =>
        Shot(
            Sparks(-2, 480, .18f, 0, 1700),
            new()
            {
                Gain = -5,
                Pitch = 420,
                PitchTo = 980,
                PitchSweepTime = .14f,
                ModulationRatio = 1.41f,
                ModulationDepth = 2,
                Release = .18f,
            },
            Body(2, 900, .34f)
        );

    [Sound("punch")]
    static SoundRecipe Punch() => Hit(-10, Thump(-2, 160, .13f), Bark(-1, 1100, .09f), Body(5, 1500, .22f));

    [Sound("maniac_slam")]
    static SoundRecipe Slam() => Hit(-6, Thump(4, 105, .45f), Bark(0, 420, .25f), Tail(-5, 900, .7f), Sparks(-12, 50, .5f, .08f, 700));

    [Sound("blade_hit")]
    static SoundRecipe Cut() => Hit(-11, Crack(-2, 1800, .06f), Clink(-9, 2500, .14f), Body(3, 1100, .24f), Thump(-5, 200, .08f));

    [Sound("scythe_hit")]
    static SoundRecipe Reap() => Hit(3, Crack(-2, 2200, .07f), Thump(0, 130, .2f), Bell("g#5", .01f, -9, .5f));

    [Sound("robot_pound")]
    static SoundRecipe Pound() => Hit(-3, Thump(4, 120, .35f), Clink(-5, 310, .35f), Clink(-10, 740, .25f), Tail(-8, 1100, .5f));

    /// <summary>
    /// Attack, hold and release add up to .36 seconds (.02 + .18 + .16), so the beam is a short
    /// burst and not a loop.
    /// </summary>
    [Sound("robot_beam")]
    static SoundRecipe Beam() =>
        Hit(
            -11,
            new()
            {
                Waveform = Saw,
                Pitch = 110,
                Attack = .02f,
                Hold = .18f,
                Release = .16f,
                LowPass = 2400,
                Resonance = 2.5f,
                UnisonVoices = 3,
                Detune = 18,
                TremoloRate = 40,
                TremoloDepth = .4f,
            },
            Sparks(-8, 300, .3f)
        );

    // ---- skills ----

    [Sound("TrySounds/Maniac-1")]
    static SoundRecipe ManiacSwing() =>
        new([.. Throat("ao", 135, 90, .4f, 1.3f, .8f, 0, -3), Whoosh(2, 500, 1700, .35f), Thump(0, 110, .24f, .2f)]) { Variants = 2 };

    /// <summary>
    /// Throat gives several tones and Whoosh only one, so they are joined in a list with "..",
    /// which a plain argument list couldn't do.
    /// </summary>
    [Sound("TrySounds/Maniac-2")]
    static SoundRecipe ManiacJump() => new([.. Throat("uaa", 120, 170, .6f, 1.3f, .8f), Whoosh(0, 400, 1500, .7f)]) { Variants = 2, Gain = 3 };

    [Sound("TrySounds/DeathWalker-1")]
    static SoundRecipe Scythe() =>
        new([Whoosh(3, 2600, 700, .4f), Clink(-12, 1720, .5f, .08f), Clink(-15, 2610, .4f, .1f), .. Throat("uu", 92, 70, .5f, 1.4f, .5f, 0, -9)])
        {
            Variants = 2,
            ReverbLevel = .14f,
            ReverbSeconds = 1.2f,
        };

    /// <summary>
    /// The bells c#5 and g5 are six semitones apart, a tritone, which keeps the ring uneasy.
    /// </summary>
    [Sound("TrySounds/DeathWalker-2")]
    static SoundRecipe Reaping() =>
        new(Whoosh(0, 500, 2400, .25f), Whoosh(1, 2800, 600, .35f, .15f), Thump(2, 90, .6f, .1f), Bell("c#5", .1f, -8, 1.2f), Bell("g5", .1f, -11, 1.1f))
        {
            ReverbLevel = .2f,
            ReverbSeconds = 1.5f,
        };

    /// <summary>
    /// The second clink is about 1.5 times as high as the first (4420 to 2950), a fifth, and both
    /// start at .05 seconds, so they ring as one blade.
    /// </summary>
    [Sound("TrySounds/Ninja-1")]
    static SoundRecipe Blade() =>
        new(Whoosh(2, 1300, 4200, .16f), Clink(-9, 2950, .25f, .05f), Clink(-12, 4420, .2f, .05f))
        {
            Variants = 6,
            PitchVariation = .8f,
            Gain = -3,
        };

    [Sound("TrySounds/Ninja-2")]
    static SoundRecipe Stars() => new(Crack(-5, 900, .08f), Whoosh(0, 2400, 500, .35f), Sparks(-8, 120, .3f, .02f)) { Variants = 2, Gain = -9 };
}
