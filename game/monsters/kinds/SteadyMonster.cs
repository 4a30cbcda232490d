namespace Vornic;

/// <summary>A monster that can't be pushed while it stands still.</summary>
public abstract class SteadyMonster : Monster
{
    public override void SetSpeed(Vector2 velocity)
    {
        base.SetSpeed(velocity);
        m_RightBody.Drag = velocity == default ? HeldDrag : 0;
    }
}
