namespace Vornic;

/// <summary>A tongue of flame: for a moment it hurts all within, and pushes nobody.</summary>
public sealed class FireGunBullet : BaseBullet
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        Node.Destroy(m_LiveTime);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is not { } monster)
            return;
        PlayAudio();
        monster.OnHit_Simple(GetDamage(monster), Node, false);
        if (!monster.CheckHasFireBuff())
            AddHittedEnemyEffect(monster);
    }
}
