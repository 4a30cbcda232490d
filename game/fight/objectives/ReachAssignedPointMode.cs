/*
 * Waits until the trigger event reports the zone found in Init. The node stays inactive until
 * BeginTask, so the place isn't marked while earlier objectives run.
 */
namespace Vornic;

/// <summary>Objective: go to a place, which is marked while the objective is active.</summary>
public sealed class ReachAssignedPointMode : BaseTaskMode
{
    public const string ZoneName = "TriggerNode";
    const int HintLine = 1,
        ReachedLine = 2;
    const float HintAfter = 5;

    TriggerEvent m_TriggerEvent = null!;

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.ArrivePoint;
    protected override bool OnlyAsks => true;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        // The objective's node must have a child of this name with a TriggerEvent, or Init fails
        // here.
        m_TriggerEvent = Node.Find(ZoneName)!.Get<TriggerEvent>()!;
        SetTargetTsf(m_TriggerEvent.Node);
        Node.Active = false;
    }

    public override void BeginTask()
    {
        Node.Active = true;
        Events.TriggerCollider.Listen(TriggerCollider);
        base.BeginTask();
        BroadTargetTips(0);
        BroadPlotTips(0);
        Node.After(HintAfter, Clock.Unpaused, () => BroadPlotTips(HintLine));
    }

    protected override void OnUpdate() => UpdatePointArrow(!m_TriggerEvent.InCameraView);

    void TriggerCollider(int triggerId, Node zone)
    {
        // The event comes for other zones too, and those must not end the objective.
        if (zone != m_TriggerEvent.Node)
            return;
        BroadPlotTips(ReachedLine);
        EndTask();
    }

    public override void EndTask()
    {
        Forget();
        // Also stops the hint if the player arrives before its 5 seconds are over.
        Node.Active = false;
        base.EndTask();
    }

    protected override void Forget() => Events.TriggerCollider.Forget(TriggerCollider);
}
