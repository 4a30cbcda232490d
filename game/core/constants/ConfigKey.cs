/*
 * Holds the texts by which settings are found in the table, as compile-time constants without any
 * logic. The text is the link to the table: if it changes, the key in the table must change with
 * it, whereas renaming a constant leaves the lookup as it was. Some names differ from their texts
 * in wording or spelling, so search the table for the text and the code for the name. The compiler
 * can't tell whether a key exists in the table, nor whether a caller has picked the wrong one,
 * since all are plain strings.
 */
namespace Vornic;

/// <summary>Keys of the settings in GeneralConfig.csv. <see cref="Config"/> reads them.</summary>
public static class ConfigKey
{
    [Kept]
    public const string TEST_SWITCH = "TestSwitch";

    /// <summary>
    /// The text has a capital K inside the word, LockSKillIcon, and the key in the table has to
    /// match it.
    /// </summary>
    [Kept]
    public const string LOCK_SKILL_ICON = "LockSKillIcon";
    public const string QUALITY_COLOR = "QualityColor";
    public const string QUALITYTIPS_COLOR = "QualityTipsColor";
    public const string INIT_PASS_ID = "InitPassId";
    public const string QUEST_TYPE_FRESH_DAY = "QuestTypeFreshDay";
    public const string INITIAL_ENERGY = "InitialEnergy";
    public const string ENERGY_LIMIT = "EnergyLimit";
    /// <summary>
    /// Buying and ads have separate keys: EnergyBuyOnce and EnergyBuyAdd here, EnergyAdAdd and
    /// EnergyAdAddTimes below. One more ad key for energy, ADAddEnergyCD, stands much further down.
    /// </summary>
    public const string ENERGY_BUY_ONCE = "EnergyBuyOnce";
    public const string ENERGY_BUY_ADD = "EnergyBuyAdd";
    public const string ENERGY_AD_ADD = "EnergyAdAdd";
    public const string ENERGY_AD_ADD_TIMES = "EnergyAdAddTimes";
    public const string ENERGY_FRESH_SECONDS = "EnergyFreshSeconds";
    /// <summary>
    /// A search for ENERGY_FRESH finds the key above but not this one, whose name is spelled
    /// ENEGRY. The text has the usual spelling, EnergyFreshParams.
    /// </summary>
    public const string ENEGRY_FRESH_PARAMS = "EnergyFreshParams";
    public const string GAME_CONSUME_ITEMS = "GameConsumeItems";
    /// <summary>
    /// Stands apart from the other RePass keys, which begin at REPASS_WEAPONFALL.
    /// </summary>
    public const string REPASS_ENERGY_TAKE = "RePassEnergyTake";

    /// <summary>
    /// The name says MOENY and the text says Money, so neither search finds both.
    /// </summary>
    [Kept]
    public const string MDT_GIFT_MOENYCOUNT = "MDTGiftMoneyCount";

    [Kept]
    public const string MDT_GIFT_MDTCOUNT = "MDTGiftMDTCount";

    [Kept]
    public const string AIR_DROP_INTERVAL = "AirdropInterval";

    [Kept]
    public const string AIR_DROP_WAITTIME = "AirdropWaitTime";

    [Kept]
    public const string AIR_DROP_MONEYCOUNT = "AirdropMoneyCount";
    /// <summary>
    /// From here to BLACK_1_COLOR the constants are keys, not colours. The colour is the setting's
    /// value, so these texts can't be used as colours themselves.
    /// </summary>
    public const string RED_COLOR = "RedColor";
    public const string DEFAULT_COLOR = "DefaultColor";
    public const string YELLOW_COLOR = "YellowColor";
    public const string GREY_COLOR = "GreyColor";
    public const string BLACK_COLOR = "BlackColor";
    public const string BLACK_1_COLOR = "Black1Color";
    public const string DEFAULT_WEAPON = "DefaultWeapon";

    [Kept]
    public const string DEFAULT_SUB_WEAPON = "DefaultSubWeapon";

    [Kept]
    public const string DEFAULT_PET = "DefaultPet";
    public const string DEFAULT_SKILL = "DefaultSkill";
    public const string ELK_LOG_URL = "ELKLogUrl";
    public const string MAX_REVIVE_TIMES = "MaxReviveTimes";
    public const string OFFLINE_PARAMS = "OfflineParams";

    [Kept]
    public const string SKILL_UPDATE = "SkillUpdate";

    [Kept]
    public const string GET_MDT = "GetMDT";
    /// <summary>
    /// The text contains a Take that the name leaves out: look for ReviveTakeMDT in the table.
    /// </summary>
    public const string REVIVE_MDT = "ReviveTakeMDT";
    public const string SKILL_UI_OPEN_LEVEL = "SkillUIOpenLevel";
    public const string LEVEL_SKILL_TIMES = "LevelSkillTimes";
    /// <summary>
    /// The text ends in Pram, and the table's key must be spelled the same way.
    /// </summary>
    public const string FAIL_STAGE_EXP_PRAM = "FailStageExpPram";
    public const string FAIL_STAGE_EXPBASE_TIME = "FailStageExpBaseTime";
    public const string FALL_BOX_DUR = "FallBoxDur";
    public const string FALL_BOX_MAX = "FallBoxMax";
    /// <summary>
    /// PassIconMinScale and PassIconMaxScale are in use. The two with Num that follow are separate
    /// settings and are only kept.
    /// </summary>
    public const string PASS_ICON_MIN_SCALE = "PassIconMinScale";
    public const string PASS_ICON_MAX_SCALE = "PassIconMaxScale";

    [Kept]
    public const string PASS_ICON_NUM_MIN_SCALE = "PassIconNumMinScale";

    [Kept]
    public const string PASS_ICON_NUM_MAX_SCALE = "PassIconNumMaxScale";
    public const string OPEN_BOX_DELAY_SECOND = "OpenBoxDelaySecond";
    public const string REWARD_EFFECT_RADIUS = "RewardEffectRadius";
    public const string REWARD_EFFECT_NUM = "RewardEffectNum";
    /// <summary>
    /// The ad keys aren't spelled alike: AD in ADAddEnergyCD, ADAddMDTCD and ADAddBoxCD, but Ad in
    /// EnergyAdAdd and BoxAdAddTimes. A search that heeds case has to try both.
    /// </summary>
    public const string AD_ADD_ENERGY_CD = "ADAddEnergyCD";
    public const string AD_ADD_MDT_CD = "ADAddMDTCD";
    public const string FIGHT_RESULT_BTN_DELAY_SEC = "FightResultBtnDelaySec";
    public const string MAIN_UI_LV_EFFECT_DELAY_SEC = "MainUILvEffectDelaySec";

    /// <summary>
    /// The texts of this key and the next have their own spelling, TermsofService with a small o
    /// and PrivacyPalicy with an a. Copy them as they are.
    /// </summary>
    [Kept]
    public const string TERMS_OF_SERVICE = "TermsofService";

    [Kept]
    public const string PRIVACY_PALICY = "PrivacyPalicy";
    public const string AD_CHOICES = "ADChoices";

    /// <summary>The publisher's page with the terms of service and the privacy notice.</summary>
    public const string INFORMATION_PAGE = "InformationPage";
    public const string HP_SKILL_SECURITY_AT_THE_END = "HPSkillSecurityAtTheEnd";

    [Kept]
    public const string PULL_UP_APP_REVIEW_STAGE = "PullUpAppReviewStage";
    /// <summary>
    /// The text is also the end of AskWeaponOpenPass below, so a search for it finds two separate
    /// settings.
    /// </summary>
    public const string WEAPON_OPEN_PASS = "WeaponOpenPass";
    public const string BOX_BUY_ONCE = "BoxBuyOnce";
    public const string BOX_AD_ADD_TIMES = "BoxAdAddTimes";
    public const string AD_ADD_BOX_CD = "ADAddBoxCD";

    [Kept]
    public const string FIRST_PURCHASE_LIMIT = "FirstPurchaseLimit";
    public const string FIRST_PURCHASE_REWARD = "FirstPurchaseReward";

    [Kept]
    public const string SHOP_FIRST_SALE = "ShopFirstSale";

    [Kept]
    public const string SHOP_FIRST_SALE_PRODUCT = "ShopFirstSaleProduct";
    public const string ASK_WEAPON_OPEN_PASS = "AskWeaponOpenPass";
    /// <summary>
    /// Both NPCboy texts have a small b, unlike the Npc of the camp keys.
    /// </summary>
    public const string NPC_BOY_APPEAR_PASS = "NPCboyAppearPass";
    public const string NPC_BOY_APPEAR_WORD = "NPCboyAppearWord";
    public const string LANGUAGE_LIST = "LanguageList";
    /// <summary>
    /// Each of the two gifts has a key of its own and one that ends in Product. For the second gift
    /// only the Product key is in use.
    /// </summary>
    public const string TIME_GIFT1 = "TimeGift1";
    public const string TIME_GIFT1_PRODUCT = "TimeGift1Product";

    [Kept]
    public const string TIME_GIFT2 = "TimeGift2";
    public const string TIME_GIFT2_PRODUCT = "TimeGift2Product";
    /// <summary>
    /// The TimeGift keys without a 1 or 2 aren't tied to either gift by their text.
    /// TimeGiftShowDays belongs with them but stands much further down.
    /// </summary>
    public const string TIME_GIFT_END_TIME = "TimeGiftEndTime";

    [Kept]
    public const string TIME_GIFT_SHOW_PASS = "TimeGiftShowPass";
    public const string WEB_TIME_ERROR_HOURS = "WebTimeErrorHours";
    public const string WEB_TIME_CHECK_SWITCH = "WebTimeCheckSwitch";
    /// <summary>
    /// The texts of these three end in a 1 that the names leave out, and this one also has
    /// Contains: the table has CampMaxContainsNum1, not CampMaxNum.
    /// </summary>
    public const string CAMP_MAX_NUM = "CampMaxContainsNum1";
    public const string CAMP_MAX_SHOW_NUM = "CampMaxShowNum1";
    public const string CAMP_MAX_TASK_NUM = "CampMaxTaskNum1";

    [Kept]
    public const string CAMP_INIT_NPC = "CampInitialNpc";

    [Kept]
    public const string CAMP_OPEN_PASS = "CampOpenPass";
    public const string CAMP_NPC_FALL_TOTAL_TIME = "CampNpcFallTotalTime";
    /// <summary>
    /// The worker has separate keys for content, number and weight of the reward, while the soldier
    /// below has a single RewardParams beside his maximum time.
    /// </summary>
    public const string CAMP_WORKER_DUR = "CampWorkerDur";
    public const string CAMP_WORKER_REWARD_CONTENT = "CampWorkerRewardContent";
    public const string CAMP_WORKER_REWARD_NUM = "CampWorkerRewardNum";
    public const string CAMP_WORKER_REWARD_WEIGHT = "CampWorkerRewardWeight";
    public const string CAMP_WORKER_REWARD_MAXTIME = "CampWorkerRewardMaxTime";
    public const string CAMP_SOLDIER_REWARD_MAX_TIME = "CampSoldierRewardMaxTime";
    public const string CAMP_SOLDIER_REWARD_PARAMS = "CampSoldierRewardParams";
    public const string CAMP_NPC_DAY_COST = "CampNpcDayCost";
    public const string CAMP_NPC_MAX_STORE_DAY = "CampNpcMaxStoreDay";
    /// <summary>
    /// This text and the next say Heath, as the names do.
    /// </summary>
    public const string CAMP_NPC_HEATH_DEFINITION = "CampNpcHeathDefinition";
    public const string CAMP_NPC_HEATH_NAME = "CampNpcHeathName";
    public const string CAMP_LEVELS = "CampLevels";
    public const string CAMP_AD_FALL_HEART = "CampAdFallHeart";
    public const string CAMP_LEVEL_NAME_COLOR = "CampLevelNameColor";
    public const string CAMP_LEVEL_NAME = "CampLevelName";
    /// <summary>
    /// WeaponFall, SourceFall, StepUpFall and NpcFall each exist twice, as RePass and as
    /// RePassHard. For example, RePassNpcFall has its counterpart in RePassHardNpcFall.
    /// RePassHardParam has no counterpart without Hard.
    /// </summary>
    public const string REPASS_WEAPONFALL = "RePassWeaponFall";
    public const string REPASS_SOURCEFALL = "RePassSourceFall";
    public const string REPASS_STEPUPFALL = "RePassStepUpFall";
    public const string REPASS_NPCFALL = "RePassNpcFall";
    public const string REPASS_HARDWEAPONFALL = "RePassHardWeaponFall";
    public const string REPASS_HARDSOURCEFALL = "RePassHardSourceFall";
    public const string REPASS_HARDSTEPUPFALL = "RePassHardStepUpFall";
    public const string REPASS_HARDNPCFALL = "RePassHardNpcFall";
    public const string REPASS_HARDPARAM = "RePassHardParam";
    /// <summary>
    /// Here the name says HEALTH but the text says Heath, so a search of the table for Health
    /// doesn't find it.
    /// </summary>
    public const string CAMP_SOURCE_HEALTH_DETAIL_WORD = "CampSourceHeathDetailWord";
    public const string CAMP_HEART_DAYFALL_MAX = "CampHeartDayFallMax";
    public const string NUMBER_OFDELAY_PASS = "NumberOfDelayPass";
    public const string CAMP_NPC_LEAVE_PROTECT_TIME = "CampNpcLeaveProtectTime";
    public const string CAMP_NPC_LEAVE_DUR = "CampNpcLeaveDur";
    public const string CAMP_NPC_LEAVE_MAX = "CampNpcLeaveMax";
    public const string CAMP_ADLOOK_MAXNUM = "CampADLookMaxNum";
    public const string DEFAULT_SKIN = "DefaultSkin";
    /// <summary>
    /// The keys for BehaviorHeartFall go on to CampFireWarmBehaviorHeartFall. A sixth,
    /// CampFireCookBehaviorHeartFall, stands apart after the cook keys.
    /// </summary>
    public const string CAMP_FIRESTORYBEHAVIORHEARTFALL = "CampFireStoryBehaviorHeartFall";
    public const string CAMP_DANCEBEHAVIORHEARTFALL = "CampDanceBehaviorHeartFall";
    public const string CAMP_MOVIEBEHAVIORHEARTFALL = "CampMovieBehaviorHeartFall";
    public const string CAMP_SLIDEBEHAVIORHEARTFALL = "CampSlideBehaviorHeartFall";
    public const string CAMP_FIREWARMBEHAVIORHEARTFALL = "CampFireWarmBehaviorHeartFall";
    /// <summary>
    /// Fire, movie, slide and cook each have three keys: KeepTime, RepairTake and RepairFall. They
    /// aren't grouped by place: the four RepairFall keys stand together, and the other two for cook
    /// come after them. A change to one place has to gather its keys from the whole stretch.
    /// </summary>
    public const string CAMP_FIREKEEPTIME = "CampFireKeepTime";
    public const string CAMP_FIREREPAIRTAKE = "CampFireRepairTake";
    public const string CAMP_MOVIEKEEPTIME = "CampMovieKeepTime";
    public const string CAMP_MOVIEREPAIRTAKE = "CampMovieRepairTake";
    public const string CAMP_SLIDEKEEPTIME = "CampSlideKeepTime";
    public const string CAMP_SLIDEREPAIRTAKE = "CampSlideRepairTake";
    public const string CAMP_FIREREPAIRFALL = "CampFireRepairFall";
    public const string CAMP_MOVIEREPAIRFALL = "CampMovieRepairFall";
    public const string CAMP_SLIDEREPAIRFALL = "CampSlideRepairFall";
    public const string CAMP_COOKREPAIRFALL = "CampCookRepairFall";
    public const string CAMP_COOKREPAIRTAKE = "CampCookRepairTake";
    public const string CAMP_COOKKEEPTIME = "CampCookKeepTime";
    public const string CAMP_FIRECOOKBEHAVIORHEARTFALL = "CampFireCookBehaviorHeartFall";
    public const string CAMP_PROTECTPASSTIME = "CampProtectPassTime";
    public const string CAMP_REPAIRLEVEL = "CampRepairLevel";
    public const string RESET_GUN_NEED_DIAMOND = "ResetGunNeedDiamond";
    public const string FIGHT_POWER_TIPS = "FightPowerTips";
    public const string CAMP_BEHAVIOR_TAKE_PLUS = "CampBehaviorTakePlus";
    /// <summary>
    /// The text of this key and the next begins with Camp, but the third of the group is plain
    /// GamingSkillOpenPass.
    /// </summary>
    public const string CAMP_GAMINGSKILLDURTIME = "CampGamingSkillDurTime";
    public const string CAMP_GAMINGSKILLTAKEDIAMONDS = "CampGamingSkillTakeDiamonds";
    public const string GAMING_SKILLOPENPASS = "GamingSkillOpenPass";
    public const string TIME_GIFT_SHOW_DAYS = "TimeGiftShowDays";

    [Kept]
    public const string CAMP_GUARDAK_PARAM = "CampGuardAKParam";
    public const string HARD_OPENNUM = "HardOpenNum";
    /// <summary>
    /// EditionShowNum, a few lines down, is a setting of its own. The two texts differ only by
    /// Show.
    /// </summary>
    public const string EDITION_NUM = "EditionNum";
    public const string SHOP_TENBOXTAKE = "ShopTenBoxTake";
    public const string CAMP_PROTECTDAYLIMITTIME = "CampProtectDayLimitTime";
    public const string SKILL_DIAMOND_BTN_OPEN_PASS = "SkillDiamondBtnOpenPass";
    public const string CARPASS_DAYLIMITTIMES = "CarPassDayLimitTimes";
    public const string EDITION_SHOWNUM = "EditionShowNum";
    /// <summary>
    /// Has the same ending as the RepairFall keys of fire, movie, slide and cook, but no KeepTime
    /// or RepairTake beside it.
    /// </summary>
    public const string CAMP_BUILD_REPAIRFALL = "CampBuildRepairFall";
    public const string FALL_BOX_TYPE_WEIGHT = "FallBoxTypeWeight";
    public const string FALL_BOX_CAMP_SOURCE_RAND_TIMES = "FallBoxCampSourceRandTimes";
    public const string DAYFIGHT_OPENPASS = "DayFightOpenPass";
    /// <summary>
    /// Differs from the key above only by the missing Open. Both are strings, so the compiler
    /// doesn't notice if they are swapped.
    /// </summary>
    public const string DAYFIGHT_PASS = "DayFightPass";
    public const string DAYFIGHT_TIMES = "DayFightTimes";
    public const string CAMPFIREWORK_GETHEART = "CampFireworkGetHeart";
    public const string FIGHTBOSS_FALLNUM = "FightBossFallNum";
    /// <summary>
    /// Four keys share the prefix LoopLimitActivity: start time, product, gift and cycle.
    /// </summary>
    public const string LOOP_LIMIT_ACTIVITY_START_TIME = "LoopLimitActivityStartTime";
    public const string LOOP_LIMIT_ACTIVITY_PRODUCT = "LoopLimitActivityProduct";
    public const string LOOP_LIMIT_ACTIVITY_GIFT = "LoopLimitActivityGift";
    public const string LOOP_LIMIT_ACTIVITY_CYCLE = "LoopLimitActivityCycle";
    /// <summary>
    /// The text shares only its beginning with the name: the table has NoShowRobots, and a search
    /// there for Weapon misses it.
    /// </summary>
    public const string NO_SHOW_WEAPON = "NoShowRobots";
    /// <summary>
    /// The text shows where the words divide, Sec, Try, Dur and Time, which the name runs together.
    /// </summary>
    public const string WEAPON_SECTRYDURTIME = "WeaponSecTryDurTime";
    public const string WEAPON_SECRANDWEIGHT = "WeaponSecRandWeight";
    public const string WEAPON_CHIPTO_DIAMOND = "WeaponChipToDiamond";
    /// <summary>
    /// Quilty is the spelling in the text as well as in the name, unlike the Quality of
    /// QualityColor.
    /// </summary>
    public const string WEAPON_ADDQUILTY = "WeaponAddQuilty";
}
