namespace Vornic;

/// <summary>
/// What a monster throws, spits or leaves behind. It costs the hero one heart, and is never pooled.
/// A kind either strikes him itself or bears the tag by which his body knows it, never both.
/// </summary>
public abstract class MonsterMissile : BaseBullet
{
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

    /// <summary>It has touched the hero's body. Unless a kind knows better, it strikes him and throws him back.</summary>
    protected virtual void OnHero(Player hero, Node body)
    {
        if (hero.OnHitted(1))
            hero.StartBackActOnPos(Node);
    }

    /// <summary>From now on it touches nothing.</summary>
    protected void Disarm()
    {
        m_IsInDelayDestroy = true;
        Get<Collider>()!.Enabled = false;
    }
}
