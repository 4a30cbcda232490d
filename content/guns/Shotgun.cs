using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>Short of reach, and throws back what it hits.</summary>
static class Shotgun
{
    const float Reach = 3.4f;

    static readonly Build Handling = new("shotgun", V(0, .012f, .50f), .20f, 16, .34f, 1.25f, .09f);

    [Template("Prefabs/Weapon/weapon_shotgun")]
    static Node Carried() => Gun<ShotGun>(Handling, weapon_shotgun, "bullet_shotgun", "shotgun_fire", range: 4.1f, charge: .8f);

    [Template("Prefabs/Weapon/weapon_shotgun_s")]
    static Node SuperCarried() => Gun<ShotGun>(Handling, weapon_shotgun_s, "bullet_shotgun_s", "shotgun_fire", range: 4.1f, charge: .8f);

    [Sculpture("shotgun")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x3a4048).Box(V(0, 0, 0), V(.036f, .05f, .12f), .014f); // receiver
        s.Paint(0x8a4a24).Box(V(0, -.02f, -.2f), V(.028f, .05f, .11f), .02f, V(-6, 0, 0)); // stock
        s.Box(V(0, -.03f, .22f), V(.034f, .026f, .09f), .02f); // pump
        s.Sides((s, d) => s.Paint(0x22262b).Cone(V(.018f * d, .012f, .1f), V(.018f * d, .012f, .48f), .018f, .018f)); // barrels
        return s;
    }

    [Template(BulletFolder + "bullet_shotgun")]
    static Node Bullet() =>
        Shot<NewShotBullet>(weapon_shotgun, 23, Reach, new(0xff8a2a, .75f, .20f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    [Template(BulletFolder + "bullet_shotgun_s")]
    static Node SuperBullet() =>
        Shot<NewShotBullet>(weapon_shotgun_s, 24, Reach, new(0xff3a2a, .9f, .26f), Blow, EffectConfig.Scatter_Hit, EffectConfig.Scatter_HitWall);

    /// <summary>The case that the shotgun throws out.</summary>
    [Template("Prefabs/Effect/weapon/shotgun_dandao_beijing")]
    static Node ShotgunCase()
    {
        var node = EffectParts.Single("shell_red", 1, 1.7f);
        node.Find(GameConstVal.ParticleName)!.LocalPosition = new(-.35f, 0, 0);
        return node;
    }
}
