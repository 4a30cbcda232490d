/*
 * Follows the switch-and-countdown flow of the base, except that the device stays hidden until the
 * objective begins, its activation also reports the countdown to the waves, and the turrets only
 * start in EndTask, after the landing.
 */
namespace Vornic;

/// <summary>Objective: call a helicopter and survive until it has delivered turrets.</summary>
public sealed class ActiveTurretMode : HoldOutMode
{
    public const string HelicopterName = "FireTurretNode";

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.ActiveTurret;
    protected override bool TargetOutOfView => base.TargetOutOfView && m_CurProp.Enabled;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        m_CurProp.Node.Active = false;
    }

    protected override void Activated() => StartCountDown();

    protected override void HeldOut()
    {
        Land(HelicopterName);
        // The countdown flag is already cleared, so OnUpdate can't call HeldOut again during this
        // wait.
        Node.After(LandingSeconds, Clock.Unpaused, EndTask);
    }

    public override void EndTask()
    {
        foreach (var turret in Node.GetAll<S_FireTurret>())
            turret.StartBorn();
        BroadPlotTips(EndLine);
        base.EndTask();
    }
}
