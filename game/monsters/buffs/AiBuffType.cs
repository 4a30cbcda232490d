namespace Vornic;

/// <summary>The temporary effects that weapons and others can put on a monster.</summary>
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
