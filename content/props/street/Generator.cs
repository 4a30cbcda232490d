using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What the hero guards: the generator that keeps the survivors' lights on.</summary>
static class Generator
{
    [Sculpture("generator")]
    static Sculpt Whole() => Housing(0x3f7fa6)
        .Melt(.01f).Paint(0x7df0ff, 1.6f).Disc(V(0, 1.45f, 0), .40f, .30f, .08f, V(90, 0, 0)).Paint(0x2d3238).Disc(V(0, 1.85f, 0), .50f, .10f, .05f, V(90, 0, 0))
        .Paint(0xffd24a, .5f).Box(V(0, .75f, .72f), V(.22f, .22f, .04f), .03f);

    [Sculpture("generator_broken")]
    static Sculpt Broken() => Housing(0x4a4f55)
        .Melt(.05f).Paint(0x1c1e21).Ball(V(.1f, 1.2f, .1f), V(.42f, .18f, .38f)).Cone(V(-.2f, 1.1f, 0), V(-.75f, 1.7f, .2f), .09f, .04f).Cone(V(.2f, 1.1f, -.2f), V(.5f, 1.55f, -.5f), .07f, .03f)
        .Paint(0xff5a1e, .7f).Ball(V(.1f, 1.32f, .1f), V(.14f, .06f, .12f));

    static Sculpt Housing(uint paint) => new Sculpt().Detail(.06f, .03f).Melt(.02f).Paint(0x2d3238).Box(V(0, .12f, 0), V(.85f, .12f, .85f), .05f)
        .Melt(.06f).Paint(paint).Box(V(0, .65f, 0), V(.66f, .50f, .66f), .12f)
        .Melt(.01f).Sides((s, a) => s.Paint(0xd8dde0).Disc(V(.70f * a, .65f, 0), .30f, .06f, .03f, V(0, 90, 0)).Paint(0x2d3238).Box(V(.5f * a, .65f, .66f), V(.05f, .40f, .05f), .02f));
}
