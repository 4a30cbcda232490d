/*
 * Extends HoldOutMode by the way to the helicopter. Activated starts the countdown, and HeldOut
 * begins the landing and turns the target to the landing zone. OpenDoor switches that zone on
 * after LandingSeconds, and entering it ends the objective.
 */
namespace Vornic;

/// <summary>Objective: call a helicopter, survive until it has landed, and go to it.</summary>
public sealed class RetreatAMode : HoldOutMode
{
    public const string HelicopterName = "HelicopterNode",
        LandingZoneName = "TriggerNode2";
    const int ReachedLine = 6;

    TriggerEvent m_HelicopterTriggerEvent = null!;
    bool m_HelicopterArrived;

    public override string TriggerName => "TriggerNode1";
    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.ArriveHelicopter;
    /// <summary>
    /// Before the landing the base decides about its own target, afterwards only the landing zone
    /// matters.
    /// </summary>
    protected override bool TargetOutOfView => m_HelicopterArrived ? !m_HelicopterTriggerEvent.InCameraView : base.TargetOutOfView;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        m_CurProp.Node.Active = false;
        m_HelicopterTriggerEvent = Node.Find($"{HelicopterName}/{LandingZoneName}")!.Get<TriggerEvent>()!;
    }

    public override void BeginTask()
    {
        Events.TriggerCollider.Listen(TriggerCollider);
        base.BeginTask();
    }

    protected override void Activated() => StartCountDown();

    protected override void HeldOut()
    {
        Land(HelicopterName);
        SetTargetTsf(m_HelicopterTriggerEvent.Node);
        // Set when the landing begins, not when it ends, so the arrow already leads to the zone
        // while the door is closed.
        m_HelicopterArrived = true;
        Node.After(LandingSeconds, Clock.Unpaused, OpenDoor);
    }

    void OpenDoor()
    {
        m_HelicopterTriggerEvent.Node.Active = true;
        BroadPlotTips(EndLine);
    }

    void TriggerCollider(int triggerId, Node zone)
    {
        // Listening starts with the objective, so zones entered earlier arrive here as well and
        // are ignored.
        if (zone != m_HelicopterTriggerEvent.Node)
            return;
        BroadPlotTips(ReachedLine);
        zone.Active = false;
        EndTask();
    }

    protected override void Forget()
    {
        base.Forget();
        Events.TriggerCollider.Forget(TriggerCollider);
    }
}
