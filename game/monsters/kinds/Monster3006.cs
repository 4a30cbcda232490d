namespace Vornic;

/// <summary>A boss that throws stones and jumps at the hero.</summary>
public sealed class Monster3006 : Monster;
