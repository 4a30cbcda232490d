namespace Vornic;

/// <summary>
/// The kinds of conditions: the first number of a condition in the tables. What the numbers after it mean stands beside each. So "3;5" is met once
/// five stages are won, and "11;7002;120" with 120 diamonds.
/// </summary>
public static class FilterTypeConstVal
{
    public const float NONE = 0, // always met
        COSUME_ONCE = 1, // never met; the number is only shown
        CHAR_LEVEL = 2, // the hero's level
        PASS_ID = 3, // how many stages of the main line are won
        SUM_LOGIN_DAY = 4, // days on which the player has come
        KILL_ZOMBIE = 5, // kind of monster or 0 for all, how many
        CONSTIOUS_LOGIN = 6, // days in a row on which he has come
        WATCH_AD = 7, // advertisements watched
        TEMP_CONSTIOUS_LOGIN = 8, // days on which he has come since the quest began
        TRY_PASS_ID = 9, // as PASS_ID, but a stage counts once it has been entered
        WEAPON_UNLOCK = 10, // kind of weapon (see ItemTypeConstVal), how many are owned
        CUR_ITEM_NUM = 11, // item, how many are owned
        FIRST_PURCHASE = 12, // the first purchase was made
        PURCHASE = 13, // never met by itself
        GET_ITEM = 14, // item, how many were received since the task began
        GET_ITEM_BY_TYPE = 15, // kind of item, how many were received since the task began
        CAMP = 16, // sold by the camp's shop, in a row of CampShop.csv
        FINISH_CAMP_STEP = 17, // row of CampStep.csv that is finished
        FINISH_BRANCH_PASS_ID = 18, // row of PassBranch.csv whose stage was entered
        CUR_ITEM_NUM_BY_TYPE = 19; // kind of item, how many are owned
}
