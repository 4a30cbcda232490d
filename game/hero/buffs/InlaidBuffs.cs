namespace Vornic;

// The buffs of guns built into the main gun. The comments say what the value means.

/// <summary>Additional bullets side by side.</summary>
public sealed class MGFireCountTimesBuff : BaseBuff;

/// <summary>Additional directions in a fan of bullets.</summary>
public sealed class ScatteFireCurveInc : BaseBuff;

/// <summary>The increase in the rate of fire, as a fraction.</summary>
public sealed class CrossbowFireSpeedBuff : BaseBuff;

/// <summary>The increase in the damage of the hero's guns, as a fraction.</summary>
public sealed class LasserFireAtkBuff : BaseBuff;

/// <summary>The additional chance of a critical hit, in percent.</summary>
public sealed class RpgCritIncBuff : BaseBuff;

/// <summary>The increase in the damage of critical hits, as a fraction.</summary>
public sealed class ShotCritIncDamageBuff : BaseBuff;

/// <summary>The increase in the time for which monsters burn, as a fraction.</summary>
public sealed class FireCrossbowIncFireBuffTimeBuff : BaseBuff;

/// <summary>The increase in the damage of burning, as a fraction.</summary>
public sealed class BoomCrossbowIncFireBuffDamageBuff : BaseBuff;

/// <summary>The increase in the damage to bosses, as a fraction.</summary>
public sealed class PatriotBossDamageIncBuff : BaseBuff;

/// <summary>The chance in percent that the first hit kills an ordinary monster.</summary>
public sealed class AwpKillBRateIncBuff : BaseBuff;

/// <summary>For how many seconds a critical hit freezes a monster.</summary>
public sealed class IceCrossbowCritFrozenBuff : BaseBuff;

/// <summary>The change in the speed of a monster that is hit, as a fraction below 0.</summary>
public sealed class EleCrossbowAtkReduceMoveSpeedBuff : BaseBuff;

/// <summary>The additional chance to dodge, in percent.</summary>
public sealed class BounceIncDodgeBuff : BaseBuff;

/// <summary>The increase in the duration of pickups, as a fraction.</summary>
public sealed class BubbleIncPropBuffTimeBuff : BaseBuff;

/// <summary>The increase in the hero's speed, as a fraction.</summary>
public sealed class TornadoIncSpeedBuff : BaseBuff;
