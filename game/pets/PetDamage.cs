using Vornic.Weapon;

namespace Vornic;

/// <summary>What one hit of a pet is worth in this fight.</summary>
public static class PetDamage
{
    /// <summary>A pet grows with the hero's gun, its step and his skill; only the robot grows with the stage.</summary>
    public static double Of(string pet)
    {
        var (scene, profile) = (General.mg.CurScene, SystemMgr.Current);
        var weapons = profile.m_WeaponMgr;
        var level = TemplateHelper.GunSubDataConfig.Get(Math.Max(1, weapons.GetWeaponLevel(pet)))!;
        double factor = (TemplateHelper.GetItemDataByName(pet)!.qualevel == 1 ? level.base_params_1 : level.base_params_2)[0];
        double own = factor * (1 + scene.GetMainPlayerComp()!.m_BuffMgr.CampPetIncAtk);
        if (pet == GameConstVal.WRobot)
            return own * (scene.GetGunPassDataItem()?.Robot[0] ?? 0);
        float step = Gun.GetQualityIncrease(Math.Max(0, weapons.GetWeaponStep(weapons.GetCurMainWeapon())));
        double byGun = ReflectionUtil.GetValueByProperty<GunsSecond_dataItem, double[]>(pet, scene.GetGunSecondPassDataItem()!)![0];
        return own * byGun * profile.m_SkillMgr.CalSkillParam(GameConstVal.SExAtk) * step;
    }
}
