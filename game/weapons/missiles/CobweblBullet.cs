namespace Vornic;

/// <summary>A web that holds the hero in place. It flies on if he can't be hurt.</summary>
public sealed class CobweblBullet : FlyingMissile
{
    /// <summary>How many seconds longer the web is visible than it holds the hero.</summary>
    const float Lingers = .2f;

    /// <summary>How many seconds the web holds the hero.</summary>
    public float m_LockTime;

    protected override void OnWall()
    {
        PlayAudio();
        Node.Destroy();
    }

    protected override void OnHero(Player hero, Node body)
    {
        if (!hero.OnHitted(1))
            return;
        PlayAudio();
        hero.LockMove(m_LockTime);
        Entangle(hero.Node);
        Node.Destroy();
    }

    // If the hero is already held by a web, restarts its time.
    void Entangle(Node hero)
    {
        if ((hero.Find(GameConstVal.LockEffect) ?? HittedEnemyEffect?.Copy(hero)) is not { } web)
            return;
        web.Name = GameConstVal.LockEffect;
        web.Find(GameConstVal.ParticleName)?.Get<Particles>()?.Play();
        var life = web.Get<DelayDestroy>()!;
        life.SetLiveTime(m_LockTime + Lingers);
        life.ResetTime();
    }
}
