namespace Vornic;

/// <summary>Charges several times in a row.</summary>
public sealed class Monster2013 : Monster;
