using static Vornic.Content.EffectParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What the templates of the monsters' attacks share.</summary>
static class Missiles
{
    public const string Effects = "Prefabs/Effect/enemy/";

    /// <summary>The name of the effect on a hero who is struck by something blunt.</summary>
    const string Blow = "stone_hit";

    /// <summary>
    /// Where shots leave a monster: so far ahead of it and so high, its x axis along the monster's front.
    /// It is measured in the world's units, and so is all that hangs on it.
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

    /// <summary>A round trigger that strikes the hero itself, or that hurts him by its tag.</summary>
    public static Node Trigger(float radius, bool hurtsByTag = false, bool armed = true)
    {
        var root = new Node { Tag = hurtsByTag ? GameConstVal.MonsterBulletTag : GameConstVal.AlBulletTag, Layer = Layers.Bullet };
        root.Add<CircleCollider>(c => (c.Radius, c.IsTrigger, c.Enabled) = (radius, true, armed));
        return root;
    }

    /// <summary>The picture of something in flight: a model that points along its way or tumbles, and its trail.</summary>
    public static Node Flying(string shape, string trail, float size = 1, bool tumbles = false)
    {
        var flying = new Node("flying") { LocalScale = new(size) };
        flying.Add<Reused>();
        var model = new Node("model", flying) { LocalAngles = V(0, 90, -90) };
        model.Add<Model>(m => m.Shape = shape);
        if (tumbles)
            model.Add<Tumbling>();
        Burst(new(GameConstVal.ParticleName, flying), trail);
        return flying;
    }

    public static Node Thrown(string shape, float size, float radius, float speed, string hit, string sound = "earth")
    {
        var root = Trigger(radius);
        root.Add<RugbyBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, 2.2f);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (Flying(shape, "ember_trail", size, tumbles: true), Single(hit), Sounds.Find(sound));
        });
        return root;
    }

    public static Node Shot(string shape, float speed, float reach)
    {
        var root = Trigger(.16f, hurtsByTag: true);
        root.Add<DesertEagleBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (speed, reach / speed);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (Flying(shape, "ember_trail", .8f), Single(Blow), Sounds.Find("metal"));
        });
        return root;
    }

    /// <summary>What pins the hero down for so many seconds, and is then seen on him.</summary>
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

    /// <summary>A blow on the ground that fills the common mark at its largest.</summary>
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

    /// <summary>How far an arm is out, 0 to 1, so many seconds into its skill: it keeps up with its fist, and is home a moment before the end.</summary>
    public static float Thrust(float seconds, float fistSeconds, float skillSeconds)
    {
        const float leaves = .5f;
        return Math.Clamp((seconds - leaves) / fistSeconds, 0, 1) * (1 - Motions.Rise(seconds, leaves + fistSeconds + .12f, skillSeconds - .3f));
    }

    /// <summary>It throws the hero back with this speed at first.</summary>
    public static T Pushing<T>(this T bullet, float speed)
        where T : BaseBullet
    {
        (bullet.BackStartSpeed, bullet.BackEndSpeed, bullet.BackTime) = (speed, 2, .35f);
        return bullet;
    }

    /// <summary>An effect that is heard and felt as it appears.</summary>
    public static Node Loud(this Node effect, string sound, float shake = 0)
    {
        effect.Add<SoundAndShake>(t => (t.Sound, t.Shake) = (sound, shake));
        return effect;
    }

    [Model("hot_slug")]
    static Sculpt Slug() => new Sculpt().Detail(.04f, .03f).Paint(0xffd040, 2).Cone(V(0, 0, -.22f), V(0, 0, .14f), .09f, .16f);
}
