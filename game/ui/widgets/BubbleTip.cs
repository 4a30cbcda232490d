namespace Vornic;

/// <summary>Makes a tap on a picture open a <see cref="Bubble"/> with an explanation.</summary>
public sealed class BubbleTip : Component
{
    public int TipId;

    /// <summary>The position of the bubble and its arrow, relative to the picture.</summary>
    public float m_X,
        m_Y,
        m_ArrowX,
        m_ArrowY,
        m_ArrowRotationZ;

    /// <summary>Makes the picture react to taps. Called each time its window opens.</summary>
    public void AddButton()
    {
        var button = Node.Get<Button>() ?? Node.Add<Button>();
        button.ClearClickListeners();
        button.AddClickListener(OpenBubble);
    }

    public void OpenBubble()
    {
        UIManager.Instance.Show(Wndid.Bubble, $"{TipId}");
        UIManager.Instance.GetUICompent<Bubble>(Wndid.Bubble)?.SetPos(m_X, m_Y, m_ArrowX, m_ArrowY, m_ArrowRotationZ, Node.Position);
    }
}
