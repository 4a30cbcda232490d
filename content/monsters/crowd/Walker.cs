/*
 * Provides the basic monster in three looks and three gaits. Build starts from the walker model
 * and clips and passes both lists to Varies; the names in them must match the Model and ClipSet
 * attributes below. Gaits is public because other monsters put their own models on these clips, so
 * a change to a gait here shows on them too.
 */
using static Vornic.Content.MonsterParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The most common monster.</summary>
static class Walker
{
    [Template("Prefabs/Monster/Enemy1001")]
    static Node Build() => Enemy<NormalMonster>("walker", "walker").Varies(["walker", "walker_clerk", "walker_granny"], Gaits);

    const uint Skin = 0x8cbc5c;

    [Model("walker")]
    static Sculpt Shape()
    {
        var s = Body(new(Skin, 0x56708c, 0x44424c, 0x332b28)).Rotten(Skin);
        // Centred at x .11, so the hair covers one side of the head only.
        s.On("Head").Blend(.015f).Paint(0x3a3028).Ball(V(.11f, 1.49f, -.05f), V(.11f, .09f, .14f)); // remaining hair
        s.On("Chest").Blend(.01f).Paint(0x7e1a18).Ball(V(-.06f, .93f, .13f), V(.06f, .05f, .06f)).Ball(V(.09f, .78f, .11f), V(.045f, .06f, .05f)); // wounds
        return s;
    }

    [Model("walker_clerk")]
    static Sculpt Clerk()
    {
        var s = Body(new(Skin, 0x74604c, 0x4c4238, 0x2a2422) { Bulk = 1.1f }).Rotten(Skin);
        // On, Blend and Paint are set once before BothSides, and both mirrored balls use them.
        s.On("Head").Blend(.012f).Paint(0x6c6a64).BothSides((s, d) => s.Ball(V(.16f * d, 1.39f, -.06f), V(.06f, .08f, .12f))); // a grey fringe
        s.On("Chest").Blend(.004f).Paint(0x8c2c30).Box(V(0, .92f, .17f), V(.035f, .14f, .025f), .01f); // tie
        return s;
    }

    [Model("walker_granny")]
    static Sculpt Granny()
    {
        var s = Body(new(Skin, 0x7c5c80, 0x7c9c54, 0x4a3440) { Bulk = .96f }).Rotten(Skin);
        // Hangs from the hips and widens from .17 to .22 downwards, so it sways with the pelvis
        // and leaves the legs room.
        s.On("Hips").Blend(.02f).Paint(0x5c4464).Cone(V(0, .66f, 0), V(0, .47f, 0), .17f, .22f); // skirt
        s.On("Head").Blend(.015f).Paint(0x8c8890).Ball(V(.06f, 1.52f, -.15f), .1f).Ball(V(.1f, 1.45f, -.06f), V(.11f, .1f, .13f)); // loose bun
        return s;
    }

    /// <summary>Three ways of walking at the same speed.</summary>
    public static string[] Gaits => ["walker", "walker_limping", "walker_lolling"];

    /// <summary>
    /// The three clip sets share the speed 2.2, so the choice of gait changes the look and not the
    /// pace. Keep them equal when tuning.
    /// </summary>
    [ClipSet("walker_limping")]
    static ClipSet LimpingClips() => Walks(2.2f, 1, Limp);

    [ClipSet("walker_lolling")]
    static ClipSet LollingClips() => Walks(2.2f, 1, Loll);

    [ClipSet("walker")]
    static ClipSet Moves() => Walks(2.2f);

    /// <summary>Leans to one side, with one arm stretched out and the other hanging.</summary>
    static void Limp(Pose p, float t)
    {
        // The fixed offsets make the limp lopsided, and s only sways around them. The roll of the
        // hips, .08 + s * .09, runs from -.01 to .17, so the body hardly ever tips to the other
        // side. ArmR moves by .1 and ArmL by .3.
        float s = MathF.Sin(t * MathF.Tau);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (
            V(.12f, .15f - s * .08f, .08f + s * .09f),
            V(.34f, -.3f + s * .1f, .16f),
            V(-.25f, .2f, .3f + s * .08f),
            V(.4f, 0, 0)
        );
        (p["ArmR"], p["ForeR"]) = (V(-.2f + s * .1f, 1.3f, .1f), V(0, .2f, 0));
        (p["ArmL"], p["ForeL"]) = (V(s * .3f, .15f, -1.15f), V(0, .15f, 0));
    }

    /// <summary>Walks with the belly in front, the head back and both arms swinging.</summary>
    static void Loll(Pose p, float t)
    {
        // The cosine runs a quarter cycle ahead of the sine, so roll and twist peak in turn. At t
        // = 0 the head rolls by .28 with no twist; at t = .25 the roll is 0 and the chest twists
        // by .3, with the arms at 1.05 and .25.
        var (s, c) = MathF.SinCos(t * MathF.Tau);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(0, -s * .14f, c * .09f), V(-.06f, s * .3f, -c * .14f), V(-.3f, -s * .15f, c * .28f), V(.55f, 0, 0));
        (p["ArmR"], p["ForeR"]) = (V(0, .65f + s * .4f, -.6f), V(0, .5f, 0));
        (p["ArmL"], p["ForeL"]) = (V(0, .65f - s * .4f, -.6f), V(0, .5f, 0));
    }
}
