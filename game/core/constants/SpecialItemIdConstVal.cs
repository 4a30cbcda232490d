/*
 * Names item ids and groups them into the lists and sets that decide how drops are treated. The
 * two FIGIT lists share no id, so paying both after a win pays no kind of drop twice. GOLD,
 * DIAMOND, EXP and RED_HEART are in neither list. A new id from the 90000 range has to be added to
 * one of them to be paid out through them. The groups are built from compile-time constants, so
 * the order of the fields doesn't matter.
 */
namespace Vornic;

/// <summary>Items that the rules know by their id.</summary>
public static class SpecialItemIdConstVal
{
    /// <summary>
    /// Equals an int's default, so an id that was never set can't be told from this one by its
    /// value.
    /// </summary>
    public const int REAL_MONEY = 0;
    public const int GOLD = 7001;
    public const int DIAMOND = 7002;
    public const int EXP = 7003;
    public const int ENERGY = 7004;
    public const int MDT = 7005;
    public const int WEAPON_CHIP = 7006;
    public const int RED_HEART = 7007;
    public const int GREENCHIP = 7008;
    public const int BLUECHIP = 7009;
    public const int PURPLECHIP = 7010;
    public const int ORANGECHIP = 7011;
    public const int COLORCHIP = 7012;
    public const int BREAD = 90001;
    public const int WOOD = 90002;
    public const int STONE = 90003;
    public const int IRON = 90004;
    public const int WATER = 90005;
    public const int MEDICALKITS = 90006;
    public const int NPC_BOY = 90007;
    public const int NPC_COOK = 90008;
    public const int NPC_DOCTOR01 = 90009;
    public const int NPC_DOCTOR03 = 90010;
    public const int NPC_HUMAN00 = 90011;
    public const int NPC_HUMAN01 = 90012;
    public const int NPC_HUMAN02 = 90013;
    public const int NPC_HUMAN03 = 90014;
    public const int NPC_HUMAN04 = 90015;
    public const int NPC_HUMAN05 = 90016;
    public const int NPC_OLDWOMAN = 90017;
    public const int NPC_POLICE01 = 90018;
    public const int NPC_POLICE02 = 90019;
    public const int NPC_POLICE03 = 90020;
    public const int NPC_RICH = 90021;
    public const int NPC_WORKER = 90022;
    public const int NPC_DRSTRANGE = 90023;
    public const int NPC_RECYCLE = 90024;
    public const int NPC_WORKER01 = 90025;
    public const int NPC_PHOTO1 = 90026;
    public const int NPC_PHOTO2 = 90027;
    public const int NPC_PHOTO3 = 90028;
    public const int NPC_PHOTO4 = 90029;
    public const int NPC_PHOTO5 = 90030;
    public const int NPC_PHOTO6 = 90031;
    /// <summary>
    /// The ids jump here: NPC_HUMAN05 is 90016, but NPC_HUMAN06 is 90038. An id can't be computed
    /// as NPC_HUMAN00 plus the number; 90011 + 6 is 90017, the old woman.
    /// </summary>
    public const int NPC_HUMAN06 = 90038;
    public const int NPC_HUMAN07 = 90039;
    public const int NPC_HUMAN08 = 90040;
    public const int NPC_HUMAN09 = 90041;
    public const int NPC_HUMAN10 = 90042;
    public const int NPC_HUMAN11 = 90043;
    public const int NPC_HUMAN12 = 90044;
    public const int NPC_HUMAN13 = 90045;
    public const int NPC_HUMAN14 = 90046;
    public const int NPC_HUMAN15 = 90047;

    /// <summary>
    /// The text counterpart of NPC_WORKER. It is also the beginning of NPC_WORKER01_STR, so a
    /// prefix test would match both workers.
    /// </summary>
    public const string NPC_WORKER_STR = "Npc_worker";
    public const string NPC_WORKER01_STR = "Npc_worker01";

    /// <summary>
    /// The seven ids from 7006 to 7012: the five CHIPS plus WEAPON_CHIP and RED_HEART. RED_HEART
    /// has no entry in CAMP_DROP_RES_UI, so that table must be read with a lookup that tolerates a
    /// missing key.
    /// </summary>
    public static readonly int[] CAMP_DROP_RES = [WEAPON_CHIP, RED_HEART, GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP];
    /// <summary>
    /// WEAPON_CHIP is not a member, despite its name, so Contains(7006) is false while
    /// Contains(7008) is true.
    /// </summary>
    public static readonly IReadOnlySet<int> CHIPS = new HashSet<int> { GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP };

    /// <summary>Items whose icons fly to the player's corner when they are picked up.</summary>
    public static readonly IReadOnlyDictionary<int, bool> CAMP_DROP_RES_UI = new Dictionary<int, bool>
    {
        [WEAPON_CHIP] = true,
        [GREENCHIP] = true,
        [BLUECHIP] = true,
        [PURPLECHIP] = true,
        [ORANGECHIP] = true,
        [COLORCHIP] = true,
    };
    /// <summary>
    /// The six ids from 90001 to 90006. FIGIT_END_RES lists them again one by one, so a source
    /// added here isn't paid out after fights until it is added there too.
    /// </summary>
    public static readonly IReadOnlySet<int> CAMP_SOURCES = new HashSet<int> { BREAD, WOOD, STONE, IRON, WATER, MEDICALKITS };

    /// <summary>Drops that are paid out after every fight, won or lost.</summary>
    public static readonly int[] FIGIT_END_RES =
    [
        WEAPON_CHIP,
        BREAD,
        WOOD,
        STONE,
        IRON,
        WATER,
        MEDICALKITS,
        NPC_DOCTOR01,
        NPC_DOCTOR03,
        NPC_HUMAN00,
        NPC_HUMAN01,
        NPC_HUMAN02,
        NPC_HUMAN03,
        NPC_HUMAN04,
        NPC_HUMAN05,
        NPC_HUMAN06,
        NPC_HUMAN07,
        NPC_HUMAN08,
        NPC_HUMAN09,
        NPC_HUMAN10,
        NPC_HUMAN11,
        NPC_HUMAN12,
        NPC_HUMAN13,
        NPC_HUMAN14,
        NPC_HUMAN15,
        NPC_POLICE01,
        NPC_POLICE02,
        NPC_POLICE03,
        NPC_RICH,
        GREENCHIP,
        BLUECHIP,
        PURPLECHIP,
        ORANGECHIP,
        COLORCHIP,
        ENERGY,
        MDT,
    ];

    /// <summary>Drops that are paid out only after a win.</summary>
    public static readonly int[] FIGIT_WIN_RES =
    [
        NPC_BOY,
        NPC_OLDWOMAN,
        NPC_COOK,
        NPC_WORKER,
        NPC_WORKER01,
        NPC_DRSTRANGE,
        NPC_RECYCLE,
        NPC_PHOTO1,
        NPC_PHOTO2,
        NPC_PHOTO3,
        NPC_PHOTO4,
        NPC_PHOTO5,
        NPC_PHOTO6,
    ];
}
