using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What the cure is brewed in, and leaves by.</summary>
static class ChimneyThings
{
    public const float Mouth = 5.2f;

    /// <summary>A stove-top coffee pot as large as a house, with the chimney where its knob should be.</summary>
    [Sculpture("cure_pot")]
    static Sculpt Pot()
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, 2.3f, 0, .3f); // hob
        foreach (var (_, at) in Around(20, 2.1f))
            s.Paint(0x58a8ff, 1.2f).Cone(at + V(0, .3f, 0), at * .96f + V(0, .6f, 0), .1f, .02f); // flames
        s.Paint(Darker(Enamel, .4f)).Drum(0, 0, 1.2f, .3f, 3); // core
        for (int i = 0; i < 8; i++)
        {
            s.At(default, V(0, i * 45, 0)).Paint(Darker(Enamel, i % 2 * .16f));
            s.Box(V(0, 1, 1.45f), V(.68f, .74f, .12f), .02f, V(-18, 0, 0)).Box(V(0, 2.5f, 1.4f), V(.66f, .68f, .12f), .02f, V(16, 0, 0)); // boiler and jug
            s.Box(V(0, 3.28f + i % 2 * .01f, 1.08f), V(.58f, .04f, .58f), .02f, V(18, 0, 0)); // lid
            s.Paint(Decaf, .8f).Disc(V(0, 2.5f, 1.52f), .22f, .04f, 0, V(16, 0, 0)); // sight glass
        }
        s.At(default).Paint(Brass).Drum(0, 0, 1.42f, 1.66f, 1.92f).Ring(V(0, 3.14f, 0), 1.66f, .08f, Level); // waist and rim
        s.Paint(Rubber).Cone(V(1.6f, 3, 0), V(2.25f, 2.9f, 0), .2f, .2f).Cone(V(2.25f, 2.9f, 0), V(2.15f, 1.6f, 0), .2f, .14f); // handle
        s.Paint(Enamel).Cone(V(-1.35f, 2.5f, 0), V(-2.1f, 3.15f, 0), .4f, .1f); // spout
        for (int i = 0; i < 4; i++)
            s.Paint(i % 2 == 0 ? Brand : Cream).Drum(0, 0, .68f - i * .04f, 3.3f + i * .47f, 3.77f + i * .47f); // chimney
        return s.Paint(Gunmetal).Ring(V(0, Mouth, 0), .55f, .1f, Level).Paint(Rubber).Drum(0, 0, .5f, Mouth - .1f, Mouth + .01f); // its mouth
    }

    [Sculpture("lab_console")]
    static Sculpt Console()
    {
        var s = Thing().Counter(.6f, .42f).Screen(V(-.2f, 1.12f, -.1f), .32f, Decaf);
        s.Paint(Chrome).Cone(V(.38f, .9f, 0), V(.38f, 1.35f, .2f), .035f, .03f); // lever
        return s.Paint(0xd8483c, .3f).Ball(V(.38f, 1.4f, .22f), .1f); // its knob
    }

    [Sculpture("lab_deckchair")]
    static Sculpt Deckchair()
    {
        var s = Thing()
            .Paint(Pine)
            .Sides((s, x) => s.Cone(V(.4f * x, 0, .7f), V(.4f * x, 1, -.6f), .035f, .035f).Cone(V(.4f * x, 0, -.6f), V(.4f * x, .45f, .5f), .035f, .035f)); // frame
        for (int i = 0; i < 5; i++)
        {
            float x = -.3f + i * .15f;
            s.Paint(i % 2 == 0 ? Brand : Cream)
                .Box(V(x, .64f, -.28f), V(.075f, .015f, .46f), 0, V(48, 0, 0))
                .Box(V(x, .37f, .26f), V(.075f, .015f, .26f), 0, V(-14, 0, 0)); // canvas
        }
        return s;
    }
}
