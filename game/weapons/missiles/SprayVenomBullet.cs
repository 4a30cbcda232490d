namespace Vornic;

/// <summary>A jet of poison that can leave a puddle at its end. Its tag makes <see cref="MainRoleDamageRange"/> hurt the hero.</summary>
public sealed class SprayVenomBullet : FlyingMissile
{
    const float SplashSeconds = 1;

    /// <summary>The template of the puddle.</summary>
    public Node? DimianBullet;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        // If the jet leaves a puddle, its effect stays at the monster's mouth and destroys itself.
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
