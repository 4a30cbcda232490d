namespace Vornic;

/// <summary>Bites.</summary>
public sealed class Monster2012 : Monster;
