namespace Vornic.Weapon;

/// <summary>Makes the damage of second weapons and pets grow with the hero's main gun.</summary>
public static class CompanionDamage
{
    /// <summary>The value of this column of GunsSecond_data.csv for the main gun's level.</summary>
    public static double ByGunLevel(string name) => General.mg.CurScene.GetGunSecondPassDataItem()!.Column(name)![0];

    /// <summary>The factor for the main gun's step and the hero's skill.</summary>
    public static double ByStepAndSkill()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        int step = Math.Max(0, weapons.GetWeaponStep(weapons.GetCurMainWeapon()));
        return (double)SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk) * Gun.GetQualityIncrease(step);
    }
}
