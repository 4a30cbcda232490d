namespace Vornic;

/// <summary>Keeps a pet turned to its target and, if required, at a certain distance from it.</summary>
public sealed class PetLockDisTools(BasePet pet, float breakDis)
{
    bool m_FollowState,
        m_RotateState = true;
    float m_FollowSpeed = 10;
    Node? m_LockTransform;
    Vector3 m_Offset;

    /// <summary>The range of distances at which the pet stands still.</summary>
    public float MinRadio { get; set; } = 1;
    public float MaxRadio { get; set; } = 1;
    public float BreakDis { get; set; } = breakDis;

    public void SetRotateState(bool turns) => m_RotateState = turns;

    public void SetFollowState(bool follows) => m_FollowState = follows;

    public void SetFollowSpeed(float speed) => m_FollowSpeed = speed;

    public void SetLockTsf(Node? target)
    {
        m_LockTransform = target;
        m_Offset = target?.Get<CircleCollider>() is { } body ? new(body.Offset * target.LocalScale.X, 0) : default;
    }

    /// <summary>Turns and moves the pet for this frame. Returns false, without moving it, if the target is too far away.</summary>
    public bool Update()
    {
        if (!m_LockTransform.IsAlive())
            return true;
        var way = m_LockTransform.Position + Vector3.Transform(m_Offset, m_LockTransform.LocalRotation) - pet.Node.Position;
        float distance = way.Length();
        if (distance > BreakDis)
            return false;
        if (m_RotateState)
            pet.FaceAlong(way);
        if (!m_FollowState)
            return true;
        int toward =
            distance > MaxRadio ? 1
            : distance < MinRadio ? -1
            : 0;
        pet.SetSpeed(distance > 1e-5f ? way.AsVector2() * (toward * m_FollowSpeed / distance) : default);
        return true;
    }
}
