using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What the hero guards: the generator that keeps the survivors' lights on.</summary>
static class Generator
{
    [Sculpture("generator")]
    static Sculpt Whole()
    {
        var s = Housing(0x3f7fa6);
        s.Melt(.01f).Paint(0x7df0ff, 1.6f).Disc(V(0, 1.45f, 0), .40f, .30f, .08f, V(90, 0, 0)); // light
        s.Paint(0x2d3238).Disc(V(0, 1.85f, 0), .50f, .10f, .05f, V(90, 0, 0)); // cap
        s.Paint(0xffd24a, .5f).Box(V(0, .75f, .72f), V(.22f, .22f, .04f), .03f); // warning plate
        return s;
    }

    [Sculpture("generator_broken")]
    static Sculpt Broken()
    {
        var s = Housing(0x4a4f55);
        s.Melt(.05f).Paint(0x1c1e21).Ball(V(.1f, 1.2f, .1f), V(.42f, .18f, .38f)); // burnt top
        s.Cone(V(-.2f, 1.1f, 0), V(-.75f, 1.7f, .2f), .09f, .04f).Cone(V(.2f, 1.1f, -.2f), V(.5f, 1.55f, -.5f), .07f, .03f); // bent pipes
        s.Paint(0xff5a1e, .7f).Ball(V(.1f, 1.32f, .1f), V(.14f, .06f, .12f)); // embers
        return s;
    }

    static Sculpt Housing(uint paint)
    {
        var s = new Sculpt().Detail(.06f, .03f).Melt(.02f);
        s.Paint(0x2d3238).Box(V(0, .12f, 0), V(.85f, .12f, .85f), .05f); // base
        s.Melt(.06f).Paint(paint).Box(V(0, .65f, 0), V(.66f, .50f, .66f), .12f); // housing
        s.Melt(.01f)
            .Sides(
                (s, a) =>
                {
                    s.Paint(0xd8dde0).Disc(V(.70f * a, .65f, 0), .30f, .06f, .03f, V(0, 90, 0)); // vents
                    s.Paint(0x2d3238).Box(V(.5f * a, .65f, .66f), V(.05f, .40f, .05f), .02f); // struts
                }
            );
        return s;
    }
}
