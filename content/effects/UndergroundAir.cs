namespace Vornic.Content;

/// <summary>What hangs in the underground's air.</summary>
static class UndergroundAir
{
    [Recipe("foxfire_motes")]
    static Recipe Motes =>
        new()
        {
            Rate = 4,
            Loops = true,
            Life = new(2.5f, 4),
            Speed = new(.1f, .3f),
            Toward = new(0, 0, -1),
            Spread = 60,
            From = From.Disc,
            Size = 2.4f,
            Width = new(.16f, .08f),
            Colors = [Rot.Foxfire],
            Alphas = [0, .9f, .6f, 0],
            Glows = true,
        };
}
