namespace Vornic;

public partial class Monster
{
    /// <summary>The chance that a dying monster screams.</summary>
    const float CryChance = .35f;

    /// <summary>The dark colour of those who lie on the ground.</summary>
    const uint Dead = 0x4e4e5c;

    /// <summary>
    /// Whether the monster is a boss who has fallen. He is removed while the camera looks at him, although that pauses the fight. Others are removed once it
    /// goes on, and so is he if the player opened a window in the same moment: the camera flies to him afterwards.
    /// </summary>
    public bool IsFallenBoss => m_InDeath && IsBoss;

    public virtual void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        if (!ingnoreEffect)
            AddDeadEffect(hitByCarrier);
        Fall(damage);
    }

    /// <summary>Kills the monster, which drops what it carries. Kinds that split, explode or leave poison when they are shot don't do so here.</summary>
    public void Fall(double damage)
    {
        PlayDeath(damage);
        AudioManager.Instance.PlayOneShot(GameRandom.Cosmetic.Chance(CryChance) ? AudioConfig.MonsterDeath : AudioConfig.MonsterFalls, .6f);
        Drop();
        if (General.mg.CurScene is FightScene fight)
            fight.LastKillFrame = Time.FrameCount;
        DeadthSimple(false);
        // From above, somebody on his back looks as if he stood there, and the player would wonder why the hero doesn't shoot him.
        if (!IsBoss)
            Paint(Dead, 0);
    }

    /// <summary>Drops what the monster carries.</summary>
    public void Drop()
    {
        var (scene, place) = (General.mg.CurScene, Node.Position);
        if (scene.GetPropMgr() is { } props && scene.GetPassData() is { } stage)
        {
            if (m_MonsterItem.dropCoinCount > 0)
                props.AddGold(place, m_MonsterItem.dropCoinCount);
            props.AddProp(place, m_MonsterItem.dropId, stage);
        }
        if (m_MonsterItem.SourceDrop > 0)
            (scene as FightScene)?.GetPassResDropMgr().AddPropByMonster(m_MonsterItem.SourceDrop, place);
    }

    /// <summary>
    /// Plays a death animation: the body is thrown through the air if the damage far exceeds its health, otherwise it falls on its back or face.
    /// </summary>
    void PlayDeath(double damage)
    {
        bool bursts = damage > m_MaxHp * 1.5;
        string clip =
            bursts ? "death_fly"
            : GameRandom.Cosmetic.Chance(.4f) ? "death_front"
            : GameConstVal.Death;
        if (bursts)
            AudioManager.Instance.PlayOneShot(AudioConfig.Headshot);
        PlayAnim(SkinePlayerAnim.HasClip(clip) ? clip : GameConstVal.Death, -1, 0);
    }

    /// <summary>Kills the monster and removes it from its wave, without drops.</summary>
    public void DeadthSimple(bool ingoreBroad)
    {
        InDeath = true;
        if (!m_DeadthBackAct)
            SetCollisionEnable(false);
        m_Wave?.RemoveMonster(this, ingoreBroad);
        m_AiPauseAct?.Deadth();
        foreach (var act in m_AiBase)
            act.Death();
        SetActEnable(false);
    }

    public virtual void OnHittedDeathByEndBorder()
    {
        DeadthSimple(true);
        RecycleSelf();
    }

    protected bool HasOwnDeath => EffectConfig.EffectPath.ContainsKey(Deadth);

    public EffectNode AddDeadEffect(bool hitByCarrier) =>
        ShowEffect(
            HasOwnDeath ? Deadth
            : hitByCarrier ? EffectConfig.DeadEffect1
            : EffectConfig.DeadEffect
        );

    public void AddCrushEffect() => ShowEffect(EffectConfig.Icegrenade_Bingsui);

    EffectNode ShowEffect(string name)
    {
        var effect = General.mg.gGameCtrl.EffectCache.GetEffect(name);
        effect.Node.Position = Node.Position;
        return effect;
    }

    /// <summary>Creates instances of the monster's own death effect before the fight.</summary>
    protected void CacheDeadthEffect(int count)
    {
        if (HasOwnDeath)
            General.mg.gGameCtrl.EffectCache.CacheEffect(Deadth, count, EffectConfig.SpecialDeadtLimitCount);
    }
}
