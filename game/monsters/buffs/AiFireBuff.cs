namespace Vornic;

/// <summary>Burns: its value is the damage of each tick.</summary>
public class AiFireBuffA : AiBaseBuff
{
    Node? m_Effect;
    float m_DamageTime;

    public override void SetVal(double val)
    {
        base.SetVal(val);
        ShowFlame();
    }

    protected virtual void ShowFlame()
    {
        if (m_Effect.IsAlive())
            return;
        m_Effect = ResManager.Instance.LoadGameObject(EffectConfig.EffectPath[EffectConfig.Firegun_Hit], m_Monster.m_BodyNode);
    }

    public override void Update(float dt)
    {
        m_DamageTime += dt;
        if (m_DamageTime >= m_DtTime)
        {
            m_DamageTime -= m_DtTime;
            m_Monster.OnDamage(m_Val, (int)WeaponBulletId.FireBuff);
            if (m_Monster.InDeath)
                return;
        }
        base.Update(dt);
    }

    public override void Destroy() => m_Effect?.Destroy();
}

/// <summary>Burns and drops fire where it walks.</summary>
public sealed class AiFireBuffB : AiFireBuffA
{
    float m_CurFireTime = WeaponFirecrossbowGunSkillCfg.GenerateFireBuffBFireBulletDt;

    protected override void ShowFlame() { }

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

/// <summary>Burns, and leaps over to others when its monster dies.</summary>
public sealed class AiFireBuffC : AiFireBuffA
{
    public override void Destroy()
    {
        base.Destroy();
        if (!m_Monster.InDeath || General.mg.CurScene is not FightScene)
            return;
        RocketExplode.SetOff(
            Templates.Find(WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBullet)!,
            m_Monster.Node.Position,
            WeaponBulletId.weapon_boomcrossbow_s,
            m_Val
        );
    }
}
