namespace Vornic;

/// <summary>Only chases.</summary>
public sealed class Monster2001 : VenomousMonster;
