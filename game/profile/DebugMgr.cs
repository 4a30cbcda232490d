namespace Vornic.DataMgr;

/// <summary>Settings of the developer panel for fights.</summary>
public class DebugMgr
{
    static readonly DebugMgr m_Instance = new();

    /// <summary>If above 0, all monsters are of this kind.</summary>
    public int MonsterId;

    public static DebugMgr GetInstance() => m_Instance;
}
