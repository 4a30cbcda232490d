using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A flame-thrower with a short range.</summary>
static class FlameTurret
{
    const uint Paint = 0xff7a24;

    /// <summary>The turret's flame relative to that of the hero's flame-thrower. He soon moves on, so a longer one would burn monsters off screen.</summary>
    const float FlameSize = .5f;

    [Template(Folder + GameConstVal.WSFireTurret005)]
    static Node Template() =>
        Turret<S_FireTurret005Gun>(
            new("turret_flame", Barrel: .6f, Kick: .01f, Range: 2.8f, "turret_flames"),
            gun =>
            {
                (gun.Bullet, gun.DamageCoefficient) = (Flamer.Tongue(FlameSize), 1.7f);
                (gun.FireBulletEffect, gun.m_StopEffect) = (Flamer.Flames("flame_jet", FlameSize), Flamer.LastFlames(FlameSize));
            }
        );

    [Model("turret_flame_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_flame")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Steel).Box(V(0, Height - .02f, 0), V(.14f, .13f, .22f), .06f); // housing
        s.Paint(Light).Cone(V(0, Height, .2f), V(0, Height, .4f), .065f, .065f); // pipe
        s.Paint(Dark).Cone(V(0, Height, .4f), V(0, Height, .5f), .08f, .13f); // nozzle
        s.Paint(0xffb030, 1.5f).Ball(V(0, Height, .59f), V(.085f, .085f, .06f)); // pilot flame
        s.Paint(Friendly, 1.2f).Ball(V(0, Height + .12f, .08f), .055f); // eye
        s.BothSides(
            (s, d) =>
            {
                s.Paint(Paint).Cone(V(.25f * d, Height + .02f, -.28f), V(.25f * d, Height + .02f, .06f), .135f, .135f); // tank
                s.Paint(0xfff0c8).Ring(V(.25f * d, Height + .02f, -.11f), .13f, .028f); // strap
            }
        );
        return s;
    }
}
