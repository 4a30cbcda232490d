namespace Vornic;

/// <summary>What is seen seeks its target by itself; the bullet follows below it on the ground.</summary>
public abstract class HomingBullet : BaseBullet
{
    /// <summary>Shown on <see cref="BaseBullet.BulletEffect"/>, which only flies.</summary>
    public Node Hull = null!;
    protected Node shownHull = null!;

    /// <summary>Copies its picture in and sends it off.</summary>
    /// <param name="beside">How far from the barrel's line it leaves.</param>
    /// <param name="angle">Degrees around the barrel.</param>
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

    /// <summary>It is where its target fell, or its time is over.</summary>
    protected abstract void ReachPlace();
}
