using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>What flies from where something is hit.</summary>
static class Splashes
{
    [Recipe("blood")]
    static Recipe Blood =>
        new()
        {
            Grain = Grain.Dot,
            Burst = 9,
            Life = new(.5f, .8f),
            Speed = new(1.5f, 4.5f),
            Spread = 75,
            Gravity = 15,
            Width = new(.16f, .10f),
            Colors = [0xd02a20, 0x741512],
            Alphas = [1],
            Stains = true,
            StainSeconds = 9,
            With =
            [
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 2,
                    Life = new(.15f, .25f),
                    Speed = new(.3f, 1),
                    Width = new(.3f, .7f),
                    Turns = true,
                    Colors = [0xc02820, 0x7a1512],
                    Alphas = [.85f, 0],
                },
            ],
        };

    [Recipe("blood_green")]
    static Recipe GreenBlood => Blood with { Colors = [0x9fd43a, 0x4f8a1e], With = [Blood.With[0] with { Colors = [0x9fd43a, 0x4f8a1e] }] };

    [Recipe("sparks")]
    static Recipe Sparks =>
        new()
        {
            Grain = Grain.Spark,
            Burst = 10,
            Life = new(.15f, .35f),
            Speed = new(3, 7),
            Spread = 80,
            Gravity = 12,
            Width = new(.09f, .03f),
            Stretch = 3.5f,
            Colors = [0xfff4c0, 0xff9a30],
            Glows = true,
            With = [Flash(Grain.Star, life: new(.08f, .1f), width: new(.7f, .3f), 0xfff0c0) with { Alphas = [1, 0], Turns = true }],
        };

    [Recipe("dust")]
    static Recipe Dust =>
        new()
        {
            Grain = Grain.Smoke,
            Burst = 7,
            Life = new(.35f, .7f),
            Speed = new(.8f, 2),
            From = From.Ring,
            Size = .2f,
            Drag = 2.5f,
            Width = new(.25f, .6f),
            Turns = true,
            Colors = [0xb9ae9c, 0x8f887c],
            Alphas = [.75f, .5f, 0],
        };

    [Recipe("ice")]
    static Recipe Ice =>
        new()
        {
            Grain = Grain.Shard,
            Burst = 12,
            Life = new(.4f, .7f),
            Speed = new(2, 5),
            Spread = 80,
            Gravity = 13,
            Width = new(.2f, .08f),
            Turns = true,
            Spin = 300,
            Colors = [0xd8f6ff, 0x6fc8f0],
            Alphas = [1, 1, 0],
            With =
            [
                new()
                {
                    Grain = Grain.Soft,
                    Burst = 4,
                    Life = new(.4f, .6f),
                    Speed = new(.3f, 1),
                    Width = new(.6f, 1.2f),
                    Colors = [0xa8e8ff],
                    Alphas = [.5f, 0],
                    Glows = true,
                },
            ],
        };

    [Recipe("electric")]
    static Recipe Electric =>
        new()
        {
            Grain = Grain.Star,
            Burst = 3,
            Rate = 30,
            Seconds = .25f,
            Life = new(.05f, .12f),
            Speed = default,
            From = From.Ball,
            Size = .45f,
            Width = new(.6f, .2f),
            Turns = true,
            Colors = [0xe0fbff, 0x50c8ff],
            Glows = true,
        };
}
