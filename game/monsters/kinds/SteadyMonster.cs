namespace Vornic;

/// <summary>A monster that can't be pushed while it stands still.</summary>
public abstract class SteadyMonster : Monster
{
    public override void SetSpeed(Vector2 velocity)
    {
        base.SetSpeed(velocity);
        StandFirm(velocity == default);
    }

    public override void StandFirm(bool stands) => m_RightBody.Drag = stands ? HeldDrag : 0;
}
