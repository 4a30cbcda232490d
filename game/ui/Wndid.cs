/*
 * Holds the ids of windows and, in gWndInfo, the settings that UIManager looks up under them.
 * UIManager.Show closes the window with the id, reads its row, takes a kept window or loads the
 * template at ResPath, places it by AddRoot and Order, and opens it. The key is the constant's
 * value, not its name, so two constants must not share a value: the later row would silently
 * replace the earlier one. A row lists only what differs from the defaults in UIInfo, such as
 * Order 10 and UILevel 2. The UIInfo objects are shared by all openings of a window.
 */
namespace Vornic;

/// <summary>The ids of all windows, and how each is opened.</summary>
public static class Wndid
{
    /// <summary>
    /// Its own canvas starts at order 35, so it lies above windows on the shared canvas, whose
    /// order is 30, such as the shop. Level 1 keeps it out of HasPopup, and NoTouchMask lets
    /// touches beside its buttons through.
    /// </summary>
    public const string CommonPanel = "CommonPanel";
    /// <summary>
    /// UIManager tests for this id by name: opening it never hides the guide, whatever buttons it
    /// has. Its Order of -10 isn't above 0, so UIManager.Place leaves the canvases of the template
    /// at their own orders. Only a template without a canvas would get a new one of order -10.
    /// </summary>
    public const string MainPanel = "MainPanel";
    /// <summary>
    /// The row gives no Order, so the default of 10 applies and the window lies below the shared
    /// canvas at 30. It also gives no UILevel, so HasPopup is true while this window is open.
    /// </summary>
    public const string LogoPanel = "LogoPanel";
    /// <summary>
    /// The touch mask goes to the child Canvas1 instead of the root, so the name in the row has to
    /// match a node of the template. Escape may close this page, because UnRespondEscape stays
    /// false.
    /// </summary>
    public const string SkillUI = "SkillUI";
    /// <summary>
    /// Order 34 puts it just below CommonPanel at 35. If the template has several canvases, they
    /// are numbered upwards from there, so a second one would get 34 + 1 = 35 and reach the order
    /// of CommonPanel.
    /// </summary>
    public const string CampsiteUI = "CampsiteUI";
    /// <summary>
    /// The value differs from the constant's name. UIManager compares values, so code that passes
    /// plain text has to say WeaponUI.
    /// </summary>
    public const string WeaponPanel = "WeaponUI";
    /// <summary>
    /// The only page of level 1 without AddRoot. It is placed on the shared canvas, where an Order
    /// in its row would have no effect.
    /// </summary>
    public const string ShopPanel = "ShopUI";
    /// <summary>
    /// Order 60 puts it above the reward windows at 40. It is a masked popup that neither Escape
    /// nor a touch beside it closes, so its own code or UIManager has to do that.
    /// </summary>
    public const string OldPlayer = "OldPlayer";
    /// <summary>
    /// With the default Order of 10 it lies below the shared canvas at 30, so the windows for
    /// winning, losing and respawning, which stand there, cover it. It has no touch mask and
    /// therefore counts for HasPopup but not for HasModalPopup.
    /// </summary>
    public const string FightPanel = "FightUI";
    /// <summary>
    /// A touch beside it closes it but Escape doesn't, as the two are separate settings.
    /// TouchEmptyClose also makes UIManager play the opening sound. The template is called
    /// FightWin, without the ending of the id.
    /// </summary>
    public const string FightWinPanel = "FightWinUI";
    public const string FightWin_Challenge = "FightWin_Challenge";
    /// <summary>
    /// Neither Escape nor a touch beside it closes it, so it stays until its own code or UIManager
    /// closes it. The same holds for FightResultPanel and FightResult_camp.
    /// </summary>
    public const string FightRespawnPanel = "FightRespawnUI";
    public const string FightLosePanel = "FightLoseUI";
    public const string FightWin_camp = "FightWin_camp";
    public const string FightResult_camp = "FightResult_camp";
    public const string FightLose_camp = "FightLose_camp";
    public const string FightResultPanel = "FightResultUI";
    /// <summary>
    /// Order 45 lifts it above the fight at 10, the plot window at 40 and a conversation at 42.
    /// Unlike the result windows, it can be closed with Escape.
    /// </summary>
    public const string FightPausePanel = "FightPauseUI";
    /// <summary>
    /// Lies above the fight but lets touches through to it, because NoTouchMask is set. It counts
    /// as a popup, though not as a modal one.
    /// </summary>
    public const string FightPlotUI = "FightPlotUI";
    /// <summary>
    /// The value is a template path in the form of ResPath, not a key of gWndInfo. UIManager.Show
    /// would find no row for it and only log an error. The same holds for the other constants whose
    /// values begin with Prefabs/UI/.
    /// </summary>
    public const string CampViewBack = "Prefabs/UI/CampViewBack";
    /// <summary>
    /// Order 52 puts it above the windows at 50 and 51, such as the gun's message and the list of
    /// qualities.
    /// </summary>
    public const string SuperGunUI = "SuperGunUI";
    public const string TaskStateNode = "Prefabs/UI/TaskStateNode";
    public const string ConfirmOutUI = "Prefabs/UI/ConfirmOutUI";
    public const string WorkerRewardNode = "Prefabs/UI/WorkerRewardNode";
    public const string GuardRewardNode = "Prefabs/UI/GuardRewardNode";
    public const string FightNpcProgress = "Prefabs/UI/FightNpcProgress";
    public const string CampDropRes = "Prefabs/UI/CampDropRes";
    /// <summary>
    /// Not to be confused with DialogueUI below: this is the path of a template without a row,
    /// while DialogueUI is the id of the conversation window.
    /// </summary>
    public const string DialogUI = "Prefabs/UI/DialogNode";
    public const string CampNpcBhvrDialogNode = "Prefabs/UI/CampNpcBhvrDialogNode";
    public const string ThanksUI = "ThanksUI";
    public const string FinishChanllegeUI = "FinishChanllegeUI";
    /// <summary>
    /// Order 0 is written out on purpose of effect: as it isn't above 0, the template's canvases
    /// keep their own orders. Without it the default of 10 would apply and renumber them 10, 11 and
    /// so on. CharacterSkillPanel works the same way.
    /// </summary>
    public const string CharacterLevelPanel = "CharUILevel";
    public const string CharacterSkillPanel = "CharUISkill";
    /// <summary>
    /// Its row sets only the path and UnLoadRes. The defaults make it a masked popup on the shared
    /// canvas that Escape may close but a touch beside it doesn't.
    /// </summary>
    public const string SupportPanel = "SupportUI";
    public const string ShopGamingUI = "ShopGamingUI";
    /// <summary>
    /// Only one can be open at a time, since Show closes the window with the same id first. A
    /// second question therefore replaces the first one.
    /// </summary>
    public const string ConfirmPanel = "ConfirmUI";
    public const string EnergyShowPanel = "EnergyShow";
    public const string GameConfigPanel = "GameConfigUI";
    /// <summary>
    /// Has the highest Order in the table, 100, but still lies below the top canvas at 300, where
    /// the short messages appear. With level 1 and no mask it neither counts as a popup nor keeps
    /// touches from the windows below.
    /// </summary>
    public const string RewardEffectUi = "RewardEffectUi";
    /// <summary>
    /// UIManager finds open windows by id, so this one and GetRewardUI2 can be open together, which
    /// one id wouldn't allow. Both have order 40.
    /// </summary>
    public const string GetRewardUI = "GetRewardUI";
    public const string GetRewardUI2 = "GetRewardUI2";
    public const string NextDayWeaponUi = "NextDayWeaponUi";
    /// <summary>
    /// The constant, its value and its template don't match one to one: the id is LevelDetailUI,
    /// but the template is LevelDetail.
    /// </summary>
    public const string LevelDetail = "LevelDetailUI";
    /// <summary>
    /// Without AddRoot it shares the canvas at 30, so a window such as GameConfigPanel at 40 covers
    /// it. DebugPanel has the same settings.
    /// </summary>
    public const string OfflinePanel = "OfflineUI";
    public const string SevenDayPanel = "SevenDayUI";
    public const string DebugPanel = "DebugUI";
    public const string SkillUpUI = "SkillUpUI";
    public const string NoMDTUI = "NoMDTUI";
    public const string GetMoneyUI = "GetMoneyUI";
    /// <summary>
    /// A touch beside it doesn't close it and no opening sound is played, as TouchEmptyClose is not
    /// set. OpenMixBoxUI and OpenTenMixBoxUI do set it.
    /// </summary>
    public const string OpenBoxUI = "OpenBoxUI";
    /// <summary>
    /// Inside this class the plain name means this text, not the window's class of the same name.
    /// That is also true of DialogueUI and EmptyPage.
    /// </summary>
    public const string EvaluateUI = "EvaluateUI";
    public const string FirstPurchaseUI = "FirstPurchaseUI";
    public const string TaskDetailsUi = "TaskDetailsUi";
    /// <summary>
    /// Takes the default Order of 10, the same as the fight, whereas FightPlotUI stands at 40.
    /// Touches pass through both.
    /// </summary>
    public const string FightNpcPlotUi = "FightNpcPlotUi";
    public const string OpenMixBoxUI = "OpenMixBoxUI";
    public const string LoadingUI = "LoadingUI";
    public const string LanguageConfigUI = "LanguageConfigUI";
    /// <summary>
    /// Starts at order 38 with its mask on Canvas1, while TimeGiftUI2 starts at 40 with its mask on
    /// the root. A change to one row doesn't affect the other.
    /// </summary>
    public const string TimeGiftUI1 = "TimeGiftUI1";
    public const string TimeGiftUI2 = "TimeGiftUI2";
    public const string CheckNetUI = "CheckNetUI";
    /// <summary>
    /// Its canvases count up from 50. WeaponRaiseSucess_UI starts at 53, so it lies above this
    /// window as long as the template has at most three canvases: 50, 51 and 52.
    /// </summary>
    public const string WeaponRaiseUI = "WeaponRaiseUI";
    public const string CampRecycleUi = "CampRecycleUi";
    public const string ExchangeConfirmUI = "ExchangeConfirmUI";
    /// <summary>
    /// Stands at 50, so that CampMatRecycleDetailUi at 51 appears above it when both are open.
    /// </summary>
    public const string CampMatBag = "CampMatBag";
    public const string CampMatRecycleDetailUi = "CampMatRecycleDetailUi";
    public const string CampDetailUI = "CampDetailUI";
    public const string WeaponRaiseSucess_UI = "WeaponRaiseSucess_UI";
    public const string CampResourcesDetailUI = "CampResourcesDetailUI";
    public const string ExchangeSuccessUI = "ExchangeSuccessUI";
    public const string ConfirmEnterPassUI = "ConfirmEnterPassUI";
    public const string CampTaskDetails = "CampTaskDetails";
    public const string ConfirmBranchPassUI = "ConfirmBranchPassUI";
    /// <summary>
    /// Needs the conversation's id as text. Show without an argument passes the number 0, which the
    /// window doesn't accept as text, so it logs an error and closes. Escape is ignored and there
    /// is no closing touch, so a conversation ends only after its last line has been tapped or when
    /// code closes it.
    /// </summary>
    public const string DialogueUI = "DialogueUI";
    public const string ConfirmLookAdUI = "ConfirmLookAdUI";
    public const string CampBUFF = "CampBUFF";
    /// <summary>
    /// Order 60 lifts it above the weapon and camp windows. Without a mask, touches reach what lies
    /// below, so it isn't modal, but HasPopup is still true. WpnSuperSkillBubble and
    /// WpnNormalSkillBubble behave alike.
    /// </summary>
    public const string Bubble = "Bubble";
    /// <summary>
    /// Unlike the other bubbles it has a mask and closes at a touch beside it, so it counts as a
    /// modal popup.
    /// </summary>
    public const string WpnAddGunBubble = "WpnAddGunBubble";
    public const string WpnSuperSkillBubble = "WpnSuperSkillBubble";
    public const string WpnNormalSkillBubble = "WpnNormalSkillBubble";
    public const string CampToUpgrade = "CampToUpgrade";
    public const string CampBadgeSuccessUI = "CampBadgeSuccessUI";
    public const string CampBadgeUI = "CampBadgeUI";
    public const string ConfirmStepUpUI = "ConfirmStepUpUI";
    public const string WeaponGunMsgUI = "WeaponGunMsgUI";
    public const string WeaponOtherMsgUI = "WeaponOtherMsgUI";
    public const string WeaponPetMsgUI = "WeaponPetMsgUI";
    public const string ConfirmDayFightUI = "ConfirmDayFightUI";
    public const string CampGetClothUI = "CampGetClothUI";
    public const string MainClothUI = "MainClothUI";
    /// <summary>
    /// The repair windows for fire, movie, slide, cook and build share one set of settings at order
    /// 50. The two that take diamonds stand at 52 and so lie above them.
    /// </summary>
    public const string CampRepairFireUI = "CampRepairFireUI";
    public const string CampRepairMovieUI = "CampRepairMovieUI";
    public const string CampRepairSlideUI = "CampRepairSlideUI";
    public const string CampRepairCookUI = "CampRepairCookUI";
    /// <summary>
    /// Like ConfirmDayFightUI, it stays open when touched beside its buttons, but Escape may close
    /// it.
    /// </summary>
    public const string ConfirmCampFightUI = "ConfirmCampFightUI";
    public const string CampRepairBuildUI = "CampRepairBuildUI";
    public const string CampReapirAllBuildTakeDiamondUI = "CampReapirAllBuildTakeDiamondUI";
    public const string WeaponGunRecycleConfirmUI = "WeaponGunRecycleConfirmUI";
    public const string CampReapirTakeDiamondUI = "CampReapirTakeDiamondUI";
    public const string UserMsgUI = "UserMsgUI";
    public const string CampSkillDetail = "CampSkillDetail";
    /// <summary>
    /// Its mask blocks touches, and none of them closes it. The argument is the name of an effect.
    /// Without a name, ShowEffect returns before it starts the timer, so whoever opened the page
    /// has to close it.
    /// </summary>
    public const string EmptyPage = "EmptyPage";
    public const string JournalUI = "JournalUI";
    public const string WeaponGunQulityListUI = "WeaponGunQulityListUI";
    public const string WeaponGunStepUpSuccessUI = "WeaponGunStepUpSuccessUI";
    public const string OpenTenMixBoxUI = "OpenTenMixBoxUI";
    /// <summary>
    /// Has Order -10, unlike WeaponRaiseUI at 50, so canvases in its template keep the orders set
    /// there. ConfirmSecStepUpUI at 55 and WeaponSecRaiseSucess_UI at 56 are numbered to lie above
    /// each other in that sequence.
    /// </summary>
    public const string WeaponSecRaiseUI = "WeaponSecRaiseUI";
    public const string ConfirmSecStepUpUI = "ConfirmSecStepUpUI";
    public const string WeaponSecRaiseSucess_UI = "WeaponSecRaiseSucess_UI";
    public const string Foreshow = "Foreshow";
    /// <summary>
    /// Like CheckNetUI, it stands on the shared canvas and ignores Escape and touches beside it, so
    /// code has to close it.
    /// </summary>
    public const string NetWeakUI = "NetWeakUI";
    public const string LoadingDataUI = "LoadingDataUI";
    public const string LoopLimitActivityUI = "LoopLimitActivityUI";
    /// <summary>
    /// The orders follow the steps of adding a gun: this list at 52, WeaponConfirmAddGunUI at 53
    /// and WpnAddGunBubble at 60, each above the one before.
    /// </summary>
    public const string WeaponAddGunList = "WeaponAddGunList";
    public const string WeaponConfirmAddGunUI = "WeaponConfirmAddGunUI";
    /// <summary>
    /// A new window needs both a constant here and a row below. Without the row, Show logs an
    /// error, while CacheUI and LastingUI return without a message.
    /// </summary>
    public const string WeaponSecTryUse = "WeaponSecTryUse";

    // csharpier-ignore
    public static readonly IReadOnlyDictionary<string, UIInfo> gWndInfo = new Dictionary<string, UIInfo>
    {
        [LogoPanel] = new() { ResPath = "Prefabs/UI/LogoUi", AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [GetRewardUI] = new() { ResPath = "Prefabs/UI/GetRewardUI", Order = 40, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [GetRewardUI2] = new() { ResPath = "Prefabs/UI/GetRewardUI2", Order = 40, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [OldPlayer] = new() { ResPath = "Prefabs/UI/OldPlayer", Order = 60, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [CampsiteUI] = new() { ResPath = "Prefabs/UI/CampsiteUI", Order = 34, AddRoot = true, NoTouchMask = true, UILevel = 1 },
        [CommonPanel] = new() { ResPath = "Prefabs/UI/CommonUI", Order = 35, AddRoot = true, NoTouchMask = true, UILevel = 1 },
        [WeaponPanel] = new() { ResPath = "Prefabs/UI/WeaponUI", Order = -10, TouchMaskName = "Canvas1", AddRoot = true, UILevel = 1 },
        [MainPanel] = new() { ResPath = "Prefabs/UI/MainUi", Order = -10, TouchMaskName = "Canvas1", AddRoot = true, UILevel = 1 },
        [SkillUI] = new() { ResPath = "Prefabs/UI/SkillUI", Order = -10, TouchMaskName = "Canvas1", AddRoot = true, UILevel = 1 },
        [ShopPanel] = new() { ResPath = "Prefabs/UI/ShopUI", UILevel = 1 },
        [RewardEffectUi] = new() { ResPath = "Prefabs/UI/RewardEffectUi", Order = 100, AddRoot = true, NoTouchMask = true, UnRespondEscape = true, UILevel = 1 },
        [DialogueUI] = new() { ResPath = "Prefabs/UI/DialogueUI", Order = 42, AddRoot = true, UnRespondEscape = true },
        [FightPanel] = new() { ResPath = "Prefabs/UI/FightUI", AddRoot = true, NoTouchMask = true, UnRespondEscape = true },
        [FightPlotUI] = new() { ResPath = "Prefabs/UI/FightPlotUI", Order = 40, AddRoot = true, NoTouchMask = true, UnRespondEscape = true },
        [FightWinPanel] = new() { ResPath = "Prefabs/UI/FightWin", TouchEmptyClose = true, UnRespondEscape = true },
        [FightWin_Challenge] = new() { ResPath = "Prefabs/UI/FightWin_Challenge", TouchEmptyClose = true, UnRespondEscape = true },
        [FightLosePanel] = new() { ResPath = "Prefabs/UI/FightLose", TouchEmptyClose = true, UnRespondEscape = true },
        [FightWin_camp] = new() { ResPath = "Prefabs/UI/FightWin_camp", TouchEmptyClose = true, UnRespondEscape = true },
        [FightLose_camp] = new() { ResPath = "Prefabs/UI/FightLose_camp", TouchEmptyClose = true, UnRespondEscape = true },
        [FightResultPanel] = new() { ResPath = "Prefabs/UI/FightResult", UnRespondEscape = true },
        [FightResult_camp] = new() { ResPath = "Prefabs/UI/FightResult_camp", UnRespondEscape = true },
        [FightRespawnPanel] = new() { ResPath = "Prefabs/UI/FightRespawn", UnRespondEscape = true },
        [FightPausePanel] = new() { ResPath = "Prefabs/UI/FightPause", Order = 45, AddRoot = true, TouchEmptyClose = true },
        [CampTaskDetails] = new() { ResPath = "Prefabs/UI/CampTaskDetails", Order = 51, AddRoot = true, TouchEmptyClose = true },
        [ShopGamingUI] = new() { ResPath = "Prefabs/UI/ShopGamingUI", Order = 50, AddRoot = true, TouchEmptyClose = true },
        [CheckNetUI] = new() { ResPath = "Prefabs/UI/CheckNetUI", Order = 50, UnRespondEscape = true, UnLoadRes = true },
        [NetWeakUI] = new() { ResPath = "Prefabs/UI/NetWeakUI", Order = 50, UnRespondEscape = true, UnLoadRes = true },
        [LoadingDataUI] = new() { ResPath = "Prefabs/UI/LoadingDataUI", Order = 99, UnRespondEscape = true, UnLoadRes = true },
        [WeaponRaiseUI] = new() { ResPath = "Prefabs/UI/WeaponRaiseUI", Order = 50, TouchMaskName = "Canvas1", AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [TimeGiftUI1] = new() { ResPath = "Prefabs/UI/TimeGiftUI1", Order = 38, TouchMaskName = "Canvas1", AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponSecRaiseUI] = new() { ResPath = "Prefabs/UI/WeaponSecRaiseUI", Order = -10, TouchMaskName = "Canvas1", AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [LoopLimitActivityUI] = new() { ResPath = "Prefabs/UI/LoopLimitActivityUI", Order = 38, TouchMaskName = "Canvas1", AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CharacterLevelPanel] = new() { ResPath = "Prefabs/UI/CharUI_Level", Order = 0, TouchMaskName = "Canvas1", AddRoot = true, UnLoadRes = true },
        [CharacterSkillPanel] = new() { ResPath = "Prefabs/UI/CharUI_Skill", Order = 0, TouchMaskName = "Canvas1", AddRoot = true, UnLoadRes = true },
        [SupportPanel] = new() { ResPath = "Prefabs/UI/SupportUI", UnLoadRes = true },
        [ConfirmPanel] = new() { ResPath = "Prefabs/UI/ConfirmUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ThanksUI] = new() { ResPath = "Prefabs/UI/ThanksUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [FinishChanllegeUI] = new() { ResPath = "Prefabs/UI/FinishChanllegeUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [SuperGunUI] = new() { ResPath = "Prefabs/UI/SuperGunUI", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [EnergyShowPanel] = new() { ResPath = "Prefabs/UI/EnergyShow", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [GameConfigPanel] = new() { ResPath = "Prefabs/UI/GameConfigUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [NextDayWeaponUi] = new() { ResPath = "Prefabs/UI/NextDayWeapon", Order = 44, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [LevelDetail] = new() { ResPath = "Prefabs/UI/LevelDetail", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [SevenDayPanel] = new() { ResPath = "Prefabs/UI/SevenDayUI", Order = 43, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [GetMoneyUI] = new() { ResPath = "Prefabs/UI/GetMoneyUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [EvaluateUI] = new() { ResPath = "Prefabs/UI/EvaluateUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [FirstPurchaseUI] = new() { ResPath = "Prefabs/UI/FirstPurchaseUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [TaskDetailsUi] = new() { ResPath = "Prefabs/UI/TaskDetailsUi", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [OpenMixBoxUI] = new() { ResPath = "Prefabs/UI/OpenMixBoxUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [OpenTenMixBoxUI] = new() { ResPath = "Prefabs/UI/OpenTenMixBoxUI", Order = 38, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [LanguageConfigUI] = new() { ResPath = "Prefabs/UI/LanguageConfigUI", Order = 42, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [TimeGiftUI2] = new() { ResPath = "Prefabs/UI/TimeGiftUI2", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRecycleUi] = new() { ResPath = "Prefabs/UI/CampRecycleUi", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ExchangeConfirmUI] = new() { ResPath = "Prefabs/UI/ExchangeConfirmUI", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampMatBag] = new() { ResPath = "Prefabs/UI/CampMatBag", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampMatRecycleDetailUi] = new() { ResPath = "Prefabs/UI/CampMatRecycleDetailUi", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampDetailUI] = new() { ResPath = "Prefabs/UI/CampDetailUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampResourcesDetailUI] = new() { ResPath = "Prefabs/UI/CampResourcesDetailUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ExchangeSuccessUI] = new() { ResPath = "Prefabs/UI/ExchangeSuccessUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmEnterPassUI] = new() { ResPath = "Prefabs/UI/ConfirmEnterPassUI", Order = 42, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmBranchPassUI] = new() { ResPath = "Prefabs/UI/ConfirmBranchPassUI", Order = 38, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampBUFF] = new() { ResPath = "Prefabs/UI/CampBUFF", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampToUpgrade] = new() { ResPath = "Prefabs/UI/CampToUpgrade", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampBadgeUI] = new() { ResPath = "Prefabs/UI/CampBadgeUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmStepUpUI] = new() { ResPath = "Prefabs/UI/ConfirmStepUpUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunMsgUI] = new() { ResPath = "Prefabs/UI/WeaponGunMsgUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponOtherMsgUI] = new() { ResPath = "Prefabs/UI/WeaponOtherMsgUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponPetMsgUI] = new() { ResPath = "Prefabs/UI/WeaponPetMsgUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRepairFireUI] = new() { ResPath = "Prefabs/UI/CampRepairFireUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRepairMovieUI] = new() { ResPath = "Prefabs/UI/CampRepairMovieUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRepairSlideUI] = new() { ResPath = "Prefabs/UI/CampRepairSlideUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRepairCookUI] = new() { ResPath = "Prefabs/UI/CampRepairCookUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampReapirTakeDiamondUI] = new() { ResPath = "Prefabs/UI/CampReapirTakeDiamondUI", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampReapirAllBuildTakeDiamondUI] = new() { ResPath = "Prefabs/UI/CampReapirAllBuildTakeDiamondUI", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampRepairBuildUI] = new() { ResPath = "Prefabs/UI/CampRepairBuildUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampGetClothUI] = new() { ResPath = "Prefabs/UI/CampGetClothUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [MainClothUI] = new() { ResPath = "Prefabs/UI/MainClothUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunRecycleConfirmUI] = new() { ResPath = "Prefabs/UI/WeaponGunRecycleConfirmUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [UserMsgUI] = new() { ResPath = "Prefabs/UI/UserMsgUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [CampSkillDetail] = new() { ResPath = "Prefabs/UI/CampSkillDetail", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [JournalUI] = new() { ResPath = "Prefabs/UI/JournalUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunQulityListUI] = new() { ResPath = "Prefabs/UI/WeaponGunQulityListUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunStepUpSuccessUI] = new() { ResPath = "Prefabs/UI/WeaponGunStepUpSuccessUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmSecStepUpUI] = new() { ResPath = "Prefabs/UI/ConfirmSecStepUpUI", Order = 55, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponAddGunList] = new() { ResPath = "Prefabs/UI/WeaponAddGunList", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponConfirmAddGunUI] = new() { ResPath = "Prefabs/UI/WeaponConfirmAddGunUI", Order = 53, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WpnAddGunBubble] = new() { ResPath = "Prefabs/UI/WpnAddGunBubble", Order = 60, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [OfflinePanel] = new() { ResPath = "Prefabs/UI/OfflineUI", TouchEmptyClose = true, UnLoadRes = true },
        [DebugPanel] = new() { ResPath = "Prefabs/UI/DebugUI", TouchEmptyClose = true, UnLoadRes = true },
        [SkillUpUI] = new() { ResPath = "Prefabs/UI/SkillUp_UI", Order = 40, AddRoot = true, UnLoadRes = true },
        [NoMDTUI] = new() { ResPath = "Prefabs/UI/NoMDTUI", Order = 40, AddRoot = true, UnLoadRes = true },
        [OpenBoxUI] = new() { ResPath = "Prefabs/UI/OpenBoxUI", Order = 40, AddRoot = true, UnLoadRes = true },
        [LoadingUI] = new() { ResPath = "Prefabs/UI/LoadingUI", Order = 40, AddRoot = true, UnLoadRes = true },
        [WeaponRaiseSucess_UI] = new() { ResPath = "Prefabs/UI/WeaponRaiseSucess_UI", Order = 53, AddRoot = true, UnLoadRes = true },
        [ConfirmLookAdUI] = new() { ResPath = "Prefabs/UI/ConfirmLookAdUI", Order = 42, AddRoot = true, UnLoadRes = true },
        [CampBadgeSuccessUI] = new() { ResPath = "Prefabs/UI/CampBadgeSuccessUI", Order = 50, AddRoot = true, UnLoadRes = true },
        [ConfirmCampFightUI] = new() { ResPath = "Prefabs/UI/ConfirmCampFightUI", Order = 55, AddRoot = true, UnLoadRes = true },
        [WeaponSecTryUse] = new() { ResPath = "Prefabs/UI/WeaponSecTryUse", Order = 56, AddRoot = true, UnLoadRes = true },
        [ConfirmDayFightUI] = new() { ResPath = "Prefabs/UI/ConfirmDayFightUI", Order = 55, AddRoot = true, UnLoadRes = true },
        [EmptyPage] = new() { ResPath = "Prefabs/UI/EmptyPage", Order = 50, AddRoot = true, UnLoadRes = true },
        [Foreshow] = new() { ResPath = "Prefabs/UI/Foreshow", Order = 58, AddRoot = true, UnLoadRes = true },
        [WeaponSecRaiseSucess_UI] = new() { ResPath = "Prefabs/UI/WeaponSecRaiseSucess_UI", Order = 56, AddRoot = true, UnLoadRes = true },
        [FightNpcPlotUi] = new() { ResPath = "Prefabs/UI/FightNpcPlotUi", AddRoot = true, NoTouchMask = true, UnRespondEscape = true },
        [Bubble] = new() { ResPath = "Prefabs/UI/Bubble", Order = 60, AddRoot = true, NoTouchMask = true, UnLoadRes = true },
        [WpnSuperSkillBubble] = new() { ResPath = "Prefabs/UI/WpnSuperSkillBubble", Order = 60, AddRoot = true, NoTouchMask = true, UnLoadRes = true },
        [WpnNormalSkillBubble] = new() { ResPath = "Prefabs/UI/WpnNormalSkillBubble", Order = 60, AddRoot = true, NoTouchMask = true, UnLoadRes = true },
    };
}
