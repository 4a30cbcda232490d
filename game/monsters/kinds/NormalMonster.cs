namespace Vornic;

// Kinds that are told apart by their acts alone.

/// <summary>Chases.</summary>
public sealed class NormalMonster : Monster;
