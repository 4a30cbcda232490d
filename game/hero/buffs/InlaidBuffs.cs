namespace Vornic;

// What the guns built into the main gun give, and what the value of each means.

/// <summary>More bullets side by side.</summary>
public sealed class MGFireCountTimesBuff : BaseBuff;

/// <summary>More lines in the fan.</summary>
public sealed class ScatteFireCurveInc : BaseBuff;

/// <summary>Share by which his guns fire faster.</summary>
public sealed class CrossbowFireSpeedBuff : BaseBuff;

/// <summary>Share by which his guns hurt more.</summary>
public sealed class LasserFireAtkBuff : BaseBuff;

/// <summary>Percent more of his hits are critical.</summary>
public sealed class RpgCritIncBuff : BaseBuff;

/// <summary>Share by which a critical hit hurts more.</summary>
public sealed class ShotCritIncDamageBuff : BaseBuff;

/// <summary>Share by which monsters burn longer.</summary>
public sealed class FireCrossbowIncFireBuffTimeBuff : BaseBuff;

/// <summary>Share by which burning hurts more.</summary>
public sealed class BoomCrossbowIncFireBuffDamageBuff : BaseBuff;

/// <summary>Share by which bosses take more.</summary>
public sealed class PatriotBossDamageIncBuff : BaseBuff;

/// <summary>Percent of first hits that kill an ordinary monster.</summary>
public sealed class AwpKillBRateIncBuff : BaseBuff;

/// <summary>Seconds that a critical hit freezes.</summary>
public sealed class IceCrossbowCritFrozenBuff : BaseBuff;

/// <summary>Share of its speed that a hit adds to a monster: below 0.</summary>
public sealed class EleCrossbowAtkReduceMoveSpeedBuff : BaseBuff;

/// <summary>Percent more blows miss him.</summary>
public sealed class BounceIncDodgeBuff : BaseBuff;

/// <summary>Share by which the buffs of pickups last longer.</summary>
public sealed class BubbleIncPropBuffTimeBuff : BaseBuff;

/// <summary>Share by which he runs faster.</summary>
public sealed class TornadoIncSpeedBuff : BaseBuff;
