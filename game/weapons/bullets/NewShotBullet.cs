using Vornic.Weapon;

namespace Vornic;

/// <summary>
/// A pellet of the shotgun, which passes through monsters. If <see cref="BaseBullet.Param1"/> is above 0, it does more damage near the hero.
/// </summary>
public sealed class NewShotBullet : FlyingBullet
{
    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        double damage = GetDamage(monster);
        if (Param1 > 0 && IsNearHero())
            damage *= 1 + WeaponShotGunSkillCfg.InCreaseDamageParam;
        monster.OnHit_Vec(damage, Node, false);
        AddHittedEffect(monster, false, false);
    }

    bool IsNearHero()
    {
        if (General.mg.CurScene.GetMainPlayer() is not { } hero)
            return false;
        var way = hero.Position - Node.Position;
        return way.X * way.X + way.Y * way.Y < WeaponShotGunSkillCfg.IncDamageSqrDis;
    }
}
