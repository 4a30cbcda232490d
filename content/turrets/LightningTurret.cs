/*
 * Gives the lightning gun its template and models. Bullet holds the settings of a hit and builds a
 * second, linked bullet for the jumps; the bolt, flash and chain all take their colour from
 * Current. Head sculpts the coil, and Whole sets it on a stand.
 */
using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A coil whose lightning jumps between monsters and slows them.</summary>
static class LightningTurret
{
    const uint Paint = 0x2f78e0,
        Current = 0x4ab8ff,
        Copper = 0xe08a44;
    const float Reach = 5;

    [Template(Folder + GameConstVal.WSFireTurret006)]
    static Node Template() =>
        Turret<S_FireTurret006Gun>(
            new("turret_lightning", Barrel: .5f, Kick: .03f, Range: 3.8f, "TrySounds/weapon_elecgun"),
            gun => (gun.Bullet, gun.FireBulletEffect, gun.FireEffect) = (Bullet(), Beams.Bolt(Current, 1.1f), Weapons.Flash(1, Weapons.Glow, Current))
        );

    public static Node Bullet() =>
        Bullets.Bare<ElecBullet>(b =>
        {
            (b.m_Length, b.m_EffectTime, b.m_ShowTime, b.HittedEffectName) = (Reach, 0, 0, EffectConfig.Elecgun_Hit);
            b.LinkBullet = Beams.Chain(Current);
            // LinkBullet must be assigned first, and the node from Beams.Chain must carry an
            // ElecPopBullet, or this line fails on null.
            b.LinkBullet.Get<ElecPopBullet>()!.LinkTimes = 3;
        });

    [Model("turret_lightning_whole")]
    static Sculpt Whole() => Head().Stand();

    [Model("turret_lightning")]
    static Sculpt Head()
    {
        var s = Metal();
        s.Paint(Paint).Disc(V(0, Height - .06f, 0), .25f, .11f, .06f, V(90, 0, 0)); // housing
        s.Paint(Dark).Cone(V(0, Height, 0), V(0, Height + .4f, 0), .06f, .05f); // core
        // Each ring sits .095 higher and is .03 narrower than the last: radii .16, .13 and .1,
        // from Height + .1 to Height + .29.
        for (int i = 0; i < 3; i++)
            s.Paint(Copper).Ring(V(0, Height + .1f + .095f * i, 0), .16f - .03f * i, .035f, V(90, 0, 0)); // coil
        s.Paint(0x5ad0ff, .6f).Ball(V(0, Height + .48f, 0), .14f); // globe
        s.BothSides(
            (s, d) =>
            {
                s.Paint(Light).Cone(V(.16f * d, Height - .04f, .15f), V(.12f * d, Height, .48f), .04f, .028f); // prong
                s.Paint(0x5ad0ff, .6f).Ball(V(.12f * d, Height, .5f), .05f);
            }
        );
        return s;
    }
}
