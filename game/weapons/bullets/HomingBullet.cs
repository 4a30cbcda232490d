namespace Vornic;

/// <summary>A bullet whose effect flies to its target by itself. The bullet follows it on the ground.</summary>
public abstract class HomingBullet : BaseBullet
{
    /// <summary>The bullet's model, added to <see cref="BaseBullet.BulletEffect"/>, which only handles the flight.</summary>
    public Node Hull = null!;
    protected Node shownHull = null!;

    /// <summary>Creates the bullet's effect and lets it fly.</summary>
    /// <param name="beside">The distance from the barrel at which the bullet starts.</param>
    /// <param name="angle">The direction around the barrel in which the bullet starts, in degrees.</param>
    protected void SendOff(Node above, Node firePoint, float beside, float angle)
    {
        m_BulletEffect = BulletEffect!.Copy(above);
        m_BulletEffect.Get<PatriotRocketFly>()!.Init(firePoint, angle, beside, m_LiveTime, m_Speed, ReachPlace);
        shownHull = Reused.Show(Hull, m_BulletEffect);
        Follow();
    }

    void Follow() => Node.Position = m_BulletEffect!.Position with { Z = 0 };

    protected override void OnLateUpdate()
    {
        if (m_IsInDelayDestroy)
            return;
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime < m_LiveTime)
            Follow();
        else
            ReachPlace();
    }

    /// <summary>Called when the bullet has reached the place where its target died, or when the time is over.</summary>
    protected abstract void ReachPlace();
}
