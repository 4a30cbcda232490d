namespace Vornic.Weapon;

public sealed class FireCrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WFirecrossbowGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [Percent(-WeaponFirecrossbowGunSkillCfg.FireBuffDecreaseSpeed[q])],
            Super: [],
            Inlaid: [Percent(WeaponFirecrossbowGunSkillCfg.FireBuffIncTimeTime)]
        );

    public override BaseInlaidSkill MakeInlaidSkill() => new FireCrossBowInlaidSkill();

    protected override void Prepare(BaseBullet bolt)
    {
        bolt.Param1 = WeaponFirecrossbowGunSkillCfg.FireBuffDecreaseSpeed[m_RealWpnQuality];
        bolt.Param2 = IsSuper ? WeaponFirecrossbowGunSkillCfg.FireFireBuff : WeaponFirecrossbowGunSkillCfg.NormalFireBuff;
    }
}

/// <summary>The skill values of the fire crossbow: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponFirecrossbowGunSkillCfg
{
    public static readonly float[] FireBuffDecreaseSpeed = [-.1f, -.2f, -.3f, -.4f, -.5f, -.5f];
    public const int NormalFireBuff = 1; // kinds of burning: the normal one ...
    public const int FireFireBuff = 2; // ... and the one that leaves a trail of fire
    public const float DeCreaseSpeedTime = 3;
    public const float FireBuffTime = 3;
    public const float FireBuffDamageParam = .3f;
    public const float FireBuffDamageDtTime = .1f;
    public const float GenerateFireBuffBFireBulletDt = .6f; // seconds between two flames of the trail
    public const float FireBuffBFireBulletLiveTime = 3;
    public const float FireBuffBFireBulletDamageParam = 1;

    [Kept]
    public const float FireBuffBFireBulletDamageDtTime = .1f;

    public const float FireBuffIncTimeTime = 1.5f;
}

public sealed class FireCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.FireCrossbowIncFireBuffTime, WeaponFirecrossbowGunSkillCfg.FireBuffIncTimeTime);
