namespace Vornic;

/// <summary>Marks another node: stands where it stands, as large as it is, and vanishes with it.</summary>
public sealed class FollowEnemy : Component
{
    public Node? m_TargetTsf;

    public void SetTargetTsf(Node? target)
    {
        m_TargetTsf = target;
        if (target.IsAlive()) Node.LocalScale = Vector3.Zero;
    }

    protected override void OnLateUpdate()
    {
        if (!m_TargetTsf.IsAlive()) { Node.LocalScale = Vector3.Zero; return; }
        Node.Position = m_TargetTsf.Position;
        Node.LocalScale = m_TargetTsf.LocalScale;
    }
}

/// <summary>A widget that stays over a node of the scene.</summary>
public sealed class FollowNode : Component
{
    Node? m_FollwNode;

    public void SetFloowNode(Node? node)
    {
        m_FollwNode = node;
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (m_FollwNode.IsAlive()) Area.Place = UiTools.WorldToRectPos(Node, m_FollwNode.Position);
    }
}

/// <summary>Keeps the turn it was made with, whatever carries it.</summary>
public sealed class KeepRotation : Component
{
    Quaternion m_Rotation;
    protected override void OnCreate() => m_Rotation = Node.Rotation;
    protected override void OnLateUpdate() => Node.Rotation = m_Rotation;
}

/// <summary>Stays where another node is.</summary>
public sealed class LockRotation : Component
{
    public Node? m_LockTsf;
    public void SetLockTsf(Node? node) => m_LockTsf = node;
    protected override void OnUpdate() { if (m_LockTsf.IsAlive()) Node.Position = m_LockTsf.Position; }
}
