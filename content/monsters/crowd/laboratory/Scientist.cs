/*
 * Provides one scientist shape in three coat colours, which walks with the clips and gaits of
 * Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>The laboratory's ordinary monster, still holding a flask.</summary>
static class Scientist
{
    [Template("Prefabs/Monster/Enemy1081")]
    static Node Build() => Enemy<NormalMonster>("dead_scientist", "walker").Varies(["dead_scientist", "dead_scientist_2", "dead_scientist_3"], Walker.Gaits);

    [Model("dead_scientist", 0xb4bec8)]
    [Model("dead_scientist_2", 0x78a8b8)]
    [Model("dead_scientist_3", 0xa8a0c0)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x84ac6c;
        var s = Body(new(skin, coat, 0x44485a, 0x2a2624) { LongSleeves = true }).BareRibs(skin).BareShoulder(skin, -1).OpenSkull();
        // Uses the coat parameter, so the skirt matches in all three variants, and hangs from the
        // hips to swing with them.
        s.On("Hips").Blend(.03f).Paint(coat).Cone(V(0, .68f, -.01f), V(0, .48f, -.03f), .16f, .2f); // the coat's skirt
        s.BothSides((s, d) => s.On("Head").Blend(.015f).Paint(0xa8a8b0).Cone(V(.17f * d, 1.42f, -.05f), V(.33f * d, 1.52f, -.1f), .075f, .025f)); // tufts
        // Modelled at x .72, where the hand is with the arm stretched sideways; the forearm bone
        // then carries it. The neck starts at 1.15, inside the ball that ends at 1.21.
        return s.On("ForeR").Blend(.01f).Paint(Serum, 1).Ball(V(.72f, 1.12f, 0), .09f).Cone(V(.72f, 1.15f, 0), V(.72f, 1.29f, 0), .04f, .03f); // flask
    }
}
