namespace Vornic;

/// <summary>A gallop that an arrow announces, that nothing slows down and nobody pushes aside.</summary>
public sealed class AIDashAct : AIGallopAct
{
    /// <summary>Of the arrow on the ground.</summary>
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
