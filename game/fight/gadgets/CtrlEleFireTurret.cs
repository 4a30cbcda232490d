namespace Vornic;

/// <summary>A turret that works while its pad has switched it on, and folds up when it is off.</summary>
public sealed class CtrlEleFireTurret : BaseTurret, ICtrlElementNode
{
    bool open;

    protected override string EndClip => GameConstVal.Idle;

    public void SyncStartEleState(CElement.EleState eleState)
    {
        if (eleState != CElement.EleState.Open)
            return; // the template starts switched off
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

    // The turret may have been switched off again while it unfolded.
    protected override void TurretBorn()
    {
        if (open)
            base.TurretBorn();
    }
}
