/*
 * Builds a boss who is joined to his office chair. The seat and back belong to the "Hips" bone and
 * the wheels to a separate "Castors" bone, so he can spin above wheels that stand still. Build
 * sets up two attacks, a repeated rush and a stretching grab, whose times and distances have to
 * match the clips Spin and Handshake. The clips start from the pose in Sit and then overwrite
 * parts of it. Cues named in Build are triggered from Moves.
 */
using static Vornic.Content.Bosses;
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// The boss of the last challenge, who sits in an office chair. He rushes three times in a row while he spins with his cases held out, and then grabs
/// with his hand. His rushes are wide and have to be dodged at once; the time to shoot is while he grabs.
/// </summary>
static class Chairman
{
    // His collider has a fixed size during a rush, so only the model is scaled up.
    const float Size = 1,
        Figure = 2.3f;
    /// <summary>
    /// The fist travels FistSpeed * FistSeconds = 6 units. The bullet, the lane and the stretched
    /// arm derive their length from these two values. Falls is the second at which he hits the
    /// ground.
    /// </summary>
    const float FistFrom = 1.6f,
        FistSpeed = 12,
        FistSeconds = .5f,
        Forearm = .28f,
        Seat = .16f,
        Falls = 1.2f;
    const uint Gold = 0xf0c030,
        Leather = 0x9a2030;

    /// <summary>
    /// Add changes the rig in place, so the shared TwoLegs rig is copied first. "Castors" hangs
    /// from "Root" so that turning the hips doesn't turn the wheels.
    /// </summary>
    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("Castors", "Root", default);

    [Template("Prefabs/Monster/Enemy4001")]
    static Node Build()
    {
        var root = Enemy<Monster4001>("chairman", "chairman", Size, .5f, 2.5f * Figure / (Size * Larger));
        // Divides by Size * Larger to cancel the scale of the enemy itself, so the model comes out
        // at Figure. The height passed to Enemy above is converted in the same way.
        root.Find("Skin")!.LocalScale = new(Figure / (Size * Larger));
        root.Find(GameConstVal.HpNode)!.LocalScale = new(Figure);
        root.AsBoss().Cue("Turns", "dust", default, "chair_creaks").Cue("Pays", "banknotes", V(0, 1.7f, 0), "chairman_laugh", .4f);
        new Node("Case", root.Riding("HandR")).Add<Model>(m => m.ModelName = "chairman_case");
        new Node("Case", root.Riding("HandL")).Add<Model>(m => m.ModelName = "chairman_case");

        // The delay of .7 falls where Spin has finished its backswing and begins to whirl.
        root.Add<AI4001CrazyPursueXAct>(a =>
        {
            (a.Speed, a.m_DelayTime, a.m_Distance, a.m_CircleCollider) = (6.5f, .7f, 10, root.Get<CircleCollider>()!);
            (a.PursueTimes, a.DtTime, a.Cry) = (3, 3.5f, "chair_spins");
        });
        root.Feeler<Trigger4001>(1.5f);
        var act = root.Add<AI4001StretchHandAct>(a =>
            (a.m_StretchHandBullet, a.DtTime, a.Cry) = (Fist<StretchHand4001Bullet>(.5f, FistSpeed, FistSeconds), 1.5f, "chairman_deal")
        );
        var ahead = root.Muzzle(FistFrom, 2.2f, GameConstVal.FireNode);
        Burst(new(GameConstVal.EffectNode, ahead) { LocalScale = new(.6f) }, "banknotes");
        // The lane is 6 units of travel plus the fist's .5, so 6.5 long. Its times run from .5 to
        // 1 second, the length of the thrust.
        ahead.Lane(act, FistSpeed * FistSeconds + .5f, 1.1f, .5f, .5f + FistSeconds);
        return root;
    }

    [Model("chairman")]
    static Sculpt Shape()
    {
        const uint skin = 0x8aa470,
            suit = 0x48507a;
        var s = Body(
                new(skin, suit, suit, 0x1c1c22)
                {
                    Bulk = 1.45f,
                    LongSleeves = true,
                    Rig = Rig,
                    Eyes = Gold,
                }
            )
            .Detail(.04f, .016f);
        s.On("Chest").Blend(.06f).Paint(suit).Ball(V(0, .8f, .08f), V(.3f, .24f, .27f));
        s.Blend(.004f).Paint(0xe0dcd0).Ball(V(0, .93f, .17f), V(.12f, .18f, .15f)).Paint(0xd02838).Cone(V(0, 1.07f, .27f), V(0, .82f, .345f), .025f, .045f); // shirt and tie
        s.Paint(Gold, .5f).Ring(V(0, 1.03f, .09f), .23f, .024f, V(118, 0, 0)); // chain
        s.On("Head").Paint(0x26242e).Disc(V(0, 1.72f, -.03f), .16f, .17f, .02f, V(80, 0, 0)).Disc(V(0, 1.55f, 0), .25f, .016f, .014f, V(80, 0, 0)); // top hat
        s.Paint(Gold, .3f).Disc(V(0, 1.62f, -.012f), .167f, .035f, .005f, V(80, 0, 0)).Ring(V(.08f, 1.375f, .235f), .058f, .012f); // hat band and monocle
        // The chins and the cigar belong to the jaw, so they move when he talks or laughs.
        s.On("Jaw").Blend(.03f).Paint(skin).Ball(V(0, 1.16f, .1f), V(.19f, .08f, .14f)); // chins
        s.Blend(.003f).Paint(0x6a4024).Cone(V(-.05f, 1.24f, .2f), V(-.14f, 1.27f, .4f), .026f, .026f).Paint(0xff6a1c, 2).Ball(V(-.147f, 1.272f, .415f), .03f); // cigar

        // The chair is part of "Hips", so it turns and tips with him.
        s.On("Hips").Blend(.005f).Paint(Leather).Box(V(0, .38f, .02f), V(.34f, .06f, .3f), .05f).Box(V(0, .98f, -.36f), V(.36f, .6f, .065f), .06f, V(-7, 0, 0)); // seat and back
        s.Paint(Gold, .3f).Cone(V(-.33f, 1.59f, -.435f), V(.33f, 1.59f, -.435f), .04f, .04f).Disc(V(0, 1.16f, -.45f), .17f, .02f, .01f, V(-7, 0, 0)); // rail and crest
        s.BothSides(
            (s, d) => s.Paint(Gold, .3f).Ball(V(.36f * d, 1.63f, -.44f), .07f).Paint(Leather).Box(V(.37f * d, .62f, -.04f), V(.05f, .04f, .27f), .035f)
        ); // knob and arm
        s.On("Castors").Paint(0xb8c0c8).Cone(V(0, -.02f, 0), V(0, .28f, 0), .06f, .05f);
        // Five legs, 72 degrees apart. At replaces the previous placement, so the angles don't add
        // up. The wheels reach down to -.1 - .06 = -.16, and the Seat offset of .16 in Sit puts
        // them on the floor.
        for (int i = 0; i < 5; i++)
            s.At(default, V(0, i * 72, 0)).Paint(Gold).Cone(default, V(0, -.04f, .46f), .05f, .035f).Paint(0x24242a).Ball(V(0, -.1f, .46f), .06f);
        return s;
    }

    [Model("chairman_case")]
    static Sculpt Case()
    {
        var s = new Sculpt().Detail(.035f, .018f).Blend(.004f).Paint(0x8a5428).Box(V(0, 0, .16f), V(.2f, .055f, .13f), .025f);
        s.BothSides((s, d) => s.Paint(Gold, .6f).Box(V(.11f * d, 0, .16f), V(.02f, .06f, .135f), .008f)); // clasps
        return s.Paint(0x78c878).Box(V(.03f, 0, .3f), V(.07f, .012f, .05f), .005f, V(0, 20, 0)); // banknotes that stick out of the case
    }

    /// <summary>
    /// The cue times follow the poses: "Turns" at .5 is when the chair starts to turn in Entrance,
    /// and "Pays" at 2.3 is when he starts to laugh. Cue takes a fraction of the clip instead of
    /// seconds, hence Falls / DeathSeconds.
    /// </summary>
    [ClipSet("chairman")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", 1.1f, Paddle, loops: true)
            .Timed("skill01", 2, Spin)
            .Timed("skill02", 1.8f, Handshake, steered: true)
            .Enters(Entrance)
            .ShowCue("Turns", .5f)
            .ShowCue("Pays", 2.3f)
            .Dies(TipOver, Falls)
            .Cue("Pays", Falls / DeathSeconds, .95f);

    /// <summary>
    /// Call it first in a pose. It assigns BodyOffset, the legs, head, jaw and arms, and so would
    /// wipe out anything set before; later steps add to the offset with +=.
    /// </summary>
    static void Sit(Pose p)
    {
        p.BodyOffset = V(0, Seat, 0);
        (p["LegR"], p["LegL"], p["ShinR"], p["ShinL"]) = (V(-1.4f, -.25f, 0), V(-1.4f, -.25f, 0), V(1.2f, 0, 0), V(1.2f, 0, 0));
        (p["Head"], p["Jaw"]) = (V(-.25f, 0, 0), V(.15f, 0, 0));
        Arms(p, V(0, .3f, -.55f), V(0, .7f, 0));
    }

    /// <summary>Pushes his chair along with his heels.</summary>
    static void Paddle(Pose p, float t)
    {
        // The shins swing between .3 and 1.5 in turn. The castors turn only a fifth of a circle
        // per loop, but with five equal legs the end looks like the start, so the loop has no
        // jump.
        Sit(p);
        (p["ShinR"], p["ShinL"]) = (V(.9f + .6f * Beat(t * 2), 0, 0), V(.9f - .6f * Beat(t * 2), 0, 0));
        (p["Hips"], p["Castors"], p["Jaw"]) = (V(-.06f, .16f * Beat(t), 0), V(0, t * MathF.Tau / 5, 0), V(.2f + .15f * Beat(t * 3), 0, 0));
    }

    /// <summary>Swings back with the arms stretched out, and rushes at 0.7 seconds.</summary>
    static void Spin(Pose p, float s)
    {
        float wide = During(s, 0, 2, .2f);
        Sit(p);
        // After the backswing he makes four full turns between .65 and 1.95 seconds; at 1.3 he has
        // done two. Keep the number whole, or he won't face forward at the end.
        p["Hips"] = V(-.1f * wide, 1.2f * Swell(s, 0, .55f, .72f) - 4 * MathF.Tau * Math.Clamp((s - .65f) / 1.3f, 0, 1), 0);
        (p["ShinR"], p["ShinL"], p["Jaw"]) = (V(1.2f - wide, 0, 0), V(1.2f - wide, 0, 0), V(.7f * wide, 0, 0));
        // Fades from the arm pose of Sit to outstretched arms and back. The first values repeat
        // those in Sit, so the clip begins and ends without a jerk.
        Arms(p, V(0, .3f, -.55f) * (1 - wide) + V(0, 0, -.35f * wide), V(0, .7f * (1 - wide), 0));
    }

    static void Handshake(Pose p, float s)
    {
        // A short backswing, then a quarter turn that points the right arm at the target. The head
        // turns the other way to keep looking ahead.
        float back = Swell(s, 0, .36f, .52f),
            side = Rise(s, .34f, .5f) * (1 - Rise(s, 1.5f, 1.8f));
        Sit(p);
        (p["Hips"], p["Head"], p["Jaw"]) = (V(0, .7f * back - MathF.PI / 2 * side, 0), V(-.2f, 1.2f * side - .6f * back, 0), V(.6f * side, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, 0, .4f * back - .15f * side + .02f * Beat(s * 8) * During(s, 1, 1.3f, .05f)), default);
        // Converts the fist's travel into a bone scale: 6 / 2.3 / .28 is about 9.3, so the forearm
        // grows to about 10.3 times its length at full thrust. This keeps the arm in step with the
        // bullet.
        p.ScaleBone("ForeR", V(1 + Thrust(s, FistSeconds, 1.8f) * FistSpeed * FistSeconds / Figure / Forearm, 1, 1));
    }

    /// <summary>The back of the chair is shown at first and turns slowly. Then he laughs and money flies.</summary>
    static void Entrance(Pose p, float s)
    {
        float glee = During(s, 2.2f, 3.62f, .25f);
        Sit(p);
        p["Hips"] = V(-.2f * glee, MathF.PI * (1 - Rise(s, .5f, 1.9f)), 0);
        p.BodyOffset += V(0, .03f * MathF.Abs(Beat(s * 3)) * glee, 0);
        (p["Chest"], p["Jaw"]) = (V(.05f * Beat(s * 6) * glee, 0, 0), V(.15f + glee * (.5f + .25f * Beat(s * 6)), 0, 0));
        Arms(p, Vector3.Lerp(V(0, .7f, -.5f), V(0, .3f, .6f), glee), V(0, 1.1f * (1 - glee), .4f * glee));
    }

    /// <summary>Spins and falls over backwards with his chair.</summary>
    static void TipOver(Pose p, float s)
    {
        // Squaring makes the fall start slowly and speed up until it ends at 1.2 seconds, which is
        // Falls.
        float fall = MathF.Pow(Rise(s, .75f, 1.2f), 2);
        Sit(p);
        // The turn is timed from -.8 seconds, so he is already spinning in the first frame. By
        // then nearly one of the two turns is done, so he still starts almost facing forward.
        p["Hips"] = V(-1.45f * fall, 2 * MathF.Tau * Rise(s, -.8f, .85f), 0);
        p.BodyOffset += V(0, -.35f * fall, -.5f * fall);
        (p["Castors"], p["Jaw"]) = (V(-1.2f * fall, 0, 0), V(.8f, 0, 0));
        Arms(p, V(0, 0, .5f - .7f * fall), default);
    }

    [ParticleEffect("banknotes")]
    static ParticleEffect Banknotes => Scraps(0x98e090, 0x58a860) with { BurstCount = 30, WidthOverLife = new(.26f, .24f) };
}
