using Vornic.Weapon;

namespace Vornic;

/// <summary>Flies on through all monsters; now and then a hit explodes, and all others burn. <see cref="BaseBullet.Param1"/> is the kind of fire.</summary>
public sealed class BoomCrossBowBullet : FlyingBullet
{
    /// <summary>Seconds between two explosions.</summary>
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

    /// <summary>Fire that explodes with its monster has to be there before the hit that kills.</summary>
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

    /// <summary>How long things burn, by the step of the gun in the hero's hands.</summary>
    public static float Seconds => WeaponBoomcrossbowGunSkillCfg.FireBuffTime[General.mg.CurScene.GetMainPlayerComp()?.GetCurWpnQuality() ?? 0];
}

/// <summary>The end of a monster that burned: its fire leaps over to all around.</summary>
public sealed class BoomCrossBowExplodeByBuff : RocketExplode
{
    protected override void OnCreate() => Get<CircleCollider>()!.Radius = WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBulletRadio;

    protected override void Hurt(Monster monster) =>
        monster.AddBuff(AiBuffType.FireBuffC, BoomCrossBoRocketExplodeBullet.Seconds, m_Damage, WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageDtTime);
}
