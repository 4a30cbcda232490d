namespace Vornic;

/// <summary>A beam. It reaches its target at once, and stays visible longer than it does damage.</summary>
public abstract class BeamBullet : BaseBullet
{
    const float Shortest = .1f;

    /// <summary>The length of the template's effect at scale 1.</summary>
    public float m_BaseLength = 5.75f;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        Node.LocalScale = Vector3.One;
        float length = Aim(firePoint!);
        Node.LocalScale = new(length > 0 ? MathF.Max(length / m_BaseLength, Shortest) : 0, 1, 1);
        InitBulletEffect(firePoint!);
    }

    /// <summary>Aims the beam from the muzzle. Returns its length.</summary>
    protected abstract float Aim(Node firePoint);

    /// <summary>Returns the first thing in the beam's way, and its distance.</summary>
    protected RayHit? Ray(int mask, out float distance)
    {
        var hit = Physics.RayCast(Node.Position.AsVector2(), Node.Right.AsVector2(), m_Length, mask);
        distance = MathF.Max(hit?.Distance ?? m_Length, Shortest);
        return hit;
    }

    protected void OnHittedWall(Vector2 place, float height)
    {
        if (GetHittedWallEnemyEffect(EffectConfig.HittedEffectLimitCount, true) is { } effect)
            effect.Position = new(place, height);
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (IsJustFired && m_Collider2D != null)
            return;
        if (m_CurTime >= m_EffectTime && !m_IsInDelayDestroy)
        {
            m_IsInDelayDestroy = true;
            if (m_Collider2D != null)
                m_Collider2D.Enabled = false;
        }
        if (m_CurTime >= MathF.Max(m_EffectTime, m_ShowTime))
            Recycle();
    }
}
