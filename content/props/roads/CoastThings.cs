/*
 * Models the palm, rocks, beach hut and lighthouse of the coast road from simple solids. The
 * methods share no state: each takes a sculpt from Built or Grown, adds shapes and returns it. A
 * paint stays in force until the next one, so the order of the calls decides the colours.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things along the coast road.</summary>
static class CoastThings
{
    [Model("palm")]
    static Sculpt Palm()
    {
        var crown = V(.1f, 3.3f, .45f);
        var s = Grown(.075f);
        s.Paint(0xa07a4e).Cone(default, V(0, 1.7f, .1f), .2f, .14f).Cone(V(0, 1.7f, .1f), crown, .14f, .12f); // trunk
        for (int i = 0; i < 7; i++)
        {
            // Seven is odd, so the first and the last frond, which are neighbours, get the same
            // green.
            s.At(crown, V(0, i * 360f / 7, 0)).Paint(i % 2 == 0 ? 0x4aa040u : 0x6cb848u);
            s.At(crown, V(-14, i * 360f / 7, 0)).Ball(V(0, 0, .5f), V(.2f, .07f, .55f)); // a frond rises
            s.At(crown, V(22, i * 360f / 7, 0)).Ball(V(0, .5f, 1.05f), V(.21f, .07f, .55f)); // and droops
        }
        return s.At(crown).Paint(0x5a4028).Ball(V(.15f, -.2f, 0), .14f).Ball(V(-.12f, -.22f, .1f), .14f); // nuts
    }

    [Model("sea_rock")]
    static Sculpt Rock()
    {
        var s = Grown();
        s.Paint(0x9a948c).Box(V(0, .2f, 0), V(.6f, .45f, .5f), .2f, V(12, 20, 10)); // boulder
        return s.Paint(0x7e7a78).Box(V(.65f, .08f, .35f), V(.35f, .28f, .3f), .12f, V(0, -30, 15)); // small rock beside it
    }

    [Model("beach_hut_red", 0xe0503c), Model("beach_hut_blue", 0x3a8ad8), Model("beach_hut_yellow", 0xf0bc30)]
    static Sculpt BeachHut(uint paint)
    {
        const uint white = 0xf6f2e6;
        var s = Built();
        s.Paint(white).Walls(1.6f, .95f, 1);
        // The stripes lie at .25, .8 and 1.35 and stand .02 out of the walls on all four sides.
        for (int i = 0; i < 3; i++)
            s.Paint(paint).Box(V(0, .25f + .55f * i, 0), V(.97f, .13f, 1.02f), .01f); // a stripe
        s.Roof(2.27f, 1.15f, 1.2f);
        s.Paint(0x3a4a5a).Box(V(0, .7f, 1.02f), V(.32f, .65f, .03f), .01f); // door
        return s.Paint(0xb8966a).Box(V(0, .06f, 1.3f), V(.95f, .06f, .35f), .02f); // step
    }

    [Model("lighthouse")]
    static Sculpt Lighthouse()
    {
        var s = Built();
        s.Paint(0x9a948c).Disc(V(0, .25f, 0), 1.5f, .25f, .05f, Upright); // base
        // Storeys are .8 high and .8 apart, so they meet without a gap from the top of the base at
        // .5 up to 4.5, where the gallery begins.
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? 0xf6f2e6u : 0xe0503cu).Disc(V(0, .9f + .8f * i, 0), 1.1f - .07f * i, .4f, .02f, Upright); // a storey
        s.Paint(0x3a424e).Disc(V(0, 4.56f, 0), 1.1f, .06f, .02f, Upright); // gallery
        s.Paint(0xfff0b0, .9f).Disc(V(0, 4.95f, 0), .52f, .35f, .02f, Upright); // lantern
        return s.Paint(0xe0503c).Cone(V(0, 5.3f, 0), V(0, 6, 0), .6f, .05f); // cap
    }
}
