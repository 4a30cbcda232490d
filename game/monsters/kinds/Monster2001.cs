namespace Vornic;

/// <summary>A monster that only chases the hero, and leaves poison where it dies.</summary>
public sealed class Monster2001 : VenomousMonster;
