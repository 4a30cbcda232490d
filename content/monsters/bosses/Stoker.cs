/*
 * Builds a boss with a punch and a swing in Build, gives him models for body, wheels and fist, and
 * poses his clips. The attacks that hurt are bullets made apart from the figure, so Punch and
 * Swing have to match them with the shared constants: speed and time for the fist, seconds for the
 * barrier. Wheels and fist are nodes that ride on bones, so turning or stretching a bone in a pose
 * carries them along. Poses start from Stand and then replace what differs.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The rail yard's boss, half man and half steam engine. His piston hits far away along a narrow lane, and his crossing barrier hits everything near
/// him. The hero has to stay just outside the barrier's circle and step to the side.
/// </summary>
static class Stoker
{
    /// <summary>
    /// The fist flies 12 * .5 = 6 in the world. Rod is different: it is the resting length of the
    /// piston rod in the model's units, and the rig, the sculpture and Punch rely on it.
    /// </summary>
    const float Size = 2,
        FistFrom = 2.1f,
        FistSpeed = 12,
        FistSeconds = .5f,
        Rod = .3f;
    const float Sweep = 3.9f,
        SweepSeconds = .8f;
    const uint Iron = 0x3a3e48,
        Brass = 0xe0b040,
        Red = 0xc8342a;

    /// <summary>
    /// Frame carries wheels and chest, so turning it tips the whole engine. HandR hangs from RodR,
    /// so when the rod is stretched the fist moves out with its end. It is turned by 90 degrees
    /// because Buffer is built along z and the arm lies along x.
    /// </summary>
    static readonly Rig Rig = new Rig()
        .Add("Frame", "Root", V(0, .3f, 0))
        .Add("Fore", "Frame", V(0, .2f, .26f))
        .Add("Hind", "Frame", V(0, .28f, -.24f))
        .Add("Chest", "Frame", V(0, .52f, 0))
        .Add("Head", "Chest", V(0, 1.2f, .12f))
        .Add("Jaw", "Head", V(0, 1.28f, .2f))
        .Add("ArmR", "Chest", V(.34f, .98f, 0))
        .Add("RodR", "ArmR", V(.62f, .98f, 0))
        .Add("HandR", "RodR", V(.62f + Rod, .98f, 0), V(0, 90, 0))
        .Add("ArmL", "Chest", V(-.42f, .98f, 0));

    [Template("Prefabs/Monster/Enemy3003")]
    static Node Build()
    {
        var root = Enemy<Monster3003>("stoker", "stoker", Size, .52f, 2.15f).AsBoss();
        root.Cue("Arrives", "steam_blast", V(0, .3f, -2), "train_arrives", .1f).Cue("Brakes", "brake_sparks", V(0, .05f, .2f), "train_brakes", .5f);
        root.Cue("Whistle", "steam_blast", V(0, 1.7f, -.3f), "train_whistle", .3f, 1.4f);
        root.Emits("chimney", "Chest", V(0, 1.25f, -.36f), .5f);
        // The wheels of both axles are one model. In front, height and depth shrink to .75 while
        // the width stays. The outer radius is .23 + .04 = .27, or about .2 in front, which fits
        // the heights of the bones, .28 and .2, so both pairs stand on the ground.
        new Node("Wheels", root.Riding("Hind")).Add<Model>(m => m.ModelName = "stoker_wheels");
        new Node("Wheels", root.Riding("Fore")) { LocalScale = V(1, .75f, .75f) }.Add<Model>(m => m.ModelName = "stoker_wheels");
        new Node("Buffer", root.Riding("HandR")).Add<Model>(m => m.ModelName = "stoker_buffer");

        var piston = root.Add<AIStretchHandAct>(a =>
            (a.m_StretchHandBullet, a.DtTime, a.Cry) = (Fist<StretchHandBullet>(.4f, FistSpeed, FistSeconds), 3.6f, "piston")
        );
        var ahead = root.Muzzle(FistFrom, 2, GameConstVal.FireNode);
        Burst(new(GameConstVal.EffectNode, ahead) { LocalPosition = V(-1, 0, 0) }, "steam_blast");
        // The lane is .5 longer than the flight of the fist and lasts from .5 seconds for as long
        // as the fist flies. Punch has the arm level at that same .5.
        ahead.Lane(piston, FistSpeed * FistSeconds + .5f, 1.1f, .5f, .5f + FistSeconds);

        var barrier = root.Add<AISwingHandAct>(a => (a.m_SwingHandBullet, a.DtTime, a.Cry) = (Barrier(), 5, "crossing_bell"));
        var left = root.Muzzle(0, 0, GameConstVal.FireNode2);
        // The half turn points this muzzle, and with it the steam, to the side opposite to its
        // unturned direction.
        left.LocalAngles = V(0, 0, 180);
        Burst(new(GameConstVal.EffectNode, left), "steam_blast");
        left.Circle(barrier, Sweep, 1.1f, 1.1f + SweepSeconds);
        return root;
    }

    static Node Barrier()
    {
        const float length = Sweep - .3f;
        var root = new Node { Tag = GameConstVal.AlBulletTag, Layer = Layers.Bullet };
        // The box is moved by half its length, so one end is at the node and the other at 3.6.
        // When the node turns, it sweeps like the hand of a clock instead of spinning around its
        // middle. It ends .3 inside the circle that Build makes with Sweep.
        root.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new(length, .6f), new(length / 2, 0), true));
        // The speed is 360 / .8 = 450 degrees a second, and the bullet lives .8 seconds, so it
        // makes exactly one turn whatever SweepSeconds is.
        root.Add<SwingHandBullet>(b =>
            (b.Pushing(12).m_Speed, b.m_LiveTime, b.HittedEnemyEffect) = (360 / SweepSeconds, SweepSeconds, Single("stone_hit").Loud("metal", .3f))
        );
        return root;
    }

    [Model("stoker")]
    static Sculpt Shape()
    {
        const uint skin = 0x86a468,
            boiler = 0x2f7a58;
        var s = new Sculpt(Rig).Detail(.04f, .018f);
        s.On("Frame").Blend(.005f).Paint(Iron).Box(V(0, .36f, -.04f), V(.3f, .13f, .48f), .03f).Paint(Red).Box(V(0, .47f, -.04f), V(.44f, .025f, .52f), .02f);
        // The bars spread from .13 apart at the top to .17 at the bottom, and the middle one
        // reaches furthest forward, .8 against .6 for the outer ones, which makes a wedge.
        for (int i = -2; i <= 2; i++)
            s.Paint(Red).Cone(V(i * .13f, .44f, .48f), V(i * .17f, .07f, .8f - MathF.Abs(i) * .1f), .04f, .04f); // cowcatcher

        s.On("Chest").Blend(.02f).Paint(boiler).Cone(V(0, .78f, 0), V(0, .95f, -.02f), .33f, .37f);
        s.Blend(.003f).Paint(Brass).Ring(V(0, .62f, 0), .29f, .028f, V(90, 0, 0)).Ring(V(0, 1.1f, -.02f), .335f, .028f, V(90, 0, 0)); // hoops
        s.Paint(Iron).Disc(V(0, .82f, .31f), .18f, .05f, .02f).Paint(0xff7a1c, 1.9f).Disc(V(0, .82f, .335f), .135f, .04f, .02f); // fire door
        for (int i = -1; i <= 1; i++)
            s.Paint(Iron).Box(V(i * .075f, .82f, .375f), V(.016f, .14f, .016f), .008f);
        s.Blend(.01f).Cone(V(0, 1, -.3f), V(0, 1.55f, -.36f), .1f, .1f).Disc(V(0, 1.64f, -.36f), .17f, .08f, .05f, V(90, 0, 0)); // chimney
        s.Blend(.003f).Paint(0xff6a1c, 1.5f).Ball(V(0, 1.71f, -.36f), V(.13f, .05f, .13f)).Paint(Brass).Ring(V(0, 1.72f, -.36f), .16f, .028f, V(90, 0, 0));

        s.On("Head").Blend(.03f).Paint(skin).Ball(V(0, 1.4f, .15f), V(.19f, .19f, .18f)).Ball(V(0, 1.38f, .33f), .045f);
        s.Blend(.004f).Paint(0x44608c).Ball(V(0, 1.54f, .11f), V(.19f, .09f, .18f)).Box(V(0, 1.53f, .3f), V(.12f, .014f, .07f), .012f, V(-12, 0, 0)); // cap
        s.Paint(0xfff2c0, 2).Ball(V(0, 1.61f, .24f), .06f); // headlamp
        s.On("Jaw")
            .Blend(.01f)
            .Paint(0x8a909a)
            .Box(V(0, 1.24f, .25f), V(.15f, .05f, .11f), .04f)
            .Blend(.003f)
            .Paint(0xff7a1c, 1.6f)
            .Box(V(0, 1.295f, .29f), V(.1f, .02f, .045f), .01f); // iron jaw

        s.On("ArmR").Blend(.03f).Paint(skin).Ball(V(.37f, 1.03f, 0), .16f);
        s.Blend(.004f).Paint(Brass).Disc(V(.52f, .98f, 0), .16f, .11f, .03f, V(0, 90, 0)); // cylinder
        // The rod is alone on its bone, so scaling that bone in the poses stretches the rod and
        // leaves cylinder and arm as they are.
        s.On("RodR").Paint(0xc8d0d8).Cone(V(.68f, .98f, 0), V(.6f + Rod, .98f, 0), .06f, .06f);

        s.On("ArmL").Blend(.03f).Paint(skin).Ball(V(-.38f, 1.03f, 0), .16f);
        s.Blend(.004f).Paint(Iron).Box(V(-.54f, .98f, 0), V(.11f, .12f, .12f), .03f);
        // The pieces are .18 apart and reach .091 to either side, so they overlap by a hair and no
        // gap shows between the colours.
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? 0xe8e2d4 : Red, .15f).Box(V(-.74f - i * .18f, .98f, 0), V(.091f, .055f, .07f), .012f); // barrier
        s.Paint(0xff3a1c, 2).Ball(V(-1.58f, .98f, 0), .095f);

        return s.BothSides(
            (s, d) =>
            {
                s.On("Head")
                    .Blend(.006f)
                    .Paint(0x2a2320)
                    .Ball(V(.08f * d, 1.44f, .29f), .052f)
                    .Blend(.003f)
                    .Paint(0xff9a2a, 1.7f)
                    .Ball(V(.083f * d, 1.445f, .322f), .033f);
            }
        );
    }

    /// <summary>A pair of wheels on an axle. It is a separate model, so that it can turn.</summary>
    [Model("stoker_wheels")]
    static Sculpt Wheels() =>
        new Sculpt()
            .Detail(.04f, .02f)
            .Blend(.003f)
            .BothSides(
                (s, d) =>
                {
                    s.Paint(0xa8b0b8).Ring(V(.48f * d, 0, 0), .23f, .04f, V(0, 90, 0)); // tyre
                    // A bar goes right through the hub, so three of them at 0, 60 and 120 degrees
                    // make six spokes.
                    for (int i = 0; i < 3; i++)
                        s.Paint(Red).Box(V(.48f * d, 0, 0), V(.025f, .22f, .025f), .01f, V(i * 60, 0, 0)); // spokes
                }
            );

    /// <summary>The fist. It is a separate model so that it doesn't stretch with the rod.</summary>
    [Model("stoker_buffer")]
    static Sculpt Buffer()
    {
        var s = new Sculpt().Detail(.04f, .02f).Blend(.01f).Paint(Red).Disc(V(0, 0, .02f), .13f, .09f, .02f);
        return s.Blend(.004f).Paint(0xffc030, .6f).Disc(V(0, 0, .14f), .25f, .04f, .03f);
    }

    /// <summary>
    /// The cues follow Entrance: the steam comes at .04, just after he appears, the sparks when he
    /// begins to tip, and the whistle as the blowing starts. The number at the end of Dies is the
    /// second at which Derail has him on his side.
    /// </summary>
    [ClipSet("stoker")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", .7f, Roll, loops: true)
            .Timed("skill01", 2, Punch, steered: true)
            .Timed("skill02", 2.2f, Swing, steered: true)
            .Enters(Entrance)
            .ShowCue("Arrives", .04f)
            .ShowCue("Brakes", .75f)
            .ShowCue("Whistle", 2.1f)
            .Dies(Derail, 1.1f);

    /// <summary>
    /// The pose to which the others add. On ArmL a positive z lifts the barrier, so 1.25 holds it
    /// up, and Swing lowers it from there.
    /// </summary>
    static void Stand(Pose p) => (p["ArmR"], p["ArmL"], p["Head"], p["Jaw"]) = (V(0, .7f, -.5f), V(0, 0, 1.25f), V(-.15f, 0, 0), V(.15f, 0, 0));

    static void Roll(Pose p, float t)
    {
        Stand(p);
        // The wheels make one whole turn in a cycle and the beats run at whole multiples of t, so
        // the loop closes without a jump.
        p["Fore"] = p["Hind"] = V(t * MathF.Tau, 0, 0);
        p.BodyOffset = V(0, .012f * Beat(t * 4), 0);
        (p["Chest"], p["Jaw"]) = (V(.08f, .1f * Beat(t), .03f * Beat(t * 2)), V(.2f + .15f * Beat(t * 2), 0, 0));
        p.ScaleBone("RodR", V(1 + .45f * Beat(t * 2), 1, 1));
    }

    static void Punch(Pose p, float s)
    {
        // The rod's scale is a multiple of its resting length. The way of the fist in the world is
        // divided by the figure's scale to get model units, and then by Rod: with a thrust of 1
        // that adds 6 / (2 * Larger) / .3 to the resting 1. Before the punch, back shortens the
        // rod to .3 of its length.
        float back = Swell(s, 0, .36f, .52f),
            side = Rise(s, .34f, .5f) * (1 - Rise(s, 1.7f, 2)),
            level = MathF.Max(back, side),
            rod = 1 - .7f * back + Thrust(s, FistSeconds, 2) * FistSpeed * FistSeconds / (Size * Larger) / Rod;
        Stand(p);
        // The chest first turns away by .7 and then a quarter turn the other way, which brings the
        // right arm to the front. The head turns against it, to look along the punch.
        p.BodyOffset = V(0, 0, -.12f * Swell(s, .48f, .6f, 1.2f));
        (p["Chest"], p["Head"], p["Jaw"]) = (V(0, .7f * back - MathF.PI / 2 * side, 0), V(-.1f, 1.3f * side - .6f * back, 0), V(.6f * side, 0, 0));
        // The pose from Stand fades out before the drop is added. The drop is an angle whose sine
        // is .69 divided by the arm's length, .28 to the rod and then the rod itself, so it gets
        // smaller as the rod grows and the fist stays level. At rest the arm is .58 long and .69 /
        // .58 is more than 1, for which Asin gives NaN. The limit of .7 prevents this and keeps a
        // short arm from pointing too steeply down.
        p["ArmR"] *= 1 - level;
        // The camera looks from the side, so the fist comes down to the hero's chest: higher up it would be seen beside its lane.
        p["ArmR"] += V(0, 0, -MathF.Asin(MathF.Min(.7f, .69f / (.28f + Rod * rod))) * side);
        p.ScaleBone("RodR", V(rod, 1, 1));
    }

    /// <summary>The barrier comes down, turns around him once from 0.6 seconds on, and rises again.</summary>
    static void Swing(Pose p, float s)
    {
        // The barrier is down after .35 seconds, before the turn starts at .6. At 1 second round
        // is .5, so he has turned halfway.
        float down = During(s, 0, 2.2f, .35f),
            round = Math.Clamp((s - .6f) / SweepSeconds, 0, 1),
            dizzy = During(s, 1.4f, 2.2f);
        Stand(p);
        // A whole turn looks like none, so the chest needn't turn back. The two swells add a swing
        // back before the turn and a sway after it.
        p["Chest"] = V(0, MathF.Tau * round - .45f * Swell(s, .2f, .5f, .6f) + .3f * Swell(s, 1.4f, 1.5f, 2), 0);
        (p["ArmL"], p["ArmR"]) = (V(0, 0, 1.25f - 1.55f * down), V(0, .7f * (1 - down), -.5f * (1 - down)));
        (p["Head"], p["Jaw"]) = (V(-.15f, 0, .25f * Beat(s * 3) * dizzy), V(.6f * down, 0, 0));
    }

    /// <summary>Rolls in fast, brakes so hard that he tips forward, and whistles.</summary>
    static void Entrance(Pose p, float s)
    {
        // The square lets him come in fast and slow down: of the distance of 6, a quarter is left
        // after half the time. He stops at 1.15, when tip is at its peak.
        float left = MathF.Pow(1 - Math.Clamp(s / 1.15f, 0, 1), 2),
            tip = Swell(s, .7f, 1.15f, 1.5f),
            blow = During(s, 2.05f, 3.6f, .2f),
            shake = .035f * Beat(s * 12) * blow;
        Stand(p);
        p.BodyOffset = V(0, .18f * tip + .06f * Swell(s, 1.45f, 1.58f, 1.7f), -6 * left);
        // This replaces the offset just set, so that for the first moments he is below the floor
        // and not visible behind his place.
        if (s < .03f)
            p.BodyOffset = V(0, -3, 0); // not there yet
        (p["Frame"], p["Chest"]) = (V(.4f * tip, 0, 0), V(.3f * tip - .22f * blow, .5f * Beat((s - 1.5f) * 1.8f) * During(s, 1.5f, 2.05f), shake));
        // The same left drives wheels and body, so they stop together. A distance of 6 on wheels
        // with a radius of .23 is about 26 radians, so they seem to roll and not to slide.
        p["Fore"] = p["Hind"] = V(-26 * left, 0, 0);
        (p["Head"], p["Jaw"], p["ArmR"]) = (V(-.15f - .3f * blow, shake * 2, 0), V(.15f + .7f * blow, 0, 0), V(0, .7f - .5f * blow, -.5f + 1.3f * blow));
        p.ScaleBone("RodR", V(1 + blow * (1 + Beat(s * 4)), 1, 1));
    }

    /// <summary>His boiler swells, and he derails.</summary>
    static void Derail(Pose p, float s)
    {
        // The swelling grows for .7 seconds and is gone .1 later, like a burst, while he begins to
        // tip at .6. The square makes him topple slowly at first and then faster.
        float swell = Swell(s, 0, .7f, .8f),
            over = MathF.Pow(Rise(s, .6f, 1.1f), 2);
        Stand(p);
        p.ScaleBone("Chest", new(1 + .18f * swell));
        p.BodyOffset = V(.2f * over + .02f * Beat(s * 14) * swell, .15f * over, 0);
        (p["Frame"], p["Head"], p["Jaw"], p["ArmL"]) = (V(0, 0, -1.45f * over), V(-.4f, 0, -.4f * over), V(.8f, 0, 0), V(0, 0, 1.25f + .4f * over));
        // The root makes the wheels spin fast at first and run down after he has fallen.
        p["Fore"] = p["Hind"] = V(9 * MathF.Sqrt(s), 0, 0);
    }

    /// <summary>
    /// At 8 puffs a second that last .9 seconds at most, about seven are in the air at once. The
    /// first colour is that of the fire, which then turns to grey smoke.
    /// </summary>
    [ParticleEffect("chimney")]
    static ParticleEffect Chimney =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 8,
            Loops = true,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(1.5f, 2.5f),
            Spread = 12,
            Drag = 1.5f,
            WidthOverLife = new(.4f, 1.1f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffa050, 0x6a6872, 0x8a8892],
            AlphasOverLife = [.7f, .45f, 0],
        };

    /// <summary>
    /// These are about 120 sparks in .55 seconds. They start with the cue at .75 and end at 1.3,
    /// shortly after the wheels stop at 1.15.
    /// </summary>
    [ParticleEffect("brake_sparks")]
    static ParticleEffect BrakeSparks =>
        new()
        {
            Sprite = ParticleSprite.Spark,
            ParticlesPerSecond = 220,
            EmissionSeconds = .55f,
            LifetimeRange = new(.25f, .55f),
            SpeedRange = new(4, 10),
            Spread = 80,
            EmitterShape = EmitterShape.Disc,
            EmitterSize = 1,
            Gravity = 12,
            WidthOverLife = new(.14f, .04f),
            Stretch = 4,
            ColorsOverLife = [0xfff0a0, 0xff6a20],
            Additive = true,
        };
}
