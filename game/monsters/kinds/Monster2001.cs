namespace Vornic;

/// <summary>Only chases the hero.</summary>
public sealed class Monster2001 : VenomousMonster;
