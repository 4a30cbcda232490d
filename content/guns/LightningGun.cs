/*
 * Defines the lightning gun in a plain and a super form: the carried weapon, its shape, its bullet
 * and its sound. The carried nodes name their bullet through BulletConfig and their sound by the
 * string that ShotSound is registered under. With then hangs a visible beam on the gun, while
 * Current builds the bullet and, through Chain, the link for the jumps. Beam and bullet get their
 * colour separately, so a new colour has to be set in both places.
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

/// <summary>The lightning gun, whose lightning jumps from monster to monster.</summary>
static class LightningGun
{
    /// <summary>
    /// Both forms share this. The point at z .47 lies on the rod's axis, inside the front of the
    /// spark ball, which reaches .44 + .042 = .482. If the shape gets longer or shorter, move this
    /// point too.
    /// </summary>
    static readonly Build Handling = new("elecgun", V(0, .005f, .47f), .03f, 1, .12f, .85f) { Fire = Glow, Color = 0x6ad0ff };

    /// <summary>
    /// The blue 0x4ab8ff is the one that Bullet passes to Current, so the beam from the muzzle and
    /// the jumps after it look like one bolt.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_elecgun"), Strength(54, Super = 1.9f)]
    static Node Carried() => Gun<ElecgunGun>(Handling, BulletConfig.Bullet_Elecgun, "TrySounds/weapon_elecgun", range: 4.4f).With(Beams.Bolt(0x4ab8ff, 1.1f));

    [Template("Prefabs/Weapon/weapon_elecgun_s")]
    static Node SuperCarried() =>
        Gun<ElecgunGun>(Handling, BulletConfig.Bullet_Elecgun_S, "TrySounds/weapon_elecgun", range: 4.2f, super: true).With(Beams.Bolt(0xb06aff, 1.4f));

    [Model("elecgun")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x2f6fa8).Box(V(0, 0, -.04f), V(.045f, .055f, .14f), .022f); // body
        s.Paint(0xffd23a).Box(V(0, -.005f, -.19f), V(.034f, .045f, .03f), .012f).Grip(); // battery
        s.Paint(Dark).Cone(V(0, .005f, .1f), V(0, .005f, .40f), .017f, .014f); // rod
        // The five rings stand at z .14 to .32, and their radius shrinks from .044 to .028 towards
        // the spark.
        for (int i = 0; i < 5; i++)
            s.Paint(0xd0803a).Ring(V(0, .005f, .14f + i * .045f), .044f - i * .004f, .011f); // coil
        s.Paint(0x8feaff, 1.8f).Ball(V(0, .005f, .44f), .042f); // spark
        s.Paint(Steel)
            .BothSides(
                (s, d) =>
                {
                    // The second cone starts at the very point and radius, .009, where the first
                    // ends, so the horn bends back towards the spark without a gap or a step.
                    s.Cone(V(.05f * d, .005f, .06f), V(.085f * d, .005f, .30f), .010f, .009f); // horns
                    s.Cone(V(.085f * d, .005f, .30f), V(.055f * d, .005f, .43f), .009f, .006f);
                }
            );
        return s;
    }

    /// <summary>
    /// Takes the defaults of Current, a reach of 4 and a damping of .75, so a change to those
    /// defaults changes this bullet.
    /// </summary>
    [Template(BulletFolder + "bullet_elecgun")]
    static Node Bullet() => Current(0x4ab8ff);

    // It jumps to more monsters, so it has a shorter range, or the last ones would be off screen. Each jump halves its damage: it hits a boss hard, and still clears a
    // crowd no sooner than other guns.
    [Template(BulletFolder + "bullet_elecgun_s")]
    static Node SuperBullet() => Current(0xb06aff, reach: 3.4f, damping: .5f);

    /// <summary>
    /// Builds the bullet and fills it in the callback. Reach goes into m_Length alone, while
    /// m_BaseLength takes the shared Length. Damping isn't kept on this bullet: it goes to Chain,
    /// along with the colour.
    /// </summary>
    public static Node Current(uint color, float reach = 4, float damping = .75f) =>
        Bullets.Bare<ElecNewBullet>(b =>
        {
            (b.m_Length, b.m_BaseLength, b.m_EffectTime, b.m_ShowTime) = (reach, Length, 0, 0);
            (b.HittedEffectName, b.HittedWallEffectName) = (EffectConfig.Elecgun_Hit, EffectConfig.Elecgun_HitWall);
            b.HittedEnemyClip = Sounds.Find("elegunhit");
            b.LinkBullet = Chain(color, damping);
        });

    /// <summary>Adds the visible beam between the muzzle and the target.</summary>
    static Node With(this Node gun, Node beam)
    {
        // The node must already carry a Gun component, so With comes after Gun<T> in the chain. It
        // returns the same node, not a copy.
        gun.Get<Gun>()!.FireBulletEffect = beam;
        return gun;
    }

    /// <summary>
    /// Two synthesised voices lie under three ready-made tones. The second voice falls from 1700 to
    /// 420 within .1 seconds, sooner than its release of .17 ends, so it is heard to settle on the
    /// low pitch. Louder comes last and raises the finished mix.
    /// </summary>
    [Sound("TrySounds/weapon_elecgun")]
    static SoundRecipe ShotSound() =>
        GunSounds
            .Shot(
                new()
                {
                    Waveform = Square,
                    Gain = -5,
                    Pitch = 118,
                    PitchDrift = 5,
                    Hold = .06f,
                    Release = .16f,
                    HighPass = 500,
                    LowPass = 5000,
                    TremoloRate = 61,
                    TremoloDepth = .8f,
                    Distortion = 2,
                },
                new()
                {
                    Gain = -5,
                    Pitch = 1700,
                    PitchTo = 420,
                    PitchSweepTime = .1f,
                    ModulationRatio = 1.41f,
                    ModulationDepth = 5,
                    PitchDrift = 6,
                    Release = .17f,
                },
                Sparks(0, 420, .22f, 0, 2200),
                Crack(-7, 3400, .03f),
                Thump(-7, 120, .1f)
            )
            .Louder(3);
}
