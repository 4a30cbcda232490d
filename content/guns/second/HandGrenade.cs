using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;

namespace Vornic.Content;

/// <summary>A hand grenade with a wide explosion. That of the raised weapon also stuns all monsters for a moment.</summary>
static class HandGrenade
{
    /// <summary>Less than that of other grenades. With theirs, much of the explosion would be beside the picture.</summary>
    const float Speed = 6;

    [Template(Folder + "weapon_hgrenade")]
    static Node Plain() => Thrower<HgrenadeGun>(Thrown("second_hgrenade", radius: 2f, daze: 0));

    [Template(Folder + "weapon_hgrenade_1")]
    static Node Raised() => Thrower<HgrenadeGun>(Thrown("second_hgrenade_1", radius: 2.2f, daze: .9f), raised: true);

    static Node Thrown(string shape, float radius, float daze) =>
        Grenade<NormalHgrenadeBullet>(
            shape,
            0xffe6a8,
            radius,
            Burst("explosion", radius / 2.1f),
            b => (b.HorizontalSpeed, b.DizzTime, b.ExplodeClip) = (Speed, daze, Sounds.Find("TrySounds/weapon_hgrenade"))
        );

    [Model("second_hgrenade")]
    static Sculpt PlainModel() => Model(0x6a9a3c, Light);

    [Model("second_hgrenade_1")]
    static Sculpt RaisedModel() => Model(0xd8402c, Gold);

    static Sculpt Model(uint paint, uint trim)
    {
        var s = Thing();
        s.Paint(0x2c3028).Ball(default, V(.135f, .175f, .135f)); // core
        for (int i = 0; i < 24; i++)
        {
            int row = i / 8 - 1;
            s.At(default, V(0, 45 * i, 0))
                .Paint(paint)
                .Box(V(0, .098f * row, row == 0 ? .128f : .104f), V(row == 0 ? .048f : .04f, .042f, .028f), .016f, V(-26 * row, 0, 0)); // a rib
        }
        s.At(default).Paint(trim).Disc(V(0, .2f, 0), .055f, .045f, .015f, V(90, 0, 0)); // fuse
        s.Box(V(.06f, .24f, 0), V(.075f, .014f, .034f), .01f, V(0, 0, -14)).Box(V(.165f, .12f, 0), V(.014f, .115f, .032f), .01f, V(0, 0, 16)); // lever
        s.Paint(0xffd23a).Ring(V(-.11f, .22f, 0), .058f, .014f); // pin
        return s;
    }
}
