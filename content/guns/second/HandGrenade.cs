using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;
using static Vornic.Weapon.SecondGun;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>Thrown at the crowd; it comes to rest six units away, or nearer.</summary>
static class HandGrenade
{
    [Template("Prefabs/Weapon/weapon_hgrenade")]
    static Node Grenades() => Gun<HgrenadeGun>(weapon_hgrenade, TriggerType.Passiveness, Grenade("grenade", 2.6f, 1));

    [Template("Prefabs/Weapon/weapon_hgrenade_1")]
    static Node StrongGrenades() => Gun<HgrenadeGun>(weapon_hgrenade_s, TriggerType.Passiveness, Grenade("grenade_red", 3.2f, 1.3f));

    static Node Grenade(string shape, float radius, float size)
    {
        var picture = new Node("picture");
        picture.Add<BounceTools>();
        var model = new Node("model", picture) { LocalAngles = new(-90, 0, 0), LocalScale = new(size) };
        model.Add<Model>(m => m.Shape = shape);
        model.Add<Tumble>();

        var node = Bullets.Bare<NormalHgrenadeBullet>(
            None,
            b =>
            {
                (b.HorizontalSpeed, b.HorizontalG, b.VerticalSpeed, b.ExplodeRadio) = (10, 8.4f, 5, radius);
                (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (7, 2, .22f);
                (b.BulletEffect, b.ExplodEffect, b.ExplodeClip) = (picture, Boom(radius / 2.6f), Sounds.Find("TrySounds/weapon_hgrenade"));
                b.HittedEffectName = EffectConfig.Scatter_Hit;
            }
        );
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .15f));
        return node;
    }

    [Sculpture("grenade", 0x5f7d3a), Sculpture("grenade_red", 0xc8402c)]
    static Sculpt Egg(uint paint)
    {
        var s = new Sculpt().Detail(.03f, .01f).Melt(.004f);
        s.Paint(paint).Ball(V(0, .16f, 0), V(.125f, .155f, .125f)); // body
        s.Paint(0x2c3524).Ring(V(0, .16f, 0), .124f, .012f, V(90, 0, 0)); // groove
        s.Paint(Light).Cone(V(0, .30f, 0), V(0, .35f, 0), .05f, .045f); // fuse
        s.Box(V(.07f, .28f, 0), V(.014f, .085f, .03f), .008f, V(0, 0, 14)); // lever
        s.Paint(0xffd23a).Ring(V(-.075f, .35f, 0), .04f, .010f); // pin
        return s;
    }
}
