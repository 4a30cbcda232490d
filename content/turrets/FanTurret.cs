/*
 * Defines a turret as a gun template and two models. Template names the model turret_fan, which
 * Head sculpts, and gives the gun its bullet and flash. Whole adds a stand to the same head.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A turret with three barrels that fires in a wide arc.</summary>
static class FanTurret
{
    const uint Paint = 0x58b848;

    [Template(Folder + GameConstVal.WSFireTurret002)]
    static Node Template() =>
        Turret<S_FireTurret002Gun>(
            new("turret_fan", Barrel: .55f, Kick: .13f, Range: 3.8f, "scatter_fire"),
            gun => (gun.BulletName, gun.FireEffect, gun.m_BaseCurve, gun.m_DtAngle) = (BulletConfig.Bullet_Scatter, Weapons.Flash(1.2f), 5, 11)
        );

    [Model("turret_fan_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_fan")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Paint).Disc(V(0, Height, -.04f), .31f, .12f, .08f, V(90, 0, 0)); // housing
        s.Paint(0xe8c23a).Disc(V(0, Height + .13f, -.08f), .16f, .04f, .02f, V(90, 0, 0)); // pan
        s.Paint(Friendly, 1.2f).Ball(V(0, Height + .17f, -.08f), .055f); // eye
        // Turns the sculpt by -27, 0 and 27 degrees about the upright axis, so one barrel drawn
        // straight ahead becomes a fan.
        for (int i = -1; i <= 1; i++)
        {
            s.At(default, V(0, 27 * i, 0));
            s.Paint(Dark).Cone(V(0, Height, .2f), V(0, Height, .52f), .055f, .065f); // barrel
            s.Paint(0xe8c23a).Ring(V(0, Height, .55f), .07f, .028f); // muzzle
        }
        // Undoes the last turn of 27 degrees, which would otherwise still apply to what Stand
        // adds.
        return s.At(default);
    }
}
