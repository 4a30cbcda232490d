namespace Vornic.Weapon;

/// <summary>A silent gun that always does the same little damage.</summary>
public sealed class AK48Gun : Gun
{
    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        InitDamage();
    }

    protected override void InitDamage() => m_Damage = 2;

    protected override void Fire() => InstanceNormalBullet();
}
