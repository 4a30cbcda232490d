namespace Vornic;

/// <summary>Runs the objectives of a stage one after the other. The stage is won when the last one is complete.</summary>
public sealed class TaskModeMgr
{
    const float BeginAfter = .1f;

    public List<BaseTaskMode> m_TaskModes = [];
    int m_CurTaskIndex;

    public void Init(Node map, Node player)
    {
        if (map.Find("TaskNode") is not { } root)
        {
            GameLogger.LogError(" waning   no task Mode ");
            return;
        }
        m_TaskModes = root.GetAll<BaseTaskMode>();
        if (m_TaskModes.Count == 0)
            GameLogger.LogError(" waning   no tasks ");
        // The time limit of the whole stage runs beside the other objectives.
        if (m_TaskModes.Find(mode => mode is CountDownSimble) is { } clock)
        {
            m_TaskModes.Remove(clock);
            clock.Init(this, player);
            clock.BeginTask();
        }
        m_TaskModes = [.. m_TaskModes.OrderBy(mode => mode.m_Index)];
        for (int i = 0; i < m_TaskModes.Count; i++)
        {
            m_TaskModes[i].SetOrderIndex(i + 1);
            m_TaskModes[i].Init(this, player);
        }
    }

    public void BeginTask() => General.mg.CurScene.After(BeginAfter, () => GetCurTaskMode()?.BeginTask());

    /// <summary>Begins the next objective, or wins the stage, before it returns. Nothing follows once the fight has ended.</summary>
    public void TaskCompleted(int taskId)
    {
        if (GetCurTaskMode()?.m_Index != taskId)
        {
            GameLogger.LogError("=== not is cur Task error=== ");
            return;
        }
        if (General.mg.CurScene is FightScene { Ended: true })
            return; // it was lost in this frame, or while a helicopter was landing
        if (m_CurTaskIndex + 1 == m_TaskModes.Count)
            General.mg.CurScene.GameWin();
        else
            m_TaskModes[++m_CurTaskIndex].BeginTask();
    }

    public void TimeOver() => General.mg.CurScene.GameLose();

    public BaseTaskMode? GetCurTaskMode() => m_CurTaskIndex < m_TaskModes.Count ? m_TaskModes[m_CurTaskIndex] : null;

    public List<BaseTaskMode> GetAllTaskMode() => m_TaskModes;

    public void Destroy() => m_TaskModes.ForEach(mode => mode.Destroy());
}
