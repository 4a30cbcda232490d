/*
 * Builds an enemy whose three barrels, three shots and three lanes share one spread. Shape models
 * the barrels, Moves supplies the aiming clip, and Build joins both by the name "dead_riveter" and
 * sets up the firing act. The constants keep the range and angles of the shots equal to those of
 * the lanes.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A monster that fires three hot rivets in different directions. At a distance there is space between them.</summary>
static class Riveter
{
    /// <summary>
    /// Fan is in degrees and is used both as the act's angle step and for the lanes.
    /// </summary>
    const float Size = 1.22f,
        Reach = 8,
        Fan = 22;

    [Model("dead_riveter")]
    static Sculpt Shape()
    {
        const uint skin = 0x7ca068,
            copper = 0x28b098;
        var s = Body(new(skin, 0x8a5a34, 0x3e4450, 0x2a2624) { Bulk = 1.3f }).BareShoulder(skin, -1, 1.3f).BareRibs(skin, 1.3f).OpenSkull(-1);
        s.On("Head").Blend(.006f).Paint(copper).Box(V(0, 1.42f, .19f), V(.2f, .24f, .07f), .06f, V(-18, 0, 0)); // welder's mask
        s.Blend(.003f).Paint(0xffb030, 1.8f).Box(V(0, 1.47f, .24f), V(.13f, .04f, .03f), .01f, V(-18, 0, 0));
        s.On("ForeR").Blend(.01f).Paint(copper).Disc(V(.66f, 1.05f, 0), .17f, .17f, .05f, V(0, 90, 0)); // rivet gun that has grown onto his arm
        // The barrels start .08 apart and end .19 apart, so they splay: the outer ones move .11
        // sideways over a length of .32, about 19 degrees.
        for (int i = -1; i <= 1; i++)
        {
            var mouth = V(1.12f, 1.05f, i * .19f);
            s.Blend(.004f).Paint(0x5a606c).Cone(V(.8f, 1.05f, i * .08f), mouth, .055f, .06f).Paint(0xff7a20, 1.6f).Ball(mouth + V(.03f, 0, 0), .06f);
        }
        return s;
    }

    [ClipSet("dead_riveter")]
    static ClipSet Moves() => Walks(1.8f, Size, Lurch).Timed("skill01", 2.5f, (p, s) => AimAndFire(p, s, 2));

    [Template("Prefabs/Monster/Enemy2016")]
    static Node Build()
    {
        var root = Enemy<Monster2016>("dead_riveter", "dead_riveter", Size, .4f, set: m => m.Weight = 2.5f);
        var muzzle = root.Muzzle(1.3f, 1.5f);
        var act = root.Add<AIDesertEagleXAct>(a =>
        {
            (a.m_BulletPrefab, a.m_FireEffectPrefab, a.FirePoint) = (Shot("hot_slug", 7, Reach), Single("muzzle").Loud("dead_rivets"), muzzle);
            (a.DtTime, a.m_AnimTime, a.m_DtAngle, a.Cry) = (1.5f, 2.45f, Fan, "dead_compressor");
        });
        // Adds a lane at -22, 0 and 22 degrees. The times of 2 match the firing moment in Moves.
        for (int i = -1; i <= 1; i++)
            muzzle.Lane(act, Reach, .16f, 2, 2, i * Fan);
        return root;
    }
}
