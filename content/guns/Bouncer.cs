/*
 * Builds the bounce gun in two forms, the ball each one fires, and their model, trail and sound.
 * Both forms share Handling and differ in the bullet path and the super flag. Ball makes two
 * bullets at once: the one that leaves the gun and, held inside it, the BouncePopBullet for the
 * jumps after it. The local Set gives both the same flight, push, effects and look, so the jumps
 * look like one ball going on.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.Sounding.Tones;
using static Vornic.Content.Weapons;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The bounce gun, whose rubber balls jump from monster to monster.</summary>
static class Bouncer
{
    /// <summary>
    /// Shared by both forms, so a change here alters the two guns together. Its name is also the
    /// one on the model below.
    /// </summary>
    static readonly Build Handling = new("bouncegun", V(0, .01f, .38f), .14f, 9, .26f, .70f) { Fire = Glow, Color = 0x7dff8a };

    [Template("Prefabs/Weapon/weapon_bouncegun"), Strength(33, 37, 44, Super = .91f)]
    static Node Carried() => Gun<BounceGun>(Handling, "bullet_bouncegun", "TrySounds/weapon_bouncegun", range: 4.1f);

    [Template("Prefabs/Weapon/weapon_bouncegun_s")]
    static Node SuperCarried() => Gun<BounceGun>(Handling, "bullet_bouncegun_s", "TrySounds/weapon_bouncegun", range: 4.1f, super: true);

    [Model("bouncegun")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0xff8a2a).Box(V(0, 0, -.05f), V(.046f, .052f, .12f), .03f).Grip(); // body
        s.Paint(Dark).Cone(V(0, .01f, .06f), V(0, .01f, .28f), .046f, .046f); // barrel
        s.Paint(0xff8a2a).Cone(V(0, .01f, .28f), V(0, .01f, .34f), .050f, .064f); // mouth
        // Starts inside the mouth at z .32 and runs on to .42, well past the rim at .34, so that
        // the cut opens the front and leaves no skin over it.
        s.BeginCut().Paint(Dark).Cone(V(0, .01f, .32f), V(0, .01f, .42f), .046f, .046f).EndCut(); // bore
        // Drawn after EndCut, so the ball in the mouth isn't cut away. Its radius of .040 fits the
        // .046 bore.
        s.Paint(0x4fe06a, .5f).Ball(V(0, .01f, .345f), .040f).Ball(V(0, .085f, -.10f), .044f).Ball(V(0, .090f, -.01f), .044f); // balls
        s.Ball(V(0, .085f, .08f), .044f);
        s.Paint(Light).Cone(V(-.05f, .05f, -.14f), V(-.05f, .05f, .12f), .008f, .008f); // rails
        s.Cone(V(.05f, .05f, -.14f), V(.05f, .05f, .12f), .008f, .008f);
        return s;
    }

    [Template(BulletFolder + "bullet_bouncegun")]
    static Node Bullet() => Ball(0x4fe06a, hop: 1.4f);

    [Template(BulletFolder + "bullet_bouncegun_s")]
    static Node SuperBullet() => Ball(0xff7ac8, hop: 1.1f);

    static Node Ball(uint color, float hop)
    {
        // Runs once for each of the two bullets, so each gets a Rubber node of its own. Speed 15
        // for .22 s carries a ball 3.3 units before it expires.
        void Set(BaseBullet b)
        {
            (b.m_Speed, b.m_LiveTime, b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (15, .22f, 6, 2, .18f);
            (b.HittedEffectName, b.HittedWallEffectName) = (EffectConfig.Bouncegun_Hit, EffectConfig.Bouncegun_HitWall);
            b.HittedEnemyClip = Sounds.Find("TrySounds/weapon_bouncegun");
            b.BulletEffect = Rubber(color);
        }
        var ball = Bullets.Bare<BounceBullet>(b =>
        {
            Set(b);
            // Set is handed over as it stands, since this bullet needs nothing more than the
            // shared values; its jump settings follow once it exists.
            b.BouncePopBullet = Bullets.Bare<BouncePopBullet>(Set);
            // Short jumps that lose damage, so that the ball stays among the monsters in front of the hero.
            var hops = b.BouncePopBullet.Get<BouncePopBullet>()!;
            (hops.BounceRange, hops.Damping) = (hop, .5f);
        });
        // Slightly taller than the ball looks: Rubber draws it .13 * 1.3 * 2, about .34 across,
        // against .36 here.
        ball.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, .36f)));
        return ball;
    }

    static Node Rubber(uint color)
    {
        var ball = new Node("ball");
        ball.Add<Reused>();
        // Model and particles are both white and take the colour as a tint, so green and pink
        // balls share one shape and one effect.
        new Node("model", ball) { LocalScale = new(1.3f) }.Add<Model>(m => (m.ModelName, m.Tint, m.Glow) = ("shot_ball", color, .35f));
        new Node(GameConstVal.ParticleName, ball).Add<Particles>(p => (p.EffectName, p.Tint) = ("ball_trail", color));
        return ball;
    }

    [Model("shot_ball")]
    static Sculpt BallShape() => Guns.Gun().Paint(0xffffff).Ball(V(0, 0, 0), .13f);

    /// <summary>
    /// At 70 a second, each living .16 to .22 s, some 11 to 15 dots are alive at a time. They
    /// shrink and fade, which tapers the tail.
    /// </summary>
    [ParticleEffect("ball_trail")]
    static ParticleEffect BallTrail =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 70,
            Loops = true,
            LifetimeRange = new(.16f, .22f),
            SpeedRange = default,
            WidthOverLife = new(.34f, .06f),
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [.7f, 0],
            Additive = true,
        };

    /// <summary>
    /// Heard at the shot and again at each hit on a monster, because Set looks up this same name.
    /// The first voice climbs from 260 to 620; the second enters at .05 s and drops from 900 to
    /// 420, which makes the boing.
    /// </summary>
    [Sound("TrySounds/weapon_bouncegun")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(
            new()
            {
                Pitch = 260,
                PitchTo = 620,
                PitchSweepTime = .07f,
                ModulationRatio = 1,
                ModulationDepth = 1.2f,
                Release = .16f,
            },
            new()
            {
                Waveform = Triangle,
                Gain = -6,
                StartTime = .05f,
                Pitch = 900,
                PitchTo = 420,
                PitchSweepTime = .08f,
                Release = .12f,
            },
            Crack(-10, 2600, .02f),
            Thump(-3, 180, .1f)
        );
}
