/*
 * Goes through two phases, the hunt and the pickup, with the target node changing from the monster
 * to what it dropped. OnUpdate looks the monster up by its id while no target is alive. Its death
 * stores the place and calls Drop, which creates the pickup and makes it the new target. Gaining a
 * prop of the wanted kind ends the objective.
 */
namespace Vornic;

/// <summary>Objective: kill a certain monster and pick up what it drops.</summary>
public sealed class KillForPropMode : BaseTaskMode, ISpawner
{
    public int m_AppointMonsterId;
    public GameProp m_GameProp;
    Monster? m_Monster;
    BaseProp? m_AppointProp;
    Vector3 droppedAt;
    bool ShowSecondPlotTips;

    IEnumerable<string> ISpawner.Spawned => [PropMgr.PathOf($"{m_GameProp}")];

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.KillApointMonster;
    protected override bool OnlyAsks => true;

    public override void SetTargetTsf(Node? target)
    {
        base.SetTargetTsf(target);
        // Follows the target: a node without a Monster component, or no node, clears the field.
        m_Monster = target?.Get<Monster>();
    }

    public override void BeginTask()
    {
        Events.MonsterDead.Listen(MonsterDead);
        Events.GainProp.Listen(GainProp);
        base.BeginTask();
        BroadTargetTips(0);
        BroadPlotTips(0);
    }

    protected override void OnUpdate()
    {
        if (!Running)
            return;
        if (!m_TargetTsf.IsAlive() && Scene.m_WaveMgr.GetMonsterById(m_AppointMonsterId) is { } found)
            SetTargetTsf(found.Node);
        // Drop the pickup again if it has disappeared, because the stage could never end without it.
        if (m_AppointProp is { } dropped && !dropped.IsAlive())
            Drop();
        bool seen = m_Monster.IsAlive() && PlainView.Has(m_Monster);
        // The arrow shows for a pickup outside the camera's view or for a living monster that
        // isn't plainly seen. The pickup is judged by the camera alone, without PlainView's
        // margins.
        UpdatePointArrow(m_AppointProp.IsAlive() && !m_AppointProp.m_InCameraView || m_Monster.IsAlive() && !seen);
        if (!ShowSecondPlotTips && seen)
        {
            ShowSecondPlotTips = true;
            BroadPlotTips(1);
        }
        TimeLimitUp();
    }

    void MonsterDead(int guid, int monsterId, Monster monster)
    {
        if (monsterId != m_AppointMonsterId)
            return;
        // Only the first death counts. A second monster with the same id would otherwise move
        // droppedAt and drop another pickup.
        Events.MonsterDead.Forget(MonsterDead);
        BroadPlotTips(2);
        BroadTargetTips(1);
        // Stored because Drop can run again later, when the monster's node may be gone.
        droppedAt = monster.Node.Position;
        Drop();
    }

    void Drop()
    {
        var dropped = Scene.m_PropMgr.AddAppointProp(droppedAt, $"{m_GameProp}");
        m_AppointProp = dropped.Get<BaseProp>();
        SetTargetTsf(dropped);
    }

    void GainProp(GameProp prop, Node pickup)
    {
        if (prop != m_GameProp)
            return;
        BroadPlotTips(3);
        EndTask();
    }

    public override void EndTask()
    {
        Forget();
        Node.Active = false;
        base.EndTask();
    }

    protected override void Forget()
    {
        Events.MonsterDead.Forget(MonsterDead);
        Events.GainProp.Forget(GainProp);
    }
}
