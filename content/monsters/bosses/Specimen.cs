/*
 * Builds a boss with two attacks in Build, sculpts its body, tank and teeth, and poses its clips.
 * Build and Moves share the constants for the charge and the spitting, so that what the attack
 * does, the lane that warns of it and the pose keep the same time. The poses are written for a
 * figure that stands in its place, and StandsBack shifts them by Back; Entrance does this itself,
 * because it begins in the middle of the tank. The nodes, models, cues and tracks find one another
 * by name.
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
/// The last boss, the laboratory's ninth experiment: jaws on two legs with a brain on top. Its teeth hold the hero in place, and its charge hurts
/// whoever is near. Both go in a straight line, so he has to run to the side.
/// </summary>
static class Specimen
{
    /// <summary>
    /// Crouch and RushEnds are both counted from the start of the charge, so the run itself lasts
    /// 1.25 - .85 = .4 seconds and covers 11 * .4 = 4.4.
    /// </summary>
    const float Size = 2,
        Reach = 11,
        RushSpeed = 11,
        Crouch = .85f,
        RushEnds = 1.25f,
        SpitEnds = 1.15f;

    /// <summary>How far behind its place it stands.</summary>
    const float Back = .35f;

    const uint Flesh = 0x7aa89c,
        Raw = 0xa03858,
        Steel = 0x8a929c;

    /// <summary>
    /// Head and Jaw both hang from Hips and not from each other, so Gape can turn them apart. The
    /// rest of the body hangs from Hips too, so scaling or turning that bone in Entrance moves the
    /// whole creature.
    /// </summary>
    static readonly Rig Rig = new Rig()
        .Add("Hips", "Root", V(0, .68f, -.15f))
        .Add("Head", "Hips", V(0, .88f, .1f))
        .Add("Jaw", "Hips", V(0, .78f, .12f))
        .Add("Tail", "Hips", V(0, .72f, -.45f))
        .Add("Tip", "Tail", V(0, .74f, -.85f))
        .Add("LegR", "Hips", V(.3f, .66f, -.18f))
        .Add("ShinR", "LegR", V(.38f, .38f, 0))
        .Add("LegL", "Hips", V(-.3f, .66f, -.18f))
        .Add("ShinL", "LegL", V(-.38f, .38f, 0));

    [Template("Prefabs/Monster/Enemy3009")]
    static Node Build()
    {
        var root = Enemy<Monster3009>("specimen", "specimen", Size, .4f, 2).AsBoss();
        // The roar's place is shifted by Back because the creature has stepped out of the tank and
        // back by then. The knocks and the bursting glass belong to the tank, which stands in the
        // middle.
        root.Cue("Knocks", "glass_chips", V(0, 1, .6f), "tank_knocks", .25f)
            .Cue("Breaks", "glass_burst", V(0, .9f, 0), "tank_breaks", .9f)
            .Cue("Roars", "roar", V(0, 1, .6f - Back), "specimen_roar", .4f, 2);
        // The tank is inactive from the start, and the track of the same name in Moves shows it
        // during the entrance. The glass is a model of its own so that its alpha doesn't make the
        // foot and struts transparent.
        var tank = new Node("Tank", root.Find("Skin")) { Active = false };
        tank.Add<Model>(m => m.ModelName = "specimen_tank");
        new Node("Glass", tank).Add<Model>(m => (m.ModelName, m.Alpha) = ("specimen_glass", .4f));

        var rush = root.Add<AICrazyPursueAct2>(a =>
            (a.Speed, a.m_DelayTime, a.m_SkillTime, a.m_Distance, a.DtTime, a.Cry) = (RushSpeed, Crouch, RushEnds, NoArrow, 5, "specimen_roar")
        );
        // The lane is the 4.4 of the run and 1.3 more, so 5.7 long. It has the same two times as
        // the act above, and a change of speed or time lengthens or shortens it too.
        root.Muzzle(0, 0).Lane(rush, RushSpeed * (RushEnds - Crouch) + 1.3f, 2.8f, Crouch, RushEnds);
        // Two models stand for the teeth: specimen_teeth flies, and specimen_trap stands around
        // the hero once he is held. The quarter turn tips the trap, which is modelled with its
        // teeth along y, into the plane of the game.
        var pinned = Single("sparks", height: .5f);
        new Node("Teeth", pinned) { LocalAngles = V(-90, 0, 0) }.Add<Model>(m => m.ModelName = "specimen_trap");
        var teeth = Snare(Flying("specimen_teeth", "ember_trail", 1.2f).Path(4.8f), pinned, .65f, 10, Reach, .9f, "teeth_bite");
        // A charge at once after the teeth would hit whoever they still hold. So the teeth must always be ready while it charges, and come right after
        // that: their wait is a little longer than the charge's, but wait and spitting together are shorter than wait and charge.
        var spit = root.Add<AISpitTeethAct>(a => (a.m_CobweblBullet, a.DtTime, a.m_EndTime, a.Cry) = (teeth, 5.05f, SpitEnds, "teeth_chatter"));
        root.Muzzle(1.6f, 1.4f, GameConstVal.FireNode).Lane(spit, Reach, 1.4f, 1, 1);
        return root;
    }

    [Model("specimen")]
    static Sculpt Shape()
    {
        var s = new Sculpt(Rig).Detail(.04f, .018f);
        s.On("Hips").Blend(.06f).Paint(Flesh).Ball(V(0, .74f, -.16f), V(.32f, .28f, .38f));
        s.Blend(.004f).Paint(Steel).Ring(V(0, .78f, -.1f), .32f, .04f); // collar
        s.On("Tail").Blend(.05f).Paint(Flesh).Cone(V(0, .74f, -.45f), V(0, .74f, -.82f), .19f, .11f);
        s.On("Tip").Cone(V(0, .74f, -.88f), V(0, .84f, -1.25f), .1f, .04f).Blend(.004f).Paint(Steel).Box(V(0, .86f, -1.3f), V(.07f, .045f, .07f), .02f); // plug at the end of the tail
        // The phials stand .2 apart along the back and tail, from z -.26 to -.86. Each goes on the
        // bone whose joint lies just before it, Tail at -.45 and Tip at -.85, so that they bend
        // with the tail instead of floating beside it.
        for (int i = 0; i < 4; i++)
        {
            var at = V(0, 1 - i * .055f, -.26f - i * .2f);
            s.On(
                    i < 1 ? "Hips"
                    : i < 3 ? "Tail"
                    : "Tip"
                )
                .Blend(.003f)
                .Paint(Steel)
                .Ball(at - V(0, .03f, 0), .07f)
                .Paint(Serum, 1.3f)
                .Cone(at, at + V(0, .2f - i * .02f, -.07f), .05f, .05f); // phials
        }

        s.On("Head").Blend(.03f).Paint(Flesh).Ball(V(0, 1, .38f), V(.42f, .17f, .48f));
        s.Blend(.005f).Paint(Raw).Ball(V(0, .92f, .4f), V(.41f, .07f, .48f)); // gums
        s.Paint(Steel).Ring(V(0, 1.14f, .24f), .25f, .04f, V(90, 0, 0)); // clamp
        // Three rolls on either side make a dome: outwards they sink from 1.29 to 1.262 and 1.178
        // and shorten from .24 to .19 and .14.
        for (int i = 0; i < 3; i++)
            s.BothSides(
                (s, d) =>
                    s.Blend(.008f)
                        .Paint(0xa048d8, .45f)
                        .Cone(
                            V((.05f + i * .065f) * d, 1.29f - i * i * .028f, .36f - i * .025f),
                            V((.05f + i * .065f) * d, 1.29f - i * i * .028f, .12f + i * .025f),
                            .065f,
                            .065f
                        )
            ); // brain
        s.Blend(.004f).Paint(0x2a2030).Ball(V(0, 1.12f, .6f), V(.13f, .07f, .11f)).Paint(0xff3a2a, 1.8f).Ball(V(0, 1.15f, .62f), V(.09f, .07f, .08f)); // large eye
        s.On("Jaw").Blend(.02f).Paint(Flesh).Ball(V(0, .6f, .4f), V(.39f, .1f, .46f)).Blend(.005f).Paint(Raw).Ball(V(0, .66f, .42f), V(.37f, .05f, .44f));
        s.Blend(.02f).Paint(0xe84a68).Cone(V(0, .72f, .15f), V(.04f, .72f, .62f), .09f, .06f); // tongue
        // The teeth follow an ellipse around the front of the mouth, with the middle one at i = 0
        // and the last ones 1.44 radians to the side. In the upper row the expression with the two
        // remainders gives 1 for odd i and 0 for even i. This holds for negative i as well, as -3
        // % 2 is -1 and -1 * -3 % 2 is 1. So every second tooth is .015 longer.
        for (int i = -4; i <= 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * .36f);
            s.On("Head")
                .Blend(.003f)
                .Paint(0xf4ecd0)
                .Cone(V(.38f * sin, .9f, .42f + .43f * cos), V(.41f * sin, .8f - i % 2 * i % 2 * .015f, .43f + .47f * cos), .055f, .014f);
            (sin, cos) = MathF.SinCos((i + .5f) * .36f);
            // The lower teeth are half a step further round, in the gaps of the upper ones. There
            // are eight of them to nine above: a ninth would sit at 1.62 radians, past the side of
            // the jaw. They keep the blend and colour set for the upper row.
            if (i < 4)
                s.On("Jaw").Cone(V(.33f * sin, .67f, .42f + .39f * cos), V(.35f * sin, .76f, .42f + .42f * cos), .048f, .014f);
        }
        return s.BothSides(
            (s, d) =>
            {
                string side = Side(d);
                s.On("Head").Blend(.004f).Paint(0xff3a2a, 1.8f).Ball(V(.22f * d, 1.1f, .58f), .05f).Ball(V(.32f * d, 1.08f, .45f), .04f); // small eyes
                s.On("Leg" + side).Blend(.04f).Paint(Flesh).Cone(V(.3f * d, .68f, -.2f), V(.38f * d, .4f, 0), .19f, .1f);
                s.On("Shin" + side)
                    .Blend(.01f)
                    .Paint(Raw)
                    .Cone(V(.38f * d, .36f, -.01f), V(.38f * d, .1f, -.22f), .085f, .06f)
                    .Blend(.004f)
                    .Paint(Steel)
                    .Ring(V(.38f * d, .2f, -.14f), .085f, .03f, V(50, 0, 0)); // shackle
                for (int i = -1; i <= 1; i++)
                    s.Blend(.01f).Paint(Bone).Cone(V(.38f * d, .06f, -.2f), V(.38f * d + i * .13f, .03f, .1f), .06f, .02f); // talons
            }
        );
    }

    [Model("specimen_tank")]
    static Sculpt Tank()
    {
        var s = new Sculpt().Detail(.05f, .03f).Blend(.005f).Paint(0x5a626c).Disc(V(0, .08f, 0), .76f, .09f, .03f, V(90, 0, 0)); // foot
        s.Paint(0xe8c028).Ring(V(0, .17f, 0), .7f, .035f, V(90, 0, 0)).Paint(Steel).Ring(V(0, 1.6f, 0), .68f, .06f, V(90, 0, 0));
        // The struts stand at 60, 180 and 300 degrees, which leaves the front open between two of
        // them, where the creature butts the glass.
        for (int i = 0; i < 3; i++)
            s.At(default, V(0, 60 + i * 120, 0)).Cone(V(0, .1f, .7f), V(0, 1.6f, .7f), .04f, .04f); // struts
        return s;
    }

    [Model("specimen_glass")]
    static Sculpt Glass() => new Sculpt().Detail(.08f, .05f).Paint(0x60e0e8, .8f).Disc(V(0, .88f, 0), .67f, .72f, .03f, V(90, 0, 0));

    [Model("specimen_teeth")]
    static Sculpt Teeth()
    {
        var s = new Sculpt().Detail(.04f).Blend(.004f);
        for (int i = -2; i <= 2; i++)
        {
            // The outer teeth lie further back, at -.17 and -.38 against -.1 in the middle, so the
            // volley has the shape of an arrowhead.
            var root = V(i * .22f, 0, -.1f - i * i * .07f);
            s.Paint(0xff3a2a, 1.5f).Ball(root, .12f).Paint(0xfff4d8, .8f).Cone(root, root + V(0, 0, .42f), .11f, .02f);
        }
        return s;
    }

    /// <summary>The teeth that hold the hero in place.</summary>
    [Model("specimen_trap")]
    static Sculpt Trap()
    {
        var s = new Sculpt().Detail(.045f).Blend(.004f);
        // Dividing by 7f keeps the fractions, so the seven teeth are spaced evenly around the
        // hero. They lean inwards, from .7 at the foot to .42 at the tip.
        for (int i = 0; i < 7; i++)
            s.At(default, V(0, i * 360 / 7f, 0))
                .Paint(0xff3a2a, 1.2f)
                .Ball(V(0, .03f, .72f), .15f)
                .Paint(0xfff4d8, .5f)
                .Cone(V(0, .1f, .7f), V(0, .75f, .42f), .13f, .02f);
        return s;
    }

    /// <summary>
    /// The second 1.7 ties three things together: the tank's track hides it, the cue Breaks bursts
    /// the glass, and Entrance begins to unfold the body. The number at the end of Dies is the
    /// second at which the fall in Collapse is complete.
    /// </summary>
    [ClipSet("specimen")]
    static ClipSet Moves() =>
        new ClipSet(Rig)
            .Add("run", .72f, StandsBack(Back, (p, t) => Stalk(p, t, .55f)), loops: true)
            .Timed("skill01", SpitEnds, StandsBack(Back, Spit))
            .Timed("skill02", RushEnds, StandsBack(Back, Rush))
            .Enters(Entrance)
            .AddTrack("Tank", (node, part) => node.Active = part * ShowSeconds < 1.7f)
            .ShowCue("Knocks", .5f)
            .ShowCue("Breaks", 1.7f)
            .ShowCue("Roars", 2.35f)
            .Dies(StandsBack(Back, Collapse), 1.15f);

    /// <summary>
    /// A larger value opens the mouth wider: at 1 the head is tipped by -.5 and the jaw by .4. This
    /// replaces the pose of both bones, so the last call in a method wins.
    /// </summary>
    static void Gape(Pose p, float by) => (p["Head"], p["Jaw"]) = (V(.1f - .6f * by, 0, 0), V(.4f * by, 0, 0));

    static void Stalk(Pose p, float t, float swing)
    {
        // The beats of tail and tip come .15 and .3 of a cycle after that of the hips, so a wave
        // runs down the tail.
        Stride(p, t, swing, .7f, .07f);
        Gape(p, .25f + .15f * Beat(t * 2));
        (p["Hips"], p["Tail"], p["Tip"]) = (V(-.1f, .1f * Beat(t), .06f * Beat(t)), V(0, .3f * Beat(t - .15f), 0), V(0, .45f * Beat(t - .3f), 0));
    }

    /// <summary>Throws its head back, chatters with its teeth and spits at one second.</summary>
    static void Spit(Pose p, float s)
    {
        // The spitting is strongest at 1.02, just after the time of the lane and the teeth in
        // Build. The clip ends at 1.15, while the mouth is still closing.
        float back = Swell(s, 0, .85f, 1.02f),
            spit = Swell(s, .9f, 1.02f, 1.3f);
        p.BodyOffset = V(0, 0, .2f * spit - .15f * back);
        Gape(p, back * (.25f + .25f * Beat(s * 9)) + 1.2f * spit);
        (p["Hips"], p["Tail"]) = (V(-.6f * back + .15f * spit, 0, 0), V(.6f * back + .3f * spit, 0, 0));
        // The legs hang from the hips, which lean by -.6 * back + .15 * spit. The opposite turn
        // here keeps the feet under the creature while its body rocks.
        p["LegR"] = p["LegL"] = V(.6f * back - .15f * spit, 0, .1f);
    }

    /// <summary>Crouches and swings its tail, then runs and bites.</summary>
    static void Rush(Pose p, float s)
    {
        // The act in Build waits for the same Crouch before it moves, so the legs start to run
        // when the body does. The remainder turns seconds into a cycle from 0 to 1, at 3.4 strides
        // a second. Gape comes after Stalk because Stalk sets the jaws too.
        if (s > Crouch)
        {
            Stalk(p, s * 3.4f % 1, 1);
            Gape(p, .65f + .6f * Beat(s * 5));
            return;
        }
        float down = Rise(s, 0, .3f);
        p.BodyOffset = V(0, -.16f * down, -.18f * down);
        Gape(p, 1.1f * down);
        (p["Hips"], p["Tail"], p["Tip"]) = (V(.18f * down, 0, 0), V(.6f * down, .4f * Beat(s * 6), 0), V(.4f * down, .6f * Beat(s * 6 - .2f), 0));
        (p["LegR"], p["LegL"], p["ShinR"], p["ShinL"]) = (V(-.5f * down, 0, .15f), V(-.5f * down, 0, .15f), V(.6f * down, 0, 0), V(.6f * down, 0, 0));
    }

    /// <summary>Floats in its tank. It wakes up, hits the glass three times and comes out, much larger than it looked.</summary>
    static void Entrance(Pose p, float s)
    {
        // OutBack goes a little past 1, so the creature is briefly larger than full size, and
        // curled drops a little below 0, before both settle at 2.1 seconds.
        float free = Tween.ApplyEase(Ease.OutBack, Math.Clamp((s - 1.7f) / .4f, 0, 1)),
            curled = 1 - free,
            roar = During(s, 2.3f, 3.62f, .22f);
        // The three swells don't overlap, so their sum stays within one blow. The first peaks at
        // .5, with the cue Knocks, and the last at 1.68, just before the glass breaks.
        float butt = Swell(s, .35f, .5f, .7f) + Swell(s, .85f, 1, 1.2f) + Swell(s, 1.5f, 1.68f, 1.9f);
        // Only the share that is free is moved by Back, so the creature floats in the middle of
        // the tank and ends where its other clips have it stand.
        p.BodyOffset = V(0, curled * (.2f + .04f * Beat(s)), .2f * butt - .05f * curled - Back * free);
        p.ScaleBone("Hips", new(.62f + .38f * free));
        Gape(p, .7f * butt + 1.35f * roar);
        (p["Hips"], p["Tail"], p["Tip"]) = (
            V(.25f * curled - .3f * butt - .3f * roar, .25f * Beat(s * 1.6f) * roar, .03f * Beat(s * 13) * roar),
            V(-1.2f * curled + .5f * roar, 0, 0),
            V(-1.3f * curled, .5f * Beat(s * 3) * roar, 0)
        );
        p["LegR"] = p["LegL"] = V(-.9f * curled + .3f * roar, 0, .15f * free);
        p["ShinR"] = p["ShinL"] = V(.9f * curled, 0, 0);
    }

    /// <summary>Howls, staggers and falls on its side. Its jaws go on moving for a while.</summary>
    static void Collapse(Pose p, float s)
    {
        // The square makes the fall start slowly and speed up: halfway through its time it has
        // gone a quarter of the way. The .4 that is added to the jaws keeps them ajar when howl
        // and twitch are over.
        float howl = Swell(s, 0, .4f, 1),
            fall = MathF.Pow(Rise(s, .7f, 1.15f), 2),
            twitch = During(s, 1.2f, 2.3f) * Beat(s * 4);
        p.BodyOffset = V(.2f * fall, -.3f * fall, 0);
        Gape(p, 1.3f * howl + .4f + .3f * twitch);
        (p["Hips"], p["Tail"], p["LegL"]) = (V(-.7f * howl, .5f * fall, -1.4f * fall), V(.5f * howl, .3f * twitch, 0), V(.4f * twitch, 0, .2f));
    }

    /// <summary>
    /// The look shared by the two effects below. It sets neither a rate nor a burst: Chips adds the
    /// one and GlassBurst the other.
    /// </summary>
    static ParticleEffect Shards =>
        new()
        {
            Sprite = ParticleSprite.Shard,
            LifetimeRange = new(.6f, 1),
            Spread = 100,
            Gravity = 14,
            HasRandomRotation = true,
            SpinSpeed = 500,
            ColorsOverLife = [0xe8ffff, 0x60e0e8],
            AlphasOverLife = [1, 1, 0],
        };

    /// <summary>
    /// The chips fly for .7 seconds from the cue at .5 on, until 1.2, which takes in the first two
    /// blows in Entrance.
    /// </summary>
    [ParticleEffect("glass_chips")]
    static ParticleEffect Chips => Shards with { ParticlesPerSecond = 14, EmissionSeconds = .7f, SpeedRange = new(1, 3), WidthOverLife = new(.15f, .1f) };

    /// <summary>
    /// The nested effect turns the same shards into splashes in a single colour, which fly more
    /// slowly than the glass.
    /// </summary>
    [ParticleEffect("glass_burst")]
    static ParticleEffect GlassBurst =>
        Shards with
        {
            BurstCount = 46,
            SpeedRange = new(3, 8),
            EmitterShape = EmitterShape.Box,
            EmitterSize = 1.2f,
            WidthOverLife = new(.42f, .25f),
            SubEffects =
            [
                Shards with
                {
                    Sprite = ParticleSprite.Splatter,
                    BurstCount = 40,
                    SpeedRange = new(2, 6),
                    EmitterShape = EmitterShape.Box,
                    EmitterSize = 1,
                    WidthOverLife = new(.3f, .2f),
                    ColorsOverLife = [0x60e0e8],
                },
            ],
        };
}
