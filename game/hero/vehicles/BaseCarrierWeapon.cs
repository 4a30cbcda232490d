namespace Vornic;

/// <summary>A vehicle's ram. In normal stages it hurts monsters if the vehicle is fast enough; in vehicle stages it kills them at a touch.</summary>
public abstract class BaseCarrierWeapon : Component
{
    /// <summary>The square of the speed above which the ram hurts monsters.</summary>
    const float MinSpeedSquared = .2f;

    protected WeaponBulletId m_WeaponBulletId;
    protected double m_Damage;
    Body m_ParentRigidbody2D = null!;
    bool m_InNormalPass;

    protected static GunsPass_dataItem? StageRow => General.mg.CurScene.GetGunPassDataItem();

    public virtual void init(float damageCoefficient)
    {
        m_ParentRigidbody2D = Node.Parent!.Get<Body>()!;
        m_InNormalPass = General.mg.CurScene.IsNormalHandlePass();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag != GameConstVal.MonsterTag || other.Node.GetAbove<Monster>() is not { m_InDeath: false } monster)
            return;
        if (!m_InNormalPass)
            monster.HitDeadth();
        else if (m_ParentRigidbody2D.Velocity.LengthSquared() > MinSpeedSquared)
            monster.OnHitByCarrier(m_Damage, (int)m_WeaponBulletId);
    }
}

public sealed class CarCarrierWeapon : BaseCarrierWeapon
{
    public override void init(float damageCoefficient)
    {
        base.init(damageCoefficient);
        (m_WeaponBulletId, m_Damage) = (WeaponBulletId.Car002, StageRow?.Carrier[0] ?? 0);
    }
}

public sealed class TankCarrierWeapon : BaseCarrierWeapon
{
    public override void init(float damageCoefficient)
    {
        base.init(damageCoefficient);
        (m_WeaponBulletId, m_Damage) = (WeaponBulletId.Car003, (StageRow?.Tank_carrier[0] ?? 0) * damageCoefficient);
    }
}
