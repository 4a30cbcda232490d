/*
 * Builds the worm boss in code, together with its sand effects and the warnings for its digging
 * attack. Skeleton makes the bones, Shape puts the body on them, and nearly all the movement goes
 * through Coil, which the pose methods call with a few numbers each. Build adds two attacks, spat
 * fuel and digging. While the worm digs in, BurrowAim keeps a ring on the hero; the bullet that
 * then travels to him carries BurrowMark, which marks its goal until the bullet is gone. Pieces
 * find each other by name, as with "turbine" for model and clips.
 */
using static Vornic.Content.Bosses;
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>
/// The airfield's boss: a sand worm that has swallowed a jet engine. It doesn't walk. It spits burning fuel, digs itself in and comes up under the
/// hero. It can only be hurt above the ground, and the hero has to be near enough to use that time.
/// </summary>
static class Turbine
{
    const float Size = 1.9f,
        Link = .3f,
        Reach = 12,
        SurfaceSeconds = 2.5f;
    /// <summary>
    /// Coil has a table with one bend for each link, so a sixth link needs a sixth entry, or the
    /// index runs out of range.
    /// </summary>
    const int Links = 5,
        Lips = 4;
    /// <summary>
    /// Neck is 5 * .3 = 1.5, the top of the last link, and Mouth is 2. Both are heights in model
    /// space, as are all joints.
    /// </summary>
    const float Neck = Links * Link,
        Mouth = Neck + .5f;
    const uint Hide = 0xc8683c,
        Steel = 0x8c96a4;

    // In its rest pose it stands upright with the mouth at the top.
    static readonly Rig Rig = Skeleton();

    static Rig Skeleton()
    {
        var rig = new Rig();
        for (int i = 0; i < Links; i++)
            rig.Add($"Link{i}", i == 0 ? "Root" : $"Link{i - 1}", V(0, i * Link, 0));
        rig.Add("Head", $"Link{Links - 1}", V(0, Neck, 0)).Add("Fan", "Head", V(0, Mouth, 0));
        for (int i = 0; i < Lips; i++)
            rig.Add($"Lip{i}", "Head", Outward(i) * .36f + V(0, Mouth, 0));
        return rig;
    }

    /// <summary>
    /// Unit vector from the axis of the body towards a lip. The half step puts the four lips at 45,
    /// 135, 225 and 315 degrees, so none lies straight in front. Joints, shapes and opening all use
    /// it and so agree.
    /// </summary>
    static Vector3 Outward(int lip) => V(MathF.Sin((lip + .5f) * MathF.Tau / Lips), 0, MathF.Cos((lip + .5f) * MathF.Tau / Lips));

    [Template("Prefabs/Monster/Enemy3008")]
    static Node Build()
    {
        var root = Bare<Monster3008>("turbine", "turbine", Size, .5f, 2.3f).AsBoss();
        root.Cue("Rumble", "sand_boil", default, "worm_rumble", .3f)
            .Cue("Bursts", "sand_burst", default, "worm_bursts", .9f, 1.3f)
            .Cue("Screams", "roar", V(0, 1.6f, .4f), "turbine_scream", .3f, 1.8f);
        root.Cue("Dives", "sand_boil", default);
        // The fan is a model of its own on the Fan bone, which Coil spins.
        new Node("Blades", root.Riding("Fan")).Add<Model>(m => m.ModelName = "turbine_fan");
        new Node("Mound", root.Find("Skin")).Add<Model>(m => m.ModelName = "sand_mound");

        var fuel = Trigger(.36f, hurtsByTag: true);
        // Life follows from speed and reach: 12 / 9 = 1.33 seconds, so the fuel dies out after 12
        // units, the same Reach that is given to Lane.
        fuel.Add<SprayVenomBullet>(b =>
        {
            (b.m_Speed, b.m_LiveTime) = (9, Reach / 9);
            (b.BulletEffect, b.HittedEnemyEffect, b.HittedEnemyClip) = (
                Flying("hot_slug", "ember_trail", 2.6f).Path(5.6f),
                Single("firecracker"),
                Sounds.Find("rpg_hit")
            );
        });
        var mouth = root.Muzzle(1.2f, 1.6f);
        var spit = root.Add<AISprayVenomAct>(a =>
        {
            (a.BulletPrefab, a.FirePoint, a.FireEffect) = (fuel, mouth, Single("firecracker", .8f).Loud("rpg_fire", .2f));
            (a.DtTime, a.m_DelayTime, a.m_AnimTime, a.Cry) = (3, 1.2f, 1.7f, "turbine_whine");
        });
        mouth.Lane(spit, Reach, 1.1f, 1.2f, 1.2f);

        var track = Trigger(.85f);
        track.Add<DunDiBullet>(b => (b.Pushing(11).m_Speed, b.BulletEffect, b.HittedEnemyClip) = (8, Single("sand_wake"), Sounds.Find("earth")));
        // Has to sit on the same node as the DunDiBullet, from which it reads the goal and the
        // time.
        track.Add<BurrowMark>();
        var dig = root.Add<AIDunLandAct>(a => (a.BulletPrefab, a.DtTime, a.Cry) = (track, 7, "worm_rumble"));
        // The ring is as wide as the later mark: 2 * 1.275 = 2.55. BurrowAim moves it every frame
        // it is visible, so its place here doesn't matter.
        var aim = Marks.Lay(root.Muzzle(0, 0, "Aim"), "Effect/danger", BurrowMark.Radius * 2, glows: false).SeenThroughMonsters().Get<SpriteView>()!;
        root.Add<BurrowAim>(a => (a.Act, a.Sign) = (dig, aim));
        return root;
    }

    /// <summary>
    /// Build doesn't refer to this burst. It is registered under the name from EffectConfig.
    /// </summary>
    [Template(EffectConfig.Skill01_2011)]
    static Node Surfacing() => Single("sand_burst", 1.5f).Loud("worm_bursts", .7f);

    [Model("sand_mound")]
    static Sculpt Mound()
    {
        var s = new Sculpt()
            .Detail(.06f, .04f)
            .Blend(.08f)
            .Paint(0xb09060)
            .Ring(V(0, -.02f, 0), .46f, .17f, V(90, 0, 0))
            .Paint(0x3a2a20)
            .Disc(default, .36f, .03f, .02f, V(90, 0, 0));
        // Seven slabs at steps of 51 degrees come to 357, almost a full circle. Their tilt goes
        // through 35, 45 and 55 degrees, so the ring looks broken up.
        for (int i = 0; i < 7; i++)
            s.At(default, V(0, i * 51, 0)).Blend(.005f).Paint(0x74706c).Box(V(0, .08f, .6f), V(.15f, .03f, .13f), .015f, V(35 + i % 3 * 10, i * 20, 0)); // pieces of the runway
        return s;
    }

    [Model("turbine")]
    static Sculpt Shape()
    {
        var s = new Sculpt(Rig).Detail(.04f, .02f);
        // Starts one segment below the first link, at height -.15, so that the body goes on into
        // the ground when the worm leans. There is no bone for that segment, so Max hangs it on
        // Link0. The colours still alternate, since -1 % 2 is -1 and not 0.
        for (int i = -1; i < Links; i++)
        {
            float y = (i + .5f) * Link;
            s.On($"Link{Math.Max(i, 0)}").Blend(.03f).Paint(i % 2 == 0 ? Hide : 0xa04c34).Ball(V(0, y, 0), V(.33f, .22f, .33f));
            s.Blend(.006f).Paint(0xf0c888).Ball(V(0, y, .17f), V(.22f, .14f, .19f)); // belly
            s.Paint(Bone)
                .Cone(V(0, y, -.28f), V(0, y - .1f, -.52f), .08f, .015f)
                .BothSides((s, d) => s.Cone(V(.29f * d, y, -.05f), V(.46f * d, y - .08f, -.1f), .055f, .012f)); // thorns
        }
        s.On("Head").Blend(.03f).Paint(Steel).Disc(V(0, Neck + .1f, 0), .41f, .14f, .12f, V(90, 0, 0)); // the engine
        foreach (var (height, colour) in (ReadOnlySpan<(float, uint)>)[(.24f, 0x2c58a8), (.35f, 0xd03028), (.46f, Steel)])
            s.Paint(colour).Ring(V(0, Neck + height, 0), .36f, .075f, V(90, 0, 0)); // cowling, in the airline's colours
        s.Blend(.003f).Paint(0xff5a1c, 1.5f).Disc(V(0, Mouth - .17f, 0), .3f, .1f, .01f, V(90, 0, 0)); // fire in the engine
        // Fin and eyes lie at negative Z, the back of the upright worm. When Coil bends it
        // forward, that side becomes the top of the head.
        s.Paint(0x2c58a8).Box(V(0, Neck + .08f, -.56f), V(.025f, .15f, .22f), .02f, V(-30, 0, 0)); // tail fin
        s.BothSides((s, d) => s.Paint(0xffe23a, 1.7f).Ball(V(.2f * d, Neck + .43f, -.36f), .06f).Ball(V(.31f * d, Neck + .41f, -.28f), .045f)); // eyes
        for (int i = 0; i < Lips; i++)
        {
            Vector3 way = Outward(i),
                root = way * .38f + V(0, Mouth, 0),
                knuckle = way * .45f + V(0, Mouth + .2f, 0);
            s.On($"Lip{i}")
                .Blend(.01f)
                .Paint(Hide)
                .Cone(root, knuckle, .1f, .075f)
                .Blend(.004f)
                .Paint(Bone)
                .Cone(knuckle, way * .28f + V(0, Mouth + .44f, 0), .065f, .015f); // fang
        }
        return s;
    }

    /// <summary>The fan. It is a separate model, so that the cowling doesn't turn with it.</summary>
    [Model("turbine_fan")]
    static Sculpt Fan()
    {
        var s = new Sculpt().Detail(.04f, .02f).Blend(.003f).Paint(Steel).Cone(V(0, -.02f, 0), V(0, .08f, 0), .1f, .025f); // spinner
        // Each box runs through the hub, so four of them at 45 degrees make eight blades.
        for (int i = 0; i < 4; i++)
            s.Paint(0x2a2c34).Box(V(0, -.02f, 0), V(.27f, .025f, .03f), .012f, V(0, i * 45, 0)); // blades
        return s;
    }

    /// <summary>
    /// It doesn't walk, so running and idling share one pose. The mound starts at a hundredth of
    /// its size and is full at 1.25 seconds, just after the worm breaks through at 1.2.
    /// </summary>
    [ClipSet("turbine")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", 2, Sways, loops: true)
            .Add("idle", 2, Sways, loops: true)
            .Timed("skill01", 1.7f, Spit)
            .Timed("skill02", SurfaceSeconds, Surface, steered: true)
            .Cue("Dives", .01f, .55f)
            .Enters(Entrance)
            .AddTrack("Mound", (node, part) => node.LocalScale = new(.01f + .99f * Rise(part * ShowSeconds, .2f, 1.25f)))
            .ShowCue("Rumble", .05f, 2.2f)
            .ShowCue("Bursts", 1.2f)
            .ShowCue("Screams", 2.2f)
            .Dies(Topple, 1.3f);

    /// <summary>Poses the worm like a cobra: the lower part leans back and the mouth points forward. At 0 it stands upright.</summary>
    static void Coil(Pose p, float bent, float sway, float turns, float open, float lunge = 0)
    {
        // Bends add up along the chain. The table sums to .5, and with .6 for the head the mouth
        // points 1.1 radians, about 63 degrees, forward from upright. A lunge pushes the lower
        // links forward and bends the top back a little.
        ReadOnlySpan<float> curve = [-.75f, -.25f, .3f, .6f, .6f];
        for (int i = 0; i < Links; i++)
            p[$"Link{i}"] = V(curve[i] * bent + lunge * (.4f - i * .13f), 0, sway * Beat(turns - i * .14f));
        (p["Head"], p["Fan"]) = (V(.6f * bent - .3f * lunge, 0, 0), V(0, turns * MathF.Tau * 4, 0));
        // Turns each lip about the axis at right angles to its own direction. A positive value
        // tips it outwards, and a negative one presses it in.
        for (int i = 0; i < Lips; i++)
            p[$"Lip{i}"] = V(open * Outward(i).Z, 0, -open * Outward(i).X);
    }

    /// <summary>
    /// As t goes from 0 to 1 the fan makes four whole turns, so the loop has no visible jump.
    /// </summary>
    static void Sways(Pose p, float t) => Coil(p, 1, .1f, t, .15f + .15f * Beat(t * 2));

    /// <summary>Rises while its engine speeds up, and spits at 1.2 seconds.</summary>
    static void Spit(Pose p, float s)
    {
        // First the worm leans back, furthest at 1.05 with a lunge of -.6, then it snaps forward
        // to 1.1 at 1.24. Since turns grows with s * (1 + s), the fan speeds up all the time.
        float back = Swell(s, 0, 1.05f, 1.22f),
            spit = Swell(s, 1.1f, 1.24f, 1.7f);
        Coil(p, 1, .015f, s * (1 + s), .9f * MathF.Max(back, spit), 1.1f * spit - .6f * back);
    }

    /// <summary>Shoots out of the ground, bends down and shakes off the sand.</summary>
    static void Surface(Pose p, float s)
    {
        // The mouth begins slightly pressed shut, at -.3, and opens as the worm breaks through.
        Coil(p, Rise(s, .4f, 1.1f), .1f + .14f * During(s, .6f, 2, .4f), s * .8f, Swell(s, .1f, .5f, 1.6f) - .3f * (1 - Rise(s, 0, .2f)));
        // The fangs reach up to 2.44, so 2.6 hides the whole worm. Most of the way is done early:
        // after .25 seconds only 2.6 * .125 = .33 is left.
        p.BodyOffset = V(0, -2.6f * (1 - Tween.ApplyEase(Ease.OutCubic, MathF.Min(1, s / .5f))), 0);
    }

    /// <summary>The ground shakes, then the worm comes out and screams.</summary>
    static void Entrance(Pose p, float s)
    {
        float scream = During(s, 2.15f, 3.6f, .25f);
        Coil(
            p,
            Rise(s, 1.55f, 2.2f) - .25f * scream,
            .1f - .07f * scream,
            s * 1.5f + s * s * scream * .2f,
            .2f + Rise(s, 1.3f, 1.6f) * (.5f + .4f * scream),
            -.3f * scream
        );
        // The clamp keeps the worm fully buried until 1.2, when the burst plays. It is out at
        // 1.65, and bends only from 1.55, so it comes up straight.
        p.BodyOffset = V(0, -2.6f * (1 - Tween.ApplyEase(Ease.OutCubic, Math.Clamp((s - 1.2f) / .45f, 0, 1))), 0);
    }

    /// <summary>Thrashes about, goes stiff and falls over.</summary>
    static void Topple(Pose p, float s)
    {
        float fall = MathF.Pow(Rise(s, .8f, 1.3f), 2);
        Coil(p, 1 - Rise(s, .2f, .8f), .3f * (1 - fall), 3 * MathF.Sqrt(s), 1);
        // Added on top of what Coil has set. Together .9 + .65 = 1.55 radians, nearly a right
        // angle, so the upper body ends up lying on its side. By then the sway has faded to 0 and
        // doesn't disturb it.
        p["Link0"] += V(0, 0, .9f * fall);
        p["Link1"] += V(0, 0, .65f * fall);
    }

    /// <summary>
    /// Shared base of the three sand effects. It has no amount, lifetime, speed or size, so each
    /// effect sets these in its own copy.
    /// </summary>
    static ParticleEffect Sand =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            HasRandomRotation = true,
            ColorsOverLife = [0xd8bc88, 0xa08860],
            AlphasOverLife = [.85f, .5f, 0],
            Drag = 2.5f,
            Spread = 50,
            EmitterShape = EmitterShape.Disc,
        };
    /// <summary>
    /// Shared base of the stones that accompany the sand. They have gravity where the sand has
    /// drag, so they fall while the dust hangs. Amount and speed are left to each effect.
    /// </summary>
    static ParticleEffect Stones =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            LifetimeRange = new(.5f, .9f),
            Spread = 40,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = .8f,
            Gravity = 17,
            WidthOverLife = new(.24f, .15f),
            HasRandomRotation = true,
            SpinSpeed = 500,
            ColorsOverLife = [0x74706c],
            AlphasOverLife = [1, 1, 0],
        };

    [ParticleEffect("sand_wake")]
    static ParticleEffect WakeSand =>
        Sand with
        {
            ParticlesPerSecond = 50,
            Loops = true,
            LifetimeRange = new(.4f, .8f),
            SpeedRange = new(1, 3),
            EmitterSize = .6f,
            WidthOverLife = new(.6f, 1.2f),
            SubEffects = [Stones with { ParticlesPerSecond = 30, Loops = true, SpeedRange = new(3, 6) }],
        };

    /// <summary>
    /// Stops by itself: 16 a second for 1.2 seconds is about 19 puffs. Stones have to get the same
    /// EmissionSeconds, or the two would not end together.
    /// </summary>
    [ParticleEffect("sand_boil")]
    static ParticleEffect Boil =>
        Sand with
        {
            ParticlesPerSecond = 16,
            EmissionSeconds = 1.2f,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(.5f, 2),
            EmitterSize = 1.3f,
            WidthOverLife = new(.5f, 1),
            SubEffects = [Stones with { ParticlesPerSecond = 24, EmissionSeconds = 1.2f, SpeedRange = new(2, 5) }],
        };

    [ParticleEffect("sand_burst")]
    static ParticleEffect BurstSand =>
        Sand with
        {
            BurstCount = 20,
            LifetimeRange = new(.5f, 1),
            SpeedRange = new(3, 9),
            EmitterSize = 1,
            WidthOverLife = new(.7f, 1.5f),
            SubEffects = [Stones with { BurstCount = 22, SpeedRange = new(6, 12) }],
        };
}

/// <summary>A mark at the place where a monster that moves underground will come up. It stays until the monster is there.</summary>
public sealed class BurrowMark : Component
{
    /// <summary>
    /// The same .85 as the Trigger of the bullet in Build. Change both together, so that the mark
    /// doesn't lie about the place that hurts.
    /// </summary>
    const float Size = .85f;

    /// <summary>The radius of the mark.</summary>
    public const float Radius = Size * 1.5f;
    /// <summary>
    /// Null until OnStart has run, so a bullet destroyed earlier has nothing to remove.
    /// </summary>
    Node? mark;

    protected override void OnStart()
    {
        var track = Get<DunDiBullet>()!;
        mark = DangerMark.Show(track.Goal, Size, track.Seconds, clock: null);
    }

    protected override void OnDestroy() => mark?.Destroy();
}

/// <summary>
/// A ring that follows the hero while a monster digs itself in to come up under him. To somebody near, the mark of the place itself is shown for only a
/// quarter of a second, so he has to run before that.
/// </summary>
public sealed class BurrowAim : Component
{
    const float ShownSeconds = 1;

    /// <summary>
    /// Both have to be set when the component is added, as Build does. The first update already
    /// reads them without a check.
    /// </summary>
    public AIDunLandAct Act = null!;
    public SpriteView Sign = null!;

    protected override void OnLateUpdate()
    {
        // Seconds until the digging ends. The ring shows only for the last one, and outside it the
        // method returns before it asks for the hero.
        float left = AIDunLandAct.m_DelayTime - Act.Seconds;
        Sign.Enabled = Act.IsDigging && left < ShownSeconds;
        if (!Sign.Enabled)
            return;
        // Up is negative Z, so the ring lies just above the ground under the hero.
        Sign.Node.Position = General.mg.CurScene.GetMainPlayer()!.Position with { Z = -.02f };
        // Flickers between .2 and .8, about four times a second, and never vanishes completely.
        Sign.Alpha = .5f + .3f * MathF.Sin(left * 25);
    }
}
