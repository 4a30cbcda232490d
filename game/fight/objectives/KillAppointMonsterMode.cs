/*
 * Lowers m_KillCount with each death of a wanted kind and ends the objective at zero, while
 * HuntMode leads the arrow to monsters of the same kinds. Kills before BeginTask don't count,
 * because it starts the listening.
 */
namespace Vornic;

/// <summary>Objective: kill a number of monsters of certain kinds.</summary>
public sealed class KillAppointMonsterMode : HuntMode
{
    public List<int> m_MonsterIds = [];

    /// <summary>How many kills are missing to complete the objective.</summary>
    public int m_KillCount = 1;
    int m_OriCount;

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.KillApointMonster;

    protected override bool Counts(Wave wave, Monster monster) => m_MonsterIds.Contains(monster.m_MonsterId);

    public override void Init(TaskModeMgr mgr, Node player)
    {
        // Keeps the full number for the display, as m_KillCount falls with each kill. It must be
        // set before Init.
        m_OriCount = m_KillCount;
        base.Init(mgr, player);
    }

    public override void BeginTask()
    {
        Events.MonsterDead.Listen(MonsterDead);
        base.BeginTask();
        ShowCount();
        BroadPlotTips(0, m_KillCount.ToString());
    }

    /// <summary>
    /// With 5 wanted and 2 missing, this sends 5, 3 and 5.
    /// </summary>
    void ShowCount() => BroadTargetTips(0, m_OriCount, m_OriCount - m_KillCount, m_OriCount);

    void MonsterDead(int guid, int monsterId, Monster monster)
    {
        if (!m_MonsterIds.Contains(monsterId))
            return;
        m_KillCount--;
        ShowCount();
        // Only exactly zero completes the objective, so the count has to start at 1 or more.
        if (m_KillCount != 0)
            return;
        BroadTargetTips(1);
        EndTask();
    }

    public override void EndTask()
    {
        BroadPlotTips(1);
        Forget();
        Node.Active = false;
        base.EndTask();
    }

    protected override void Forget() => Events.MonsterDead.Forget(MonsterDead);
}
