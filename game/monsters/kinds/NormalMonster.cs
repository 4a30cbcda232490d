namespace Vornic;

/// <summary>Only chases the hero.</summary>
public sealed class NormalMonster : Monster;
