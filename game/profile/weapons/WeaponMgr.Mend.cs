/*
 * Repairs a saved weapon record in place, so that the names in use fit their item types and the
 * numbers fit the tables.
 */
namespace Vornic.DataMgr;

public partial class WeaponMgr
{
    // Weapons that aren't in the tables any more keep their entries, in case an update brings them back. They just can't be carried.
    protected override void Mend(WeaponDTO record)
    {
        // Unlike the names below, this one falls back to a configured gun, not to empty.
        if (!IsGun(record.curMainWeapon))
            record.curMainWeapon = Config.Text(ConfigKey.DEFAULT_WEAPON);
        Forget(ref record.curSubWeapon, ItemTypeConstVal.SUB_WEAPON);
        Forget(ref record.FreeSecondWpnName, ItemTypeConstVal.SUB_WEAPON);
        Forget(ref record.curPet, ItemTypeConstVal.PET);
        Forget(ref record.startWeapon, ItemTypeConstVal.BASE_MAIN_WEAPON);
        Forget(ref record.endWeapon, ItemTypeConstVal.BASE_MAIN_WEAPON);
        foreach (var (name, weapon) in record.weaponMap)
        {
            // Without a row the weapon's kind is unknown, so no level limit could be chosen.
            if (TemplateHelper.GetItemDataByName(name) == null)
                continue;
            // The last row's level serves as the maximum, so both tables must be non-empty and
            // ascend by level.
            Mending.Within(ref weapon.level, 1, IsGun(name) ? TemplateHelper.GunDataConfig.items[^1].level : TemplateHelper.GunSubDataConfig.items[^1].level);
            // Steps are indexes into Steps; −1 is a new entry's initial value.
            Mending.Within(ref weapon.step, -1, Steps.Count - 1);
            // Iterates over a copy, because entries are removed meanwhile.
            foreach (var (slot, inlaid) in weapon.InlaidWpn.ToList())
                if (!Parse.IsInt(slot) || !IsGun(inlaid))
                    weapon.InlaidWpn.Remove(slot);
        }

        static bool IsGun(string name) => Mending.IsItem(name, ItemTypeConstVal.BASE_MAIN_WEAPON);

        static void Forget(ref string? name, int itemType)
        {
            if (!string.IsNullOrEmpty(name) && !Mending.IsItem(name, itemType))
                name = "";
        }
    }
}
