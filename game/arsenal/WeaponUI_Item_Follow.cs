namespace Vornic;

/// <summary>Follows a cell of a list from outside the list, so that it isn't clipped at the list's edges.</summary>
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
