/*
 * Builds a running road monster and its traffic cone as two models, which RoadDead.Build joins at
 * the head bone.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster that runs down the road with a traffic cone on its head.</summary>
static class Jaywalker
{
    [Template("Prefabs/Monster/Enemy0001")]
    static Node Build() => RoadDead.Build("dead_jaywalker", "dead_jaywalker_cone", "Head", 1, .38f, V(0, 0, -.2f));

    [ClipSet("dead_jaywalker")]
    static ClipSet Moves() => Walks(3.2f, 1, Flail);

    [Model("dead_jaywalker")]
    static Sculpt Shape() => Body(new(0x8cb068, 0x6a7c9a, 0x44424e, 0x332b28)).BareShoulder(0x8cb068, 1).BareRibs(0x8cb068).OpenSkull();

    [Model("dead_jaywalker_cone")]
    static Sculpt Cone()
    {
        // Measured from the head bone and not from the ground, hence the small numbers. The tilt
        // makes the cone sit askew.
        var s = new Sculpt().Detail(.04f).At(V(-.06f, .37f, -.03f), V(-10, 0, 18));
        s.Blend(.01f).Paint(0xf06a1c).Box(default, V(.19f, .025f, .19f), .02f).Cone(V(0, .06f, 0), V(0, .42f, 0), .13f, .035f);
        // At height .25 the cone's radius is about .08, so the band at .092 stands out a little.
        return s.Blend(.003f).Paint(0xe0dcd0).Disc(V(0, .25f, 0), .092f, .04f, .01f, V(90, 0, 0));
    }
}
