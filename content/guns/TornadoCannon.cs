/*
 * Declares the tornado gun with its sculpt, its bullets, the wind around them and the sound. Both
 * carried forms come from WindGun and both tornadoes from Whirl, so the forms differ only in
 * bullet name, colour, hit effect and the super flag. Whirl joins two things that are both called
 * "whirl": the model that Funnel shapes and the particle effect that Wind describes. The bullet
 * node holds the flight, the push and the collider, while the visible tornado is a separate tree
 * that it gets as BulletEffect.
 */
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.Patches;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The tornado gun, whose tornadoes pass through monsters.</summary>
static class TornadoCannon
{
    [Template("Prefabs/Weapon/weapon_tornado"), Strength(24, 28, Super = 1.32f)]
    static Node Carried() => WindGun(BulletConfig.Bullet_Tornado, super: false);

    [Template("Prefabs/Weapon/weapon_tornado_s")]
    static Node SuperCarried() => WindGun(BulletConfig.Bullet_Tornado_S, super: true);

    [Model("tornado")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0x2fa8a0).Box(V(0, 0, -.08f), V(.044f, .055f, .12f), .03f).Grip(-.09f); // body
        s.Paint(Dark).Cone(V(0, 0, .02f), V(0, 0, .12f), .034f, .030f); // neck
        // A funnel of rings that opens to the front, with a light in the middle.
        for (int i = 0; i < 7; i++)
        {
            // Even rings are pale and odd ones teal. From first to last the radius grows from .026
            // to .101 and z from .13 to .382, while sine and cosine shift each centre by .008 in a
            // turning direction, so that the funnel looks twisted.
            s.Paint(i % 2 == 0 ? 0xd8fff6u : 0x49cfc0u)
                .Ring(V(MathF.Sin(i * 1.1f) * .008f, MathF.Cos(i * 1.1f) * .008f, .13f + i * .042f), .026f + i * .0125f, .012f); // ring
        }
        s.Paint(0x9ffff0, 1.2f).Cone(V(0, 0, .10f), V(0, 0, .30f), .020f, .012f); // eye
        s.Paint(0xf2c23a).BothSides((s, d) => s.Cone(V(.04f * d, 0, -.02f), V(.10f * d, .05f, -.16f), .012f, .005f)); // fins
        return s;
    }

    [Template(BulletFolder + "bullet_tornado")]
    static Node Bullet() => Whirl(0xd8fff4, EffectConfig.Tornado_Hit);

    [Template(BulletFolder + "bullet_tornado_s")]
    static Node SuperBullet() => Whirl(0xb8a8ff, EffectConfig.Tornado_Hit_s);

    [Template(BulletFolder + "bullet_tornadopop_s")]
    static Node WindCurrent() => Beams.Chain(0x9a8aff, damping: .25f);

    /// <summary>
    /// The muzzle at z .42 lies just in front of the last ring of the funnel at .382.
    /// </summary>
    static Node WindGun(string bullet, bool super) =>
        Gun<TornadoGun>(new("tornado", V(0, 0, .42f), .16f, 6, .3f, Flash: 0, Shake: .03f), bullet, "TrySounds/weapon_tornado", range: 4.6f, super: super);

    static Node Whirl(uint color, string hit)
    {
        var look = new Node("whirl");
        // The scale narrows the tornado but keeps its length: the model below is tilted by -90
        // about x, which lays its height along z, where the scale is 1. The turning sits on this
        // parent, so it leaves the model's own tilt alone.
        var funnel = new Node("funnel", look) { LocalScale = new(.7f, .7f, 1) };
        funnel.Add<TurnAndFloat>(t => t.Speed = -900);
        new Node("model", funnel) { LocalAngles = new(-90, 0, 0) }.Add<Model>(m =>
            (m.ModelName, m.Tint, m.Alpha, m.Glow, m.CastsShadow) = ("whirl", color, .8f, .25f, false)
        );
        // Hangs under look and not under funnel, so the wind gets neither the narrowing nor the
        // turning.
        EffectParts.Burst(new(GameConstVal.ParticleName, look), "whirl", color);
        var node = Bullets.Bare<TornadoBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime, b.BulletEffect) = (8.5f, .36f, look);
            // lifts monsters into the air
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (8, 0, .6f);
            (b.HittedEffectName, b.HittedEnemyClip) = (hit, Sounds.Find("ak47_hit"));
        });
        // A trigger reports what it touches without blocking it, which a tornado that passes
        // through monsters relies on.
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .3f));
        return node;
    }

    /// <summary>Three spirals of wind that get wider towards the top.</summary>
    [Model("whirl")]
    static Sculpt Funnel()
    {
        // More steps make the spirals smoother but add shapes to the sculpt; the outline stays,
        // because At divides by steps.
        const int steps = 22;
        var s = new Sculpt().Detail(.06f, .03f).Blend(.02f);
        for (int band = 0; band < 3; band++)
        for (int i = 0; i < steps; i++)
        {
            Vector3 At(int step)
            {
                // t goes from 0 at the foot to 1 at the top. The bands start a third of a turn
                // apart and each winds by 9 radians, about 1.4 turns. The square keeps the foot
                // slim: the radius is .08 at t 0, .29 at .5 and .93 at 1.
                float t = (float)step / steps,
                    a = band * MathF.Tau / 3 + t * 9,
                    r = .08f + .85f * t * t;
                // The sway depends on t alone, so the three bands bend together and keep their
                // distances.
                return V(r * MathF.Cos(a) + .1f * MathF.Sin(t * 7), .06f + 2 * t, r * MathF.Sin(a));
            }
            // The half step measures in the middle of a piece, which makes both ends match: about
            // .055 at i 0 and 21, and .12 halfway up.
            float thick = .05f + .07f * MathF.Sin(MathF.PI * (i + .5f) / steps);
            // Each piece ends at At(i + 1), where the next one begins, so a band has no gaps.
            s.Paint(band == 0 ? 0x8fc8c8u : 0xffffffu).Cone(At(i), At(i + 1), thick, thick); // band
        }
        return s;
    }

    /// <summary>
    /// Three looping layers: smoke, white streaks and falling debris. Rate times longest life
    /// bounds what lives at once: 40 * .6 = 24, 30 * .3 = 9 and 18 * .8, about 14. Smoke and
    /// streaks fade in from an alpha of 0, while debris shows at once.
    /// </summary>
    [ParticleEffect("whirl")]
    static ParticleEffect Wind =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 40,
            Loops = true,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(1.5f, 3.5f),
            Direction = Up,
            Spread = 35,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .35f,
            WidthOverLife = new(.3f, .9f),
            HasRandomRotation = true,
            SpinSpeed = 300,
            ColorsOverLife = [0xd8d0c0, 0xe8f4f0],
            AlphasOverLife = [.0f, .4f, 0],
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.Line,
                    ParticlesPerSecond = 30,
                    Loops = true,
                    LifetimeRange = new(.15f, .3f),
                    SpeedRange = new(4, 7),
                    Spread = 180,
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .7f,
                    WidthOverLife = new(.05f, .02f),
                    Stretch = 8,
                    ColorsOverLife = [0xffffff],
                    AlphasOverLife = [0, .8f, 0],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Shard,
                    ParticlesPerSecond = 18,
                    Loops = true,
                    LifetimeRange = new(.4f, .8f),
                    SpeedRange = new(2, 5),
                    Direction = Up,
                    Spread = 50,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .6f,
                    Gravity = 6,
                    WidthOverLife = new(.14f, .08f),
                    HasRandomRotation = true,
                    SpinSpeed = 600,
                    ColorsOverLife = [0x8a7a5a, 0x5a8a4a],
                    AlphasOverLife = [1, 1, 0],
                },
            ],
        };

    /// <summary>
    /// The third layer is noise kept between 60 and 380, a low rumble that lasts .08 + .1 + .4 =
    /// .58 seconds.
    /// </summary>
    [Sound("TrySounds/weapon_tornado")]
    static SoundRecipe ShotSound() =>
        new(
            Whoosh(0, 350, 1400, .55f),
            Whoosh(-6, 1800, 700, .5f, .12f),
            new()
            {
                Waveform = Noise,
                Gain = -4,
                Attack = .08f,
                Hold = .1f,
                Release = .4f,
                LowPass = 380,
                HighPass = 60,
                TremoloRate = 12,
                TremoloDepth = .7f,
                UnisonVoices = 2,
                UnisonWidth = 1,
            }
        )
        {
            Variants = 3,
            Gain = -5,
        };
}
