namespace Vornic.Content;

/// <summary>What hangs in the air of the places.</summary>
static class Weather
{
    const float ForEver = 1e9f;

    /// <summary>The light around a lamp; its tint is the lamp's.</summary>
    [Recipe("lamp_glow")]
    static Recipe LampGlow =>
        new()
        {
            Burst = 1,
            Life = new(ForEver, ForEver),
            Speed = default,
            From = From.Point,
            Width = new(1.5f, 1.5f),
            Colors = [0xffffff],
            Alphas = [.55f],
            Glows = true,
            Follows = true,
            With =
            [
                new()
                {
                    Burst = 1,
                    Life = new(ForEver, ForEver),
                    Speed = default,
                    From = From.Point,
                    Width = new(4.6f, 4.6f),
                    Colors = [0xffffff],
                    Alphas = [.14f],
                    Glows = true,
                    Follows = true,
                },
            ],
        };

    [Recipe("fountain")]
    static Recipe Fountain =>
        new()
        {
            Grain = Grain.Soft,
            Rate = 46,
            Loops = true,
            Life = new(.7f, 1),
            Speed = new(2.6f, 3.4f),
            Toward = new(0, 0, -1),
            Spread = 24,
            Gravity = 9,
            Width = new(.13f, .2f),
            Stretch = 1.6f,
            Colors = [0xf4fcff, 0xa8dcec],
            Alphas = [.9f, .7f, 0],
            With =
            [
                new()
                {
                    Grain = Grain.Ring,
                    Rate = 5,
                    Loops = true,
                    Life = new(.8f, 1.2f),
                    Speed = default,
                    From = From.Disc,
                    Size = 1.9f,
                    Lies = true,
                    Width = new(.15f, .8f),
                    Colors = [0xffffff],
                    Alphas = [.5f, 0],
                },
            ],
        };

    [Recipe("smoke_column")]
    static Recipe Smoke =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 5,
            Loops = true,
            Life = new(2.2f, 3.4f),
            Speed = new(.9f, 1.5f),
            Toward = new(.25f, .1f, -1),
            Spread = 10,
            From = From.Disc,
            Size = .2f,
            Width = new(.5f, 2.1f),
            Turns = true,
            Spin = 14,
            Colors = [0x4a4648, 0x77737a],
            Alphas = [0, .45f, .25f, 0],
        };

    [Recipe("campfire")]
    static Recipe Fire =>
        new()
        {
            Grain = Grain.Flame,
            Rate = 13,
            Loops = true,
            Life = new(.4f, .7f),
            Speed = new(.8f, 1.5f),
            Toward = new(0, 0, -1),
            Spread = 14,
            From = From.Disc,
            Size = .2f,
            Width = new(.55f, .12f),
            Colors = [0xffe070, 0xff8c28, 0xd03a18],
            Alphas = [.3f, 1, 0],
            Glows = true,
            With =
            [
                new()
                {
                    Grain = Grain.Dot,
                    Rate = 4,
                    Loops = true,
                    Life = new(1, 1.8f),
                    Speed = new(.9f, 1.7f),
                    Toward = new(.15f, 0, -1),
                    Spread = 22,
                    From = From.Disc,
                    Size = .2f,
                    Width = new(.05f, .02f),
                    Colors = [0xffb040],
                    Alphas = [1, 0],
                    Glows = true,
                },
            ],
        };

    /// <summary>Leaves that the wind takes along.</summary>
    [Recipe("falling_leaves")]
    static Recipe Leaves =>
        new()
        {
            Grain = Grain.Shard,
            Rate = 2.2f,
            Loops = true,
            Life = new(4, 6),
            Speed = new(.5f, .9f),
            Toward = new(.5f, -.35f, .45f),
            Spread = 24,
            From = From.Disc,
            Size = 7,
            Width = new(.14f, .14f),
            Turns = true,
            Spin = 110,
            Colors = [0xe0962e, 0xc8602a],
            Alphas = [0, 1, 1, 0],
        };

    [Recipe("mist")]
    static Recipe Mist =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = .8f,
            Loops = true,
            Life = new(7, 10),
            Speed = new(.3f, .6f),
            Toward = new(1, .2f, 0),
            Spread = 12,
            From = From.Disc,
            Size = 7,
            Width = new(4, 7),
            Turns = true,
            Spin = 3,
            Colors = [0xe0dcda],
            Alphas = [0, .13f, .13f, 0],
        };
}
