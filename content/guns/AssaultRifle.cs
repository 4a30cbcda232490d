using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>The rifle that everybody begins with.</summary>
static class AssaultRifle
{
    static readonly Build Handling = new("ak47", V(0, .012f, .52f), .07f, 3, .10f, .62f);

    [Template("Prefabs/Weapon/weapon_ak47")]
    static Node Carried() => Gun<AK47Gun>(Handling, weapon_ak47, BulletConfig.Bullet_Ak47, "ak47_fire", range: 5.2f);

    [Template("Prefabs/Weapon/weapon_ak47_s")]
    static Node SuperCarried() => Gun<AK47Gun>(Handling, weapon_ak47_s, BulletConfig.Bullet_Ak47_S, "ak47_fire", range: 5.2f);

    [Sculpture("ak47")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x343b42).Box(V(0, 0, .05f), V(.034f, .048f, .17f), .012f); // receiver
        s.Paint(0xb0702e).Box(V(0, 0, -.20f), V(.026f, .04f, .09f), .012f).Box(V(0, 0, .27f), V(.026f, .030f, .07f), .012f); // stock and handguard
        s.Paint(0xd9a02c).Box(V(0, -.10f, .08f), V(.022f, .075f, .032f), .01f, V(-14, 0, 0)); // magazine
        s.Paint(0x22262b).Box(V(0, -.075f, -.05f), V(.016f, .045f, .022f), .008f, V(18, 0, 0)); // grip
        s.Paint(0x1b1f24).Cone(V(0, .012f, .30f), V(0, .012f, .50f), .014f, .014f); // barrel
        s.Cone(V(0, .012f, .47f), V(0, .012f, .50f), .020f, .020f); // muzzle
        s.Paint(0x49c6e8).Box(V(0, .07f, .04f), V(.012f, .016f, .05f), .008f); // sight
        return s;
    }

    [Template(BulletFolder + "bullet_ak47")]
    static Node Bullet() => Shot<NormalBullet>(weapon_ak47, 27, 4.4f, new(0xff9a1a, 1.1f, .17f), Jab, EffectConfig.Ak47_Hit, EffectConfig.Ak47_HitWall);

    [Template(BulletFolder + "bullet_ak47_s")]
    static Node SuperBullet() =>
        Shot<NormalBullet>(weapon_ak47_s, 29, 4.4f, new(0xff4a1a, 1.3f, .21f), Jab, EffectConfig.ak47_Hit_s, EffectConfig.Ak47_Hit_Wall_s);

    [Template(BulletFolder + "bullet_ak47_super")]
    static Node PowerShot() =>
        Shot<NormalBullet>(weapon_ak47, 25, Piercing, new(0x2aa8ff, 2.0f, .42f), Blow, EffectConfig.ak47_Hit_2, EffectConfig.ak47_Hit_2_wall_s).Through();

    [Template(BulletFolder + "bullet_ak47_s_super")]
    static Node SuperPowerShot() =>
        Shot<NormalBullet>(weapon_ak47_s, 25, Piercing, new(0xff2a7a, 2.4f, .52f), Blow, EffectConfig.ak47_Hit_3_s, EffectConfig.ak47_Hit_3_s_wall).Through();
}
