using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// Frozen or stunned: the monster neither moves nor acts. The effect comes from a pool and is attached to one of the monster's nodes.
/// </summary>
public abstract class AiFrozenBuff(string effect) : AiBaseBuff
{
    EffectNode? m_FrozenEffect;

    protected virtual Node EffectParent => m_Monster.m_BodyNode;

    public override void SetVal(double val)
    {
        base.SetVal(val);
        m_Monster.SetAnimSpeedByFrozen(0);
        if (m_FrozenEffect != null)
            return;
        m_Monster.Chill(m_BuffMgr.HasIce());
        m_Monster.SetStaticByRigidProp();
        m_FrozenEffect = General.mg.gGameCtrl.EffectCache.GetEffect(effect);
        m_FrozenEffect.Node.SetParent(EffectParent);
        m_FrozenEffect.Node.LocalScale = Vector3.One; // scale with the monster
        m_FrozenEffect.Node.Position = EffectParent.Position;
        m_FrozenEffect.SetCurTime(float.MinValue); // show the effect until it is stopped
    }

    /// <summary>Renews the freeze, but a shorter one doesn't end a longer one early.</summary>
    public override void Reload(float duration, double val, float dtTime) => base.Reload(MathF.Max(duration, SecondsLeft), val, dtTime);

    public override void Destroy()
    {
        if (!m_BuffMgr.CheckHasForzenBuff(m_BuffId))
            m_Monster.ResetStaticByRigidProp();
        m_Monster.SetAnimSpeedByFrozen(AnimationSpeed());
        m_Monster.Chill(m_BuffMgr.HasIce());
        if (m_FrozenEffect.IsAlive())
            m_FrozenEffect.ForceStop();
    }
}

public sealed class AiFrozenBuffA() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong);

/// <summary>The monster is frozen. The next hit breaks the ice and kills it.</summary>
public sealed class AiFrozenBuffB() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong);

/// <summary>The monster is frozen. At the end the ice breaks and does damage, according to the value.</summary>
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

/// <summary>The monster is frozen, with thin ice around the feet.</summary>
public sealed class AiFrozenBuffD() : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong_Ruo)
{
    protected override Node EffectParent => m_Monster.Node;
}

/// <summary>The monster is stunned, with stars above the head.</summary>
public sealed class AiDizzBuff() : AiFrozenBuff(EffectConfig.DizzEffect)
{
    protected override Node EffectParent => m_Monster.m_HpNode;
}
