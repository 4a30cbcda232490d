namespace Vornic;

/// <summary>A monster that bites.</summary>
public sealed class Monster2012 : Monster;
