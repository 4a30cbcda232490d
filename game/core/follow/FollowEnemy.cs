namespace Vornic;

/// <summary>Marks another node: stands where it stands, as large as it is, and vanishes with it.</summary>
public sealed class FollowEnemy : Component
{
    public Node? m_TargetTsf;

    public void SetTargetTsf(Node? target)
    {
        m_TargetTsf = target;
        if (target.IsAlive())
            Node.LocalScale = Vector3.Zero;
    }

    protected override void OnLateUpdate()
    {
        if (!m_TargetTsf.IsAlive())
        {
            Node.LocalScale = Vector3.Zero;
            return;
        }
        Node.Position = m_TargetTsf.Position;
        Node.LocalScale = m_TargetTsf.LocalScale;
    }
}
