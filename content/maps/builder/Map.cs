namespace Vornic.Content;

/// <summary>
/// A map's layout: the drawing of its <see cref="Plan"/> and the things on it. The time of day and the objectives belong to the stage, so several
/// stages can share a map.
/// </summary>
/// <param name="Seed">The seed for random details: houses, yards and litter.</param>
sealed record Map(Theme Theme, int Seed, string Drawing, Action<MapBuilder> Dress)
{
    /// <summary>
    /// Whether the map has its own ground, scenery and light. The drawing then only says where people can walk, and the stage's time of day has no
    /// effect.
    /// </summary>
    public bool IsReadyMade { get; init; }

    /// <summary>
    /// How many cells of visible but unreachable ground and houses are added on each side, for maps where the hero comes near the edge of the
    /// drawing.
    /// </summary>
    public (int Columns, int Rows) Outskirts { get; init; }

    /// <summary>Gaps in the <see cref="Theme.Edge"/> through which monsters come.</summary>
    public (float X, float Y)[] Gateways { get; init; } = [];
}
