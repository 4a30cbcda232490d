/*
 * Builds a heavy monster with an axe in its helmet and an air bottle on its back, moved by the
 * Lumber pose.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A fireman: slow, with much health.</summary>
static class Fireman
{
    [Template("Prefabs/Monster/Enemy1053")]
    static Node Build() => Enemy<NormalMonster>("dead_fireman", "dead_fireman", 1.12f, .38f, set: m => m.Weight = 2);

    [ClipSet("dead_fireman")]
    static ClipSet Moves() => Walks(1.8f, 1.12f, Lumber);

    [Model("dead_fireman")]
    static Sculpt Shape()
    {
        const uint skin = 0x7ca068;
        // Both bare shoulders repeat the bulk 1.3, so that the torn places fit the wide body.
        var s = Body(new(skin, 0x4a5260, 0x3a404c, 0x22222a) { Bulk = 1.3f, LongSleeves = true }).BareShoulder(skin, -1, 1.3f).BareShoulder(skin, 1, 1.3f);
        s.On("Head")
            .Blend(.004f)
            .Paint(0xb83428)
            .Ball(V(0, 1.47f, -.01f), V(.225f, .15f, .23f))
            .Box(V(0, 1.38f, -.22f), V(.18f, .02f, .1f), .02f, V(-28, 0, 0)); // helmet
        // Keeps the head bone, so the axe moves with the helmet. The handle starts at y 1.76,
        // inside the blade.
        s.Paint(0xb8bcc0)
            .Box(V(.04f, 1.7f, 0), V(.025f, .11f, .1f), .012f, V(0, 0, -18))
            .Paint(0x8a5a30)
            .Cone(V(.07f, 1.76f, 0), V(.1f, 1.84f, -.42f), .032f, .032f); // axe in the helmet
        s.On("Chest").Paint(0xd8d060).Disc(V(0, .8f, 0), .2f, .03f, .01f, V(90, 0, 0)); // stripe
        return s.Paint(0x9aa4ac).Cone(V(0, .76f, -.29f), V(0, 1.04f, -.3f), .1f, .1f); // air bottle
    }
}
