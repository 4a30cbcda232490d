using Vornic.Weapon;

namespace Vornic;

/// <summary>The damage of a pet's hit in the current fight.</summary>
public static class PetDamage
{
    /// <summary>The damage of this pet, which grows with the hero's gun, its step and his skill. Only the robot's depends on the stage instead.</summary>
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
