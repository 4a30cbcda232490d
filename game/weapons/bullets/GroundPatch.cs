using Vornic.Weapon;

namespace Vornic;

/// <summary>Something on the ground that affects monsters which step into it, for some time.</summary>
public abstract class GroundPatch : BaseBullet
{
    const float PulseSeconds = .1f;

    protected abstract float Seconds { get; }

    /// <summary>Whether monsters that stay inside are affected again and again.</summary>
    protected virtual bool Pulses => true;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        InitImp();
        m_Damage = damage;
        AddToBulletRoot(false);
        Node.Position = firePoint!.Position with { Z = 0 };
        InitBulletEffect(firePoint);
        if (m_BulletEffect.IsAlive())
            m_BulletEffect.LocalPosition = default;
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime >= Seconds)
            Recycle();
        else if (Pulses)
            m_Collider2D!.Enabled = m_CurTime % (2 * PulseSeconds) < PulseSeconds;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            Touch(monster);
    }

    protected abstract void Touch(Monster monster);
}

/// <summary>The fire that the flame-thrower leaves on the ground. It sets monsters on fire.</summary>
public sealed class FireGunBullet_Vestigtal : GroundPatch
{
    protected override float Seconds => WeaponFireGunSkillCfg.NewFireLiveTime;
    protected override bool Pulses => false;

    protected override void Touch(Monster monster)
    {
        PlayAudio();
        monster.AddBuff(
            AiBuffType.FireBuff,
            WeaponFireGunSkillCfg.BuffTime,
            WeaponFireGunSkillCfg.NewFireAtkParam * m_Damage,
            WeaponFireGunSkillCfg.NewFireAtkDtTime
        );
    }
}

/// <summary>The trail of fire behind a monster that was set on fire by a bolt.</summary>
public sealed class FireCrossbowBullet_Vestigtal : GroundPatch
{
    // The flames of a trail overlap, so half of the time is enough.
    protected override float Seconds => WeaponFirecrossbowGunSkillCfg.FireBuffBFireBulletLiveTime / 2;

    protected override void Touch(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Simple(m_Damage, Node, false);
        if (!monster.CheckHasFireBuff())
            AddHittedEffect(monster, true, false);
    }
}

/// <summary>The water left by a bubble. It slows monsters down.</summary>
public sealed class BubbleExplodeWater : GroundPatch
{
    // The puddles overlap, so half of the time is enough.
    protected override float Seconds => WeaponBubbleGunSkillCfg.BubbleWaterLiveTime / 2;

    protected override void Touch(Monster monster) =>
        monster.AddBuff(AiBuffType.MoveSpeed, WeaponBubbleGunSkillCfg.DecreaseSpeedValTime, WeaponBubbleGunSkillCfg.DecreaseSpeedVal, 0);
}
