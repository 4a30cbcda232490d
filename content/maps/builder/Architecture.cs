namespace Vornic.Content;

/// <summary>What stands on the cells <c>#</c> of a plan: houses, walls or rocks. A model is created for each size that a map needs.</summary>
sealed record Architecture(string Name, Func<Lot, Sculpt> Build)
{
    /// <summary>The distance that people keep from the walls.</summary>
    public float Before { get; init; } = .15f;

    /// <summary>
    /// How many cells a building hides behind it on the screen. That many cells below open ground become yards. 0 for buildings that are low enough
    /// to look over.
    /// </summary>
    public int Hides { get; init; } = 4;

    /// <summary>The least difference in height between neighbours, so that their roofs don't flicker where they overlap. 0 for buildings with a floor, which would sink into the ground.</summary>
    public float Uneven { get; init; }

    /// <summary>The longest side of a building, in cells.</summary>
    public int Longest { get; init; } = 4;

    /// <summary>The name of the model of a building with these properties.</summary>
    public string Model(float width, float depth, Sides fronts, float lit, int seed)
    {
        string name = $"house {Name} {width} {depth} {(int)fronts} {lit} {seed}";
        if (!Models.Exists(name))
            Models.Register(name, () => Build(new(width / 2, depth / 2, fronts, lit, new(seed))));
        return name;
    }
}
