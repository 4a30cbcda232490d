namespace Vornic.Weapon;

/// <summary>The missile launcher. What the missiles of a super gun hit takes more damage from then on.</summary>
public sealed class PatriotGun : SpreadGun
{
    public override string WeaponName => GameConstVal.WPartriotGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponPatriotGunSkillCfg.BaseCount[q]],
            Super: [Percent(WeaponPatriotGunSkillCfg.DamageVal), Percent(WeaponPatriotGunSkillCfg.MaxDamageVal)],
            Inlaid: [Percent(WeaponPatriotGunSkillCfg.BossDamageInc)]
        );
    protected override float Gap => WeaponPatriotGunSkillCfg.ContinueFireDtTime;

    public override BaseInlaidSkill MakeInlaidSkill() => new PatriotInlaidSkill();

    protected override void InitQaulityInfo(string weaponName)
    {
        base.InitQaulityInfo(weaponName);
        m_BaseCount = WeaponPatriotGunSkillCfg.BaseCount[m_RealWpnQuality];
    }

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = IsSuper ? WeaponPatriotGunSkillCfg.DamageVal : 0;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>What the steps of the missile launcher change, and what it gives a gun that it is laid into.</summary>
public static class WeaponPatriotGunSkillCfg
{
    public static readonly int[] BaseCount = [1, 2, 3, 4, 5, 5]; // missiles of a shot
    public const float PatrotUnjuryTime = 9999;
    public const float DamageVal = .8f; // super: each hit makes the target take so much more ...
    public const float MaxDamageVal = 3; // ... up to this
    public const float ContinueFireDtTime = .15f;
    public const float BossDamageInc = 1.35f;
}

public sealed class PatriotInlaidSkill() : BuffInlaidSkill(BuffType.PatriotBossDamageInc, WeaponPatriotGunSkillCfg.BossDamageInc);
