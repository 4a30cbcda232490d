/*
 * Assembles rockets from a flying bullet and a sleeping explosion under one root. Rocket creates
 * both and hands the explosion to Area, which adds its circle and lets Blast set push, effect and
 * sound. Hull makes the visible rocket with its tail and light, and Seek attaches such a hull to a
 * homing bullet. Smoke describes the trail, which Hull finds by its registered name.
 */
namespace Vornic.Content;

/// <summary>Bullets that fly with a trail of smoke and end in an explosion.</summary>
static class Rockets
{
    /// <summary>A node with the flying part and, beside it, the explosion that it sets off.</summary>
    public static Node Rocket<TFlies, TBlast>(float speed, float seconds, float radius, string effect, Action<TFlies> set)
        where TFlies : BaseBullet, new()
        where TBlast : RocketExplode, new()
    {
        var root = new Node();
        // The caller's set runs last, so it can add a look or override the speed and lifetime
        // given here.
        var flies = Bullets.Bare<TFlies>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, seconds);
            set(b);
        });
        flies.SetParent(root);
        flies.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.5f, .3f)));
        // The explosion starts inactive, so that its circle hurts nobody while the rocket flies.
        // It has to be activated when the rocket goes off.
        Area<TBlast>(root, radius, effect).Active = false;
        return root;
    }

    /// <summary>The circle in which monsters are hurt and thrown back.</summary>
    public static Node Area<T>(Node root, float radius, string effect)
        where T : RocketExplode, new()
    {
        // Only a radius above 1 gets the big sound; exactly 1 still counts as small.
        var area = Bullets.Bare<T>(b => Blast(b, effect, radius > 1 ? "rpg_hit" : "small_blast"));
        (area.Name, area.Parent) = (GameConstVal.ExplodeCollision, root);
        area.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return area;
    }

    /// <summary>
    /// Sets the push, from 7 down to 2 units per second within .2 seconds, but no radius: the
    /// collider is up to the caller.
    /// </summary>
    public static void Blast(RocketExplode blast, string effect, string sound)
    {
        (blast.BackStartSpeed, blast.BackEndSpeed, blast.BackTime) = (7, 2, .2f);
        blast.ExplodeHitEffect = effect;
        blast.HittedEnemyClip = Sounds.Find(sound);
    }

    /// <summary>
    /// The bullet's effect is an otherwise empty node that carries the flight component, while the
    /// visible hull is handed over separately.
    /// </summary>
    public static void Seek(HomingBullet bullet, Node hull)
    {
        (bullet.BulletEffect, bullet.Hull) = (new("seeks"), hull);
        bullet.BulletEffect.Add<PatriotRocketFly>();
    }

    public static Node Hull(string shape, string trail)
    {
        // The rocket flies along x, so the model, built along z, is turned, and the tail and light
        // sit behind it at negative x.
        var flies = new Node("flies");
        flies.Add<Reused>();
        flies.Add<Trailing>();
        new Node("model", flies) { LocalAngles = new(0, 90, -90), LocalScale = new(1.5f) }.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .25f));
        // The trail is looked up by name, so it needs a registered particle effect.
        var tail = new Node(GameConstVal.ParticleName, flies) { LocalPosition = new(-.3f, 0, 0) };
        tail.Add<Particles>(p => p.EffectName = trail);
        new Node("light", flies) { LocalPosition = new(-.4f, 0, 0) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (0xff9a40, 4, 1.1f));
        return flies;
    }

    /// <summary>
    /// The rate affects only the smoke; flame and sparks keep their own. Puffs live .7 seconds on
    /// average, so a rate of 40 keeps about 28 in the air. A width of .1 grows to .34, and the
    /// negative gravity lets the smoke rise while the sparks fall.
    /// </summary>
    public static ParticleEffect Smoke(float rate, float width) =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = rate,
            Loops = true,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(.1f, .5f),
            Drag = 1,
            Gravity = -.6f,
            WidthOverLife = new(width, width * 3.4f),
            HasRandomRotation = true,
            SpinSpeed = 40,
            ColorsOverLife = [0xffc878, 0xd8d2cc, 0x9a969c],
            AlphasOverLife = [.9f, .6f, 0],
            SubEffects =
            [
                new()
                {
                    // The flame at the nozzle. Its dots live at most .1 seconds, so they stay
                    // close to the tail however fast the rocket flies, and their size follows the
                    // smoke's width.
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 50,
                    Loops = true,
                    LifetimeRange = new(.06f, .1f),
                    SpeedRange = default,
                    WidthOverLife = new(width * 3, width),
                    ColorsOverLife = [0xfff0b0, 0xff8a28],
                    AlphasOverLife = [1, 0],
                    Additive = true,
                },
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    ParticlesPerSecond = 30,
                    Loops = true,
                    LifetimeRange = new(.15f, .3f),
                    SpeedRange = new(1, 3),
                    Direction = new(-1, 0, 0),
                    Spread = 25,
                    Gravity = 6,
                    WidthOverLife = new(.06f, .02f),
                    Stretch = 3,
                    ColorsOverLife = [0xffe080, 0xff8020],
                    Additive = true,
                },
            ],
        };
}
