namespace Vornic;

[CopiedWithComponent]
public sealed class TabItem
{
    public Button? button;
    public TabItemEffect[] itemEffects = [];
}

/// <summary>A row of buttons of which one is selected.</summary>
public sealed class TabGroup : Component
{
    public TabItem[] m_TabItems = [];
    public float m_SwitchDuration = .3f;

    /// <summary>Sent when the player taps a tab, even the selected one.</summary>
    public event Action<int>? OnIndexChanged;

    int mSelectedIndex = -1;
    bool mStarted;

    protected override void OnStart()
    {
        for (int i = 0; i < m_TabItems.Length; i++)
        {
            int index = i;
            m_TabItems[i].button?.AddClickListener(() => OnTabClick(index));
        }
        mStarted = true;
        FlushSelected(-1, mSelectedIndex);
    }

    public bool IsSelected(Button button) => mSelectedIndex >= 0 && m_TabItems[mSelectedIndex].button == button;

    /// <summary>Selects a tab without sending the event.</summary>
    public void SetIndex(int index)
    {
        if (index < 0 || index >= m_TabItems.Length)
            return;
        if (mStarted)
            FlushSelected(mSelectedIndex, index);
        mSelectedIndex = index;
    }

    void OnTabClick(int index)
    {
        SetIndex(index);
        OnIndexChanged?.Invoke(index);
    }

    // Only moves the tabs that change sides relative to the selected one.
    void FlushSelected(int prev, int index)
    {
        if (index < 0)
            return;
        for (int i = 0; i < m_TabItems.Length; i++)
        {
            int side = i.CompareTo(index);
            if (prev >= 0 && i.CompareTo(prev) == side)
                continue;
            foreach (var effect in m_TabItems[i].itemEffects)
                effect.Go(side, prev < 0 ? 0 : m_SwitchDuration);
        }
    }
}
