/*
 * Defines the missile launcher, plain and super, with its missiles, their smoke and its sound. The
 * parts find each other by strings: the carried guns name "bullet_patriot" and "bullet_patriot_s",
 * and the bullets name the shape "shot_missile" and the trail "missile_trail". Rocket builds a
 * flying part and a blast from the two type arguments, and Seeks then gives the flying part its
 * homing and its looks. Renaming a key means changing it at both ends.
 */
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Rockets;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;

namespace Vornic.Content;

/// <summary>The missile launcher, whose small missiles find their targets by themselves.</summary>
static class MissileLauncher
{
    /// <summary>
    /// The point lies on the middle line of the box, at y .03, and at z .28, where the tubes'
    /// hollows end. The four tubes share this single point.
    /// </summary>
    static readonly Build Handling = new("patriot", V(0, .03f, .28f), .12f, 6, .20f, .80f, .03f) { Fire = Back };

    [Template("Prefabs/Weapon/weapon_patriot"), Strength(17.7, Super = .45f)]
    static Node Carried() => Gun<PatriotGun>(Handling, "bullet_patriot", "TrySounds/weapon_patriot", range: 4.3f, charge: .4f);

    /// <summary>
    /// Shares its handling, sound, range and charge with the plain gun and differs by its bullet
    /// and the super flag.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_patriot_s")]
    static Node SuperCarried() => Gun<PatriotGun>(Handling, "bullet_patriot_s", "TrySounds/weapon_patriot", range: 4.3f, charge: .4f, super: true);

    [Model("patriot")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0xa2b0c0).Box(V(0, .03f, .02f), V(.082f, .068f, .21f), .014f); // box
        s.Paint(0x2f6ac0).Box(V(0, .03f, -.13f), V(.087f, .073f, .035f), .012f); // bands
        // This band comes without a Paint of its own, because the blue of the band before still
        // holds.
        s.Box(V(0, .03f, .17f), V(.087f, .073f, .018f), .010f).Grip(-.04f).Grip(.10f);
        // Both loops take just -1 and 1, for four tubes. Their centres are .080 apart sideways and
        // .066 apart in height, more than the .052 that a tube is wide, so walls of .028 and .014
        // remain between them.
        for (int x = -1; x <= 1; x += 2)
        for (int y = -1; y <= 1; y += 2)
        {
            s.BeginCut().Paint(Dark).Cone(V(x * .040f, .03f + y * .033f, .18f), V(x * .040f, .03f + y * .033f, .28f), .026f, .026f).EndCut(); // tube
            // The missile starts at z .16, behind the tube's floor at .18, so it is rooted in the
            // box and doesn't float. It is added after EndCut, or it would be cut out as well.
            s.Paint(0xff6a2a).Cone(V(x * .040f, .03f + y * .033f, .16f), V(x * .040f, .03f + y * .033f, .27f), .020f, .005f); // missile
        }
        s.Paint(Dark).Box(V(0, .115f, .0f), V(.014f, .016f, .05f), .006f); // sight
        s.Paint(0x5affa0, 1.3f).Ball(V(0, .120f, .055f), .013f); // light of the sight
        return s;
    }

    [Template(BulletFolder + "bullet_patriot")]
    static Node Bullet() => Rocket<PatriotBullet, PatriotRocketExplode>(13, .55f, .55f, EffectConfig.Patriot_Hit, Seeks);

    [Template(BulletFolder + "bullet_patriot_s")]
    static Node SuperBullet() => Rocket<PatriotBullet, PatriotRocketExplode>(14, .5f, .7f, EffectConfig.Patriot_Hit, Seeks);

    /// <summary>
    /// Both bullets hand this method to Rocket, so they look alike in flight. Hull is called anew
    /// for each bullet.
    /// </summary>
    static void Seeks(HomingBullet bullet) => Seek(bullet, Hull("shot_missile", "missile_trail"));

    [Model("shot_missile")]
    static Sculpt MissileShape()
    {
        var s = Guns.Gun();
        s.Paint(0xe6ecf4).Cone(V(0, 0, -.14f), V(0, 0, .10f), .034f, .034f); // body
        s.Paint(0xff6a2a).Cone(V(0, 0, .10f), V(0, 0, .20f), .034f, .006f); // nose
        // The fins are two thin boxes in the same place, one wide in x and, on the next line, one
        // tall in y, which together make a cross.
        s.Paint(0x2f6ac0).Ring(V(0, 0, .02f), .034f, .010f).Box(V(0, 0, -.12f), V(.070f, .006f, .030f), .004f); // band and fins
        s.Box(V(0, 0, -.12f), V(.006f, .070f, .030f), .004f);
        return s;
    }

    [ParticleEffect("missile_trail")]
    static ParticleEffect MissileTrail => Smoke(48, .12f);

    /// <summary>
    /// The last voice climbs from 620 to 1500 in .4 seconds. Its attack and release add up to .42,
    /// so it goes on rising for nearly as long as it can be heard.
    /// </summary>
    [Sound("TrySounds/weapon_patriot")]
    static SoundRecipe ShotSound() =>
        new(
            Thump(0, 170, .14f),
            Crack(-6, 1800, .03f),
            Body(4, 520, .3f),
            Whoosh(-5, 700, 2200, .5f, .01f),
            new()
            {
                Gain = -17,
                Pitch = 620,
                PitchTo = 1500,
                PitchSweepTime = .4f,
                Attack = .06f,
                Release = .36f,
                VibratoDepth = .4f,
                VibratoRate = 14,
            }
        )
        {
            Variants = 3,
            Gain = -6,
        };
}
