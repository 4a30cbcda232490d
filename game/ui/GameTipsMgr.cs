namespace Vornic;

public sealed class GameTipsMgr { }
