/*
 * Defines an enemy in three parts: Shape models the woman and her trolley as one figure, Moves
 * gives her clips, and Build assembles the node with its AI. The name dead_bargain_hunter ties
 * them together and has to be the same in both attributes and in Build. Push is the pose with both
 * hands on the handle, and walking and Rush both start from it.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A shopper with a trolley who rushes three times in a row and aims anew each time.</summary>
static class BargainHunter
{
    /// <summary>
    /// Used for the walk and for the enemy, so that her steps and her size change together.
    /// </summary>
    const float Size = 1.15f;

    [Model("dead_bargain_hunter")]
    static Sculpt Shape()
    {
        const uint skin = 0x90b070,
            wire = 0xb4bcc8;
        var s = Body(new(skin, 0xe85a9c, 0xb84478, 0x5a3a5c) { Bulk = 1.15f, Eyes = 0xff4a20 }).Spine(1.15f).BareShoulder(skin, 1, 1.15f);
        s.On("Head").Blend(.03f).Paint(0xa890d8).Ball(V(0, 1.52f, -.05f), V(.21f, .15f, .2f)).Ball(V(0, 1.7f, -.09f), .12f); // lilac hair
        s.On("Root").Blend(.005f).Paint(wire).Box(V(0, .62f, .92f), V(.27f, .2f, .33f), .04f); // basket
        // Hollows out the basket. The cut reaches above the rim at .82 and down to .54, which
        // leaves walls .06 thick and a floor of .12.
        s.BeginCut().Paint(0x5a6270).Box(V(0, .74f, .92f), V(.21f, .2f, .27f), .03f).EndCut();
        s.Paint(0xe0342a).Cone(V(-.28f, .92f, .56f), V(.28f, .92f, .56f), .04f, .04f).Box(V(0, .5f, 1.26f), V(.29f, .06f, .035f), .02f); // handle and bumper
        s.Paint(0xe8c030)
            .Box(V(-.08f, .8f, 1.02f), V(.1f, .14f, .1f), .015f, V(10, 20, 8))
            .Paint(0x48b0d8)
            .Box(V(.1f, .76f, .8f), V(.09f, .12f, .1f), .015f, V(-8, -15, -10)); // goods in the trolley
        return s.BothSides(
            (s, d) =>
            {
                s.Paint(wire)
                    .Cone(V(.25f * d, .9f, .57f), V(.22f * d, .14f, .7f), .028f, .028f)
                    .Cone(V(.22f * d, .16f, .7f), V(.2f * d, .16f, 1.18f), .028f, .028f);
                s.Paint(0x26262c).Ball(V(.22f * d, .08f, .7f), V(.04f, .08f, .08f)).Ball(V(.2f * d, .08f, 1.18f), V(.04f, .08f, .08f)); // castors
            }
        );
    }

    [ClipSet("dead_bargain_hunter")]
    static ClipSet Moves() => Walks(2.1f, Size, (p, t) => Push(p, .3f, Beat(t))).Timed("skill01", 1.1f, Rush);

    /// <summary>
    /// Spreads the lean over the spine. With lean .3 the hips get .12, the chest .3 and the head
    /// -.36, so the face stays nearly level.
    /// </summary>
    static void Push(Pose p, float lean, float sway)
    {
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (
            V(lean * .4f, 0, sway * .05f),
            V(lean, 0, -sway * .05f),
            V(-lean * 1.2f, sway * .15f, 0),
            V(lean, 0, 0)
        );
        Arms(p, V(-lean * 1.2f, 1.3f, -.15f), V(0, .25f, 0));
    }

    /// <summary>Pulls the trolley back, then runs with it.</summary>
    static void Rush(Pose p, float s)
    {
        // The stride grows to full strength around .5, the m_DelayTime set in Build.
        float run = Rise(s, .48f, .55f);
        Push(p, .3f + .4f * Rise(s, 0, .3f), Beat(s * 7));
        // The remainder keeps the phase within one stride: at s 1 it is .5.
        Stride(p, s * 4.5f % 1, .3f + .7f * run, 1.1f, .03f);
        // Added, not assigned, so that an offset from Stride is kept. The front is at positive z,
        // so this draws her back.
        p.BodyOffset += V(0, 0, -.25f * Swell(s, 0, .4f, .58f));
    }

    [Template("Prefabs/Monster/Enemy2013")]
    static Node Build()
    {
        var root = Enemy<Monster2013>("dead_bargain_hunter", "dead_bargain_hunter", Size, .5f, 1.8f, m => m.Weight = 2.5f);
        root.Find("Skin")!.LocalPosition = V(0, -.5f, 0); // the collider is shared by the woman and her trolley
        // m_SkillTime equals the length of the skill01 clip. Change both together.
        root.Add<AICrazyPursueXAct>(a =>
        {
            (a.Speed, a.m_DelayTime, a.m_SkillTime, a.m_Distance) = (7.5f, .5f, 1.1f, 4.8f);
            (a.PursueTimes, a.DtTime, a.Cry) = (3, 2.2f, "trolley_rattle");
        });
        root.Feeler<Trigger2013>(.5f);
        return root;
    }
}
