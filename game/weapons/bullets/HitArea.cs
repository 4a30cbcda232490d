namespace Vornic;

/// <summary>An area that stays where it was fired, and hurts each monster that enters it once.</summary>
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

/// <summary>The blast in front of a muzzle. It can set monsters on fire.</summary>
public sealed class ShotBullet : HitArea
{
    /// <summary>How many seconds monsters burn, the damage of each tick as a fraction of the bullet's, and the number of ticks.</summary>
    public float FireBuffTime;
    public double FireBuffDamageParam;
    public int FireDamageTimes = 1;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        if (!m_BulletEffect.IsAlive())
            return;
        m_BulletEffect.SetParent(General.bulletLayer); // the effect is visible longer than the bullet exists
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
