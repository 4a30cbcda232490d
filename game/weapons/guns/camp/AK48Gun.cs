namespace Vornic.Weapon;

/// <summary>A gun without a sound that always does the same small damage.</summary>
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
