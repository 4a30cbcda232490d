namespace Vornic;

/// <summary>A boss that spits teeth and charges.</summary>
public sealed class Monster3009 : Monster;
