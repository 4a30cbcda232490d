using Vornic.Weapon;

namespace Vornic;

/// <summary>Frozen or stunned: neither moves nor acts. The pooled effect hangs on one of the monster's nodes.</summary>
public abstract class AiFrozenBuff(string effect) : AiBaseBuff
{
    EffectNode? m_FrozenEffect;

    protected virtual Node Bearer => m_Monster.m_BodyNode;

    public override void SetVal(double val)
    {
        base.SetVal(val);
        m_Monster.SetAnimSpeedByFrozen(0);
        if (m_FrozenEffect != null)
            return;
        m_Monster.Chill(m_BuffMgr.HasIce());
        m_Monster.SetStaticByRigidProp();
        m_FrozenEffect = General.mg.gGameCtrl.EffectCache.GetEffect(effect);
        m_FrozenEffect.Node.SetParent(Bearer);
        m_FrozenEffect.Node.LocalScale = Vector3.One; // as large as its monster
        m_FrozenEffect.Node.Position = Bearer.Position;
        m_FrozenEffect.SetCurTime(float.MinValue); // until it is stopped
    }

    /// <summary>A shorter freeze doesn't thaw it.</summary>
    public override void Reload(float duration, double val, float dtTime) => base.Reload(MathF.Max(duration, Left), val, dtTime);

    public override void Destroy()
    {
        if (!m_BuffMgr.CheckHasForzenBuff(m_BuffId))
            m_Monster.ResetStaticByRigidProp();
        m_Monster.SetAnimSpeedByFrozen(Pace());
        m_Monster.Chill(m_BuffMgr.HasIce());
        if (m_FrozenEffect.IsAlive())
            m_FrozenEffect.ForceStop();
    }
}

public sealed class AiFrozenBuffA() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong);

/// <summary>Ice that any shot breaks, and the monster with it.</summary>
public sealed class AiFrozenBuffB() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong);

/// <summary>Its value is the damage of the ice that breaks at the end.</summary>
public sealed class AiFrozenBuffC() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong)
{
    public override void Destroy()
    {
        base.Destroy();
        if (m_Monster.InDeath)
            return;
        m_Monster.AddCrushEffect();
        m_Monster.OnDamage(m_Val * WeaponIcecrossGunSkillCfg.DamageIncrease, (int)WeaponBulletId.FrozenBuffC);
    }
}

/// <summary>Thin ice about its feet.</summary>
public sealed class AiFrozenBuffD() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong_Ruo)
{
    protected override Node Bearer => m_Monster.Node;
}

/// <summary>Stars about its head.</summary>
public sealed class AiDizzBuff() : AiFrozenBuff(EffectConfig.DizzEffect)
{
    protected override Node Bearer => m_Monster.m_HpNode;
}
