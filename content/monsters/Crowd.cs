/*
 * Registers five ordinary enemies that share the NormalMonster component and differ in shape,
 * clips, size and weight. The first string given to Enemy names the shape and the second the
 * clips, so two enemies can share one set of moves. Sprint is the pose for the runner's clips; the
 * other clip sets pass no pose to Walks. The sailor and the diver are sculpted here on the common
 * Body.
 */
using static Vornic.Content.Enemies;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The common dead. They differ in looks, pace and strength.</summary>
static class Crowd
{
    [Clips("walker")] static ClipSet WalkerClips() => Walks(2.2f);
    /// <summary>
    /// The fast pace goes with a pose of its own. Sprint takes the place that the other clip sets
    /// here leave to the default of Walks.
    /// </summary>
    [Clips("runner")] static ClipSet RunnerClips() => Walks(3.4f, 1, Sprint);
    [Clips("worker")] static ClipSet WorkerClips() => Walks(1.9f, 1.08f);
    [Clips("diver")] static ClipSet DiverClips() => Walks(1.8f, 1.1f);

    [Template("Prefabs/Monster/Enemy1001")] static Node Walker() => Enemy<NormalMonster>("walker", "walker");
    [Template("Prefabs/Monster/Enemy1002")] static Node Runner() => Enemy<NormalMonster>("runner", "runner", .95f, .3f, set: m => m.Weight = .7f);
    [Template("Prefabs/Monster/Enemy1003")] static Node Worker() => Enemy<NormalMonster>("worker", "worker", 1.08f, set: m => m.Weight = 1.6f);
    /// <summary>
    /// The sailor has his own shape but walks with the walker's clips, so a change to those changes
    /// him too.
    /// </summary>
    [Template("Prefabs/Monster/Enemy1004")] static Node Sailor() => Enemy<NormalMonster>("sailor", "walker");
    [Template("Prefabs/Monster/Enemy1005")] static Node Diver() => Enemy<NormalMonster>("diver", "diver", 1.1f, .38f, set: m => m.Weight = 2);

    /// <summary>Leans far forward, arms back.</summary>
    static void Sprint(Pose p, float t)
    {
        // One full swing for t from 0 to 1, so the ends of the loop meet. At s = 1 the hips, chest
        // and head turn by -.14, .22 and -.08, which add up to 0: the trunk twists while the face
        // stays ahead. The arms swing in opposite directions around .4, here to -.1 on the right
        // and .9 on the left.
        float s = MathF.Sin(t * MathF.Tau);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(.22f, -s * .14f, 0), V(.30f, s * .22f, 0), V(-.38f, -s * .08f, 0), V(.5f, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(.4f - s * .5f, .2f, -1.0f), V(0, .8f, 0));
        (p["ArmL"], p["ForeL"]) = (V(.4f + s * .5f, .2f, -1.0f), V(0, .8f, 0));
    }

    /// <summary>
    /// A colour holds until the next Paint, so the collar box takes the blue of the two stripes
    /// before it. The cap and its band are tilted by different angles, 78 and 84.
    /// </summary>
    [Sculpture("sailor")]
    static Sculpt SailorModel() => Body(new(0x8fb08a, 0xe8ecf0, 0x2a3f66, 0x20242a) { Bulk = 1.02f })
        .On("Chest").Melt(.003f).Paint(0x2f5fa8).Disc(V(0, .80f, 0), .168f, .022f, .01f, V(90, 0, 0)).Disc(V(0, .92f, 0), .182f, .022f, .01f, V(90, 0, 0)).Box(V(0, 1.06f, -.09f), V(.16f, .07f, .05f), .02f)
        .On("Head").Melt(.004f).Paint(0xf4f6f8).Disc(V(0, 1.56f, -.02f), .245f, .055f, .05f, V(78, 0, 0)).Paint(0x2f5fa8).Disc(V(0, 1.49f, 0), .212f, .03f, .01f, V(84, 0, 0));

    [Sculpture("diver")]
    static Sculpt DiverModel()
    {
        // The glowing pane has a radius of .155 and the brass ring one of .17 around nearly the
        // same centre, so the ring frames the pane.
        var s = Body(new(0x7f9a90, 0x8a6a3c, 0x7a5c34, 0x3a3a40) { Bulk = 1.22f, LongSleeves = true })
            .On("Head").Melt(.01f).Paint(0xd9a03a).Ball(V(0, 1.36f, .02f), V(.30f, .30f, .29f)).Disc(V(0, 1.09f, 0), .25f, .04f, .03f, V(90, 0, 0))
            .Melt(.004f).Paint(0x8a5a20).Ring(V(0, 1.46f, .22f), .17f, .035f, V(-28, 0, 0)).Paint(0x64f0d0, 1.1f).Ball(V(0, 1.46f, .21f), V(.155f, .155f, .08f));
        return s.Sides((s, d) => s.Melt(.004f).Paint(0xa8742a).Disc(V(.28f * d, 1.38f, .02f), .08f, .05f, .02f, V(0, 90, 0)));
    }
}
