namespace Vornic;

/// <summary>Is pushed by a hit.</summary>
public sealed class AIBeatBackAct : AiBase { }
