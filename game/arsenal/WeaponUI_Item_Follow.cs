namespace Vornic;

/// <summary>Keeps something over a cell of a list without being in the list, whose edges would cut it off.</summary>
public sealed class WeaponUI_Item_Follow : Component
{
    Node? m_FollowNode;

    public void SetFollowNode(Node? followNode) => m_FollowNode = followNode;

    protected override void OnLateUpdate()
    {
        if (m_FollowNode.IsAlive())
            Node.Position = m_FollowNode.Position;
    }
}
