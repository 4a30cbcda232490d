using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Timbre;

namespace Vornic.Content.Sounding;

/// <summary>Turrets fire beside the hero all the time: they stay well below his own gun.</summary>
static class TurretSounds
{
    [Sound("turret_fire")]
    static SoundRecipe Fire() =>
        new(Crack(-2, 2800, .02f), Bark(-1, 1150, .06f), Thump(-3, 220, .07f), Clink(-14, 1500, .04f, .03f))
        {
            Takes = 4,
            Loud = -8,
            Most = 2,
        };

    [Sound("turret_laser")]
    static SoundRecipe Laser() =>
        new(
            new Tone
            {
                Timbre = Saw,
                Pitch = 330,
                Attack = .02f,
                Hold = .1f,
                Fade = .08f,
                Below = 1900,
                Ring = 2,
                Voices = 3,
                Detune = 18,
                Flutter = 30,
                FlutterBy = .3f,
            }
        )
        {
            Loud = -13,
            Most = 2,
        };

    [Sound("turret_flames")]
    static SoundRecipe Flames() =>
        new(
            new Tone
            {
                Timbre = Noise,
                Attack = .05f,
                Hold = .08f,
                Fade = .16f,
                Below = 1100,
                Above = 120,
                Flutter = 19,
                FlutterBy = .4f,
                Voices = 2,
                Width = .8f,
            }
        )
        {
            Takes = 3,
            Loud = -10,
            Most = 3,
        };

    /// <summary>The legs snap out, the head whirs up, and it reports ready.</summary>
    [Sound("turret_born")]
    static SoundRecipe Born() =>
        new(
            Thump(0, 130, .14f),
            Clink(-4, 620, .1f, .1f),
            Clink(-4, 780, .1f, .24f),
            new()
            {
                Timbre = Saw,
                Gain = -12,
                At = .4f,
                Pitch = 120,
                PitchTo = 420,
                PitchTime = .6f,
                Attack = .05f,
                Hold = .45f,
                Fade = .15f,
                Below = 1600,
                Flutter = 40,
                FlutterBy = .4f,
            },
            Bar("a5", 1.1f, -6, .1f),
            Bar("e6", 1.2f, -6, .2f)
        )
        {
            Loud = -3,
        };

    [Sound("turret_end")]
    static SoundRecipe End() =>
        new(
            Sparks(-4, 160, .5f),
            new()
            {
                Timbre = Saw,
                Gain = -9,
                Pitch = 380,
                PitchTo = 60,
                PitchTime = .7f,
                Hold = .3f,
                Fade = .4f,
                Below = 1400,
                Flutter = 26,
                FlutterBy = .5f,
            },
            Thump(-2, 120, .15f, .65f),
            Clink(-6, 540, .14f, .68f)
        )
        {
            Loud = -5,
        };
}
