namespace Vornic;

/// <summary>The hit box of a trap in the ground. It is a bullet only for how it hurts: it is built into the map and never fired. Fliers pass over it.</summary>
public abstract class Pitfall : BaseBullet
{
    /// <summary>So long it is out of the way between two hits on those who stay.</summary>
    const float PulseGap = .1f;
    static readonly Vector3 Away = new(1000);

    float m_NewCurTime;

    protected abstract WeaponBulletId Id { get; }

    /// <summary>Its column of the stage's damages.</summary>
    protected abstract double[] Damage { get; }

    /// <summary>The node with all that is seen of it.</summary>
    protected virtual Node Trap => Node.Parent!;

    public Collider GetCollider2D() => m_Collider2D ??= Get<Collider>()!;

    protected override void OnCreate()
    {
        m_BulletId = Id;
        Gadget.Appear(Trap);
    }

    protected override void OnStart() => m_Damage = Damage[0] * DamageCoefficient;

    protected override void OnUpdate()
    {
        if ((m_CurTime += BaseScene.GetDtTime()) >= m_LiveTime)
            Node.Destroy();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { Flies: false } monster)
            Hurt(monster);
    }

    protected virtual void Hurt(Monster monster) => monster.OnHit_Pos(GetDamage(monster), Node, false);

    protected void SetInPlace(bool inPlace)
    {
        var place = inPlace ? default : Away;
        if (Node.LocalPosition != place)
            Node.LocalPosition = place;
    }

    /// <summary>One frame of hitting those who stay again and again.</summary>
    protected void Pulse(float period)
    {
        m_NewCurTime += BaseScene.GetDtTime();
        if (m_NewCurTime > period + PulseGap)
            m_NewCurTime = 0;
        SetInPlace(m_NewCurTime <= period);
    }
}
