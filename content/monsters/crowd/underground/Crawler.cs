/*
 * Makes a low, light monster in two templates, awake and asleep, which share one model and one
 * clip set. Sleeping takes the node from Build and adds the trigger that wakes it. The clip set is
 * built from nothing instead of from Walks: Crawl poses the run, and Sprawl poses the two resting
 * clips and the death.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A monster that runs fast on all fours. Some are asleep at first.</summary>
static class Crawler
{
    /// <summary>
    /// The height of .9 instead of 1.65 puts the health bar at 1.15 before scaling, close above the
    /// low body.
    /// </summary>
    [Template("Prefabs/Monster/Enemy1062")]
    static Node Build() => Enemy<NormalMonster>("dead_crawler", "dead_crawler", 1, .32f, .9f, m => m.Weight = .7f);

    [Template("Prefabs/Monster/Enemy1065")]
    static Node Sleeping() => Build().Asleep();

    [ClipSet("dead_crawler")]
    static ClipSet Moves() =>
        new ClipSet(Rig.TwoLegs)
            .Add("run", .42f, Crawl, loops: true)
            .Add("idle", 3, (p, t) => Sprawl(p, 1, .04f * Beat(t)), loops: true)
            .Add("wait", 5, (p, t) => Sprawl(p, 1 - .35f * During(t, .2f, .8f), .3f * Beat(t * 2)), loops: true)
            .Add(
                "death",
                1.5f,
                (p, t) =>
                {
                    // Sprawl assigns BodyOffset, so the hop, the slide backward and the sinking
                    // must be added after it. The body is flat after .3 s and sinks from about 1.1
                    // s.
                    Sprawl(p, Rise(t, 0, .2f), 0);
                    p.BodyOffset += V(0, .3f * Swell(t, 0, .1f, .25f) - .6f * Rise(t, .75f, 1), -.5f * Rise(t, 0, .3f));
                }
            );

    static void Crawl(Pose p, float t)
    {
        // c is a quarter stride ahead of s and positive while s rises, so the two arms get their
        // extra movement in opposite halves of the stride.
        float s = Beat(t),
            c = Beat(t + .25f);
        p.BodyOffset = V(0, -.2f + .03f * MathF.Abs(s), -.3f);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(1.3f, 0, s * .16f), V(.15f, 0, -s * .3f), V(-1.05f, 0, s * .15f), V(.6f, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (
            V(0, .25f - .3f * MathF.Max(0, c), .3f + s * .6f),
            V(0, 1, 0),
            V(0, .25f - .3f * MathF.Max(0, -c), .3f - s * .6f),
            V(0, 1, 0)
        );
        (p["LegR"], p["ShinR"], p["LegL"], p["ShinL"]) = (
            V(-.9f + s * .5f, 0, .6f),
            V(1.1f - s * .4f, 0, 0),
            V(-.9f - s * .5f, 0, .6f),
            V(1.1f + s * .4f, 0, 0)
        );
    }

    /// <summary>Goes from all fours to lying on its belly.</summary>
    static void Sprawl(Pose p, float flat, float look)
    {
        // At flat 0 the offset, hips and head have the middle values of Crawl, so a death begins
        // close to the running pose.
        p.BodyOffset = V(0, -.2f - .28f * flat, -.3f);
        (p["Hips"], p["Head"]) = (V(1.3f + .25f * flat, 0, 0), V(-1.05f + .85f * flat, .7f * flat + look, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"], p["ForeL"]) = (V(0, .1f, .7f), V(0, 1 - flat, .6f), V(0, .1f, -.5f), V(0, 1 - flat, -.5f));
        (p["LegR"], p["LegL"]) = (V(.9f * (flat - 1), 0, .5f), V(.9f * (flat - 1), 0, .2f));
    }

    [Model("dead_crawler")]
    static Sculpt Shape()
    {
        const uint skin = 0xa8c0a8;
        // Bulk and Spine take the same .82, so that the spine fits the narrow body.
        var s = Body(new(skin, skin, 0x5a6468, skin) { Bulk = .82f, Eyes = Foxfire }).OpenSkull().Spine(.82f);
        return s.BothSides(
            (s, d) =>
            {
                s.On("Chest").Blend(.004f).Paint(Gore).Ball(V(.08f * d, .92f, -.1f), V(.05f, .13f, .05f));
                s.Paint(Foxfire, 1.2f).Ball(V(.14f * d, 1.02f, -.09f), .05f);
            }
        );
    }
}
