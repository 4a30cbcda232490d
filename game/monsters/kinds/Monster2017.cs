namespace Vornic;

/// <summary>A monster that spits webs.</summary>
public sealed class Monster2017 : Monster;
