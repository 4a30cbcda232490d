namespace Vornic.DataMgr;

/// <summary>What the developer panel forces on a fight.</summary>
public class DebugMgr
{
    static readonly DebugMgr m_Instance = new();

    /// <summary>Above 0: every monster is of this kind.</summary>
    public int MonsterId;

    public static DebugMgr GetInstance() => m_Instance;
}
