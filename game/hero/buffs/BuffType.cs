namespace Vornic;

/// <summary>What can work on the hero for a while, one of a kind at a time. Values of the X kinds add up.</summary>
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

    // From the camp. They are always there and never added.
    buff_atkNpc = 1001,
    buff_atk,
    buff_fireSpeed,
    buff_Beheading,
    buff_second,
    buff_robot,
    buff_seckill,
    buff_critBoom,
    buff_critIgnition,

    // From skills inlaid into the main gun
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
