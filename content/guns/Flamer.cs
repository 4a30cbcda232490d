/*
 * Builds the flame-thrower, whose visible fire and hurting area are separate things kept in step
 * by a common size. Tongue makes the invisible cone that hurts, while Flames makes the particles
 * and lights. FlameGun creates the weapon and then hands it the flames for firing and the last
 * puff for stopping. Tongue, Flames and LastFlames are public and take a size, so fire of other
 * sizes can be built from the same parts. Particle effects and sounds are found by name.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.Patches;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The flame-thrower.</summary>
static class Flamer
{
    /// <summary>
    /// The weapons differ in the particle effect they name and in the super flag. Size, range,
    /// bullet and sound come from FlameGun and are the same for both.
    /// </summary>
    [Template("Prefabs/Weapon/weapon_firegun"), Strength(16, 10.7, Super = .76f)]
    static Node Carried() => FlameGun("flame_jet", super: false);

    [Template("Prefabs/Weapon/weapon_firegun_s")]
    static Node SuperCarried() => FlameGun("flame_jet_s", super: true);

    [Model("firegun")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0xd0402c).Cone(V(-.055f, -.02f, -.22f), V(-.055f, -.02f, .02f), .048f, .048f); // tanks
        // The second tank keeps the paint of the first. Their centres are .11 apart and their
        // radii add up to .096, so a gap of .014 stays open and they read as two tanks.
        s.Cone(V(.055f, -.02f, -.22f), V(.055f, -.02f, .02f), .048f, .048f);
        s.Paint(0xf0d8b0).Ring(V(-.055f, -.02f, -.10f), .048f, .007f).Ring(V(.055f, -.02f, -.10f), .048f, .007f); // straps
        s.Paint(Steel).Box(V(0, .03f, .05f), V(.026f, .028f, .11f), .012f).Grip(.02f); // body
        s.Cone(V(0, .03f, .14f), V(0, .03f, .38f), .016f, .016f); // pipe
        // The end at z = .47 matters outside the model: FlameGun places the fire at z = .48 and
        // the same height of .03, just in front of it.
        s.Paint(Dark).Cone(V(0, .03f, .38f), V(0, .03f, .47f), .022f, .046f); // nozzle
        // The bore is cut out of the shape, not added to it. It runs on to z = .52, past the end
        // of the nozzle at .47, so that the cut opens the front instead of leaving a closed
        // hollow. The cut has to come after the nozzle it hollows out.
        s.BeginCut().Paint(0x5a2010).Cone(V(0, .03f, .45f), V(0, .03f, .52f), .012f, .034f).EndCut(); // bore
        s.Paint(0xffa030, 1.8f).Ball(V(0, -.03f, .45f), V(.012f, .016f, .016f)); // pilot light
        // The pipe ends at z = .43 and y = -.035, right behind the pilot light at z = .45, so the
        // light seems to be fed by it.
        s.Paint(Dark).Cone(V(0, -.02f, .18f), V(0, -.035f, .43f), .007f, .007f); // pipe of the pilot light
        return s;
    }

    /// <summary>
    /// At Small = .27 the cone is 4.6 * .27 = 1.24 long and 2.2 * .27 = .59 wide at its far end.
    /// </summary>
    [Template(BulletFolder + "bullet_firegun")]
    static Node Flame() => Tongue(Small);

    /// <summary>The area in which a flame hurts, relative to the size of the hero's flame-thrower.</summary>
    public static Node Tongue(float size)
    {
        // The bullet lives for only .1 seconds, so it acts as a brief area of harm and not as
        // something that flies. The clip is looked up by name and has to match the burning sound
        // below.
        var node = Bullets.Bare<FireGunBullet>(b =>
            (b.m_LiveTime, b.HittedEffectName, b.HittedEnemyClip) = (.1f, EffectConfig.Firegun_Hit, Sounds.Find("TrySounds/weapon_firegun-burn"))
        );
        // Length and far width grow with size, but the near width stays at .5. Below a size of
        // about .23 the far end would be the narrower one, since 2.2 * .23 is about .5.
        node.Add<ConeCollider>(c => (c.IsTrigger, c.Length, c.StartWidth, c.EndWidth) = (true, FlameLength * size, .5f, FlameWidth * size));
        return node;
    }

    /// <summary>
    /// Shares its burning sound with the hits of the flame itself.
    /// </summary>
    [Template(BulletFolder + "bullet_firegun_s_vestigital")]
    static Node BurningGround() => Patch<FireGunBullet_Vestigtal>(.3f, "ground_fire", "TrySounds/weapon_firegun-burn");

    /// <summary>
    /// Measures of a flame of size 1. The collider is computed from them but the particles are not:
    /// their reach follows from speed, lifetime and drag in the recipes, so both have to be changed
    /// together.
    /// </summary>
    const float FlameLength = 4.6f,
        FlameWidth = 2.2f;

    /// <summary>The size of the hero's flame and its range. The gun's step multiplies it by two to three.</summary>
    const float Small = .27f;

    /// <summary>
    /// Makes the weapon first and then fills in its two effects, which live on the FireGun
    /// component and not in the general gun settings.
    /// </summary>
    static Node FlameGun(string flame, bool super)
    {
        // V(0, .03f, .48f) lies .01 in front of the nozzle of the model. Flash is 0 because the
        // stream of fire already marks the muzzle.
        var gun = Gun<FireGun>(new("firegun", V(0, .03f, .48f), .02f, 1, .12f, Flash: 0), "bullet_firegun", "firegun_fire", range: 1.7f, super: super);
        // Gun was asked for a FireGun, so the component is expected to be there; a missing one
        // would fail at the assignment. Both effects get Small, the size that the bullet template
        // uses, so sight and harm agree.
        var part = gun.Get<FireGun>()!;
        (part.FireBulletEffect, part.m_StopEffect) = (Flames(flame, Small), LastFlames(Small));
        return gun;
    }

    /// <summary>The visible flames of a <see cref="Tongue"/> of this size.</summary>
    public static Node Flames(string recipe, float size)
    {
        // The gun scales the outer node to the size of its bullet.
        var flames = new Node("flames");
        // The size goes on this inner node because the gun sets the scale of the outer one and
        // would overwrite it. The two multiply: an outer scale of 2 with Small gives 2 * .27 =
        // .54.
        var jet = new Node("jet", flames) { LocalScale = new(size) };
        EffectParts.Burst(new(GameConstVal.ParticleName, jet), recipe);
        // The lights stand at x = .7, 2.0 and 3.3, all within the flame length of 4.6. They are
        // children of the jet, so their places shrink and grow with it; at Small alone they come
        // to about .19, .54 and .89.
        for (int i = 0; i < 3; i++)
            new Node("light", jet) { LocalPosition = new(.7f + 1.3f * i, 0, -.2f) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (0xff9030, 5, 1.5f));
        return flames;
    }

    /// <summary>
    /// Gives the closing puff the same size as the flames, so that it does not jump in scale when
    /// the fire stops.
    /// </summary>
    public static Node LastFlames(float size) => EffectParts.Single("flame_end", .8f, size);

    /// <summary>
    /// Without drag the fastest smoke would travel 12.5 * .5 = 6.25. Drag shortens that towards the
    /// flame length of 4.6, so speed, lifetime and drag have to be balanced against that constant.
    /// SuperJet copies this recipe and replaces a few values, so lifetime, spread and drag set here
    /// apply to it too.
    /// </summary>
    [ParticleEffect("flame_jet")]
    static ParticleEffect Jet =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 95,
            Loops = true,
            LifetimeRange = new(.34f, .50f),
            SpeedRange = new(9, 12.5f),
            Direction = Ahead,
            Spread = 10,
            Drag = 1.1f,
            Gravity = -1.5f,
            WidthOverLife = new(.16f, 1.5f),
            HasRandomRotation = true,
            SpinSpeed = 60,
            ColorsOverLife = [0xfff6c0, 0xffc040, 0xff7a1c, 0xb8341a, 0x4a3a40],
            AlphasOverLife = [.9f, .9f, .85f, .55f, 0],
            SubEffects =
            [
                new()
                {
                    // The order of this list matters, because SuperJet picks entries by index: 0
                    // is this glow and 1 the sparks, while the star at the end is left out.
                    // Inserting an entry before them would give the super flame the wrong layers.
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 60,
                    Loops = true,
                    LifetimeRange = new(.22f, .38f),
                    SpeedRange = new(9, 13),
                    Direction = Ahead,
                    Spread = 7,
                    Drag = 1,
                    WidthOverLife = new(.3f, 1.7f),
                    ColorsOverLife = [0xffe890, 0xff7a20],
                    AlphasOverLife = [.75f, 0],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 36,
                    Loops = true,
                    LifetimeRange = new(.35f, .7f),
                    SpeedRange = new(7, 13),
                    Direction = Ahead,
                    Spread = 16,
                    Drag = 1.5f,
                    Gravity = -2,
                    WidthOverLife = new(.10f, .03f),
                    Stretch = 2.5f,
                    ColorsOverLife = [0xfff0a0, 0xff8020],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 30,
                    Loops = true,
                    LifetimeRange = new(.04f, .06f),
                    SpeedRange = default,
                    WidthOverLife = new(.7f, .4f),
                    HasRandomRotation = true,
                    ColorsOverLife = [0xbfe0ff, 0x5a9aff],
                    AlphasOverLife = [.9f, 0],
                    Additive = true,
                },
            ],
        };

    // Three times as large, so it uses finer particles, and no star at the muzzle.
    [ParticleEffect("flame_jet_s")]
    static ParticleEffect SuperJet =>
        Jet with
        {
            ParticlesPerSecond = 130,
            SpeedRange = new(6, 9),
            WidthOverLife = new(.10f, .8f),
            ColorsOverLife = [0xf0f8ff, 0x9ad8ff, 0xffa83a, 0xff4a1a, 0x4a3a40],
            SubEffects =
            [
                Jet.SubEffects[0] with
                {
                    SpeedRange = new(6, 9),
                    WidthOverLife = new(.14f, .9f),
                },
                Jet.SubEffects[1] with
                {
                    WidthOverLife = new(.05f, .01f),
                },
            ],
        };

    /// <summary>
    /// A single burst of five puffs instead of a steady stream, so the effect runs out by itself
    /// after at most .6 seconds. Strong drag makes them slow down soon, and they drift as they
    /// fade.
    /// </summary>
    [ParticleEffect("flame_end")]
    static ParticleEffect LastFlame =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 5,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(1, 5),
            Direction = Ahead,
            Spread = 14,
            Drag = 3,
            Gravity = -2,
            WidthOverLife = new(.2f, .8f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffc050, 0xe05a1c, 0x5a4a4c],
            AlphasOverLife = [.9f, .6f, 0],
        };

    /// <summary>
    /// A dull roar, whose filter closes from 1500 to 500, lies beneath a hiss that keeps only what
    /// is above 3200 and is 13 lower in gain. The tremolo of the roar makes it flutter, and the
    /// sparks add crackle.
    /// </summary>
    [Sound("firegun_fire")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(
            new()
            {
                Waveform = Noise,
                Attack = .04f,
                Hold = .12f,
                Release = .3f,
                LowPass = 1500,
                LowPassTo = 500,
                FilterSweepTime = .35f,
                HighPass = 110,
                TremoloRate = 17,
                TremoloDepth = .4f,
                UnisonVoices = 2,
                UnisonWidth = .9f,
                Distortion = 1,
            },
            new()
            {
                Waveform = Noise,
                Gain = -13,
                Attack = .03f,
                Hold = .1f,
                Release = .2f,
                HighPass = 3200,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-10, 70, .4f, 0, 700)
        );

    /// <summary>
    /// Used for hits by the flame, for its burning ground and for the trail of the fire crossbow,
    /// so a change is heard in all three. The filter takes .8 of the .9 seconds to close, which
    /// lets the fire die down slowly.
    /// </summary>
    [Sound("TrySounds/weapon_firegun-burn")]
    static SoundRecipe Burning() =>
        new(
            new()
            {
                Waveform = Noise,
                Attack = .1f,
                Hold = .3f,
                Release = .5f,
                LowPass = 750,
                LowPassTo = 300,
                FilterSweepTime = .8f,
                HighPass = 80,
                TremoloRate = 9,
                TremoloDepth = .5f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            },
            Sparks(-2, 45, .9f, 0, 1100)
        )
        {
            // Several patches can burn at once. The limit of three voices keeps them from piling
            // up, and the variants keep repeats from sounding identical.
            Variants = 3,
            Gain = -11,
            MaxVoices = 3,
        };
}
