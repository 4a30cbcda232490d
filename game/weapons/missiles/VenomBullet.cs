namespace Vornic;

/// <summary>A puddle of poison. It hurts by its tag.</summary>
public sealed class VenomBullet : LyingMissile
{
    /// <summary>Shown on the hero who steps in. Has to remove itself.</summary>
    public Node? m_DamageEffect;

    protected override void OnCreate()
    {
        AddToBulletRoot(true);
        Wear(EffectConfig.Death2001);
    }

    protected override void OnHero(Player hero, Node body) => m_DamageEffect?.Copy(body);
}
