namespace Vornic;

/// <summary>Chases.</summary>
public sealed class NormalMonster : Monster;
