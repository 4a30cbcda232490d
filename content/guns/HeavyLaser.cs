/*
 * Builds the heavy laser: two carried weapons that fan out several beams, their model, a beam for
 * each weapon, the explosion of the power shot and the shot sound. Both weapons share Handling,
 * Spread and Prongs, and differ in the bullet they name, the range and the super flag. The beams
 * come from Beam, while the explosion is put together by hand from a bare bullet and a collider.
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

/// <summary>The heavy laser, whose wide beam ends at the first monster.</summary>
static class HeavyLaser
{
    // Three beams share the damage. A single one would waste it on ordinary monsters and kill a boss in seconds.
    const int Prongs = 3;
    /// <summary>
    /// Goes to Fan together with Prongs for both weapons, so it cannot be changed for one of them
    /// alone.
    /// </summary>
    const float Spread = 17;

    /// <summary>
    /// Names the model and places the muzzle at z = .49, just beyond the prongs, which end at .48.
    /// Both weapons read this one value, so longer prongs mean moving the point here once.
    /// </summary>
    static readonly Build Handling = new("laserX", V(0, 0, .49f), .16f, 5, .32f, 1.30f, .08f) { Fire = Glow, Color = 0xb06aff };

    [Template("Prefabs/Weapon/weapon_laserX"), Strength(11.6, Super = .72f)]
    static Node Carried() => Gun<LaserGun2>(Handling, "bullet_laserX", "laser2_fire", range: 5).Fan(Spread, Prongs);

    /// <summary>
    /// Each weapon has its own beam template, so colour and push can be tuned apart although model
    /// and handling are shared.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_laserX_s")]
    static Node SuperCarried() => Gun<LaserGun2>(Handling, "bullet_laserX_s", "laser2_fire", range: 4.9f, super: true).Fan(Spread, Prongs);

    [Model("laserX")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x3b3f78).Box(V(0, 0, -.05f), V(.060f, .065f, .17f), .03f); // body
        s.Paint(Dark).Disc(V(0, 0, .13f), .062f, .02f, .01f).Grip(-.08f); // collar
        s.Paint(0xb05aff, 1.6f).Cone(V(0, 0, .13f), V(0, 0, .42f), .020f, .026f); // core
        for (int i = 0; i < 3; i++)
        {
            // SinCos returns the sine first, hence the order (y, x). Starting at a quarter turn
            // puts the first prong straight up, at x = 0 and y = 1, and the others at 210 and 330
            // degrees.
            var (y, x) = MathF.SinCos(i * MathF.Tau / 3 + MathF.PI / 2);
            s.Paint(0x5a60b0).Cone(V(x * .055f, y * .055f, .12f), V(x * .085f, y * .085f, .30f), .018f, .016f); // prongs
            // Starts where the first piece ends, with the same radius of .016, so the joint does
            // not show. The distance from the axis goes from .055 out to .085 and back to .045,
            // which forms a claw around the core.
            s.Cone(V(x * .085f, y * .085f, .30f), V(x * .045f, y * .045f, .48f), .016f, .008f);
        }
        // The strips sit at x = .060, the same number as the body's extent in x, so they lie on
        // its flanks. A wider body would swallow them.
        return s.Paint(0xe0b0ff, 1.2f).BothSides((s, d) => s.Box(V(.060f * d, .01f, -.05f), V(.005f, .012f, .10f), .004f));
    }

    /// <summary>
    /// Gives Beam a limit of 4.3 where the light laser passes Piercing. The push of 7 is also
    /// particular to this beam.
    /// </summary>
    [Template(BulletFolder + "bullet_laserX")]
    static Node Bullet() => Beam<LaserBulletX>(4.3f, 0, .30f, Ray(0x9a4aff, .28f, light: 2), EffectConfig.Laser_Hit_S, push: 7);

    [Template(BulletFolder + "bullet_laserX_s")]
    static Node SuperBullet() => Beam<LaserBulletX>(3.9f, 0, .34f, Ray(0x4a6aff, .32f, light: 2), EffectConfig.Laser_Hit_S, push: 8);

    /// <summary>The explosion at the end of the heavy laser's power shot.</summary>
    [Template(BulletFolder + "LasserXExplode")]
    static Node Burst()
    {
        // The push starts at 15 and falls to 3 over .34 seconds, slightly longer than the .3 for
        // which the explosion itself lives.
        var node = Bare<LasserXExplode>(b =>
        {
            (b.m_LiveTime, b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (.3f, 15, 3, .34f);
            (b.HittedEffectName, b.HittedEnemyClip) = (EffectConfig.Laser_Hit_S, Sounds.Find("small_blast"));
        });
        // Bare sets up only the bullet, so the area that hurts is added here, as a trigger of
        // radius .9.
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .9f));
        return node;
    }

    /// <summary>
    /// Pitch and filter of the saw both fall over .3 seconds, so the shot gets deeper and darker
    /// together. The second layer is frequency modulation: with a pitch of 96 and a ratio of 2 the
    /// modulator runs at 192, and its effect dies away over .3 seconds.
    /// </summary>
    [Sound("laser2_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(
            new()
            {
                Waveform = Saw,
                Pitch = 880,
                PitchTo = 150,
                PitchSweepTime = .3f,
                Attack = .004f,
                Hold = .05f,
                Release = .3f,
                LowPass = 4200,
                LowPassTo = 700,
                FilterSweepTime = .3f,
                Resonance = 2.5f,
                UnisonVoices = 3,
                Detune = 22,
                UnisonWidth = .8f,
            },
            new()
            {
                Gain = -2,
                Pitch = 96,
                ModulationRatio = 2,
                ModulationDepth = 4,
                ModulationDecay = .3f,
                Hold = .06f,
                Release = .3f,
                Distortion = 1,
            },
            Crack(-8, 3200, .04f),
            Sparks(-16, 240, .25f),
            Thump(0, 140, .2f)
        );
}
