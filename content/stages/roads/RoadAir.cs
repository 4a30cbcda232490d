namespace Vornic.Content;

/// <summary>What flies past the car, at the road's speed.</summary>
static class RoadAir
{
    static readonly Recipe Past = new()
    {
        Loops = true,
        Life = new(1.2f, 1.8f),
        Speed = new(12, 15),
        Toward = new(.05f, -1, .14f),
        Spread = 5,
        From = From.Disc,
        Size = 10,
    };

    [Recipe("road_draught")]
    static Recipe Draught =>
        Past with
        {
            Grain = Grain.Line,
            Rate = 9,
            Speed = new(18, 24),
            Spread = 0,
            Width = new(.07f),
            Stretch = 26,
            Alphas = [0, .35f, 0],
        };

    [Recipe("road_leaves")]
    static Recipe Leaves =>
        Past with
        {
            Grain = Grain.Shard,
            Rate = 16,
            Width = new(.2f),
            Turns = true,
            Spin = 400,
            Colors = [0xf0a030, 0xd0582a],
            Alphas = [0, 1, 1, 0],
        };

    [Recipe("road_snow")]
    static Recipe Snow => Past with { Grain = Grain.Dot, Rate = 130, Width = new(.08f), Stretch = 2.2f, Alphas = [0, .9f, .9f, 0] };
}
