/*
 * Assigns a number to each reason, as compile-time constants without any logic. The numbers form
 * blocks: 10 to 40, then blocks that start at 1001, 2001, 3001, 4001, 5001, 6001 and 7001. Nothing
 * checks them for duplicates, so a new reason needs a look through its block first.
 */
namespace Vornic;

/// <summary>Why an item was gained or spent. Two reasons share a number.</summary>
public static class BehaviorTypeConstVal
{
    /// <summary>
    /// The four LOG_ numbers go up in tens and stay far below 1001, so they can't collide with the
    /// reasons that follow.
    /// </summary>
    public const int LOG_FINISH_PASS = 10;
    public const int LOG_DESTROY = 20;
    public const int LOG_ADD_ITEM = 30;
    public const int LOG_REDUCE_ITEM = 40;
    public const int OPT_DIAMOND_EXCHANGE_COIN = 1001;
    public const int OPT_BALANCE = 1002;
    public const int OPT_WEAPON_LEVEL_UP = 1003;
    public const int OPT_RECEIVE_SUPPLY = 1004;
    public const int OPT_SUPPORT_LEVEL_UP = 1005;
    public const int OPT_SKILL_LEVEL_UP = 1006;

    /// <summary>
    /// The number 1007 stays taken although nothing uses the constant. Another reason with this
    /// number couldn't be told from it.
    /// </summary>
    [Kept]
    public const int OPT_CHAR_LEVEL_UP = 1007;
    public const int OPT_OFFLINE = 1008;
    public const int OPT_SEVEN_DAY_LOGIN = 1009;
    public const int OPT_SKILL_UPDATE = 1010;
    public const int OPT_WEAPON_RECYCLE = 1011;
    /// <summary>
    /// Equal to OPT_WEAPON_RECYCLE. From 1011 alone the two can't be told apart, and a switch with
    /// a case for each doesn't compile.
    /// </summary>
    public const int OPT_SKILL_UPDATE_STEP = 1011;

    [Kept]
    public const int OPT_CHARGE = 2001;

    [Kept]
    public const int OPT_WATCH_ADS_4_DIAMOND = 2002;
    public const int OPT_RANDOM_BOX = 2003;
    public const int OPT_GM = 2004;
    public const int OPT_SKILL_STEP_UP = 2005;
    public const int OPT_FIGHT_SKILL = 2006;
    public const int OPT_MDT_EXCHANGE_ENERGY = 3001;
    public const int OPT_GAME_CONSUME = 3002;
    public const int OPT_MDT_EXCHANGE_BOX = 3003;
    public const int OPT_MDT_BUY_TEN_BOX = 3004;
    public const int OPT_WATCH_ADS_4_MDT = 4001;
    public const int OPT_RESPAWN = 4002;
    public const int OPT_LEVEL_DETAIL = 4003;

    [Kept]
    public const int OPT_PURCHASE_4_MDT = 4004;

    [Kept]
    public const int OPT_PURCHASE_4_WEAPON = 5001;

    [Kept]
    public const int OPT_FIRST_PURCHASE = 5002;
    public const int OPT_TIME_GIFT1 = 5003;

    [Kept]
    public const int OPT_TIME_GIFT2 = 5004;
    public const int OPT_WEAPON_UNLOCK = 5005;

    [Kept]
    public const int OPT_CAMP_INIT = 6001;
    public const int OPT_CAMP_RECEIVE_AWARD = 6002;
    public const int OPT_CAMP_PICKUP_NPC_RES = 6003;
    public const int OPT_CAMP_PICKUP_DIAMOND = 6004;
    public const int OPT_GUARD_GENERATE_COIN = 6005;
    /// <summary>
    /// The exchange reasons are split by direction: 6006 and 6008 for what is reduced, 6007 and
    /// 6009 for what is added.
    /// </summary>
    public const int OPT_EXCHANGE_REDUCE_HEART = 6006;
    public const int OPT_EXCHANGE_ADD_ITEM = 6007;
    public const int OPT_EXCHANGE_REDUCE_ITEM = 6008;
    public const int OPT_EXCHANGE_ADD_COIN = 6009;
    public const int OPT_NPC_CONSUME = 6010;

    [Kept]
    public const int OPT_CAMP_PICKUP_AD_HEART = 6011;
    public const int OPT_CAMP_NPC_LEAVE = 6012;
    public const int OPT_CAMP_BUFF_UNLOCK = 6013;
    public const int OPT_CAMP_BUFF_UPGRADE = 6014;
    public const int OPT_CAMP_UPGRADE_QUALITY = 6015;
    public const int OPT_CAMP_GENBADGE = 6016;
    /// <summary>
    /// These four lack the OPT_ prefix but continue the same count, 6017 to 6020. A search for OPT_
    /// alone would make the numbers look free. The same goes for OLDPLAYER_REWARD, 6025.
    /// </summary>
    public const int CAMP_REPAIR_FIRE = 6017;
    public const int CAMP_REPAIR_MOVIE = 6018;
    public const int CAMP_REPAIR_SLIDER = 6019;
    public const int CAMP_REPAIR_COOK = 6020;
    public const int OPT_CAMP_PICKUP_BUILD_RES = 6021;
    public const int OPT_CAMP_REPAIR_BUILD = 6022;
    public const int OPT_CAMP_SKILL_LV_UP = 6023;
    public const int OPT_CAMP_SKILL_CONSUME_DIAMOND = 6024;
    public const int OLDPLAYER_REWARD = 6025;
    public const int OPT_BRANCH_COMPENSATE = 6026;
    public const int OPT_CAMP_ROBORT_ARM = 6027;
    /// <summary>
    /// The block runs from 6001 to here without a gap, so 6029 is the next free number in it.
    /// </summary>
    public const int OPT_CAMP_UP_SECWPN = 6028;
    public const int OPT_CHIP_BALANCE = 7001;
}
