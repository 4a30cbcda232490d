namespace Vornic;

/// <summary>A puddle of poison. Its tag makes <see cref="MainRoleDamageRange"/> hurt the hero.</summary>
public sealed class VenomBullet : LyingMissile
{
    /// <summary>The effect on a hero who steps into the puddle. It has to destroy itself.</summary>
    public Node? m_DamageEffect;

    protected override void OnCreate()
    {
        AddToBulletRoot(true);
        AddEffect(EffectConfig.Death2001);
    }

    protected override void OnHero(Player hero, Node body) => m_DamageEffect?.Copy(body);
}
