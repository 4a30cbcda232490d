using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// An explosive bolt, which passes through monsters. Some hits explode, at most one within a short time; the others set the monster on fire. <see cref="BaseBullet.Param1"/>
/// is the kind of fire.
/// </summary>
public sealed class BoomCrossBowBullet : FlyingBullet
{
    /// <summary>The least number of seconds between two explosions.</summary>
    const float m_ExplodeDtTime = .1f;
    float explodedAt;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        explodedAt = -1;
    }

    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        if (!AddExplodeBullet(monster.Node.Position, forceAdd: false))
            AddMonsterBuff(monster);
    }

    void AddMonsterBuff(Monster monster) =>
        BoomCrossBoRocketExplodeBullet.Burn(this, monster, static (hit, by) => hit.OnHit_Vec(by.GetDamage(hit), by.Node, false));

    protected override void OnWall()
    {
        PlayAudio();
        AddExplodeBullet(Node.Position, forceAdd: true);
        End();
    }

    protected override void OnShield(AIShieldEvent? shield)
    {
        AddExplodeBullet(Node.Position, forceAdd: true);
        base.OnShield(shield);
    }

    bool AddExplodeBullet(Vector3 place, bool forceAdd)
    {
        if (!forceAdd && m_CurTime - explodedAt <= m_ExplodeDtTime)
            return false;
        explodedAt = m_CurTime;
        RocketExplode.SetOff(Templates.Find(WeaponBoomcrossbowGunSkillCfg.ExplodeBullet)!, place, m_BulletId, m_Damage).Param1 = Param1;
        return true;
    }
}

public sealed class BoomCrossBoRocketExplodeBullet : RocketExplode
{
    protected override void Hurt(Monster monster)
    {
        OnoHitMonster(monster);
        AddHittedEnemyEffect(monster);
    }

    void OnoHitMonster(Monster monster) => Burn(this, monster, static (hit, by) => hit.OnHit_Pos(by.GetDamage(hit), by.Node, true));

    /// <summary>Sets a monster on fire. The super gun's fire explodes when its monster dies, so it has to be added before the hit, which may kill.</summary>
    public static void Burn(BaseBullet by, Monster monster, Action<Monster, BaseBullet> hit)
    {
        if ((int)by.Param1 == WeaponBoomcrossbowGunSkillCfg.SuperFireBuff)
        {
            monster.AddBuff(
                AiBuffType.FireBuffC,
                Seconds,
                by.GetDamage() * WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageParam,
                WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageDtTime
            );
            hit(monster, by);
        }
        else if ((int)by.Param1 == WeaponBoomcrossbowGunSkillCfg.NormalFireBuff)
        {
            hit(monster, by);
            monster.AddBuff(
                AiBuffType.FireBuff,
                Seconds,
                by.GetDamage() * WeaponBoomcrossbowGunSkillCfg.NormalFireBuffDamageParam,
                WeaponBoomcrossbowGunSkillCfg.NormalFireBuffDamageDtTime
            );
        }
    }

    /// <summary>How many seconds monsters burn, by the step of the hero's gun.</summary>
    public static float Seconds => WeaponBoomcrossbowGunSkillCfg.FireBuffTime[General.mg.CurScene.GetMainPlayerComp()?.GetCurWpnQuality() ?? 0];
}

/// <summary>The explosion of a burning monster that dies. It sets the monsters around it on fire.</summary>
public sealed class BoomCrossBowExplodeByBuff : RocketExplode
{
    protected override void OnCreate() => Get<CircleCollider>()!.Radius = WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBulletRadio;

    protected override void Hurt(Monster monster) =>
        monster.AddBuff(AiBuffType.FireBuffC, BoomCrossBoRocketExplodeBullet.Seconds, m_Damage, WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageDtTime);
}
