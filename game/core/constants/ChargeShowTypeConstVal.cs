/*
 * Numbers four kinds from 1 to 4 and lists them in that order.
 */
namespace Vornic;

public static class ChargeShowTypeConstVal
{
    public const int DIAMOND = 1;
    public const int GOLD = 2;
    public const int EXP = 3;
    public const int MDT = 4;

    /// <summary>
    /// A new constant must be added here by hand.
    /// </summary>
    public static readonly int[] AllType = [DIAMOND, GOLD, EXP, MDT];
}
