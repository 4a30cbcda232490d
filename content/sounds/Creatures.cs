/*
 * Builds the layered sounds of the hero and the monsters. Each method returns a new SoundRecipe:
 * the constructor takes the tones that sound together, and the initializer sets what holds for the
 * whole mix, such as Variants, Gain and MaxVoices. Nothing here calls these methods; the Sound
 * attribute above each one carries its name. Throat yields several tones, so it is unpacked with
 * .. where other layers join it. No state is shared, so one recipe can change without touching the
 * others.
 */
using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the hero, monsters and pets.</summary>
static class Creatures
{
    /// <summary>
    /// The filter closes from 1600 to 400 in .05, before the noise's .07 release is over, so the
    /// slap ends dull instead of hissing.
    /// </summary>
    [Sound("TrySounds/FemaleBeHitted")]
    static SoundRecipe HeroHurt() =>
        new([
            .. Throat("eau", 390, 255, .26f, .84f, .12f),
            Thump(-8, 180, .08f),
            new()
            {
                Waveform = Noise,
                Gain = -10,
                LowPass = 1600,
                LowPassTo = 400,
                FilterSweepTime = .05f,
                Release = .07f,
            },
        ])
        {
            // One voice keeps quick hits from piling up cries, and the variants and pitch spread
            // keep repeated ones from sounding alike.
            Variants = 6,
            PitchVariation = .6f,
            ReverbLevel = .04f,
            Gain = 2,
            MaxVoices = 1,
        };

    /// <summary>A long breath, the fall, and a sad chord that lasts until the revival is offered.</summary>
    [Sound("hero_falls")]
    static SoundRecipe HeroFalls() =>
        new([
            .. Throat("eau", 330, 175, .7f, .84f, .08f, 0, -3),
            Thump(0, 120, .22f, .55f),
            Body(0, 400, .3f, .56f),
            Thump(3, 78, 1.2f, .6f),
            Tail(-8, 900, 1.4f, .6f),
            .. "d3 a3 f4"
                .Split(' ')
                .Select((note, i) => Horn(note, .7f + i * .45f, 1.1f, -11 - i) with { LowPass = 350, LowPassTo = 900, Attack = .4f, Release = 1.3f }),
        ])
        {
            // With i at 0, 1 and 2 the horns get .7, 1.15 and 1.6 as second argument and -11, -12
            // and -13 as last, so the chord builds up note by note. PitchVariation is 0 to hold
            // d3, a3 and f4 at their written pitch.
            ReverbLevel = .22f,
            ReverbSeconds = 1.8f,
            PitchVariation = 0,
            MaxVoices = 1,
        };

    /// <summary>The heartbeat while the hero can be revived.</summary>
    [Sound("heartbeat")]
    static SoundRecipe Heartbeat() =>
        new(Thump(0, 130, .16f), Thump(-3, 105, .2f, .22f), Body(-1, 340, .13f), Body(-4, 290, .15f, .22f))
        {
            ReverbLevel = .08f,
            PitchVariation = 0,
            Gain = -4,
            MaxVoices = 1,
        };

    [Sound("monster_groan")]
    static SoundRecipe Groan() =>
        new(Throat("uaou", 104, 78, .9f, 1.22f, .8f))
        {
            Variants = 6,
            PitchVariation = 2.5f,
            Gain = -2,
            ReverbLevel = .06f,
            MaxVoices = 2,
        };

    [Sound("monster_attack")]
    static SoundRecipe Snarl() =>
        new([.. Throat("eae", 150, 105, .42f, 1.12f, 1), Whoosh(-12, 600, 1800, .25f, .05f)])
        {
            Variants = 5,
            PitchVariation = 2,
            Gain = -2,
            ReverbLevel = .04f,
            MaxVoices = 2,
        };

    /// <summary>
    /// The noise enters at .02, and its band slides from 900 to 300 while the tremolo chops it,
    /// which gives the falling voice a rattle.
    /// </summary>
    [Sound("monster_death")]
    static SoundRecipe MonsterDeath() =>
        new([
            .. Throat("aoeu", 165, 62, .7f, 1.08f, 1),
            new()
            {
                Waveform = Noise,
                Gain = -2,
                StartTime = .02f,
                BandPass = 900,
                BandPassTo = 300,
                Resonance = 2.5f,
                Release = .3f,
                TremoloRate = 22,
                TremoloDepth = .8f,
            },
            Thump(-4, 95, .2f, .34f),
        ])
        {
            Variants = 8,
            PitchVariation = 2,
            Gain = -8,
            ReverbLevel = .05f,
            MaxVoices = 3,
        };

    /// <summary>The fall of a monster that doesn't scream, like most of a crowd.</summary>
    [Sound("monster_falls")]
    static SoundRecipe MonsterFalls() =>
        new(MonsterCries.Slop(5, 1300, .24f), Body(-3, 600, .16f, .07f), Thump(-4, 105, .2f, .08f), Body(-8, 260, .2f, .2f), Thump(-7, 80, .16f, .21f))
        {
            Variants = 6,
            PitchVariation = 1.5f,
            Gain = -12,
            ReverbLevel = .05f,
            MaxVoices = 3,
        };

    /// <summary>
    /// The second throat starts at 111, one and a half times the first one's 74 and so a fifth
    /// above it. The deep tone's .1 attack, .7 hold and .9 release add up to 1.7, the same number
    /// the first throat gets.
    /// </summary>
    [Sound("boss_roar")]
    static SoundRecipe BossRoar() =>
        new([
            .. Throat("uaao", 74, 52, 1.7f, 1.6f, 1),
            .. Throat("oaau", 111, 70, 1.6f, 1.35f, .9f, .03f, -5),
            new()
            {
                Gain = -10,
                Pitch = 52,
                PitchTo = 40,
                PitchSweepTime = 1,
                Attack = .1f,
                Hold = .7f,
                Release = .9f,
                TremoloRate = 19,
                Distortion = 2,
            },
            Tail(-9, 900, 1.6f, .1f),
        ])
        {
            Variants = 4,
            PitchVariation = 1.5f,
            ReverbLevel = .2f,
            ReverbSeconds = 1.2f,
            Distortion = 1.5f,
            Gain = 0,
            MaxVoices = 1,
        };

    /// <summary>
    /// The scuff waits until .035 and is held between 1100 and 3200, so that it is heard apart from
    /// the thump.
    /// </summary>
    [Sound("step")]
    static SoundRecipe Step() =>
        new(
            Thump(-2, 115, .08f),
            Body(1, 1300, .16f),
            new()
            {
                Waveform = Noise,
                Gain = -13,
                StartTime = .035f,
                HighPass = 1100,
                LowPass = 3200,
                Attack = .012f,
                Release = .07f,
            }
        )
        {
            // Steps repeat constantly, so this Gain is the lowest in the class.
            Variants = 5,
            PitchVariation = 1.2f,
            Gain = -17,
            MaxVoices = 2,
        };
}
