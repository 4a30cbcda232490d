namespace Vornic.Content;

/// <summary>What stands where a plan says <c>#</c>: houses, walls, rock. They are made in any size when a map asks for them.</summary>
sealed record Architecture(string Name, Func<Lot, Sculpt> Build)
{
    /// <summary>How far people keep from its walls.</summary>
    public float Before { get; init; } = .15f;

    /// <summary>How many cells it would hide up the screen. So many become yards below open ground; 0 for what is low enough to look over.</summary>
    public int Hides { get; init; } = 4;

    /// <summary>The longest side of a lot, in cells.</summary>
    public int Longest { get; init; } = 4;

    /// <summary>The name of such a building's model.</summary>
    public string Model(float width, float depth, Sides fronts, float lit, int seed)
    {
        string name = $"house {Name} {width} {depth} {(int)fronts} {lit} {seed}";
        if (!Models.Exists(name))
            Models.Add(name, () => Build(new(width / 2, depth / 2, fronts, lit, new(seed))));
        return name;
    }
}
