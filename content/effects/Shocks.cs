namespace Vornic.Content;

/// <summary>Small blasts that come one after the other and leave the view free.</summary>
static class Shocks
{
    static readonly Vector3 Up = new(0, 0, -1);

    [Recipe("shock")]
    static Recipe Shock =>
        EffectParts.Flash(Grain.Ring, life: new(.24f, .26f), width: new(.5f, 3.6f), 0xc8e8ff, 0x5a80ff) with
        {
            Lies = true,
            With =
            [
                new()
                {
                    Grain = Grain.Star,
                    Burst = 5,
                    Rate = 50,
                    Seconds = .2f,
                    Life = new(.06f, .14f),
                    Speed = default,
                    From = From.Disc,
                    Size = 1.2f,
                    Width = new(1.1f, .3f),
                    Turns = true,
                    Colors = [0xffffff, 0x70a0ff],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Line,
                    Burst = 12,
                    Life = new(.1f, .22f),
                    Speed = new(6, 13),
                    Toward = Up,
                    Spread = 95,
                    Width = new(.10f, .03f),
                    Stretch = 7,
                    Colors = [0xe8f8ff, 0x6a90ff],
                    Glows = true,
                },
                EffectParts.Flash(Grain.Soft, life: new(.12f, .14f), width: new(3, 1.6f), 0x9ac0ff) with
                {
                    Alphas = [.9f, 0],
                },
            ],
        };

    [Recipe("firecracker")]
    static Recipe Firecracker =>
        EffectParts.Flash(Grain.Soft, life: new(.10f, .12f), width: new(1.4f, 2.8f), 0xfff6d0, 0xffa030) with
        {
            With =
            [
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 6,
                    Life = new(.25f, .5f),
                    Speed = new(1, 3),
                    Toward = Up,
                    Spread = 100,
                    Drag = 3,
                    Gravity = -1.2f,
                    Width = new(.45f, .9f),
                    Turns = true,
                    Spin = 40,
                    Colors = [0xffe880, 0xff8a28, 0x8a4a3a],
                    Alphas = [1, .9f, 0],
                },
                EffectParts.Flash(Grain.Ring, life: new(.2f, .22f), width: new(.5f, 3), 0xffd890) with
                {
                    Lies = true,
                    Alphas = [.9f, 0],
                },
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 14,
                    Life = new(.2f, .5f),
                    Speed = new(4, 10),
                    Toward = Up,
                    Spread = 95,
                    Gravity = 14,
                    Width = new(.12f, .04f),
                    Stretch = 3,
                    Colors = [0xfff0a0, 0xff4a20],
                    Glows = true,
                },
            ],
        };
}
