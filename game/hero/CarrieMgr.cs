namespace Vornic;

/// <summary>What the hero rides on. There are no vehicles yet, and so he always walks; what he does otherwise on one asks here already.</summary>
public sealed class CarrieMgr
{
    public bool HasCarrier() => false;
    public void SetCarrier(Node carrier, float liveTime, float moveSpeed, float damageCoefficient) { }
    public void DestroyCarrier(bool stopAudio) { }
    public void Move(float sx, float sy) { }
    public void Update(float dt) { }
}
