namespace Vornic.Content;

/// <summary>More bursts: white ones, which their users colour, and those of hits, deaths and spells.</summary>
static class Glimmers
{
    static readonly Vector3 Up = new(0, 0, -1);

    // ---- white: the tint of the particles colours them ----

    [Recipe("twinkle")]
    static Recipe Twinkle =>
        new()
        {
            Grain = Grain.Star,
            Rate = 6,
            Loops = true,
            Life = new(.4f, .8f),
            Speed = new(.2f, .7f),
            Toward = Up,
            Spread = 20,
            From = From.Disc,
            Size = .45f,
            Width = new(.06f, .26f),
            Colors = [0xffffff],
            Alphas = [0, 1, 0],
            Glows = true,
        };

    [Recipe("take")]
    static Recipe Take =>
        new()
        {
            Grain = Grain.Star,
            Burst = 12,
            Life = new(.3f, .6f),
            Speed = new(2, 4.5f),
            Spread = 100,
            Drag = 3.5f,
            Width = new(.34f, .06f),
            Turns = true,
            Colors = [0xffffff],
            Glows = true,
            With =
            [
                EffectParts.Flash(Grain.Ring, life: new(.3f, .3f), width: new(.4f, 2.6f), 0xffffff) with
                {
                    Lies = true,
                },
                new()
                {
                    Grain = Grain.Line,
                    Burst = 9,
                    Life = new(.35f, .6f),
                    Speed = new(3, 5),
                    Toward = Up,
                    Spread = 4,
                    From = From.Ring,
                    Size = .45f,
                    Width = new(.12f, .05f),
                    Stretch = 5,
                    Colors = [0xffffff],
                    Alphas = [.9f, 0],
                    Glows = true,
                },
                EffectParts.Flash(Grain.Soft, life: new(.18f, .18f), width: new(1.6f, 2.2f), 0xffffff) with
                {
                    Alphas = [.8f, 0],
                },
            ],
        };

    [Recipe("hit")]
    static Recipe Hit =>
        EffectParts.Flash(Grain.Star, life: new(.07f, .09f), width: new(.75f, .25f), 0xffffff) with
        {
            Turns = true,
            With =
            [
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 6,
                    Life = new(.1f, .25f),
                    Speed = new(3, 7),
                    Toward = Up,
                    Spread = 85,
                    Gravity = 10,
                    Width = new(.08f, .02f),
                    Stretch = 3.5f,
                    Colors = [0xffffff],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 2,
                    Life = new(.15f, .3f),
                    Speed = new(.4f, 1.2f),
                    Width = new(.2f, .5f),
                    Turns = true,
                    Colors = [0xb8b0a8],
                    Alphas = [.5f, 0],
                },
            ],
        };

    [Recipe("wave")]
    static Recipe Wave =>
        EffectParts.Flash(Grain.Ring, life: new(.35f, .35f), width: new(.5f, 4), 0xffffff) with
        {
            Lies = true,
            With = [EffectParts.Flash(Grain.Soft, life: new(.2f, .2f), width: new(1.2f, 2.4f), 0xffffff) with { Alphas = [.9f, 0] }],
        };

    [Recipe("rise")]
    static Recipe Rise =>
        new()
        {
            Grain = Grain.Line,
            Rate = 16,
            Loops = true,
            Life = new(.4f, .8f),
            Speed = new(1.5f, 3),
            Toward = Up,
            Spread = 3,
            From = From.Ring,
            Size = .6f,
            Width = new(.1f, .04f),
            Stretch = 5,
            Colors = [0xffffff],
            Alphas = [0, .9f, 0],
            Glows = true,
            Follows = true,
        };

    [Recipe("orbit")]
    static Recipe Orbit =>
        new()
        {
            Grain = Grain.Soft,
            Rate = 9,
            Loops = true,
            Life = new(.5f, .8f),
            Speed = new(.1f, .4f),
            Toward = Up,
            Spread = 60,
            From = From.Ball,
            Size = .75f,
            Width = new(.08f, .3f),
            Colors = [0xffffff],
            Alphas = [0, .8f, 0],
            Glows = true,
            Follows = true,
        };

    // ---- blood ----

    [Recipe("death")]
    static Recipe Death =>
        new()
        {
            Grain = Grain.Dot,
            Burst = 16,
            Life = new(.5f, .9f),
            Speed = new(2, 6),
            Toward = Up,
            Spread = 80,
            Gravity = 16,
            Width = new(.2f, .1f),
            Colors = [0xb02018, 0x38141a],
            Alphas = [1],
            Stains = true,
            StainSeconds = 7,
            With =
            [
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 6,
                    Life = new(.25f, .5f),
                    Speed = new(.6f, 2),
                    Drag = 2,
                    Width = new(.5f, 1.2f),
                    Turns = true,
                    Colors = [0xd83020, 0x6a1412],
                    Alphas = [.9f, .5f, 0],
                },
                new()
                {
                    Grain = Grain.Shard,
                    Burst = 4,
                    Life = new(.6f, .9f),
                    Speed = new(2, 5),
                    Toward = Up,
                    Spread = 60,
                    Gravity = 16,
                    Width = new(.16f, .12f),
                    Turns = true,
                    Spin = 600,
                    Colors = [0xf0e2c8, 0xa03a30],
                    Alphas = [1, 1, 0],
                },
            ],
        };

    [Recipe("crushed")]
    static Recipe Crushed =>
        Death with
        {
            Burst = 22,
            Speed = new(3, 8),
            Spread = 65,
            With = [.. Death.With, EffectParts.Flash(Grain.Star, life: new(.1f, .1f), width: new(1.8f, .8f), 0xfff0c0)],
        };

    // ---- spells ----

    [Recipe("dizzy")]
    static Recipe Dizzy =>
        new()
        {
            Grain = Grain.Star,
            Rate = 7,
            Loops = true,
            Life = new(.5f, .7f),
            Speed = new(.4f, .7f),
            From = From.Ring,
            Size = .4f,
            Toward = new(0, 1, 0),
            Spread = 180,
            Width = new(.3f, .15f),
            Turns = true,
            Spin = 300,
            Colors = [0xffe45a],
            Alphas = [0, 1, 0],
            Glows = true,
            Follows = true,
        };

    [Recipe("frozen")]
    static Recipe Frozen =>
        new()
        {
            Grain = Grain.Shard,
            Burst = 8,
            Rate = 6,
            Loops = true,
            Life = new(.7f, 1.1f),
            Speed = new(.05f, .3f),
            Toward = Up,
            Spread = 40,
            From = From.Disc,
            Size = .5f,
            Width = new(.34f, .1f),
            Turns = true,
            Colors = [0xe8fbff, 0x7fd0f4],
            Alphas = [0, .85f, 0],
            Glows = true,
            Follows = true,
        };

    [Recipe("burning")]
    static Recipe Burning =>
        new()
        {
            Grain = Grain.Flame,
            Rate = 16,
            Loops = true,
            Life = new(.3f, .5f),
            Speed = new(.8f, 1.6f),
            Toward = Up,
            Spread = 20,
            From = From.Disc,
            Size = .25f,
            Width = new(.42f, .1f),
            Colors = [0xffe070, 0xff8c28, 0xd03a18],
            Alphas = [.3f, 1, 0],
            Glows = true,
        };
}
