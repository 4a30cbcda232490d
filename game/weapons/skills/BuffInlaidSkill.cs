namespace Vornic.Weapon;

/// <summary>Gives the hero a buff for as long as he carries the gun.</summary>
public abstract class BuffInlaidSkill(BuffType buff, float value) : BaseInlaidSkill
{
    const float WholeFight = 999999;

    static BuffMgr? Hero => General.mg.CurScene.GetMainPlayerComp()?.m_BuffMgr;

    public override void Init() => Hero?.AddBuff(buff, WholeFight, value);

    public override void Destroy() => Hero?.RemoveBuff(buff);
}

public sealed class MgInlaidSkill() : BuffInlaidSkill(BuffType.MGFireCountTimes, WeaponMGGunSkillCfg.IncFireCountTimes);

public sealed class ScatterInlaidSkill() : BuffInlaidSkill(BuffType.ScatteFireCurveInc, WeaponScatterGunSkillCfg.IncFireCurve);

public sealed class CrossBowInlaidSkill() : BuffInlaidSkill(BuffType.CrossbowFireSpeedInc, WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc);

public sealed class LasserInlaidSkill() : BuffInlaidSkill(BuffType.LasserIncAtk, WeaponLaserGunSkillCfg.DamageInlaidInc);

public sealed class RpgInlaidSkill() : BuffInlaidSkill(BuffType.RpgIncCrit, WeaponRpgGunSkillCfg.CritIncVal);

public sealed class ShotGunInlaidSkill() : BuffInlaidSkill(BuffType.ShotIncCritDamage, WeaponShotGunSkillCfg.CritIncDamage);

public sealed class FireCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.FireCrossbowIncFireBuffTime, WeaponFirecrossbowGunSkillCfg.FireBuffIncTimeTime);

public sealed class BoomCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.BoomCrossbowIncFireDamage, WeaponBoomcrossbowGunSkillCfg.FireBuffIncDamage);

public sealed class PatriotInlaidSkill() : BuffInlaidSkill(BuffType.PatriotBossDamageInc, WeaponPatriotGunSkillCfg.BossDamageInc);

public sealed class AwpInlaidSkill() : BuffInlaidSkill(BuffType.AwpKillBRateInc, WeaponAwpGunSkillCfg.InlaidKillBRate);

public sealed class IceCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.IceCrossbowCritFrozen, WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime);

public sealed class EleCrossBowInlaidSkill() : BuffInlaidSkill(BuffType.EleCrossbowReduceMoveSpeed, WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedVal);

public sealed class BounceGunInlaidSkill() : BuffInlaidSkill(BuffType.BounceIncDodge, WeaponBounceGunSkillCfg.InlaidIncDodgeVal);

public sealed class BubbleInlaidSkill() : BuffInlaidSkill(BuffType.BubbleIncPropBuffTime, WeaponBubbleGunSkillCfg.InlaidPropBuffIncTime);

public sealed class TornadoInlaidSkill() : BuffInlaidSkill(BuffType.TornadoIncSpeed, WeaponTornadoGunSkillCfg.InlaidIncSpeed);
