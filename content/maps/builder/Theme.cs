namespace Vornic.Content;

/// <summary>What the maps of one place share: the ground, the buildings, and the small objects along walls and in yards.</summary>
/// <param name="Edge">The model of two units of fence between yards and open ground.</param>
sealed record Theme(Earth Earth, Architecture Houses, string Lamp, string Edge, string[] AtWalls, string[] InYards)
{
    public uint LampColor { get; init; } = 0xffb765;

    /// <summary>How far from its pole a lamp shines, where it hangs from an arm.</summary>
    public float LampArm { get; init; }

    public uint Water { get; init; } = 0x24444e;

    /// <summary>The model of two units of wall at the water.</summary>
    public string Bank { get; init; } = "quay_wall";

    /// <summary>The model of the railing at the water.</summary>
    public string Rail { get; init; } = "";

    /// <summary>
    /// The place's own objects that people can walk under, by the beginning of their names, with the thickness of their trunk or pole.
    /// </summary>
    public (string Name, float Radius)[] Stems { get; init; } = [];

    /// <summary>The place's background sound. It also plays while a pause stops the music.</summary>
    public string Ambience { get; init; } = "ambience_oldtown";

    /// <summary>The place's own small objects that people can walk over.</summary>
    public string[] Litter { get; init; } = [];
}
