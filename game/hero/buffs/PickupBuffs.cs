namespace Vornic;

// The buffs of pickups and of the shop. The comments say what the value means. Those with an X add up.

/// <summary>The increase in the rate of fire, as a fraction.</summary>
public sealed class FireSpeedBuff : BaseBuff;

public sealed class FireSpeedXBuff : StackingBuff;

/// <summary>Additional bullets side by side.</summary>
public sealed class FireCountTimesBuff : BaseBuff;

public sealed class FireCountTimesXBuff : StackingBuff;

/// <summary>Additional directions in a fan of bullets.</summary>
public sealed class FireCurveInc : BaseBuff;

public sealed class FireCurveIncX : StackingBuff;

/// <summary>The increase in the damage of the hero's guns, as a fraction.</summary>
public sealed class FireAtk : BaseBuff;

public sealed class FireAtkX : StackingBuff;

/// <summary>The change in the hero's speed, as a fraction. Below 0 it slows him.</summary>
public sealed class MoveSpeedBuff : BaseBuff;

public sealed class MoveSpeedXBuff : StackingBuff;
