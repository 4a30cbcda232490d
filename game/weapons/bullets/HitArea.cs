namespace Vornic;

/// <summary>Stays where it was let loose, and hurts each monster that gets into it once.</summary>
public abstract class HitArea : BaseBullet
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime >= m_LiveTime)
            Node.Destroy();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            Hurt(monster);
    }

    protected virtual void Hurt(Monster monster) => monster.OnHit_Vec(GetDamage(monster), Node, false);
}

public sealed class ExplodeBullet : HitArea
{
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        PlayAudio();
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
    }

    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        AddHittedEffect(monster, false, false);
    }
}

/// <summary>The blast right before a muzzle. It may set on fire what it hits.</summary>
public sealed class ShotBullet : HitArea
{
    /// <summary>Seconds, the part of its damage that each burn takes, and how often it burns in that time.</summary>
    public float FireBuffTime;
    public double FireBuffDamageParam;
    public int FireDamageTimes = 1;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        if (!m_BulletEffect.IsAlive())
            return;
        m_BulletEffect.SetParent(General.bulletLayer); // it is seen longer than it hurts
        m_BulletEffect.Add<DelayDestroy>().SetLiveTime(m_ShowTime);
    }

    protected override void Hurt(Monster monster)
    {
        PlayAudio();
        base.Hurt(monster);
        AddHittedEffect(monster, true, false);
        if (FireBuffDamageParam > 0 && FireBuffTime > 0)
            monster.AddBuff(AiBuffType.FireBuff, FireBuffTime, FireBuffDamageParam * m_Damage, FireBuffTime / FireDamageTimes);
    }
}
