using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Timbre;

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
                Timbre = Noise,
                Gain = -10,
                Below = 1600,
                BelowTo = 400,
                FilterTime = .05f,
                Fade = .07f,
            },
        ])
        {
            Takes = 4,
            Loose = .6f,
            Room = .04f,
            Loud = 2,
            Most = 1,
        };

    [Sound("monster_groan")]
    static SoundRecipe Groan() =>
        new(Throat("uaou", 104, 78, .9f, 1.22f, .8f))
        {
            Takes = 6,
            Loose = 2.5f,
            Loud = -2,
            Room = .06f,
            Most = 2,
        };

    [Sound("monster_attack")]
    static SoundRecipe Snarl() =>
        new([.. Throat("eae", 150, 105, .42f, 1.12f, 1), Whoosh(-12, 600, 1800, .25f, .05f)])
        {
            Takes = 5,
            Loose = 2,
            Loud = -2,
            Room = .04f,
            Most = 2,
        };

    [Sound("monster_death")]
    static SoundRecipe MonsterDeath() =>
        new([
            .. Throat("aou", 165, 62, .55f, 1.18f, 1),
            new()
            {
                Timbre = Noise,
                Gain = -2,
                At = .02f,
                Around = 900,
                AroundTo = 300,
                Ring = 2.5f,
                Fade = .3f,
                Flutter = 22,
                FlutterBy = .8f,
            },
            Thump(-4, 95, .2f, .34f),
        ])
        {
            Takes = 6,
            Loose = 2,
            Loud = -8,
            Room = .05f,
            Most = 3,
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
                Fade = .9f,
                Flutter = 19,
                Drive = 2,
            },
            Tail(-9, 900, 1.6f, .1f),
        ])
        {
            Takes = 4,
            Loose = 1.5f,
            Room = .2f,
            RoomSeconds = 1.2f,
            Drive = 1.5f,
            Loud = 0,
            Most = 1,
        };

    [Sound("step")]
    static SoundRecipe Step() =>
        new(
            Thump(-4, 115, .05f),
            new()
            {
                Timbre = Noise,
                Below = 1100,
                BelowTo = 350,
                FilterTime = .04f,
                Fade = .06f,
            },
            new()
            {
                Timbre = Noise,
                Gain = -10,
                At = .03f,
                Above = 1800,
                Below = 5000,
                Attack = .01f,
                Fade = .05f,
            }
        )
        {
            Takes = 5,
            Loose = 1.2f,
            Loud = -17,
            Most = 2,
        };
}
