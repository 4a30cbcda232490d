namespace Vornic;

/// <summary>A thrown grenade. It slides over the ground while its effect bounces, and explodes where it stops.</summary>
public abstract class Grenade : BaseBullet
{
    const float BurstSeconds = .3f,
        Kick = .25f;

    // Set by the template
    public float ExplodeRadio = 3;

    /// <summary>The grenade's speed along the ground, and its decrease per second.</summary>
    public float HorizontalSpeed = 15,
        HorizontalG = 10;
    public float VerticalSpeed = 15,
        VerticalDamp = .5f,
        SpeedThreshold = .9f;
    public Node? ExplodEffect;

    /// <summary>
    /// The template of additional explosions, which has a <see cref="HgrenadeExplode"/>. The count includes the grenade's own explosion.
    /// </summary>
    public Node? ExtraBullet;
    public int ExtraBulletCount;

    /// <summary>True while the grenade explodes and does damage.</summary>
    protected bool m_CanAtk;

    /// <summary>A factor on the speed: negative after the grenade has bounced off a wall, 0 once it lies still.</summary>
    protected float m_SpeedTmp = 1;
    long turnedBackFrame;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        AddToBulletRoot(false);
        InitBulletPose(damage, firePoint!, dtAngleZ, offset);
        InitBulletEffect(firePoint!);
        m_BulletEffect!.Get<BounceTools>()!.SetBounceInfo(VerticalSpeed, VerticalDamp, SpeedThreshold, firePoint!.Position.Z, EndCall);
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if (dt == 0 || m_CanAtk)
            return;
        m_CurTime += dt;
        Node.Move(new(m_SpeedTmp * MathF.Max(0, HorizontalSpeed - m_CurTime * HorizontalG) * dt, 0, 0));
    }

    /// <summary>Called when the grenade lies still.</summary>
    protected virtual void EndCall()
    {
        m_CanAtk = true;
        PlayBurst();
        var circle = (CircleCollider)m_Collider2D!;
        // A collider that is switched on again also reports monsters that already stand inside it.
        circle.Enabled = false;
        circle.Radius = ExplodeRadio;
        circle.Enabled = true;
        AddExplodEffect();
        m_BulletEffect!.Active = false;
        CameraShake.Kick(Kick, Node.Position);
        AddExternExplod();
        Node.Destroy(BurstSeconds);
    }

    void AddExplodEffect()
    {
        if (ExplodEffect?.Copy() is { } effect)
            effect.Position = Node.Position;
    }

    void AddExternExplod()
    {
        for (int i = 1; ExtraBullet != null && i < ExtraBulletCount; i++)
        {
            var blast = ExtraBullet.Copy(BulletRootTransform).GetBelow<HgrenadeExplode>()!;
            blast.SetBulletId(m_BulletId);
            blast.AddExplodeEffect(m_Damage, Node.Position);
        }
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

    // Only turns back once per frame, because it may touch both walls of a corner at the same time.
    void TurnBack()
    {
        if (turnedBackFrame == Time.FrameCount)
            return;
        turnedBackFrame = Time.FrameCount;
        m_SpeedTmp = -m_SpeedTmp;
    }

    protected abstract void PlayBurst();
    protected abstract void Hurt(Monster monster);
}
