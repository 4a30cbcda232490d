/*
 * Builds the harbour boss from code: skeleton, model, clips, sea mine and node tree. Shape and
 * Moves share one Rig, so the bone names made in Skeleton have to match those in the sculpt and
 * the poses. Build gives the mine and a grip on the left claw to the monster, and the slam effect
 * to the strike. Moves ties Hammer to idle and skill01 and Lob to skill02, and its cue and track
 * names have to match nodes made in Build. Running, throwing and dying are wrapped in StandsBack,
 * while Hammer and Entrance apply Back themselves.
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
/// The harbour's boss: a crab that lives in a tugboat. The large claw strikes everything in front of it, and the small one throws a sea mine to where
/// the hero stands. A hero who runs in circles around it avoids both.
/// </summary>
static class Harbourmaster
{
    const float Size = 1.8f,
        MineRadius = 1.15f;

    /// <summary>How far behind his place he stands. Only for a blow he lunges forward.</summary>
    const float Back = .45f;
    /// <summary>
    /// Skeleton, Shape, Legs and Entrance loop up to this number, which keeps bones, drawn legs and
    /// poses in agreement. The leg bones run from Leg0R and Leg0L to Leg2R and Leg2L.
    /// </summary>
    const int Pairs = 3;

    /// <summary>The seconds of the entrance at which the boat lands, and at which the claw with the mine comes out of it.</summary>
    const float Lands = .4f,
        ClawComes = 1.5f;
    const uint Shell = 0xe05a34,
        Dark = 0xa03428,
        Pale = 0xf0c898;

    static readonly Rig Rig = Skeleton();

    static Rig Skeleton()
    {
        // Joints are given in the coordinates of the whole model, not relative to their parent.
        // The arm joint at (.32, .44, .28), for example, is exactly where Shape starts to draw the
        // arm.
        var rig = new Rig()
            .Add("Body", "Root", V(0, .42f, 0))
            .Add("Boat", "Body", V(0, .6f, -.15f))
            .Add("Head", "Body", V(0, .56f, .4f))
            .Add("Jaw", "Head", V(0, .62f, .52f));
        foreach (int d in (ReadOnlySpan<int>)[1, -1])
        {
            string side = Side(d);
            rig.Add("Arm" + side, "Body", V(.32f * d, .44f, .28f))
                .Add("Claw" + side, "Arm" + side, V(.62f * d, .46f, .48f))
                .Add("Pinch" + side, "Claw" + side, V(.55f * d, .48f, .82f));
            for (int i = 0; i < Pairs; i++)
                rig.Add($"Leg{i}{side}", "Body", Hip(i, d));
        }
        return rig;
    }

    /// <summary>
    /// Used for the joint as well as for the drawn leg, so the leg turns about its own root. The
    /// pairs stand at z .08, -.14 and -.36, from front to back.
    /// </summary>
    static Vector3 Hip(int pair, int side) => V(.34f * side, .4f, .08f - pair * .22f);

    /// <summary>
    /// Points on an ellipse around the deck, .46 to the side and .68 to the front and back of z
    /// -.25. Plank 0 is the bow at z .43 and plank 7 the stern at z -.93. Plank 14 falls on plank 0
    /// again, which closes the rail when Shape joins i to i + 1.
    /// </summary>
    static Vector3 Gunwale(int plank) => V(.46f * MathF.Sin(plank * MathF.Tau / 14), .86f, -.25f + .68f * MathF.Cos(plank * MathF.Tau / 14));

    [Template("Prefabs/Monster/Enemy3002")]
    static Node Build()
    {
        var root = Enemy<Monster3002>("harbourmaster", "harbourmaster", Size, .58f, 2.1f).AsBoss();
        root.Cue("Horn", "steam_blast", V(0, 1.2f, -.5f), "tug_horn", .15f)
            .Cue("Spray", "sea_spray", default, "sea_splash", .6f)
            .Cue("Snap", "sparks", V(.6f, 1.4f, .6f), "claw_snap", .2f);
        // The offset counts from the Boat bone at (0, .6, -.15). Together they give (0, 1.55,
        // -.57), just above the top of the funnel.
        root.Emits("smoke", "Boat", V(0, .95f, -.42f), .35f);
        // The throwing act below gets no bullet of its own: mine and grip are set here on the
        // monster. The grip's scale divides out that of the root, so the boss's size does not
        // enlarge the mine; a root scale of 1.8 would give about .56. The track ClawL/Grip finds
        // the node by its name.
        var boss = root.Get<Monster3002>()!;
        (boss.StoneBullet, boss.m_BulletPoint) = (
            Mine(),
            new("Grip", root.Riding("ClawL")) { LocalPosition = V(.02f, .12f, .5f), LocalScale = new(1 / root.LocalScale.X) }
        );
        // The spray is hung under the crater before the crater goes into the strike, so both
        // belong to one effect.
        var crater = Single("slam", size: 1.2f, height: .06f).Loud("boss_slam", .8f);
        Burst(new("spray", crater), "sea_spray");
        // He stands still during both skills, even off screen. With shorter pauses he would never get to the hero.
        root.Add<AIHitGroundAct>(a => (a.HitGroundBullet, a.FirePoint, a.DtTime, a.Cry) = (Slam(crater), root.Muzzle(2.1f, 0), 6, "claw_snap"));
        root.Add<AIThrowStoneAct>(a => (a.DtTime, a.TriggerRate, a.Cry) = (2.4f, 500, "tug_horn"));
        return root;
    }

    static Node Mine()
    {
        // The trigger starts unarmed. The visible mine is a child with the name StoneBullet.Stone,
        // by which GrowMine finds it and scales it without touching the trigger.
        var root = Trigger(MineRadius, armed: false);
        new Node(StoneBullet.Stone, root).Add<Model>(m => m.ModelName = "sea_mine");
        root.Add<StoneBullet>(b => b.Pushing(9).BulletEffect = Single("explosion", size: 1.1f, height: .06f).Loud("explosion", .4f));
        return root;
    }

    [Model("sea_mine")]
    static Sculpt MineShape()
    {
        // The directions of the horns are about 1 long, so the factors below are distances from
        // the centre. A horn starts at .4, just inside the ball of radius .42, and ends at .56
        // with its glowing tip at .6.
        var s = new Sculpt().Detail(.045f).Blend(.006f).Paint(0x3a4048).Ball(default, .42f).Paint(0x7a5a3a).Ring(default, .42f, .035f, V(90, 0, 0));
        foreach (
            var way in (ReadOnlySpan<Vector3>)
                [V(0, 1, 0), V(0, -1, 0), V(.8f, .6f, 0), V(-.8f, .6f, 0), V(0, .6f, .8f), V(0, .6f, -.8f), V(.6f, -.5f, .6f), V(-.6f, -.5f, -.6f)]
        )
            s.Paint(0x8a8e98).Cone(way * .4f, way * .56f, .07f, .05f).Paint(0xff3a1c, 1.8f).Ball(way * .6f, .075f); // horns
        return s;
    }

    [Model("harbourmaster")]
    static Sculpt Shape()
    {
        const uint skin = 0x7f9a68,
            hull = 0x2a7a8c;
        // Bone, blend and paint stay in force until the next call that changes them. The order of
        // the lines matters for this reason, and a moved line can end up on another bone or in
        // another colour.
        var s = new Sculpt(Rig).Detail(.04f, .018f);
        s.On("Body").Blend(.05f).Paint(Shell).Ball(V(0, .42f, 0), V(.42f, .19f, .46f));

        s.On("Boat").Blend(.02f).Paint(hull).Ball(V(0, .7f, -.25f), V(.49f, .18f, .7f));
        s.Blend(.003f).Paint(0xa87c4c).Ball(V(0, .86f, -.25f), V(.45f, .06f, .66f)); // deck
        for (int i = 0; i < 14; i++)
            s.Blend(.03f).Paint(hull).Cone(Gunwale(i), Gunwale(i + 1), .06f, .06f);
        s.Blend(.004f).Paint(0xd8d2c0).Box(V(0, 1.02f, -.1f), V(.23f, .17f, .2f), .04f).Paint(0xb8342a).Box(V(0, 1.2f, -.1f), V(.27f, .025f, .24f), .02f); // wheelhouse
        // Two flat boxes go right through the wheelhouse. Each is .008 larger than the walls in
        // one direction only, so glass shows on all four sides without separate panes.
        s.Paint(0xffd870, 1.1f).Box(V(0, 1.08f, -.1f), V(.18f, .05f, .208f), .01f).Box(V(0, 1.08f, -.1f), V(.238f, .05f, .13f), .01f); // windows of the wheelhouse
        s.Paint(0xe8b028).Disc(V(0, 1.15f, -.52f), .12f, .3f, .02f, V(82, 0, 0)).Paint(0x26262c).Disc(V(0, 1.46f, -.565f), .135f, .05f, .02f, V(82, 0, 0)); // funnel
        s.Paint(0xf07a1c).Ring(V(0, 1.245f, -.1f), .11f, .035f, V(90, 0, 0)); // lifebuoy
        s.Paint(0x6a5030).Ring(V(0, .93f, -.76f), .08f, .03f, V(90, 0, 0)); // rope
        s.Blend(.015f)
            .Paint(0x4a8a3c)
            .Ball(V(.3f, .9f, -.55f), V(.14f, .045f, .17f))
            .Cone(V(.38f, .87f, -.6f), V(.42f, .62f, -.66f), .05f, .025f)
            .Ball(V(-.33f, .9f, .05f), V(.12f, .045f, .14f)); // weed

        s.On("Head").Blend(.03f).Paint(skin).Ball(V(0, .72f, .56f), V(.2f, .2f, .19f)).Ball(V(0, .69f, .75f), .05f);
        s.Blend(.004f).Paint(0x28345a).Disc(V(0, .86f, .54f), .18f, .04f, .02f, V(75, 0, 0)).Box(V(0, .86f, .72f), V(.13f, .014f, .07f), .012f); // cap
        s.Paint(0xe0dcd0).Disc(V(0, .92f, .52f), .22f, .03f, .03f, V(75, 0, 0)).Paint(0xf0c030, .5f).Ball(V(0, .92f, .72f), .04f);
        s.On("Jaw").Blend(.012f).Paint(0x3a0d0d).Ball(V(0, .6f, .71f), V(.09f, .04f, .04f));
        // The middle strand hangs lowest, down to y .36, and the outer ones end at .44. Their tips
        // lie further apart than their roots, so the beard fans out.
        for (int i = -2; i <= 2; i++)
            s.Paint(0xc8ccc0).Cone(V(i * .07f, .56f, .68f - MathF.Abs(i) * .03f), V(i * .09f, .36f + MathF.Abs(i) * .04f, .76f), .055f, .02f); // beard

        return s.BothSides(
            (s, d) =>
            {
                string side = Side(d);
                // The right claw has full size and the left one 62%. Lengths are scaled from z .5,
                // near the wrist, so both claws stay attached to their arms: the tips reach z 1.28
                // and about .98.
                float big = d > 0 ? 1 : .62f;
                s.On("Head")
                    .Blend(.006f)
                    .Paint(0x2a2320)
                    .Ball(V(.085f * d, .76f, .71f), .055f)
                    .Blend(.003f)
                    .Paint(0xffe23a, 1.6f)
                    .Ball(V(.088f * d, .765f, .745f), .034f);
                // The middle fender sits at x .5 and the outer two at .44, which follows the curve
                // of the hull.
                for (int i = 0; i < 3; i++)
                    s.On("Boat").Blend(.003f).Paint(0x24242a).Ring(V((.5f - MathF.Abs(i - 1) * .06f) * d, .76f, .08f - i * .33f), .07f, .035f, V(0, 90, 0)); // fenders
                s.On("Arm" + side).Blend(.02f).Paint(Dark).Cone(V(.32f * d, .44f, .28f), V(.6f * d, .46f, .48f), .08f, .11f * big);
                s.On("Claw" + side).Paint(Shell).Ball(V(.68f * d, .48f, .5f + .22f * big), V(.27f, .2f, .3f) * big);
                s.Cone(V(.77f * d, .48f, .5f + .4f * big), V(.69f * d, .48f, .5f + .78f * big), .16f * big, .04f)
                    .Blend(.004f)
                    .Paint(Pale)
                    .Ball(V(.69f * d, .48f, .5f + .78f * big), .055f);
                for (int i = 0; i < 3; i++)
                    s.Paint(Pale)
                        .Cone(
                            V((.66f + i * .05f) * d, .48f + .16f * big, .5f + (.08f + i * .14f) * big),
                            V((.68f + i * .06f) * d, .48f + .27f * big, .5f + (.08f + i * .14f) * big),
                            .045f * big,
                            .015f
                        ); // thorns
                s.On("Pinch" + side).Blend(.01f).Paint(Dark).Cone(V(.54f * d, .48f, .5f + .42f * big), V(.5f * d, .48f, .5f + .74f * big), .1f * big, .03f);
                for (int i = 0; i < Pairs; i++)
                {
                    // The foot lies .4 below a hip that is .4 high, so it touches the ground at y
                    // 0. Rear legs reach further back, and the feet land at z 0, -.38 and -.76.
                    Vector3 hip = Hip(i, d),
                        knee = hip + V(.4f * d, .14f, -.06f - i * .08f),
                        foot = hip + V(.62f * d, -.4f, -.08f - i * .16f);
                    s.On($"Leg{i}{side}").Blend(.01f).Paint(Dark).Cone(hip, knee, .06f, .06f).Paint(Shell).Cone(knee, foot, .075f, .022f);
                }
            }
        );
    }

    // The clip "idle" holds the moment before the slam.
    [ClipSet("harbourmaster")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", .62f, StandsBack(Back, Scuttle), loops: true)
            .Timed("idle", 1, (p, s) => Hammer(p, Rise(s, 0, .55f), 0, s))
            .Timed("skill01", 2, (p, s) => Hammer(p, 1 + .2f * Rise(s, 0, .3f) - 1.2f * Rise(s, .36f, .5f), Rise(s, .4f, .5f) * (1 - Rise(s, 1.3f, 2)), s))
            .Timed("skill02", 2.7f, StandsBack(Back, Lob))
            .Enters(Entrance)
            .ShowCue("Horn", .65f)
            // once when the boat lands, and once when it stands up
            .AddTrack("Spray", (spray, part) => spray.Active = part * ShowSeconds is (> Lands and < 1.4f) or (> 1.45f and < ShowSeconds - .08f))
            .ShowCue("Snap", 2.45f)
            .AddTrack("ClawL/Grip", GrowMine)
            .Dies(StandsBack(Back, Founder), 1.1f);

    /// <summary>
    /// The left leg of a pair gets the turn of the next index. With a turn that alternates, as in
    /// Scuttle, legs 0 and 2 on one side move together with leg 1 on the other. A turn that ignores
    /// its index moves all legs alike.
    /// </summary>
    static void Legs(Pose p, Func<int, Vector3> turn)
    {
        for (int i = 0; i < Pairs; i++)
            (p[$"Leg{i}R"], p[$"Leg{i}L"]) = (turn(i), turn(i + 1));
    }

    static void Scuttle(Pose p, float t)
    {
        // The lift runs a quarter of a beat ahead of the swing. Max cuts off its negative half, so
        // a leg is raised and set down again but not pushed into the ground.
        Legs(p, i => V(0, .36f * Beat(t + i * .5f), .26f * MathF.Max(0, Beat(t + i * .5f + .25f))));
        p.BodyOffset = V(0, .025f * Beat(t * 2), 0);
        (p["Boat"], p["Head"], p["Jaw"]) = (V(.04f * Beat(t * 2), 0, .08f * Beat(t)), V(-.2f, 0, -.08f * Beat(t)), V(.15f + .1f * Beat(t * 2), 0, 0));
        (p["ArmR"], p["ArmL"], p["PinchR"]) = (V(-.15f, .1f * Beat(t), .1f), V(-.5f, -.1f * Beat(t), .2f), V(0, .2f + .2f * Beat(t), 0));
    }

    /// <summary>Raises the large claw above the boat, or strikes the ground in front of it.</summary>
    static void Hammer(Pose p, float up, float down, float s)
    {
        // The idle clip ends with up 1 and down 0, and skill01 starts with the same values, so the
        // strike follows without a jump. There up grows to 1.2 at .3 s and is 0 at .5 s, when down
        // reaches 1. The tremble depends on up and is gone once the claw has struck.
        float tremble = .03f * Beat(s * 11) * up;
        // With the claw raised he stands at z -.53, and at full strike at .12, a lunge of .65
        // before scaling. Back is taken off here because Moves does not wrap this pose in
        // StandsBack.
        p.BodyOffset = V(0, .12f * up - .1f * down, .12f * down - .08f * up - Back * (1 - down));
        (p["Body"], p["Boat"], p["Head"], p["Jaw"]) = (
            V(-.3f * up + .14f * down, .2f * up - .3f * down, .14f * up),
            V(.2f * Swell(s, .45f, .6f, 1) * down, 0, tremble),
            V(-.1f, 0, 0),
            V(.5f * (up + down), 0, 0)
        );
        (p["ArmR"], p["ClawR"], p["PinchR"], p["ArmL"]) = (
            V(-1.15f * up + tremble, .3f * down, .3f * up),
            V(-.35f * up + .05f * down, 0, 0),
            V(0, .6f * up, 0),
            V(-.4f, -.3f * down, .2f)
        );
        // The larger of the two values counts, so the claw stays big while the raise gives way to
        // the strike, and up and down do not add up.
        p.ScaleBone("ClawR", new(1 + .25f * MathF.Max(up, down)));
        Legs(p, _ => V(0, 0, .25f * down - .15f * up));
    }

    /// <summary>Takes the mine, throws it up at one second, looks after it, and takes the next one out of the hold.</summary>
    static void Lob(Pose p, float s)
    {
        // The phases overlap on purpose of a smooth arm: the fling starts at .84 s before the dip
        // ends at .98, and the fetch at 1.8 before the fling ends at 1.9. Fling and fetch raise
        // the arm equally, but only the fetch bends the claw back.
        float dip = Swell(s, 0, .7f, .98f),
            fling = Swell(s, .84f, 1.02f, 1.9f),
            fetch = Swell(s, 1.8f, 2.4f, 2.9f),
            look = During(s, .95f, 2.1f, .25f);
        p.BodyOffset = V(0, .14f * fling - .1f * dip, 0);
        (p["Body"], p["Boat"], p["Head"], p["Jaw"]) = (
            V(.1f * dip - .25f * fling, 0, .15f * dip - .18f * fling),
            V(0, 0, .1f * Beat(s * 2) * look),
            V(-.2f - .5f * look, 0, 0),
            V(.5f * look, 0, 0)
        );
        (p["ArmL"], p["ClawL"], p["ArmR"]) = (
            V(.6f * dip - 1.3f * fling - 1.3f * fetch - .4f, 0, .3f * fling),
            V(-1.1f * fetch, 0, 0),
            V(-.1f, -.2f * fling, .1f)
        );
        Legs(p, _ => V(0, 0, .2f * dip));
    }

    /// <summary>A tugboat that falls from the sky, sounds its horn, rocks, and stands up.</summary>
    static void Entrance(Pose p, float s)
    {
        // Until 1.4 s up is 0 and the body lies .56 lower. The hull's underside, at .52 in the
        // model, is then about on the ground. OutBack goes a little past 1 before it settles, so
        // the crab stands up with a small bounce.
        float fall = Falling(s, Lands),
            dip = Swell(s, Lands - .02f, Lands + .08f, .85f),
            rock = During(s, .5f, 1.5f, .3f),
            up = Tween.ApplyEase(Ease.OutBack, Rise(s, 1.4f, 1.8f)),
            threat = During(s, 2.1f, 3.65f, .3f),
            snap = MathF.Abs(Beat(s * 2));
        p.BodyOffset = V(0, -.56f * (1 - up) - .14f * dip + .12f * threat + .04f * rock * MathF.Abs(Beat(s * 2.5f)), -Back * up);
        // Comes after the line above because that one assigns BodyOffset and would overwrite
        // whatever was put there before.
        p.FallIn(s, Lands);
        (p["Body"], p["Boat"]) = (
            V(.5f * fall + .12f * dip - .25f * threat, 0, .2f * (1 - up)),
            V(0, 0, .16f * rock * Beat(s * 2.5f) + .04f * threat * Beat(s * 9))
        );
        (p["Head"], p["Jaw"]) = (V(-.2f, .4f * Beat(s * 1.5f) * During(s, 1.7f, 2.3f), 0), V(.7f * threat, 0, 0));
        (p["ArmR"], p["ArmL"], p["PinchR"]) = (V(-.1f - .9f * threat, 0, .3f * threat), V(-.4f - .6f * threat, 0, .3f * threat), V(0, .6f * snap * threat, 0));
        Grow("Head", 1.6f);
        Grow("ArmR", 1.75f);
        Grow("ArmL", ClawComes);
        // The legs come out one by one, right before left: .8, .9, 1, 1.1, 1.2 and 1.3 s. The last
        // is fully grown at 1.55 s, while the boat is already rising.
        for (int i = 0; i < Pairs; i++)
        {
            Grow($"Leg{i}R", .8f + i * .2f);
            Grow($"Leg{i}L", .9f + i * .2f);
        }

        void Grow(string bone, float at) => p.ScaleBone(bone, new(Grown(s, at)));
    }

    /// <summary>
    /// Takes a quarter of a second from at. Before that the scale is .02 instead of 0, so the part
    /// is too small to notice but its scale does not vanish. The easing overshoots, then ends at
    /// .02 + .98 = 1.
    /// </summary>
    static float Grown(float s, float at) => .02f + .98f * Tween.ApplyEase(Ease.OutBack, Rise(s, at, at + .25f));

    // Only what is seen of it: the mine itself is there from the start.
    static void GrowMine(Node grip, float part)
    {
        // Does nothing while the grip holds no mine. It uses the same start as the left arm in
        // Entrance, so claw and mine grow together.
        if (grip.FindDescendant(StoneBullet.Stone) is { } mine)
            mine.LocalScale = new(Grown(part * ShowSeconds, ClawComes));
    }

    /// <summary>Rears up, then its legs give way and the boat sinks over its stern.</summary>
    static void Founder(Pose p, float s)
    {
        float rear = Swell(s, 0, .5f, 1.1f),
            down = Rise(s, .85f, 1.1f),
            sink = Rise(s, 1.5f, 3);
        p.BodyOffset = V(0, .18f * rear - .26f * down, 0);
        (p["Body"], p["Boat"], p["Head"], p["Jaw"]) = (V(-.4f * rear - .7f * sink, 0, 0), V(0, 0, .3f * down), V(.3f * down, 0, .4f * down), V(.7f, 0, 0));
        p["ArmR"] = p["ArmL"] = V(-1.2f * rear, -.5f * down, .15f * Beat(s * 5) * rear);
        Legs(p, i => V(0, .3f * Beat(s * 4 + i * .3f) * (1 - sink), .6f * down));
    }

    /// <summary>
    /// Both the Spray cue and the crater of the slam ask for this effect by its text.
    /// </summary>
    [ParticleEffect("sea_spray")]
    static ParticleEffect Spray => Splashing(0xe0f6ff, 0x58b0d8);
}
