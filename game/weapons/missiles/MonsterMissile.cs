namespace Vornic;

/// <summary>
/// The base of everything that monsters throw, spit or leave on the ground. It costs the hero one heart and isn't pooled. A subclass either hurts him
/// itself, or has the tag by which <see cref="MainRoleDamageRange"/> does, but not both.
/// </summary>
public abstract class MonsterMissile : BaseBullet
{
    const float EndSeconds = .4f;

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_IsInDelayDestroy)
            return;
        if (other.Tag == GameConstVal.MapTag)
            OnWall();
        else if (other.Tag == GameConstVal.DamageRangeTag)
            OnHero(other.Node.GetAbove<Player>()!, other.Node);
    }

    protected virtual void OnWall() { }

    /// <summary>Called when the missile touches the hero. By default it hurts him and throws him back.</summary>
    protected virtual void OnHero(Player hero, Node body)
    {
        if (hero.OnHitted(1))
            hero.StartBackActOnPos(Node);
    }

    /// <summary>Lets the missile end in a moment, as if its time were over: a ball bursts, and a puddle dries up. Further calls don't delay that.</summary>
    public virtual void EndSoon() => m_LiveTime = MathF.Min(m_LiveTime, m_CurTime + EndSeconds);

    /// <summary>Switches the missile's collider off.</summary>
    protected void Disarm()
    {
        m_IsInDelayDestroy = true;
        Get<Collider>()!.Enabled = false;
    }
}
