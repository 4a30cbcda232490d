using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shared parts of all monsters' templates and animations. Each monster's own file only contains its differences.</summary>
static class MonsterParts
{
    /// <summary>All figures in a fight are scaled up by this factor, so that they can be recognised from the camera's height.</summary>
    public const float Larger = 1.2f;

    /// <summary>The distance between a head and the health bar above it.</summary>
    public const float BarGap = .25f;

    /// <summary>A monster that chases the hero. Its radius and heights are those at size 1.</summary>
    public static Node Enemy<T>(string shape, string clips, float size = 1, float radius = .4f, float height = 1.65f, Action<T>? set = null)
        where T : Monster, new()
    {
        var root = Bare(shape, clips, size, radius, height, set);
        root.Add<AIPursueAct>();
        root.Add<AIBeatBackAct>();
        return root;
    }

    /// <summary>A monster that neither chases the hero nor is pushed.</summary>
    public static Node Bare<T>(string shape, string clips, float size = 1, float radius = .4f, float height = 1.65f, Action<T>? set = null)
        where T : Monster, new()
    {
        var root = new Node
        {
            Tag = GameConstVal.MonsterTag,
            Layer = GameConstVal.MonsterLayer,
            LocalScale = new(size * Larger),
        };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = radius);
        var skin = new Node("Skin", root) { LocalAngles = V(-90, 0, 0) };
        skin.Add<Model>(m => m.ModelName = shape);
        var animator = skin.Add<Animator>(a => a.ClipSetName = clips);
        skin.Add<MonsterVisibleListener>();
        if (typeof(T) == typeof(NormalMonster))
            skin.Add<Varied>();
        var around = new Node("Around", root);
        around.Add<VisibilityProbe>(p => p.Radius = MathF.Max(1, 1.5f / size)); // at least 1, but not larger, because pets attack every monster inside it
        around.Add<ShadowOptimize>();
        new Node(GameConstVal.BodyNode, root) { LocalPosition = V(0, 0, -height / 2) };
        new Node(GameConstVal.HpNode, root) { LocalPosition = V(0, 0, -height - BarGap), LocalScale = new(size) };
        root.Add<T>(m =>
        {
            m.SkinePlayerAnim = animator;
            set?.Invoke(m);
        });
        return root;
    }

    /// <summary>Lets an ordinary monster appear with any of these models and animations.</summary>
    public static Node Varies(this Node root, string[] outfits, params string[] gaits)
    {
        var skin = root.Find("Skin")!;
        (skin.Get<Model>()!.ModelNamesToPrepare, skin.Get<Varied>()!.Gaits) = (outfits, gaits);
        return root;
    }

    /// <summary>Adds a node that moves with a bone, with its x axis along the arm.</summary>
    public static Node Hand(this Node root, string bone = "HandR") => new(GameConstVal.FirePoint, root.Riding(bone));

    /// <summary>A node that moves with a bone of the figure. Its units are those of the model.</summary>
    public static Node Riding(this Node root, string bone) => root.Find("Skin/" + bone) ?? new(bone, root.Find("Skin"));

    /// <summary>Adds particles at a place of the model in its rest pose. They move with a bone, whose joint is given.</summary>
    public static Particles Emits(this Node root, string recipe, string bone, Vector3 fromJoint, float size = 1) =>
        new Node(recipe, root.Riding(bone))
        {
            LocalPosition = fromJoint,
            LocalAngles = V(90, 0, 0),
            LocalScale = new(size),
        }.Add<Particles>(p => p.EffectName = recipe);

    /// <summary>
    /// Lets the monster sleep until the hero comes within this radius, something hits it, or a monster within twice the radius wakes up.
    /// </summary>
    public static Node Asleep(this Node root, float radius = 2.6f)
    {
        var ears = new Node("Sleep", root)
        {
            Tag = GameConstVal.MonsterActiveTag,
            Layer = GameConstVal.MonsterLayer,
            Active = false,
        };
        ears.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        ears.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (radius / root.LocalScale.X, true));
        ears.Add<AIPauseAct>();
        Snoring.Over(ears);
        return root;
    }

    /// <summary>Adds the trigger that tells a series of rushes that the hero was touched.</summary>
    public static void Feeler<T>(this Node root, float radius)
        where T : Component, new()
    {
        var feeler = new Node("Feeler", root) { Layer = Layers.Bullet };
        feeler.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (radius, true));
        feeler.Add<T>();
    }

    /// <summary>Adds a clip whose pose function gets seconds. If it is steered, the skill can stop it and play it backward.</summary>
    public static ClipSet Timed(this ClipSet set, string name, float seconds, Action<Pose, float> pose, bool steered = false) =>
        set.Add(name, seconds, (p, t) => pose(p, t * seconds), speedBy: steered ? GameConstVal.SpeedSymbolStr : "");

    // ---- animations ----

    /// <summary>The animations of a monster with two legs. At this speed its feet don't slide on the ground.</summary>
    public static ClipSet Walks(float speed, float size = 1, Action<Pose, float>? upper = null)
    {
        size *= Larger;
        // At a higher speed, first the stride gets longer and then the steps get faster.
        float swing = Math.Clamp(.3f + .16f * speed / size, .5f, 1),
            seconds = 4 * .52f * MathF.Sin(swing) * size / speed;
        return new ClipSet(ClipSets.OfDead())
            .Add(
                "run",
                seconds,
                (p, t) =>
                {
                    (upper ?? Shamble)(p, t);
                    Stride(p, t, swing, .7f + swing * .4f, .05f);
                },
                loops: true
            )
            .Deaths();
    }

    /// <summary>How long a monster falls. Then it lies there until it sinks.</summary>
    const float FallSeconds = .95f;

    /// <summary>
    /// Adds the death animations: the monster falls on its back or its face, or flies through the air after a very strong hit. Then it sinks into the
    /// ground.
    /// </summary>
    public static ClipSet Deaths(this ClipSet set, float seconds = 1.7f) =>
        set.Add(
                "death",
                seconds,
                (p, t) =>
                {
                    FallBack(p, MathF.Min(1, t * seconds / FallSeconds));
                    Sink(p, t);
                }
            )
            .Add(
                "death_front",
                seconds,
                (p, t) =>
                {
                    FallFront(p, MathF.Min(1, t * seconds / FallSeconds));
                    Sink(p, t);
                }
            )
            .Add(
                "death_fly",
                seconds,
                (p, t) =>
                {
                    Fly(p, MathF.Min(1, t * seconds / FallSeconds));
                    Sink(p, t);
                }
            );

    static void Sink(Pose p, float t) => p.BodyOffset -= V(0, .9f * Rise(t, .88f, 1), 0);

    static void FallFront(Pose p, float t)
    {
        float knees = Rise(t, 0, .25f),
            fall = MathF.Pow(Rise(t, .15f, .55f), 1.5f),
            limp = Rise(t, .3f, .65f);
        p["Hips"] = V(1.5f * fall, 0, -.1f * fall);
        p.BodyOffset = V(0, -.22f * knees - .27f * fall, .2f * fall);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.35f * (1 - limp), 0, 0), V(.3f * (1 - limp) - .35f * limp, .5f * limp, 0), V(.4f, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, .7f * (1 - limp), .8f * limp - .6f), V(0, .5f, 0));
        (p["ArmL"], p["ForeL"]) = (V(0, .7f * (1 - limp), .35f * limp - .6f), V(0, .3f, 0));
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (
            V(-.3f * knees * (1 - fall), 0, .12f * limp),
            V(1.1f * knees * (1 - fall) + .1f, 0, 0),
            V(-.1f * knees * (1 - fall), 0, .16f * limp),
            V(.9f * knees * (1 - fall), 0, 0)
        );
    }

    static void Fly(Pose p, float t)
    {
        float way = 1 - MathF.Pow(1 - Rise(t, 0, .6f), 1.5f),
            up = MathF.Sin(MathF.PI * Math.Clamp(t / .5f, 0, 1));
        p["Hips"] = V(-(1.5f + MathF.Tau) * Rise(t, 0, .5f), 0, .3f * up);
        p.BodyOffset = V(0, -.46f * Rise(t, .2f, .5f) + .9f * up, -2.2f * way);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(-.3f * up, 0, 0), V(-.4f * up, 0, 0), V(.6f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(0, .5f * up, .5f * up - .2f), V(0, .2f, 0), V(0, .3f * up, .7f * up - .3f), V(0, .3f, 0));
        (p["LegR"], p["LegL"], p["ShinR"]) = (V(-.7f * up, 0, .25f), V(.3f * up, 0, .2f), V(.8f * up, 0, 0));
    }
}
