namespace Vornic;

/// <summary>Grabs from afar.</summary>
public sealed class Monster2020 : Monster;
