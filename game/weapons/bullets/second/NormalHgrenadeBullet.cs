/*
 * Explodes through the base class, which hurts monsters touching the widened collider by way of
 * Hurt. If DizzTime is above 0, it then also stuns the monsters that the wave manager lists,
 * whether or not the explosion reached them.
 */
namespace Vornic;

/// <summary>The hand grenade. An upgraded one stuns all monsters of the stage.</summary>
public sealed class NormalHgrenadeBullet : Grenade
{
    public Sound? ExplodeClip;
    public float DizzTime;

    protected override void EndCall()
    {
        base.EndCall();
        AddDizzBuff();
    }

    void AddDizzBuff()
    {
        if (DizzTime <= 0)
            return;
        var flash = ResManager.Instance.LoadGameObject(EffectConfig.DizzUIEffect, UIManager.Instance.m_UiCanvasTsf);
        flash.Index = 0;
        // Without a wave manager the loop runs over an empty list.
        foreach (var monster in General.mg.CurScene.GetWaveMgr()?.GetMonsters([]) ?? [])
            monster.AddBuff(AiBuffType.Dizzy, DizzTime, -1, 0);
    }

    protected override void PlayBurst() => AudioManager.Instance.PlayOneShot(ExplodeClip);

    protected override void Hurt(Monster monster)
    {
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        AddHittedEffect(monster, true, false);
    }
}
