namespace Vornic;

/// <summary>A monster that walks straight down the road and ignores the hero. Once it is on screen nothing stops it.</summary>
public sealed class Monster0001 : Monster
{
    const float DeadSpeed = .8f;
    const int CachedDeaths = 5;

    /// <summary>The part of the model that is hidden when the monster dies.</summary>
    public Node m_DeadHideNode = null!;

    /// <summary>A bullet that stays with the dead body, and how many seconds it prolongs the body's time.</summary>
    public Node? m_DeadBullet;
    public float m_AppendDeadTime;

    /// <summary>The effect that plays from the monster's appearance until it returns to the pool.</summary>
    public Particles CtlParticle = null!;
    bool m_UseRightBodyVec;

    public override void InitForCache(Node player, Wave? wave, MonsterItem item)
    {
        base.InitForCache(player, wave, item);
        CacheDeadthEffect(CachedDeaths);
    }

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        base.Init(player, wave, item);
        m_DeadHideNode.Active = m_UseRightBodyVec = true;
        m_Collider.IsTrigger = false;
        Node.Layer = GameConstVal.MonsterLayer;
        Node.LocalAngles = new(0, 0, 180);
        CtlParticle.Play();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Enabled)
            return; // the monster has just returned to the pool
        float dt = BaseScene.GetDtTime();
        var velocity = new Vector2(0, -m_MonsterSpeed * (m_InDeath ? DeadSpeed : 1));
        SetSpeed(m_UseRightBodyVec && dt > 0 ? velocity : default);
        if (!m_UseRightBodyVec)
            Node.Position += new Vector3(velocity * dt, 0);
    }

    protected override void OnVisible()
    {
        Node.Layer = GameConstVal.CrossMonsterLayer;
        SetRightBodyType(BodyKind.Kinematic);
        m_Collider.IsTrigger = true;
        m_UseRightBodyVec = false;
    }

    public override void CheckLayerChanged() { }

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (m_InDeath)
            return;
        if (!ingnoreEffect && AddDeadEffect(hitByCarrier) is var effect && HasOwnDeath)
        {
            effect.Node.SetParent(Node);
            SetCurDeadTime(MathF.Max(effect.LiveTime, m_DeadTime));
        }
        base.OnHittedDeath(damage, true, hitByCarrier);
        m_DeadHideNode.Active = false;
        if (m_DeadBullet?.Copy() is not { } bullet)
            return;
        bullet.Position = Node.Position;
        bullet.SetParent(Node);
        float seconds = m_DeadTime + m_AppendDeadTime;
        SetCurDeadTime(seconds);
        bullet.Get<BaseBullet>()!.SetLiveTime(seconds);
    }

    public override void RecycleSelf()
    {
        base.RecycleSelf();
        CtlParticle.Stop();
    }
}
