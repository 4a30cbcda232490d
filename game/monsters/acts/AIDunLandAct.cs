namespace Vornic;

/// <summary>Digs in here and comes up where the hero was.</summary>
public sealed class AIDunLandAct : AiBase { public void ArriveAtDst(Vector3 position) { } }
