/*
 * Declares the sniper rifle: two carried forms, their shared sculpt and sound, and the bullets.
 * The carried forms fire beams, made by Beam and linked to the guns by the names "bullet_awp" and
 * "bullet_awp_s". The two deadly shots are built by Shot and passed on to Through instead, and
 * neither carried form here names them. Handling leads the rows to Shape through the name "awp".
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Beams;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The sniper rifle, whose bullets hit everybody along a line.</summary>
static class SniperRifle
{
    /// <summary>
    /// The muzzle at z .79 is where the brake ends: its centre .755 plus its half length .035.
    /// Lengthening the barrel in Shape means moving both.
    /// </summary>
    static readonly Build Handling = new("awp", V(0, .012f, .79f), .24f, 13, .45f, 1.30f, .12f);

    [Template("Prefabs/Weapon/weapon_awp"), Strength(32, Super = 1.62f)]
    static Node Carried() => Gun<LaserGun3>(Handling, "bullet_awp", "TrySounds/weapon_awp", range: 5.4f, charge: .2f);

    /// <summary>
    /// The range is 4.9 here against 5.4 for the plain gun. SuperBullet likewise has its own 3.35
    /// where Bullet uses Piercing, so look at both when changing either.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_awp_s")]
    static Node SuperCarried() => Gun<LaserGun3>(Handling, "bullet_awp_s", "TrySounds/weapon_awp", range: 4.9f, charge: .2f, super: true);

    [Model("awp")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x5b7a46).Box(V(0, -.005f, .02f), V(.027f, .04f, .17f), .016f); // receiver
        // Keeps the receiver's green, because no Paint comes between.
        s.Cone(V(0, -.02f, -.16f), V(0, -.055f, -.36f), .030f, .036f); // stock
        s.Paint(Dark).Box(V(0, -.055f, -.39f), V(.026f, .055f, .016f), .01f).Grip(-.07f); // butt
        // The brake spans z .72 to .79 and so covers the barrel's end at .74, which leaves no
        // seam.
        s.Cone(V(0, .012f, .16f), V(0, .012f, .74f), .013f, .012f).Box(V(0, .012f, .755f), V(.028f, .020f, .035f), .008f); // barrel and brake
        s.BothSides((s, d) => s.Cone(V(.01f * d, -.02f, .30f), V(.08f * d, -.15f, .34f), .008f, .008f)); // bipod
        s.Paint(Steel).Cone(V(0, .098f, -.09f), V(0, .098f, .12f), .026f, .026f); // scope
        // Starts at z .12, where the tube of the scope ends, and widens from .028 to .040. The
        // lens at .178 then sits just beyond its end at .17.
        s.Cone(V(0, .098f, .12f), V(0, .098f, .17f), .028f, .040f).Box(V(0, .06f, .02f), V(.010f, .03f, .05f), .005f); // lens and mount of the scope
        s.Paint(0xff5a3a, 1.2f).Disc(V(0, .098f, .178f), .030f, .006f, .004f); // lens
        return s;
    }

    [Template(BulletFolder + "bullet_awp")]
    static Node Bullet() => Beam<AwpBullet>(Piercing, .35f, .42f, Ray(0xffd27a, .26f), EffectConfig.Awp_Hit, push: 8, "headshot");

    // Wider instead of longer, because the end of the line also kills and has to be on screen.
    [Template(BulletFolder + "bullet_awp_s")]
    static Node SuperBullet() => Beam<AwpBullet>(3.35f, .75f, .46f, Ray(0xff8a3a, .44f), EffectConfig.Awp_Hit, push: 8, "headshot");

    /// <summary>
    /// Piercing is shared with Bullet, so changing it touches the plain beam as well as both deadly
    /// shots.
    /// </summary>
    [Template(BulletFolder + "bullet_awp_normal_super")]
    static Node DeadlyShot() =>
        Shot<SuperAwpBullet>(34, Piercing, new(0xff4a2a, 3.2f, .50f), Blow, EffectConfig.Awp_Hit_2, EffectConfig.Awp_Hit_2_wall_s).Through();

    [Template(BulletFolder + "bullet_awp_superl_super")]
    static Node SuperDeadlyShot() =>
        Shot<SuperAwpBullet>(34, Piercing, new(0xff2a9a, 3.6f, .62f), Blow, EffectConfig.Awp_Hit_2, EffectConfig.Awp_Hit_2_wall_s).Through();

    [Sound("TrySounds/weapon_awp")]
    static SoundRecipe ShotSound() =>
        GunSounds.SlowShot(
            Crack(0, 2400, .05f),
            Bark(0, 760, .2f),
            Thump(-2, 160, .22f),
            Body(4, 300, .5f),
            Tail(-3, 2400, 1),
            Clink(-21, 1400, .06f, .36f),
            Clink(-20, 1050, .07f, .45f)
        );
}
