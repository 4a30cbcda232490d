/*
 * Builds a bulky monster in a torn suit from a template, a model and clips named dead_hazmat, with
 * the Waddle pose over its walk.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>A monster in a burst protective suit. Slow, with much health.</summary>
static class Hazmat
{
    [Template("Prefabs/Monster/Enemy1083")]
    static Node Build() => Enemy<NormalMonster>("dead_hazmat", "dead_hazmat", 1.12f, .4f, set: m => m.Weight = 2);

    [ClipSet("dead_hazmat")]
    static ClipSet Moves() => Walks(1.8f, 1.12f, Waddle);

    [Model("dead_hazmat")]
    static Sculpt Shape()
    {
        const uint suit = 0xd8b830,
            flesh = 0x74a060;
        // The suit colour is given twice, for the upper and the lower clothes, so they read as one
        // piece.
        var s = Body(new(flesh, suit, suit, 0x26262c) { Bulk = 1.4f, LongSleeves = true });
        s.On("Head").Blend(.03f).Paint(suit).Ball(V(0, 1.37f, -.04f), V(.25f, .26f, .22f)); // hood
        // The flesh reaches y 1.69 and the gore 1.63, so the skull stands out of a bloody rim.
        s.Blend(.006f).Paint(Gore).Ball(V(.1f, 1.53f, -.06f), V(.13f, .1f, .13f)).Paint(flesh).Ball(V(.12f, 1.59f, -.07f), .1f);
        s.On("Chest")
            .Paint(Gore)
            .Ball(V(-.08f, 1, -.16f), V(.21f, .19f, .13f))
            .Blend(.02f)
            .Paint(flesh)
            .Ball(V(-.14f, 1.08f, -.24f), .14f)
            .Ball(V(.03f, .96f, -.27f), .1f);
        // Still on the chest: the smaller blend keeps these drops crisp against the softly merged
        // lumps.
        return s.Blend(.004f).Paint(Serum, 1).Ball(V(-.16f, 1.19f, -.3f), .05f).Ball(V(.05f, 1.01f, -.35f), .045f);
    }
}
