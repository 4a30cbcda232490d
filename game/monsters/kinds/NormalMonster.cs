namespace Vornic;

/// <summary>A monster that only chases the hero.</summary>
public sealed class NormalMonster : Monster;
