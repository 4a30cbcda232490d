using static Vornic.Content.Sounding.Tones;
using static Vornic.Engine.Waveform;

namespace Vornic.Content.Sounding;

/// <summary>The sounds of the hero's main guns. They play constantly, so they are short, dry and quiet enough not to cover warnings.</summary>
static class GunSounds
{
    public static SoundRecipe Shot(params Tone[] tones) =>
        new(tones)
        {
            Drive = 1.4f,
            Variants = 6,
            Gain = -6,
            MaxVoices = 3,
            PitchVariation = .25f,
        };

    /// <summary>The shot of a gun that fires slowly, and so can be louder.</summary>
    public static SoundRecipe SlowShot(params Tone[] tones) => Shot(tones).Louder(3);

    [Sound("ak47_fire")]
    static SoundRecipe Ak47() =>
        Shot(Crack(0, 2000, .045f), Bark(2, 900, .16f), Thump(-3, 150, .13f), Body(1, 420, .34f), Tail(-5, 1700, .5f), Clink(-26, 1850, .05f, .045f));

    [Sound("mg_fire")]
    static SoundRecipe MachineGun() =>
        Shot(Crack(-1, 1800, .03f), Bark(2, 760, .12f), Thump(-2, 140, .1f), Body(1, 400, .34f), Tail(-5, 1700, .44f), Clink(-22, 1240, .05f, .03f));

    [Sound("scatter_fire")]
    static SoundRecipe Scatter() =>
        Shot(Crack(-3, 2600, .03f), Bark(-1, 1050, .11f), Bark(-4, 850, .11f, .018f), Thump(-4, 180, .1f), Body(2, 380, .28f), Tail(-5, 2000, .46f));

    [Sound("shotgun_fire")]
    static SoundRecipe Shotgun() =>
        SlowShot(
            Crack(-2, 1700, .05f),
            Bark(1, 620, .22f),
            Thump(-1, 130, .22f),
            Body(4, 280, .5f),
            Tail(-4, 1700, .8f),
            Clink(-20, 760, .07f, .2f),
            Clink(-18, 1010, .08f, .29f)
        );

    [Sound("TrySounds/weapon_awp")]
    static SoundRecipe Sniper() =>
        SlowShot(
            Crack(0, 2400, .05f),
            Bark(0, 760, .2f),
            Thump(-2, 160, .22f),
            Body(4, 300, .5f),
            Tail(-3, 2400, 1),
            Clink(-21, 1400, .06f, .36f),
            Clink(-20, 1050, .07f, .45f)
        );

    [Sound("laser_fire")]
    static SoundRecipe Laser() =>
        Shot(
            new()
            {
                Waveform = Saw,
                Pitch = 2300,
                PitchTo = 260,
                PitchTime = .13f,
                Release = .17f,
                LowPass = 5200,
                LowPassTo = 900,
                FilterTime = .16f,
                Resonance = 2,
                UnisonVoices = 2,
                UnisonWidth = .6f,
            },
            new()
            {
                Gain = -3,
                Pitch = 1150,
                PitchTo = 110,
                PitchTime = .1f,
                FmRatio = 1.5f,
                FmDepth = 3,
                FmDecay = .1f,
                Release = .2f,
            },
            Crack(-12, 4000, .02f),
            Thump(-6, 150, .1f)
        );

    [Sound("laser2_fire")]
    static SoundRecipe HeavyLaser() =>
        Shot(
            new()
            {
                Waveform = Saw,
                Pitch = 880,
                PitchTo = 150,
                PitchTime = .3f,
                Attack = .004f,
                Hold = .05f,
                Release = .3f,
                LowPass = 4200,
                LowPassTo = 700,
                FilterTime = .3f,
                Resonance = 2.5f,
                UnisonVoices = 3,
                Detune = 22,
                UnisonWidth = .8f,
            },
            new()
            {
                Gain = -2,
                Pitch = 96,
                FmRatio = 2,
                FmDepth = 4,
                FmDecay = .3f,
                Hold = .06f,
                Release = .3f,
                Drive = 1,
            },
            Crack(-8, 3200, .04f),
            Sparks(-16, 240, .25f),
            Thump(0, 140, .2f)
        );

    [Sound("TrySounds/weapon_elecgun")]
    static SoundRecipe Electric() =>
        Shot(
                new()
                {
                    Waveform = Square,
                    Gain = -5,
                    Pitch = 118,
                    PitchDrift = 5,
                    Hold = .06f,
                    Release = .16f,
                    HighPass = 500,
                    LowPass = 5000,
                    TremoloRate = 61,
                    TremoloDepth = .8f,
                    Drive = 2,
                },
                new()
                {
                    Gain = -5,
                    Pitch = 1700,
                    PitchTo = 420,
                    PitchTime = .1f,
                    FmRatio = 1.41f,
                    FmDepth = 5,
                    PitchDrift = 6,
                    Release = .17f,
                },
                Sparks(0, 420, .22f, 0, 2200),
                Crack(-7, 3400, .03f),
                Thump(-7, 120, .1f)
            )
            .Louder(3);

    [Sound("firegun_fire")]
    static SoundRecipe Flames() =>
        Shot(
            new()
            {
                Waveform = Noise,
                Attack = .04f,
                Hold = .12f,
                Release = .3f,
                LowPass = 1500,
                LowPassTo = 500,
                FilterTime = .35f,
                HighPass = 110,
                TremoloRate = 17,
                TremoloDepth = .4f,
                UnisonVoices = 2,
                UnisonWidth = .9f,
                Drive = 1,
            },
            new()
            {
                Waveform = Noise,
                Gain = -13,
                Attack = .03f,
                Hold = .1f,
                Release = .2f,
                HighPass = 3200,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-10, 70, .4f, 0, 700)
        );

    [Sound("TrySounds/weapon_firegun-burn")]
    static SoundRecipe Burning() =>
        new(
            new()
            {
                Waveform = Noise,
                Attack = .1f,
                Hold = .3f,
                Release = .5f,
                LowPass = 750,
                LowPassTo = 300,
                FilterTime = .8f,
                HighPass = 80,
                TremoloRate = 9,
                TremoloDepth = .5f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-2, 45, .9f, 0, 1100)
        )
        {
            Variants = 3,
            Gain = -11,
            MaxVoices = 3,
        };

    [Sound("rpg_fire")]
    static SoundRecipe Rocket() =>
        new(Crack(-4, 1500, .05f), Thump(2, 140, .24f), Bark(-2, 520, .16f), Body(2, 420, .4f), Whoosh(-5, 500, 1900, .7f, .02f), Tail(-9, 1500, .6f))
        {
            Drive = 1.3f,
            Variants = 3,
            Gain = -1.5f,
        };

    [Sound("TrySounds/weapon_patriot")]
    static SoundRecipe Missiles() =>
        new(
            Thump(0, 170, .14f),
            Crack(-6, 1800, .03f),
            Body(4, 520, .3f),
            Whoosh(-5, 700, 2200, .5f, .01f),
            new()
            {
                Gain = -17,
                Pitch = 620,
                PitchTo = 1500,
                PitchTime = .4f,
                Attack = .06f,
                Release = .36f,
                VibratoDepth = .4f,
                VibratoRate = 14,
            }
        )
        {
            Variants = 3,
            Gain = -6,
        };

    [Sound("TrySounds/weapon_bouncegun")]
    static SoundRecipe Bounce() =>
        Shot(
            new()
            {
                Pitch = 260,
                PitchTo = 620,
                PitchTime = .07f,
                FmRatio = 1,
                FmDepth = 1.2f,
                Release = .16f,
            },
            new()
            {
                Waveform = Triangle,
                Gain = -6,
                At = .05f,
                Pitch = 900,
                PitchTo = 420,
                PitchTime = .08f,
                Release = .12f,
            },
            Crack(-10, 2600, .02f),
            Thump(-3, 180, .1f)
        );

    [Sound("TrySounds/weapon_tornado")]
    static SoundRecipe Tornado() =>
        new(
            Whoosh(0, 350, 1400, .55f),
            Whoosh(-6, 1800, 700, .5f, .12f),
            new()
            {
                Waveform = Noise,
                Gain = -4,
                Attack = .08f,
                Hold = .1f,
                Release = .4f,
                LowPass = 380,
                HighPass = 60,
                TremoloRate = 12,
                TremoloDepth = .7f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            }
        )
        {
            Variants = 3,
            Gain = -5,
        };

    [Sound("TrySounds/weapon_bubble")]
    static SoundRecipe Bubble() =>
        Shot(
            new()
            {
                Pitch = 310,
                PitchTo = 980,
                PitchTime = .12f,
                Attack = .004f,
                Release = .13f,
            },
            new()
            {
                Gain = -5,
                At = .05f,
                Pitch = 480,
                PitchTo = 1350,
                PitchTime = .1f,
                Attack = .004f,
                Release = .11f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -12,
                Attack = .01f,
                Release = .12f,
                BandPass = 900,
                BandPassTo = 2400,
                Resonance = 3,
            }
        );

    // ---- crossbows: string, wood and flying bolt ----

    public static SoundRecipe Bow(params Tone[] more) =>
        SlowShot([
            new()
            {
                Waveform = Pluck,
                Gain = -1,
                Pitch = 98,
                Release = .22f,
                HighPass = 70,
            },
            new()
            {
                Gain = -2,
                Pitch = 240,
                PitchTo = 85,
                PitchTime = .05f,
                Release = .1f,
                Drive = 1,
            },
            Crack(-9, 2000, .02f),
            Clink(-17, 640, .05f),
            Whoosh(-9, 2600, 900, .22f, .01f),
            .. more,
        ]);

    [Sound("TrySounds/weapon_crossbow")]
    static SoundRecipe Crossbow() => Bow();

    [Sound("firecrossbow")]
    static SoundRecipe FireCrossbow() =>
        Bow(
            new()
            {
                Waveform = Noise,
                Gain = 2,
                At = .02f,
                Attack = .03f,
                Release = .32f,
                LowPass = 1500,
                LowPassTo = 400,
                FilterTime = .3f,
                HighPass = 140,
                TremoloRate = 21,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-8, 90, .3f, .03f, 900)
        );

    [Sound("TrySounds/weapon_icecrossbow")]
    static SoundRecipe IceCrossbow() => Bow(Bell("e7", .015f, -12, .25f), Bell("b7", .05f, -15, .22f), Sparks(-10, 160, .2f, .02f, 4000));

    [Sound("elecorssbow")]
    static SoundRecipe ElectricCrossbow() =>
        Bow(
            Sparks(-2, 330, .25f, .01f, 2400),
            new()
            {
                Waveform = Square,
                Gain = -12,
                At = .01f,
                Pitch = 130,
                PitchDrift = 5,
                Release = .22f,
                HighPass = 700,
                TremoloRate = 57,
                TremoloDepth = .8f,
                Drive = 1,
            }
        );

    [Sound("TrySounds/weapon_boomcrossbow")]
    static SoundRecipe BoomCrossbow() => Bow(Thump(2, 150, .2f), Tail(-10, 1200, .3f));
}
