namespace Vornic;

/// <summary>Marks a spot near the hero and fires; the shot comes down there a while later.</summary>
public sealed class AISniperrifleAct : GunAct
{
    /// <summary>Seconds from the beginning to the mark.</summary>
    const float m_FireDelay = 1.5f;

    bool marked;

    protected override bool Aims => false;

    protected override void Begin()
    {
        base.Begin();
        marked = false;
        m_Monster.Face(HeroPlace);
    }

    protected override void Act(float dt)
    {
        if (!marked && m_CurTime >= m_FireDelay)
        {
            marked = true;
            var strike = Hold(m_BulletPrefab.Copy());
            strike.Get<SniperrifleBullet>()!.Init(this, HeroPlace);
            strike.Right = Node.Up;
        }
        base.Act(dt);
    }

    protected override void Shoot() => m_FireEffectPrefab.Copy(FirePoint).Add<DelayDestroyUpByAct>().SetLiveTime(FlashSeconds, this);
}
