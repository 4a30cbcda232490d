namespace Vornic;

/// <summary>Makes other monsters faster.</summary>
public sealed class Monster2021 : StandingMonster;
