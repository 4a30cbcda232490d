/*
 * Numbers the game's events as compile-time ints, so that sender and listener agree on an event by
 * its id. The ids run upwards from 1001 to 1070, with MaxID just above them and two more at 1999
 * and 2000. No number occurs twice, and a new id must keep it so, because two events with one
 * number couldn't be told apart. The class holds no state.
 */
namespace Vornic;

/// <summary>Ids of all events. Use <see cref="Events"/>, which knows their arguments.</summary>
public static class EventID
{
    public const int MonsterDead = 1001;
    public const int WaveStart = 1002;
    public const int WaveEnded = 1003;
    public const int MainRoleHpChange = 1004;
    public const int FightGainGold = 1005;
    public const int GoldChanged = 1006;
    public const int DiamondChanged = 1007;
    public const int GainProp = 1008;
    public const int MonsterHpChanged = 1009;
    public const int AddMonsterHpUi = 1010;
    public const int AddFightUICountItem = 1011;
    /// <summary>
    /// The three tips events differ in what identifies the text: an id, a ready string, or an id
    /// with a parameter. Each has its own number, so a listener to one doesn't hear the others.
    /// </summary>
    public const int ShowGameTipsByID = 1012;
    public const int ShowGameTipsByStr = 1013;
    public const int ShowGameTipsByIDAndParam = 1014;
    public const int TimeCoolDown = 1015;
    public const int AllWaveEnded = 1016;
    public const int ActiveProp = 1017;
    public const int FightUiTopTips = 1018;
    public const int TriggerCollider = 1019;
    public const int PointArrowAngle = 1020;
    public const int TaskModeBegin = 1021;
    public const int TaskModeEnd = 1022;
    public const int ShowFightPlotByID = 1023;
    public const int ShowFightPlotByStr = 1024;
    public const int CollectingProp = 1025;
    public const int FightUiModeCountDownTips = 1026;
    public const int EnergyChanged = 1027;
    public const int MDTChanged = 1028;
    public const int UpdatePlayerEnergy = 1029;
    public const int ShowRewardGetEffect = 1030;
    public const int FocusGameObject = 1031;
    /// <summary>
    /// The run skips from 1031 to 1033, so code that walks the range has to accept a number without
    /// an event.
    /// </summary>
    public const int UIFresh = 1033;
    public const int AddGameGuideUi = 1034;
    public const int rmGameGuideUi = 1035;
    public const int AddGuidePlotUi = 1036;
    public const int RmGuidePlotUi = 1037;
    public const int ChangeScrollView4Guide = 1038;
    public const int FreshGunPower = 1039;
    public const int AfterAD = 1040;
    public const int HideGameGuideAD = 1041;
    public const int CommonUIIndexChange = 1042;
    public const int ShowAni = 1043;
    public const int CommonUIIndexChange4Param = 1044;
    public const int FightUiProgress = 1045;
    public const int DogeAdTimesChanged = 1046;
    public const int EnergyAdTimesChanged = 1047;
    public const int CreateTaskIcon = 1048;
    public const int TaskIconLight = 1049;
    public const int TaskModeCountDown = 1050;
    public const int CheckGameGuide = 1051;
    public const int TaskStateChanged = 1052;
    public const int WpnChipCountChanged = 1053;
    public const int AddPetName = 1054;
    public const int Language = 1055;
    public const int RedHeardChanged = 1056;
    public const int CampRedTips = 1057;
    public const int CrystalDestroy = 1058;
    public const int CrystalHp = 1059;

    [Kept]
    public const int AllCrystalDestroy = 1060;
    public const int SkinChange = 1061;
    public const int PassTypeChange = 1062;
    public const int FreshSkillHP = 1063;
    public const int CampCreateTotalCrytalHpNode = 1064;
    public const int CampTotalCrytalHpChange = 1065;
    public const int CampCrytalUiHpCreate = 1066;
    public const int CampCrytalUiHpDestroy = 1067;
    public const int MonsterHpStateChange = 1068;
    public const int ExpChanged = 1069;
    public const int ChallengeBossHp = 1070;

    /// <summary>
    /// One above ChallengeBossHp, 1070, so it works as an exclusive upper bound for the run that
    /// starts at 1001. A new event at 1071 would need this to move to 1072.
    /// </summary>
    [Kept]
    public const int MaxID = 1071;

    /// <summary>
    /// Lies above MaxID, as does ViewAdCallBack, so a range check or table bounded by MaxID leaves
    /// both out.
    /// </summary>
    [Kept]
    public const int ItemChanged = 1999;

    [Kept]
    public const int ViewAdCallBack = 2000;
}
