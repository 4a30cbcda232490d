namespace Vornic.Content;

static class ArenaAir
{
    /// <summary>Somebody in the stands takes a picture. Nobody has asked who.</summary>
    [Recipe("camera_flashes")]
    static Recipe Flashes =>
        new()
        {
            Grain = Grain.Star,
            Rate = 1.2f,
            Loops = true,
            Life = new(.12f, .22f),
            From = From.Disc,
            Size = 3.2f,
            Width = new(.5f, 1.1f),
            Colors = [0xf0f4ff],
            Alphas = [1, .8f, 0],
            Glows = true,
        };
}
