/*
 * Builds a boss from three things: the node tree with its attack and cues, the sculpted models,
 * and the clips that pose the rig over time. Build refers to models, sprites, effects and clips by
 * the names in the attributes below, so a name has to change in both places. Moves ties the parts
 * together: the clip skill01 poses the body with Throw while a track moves the node HookAim, which
 * Build gives to the hook as its target. Throw and HookAt count the same seconds from the start of
 * that clip, so their times have to change together.
 */
using static Vornic.Content.Bosses;
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>
/// The shopping centre's boss: a rabbit costume with somebody inside. It pulls the hero in with the claw of a prize machine, and leaves a trail of
/// poison. When the lane on the ground stops moving, there is time to leave it. A hero who runs in small circles meets the trail.
/// </summary>
static class Mascot
{
    /// <summary>
    /// Reach and the collider sizes in Build are distances in the world. Dividing them by Scale
    /// gives lengths in the model's own units, so a change of Size leaves the attack as long as it
    /// was.
    /// </summary>
    const float Size = 1.9f,
        Scale = Size * Larger,
        Reach = 7.5f,
        ThrowSeconds = 2.4f,
        Lands = .36f;
    const uint Plush = 0xf080b0,
        Cream = 0xe8d8c8,
        Slush = 0xff4a3a;

    /// <summary>
    /// The rig for two legs is copied before the ears go on, so that they don't end up in the one
    /// other figures start from.
    /// </summary>
    static readonly Rig Rig = Rig.TwoLegs.Copy().Add("EarR", "Head", V(.15f, 1.62f, 0)).Add("EarL", "Head", V(-.15f, 1.62f, 0));

    [Template("Prefabs/Monster/Enemy3005")]
    static Node Build()
    {
        // The puddle's sprite is drawn by Puddle below under the same name, in the colour Shape
        // uses for the drink in the cup.
        var root = Enemy<Monster3005>(
                "mascot",
                "mascot",
                Size,
                .44f,
                2.3f,
                m => (m.PosionBllet, m.PoisonTime) = (Venom.Puddle(1.05f, 6, sprite: "Effect/slush"), 1.5f)
            )
            .AsBoss();
        root.Cue("Jingle", "glitter", V(0, 1, .3f), "mascot_jingle").Cue("Party", "confetti", V(0, 1.6f, .2f), "mascot_laugh", .4f);
        var inHand = new Node("Claw", root.Riding("HandR"));
        inHand.Add<Model>(m => m.ModelName = "prize_claw");

        // The hook starts inactive, and its target is a node named HookAim under Skin. The track
        // in Moves finds that node by its name and places it with HookAt, so the flight of the
        // claw is set there and not here. The radius is divided by Scale because the hook is a
        // child of the enlarged root.
        var hook = new Node("Hook", root) { Layer = Layers.Bullet, Active = false };
        hook.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.34f / Scale, true));
        hook.Add<AIHook>(h => h.m_TargetTsf = new("HookAim", root.Find("Skin")));
        // Claw builds its prongs along the z axis. The quarter turn lays them along the hook's y
        // axis.
        new Node("Claw", hook) { LocalAngles = V(-90, 0, 0), LocalPosition = V(0, -.22f, 0) }.Add<Model>(m => m.ModelName = "prize_claw");
        var cable = new Node("Cable", hook).Add<Beam>(b => (b.Width, b.Tint) = (.07f, 0xffc040));
        hook.Add<Tether>(t => (t.Hand, t.InHand, t.Cable) = (root.Riding("HandR"), inHand, cable));

        var landing = new Node("Landing", root) { Layer = Layers.Bullet, LocalPosition = V(0, 2.2f / Scale, 0) };
        landing.Add<Body>(b => b.Kind = BodyKind.Kinematic);
        landing.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.4f / Scale, true));
        landing.Add<AIHookPosition>();

        var act = root.Add<AIThrowHookAct>(a => (a.DtTime, a.Cry) = (4, "claw_throw"));
        // The lane's first time, .7, is the moment at which HookAt begins to send the claw out.
        // Its last, 2.5, is just after the clip ends at 2.4.
        root.Muzzle(1, 0).Lane(act, Reach - .6f, 1, .7f, 2.5f);
        return root;
    }

    [Sprite("Effect/slush", 256, 256)]
    static void Puddle(Brush b) => Venom.Pool(b, 0xffd040, 0xc82050, Slush);

    [Model("mascot")]
    static Sculpt Shape()
    {
        const uint flesh = 0x7f9a68;
        // Positions are given in the space of the whole figure, whatever bone On has chosen, so a
        // shape has to lie near the joint it turns with. Bone, blend and paint stay in force until
        // they are set again: the shins below, for example, take their colour from the legs. A
        // step that is moved or removed can therefore recolour what follows.
        var s = new Sculpt(Rig).Detail(.04f, .018f);
        s.On("Hips").Blend(.08f).Paint(Plush).Ball(V(0, .62f, 0), V(.34f, .27f, .3f)).Blend(.02f).Paint(Cream).Ball(V(0, .52f, -.32f), .12f); // and tail
        s.On("Chest").Blend(.08f).Paint(Plush).Ball(V(0, .9f, 0), V(.29f, .26f, .25f));
        s.Blend(.005f).Paint(Cream).Ball(V(0, .76f, .14f), V(.22f, .24f, .18f)).Paint(Gore).Ball(V(.04f, .78f, .27f), V(.1f, .15f, .06f)); // torn bib
        for (int i = 0; i < 3; i++)
            s.Blend(.003f).Paint(Bone).Cone(V(-.03f, .7f + i * .075f, .32f), V(.11f, .71f + i * .075f, .31f), .02f, .02f);
        s.Paint(0x38b8e0).Ball(V(0, 1.08f, .24f), .05f).BothSides((s, d) => s.Cone(V(.03f * d, 1.08f, .23f), V(.15f * d, 1.08f, .21f), .03f, .07f)); // bow tie

        // From here to At(default) after the straw, positions are measured from the cup's middle
        // and lean with it. Without that reset the head would be built in the cup's tilted space.
        s.At(V(0, .98f, -.42f), V(-14, 0, 0)); // cup on its back
        // The four bands widen towards the top: the radius grows from .17 at height -.22 to .23 at
        // height .17.
        for (int i = 0; i < 4; i++)
            s.Paint(i % 2 == 0 ? Cream : 0x38b8e0).Disc(V(0, -.22f + i * .13f, 0), .17f + i * .02f, .068f, .01f, V(90, 0, 0));
        s.Blend(.02f).Paint(Slush, .9f).Ball(V(0, .26f, 0), V(.21f, .12f, .21f)).Cone(V(.1f, .22f, -.19f), V(.08f, -.12f, -.2f), .05f, .03f);
        s.Blend(.003f)
            .Paint(0xf0d030)
            .Cone(V(-.06f, .3f, -.03f), V(-.14f, .62f, -.1f), .028f, .028f)
            .Cone(V(-.14f, .62f, -.1f), V(-.3f, .66f, -.12f), .028f, .028f)
            .At(default); // straw

        s.On("Head").Blend(.05f).Paint(Plush).Ball(V(0, 1.42f, .04f), V(.34f, .28f, .3f));
        s.Blend(.004f).Paint(0xc83060).Ball(V(0, 1.43f, .385f), V(.055f, .04f, .04f)); // nose
        s.Paint(0x24202a)
            .Disc(V(-.14f, 1.54f, .275f), .08f, .025f, .015f, V(-25, -22, 0))
            .Paint(Cream)
            .Box(V(-.147f, 1.55f, .297f), V(.045f, .012f, .012f), .005f, V(-25, -22, 45)); // button in place of an eye
        s.Paint(Gore).Ball(V(.15f, 1.55f, .17f), V(.15f, .13f, .14f)).Paint(flesh).Ball(V(.155f, 1.56f, .2f), V(.12f, .11f, .125f)); // real eye that looks out of the other side
        s.Paint(0xffe23a, 1.7f).Ball(V(.16f, 1.585f, .295f), .055f).Paint(0x24202a).Ball(V(.16f, 1.595f, .335f), .022f);
        s.Blend(.015f).Paint(Cream).Ball(V(-.08f, 1.67f, -.12f), .07f).Ball(V(.01f, 1.68f, -.14f), .055f); // stuffing
        s.On("Jaw").Blend(.01f).Paint(0x3a0d0d).Ball(V(0, 1.27f, .22f), V(.19f, .07f, .11f)).Paint(Plush).Ball(V(0, 1.19f, .19f), V(.21f, .055f, .15f));

        s.On("EarR")
            .Blend(.03f)
            .Paint(Plush)
            .Ball(V(.18f, 1.93f, 0), V(.1f, .33f, .055f))
            .Blend(.004f)
            .Paint(0xc84878)
            .Ball(V(.18f, 1.94f, .03f), V(.055f, .24f, .035f));
        s.On("EarL").Blend(.03f).Paint(Plush).Ball(V(-.18f, 1.78f, 0), V(.095f, .18f, .055f)).Cone(V(-.19f, 1.92f, .01f), V(-.36f, 1.84f, .14f), .07f, .06f); // broken ear
        return s.BothSides(
            (s, d) =>
            {
                string side = Side(d);
                s.On("Head")
                    .Blend(.02f)
                    .Paint(Cream)
                    .Ball(V(.085f * d, 1.37f, .3f), V(.11f, .075f, .085f))
                    .Blend(.003f)
                    .Paint(0xe8e0b8)
                    .Box(V(.037f * d, 1.27f, .35f), V(.032f, .06f, .015f), .01f); // cheek and tooth
                s.On("Arm" + side).Blend(.04f).Paint(Plush).Cone(V(.22f * d, 1.04f, 0), V(.42f * d, 1.05f, 0), .12f, .11f);
                // Here d is 1 on the right and -1 on the left. The right forearm and hand are bare
                // flesh, and the left ones keep their plush and cream glove.
                s.On("Fore" + side)
                    .Blend(.01f)
                    .Paint(d > 0 ? flesh : Plush)
                    .Cone(V(.46f * d, 1.05f, 0), V(.62f * d, 1.05f, 0), .09f, .09f)
                    .Paint(d > 0 ? flesh : Cream)
                    .Ball(V(.69f * d, 1.05f, 0), .12f);
                s.On("Leg" + side).Blend(.05f).Paint(Plush).Cone(V(.15f * d, .52f, 0), V(.17f * d, .33f, 0), .15f, .125f);
                s.On("Shin" + side)
                    .Cone(V(.17f * d, .31f, 0), V(.18f * d, .14f, 0), .12f, .11f)
                    .Blend(.015f)
                    .Paint(Cream)
                    .Ball(V(.19f * d, .08f, .12f), V(.13f, .08f, .24f));
            }
        );
    }

    [Model("prize_claw")]
    static Sculpt Claw()
    {
        var s = new Sculpt().Detail(.035f, .018f).Blend(.005f).Paint(0xf0c030, .4f).Disc(V(0, 0, .1f), .09f, .09f, .03f);
        for (int i = 0; i < 3; i++)
        {
            // Each pass sets the turn afresh instead of adding to the last one, so the prongs
            // stand at 0, 120 and 240 degrees. A prong spreads to .22 from the axis and then
            // closes to .12 at its tip, which gives the grip its shape.
            s.At(default, V(0, 0, i * 120))
                .Paint(0xd0d8e0)
                .Cone(V(0, .06f, .16f), V(0, .22f, .3f), .035f, .035f)
                .Cone(V(0, .22f, .3f), V(0, .12f, .46f), .035f, .028f);
            s.Paint(0xff3a1c, 1.6f).Ball(V(0, .11f, .475f), .04f);
        }
        return s;
    }

    /// <summary>
    /// AddTrack belongs to the clip added just before it, so it has to stay right behind skill01. A
    /// track gets the part of the clip that has passed, from 0 to 1, and multiplying by
    /// ThrowSeconds gives the seconds HookAt expects. The number that closes Dies, 1, is the second
    /// at which the body's rise below is complete.
    /// </summary>
    [ClipSet("mascot")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", 1, Skip, loops: true)
            .Timed("skill01", ThrowSeconds, Throw, steered: true)
            .AddTrack("HookAim", (node, part) => node.LocalPosition = HookAt(part * ThrowSeconds))
            .Enters(Entrance)
            .ShowCue(Fall, Lands)
            .ShowCue("Jingle", .5f)
            .ShowCue("Party", 2.45f)
            .Dies(
                (p, s) =>
                {
                    // FallBack takes a part from 0 to 1, so at .9 seconds it is half done. The cap
                    // holds the last pose while the head goes on deflating until 2.2. The offset
                    // is added after the call, on top of what FallBack has set.
                    FallBack(p, MathF.Min(1, s / 1.8f));
                    p.BodyOffset += V(0, .14f * Rise(s, .4f, 1), 0);
                    p.ScaleBone("Head", V(1, 1, 1 - .5f * Rise(s, 1.2f, 2.2f))); // the costume deflates
                },
                1
            );

    /// <summary>Still walks cheerfully and waves.</summary>
    static void Skip(Pose p, float t)
    {
        // The shared gaits come first and the head, ears and left arm are set after them, or the
        // wave would be lost. The beats run at whole multiples of t, so that the last frame of the
        // loop meets the first. The left ear is a little out of step with the right one.
        float s = Beat(t);
        Waddle(p, t);
        Stride(p, t, .6f, .9f, .11f);
        (p["Head"], p["EarR"], p["EarL"]) = (V(-.2f, 0, -s * .22f), V(-.3f * Beat(t * 2 + .3f), 0, -.15f), V(-.4f * Beat(t * 2 + .35f), 0, -.2f));
        (p["ArmL"], p["ForeL"]) = (V(0, .3f, .35f), V(0, 0, .8f + .45f * Beat(t * 2)));
    }

    /// <summary>
    /// The position of the claw: swung above the head until 0.7 seconds, at full distance at 1.3, and back at 2.2. It hurts whoever stands below it, so it
    /// isn't swung farther than the costume is wide.
    /// </summary>
    static Vector3 HookAt(float s)
    {
        // The claw circles at 18 radians a second, nearly three turns. Throw swings the right arm
        // at the same rate, so both numbers have to change together.
        var (sin, cos) = MathF.SinCos(s * 18);
        // Here way is how far out the claw is, and low is how far it has left the circle above the
        // head for the straight line. At 1 second low is 1 and way is (1 - .7) / .6 = .5, so the
        // claw is at height .65, halfway between its nearest and farthest points. The clamp keeps
        // it from shooting past Reach before the pull back starts.
        float way = Math.Clamp((s - .7f) / .6f, 0, 1) * (1 - Rise(s, 1.35f, 2.2f)),
            low = Rise(s, .65f, .85f);
        return Vector3.Lerp(V(.25f * cos, 2.1f, .25f * sin), V(0, float.Lerp(.85f, .45f, way), float.Lerp(.45f, Reach / Scale, way)), low);
    }

    static void Throw(Pose p, float s)
    {
        // Between .62 and .8 seconds whirl fades exactly as cast grows, so one pose passes into
        // the other without a gap. The haul starts at 1.35, when HookAt begins to bring the claw
        // back. While it lasts the forearms bend in turn: when the right is at 1 the left is at
        // .1, and when the right is at 0 the left is at 1.1.
        float whirl = Rise(s, 0, .15f) * (1 - Rise(s, .62f, .8f)),
            cast = Rise(s, .62f, .8f) * (1 - Rise(s, 2.1f, 2.4f)),
            haul = During(s, 1.35f, 2.3f);
        Brace(p, MathF.Max(whirl, cast));
        (p["Chest"], p["Head"], p["Jaw"]) = (
            V(.3f * cast - .2f * whirl - .4f * haul, .3f * whirl - .5f * cast, 0),
            V(-.25f * cast, .45f * cast, 0),
            V(.6f * cast, 0, 0)
        );
        (p["ArmR"], p["ForeR"]) = (V(.25f * MathF.Sin(s * 18) * whirl, 1.1f * cast, 1.1f * whirl), V(0, haul * (.5f + .5f * Beat(s * 4)), .3f * whirl));
        (p["ArmL"], p["ForeL"]) = (V(0, .3f + .8f * haul, -.5f), V(0, haul * (.6f - .5f * Beat(s * 4)), 0));
        p["EarR"] = p["EarL"] = V(-.6f * cast, 0, -.1f);
    }

    /// <summary>A large soft toy plumps down and sits on the floor, until music plays and its head turns all the way round.</summary>
    static void Entrance(Pose p, float s)
    {
        // The squash starts just before the landing and is strongest .07 seconds after it. Hips
        // then are 1.2 wide and deep but .7 high, and 1.2 * 1.2 * .7 is about 1, so the toy seems
        // to keep its volume.
        float fall = Falling(s, Lands),
            squash = Swell(s, Lands - .02f, Lands + .07f, .75f),
            awake = Rise(s, .6f, .8f),
            up = Rise(s, 1.7f, 2.15f),
            party = During(s, 2.35f, 3.65f, .2f),
            sits = 1 - up;
        p.BodyOffset = V(0, -.36f * sits + .3f * Swell(s, 1.8f, 2.1f, 2.4f), 0);
        // This comes after the assignment to BodyOffset, which would wipe out an offset set by the
        // fall. Lands is also the time of the Fall cue in Moves.
        p.FallIn(s, Lands);
        p.ScaleBone("Hips", V(1 + .2f * squash, 1 - .3f * squash, 1 + .2f * squash));
        (p["Chest"], p["Jaw"]) = (V(.3f * (1 - awake) - .2f * party, 0, .15f * sits), V(party * (.7f + .2f * Beat(s * 6)), 0, 0));
        // The head stops after a whole turn, which looks the same as none, so it needn't turn
        // back.
        p["Head"] = V(.4f * (1 - awake) - .2f * awake, MathF.Tau * Rise(s, .75f, 1.65f), .35f * (1 - awake) + .15f * Beat(s * 3) * party);
        // OutBack runs a little past 1 before it settles, so the ears flick beyond upright as the
        // toy wakes.
        p["EarR"] = p["EarL"] = V(1.1f * (1 - Tween.ApplyEase(Ease.OutBack, awake)), 0, -.15f - .3f * (1 - awake));
        p["LegR"] = p["LegL"] = V(-1.45f * sits, -.35f * sits, .2f * party);
        Arms(p, V(0, .3f, -.9f + 1.5f * party + 1.6f * fall), V(0, .2f, party * (.4f + .4f * Beat(s * 4))));
    }

    /// <summary>
    /// An effect has one colour of scraps here, so the other two colours come along as effects of
    /// their own.
    /// </summary>
    [ParticleEffect("confetti")]
    static ParticleEffect Confetti => Scraps(0xffd030) with { SubEffects = [Scraps(0x38b8e0), Scraps(0xf060a0)] };
}
