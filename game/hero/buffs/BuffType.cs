namespace Vornic;

/// <summary>The buffs that the hero can have. Values of the X types add up when a buff is added again.</summary>
public enum BuffType
{
    ShieldBuff,
    FireSpeed,
    FireSpeedX,
    FireCountTimes,
    FireCountTimesX,
    FireCurveInc,
    FireCurveIncX,
    Atk,
    AtkX,
    MoveSpeed,
    MoveSpeedX,
    PlayerEnergy,
    NaNoboostBuff,
    CritBuff,
    CritBuffX,
    DodgeBuff,
    DodgeBuffX,
    OneKillBuff,
    MaxHpBuff,
    FireSpeedTornado,

    // From the camp. They last for the whole fight and are never added to it.
    buff_atkNpc = 1001,
    buff_atk,
    buff_fireSpeed,
    buff_Beheading,
    buff_second,
    buff_robot,
    buff_seckill,
    buff_critBoom,
    buff_critIgnition,

    // From the skills of guns built into the main gun
    MGFireCountTimes = 2001,
    ScatteFireCurveInc,
    CrossbowFireSpeedInc,
    LasserIncAtk,
    RpgIncCrit,
    ShotIncCritDamage,
    FireCrossbowIncFireBuffTime,
    BoomCrossbowIncFireDamage,
    PatriotBossDamageInc,
    AwpKillBRateInc,
    IceCrossbowCritFrozen,
    EleCrossbowReduceMoveSpeed,
    BounceIncDodge,
    BubbleIncPropBuffTime,
    TornadoIncSpeed,
}
