namespace Vornic;

/// <summary>An explosion. It does the same damage everywhere in its circle. Its parent node is destroyed with it.</summary>
public class RocketExplode : BaseBullet
{
    public const float HurtSeconds = .5f;
    const float EffectSeconds = 1;

    /// <summary>The key of a pooled effect, and the effect shown if there is none.</summary>
    public string ExplodeHitEffect = "";
    public Node? ExplodeHitGo;

    /// <summary>
    /// Creates an explosion from a template. Hits count for the given weapon. Templates that are used often are <see cref="Fleeting"/>, so they are
    /// pooled.
    /// </summary>
    public static RocketExplode SetOff(Node template, Vector3 place, WeaponBulletId by, double damage)
    {
        var node = Fleeting.Show(template);
        node.Position = place;
        var blast = node.GetBelow<RocketExplode>()!;
        blast.m_IsInDelayDestroy = false;
        blast.SetBulletId(by);
        blast.AddExplodeEffect(damage);
        return blast;
    }

    public void SetDamage(double damage) => m_Damage = damage;

    /// <summary>Starts the explosion at the place of a bullet, with its damage and owner.</summary>
    public void GoOff(BaseBullet carrier)
    {
        TakeOver(carrier);
        Node.Position = carrier.Node.Position with { Z = 0 };
        Node.Active = true;
        AddExplodeEffect(carrier.BulletDamage);
        carrier.Node.Active = false;
    }

    public virtual void AddExplodeEffect(double damage)
    {
        SetDamage(damage);
        AddExplodeEffectImp();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is { } monster)
            Hurt(monster);
        else if (other.Tag != GameConstVal.MapTag)
            return;
        AddExplodeEffectImp();
    }

    protected virtual void Hurt(Monster monster)
    {
        monster.OnHit_Pos(GetDamage(monster), Node, true);
        AddHittedEnemyEffect(monster);
    }

    protected virtual void AddExplodeEffectImp()
    {
        if (m_IsInDelayDestroy)
            return;
        m_IsInDelayDestroy = true;
        PlayAudio();
        if (GetExplodHitEffect() is { } effect)
            effect.Position = Node.Position;
        if (Node.Parent!.Get<Fleeting>() == null)
            Node.Parent.Destroy(HurtSeconds);
    }

    protected Node? GetExplodHitEffect()
    {
        if (EffectConfig.EffectPath.ContainsKey(ExplodeHitEffect))
            return General.mg.gGameCtrl.EffectCache.GetEffect(ExplodeHitEffect).Node;
        var effect = ExplodeHitGo?.Copy();
        if (effect != null && effect.Get<DelayDestroy>() == null)
            effect.Destroy(EffectSeconds);
        return effect;
    }
}
