namespace Vornic;

/// <summary>A monster that can't be pushed while it uses its first skill.</summary>
public abstract class StandingMonster : Monster
{
    protected override bool StandsInFirstAct => true;
}
