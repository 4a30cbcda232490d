namespace Vornic.Content;

/// <summary>A layout: the drawing of its <see cref="Plan"/> and what stands on it. It knows no hour and no objective, so it can serve several stages.</summary>
/// <param name="Seed">Decides what is left to chance: houses, yards, litter.</param>
sealed record Map(Theme Theme, int Seed, string Drawing, Action<MapBuilder> Dress)
{
    /// <summary>It brings ground, scenery and light itself: the drawing only says where one may walk, and the stage's hour counts for nothing.</summary>
    public bool IsReadyMade { get; init; }

    /// <summary>Where one gets near the drawing's edge: for so many cells on either side its ground and houses go on, only to be seen.</summary>
    public (int Columns, int Rows) Outskirts { get; init; }

    /// <summary>Where the <see cref="Theme.Edge"/> is open, because somebody comes through there.</summary>
    public (float X, float Y)[] Gateways { get; init; } = [];
}
