namespace Vornic.Content;

/// <summary>Flames and smoke.</summary>
static class Fires
{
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
