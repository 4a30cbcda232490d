namespace Vornic;

/// <summary>A monster that grabs the hero from a distance.</summary>
public sealed class Monster2020 : Monster;
