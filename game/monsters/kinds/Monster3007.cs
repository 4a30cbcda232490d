namespace Vornic;

/// <summary>A boss that sprays poison.</summary>
public sealed class Monster3007 : VenomousMonster
{
    protected override bool StandsInFirstAct => true;
}
