namespace Vornic;

/// <summary>An offer of the shop in the fight, or a rescue that was paid there.</summary>
public sealed class ShopGamingInfo
{
    /// <summary>Its place among the offers, from 1.</summary>
    public int Index;
    public int UseTimes;
    public double Cost;
    public string SkillName = "";
    public Shop_gaming_dataItem? GamingDataItem;
    public Shop_gamingItem? GamingItem;
}
