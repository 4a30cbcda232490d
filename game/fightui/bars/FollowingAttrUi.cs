namespace Vornic;

/// <summary>A bar that follows a node and takes over its scale. It stays in place when the node is gone.</summary>
public abstract class FollowingAttrUi : BaseAttrUi
{
    Node? m_FollwNode;

    /// <summary>The node over a body at which the bar stays.</summary>
    public Node? Followed => m_FollwNode;

    public override void SetFloowNode(Node body)
    {
        m_FollwNode = body;
        Node.LocalScale = body.LocalScale;
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (m_FollwNode.IsAlive())
            Area.Offset = UiTools.WorldToRectPos(Node, m_FollwNode.Position);
    }
}
