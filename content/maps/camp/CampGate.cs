/*
 * Builds the guard of the north gate and the templates for what he fights with and against: his
 * bullet, the zombie and the coin it carries. Guard furnishes a node it is given and finds the
 * bullet by its template path. The clip sets are tied to the animators by name, "camp_guard" and
 * "camp_zombie".
 */
using Vornic.Weapon;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The guard at the north gate, and the zombies that attack it.</summary>
static class CampGate
{
    /// <summary>How far the guard's bullets fly: less than the distance at which the zombies appear, so that they can be seen walking.</summary>
    const float Range = 4.4f;

    public static void Guard(Node root)
    {
        // Models have their height along y, while up in the scene is negative z; the turn by -90
        // stands the figure upright. The rifle below it is therefore placed with y as height, and
        // the nodes directly below root with -z.
        var figure = new Node("Figure", root) { LocalAngles = V(-90, 0, 0), LocalScale = new(CampBodies.Size) };
        figure.Add<Model>(m => m.ModelName = "camp_guard");
        figure.Add<Animator>(a => a.ClipSetName = "camp_guard");
        var rifle = new Node("Rifle", figure) { LocalPosition = V(.08f, 1, .55f) };
        rifle.Add<Model>(m => (m.ModelName, m.CastsShadow) = ("ak47", false));
        rifle.Add<AK48Gun>(gun => gun.Bullet = Templates.Find(BulletPath));
        new Node(GameConstVal.FirePoint, root) { LocalPosition = V(.12f, 1.7f, -1.6f), LocalAngles = V(0, 0, 90) };
        new Node("TaskNode", root) { LocalPosition = V(0, 0, -2.9f) };
        new Node("Tap", root) { LocalPosition = V(0, 0, -1.4f), Tag = GameConstVal.MainRoleTag }.Add<TapBall>(ball => ball.Radius = 1.9f);
        root.Add<CampsitePerformer>();
        root.Add<CampTaskModeTools>();
    }

    [ClipSet("camp_guard")]
    static ClipSet Firing() =>
        new ClipSet(Rig.TwoLegs).Add(
            "fire",
            .2f,
            (p, t) =>
            {
                // Shoot poses the whole body first, and the next line replaces its legs with a
                // firm stance. In the other order Shoot could overwrite them.
                Motions.Shoot(p, t);
                (p["LegR"], p["LegL"]) = (V(.2f, 0, .12f), V(-.25f, 0, .12f));
            },
            loops: true
        );

    const string BulletPath = "Prefabs/Campsite/GuardBullet";

    [Template(BulletPath)]
    static Node Bullet()
    {
        const float speed = 16;
        // The lifetime follows from the range: 4.4 / 16 = .275 seconds. A change of speed thus
        // leaves the reach as it is.
        var node = Bullets.Bare<AK48Bullet>(b =>
            (b.m_Speed, b.m_LiveTime, b.BulletEffect, b.HitEffect) = (
                speed,
                Range / speed,
                Bullets.Streak(new(0xffb42a, 1.1f, .24f)),
                EffectParts.Single("hit", size: 2, height: 1.5f)
            )
        );
        node.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, new(.3f, .4f)));
        return node;
    }

    [Template("Prefabs/Campsite/Role/Enemy10000001")]
    static Node Zombie()
    {
        var root = new Node { Tag = GameConstVal.MonsterTag, Layer = GameConstVal.MonsterLayer };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = .55f);
        // The skin is a node of its own, so that its turn and scale don't affect the body and
        // collider on root.
        var skin = new Node("Skin", root) { LocalAngles = V(-90, 0, 0), LocalScale = new(CampBodies.Size) };
        skin.Add<Model>(m => m.ModelName = "walker");
        var animator = skin.Add<Animator>(a => a.ClipSetName = "camp_zombie");
        root.Add<CampsiteMonster>(m =>
            (m.SkinePlayerAnim, m.DeadDeffect, m.CampsiteGoldProp) = (animator, EffectParts.Single("blood_green", size: 2, height: 1.4f), Coin())
        );
        root.Add<SynCampDay>();
        return root;
    }

    /// <summary>
    /// Gets the same size as the skin's scale in Zombie; change both through CampBodies.Size.
    /// </summary>
    [ClipSet("camp_zombie")]
    static ClipSet Shambling() => MonsterParts.Walks(1, CampBodies.Size);

    static Node Coin()
    {
        // Three nodes share the work: root stays where the coin lies, "Turning" spins and bobs,
        // and "Model" holds the fixed turn that stands the coin up. The sparkle hangs below
        // "Turning" and moves along.
        var root = new Node("Coin");
        var turning = new Node("Turning", root);
        turning.Add<TurnAndFloat>(t => (t.Speed, t.Bob, t.Height) = (300, .2f, .8f));
        new Node("Model", turning) { LocalAngles = V(-90, 0, 0), LocalScale = new(3) }.Add<Model>(m =>
            (m.ModelName, m.Glow, m.CastsShadow) = ("coin", .3f, false)
        );
        var sparkle = EffectParts.Burst(new("Sparkle", turning) { LocalScale = new(2.5f) }, "coin");
        root.Add<CampsiteGoldProp>(coin => coin.m_Partical = sparkle);
        return root;
    }
}
