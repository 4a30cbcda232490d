namespace Vornic.DataMgr;

// Levels: their prices and values. The tables have a column for each gun, and a column for each quality of second weapons and pets.
[AsksForTips(1004, 3046, 3091)]
[AsksForTips(1008, Places = 1)]
public partial class WeaponMgr
{
    static double[] Gun(int level, string column) => TemplateHelper.GunDataConfig.Get(level)?.Column(column) ?? [];

    static double[] Sub(int level, string column) =>
        TemplateHelper.GunSubDataConfig.Get(level) is { } row ? ReflectionUtil.GetValueByProperty<GunsSub_dataItem, double[]>(column, row) ?? [] : [];

    static bool IsGun(ItemItem itemConfig) => itemConfig.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON;

    /// <summary>Raises a weapon's level by one. The caller has taken the price.</summary>
    public bool LevelUp(string weaponName)
    {
        int next = GetWeaponLevel(weaponName) + 1;
        bool exists = IsGun(RowOf(weaponName)) ? TemplateHelper.GunDataConfig.Get(next) != null : TemplateHelper.GunSubDataConfig.Get(next) != null;
        if (exists)
            SetWeaponLevel(weaponName, next);
        return exists;
    }

    /// <summary>The price of a gun's next level: an item and its amount, or an empty list.</summary>
    public static double[] GetGunCost(string weaponName, int level) => Gun(level, weaponName + "_cost");

    public static double[] GetGunParams(string weaponName, int level) => Gun(level, weaponName);

    /// <summary>Prices and values of second weapons and pets.</summary>
    public static double[] GetSubCost(ItemItem gear, int level) => Sub(level, $"base_cost_{gear.qualevel}");

    public static double[] GetSubParams(ItemItem gear, int level) => Sub(level, $"base_params_{gear.qualevel}");

    /// <summary>Returns 0 if a gun's level can be raised, or else the id of the tip that says why not.</summary>
    public int CanLevelUp(string weaponName)
    {
        int level = GetWeaponLevel(weaponName);
        if (GetWeaponOpenState(weaponName) == WeaponStateConstVal.NONE)
            return 1004;
        return Gun(level + 1, weaponName).Length == 0 || level >= RowOf(weaponName).maxlv ? 3046 : 0;
    }

    /// <summary>Like <see cref="CanLevelUp"/>, for second weapons and pets.</summary>
    public int CanLevelUpSub(string weaponName)
    {
        var row = RowOf(weaponName);
        if (GetWeaponOpenState(weaponName) == WeaponStateConstVal.NONE)
            return row.opencondition[0] == FilterTypeConstVal.CUR_ITEM_NUM ? 1008 : 3091;
        return GetSubParams(row, GetWeaponLevel(weaponName) + 1).Length == 0 ? 3046 : 0;
    }

    /// <summary>Whether the player can afford the weapon's next level or step. Its icon then shows a mark.</summary>
    public bool CanUpdateWeapon(ItemItem itemConfig)
    {
        GetWeaponOpenState(itemConfig);
        string name = itemConfig.name;
        int level = GetWeaponLevel(name);
        if (!IsGun(itemConfig))
            return CanLevelUpSub(name) == 0 && CanPay(GetSubCost(itemConfig, level));
        if (CanLevelUp(name) != 0)
            return false;
        var step = Steps[GetSecondWeaponStep(name)];
        return CanPay(level == step.maxLevel ? [.. step.stepUpCost.Select(number => (double)number)] : Gun(level, name + "_cost"));
    }

    static bool CanPay(double[] price)
    {
        for (int i = 0; i + 1 < price.Length; i += 2)
            if (GameItemFactory.GetInstance().GetItem((int)price[i]) < price[i + 1])
                return false;
        return price.Length > 0;
    }

    public bool CanUpdateWeapon(int itemType)
    {
        string? carried = itemType switch
        {
            ItemTypeConstVal.BASE_MAIN_WEAPON => m_Data.curMainWeapon,
            ItemTypeConstVal.SUB_WEAPON => m_Data.curSubWeapon,
            ItemTypeConstVal.PET => m_Data.curPet,
            _ => null,
        };
        return !string.IsNullOrEmpty(carried) && CanUpdateWeapon(RowOf(carried));
    }

    public bool HaveNewWeapon(ItemItem itemConfig) => GetWeaponOpenState(itemConfig) && GetWeaponOpenState(itemConfig.name) == WeaponStateConstVal.NEW;

    public bool HaveNewWeapon(int itemType) => Rows(itemType).Any(HaveNewWeapon);

    // ---- attack ----

    /// <summary>The factor on a gun's attack for the camp's quality upgrade.</summary>
    public static double RaiseFactor(int qualityLv) => qualityLv > 0 ? 1.5 : 1;

    /// <summary>The attack of one shot, without the bonuses of its step and of the hero.</summary>
    public double GetFightConfigAtk(ItemItem weaponItem) => Attack(weaponItem, GetWeaponLevel(weaponItem.name));

    double Attack(ItemItem gun, int level) => Gun(level, gun.name).FirstOrDefault() * RaiseFactor(GetQualityLv(gun));

    /// <summary>How many times as hard a shot of the player's gun hits as that of a new one. For a gun that he doesn't own it is 1.</summary>
    public double GetGrowth(string gun)
    {
        var row = RowOf(gun);
        double ofNewOne = GetWpnShowAtk(gun, 1, CalStep(row, 1)) / RaiseFactor(GetQualityLv(row));
        return GetWpnShowAtk(gun) / ofNewOne;
    }

    public double GetWpnShowAtk(string wpnName) => GetWpnShowAtk(wpnName, GetWeaponLevel(wpnName), GetSecondWeaponStep(wpnName));

    /// <summary>A gun's displayed attack at a level and step, or 0 if the gun has no such level.</summary>
    public double GetWpnShowAtk(string wpnName, int level, int step)
    {
        var row = RowOf(wpnName);
        return Attack(row, level) * (row.showParam / row.dtime) * Steps[step].atkParam;
    }

    /// <summary>The weapon's displayed attack at the next level, or −1 at the highest one.</summary>
    public double GetNextShowAtk(string wpnName)
    {
        var row = RowOf(wpnName);
        int next = GetWeaponLevel(wpnName) + 1;
        if (Gun(next, wpnName).Length == 0 || next > row.maxlv)
            return -1;
        return GetWpnShowAtk(wpnName, next, Math.Max(CalStep(row, next), GetWeaponStep(wpnName)));
    }
}
