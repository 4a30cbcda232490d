namespace Vornic.Content;

/// <summary>What hangs in the shopping centre's air.</summary>
static class MallAir
{
    [Recipe("mall_steam")]
    static Recipe Steam =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 2.5f,
            Loops = true,
            Life = new(2, 3),
            Speed = new(.4f, .7f),
            Toward = new(0, 0, -1),
            Spread = 15,
            From = From.Disc,
            Size = .6f,
            Width = new(.5f, 1.4f),
            Turns = true,
            Spin = 15,
            Colors = [0xe8dcd0],
            Alphas = [0, .2f, .12f, 0],
        };

    [Recipe("mall_confetti")]
    static Recipe Confetti =>
        new()
        {
            Grain = Grain.Shard,
            Rate = 6,
            Loops = true,
            Life = new(4, 6),
            Speed = new(.7f, 1),
            Toward = new(.1f, -.1f, 1),
            Spread = 24,
            From = From.Disc,
            Size = 7,
            Width = new(.11f, .11f),
            Turns = true,
            Spin = 200,
            Colors = [0xf080c0, 0x60d8e0],
            Alphas = [0, 1, 1, 0],
        };
}
