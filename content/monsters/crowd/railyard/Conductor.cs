/*
 * Provides one conductor shape in three coat colours, which walks with the clips and gaits of
 * Walker.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The rail yard's ordinary monster, still holding up a signalling disc.</summary>
static class Conductor
{
    [Template("Prefabs/Monster/Enemy1031")]
    static Node Build() => Enemy<NormalMonster>("dead_conductor", "walker").Varies(["dead_conductor", "dead_conductor_2", "dead_conductor_3"], Walker.Gaits);

    [Model("dead_conductor", 0x3c5590)]
    [Model("dead_conductor_2", 0x3c6a58)]
    [Model("dead_conductor_3", 0x6a3440)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x86ac62;
        var s = Body(new(skin, coat, 0x2e3c62, 0x26242a) { LongSleeves = true }).BareRibs(skin).BareShoulder(skin, -1).OpenSkull(-1);
        // At moves and tilts the frame for what follows, so the cap is modelled upright around
        // zero. At(default) after the peak ends this; without it the signalling disc would be
        // shifted and tilted as well.
        s.On("Head").At(V(.13f, 1.52f, .03f), V(0, 0, -32)); // the cap has slid to one side
        s.Blend(.004f).Paint(0xc8362c).Disc(V(0, .04f, 0), .15f, .05f, .03f, V(90, 0, 0));
        s.Paint(0x22242c).Box(V(0, -.005f, .15f), V(.1f, .018f, .07f), .015f).At(default); // peak
        s.On("ForeR").Paint(0x4a4038).Cone(V(.70f, 1.0f, 0), V(.70f, 1.26f, 0), .028f, .028f); // signalling disc
        // The disc's lower edge is at 1.23, below the stick's end at 1.26, so they join.
        return s.Paint(0xd8d2c0).Disc(V(.70f, 1.34f, 0), .11f, .028f, .015f, V(0, 90, 0));
    }
}
