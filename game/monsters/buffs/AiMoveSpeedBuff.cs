using Vornic.Weapon;

namespace Vornic;

/// <summary>Its value is added to the speed, as a part of it: slows below 0, hastens above.</summary>
public sealed class AiMoveSpeedBuff : AiBaseBuff
{
    public override void SetVal(double val)
    {
        base.SetVal(val);
        m_Monster.SetAnimSpeed(Pace(val));
        if (val <= 0 || m_Effect.IsAlive())
            return;
        m_Effect = ResManager.Instance.LoadGameObject(EffectConfig.Skill01_2021_2);
        m_Effect.SetParent(m_Monster.m_HpNode);
        m_Effect.Position = m_Monster.m_HpNode.Position;
    }

    /// <summary>A weaker slow changes nothing about a stronger one.</summary>
    public override void Reload(float duration, double val, float dtTime)
    {
        if (!(val < 0 && m_Val < val))
            base.Reload(duration, val, dtTime);
    }

    public override void Destroy()
    {
        m_Monster.SetAnimSpeed(Pace());
        base.Destroy();
    }
}

/// <summary>Its value adds up: the hero's gun hurts by so much more.</summary>
public sealed class AiPatrotInjuryBuff : AiBaseBuff
{
    public override void SetVal(double val) => m_Val = Math.Min(m_Val + val, WeaponPatriotGunSkillCfg.MaxDamageVal);
}
