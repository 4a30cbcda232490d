/*
 * Builds a thin, light monster of ash with glowing cracks, moved by the Flail pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A burnt monster: fast, with little health.</summary>
static class Cinder
{
    [Template("Prefabs/Monster/Enemy1052")]
    static Node Build() => Enemy<NormalMonster>("dead_cinder", "dead_cinder", .95f, .3f, set: m => m.Weight = .7f);

    [ClipSet("dead_cinder")]
    static ClipSet Moves() => Walks(3.5f, .95f, Flail);

    [Model("dead_cinder")]
    static Sculpt Shape()
    {
        const uint ash = 0xa8a0a0,
            ember = 0xff6a1c;
        var s = Body(new(ash, 0x787078, 0x585058, ash) { Bulk = .84f, Eyes = 0xffa030 }).Spine(.84f);
        s.On("Head")
            .Blend(.004f)
            .Paint(ember, 1.1f)
            .Cone(V(-.1f, 1.5f, .1f), V(.02f, 1.555f, 0), .035f, .045f)
            .Cone(V(.02f, 1.555f, 0), V(-.03f, 1.46f, -.14f), .045f, .035f); // embers in the cracks
        // A third crack from the point where the two above meet, in the same paint and on the same
        // bone.
        s.Cone(V(.02f, 1.555f, 0), V(.15f, 1.47f, -.02f), .04f, .03f);
        // The bone is chosen by side, so that the glow in each hand follows its own arm: positive
        // d is the right.
        s.BothSides((s, d) => s.On(d > 0 ? "ForeR" : "ForeL").Paint(ember, 1.1f).Ball(V(.68f * d, 1.05f, 0), V(.1f, .075f, .09f))); // embers in the hands
        // On has to be called again, since the step before left a forearm selected.
        return s.BothSides((s, d) => s.On("Chest").Paint(ember, 1.1f).Cone(V(.16f * d, 1.07f, -.03f), V(.07f * d, .86f, -.115f), .04f, .03f));
    }
}
