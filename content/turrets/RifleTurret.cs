/*
 * Pairs a gun template with its models. The name turret_rifle links Template to Head, and the
 * m_BaseCount of 2 goes with the two barrels that Head sculpts. Whole calls Head again, so a
 * change to the head reaches both models.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A turret with two barrels and a high rate of fire.</summary>
static class RifleTurret
{
    const uint Paint = 0x22b8b0;

    [Template(Folder + GameConstVal.WSFireTurret)]
    static Node Template() =>
        Turret<S_FireTurretGun>(
            new("turret_rifle", Barrel: .72f, Kick: .06f, Range: 3.4f, "turret_fire"),
            gun =>
                (gun.BulletName, gun.FireEffect, gun.m_BaseCount, gun.m_Offset, gun.DamageCoefficient) = (
                    BulletConfig.Bullet_Ak47,
                    Weapons.Flash(.8f),
                    2,
                    .26f,
                    .85f
                )
        );

    [Model("turret_rifle_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_rifle")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Paint).Box(V(0, Height, -.04f), V(.21f, .15f, .26f), .07f); // housing
        s.Paint(Dark).Box(V(0, Height + .15f, -.04f), V(.05f, .02f, .2f), .015f); // ridge
        s.Paint(Friendly, 1.2f).Ball(V(0, Height + .14f, .17f), .055f); // eye
        // The drum is drawn outside BothSides because it belongs on one side only.
        s.Paint(0xf2b52c).Disc(V(.29f, Height - .02f, -.1f), .16f, .07f, .03f, V(0, 90, 0)); // drum
        s.BothSides(
            (s, d) =>
            {
                // Jacket, barrel and muzzle overlap along z so that no gap shows: the jacket ends
                // at .42, the barrel runs from .4 to .68, and the muzzle sits at .67.
                s.Paint(Steel).Cone(V(.1f * d, Height, .2f), V(.1f * d, Height, .42f), .062f, .062f); // jacket
                s.Paint(Dark).Cone(V(.1f * d, Height, .4f), V(.1f * d, Height, .68f), .036f, .036f); // barrel
                s.Paint(Light).Disc(V(.1f * d, Height, .67f), .055f, .04f, .015f); // muzzle
            }
        );
        return s;
    }
}
