namespace Vornic;

/// <summary>The buffs on a monster, at most one of a kind.</summary>
public sealed class AiBuffMgr(Monster monster)
{
    readonly AiBaseBuff?[] m_Buffs = new AiBaseBuff?[Enum.GetValues<AiBuffType>().Length];

    public void AddBuff(AiBuffType type, float effectTime, double val, float dtTime)
    {
        if (GetBuff(type) is { } held)
        {
            held.Reload(effectTime, val, dtTime);
            return;
        }
        if (type == AiBuffType.FireBuff && General.mg.CurScene.GetMainPlayerComp()?.m_BuffMgr is { } hero)
        {
            effectTime *= 1 + hero.GetNormalFireBuffIncTime();
            val *= 1 + hero.GetNormalFireBuffIncDamage();
        }
        if (Make(type) is not { } buff)
            return;
        m_Buffs[(int)type] = buff;
        buff.Init(monster, this, type, effectTime, val, dtTime);
    }

    AiBaseBuff? Make(AiBuffType type) =>
        type switch
        {
            AiBuffType.FireBuff => new AiFireBuffA(),
            AiBuffType.FireBuffB => new AiFireBuffB(),
            AiBuffType.FireBuffC => new AiFireBuffC(),
            AiBuffType.MoveSpeed => new AiMoveSpeedBuff(),
            AiBuffType.FrozenA or AiBuffType.FrozenB => new AiFrozenBuff(EffectConfig.Icegrenade_Bingdong, monster.m_BodyNode),
            AiBuffType.FrozenC => new AiFrozenBuffC(monster.m_BodyNode),
            AiBuffType.FrozenD => new AiFrozenBuff(EffectConfig.Icegrenade_Bingdong_Ruo, monster.Node),
            AiBuffType.Dizzy => new AiFrozenBuff(EffectConfig.DizzEffect, monster.m_HpNode),
            AiBuffType.PatrotInjury => new AiPatrotInjuryBuff(),
            _ => null,
        };

    public void Update(float dt)
    {
        foreach (var buff in m_Buffs)
            if (buff != null && !monster.InDeath)
                buff.Update(dt);
    }

    // It is out of the list before it ends: ending may hurt the monster, and that may end them all.
    public void RemoveBuff(AiBuffType type)
    {
        if (GetBuff(type) is not { } buff)
            return;
        m_Buffs[(int)type] = null;
        buff.Destroy();
    }

    public void ClearBuff()
    {
        for (int i = 0; i < m_Buffs.Length; i++)
            RemoveBuff((AiBuffType)i);
    }

    // ---- questions ----

    public AiBaseBuff? GetBuff(AiBuffType type) => m_Buffs[(int)type];

    public bool CheckHasBuff(AiBuffType type) => GetBuff(type) != null;

    public bool HasFrozenBBuff() => CheckHasBuff(AiBuffType.FrozenB);

    public bool HasSkillBrokenBuff() => CheckHasForzenBuff(AiBuffType.None);

    public bool HasFireBuff() => CheckHasBuff(AiBuffType.FireBuff) || CheckHasBuff(AiBuffType.FireBuffB) || CheckHasBuff(AiBuffType.FireBuffC);

    /// <summary>Whether anything but this kind holds it still.</summary>
    public bool CheckHasForzenBuff(AiBuffType ignored) =>
        Has(AiBuffType.FrozenA, ignored)
        || Has(AiBuffType.FrozenB, ignored)
        || Has(AiBuffType.Dizzy, ignored)
        || Has(AiBuffType.FrozenC, ignored)
        || Has(AiBuffType.FrozenD, ignored);

    bool Has(AiBuffType type, AiBuffType ignored) => type != ignored && CheckHasBuff(type);

    /// <summary>What is added to its speed, as a part of it; −1 stands still. One kind may be left out.</summary>
    public float GetIncMoveSpeed(AiBuffType ignored)
    {
        if (Has(AiBuffType.FrozenA, ignored) || Has(AiBuffType.FrozenB, ignored) || Has(AiBuffType.Dizzy, ignored))
            return -1;
        return Has(AiBuffType.MoveSpeed, ignored) ? MathF.Max((float)GetBuff(AiBuffType.MoveSpeed)!.GetVal(), -1) : 0;
    }
}
