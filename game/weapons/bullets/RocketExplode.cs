namespace Vornic;

/// <summary>A blast: hurts all within its circle alike. Whatever it belongs to goes with it.</summary>
public class RocketExplode : BaseBullet
{
    const float BurstSeconds = .5f, EffectSeconds = 1;

    /// <summary>Key of a pooled effect, and what is shown without one.</summary>
    public string ExplodeHitEffect = "";
    public Node? ExplodeHitGo;

    public void SetDamage(double damage) => m_Damage = damage;

    public virtual void AddExplodeEffect(double damage)
    {
        SetDamage(damage);
        AddExplodeEffectImp();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster) Hurt(monster);
        else if (other.Tag != GameConstVal.MapTag) return;
        AddExplodeEffectImp();
    }

    protected virtual void Hurt(Monster monster)
    {
        monster.OnHit_Pos(GetDamage(monster), Node, true);
        if (!monster.CheckCanAddHittedEffect() || GetHittedEnemyEffect() is not { } effect) return;
        effect.SetParent(monster.m_BodyNode);
        effect.Position = monster.m_BodyNode.Position;
    }

    protected virtual void AddExplodeEffectImp()
    {
        if (m_IsInDelayDestroy) return;
        m_IsInDelayDestroy = true;
        PlayAudio();
        if (GetExplodHitEffect() is { } effect) effect.Position = Node.Position;
        Node.Parent!.Destroy(BurstSeconds);
    }

    protected Node? GetExplodHitEffect()
    {
        if (EffectConfig.EffectPath.ContainsKey(ExplodeHitEffect)) return General.mg.gGameCtrl.EffectCache.GetEffect(ExplodeHitEffect).Node;
        var effect = ExplodeHitGo?.Copy();
        if (effect != null && effect.Get<DelayDestroy>() == null) effect.Destroy(EffectSeconds);
        return effect;
    }
}
