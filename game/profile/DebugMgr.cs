namespace Vornic.DataMgr;

/// <summary>Settings of the developer panel for fights.</summary>
public class DebugMgr
{
    static readonly DebugMgr m_Instance = new();

    /// <summary>The kind of all monsters in fights; 0 for the usual ones.</summary>
    public int MonsterId;

    public static DebugMgr GetInstance() => m_Instance;
}
