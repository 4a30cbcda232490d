/*
 * Builds a thin, light monster from a template, clips and a model named dead_husk, with the Claw
 * pose over its walk.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A dried-out monster: fast, with little health.</summary>
static class Husk
{
    [Template("Prefabs/Monster/Enemy1072")]
    static Node Build() => Enemy<NormalMonster>("dead_husk", "dead_husk", .95f, .3f, set: m => m.Weight = .6f);

    [ClipSet("dead_husk")]
    static ClipSet Moves() => Walks(3.6f, .95f, Claw);

    [Model("dead_husk")]
    static Sculpt Shape()
    {
        const uint hide = 0x6a4630;
        // Spine gets the same .68 as Bulk, so that it fits the thin trunk.
        var s = Body(new(Bone, hide, hide, Bone) { Bulk = .68f, Eyes = 0xff5a2a }).Spine(.68f);
        // The rings widen upwards: radius .105 at height .8, and .129 at .98 for i = 2.
        for (int i = 0; i < 3; i++)
            s.On("Chest").Blend(.003f).Paint(Bone).Ring(V(0, .8f + i * .09f, 0), .105f + i * .012f, .026f, V(90, 0, 0)); // ribs
        return s.On("Head").Blend(.004f).Paint(0x3a2018).Ball(V(.07f, 1.5f, -.03f), .095f); // hole in the skull
    }
}
