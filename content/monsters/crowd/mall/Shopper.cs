/*
 * Provides one shopper shape in three coat colours, which walks with the clips and gaits of
 * Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shopping centre's ordinary monster, still holding her bags.</summary>
static class Shopper
{
    [Template("Prefabs/Monster/Enemy1041")]
    static Node Build() => Enemy<NormalMonster>("dead_shopper", "walker").Varies(["dead_shopper", "dead_shopper_2", "dead_shopper_3"], Walker.Gaits);

    [Model("dead_shopper", 0x9a4a86)]
    [Model("dead_shopper_2", 0x4a70a8)]
    [Model("dead_shopper_3", 0xb0683c)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x8cb06c;
        var s = Body(new(skin, coat, 0x4a4458, 0x7a2a34) { Bulk = .96f }).BareRibs(skin, .96f).OpenSkull();
        s.On("Head")
            .Blend(.02f)
            .Paint(0xb08a48)
            .Ball(V(-.13f, 1.42f, -.06f), V(.12f, .15f, .16f))
            .Cone(V(-.17f, 1.36f, -.1f), V(-.2f, 1.14f, -.14f), .08f, .04f); // remaining hair
        // The two bags hang on different forearms, so they swing separately with the arms. The
        // second keeps this blend.
        s.On("ForeR").Blend(.004f).Paint(0xd0a050).Box(V(.62f, .84f, 0), V(.12f, .14f, .06f), .02f); // bags
        return s.On("ForeL").Paint(0x4aa8b0).Box(V(-.60f, .86f, 0), V(.11f, .12f, .07f), .02f);
    }
}
