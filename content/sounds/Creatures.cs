using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The hero, the monsters, the pets.</summary>
static class Creatures
{
    [Sound("TrySounds/FemaleBeHitted")]
    static SoundRecipe HeroHurt() =>
        new([
            .. Throat("ea", 390, 255, .2f, .84f, .12f),
            Thump(-8, 180, .08f),
            new()
            {
                Waveform = Noise,
                Gain = -10,
                LowPass = 1600,
                LowPassTo = 400,
                FilterTime = .05f,
                Release = .07f,
            },
        ])
        {
            Variants = 4,
            PitchVariation = .6f,
            Reverb = .04f,
            Gain = 2,
            MaxVoices = 1,
        };

    [Sound("monster_groan")]
    static SoundRecipe Groan() =>
        new(Throat("uaou", 104, 78, .9f, 1.22f, .8f))
        {
            Variants = 6,
            PitchVariation = 2.5f,
            Gain = -2,
            Reverb = .06f,
            MaxVoices = 2,
        };

    [Sound("monster_attack")]
    static SoundRecipe Snarl() =>
        new([.. Throat("eae", 150, 105, .42f, 1.12f, 1), Whoosh(-12, 600, 1800, .25f, .05f)])
        {
            Variants = 5,
            PitchVariation = 2,
            Gain = -2,
            Reverb = .04f,
            MaxVoices = 2,
        };

    [Sound("monster_death")]
    static SoundRecipe MonsterDeath() =>
        new([
            .. Throat("aou", 165, 62, .55f, 1.18f, 1),
            new()
            {
                Waveform = Noise,
                Gain = -2,
                At = .02f,
                BandPass = 900,
                BandPassTo = 300,
                Resonance = 2.5f,
                Release = .3f,
                Tremolo = 22,
                TremoloDepth = .8f,
            },
            Thump(-4, 95, .2f, .34f),
        ])
        {
            Variants = 6,
            PitchVariation = 2,
            Gain = -8,
            Reverb = .05f,
            MaxVoices = 3,
        };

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
                PitchTime = 1,
                Attack = .1f,
                Hold = .7f,
                Release = .9f,
                Tremolo = 19,
                Drive = 2,
            },
            Tail(-9, 900, 1.6f, .1f),
        ])
        {
            Variants = 4,
            PitchVariation = 1.5f,
            Reverb = .2f,
            ReverbSeconds = 1.2f,
            Drive = 1.5f,
            Gain = 0,
            MaxVoices = 1,
        };

    [Sound("step")]
    static SoundRecipe Step() =>
        new(
            Thump(-4, 115, .05f),
            new()
            {
                Waveform = Noise,
                LowPass = 1100,
                LowPassTo = 350,
                FilterTime = .04f,
                Release = .06f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -10,
                At = .03f,
                HighPass = 1800,
                LowPass = 5000,
                Attack = .01f,
                Release = .05f,
            }
        )
        {
            Variants = 5,
            PitchVariation = 1.2f,
            Gain = -17,
            MaxVoices = 2,
        };
}
