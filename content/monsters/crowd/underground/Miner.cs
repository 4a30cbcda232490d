/*
 * Combines the shared enemy and body parts with the gaits of Walker, so it needs no clip set of
 * its own. The names given to Varies must match the Model attributes on Shape, each of which
 * brings its coat colour.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The underground's ordinary monster, with a burning helmet lamp.</summary>
static class Miner
{
    [Template("Prefabs/Monster/Enemy1061")]
    static Node Build() => Enemy<NormalMonster>("dead_miner", "walker").Varies(["dead_miner", "dead_miner_2", "dead_miner_3"], Walker.Gaits);

    [Model("dead_miner", 0xb86a2c)]
    [Model("dead_miner_2", 0x98a038)]
    [Model("dead_miner_3", 0x687488)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x88ac78;
        var s = Body(new(skin, coat, 0x4a4a52, 0x2a2624)).BareRibs(skin).BareShoulder(skin, 1).OpenSkull();
        // The centre is .09 off the middle, so the helmet spans x from -.25 to .07 and leaves the
        // other side open.
        s.On("Head").Blend(.004f).Paint(0x8a9098).Ball(V(-.09f, 1.48f, .07f), V(.16f, .12f, .17f)); // half a helmet
        return s.Paint(0xfff2c0, 2).Ball(V(-.05f, 1.54f, .2f), .07f); // helmet lamp
    }
}
