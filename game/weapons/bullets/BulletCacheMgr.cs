namespace Vornic;

/// <summary>The pool of bullets. The one that has waited longest is used first.</summary>
public class BulletCacheMgr
{
    static readonly Vector3 Parking = new(1000, 0, 0);
    readonly Dictionary<string, Queue<BaseBullet>> m_BulletNodeCache = [];

    /// <summary>Takes a bullet from the pool, still hidden. The caller sets its parameters and calls its Init.</summary>
    public BaseBullet GetBullet(string name)
    {
        if (m_BulletNodeCache.TryGetValue(name, out var parked))
            while (parked.TryDequeue(out var bullet))
                if (bullet.IsAlive())
                    return bullet;
        return CreateBullet(name);
    }

    public BaseBullet CreateBullet(string name)
    {
        var bullet =
            ResManager.Instance.LoadGameObject(BulletConfig.BulletPath[name]).GetBelow<BaseBullet>(includeInactive: true)
            ?? throw new InvalidOperationException($"The template of '{name}' has no bullet.");
        bullet.SetName(name);
        return bullet;
    }

    public void Recycle(string name, BaseBullet bullet)
    {
        if (!m_BulletNodeCache.TryGetValue(name, out var parked))
            m_BulletNodeCache[name] = parked = [];
        bullet.Node.SetParent(General.bulletLayer);
        bullet.Node.Position = Parking;
        parked.Enqueue(bullet);
    }

    public void Clear() => m_BulletNodeCache.Clear();
}
