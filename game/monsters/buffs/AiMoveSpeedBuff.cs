using Vornic.Weapon;

namespace Vornic;

/// <summary>Changes the monster's speed by a fraction: a negative value slows it, a positive one makes it faster.</summary>
public sealed class AiMoveSpeedBuff : AiBaseBuff
{
    public override void SetVal(double val)
    {
        base.SetVal(val);
        m_Monster.SetAnimSpeed(AnimationSpeed(val));
        if (val <= 0 || m_Effect.IsAlive())
            return;
        m_Effect = ResManager.Instance.LoadGameObject(EffectConfig.Skill01_2021_2);
        m_Effect.SetParent(m_Monster.m_HpNode);
        m_Effect.Position = m_Monster.m_HpNode.Position;
    }

    /// <summary>Renews the buff, but a weaker slowdown doesn't replace a stronger one.</summary>
    public override void Reload(float duration, double val, float dtTime)
    {
        if (!(val < 0 && m_Val < val))
            base.Reload(duration, val, dtTime);
    }

    public override void Destroy()
    {
        m_Monster.SetAnimSpeed(AnimationSpeed());
        base.Destroy();
    }
}

/// <summary>Increases the damage that the hero's gun does to the monster. The values of several hits add up.</summary>
public sealed class AiPatrotInjuryBuff : AiBaseBuff
{
    public override void SetVal(double val) => m_Val = Math.Min(m_Val + val, WeaponPatriotGunSkillCfg.MaxDamageVal);
}
