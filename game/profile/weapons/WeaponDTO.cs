namespace Vornic;

/// <summary>Guns, second weapons and pets, by the names of their items.</summary>
public class WeaponDTO
{
    public string curMainWeapon = Config.Text(ConfigKey.DEFAULT_WEAPON);
    public Dictionary<string, WeaponItemDTO> weaponMap = [];

    /// <summary>Empty means none.</summary>
    public string? curSubWeapon = "",
        curPet = "";
    public Dictionary<string, ItemDTO> chipMap = [];

    /// <summary>The gun that last passed its level on, and the one that got it.</summary>
    public string? startWeapon,
        endWeapon;

    /// <summary>Camp time of the last offer to try a second weapon for free.</summary>
    public double FreeSecondWpnTime;

    /// <summary>Lent for the next fight.</summary>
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

    /// <summary>Slot to the gun that sits in it.</summary>
    public Dictionary<string, string> InlaidWpn = [];

    public WeaponItemDTO() { }

    public WeaponItemDTO(string id, int level)
    {
        this.id = id;
        this.level = level;
    }
}
