namespace Vornic;

/// <summary>An offer of the shop in the fight, or a paid call of the rescue team.</summary>
public sealed class ShopGamingInfo
{
    /// <summary>The position among the offers, from 1.</summary>
    public int Index;
    public int UseTimes;
    public double Cost;
    public string SkillName = "";
    public Shop_gaming_dataItem? GamingDataItem;
    public Shop_gamingItem? GamingItem;
}
