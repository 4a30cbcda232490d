namespace Vornic;

/// <summary>Charges.</summary>
public sealed class Monster2004 : Monster;
