namespace Vornic;

/// <summary>A puddle of poison. Its tag makes <see cref="MainRoleDamageRange"/> hurt the hero.</summary>
public sealed class VenomBullet : LyingMissile
{
    const float DrySeconds = .4f;

    /// <summary>The effect on a hero who steps into the puddle. It has to destroy itself.</summary>
    public Node? m_DamageEffect;

    protected override void OnCreate()
    {
        AddToBulletRoot(true);
        AddEffect(EffectConfig.Death2001);
    }

    /// <summary>Lets the puddle dry up before its time.</summary>
    public void DryUp() => m_LiveTime = MathF.Min(m_LiveTime, m_CurTime + DrySeconds);

    protected override void OnHero(Player hero, Node body) => m_DamageEffect?.Copy(body);
}
