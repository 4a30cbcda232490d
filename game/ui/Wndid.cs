namespace Vornic;

/// <summary>The windows by id, and how each of them is opened.</summary>
public static class Wndid
{
    public const string CommonPanel = "CommonPanel";
    public const string MainPanel = "MainPanel";
    public const string LogoPanel = "LogoPanel";
    public const string SkillUI = "SkillUI";
    public const string CampsiteUI = "CampsiteUI";
    public const string WeaponPanel = "WeaponUI";
    public const string ShopPanel = "ShopUI";
    public const string OldPlayer = "OldPlayer";
    public const string FightPanel = "FightUI";
    public const string FightWinPanel = "FightWinUI";
    public const string FightWin_Challenge = "FightWin_Challenge";
    public const string FightRespawnPanel = "FightRespawnUI";
    public const string FightLosePanel = "FightLoseUI";
    public const string FightWin_camp = "FightWin_camp";
    public const string FightLose_camp = "FightLose_camp";
    public const string FightResultPanel = "FightResultUI";
    public const string FightPausePanel = "FightPauseUI";
    public const string FightPlotUI = "FightPlotUI";
    public const string ConfirmOutUI = "Prefabs/UI/ConfirmOutUI";
    public const string ThanksUI = "ThanksUI";
    public const string FinishChanllegeUI = "FinishChanllegeUI";
    public const string ShopGamingUI = "ShopGamingUI";
    public const string EnergyShowPanel = "EnergyShow";
    public const string GameConfigPanel = "GameConfigUI";
    public const string RewardEffectUi = "RewardEffectUi";
    public const string GetRewardUI = "GetRewardUI";
    public const string GetRewardUI2 = "GetRewardUI2";
    public const string NextDayWeaponUi = "NextDayWeaponUi";
    public const string LevelDetail = "LevelDetailUI";
    public const string SevenDayPanel = "SevenDayUI";
    public const string DebugPanel = "DebugUI";
    public const string NoMDTUI = "NoMDTUI";
    public const string OpenBoxUI = "OpenBoxUI";
    public const string LanguageConfigUI = "LanguageConfigUI";
    public const string ConfirmEnterPassUI = "ConfirmEnterPassUI";
    public const string ConfirmBranchPassUI = "ConfirmBranchPassUI";
    public const string DialogueUI = "DialogueUI";
    public const string WpnAddGunBubble = "WpnAddGunBubble";
    public const string WpnSuperSkillBubble = "WpnSuperSkillBubble";
    public const string WpnNormalSkillBubble = "WpnNormalSkillBubble";
    public const string ConfirmStepUpUI = "ConfirmStepUpUI";
    public const string WeaponGunMsgUI = "WeaponGunMsgUI";
    public const string ConfirmCampFightUI = "ConfirmCampFightUI";
    public const string UserMsgUI = "UserMsgUI";
    public const string EmptyPage = "EmptyPage";
    public const string JournalUI = "JournalUI";
    public const string WeaponGunQulityListUI = "WeaponGunQulityListUI";
    public const string WeaponGunStepUpSuccessUI = "WeaponGunStepUpSuccessUI";
    public const string Foreshow = "Foreshow";
    public const string WeaponAddGunList = "WeaponAddGunList";
    public const string WeaponConfirmAddGunUI = "WeaponConfirmAddGunUI";
    public const string WeaponSecTryUse = "WeaponSecTryUse";

    public static readonly Dictionary<string, UIInfo> gWndInfo = new()
    {
        [LogoPanel] = new() { ResPath = "Prefabs/UI/LogoUi", AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [GetRewardUI] = new() { ResPath = "Prefabs/UI/GetRewardUI", Order = 40, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [GetRewardUI2] = new() { ResPath = "Prefabs/UI/GetRewardUI2", Order = 40, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [OldPlayer] = new() { ResPath = "Prefabs/UI/OldPlayer", Order = 60, AddRoot = true, UnRespondEscape = true, UnLoadRes = true },
        [CampsiteUI] = new() { ResPath = "Prefabs/UI/CampsiteUI", Order = 36, AddRoot = true, NoTouchMask = true, UILevel = 1 },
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
        [FightRespawnPanel] = new() { ResPath = "Prefabs/UI/FightRespawn", UnRespondEscape = true },
        [FightPausePanel] = new() { ResPath = "Prefabs/UI/FightPause", Order = 45, AddRoot = true, TouchEmptyClose = true },
        [ShopGamingUI] = new() { ResPath = "Prefabs/UI/ShopGamingUI", Order = 50, AddRoot = true, TouchEmptyClose = true },
        [ThanksUI] = new() { ResPath = "Prefabs/UI/ThanksUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [FinishChanllegeUI] = new() { ResPath = "Prefabs/UI/FinishChanllegeUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [EnergyShowPanel] = new() { ResPath = "Prefabs/UI/EnergyShow", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [GameConfigPanel] = new() { ResPath = "Prefabs/UI/GameConfigUI", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [NextDayWeaponUi] = new() { ResPath = "Prefabs/UI/NextDayWeapon", Order = 44, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [LevelDetail] = new() { ResPath = "Prefabs/UI/LevelDetail", Order = 40, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [SevenDayPanel] = new() { ResPath = "Prefabs/UI/SevenDayUI", Order = 43, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [LanguageConfigUI] = new() { ResPath = "Prefabs/UI/LanguageConfigUI", Order = 42, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmEnterPassUI] = new() { ResPath = "Prefabs/UI/ConfirmEnterPassUI", Order = 42, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmBranchPassUI] = new() { ResPath = "Prefabs/UI/ConfirmBranchPassUI", Order = 38, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [ConfirmStepUpUI] = new() { ResPath = "Prefabs/UI/ConfirmStepUpUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunMsgUI] = new() { ResPath = "Prefabs/UI/WeaponGunMsgUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [UserMsgUI] = new() { ResPath = "Prefabs/UI/UserMsgUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [JournalUI] = new() { ResPath = "Prefabs/UI/JournalUI", Order = 50, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunQulityListUI] = new() { ResPath = "Prefabs/UI/WeaponGunQulityListUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponGunStepUpSuccessUI] = new() { ResPath = "Prefabs/UI/WeaponGunStepUpSuccessUI", Order = 51, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponAddGunList] = new() { ResPath = "Prefabs/UI/WeaponAddGunList", Order = 52, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WeaponConfirmAddGunUI] = new() { ResPath = "Prefabs/UI/WeaponConfirmAddGunUI", Order = 53, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [WpnAddGunBubble] = new() { ResPath = "Prefabs/UI/WpnAddGunBubble", Order = 60, AddRoot = true, TouchEmptyClose = true, UnLoadRes = true },
        [DebugPanel] = new() { ResPath = "Prefabs/UI/DebugUI", TouchEmptyClose = true, UnLoadRes = true },
        [NoMDTUI] = new() { ResPath = "Prefabs/UI/NoMDTUI", Order = 40, AddRoot = true, UnLoadRes = true },
        [OpenBoxUI] = new() { ResPath = "Prefabs/UI/OpenBoxUI", Order = 40, AddRoot = true, UnLoadRes = true },
        [ConfirmCampFightUI] = new() { ResPath = "Prefabs/UI/ConfirmCampFightUI", Order = 55, AddRoot = true, UnLoadRes = true },
        [WeaponSecTryUse] = new() { ResPath = "Prefabs/UI/WeaponSecTryUse", Order = 56, AddRoot = true, UnLoadRes = true },
        [EmptyPage] = new() { ResPath = "Prefabs/UI/EmptyPage", Order = 50, AddRoot = true, UnLoadRes = true },
        [Foreshow] = new() { ResPath = "Prefabs/UI/Foreshow", Order = 58, AddRoot = true, UnLoadRes = true },
        [WpnSuperSkillBubble] = new() { ResPath = "Prefabs/UI/WpnSuperSkillBubble", Order = 60, AddRoot = true, NoTouchMask = true, UnLoadRes = true },
        [WpnNormalSkillBubble] = new() { ResPath = "Prefabs/UI/WpnNormalSkillBubble", Order = 60, AddRoot = true, NoTouchMask = true, UnLoadRes = true },
    };
}
