namespace Vornic;

/// <summary>A zone of the map that tells when the hero enters it.</summary>
public sealed class TriggerEvent : Component
{
    public int m_TriggerId = -1001;
    [NotCopied] public bool InCameraView;
}
