/*
 * Holds the rules for the general settings and records each broken one as a slip. Settings starts
 * with Needs and the list in needed, then runs one method for each group of rules. Each rule is a
 * phrase, a test and the keys it covers, handed to One for a single value or to Many for a list.
 * Both go through the keys and call Slip with the phrase if the test fails. Tests run from left to
 * right, so the checks of length and number format come before the code that indexes or parses.
 */
using Vornic.Data;

namespace Vornic.Tools;

// Checks GeneralConfig.csv: which settings must exist, and what each may contain.
public sealed partial class ContentCheck
{
    /// <summary>All keys, without the one that is only a prefix of three others, and the optional log address.</summary>
    static readonly string[] needed =
    [
        .. typeof(ConfigKey)
            .GetFields()
            .Where(field => !field.IsDefined(typeof(KeptAttribute), false))
            .Select(field => (string)field.GetRawConstantValue()!)
            .Except([ConfigKey.CAMP_REPAIRLEVEL, ConfigKey.ELK_LOG_URL]),
    ];

    /// <summary>
    /// Gives the parts of a setting, or an empty array if its row is missing, so callers can ask
    /// for Length or the last part without a test for null.
    /// </summary>
    string[] Setting(string key) => Table<GeneralConfig>().Get(key)?.contents ?? [];

    /// <summary>
    /// Needs comes first because One passes over a key without a row. A setting that is tested only
    /// by One would otherwise go missing without a word from the rules below.
    /// </summary>
    void Settings()
    {
        Needs(Table<GeneralConfig>(), needed);
        NumberSettings();
        NameSettings();
        NameLists();
        NumberLists();
        GoodsLists();
    }

    /// <summary>
    /// Tests settings that hold a single number. The phrase ends up in the message after the value,
    /// as in: "abc" is not a whole number.
    /// </summary>
    void NumberSettings()
    {
        One(
            "a whole number",
            Parse.IsInt,
            ConfigKey.INITIAL_ENERGY,
            ConfigKey.ENERGY_LIMIT,
            ConfigKey.ENERGY_FRESH_SECONDS,
            ConfigKey.ENEGRY_FRESH_PARAMS,
            ConfigKey.MAX_REVIVE_TIMES,
            ConfigKey.REVIVE_MDT,
            ConfigKey.SKILL_UI_OPEN_LEVEL,
            ConfigKey.FALL_BOX_MAX,
            ConfigKey.OPEN_BOX_DELAY_SECOND,
            ConfigKey.REWARD_EFFECT_NUM,
            ConfigKey.ENERGY_AD_ADD_TIMES,
            ConfigKey.AD_ADD_ENERGY_CD,
            ConfigKey.AD_ADD_MDT_CD,
            ConfigKey.BOX_AD_ADD_TIMES,
            ConfigKey.AD_ADD_BOX_CD,
            ConfigKey.EDITION_NUM,
            ConfigKey.EDITION_SHOWNUM,
            ConfigKey.NUMBER_OFDELAY_PASS,
            ConfigKey.CARPASS_DAYLIMITTIMES,
            ConfigKey.DAYFIGHT_TIMES,
            ConfigKey.DAYFIGHT_OPENPASS,
            ConfigKey.HARD_OPENNUM,
            ConfigKey.GAMING_SKILLOPENPASS,
            ConfigKey.SKILL_DIAMOND_BTN_OPEN_PASS,
            ConfigKey.FALL_BOX_CAMP_SOURCE_RAND_TIMES,
            ConfigKey.WEAPON_SECTRYDURTIME,
            ConfigKey.FIGHTBOSS_FALLNUM,
            ConfigKey.WEB_TIME_CHECK_SWITCH,
            ConfigKey.REPASS_WEAPONFALL,
            ConfigKey.REPASS_SOURCEFALL,
            ConfigKey.REPASS_STEPUPFALL,
            ConfigKey.REPASS_NPCFALL,
            ConfigKey.REPASS_HARDWEAPONFALL,
            ConfigKey.REPASS_HARDSOURCEFALL,
            ConfigKey.REPASS_HARDSTEPUPFALL,
            ConfigKey.REPASS_HARDNPCFALL,
            ConfigKey.CAMP_NPC_FALL_TOTAL_TIME,
            ConfigKey.CAMP_HEART_DAYFALL_MAX,
            ConfigKey.CAMP_WORKER_REWARD_MAXTIME,
            ConfigKey.CAMP_ADLOOK_MAXNUM,
            ConfigKey.CAMP_PROTECTDAYLIMITTIME,
            ConfigKey.CAMP_NPC_LEAVE_PROTECT_TIME,
            ConfigKey.CAMP_NPC_LEAVE_MAX,
            ConfigKey.CAMP_FIREREPAIRFALL,
            ConfigKey.CAMP_MOVIEREPAIRFALL,
            ConfigKey.CAMP_SLIDEREPAIRFALL,
            ConfigKey.CAMP_COOKREPAIRFALL,
            ConfigKey.CAMP_BUILD_REPAIRFALL,
            ConfigKey.CAMP_FIREWARMBEHAVIORHEARTFALL,
            ConfigKey.CAMP_FIRESTORYBEHAVIORHEARTFALL,
            ConfigKey.CAMP_DANCEBEHAVIORHEARTFALL,
            ConfigKey.CAMP_FIRECOOKBEHAVIORHEARTFALL,
            ConfigKey.CAMP_MOVIEBEHAVIORHEARTFALL,
            ConfigKey.CAMP_SLIDEBEHAVIORHEARTFALL,
            ConfigKey.TIME_GIFT_SHOW_DAYS,
            ConfigKey.RESET_GUN_NEED_DIAMOND
        );
        // IsInt stands before Parse.Int so that only text which passed as a whole number is
        // parsed. 1 passes and 0 fails.
        One(
            "a whole number above 0",
            value => Parse.IsInt(value) && Parse.Int(value) > 0,
            ConfigKey.LEVEL_SKILL_TIMES,
            ConfigKey.LOOP_LIMIT_ACTIVITY_CYCLE,
            ConfigKey.CAMP_WORKER_DUR,
            ConfigKey.CAMP_NPC_LEAVE_DUR
        );
        One(
            "a number",
            Parse.IsNumber,
            ConfigKey.FAIL_STAGE_EXP_PRAM,
            ConfigKey.FIGHT_RESULT_BTN_DELAY_SEC,
            ConfigKey.FIGHT_POWER_TIPS,
            ConfigKey.CAMP_GAMINGSKILLDURTIME,
            ConfigKey.REPASS_HARDPARAM,
            ConfigKey.ENERGY_BUY_ONCE,
            ConfigKey.ENERGY_BUY_ADD,
            ConfigKey.ENERGY_AD_ADD,
            ConfigKey.FALL_BOX_DUR,
            ConfigKey.REWARD_EFFECT_RADIUS,
            ConfigKey.BOX_BUY_ONCE,
            ConfigKey.SHOP_TENBOXTAKE,
            ConfigKey.MAIN_UI_LV_EFFECT_DELAY_SEC,
            ConfigKey.CAMP_AD_FALL_HEART,
            ConfigKey.CAMP_SOLDIER_REWARD_MAX_TIME,
            ConfigKey.CAMP_SOLDIER_REWARD_PARAMS,
            ConfigKey.WEB_TIME_ERROR_HOURS
        );
        // Compares as a double, so the value isn't cut to a whole number before it is held against
        // 0.
        One("a number above 0", value => Parse.IsNumber(value) && Parse.Double(value) > 0, ConfigKey.FAIL_STAGE_EXPBASE_TIME, ConfigKey.CAMP_NPC_MAX_STORE_DAY);
    }

    /// <summary>
    /// Tests single values that are no plain numbers: dates, colours, and names or ids that must be
    /// found in another table.
    /// </summary>
    void NameSettings()
    {
        One("a date", Parse.IsDate, ConfigKey.TIME_GIFT_END_TIME, ConfigKey.LOOP_LIMIT_ACTIVITY_START_TIME);
        One(
            "a colour",
            IsColor,
            ConfigKey.RED_COLOR,
            ConfigKey.DEFAULT_COLOR,
            ConfigKey.YELLOW_COLOR,
            ConfigKey.GREY_COLOR,
            ConfigKey.BLACK_COLOR,
            ConfigKey.BLACK_1_COLOR
        );
        // The pattern asks for 0 as the first entry of opencondition. [0] and [0, 5] fit, while
        // [1, 0] and an empty list don't.
        One(
            "the name of a gun that is open from the start",
            name => OfType(ItemTypeConstVal.BASE_MAIN_WEAPON).Any(gun => gun.name == name && gun.opencondition is [0, ..]),
            ConfigKey.DEFAULT_WEAPON
        );
        One("the id of a skill", id => Table<Skill>().Get(id) != null, ConfigKey.DEFAULT_SKILL);
        // Compares the ids as text, so a value that isn't a number simply matches no skin and
        // nothing has to be parsed.
        One("the id of a skin", id => OfType(ItemTypeConstVal.SKIN).Any(skin => skin.id.ToString() == id), ConfigKey.DEFAULT_SKIN);
        // Exactly one value is allowed. It is one below 100001, the id with which the line of
        // normal stages must begin in Stages.
        One("100000", value => value == "100000", ConfigKey.INIT_PASS_ID);
    }

    /// <summary>
    /// Tests lists of colours, texts, items, stages and languages. Most rules fix the length too,
    /// because the parts belong to a known number of things.
    /// </summary>
    void NameLists()
    {
        Many("six colours", list => list.Length == 6 && list.All(IsColor), ConfigKey.QUALITY_COLOR, ConfigKey.QUALITYTIPS_COLOR);
        // The camp has three levels here. The same number is behind the three pairs of the
        // CAMP_MAX settings in NumberLists and the loop from 1 to 3 in GoodsLists, so a fourth
        // level would touch all of them.
        Many("a colour for each of the camp's levels", list => list.Length == 3 && list.All(IsColor), ConfigKey.CAMP_LEVEL_NAME_COLOR);
        Many("a text for each of the camp's levels", list => list.Length == 3 && list.All(text.Knows), ConfigKey.CAMP_LEVELS, ConfigKey.CAMP_LEVEL_NAME);
        Many("three texts", list => list.Length == 3 && list.All(text.Knows), ConfigKey.CAMP_NPC_HEATH_NAME, ConfigKey.CAMP_SOURCE_HEALTH_DETAIL_WORD);
        // Ties two settings together: three stages in NPC_BOY_APPEAR_PASS need three texts here.
        // If that row is missing, Setting gives a length of 0 and only an empty list fits.
        Many(
            "texts, one for each stage of NPCboyAppearPass",
            list => list.All(text.Knows) && list.Length == Setting(ConfigKey.NPC_BOY_APPEAR_PASS).Length,
            ConfigKey.NPC_BOY_APPEAR_WORD
        );
        // The first part is looked up as an item unless it is 0, which stands for no item. Both
        // parts must be whole numbers in either case.
        Many(
            "an item and the number of a stage, or 0 twice",
            list => list.Length == 2 && list.All(Parse.IsInt) && (list[0] == "0" || item.Knows(list[0])),
            ConfigKey.ASK_WEAPON_OPEN_PASS
        );
        Many("items", list => list.Length > 0 && list.All(item.Knows), ConfigKey.FIRST_PURCHASE_REWARD);
        // An empty list passes, since All is true when there is nothing to test. The challenges
        // below ask for Length > 0 as well.
        Many("stages", list => list.All(stage.Knows), ConfigKey.NPC_BOY_APPEAR_PASS);
        // stage.Knows runs before Get, so passType is read only for ids that are known stages.
        Many(
            "one stage or more, of the challenge's kind",
            list => list.Length > 0 && list.All(id => stage.Knows(id) && Table<Pass>().Get(Parse.Int(id))!.passType == 6),
            ConfigKey.DAYFIGHT_PASS
        );
        // The parts come in threes, and the code in the middle must be a key of Languages. Six
        // parts make two languages, seven fail. The test for a multiple of 3 must come before
        // Chunk, or the last group could lack its middle part.
        Many(
            "names, codes and fonts of languages",
            list => list.Length > 0 && list.Length % 3 == 0 && list.Chunk(3).All(one => Languages.ContainsKey(one[1])),
            ConfigKey.LANGUAGE_LIST
        );
    }

    /// <summary>
    /// Tests lists of numbers by their count, their order or fixed values.
    /// </summary>
    void NumberLists()
    {
        Many(
            "three numbers",
            list => list.Length == 3 && list.All(Parse.IsNumber),
            ConfigKey.PASS_ICON_MAX_SCALE,
            ConfigKey.PASS_ICON_MIN_SCALE,
            ConfigKey.WEAPON_OPEN_PASS,
            ConfigKey.FALL_BOX_TYPE_WEIGHT
        );
        Many("six numbers", list => list.Length >= 6 && list.All(Parse.IsNumber), ConfigKey.WEAPON_ADDQUILTY);
        Many("numbers", list => list.Length > 0 && list.All(Parse.IsNumber), ConfigKey.CAMP_GAMINGSKILLTAKEDIAMONDS, ConfigKey.CAMP_BEHAVIOR_TAKE_PLUS);
        // The last two parts are compared as text, so only a plain 0 fits, not 00.
        Many(
            "four whole numbers, the third and fourth of them 0",
            list => list.Length == 4 && list.All(Parse.IsInt) && list[2] == "0" && list[3] == "0",
            ConfigKey.QUEST_TYPE_FRESH_DAY
        );
        // A single number passes, because Rise then has no neighbours to compare. Equal
        // neighbours, as in 10;20;20, fail.
        Many("rising whole numbers", list => list.Length > 0 && list.All(Parse.IsInt) && Rise(list), ConfigKey.HP_SKILL_SECURITY_AT_THE_END);
        Many(
            "two rising numbers",
            list => list.Length == 2 && list.All(Parse.IsNumber) && Rise(list),
            ConfigKey.CAMP_NPC_HEATH_DEFINITION,
            ConfigKey.CAMP_FIREKEEPTIME,
            ConfigKey.CAMP_MOVIEKEEPTIME,
            ConfigKey.CAMP_SLIDEKEEPTIME,
            ConfigKey.CAMP_COOKKEEPTIME,
            ConfigKey.CAMP_PROTECTPASSTIME
        );
        // Six numbers make three pairs, and Rise looks at each pair alone. 1;4;2;6;3;8 passes
        // because 1 < 4, 2 < 6 and 3 < 8, although 4 is followed by 2.
        Many(
            "a low and a high number for each of the camp's levels",
            list => list.Length == 6 && list.All(Parse.IsInt) && list.Chunk(2).All(Rise),
            ConfigKey.CAMP_MAX_NUM,
            ConfigKey.CAMP_MAX_SHOW_NUM,
            ConfigKey.CAMP_MAX_TASK_NUM
        );
    }

    /// <summary>
    /// Tests settings about prices, rewards and products, which mostly mix item ids with amounts or
    /// weights in one flat list.
    /// </summary>
    void GoodsLists()
    {
        Many(
            "pairs of an item and an amount",
            IsPriceList,
            ConfigKey.GAME_CONSUME_ITEMS,
            ConfigKey.REPASS_ENERGY_TAKE,
            ConfigKey.WEAPON_CHIPTO_DIAMOND,
            ConfigKey.CAMP_NPC_DAY_COST
        );
        // IsPriceList goes first because it makes sure that the ids are known items, whose
        // showtype is read next. The weights are the second parts here, for example 6000 and 4000.
        Many(
            "pairs of a second weapon and a weight, 10000 together",
            list =>
                IsPriceList(list)
                && Firsts(list).All(id => Table<Item>().Get(Parse.Int(id))!.showtype == ItemTypeConstVal.SUB_WEAPON)
                && Seconds(list).Sum(Parse.Int) == 10000,
            ConfigKey.WEAPON_SECRANDWEIGHT
        );
        // With an amount of 100 and 5 units of the other item, each unit replaces 20 and nothing
        // is left over. 7 units would leave a rest of 2 and fail. The test for above 0 must stay
        // before the remainder, which can't be taken by 0.
        Many(
            "an item, its amount, another item and the units of it that replace the whole amount without rest",
            list => list.Length == 4 && IsPriceList(list) && Parse.Int(list[3]) > 0 && Parse.Int(list[1]) % Parse.Int(list[3]) == 0,
            ConfigKey.CAMP_FIREREPAIRTAKE,
            ConfigKey.CAMP_MOVIEREPAIRTAKE,
            ConfigKey.CAMP_SLIDEREPAIRTAKE,
            ConfigKey.CAMP_COOKREPAIRTAKE
        );
        // Here the weight is the first part of each pair, unlike in WEAPON_SECRANDWEIGHT, so
        // Firsts are added up.
        Many(
            "pairs of a weight and a number, the weights 10000 together",
            list => ArePairs(list) && list.All(Parse.IsInt) && Firsts(list).Sum(Parse.Int) == 10000,
            ConfigKey.CAMPFIREWORK_GETHEART
        );
        // A product id is cut at its dots and must have three parts or more. In a.b.17 the item is
        // 17, while a.b doesn't fit the pattern.
        Many(
            "products whose third part is an item",
            list => list.Length > 0 && list.All(id => id.Split('.') is [_, _, var goods, ..] && item.Knows(goods)),
            ConfigKey.LOOP_LIMIT_ACTIVITY_PRODUCT
        );
        One(
            "a product whose third part is an item",
            id => id.Split('.') is [_, _, var goods, ..] && item.Knows(goods),
            ConfigKey.TIME_GIFT1_PRODUCT,
            ConfigKey.TIME_GIFT2_PRODUCT
        );
        // Two pairs take four parts, so the length must be a multiple of 4: eight parts serve two
        // products.
        Many(
            "two pairs of an item and an amount for each product",
            list => list.Length % 4 == 0 && IsPriceList(list),
            ConfigKey.TIME_GIFT1,
            ConfigKey.LOOP_LIMIT_ACTIVITY_GIFT
        );
        // The indexes count from 0, so list[2] and list[4] are the third and fifth number.
        Many(
            "eight numbers, the third and fifth of them items",
            list => list.Length == 8 && list.All(Parse.IsNumber) && item.Knows(list[2]) && item.Knows(list[4]),
            ConfigKey.OFFLINE_PARAMS
        );
        // CAMP_WORKER_REWARD_CONTENT sets the length for all three lists. It is compared with
        // itself too, so only the test for whole numbers can fail there. Without its row the
        // length is 0, and the other two fail unless they are empty.
        int outcomes = Setting(ConfigKey.CAMP_WORKER_REWARD_CONTENT).Length;
        Many(
            "as many numbers as CampWorkerRewardContent",
            list => list.Length == outcomes && list.All(Parse.IsInt),
            ConfigKey.CAMP_WORKER_REWARD_CONTENT,
            ConfigKey.CAMP_WORKER_REWARD_NUM,
            ConfigKey.CAMP_WORKER_REWARD_WEIGHT
        );
        // Builds the three keys by adding 1, 2 and 3 to the prefix, which is why needed leaves out
        // the prefix itself. The nine parts form three groups, with the items at indexes 0, 3 and
        // 6.
        for (int level = 1; level <= 3; level++)
            Many(
                "three times an item, its amount and the parts it is paid in",
                list => list.Length == 9 && list.All(Parse.IsInt) && list.Chunk(3).All(one => item.Knows(one[0])),
                ConfigKey.CAMP_REPAIRLEVEL + level
            );
    }

    /// <summary>
    /// Tests the whole text of each setting in row.content. A key without a row is passed over
    /// here.
    /// </summary>
    void One(string what, Func<string, bool> fits, params string[] keys)
    {
        foreach (string key in keys)
            if (Table<GeneralConfig>().Get(key) is { } row && !fits(row.content))
                Slip(row, "row.content", $"\"{row.content}\" is not {what}");
    }

    /// <summary>
    /// Tests the split parts in row.contents as one list, so a rule can speak about length, order
    /// or sum. A missing row is a slip of its own, and a key gets one slip at most.
    /// </summary>
    void Many(string what, Func<string[], bool> fits, params string[] keys)
    {
        foreach (string key in keys)
            if (Table<GeneralConfig>().Get(key) is not { } row)
                Slip("GeneralConfig", key, "id", "the rules ask for this row");
            else if (!fits(row.contents))
                Slip(row, "row.contents", $"it must hold {what}");
    }

    /// <summary>
    /// Only the first part of each pair must be an item; the second just has to be a number.
    /// ArePairs comes first, so that Firsts works on complete pairs.
    /// </summary>
    bool IsPriceList(string[] list) => ArePairs(list) && list.All(Parse.IsNumber) && Firsts(list).All(item.Knows);

    /// <summary>
    /// Pairs each number with the one after it. 1;3;2 gives (1, 3) and (3, 2), and the second pair
    /// fails. Lists with fewer than two numbers pass. Callers must have checked that all parts are
    /// numbers, because they are parsed here.
    /// </summary>
    static bool Rise(string[] list) => list.Zip(list.Skip(1)).All(pair => Parse.Double(pair.First) < Parse.Double(pair.Second));

    /// <summary>
    /// Accepts # with six or eight hex digits, such as #ff8800 or #FF8800CC, but not the short form
    /// #f80. The length is tested first, so text[0] exists.
    /// </summary>
    static bool IsColor(string text) => text.Length is 7 or 9 && text[0] == '#' && text.Skip(1).All(char.IsAsciiHexDigit);
}
