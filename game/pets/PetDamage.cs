using Vornic.Weapon;

namespace Vornic;

/// <summary>What one hit of a pet is worth in this fight.</summary>
public static class PetDamage
{
    /// <summary>A pet grows with the hero's gun, its step and his skill; only the robot grows with the stage.</summary>
    public static double Of(string pet)
    {
        var scene = General.mg.CurScene;
        int level = Math.Max(1, SystemMgr.Current.m_WeaponMgr.GetWeaponLevel(pet));
        double own = WeaponMgr.GetSubParams(TemplateHelper.GetItemDataByName(pet)!, level)[0] * (1 + scene.GetMainPlayerComp()!.m_BuffMgr.CampPetIncAtk);
        if (pet == GameConstVal.WRobot)
            return own * (scene.GetGunPassDataItem()?.Robot[0] ?? 0);
        return own * CompanionDamage.ByGunLevel(pet) * CompanionDamage.ByStepAndSkill();
    }
}
