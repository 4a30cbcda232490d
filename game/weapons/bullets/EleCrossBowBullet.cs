using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// An electric bolt, which explodes at the first thing it hits. The electricity slows monsters by <see cref="BaseBullet.Param1"/> and jumps to <see
/// cref="BaseBullet.Param2"/> more.
/// </summary>
public sealed class EleCrossBowBullet : RocketBullet
{
    protected override void OnShield(AIShieldEvent? shield)
    {
        shield?.AddHittedEffect(Node.Position);
        End();
    }
}

public sealed class EleCrossBowExplode : RocketExplode
{
    protected override void Hurt(Monster monster)
    {
        monster.OnHit_Pos(GetDamage(monster), Node, false);
        AddHittedEnemyEffect(monster);
        monster.AddBuff(AiBuffType.MoveSpeed, WeaponElecrossbowGunSkillCfg.SpeedReduceTime, Param1, 0);
        if (Param2 > 0)
            ElecPopBullet.Leap(
                WeaponElecrossbowGunSkillCfg.LinkBulletPath,
                monster,
                m_Damage * WeaponElecrossbowGunSkillCfg.LinkDamageParam,
                (int)Param2,
                m_BulletId
            );
    }
}
