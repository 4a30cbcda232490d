namespace Vornic;

/// <summary>Whenever it stands, nobody shoves it about.</summary>
public abstract class SteadyMonster : Monster
{
    public override void SetSpeed(Vector2 velocity)
    {
        base.SetSpeed(velocity);
        m_RightBody.Drag = velocity == default ? HeldDrag : 0;
    }
}
