namespace Vornic;

/// <summary>What weapons and others put on a monster for a while; one of a kind at a time.</summary>
public enum AiBuffType
{
    None,
    FireBuff,
    MoveSpeed,
    FrozenA,
    FrozenB,
    Dizzy,
    FireBuffB,
    FireBuffC,
    FireBuffD,
    FrozenC,
    PatrotInjury,
    FrozenD,
}
