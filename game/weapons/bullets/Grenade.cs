namespace Vornic;

/// <summary>Thrown: slides over the ground while its picture bounces, and bursts where it comes to rest.</summary>
public abstract class Grenade : BaseBullet
{
    const float BurstSeconds = .3f,
        Kick = .25f;

    // Set by the template
    public float ExplodeRadio = 3;

    /// <summary>Along the ground, and what it loses in a second.</summary>
    public float HorizontalSpeed = 15,
        HorizontalG = 10;
    public float VerticalSpeed = 15,
        VerticalDamp = .5f,
        SpeedThreshold = .9f;
    public Node? ExplodEffect;

    /// <summary>It bursts now, and hurts what is near.</summary>
    protected bool m_CanAtk;

    /// <summary>The part of its full throw, below 0 once it has been turned back.</summary>
    float way = 1;
    long turnedIn;

    /// <param name="atkRange">How far it is thrown at most; 0 for as far as it goes.</param>
    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        float reach = HorizontalSpeed * HorizontalSpeed / (2 * HorizontalG);
        way = atkRange > 0 ? MathF.Min(1, atkRange / reach) : 1;
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
        m_BulletEffect!.Get<BounceTools>()!.SetBounceInfo(VerticalSpeed, VerticalDamp, SpeedThreshold, firePoint!.Position.Z, Land);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt == 0 || m_CanAtk)
            return;
        m_CurTime += dt;
        Node.Move(new(way * MathF.Max(0, HorizontalSpeed - m_CurTime * HorizontalG) * dt, 0, 0));
    }

    protected virtual void Land() => Burst();

    protected void Burst()
    {
        m_CanAtk = true;
        PlayBurst();
        var circle = (CircleCollider)m_Collider2D!;
        // Switched on anew it also meets what it already touches.
        circle.Enabled = false;
        circle.Radius = ExplodeRadio;
        circle.Enabled = true;
        if (ExplodEffect?.Copy() is { } effect)
            effect.Position = Node.Position;
        m_BulletEffect!.Active = false;
        CameraShake.Kick(Kick, Node.Position);
        Node.Destroy(BurstSeconds);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_CanAtk)
        {
            if (MonsterOf(other) is { } monster)
                Hurt(monster);
        }
        else if (other.Tag is GameConstVal.MapTag or GameConstVal.ShieldTag)
            TurnBack();
    }

    // Two walls of a corner, met together, are one.
    void TurnBack()
    {
        if (turnedIn == Time.Frame)
            return;
        turnedIn = Time.Frame;
        way = -way;
    }

    protected abstract void PlayBurst();
    protected abstract void Hurt(Monster monster);
}
