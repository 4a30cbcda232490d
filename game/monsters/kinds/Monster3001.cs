namespace Vornic;

/// <summary>The foreman: throws balls and dashes.</summary>
public sealed class Monster3001 : Monster
{
    protected override bool StandsInFirstAct => true;
}
