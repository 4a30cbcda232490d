/*
 * Sets up a sleeping monster that comes in three coats. Build makes a chasing enemy, then Varies
 * offers it the three models from Shape and Asleep adds the trigger that wakes it. Walks supplies
 * running and dying, while Doze poses both resting clips.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>An ordinary monster that sleeps until somebody comes near.</summary>
static class Commuter
{
    [Template("Prefabs/Monster/Enemy1064")]
    static Node Build() => Enemy<NormalMonster>("dead_commuter", "dead_commuter").Varies(["dead_commuter", "dead_commuter_2", "dead_commuter_3"]).Asleep();

    /// <summary>
    /// In "wait", t * 2 fits two whole breaths into the loop, so its ends meet. During raises the
    /// head from 1 s to 4 s of the 5.
    /// </summary>
    [ClipSet("dead_commuter")]
    static ClipSet Moves() =>
        Walks(2.9f, 1, Claw).Add("idle", 3, (p, t) => Doze(p, t, 0), loops: true).Add("wait", 5, (p, t) => Doze(p, t * 2, During(t, .2f, .8f)), loops: true);

    /// <summary>Sits on the ground with its chin on its chest, and looks up now and then.</summary>
    static void Doze(Pose p, float t, float stirs)
    {
        // As stirs goes from 0 to 1, the head's tilt goes from about .55 to -.25. It also scales
        // the sideways turn, so a sleeping head doesn't swing.
        p.BodyOffset = V(0, -.47f, 0);
        (p["Chest"], p["Head"], p["Jaw"]) = (V(.5f + .05f * Beat(t) - .3f * stirs, 0, .12f), V(.55f - .8f * stirs, .5f * stirs * Beat(t), .2f), V(.3f, 0, 0));
        (p["LegR"], p["LegL"], p["ShinL"]) = (V(-1.5f, -.3f, 0), V(-1.7f, -.25f, 0), V(.5f, 0, 0));
        Arms(p, V(-.5f, .2f, -1), V(0, .4f, 0));
    }

    [Model("dead_commuter", 0x707a8c)]
    [Model("dead_commuter_2", 0x94744c)]
    [Model("dead_commuter_3", 0x7a4858)]
    static Sculpt Shape(uint coat)
    {
        const uint skin = 0x90b078;
        var s = Body(new(skin, coat, 0x565e70, 0x2a2420) { LongSleeves = true }).BareRibs(skin).OpenSkull(-1);
        s.On("Chest").Blend(.003f).Paint(0xc8362c).Cone(V(0, 1.04f, .15f), V(0, .8f, .16f), .03f, .045f); // tie
        s.On("Head").Paint(0x30303a).Ring(V(0, 1.37f, .06f), .215f, .025f); // headphones
        // At .21 to each side, the ear cups sit on the ends of the .215 ring.
        return s.BothSides((s, d) => s.Paint(Foxfire, 1.2f).Ball(V(.21f * d, 1.36f, .05f), V(.05f, .08f, .08f)));
    }
}
