namespace Vornic;

/// <summary>Flies on through all monsters; now and then a hit explodes, and all others burn. <see cref="BaseBullet.Param1"/> is the kind of fire.</summary>
public sealed class BoomCrossBowBullet : FlyingBullet
{
    /// <summary>Seconds between two explosions.</summary>
    const float Pause = .1f;
    float explodedAt;

    public override void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange)
    {
        base.Init(damage, firePoint, dtAngleZ, offset, atkRange);
        explodedAt = -1;
    }

    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        if (m_CurTime - explodedAt > Pause)
            Explode(monster.Node.Position);
        else
            BoomCrossBoRocketExplodeBullet.Burn(this, monster, () => monster.OnHit_Vec(GetDamage(monster), Node, false));
    }

    protected override void OnWall()
    {
        PlayAudio();
        Explode(Node.Position);
        End();
    }

    protected override void OnShield(AIShieldEvent? shield)
    {
        Explode(Node.Position);
        base.OnShield(shield);
    }

    void Explode(Vector3 place)
    {
        explodedAt = m_CurTime;
        RocketExplode.SetOff(Templates.Find(WeaponBoomcrossbowGunSkillCfg.ExplodeBullet)!, place, m_BulletId, m_Damage).Param1 = Param1;
    }
}

public sealed class BoomCrossBoRocketExplodeBullet : RocketExplode
{
    protected override void Hurt(Monster monster)
    {
        Burn(this, monster, () => monster.OnHit_Pos(GetDamage(monster), Node, true));
        HangHittedEffect(monster);
    }

    /// <summary>Fire that explodes with its monster has to be there before the hit that kills.</summary>
    public static void Burn(BaseBullet by, Monster monster, Action hit)
    {
        if ((int)by.Param1 == WeaponBoomcrossbowGunSkillCfg.SuperFireBuff)
        {
            monster.AddBuff(
                AiBuffType.FireBuffC,
                Seconds,
                by.GetDamage() * WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageParam,
                WeaponBoomcrossbowGunSkillCfg.SuperFireBuffDamageDtTime
            );
            hit();
        }
        else if ((int)by.Param1 == WeaponBoomcrossbowGunSkillCfg.NormalFireBuff)
        {
            hit();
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
