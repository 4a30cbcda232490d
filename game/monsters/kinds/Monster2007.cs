/*
 * Asks its wave for m_FissionCount new monsters at its own position on death, before the base
 * class handles that death.
 */
namespace Vornic;

/// <summary>A monster that splits into smaller ones when it dies.</summary>
public sealed class Monster2007 : Monster, ISpawner
{
    public int m_FissionMonsterId,
        m_FissionCount;

    IEnumerable<string> ISpawner.Spawned => [TemplateHelper.MosterData.Get(m_FissionMonsterId)?.path ?? ""];

    public override void InitForCache(Node player, Wave? wave, MonsterItem item)
    {
        base.InitForCache(player, wave, item);
        CacheDeadthEffect(1);
    }

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        // A repeated call on a dying monster must stop here, or it would spawn the whole set
        // again.
        if (m_InDeath)
            return;
        for (int i = 0; i < m_FissionCount; i++)
            m_Wave.CreateFassionMonster(m_FissionMonsterId, Node.Position);
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
    }
}
