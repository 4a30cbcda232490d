using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Timbre;

namespace Vornic.Content.Sounding;

/// <summary>What drives.</summary>
static class VehicleSounds
{
    [Sound("car_run")]
    static SoundRecipe Car() => Engine(62, 31);

    [Sound("tank_run")]
    static SoundRecipe Tank() =>
        Engine(
            44,
            22,
            new Tone
            {
                Timbre = Noise,
                Gain = -8,
                Attack = .3f,
                Hold = 2,
                Fade = .2f,
                Around = 1900,
                Ring = 3,
                Flutter = 11,
                FlutterBy = .95f,
            }
        );

    /// <summary>Half a second to start up, then it runs evenly.</summary>
    static SoundRecipe Engine(float pitch, float strokes, params Tone[] more)
    {
        var running = new Tone
        {
            Pitch = pitch * .55f,
            PitchTo = pitch,
            PitchTime = .45f,
            Attack = .03f,
            Hold = 2.2f,
            Fade = .2f,
            Drive = 2,
        };
        var pistons = running with
        {
            Timbre = Saw,
            Bend = .5f,
            BendBy = 3,
            Below = 900,
            Ring = 1.3f,
            Flutter = strokes,
            FlutterBy = .35f,
            Voices = 2,
            Width = .4f,
            Drive = 1.5f,
        };
        var exhaust = new Tone
        {
            Timbre = Noise,
            Gain = -9,
            Attack = .05f,
            Hold = 2.2f,
            Fade = .2f,
            Below = 1600,
            Above = 200,
            Flutter = strokes,
            FlutterBy = .7f,
            Voices = 2,
            Width = 1,
        };
        return new([pistons, running, exhaust, Sparks(-8, 90, .3f, 0, 300), .. more])
        {
            Loose = 0,
            Loud = -8,
            Most = 1,
        };
    }

    [Sound("tank_fire")]
    static SoundRecipe Cannon() =>
        new(Crack(0, 1400, .06f), Bark(2, 480, .22f), Thump(5, 120, .36f), Tail(-6, 1700, .7f), Clink(-18, 620, .12f, .45f)) { Drive = 1.5f, Takes = 3 };

    /// <summary>Its horn from afar, then the wheels over the joints.</summary>
    [Sound("train_pass")]
    static SoundRecipe Train() =>
        new(
            Horn("d#4", .2f, .9f, -9),
            Horn("f#4", .2f, .9f, -10),
            new()
            {
                Timbre = Noise,
                At = .8f,
                Attack = 1.8f,
                Hold = 1.8f,
                Fade = 2,
                Below = 420,
                Above = 50,
                Voices = 2,
                Width = 1,
            },
            new()
            {
                Timbre = Noise,
                Gain = -5,
                At = 1.2f,
                Attack = 1.4f,
                Hold = 1.8f,
                Fade = 1.6f,
                Around = 1100,
                Ring = 2,
                Flutter = 6,
                FlutterBy = .95f,
            }
        )
        {
            Loud = -7,
            Most = 1,
            Room = .15f,
        };
}
