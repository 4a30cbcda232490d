namespace Vornic;

/// <summary>A tap on this picture opens a <see cref="Bubble"/> with an explanation.</summary>
public sealed class BubbleTip : Component
{
    public int TipId;

    /// <summary>The position of the bubble and its arrow, relative to the picture.</summary>
    public float m_X,
        m_Y,
        m_ArrowX,
        m_ArrowY,
        m_ArrowRotationZ;

    /// <summary>Called each time the picture's window opens.</summary>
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
