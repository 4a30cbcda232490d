namespace Vornic;

/// <summary>A tap on this picture explains it in a <see cref="Bubble"/>.</summary>
public sealed class BubbleTip : Component
{
    public int TipId;

    /// <summary>Where the box and its arrow stand, seen from the picture.</summary>
    public float m_X,
        m_Y,
        m_ArrowX,
        m_ArrowY,
        m_ArrowRotationZ;

    /// <summary>Its window makes it a button whenever that opens.</summary>
    public void AddButton()
    {
        var button = Node.Get<Button>() ?? Node.Add<Button>();
        button.ClearClicks();
        button.AddClick(OpenBubble);
    }

    public void OpenBubble()
    {
        UIManager.Instance.Show(Wndid.Bubble, $"{TipId}");
        UIManager.Instance.GetUICompent<Bubble>(Wndid.Bubble)?.SetPos(m_X, m_Y, m_ArrowX, m_ArrowY, m_ArrowRotationZ, Node.Position);
    }
}
