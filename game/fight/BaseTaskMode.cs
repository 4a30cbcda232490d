/*
 * Holds an objective's settings and its kill progress, which ChallengeFightScene divides by 100 to
 * add an unfinished objective's share to the total.
 */
namespace Vornic;

/// <summary>An objective of a stage.</summary>
public abstract class BaseTaskMode : Component
{
    public enum TaskState { Wait, Begin, Ended }
    public enum CrystalRelation { None, And, Or }

    public int m_Index;
    public List<int> m_TargetTipsId = [], m_PlotTipsId = [];
    public float m_CountDownTime;
    /// <summary>Kills in whole percent.</summary>
    [NotCopied] public float Progress;

    public int GetIndex() => m_Index;
    public TaskState GetCurTaskState() => 0;
}
