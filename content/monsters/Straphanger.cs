using static Vornic.Content.Gaits;
using static Vornic.Content.Missiles;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A passenger whose arm can stretch very far. Walls stop it.</summary>
static class Straphanger
{
    const float Size = 1.2f,
        FistFrom = 1.2f,
        FistSpeed = 9,
        FistSeconds = .5f,
        Forearm = .28f;

    [Model("dead_straphanger")]
    static Sculpt Shape()
    {
        const uint skin = 0x98b880,
            coat = 0xd0a060;
        var s = Body(new(skin, coat, 0x4a4a58, 0x2a2420) { Bulk = .92f }).BareRibs(skin, .92f).BareShoulder(skin, 1, 1.3f);
        s.On("Hips").Blend(.03f).Paint(coat).Cone(V(0, .68f, 0), V(0, .46f, -.02f), .15f, .2f); // the coat's skirt
        s.On("Head").Blend(.004f).Paint(0x34303a).Ball(V(-.03f, 1.55f, 0), V(.16f, .14f, .16f)).Disc(V(-.03f, 1.5f, 0), .24f, .02f, .018f, V(90, 0, 10)); // bowler
        return s.On("ForeR").Blend(.01f).Paint(0xd06a70).Cone(V(.45f, 1.05f, 0), V(.68f, 1.05f, 0), .08f, .08f); // stretched part of the arm
    }

    /// <summary>The hand, which still holds the strap. It is a separate model so that it doesn't stretch with the arm.</summary>
    [Model("dead_straphanger_hand")]
    static Sculpt Hand()
    {
        var s = new Sculpt().Detail(.04f).Blend(.03f).Paint(0x98b880).Ball(V(0, 0, .08f), V(.17f, .1f, .17f));
        for (int i = -1; i <= 1; i++)
            s.Cone(V(i * .1f, 0, .18f), V(i * .16f, -.04f, .38f), .055f, .04f);
        return s.Blend(.004f).Paint(0xffc820, 1.2f).Ring(V(0, .02f, .4f), .19f, .04f, V(90, 0, 0));
    }

    [ClipSet("dead_straphanger")]
    static ClipSet Moves() => Walks(2, Size, Dangle).Timed("skill01", 2, Grab, steered: true);

    /// <summary>Stands as if he held on to a strap in a train.</summary>
    static void Dangle(Pose p, float t)
    {
        Lurch(p, t);
        (p["ArmR"], p["ForeR"]) = (V(.1f, 0, 1.05f + .12f * Beat(t)), V(0, 0, .15f));
        p.ScaleBone("ForeR", V(2.2f, 1, 1));
    }

    /// <summary>Draws the arm back, turns sideways and lets it shoot forward.</summary>
    static void Grab(Pose p, float s)
    {
        float back = Swell(s, 0, .36f, .52f),
            side = Rise(s, .36f, .5f) * (1 - Rise(s, 1.7f, 2));
        Brace(p, MathF.Max(back, side));
        (p["Chest"], p["Head"], p["Jaw"]) = (V(0, .7f * back - MathF.PI / 2 * side, 0), V(0, 1.3f * side - .6f * back, 0), V(.7f * side, 0, 0));
        (p["ArmR"], p["ArmL"]) = (V(0, -.3f * back, .5f * back), V(0, .2f, -.7f));
        p.ScaleBone("ForeR", V(1 + Thrust(s, FistSeconds, 2) * FistSpeed * FistSeconds / (Size * Larger) / Forearm, 1, 1));
    }

    [Template("Prefabs/Monster/Enemy2020")]
    static Node Build()
    {
        var root = Enemy<Monster2020>("dead_straphanger", "dead_straphanger", Size, .36f, 2.4f, m => m.Weight = 2);
        new Node("Hand", root.Riding("HandR")).Add<Model>(m => m.ModelName = "dead_straphanger_hand");
        var act = root.Add<AIStretchHandAct>(a =>
            (a.m_StretchHandBullet, a.DtTime, a.Cry) = (Fist<StretchHandBullet>(.35f, FistSpeed, FistSeconds), 2, "sinew_stretch")
        );
        var muzzle = root.Muzzle(FistFrom, 1.2f, GameConstVal.FireNode);
        EffectParts.Burst(new(GameConstVal.EffectNode, muzzle), "dust");
        muzzle.Lane(act, FistSpeed * FistSeconds + .35f, .8f, .5f, .5f + FistSeconds);
        return root;
    }
}
