namespace Vornic;

/// <summary>Grabs the hero from a distance.</summary>
public sealed class Monster2020 : Monster;
