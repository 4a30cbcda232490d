namespace Vornic;

/// <summary>The defence of the camp.</summary>
public sealed class CampFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    static readonly Vector3 GuardPost = new(0, 3.5f, 0);

    public override void Init()
    {
        base.Init();
        ResManager.Instance.LoadGameObject(S_FireTurret.Folder + "S_RoleTurret", General.bulletLayer).Position = GuardPost;
    }

    protected override void InitPlayerData() => m_MainPlayerComp.InitCampPlayerInfo();

    protected override void GeneratePassResDropMgr() => m_PassResDropMgr.InitCamp(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitCampPassInfo();

    protected override void ShowWin() => FightResultManager.instance.ShowCampWinPopup(GainedGold);

    protected override void ShowLose() => FightResultManager.instance.ShowCampLosePopup(GainedGold);

    public override void OnDestroy()
    {
        SystemMgr.Current.m_CampNpcBhvrMgr.CalcCampFightTimeAndSaveData(); // the next attack comes, however this one ended
        base.OnDestroy();
    }
}
