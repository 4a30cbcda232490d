namespace Vornic;

/// <summary>A monster that fires a fan of shots.</summary>
public sealed class Monster2016 : StandingMonster;
