namespace Vornic;

/// <summary>A monster that fires at a place near the hero, which a mark shows beforehand.</summary>
public sealed class Monster2006 : StandingMonster;
