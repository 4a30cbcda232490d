namespace Vornic;

/// <summary>Calls an action each time that it is due, once or several times, and then removes itself.</summary>
public abstract class RepeatingCall : Component
{
    public int m_CallTimes = 1;
    protected Action? m_Acton;
    int m_HasCallTimes;

    /// <summary>Sets how often the action is called. 0 repeats it without end.</summary>
    public void SetCallTimes(int times) => m_CallTimes = times;

    protected void Call()
    {
        m_HasCallTimes++;
        try
        {
            m_Acton?.Invoke();
        }
        finally
        {
            if (m_HasCallTimes == m_CallTimes)
                Destroy();
        }
    }
}
