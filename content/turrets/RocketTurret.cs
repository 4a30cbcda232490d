/*
 * Supplies the rocket launcher's gun, shot and models. Template takes a node from Rocket, which
 * combines RocketBullet and RocketExplode and gives the bullet its hull and trail. Head sculpts
 * the launcher with two pods, and Whole adds the stand.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A rocket launcher: slow, but strong against groups.</summary>
static class RocketTurret
{
    const uint Paint = 0xd8452c;

    [Template(Folder + GameConstVal.WSFireBoomTurret)]
    static Node Template() =>
        Turret<S_BoomTurretGun>(
            new("turret_rocket", Barrel: .45f, Kick: .2f, Range: 4, "rpg_fire"),
            gun => (gun.Bullet, gun.FireEffect, gun.DamageCoefficient) = (Rocket(), Weapons.Flash(1.2f, Weapons.Back), .7f)
        );

    static Node Rocket() =>
        Rockets.Rocket<RocketBullet, RocketExplode>(
            13,
            .26f,
            1.7f,
            EffectConfig.Patriot_Hit,
            b => b.BulletEffect = Rockets.Hull("shot_rocket", "rocket_trail")
        );

    [Model("turret_rocket_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_rocket")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Steel).Box(V(0, Height - .08f, 0), V(.14f, .12f, .14f), .04f); // yoke
        s.Paint(Friendly, 1.2f).Ball(V(0, Height + .06f, .06f), .06f); // eye
        s.BothSides(
            (s, d) =>
            {
                s.Paint(Paint).Box(V(.25f * d, Height + .03f, 0), V(.125f, .19f, .32f), .04f); // pod
                // The band is .01 wider and taller than the pod, or it would vanish inside it.
                s.Paint(0xf4e2b0).Box(V(.25f * d, Height + .03f, -.1f), V(.135f, .2f, .05f), .03f); // band
                // The pod's centre is at Height + .03, so the offsets -.06 and .12 put one tube
                // .09 below it and one .09 above. With two pods that makes four rockets.
                foreach (float y in (float[])[-.06f, .12f])
                {
                    s.Paint(Dark).Disc(V(.25f * d, Height + y, .32f), .085f, .025f, .01f); // tube
                    s.Paint(0xf4f6fa).Cone(V(.25f * d, Height + y, .33f), V(.25f * d, Height + y, .48f), .06f, .018f); // rocket
                }
            }
        );
        return s;
    }
}
