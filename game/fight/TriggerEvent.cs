namespace Vornic;

/// <summary>A zone of the map that reports when the hero enters it.</summary>
public sealed class TriggerEvent : Component
{
    public int m_TriggerId = -1001;

    public bool InCameraView => PlainView.Has(Node);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Tag is GameConstVal.DamageRangeTag or GameConstVal.MainRoleTag or GameConstVal.CarrierTag)
            Events.TriggerCollider.Send(m_TriggerId, Node);
    }
}
