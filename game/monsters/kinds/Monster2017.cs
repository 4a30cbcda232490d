namespace Vornic;

/// <summary>Spits webs.</summary>
public sealed class Monster2017 : Monster;
