namespace Vornic.Weapon;

/// <summary>How second weapons and pets keep up with the hero's main gun.</summary>
public static class CompanionDamage
{
    /// <summary>What the column of this name gives at the gun's level.</summary>
    public static double ByGunLevel(string name) => General.mg.CurScene.GetGunSecondPassDataItem()!.Column(name)![0];

    /// <summary>The factor of the gun's step and of his skill.</summary>
    public static double ByStepAndSkill()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        int step = Math.Max(0, weapons.GetWeaponStep(weapons.GetCurMainWeapon()));
        return (double)SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk) * Gun.GetQualityIncrease(step);
    }
}
