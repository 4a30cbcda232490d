using Vornic.Weapon;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The shared parts of all turrets: the stand, the ring that shows the range, and the animations for unfolding and breaking down. <see
/// cref="StageTurrets"/> places them on a stage.
/// </summary>
static class Turrets
{
    public const string Folder = S_FireTurret.Folder;

    /// <summary>The height of the barrels in the models of turret heads.</summary>
    public const float Height = .8f;
    public const uint Friendly = 0x5ad0ff;

    /// <summary>How many seconds a turret works by default.</summary>
    public const float Life = 20;
    const float Size = 1.5f;
    const string StandPath = "stand",
        HeadPath = GameConstVal.RotNode + "/gun/head";

    /// <param name="Head">The name of its model.</param>
    /// <param name="Barrel">The distance of the muzzle from the centre.</param>
    /// <param name="Kick">How far the head jumps back with each shot.</param>
    public record Build(string Head, float Barrel, float Kick, float Range, string Sound);

    public static Node Turret<TGun>(Build build, Action<TGun> arm)
        where TGun : Gun, new()
    {
        var root = Bare(V(0, build.Barrel, -Height) * Size, build.Range, build.Sound, arm);
        root.Get<S_FireTurret>()!.m_AnimTurret = root.Add<Animator>(a => a.ClipSetName = "turret");
        var stand = new Node(StandPath, root) { LocalAngles = new(-90, 0, 0), LocalScale = new(Size) };
        stand.Add<Model>(m => m.ModelName = "turret_stand");
        var head = new Node("head", root.GetBelow<TGun>()!.Node) { LocalAngles = new(-90, 0, 0), LocalScale = new(Size) };
        var model = new Node("model", head);
        model.Add<Model>(m => m.ModelName = build.Head);
        model.Add<GunKick>(k => (k.Back, k.Rise, k.Seconds) = (build.Kick, build.Kick * 30, .1f + build.Kick));
        EffectParts.Burst(new("dust", root) { Active = false, LocalScale = new(1.8f) }, "dust");
        EffectParts.Burst(new("wreck", root) { Active = false, LocalPosition = new(0, 0, -Height) }, "turret_wreck");
        return root;
    }

    /// <summary>A turret without its model.</summary>
    public static Node Bare<TGun>(Vector3 muzzle, float range, string sound, Action<TGun> arm)
        where TGun : Gun, new()
    {
        var root = new Node();
        var reach = Marks.Lay(new("reach", root), "Effect/reach", 2 * BaseTurret.m_BaseRadius, Friendly, .7f);
        root.Add<S_FireTurret>(t => t.m_AtkRange = reach);
        root.Add<DelayDestroy>(d => d.LiveTime = Life);

        var gun = new Node("gun", new Node(GameConstVal.RotNode, root));
        new Node(GameConstVal.FirePoint, gun) { LocalPosition = muzzle, LocalAngles = new(0, 0, 90) };
        gun.Add<TGun>(g =>
        {
            (g.AtkRange, g.FireClip) = (range, Sounds.Find(sound));
            arm(g);
        });
        return root;
    }

    /// <summary>A broken ring with arrows that point inwards. It marks where a turret can be activated or will land.</summary>
    [Sprite("Effect/wake", 256, 256)]
    static void Wake(Brush b)
    {
        b.RadialGradient(Brush.Rgb(0xffffff, .04f), Brush.Rgb(0xffffff, .3f), 128, 128, 118).Dot(128, 128, 118).Ink(0xffffff);
        for (int i = 0; i < 6; i++)
            b.Transformed(128, 128, 1, 60 * i, b => b.Arc(0, 0, 118, -22, 44, 8).Polygon(2, 104, -13, 104, 13, 86, 0));
    }

    // ---- stand ----

    [Model("turret_stand")]
    static Sculpt Stand() => Stand(Metal());

    public static Sculpt Metal() => new Sculpt().Detail(.028f, .012f).Blend(.004f);

    /// <summary>Adds the stand to a head, for a turret's picture in a window.</summary>
    public static Sculpt Stand(this Sculpt s)
    {
        s.Paint(Guns.Steel).Cone(V(0, .22f, 0), V(0, .58f, 0), .12f, .09f); // column
        s.Paint(0xffc83a).Disc(V(0, .27f, 0), .21f, .06f, .025f, V(90, 0, 0)); // hub
        s.Paint(Friendly, 1).Ring(V(0, .5f, 0), .115f, .025f, V(90, 0, 0)); // lamp
        for (int leg = 0; leg < 4; leg++)
        {
            s.At(default, V(0, 45 + 90 * leg, 0));
            s.Paint(0xdfe6f0).Box(V(0, .27f, .31f), V(.065f, .045f, .16f), .025f, V(-8, 0, 0)); // thigh
            s.Paint(Guns.Steel).Cone(V(0, .28f, .45f), V(0, .05f, .58f), .058f, .04f); // shin
            s.Paint(0xffc83a).Disc(V(0, .03f, .6f), .095f, .03f, .015f, V(90, 0, 0)); // foot
        }
        return s.At(default);
    }

    // ---- animations ----

    [ClipSet("turret")]
    static ClipSet Moves()
    {
        var clips = new ClipSet();
        Pose(GameConstVal.Idle, 1, false, _ => (0, 0, 0));
        Pose(GameConstVal.Born, BaseTurret.BornSeconds, false, t => (Spring(t, 0, .35f), Spring(t, .3f, .7f), 360 * Motions.Rise(t, .45f, 1)))
            .AddTrack("dust", Begins("turret_born"));
        Pose(GameConstVal.Idle_Deploy, 3.2f, true, t => (1, 1, 22 * MathF.Sin(t * MathF.Tau)));
        Pose(GameConstVal.Shoot, 1, false, _ => (1, 1, 0));
        Pose(
                GameConstVal.Death,
                BaseTurret.m_EndedTime,
                false,
                t => (1 - Motions.Rise(t, .3f, .5f), 1 - Motions.Rise(t, .1f, .4f), 50 * Motions.Rise(t, 0, .4f))
            )
            .AddTrack("wreck", Begins("turret_end"))
            .AddTrack("reach", (ring, _) => ring.Active = false)
            .AddTrack("", (root, t) => root.LocalScale = new(1 - .99f * Motions.Rise(t, .75f, 1)));
        return clips;

        // The function returns how far the legs are spread and the head is raised, from 0 to 1, and the angle by which it looks to the side.
        ClipSet Pose(string name, float seconds, bool loops, Func<float, (float Legs, float Head, float Turn)> at) =>
            clips
                .Add(name, seconds, loops: loops)
                .AddTrack(StandPath, (stand, t) => stand.LocalScale = Size * Vector3.Lerp(V(.7f, .55f, .7f), Vector3.One, at(t).Legs))
                .AddTrack(
                    HeadPath,
                    (head, t) =>
                    {
                        var (_, raised, turn) = at(t);
                        head.LocalPosition = new(0, 0, .36f * (1 - raised));
                        head.LocalRotation = Rotations.FromEuler(V(0, 0, turn)) * Rotations.FromEuler(V(-90 + 16 * (1 - raised), 0, 0));
                    }
                );
    }

    static float Spring(float t, float from, float to) => Tween.ApplyEase(Ease.OutBack, Math.Clamp((t - from) / (to - from), 0, 1));

    /// <summary>Plays the node's particles and a sound.</summary>
    static Action<Node, float> Begins(string sound) =>
        (node, _) =>
        {
            if (node.Active)
                return;
            node.Active = true;
            AudioManager.Instance.PlayOneShot(sound);
        };

    [ParticleEffect("turret_wreck")]
    static ParticleEffect Wreck =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 3,
            ParticlesPerSecond = 12,
            EmissionSeconds = .8f,
            LifetimeRange = new(.5f, .8f),
            SpeedRange = new(.8f, 1.6f),
            Spread = 25,
            WidthOverLife = new(.4f, 1),
            HasRandomRotation = true,
            ColorsOverLife = [0x55535c, 0x8a8892],
            AlphasOverLife = [.8f, .5f, 0],
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.Spark,
                    BurstCount = 10,
                    ParticlesPerSecond = 25,
                    EmissionSeconds = .7f,
                    LifetimeRange = new(.2f, .45f),
                    SpeedRange = new(2, 6),
                    Spread = 80,
                    Gravity = 12,
                    WidthOverLife = new(.09f, .03f),
                    Stretch = 3,
                    ColorsOverLife = [0xfff4c0, 0xff9a30],
                    Additive = true,
                },
            ],
        };
}
