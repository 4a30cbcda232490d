/*
 * Builds the robot pet: a legless model on its own rig, clips, a template with two skills, the
 * beam's bullet and the particle effects that the template names. Idle and run share the Hover
 * pose; Pound and Blast start from it and lay their arm poses over it by shares. Constants join
 * the parts: Lands times the blow in the clip, the quake and the damage, while BeamLength sets the
 * collider and the speed of the beam's particles.
 */
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>
/// A robot that the camp has built from a boiler and two pile drivers. It hovers on a jet, strikes the ground and has a furnace in its chest.
/// </summary>
static class Robot
{
    const string Name = GameConstVal.WRobot;
    const uint Teal = 0x22b0b8,
        Cream = 0xf4ecd8,
        Iron = 0x39414e,
        Hazard = 0xffc02a,
        Core = 0x7af0ff;
    /// <summary>
    /// With Lands = .3 and a clip of 2 seconds, the quake's track is on from t = .15 until just
    /// before .95. Change the blow's timing here, so that clip, effect and damage move together.
    /// </summary>
    const float Size = 1.3f,
        BeamLength = 4.5f,
        BlowSeconds = 2,
        Lands = .3f;

    /// <summary>
    /// Each joint should sit where its shapes meet in Model, since both use the same figure
    /// coordinates.
    /// </summary>
    static readonly Rig Rig = new Rig()
        .Add("Body", "Root", V(0, .8f, 0))
        .Add("Head", "Body", V(0, 1.28f, .02f))
        .Add("ArmR", "Body", V(.44f, 1.08f, 0))
        .Add("ForeR", "ArmR", V(.72f, 1.08f, 0))
        .Add("ArmL", "Body", V(-.44f, 1.08f, 0))
        .Add("ForeL", "ArmL", V(-.72f, 1.08f, 0));

    [Model(Name)]
    static Sculpt Model()
    {
        // Discs face along z unless turned: upright turns them to y for the boiler and stacks,
        // across to x for the parts along the arm.
        var (upright, across) = (V(90, 0, 0), V(0, 90, 0));
        var s = Figure(Rig).On("Body");
        s.Paint(Teal).Disc(V(0, .92f, 0), .36f, .32f, .17f, upright); // boiler
        s.Paint(Cream).Disc(V(0, .71f, 0), .365f, .035f, .02f, upright); // band
        s.Paint(Iron).Cone(V(0, .60f, 0), V(0, .42f, 0), .22f, .13f); // nozzle
        s.Paint(Core, 1.6f).Cone(V(0, .33f, 0), V(0, .14f, 0), .11f, .03f); // jet
        s.Paint(Iron).Ring(V(0, .97f, .34f), .15f, .04f); // the furnace's door
        s.Paint(Core, 1.5f).Ball(V(0, .97f, .33f), V(.13f, .13f, .06f)); // furnace
        s.On("Head").Paint(Cream).Box(V(0, 1.39f, .03f), V(.2f, .14f, .17f), .09f); // head
        s.Blend(.002f).Paint(0x1c2028).Box(V(0, 1.39f, .17f), V(.15f, .065f, .04f), .035f); // visor
        s.Blend(.006f).Paint(Iron).Cone(V(.1f, 1.5f, 0), V(.14f, 1.68f, -.02f), .022f, .02f); // aerial
        s.Paint(0xff4a3a, 1.2f).Ball(V(.14f, 1.7f, -.02f), .045f); // lamp of the aerial
        return s.BothSides(
            (s, d) =>
            {
                s.On("Head").Blend(.002f).Paint(Core, 1.8f).Ball(V(.07f * d, 1.39f, .205f), V(.038f, .038f, .016f)); // eye
                s.On("Body").Blend(.006f).Paint(Iron).Disc(V(.17f * d, 1.1f, -.36f), .08f, .3f, .03f, upright); // stack
                s.Paint(0xf08a3c).Disc(V(.17f * d, 1.4f, -.36f), .10f, .04f, .02f, upright); // cap of the stack
                s.On("Arm" + Side(d)).Paint(Hazard).Ball(V(.49f * d, 1.1f, 0), .165f); // shoulder
                s.Paint(Iron).Cone(V(.5f * d, 1.08f, 0), V(.74f * d, 1.08f, 0), .07f, .07f); // arm
                s.On("Fore" + Side(d)).Paint(Teal).Disc(V(.92f * d, 1.08f, 0), .15f, .14f, .06f, across); // forearm
                s.Paint(Hazard).Disc(V(1.05f * d, 1.08f, 0), .175f, .03f, .015f, across); // cuff
                s.Paint(Cream).Box(V(1.22f * d, 1.08f, 0), V(.15f, .17f, .19f), .07f); // fist
                // Three knuckles, at z = -.115, 0 and .115.
                for (int i = -1; i <= 1; i++)
                    s.Paint(Iron).Box(V(1.36f * d, 1.08f, .115f * i), V(.035f, .13f, .042f), .025f); // knuckle
            }
        );
    }

    /// <summary>
    /// Idle and run use the same pose method and the same 2 seconds, so the hovering keeps its beat
    /// in both.
    /// </summary>
    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig)
            .Add("idle", 2, Hover, loops: true)
            .Add("run", 2, Hover, loops: true)
            .Add(
                "idle_ui",
                4,
                (p, t) =>
                {
                    // Two cycles in 4 seconds keep that beat.
                    Hover(p, t * 2);
                    // The left arm waves between .5 and .98, after the head's full turn from .15
                    // to .35, and both are back in the hover pose when the loop closes.
                    float wave = Rise(t, .5f, .6f) * (1 - Rise(t, .88f, .98f));
                    (p["ArmL"], p["ForeL"]) = (
                        Vector3.Lerp(p["ArmL"], V(0, .3f, .2f), wave),
                        Vector3.Lerp(p["ForeL"], V(0, 0, 1.1f + .3f * Sin(t * 10)), wave)
                    );
                    p["Head"] += V(0, MathF.Tau * Rise(t, .15f, .35f), 0);
                },
                loops: true
            )
            .Add("skill01", BlowSeconds, Pound, then: "idle")
            .AddTrack(InEffects + "Quake", (quake, t) => quake.Active = t * BlowSeconds >= Lands && t < .95f)
            .Add("skill02", 3.3f, Blast, then: "idle");

    /// <summary>
    /// Blends from the right arm's present angles and gives both arms the result, so a left arm
    /// posed on its own before this call is lost, even at share 0. A later call covers an earlier
    /// one by its share.
    /// </summary>
    static void Arms(Pose p, float share, Vector3 upper, Vector3 fore)
    {
        p["ArmR"] = p["ArmL"] = Vector3.Lerp(p["ArmR"], upper, share);
        p["ForeR"] = p["ForeL"] = Vector3.Lerp(p["ForeR"], fore, share);
    }

    static void Hover(Pose p, float t)
    {
        (p.BodyOffset, p["Body"], p["Head"]) = (V(0, .1f + .05f * Sin(t), 0), V(.08f, 0, .03f * Sin(t + .3f)), V(0, .25f * Sin(t), 0));
        // Share 1 replaces whatever the arms held, which makes Hover a fixed start for the other
        // poses.
        Arms(p, 1, V(.1f, 0, -.95f + .06f * Sin(t - .15f)), V(0, 1.05f, 0));
    }

    static void Pound(Pose p, float t)
    {
        Hover(p, t);
        // up and the start of down count in seconds, the fade of down in shares of the clip. up
        // peaks at .18 s and is gone at .3 s; down starts at .195 s, is full at .3 s, holds to t =
        // .5 (1 s) and ends at .9 (1.8 s).
        float seconds = t * BlowSeconds,
            up = Swell(seconds, 0, Lands * .6f, Lands),
            down = Rise(seconds, Lands * .65f, Lands) * (1 - Rise(t, .5f, .9f));
        Arms(p, up, V(0, .4f, 1.3f), V(0, .2f, .3f));
        // Must follow the raised arms, as the two overlap between .195 and .3 seconds and the blow
        // has to win.
        Arms(p, down, V(0, 1.55f, -.35f), V(0, .3f, 0));
        p["Body"] += V(-.3f * up + .55f * down, 0, 0);
        // Added to Hover's offset: when the blow lands, the body is .15 lower and .1 further
        // forward.
        p.BodyOffset += V(0, .45f * up - .15f * down, .1f * down);
    }

    static void Blast(Pose p, float t)
    {
        Hover(p, t);
        // Opens from .33 to .79 seconds of the 3.3 second clip and closes from 2.97 to the end.
        // The body's fast shake is multiplied by it and dies away with it.
        float open = Rise(t, .1f, .24f) * (1 - Rise(t, .9f, 1));
        Arms(p, open, V(0, -.45f, -.2f), V(0, .9f, .5f));
        (p["Body"], p["Head"]) = (V(.08f - .16f * open, .02f * open * Sin(t * 45), 0), V(.1f * open, 0, 0));
        p.BodyOffset += V(0, 0, -.08f * open);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var robot = Pet<Robot001Pet, PetLockMonsterState, Robot001AtkState>(Name, Name, Size, radius: .5f, height: 1.75f);
        robot.Get<PetAtkState>()!.m_NeedTriggerSkill = TriggerSkillType.Second;
        EffectParts.Burst(new("Jet", robot) { LocalPosition = V(0, 0, -.3f) }, "robot_jet");
        // The quake starts inactive; the track of "skill01" switches it on by this name when the
        // fists land.
        EffectParts.Burst(new("Quake", robot.Effects()) { LocalPosition = V(0, 1.2f, 0), Active = false }, "quake");

        var fists = Reach<Robot001Skill01Bullet>(WeaponBulletId.Robot, 1.9f, 0, new(12, 2, .3f), EffectConfig.Robot001_hit, "robot_pound").Before(robot, 1.2f);
        // RealDamageTime is the moment at which the arms reach their lowest pose in Pound.
        robot.Add<Robot001Skill1Act>(a => (a.m_Bullet, a.RealDamageTime, a.MaxOffset) = (fists.Get<Robot001Skill01Bullet>()!, Lands, .6f));

        // The offset is in the model's own measure, so it is multiplied by Size: (0, .4, -1.05)
        // becomes (0, .52, -1.365).
        var furnace = Muzzle(robot, "Furnace", V(0, .4f, -1.05f) * Size);
        // The skills must be added before the loop below, which sets values on the acts present by
        // then.
        robot.Add<Robot001Skill2Act>(a =>
        {
            (a.AtkTimes, a.AtkParam, a.MinOffset, a.MaxOffset) = (7, .3f, .4f, 1);
            (a.m_ChuXianEffect, a.m_XiaoShiEffect) = (
                EffectParts.Burst(new("Beam", furnace), "robot_beam"),
                EffectParts.Burst(new("Steam", furnace), "robot_steam")
            );
            a.m_ChuXianEffect.PlaysOnEnable = a.m_XiaoShiEffect.PlaysOnEnable = false;
        });
        // It follows its target at the same speed, and so stays with the monsters that chase the hero.
        foreach (var act in robot.Components.OfType<Robot001SkillAct>())
            (act.FollowMonsterSpeedParam, act.BreakDis) = (2, 5);
        return robot;
    }

    [Template(Bullets.BulletFolder + BulletConfig.Bullet_RobotSkill02)]
    static Node Pulse()
    {
        var pulse = Bullets.Bare<Robot001Skill02Bullet>(b =>
        {
            (b.m_LiveTime, b.HittedEffectName, b.HittedEnemyClip) = (.12f, EffectConfig.Robot001_hit, Sounds.Find("robot_beam"));
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (0, 0, .12f);
        });
        // The centre lies half a length out, at 2.25, so the box runs from 0 to 4.5 and starts at
        // the pulse's own position.
        pulse.Add<BoxCollider>(c => (c.IsTrigger, c.Size, c.Offset) = (true, new(1, BeamLength), new(0, BeamLength / 2)));
        return pulse;
    }

    /// <summary>
    /// The speeds follow BeamLength, and so does the reach: 13.5 for at most .3 seconds gives 4.05,
    /// and the rings make 9.9 * .42 = 4.16, both just under 4.5. A changed lifetime would take the
    /// picture out of step with the collider.
    /// </summary>
    [ParticleEffect("robot_beam")]
    static ParticleEffect Beam =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 110,
            Loops = true,
            MovesWithNode = true,
            LifetimeRange = new(.18f, .3f),
            SpeedRange = new(3 * BeamLength),
            Direction = Vector3.UnitX,
            Spread = 1.5f,
            EmitterShape = EmitterShape.Line,
            EmitterSize = 1.2f,
            WidthOverLife = new(.8f, 1.1f),
            Stretch = 2.2f,
            ColorsOverLife = [0x30c8ff, 0x2080ff],
            AlphasOverLife = [.6f, .6f, 0],
            Additive = true,
            SubEffects =
            [
                // white core of the beam
                new()
                {
                    // The core has the speed of the blue glow but a shorter life, so it ends
                    // sooner, at 13.5 * .26 = 3.51 at most.
                    Sprite = ParticleSprite.Line,
                    ParticlesPerSecond = 90,
                    Loops = true,
                    MovesWithNode = true,
                    LifetimeRange = new(.16f, .26f),
                    SpeedRange = new(3 * BeamLength),
                    Direction = Vector3.UnitX,
                    Spread = .5f,
                    EmitterShape = EmitterShape.Line,
                    EmitterSize = 1.2f,
                    WidthOverLife = new(.3f),
                    Stretch = 5,
                    AlphasOverLife = [1, 1, 0],
                    Additive = true,
                },
                // rings that move along the beam
                new()
                {
                    Sprite = ParticleSprite.Ring,
                    ParticlesPerSecond = 10,
                    Loops = true,
                    MovesWithNode = true,
                    LifetimeRange = new(.42f),
                    SpeedRange = new(2.2f * BeamLength),
                    Direction = Vector3.UnitX,
                    Spread = 0,
                    WidthOverLife = new(.8f, 1.4f),
                    ColorsOverLife = [Core],
                    AlphasOverLife = [.9f, .7f, 0],
                    Additive = true,
                },
                // glow of the furnace
                new()
                {
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 25,
                    Loops = true,
                    MovesWithNode = true,
                    LifetimeRange = new(.1f),
                    SpeedRange = default,
                    HasRandomRotation = true,
                    WidthOverLife = new(1.4f, .8f),
                    ColorsOverLife = [0xffffff, Core],
                    Additive = true,
                },
            ],
        };

    /// <summary>
    /// Nine particles at once and no loop make a single cloud, which the drag slows while it widens
    /// and fades.
    /// </summary>
    [ParticleEffect("robot_steam")]
    static ParticleEffect Steam =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 9,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(1, 3),
            Direction = V(1, 0, -.6f),
            Spread = 45,
            Drag = 3,
            Gravity = -1,
            HasRandomRotation = true,
            WidthOverLife = new(.3f, .9f),
            ColorsOverLife = [0xe8f8ff],
            AlphasOverLife = [.7f, 0],
        };

    /// <summary>
    /// At 22 a second and a life of .25 to .4 seconds, about 6 to 9 particles are alive at a time.
    /// </summary>
    [ParticleEffect("robot_jet")]
    static ParticleEffect Jet =>
        new()
        {
            Sprite = ParticleSprite.SoftDot,
            ParticlesPerSecond = 22,
            Loops = true,
            LifetimeRange = new(.25f, .4f),
            SpeedRange = new(1, 2),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .12f,
            WidthOverLife = new(.55f, .15f),
            ColorsOverLife = [Core, 0x2080ff],
            AlphasOverLife = [.7f, 0],
            Additive = true,
        };

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .55f);
}
