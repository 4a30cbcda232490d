namespace Vornic;

/// <summary>Throws stones. While it stands nobody shoves it about.</summary>
public sealed class Monster2003 : Monster
{
    public override void SetSpeed(Vector2 velocity)
    {
        base.SetSpeed(velocity);
        m_RightBody.Drag = velocity == default ? HeldDrag : 0;
    }
}
