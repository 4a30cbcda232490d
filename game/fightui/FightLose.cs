namespace Vornic;

public sealed class FightLose : FightEnd;
