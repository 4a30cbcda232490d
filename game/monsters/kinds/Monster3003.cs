namespace Vornic;

/// <summary>A boss that thrusts one arm and sweeps the other.</summary>
public sealed class Monster3003 : StandingMonster
{
    protected override bool StandsInSecondAct => true;
}
