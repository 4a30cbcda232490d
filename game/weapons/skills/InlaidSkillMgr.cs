namespace Vornic.Weapon;

/// <summary>What the guns built into a main gun give the hero as long as he carries it.</summary>
static class InlaidSkillMgr
{
    const float WholeFight = 999999;

    static readonly Dictionary<string, (BuffType Buff, float Value)> buffs = new()
    {
        [GameConstVal.WMG] = (BuffType.MGFireCountTimes, WeaponMGGunSkillCfg.IncFireCountTimes),
        [GameConstVal.WScatter] = (BuffType.ScatteFireCurveInc, WeaponScatterGunSkillCfg.IncFireCurve),
        [GameConstVal.WCrossbowGun] = (BuffType.CrossbowFireSpeedInc, WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc),
        [GameConstVal.WLaser] = (BuffType.LasserIncAtk, WeaponLaserGunSkillCfg.DamageInlaidInc),
        [GameConstVal.WRPG] = (BuffType.RpgIncCrit, WeaponRpgGunSkillCfg.CritIncVal),
        [GameConstVal.WShotGun] = (BuffType.ShotIncCritDamage, WeaponShotGunSkillCfg.CritIncDamage),
        [GameConstVal.WFirecrossbowGun] = (BuffType.FireCrossbowIncFireBuffTime, WeaponFirecrossbowGunSkillCfg.FireBuffIncTimeTime),
        [GameConstVal.WWeaponBoomcrossbow] = (BuffType.BoomCrossbowIncFireDamage, WeaponBoomcrossbowGunSkillCfg.FireBuffIncDamage),
        [GameConstVal.WPartriotGun] = (BuffType.PatriotBossDamageInc, WeaponPatriotGunSkillCfg.BossDamageInc),
        [GameConstVal.WAwp] = (BuffType.AwpKillBRateInc, WeaponAwpGunSkillCfg.InlaidKillBRate),
        [GameConstVal.WIcecrossbowGun] = (BuffType.IceCrossbowCritFrozen, WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime),
        [GameConstVal.WElecrossbowGun] = (BuffType.EleCrossbowReduceMoveSpeed, WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedVal),
        [GameConstVal.WBounceGun] = (BuffType.BounceIncDodge, WeaponBounceGunSkillCfg.InlaidIncDodgeVal),
        [GameConstVal.WBubbleGun] = (BuffType.BubbleIncPropBuffTime, WeaponBubbleGunSkillCfg.InlaidPropBuffIncTime),
        [GameConstVal.WTornadoGun] = (BuffType.TornadoIncSpeed, WeaponTornadoGunSkillCfg.InlaidIncSpeed),
    };

    public static void Begin(string gun, BuffMgr hero)
    {
        foreach (string inlaid in Inlaid(gun))
            if (buffs.TryGetValue(inlaid, out var gives))
                hero.AddBuff(gives.Buff, WholeFight, gives.Value);
    }

    public static void End(string gun, BuffMgr hero)
    {
        foreach (string inlaid in Inlaid(gun))
            if (buffs.TryGetValue(inlaid, out var gives))
                hero.RemoveBuff(gives.Buff);
    }

    static List<string> Inlaid(string gun) => SystemMgr.Current.m_WeaponMgr.GetInlaidWpnList(gun);
}
