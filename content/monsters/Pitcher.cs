/*
 * Builds the model, clips and prefab node of one enemy. The attributes register the results by
 * name: Template refers to the model and clip set "pitcher" and hangs a "hot_stone" model in his
 * hand. The throwing act receives that stone along with a separate bullet template. Throw only
 * poses the body, so its release has to agree with the times that Template sets.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A baseball player who throws hot stones.</summary>
static class Pitcher
{
    [Model("pitcher")]
    static Sculpt Model()
    {
        var s = Body(new(0x9aa878, 0xf0ece0, 0xe6e2d6, 0x2a2a30) { Bulk = 1.1f });
        s.On("Head").Blend(.004f).Paint(0xd8322a).Ball(V(0, 1.47f, -.01f), V(.225f, .14f, .22f)); // cap
        s.Blend(.01f).Box(V(0, 1.445f, .27f), V(.15f, .015f, .13f), .014f, V(8, 0, 0)); // peak
        // The paint and bone chosen here also apply to the belt on the next line, which names
        // neither.
        s.On("Chest").Blend(.003f).Paint(0xd8322a).Box(V(0, .90f, .02f), V(.025f, .2f, .175f), .01f); // placket
        s.Disc(V(0, .735f, 0), .155f, .03f, .01f, V(90, 0, 0)); // belt
        s.On("ForeL").Blend(.02f).Paint(0x8a4a24).Ball(V(-.72f, 1.05f, .02f), V(.13f, .12f, .09f)); // mitt
        return s;
    }

    /// <summary>The hot stone.</summary>
    [Model("hot_stone")]
    static Sculpt Stone()
    {
        var s = new Sculpt().Detail(.035f, .02f).Blend(.02f);
        s.Paint(0x5a4038).Ball(default, V(.17f, .15f, .16f)).Ball(V(.06f, .05f, .03f), .11f); // stone
        s.Blend(.003f).Paint(0xff6a20, 1.6f).Ring(default, .15f, .028f, V(70, 20, 0)).Ring(default, .15f, .024f, V(10, 70, 0)); // embers
        return s;
    }

    /// <summary>
    /// The 1.12 is the same size that Template passes to Enemy, so change both together.
    /// </summary>
    [ClipSet("pitcher")]
    static ClipSet Clips() => Walks(1.8f, 1.12f).Add("skill02", 1.5f, Throw, then: "run");

    /// <summary>Swings back on one leg and throws at 0.9 seconds.</summary>
    static void Throw(Pose p, float t)
    {
        // This clip passes its progress from 0 to 1, so it is multiplied by the clip's 1.5
        // seconds: t = .6 gives s = .9, the release. A new clip length needs the same factor here.
        float s = t * 1.5f,
            wind = Swell(s, 0, .6f, .9f),
            let = Swell(s, .75f, .95f, 1.5f);
        (p["Hips"], p["Chest"]) = (V(-.12f * wind + .25f * let, 0, 0), V(-.25f * wind + .45f * let, -.9f * wind + .7f * let, 0));
        (p["Head"], p["Jaw"]) = (V(0, .8f * wind - .5f * let, 0), V(.4f * let, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, -.5f * wind + 1.5f * let, 1.0f * wind - .3f * let - .5f * (1 - MathF.Max(wind, let))), V(0, 1.3f * wind, .3f * wind));
        (p["ArmL"], p["ForeL"]) = (V(0, 1.2f * wind - .4f * let, .2f * wind - .9f * let), V(0, .3f, 0));
        (p["LegL"], p["ShinL"]) = (V(-1.3f * wind - .5f * let, 0, .05f), V(1.4f * wind + .3f * let, 0, 0));
        (p["LegR"], p["ShinR"]) = (V(.1f * wind + .45f * let, 0, .05f), V(.15f + .3f * let, 0, 0));
    }

    [Template("Prefabs/Monster/Enemy2003")]
    static Node Template()
    {
        var root = Enemy<Monster2003>("pitcher", "pitcher", 1.12f, set: m => m.Weight = 2);
        var stone = new Node("Stone", root.Hand()) { LocalPosition = V(0, 0, .1f) };
        stone.Add<Model>(m => m.ModelName = "hot_stone");
        var act = root.Add<AIThrowStone2Act>(a =>
            (a.RugbyBall, a.m_HandStone, a.m_AnimTime, a.DtTime) = (Templates.Find("Prefabs/Bullet/AlBullet/HotStone")!, stone, 1.45f, 2.5f)
        );
        // Both .9 values repeat the release time of Throw.
        root.Muzzle(.8f, 0).Lane(act, 7, .16f, .9f, .9f);
        return root;
    }
}
