namespace Vornic;

/// <summary>A boss that throws and leaps.</summary>
public sealed class Monster3006 : Monster;
