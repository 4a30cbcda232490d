/*
 * Answers the hero's vehicle calls without giving him one: HasCarrier is always false, so
 * Fight.Move and Fight.Update take their branches on foot.
 */
namespace Vornic;

/// <summary>What the hero rides on.</summary>
public sealed class CarrieMgr(Player player)
{
    readonly Player m_MainPlayer = player;

    public static string PathOf(string carrier) => "Prefabs/Carrie/" + carrier;

    public bool HasCarrier() => false;

    public void SetCarrier(Node carrier, float liveTime, float moveSpeed, float damageCoefficient) { }

    public void DestroyCarrier(bool stopAudio) { }

    public void Move(float sx, float sy) { }

    public void Update(float dt) { }
}
