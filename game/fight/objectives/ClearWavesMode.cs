/*
 * Keeps a list of the objective's unfinished waves and ends the objective when it is empty. Init
 * already listens, so waves that finish before the objective begins are removed too, and BeginTask
 * completes at once if none is left. A monster's death only sets a flag; OnLateUpdate then
 * recounts at most once per frame and passes the share of kills to ShowProgress.
 */
namespace Vornic;

/// <summary>The base of objectives that end when all their waves are dead.</summary>
public abstract class ClearWavesMode : HuntMode
{
    const float PlotPeriod = 3;

    /// <summary>The ids of the objective's waves that aren't finished. If none is set, all waves of the stage count.</summary>
    public List<int> m_Waves = [];

    /// <summary>Radio messages that are shown one after the other while the objective is active.</summary>
    public List<int> m_ContinuePlotTipsId = [];

    List<Wave> m_AllWave = [];
    bool m_DirtyFresh;

    protected override bool Counts(Wave wave, Monster monster) => m_Waves.Contains(wave.GetWaveId());

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        var stage = Scene.GetPassData();
        if (m_Waves.Count == 0)
            m_Waves = [.. stage.waveID];
        // ToArray takes the unknown ids out first, because the loop changes the list that Except
        // reads. An id left in would keep the list from ever becoming empty.
        foreach (int id in m_Waves.Except(stage.waveID).ToArray())
        {
            GameLogger.LogError($"Objective {m_Index} waits for wave {id}, which stage {stage.id} doesn't have.");
            m_Waves.Remove(id);
        }
        // Finished waves stay in this list while m_Waves shrinks, so their monsters still count
        // towards the total.
        m_AllWave = [.. m_Waves.Select(id => Scene.m_WaveMgr.GetWavesById(id)).OfType<Wave>()];
        Events.WaveEnded.Listen(WaveEnded);
        Events.MonsterDead.Listen(MonsterDead);
    }

    public override void BeginTask()
    {
        base.BeginTask();
        FreshTarget();
        if (m_Waves.Count == 0) // all waves had ended before this objective began
        {
            BroadPlotTips(0);
            Complete();
            return;
        }
        // The delays grow with the position: the messages come after 3, 6 and 9 seconds, and so
        // on.
        foreach (var (i, tip) in m_ContinuePlotTipsId.Index())
            Node.After(PlotPeriod * (i + 1), Clock.Unpaused, () => Events.ShowFightPlotByID.Send(tip));
    }

    void WaveEnded(int guid, int waveId)
    {
        if (m_Waves.Remove(waveId) && m_Waves.Count == 0 && GetCurTaskState() == TaskState.Begin)
            AllWavesEnded();
    }

    protected virtual void AllWavesEnded() => Complete();

    void Complete()
    {
        Forget();
        FreshTarget();
        EndTask();
    }

    void MonsterDead(int guid, int monsterId, Monster monster) => m_DirtyFresh = true;

    protected override void OnLateUpdate()
    {
        if (!m_DirtyFresh)
            return;
        m_DirtyFresh = false;
        FreshTarget();
    }

    void FreshTarget()
    {
        if (GetCurTaskState() != TaskState.Begin)
            return;
        var (total, left) = (0, 0);
        foreach (var wave in m_AllWave)
            (total, left) = (total + wave.GetRealTotalMonsterCount(), left + wave.GetRealMonsterCount());
        // With 3 of 8 monsters left this is 5 * 100 / 8 = 62, as integer division drops the rest.
        // Max prevents a division by zero when the waves have no monsters.
        Progress = (total - left) * 100 / Math.Max(total, 1);
        ShowProgress(total > 0 ? (float)(total - left) / total : -1);
    }

    protected virtual void ShowProgress(float part) { }

    public override void EndTask()
    {
        Events.FightUiProgress.Send(-1);
        base.EndTask();
    }

    protected override void Forget()
    {
        Events.WaveEnded.Forget(WaveEnded);
        Events.MonsterDead.Forget(MonsterDead);
    }
}
