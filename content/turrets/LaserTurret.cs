/*
 * Makes a turret whose shot is a beam. Template joins four parts: Head as the visible gun, Bullet
 * for the hits, Look for the drawn ray and Flash for the light at the lens. Ray colours both
 * lights and the beam, so they change together.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A permanent beam that burns one monster after the other.</summary>
static class LaserTurret
{
    const uint Paint = 0x8a4ae0,
        Ray = 0xb06aff;
    /// <summary>
    /// Goes a little beyond the Range of 4.2 in Template, so a monster at the edge of the range is
    /// still within the beam.
    /// </summary>
    const float Reach = 5;

    [Template(Folder + GameConstVal.WSFireTurret003)]
    static Node Template() =>
        Turret<S_FireTurret003Gun>(
            new("turret_laser", Barrel: .2f, Kick: .015f, Range: 4.2f, "turret_laser"),
            gun => (gun.Bullet, gun.FireBulletEffect, gun.FireEffect, gun.DamageCoefficient) = (Bullet(), Look(), Flash(), .6f)
        );

    // The beam starts inside the long barrel, so that it also hits monsters below the barrel. The light is at the lens.
    static Node Flash()
    {
        var flash = Weapons.Flash(1, Weapons.Glow, Ray);
        flash.LocalPosition = V(.9f, 0, 0);
        return flash;
    }

    public static Node Bullet() =>
        Bullets.Bare<LaserBullet2>(b =>
        {
            (b.m_Length, b.m_EffectTime, b.m_ShowTime) = (Reach, 0, 0);
            b.HittedEffectName = b.HittedWallEffectName = EffectConfig.Laser_Hit_S;
        });

    public static Node Look()
    {
        var ray = new Node("ray");
        ray.Add<Beam>(b => (b.Length, b.Width, b.Tint, b.Order) = (Beams.Length, .3f, Ray, 12));
        // The lamp hangs under the ray at .8 of Beams.Length, so anything that moves, turns or
        // stretches the ray takes the lamp with it.
        new Node("lamp", ray) { LocalPosition = new(Beams.Length * .8f, 0, 0) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (Ray, 5, 1.3f));
        return ray;
    }

    [Model("turret_laser_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_laser")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Paint).Ball(V(0, Height, -.08f), V(.22f, .19f, .3f)); // housing
        s.Paint(0xeef0fa).Cone(V(0, Height, .15f), V(0, Height, .7f), .08f, .05f); // barrel
        // The rings follow the tapering barrel: z is .3, .44 and .58 while the radius shrinks from
        // .125 over .107 to .089.
        for (int i = 0; i < 3; i++)
            s.Paint(0xd8a8ff, 1.1f).Ring(V(0, Height, .3f + .14f * i), .125f - .018f * i, .026f); // coils
        s.Paint(0xff9af0, 1.5f).Ball(V(0, Height, .75f), .065f); // lens
        s.Paint(0xeef0fa).BothSides((s, d) => s.Box(V(.24f * d, Height + .06f, -.22f), V(.11f, .022f, .15f), .02f, V(0, -20 * d, 25 * d))); // fins
        s.Paint(Friendly, 1.2f).Ball(V(0, Height + .18f, -.04f), .055f); // eye
        return s;
    }
}
