namespace Vornic;

/// <summary>A blast: hurts all within its circle alike. Whatever it belongs to goes with it.</summary>
public class RocketExplode : BaseBullet
{
    public const float HurtSeconds = .5f;
    const float EffectSeconds = 1;

    /// <summary>Key of a pooled effect, and what is shown without one.</summary>
    public string ExplodeHitEffect = "";
    public Node? ExplodeHitGo;

    /// <summary>Sets off a blast of this template, charged to that weapon. One that comes by the hundred is <see cref="Fleeting"/>.</summary>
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

    /// <summary>Takes over from what carried it: its damage, its owner and its place.</summary>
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
