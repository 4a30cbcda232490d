namespace Vornic;

/// <summary>A boss that throws balls and dashes.</summary>
public sealed class Monster3001 : StandingMonster;
