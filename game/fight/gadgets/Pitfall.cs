namespace Vornic;

/// <summary>
/// The collider of a trap in the ground. It is a bullet so that it can deal damage like one, but it is never fired. Flying monsters aren't hit.
/// </summary>
public abstract class Pitfall : BaseBullet
{
    /// <summary>How many seconds the collider is moved away between two hits on monsters that stay on the trap.</summary>
    const float PulseGap = .1f;
    static readonly Vector3 Away = new(1000);

    float m_NewCurTime;

    protected abstract WeaponBulletId Id { get; }

    /// <summary>The trap's column in GunsPass_data.csv.</summary>
    protected abstract double[] Damage { get; }

    /// <summary>The node that holds the trap's models and effects.</summary>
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

    /// <summary>
    /// Moves the collider away for a moment after each period, so that monsters that stay on the trap are hit again. Call it in every frame.
    /// </summary>
    protected void Pulse(float period)
    {
        m_NewCurTime += BaseScene.GetDtTime();
        if (m_NewCurTime > period + PulseGap)
            m_NewCurTime = 0;
        SetInPlace(m_NewCurTime <= period);
    }
}
