/*
 * Builds the toad boss in code: its node, model, clips and oil effects. Build gives it two
 * attacks, a thrown drum and a jump, and reaches the other pieces by name, such as "toad" for
 * Shape and Moves and "burning_drum" for Drum, so a renamed string has to change on both sides.
 * Shape hangs its shapes on the bones of Rig, and the pose methods behind Moves turn the same
 * bones from the time alone, without state of their own. Angles are radians in the pose methods,
 * but degrees in sculpts and nodes.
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
/// The refinery's boss, a toad from the sludge. It spits burning drums and jumps to the hero from any distance. Distance is no protection, so the
/// hero has to keep moving.
/// </summary>
static class Toad
{
    const float Height = 1.7f,
        LeapHeight = 1.7f,
        Size = 1.9f,
        Reach = 14;

    /// <summary>Seconds from the beginning of the skill until the drum flies, and until its end.</summary>
    const float Spits = 1.1f,
        SpitEnds = 1.6f;
    const uint Hide = 0x5a4a8c,
        Belly = 0xe0c050;

    /// <summary>
    /// Joints are given in model space, not relative to their parent: ArmR lies at (.36, .42, .24),
    /// and Shape starts that arm at (.38, .42, .22). A parent has to be added before its children.
    /// </summary>
    static readonly Rig Rig = new Rig()
        .Add("Body", "Root", V(0, .35f, -.2f))
        .Add("Head", "Body", V(0, .6f, .08f))
        .Add("Throat", "Body", V(0, .42f, .3f))
        .Add("ArmR", "Body", V(.36f, .42f, .24f))
        .Add("ArmL", "Body", V(-.36f, .42f, .24f))
        .Add("HindR", "Body", V(.36f, .36f, -.4f))
        .Add("HindL", "Body", V(-.36f, .36f, -.4f));

    /// <summary>
    /// Tops of the two flare stacks in model space. Shape ends the pipes here and Build puts the
    /// flames here, so both move together.
    /// </summary>
    static readonly Vector3[] Stacks = [V(.2f, 1.14f, -.3f), V(-.18f, 1, -.42f)];

    [Template("Prefabs/Monster/Enemy3006")]
    static Node Build()
    {
        var root = Enemy<Monster3006>("toad", "toad", Size, .55f, Height).AsBoss();
        root.Cue("Bubbles", "oil_splash", default, "oil_bubbles", 0, .5f).Cue("Out", "oil_splash", default, "toad_leap", .3f);
        root.Cue("Down", "slam", default, "boss_slam", .8f, .8f).Cue("Croak", "roar", V(0, .5f, .4f), "toad_croak", .3f, 1.6f);
        // Laid flat and switched off. Only the "Slick" track of the entrance turns it on, so the
        // pool never shows in a fight.
        var slick = new Node("Slick", root.Find("Skin")) { LocalAngles = V(90, 0, 0), Active = false };
        Marks.Lay(new("picture", slick), "Effect/oil", 2.3f, glows: false);
        // Emits takes a place relative to the bone, so the position of the Body joint is
        // subtracted from the model-space stack.
        foreach (var stack in Stacks)
            root.Emits("burning", "Body", stack - V(0, .35f, -.2f), .5f);

        var drum = Thrown("burning_drum", 1, .38f, 8, Reach, "explosion", "explosion", burst: .5f);
        drum.Get<RugbyBullet>()!.Pushing(8);
        var mouth = root.Muzzle(1.3f, 1.1f);
        // The delay and the length are the constants that also time the Spit pose and its clip.
        // With numbers of its own here, the drum would no longer leave as the mouth opens.
        var spit = root.Add<AIHurlAct>(a =>
            (a.RugbyBall, a.FirePoint, a.DtTime, a.m_DelayTime, a.m_AnimTime, a.Cry) = (drum, mouth, 4, Spits, SpitEnds, "toad_croak")
        );
        mouth.Lane(spit, Reach, 1.1f, Spits, Spits);
        var crater = Single("slam", size: .8f, height: .06f).Loud("boss_slam", .7f);
        Burst(new("oil", crater), "oil_splash");
        root.Add<AIJumpOnlAct>(a => (a.m_Bullet, a.DtTime, a.Cry) = (Slam(crater), 7, "toad_leap"));
        return root;
    }

    [Sprite("Effect/oil", 256, 256)]
    static void Slick(Brush b) => Venom.Pool(b, 0x4a3a78, 0x1c1828, 0x14101c);

    [Model("burning_drum")]
    static Sculpt Drum()
    {
        // The cylinder lies along Z. BothSides therefore mirrors along the axis here, not left and
        // right: d puts one hoop and one glowing lid at each end.
        var s = new Sculpt().Detail(.05f).Blend(.005f).Paint(0xe0301e, .4f).Disc(default, .36f, .48f, .04f);
        return s.BothSides((s, d) => s.Paint(0xffc030, 1.6f).Ring(V(0, 0, .22f * d), .36f, .045f).Disc(V(0, 0, .47f * d), .26f, .03f, .02f));
    }

    [Model("toad")]
    static Sculpt Shape()
    {
        var s = new Sculpt(Rig).Detail(.04f, .02f);
        s.On("Body").Blend(.08f).Paint(Hide).Ball(V(0, .48f, -.2f), V(.5f, .36f, .52f));
        // The lower jaw and the fire belong to Body, while the upper jaw below belongs to Head.
        // Tilting Head back is thus enough to open the mouth and show the fire.
        s.Blend(.02f).Paint(Belly).Ball(V(0, .48f, .3f), V(.44f, .11f, .38f)); // lower jaw
        s.Blend(.004f).Paint(0xff6a1c, 1.7f).Ball(V(0, .56f, .3f), V(.38f, .055f, .34f)); // fire in the throat
        s.On("Throat").Blend(.04f).Paint(Belly, .2f).Ball(V(0, .33f, .3f), V(.33f, .19f, .28f));
        s.On("Head").Blend(.015f).Paint(Hide).Ball(V(0, .7f, .3f), V(.46f, .125f, .41f));
        foreach (var top in Stacks)
        {
            s.On("Body").Blend(.004f).Paint(0x9aa0a8).Cone(V(top.X * .8f, .7f, top.Z), top, .07f, .06f); // flare stack
            s.Paint(0xc8342a).Ring(top - V(0, .12f, 0), .07f, .028f, V(90, 0, 0)).Paint(0x2a2830).Ring(top + V(0, .03f, 0), .07f, .03f, V(90, 0, 0));
        }
        s.Paint(0xc8342a).Ring(V(-.2f, .86f, -.12f), .1f, .022f, V(80, 0, 20)).Paint(0x9aa0a8).Cone(V(-.17f, .75f, -.12f), V(-.2f, .86f, -.12f), .03f, .03f); // valve
        // Warts are spread in a spiral: each is turned 2.4 radians, about 137 degrees, from the
        // last, so they don't line up in rows. The root gives the height of the back at that
        // distance. It needs far to stay at or below 1: the last wart has .35 + .04 * 13 = .87,
        // but an 18th would have 1.03 and get NaN as its height.
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            float far = .35f + .04f * i;
            s.Blend(.006f)
                .Paint(0xff8a24, .9f)
                .Ball(V(.5f * far * cos, .48f + .35f * MathF.Sqrt(1 - far * far), -.2f + .52f * far * sin), .04f + .012f * (i % 3)); // warts
        }
        return s.BothSides(
            (s, d) =>
            {
                string side = Side(d);
                s.On("Head")
                    .Blend(.04f)
                    .Paint(Hide)
                    .Ball(V(.25f * d, .86f, .3f), .145f)
                    .Blend(.004f)
                    .Paint(0xffd23a, 1.4f)
                    .Ball(V(.26f * d, .885f, .37f), .11f); // eye
                s.Paint(0x1c1418).Box(V(.265f * d, .92f, .455f), V(.065f, .02f, .02f), .015f, V(-25, 0, 14 * d)).Ball(V(.07f * d, .77f, .62f), .025f);
                // The square bends the row of teeth around the snout: their roots lie at Z .67,
                // .635 and .53 while X goes .08, .2, .32.
                for (int i = 0; i < 3; i++)
                    s.Blend(.003f)
                        .Paint(Bone)
                        .Cone(V((.08f + i * .12f) * d, .65f, .67f - i * i * .035f), V((.08f + i * .12f) * d, .55f, .69f - i * i * .035f), .03f, .012f); // teeth
                s.On("Arm" + side)
                    .Blend(.03f)
                    .Paint(Hide)
                    .Cone(V(.38f * d, .42f, .22f), V(.6f * d, .26f, .28f), .11f, .08f)
                    .Cone(V(.6f * d, .26f, .28f), V(.52f * d, .06f, .44f), .08f, .06f);
                Toes(V(.52f * d, .04f, .44f));
                s.On("Hind" + side)
                    .Blend(.04f)
                    .Paint(Hide)
                    .Cone(V(.38f * d, .36f, -.46f), V(.68f * d, .4f, -.12f), .2f, .14f)
                    .Cone(V(.68f * d, .38f, -.12f), V(.62f * d, .08f, -.5f), .12f, .07f);
                s.Blend(.006f)
                    .Paint(0xff8a24, .9f)
                    .Ball(V(.58f * d, .54f, -.24f), .05f)
                    .Paint(Hide)
                    .Blend(.02f)
                    .Cone(V(.62f * d, .06f, -.5f), V(.8f * d, .04f, -.22f), .06f, .05f);
                Toes(V(.8f * d, .04f, -.22f));

                // Adds three toes to whichever limb On chose last, so it has to be called before
                // the next On. The .03 * d splays them outwards.
                void Toes(Vector3 foot)
                {
                    for (int i = -1; i <= 1; i++)
                        s.Blend(.01f).Paint(Belly).Cone(foot, foot + V(i * .11f + .03f * d, 0, .17f), .035f, .045f);
                }
            }
        );
    }

    /// <summary>
    /// The jump is skill01 and the spit skill02, the reverse of the order in Build. The tracks get
    /// the part of the clip that has passed, not seconds. Airborne(part) matches the Airborne(s) in
    /// Leap only because skill01 lasts exactly 1 second. The run clip puts the health bar back to
    /// its normal height.
    /// </summary>
    [ClipSet("toad")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", .9f, Crawl, loops: true)
            .AddTrack("", (skin, _) => CarryBar(skin, 0))
            .Timed("skill01", 1, (p, s) => Leap(p, s, LeapHeight))
            .AddTrack("", (skin, part) => CarryBar(skin, LeapHeight * Airborne(part)))
            .Timed("skill02", SpitEnds, Spit)
            .Enters(Entrance)
            .AddTrack("Slick", (node, part) => node.Active = part < .6f)
            .ShowCue("Bubbles", .1f)
            .ShowCue("Out", 1.3f)
            .ShowCue("Down", 2.2f)
            .ShowCue("Croak", 2.6f)
            .Dies(BellyUp, 1);

    /// <summary>
    /// Legs move in diagonal pairs, the second pair half a cycle after the first. In Step, Max cuts
    /// off the negative half, so a leg is lifted on its way and never pushed below its rest.
    /// </summary>
    static void Crawl(Pose p, float t)
    {
        p["Body"] = V(-.08f, .1f * Beat(t), .05f * Beat(t + .25f));
        (p["ArmR"], p["HindL"], p["ArmL"], p["HindR"]) = (Step(t), Step(t), Step(t + .5f), Step(t + .5f));
        p["Head"] = V(-.06f - .04f * Beat(t * 2), 0, 0);
        p.ScaleBone("Throat", new(1 + .12f * Beat(t * 2)));

        static Vector3 Step(float t) => V(0, .42f * Beat(t), .3f * MathF.Max(0, Beat(t + .25f)));
    }

    /// <summary>
    /// Height of the jump from 0 to 1. It rises quickly from .1 to .65 seconds, stays at 1 until
    /// .78 and then falls faster and faster until .98. At .88 the second factor is 1 - .5 * .5 =
    /// .75. Leap and the health bar both use it, so they stay level.
    /// </summary>
    static float Airborne(float s) =>
        Tween.ApplyEase(Ease.OutCubic, Math.Clamp((s - .1f) / .55f, 0, 1)) * (1 - MathF.Pow(Math.Clamp((s - .78f) / .2f, 0, 1), 2));

    /// <summary>Moves the health bar up during a jump. Otherwise the toad would jump through its own bar.</summary>
    static void CarryBar(Node skin, float up) => skin.Parent?.Find(GameConstVal.HpNode)?.LocalPosition = V(0, 0, -Height - BarGap - up);

    /// <summary>Takes off after 0.1 seconds, hangs above its target at 0.6 and lands at 1.</summary>
    static void Leap(Pose p, float s, float height)
    {
        float crouch = Swell(s, 0, .08f, .16f),
            stretched = During(s, .08f, .7f, .12f),
            spread = Rise(s, .5f, .7f);
        p.BodyOffset = V(0, height * Airborne(s) - .1f * crouch, 0);
        p["Body"] = V(-.6f * stretched + .12f * spread, 0, 0);
        p.ScaleBone("Body", V(1 + .15f * crouch, 1 - .25f * crouch, 1 + .15f * stretched));
        p["HindR"] = p["HindL"] = V(1.5f * stretched, -.4f * spread, .4f * spread);
        p["ArmR"] = p["ArmL"] = V(.6f * stretched, 0, .7f * spread);
        p["Head"] = V(-.4f * spread, 0, 0);
    }

    /// <summary>Its throat swells until it spits the drum.</summary>
    static void Spit(Pose p, float s)
    {
        // The throat is fullest at 1.0 and empty at 1.14, while the mouth opens from 1.0 and is
        // widest at 1.12. The drum flies between, at 1.1.
        float full = Swell(s, 0, Spits - .1f, Spits + .04f),
            open = Swell(s, Spits - .1f, Spits + .02f, SpitEnds);
        p.BodyOffset = V(0, .06f * full, .14f * open - .1f * full);
        (p["Body"], p["Head"]) = (V(-.35f * full + .05f * open, 0, 0), V(-.85f * open, 0, 0));
        p["ArmR"] = p["ArmL"] = V(.35f * full, 0, -.3f * full);
        p.ScaleBone("Throat", new(1 + .85f * full));
    }

    /// <summary>A pool of oil, in which first two eyes appear and look around, and then the whole toad.</summary>
    static void Entrance(Pose p, float s)
    {
        float hidden = 1 - Rise(s, 1.25f, 1.45f),
            croak = During(s, 2.5f, 3.6f, .25f),
            landed = Swell(s, 2.18f, 2.26f, 2.55f);
        // The jump out of the pool is the fighting leap, started at 1.2 and lower. The cues in
        // Moves follow from that: "Out" at 1.3 is its take-off, and "Down" at 2.2 its end.
        if (s is > 1.2f and < 2.2f)
            Leap(p, s - 1.2f, .9f);
        else
            (p["Body"], p["Head"]) = (V(-.3f * croak, .45f * Beat((s - .5f) * 1.4f) * During(s, .5f, 1.2f), 0), V(-.6f * croak, 0, 0));
        // Has to come after Leap, which overwrites BodyOffset. The toad starts 1.35 deep, rises to
        // .75 by half a second so that the eyes come out, and loses the rest of the depth during
        // the jump.
        p.BodyOffset -= V(0, hidden * (1.35f - .6f * Rise(s, .15f, .5f)), 0);
        // Until 2.2 Leap scales Body itself, so the squash of the landing waits for it to finish.
        if (s >= 2.2f)
            p.ScaleBone("Body", V(1 + .2f * landed, 1 - .3f * landed, 1 + .1f * landed));
        p.ScaleBone("Throat", new(1 + croak * (.55f + .2f * Beat(s * 5))));
    }

    /// <summary>Swells, turns over in the air and lies on its back.</summary>
    static void BellyUp(Pose p, float s)
    {
        float over = Rise(s, .45f, 1),
            twitch = .3f * Beat(s * 5) * During(s, 1, 2.2f);
        // Body turns about its joint at height .35. The back, at .84, would end up at -.14, under
        // the ground, so .3 of lift stays after the hop.
        p.BodyOffset = V(0, .7f * Swell(s, .45f, .72f, 1) + .3f * over, 0);
        (p["Body"], p["Head"]) = (V(0, 0, MathF.PI * over), V(-.5f, 0, 0));
        p.ScaleBone("Throat", new(1 + Swell(s, 0, .45f, 1.6f)));
        p["ArmR"] = p["ArmL"] = p["HindR"] = p["HindL"] = V(0, twitch, -.5f * over);
    }

    /// <summary>
    /// The first two colours are those of Slick, so the drops match the pool.
    /// </summary>
    [ParticleEffect("oil_splash")]
    static ParticleEffect Splash => Splashing(0x4a3a78, 0x1c1828) with { BurstCount = 26, WidthOverLife = new(.34f, .2f) };
}
