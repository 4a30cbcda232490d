namespace Vornic.Weapon;

/// <summary>The howitzer. It fires one shell in the direction in which the hero looks, and several shells in all directions.</summary>
public sealed class HowitzerGun() : SecondGun(GameConstVal.WHowitzer)
{
    protected override void InitAutomatic() => m_CurTime = 0;

    protected override void InstanceNormalBullet(bool synScaleToEffect = false)
    {
        int shells = GetBulletCount() * GetBulletCurves();
        double damage = GetDamage();
        for (int i = 0; i < shells; i++)
        {
            var shell = GetBullet();
            shell.Init(damage, FirePoint, 0, 0, 0);
            if (shells == 1)
                return;
            shell.Node.Position = m_Player!.Node.Position with { Z = 0 };
            shell.Node.Angles = new(0, 0, 360f * i / shells);
        }
    }
}
