namespace Vornic;

/// <summary>A melee pet's reach: hurts each monster that gets into it, and is over when its time is.</summary>
public abstract class PetHitArea : BaseBullet
{
    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime > m_LiveTime)
            End();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            Hurt(monster);
    }

    protected virtual void Hurt(Monster monster)
    {
        PlayAudio();
        AddHittedEffect(monster, false, false);
        Push(monster);
    }

    protected virtual void Push(Monster monster) => monster.OnHit_Vec(GetDamage(monster), Node, false);

    public virtual void End() => Node.Destroy();
}
