/*
 * Builds street props and houses out of simple solids. Each method starts a new Sculpt, adds
 * shapes to it and returns it; the Model attributes name the result and, for House, also supply
 * the wall colour. Paint and Blend stay in force for the shapes that follow until they are set
 * again, so the order of the calls matters. Boxes take a centre and half sizes, which is why a box
 * that stands on the ground has the same number for its centre's y and its half height.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things that stand in streets. Everything stands on y = 0 and looks along z.</summary>
static class Street
{
    [Model("barrier")]
    static Sculpt Barrier()
    {
        var s = new Sculpt().Detail(.06f).Blend(.02f);
        s.Paint(0xb9b4a6).Box(V(0, .13f, 0), V(1.1f, .13f, .28f), .04f); // foot
        s.Blend(.1f).Paint(0xc9c4b6).Box(V(0, .5f, 0), V(1.1f, .38f, .13f), .05f); // wall
        // Half a depth of .14 against the wall's .13 lets one box show on both faces.
        s.Blend(.004f).Paint(0xe0662a).Box(V(0, .62f, 0), V(1.12f, .07f, .14f), .02f); // stripe
        return s;
    }

    [Model("lamp")]
    static Sculpt Lamp()
    {
        var s = new Sculpt().Detail(.045f).Blend(.05f);
        s.Paint(0x3b4148).Cone(default, V(0, .3f, 0), .14f, .09f).Cone(V(0, .2f, 0), V(0, 3.4f, 0), .06f, .05f); // foot and pole
        s.Blend(.04f).Cone(V(0, 3.4f, 0), V(.9f, 3.55f, 0), .045f, .04f); // arm
        s.Blend(.01f).Box(V(.95f, 3.5f, 0), V(.24f, .07f, .12f), .04f); // shade
        // The bulb spans y = 3.40 to 3.46 and the shade ends at 3.43, so .03 of the bulb shows
        // below it.
        s.Blend(.002f).Paint(0xffdf9a, 2.2f).Box(V(.95f, 3.43f, 0), V(.18f, .03f, .09f), .02f); // bulb
        return s;
    }

    [Model("crate")]
    static Sculpt Crate()
    {
        var s = new Sculpt().Detail(.05f, .02f).Blend(.01f);
        s.Paint(0xa9763e).Box(V(0, .42f, 0), V(.40f, .40f, .40f), .02f); // box
        // The signs a and b make four passes of three boxes, one along each axis: the twelve edges
        // of the crate.
        s.Paint(0x7a5128)
            .BothSides(
                (s, a) =>
                    s.BothSides(
                        (s, b) =>
                            s.Box(V(.38f * a, .42f, .38f * b), V(.055f, .42f, .055f), .015f)
                                .Box(V(0, .42f + .37f * a, .38f * b), V(.42f, .055f, .055f), .015f)
                                .Box(V(.38f * b, .42f + .37f * a, 0), V(.055f, .055f, .42f), .015f)
                    )
            ); // battens
        return s;
    }

    [Model("drum")]
    static Sculpt Drum()
    {
        var s = new Sculpt().Detail(.05f, .02f).Blend(.01f);
        // A disc faces along z unless it is turned; 90 degrees about x stands the drum on its end.
        s.Paint(0xb8362a).Disc(V(0, .5f, 0), .32f, .5f, .04f, V(90, 0, 0)); // drum
        s.Paint(0xf0c53c).Disc(V(0, .5f, 0), .335f, .08f, .01f, V(90, 0, 0)); // band
        return s;
    }

    [Model("house_brick", 0xb06a4a), Model("house_sand", 0xc7b48c), Model("house_slate", 0x7f8fa0)]
    static Sculpt House(uint wall)
    {
        // The wall colour is the seed, so a model keeps its size and lit windows in every build.
        // Width, height and depth are drawn first, then one number per window; an extra draw
        // changes everything after it.
        var random = new Random((int)wall);
        float w = 2.8f + .2f * random.Next(4),
            h = 6 + 1.5f * random.Next(3),
            d = 2.6f + .2f * random.Next(3);
        var s = new Sculpt().Detail(.2f, .1f).Blend(.02f);
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .05f); // walls
        s.Paint(0x8b8378).Box(V(0, h, 0), V(w + .12f, .12f, d + .12f), .04f); // roof
        s.Paint(0x6d6560).Box(V(0, .55f, 0), V(w + .05f, .55f, d + .05f), .04f); // plinth
        s.Blend(.004f);
        void Window(Vector3 at, Vector3 half)
        {
            if (random.Next(4) == 0)
                s.Paint(0xffd890, .8f);
            else
                s.Paint(0x2b3a48);
            s.Box(at, half, .03f); // window
        }
        // A house 7.5 high gets rows at y = 2, 3.7 and 5.4, as 7.1 is past the limit of 6.9.
        for (float y = 2; y < h - .6f; y += 1.7f)
            foreach (int side in (ReadOnlySpan<int>)[1, -1])
            {
                for (float x = -w + .9f; x < w - .4f; x += 1.5f)
                    Window(V(x, y, (d + .02f) * side), V(.38f, .5f, .06f));
                for (float z = -d + .9f; z < d - .4f; z += 1.5f)
                    Window(V((w + .02f) * side, y, z), V(.06f, .5f, .38f));
            }
        return s;
    }

    [Model("coin")]
    static Sculpt Coin()
    {
        var s = new Sculpt().Detail(.02f, .01f).Blend(.004f);
        // Half thicknesses of .028, .034 and .04 make the coin, face and mark each stand .006
        // above the last, on both sides.
        s.Paint(0xffc62e, .25f).Disc(V(0, .16f, 0), .15f, .028f, .02f); // coin
        s.Paint(0xe0930f, .2f).Disc(V(0, .16f, 0), .10f, .034f, .006f); // face
        s.Paint(0xffd95a, .3f).Box(V(0, .16f, 0), V(.022f, .06f, .04f), .006f); // mark
        return s;
    }
}
