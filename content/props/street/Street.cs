using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What stands about in streets. Everything stands on y = 0 and looks along z.</summary>
static class Street
{
    [
        Sculpture("car_red", 0x9c4436),
        Sculpture("car_cream", 0xa09478),
        Sculpture("car_blue", 0x3d6a8c),
        Sculpture("taxi", 0xb88c30),
        Sculpture("car_police", 0xb0b6be),
        Sculpture("car_wedding", 0xb8aca4),
        Sculpture("car_burnt", 0x3a3432)
    ]
    static Sculpt Car(uint paint)
    {
        var s = new Sculpt().Detail(.07f, .035f).Melt(.02f);
        s.Paint(paint).Box(V(0, .50f, 0), V(.82f, .24f, 1.9f), .16f); // body
        s.Melt(.10f).Box(V(0, .90f, -.15f), V(.68f, .27f, .95f), .18f); // cabin
        s.Melt(.006f).Paint(0x1d2a35).Box(V(0, .93f, -.15f), V(.70f, .15f, .80f), .06f); // side windows
        s.Box(V(0, .93f, -.15f), V(.56f, .15f, .97f), .06f); // windscreens
        s.Paint(0x9aa3aa).Box(V(0, .36f, 1.9f), V(.74f, .07f, .06f), .03f).Box(V(0, .36f, -1.9f), V(.74f, .07f, .06f), .03f); // bumpers
        if (paint == 0xb0b6be)
        {
            s.Paint(0x2f62b0).Box(V(0, .56f, 0), V(.835f, .1f, 1.5f), .02f); // white doors
            s.Paint(0x3a8aff, 2).Box(V(-.3f, 1.22f, -.1f), V(.26f, .07f, .12f), .04f); // blue light
            s.Paint(0xff4030, 2).Box(V(.3f, 1.22f, -.1f), V(.26f, .07f, .12f), .04f); // red light
        }
        s.Sides(
            (s, a) =>
            {
                s.Sides(
                    (s, b) =>
                    {
                        s.Paint(0x17181b).Disc(V(.76f * a, .30f, 1.18f * b), .30f, .09f, .05f, V(0, 90, 0)); // tyre
                        s.Paint(0xb9bec4).Disc(V(.84f * a, .30f, 1.18f * b), .15f, .03f, .02f, V(0, 90, 0)); // hub
                    }
                );
                s.Paint(0xfff0b8, .9f).Box(V(.56f * a, .56f, 1.90f), V(.16f, .08f, .04f), .03f); // headlight
                s.Paint(0xc02018, .7f).Box(V(.58f * a, .56f, -1.90f), V(.15f, .06f, .04f), .03f); // tail light
            }
        );
        return s;
    }

    [Sculpture("barrier")]
    static Sculpt Barrier()
    {
        var s = new Sculpt().Detail(.06f).Melt(.02f);
        s.Paint(0xb9b4a6).Box(V(0, .13f, 0), V(1.1f, .13f, .28f), .04f); // foot
        s.Melt(.1f).Paint(0xc9c4b6).Box(V(0, .5f, 0), V(1.1f, .38f, .13f), .05f); // wall
        s.Melt(.004f).Paint(0xe0662a).Box(V(0, .62f, 0), V(1.12f, .07f, .14f), .02f); // stripe
        return s;
    }

    [Sculpture("tree", 0x44683c), Sculpture("tree_autumn", 0x9c6630)]
    static Sculpt Tree(uint leaves) =>
        Crown(
            new Sculpt()
                .Detail(.1f)
                .Melt(.05f)
                .Paint(0x5b4030)
                .Cone(default, V(.05f, 1.5f, 0), .17f, .10f)
                .Cone(V(.04f, 1.1f, 0), V(.5f, 1.75f, .2f), .07f, .05f),
            leaves,
            V(0, 2.25f, 0),
            V(.95f, .8f, .95f),
            19
        );

    /// <summary>Clumps of leaves around a middle, lighter toward the sky.</summary>
    public static Sculpt Crown(Sculpt s, uint leaves, Vector3 middle, Vector3 reach, int clumps)
    {
        s.Melt(.03f);
        for (int i = 0; i < clumps; i++)
        {
            // Spread evenly over a ball, by the golden angle.
            float up = 1 - 1.75f * (i + .5f) / clumps,
                wide = MathF.Sqrt(1 - up * up);
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            s.Paint((uint)Brush.Shade(leaves, up * .16f - .06f + i % 3 * .05f) & 0xffffff)
                .Ball(middle + V(cos * wide, up, sin * wide) * reach * .62f, V(.52f, .44f, .52f) * reach); // clump
        }
        return s;
    }

    [Sculpture("lamp")]
    static Sculpt Lamp()
    {
        var s = new Sculpt().Detail(.045f).Melt(.05f);
        s.Paint(0x3b4148).Cone(default, V(0, .3f, 0), .14f, .09f).Cone(V(0, .2f, 0), V(0, 3.4f, 0), .06f, .05f); // foot and pole
        s.Melt(.04f).Cone(V(0, 3.4f, 0), V(.9f, 3.55f, 0), .045f, .04f); // arm
        s.Melt(.01f).Box(V(.95f, 3.5f, 0), V(.24f, .07f, .12f), .04f); // shade
        s.Melt(.002f).Paint(0xffdf9a, 2.2f).Box(V(.95f, 3.43f, 0), V(.18f, .03f, .09f), .02f); // bulb
        return s;
    }

    [Sculpture("crate")]
    static Sculpt Crate()
    {
        var s = new Sculpt().Detail(.05f, .02f).Melt(.01f);
        s.Paint(0xa9763e).Box(V(0, .42f, 0), V(.40f, .40f, .40f), .02f); // box
        s.Paint(0x7a5128)
            .Sides(
                (s, a) =>
                    s.Sides(
                        (s, b) =>
                            s.Box(V(.38f * a, .42f, .38f * b), V(.055f, .42f, .055f), .015f)
                                .Box(V(0, .42f + .37f * a, .38f * b), V(.42f, .055f, .055f), .015f)
                                .Box(V(.38f * b, .42f + .37f * a, 0), V(.055f, .055f, .42f), .015f)
                    )
            ); // battens
        return s;
    }

    [Sculpture("drum")]
    static Sculpt Drum()
    {
        var s = new Sculpt().Detail(.05f, .02f).Melt(.01f);
        s.Paint(0xb8362a).Disc(V(0, .5f, 0), .32f, .5f, .04f, V(90, 0, 0)); // drum
        s.Paint(0xf0c53c).Disc(V(0, .5f, 0), .335f, .08f, .01f, V(90, 0, 0)); // band
        return s;
    }

    [Sculpture("house_brick", 0xb06a4a), Sculpture("house_sand", 0xc7b48c), Sculpture("house_slate", 0x7f8fa0)]
    static Sculpt House(uint wall)
    {
        var random = new Random((int)wall);
        float w = 2.8f + .2f * random.Next(4),
            h = 6 + 1.5f * random.Next(3),
            d = 2.6f + .2f * random.Next(3);
        var s = new Sculpt().Detail(.2f, .1f).Melt(.02f);
        s.Paint(wall).Box(V(0, h / 2, 0), V(w, h / 2, d), .05f); // walls
        s.Paint(0x8b8378).Box(V(0, h, 0), V(w + .12f, .12f, d + .12f), .04f); // roof
        s.Paint(0x6d6560).Box(V(0, .55f, 0), V(w + .05f, .55f, d + .05f), .04f); // plinth
        s.Melt(.004f);
        void Window(Vector3 at, Vector3 half)
        {
            if (random.Next(4) == 0)
                s.Paint(0xffd890, .8f);
            else
                s.Paint(0x2b3a48);
            s.Box(at, half, .03f); // window
        }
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

    [Sculpture("coin")]
    static Sculpt Coin()
    {
        var s = new Sculpt().Detail(.02f, .01f).Melt(.004f);
        s.Paint(0xffc62e, .25f).Disc(V(0, .16f, 0), .15f, .028f, .02f); // coin
        s.Paint(0xe0930f, .2f).Disc(V(0, .16f, 0), .10f, .034f, .006f); // face
        s.Paint(0xffd95a, .3f).Box(V(0, .16f, 0), V(.022f, .06f, .04f), .006f); // mark
        return s;
    }
}
