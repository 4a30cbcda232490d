using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The player's resources.</summary>
static class Purse
{
    public static double Of(int item) => GameItemFactory.GetInstance().GetItem(item);

    /// <summary>Whether adding 1 changes the amount. It doesn't if the amount is very large (a double has only 53 bits).</summary>
    public static bool CanGrow(int item) => Of(item) + 1 > Of(item);

    public static double Medals => Of(SpecialItemIdConstVal.MDT);
    public static double Hearts => Of(SpecialItemIdConstVal.RED_HEART);

    /// <summary>The medals that aren't kept for a revival.</summary>
    public static double SpareMedals => Medals - FightResultManager.REVIVE_ITEMCOUNT;

    public static bool PaysForFight => Of(SpecialItemIdConstVal.ENERGY) >= Config.Ints(StageEntry.Cost)[1];
}
