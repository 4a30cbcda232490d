using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What the player has, as the counters tell him.</summary>
static class Purse
{
    public static double Of(int item) => GameItemFactory.GetInstance().GetItem(item);

    /// <summary>Some riches are so large that one more is lost in them.</summary>
    public static bool CanGrow(int item) => Of(item) + 1 > Of(item);

    public static double Medals => Of(SpecialItemIdConstVal.MDT);
    public static double Hearts => Of(SpecialItemIdConstVal.RED_HEART);

    /// <summary>Beyond those that he keeps for a revival.</summary>
    public static double SpareMedals => Medals - FightResultManager.REVIVE_ITEMCOUNT;

    public static bool PaysForFight => Of(SpecialItemIdConstVal.ENERGY) >= Config.Ints(StageEntry.Cost)[1];
}
