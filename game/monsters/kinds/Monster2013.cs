namespace Vornic;

/// <summary>A monster that charges several times in a row.</summary>
public sealed class Monster2013 : Monster;
