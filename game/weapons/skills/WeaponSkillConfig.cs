using System.Globalization;

namespace Vornic;

/// <summary>Puts the numbers of a gun's skills into the texts that tell of them.</summary>
public static class WeaponSkillConfig
{
    /// <summary>What the texts hold of the normal skill at a quality, the super skill, and the one lent to another gun.</summary>
    sealed record Numbers(Func<int, object[]> Normal, object[] Super, object[] Inlaid);

    static readonly Dictionary<string, Numbers> all = new()
    {
        ["weapon_ak47"] = new(
            q => [WeaponAkGunSkillCfg.ExplodeBulletInterval[q]],
            [Percent(WeaponAkGunSkillCfg.MaxHpDamageParam), WeaponAkGunSkillCfg.MaxDamageMultiple],
            [WeaponAkGunSkillCfg.GenerateTurretDtTime, WeaponAkGunSkillCfg.TurretKeepTime]
        ),
        ["weapon_mg"] = new(q => [WeaponMGGunSkillCfg.BaseBulletCount[q]], [], [WeaponMGGunSkillCfg.IncFireCountTimes]),
        ["weapon_scatter"] = new(
            q => [WeaponScatterGunSkillCfg.BaseBulletCurve[q]],
            [Percent(WeaponScatterGunSkillCfg.MaxHpDamageParam), WeaponScatterGunSkillCfg.MaxDamageMultiple],
            [WeaponScatterGunSkillCfg.IncFireCurve]
        ),
        ["weapon_laser"] = new(
            q => [Percent(WeaponLaserGunSkillCfg.BulletWidth[q])],
            [WeaponLaserGunSkillCfg.DizzTime],
            [Percent(WeaponLaserGunSkillCfg.DamageInlaidInc)]
        ),
        ["weapon_firegun"] = new(
            q => [Percent(WeaponFireGunSkillCfg.BulletScale[q])],
            [WeaponFireGunSkillCfg.NewFireLiveTime],
            [WeaponFireGunSkillCfg.GenerateTurretDtTime, WeaponFireGunSkillCfg.TurretKeepTime]
        ),
        ["weapon_rpg"] = new(q => [WeaponRpgGunSkillCfg.FireBuffTime[q]], [WeaponRpgGunSkillCfg.BulletSplitCount], [WeaponRpgGunSkillCfg.CritIncVal]),
        ["weapon_laserX"] = new(
            q => [WeaponLaserXGunSkillCfg.ExplodeBulletInterval[q]],
            [Percent(WeaponLaserXGunSkillCfg.SuperDamage)],
            [WeaponLaserXGunSkillCfg.GenerateTurretDtTime, WeaponLaserXGunSkillCfg.TurretKeepTime]
        ),
        ["weapon_awp"] = new(
            q => [WeaponAwpGunSkillCfg.ExpodeBulletInterval[q], WeaponAwpGunSkillCfg.ExpodeBulletDamageParam],
            [WeaponAwpGunSkillCfg.KillBRate],
            [WeaponAwpGunSkillCfg.InlaidKillBRate, WeaponAwpGunSkillCfg.ExpodeBulletDamageParam]
        ),
        ["weapon_elecgun"] = new(
            q => [WeaponElecGunSkillCfg.LinkMonster[q]],
            [WeaponElecGunSkillCfg.InCreaseDamageCount, Percent(WeaponElecGunSkillCfg.InCreaseDamageParam)],
            [WeaponElecGunSkillCfg.GenerateTurretDtTime, WeaponElecGunSkillCfg.TurretKeepTime]
        ),
        ["weapon_shotgun"] = new(
            q => [WeaponShotGunSkillCfg.CurveCount[q]],
            [WeaponShotGunSkillCfg.Angle, Percent(WeaponShotGunSkillCfg.InCreaseDamageParam)],
            [Percent(WeaponShotGunSkillCfg.CritIncDamage)]
        ),
        ["weapon_crossbow"] = new(
            q => [Percent(WeaponCrossbowGunSkillCfg.FireSpeedIncrease[q])],
            [WeaponCrossbowGunSkillCfg.CrossBowSplitCount + 1],
            [Percent(WeaponCrossbowGunSkillCfg.CrossbowFireSpeedInc)]
        ),
        ["weapon_bouncegun"] = new(
            q => [WeaponBounceGunSkillCfg.BounceTimes[q]],
            [WeaponBounceGunSkillCfg.ContinueFireTimes],
            [WeaponBounceGunSkillCfg.InlaidIncDodgeVal]
        ),
        ["weapon_tornado"] = new(
            q => [WeaponTornadoGunSkillCfg.InCreaseFireSpeedBuffTime, Percent(WeaponTornadoGunSkillCfg.FireSpeedIncrease[q])],
            [],
            [Percent(WeaponTornadoGunSkillCfg.InlaidIncSpeed)]
        ),
        ["weapon_firecrossbow"] = new(
            q => [Percent(-WeaponFirecrossbowGunSkillCfg.FireBuffDecreaseSpeed[q])],
            [],
            [Percent(WeaponFirecrossbowGunSkillCfg.FireBuffIncTimeTime)]
        ),
        ["weapon_icecrossbow"] = new(
            q => [WeaponIcecrossGunSkillCfg.NewFrozenCrossBulletInterval[q], WeaponIcecrossGunSkillCfg.FrozenTime],
            [Percent(WeaponIcecrossGunSkillCfg.DamageIncrease)],
            [WeaponIcecrossGunSkillCfg.InlaidCritFrozenTime, WeaponIcecrossGunSkillCfg.FrozenTime]
        ),
        ["weapon_elecrossbow"] = new(
            q => [Percent(WeaponElecrossbowGunSkillCfg.MaxHpDamageParam[q]), WeaponElecrossbowGunSkillCfg.MaxDamageMultiple],
            [],
            [Percent(-WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedVal), WeaponElecrossbowGunSkillCfg.MaxDamageMultiple]
        ),
        ["weapon_boomcrossbow"] = new(q => [WeaponBoomcrossbowGunSkillCfg.FireBuffTime[q]], [], [Percent(WeaponBoomcrossbowGunSkillCfg.FireBuffIncDamage)]),
        ["weapon_bubble"] = new(q => [WeaponBubbleGunSkillCfg.BaseCount[q]], [], [Percent(WeaponBubbleGunSkillCfg.InlaidPropBuffIncTime)]),
        ["weapon_patriot"] = new(
            q => [WeaponPatriotGunSkillCfg.BaseCount[q]],
            [Percent(WeaponPatriotGunSkillCfg.DamageVal), Percent(WeaponPatriotGunSkillCfg.MaxDamageVal)],
            [Percent(WeaponPatriotGunSkillCfg.BossDamageInc)]
        ),
    };

    static object Percent(double share) => Math.Round(share * 100);

    public static string GetNormalSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, all.GetValueOrDefault(wpnName)?.Normal(quality));

    public static string GetSuperSkillStrShowVal(string oriStr, string wpnName, int quality) => Fill(oriStr, all.GetValueOrDefault(wpnName)?.Super);

    /// <summary>What the gun does for another that it is built into; nothing where there is no such gun.</summary>
    public static string GetInlaidWpnDes(string wpnName) =>
        TemplateHelper.GetItemDataByName(wpnName) is { } row
            ? Fill(TemplateHelper.GetTipsInCurLanguage(row.mixSkillDec), all.GetValueOrDefault(wpnName)?.Inlaid)
            : "";

    /// <summary>How many numbers the texts of a gun's skills have places for; null for an unknown gun.</summary>
    internal static (int Normal, int Super, int Inlaid)? Places(string wpnName) =>
        all.TryGetValue(wpnName, out var numbers) ? (numbers.Normal(0).Length, numbers.Super.Length, numbers.Inlaid.Length) : null;

    /// <summary>A text that can't be filled is shown as it stands.</summary>
    static string Fill(string text, object[]? numbers)
    {
        try
        {
            return numbers is { Length: > 0 } ? string.Format(CultureInfo.InvariantCulture, text, numbers) : text;
        }
        catch (FormatException)
        {
            return text;
        }
    }
}
