namespace Vornic.Weapon;

public sealed class HgrenadeGun : SecondGun
{
    /// <summary>It is thrown so much of the way to its target, which walks on meanwhile.</summary>
    const float Lead = .75f;

    protected override string WeaponName => GameConstVal.WWeaponHgrenade;

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        var target = m_Player?.m_Fight.GetLockEnemyTsf();
        bullet.Init(damage, firePoint, dtAngleZ, offset, target == null ? 0 : Vector3.Distance(target.Position, m_Player!.Node.Position) * Lead);
    }
}
