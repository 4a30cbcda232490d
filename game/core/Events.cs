namespace Vornic;

/// <summary>
/// The events with their argument types:
/// <c>Events.GoldChanged.Send(5.0)</c>, <c>Events.GoldChanged.Listen(OnGold)</c>, <c>Events.GoldChanged.Forget(OnGold)</c>.
/// </summary>
public static class Events
{
    public static readonly Event<int, int, Monster> MonsterDead = new(EventID.MonsterDead); // guid, id, the monster
    public static readonly Event<int, int> WaveStart = new(EventID.WaveStart); // waves started, waves of the stage
    public static readonly Event<int, int> WaveEnded = new(EventID.WaveEnded); // guid of the wave, its row
    public static readonly Event<float, float> MainRoleHpChange = new(EventID.MainRoleHpChange); // health, full health
    public static readonly Event<double> FightGainGold = new(EventID.FightGainGold); // gold won in this fight
    public static readonly Event<double> GoldChanged = new(EventID.GoldChanged); // new amount
    public static readonly Event<double> DiamondChanged = new(EventID.DiamondChanged); // new amount
    public static readonly Event<GameProp, Node> GainProp = new(EventID.GainProp); // kind, pickup
    public static readonly Event<int, float> MonsterHpChanged = new(EventID.MonsterHpChanged); // guid, part of the health left
    public static readonly Event<int, Node> AddMonsterHpUi = new(EventID.AddMonsterHpUi); // guid, node of the bar
    public static readonly Event<string, string, float> AddFightUICountItem = new(EventID.AddFightUICountItem); // slot, item name, seconds or -1
    public static readonly Event<int> ShowGameTipsByID = new(EventID.ShowGameTipsByID);
    public static readonly Event<string> ShowGameTipsByStr = new(EventID.ShowGameTipsByStr);
    public static readonly Event<int, string> ShowGameTipsByIDAndParam = new(EventID.ShowGameTipsByIDAndParam); // tip, what the tip names
    public static readonly Event<int> TimeCoolDown = new(EventID.TimeCoolDown);
    public static readonly Event AllWaveEnded = new(EventID.AllWaveEnded);
    public static readonly Event<int> ActiveProp = new(EventID.ActiveProp);
    public static readonly Event<string, bool> FightUiTopTips = new(EventID.FightUiTopTips); // text, true leaves out the animation
    public static readonly Event<int, Node> TriggerCollider = new(EventID.TriggerCollider); // trigger id, trigger
    public static readonly Event<float, string, FightTaskUiType> PointArrowAngle = new(EventID.PointArrowAngle); // degrees from up or -100, distance, kind
    public static readonly Event<int> TaskModeBegin = new(EventID.TaskModeBegin);
    public static readonly Event<int> TaskModeEnd = new(EventID.TaskModeEnd);
    public static readonly Event<int> ShowFightPlotByID = new(EventID.ShowFightPlotByID);
    public static readonly Event<string> ShowFightPlotByStr = new(EventID.ShowFightPlotByStr);
    public static readonly Event<GameProp, Node> CollectingProp = new(EventID.CollectingProp); // kind, pickup
    public static readonly Event<string, string> FightUiModeCountDownTips = new(EventID.FightUiModeCountDownTips); // text, time left
    public static readonly Event<double> EnergyChanged = new(EventID.EnergyChanged); // new amount
    public static readonly Event<double> MDTChanged = new(EventID.MDTChanged); // new amount
    public static readonly Event<string, string, float> UpdatePlayerEnergy = new(EventID.UpdatePlayerEnergy); // slot, item name, part filled
    public static readonly Event<int, double, Vector3> ShowRewardGetEffect = new(EventID.ShowRewardGetEffect); // item id, amount, where it starts
    public static readonly Event<Node, bool, int> FocusGameObject = new(EventID.FocusGameObject); // what, add or remove, radius
    public static readonly Event UIFresh = new(EventID.UIFresh);
    public static readonly Event<Node> AddGameGuideUi = new(EventID.AddGameGuideUi);
    public static readonly Event<Node> rmGameGuideUi = new(EventID.rmGameGuideUi);
    public static readonly Event<int, float, bool, bool> AddGuidePlotUi = new(EventID.AddGuidePlotUi); // tip, height, goes by itself, blocks touches
    public static readonly Event RmGuidePlotUi = new(EventID.RmGuidePlotUi);
    public static readonly Event ChangeScrollView4Guide = new(EventID.ChangeScrollView4Guide);
    public static readonly Event<float, ItemItem> FreshGunPower = new(EventID.FreshGunPower); // charge or -1, the gun
    public static readonly Event AfterAD = new(EventID.AfterAD);
    public static readonly Event<bool> HideGameGuideAD = new(EventID.HideGameGuideAD); // a window closes
    public static readonly Event<int> CommonUIIndexChange = new(EventID.CommonUIIndexChange);
    public static readonly Event<int, string> CommonUIIndexChange4Param = new(EventID.CommonUIIndexChange4Param); // tab, shop node
    public static readonly Event<float> FightUiProgress = new(EventID.FightUiProgress); // 0 to 1, or -1
    public static readonly Event DogeAdTimesChanged = new(EventID.DogeAdTimesChanged);
    public static readonly Event EnergyAdTimesChanged = new(EventID.EnergyAdTimesChanged);
    public static readonly Event<int, FightTaskUiType> CreateTaskIcon = new(EventID.CreateTaskIcon); // place, kind
    public static readonly Event<int, FightTaskUiType> TaskIconLight = new(EventID.TaskIconLight); // place or -1001, kind
    public static readonly Event<int> TaskModeCountDown = new(EventID.TaskModeCountDown);
    public static readonly Event CheckGameGuide = new(EventID.CheckGameGuide);
    public static readonly Event<int, int> TaskStateChanged = new(EventID.TaskStateChanged); // task, state
    public static readonly Event WpnChipCountChanged = new(EventID.WpnChipCountChanged);
    public static readonly Event<int, string, int, Node> AddPetName = new(EventID.AddPetName); // guid, name, 1 or -1, name node
    public static readonly Event Language = new(EventID.Language);
    public static readonly Event<double> RedHeardChanged = new(EventID.RedHeardChanged); // new amount
    public static readonly Event CampRedTips = new(EventID.CampRedTips);
    public static readonly Event<Node> CrystalDestroy = new(EventID.CrystalDestroy);
    public static readonly Event<int, Node, float> CrystalHp = new(EventID.CrystalHp); // guid, node of the bar, part left
    public static readonly Event SkinChange = new(EventID.SkinChange);
    public static readonly Event PassTypeChange = new(EventID.PassTypeChange);
    public static readonly Event FreshSkillHP = new(EventID.FreshSkillHP);
    public static readonly Event<int> CampCreateTotalCrytalHpNode = new(EventID.CampCreateTotalCrytalHpNode);
    public static readonly Event<int, Node, float> CampTotalCrytalHpChange = new(EventID.CampTotalCrytalHpChange); // guid, node of the bar, part left
    public static readonly Event<int> CampCrytalUiHpCreate = new(EventID.CampCrytalUiHpCreate);
    public static readonly Event<int> CampCrytalUiHpDestroy = new(EventID.CampCrytalUiHpDestroy);
    public static readonly Event<int, bool> MonsterHpStateChange = new(EventID.MonsterHpStateChange); // guid, bar shown
    public static readonly Event<double, int> ExpChanged = new(EventID.ExpChanged); // experience, level
    public static readonly Event<float> ChallengeBossHp = new(EventID.ChallengeBossHp); // part left, below 0 hides
}
