namespace Vornic;

/// <summary>A boss that stretches out one arm and swings the other.</summary>
public sealed class Monster3003 : StandingMonster
{
    protected override bool StandsInSecondAct => true;
}
