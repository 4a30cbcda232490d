namespace Vornic;

/// <summary>Hastens the others.</summary>
public sealed class Monster2021 : StandingMonster;
