using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things in the laboratory's entrance hall.</summary>
static class LobbyThings
{
    [Model("lab_reception")]
    static Sculpt Reception()
    {
        var s = Thing().Counter(2.2f, .6f).Screen(V(-1.4f, 1.12f, 0), .34f).Sheets(V(1.2f, .9f, 0)).Cup(V(1.8f, .9f, -.2f)).Cup(V(-.8f, .9f, .3f));
        s.Paint(Brand, .3f).Box(V(0, .4f, .56f), V(2.1f, .14f, .02f), 0); // band
        s.Paint(Brass).Ball(V(.7f, .92f, .35f), .11f); // bell
        return s.Logo(V(0, .91f, 0), .48f, V(-90, 0, 0));
    }

    /// <summary>A model of the coffee's molecule.</summary>
    [Model("lab_molecule")]
    static Sculpt Molecule()
    {
        var s = Thing().Paint(Gunmetal).Drum(0, 0, 1.25f, 0, .3f).Paint(Ice, .7f).Ring(V(0, .3f, 0), 1.12f, .04f, Level); // plinth
        s.Paint(Chrome).Cone(V(0, .3f, 0), V(0, 1.35f, .55f), .09f, .06f); // stalk
        s.At(V(0, 1.6f, 0), V(24, 0, 0));
        var ring = Around(6, .62f).Select(corner => corner.At).ToArray();
        foreach (var (i, at) in ring.Index())
        {
            var outer = at * 1.75f + V(0, .2f, 0);
            s.Paint(Chrome).Cone(at, ring[(i + 1) % 6], .05f, .05f); // bond
            s.Paint(i % 3 == 0 ? Brand : Enamel).Ball(at, .21f); // atom
            if (i % 2 == 1)
                s.Paint(Chrome).Cone(at, outer, .04f, .04f).Paint(Dose, .6f).Ball(outer, .24f); // parts that were added later
        }
        return s;
    }

    [Model("lab_seats")]
    static Sculpt Seats()
    {
        var s = Thing().Paint(Chrome).Box(V(0, .2f, 0), V(1.2f, .2f, .06f), 0); // beam
        for (int i = -1; i <= 1; i++)
            s.Paint(i == 0 ? Enamel : Worktop)
                .Box(V(i * .8f, .45f, .05f), V(.35f, .06f, .34f), .05f)
                .Box(V(i * .8f, .78f, -.3f), V(.35f, .3f, .05f), .04f, V(-10, 0, 0));
        return s.Sheets(V(.8f, .51f, .05f)).Cup(V(-.7f, .51f, .1f));
    }

    /// <summary>A bronze bust of the Chairman with a cup.</summary>
    [Model("chairman_bust")]
    static Sculpt Bust()
    {
        const uint bronze = 0x9c7844;
        var s = Thing().Paint(Darker(Enamel, .2f)).Box(V(0, .5f, 0), V(.55f, .5f, .55f), .03f); // pedestal
        s.Paint(bronze).Box(V(0, .6f, .55f), V(.3f, .12f, .015f), 0).Ball(V(0, 1.25f, 0), V(.52f, .36f, .34f)).Ball(V(0, 1.78f, .03f), .3f); // plaque, chest and head
        s.Cone(V(.42f, 1.3f, .05f), V(.5f, 1.7f, .35f), .13f, .09f).Ball(V(0, 1.76f, .33f), .08f); // arm and nose
        s.Paint(Darker(bronze)).Drum(0, .03f, .4f, 1.95f, 2).Drum(0, .03f, .25f, 2, 2.35f); // hat
        return s.Cup(V(.5f, 1.76f, .38f), .13f);
    }

    /// <summary>A scanner for bags.</summary>
    [Model("lab_scanner")]
    static Sculpt Scanner()
    {
        var s = Thing().Paint(Darker(Enamel, .2f)).Box(V(0, .3f, 0), V(.55f, .3f, 1.6f), .03f); // bed
        for (int i = 0; i < 13; i++)
            s.Paint(i % 2 == 0 ? Rubber : Gunmetal).Box(V(0, .61f, -1.44f + i * .24f), V(.45f, .02f, .12f), 0); // belt
        s.Paint(Enamel).Box(V(0, .9f, 0), V(.62f, .34f, .55f), .1f); // hood
        s.Paint(Ice, .7f).BothSides((s, z) => s.Box(V(0, 1.24f, .38f * z), V(.45f, .012f, .035f), 0)).Logo(V(0, 1.25f, 0), .3f, V(90, 0, 0)); // lights of the hood
        return s.Paint(0x80503c).Box(V(0, .74f, 1.1f), V(.32f, .1f, .24f), .04f, V(0, 14, 0)).Carton(V(0, .63f, -1.1f), .22f, 20); // a briefcase
    }
}
