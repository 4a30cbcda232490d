namespace Vornic;

/// <summary>A monster that throws stones.</summary>
public sealed class Monster2003 : SteadyMonster;
