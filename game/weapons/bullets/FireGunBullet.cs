/*
 * Init places the flame and schedules the end of its node; in between, trigger contacts do the
 * damage.
 */
namespace Vornic;

/// <summary>A flame that hurts monsters inside it for a moment without pushing them.</summary>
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
        // A monster that already has a fire buff still takes the hit, but gets no further hit
        // effect.
        if (!monster.CheckHasFireBuff())
            AddHittedEnemyEffect(monster);
    }
}
