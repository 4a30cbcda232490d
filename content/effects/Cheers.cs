using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>What shines around good things.</summary>
static class Cheers
{
    [Recipe("glitter")]
    static Recipe Glitter =>
        new()
        {
            Grain = Grain.Star,
            Rate = 5,
            Loops = true,
            Life = new(.4f, .7f),
            Speed = new(.1f, .4f),
            Spread = 30,
            From = From.Ball,
            Size = .35f,
            Width = new(.05f, .28f),
            Colors = [0xfff2b0],
            Alphas = [0, 1, 0],
            Glows = true,
        };

    [Recipe("pickup")]
    static Recipe Pickup =>
        new()
        {
            Grain = Grain.Star,
            Burst = 8,
            Life = new(.3f, .5f),
            Speed = new(1.5f, 3),
            Spread = 90,
            Drag = 3,
            Width = new(.3f, .08f),
            Turns = true,
            Colors = [0xfff2b0, 0xffc83a],
            Glows = true,
            With = [Flash(Grain.Ring, life: new(.25f, .25f), width: new(.2f, 1.4f), 0xffe070) with { Alphas = [.9f, 0] }],
        };

    [Recipe("heal")]
    static Recipe Heal =>
        new()
        {
            Grain = Grain.Star,
            Burst = 4,
            Rate = 14,
            Seconds = .6f,
            Life = new(.6f, .9f),
            Speed = new(.8f, 1.5f),
            Spread = 8,
            From = From.Disc,
            Size = .5f,
            Width = new(.32f, .12f),
            Colors = [0xd8ffb0, 0x60e070],
            Alphas = [0, 1, 0],
            Glows = true,
            With = [Flash(Grain.Ring, life: new(.5f, .5f), width: new(.5f, 2.2f), 0x80ff90) with { Lies = true, Alphas = [.9f, 0] }],
        };

    [Recipe("levelup")]
    static Recipe LevelUp =>
        new()
        {
            Grain = Grain.Line,
            Burst = 12,
            Life = new(.4f, .8f),
            Speed = new(2.5f, 5),
            Spread = 3,
            From = From.Ring,
            Size = .65f,
            Width = new(.16f, .08f),
            Stretch = 5,
            Colors = [0xfff2a0, 0xffb428],
            Alphas = [.9f, .9f, 0],
            Glows = true,
            With =
            [
                Flash(Grain.Ring, life: new(.5f, .5f), width: new(.5f, 3.2f), 0xffd850) with
                {
                    Lies = true,
                    Alphas = [1, 0],
                },
                Glitter with
                {
                    Loops = false,
                    Seconds = .6f,
                    Rate = 16,
                    Size = .8f,
                },
            ],
        };

    /// <summary>The fight is won: a wave of light over the street, and scraps of paper in the air.</summary>
    [Recipe("triumph")]
    static Recipe Triumph =>
        Flash(Grain.Ring, life: new(.9f, .9f), width: new(1, 22), 0xffd850) with
        {
            Lies = true,
            Alphas = [.9f, .5f, 0],
            With =
            [
                Flash(Grain.Ring, life: new(.6f, .6f), width: new(.5f, 9), 0xfff6d0) with
                {
                    Lies = true,
                    Alphas = [1, 0],
                },
                LevelUp with
                {
                    Burst = 18,
                    Size = 1.1f,
                },
                Paper(0xffd030),
                Paper(0x38b8e0),
                Paper(0xf060a0),
                Paper(0x7ae05a),
            ],
        };

    static Recipe Paper(uint colour) =>
        Bosses.Scraps(colour) with
        {
            Burst = 18,
            Life = new(1.5f, 2.6f),
            Speed = new(7, 15),
            Spread = 50,
            Gravity = 4,
            Width = new(.24f, .2f),
        };
}
