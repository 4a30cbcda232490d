/*
 * Builds the boardroom's scenery: whole office suites that fill a lot, and single props such as
 * the lift, the table and the globe. Suite puts up plain walls on the closed sides, fills the
 * floor with desks and then has Front decorate each open side. Front divides its wall into panels
 * two units wide and picks Portrait, Figures or Window for each at random. In these panels the
 * wall's face is at z = 0 and decoration is stacked towards positive z, so each layer must reach
 * further than the one below.
 */
using static Vornic.Content.LabParts;
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The furniture and walls of the Chairman's boardroom.</summary>
static class BoardThings
{
    const float High = 2.5f;
    const uint Walnut = 0x5c3c2c,
        Leather = 0x4c2c30,
        Night = 0x1c3458;

    /// <summary>
    /// Takes Suite as a delegate.
    /// </summary>
    public static readonly Architecture Suites = new("suite", Suite) { Hides = 2, Before = .2f };

    /// <summary>Offices without ceilings, with lit lamps.</summary>
    static Sculpt Suite(Lot lot)
    {
        // Inverting the flags of fronts makes the first EachFront visit the sides that are not
        // fronts; those get a plain wall. The second one, at the end, uses the lot as it is.
        var (w, d, fronts, lit, random) = lot;
        var s = Thing().Paint(0x2c2630).Box(V(0, .03f, 0), V(w, .03f, d), 0); // carpet
        (lot with { Fronts = ~fronts }).EachFront(
            s,
            half =>
                s.Paint(Darker(Walnut, .25f))
                    .Box(V(0, High / 2, -.07f), V(half, High / 2, .07f), 0)
                    .Paint(0x1c161c)
                    .Box(V(0, High, -.08f), V(half, .03f, .09f), 0)
        );
        // EachFront leaves the sculpt placed at a side, so the origin has to be restored before
        // the desks are laid out across the lot.
        s.At(default);
        // The margins keep desks and chairs off the walls: with w = 4 desks stand at x -2.3, .2
        // and 2.7, and the last ends at 3.55. A lot with w of 1.45 or less gets none.
        for (float x = -w + 1.7f; x < w - 1.2f; x += 2.5f)
        for (float z = -d + 1.6f; z < d - 1.1f; z += 2.2f)
        {
            s.Paint(Walnut).Box(V(x, .42f, z), V(.85f, .42f, .42f), .03f).Paint(Darker(Leather)).Box(V(x, .5f, z + .75f), V(.3f, .5f, .08f), .05f); // desk and chair
            s.Paint(Rubber).Box(V(x - .3f, 1.02f, z), V(.3f, .2f, .04f), 0).Sheets(V(x + .35f, .85f, z)).Cup(V(x + .65f, .85f, z - .15f)); // screen, papers and a cup
            // lit is the chance of a lamp on each desk: 0 gives none and 1 gives one everywhere.
            if (random.NextSingle() < lit)
                s.Paint(0xffd898, .9f).Ball(V(x + .6f, 1.15f, z + .2f), V(.16f, .1f, .16f)); // lamp
        }
        // Comes last because it moves the sculpt's placement again.
        lot.EachFront(s, half => Front(s, half, random));
        return s;
    }

    /// <summary>Walnut panels with a portrait, a chart or a window.</summary>
    static void Front(Sculpt s, float half, Random random)
    {
        s.Paint(Walnut).Box(V(0, High / 2, -.2f), V(half, High / 2, .2f), 0); // wall
        s.Paint(0x745838).Box(V(0, High + .02f, -.2f), V(half, .04f, .24f), 0).Box(V(0, .16f, .01f), V(half, .03f, .02f), 0); // coping and skirting
        // x is the middle of a panel, so half = 3 gives panels at -2, 0 and 2. The rib stands at
        // the panel's left edge.
        for (float x = -half + 1; x < half; x += 2)
        {
            s.Paint(Darker(Walnut, .25f)).Box(V(x - .97f, High / 2, 0), V(.05f, High / 2, .05f), 0); // rib
            // Kinds 2 and 3 both become windows, so about half of the panels are windows and a
            // quarter each portraits and charts.
            int kind = random.Next(4);
            if (kind == 0)
                Portrait(s, x);
            else if (kind == 1)
                Figures(s, x);
            else
                Window(s, x, random);
        }
    }

    static void Portrait(Sculpt s, float x)
    {
        // Frame, canvas, suit and hat end at z .08, .1, .12 and .135, which keeps each visible on
        // the one before.
        s.Paint(Brass).Box(V(x, 1.45f, .03f), V(.5f, .66f, .05f), .02f).Paint(0x3c4c44).Box(V(x, 1.45f, .07f), V(.41f, .57f, .03f), 0); // frame and canvas
        s.Paint(0x242430).Box(V(x, 1.08f, .11f), V(.3f, .2f, .01f), .05f).Paint(0x8c9c74).Ball(V(x, 1.48f, .11f), V(.16f, .19f, .02f)); // suit and face
        s.Paint(0x242430).Box(V(x, 1.66f, .12f), V(.25f, .03f, .015f), 0).Box(V(x, 1.8f, .12f), V(.15f, .13f, .015f), 0); // hat
    }

    /// <summary>A chart that rises beyond its frame.</summary>
    static void Figures(Sculpt s, float x)
    {
        s.Paint(Gunmetal).Box(V(x, 1.4f, .03f), V(.72f, .6f, .04f), .02f).Paint(Paper).Box(V(x, 1.4f, .06f), V(.66f, .54f, .03f), 0); // board
        for (int i = 0; i < 5; i++)
        {
            // This is half the height of a bar, and adding it to .92 keeps the feet level. It
            // grows with the square of i: bar 3 ends at 1.89, still on the board, while the red
            // bar 4 ends at 2.52, above the frame's 2.
            float high = .08f + i * i * .045f;
            s.Paint(i == 4 ? 0xb84838 : Brand).Box(V(x - .5f + i * .25f, .92f + high, .1f), V(.08f, high, .02f), 0);
        }
    }

    static void Window(Sculpt s, float x, Random random)
    {
        s.Paint(Gunmetal).Box(V(x, 1.4f, 0), V(.8f, .82f, .04f), 0).Paint(Night, .35f).Box(V(x, 1.4f, .03f), V(.73f, .75f, .03f), 0); // frame and sky
        for (int i = 0; i < 5; i++)
        {
            // Half the height again, from .1 to .46, so towers are .2 to .92 high above their
            // common foot at .66. The highest ends at 1.58, well below the top of the glass.
            float high = .1f + .09f * random.Next(5);
            s.Paint(0x101c34).Box(V(x - .56f + i * .28f, .66f + high, .065f), V(.13f, high, .01f), 0); // towers
            // At .6 + high * 1.5 the lit window stays within its tower: for high = .28 it is at
            // 1.02 in a tower from .66 to 1.22.
            if (random.Next(2) == 0)
                s.Paint(0xffd078, 1).Box(V(x - .6f + i * .28f, .6f + high * 1.5f, .08f), V(.035f, .035f, .01f), 0); // a lit window
        }
    }

    /// <summary>A lift with open doors.</summary>
    [Model("board_lift")]
    static Sculpt Lift()
    {
        var s = Thing().Paint(0x7c6448, .35f).Box(V(0, 1.2f, -1.5f), V(1.15f, 1.2f, 1.35f), 0); // cabin
        // The doors are narrow panels pushed to the sides, which leaves an opening from x -.78 to
        // .78 in front of the glowing cabin.
        s.Paint(Darker(Brass, .2f))
            .BothSides((s, x) => s.Box(V(1.34f * x, 1.3f, -1.35f), V(.2f, 1.3f, 1.5f), .02f).Box(V(.98f * x, 1.15f, .02f), V(.2f, 1.15f, .04f), 0)); // frame with open doors
        s.Paint(0x2c2a34).Box(V(0, 2.64f, -1.35f), V(1.54f, .07f, 1.5f), 0); // roof
        s.Paint(Gunmetal)
            .Drum(0, -1.5f, .55f, 2.7f, 2.95f)
            .Paint(Chrome)
            .Ring(V(0, 2.96f, -1.5f), .42f, .06f, Level)
            .Box(V(0, 2.98f, -1.5f), V(.42f, .03f, .05f), 0); // winding wheel
        s.Paint(Rubber).Box(V(0, 2.5f, .18f), V(.95f, .17f, .05f), 0); // floors
        // A row of seven lamps for the floors; the last one shines brightly and the others only
        // faintly.
        for (int i = 0; i < 7; i++)
            s.Paint(i == 6 ? 0xffb040u : 0x6c5430u, i == 6 ? 1.4f : .1f).Ball(V(-.75f + i * .25f, 2.5f, .24f), .07f);
        return s;
    }

    /// <summary>Two units of a long table.</summary>
    [Model("board_table")]
    static Sculpt Table()
    {
        // Parts that run along x are exactly two units long, so pieces join without a gap. Chairs
        // at x -.5 and .5 keep a distance of one unit across the joints too.
        var s = Thing().Paint(Darker(Walnut, .3f)).Box(V(0, .4f, -.3f), V(1, .4f, .08f), 0); // apron
        s.Paint(0x74503c).Box(V(0, .84f, -.65f), V(1, .06f, .6f), .02f).Paint(Darker(Walnut, .1f)).Box(V(0, .905f, -.65f), V(1, .008f, .36f), 0); // top and inlay
        s.BothSides(
            (s, x) =>
            {
                // The seat reaches to z -1.14, under the edge of the table top at -1.25, so the
                // chair looks pushed in.
                s.Paint(Leather).Box(V(.5f * x, .9f, -1.62f), V(.34f, .42f, .07f), .06f).Box(V(.5f * x, .48f, -1.4f), V(.34f, .07f, .26f), .05f); // chair
                s.Sheets(V(.5f * x, .91f, -.9f));
            }
        );
        return s.Cup(V(.12f, .91f, -.8f), .13f).Paint(Brass).Box(V(-.5f, .96f, -.45f), V(.24f, .06f, .04f), .01f); // a cup and a name plate
    }

    [Model("board_chair")]
    static Sculpt Chair()
    {
        var s = Thing()
            .Paint(Leather)
            .Box(V(0, .3f, 0), V(.36f, .08f, .36f), .06f, V(75, 0, 20))
            .Box(V(.1f, .12f, -.55f), V(.36f, .08f, .5f), .06f, V(0, 14, 0)); // a chair that has fallen over
        return s.Paint(Chrome).Cone(V(0, .3f, .05f), V(-.1f, .25f, .5f), .05f, .04f).Ring(V(-.1f, .25f, .55f), .24f, .04f, V(10, 0, 0));
    }

    /// <summary>A desk toy with a globe.</summary>
    [Model("board_globe")]
    static Sculpt Globe()
    {
        var s = Thing().Paint(Walnut).Drum(0, 0, .5f, 0, .12f).Cone(V(0, .1f, 0), V(0, .5f, 0), .1f, .08f); // foot
        s.Paint(0x38607c).Ball(V(0, 1, 0), .5f).Paint(Brass).Ring(V(0, 1, 0), .56f, .04f, V(0, 25, 0)).Ring(V(0, 1, 0), .56f, .035f, Level); // sea and hoops
        // The centres lie .33 from the axis and each country is .2 wide to either side, so it
        // reaches .53 and bulges out of the sea, whose radius is .5. i % 3 varies the height
        // between 1.1 and 1.34.
        foreach (var (i, at) in Around(5, .33f))
            s.Paint(i == 2 ? 0x608454u : Brand).Ball(V(at.X, 1.1f + i % 3 * .12f, at.Z), V(.2f, .16f, .2f)); // countries that buy the coffee, and one that doesn't yet
        return s;
    }
}
