using Vornic.Weapon;

namespace Vornic;

/// <summary>A crossbow's bolt, which passes through monsters.</summary>
public abstract class Bolt : FlyingBullet
{
    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Vec(GetDamage(monster), Node, false);
        AddBuff(monster);
        if (ShowsHitOn(monster))
            AddHittedEnemyEffect(monster);
    }

    protected virtual bool ShowsHitOn(Monster monster) => true;

    /// <summary>Adds the bolt's buff to a monster.</summary>
    protected virtual void AddBuff(Monster monster) { }
}

/// <summary>A crossbow's bolt that splits into <see cref="BaseBullet.Param1"/> more at the first monster.</summary>
public sealed class NormalCrossBowBullet : Bolt
{
    protected override void OnMonster(Monster monster)
    {
        base.OnMonster(monster);
        InstanceSplitBullet();
    }

    void InstanceSplitBullet()
    {
        int count = (int)Param1;
        Param1 = 0;
        for (int i = 0; i < count; i++)
        {
            var bolt = ResManager.Instance.LoadGameObject(WeaponCrossbowGunSkillCfg.CrossBowSplitPath).Get<BaseBullet>()!;
            bolt.SetBulletId(m_BulletId);
            // The bolt's effect has the height of the barrel.
            bolt.Init(
                m_Damage * WeaponCrossbowGunSkillCfg.SplitCrossDamageParam,
                m_BulletEffect,
                WeaponCrossbowGunSkillCfg.NewCrossBowDtAngle * (i - (count - 1) / 2f),
                0,
                0
            );
        }
    }
}

/// <summary>A bolt that slows monsters by <see cref="BaseBullet.Param1"/> and sets them on fire. <see cref="BaseBullet.Param2"/> is the kind of fire.</summary>
public sealed class FireCrossBowBullet : Bolt
{
    protected override bool ShowsHitOn(Monster monster) => !monster.CheckHasFireBuff();

    protected override void AddBuff(Monster monster)
    {
        var fire = (int)Param2 switch
        {
            WeaponFirecrossbowGunSkillCfg.NormalFireBuff => AiBuffType.FireBuff,
            WeaponFirecrossbowGunSkillCfg.FireFireBuff => AiBuffType.FireBuffB,
            _ => AiBuffType.None,
        };
        if (fire == AiBuffType.None)
            return;
        monster.AddBuff(AiBuffType.MoveSpeed, WeaponFirecrossbowGunSkillCfg.DeCreaseSpeedTime, (float)Param1, 0);
        monster.AddBuff(
            fire,
            WeaponFirecrossbowGunSkillCfg.FireBuffTime,
            m_Damage * WeaponFirecrossbowGunSkillCfg.FireBuffDamageParam,
            WeaponFirecrossbowGunSkillCfg.FireBuffDamageDtTime
        );
    }
}

/// <summary>A bolt that slows monsters down.</summary>
public sealed class IceCrossBowBullet : Bolt
{
    public float EffectTime = 1,
        ReduceSpeed = -.5f;

    protected override void AddBuff(Monster monster) => monster.AddBuff(AiBuffType.MoveSpeed, EffectTime, ReduceSpeed, 0);
}

/// <summary>A bolt that freezes monsters. <see cref="BaseBullet.Param1"/> is the kind of ice.</summary>
public sealed class IceCrossBowFrozenBullet : Bolt, ISpawner
{
    IEnumerable<string> ISpawner.Spawned => [EffectConfig.EffectPath[EffectConfig.Icegrenade_Bingdong]];

    protected override void AddBuff(Monster monster)
    {
        if ((int)Param1 == WeaponIcecrossGunSkillCfg.NormalFrozenBuff)
            monster.AddBuff(AiBuffType.FrozenA, WeaponIcecrossGunSkillCfg.FrozenTime, -1, 0);
        if ((int)Param1 == WeaponIcecrossGunSkillCfg.IncreaseDamageFrozenBuff)
            monster.AddBuff(AiBuffType.FrozenC, WeaponIcecrossGunSkillCfg.FrozenTime, WeaponIcecrossGunSkillCfg.FrozenBrokenDamageParam * m_Damage, 0);
    }
}
