/*
 * Builds a heavy monster whose template, model and clips find each other by the shared name diver,
 * so a rename has to touch all three.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A slow monster in a heavy diving suit.</summary>
static class Diver
{
    [Template("Prefabs/Monster/Enemy1005")]
    static Node Build() => Enemy<NormalMonster>("diver", "diver", 1.1f, .38f, set: m => m.Weight = 2);

    [Model("diver")]
    static Sculpt Shape()
    {
        var s = Body(new(0x7f9a90, 0x8a6a3c, 0x7a5c34, 0x3a3a40) { Bulk = 1.22f, LongSleeves = true });
        s.On("Head").Blend(.01f).Paint(0xd9a03a).Ball(V(0, 1.36f, .02f), V(.30f, .30f, .29f)); // helmet
        // Bone, blend and paint stay set on the sculpt until changed, so the collar takes the
        // helmet's.
        s.Disc(V(0, 1.09f, 0), .25f, .04f, .03f, V(90, 0, 0)); // collar
        s.Blend(.004f).Paint(0x8a5a20).Ring(V(0, 1.46f, .22f), .17f, .035f, V(-28, 0, 0)); // porthole
        s.Paint(0x64f0d0, 1.1f).Ball(V(0, 1.46f, .21f), V(.155f, .155f, .08f)); // glass
        return s.BothSides((s, d) => s.Blend(.004f).Paint(0xa8742a).Disc(V(.28f * d, 1.38f, .02f), .08f, .05f, .02f, V(0, 90, 0)));
    }

    /// <summary>
    /// The second number repeats the size in Build; change them together.
    /// </summary>
    [ClipSet("diver")]
    static ClipSet Moves() => Walks(1.8f, 1.1f);
}
