namespace Vornic;

/// <summary>The ice grenade. It pushes nobody, but freezes monsters for <see cref="BaseBullet.BackTime"/> seconds.</summary>
public sealed class IceHgrenadeBullet : Grenade, ISpawner
{
    const float FuseSeconds = .04f;

    /// <summary>The kind of ice for ordinary monsters. Elites and bosses always get the normal kind.</summary>
    public AiBuffType HitMonsterBuff = AiBuffType.FrozenA;

    IEnumerable<string> ISpawner.Spawned => [EffectConfig.EffectPath[EffectConfig.Icegrenade_Bingdong]];

    protected override void EndCall()
    {
        m_SpeedTmp = 0;
        Node.After(FuseSeconds, Clock.Game, DelayExplode);
    }

    void DelayExplode() => base.EndCall();

    protected override void PlayBurst() => AudioManager.Instance.PlayOneShot(AudioConfig.IceIhgrenade);

    protected override void Hurt(Monster monster)
    {
        monster.OnHit_Simple(GetDamage(monster), Node, false);
        monster.AddBuff(monster.m_IsNormalMonster ? HitMonsterBuff : AiBuffType.FrozenA, BackTime, -1, 0);
    }
}
