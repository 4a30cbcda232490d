using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The pot and the chimney for the cure, and things around them.</summary>
static class ChimneyThings
{
    public const float Mouth = 5.2f;

    /// <summary>A coffee pot as large as a house, with a chimney in place of its knob.</summary>
    [Model("cure_pot")]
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
        return s.Paint(Gunmetal).Ring(V(0, Mouth, 0), .55f, .1f, Level).Paint(Rubber).Drum(0, 0, .5f, Mouth - .1f, Mouth + .01f); // mouth of the chimney
    }

    [Model("cure_lid")]
    static Sculpt Lid()
    {
        var s = Thing().Paint(Brass).Drum(0, 0, .74f, .05f, .16f).Ball(V(0, .16f, 0), V(.58f, .26f, .58f)); // rim and dome
        return s.Paint(Rubber).Ball(V(0, .52f, 0), .17f); // knob
    }

    /// <summary>A desk that leans towards the camera. It is turned away like all devices, so its front is at −z.</summary>
    [Model("lab_console")]
    static Sculpt Console()
    {
        var s = Thing().At(default, V(0, 180, 0)).Paint(Gunmetal).Box(V(0, .06f, 0), V(.7f, .06f, .46f), .02f); // plinth
        s.Paint(Enamel).Box(V(0, .5f, 0), V(.62f, .4f, .38f), .05f); // cabinet
        s.Paint(Brand).Box(V(0, .45f, 0), V(.635f, .07f, .395f), 0); // band
        s.Screen(V(-.22f, 1.3f, -.3f), .42f, Decaf);
        s.At(V(0, .95f, 0), V(16, 180, 0)).Paint(Gunmetal).Box(default, V(.72f, .06f, .46f), .03f); // desk
        for (int i = 0; i < 8; i++)
            s.Paint(
                    i % 3 == 0 ? Decaf
                        : i == 5 ? Dose
                        : Ice,
                    .9f
                )
                .Box(V(-.54f + i % 4 * .2f, .07f, .06f + i / 4 * .22f), V(.07f, .025f, .07f), .01f); // keys
        s.Paint(Warning).Box(V(.46f, .06f, 0), V(.18f, .02f, .38f), 0).Paint(Rubber).Box(V(.46f, .07f, 0), V(.05f, .02f, .3f), 0); // the lever's slot
        s.Paint(Chrome).Cone(V(.46f, 0, 0), V(.46f, .55f, -.25f), .045f, .04f); // lever
        return s.Paint(0xe8483c, .5f).Ball(V(.46f, .62f, -.28f), .16f); // knob of the lever
    }

    /// <summary>Leans back over the shoulder, so that the camera sees the figure below it.</summary>
    [Model("umbrella")]
    static Sculpt Umbrella()
    {
        const int panels = 8;
        var s = Thing().At(V(-.3f, .9f, .25f), V(-24, 0, -10));
        s.Paint(Gunmetal).Cone(default, V(0, 1.6f, 0), .025f, .015f); // stick
        foreach (var (i, at) in Around(panels, .36f))
            s.Paint(i % 2 == 0 ? Brand : Cream).Ball(at + V(0, 1.25f, 0), V(.4f, .13f, .4f)); // cloth
        return s.Paint(Brand).Ball(V(0, 1.33f, 0), V(.36f, .13f, .36f)); // crown
    }

    [Model("lab_deckchair")]
    static Sculpt Deckchair()
    {
        var s = Thing()
            .Paint(Pine)
            .BothSides((s, x) => s.Cone(V(.4f * x, 0, .7f), V(.4f * x, 1, -.6f), .035f, .035f).Cone(V(.4f * x, 0, -.6f), V(.4f * x, .45f, .5f), .035f, .035f)); // frame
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
