namespace Vornic;

/// <summary>A monster that makes others faster.</summary>
public sealed class Monster2021 : StandingMonster;
