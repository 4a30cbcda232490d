namespace Vornic;

/// <summary>The kinds of conditions: the first number of a condition in the tables.</summary>
public static class FilterTypeConstVal
{
    public const float NONE = 0,
        COSUME_ONCE = 1,
        CHAR_LEVEL = 2,
        PASS_ID = 3,
        SUM_LOGIN_DAY = 4,
        KILL_ZOMBIE = 5,
        CONSTIOUS_LOGIN = 6,
        WATCH_AD = 7,
        TEMP_CONSTIOUS_LOGIN = 8,
        TRY_PASS_ID = 9,
        WEAPON_UNLOCK = 10,
        CUR_ITEM_NUM = 11,
        FIRST_PURCHASE = 12,
        PURCHASE = 13,
        GET_ITEM = 14,
        GET_ITEM_BY_TYPE = 15,
        CAMP = 16,
        FINISH_CAMP_STEP = 17,
        FINISH_BRANCH_PASS_ID = 18,
        CUR_ITEM_NUM_BY_TYPE = 19;
}
