namespace Vornic;

/// <summary>A gush of poison that hurts by its tag, and may leave a puddle where its flight ends.</summary>
public sealed class SprayVenomBullet : FlyingMissile
{
    const float SplashSeconds = 1;

    /// <summary>The puddle.</summary>
    public Node? DimianBullet;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        // The jet that lays a puddle stays at the mouth, and takes itself away.
        if (DimianBullet != null)
            m_BulletEffect?.SetParent(BulletRootTransform);
    }

    protected override void OnWall() => Splash();

    protected override void OnHero(Player hero, Node body) => Splash();

    void Splash()
    {
        PlayAudio();
        m_Collider2D!.Enabled = false;
        if (HittedEnemyEffect?.Copy() is { } splash)
        {
            splash.Position = Node.Position;
            splash.Destroy(SplashSeconds);
        }
        if (DimianBullet == null)
            Node.Destroy();
    }

    protected override void OnSpent()
    {
        if (DimianBullet?.Copy() is { } puddle)
            puddle.Position = Node.Position with { Z = 0 };
        base.OnSpent();
    }
}
