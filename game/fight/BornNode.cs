namespace Vornic;

/// <summary>A spawn point of the ring around the hero. It may be used once it has been clear of walls for a while.</summary>
public sealed class BornNode : Component
{
    [NotCopied] public bool m_RealOutMap;
    public bool GetIsOutMap() => m_RealOutMap;
    public void ResetOutMapState() { }
}
