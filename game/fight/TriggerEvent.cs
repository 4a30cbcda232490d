namespace Vornic;

/// <summary>A zone of the map that reports when the hero enters it.</summary>
public sealed class TriggerEvent : Component
{
    public int m_TriggerId = -1001;

    [NotCopied]
    public bool InCameraView;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag is GameConstVal.DamageRangeTag or GameConstVal.MainRoleTag or GameConstVal.CarrierTag)
            Events.TriggerCollider.Send(m_TriggerId, Node);
    }

    protected override void OnVisible() => InCameraView = true;

    protected override void OnHidden() => InCameraView = false;
}
