namespace Vornic;

// Kinds that are told apart by their acts alone.

/// <summary>Chases.</summary>
public sealed class NormalMonster : Monster;
/// <summary>Charges.</summary>
public sealed class Monster2004 : Monster;
/// <summary>Bites.</summary>
public sealed class Monster2012 : Monster;
/// <summary>The foreman: throws balls and dashes.</summary>
public sealed class Monster3001 : Monster { protected override bool StandsInFirstAct => true; }
