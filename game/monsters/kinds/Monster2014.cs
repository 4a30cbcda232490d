namespace Vornic;

/// <summary>A monster that explodes when it dies. The explosion hurts the hero and monsters alike.</summary>
public sealed class Monster2014 : Monster
{
    public const string RoleNode = "Enemy2014";
    const float DeadSeconds = 1,
        LongestFuse = .3f;

    public Node m_ExplodeBullet = null!;

    /// <summary>The effect that plays from the monster's appearance until it returns to the pool.</summary>
    public Particles CtlParticle = null!;
    Node m_RoleNode = null!;

    protected override void OnCreate() => m_RoleNode = Node.Find(RoleNode)!;

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        m_RoleNode.Active = true;
        base.Init(player, wave, item);
        CtlParticle.Play();
    }

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (m_InDeath)
            return;
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
        SetCurDeadTime(DeadSeconds);
        m_RoleNode.Active = false;
        Node.After(GameRandom.Range(0, LongestFuse), Clock.Game, Explode);
    }

    void Explode() => m_ExplodeBullet.Copy(General.bulletLayer).Position = Node.Position with { Z = 0 };

    public override void RecycleSelf()
    {
        base.RecycleSelf();
        CtlParticle.Stop();
    }
}
