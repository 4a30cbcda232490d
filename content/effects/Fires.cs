using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Explosions, flames and smoke.</summary>
static class Fires
{
    [Recipe("explosion")]
    static Recipe Explosion =>
        Flash(Grain.Soft, life: new(.14f, .16f), width: new(2.2f, 4.5f), 0xfff2c0, 0xff9a30) with
        {
            Alphas = [1, 0],
            With =
            [
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 14,
                    Life = new(.5f, 1),
                    Speed = new(1, 4.2f),
                    Spread = 100,
                    Drag = 3,
                    Gravity = -1.2f,
                    Width = new(.8f, 1.7f),
                    Turns = true,
                    Spin = 40,
                    Colors = [0xffe070, 0xff8a28, 0x7a4038, 0x45434c],
                    Alphas = [1, 1, .8f, 0],
                },
                Flash(Grain.Ring, life: new(.28f, .3f), width: new(.8f, 6.5f), 0xffd890) with
                {
                    Lies = true,
                    Alphas = [.9f, 0],
                },
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 16,
                    Life = new(.3f, .6f),
                    Speed = new(5, 11),
                    Spread = 90,
                    Gravity = 14,
                    Width = new(.14f, .05f),
                    Stretch = 3,
                    Colors = [0xfff0a0, 0xff7020],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Shard,
                    Burst = 6,
                    Life = new(.7f, 1),
                    Speed = new(3, 7),
                    Spread = 70,
                    Gravity = 16,
                    Width = new(.2f, .14f),
                    Turns = true,
                    Spin = 500,
                    Colors = [0x3a3840],
                    Alphas = [1, 1, 0],
                },
            ],
        };

    [Recipe("fire")]
    static Recipe Fire =>
        new()
        {
            Grain = Grain.Flame,
            Rate = 26,
            Loops = true,
            Life = new(.35f, .6f),
            Speed = new(.9f, 1.8f),
            Spread = 12,
            From = From.Disc,
            Size = .3f,
            Width = new(.62f, .08f),
            Stretch = 1.3f,
            Colors = [0xffe468, 0xffa02c, 0xe8501c],
            Alphas = [.9f, .95f, .8f],
            With =
            [
                new()
                {
                    Grain = Grain.Soft,
                    Rate = 8,
                    Loops = true,
                    Life = new(.3f, .5f),
                    Speed = default,
                    Width = new(1.6f, 1.4f),
                    Colors = [0xff8a28],
                    Alphas = [0, .35f, 0],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Spark,
                    Rate = 6,
                    Loops = true,
                    Life = new(.5f, 1),
                    Speed = new(1, 2),
                    Spread = 30,
                    From = From.Disc,
                    Size = .35f,
                    Gravity = -1,
                    Width = new(.07f, .02f),
                    Colors = [0xffc050],
                    Glows = true,
                },
            ],
        };

    [Recipe("flames")]
    static Recipe Flames =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 60,
            Loops = true,
            Life = new(.35f, .5f),
            Speed = new(8, 11),
            Toward = Vector3.UnitX,
            Spread = 9,
            Drag = 1.5f,
            Gravity = -1,
            Width = new(.22f, 1.1f),
            Turns = true,
            Colors = [0xfff0a0, 0xffa030, 0xe04a18, 0x5a3a36],
            Alphas = [1, .9f, .7f, 0],
        };

    [Recipe("smoke")]
    static Recipe Smoke =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 7,
            Loops = true,
            Life = new(1.2f, 2),
            Speed = new(.5f, 1),
            Spread = 15,
            Width = new(.35f, 1.1f),
            Turns = true,
            Spin = 25,
            Colors = [0x6a6872, 0x8a8892],
            Alphas = [0, .55f, .35f, 0],
        };
}
