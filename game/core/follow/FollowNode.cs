namespace Vornic;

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
        if (m_FollwNode.IsAlive())
            Area.Offset = UiTools.WorldToRectPos(Node, m_FollwNode.Position);
    }
}
