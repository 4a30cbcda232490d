using Vornic.Weapon;

namespace Vornic;

/// <summary>A missile that flies to the hero's target. Its effect flies by itself, and the bullet follows it on the ground.</summary>
public sealed class PatriotBullet : HomingBullet
{
    /// <param name="radio">The distance from the muzzle at which the missile starts.</param>
    /// <param name="offAngle">The direction around the muzzle in which the missile starts, in degrees.</param>
    public override void Init(double damage, Node? firePoint, float radio, float offAngle, float atkRange)
    {
        InitImp();
        m_Damage = damage;
        Node.Parent!.SetParent(BulletRootTransform, keepWorldTransform: false);
        SendOff(Node.Parent, firePoint!, radio, offAngle);
        m_BulletEffectParticleSystem = shownHull.Find(GameConstVal.ParticleName)?.Get<Particles>();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag == GameConstVal.MapTag || MonsterOf(other) != null)
            OnHitted();
    }

    protected override void ReachPlace() => OnHitted();

    void OnHitted()
    {
        if (m_IsInDelayDestroy)
            return;
        m_IsInDelayDestroy = true;
        LeaveTrail();
        m_BulletEffect!.Active = false;
        Node.Parent!.Find(GameConstVal.ExplodeCollision)!.Get<RocketExplode>()!.GoOff(this);
    }
}

/// <summary>A missile's explosion. If <see cref="BaseBullet.Param1"/> is above 0, the monsters hit take more damage from then on.</summary>
public sealed class PatriotRocketExplode : RocketExplode
{
    protected override void Hurt(Monster monster)
    {
        base.Hurt(monster);
        if (Param1 > 0)
            monster.AddBuff(AiBuffType.PatrotInjury, WeaponPatriotGunSkillCfg.PatrotUnjuryTime, Param1, 0);
    }
}
