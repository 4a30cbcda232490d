namespace Vornic.Weapon;

/// <summary>Makes the damage of second weapons and pets grow with the hero's main gun.</summary>
public static class CompanionDamage
{
    /// <summary>The damage of a second weapon or pet for the main gun's level, by its column in GunsSecond_data.csv.</summary>
    public static double ByGunLevel(string name) => General.mg.CurScene.GetGunSecondPassDataItem()!.Column(name)![0];

    /// <summary>The factor on second weapons' and pets' damage for the main gun's step and the hero's skill.</summary>
    public static double ByStepAndSkill()
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        int step = Math.Max(0, weapons.GetWeaponStep(weapons.GetCurMainWeapon()));
        return (double)SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk) * Gun.GetQualityIncrease(step);
    }
}
