namespace Vornic;

/// <summary>Frozen or stunned: neither moves nor acts. The pooled effect hangs on one of the monster's nodes.</summary>
public class AiFrozenBuff(string effect, Node on) : AiBaseBuff
{
    EffectNode? m_FrozenEffect;

    bool IsIce => m_BuffId != AiBuffType.Dizzy;

    public override void SetVal(double val)
    {
        base.SetVal(val);
        m_Monster.SetAnimSpeedByFrozen(0);
        if (m_FrozenEffect != null)
            return;
        if (IsIce)
            m_Monster.Chill(true);
        m_Monster.SetStaticByRigidProp();
        m_FrozenEffect = General.mg.gGameCtrl.EffectCache.GetEffect(effect);
        m_FrozenEffect.Node.SetParent(on);
        m_FrozenEffect.Node.LocalScale = Vector3.One; // as large as its monster
        m_FrozenEffect.Node.Position = on.Position;
        m_FrozenEffect.SetCurTime(float.MinValue); // until it is stopped
    }

    public override void Destroy()
    {
        if (!m_BuffMgr.CheckHasForzenBuff(m_BuffId))
            m_Monster.ResetStaticByRigidProp();
        m_Monster.SetAnimSpeedByFrozen(Pace());
        if (IsIce)
            m_Monster.Chill(false);
        if (m_FrozenEffect.IsAlive())
            m_FrozenEffect.ForceStop();
    }
}

/// <summary>Its value is the damage of the ice that breaks at the end.</summary>
public sealed class AiFrozenBuffC(Node on) : AiFrozenBuff(EffectConfig.Icegrenade_Bingdong, on)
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
