namespace Vornic.Content;

/// <summary>What the ground of a place is made of.</summary>
sealed record Earth(uint Street, uint Stone, uint Cobble, uint Green, uint Kerb, uint Paint, uint Yellow)
{
    /// <summary>Large plates of concrete in place of paving stones.</summary>
    public bool Plates { get; init; }
}
