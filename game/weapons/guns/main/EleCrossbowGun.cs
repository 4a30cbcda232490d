namespace Vornic.Weapon;

public sealed class EleCrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WElecrossbowGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [Percent(WeaponElecrossbowGunSkillCfg.MaxHpDamageParam[q]), WeaponElecrossbowGunSkillCfg.MaxDamageMultiple],
            Super: [],
            Inlaid: [Percent(-WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedVal), WeaponElecrossbowGunSkillCfg.MaxDamageMultiple]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new EleCrossBowInlaidSkill();

    protected override void Prepare(BaseBullet bolt)
    {
        bolt.Param1 = WeaponElecrossbowGunSkillCfg.ReduceSpeedParam[m_RealWpnQuality];
        bolt.Param2 = IsSuper ? WeaponElecrossbowGunSkillCfg.LinkTimes : 0;
        bolt.SetExternDamageInfo(WeaponElecrossbowGunSkillCfg.MaxHpDamageParam[m_RealWpnQuality], WeaponElecrossbowGunSkillCfg.MaxDamageMultiple);
    }
}

/// <summary>The skill values of the electric crossbow: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponElecrossbowGunSkillCfg
{
    public static readonly float[] ReduceSpeedParam = [-.05f, -.1f, -.2f, -.3f, -.4f, -.4f];
    public static readonly float[] MaxHpDamageParam = [.01f, .01f, .02f, .03f, .04f, .04f]; // the limit of the additional damage, as a fraction of the monster's full health
    public const float SpeedReduceTime = .5f;
    public const double MaxDamageMultiple = 2;
    public const double LinkDamageParam = 1;
    public const int LinkTimes = 2; // super gun: how many monsters the lightning jumps to
    public const string LinkBulletPath = "Prefabs/Bullet/RoleBullet/bullet_elecrossbowpop";
    public const float InlaidReduceSpeedVal = -.15f;
    public const float InlaidReduceSpeedTime = .5f;
}

public sealed class EleCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.EleCrossbowReduceMoveSpeed, WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedVal);
