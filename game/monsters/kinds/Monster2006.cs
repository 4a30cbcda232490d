namespace Vornic;

/// <summary>Shells a spot near the hero.</summary>
public sealed class Monster2006 : StandingMonster;
