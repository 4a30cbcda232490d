namespace Vornic;

/// <summary>A monster that heals others.</summary>
public sealed class Monster2018 : Monster;
