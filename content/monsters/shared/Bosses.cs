using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Functions and effects that all bosses share.</summary>
static class Bosses
{
    /// <summary>The duration of the entrance and the death of every boss.</summary>
    public const float ShowSeconds = 3.67f,
        DeathSeconds = 4.2f;

    /// <summary>The arrow's length for a rush that has a lane. The arrow is narrower than a boss, and two marks for one attack look like a mistake.</summary>
    public const float NoArrow = 0;

    /// <summary>The name of the effects at every boss's death.</summary>
    public const string Fall = "Fall";

    /// <summary>Turns a monster into a boss: heavy, hardly pushed by hits, and throwing the hero back when it touches him.</summary>
    public static Node AsBoss(this Node root)
    {
        root.Layer = GameConstVal.BossLayer;
        root.Get<Body>()!.Mass = 30;
        var monster = root.Get<Monster>()!;
        (monster.Weight, monster.BackStartSpeed, monster.BackEndSpeed, monster.BackTime) = (12, 9, 2, .35f);
        root.Add<OpensOverHero>();
        new Node("Ring", root).Add<BossRing>(ring => ring.Boss = root.Get<Monster>()!);
        return root.Cue(Fall, "slam", default, "boss_fall", .7f, 1.4f);
    }

    /// <summary>Whether his entrance is over and he lives.</summary>
    public static bool Fights(this Monster boss) => !boss.m_InDeath && boss.Get<AIBossShow3001>() == null;

    /// <summary>
    /// Lets a boss stand so far behind his place, in his model's units. Otherwise his jaws or claws would be at the hero while the place, at which the hero aims, is
    /// still out of his gun's reach.
    /// </summary>
    public static Action<Pose, float> StandsBack(float by, Action<Pose, float> pose) =>
        (p, t) =>
        {
            pose(p, t);
            p.BodyOffset -= V(0, 0, by);
        };

    /// <summary>Adds an effect with a sound and a shake of the camera, which an animation can trigger. Its size is in world units.</summary>
    public static Node Cue(this Node root, string name, string recipe, Vector3 place, string sound = "", float shake = 0, float size = 1)
    {
        var skin = root.Find("Skin")!;
        var cue = new Node(name, skin)
        {
            LocalPosition = place + V(0, .03f, 0), // rings at ground level would flicker
            LocalAngles = V(90, 0, 0),
            LocalScale = new(size / skin.WorldScale.X),
            Active = false,
        };
        cue.Add<Particles>(p => p.EffectName = recipe);
        if (sound != "")
            cue.Loud(sound, shake);
        return root;
    }

    /// <summary>Lets the clip that was added last trigger an effect at this moment, from 0 to 1.</summary>
    public static ClipSet Cue(this ClipSet set, string name, float from, float to = 1) =>
        set.AddTrack(name, (node, part) => node.Active = part > from && part < to);

    /// <summary>
    /// Adds the death animation. The pose function gets seconds. The boss hits the ground at a given second, and later sinks into it.
    /// </summary>
    public static ClipSet Dies(this ClipSet set, Action<Pose, float> pose, float falls) =>
        set.Add(
                "death",
                DeathSeconds,
                (p, t) =>
                {
                    pose(p, t * DeathSeconds);
                    p.BodyOffset -= V(0, 1.5f * Motions.Rise(t, .62f, 1), 0);
                }
            )
            .Cue(Fall, falls / DeathSeconds, .95f);

    /// <summary>Adds the entrance animation. The pose function gets seconds.</summary>
    public static ClipSet Enters(this ClipSet set, Action<Pose, float> pose) => set.Timed("show", ShowSeconds, pose);

    /// <summary>
    /// Lets a boss fall from the sky and land at this second of its entrance. The first pose stands while the camera comes, so he isn't there yet in it.
    /// </summary>
    public static void FallIn(this Pose p, float seconds, float lands) => p.BodyOffset += V(0, seconds < .03f ? -4 : 4.2f * Falling(seconds, lands), 0);

    /// <summary>The part of the height that is left of such a fall, from 1 to 0.</summary>
    public static float Falling(float seconds, float lands) => 1 - MathF.Pow(Math.Clamp(seconds / lands, 0, 1), 2);

    /// <summary>Lets the entrance trigger an effect at this second.</summary>
    public static ClipSet ShowCue(this ClipSet set, string name, float from, float to = ShowSeconds - .08f) =>
        set.Cue(name, from / ShowSeconds, to / ShowSeconds);

    /// <summary>Pieces of paper that fly through the air.</summary>
    public static ParticleEffect Scraps(params uint[] colours) =>
        new()
        {
            Sprite = ParticleSprite.Square,
            BurstCount = 22,
            LifetimeRange = new(.8f, 1.1f),
            SpeedRange = new(3, 9),
            Spread = 80,
            Drag = 3,
            Gravity = 5,
            WidthOverLife = new(.16f, .14f),
            HasRandomRotation = true,
            SpinSpeed = 400,
            ColorsOverLife = colours,
            AlphasOverLife = [1, 1, 0],
        };

    /// <summary>A splash of drops around something heavy.</summary>
    public static ParticleEffect Splashing(params uint[] colours) =>
        new()
        {
            Sprite = ParticleSprite.Splatter,
            BurstCount = 40,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(4, 9),
            Spread = 50,
            EmitterShape = EmitterShape.Ring,
            EmitterSize = 1.1f,
            Gravity = 18,
            WidthOverLife = new(.26f, .14f),
            ColorsOverLife = colours,
            AlphasOverLife = [1, .9f, 0],
        };

    /// <summary>Steam from a funnel, a whistle or a cylinder.</summary>
    [ParticleEffect("steam_blast")]
    static ParticleEffect Steam =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 36,
            EmissionSeconds = .5f,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(2, 5),
            Spread = 35,
            Drag = 3,
            WidthOverLife = new(.3f, 1),
            HasRandomRotation = true,
            ColorsOverLife = [0xe8ecf0],
            AlphasOverLife = [.7f, .4f, 0],
        };
}
