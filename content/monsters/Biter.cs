/*
 * Defines a four-legged enemy: Model shapes it, Clips animates it, and Template builds the node
 * and its biting AI. The name biter joins the three. The bones named in Model are the ones that
 * the poses turn, so a renamed bone has to be renamed in each pose too. Each pose is a function of
 * t, which goes from 0 to 1 over its clip.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A hound with large jaws that leaps at the hero when he is near.</summary>
static class Biter
{
    [Model("biter")]
    static Sculpt Model()
    {
        var s = new Sculpt(Rig.FourLegs).Detail(.045f, .015f);
        s.On("Body").Blend(.07f).Paint(0x8a3f4a).Cone(V(0, .58f, -.34f), V(0, .64f, .28f), .17f, .25f); // trunk
        s.Paint(0x5e2a38).Ball(V(0, .80f, .06f), V(.11f, .10f, .36f)); // mane
        s.On("Head").Blend(.05f).Paint(0x9c4a52).Ball(V(0, .80f, .55f), V(.23f, .19f, .24f)); // skull
        // Names no bone or paint, so it stays on the head in the skull's colour.
        s.Cone(V(0, .76f, .66f), V(0, .74f, .96f), .16f, .11f); // snout
        s.Blend(.003f).Paint(0xf6f0d8).Box(V(0, .655f, .88f), V(.10f, .04f, .12f), .02f); // upper teeth
        // The lower jaw has its own bone, so the clips can open it. When it is closed, the two
        // rows of teeth overlap by .05.
        s.On("Jaw").Blend(.03f).Paint(0x7a343e).Cone(V(0, .62f, .60f), V(0, .58f, .92f), .13f, .09f); // jaw
        s.Blend(.003f).Paint(0xf6f0d8).Box(V(0, .635f, .86f), V(.085f, .03f, .11f), .015f); // lower teeth
        s.On("Tail").Blend(.03f).Paint(0x5e2a38).Cone(V(0, .66f, -.42f), V(0, .86f, -.80f), .06f, .02f); // tail
        // Four spines from the shoulders backwards. Each stands .17 behind the last and its tip is
        // .03 lower, from 1.02 down to .93.
        for (int i = 0; i < 4; i++)
            s.On("Body").Blend(.006f).Paint(0xe8d8b0).Cone(V(0, .84f, .26f - i * .17f), V(0, 1.02f - i * .03f, .20f - i * .17f), .045f, .008f); // spines
        s.BothSides(
            (s, d) =>
            {
                string side = d > 0 ? "R" : "L";
                s.On("Head").Blend(.01f).Paint(0x5e2a38).Cone(V(.14f * d, .94f, .46f), V(.24f * d, 1.14f, .36f), .06f, .015f); // ear
                s.Blend(.003f).Paint(0xffd23a, 1.7f).Ball(V(.12f * d, .87f, .755f), V(.045f, .04f, .035f)); // eye
                s.On("Leg" + side).Blend(.04f).Paint(0x7a343e).Cone(V(.17f * d, .50f, .28f), V(.19f * d, .10f, .32f), .09f, .055f); // foreleg
                s.Ball(V(.19f * d, .06f, .38f), V(.075f, .05f, .10f)); // paw
                // Sets neither blend nor paint, and so keeps those of the foreleg. Keep this
                // order.
                s.On("Hind" + side).Cone(V(.16f * d, .50f, -.32f), V(.19f * d, .10f, -.36f), .10f, .055f); // hind leg
                s.Ball(V(.19f * d, .06f, -.30f), V(.07f, .05f, .09f)); // paw
            }
        );
        return s;
    }

    [ClipSet("biter")]
    static ClipSet Clips() =>
        new ClipSet(Rig.FourLegs)
            .Add("run", .46f, Gallop, loops: true)
            .Add(
                "idle",
                1.8f,
                (p, t) =>
                {
                    // The looped poses use t times a whole number inside Wave, so that the end of
                    // the clip meets its start.
                    p["Body"] = V(.03f * Wave(t), 0, 0);
                    p["Jaw"] = V(.25f + .1f * Wave(t), 0, 0);
                    p["Tail"] = V(0, .3f * Wave(t * 2), 0);
                },
                loops: true
            )
            .Add(
                "wait",
                5,
                (p, t) =>
                {
                    p["Head"] = V(.5f, .3f * Wave(t * 3), 0);
                    p["Jaw"] = V(.1f, 0, 0);
                },
                loops: true
            )
            .Add("skill01", 1, Leap)
            .Add("death", 1.5f, RollOver);

    /// <summary>
    /// One full sine wave while t goes from 0 to 1. Any shift of t keeps that period, so shifted
    /// waves loop as well.
    /// </summary>
    static float Wave(float t) => MathF.Sin(t * MathF.Tau);

    static void Gallop(Pose p, float t)
    {
        // The hind legs run .35 of a cycle ahead of the forelegs. Within each pair the left leg is
        // only .08 behind the right, which makes it a gallop and not a trot.
        float front = Wave(t),
            hind = Wave(t + .35f);
        (p["LegR"], p["LegL"], p["HindR"], p["HindL"]) = (
            V(front * .95f, 0, 0),
            V(Wave(t - .08f) * .95f, 0, 0),
            V(hind * .9f, 0, 0),
            V(Wave(t + .27f) * .9f, 0, 0)
        );
        (p["Body"], p["Head"]) = (V(-.13f * Wave(t + .2f), 0, 0), V(.12f * Wave(t + .2f), 0, 0));
        (p["Jaw"], p["Tail"]) = (V(.35f + .15f * front, 0, 0), V(.2f * hind, 0, 0));
        // Only the upper half of the wave lifts the body. The lower half would push the paws into
        // the floor.
        p.BodyOffset = V(0, .07f * MathF.Max(0, Wave(t + .1f)), 0);
    }

    /// <summary>Leaps at once in a low arc with open jaws, and slides to a halt.</summary>
    static void Leap(Pose p, float t)
    {
        // Half a sine wave: highest at t .225 and back to 0 at .45. The clamp holds it there, as
        // the sine would turn negative afterwards.
        float air = MathF.Sin(MathF.PI * Math.Clamp(t / .45f, 0, 1)),
            snap = Swell(t, 0, .22f, .42f),
            land = Swell(t, .42f, .55f, 1);
        // The clip moves the body only up and down. The forward leap is not part of it.
        p.BodyOffset = V(0, .45f * air - .08f * land, 0);
        (p["Body"], p["Head"], p["Jaw"]) = (V(-.35f * air + .15f * land, 0, 0), V(-.3f * snap + .2f * land, 0, 0), V(1.0f * snap + .1f, 0, 0));
        (p["LegR"], p["LegL"]) = (V(-1.2f * air - .4f * land, 0, .1f), V(-1.2f * air - .4f * land, 0, .1f));
        (p["HindR"], p["HindL"]) = (V(1.1f * air - .3f * land, 0, .05f), V(1.1f * air - .3f * land, 0, .05f));
    }

    static void RollOver(Pose p, float t)
    {
        // The legs and head go limp a little after the roll begins, so the body leads and they
        // follow.
        float roll = Rise(t, 0, .3f),
            limp = Rise(t, .2f, .5f);
        p["Body"] = V(0, 0, 1.5f * roll);
        // A small hop at first, then the body comes to rest .3 lower. From t .78 on it sinks by
        // another .9, down into the floor.
        p.BodyOffset = V(.2f * roll, -.3f * roll + .25f * Swell(t, 0, .12f, .3f) - .9f * Rise(t, .78f, 1), -.4f * roll);
        (p["Head"], p["Jaw"]) = (V(.4f * limp, 0, 0), V(.6f * limp, 0, 0));
        (p["LegR"], p["LegL"], p["HindR"], p["HindL"]) = (V(-.6f * limp, 0, .2f), V(-.2f * limp, 0, .1f), V(.5f * limp, 0, .2f), V(.2f * limp, 0, .1f));
    }

    [Template("Prefabs/Monster/Enemy2012")]
    static Node Template()
    {
        var root = Enemy<Monster2012>("biter", "biter", 1.1f, .4f, 1.1f, m => m.Weight = 1.3f);
        // Kept in a variable because Lane needs this same AI.
        var bite = root.Add<AIBiteAct>(a => (a.DtTime, a.StartSpeed, a.TriggerRange) = (2.5f, 9, 4.5f));
        root.Muzzle(0, 0).Lane(bite, 1);
        return root;
    }
}
