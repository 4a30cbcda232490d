/*
 * Answers true to whether it stands in its first act, and disables its collider once base death
 * handling returns.
 */
namespace Vornic;

/// <summary>A monster that fires a pistol.</summary>
public sealed class Monster2005 : SteadyMonster
{
    protected override bool StandsInFirstAct => true;

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
        m_Collider.Enabled = false;
    }
}
