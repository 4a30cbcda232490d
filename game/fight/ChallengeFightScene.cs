namespace Vornic;

/// <summary>A stage of the daily challenge.</summary>
[AsksForTips(5331, Places = 2)]
public sealed class ChallengeFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    const int Boss = 4001;

    /// <summary>The best result before this fight, in percent.</summary>
    public int m_PreChallengeProgress;

    /// <summary>Whether the stage had already been won before this fight.</summary>
    public bool m_ChallengePassed;

    List<KillMonstersMode> m_KillMonstersModes = [];

    public override void Init()
    {
        var passes = SystemMgr.Current.m_PassMgr;
        m_PreChallengeProgress = passes.GetChallengeProgress();
        m_ChallengePassed = passes.GetChallengePassHasPassed(m_PassData.id);
        base.Init();
        AddTipNpc();
        GenerateStepUi();
        m_KillMonstersModes = [.. m_TaskModeMgr.m_TaskModes.OfType<KillMonstersMode>()];
    }

    /// <summary>Shows which of the day's stages is being played.</summary>
    void GenerateStepUi()
    {
        const int stepTip = 5331;
        if (UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel) is not { } ui)
            return;
        ui.m_ChallengeStage.Active = true;
        ui.m_ChallengeStep.Content = PassMgr.PlaceOfChallenge(stepTip, m_PassData.id);
    }

    protected override void InitPlayerData() => m_MainPlayerComp.InitChallengePlayerInfo();

    protected override void GeneratePassResDropMgr() => m_PassResDropMgr.InitChallenge(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitChallengePassInfo();

    protected override void ShowWin() => FightResultManager.instance.ShowChallengeWinPopup(GainedGold);

    protected override void ShowLose() => FightResultManager.instance.ShowChallengeLosePopup(GainedGold);

    [Kept]
    public int GetFightPreProgress() => m_PreChallengeProgress;

    [Kept]
    public bool GetIsPassedPass() => m_ChallengePassed;

    /// <summary>
    /// The challenge's progress from 0 to 1. In the last stage it is the damage done to the boss, in the others the share of completed kill objectives.
    /// </summary>
    public float GetFightProgress()
    {
        if (PassMgr.IsLastChallenge(m_PassData.id))
            return m_WaveMgr.GetMonsterById(Boss) is { } boss ? (float)(1 - boss.m_Hp / boss.m_MaxHp) : 0;
        float done = 0;
        foreach (var objective in m_KillMonstersModes)
        {
            bool ended = objective.GetCurTaskState() == BaseTaskMode.TaskState.Ended;
            done += ended ? 1 : objective.Progress / 100;
            if (!ended)
                break;
        }
        return done / Math.Max(1, m_KillMonstersModes.Count);
    }
}
