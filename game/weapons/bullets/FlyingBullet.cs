namespace Vornic;

/// <summary>
/// A bullet that flies straight until its time is over. So that a fast bullet doesn't miss anything, its collider is stretched back over the distance
/// of the last frame. What it has touched is handled in the order in which the bullet reached it.
/// </summary>
public abstract class FlyingBullet : BaseBullet
{
    readonly List<Collider> touched = [];
    readonly Comparison<Collider> nearestFirst;
    BoxCollider? body;
    Vector2 ownSize,
        ownOffset;

    float stretch;

    protected FlyingBullet() => nearestFirst = (a, b) => DistanceAlong(a).CompareTo(DistanceAlong(b));

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        touched.Clear();
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
        Stretch(0);
    }

    protected override void OnCreate()
    {
        body = Get<BoxCollider>();
        if (body != null)
            (ownSize, ownOffset) = (body.Size, body.Offset);
    }

    void Stretch(float way)
    {
        stretch = way;
        if (body == null)
            return;
        body.Size = ownSize with { X = ownSize.X + way };
        body.Offset = ownOffset with { X = ownOffset.X - way / 2 };
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_IsInDelayDestroy)
            touched.Add(other);
    }

    protected override void OnUpdate()
    {
        HandleContact();
        if (m_IsInDelayDestroy)
            return;
        float dt = BaseScene.GetDtTime();
        m_CurTime += dt;
        if (m_CurTime >= m_LiveTime)
        {
            End();
            return;
        }
        float way = m_Speed * dt;
        Node.Move(new(way, 0, 0));
        Stretch(way);
    }

    void HandleContact()
    {
        if (touched.Count > 1)
            touched.Sort(nearestFirst);
        // Skip colliders that an earlier hit in this frame has switched off.
        for (int i = 0; i < touched.Count && !m_IsInDelayDestroy; i++)
            if (touched[i].IsEnabledInScene)
                HandleContact(touched[i]);
        touched.Clear();
    }

    // The distance along the bullet's way at which it reached something, relative to its position. Walls are long, so a ray finds the point that was
    // hit.
    float DistanceAlong(Collider other)
    {
        Vector2 at = new(Node.Position.X, Node.Position.Y),
            along = new(Node.Right.X, Node.Right.Y);
        if (other.Tag != GameConstVal.MapTag)
            return Vector2.Dot(new Vector2(other.Node.Position.X, other.Node.Position.Y) - at, along);
        return (Physics.RayCast(at - along * stretch, along, stretch * 2, 1 << other.Layer)?.Distance ?? stretch) - stretch;
    }

    // ---- overridden by subclasses ----

    protected virtual void HandleContact(Collider other)
    {
        if (other.Tag == GameConstVal.MapTag)
            OnWall();
        else if (other.Tag == GameConstVal.ShieldTag)
            OnShield(other.Node.GetAbove<AIShieldEvent>());
        else if (MonsterOf(other) is { } monster)
            OnMonster(monster);
    }

    protected virtual void OnWall()
    {
        PlayAudio();
        AddHittedWallEffect();
        End();
    }

    protected virtual void OnShield(AIShieldEvent? shield)
    {
        shield?.AddHittedEffect(Node.Position);
        End();
    }

    protected abstract void OnMonster(Monster monster);

    protected virtual void End()
    {
        m_IsInDelayDestroy = true;
        Recycle();
    }
}
