namespace Vornic.Weapon;

/// <summary>The missile launcher. Monsters hit by a super gun's missiles take more damage from then on.</summary>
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

/// <summary>The skill values of the missile launcher: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponPatriotGunSkillCfg
{
    public static readonly int[] BaseCount = [1, 2, 3, 4, 5, 5]; // missiles per shot
    public const float PatrotUnjuryTime = 9999;
    public const float DamageVal = .8f; // super gun: the increase in the damage a monster takes, for each hit ...
    public const float MaxDamageVal = 3; // ... and its limit
    public const float ContinueFireDtTime = .15f;
    public const float BossDamageInc = 1.35f;
}

public sealed class PatriotInlaidSkill() : BuffInlaidSkill(BuffType.PatriotBossDamageInc, WeaponPatriotGunSkillCfg.BossDamageInc);
