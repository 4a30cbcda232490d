/*
 * Provides one airman shape in three coat colours and lets it walk with the clips and gaits of
 * Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The airfield's ordinary monster, with a flying scarf.</summary>
static class Airman
{
    [Template("Prefabs/Monster/Enemy1071")]
    static Node Build() => Enemy<NormalMonster>("dead_airman", "walker").Varies(["dead_airman", "dead_airman_2", "dead_airman_3"], Walker.Gaits);

    /// <summary>
    /// The second value of the attribute arrives as coat. A further colour needs an attribute here
    /// and its name in the Varies list.
    /// </summary>
    [Model("dead_airman", 0x4a6a8a)]
    [Model("dead_airman_2", 0x6a7040)]
    [Model("dead_airman_3", 0x7a5034)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x84a868;
        var s = Body(new(skin, coat, 0x3e5872, 0x2a2624) { LongSleeves = true }).BareRibs(skin).BareShoulder(skin, -1).OpenSkull();
        s.On("Head").Blend(.004f).Paint(0x6a4428).Ring(V(0, 1.43f, .03f), .195f, .03f, V(70, 0, 0)); // goggles
        s.BothSides((s, d) => s.Paint(0x8ad0e0, .4f).Ball(V(.08f * d, 1.52f, .17f), V(.07f, .055f, .05f)));
        s.On("Chest").Blend(.015f).Paint(0xc8402e).Ring(V(0, 1.13f, .01f), .11f, .045f, V(90, 0, 0)); // scarf
        // The second cone starts at the point and radius where the first ends, so the scarf's tail
        // bends without a gap.
        return s.Cone(V(.08f, 1.13f, -.1f), V(.26f, 1.16f, -.36f), .045f, .035f).Cone(V(.26f, 1.16f, -.36f), V(.3f, 1.08f, -.54f), .035f, .045f);
    }
}
