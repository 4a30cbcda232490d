namespace Vornic.Weapon;

public sealed class TornadoGun : MainGun
{
    public override string WeaponName => GameConstVal.WTornadoGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponTornadoGunSkillCfg.InCreaseFireSpeedBuffTime, Percent(WeaponTornadoGunSkillCfg.FireSpeedIncrease[q])],
            Super: [],
            Inlaid: [Percent(WeaponTornadoGunSkillCfg.InlaidIncSpeed)]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new TornadoInlaidSkill();

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponTornadoGunSkillCfg.FireSpeedIncrease[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? WeaponTornadoGunSkillCfg.LinkTimes : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the tornado gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponTornadoGunSkillCfg
{
    public static readonly float[] FireSpeedIncrease = [0, .04f, .07f, .1f, .12f, .12f]; // the increase in the rate of fire for each hit
    public const float InCreaseFireSpeedBuffTime = 1;
    public const float InMaxCreaseFireSpeed = .6f;
    public const int LinkTimes = 2; // super gun: how many monsters the lightning of a hit jumps to
    public const double LinkDamageParam = 1;
    public const string LinkBulletPath = "Prefabs/Bullet/RoleBullet/bullet_tornadopop_s";
    public const float InlaidIncSpeed = .16f;
}

public sealed class TornadoInlaidSkill() : BuffInlaidSkill(BuffType.TornadoIncSpeed, WeaponTornadoGunSkillCfg.InlaidIncSpeed);
