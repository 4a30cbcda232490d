using Vornic.Weapon;

namespace Vornic;

/// <summary>The monster burns. The value is the damage of each tick, without the hero's skill.</summary>
public class AiFireBuffA : AiBaseBuff
{
    float m_DamageTime;

    public override void SetVal(double val)
    {
        base.SetVal(val);
        CreateEffect();
    }

    /// <summary>Ignores a new fire whose total damage would be less than what is left of the present one.</summary>
    public override void Reload(float duration, double val, float dtTime)
    {
        if (val * duration * m_DtTime >= m_Val * SecondsLeft * dtTime)
            base.Reload(duration, val, dtTime);
    }

    public virtual void CreateEffect() =>
        m_Effect ??= Reused.Show(ResManager.Instance.LoadPrefab(EffectConfig.EffectPath[EffectConfig.Firegun_Hit])!, m_Monster.m_BodyNode);

    public override void Update(float dt)
    {
        m_DamageTime += dt;
        if (m_DamageTime >= m_DtTime)
        {
            m_DamageTime -= m_DtTime;
            // The value itself must not grow: a fire that spreads takes it along.
            double skill = 1 + (General.mg.CurScene.GetMainPlayerComp()?.m_BuffMgr.GetNormalFireBuffIncDamage() ?? 0);
            m_Monster.OnDamage(m_Val * skill, (int)WeaponBulletId.FireBuff);
            if (m_Monster.InDeath)
                return;
        }
        base.Update(dt);
    }
}

/// <summary>The monster burns, and leaves fire on the ground where it walks.</summary>
public sealed class AiFireBuffB : AiFireBuffA
{
    float m_CurFireTime = WeaponFirecrossbowGunSkillCfg.GenerateFireBuffBFireBulletDt;

    // Without a flame on the monster: the fire on the ground is enough.
    public override void SetVal(double val) => m_Val = val;

    public override void CreateEffect() =>
        m_Effect ??= ResManager.Instance.LoadGameObject(EffectConfig.EffectPath[EffectConfig.Fircrossbow_Dimian], m_Monster.Node);

    public override void Update(float dt)
    {
        m_CurFireTime += dt;
        if (m_CurFireTime >= WeaponFirecrossbowGunSkillCfg.GenerateFireBuffBFireBulletDt)
        {
            m_CurFireTime -= WeaponFirecrossbowGunSkillCfg.GenerateFireBuffBFireBulletDt;
            var fire = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_FireCrossbow_s_vestigital);
            fire.m_BulletId = WeaponBulletId.weapon_firecrossbow_s;
            fire.Init(m_Val * WeaponFirecrossbowGunSkillCfg.FireBuffBFireBulletDamageParam, m_Monster.Node, 0, 0, 0);
        }
        base.Update(dt);
    }
}

/// <summary>The monster burns, explodes when it dies, and hits others.</summary>
public sealed class AiFireBuffC : AiFireBuffA;
