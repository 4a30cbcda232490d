using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Timbre;

namespace Vornic.Content.Sounding;

/// <summary>The machines of a stage, and what its objectives sound like.</summary>
static class GadgetSounds
{
    static Tone Motor(float from, float to, float seconds, float gain = -6) =>
        new()
        {
            Timbre = Saw,
            Gain = gain,
            At = .03f,
            Pitch = from,
            PitchTo = to,
            PitchTime = seconds,
            Attack = .03f,
            Hold = seconds * .6f,
            Fade = seconds * .5f,
            Below = 1500,
            Voices = 2,
        };

    [Sound("pad_on")]
    static SoundRecipe PadOn() => new(Thump(0, 150, .12f), Clink(-5, 620, .1f), Motor(70, 260, .45f), Bell("e6", .3f, -10, .4f)) { Room = .08f };

    [Sound("pad_off")]
    static SoundRecipe PadOff() => new(Motor(220, 50, .6f), Thump(-3, 110, .14f, .5f)) { Loud = -4 };

    [Sound("hold_tick")]
    static SoundRecipe Tick() => new(Bar("a5", fade: .07f), Clink(-14, 2100, .03f)) { Loud = -8 };

    [Sound("spikes")]
    static SoundRecipe Spikes() =>
        new(Whoosh(-4, 1800, 5200, .08f), Clink(0, 1320, .22f, .04f), Clink(-4, 2050, .2f, .05f), Thump(-3, 160, .08f, .04f))
        {
            Takes = 3,
            Loud = -9,
            Most = 2,
        };

    [Sound("saw")]
    static SoundRecipe Blade() =>
        new(
            new()
            {
                Timbre = Saw,
                Pitch = 380,
                PitchTo = 690,
                PitchTime = .5f,
                Attack = .2f,
                Hold = 1.2f,
                Fade = .6f,
                Around = 2300,
                Ring = 1.2f,
                Flutter = 46,
                FlutterBy = .5f,
                Vibrato = .4f,
                VibratoRate = 1,
                Drive = 1.5f,
            },
            Sparks(-9, 200, 1.9f, .1f, 3000)
        )
        {
            Loud = -11,
            Most = 2,
        };

    [Sound("fireball")]
    static SoundRecipe Fireball() =>
        new(Thump(0, 120, .16f), Whoosh(0, 300, 1300, .4f), Sparks(-12, 120, .4f, .05f, 1200))
        {
            Takes = 3,
            Loud = -6,
            Most = 3,
        };

    [Sound("drum_lit")]
    static SoundRecipe DrumLit() => new(Clink(-2, 240, .3f), Whoosh(0, 250, 1500, .5f), Sparks(-7, 90, 2.2f, .2f, 1400)) { Takes = 2, Loud = -3 };

    [Sound("drum_blast")]
    static SoundRecipe DrumBlast() => Boom(1.4f, Clink(-4, 170, .5f), Clink(-13, 430, .3f, .45f), Clink(-17, 390, .25f, .7f));

    [Sound("portal")]
    static SoundRecipe Portal() =>
        new(
            new()
            {
                Pitch = 180,
                PitchTo = 1500,
                PitchTime = .3f,
                Bend = 1.5f,
                BendBy = 1.5f,
                Attack = .04f,
                Hold = .15f,
                Fade = .3f,
                Vibrato = .8f,
                VibratoRate = 18,
            },
            Whoosh(-3, 500, 5000, .35f),
            Bell("b6", .26f, -6, .7f),
            Bell("f#7", .32f, -10, .7f)
        )
        {
            Room = .2f,
            Echo = .2f,
            Most = 1,
        };

    [Sound("pylon")]
    static SoundRecipe Pylon() =>
        new(
            Crack(-2, 2600, .05f),
            Sparks(-2, 380, 1.2f, 0, 2200),
            new()
            {
                Timbre = Square,
                Gain = -4,
                Pitch = 100,
                Unsteady = 2,
                Hold = .6f,
                Fade = 1,
                Above = 200,
                Below = 2400,
                Flutter = 50,
                FlutterBy = .6f,
                Drive = 2,
            }
        )
        {
            Loud = -5,
            Most = 2,
        };

    [Sound("helicopter")]
    static SoundRecipe Helicopter() =>
        new(
            new()
            {
                Timbre = Noise,
                Gain = 4,
                Attack = .6f,
                Hold = 2,
                Fade = 2,
                Below = 520,
                Flutter = 13,
                FlutterBy = 1,
                Drive = 2,
            },
            new()
            {
                Timbre = Saw,
                Gain = -5,
                Pitch = 58,
                PitchTo = 50,
                PitchTime = 3,
                Attack = .6f,
                Hold = 2,
                Fade = 2,
                Below = 300,
                Flutter = 13,
                FlutterBy = .9f,
            },
            new()
            {
                Gain = -26,
                Pitch = 2900,
                PitchTo = 2500,
                PitchTime = 3,
                Attack = .8f,
                Hold = 1.8f,
                Fade = 2,
                Unsteady = .3f,
            }
        )
        {
            Most = 1,
        };

    [Sound("pot_whistle")]
    static SoundRecipe Whistle() =>
        new(
            Thump(0, 140, .2f),
            Clink(-4, 520, .4f),
            Whoosh(-2, 600, 3200, 2.2f),
            new()
            {
                At = .15f,
                Gain = -9,
                Pitch = 900,
                PitchTo = 1760,
                PitchTime = .9f,
                Attack = .3f,
                Hold = .9f,
                Fade = 1,
                Vibrato = .2f,
                VibratoRate = 9,
            }
        )
        {
            Loud = -4,
            Room = .2f,
        };

    [Sound("rescued")]
    static SoundRecipe Rescued() => new(Thump(-5, 140, .1f), Bar("c5", .02f), Bar("e5", .11f), Bar("g5", .2f), Bell("c6", .3f, -2)) { Room = .12f, Loud = -2 };
}
