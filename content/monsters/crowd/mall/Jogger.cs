/*
 * Builds a thin, light monster in two shirt colours, both moved by one clip set with the Flail
 * pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A fast monster with little health.</summary>
static class Jogger
{
    [Template("Prefabs/Monster/Enemy1042")]
    static Node Build() => Enemy<NormalMonster>("dead_jogger", "dead_jogger", .95f, .3f, set: m => m.Weight = .7f).Varies(["dead_jogger", "dead_jogger_2"]);

    [ClipSet("dead_jogger")]
    static ClipSet Moves() => Walks(3.5f, .95f, Flail);

    [Model("dead_jogger", 0x2a9a94)]
    [Model("dead_jogger_2", 0x8458b0)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x9cb870;
        // .86 is the bulk, and the spine and both shoulders get it too so that they fit the body.
        // Change all four together.
        var s = Body(new(skin, coat, 0x24706e, 0xd0ccc0) { Bulk = .86f }).Spine(.86f).OpenSkull(-1).BareShoulder(skin, 1, .86f).BareShoulder(skin, -1, .86f);
        return s.On("Head").Blend(.004f).Paint(0xe85a9a).Ring(V(0, 1.44f, .025f), .19f, .036f, V(82, 0, 0)); // sweatband
    }
}
