namespace Vornic;

/// <summary>Throws stones.</summary>
public sealed class Monster2003 : SteadyMonster;
