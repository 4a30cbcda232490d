/*
 * Builds the first boss from code: his sculpted model, his clips, the ball he throws and the node
 * tree that joins them to his attacks. Template refers to the model, clip set and missile by text,
 * so those texts have to match the attributes on Model, Clips, Ball and WreckingBall. Clips ties
 * skill01 to the dash and skill02 to the throw. The pose methods get the progress of their clip
 * from 0 to 1 and turn it into seconds where timing matters. The ball in his hand is for show
 * only, since the one that flies is built separately by WreckingBall.
 */
using static Vornic.Content.Bosses;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The first boss, half man and half crane. He drops from the sky, throws wrecking balls and dashes through the street.</summary>
static class Foreman
{
    /// <summary>
    /// ThrowSeconds is the length of the throw clip, and both Throw and the held ball use it to
    /// turn progress into seconds. LetsGo is the second at which the ball leaves the hand, and the
    /// lane of the throw gets it too. Reach goes to the missile as well as to its lane, which keeps
    /// the two in step.
    /// </summary>
    const float Size = 2.3f,
        ThrowSeconds = 1.6f,
        LetsGo = .8f,
        Reach = 10,
        DashLength = 8;
    const uint Steel = 0x8a909c,
        Iron = 0x34363e,
        Hazard = 0xffc61e;
    /// <summary>
    /// Path of the ball node that Template hangs on the right hand. The tracks in Clips look it up
    /// by this text, so a new name there needs the same change here.
    /// </summary>
    const string Held = "HandR/Ball";

    [Model("foreman")]
    static Sculpt Model()
    {
        var s = Body(new(0x7f9a68, 0xf07a1c, 0x3a4668, 0x3a2a20) { Bulk = 1.6f, Eyes = 0xffe23a }).Detail(.04f, .0125f);
        s.On("Chest").Blend(.08f).Paint(0xf07a1c).Ball(V(0, .84f, .10f), V(.32f, .28f, .28f)); // vest
        s.Blend(.05f).Paint(0x7f9a68).Ball(V(0, .70f, .19f), V(.20f, .12f, .17f)); // belly
        s.Blend(.003f).Paint(0xf6f03a, .55f).Ring(V(0, .93f, .05f), .305f, .03f, V(90, 0, 0)); // stripe
        s.On("Hips").Blend(.006f).Paint(0x6a3f20).Disc(V(0, .60f, .02f), .25f, .045f, .02f, V(90, 0, 0)); // belt
        s.Paint(0xd8dce0).Box(V(0, .60f, .27f), V(.06f, .05f, .02f), .01f); // buckle
        s.On("Head").Blend(.004f).Paint(0xf2f0e8).Ball(V(0, 1.48f, -.05f), V(.23f, .17f, .22f)); // helmet
        s.Blend(.01f).Disc(V(0, 1.46f, -.03f), .25f, .014f, .012f, V(80, 0, 0)); // brim
        s.Blend(.003f).Paint(0xe03a20).Box(V(0, 1.60f, -.05f), V(.03f, .06f, .17f), .025f); // ridge
        s.Paint(0xfff2c0, 2).Ball(V(0, 1.54f, .16f), V(.06f, .06f, .04f)); // lamp
        s.On("Jaw").Blend(.02f).Paint(0x4a3426).Ball(V(0, 1.18f, .13f), V(.16f, .08f, .12f)); // beard
        s.Ball(V(0, 1.30f, .235f), V(.13f, .03f, .03f)); // moustache
        // The callback gets the side as a sign, and positive d is R. Multiplying x and the roll
        // angle by d mirrors a part: the shoulder sits at x .26 on the right and at -.26 on the
        // left.
        s.BothSides(
            (s, d) =>
            {
                string side = d > 0 ? "R" : "L";
                s.On("Chest").Blend(.02f).Paint(0xf6f03a, .55f).Cone(V(.20f * d, 1.12f, .12f), V(.17f * d, .78f, .33f), .035f, .035f); // braces
                s.On("Arm" + side).Blend(.05f).Paint(0x7f9a68).Ball(V(.26f * d, 1.06f, 0), V(.15f, .14f, .14f)); // shoulder
                s.On("Fore" + side).Cone(V(.44f * d, 1.05f, 0), V(.64f * d, 1.05f, 0), .10f, .13f); // forearm
                s.Blend(.004f).Paint(Hazard).Cone(V(.58f * d, 1.05f, 0), V(.63f * d, 1.05f, 0), .145f, .15f); // cuff
                s.Paint(Steel).Box(V(.77f * d, 1.05f, 0), V(.12f, .115f, .14f), .06f); // steel fist
                for (int i = -1; i <= 1; i++)
                    s.Paint(Iron).Box(V(.88f * d, 1.04f, .09f * i), V(.045f, .10f, .036f), .03f); // fingers
                s.On("Arm" + side).Paint(Hazard).Box(V(.31f * d, 1.19f, 0), V(.16f, .045f, .17f), .04f, V(0, 0, -18 * d)); // shoulder plate
                for (int i = -1; i <= 1; i++)
                    s.Paint(Iron).Box(V(.31f * d, 1.195f, .10f * i), V(.15f, .047f, .022f), .02f, V(0, 0, -18 * d)); // stripes of the shoulder plate
                s.On("Shin" + side).Paint(Steel).Ball(V(.12f * d, .08f, .13f), V(.10f, .08f, .10f)); // toecap
            }
        );
        // Crane chooses neither bone nor blend, so both are set before the call. On the Chest bone
        // the crane leans with his upper body.
        return Crane(s.On("Chest").Blend(.004f));
    }

    /// <summary>The crane on his back, with the next ball on its chain.</summary>
    static Sculpt Crane(Sculpt s)
    {
        // The ball hangs .46 below the tip, at (-.62, 1.56, -.42). Its radius is .16, which leaves
        // .30 of the chain in view. Strut, stripes, chain and ball are derived from these points,
        // so moving the tip takes them along.
        Vector3 foot = V(.14f, 1, -.34f),
            top = V(.24f, 1.95f, -.42f),
            tip = V(-.62f, 2.02f, -.42f),
            ball = tip - V(0, .46f, 0);
        s.Paint(Iron).Box(V(0, .95f, -.30f), V(.24f, .22f, .12f), .04f); // winch house
        s.Paint(Steel).Disc(V(0, .92f, -.44f), .11f, .15f, .02f, V(0, 90, 0)); // drum
        s.Paint(Hazard).Cone(foot, top, .075f, .06f).Cone(top + V(.2f, -.02f, 0), tip, .06f, .045f); // mast and jib
        // Runs from 62% of the way up the mast to the middle of the jib, and stays attached if
        // either is moved.
        s.Cone(Vector3.Lerp(foot, top, .62f), Vector3.Lerp(top, tip, .5f), .032f, .032f); // strut
        foreach (float along in (ReadOnlySpan<float>)[.25f, .5f, .75f])
            s.Paint(Iron).Ball(Vector3.Lerp(top, tip, along), V(.045f, .066f, .066f)); // stripes
        s.Box(top + V(.22f, -.05f, 0), V(.08f, .10f, .08f), .02f); // counterweight
        s.Paint(0xff3a20, 2).Ball(top + V(0, .10f, 0), .055f); // warning lamp
        s.Paint(Steel).Cone(tip, ball, .026f, .026f); // chain
        s.Paint(0x3a3c46).Ball(ball, .16f); // ball
        return s.Paint(0xff5a1c, 1.6f).Ring(ball, .155f, .02f).Ring(ball, .155f, .02f, V(90, 0, 0)); // seams of the ball
    }

    [Model("wrecking_ball")]
    static Sculpt Ball()
    {
        var s = new Sculpt().Detail(.045f, .025f).Blend(.006f);
        s.Paint(0x3a3c46).Ball(default, .30f); // ball
        s.Paint(0xff5a1c, 1.6f).Ring(default, .295f, .03f).Ring(default, .295f, .03f, V(90, 0, 0)); // glowing seams
        s.Paint(0x8a8e98);
        // These directions are about 1.73 long, not 1. A stud therefore starts .26 from the
        // centre, inside the ball of radius .30, and ends at .42, so about .12 of it sticks out.
        foreach (var way in (ReadOnlySpan<Vector3>)[V(1, 1, 1), V(-1, 1, 1), V(1, -1, 1), V(-1, -1, 1), V(1, 1, -1), V(-1, 1, -1), V(1, -1, -1), V(-1, -1, -1)])
            s.Cone(way * .15f, way * .24f, .06f, .008f); // studs
        return s;
    }

    /// <summary>
    /// A track belongs to the clip added just before it, so the order of these calls matters.
    /// During the throw the ball shows while part * 1.6 is below .8, which is the first half of the
    /// clip. The death pose counts in seconds, and Min holds it at its end from 1.75 s on.
    /// </summary>
    [ClipSet("foreman")]
    static ClipSet Clips() =>
        new ClipSet(Rig.TwoLegs)
            .Add("run", 1.38f, Stomp, loops: true)
            .AddTrack(Held, Drop)
            .Add("skill02", ThrowSeconds, Throw, then: "run")
            .AddTrack(Held, (ball, part) => ball.Active = part * ThrowSeconds < LetsGo)
            .Add("skill01", 1.5f, Dash)
            .Add("show", ShowSeconds, Entrance)
            .ShowCue("Slam", .48f)
            .ShowCue("Roar", 2.2f)
            .Dies((p, s) => FallBack(p, MathF.Min(1, s / 1.75f)), 1)
            .AddTrack(Held, Drop);

    /// <summary>
    /// Ignores the progress, so the hand stays empty all through running and dying. A throw cut
    /// short by either leaves no ball in the hand.
    /// </summary>
    static void Drop(Node ball, float part) => ball.Active = false;

    static void Stomp(Pose p, float t)
    {
        // Sine and cosine have the same values at t = 0 and t = 1, which lets the run loop without
        // a jump. The arms take opposite signs of s: at t = .25 the right one turns by .45 and the
        // left one by -.45.
        float s = MathF.Sin(t * MathF.Tau),
            c = MathF.Cos(t * MathF.Tau);
        Stride(p, t, .5f, .9f, .05f);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.08f, 0, s * .09f), V(.14f, s * .20f, -s * .06f), V(-.10f, -s * .18f, 0), V(.25f + .1f * c, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(s * .45f, .45f, -.80f), V(0, .75f, 0));
        (p["ArmL"], p["ForeL"]) = (V(-s * .45f, .45f, -.80f), V(0, .75f, 0));
    }

    /// <summary>Lifts the ball over his head with both hands and throws it.</summary>
    static void Throw(Pose p, float t)
    {
        // The lift is timed to end at .85 s and the throw to start at .68 s, so the two poses
        // overlap, and the ball leaves at .8 s within that overlap. Below, the left arm copies the
        // right one unchanged, because equal values on both sides give a mirrored pose.
        float s = t * ThrowSeconds,
            lift = Swell(s, 0, .5f, .85f),
            let = Swell(s, .68f, .86f, ThrowSeconds);
        (p["Hips"], p["Chest"], p["Head"]) = (V(-.18f * lift + .3f * let, 0, 0), V(-.30f * lift + .55f * let, 0, 0), V(.15f * lift - .3f * let, 0, 0));
        p["Jaw"] = V(.7f * MathF.Max(lift, let), 0, 0);
        (p["ArmR"], p["ForeR"]) = (
            V(0, .4f + 1.2f * let, 1.25f * lift + .1f * let - .6f * (1 - MathF.Max(lift, let))),
            V(0, .5f * lift + .2f * let, .3f * lift)
        );
        (p["ArmL"], p["ForeL"]) = (p["ArmR"], p["ForeR"]);
        (p["LegR"], p["LegL"], p["ShinR"]) = (V(.3f * lift - .5f * let, 0, .15f), V(-.2f * lift + .4f * let, 0, .15f), V(.2f, 0, 0));
    }

    /// <summary>Crouches like a sprinter and scrapes the ground for a second, then runs with the shoulder in front.</summary>
    static void Dash(Pose p, float t)
    {
        // The factor 1.5 is the length of the skill01 clip and also the DashTime set in Template.
        // Change the three together, or the pose no longer fits the movement.
        float s = t * 1.5f,
            down = Rise(s, 0, .35f),
            off = Rise(s, .95f, 1.02f);
        // Until .95 s the legs hold the crouch while one scrapes about 3.5 times a second. After
        // that Stride takes them over, with a phase that % 1 keeps between 0 and 1: at s = 1 it is
        // .4.
        if (off > 0)
            Stride(p, s * 3.4f % 1, 1, 1.2f, .08f);
        else
            (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (
                V(.55f * down + .25f * MathF.Sin(s * 22) * down, 0, .1f),
                V(.7f * down, 0, 0),
                V(-.75f * down, 0, .15f),
                V(.9f * down, 0, 0)
            );
        // Subtracts instead of assigning, so an offset left by Stride is kept. Nothing brings down
        // back to 0, so he stays low while he runs. The head turns -.45 against the chest's .55,
        // which keeps his face nearly forward behind the leading shoulder.
        p.BodyOffset -= V(0, .10f * down, 0);
        (p["Hips"], p["Chest"], p["Head"]) = (
            V(.45f * down, 0, 0),
            V(.40f * down, .55f * off, MathF.Sin(s * 50) * .02f * down),
            V(-.55f * down, -.45f * off, 0)
        );
        (p["ArmR"], p["ForeR"]) = (V(.2f, 1.1f * down, -.7f), V(0, 1.2f * down, 0));
        (p["ArmL"], p["ForeL"]) = (V(.7f * down, .2f, -.8f), V(0, .6f, 0));
    }

    /// <summary>Falls from a great height, lands on one fist and one knee, stands up, drums on his chest and roars.</summary>
    static void Entrance(Pose p, float t)
    {
        // The fall speeds up like a real one: at .25 s he still has 75% of the height, 3.15 of
        // 4.2, and at .5 s none. The crouch starts at .42 s, just before he lands, and the Slam
        // cue at .48 s falls between. Drumming fades out from 2.2 s while the roar fades in.
        float s = t * ShowSeconds,
            fall = 1 - MathF.Pow(Math.Clamp(s / .5f, 0, 1), 2),
            crouch = Swell(s, .42f, .52f, 1.5f),
            drum = Rise(s, 1.4f, 1.6f) * (1 - Rise(s, 2.2f, 2.4f)),
            roar = Rise(s, 2.2f, 2.45f) * (1 - Rise(s, 3.35f, 3.65f));
        if (s < .03f)
            p.ScaleBone("Hips", default); // not there yet
        float beat = MathF.Sin(s * 26),
            shake = MathF.Sin(s * 75) * .035f * roar;
        p.BodyOffset = V(0, 4.2f * fall - .30f * crouch, 0);
        (p["Hips"], p["Chest"]) = (V(.35f * crouch - .10f * roar, 0, 0), V(.45f * crouch - .15f * drum - .35f * roar, beat * .08f * drum + shake, 0));
        (p["Head"], p["Jaw"]) = (V(.3f * crouch - .5f * roar, shake * 2, 0), V(.2f + .85f * roar, 0, 0));
        // Blends the arms between hanging at -.9 and spread at .6, for the fall and the roar
        // alike. The beat has opposite signs on the two arms, so the fists drum in turn.
        float open = MathF.Max(fall, roar);
        (p["ArmR"], p["ForeR"]) = (
            V(0, .5f * crouch + 1.0f * drum + .2f * roar, .6f * open - .9f * (1 - open) - .3f * crouch + .15f * beat * drum),
            V(0, 1.6f * drum + .5f * roar, 0)
        );
        (p["ArmL"], p["ForeL"]) = (
            V(.3f * crouch, .2f * crouch + 1.0f * drum + .2f * roar, .6f * open - .9f * (1 - open) + .3f * crouch - .15f * beat * drum),
            V(0, 1.6f * drum + .5f * roar, 0)
        );
        (p["LegR"], p["ShinR"]) = (V(-1.25f * crouch - .3f * fall, 0, .12f), V(1.35f * crouch + .5f * fall, 0, 0));
        (p["LegL"], p["ShinL"]) = (V(.15f * crouch + .2f * fall, 0, .12f), V(1.35f * crouch + .4f * fall, 0, 0));
    }

    [Template("Prefabs/Bullet/AlBullet/WreckingBall")]
    static Node WreckingBall() => Missiles.Thrown("wrecking_ball", 1.5f, .36f, 6, Reach, "slam", burst: .4f);

    [Template("Prefabs/Monster/Enemy3001")]
    static Node Template()
    {
        var root = Enemy<Monster3001>("foreman", "foreman", Size, .36f, 2.15f).AsBoss();
        root.Cue("Slam", "slam", default, "explosion", .8f, 2).Cue("Roar", "roar", V(0, 1.3f, 0), AudioConfig.BossRoar, .25f, 2.3f);
        // Starts hidden, and only the track of the throw clip switches it on. Name and parent make
        // up the path in Held.
        new Node("Ball", root.Riding("HandR"))
        {
            LocalPosition = V(0, 0, .26f),
            LocalScale = new(.66f),
            Active = false,
        }.Add<Model>(m => m.ModelName = "wrecking_ball");
        var ahead = root.Muzzle(1, 2.2f);
        // Found by the text in the attribute of WreckingBall. The result is not checked here, so
        // the two texts have to stay equal.
        var ball = Templates.Find("Prefabs/Bullet/AlBullet/WreckingBall")!;
        var hurl = root.Add<AIHurlAct>(a => (a.RugbyBall, a.FirePoint, a.DtTime, a.m_AnimTime, a.Cry) = (ball, ahead, 4.3f, 1.55f, "foreman_heave"));
        var dash = root.Add<AIDashAct>(a =>
            (a.DtTime, a.DashTime, a.StartSpeed, a.EndSpeed, a.MoveDistance, a.Cry) = (6, 1.5f, 18, 12, NoArrow, "foreman_charge")
        );

        // The lanes read m_AnimTime and DashTime from the acts, so both acts have to be set up
        // first. This lane shares its muzzle with the throw's fire point, and its times are .8 and
        // 1.55 s.
        ahead.Lane(hurl, Reach, 1.1f, LetsGo, hurl.m_AnimTime);
        root.Muzzle(0, 0).Lane(dash, DashLength, 2.3f, 1, dash.DashTime);
        return root;
    }
}
