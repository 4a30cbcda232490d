namespace Vornic;

/// <summary>Stands like a rock while it uses its first skill.</summary>
public abstract class StandingMonster : Monster
{
    protected override bool StandsInFirstAct => true;
}
