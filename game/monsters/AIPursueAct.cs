namespace Vornic;

/// <summary>Chases the hero, or what draws it more.</summary>
public sealed class AIPursueAct : AiBase { }
