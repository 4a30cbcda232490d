/*
 * Builds the templates of rockets, missiles, bomblets and rubber balls, with their shapes and
 * trails. Rocket makes a root with two children: a flying part that is active from the start, and
 * a blast, made by Area, that sleeps until it is needed. The callback passed to Rocket sets what
 * differs between kinds, mainly the picture that Body puts together. Shapes and trails are tied to
 * that picture by string keys. The rubber balls take a path of their own, through Ball and Rubber,
 * and have no blast.
 */
using static Vornic.Content.People;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>What flies with a trail of smoke and ends in a blast.</summary>
static class Rockets
{
    /// <summary>
    /// A constant, because the attributes below build their paths from it and accept nothing but
    /// compile-time values.
    /// </summary>
    const string Folder = "Prefabs/Bullet/RoleBullet/";

    /// <summary>
    /// At a steady speed it gets 15 × .9 = 13.5 units far before its time is up, and its blast has
    /// a radius of 2.2.
    /// </summary>
    [Template(Folder + "bullet_rpg")]
    static Node Rpg() => Rocket<RocketBullet, RpgExplodeNew>(weapon_rpg, 15, .9f, 2.2f, EffectConfig.RPG_Hit, b => b.BulletEffect = Body("shot_rocket", "rocket_trail"));
    [Template(Folder + "bullet_rpg_s")]
    static Node SuperRpg() => Rocket<RocketBullet, RpgExplodeNew>(weapon_rpg_s, 16, .9f, 2.5f, EffectConfig.RPG_Hit, b => b.BulletEffect = Body("shot_rocket", "rocket_trail"));

    /// <summary>
    /// Slower than the rocket but longer in the air: 9 × 1.6 = 14.4 units at a steady speed, which
    /// leaves time to turn towards a target.
    /// </summary>
    [Template(Folder + "bullet_patriot")]
    static Node Patriot() => Rocket<PatriotBullet, PatriotRocketExplode>(weapon_patriot, 9, 1.6f, 1.5f, EffectConfig.Patriot_Hit, Seeks);
    [Template(Folder + "bullet_patriot_s")]
    static Node SuperPatriot() => Rocket<PatriotBullet, PatriotRocketExplode>(weapon_patriot_s, 10, 1.6f, 1.7f, EffectConfig.Patriot_Hit, Seeks);

    /// <summary>
    /// Takes a BaseBullet, yet fits where an action on PatriotBullet is asked for, since a method
    /// that accepts the base type accepts the derived one.
    /// </summary>
    static void Seeks(BaseBullet bullet)
    {
        // The picture has to be set first, because the next line adds PatriotRocketFly to it and
        // not to the bullet's own node.
        bullet.BulletEffect = Body("shot_missile", "missile_trail");
        bullet.BulletEffect.Add<PatriotRocketFly>();
    }

    [Template(Folder + "bullet_rpg_split")]
    static Node Bomblet()
    {
        // The blast is the node itself, with nothing that flies. It carries the id of the super
        // rocket launcher.
        var node = Bullets.Bare<RpgExplodeNew_Split>(weapon_rpg_s, b => Blast(b, EffectConfig.Patriot_Hit));
        node.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, 1.5f));
        return node;
    }

    /// <summary>Where a reinforced beam of the heavy laser ends.</summary>
    [Template(Folder + "LasserXExplode")]
    static Node LaserBurst()
    {
        // Unlike in Rocket, the area isn't switched off, so this blast is active as soon as the
        // node is.
        var root = new Node();
        Area<RocketExplode>(root, weapon_laserX_s, 1.8f, EffectConfig.Laser_Super_Hit);
        return root;
    }

    /// <summary>A flying part, and beside it the blast that waits for it.</summary>
    public static Node Rocket<TFlies, TBlast>(WeaponBulletId id, float speed, float seconds, float radius, string effect, Action<TFlies> set) where TFlies : BaseBullet, new() where TBlast : RocketExplode, new()
    {
        var root = new Node();
        // Speed and lifetime are set before the callback runs, so a callback may still replace
        // them.
        var flies = Bullets.Bare<TFlies>(id, b => { (b.m_Speed, b.m_LiveTime) = (speed, seconds); set(b); });
        flies.SetParent(root);
        flies.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.5f, .3f)));
        // Switched off so that its wide circle doesn't act during the flight. It is a sibling of
        // the flying part, not its child, so it doesn't inherit that part's movement.
        Area<TBlast>(root, id, radius, effect).Active = false;
        return root;
    }

    /// <summary>All within this circle are hurt and thrown.</summary>
    public static Node Area<T>(Node root, WeaponBulletId id, float radius, string effect) where T : RocketExplode, new()
    {
        // Returns the blast and not the root, which lets Rocket switch it off in the same
        // statement. The root comes from the caller, who keeps it.
        var area = Bullets.Bare<T>(id, b => Blast(b, effect));
        (area.Name, area.Parent) = (GameConstVal.ExplodeCollision, root);
        area.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return area;
    }

    /// <summary>
    /// Sets what blasts have in common. The push drops from 15 to 3 over .34 seconds; if it slows
    /// evenly, that moves a target about 9 × .34 = 3 units.
    /// </summary>
    static void Blast(RocketExplode blast, string effect)
    {
        (blast.BackStartSpeed, blast.BackEndSpeed, blast.BackTime) = (15, 3, .34f);
        blast.ExplodeHitEffect = effect;
        blast.HittedEnemyClip = Sounds.Find("rpg_hit");
    }

    static Node Body(string shape, string trail)
    {
        // The parent stays unturned and flies along +x, while the model below it is turned,
        // because the shapes are drawn with their nose along +z.
        var flies = new Node("flies");
        new Node("model", flies) { LocalAngles = new(0, 90, -90), LocalScale = new(1.5f) }.Add<Model>(m => (m.Shape, m.Glow) = (shape, .25f));
        // The rocket's tail lies at .16 × 1.5 = .24 behind the middle after scaling, so smoke from
        // -.3 starts just behind it. The light sits a little further back.
        var tail = new Node(GameConstVal.ParticleName, flies) { LocalPosition = new(-.3f, 0, 0) };
        tail.Add<Particles>(p => p.Recipe = trail);
        new Node("light", flies) { LocalPosition = new(-.4f, 0, 0) }.Add<Lamp>(l => (l.Color, l.Strength, l.Reach) = (0xff9a40, 4, 1.1f));
        return flies;
    }

    [Sculpture("shot_rocket")]
    static Sculpt RocketShape() => Guns.Gun().Paint(0x5f6b3c).Cone(V(0, 0, -.16f), V(0, 0, .06f), .028f, .034f).Paint(0xd8452c).Cone(V(0, 0, .06f), V(0, 0, .13f), .050f, .062f).Cone(V(0, 0, .13f), V(0, 0, .26f), .062f, .010f)
        .Paint(0xf4e2b0).Ring(V(0, 0, .12f), .060f, .010f).Paint(Guns.Dark).Box(V(0, 0, -.14f), V(.075f, .006f, .035f), .004f).Box(V(0, 0, -.14f), V(.006f, .075f, .035f), .004f);
    [Sculpture("shot_missile")]
    static Sculpt MissileShape() => Guns.Gun().Paint(0xe6ecf4).Cone(V(0, 0, -.14f), V(0, 0, .10f), .034f, .034f).Paint(0xff6a2a).Cone(V(0, 0, .10f), V(0, 0, .20f), .034f, .006f)
        .Paint(0x2f6ac0).Ring(V(0, 0, .02f), .034f, .010f).Box(V(0, 0, -.12f), V(.070f, .006f, .030f), .004f).Box(V(0, 0, -.12f), V(.006f, .070f, .030f), .004f);

    /// <summary>
    /// Three layers make one trail: smoke, a glow at the nozzle and sparks. Rate steers the smoke
    /// alone, while width also sets the glow. With .22 the smoke grows from .22 to .748 and the
    /// glow shrinks from .66 to .22.
    /// </summary>
    static Recipe Smoke(float rate, float width) => new()
    {
        Grain = Grain.Smoke, Rate = rate, Loops = true, Life = new(.5f, .9f), Speed = new(.1f, .5f), Drag = 1, Gravity = -.6f, Width = new(width, width * 3.4f), Turns = true, Spin = 40, Colors = [0xffc878, 0xd8d2cc, 0x9a969c], Alphas = [.9f, .6f, 0],
        With =
        [
            new() { Grain = Grain.Soft, Rate = 50, Loops = true, Life = new(.06f, .1f), Speed = default, Width = new(width * 3, width), Colors = [0xfff0b0, 0xff8a28], Alphas = [1, 0], Glows = true },
            new() { Grain = Grain.Spark, Rate = 30, Loops = true, Life = new(.15f, .3f), Speed = new(1, 3), Toward = new(-1, 0, 0), Spread = 25, Gravity = 6, Width = new(.06f, .02f), Stretch = 3, Colors = [0xffe080, 0xff8020], Glows = true },
        ],
    };
    [Recipe("rocket_trail")] static Recipe RocketTrail => Smoke(75, .22f);
    [Recipe("missile_trail")] static Recipe MissileTrail => Smoke(48, .12f);

    // ---- rubber ----

    [Template(Folder + "bullet_bouncegun")]
    static Node Ball() => Ball(weapon_bouncegun, 0x4fe06a);
    /// <summary>
    /// Differs from the plain ball by its id and colour and by nothing else.
    /// </summary>
    [Template(Folder + "bullet_bouncegun_s")]
    static Node SuperBall() => Ball(weapon_bouncegun_s, 0xff7ac8);

    static Node Ball(WeaponBulletId id, uint color)
    {
        // Used for the ball and for the bullet it pops into. Each call makes its own Rubber node,
        // so the two don't fight over one picture.
        void Set(BaseBullet b)
        {
            (b.m_Speed, b.m_LiveTime, b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (15, .6f, 6, 2, .18f);
            (b.HittedEffectName, b.HittedWallEffectName) = (EffectConfig.Bouncegun_Hit, EffectConfig.Bouncegun_HitWall);
            b.HittedEnemyClip = Sounds.Find("TrySounds/weapon_bouncegun");
            b.BulletEffect = Rubber(color);
        }
        // The second bullet is built inside the callback of the first and gets the same id and
        // settings. At a steady speed a ball covers 15 × .6 = 9 units.
        var ball = Bullets.Bare<BounceBullet>(id, b => { Set(b); b.BouncePopBullet = Bullets.Bare<BouncePopBullet>(id, Set); });
        ball.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, .36f)));
        return ball;
    }

    static Node Rubber(uint color)
    {
        var ball = new Node("ball");
        // The scaled ball is .13 × 1.3 × 2 = .338 across, close to the .34 at which its trail
        // starts.
        new Node("model", ball) { LocalScale = new(1.3f) }.Add<Model>(m => (m.Shape, m.Tint, m.Glow) = ("shot_ball", color, .35f));
        new Node(GameConstVal.ParticleName, ball).Add<Particles>(p => (p.Recipe, p.Tint) = ("ball_trail", color));
        return ball;
    }

    /// <summary>
    /// Painted white so that the tint alone decides the colour. The grains of the trail are white
    /// for the same reason.
    /// </summary>
    [Sculpture("shot_ball")]
    static Sculpt BallShape() => Guns.Gun().Paint(0xffffff).Ball(V(0, 0, 0), .13f);
    [Recipe("ball_trail")]
    static Recipe BallTrail => new() { Grain = Grain.Soft, Rate = 70, Loops = true, Life = new(.16f, .22f), Speed = default, Width = new(.34f, .06f), Colors = [0xffffff], Alphas = [.7f, 0], Glows = true };
}
