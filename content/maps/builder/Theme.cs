namespace Vornic.Content;

/// <summary>What the maps of one place have in common: the ground, its houses, and the small things along walls and in yards.</summary>
sealed record Theme(Earth Earth, Houses.Kind Houses, string Lamp, string Edge, string[] AtWalls, string[] InYards, uint Water)
{
    /// <summary>Keeps people from falling into the water.</summary>
    public string Rail { get; init; } = "";
}
