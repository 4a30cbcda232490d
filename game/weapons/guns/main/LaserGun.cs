namespace Vornic.Weapon;

/// <summary>The laser. Its beam gets wider with each step.</summary>
public sealed class LaserGun : MainGun
{
    float m_Width = 1;

    public override string WeaponName => GameConstVal.WLaser;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [Percent(WeaponLaserGunSkillCfg.BulletWidth[q])],
            Super: [WeaponLaserGunSkillCfg.DizzTime],
            Inlaid: [Percent(WeaponLaserGunSkillCfg.DamageInlaidInc)]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new LasserInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_Width = WeaponLaserGunSkillCfg.BulletWidth[m_RealWpnQuality];
        SetDamageCoefficient(1 + WeaponLaserGunSkillCfg.DamageInc[m_RealWpnQuality]);
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
        bullet.Node.LocalScale = bullet.Node.LocalScale with { Y = m_Width };
        if (IsSuper)
            bullet.SetHasSkillBuff();
    }
}

/// <summary>The skill values of the laser: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponLaserGunSkillCfg
{
    public static readonly float[] BulletWidth = [1, 1, 2, 3.5f, 5, 5];
    public static readonly double[] DamageInc = [0, .1, .15, .2, .3, .5];
    public const float DizzTime = .5f; // super gun: seconds for which monsters are stunned
    public const float DamageInlaidInc = 1;
}

public sealed class LasserInlaidSkill() : BuffInlaidSkill(BuffType.LasserIncAtk, WeaponLaserGunSkillCfg.DamageInlaidInc);
