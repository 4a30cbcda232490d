/*
 * Builds the explosive crossbow, which fires a row of bolts, together with two explosions that
 * exist as templates of their own. Form makes both carried weapons and varies the number of bolts
 * and their row. Blast makes both explosions: a short-lived root node to which Rockets.Area adds
 * the hurting area and its effect. The bolt, its smoke trail, the model and the sound are tied
 * together by name.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Crossbows;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;

namespace Vornic.Content;

/// <summary>The explosive crossbow.</summary>
static class ExplosiveCrossbow
{
    /// <summary>
    /// Form receives the number of bolts, 3 here, and picks the matching Row value from the super
    /// flag. Damage depends on that number, so the Strength values have to be weighed again when it
    /// changes.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_boomcrossbow"), Strength(8.7, Super = .38f)]
    static Node Carried() => Form(bolts: 3, super: false);

    /// <summary>
    /// With 14 bolts instead of 3, Form passes .03 to Row instead of .09. Range, charge, model and
    /// sound stay the same as for the ordinary weapon.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_boomcrossbow_s")]
    static Node SuperCarried() => Form(bolts: 14, super: true);

    // Several weak bolts instead of one strong one: all their explosions hurt a boss, while the fire that spreads in a crowd only has the damage of
    // one.
    static Node Form(int bolts, bool super) =>
        Bow<BoomCrossbowGun>("boomcrossbow", "TrySounds/weapon_boomcrossbow", range: 4.2f, charge: .4f, super: super).Row(super ? .03f : .09f, bolts);

    [Model("boomcrossbow")]
    static Sculpt Shape()
    {
        var s = Bow(0x4a4f3a, Steel, 0xd8452c, V(.25f, 0, .22f), .024f);
        // Equal radii at both ends turn the cone into a cylinder.
        s.Paint(0xd8452c).Cone(V(0, .040f, .31f), V(0, .040f, .39f), .044f, .044f); // charge
        // The band sits at z = .35, halfway between the ends at .31 and .39. Its radius of .046 is
        // just above the .044 of the charge, so it stands out from the surface.
        s.Paint(0xffd23a).Ring(V(0, .040f, .35f), .046f, .009f); // band
        s.Paint(Dark).Cone(V(0, .040f, .42f), V(0, .040f, .46f), .020f, .012f); // fuse
        s.Paint(0xd8452c).Disc(V(0, -.085f, .09f), .062f, .036f, .014f, V(0, 90, 0)); // drum
        // The hub shares the centre and rotation of the drum. Its depth of .042 exceeds the drum's
        // .036, so it shows on both faces instead of vanishing inside.
        s.Paint(0xffd23a).Disc(V(0, -.085f, .09f), .026f, .042f, .01f, V(0, 90, 0)); // hub
        return s;
    }

    /// <summary>
    /// "bolt_fuse" has to match the particle effect below. The explosions are not set up here: each
    /// has a template path of its own, taken from the skill configuration.
    /// </summary>
    [Template(BulletFolder + "bullet_boomcrossbow")]
    static Node Bullet() => Bolt<BoomCrossBowBullet>(Fuse, "bolt_fuse", Sting, EffectConfig.Crossbow_Hit, reach: 3).Slim();

    [Template(WeaponBoomcrossbowGunSkillCfg.ExplodeBullet)]
    static Node BoltExplosion() => Blast<BoomCrossBoRocketExplodeBullet>(.45f, EffectConfig.Boomcrossbow_Hit);

    /// <summary>
    /// Its radius of 1 is more than twice the .45 of the bolt's explosion, and it has its own
    /// effect and bullet type.
    /// </summary>
    [Template(WeaponBoomcrossbowGunSkillCfg.FireBuffExplodeBullet)]
    static Node LastFire() => Blast<BoomCrossBowExplodeByBuff>(1, EffectConfig.Boomcrossbow_Death);

    /// <summary>
    /// T has to be a RocketExplode with a parameterless constructor. The radius and effect are the
    /// only other differences between the explosions, so a change here affects both.
    /// </summary>
    static Node Blast<T>(float radius, string effect)
        where T : RocketExplode, new()
    {
        var root = new Node();
        // The life of the node is read from RocketExplode instead of being written as a number, so
        // it follows the time for which the explosion hurts.
        root.Add<Fleeting>(f => f.Seconds = RocketExplode.HurtSeconds);
        Rockets.Area<T>(root, radius, effect);
        return root;
    }

    /// <summary>
    /// Each puff widens from .16 to .5 while its alpha falls to 0, so it dissolves instead of
    /// popping out. At 45 per second and at most .7 seconds of life, about 32 puffs exist at once.
    /// </summary>
    [ParticleEffect("bolt_fuse")]
    static ParticleEffect FuseTrail =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 45,
            Loops = true,
            LifetimeRange = new(.35f, .7f),
            SpeedRange = new(.1f, .5f),
            WidthOverLife = new(.16f, .5f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffc070, 0x8a8078, 0x6a6872],
            AlphasOverLife = [.9f, .5f, 0],
            SubEffects =
            [
                new()
                {
                    // The sparks live .3 seconds at most, less than the shortest smoke at .35.
                    // They therefore stay close to the bolt while the smoke marks the path behind
                    // it.
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 60,
                    Loops = true,
                    LifetimeRange = new(.1f, .3f),
                    SpeedRange = new(1, 3.5f),
                    Spread = 180,
                    Gravity = 8,
                    WidthOverLife = new(.08f, .02f),
                    Stretch = 2.5f,
                    ColorsOverLife = [0xfff0a0, 0xff7020],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// Form passes this same name to Bow, so both carried weapons share the sound, and renaming it
    /// means changing both places.
    /// </summary>
    [Sound("TrySounds/weapon_boomcrossbow")]
    static SoundRecipe ShotSound() => GunSounds.Bow(Thump(2, 150, .2f), Tail(-10, 1200, .3f));
}
