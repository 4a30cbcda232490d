namespace Vornic;

/// <summary>A monster that charges.</summary>
public sealed class Monster2004 : Monster;
