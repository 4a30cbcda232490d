namespace Vornic;

/// <summary>A trap whose collider is moved by an animation.</summary>
public abstract class MovingPitfall : Pitfall
{
    public Animator m_Animator = null!;
    bool open = true;

    protected override Node Trap => Node.Parent!.Parent!;

    /// <summary>Whether the trap is in a position in which it may stop after it was switched off.</summary>
    protected abstract bool AtRest { get; }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_Animator.Speed = BaseScene.TimeScale; // stop during a pause, or the trap would go on hurting monsters
        if (!open && AtRest)
            m_Animator.Enabled = false;
    }

    public void SetEleOpen() => m_Animator.Enabled = open = true;

    public void SetEleClose() => open = false;

    public void SyncStartEleState(CElement.EleState eleState) => open = eleState == CElement.EleState.Open;
}
