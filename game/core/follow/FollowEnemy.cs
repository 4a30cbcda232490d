namespace Vornic;

/// <summary>A marker on another node. It copies that node's position and size, and is hidden when the node is gone.</summary>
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
