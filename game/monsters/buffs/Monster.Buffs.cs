namespace Vornic;

public partial class Monster
{
    AiBuffMgr? m_AiBuffMgr;

    /// <summary>
    /// Adds a buff for some seconds, or renews the one of the same type. The meaning of the value depends on the type; burning does damage once every
    /// <paramref name="dtTime"/> seconds.
    /// </summary>
    public void AddBuff(AiBuffType type, float effectTime, double val, float dtTime)
    {
        if (effectTime > 0 && !m_InDeath)
            (m_AiBuffMgr ??= new(this)).AddBuff(type, effectTime, val, dtTime);
    }

    /// <summary>Colours the figure like ice, or restores its colours.</summary>
    public void Chill(bool on)
    {
        RestoreColors();
        if (on)
            Paint(0x789cff, .35f);
    }

    void RestoreColors()
    {
        foreach (var (model, color, light) in m_Skin)
            (model.Tint, model.Glow) = (color, light);
    }

    void Paint(uint color, float light)
    {
        foreach (var (model, _, _) in m_Skin)
            (model.Tint, model.Glow) = (color, light);
    }

    public bool CheckHasFireBuff() => m_AiBuffMgr != null && m_AiBuffMgr.HasFireBuff();

    public bool CheckHasFrozenBBuff() => m_AiBuffMgr != null && m_AiBuffMgr.HasFrozenBBuff();

    /// <summary>True while the monster is frozen or stunned, so that it neither moves nor begins a skill.</summary>
    public bool HasSkillBrokenBuff() => m_AiBuffMgr != null && m_AiBuffMgr.HasSkillBrokenBuff();

    /// <summary>The factor for damage by the hero's gun.</summary>
    public double GetBuffDamageIncrease() => 1 + (m_AiBuffMgr?.GetBuff(AiBuffType.PatrotInjury)?.GetVal() ?? 0);
}
