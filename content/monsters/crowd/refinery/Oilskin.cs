/*
 * Provides one shape in three coat colours with oil stains, which walks with the clips and gaits
 * of Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The refinery's ordinary monster, in an oily yellow coat.</summary>
static class Oilskin
{
    [Template("Prefabs/Monster/Enemy1051")]
    static Node Build() => Enemy<NormalMonster>("dead_oilskin", "walker").Varies(["dead_oilskin", "dead_oilskin_2", "dead_oilskin_3"], Walker.Gaits);

    [Model("dead_oilskin", 0xc8a42c)]
    [Model("dead_oilskin_2", 0xc0642c)]
    [Model("dead_oilskin_3", 0x48708c)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x80a870,
            oil = 0x24202e;
        var s = Body(new(skin, coat, 0x3a4450, oil) { LongSleeves = true }).BareRibs(skin).OpenSkull();
        // Takes the coat parameter, so the skirt matches the variant, and widens from .17 to .21
        // downwards.
        s.On("Hips").Blend(.03f).Paint(coat).Cone(V(0, .68f, 0), V(0, .52f, -.01f), .17f, .21f); // the coat's skirt
        s.On("Head").Blend(.012f).Paint(oil).Ball(V(-.11f, 1.47f, 0), V(.125f, .1f, .17f)).Cone(V(-.18f, 1.42f, -.04f), V(-.19f, 1.24f, -.05f), .05f, .035f); // oil on the face
        // Keeps the blend .012 of the face, so this stain melts into the sleeve in the same way.
        return s.On("ArmL").Paint(oil).Ball(V(-.22f, 1.08f, 0), V(.14f, .09f, .12f));
    }
}
