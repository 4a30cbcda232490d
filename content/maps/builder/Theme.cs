namespace Vornic.Content;

/// <summary>What the maps of one place have in common: the ground, its buildings, and the small things along walls and in yards.</summary>
/// <param name="Edge">Two units of fence between yards and open ground.</param>
sealed record Theme(Earth Earth, Architecture Houses, string Lamp, string Edge, string[] AtWalls, string[] InYards)
{
    public uint LampColor { get; init; } = 0xffb765;
    public uint Water { get; init; } = 0x24444e;

    /// <summary>Two units of the wall that goes down to the water.</summary>
    public string Bank { get; init; } = "quay_wall";

    /// <summary>Keeps people from falling into the water.</summary>
    public string Rail { get; init; } = "";

    /// <summary>Its own things that one passes below, by how their names begin: how thick they are at the foot.</summary>
    public (string Name, float Radius)[] Stems { get; init; } = [];

    /// <summary>A loop that is heard there all the time, also while the fight stands still and its music with it.</summary>
    public string Ambience { get; init; } = "ambience_oldtown";

    /// <summary>Its own things that give way to a boot.</summary>
    public string[] Litter { get; init; } = [];
}
