namespace Vornic.Weapon;

public sealed class BoomCrossbowGun : Crossbow
{
    public override string WeaponName => GameConstVal.WWeaponBoomcrossbow;
    public override SkillNumbers Numbers =>
        new(Normal: q => [WeaponBoomcrossbowGunSkillCfg.FireBuffTime[q]], Super: [], Inlaid: [Percent(WeaponBoomcrossbowGunSkillCfg.FireBuffIncDamage)]);

    public override BaseInlaidSkill MakeInlaidSkill() => new BoomCrossBowInlaidSkill();

    protected override void Prepare(BaseBullet bolt) =>
        bolt.Param1 = IsSuper ? WeaponBoomcrossbowGunSkillCfg.SuperFireBuff : WeaponBoomcrossbowGunSkillCfg.NormalFireBuff;
}

/// <summary>The skill values of the explosive crossbow: by step, as a super gun, and when built into another gun.</summary>
public static class WeaponBoomcrossbowGunSkillCfg
{
    public static readonly float[] FireBuffTime = [1.5f, 1.5f, 2, 2.5f, 3, 3];
    public const float NormalFireBuffDamageParam = .5f;
    public const float NormalFireBuffDamageDtTime = .1f;
    public const float SuperFireBuffDamageParam = .5f;
    public const float SuperFireBuffDamageDtTime = .1f;
    public const string FireBuffExplodeBullet = "Prefabs/Bullet/RoleBullet/BoomCrossBowExplodeByFireBuff";
    public const float FireBuffExplodeBulletRadio = 3;
    public const string ExplodeBullet = "Prefabs/Bullet/RoleBullet/BoomCrossBowExplodeBulle";
    public const int NormalFireBuff = 1; // kinds of burning: the normal one ...
    public const int SuperFireBuff = 2; // ... and the one that explodes when the monster dies
    public const float FireBuffIncDamage = 1.5f;
}

public sealed class BoomCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.BoomCrossbowIncFireDamage, WeaponBoomcrossbowGunSkillCfg.FireBuffIncDamage);
