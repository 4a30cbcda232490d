/*
 * Builds the light laser: two carried weapons, one model, two beams and a shot sound. Both weapons
 * use the same Handling and range, and are told apart by the super flag and the bullet they name.
 * Those names lead to the two beam templates, which pass Piercing to Beam. Model and sound are
 * found by name as well.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Beams;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The laser, with a fast red beam.</summary>
static class Laser
{
    /// <summary>
    /// The muzzle lies at z = .46 and y = .01, in the glowing ball at the end of the rod. If the
    /// rod changes its length or height, this point has to follow, for both weapons at once.
    /// </summary>
    static readonly Build Handling = new("laser", V(0, .01f, .46f), .04f, 1, .14f, .75f) { Fire = Glow, Color = 0xff5a7a };

    [Template("Prefabs/Weapon/weapon_laser"), Strength(12.3, Super = 1.41f)]
    static Node Carried() => Gun<LaserGun>(Handling, "bullet_laser", "laser_fire", range: 5);

    [Template("Prefabs/Weapon/weapon_laser_s")]
    static Node SuperCarried() => Gun<LaserGun>(Handling, "bullet_laser_s", "laser_fire", range: 5, super: true);

    [Model("laser")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0xf0f3f8).Box(V(0, .005f, -.02f), V(.038f, .055f, .17f), .03f); // body
        // The nose starts at z = .15, where the body is ending, and keeps its white paint. Grip
        // changes the paint to Dark, so it has to come after the nose.
        s.Cone(V(0, .01f, .15f), V(0, .01f, .30f), .040f, .022f).Grip(); // nose
        s.Paint(0xff4a6a, 1.4f).Cone(V(0, .01f, .28f), V(0, .01f, .43f), .013f, .013f).Ball(V(0, .01f, .45f), .024f); // rod
        // Keeps the paint of the rod, so the light on top glows in the same red.
        s.Box(V(0, .064f, -.02f), V(.010f, .010f, .12f), .006f); // top light
        // With a radius of .034 and a thickness of .009 the ring stays clear of the rod's .013, so
        // the rod can be seen glowing through the rings.
        s.Paint(Steel).Ring(V(0, .01f, .33f), .034f, .009f).Ring(V(0, .01f, .39f), .030f, .008f); // rings
        return s;
    }

    [Template(BulletFolder + "bullet_laser")]
    static Node Bullet() => Beam<LaserBullet>(Piercing, .19f, .20f, Ray(0xff3a5a, .30f), EffectConfig.Laser_Hit);

    /// <summary>
    /// Differs from the ordinary beam in its colour and in .24 instead of .20; the rest should be
    /// kept equal unless the two are meant to behave differently.
    /// </summary>
    [Template(BulletFolder + "bullet_laser_s")]
    static Node SuperBullet() => Beam<LaserBullet>(Piercing, .19f, .24f, Ray(0xff3ad0, .30f), EffectConfig.Laser_Hit_S);

    /// <summary>
    /// The second layer starts at 1150, half the 2300 of the saw and so an octave below it, and
    /// finishes its fall sooner, after .1 seconds against .13. Both drops are short, which makes
    /// the shot snap where the heavy laser growls.
    /// </summary>
    [Sound("laser_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(
            new()
            {
                Waveform = Saw,
                Pitch = 2300,
                PitchTo = 260,
                PitchSweepTime = .13f,
                Release = .17f,
                LowPass = 5200,
                LowPassTo = 900,
                FilterSweepTime = .16f,
                Resonance = 2,
                UnisonVoices = 2,
                UnisonWidth = .6f,
            },
            new()
            {
                Gain = -3,
                Pitch = 1150,
                PitchTo = 110,
                PitchSweepTime = .1f,
                ModulationRatio = 1.5f,
                ModulationDepth = 3,
                ModulationDecay = .1f,
                Release = .2f,
            },
            Crack(-12, 4000, .02f),
            Thump(-6, 150, .1f)
        );
}
