namespace Vornic;

/// <summary>Fires a fan of shots.</summary>
public sealed class Monster2016 : StandingMonster;
