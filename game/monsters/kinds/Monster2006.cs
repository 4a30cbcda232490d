namespace Vornic;

/// <summary>Fires at a place near the hero, which a mark shows beforehand.</summary>
public sealed class Monster2006 : StandingMonster;
