using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The rooms around the laboratory's halls, without ceilings, and the edges of its floors.</summary>
static class LabWalls
{
    const float High = 2.3f;

    public static readonly Architecture Rooms = new("lab", Room) { Hides = 1, Before = .2f },
        Wings = new("lab wing", Wing) { Hides = 2 };

    static Sculpt Room(Lot lot)
    {
        var (w, d, fronts, lit, random) = lot;
        var s = Thing().Paint(0x24344c, lit * .2f).Box(V(0, .03f, 0), V(w, .03f, d), 0); // floor
        (lot with { Fronts = ~fronts }).EachFront(
            s,
            half =>
            {
                s.Paint(Darker(Enamel, .4f)).Box(V(0, High / 2, -.08f), V(half, High / 2, .08f), 0); // partition
                s.Paint(0x1c2434).Box(V(0, High, -.09f), V(half, .03f, .1f), 0); // top of the partition
            }
        );
        int use = random.Next(3);
        for (float x = -w + 1.8f; x < w - 1.3f; x += 2.2f)
        for (float z = -d + 1.8f; z < d - 1.3f; z += 2.2f)
        {
            s.At(V(x, 0, z), V(0, 180, 0));
            if (use == 0)
                s.Vessel(.55f, 1.6f, random.Next(4) == 0 ? Darker(Ice) : Darker(Dose, .15f));
            else if (use == 1)
                s.Counter(.9f, .45f).Tubes(V(-.4f, .9f, -.1f), 4).Screen(V(.45f, 1.1f, 0), .3f);
            else
                LabThings.Computer(s, random);
        }
        lot.EachFront(s, half => Front(s, half, lit, random));
        return s;
    }

    /// <summary>White panels below a strip of light, each with a window or a sealed door.</summary>
    static void Front(Sculpt s, float half, float lit, Random random)
    {
        s.Paint(Darker(Enamel, .12f)).Box(V(0, High / 2, -.2f), V(half, High / 2, .2f), 0); // wall
        s.Paint(Gunmetal).Box(V(0, High + .03f, -.2f), V(half, .05f, .27f), 0).Box(V(0, .14f, 0), V(half, .14f, .05f), 0); // coping and skirting
        s.Paint(Ice, .2f + lit * .8f).Box(V(0, High + .09f, -.1f), V(half - .25f, .015f, .04f), 0); // strip
        for (float x = -half + 1; x < half; x += 2)
        {
            s.Paint(Enamel).Box(V(x - .91f, High / 2, 0), V(.08f, High / 2, .1f), 0); // rib
            if (random.Next(4) == 0)
            {
                s.Paint(Gunmetal).Box(V(x, 1, 0), V(.7f, 1, .06f), .03f); // door
                s.Paint(Warning).Box(V(x, .8f, .03f), V(.62f, .07f, .05f), 0).Paint(Ice, .7f).Disc(V(x, 1.45f, .04f), .22f, .04f, 0); // bar and window of the door
                continue;
            }
            s.Paint(Gunmetal).Box(V(x, 1.45f, 0), V(.74f, .48f, .03f), 0); // frame
            s.Paint(random.Next(3) == 0 ? Darker(Dose, .25f) : 0x2c7090, random.NextSingle() < lit ? .6f : 0).Box(V(x, 1.45f, .02f), V(.66f, .4f, .03f), 0); // pane
        }
    }

    /// <summary>A wing of the laboratory from outside, with a roof of fans and glass.</summary>
    static Sculpt Wing(Lot lot)
    {
        var (w, d, _, lit, random) = lot;
        var s = Thing().Paint(0x38465c).Box(V(0, High / 2, 0), V(w - .1f, High / 2, d - .1f), 0); // roof
        for (float x = -w + 1.6f; x < w - 1.1f; x += 2.4f)
        for (float z = -d + 1.6f; z < d - 1.1f; z += 2.4f)
        {
            s.Paint(Darker(Enamel)).Box(V(x, High + .1f, z), V(.8f, .14f, .8f), .02f); // curb
            if (random.Next(2) == 0)
                s.Paint(0x2c7090, lit * .5f).BothSides((s, e) => s.Box(V(x + .37f * e, High + .25f, z), V(.33f, .02f, .7f), 0)); // skylight
            else
            {
                s.Paint(Rubber).Drum(x, z, .64f, High, High + .26f); // well
                for (int i = 0; i < 3; i++)
                    s.Paint(Chrome).Box(V(x, High + .28f, z), V(.56f, .01f, .08f), 0, V(0, i * 60 + x * 40, 0)); // fan
            }
        }
        lot.EachFront(s, half => Front(s, half, lit, random));
        return s;
    }

    [Model("lab_rail")]
    static Sculpt Rail()
    {
        var s = Thing().Paint(Gunmetal).Box(V(0, .08f, 0), V(1, .08f, .14f), 0); // plinth
        s.Paint(0x3c7c9c, .25f).Box(V(0, .5f, 0), V(.88f, .3f, .02f), 0); // glass
        s.Paint(Enamel).BothSides((s, x) => s.Box(V(.96f * x, .45f, 0), V(.04f, .45f, .06f), 0)); // posts
        return s.Paint(Ice, .5f).Box(V(0, .86f, 0), V(.92f, .02f, .035f), 0); // lit edge of the pane
    }

    /// <summary>The wall of a basin.</summary>
    [Model("lab_bank")]
    static Sculpt Bank()
    {
        var s = Thing().Paint(Darker(Enamel, .35f)).Box(V(0, -.75f, 0), V(1, .74f, .1f), 0); // wall
        return s.Paint(Gunmetal).Disc(V(0, -.5f, -.12f), .22f, .1f, 0).Paint(Ice, .8f).Box(V(0, -.14f, -.1f), V(.8f, .025f, .03f), 0); // outlet and strip
    }

    [Model("lab_duct")]
    static Sculpt Duct()
    {
        var s = Thing().Paint(Gunmetal).BothSides((s, x) => s.Box(V(.45f * x, .1f, 0), V(.06f, .16f, .4f), 0)); // saddles
        for (int i = -1; i <= 1; i++)
            s.Paint(i == 0 ? Darker(Dose) : Darker(Enamel, .4f)).Cone(V(-.7f, .14f, i * .24f), V(.7f, .14f, i * .24f), .09f, .09f); // pipes
        return s;
    }

    [Model("lamp_lab")]
    static Sculpt Lamp()
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, .24f, 0, .14f).Paint(Enamel).Cone(default, V(0, 2.8f, 0), .07f, .05f); // foot and pole
        return s.Box(V(0, 2.8f, 0), V(.3f, .02f, .03f), 0).Paint(0xb8ecf8, 1).Ring(V(0, 2.8f, 0), .32f, .045f, Level); // ring light
    }
}
