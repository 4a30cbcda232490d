using Vornic.Weapon;

namespace Vornic;

/// <summary>The buffs on a monster, at most one of each type.</summary>
public sealed class AiBuffMgr(Monster monster)
{
    static readonly int kinds = Enum.GetValues<AiBuffType>().Length;
    readonly AiBaseBuff?[] m_Buffs = new AiBaseBuff?[kinds];

    public void AddBuff(AiBuffType type, float effectTime, double val, float dtTime)
    {
        if (type is AiBuffType.FireBuff or AiBuffType.FireBuffB or AiBuffType.FireBuffC)
            effectTime *= 1 + (General.mg.CurScene.GetMainPlayerComp()?.m_BuffMgr.GetNormalFireBuffIncTime() ?? 0);
        if (GetBuff(type) is { } held)
        {
            held.Reload(effectTime, val, dtTime);
            return;
        }
        if (Make(type) is not { } buff)
            return;
        m_Buffs[(int)type] = buff;
        buff.Init(monster, this, effectTime, type, val, dtTime);
    }

    static AiBaseBuff? Make(AiBuffType type) =>
        type switch
        {
            AiBuffType.FireBuff => new AiFireBuffA(),
            AiBuffType.FireBuffB => new AiFireBuffB(),
            AiBuffType.FireBuffC => new AiFireBuffC(),
            AiBuffType.MoveSpeed => new AiMoveSpeedBuff(),
            AiBuffType.FrozenA => new AiFrozenBuffA(),
            AiBuffType.FrozenB => new AiFrozenBuffB(),
            AiBuffType.FrozenC => new AiFrozenBuffC(),
            AiBuffType.FrozenD => new AiFrozenBuffD(),
            AiBuffType.Dizzy => new AiDizzBuff(),
            AiBuffType.PatrotInjury => new AiPatrotInjuryBuff(),
            _ => null,
        };

    public void Update(float dt)
    {
        foreach (var buff in m_Buffs)
            if (buff != null && !monster.InDeath)
                buff.Update(dt);
    }

    // Remove the buff from the list before ending it: its end may hurt and kill the monster, which removes all buffs.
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

    /// <summary>Removes all buffs of a dying monster. Some have a last effect.</summary>
    public void ClearDeadthBuff()
    {
        AddFireBuffCExplode();
        ClearBuff();
    }

    public void AddFireBuffCExplode()
    {
        if (GetBuff(AiBuffType.FireBuffC) is { } fire && General.mg.CurScene is FightScene)
            RocketExplode.SetOff(
                Templates.Find(WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBullet)!,
                monster.Node.Position,
                WeaponBulletId.weapon_boomcrossbow_s,
                fire.GetVal()
            );
    }

    // ---- queries ----

    public AiBaseBuff? GetBuff(AiBuffType type) => m_Buffs[(int)type];

    public bool CheckHasBuff(AiBuffType type) => GetBuff(type) != null;

    public bool HasFrozenBBuff() => CheckHasBuff(AiBuffType.FrozenB);

    public bool HasSkillBrokenBuff() => CheckHasForzenBuff(AiBuffType.None);

    public bool HasFireBuff() => CheckHasBuff(AiBuffType.FireBuff) || CheckHasBuff(AiBuffType.FireBuffB) || CheckHasBuff(AiBuffType.FireBuffC);

    /// <summary>Whether a buff of any other type keeps the monster from moving and acting.</summary>
    public bool CheckHasForzenBuff(AiBuffType ignorebuffType) => HasIce(ignorebuffType) || Has(AiBuffType.Dizzy, ignorebuffType);

    public bool HasIce(AiBuffType ignored = AiBuffType.None) =>
        Has(AiBuffType.FrozenA, ignored) || Has(AiBuffType.FrozenB, ignored) || Has(AiBuffType.FrozenC, ignored) || Has(AiBuffType.FrozenD, ignored);

    bool Has(AiBuffType type, AiBuffType ignored) => type != ignored && CheckHasBuff(type);

    /// <summary>The sum of speed changes as a fraction of the speed: −1 means that the monster stands still. One type can be ignored.</summary>
    public float GetIncMoveSpeed(AiBuffType ignored)
    {
        if (Has(AiBuffType.FrozenA, ignored) || Has(AiBuffType.FrozenB, ignored) || Has(AiBuffType.Dizzy, ignored))
            return -1;
        return Has(AiBuffType.MoveSpeed, ignored) ? MathF.Max((float)GetBuff(AiBuffType.MoveSpeed)!.GetVal(), -1) : 0;
    }
}
