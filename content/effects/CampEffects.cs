using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Dust, smoke and sparkle of the camp. Its camera is far away, so all is several times as large as in a fight.</summary>
static class CampEffects
{
    static readonly Vector3 Up = -Vector3.UnitZ;

    [Template(EffectConfig.Build_1)]
    static Node Building() => Single("camp_building", 4.5f, realTime: true);

    [Template(EffectConfig.Camp_RepairEfect)]
    static Node Mending() => Single("camp_mending", 2, realTime: true);

    [Template(EffectConfig.Binansuo_shengji)]
    static Node Rising() => Single("camp_rising", 3, realTime: true);

    [Template(EffectConfig.Npc_worker_work)]
    static Node Working()
    {
        var root = new Node();
        Burst(new("Chips", root) { LocalPosition = new(.2f, 1.2f, -.3f) }, "camp_chips");
        return root;
    }

    // csharpier-ignore-start
    /// <summary>A cloud thick enough to hide a house going up, with boards flying out of it.</summary>
    [Recipe("camp_building")]
    static Recipe Dust => new()
    {
        Grain = Grain.Smoke, Burst = 8, Rate = 14, Seconds = 3, Life = new(.8f, 1.2f), Speed = new(1.5f, 4), Toward = Up, Spread = 60, Drag = 1, From = From.Disc, Size = 2.8f,
        Width = new(3.2f, 5), Turns = true, Spin = 40, Colors = [0xf4e8d0, 0xdccaa8], Alphas = [.6f, 1, 1, 0],
        With =
        [
            new() { Grain = Grain.Square, Rate = 6, Seconds = 2.8f, Life = new(.9f, 1.2f), Speed = new(9, 13), Toward = Up, Spread = 35, Gravity = 20, Width = new(.3f, .3f), Stretch = 4, Colors = [0xb07c46], Alphas = [1, 1, 1, 0] },
            new() { Grain = Grain.Star, Rate = 7, Seconds = 3, Life = new(.25f, .4f), Speed = new(2, 6), Toward = Up, Spread = 60, From = From.Disc, Size = 3, Width = new(2.2f, .6f), Turns = true, Colors = [0xffe07a], Glows = true },
        ],
    };

    [Recipe("camp_mending")]
    static Recipe Mend => Dust with { Seconds = .8f, Size = 1.8f, With = [.. Dust.With.Select(part => part with { Seconds = .8f })] };

    [Recipe("camp_rising")]
    static Recipe Rise => new()
    {
        Grain = Grain.Line, Rate = 26, Seconds = 1.4f, Life = new(.6f, 1.1f), Speed = new(6, 11), Toward = Up, Spread = 3, From = From.Ring, Size = 3.2f, Width = new(.5f, .2f), Stretch = 7,
        Colors = [0xffe9a0, 0xffc040], Alphas = [0, 1, 0], Glows = true,
        With =
        [
            new() { Grain = Grain.Ring, Burst = 1, Rate = 2, Seconds = 1.2f, Life = new(.9f, .9f), Speed = default, Lies = true, Width = new(2, 12), Colors = [0xffe07a], Glows = true },
            new() { Grain = Grain.Square, Burst = 26, Life = new(1.5f, 2.3f), Speed = new(9, 16), Toward = Up, Spread = 40, Gravity = 7, Drag = 1.5f, Width = new(.4f, .35f), Turns = true, Spin = 400, Colors = [0xff6a8a, 0xffd24a, 0x6fe0c0], Alphas = [1, 1, 0] },
        ],
    };

    [Recipe("camp_bonfire")]
    static Recipe Bonfire => new()
    {
        Grain = Grain.Flame, Rate = 20, Loops = true, Life = new(.5f, .8f), Speed = new(1.2f, 2.4f), Toward = Up, Spread = 10, From = From.Disc, Size = .5f, Width = new(1.5f, .3f),
        Colors = [0xffa828, 0xf8641c, 0xc82c14], Alphas = [.2f, .95f, .8f, 0],
        With =
        [
            new() { Grain = Grain.Flame, Rate = 12, Loops = true, Life = new(.35f, .55f), Speed = new(1, 1.8f), Toward = Up, Spread = 8, From = From.Disc, Size = .25f, Width = new(1.3f, .3f), Colors = [0xffe880, 0xffb030], Alphas = [.2f, .8f, 0], Glows = true },
            new() { Grain = Grain.Spark, Rate = 6, Loops = true, Life = new(1, 2), Speed = new(1.8f, 3.2f), Toward = new(.15f, 0, -1), Spread = 20, From = From.Disc, Size = .4f, Width = new(.24f, .1f), Colors = [0xffb040], Glows = true },
        ],
    };

    [Recipe("camp_chips")]
    static Recipe Chips => new() { Grain = Grain.Shard, Rate = 6, Loops = true, Life = new(.4f, .7f), Speed = new(3, 5), Toward = Up, Spread = 45, Gravity = 14, Width = new(.26f, .2f), Turns = true, Spin = 400, Colors = [0xe8cc90, 0x9a7448], Alphas = [1, 1, 0] };

    [Recipe("camp_welding")]
    static Recipe Welding => new()
    {
        Grain = Grain.Spark, Rate = 30, Loops = true, Life = new(.25f, .5f), Speed = new(3, 6), Toward = Up, Spread = 80, Gravity = 14, Width = new(.2f, .06f), Stretch = 3, Colors = [0xfff0b0, 0xff9030], Glows = true,
        With = [new() { Grain = Grain.Star, Rate = 12, Loops = true, Life = new(.08f, .14f), Speed = default, Width = new(1.5f, .8f), Turns = true, Colors = [0xbfe4ff], Glows = true }],
    };

    [Recipe("camp_chimney")]
    static Recipe Chimney => new() { Grain = Grain.Smoke, Rate = 1.8f, Loops = true, Life = new(2.4f, 3.4f), Speed = new(.9f, 1.3f), Toward = new(.45f, .1f, -1), Spread = 8, Width = new(.5f, 1.9f), Turns = true, Spin = 16, Colors = [0xdcdce4], Alphas = [0, .42f, .22f, 0] };

    [Recipe("camp_steam")]
    static Recipe Steam => Chimney with { Rate = 3, Life = new(1, 1.6f), From = From.Disc, Size = .4f, Width = new(.3f, 1.1f), Colors = [0xffffff], Alphas = [0, .3f, 0] };

    [Recipe("camp_fireflies")]
    static Recipe Fireflies => new() { Grain = Grain.Spark, Rate = 9, Loops = true, Life = new(2.5f, 4.5f), Speed = new(.2f, .7f), From = From.Disc, Size = 22, Width = new(.4f, .4f), Colors = [0xd8ff70], Alphas = [0, 1, .2f, 1, 0], Glows = true };

    [Recipe("camp_leaves")]
    static Recipe Leaves => new() { Grain = Grain.Shard, Rate = 3, Loops = true, Life = new(5, 7), Speed = new(1.4f, 2.2f), Toward = new(.7f, -.2f, .55f), Spread = 20, From = From.Disc, Size = 22, Width = new(.3f, .3f), Turns = true, Spin = 120, Colors = [0xe0962e, 0xc8602a], Alphas = [0, 1, 1, 0] };

    [Recipe("camp_seeds")]
    static Recipe Seeds => Leaves with { Grain = Grain.Soft, Speed = new(.6f, 1.2f), Toward = new(1, .2f, -.2f), Colors = [0xffffff], Alphas = [0, .8f, .8f, 0] };
    // csharpier-ignore-end
}
