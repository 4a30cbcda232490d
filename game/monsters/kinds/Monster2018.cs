namespace Vornic;

/// <summary>Heals the others.</summary>
public sealed class Monster2018 : Monster;
