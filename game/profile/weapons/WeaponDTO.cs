namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.WeaponMgr"/>. Weapons are saved by the names of their items.</summary>
public class WeaponDTO
{
    public string curMainWeapon = Config.Text(ConfigKey.DEFAULT_WEAPON);
    public Dictionary<string, WeaponItemDTO> weaponMap = [];

    /// <summary>The carried second weapon; empty for none.</summary>
    public string? curSubWeapon = "",
        curPet = "";
    public Dictionary<string, ItemDTO> chipMap = [];

    /// <summary>The gun whose level was last inherited by a new gun, and that new gun.</summary>
    public string? startWeapon,
        endWeapon;

    /// <summary>When a second weapon was last offered for a free try, on the camp's clock.</summary>
    public double FreeSecondWpnTime;

    /// <summary>The second weapon lent for the next fight.</summary>
    public string? FreeSecondWpnName = "";
}

public class WeaponItemDTO
{
    public string id = "";
    public int level = 1,
        state,
        startLv = -1,
        qualityLv,
        step = -1;

    /// <summary>The guns inlaid in this gun, by slot number.</summary>
    public Dictionary<string, string> InlaidWpn = [];

    public WeaponItemDTO() { }

    public WeaponItemDTO(string id, int level)
    {
        this.id = id;
        this.level = level;
    }
}
