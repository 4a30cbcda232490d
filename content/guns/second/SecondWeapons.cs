using Vornic.Weapon;
using static Vornic.Weapon.SecondGun;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What the hero throws and lays, plain and stepped up. The second weapon isn't seen in his hand.</summary>
static class SecondWeapons
{
    public static Node Gun<T>(WeaponBulletId id, TriggerType trigger, Node bullet)
        where T : SecondGun, new()
    {
        var node = new Node();
        node.Add<T>(gun => (gun.m_BulletId, gun.m_TriggerType, gun.Bullet, gun.m_MaxFireTimes, gun.m_FireTime) = (id, trigger, bullet, 2, .35f));
        return node;
    }

    public static Node Boom(float size)
    {
        var boom = EffectParts.Single("explosion", 1.2f, size);
        new Node("light", boom) { LocalPosition = new(0, 0, -.9f) }.Add<Lamp>(l => (l.Strength, l.Reach, l.Fade, l.Color) = (9, 1.8f * size, .35f, 0xffb860));
        return boom;
    }

    [Template("Prefabs/Bullet/RoleBullet/bullet_camp_explode")]
    static Node CritBlast() => Blast(weapon_ak47, 1.6f);

    /// <summary>The blast stands below a node that goes with it.</summary>
    public static Node Blast(WeaponBulletId id, float radius)
    {
        var root = new Node("blast");
        var blast = Bullets.Bare<RocketExplode>(
            id,
            b =>
            {
                (b.ExplodeHitEffect, b.HittedEnemyClip) = (EffectConfig.RPG_HitNew, Sounds.Find("explosion"));
                (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (7, 2, .2f);
            }
        );
        blast.SetParent(root);
        blast.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return root;
    }
}
