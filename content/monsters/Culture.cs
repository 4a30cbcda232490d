using static Vornic.Content.Jelly;
using static Vornic.Content.People;
using static Vornic.Content.Rot;

namespace Vornic.Content;

/// <summary>
/// A large jelly from the laboratory with objects still inside it. The mother culture splits into three cultures, and each of those into three
/// jellies.
/// </summary>
static class Culture
{
    [Template("Prefabs/Monster/Enemy20071")]
    static Node Mother() => Splits("mother_culture", 2.05f, 20072, EffectConfig.Death2007, "mother_culture");

    [Template("Prefabs/Monster/Enemy20072")]
    static Node Build() => Splits("culture", 1.6f, 2007, EffectConfig.Death2007, "culture");

    [ClipSet("mother_culture")]
    static ClipSet MotherMoves() => Hops(2.2f, 2.05f); // small hops for the size of the mother culture

    [ClipSet("culture")]
    static ClipSet Moves() => Hops(2, 1.6f);

    [Model("culture")]
    static Sculpt Shape()
    {
        var s = Blob(0x48b878);
        s.On("Leaf").Blend(.004f).Paint(Serum, 1).Ball(V(.1f, 1.02f, -.05f), .15f); // a flask
        return s.Paint(0xc8dce8).Cone(V(.12f, 1.1f, -.05f), V(.2f, 1.34f, -.05f), .06f, .05f);
    }

    [Model("mother_culture")]
    static Sculpt MotherShape()
    {
        var s = Blob(0x38a8a0);
        s.On("Blob").Blend(.004f).Paint(0x8a929c).Ring(V(0, .2f, 0), .65f, .05f, V(84, 0, 5)); // rim of the vat
        s.On("Leaf").Disc(V(0, 1.03f, -.08f), .3f, .03f, .02f, V(70, 0, 0)).Paint(0xd8402e).Ring(V(0, 1.13f, -.12f), .13f, .028f, V(70, 0, 0)); // lid of the vat
        return s.On("Blob").Paint(Bone).Ball(V(-.42f, .6f, -.24f), .13f).Cone(V(.4f, .55f, -.25f), V(.62f, .8f, -.4f), .04f, .05f); // bones inside the jelly
    }

    static Sculpt Blob(uint colour)
    {
        var s = new Sculpt(Jelly.Rig).Detail(.05f, .025f);
        s.On("Blob").Blend(.12f).Paint(colour).Ball(V(0, .42f, 0), V(.6f, .42f, .56f)).Ball(V(0, .72f, 0), V(.4f, .3f, .38f));
        s.Paint(0x2a7a68).Ball(V(0, .12f, 0), V(.66f, .12f, .62f)); // foot
        s.Blend(.01f).Paint(0x14302a).Ball(V(0, .5f, .5f), V(.24f, .1f, .08f)); // mouth
        foreach (var (at, radius) in (ReadOnlySpan<(Vector3, float)>)[(V(0, .84f, .29f), .14f), (V(.27f, .73f, .28f), .1f), (V(-.26f, .76f, .26f), .09f)])
            s.Blend(.005f).Paint(0xffe23a, 1.3f).Ball(at, radius).Paint(0x1d2a14).Ball(at + V(0, .4f, .62f) * radius, radius * .42f); // eyes
        // The three cultures into which it will split.
        for (int i = -1; i <= 1; i++)
            s.Blend(.05f).Paint(0x63c83c).Ball(V(i * .44f, .52f, -.42f + MathF.Abs(i) * .36f), .22f);
        return s;
    }
}
