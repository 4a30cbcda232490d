using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// A tornado, which passes through everything and lifts the monsters it touches. Each hit increases the hero's rate of fire by <see cref="BaseBullet.Param1"/>. <see
/// cref="BaseBullet.Param2"/> is the number of monsters to which its lightning jumps.
/// </summary>
public sealed class TornadoBullet : FlyingBullet
{
    protected override void OnWall() { }

    protected override void OnShield(AIShieldEvent? shield) { }

    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Up(GetDamage(monster), Node, false);
        if (Param2 > 0)
            ElecPopBullet.Leap(WeaponTornadoGunSkillCfg.LinkBulletPath, monster, m_Damage * WeaponTornadoGunSkillCfg.LinkDamageParam, (int)Param2, m_BulletId);
        if (Param1 > 0)
            General
                .mg.CurScene.GetMainPlayerComp()
                ?.m_BuffMgr.AddBuff(BuffType.FireSpeedTornado, WeaponTornadoGunSkillCfg.InCreaseFireSpeedBuffTime, (float)Param1);
        AddHittedEnemyEffect(monster);
    }
}
