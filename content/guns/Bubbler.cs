/*
 * Builds the bubble gun, the bubble it fires, the larger bubble that closes around a struck
 * monster, and the puddle, with their art and sound. A hit runs through several templates: Bubble
 * names Mark as its effect on an enemy, and Mark carries the explosion that belongs to it. Sphere
 * draws both bubbles from the single Skin sprite. Effects, sprites and sounds are found by the
 * names in their attributes, so renaming one means changing its users too.
 */
using Vornic.Content.Sounding;
using Vornic.Weapon;
using static Vornic.Content.Bullets;
using static Vornic.Content.Guns;
using static Vornic.Content.Patches;
using static Vornic.Content.People;
using static Vornic.Content.Weapons;
using static Vornic.Engine.Waveform;

namespace Vornic.Content;

/// <summary>The bubble gun, whose bubbles fly to a monster and burst there.</summary>
static class Bubbler
{
    [Template("Prefabs/Weapon/weapon_bubble"), Strength(12.7, 12.9, 15.3, Super = 1.62f)]
    static Node Carried() => Form(super: false);

    [Template("Prefabs/Weapon/weapon_bubble_s")]
    static Node SuperCarried() => Form(super: true);

    [Model("bubble")]
    static Sculpt Shape()
    {
        var s = Gun();
        s.Paint(0xff7ab8).Box(V(0, .005f, -.03f), V(.040f, .050f, .13f), .035f).Grip(-.04f, 0xfff0f6); // body
        s.Paint(0xfff0f6).Cone(V(0, .01f, .1f), V(0, .01f, .22f), .030f, .026f); // barrel
        s.Paint(0xffd84a).Cone(V(0, .01f, .22f), V(0, .01f, .30f), .028f, .066f); // funnel
        // Narrower than the funnel all along, so a wall remains: at the rim, z .30, the cut has a
        // radius of .030 and the funnel .066. It runs on to .36 to leave the front open.
        s.BeginCut().Paint(0xd88a1a).Cone(V(0, .01f, .28f), V(0, .01f, .36f), .020f, .060f).EndCut(); // bore
        // The first bubble comes after EndCut and so stays whole. It reaches from z .291 to .379,
        // half seated in the funnel.
        s.Paint(0x7fe4ff, .7f).Ball(V(0, .135f, -.05f), V(.070f, .075f, .070f)).Ball(V(0, .01f, .335f), .044f); // tank and first bubble
        s.Ball(V(.055f, .08f, .40f), .024f); // small bubble
        s.Paint(0xffffff, .5f).Ball(V(.025f, .165f, -.012f), V(.018f, .016f, .01f)); // glint
        // Turned 90 degrees about x to lie flat. The tank's lowest point is at y .06, so a disc at
        // .066 covers the seam between tank and body.
        s.Paint(0xffd84a).Disc(V(0, .066f, -.05f), .046f, .012f, .006f, V(90, 0, 0)); // collar
        return s;
    }

    [Template(BulletFolder + "bullet_bubble")]
    static Node Bubble()
    {
        var look = new Node("bubble");
        // Half of .62 is .31, a little less than the trigger's radius of .38 below, so a bubble
        // already bursts on a near miss.
        Sphere(look, .62f, .95f);
        EffectParts.Burst(new(GameConstVal.ParticleName, look), "bubble_trail");
        look.Add<Reused>();
        var node = Bullets.Bare<BubbleBullet>(b =>
        {
            // Takes the look itself, where Bullets.Shot would set BulletEffect. Coming first, it
            // leaves the last word to the values below: 10 units a second for .65 s is 6.5 units
            // of flight, against a range of 4.3, which leaves room for a curved path.
            Rockets.Seek(b, look);
            (b.m_Speed, b.m_LiveTime) = (10, .65f);
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (2, .5f, .3f);
            (b.HittedEnemyEffect, b.HittedWallEffectName) = (Templates.Find("Prefabs/Effect/weapon/bubble_mark"), EffectConfig.Bubble_Hit_Wall);
            b.HittedEnemyClip = Sounds.Find("TrySounds/weapon_bubble");
        });
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, .38f));
        return node;
    }

    [Template(BulletFolder + "bubble_explode_water")]
    static Node Water() => Patch<BubbleExplodeWater>(1, "puddle", "");

    /// <summary>
    /// Both forms share the build, bullet, sound, range and charge; super is the one thing that
    /// differs. The build's name is that of the model above.
    /// </summary>
    static Node Form(bool super) =>
        Gun<BubbleGun>(
            new("bubble", V(0, .01f, .36f), .06f, 4, .25f, Flash: 0),
            BulletConfig.Bullet_Dubble,
            "TrySounds/weapon_bubble",
            range: 4.3f,
            charge: .4f,
            super: super
        );

    const float BubbleSeconds = .35f;

    /// <summary>The bubble around a monster.</summary>
    [Template("Prefabs/Effect/weapon/bubble_mark")]
    static Node Mark()
    {
        var mark = new Node();
        // About three times the flying bubble's .62, so that it encloses the monster.
        Sphere(mark, 1.9f, .85f);
        mark.Add<BubbleEffectNode>(b =>
        {
            b.LiveTime = BubbleSeconds;
            // A node of its own, not a child of the mark: the component holds it by reference. It
            // must exist before Area can fill it.
            b.ExplodeBullet = new();
            var burst = Rockets.Area<RocketExplode>(b.ExplodeBullet, 1, EffectConfig.Bubble_BaoZha);
            burst.Get<RocketExplode>()!.HittedEnemyClip = Sounds.Find("bubble_pop");
        });
        return mark;
    }

    /// <summary>
    /// Adds the bubble as a child, so the caller's node stays free for other parts and components.
    /// The picture is flat and faces the camera, which lets it pass for a ball from any side.
    /// </summary>
    static void Sphere(Node on, float width, float alpha)
    {
        var sphere = new Node("sphere", on);
        sphere.Add<SpriteView>(s => (s.Sprite, s.Size, s.Alpha, s.FacesCamera, s.Order) = (Sprites.Find("Effect/water_bubble"), new(width), alpha, true, 12));
        sphere.Add<Wobbling>();
    }

    [Sprite("Effect/water_bubble", 192, 192)]
    static void Skin(Brush b)
    {
        // Order matters, as later strokes cover earlier ones: body, rim, coloured arcs, then
        // highlights. The body goes from .10 opaque in the middle to .55 at the edge, so a monster
        // inside stays visible. The radius of 88 around 96 keeps 8 pixels clear of the border, so
        // the rim isn't clipped.
        b.RadialGradient(Brush.Rgb(0x9fe8ff, .10f), Brush.Rgb(0x58c8ff, .55f), 96, 96, 88)
            .Dot(96, 96, 88)
            .Ink(0xd8f8ff, .95f)
            .Ring(96, 96, 86, 5)
            .Ink(0xff9ae0, .55f)
            .Arc(96, 96, 78, 20, 70, 7)
            .Ink(0xfff0a0, .5f)
            .Arc(96, 96, 70, 35, 50, 5)
            .Ink(0xffffff, .95f)
            .Oval(64, 56, 19, 12)
            .Ink(0xffffff, .8f)
            .Dot(40, 84, 6);
    }

    /// <summary>
    /// Slow on purpose of its numbers: 14 a second over a flight of .65 s gives about nine rings.
    /// Negative gravity makes them rise, and they widen as they fade.
    /// </summary>
    [ParticleEffect("bubble_trail")]
    static ParticleEffect Foam =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            ParticlesPerSecond = 14,
            Loops = true,
            LifetimeRange = new(.3f, .6f),
            SpeedRange = new(.2f, .6f),
            EmitterShape = EmitterShape.Box,
            EmitterSize = .2f,
            Gravity = -.5f,
            WidthOverLife = new(.10f, .16f),
            ColorsOverLife = [0xd8f8ff],
            AlphasOverLife = [.9f, 0],
        };

    /// <summary>
    /// The first ring starts at 1.6, just inside Mark's 1.9 wide bubble, and grows to 3.2, so it
    /// seems to come from the skin. The flash preset is copied and given three more layers: drops,
    /// a soft glow and a ring flat on the ground.
    /// </summary>
    [ParticleEffect("bubble_burst")]
    static ParticleEffect Burst =>
        EffectParts.Flash(ParticleSprite.Ring, life: new(.22f, .24f), width: new(1.6f, 3.2f), 0xc8f4ff) with
        {
            SubEffects =
            [
                new()
                {
                    // With gravity 13, a drop thrown straight up at 2.5 turns after .19 s and
                    // falls back within its life; one at 6 needs .46 s and may vanish near its
                    // top.
                    Sprite = ParticleSprite.Dot,
                    BurstCount = 18,
                    LifetimeRange = new(.3f, .55f),
                    SpeedRange = new(2.5f, 6),
                    Direction = Up,
                    Spread = 100,
                    Gravity = 13,
                    WidthOverLife = new(.15f, .06f),
                    Stretch = 1.5f,
                    ColorsOverLife = [0xe8fbff, 0x58c0f0],
                    AlphasOverLife = [1, 1, 0],
                },
                EffectParts.Flash(ParticleSprite.SoftDot, life: new(.12f, .14f), width: new(2.4f, 3), 0x8fe0ff) with
                {
                    AlphasOverLife = [.7f, 0],
                },
                EffectParts.Flash(ParticleSprite.Ring, life: new(.34f, .36f), width: new(.8f, 3.6f), 0x9fe8ff) with
                {
                    FlatOnGround = true,
                    AlphasOverLife = [.8f, 0],
                },
            ],
        };

    /// <summary>
    /// Each disc fades in and out again, and 10 a second living .5 to .7 s keep five to seven
    /// overlapping, so the puddle looks steady though its parts come and go.
    /// </summary>
    [ParticleEffect("puddle")]
    static ParticleEffect Puddle =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 10,
            Loops = true,
            LifetimeRange = new(.5f, .7f),
            SpeedRange = default,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .2f,
            FlatOnGround = true,
            WidthOverLife = new(.9f, 1),
            ColorsOverLife = [0x4ab0f0],
            AlphasOverLife = [0, .55f, 0],
            SubEffects =
            [
                new()
                {
                    // Ripples: about three at a time, growing from .1 to .6 while they fade.
                    Sprite = ParticleSprite.Ring,
                    ParticlesPerSecond = 5,
                    Loops = true,
                    LifetimeRange = new(.5f, .7f),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .3f,
                    FlatOnGround = true,
                    WidthOverLife = new(.1f, .6f),
                    ColorsOverLife = [0xd8f8ff],
                    AlphasOverLife = [.9f, 0],
                },
            ],
        };

    /// <summary>
    /// Bubble looks up this name for its hit too, so a change is heard at both ends of the flight.
    /// All three voices rise, the second entering at .05 s while the first still climbs, and the
    /// noise follows with its band moving from 900 to 2400.
    /// </summary>
    [Sound("TrySounds/weapon_bubble")]
    static SoundRecipe ShotSound() =>
        GunSounds.Shot(
            new()
            {
                Pitch = 310,
                PitchTo = 980,
                PitchSweepTime = .12f,
                Attack = .004f,
                Release = .13f,
            },
            new()
            {
                Gain = -5,
                StartTime = .05f,
                Pitch = 480,
                PitchTo = 1350,
                PitchSweepTime = .1f,
                Attack = .004f,
                Release = .11f,
            },
            new()
            {
                Waveform = Noise,
                Gain = -12,
                Attack = .01f,
                Release = .12f,
                BandPass = 900,
                BandPassTo = 2400,
                Resonance = 3,
            }
        );
}
