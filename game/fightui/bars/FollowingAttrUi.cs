namespace Vornic;

/// <summary>Stays over its body, as large as the body's node says. When that has gone, it stays where it is.</summary>
public abstract class FollowingAttrUi : BaseAttrUi
{
    Node? m_FollwNode;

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
