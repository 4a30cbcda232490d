/*
 * Hurts monsters by the damage the drum passes on, but the hero by a fixed 1, and plays its sound
 * and effect once at the start.
 */
namespace Vornic;

/// <summary>The explosion of an oil drum. It throws monsters and the hero back.</summary>
public sealed class OilDrumBullet : HitArea
{
    const float EffectScale = 3.5f,
        AboveGround = .05f;

    /// <summary>
    /// OilDrum accepts this id as a cause of fire, so one explosion can light other drums.
    /// </summary>
    protected override void OnCreate() => m_BulletId = WeaponBulletId.Office__oilDrum;

    protected override void OnStart()
    {
        PlayAudio();
        var effect = General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.RPG_HitNew).Node;
        (effect.Position, effect.LocalScale) = (Node.Position with { Z = -AboveGround }, new(EffectScale));
    }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        // The hero is thrown back only if OnHitted returns true.
        if (other.Tag == GameConstVal.DamageRangeTag && other.Node.GetAbove<Player>() is { } hero && hero.OnHitted(1))
            hero.StartBackActOnPos(Node);
    }

    protected override void Hurt(Monster monster) => monster.OnHit_VecAbs(GetDamage(monster), Node, true);
}
