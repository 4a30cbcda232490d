namespace Vornic;

/// <summary>A turret that fights while its pad says so, and folds up in between.</summary>
public sealed class CtrlEleFireTurret : BaseTurret, ICtrlElementNode
{
    bool open;

    protected override string EndClip => GameConstVal.Idle;

    public void SyncStartEleState(CElement.EleState eleState)
    {
        if (eleState != CElement.EleState.Open)
            return; // it is asleep as it comes
        ShowInAMoment();
        Gadget.WhenBuilt(Node, SetEleOpen);
    }

    public void SetEleOpen()
    {
        m_AtkRange.Active = open = true;
        StartBorn();
    }

    public void SetEleClose()
    {
        m_AtkRange.Active = open = false;
        TurretEnded();
    }

    // It may have been switched off again while it unfolded.
    protected override void TurretBorn()
    {
        if (open)
            base.TurretBorn();
    }
}
