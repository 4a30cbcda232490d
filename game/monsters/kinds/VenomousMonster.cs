namespace Vornic;

/// <summary>A monster that leaves a puddle of poison where it dies.</summary>
public abstract class VenomousMonster : Monster
{
    public Node m_VenomBullet = null!;

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (m_InDeath)
            return;
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
        m_VenomBullet.Copy(General.bulletLayer).Position = Node.Position with { Z = 0 };
    }
}
