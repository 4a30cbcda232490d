namespace Vornic.DataMgr;

/// <summary>Guns, second weapons and pets: which are owned, their levels, and which are carried.</summary>
public partial class WeaponMgr : BaseDataMgr<WeaponDTO>
{
    public enum WeaponQuality
    {
        White,
        Green,
        Blue,
        Purple,
        Orange,
        Colours,
    }

    // Weapons whose unlock condition is being checked. The check may ask for the same weapon and would never end.
    readonly HashSet<int> m_Asked = [];

    public WeaponMgr() => OnInit();

    public override void OnInit()
    {
        Init("weapon");
        m_Data ??= new();
    }

    static List<ItemItem> Rows(int itemType) => TemplateHelper.ItemTypeMapData.GetValueOrDefault(itemType) ?? [];

    static IReadOnlyList<GunsStepUpItem> Steps => TemplateHelper.GunsStepUpConfig.items;

    static ItemItem RowOf(string weaponName) =>
        TemplateHelper.GetItemDataByName(weaponName) ?? throw new KeyNotFoundException($"There is no item '{weaponName}'.");

    public void AfterInit()
    {
        if (!IsOwned(m_Data.curSubWeapon))
            m_Data.curSubWeapon = "";
        if (!IsOwned(m_Data.curPet))
            m_Data.curPet = "";
        foreach (var row in Rows(ItemTypeConstVal.BASE_MAIN_WEAPON))
        {
            // The weapon has been owned since a version without steps.
            if (GetWeaponOpenState(row) && GetWeaponStep(row) < 0)
            {
                SetWeaponStep(row.name, row.for13BaseQual);
                SetWeaponLevel(row.name, GetWeaponLevel(row.name) + row.for13BaseLv);
            }
            SetWeaponLevel(row.name, Math.Min(GetWeaponLevel(row.name), Steps[^1].maxLevel));
            SetWeaponStep(row.name, Math.Max(GetWeaponStep(row), CalStep(row)));
        }
        foreach (string gun in GetAllInlaidWpn().Keys.Append(m_Data.curMainWeapon))
            MarkSeen(gun);
    }

    bool IsOwned(string? weaponName) => !string.IsNullOrEmpty(weaponName) && GetWeaponOpenState(weaponName) != WeaponStateConstVal.NONE;

    /// <summary>Marks that the player has looked at a weapon, which is announced as new until then.</summary>
    public void MarkSeen(string weaponName)
    {
        if (GetWeaponOpenState(weaponName) == WeaponStateConstVal.NEW)
            SetWeaponOpenState(weaponName, WeaponStateConstVal.EXIST);
    }

    // ---- one weapon ----

    WeaponItemDTO Entry(string weaponName)
    {
        if (!m_Data.weaponMap.TryGetValue(weaponName, out var entry))
            m_Data.weaponMap[weaponName] = entry = new(weaponName, 1);
        return entry;
    }

    public int GetWeaponOpenState(string weaponName) => Entry(weaponName).state;

    public void SetWeaponOpenState(string weaponName, int openState) => Set(ref Entry(weaponName).state, openState);

    /// <summary>Whether a weapon is owned. This also unlocks it if its condition is met, unless it has to be bought.</summary>
    public bool GetWeaponOpenState(ItemItem itemConfig)
    {
        if (
            GetWeaponOpenState(itemConfig.name) == WeaponStateConstVal.NONE
            && itemConfig.opencondition[0] != FilterTypeConstVal.CUR_ITEM_NUM
            && m_Asked.Add(itemConfig.id)
        )
            try
            {
                if (FilterFactory.m_Instance.Filter(itemConfig.opencondition))
                    Unlock(itemConfig);
            }
            finally
            {
                m_Asked.Remove(itemConfig.id);
            }
        return GetWeaponOpenState(itemConfig.name) >= WeaponStateConstVal.EXIST;
    }

    void Unlock(ItemItem itemConfig)
    {
        if (itemConfig.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON)
            NotConditionUnlockMainWeapon(itemConfig);
        else
            SetWeaponOpenState(itemConfig.name, WeaponStateConstVal.NEW);
    }

    /// <summary>Unlocks a gun without checking its condition. It starts at the highest level of the owned guns.</summary>
    public void NotConditionUnlockMainWeapon(ItemItem itemConfig)
    {
        SetWeaponOpenState(itemConfig.name, WeaponStateConstVal.NEW);
        InheritWeaponLv(itemConfig);
        SetWeaponStep(itemConfig.name, CalStep(itemConfig));
    }

    public void InheritWeaponLv(ItemItem itemConfig)
    {
        string? source = null;
        int best = 1;
        foreach (var row in Enumerable.Reverse(Rows(ItemTypeConstVal.BASE_MAIN_WEAPON)))
        {
            var gun = Entry(row.name);
            if (gun.state == WeaponStateConstVal.NONE || row.name == itemConfig.name || gun.level <= best)
                continue;
            (source, best) = (row.name, gun.level);
        }
        if (source != null)
            (StartWeapon, EndWeapon) = (source, itemConfig.name);
        SetWeaponLevel(itemConfig.name, Math.Min(best, TemplateHelper.GunsStepUpConfig.Get(itemConfig.qualevel + 1)!.maxLevel));
    }

    /// <summary>The gun whose level was last inherited by a new gun, and that new gun. The list of guns shows this once.</summary>
    public string? StartWeapon
    {
        get => m_Data.startWeapon;
        set
        {
            m_Data.startWeapon = value;
            SaveData();
        }
    }
    public string? EndWeapon
    {
        get => m_Data.endWeapon;
        set
        {
            m_Data.endWeapon = value;
            SaveData();
        }
    }

    public int GetWeaponLevel(string weaponName) => Entry(weaponName).level;

    public void SetWeaponLevel(string weaponName, int level) => Set(ref Entry(weaponName).level, level);

    public int GetWeaponShowLevel(string weaponName) => GetWeaponLevel(weaponName);

    public Dictionary<string, int> GetWeaponLvMap() =>
        m_Data.weaponMap.Where(weapon => weapon.Value.state > WeaponStateConstVal.NONE).ToDictionary(weapon => weapon.Key, weapon => weapon.Value.level);

    /// <summary>The weapon's step (its quality colour), or −1 if it was never set.</summary>
    public int GetWeaponStep(string weaponName) => Entry(weaponName).step;

    public int GetWeaponStep(ItemItem weaponItem) => GetWeaponStep(weaponItem.name);

    public void SetWeaponStep(string weaponName, int step) => Set(ref Entry(weaponName).step, step);

    public int GetSecondWeaponStep(string weaponName) => Math.Max(GetWeaponStep(weaponName), 0);

    public int GetSecondWeaponStep(ItemItem itemItem) => GetSecondWeaponStep(itemItem.name);

    public bool GetIsSuperGun(ItemItem itemConfig) => GetIsSuperGun(itemConfig.name);

    public bool GetIsSuperGun(string weaponName) => GetWeaponStep(weaponName) > (int)WeaponQuality.Orange;

    /// <summary>1 if the weapon's quality has been upgraded in the camp.</summary>
    public int GetQualityLv(ItemItem itemConfig) => Entry(itemConfig.name).qualityLv;

    /// <summary>The lowest step that a weapon can have at its level.</summary>
    public int CalStep(ItemItem itemConfig) =>
        itemConfig.showtype == ItemTypeConstVal.BASE_MAIN_WEAPON ? CalStep(itemConfig, GetWeaponLevel(itemConfig.name)) : itemConfig.qualevel;

    public static int CalStep(ItemItem itemConfig, int curLv)
    {
        for (int i = 0; i < Steps.Count; i++)
            if (curLv <= Steps[i].maxLevel)
                return Math.Max(i, itemConfig.qualevel);
        return Steps.Count - 1;
    }

    [Kept]
    public ItemDTO? GetChip(int itemId) => m_Data.chipMap.GetValueOrDefault($"{itemId}");

    // ---- carried weapons ----

    public string GetCurMainWeapon() => m_Data.curMainWeapon;

    public string? GetCurSubWeapon() => m_Data.curSubWeapon;

    public string? GetCurPet() => m_Data.curPet;

    public bool SetCurMainWeapon(string weaponName) => Carry(ref m_Data.curMainWeapon!, weaponName);

    public bool SetCurSubWeapon(string weaponName) => Carry(ref m_Data.curSubWeapon, weaponName);

    public bool SetCurPet(string weaponName) => Carry(ref m_Data.curPet, weaponName);

    bool Carry(ref string? slot, string weaponName)
    {
        if (slot == weaponName)
            return false;
        slot = weaponName;
        SaveData();
        return true;
    }

    public int GetCurMainWeaponId() => IdOf(m_Data.curMainWeapon);

    [Kept]
    public int GetCurSubWeaponId() => IdOf(m_Data.curSubWeapon);

    [Kept]
    public int GetCurPetId() => IdOf(m_Data.curPet);

    static int IdOf(string? weaponName) => string.IsNullOrEmpty(weaponName) ? 0 : TemplateHelper.GetItemDataByName(weaponName)?.id ?? 0;

    /// <summary>The second weapon for the next fight: the lent one if there is one.</summary>
    public string? GetCurFightWeapon() => string.IsNullOrEmpty(m_Data.FreeSecondWpnName) ? m_Data.curSubWeapon : m_Data.FreeSecondWpnName;

    public int GetFightSecondWeaponStep(string weaponName) => weaponName == m_Data.FreeSecondWpnName ? 1 : GetSecondWeaponStep(weaponName);

    public int GetFightSecondWpnLv(string weaponName) =>
        weaponName == m_Data.FreeSecondWpnName ? TemplateHelper.GunSubDataConfig.items[^1].level : GetWeaponLevel(weaponName);
}
