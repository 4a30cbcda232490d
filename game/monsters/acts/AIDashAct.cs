namespace Vornic;

/// <summary>A charge that is announced by an arrow, and that nothing slows down or pushes aside.</summary>
public sealed class AIDashAct : AIGallopAct
{
    /// <summary>The length of the arrow on the ground.</summary>
    public float MoveDistance = 4;

    protected override bool IsSecond => true;

    protected override void Move(Vector2 velocity) => m_Monster.SetAbsSpeed(velocity);

    protected override void Begin()
    {
        base.Begin();
        m_Monster.SetUnstoppable(true);
        WarningEffect.Show(DashTime, MoveDistance, this);
    }

    protected override void OnEnd() => m_Monster.SetUnstoppable(false);
}
