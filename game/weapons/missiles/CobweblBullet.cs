namespace Vornic;

/// <summary>A web that pins the hero down. If it can't hurt him it flies on.</summary>
public sealed class CobweblBullet : FlyingMissile
{
    /// <summary>The web is seen so much longer than it holds.</summary>
    const float Lingers = .2f;

    /// <summary>Seconds that he can't run.</summary>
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

    // One that is on him already begins anew.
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
