using static Vornic.Content.EffectParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Functions that build the templates of monsters' attacks.</summary>
static class Missiles
{
    public const string Effects = "Prefabs/Effect/enemy/";

    /// <summary>The name of the effect when something blunt hits the hero.</summary>
    const string Blow = "stone_hit";

    /// <summary>
    /// Adds the place where bullets start, at this distance in front of the monster and this height. Its x axis points forward. Positions and the
    /// sizes of child nodes are in world units.
    /// </summary>
    public static Node Muzzle(this Node root, float ahead, float height, string name = GameConstVal.FirePoint)
    {
        float size = root.LocalScale.X;
        return new(name, root)
        {
            LocalPosition = V(0, ahead, -height) / size,
            LocalAngles = V(0, 0, 90),
            LocalScale = new(1 / size),
        };
    }

    /// <summary>A round trigger. It either hurts the hero itself, or has the tag that makes his own collider do it.</summary>
    public static Node Trigger(float radius, bool hurtsByTag = false, bool armed = true)
    {
        var root = new Node { Tag = hurtsByTag ? GameConstVal.MonsterBulletTag : GameConstVal.AlBulletTag, Layer = Layers.Bullet };
        root.Add<CircleCollider>(c => (c.Radius, c.IsTrigger, c.Enabled) = (radius, true, armed));
        return root;
    }

    /// <summary>The effect of something that flies: a model that points along its way or tumbles, with a trail.</summary>
    public static Node Flying(string shape, string trail, float size = 1, bool tumbles = false)
    {
        var flying = new Node("flying") { LocalScale = new(size) };
        flying.Add<Reused>();
        flying.Add<ComingDown>();
        var model = new Node("model", flying) { LocalAngles = V(0, 90, -90) };
        model.Add<Model>(m => m.ModelName = shape);
        if (tumbles)
            model.Add<Tumbling>();
        Burst(new(GameConstVal.ParticleName, flying), trail);
        return flying;
    }

    /// <summary>Puts a red-hot rim around something small that flies. It shines through a boss, who would otherwise hide what comes from behind him.</summary>
    public static Node Rimmed(this Node flying)
    {
        new Node("rim", flying).Add<SpriteView>(s =>
            (s.Sprite, s.Size, s.FacesCamera, s.Alpha, s.ShinesThrough) = (Sprites.Find("Effect/missile_rim"), new(.6f), true, .8f, 1)
        );
        return flying;
    }

    [Sprite("Effect/missile_rim", 64, 64)]
    static void Rim(Brush b) =>
        b.Ink(0xff2a1a, .25f).Dot(32, 32, 24).Ring(32, 32, 24, 15).Ink(0xff2a1a, .7f).Ring(32, 32, 24, 8).Ink(0xffb070).Ring(32, 32, 24, 3);

    /// <param name="burst">The size of the effect at its end. Only the thing itself hurts, so this shouldn't be much wider.</param>
    public static Node Thrown(string shape, float size, float radius, float speed, float reach, string hit, string sound = "earth", float burst = 1)
    {
        var root = Trigger(radius);
        root.Add<RugbyBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (
                Flying(shape, "ember_trail", size, tumbles: true).Path(4 * size),
                Single(hit, size: burst),
                Sounds.Find(sound)
            );
        });
        return root;
    }

    public static Node Shot(string shape, float speed, float reach)
    {
        var root = Trigger(.16f, hurtsByTag: true);
        root.Add<DesertEagleBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (Flying(shape, "ember_trail", .8f).Rimmed(), Single(Blow), Sounds.Find("metal"));
        });
        return root;
    }

    /// <summary>A bullet that holds the hero in place for some seconds. Its effect is then shown on him.</summary>
    public static Node Snare(Node flying, Node onHero, float radius, float speed, float reach, float seconds, string sound)
    {
        var root = Trigger(radius);
        onHero.Add<DelayDestroy>();
        root.Add<CobweblBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime, b.m_LockTime) = (speed, reach / speed, seconds);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (flying, onHero, Sounds.Find(sound));
        });
        return root;
    }

    /// <summary>A strike on the ground that fills the common mark at its largest size.</summary>
    public static Node Slam(Node crater)
    {
        var root = Trigger(2.6f);
        root.Add<HitGroundBullet>(b => b.Pushing(11).BulletEffect = crater);
        return root;
    }

    public static Node Fist<T>(float radius, float speed, float seconds)
        where T : StretchHandBullet, new()
    {
        var root = Trigger(radius);
        root.Add<T>(b => (b.Pushing(9).m_Speed, b.m_LiveTime, b.HittedEnemyEffect, b.HittedEnemyClip) = (speed, seconds, Single(Blow), Sounds.Find("earth")));
        return root;
    }

    /// <summary>
    /// How far the arm is stretched, from 0 to 1, at this second of the skill. It moves with its fist, and is back a moment before the end.
    /// </summary>
    public static float Thrust(float seconds, float fistSeconds, float skillSeconds)
    {
        const float leaves = .5f;
        return Math.Clamp((seconds - leaves) / fistSeconds, 0, 1) * (1 - Motions.Rise(seconds, leaves + fistSeconds + .12f, skillSeconds - .3f));
    }

    /// <summary>Sets the speed at which a hit starts to throw the hero back.</summary>
    public static T Pushing<T>(this T bullet, float speed)
        where T : BaseBullet
    {
        (bullet.BackStartSpeed, bullet.BackEndSpeed, bullet.BackTime) = (speed, 2, .35f);
        return bullet;
    }

    /// <summary>Adds a sound and a shake of the camera to an effect. The sound is equally loud everywhere, so that no attack is missed.</summary>
    public static Node Loud(this Node effect, string sound, float shake = 0)
    {
        effect.Add<SoundAndShake>(t => (t.Sound, t.Shake) = (sound, shake));
        return effect;
    }

    [Model("hot_slug")]
    static Sculpt Slug() => new Sculpt().Detail(.04f, .03f).Paint(0xffd040, 2).Cone(V(0, 0, -.22f), V(0, 0, .14f), .09f, .16f);
}
