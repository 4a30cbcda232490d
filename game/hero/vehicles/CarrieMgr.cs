namespace Vornic;

/// <summary>The hero's vehicle. While he rides in it, he is hidden and the joystick moves the vehicle.</summary>
public sealed class CarrieMgr(Player player)
{
    const float BlinkSeconds = 3,
        ExtraProtection = .1f;

    readonly Node m_RoleNode = player.RoleNode.Find("hero")!;
    Node? m_CarrierRootNode,
        m_Carrier;
    Body? m_Rigidbody2D;
    float m_CurTime,
        m_LiveTime,
        m_MoveSpeed;

    public static string PathOf(string carrier) => "Prefabs/Carrie/" + carrier;

    public bool HasCarrier() => m_CarrierRootNode != null;

    /// <summary>Seconds until the hero has to get out, or 0 if he is on foot.</summary>
    public float SecondsLeft => HasCarrier() ? m_LiveTime - m_CurTime : 0;

    /// <summary>Puts the hero into a new vehicle. It replaces the one he rides in.</summary>
    public void SetCarrier(Node carrier, float liveTime, float moveSpeed, float damageCoefficient)
    {
        DestroyCarrier(false);
        var (hero, turning) = (player.Node, player.RoleNode);
        player.SetCircleCollider2DEnable(false, carrier);
        Models.ShowUntilReady(m_RoleNode, carrier);
        m_RoleNode.Active = false;

        carrier.SetParent(hero.Parent, keepWorldTransform: false);
        (carrier.Position, carrier.Rotation) = (hero.Position, turning.Rotation);
        hero.SetParent(carrier, keepWorldTransform: false);
        (hero.LocalPosition, turning.LocalAngles) = (default, default);
        m_Carrier = carrier.Find("Carrier")!;
        m_Carrier.SetParent(turning, keepWorldTransform: false);
        m_Carrier.LocalPosition = default;

        (m_CarrierRootNode, m_Rigidbody2D) = (carrier, carrier.Get<Body>());
        (m_CurTime, m_LiveTime, m_MoveSpeed) = (0, liveTime, moveSpeed);
        carrier.Get<BaseCarrie>()!.Init(damageCoefficient);
        (carrier.Get<BlinkTools>() ?? carrier.Add<BlinkTools>()).SetStartTime(liveTime - BlinkSeconds);
    }

    public void DestroyCarrier(bool stopAudio)
    {
        if (m_CarrierRootNode is not { } carrier)
            return;
        // At the end of a fight the hero may have been destroyed first.
        if (player.IsAlive())
            Dismount(carrier);
        m_Carrier!.Destroy();
        carrier.Destroy();
        (m_CarrierRootNode, m_Carrier, m_Rigidbody2D) = (null, null, null);
        if (stopAudio)
            AudioManager.Instance.StopPlayLoopAudio();
    }

    void Dismount(Node carrier)
    {
        player.Node.SetParent(carrier.Parent, keepWorldTransform: false);
        (player.Node.Position, player.RoleNode.Rotation) = (carrier.Position, carrier.Rotation);
        player.SetCircleCollider2DEnable(true, null);
        m_RoleNode.Active = true;
    }

    public void Move(float sx, float sy)
    {
        if (m_Rigidbody2D == null)
            return;
        var way = new Vector2(sx, sy);
        m_Rigidbody2D.Velocity = way.Length() > .00001f ? Vector2.Normalize(way) * m_MoveSpeed * BaseScene.TimeScale : default;
    }

    public void Update(float dt)
    {
        if (!HasCarrier() || (m_CurTime += dt) < m_LiveTime)
            return;
        DestroyCarrier(true);
        player.m_PlayerData.ResetProtectTime(ExtraProtection);
    }
}
