namespace Vornic;

/// <summary>A trap whose hit box hangs on a part that a clip moves.</summary>
public abstract class MovingPitfall : Pitfall
{
    public Animator m_Animator = null!;
    bool open = true;

    protected override Node Trap => Node.Parent!.Parent!;

    /// <summary>Where it may stop when it has been switched off.</summary>
    protected abstract bool AtRest { get; }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_Animator.Speed = BaseScene.TimeScale; // or it would go on killing in a pause
        if (!open && AtRest)
            m_Animator.Enabled = false;
    }

    public void SetEleOpen() => m_Animator.Enabled = open = true;

    public void SetEleClose() => open = false;

    public void SyncStartEleState(CElement.EleState eleState) => open = eleState == CElement.EleState.Open;
}
