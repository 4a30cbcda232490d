namespace Vornic;

/// <summary>The area that a pet's melee attack hits. It hurts each monster that enters it, until its time is over.</summary>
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
