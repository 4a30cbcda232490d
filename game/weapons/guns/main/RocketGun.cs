namespace Vornic.Weapon;

/// <summary>The rocket launcher. Its explosions set monsters on fire. With a super gun, smaller explosions follow.</summary>
public sealed class RocketGun : MainGun
{
    const float FirstCharge = .8f;

    public override string WeaponName => GameConstVal.WRPG;
    public override SkillNumbers Numbers =>
        new(Normal: q => [WeaponRpgGunSkillCfg.FireBuffTime[q]], Super: [WeaponRpgGunSkillCfg.BulletSplitCount], Inlaid: [WeaponRpgGunSkillCfg.CritIncVal]);

    public override BaseInlaidSkill MakeInlaidSkill() => new RpgInlaidSkill();

    public override void Init(FightWeaponMgr? mgr)
    {
        base.Init(mgr);
        m_CurTime = FirstCharge * GetDtTime();
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponRpgGunSkillCfg.FireBuffTime[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? 1 : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the rocket launcher: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponRpgGunSkillCfg
{
    public static readonly float[] FireBuffTime = [0, 1.2f, 1.4f, 2, 3, 3];
    public const float FireBuffDamageParam = .15f;
    public const float FireBuffDamageDtTime = .1f;
    public const double SplitBulleDamageMultiple = .3f;
    public const float SplitFireBuffDamageParam = .3f;
    public const int BulletSplitCount = 3; // super gun: the number of smaller explosions
    public const float SplitExplodeMinTime = .2f;
    public const float SplitExplodeMaxTime = .3f;
    public const float SplitMaxRadio = 3;
    public const float SplitMinRadio = 2;
    public const float CritIncVal = 20;
}

public sealed class RpgInlaidSkill() : BuffInlaidSkill(BuffType.RpgIncCrit, WeaponRpgGunSkillCfg.CritIncVal);
