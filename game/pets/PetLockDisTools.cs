namespace Vornic;

/// <summary>Keeps a pet turned to the target of its skill and, if it is to follow, within a band around it.</summary>
public sealed class PetLockDisTools(BasePet pet, float breakDis)
{
    public bool m_FollowState,
        m_RotateState = true;
    public float m_FollowSpeed = 10,
        m_MinRadio = 1,
        m_MaxRadio = 1;
    Node? m_LockTransform;
    Vector3 m_Offset;

    public void SetLockTsf(Node? target)
    {
        m_LockTransform = target;
        m_Offset = target?.Get<CircleCollider>() is { } body ? new(body.Offset * target.LocalScale.X, 0) : default;
    }

    /// <summary>False, and nothing done, when the target has got too far away.</summary>
    public bool Update()
    {
        if (!m_LockTransform.IsAlive())
            return true;
        var way = m_LockTransform.Position + Vector3.Transform(m_Offset, m_LockTransform.LocalRotation) - pet.Node.Position;
        float distance = way.Length();
        if (distance > breakDis)
            return false;
        if (m_RotateState)
            pet.FaceAlong(way);
        if (!m_FollowState)
            return true;
        int toward =
            distance > m_MaxRadio ? 1
            : distance < m_MinRadio ? -1
            : 0;
        pet.SetSpeed(distance > 1e-5f ? way.AsVector2() * (toward * m_FollowSpeed / distance) : default);
        return true;
    }
}
