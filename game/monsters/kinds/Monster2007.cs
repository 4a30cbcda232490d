namespace Vornic;

/// <summary>Falls apart into smaller ones.</summary>
public sealed class Monster2007 : Monster
{
    public int m_FissionMonsterId,
        m_FissionCount;

    public override void InitForCache(Node player, Wave? wave, MonsterItem item)
    {
        base.InitForCache(player, wave, item);
        CacheDeadthEffect(1);
    }

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (m_InDeath)
            return;
        var place = Node.Position;
        for (int i = 0; i < m_FissionCount; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / m_FissionCount);
            m_Wave.CreateFassionMonster(m_FissionMonsterId, place + new Vector3(cos, sin, 0) * .3f);
        }
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
    }
}
