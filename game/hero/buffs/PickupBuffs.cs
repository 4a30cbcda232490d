namespace Vornic;

// What pickups and the shop give, and what the value of each means. Those with an X add up.

/// <summary>Share by which his guns fire faster.</summary>
public sealed class FireSpeedBuff : BaseBuff;

public sealed class FireSpeedXBuff : StackingBuff;

/// <summary>More bullets side by side.</summary>
public sealed class FireCountTimesBuff : BaseBuff;

public sealed class FireCountTimesXBuff : StackingBuff;

/// <summary>More lines in the fan.</summary>
public sealed class FireCurveInc : BaseBuff;

public sealed class FireCurveIncX : StackingBuff;

/// <summary>Share by which his guns hurt more.</summary>
public sealed class FireAtk : BaseBuff;

public sealed class FireAtkX : StackingBuff;

/// <summary>Share by which he runs faster; below 0 he is slowed.</summary>
public sealed class MoveSpeedBuff : BaseBuff;

public sealed class MoveSpeedXBuff : StackingBuff;
