namespace Vornic.Content;

static class ArenaAir
{
    /// <summary>Somebody in the stands takes a picture. Nobody has asked who.</summary>
    [Recipe("camera_flashes")]
    static Recipe Flashes =>
        new()
        {
            Grain = Grain.Star,
            Rate = 2.5f,
            Loops = true,
            Life = new(.2f, .35f),
            From = From.Disc,
            Size = 3.2f,
            Width = new(.9f, 1.7f),
            Colors = [0xf0f4ff],
            Alphas = [1, .8f, 0],
            Glows = true,
        };
}
