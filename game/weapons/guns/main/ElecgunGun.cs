namespace Vornic.Weapon;

/// <summary>
/// The lightning gun. Its beam is visible as long as there is a target, and does damage at regular intervals. In between, the jumps to other monsters
/// are only shown.
/// </summary>
public sealed class ElecgunGun : MainGun
{
    public override string WeaponName => GameConstVal.WElecGun;
    public override SkillNumbers Numbers =>
        new(
            Normal: q => [WeaponElecGunSkillCfg.LinkMonster[q]],
            Super: [WeaponElecGunSkillCfg.InCreaseDamageCount, Percent(WeaponElecGunSkillCfg.InCreaseDamageParam)],
            Inlaid: [WeaponElecGunSkillCfg.GenerateTurretDtTime, WeaponElecGunSkillCfg.TurretKeepTime]
        );
    protected override bool HasBeamRhythm => true;

    public override BaseInlaidSkill MakeInlaidSkill() => new ElecGunInlaidSkill();

    protected override void OnBeamShot()
    {
        MustCallFire();
        PlayAudio();
        FlashMuzzle();
        m_FireTimes++;
    }

    protected override void OnBeamFrame() => MustCallFire();

    protected override void InitNormalBullet(BaseBullet bullet, double damage, Node firePoint, float dtAngleZ, float offset)
    {
        bullet.Param1 = WeaponElecGunSkillCfg.LinkMonster[m_RealWpnQuality];
        bullet.Param2 = IsSuper ? WeaponElecGunSkillCfg.InCreaseDamageCount : 0;
        bullet.Param3 = WeaponElecGunSkillCfg.InCreaseDamageParam;
        base.InitNormalBullet(bullet, damage, firePoint, dtAngleZ, offset);
    }
}

/// <summary>The skill values of the lightning gun: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponElecGunSkillCfg
{
    public static readonly int[] LinkMonster = [1, 2, 3, 5, 7, 7]; // how many monsters the lightning jumps to
    public const float InCreaseDamageCount = 4; // super gun: if it reaches this many monsters ...
    public const float InCreaseDamageParam = 1; // ... the damage to all but the first increases by this fraction
    public const float GenerateTurretDtTime = 23;
    public const float TurretKeepTime = 10;
    public const string TurretPath = "Prefabs/Support/S_Turret006";
}

public sealed class ElecGunInlaidSkill()
    : TurretInlaidSkill(WeaponElecGunSkillCfg.TurretPath, WeaponElecGunSkillCfg.GenerateTurretDtTime, WeaponElecGunSkillCfg.TurretKeepTime);
