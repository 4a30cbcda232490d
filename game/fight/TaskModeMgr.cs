namespace Vornic;

/// <summary>Leads through the objectives of a stage, one after the other. The end of the last one wins it.</summary>
public sealed class TaskModeMgr
{
    public readonly List<BaseTaskMode> m_TaskModes = [];
    public BaseTaskMode? GetCurTaskMode() => null;
    public List<BaseTaskMode> GetAllTaskMode() => m_TaskModes;
    public void TaskCompleted(int taskId) { }
    public void TimeOver() => General.mg.CurScene.GameLose();
}
