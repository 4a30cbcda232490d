/*
 * Models street props such as tents, luggage, wedding decorations and a bus stop. Each method is
 * independent: it starts an empty sculpture with Thing, adds shapes and returns it. Paint holds
 * for the shapes that follow until it is changed, so the order of calls decides the colours, and
 * code inside BothSides has to restore a colour that it changes. Nothing here is random; irregular
 * patterns come from arithmetic on the loop index.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Things that people have left behind. Everything stands on y = 0 and looks along z.</summary>
static class StoryThings
{
    static Sculpt Thing() => new Sculpt().Faceted();

    [Model("police_fence")]
    static Sculpt PoliceFence()
    {
        var s = Thing();
        s.Paint(0x7d858c).BothSides((s, x) => s.Box(V(.85f * x, .05f, 0), V(.05f, .05f, .32f), .01f).Box(V(.85f * x, .5f, 0), V(.035f, .5f, .035f), .01f)); // feet and posts
        // Eight stripes, .26 wide and set .26 apart, join into one board from -1.04 to 1.04. The u
        // suffix makes the chosen colour a uint; without it the expression would be an int, which
        // C# does not convert by itself.
        for (int i = 0; i < 8; i++)
            s.Paint(i % 2 == 0 ? 0x2f62b0u : 0xb8b8b0u).Box(V(-.91f + i * .26f, .86f, 0), V(.13f, .13f, .04f), 0); // striped board
        s.Paint(0xe8ebee).Box(V(0, .45f, 0), V(.9f, .03f, .025f), 0); // lower bar
        s.Paint(0xffa030, 1.8f).Ball(V(.85f, 1.08f, 0), .08f).Ball(V(-.85f, 1.08f, 0), .08f); // lights
        return s;
    }

    [Model("tent_orange", 0xe08a34), Model("tent_green", 0x5a8a62), Model("tent_blue", 0x4478a8)]
    static Sculpt Tent(uint cloth)
    {
        var s = Thing();
        // Leaning by 40 degrees brings the upper edges together: .48 - .78 * sin 40° is about
        // -.02, at a height of .58 + .78 * cos 40°, about 1.18. The ridge pole below lies at that
        // joint, so a change of angle or size must move it too.
        s.Paint(cloth).BothSides((s, x) => s.Box(V(.48f * x, .58f, 0), V(.02f, .78f, 1.15f), 0, V(0, 0, 40 * x))); // roof
        s.Paint(0x3a3e46).Box(V(0, .42f, -1.05f), V(.62f, .42f, .02f), 0).Box(V(0, .9f, -1.05f), V(.26f, .14f, .02f), 0); // back
        s.Paint(0x2a2624).Box(V(0, .4f, .95f), V(.55f, .4f, .02f), 0); // doorway
        s.Paint(cloth).Box(V(.42f, .45f, 1.2f), V(.02f, .42f, .28f), 0, V(0, 25, 30)); // flap
        s.Paint(0xb0a894).Cone(V(0, 1.17f, -1.2f), V(0, 1.17f, 1.2f), .03f, .03f); // ridge pole
        s.Paint(0xd8b060).Box(V(0, .05f, 1.15f), V(.4f, .04f, .5f), .02f); // mat
        return s;
    }

    [Model("sleeping_bag", 0xb04a4a), Model("sleeping_bag_green", 0x5a7a4a)]
    static Sculpt SleepingBag(uint cloth)
    {
        var s = Thing();
        s.Paint(0x8a8f96).Box(V(0, .03f, 0), V(.42f, .03f, 1), .02f); // mat
        s.Paint(cloth).Box(V(0, .13f, -.15f), V(.36f, .1f, .8f), .09f); // bag
        s.Paint(0xe8dcc0).Box(V(0, .14f, .72f), V(.28f, .08f, .17f), .07f); // pillow
        // Keeps the pillow's colour, like a turned-back lining.
        s.Box(V(.12f, .24f, .42f), V(.24f, .02f, .2f), .01f, V(0, 0, 8)); // flap
        return s;
    }

    [Model("campfire")]
    static Sculpt Campfire()
    {
        var s = Thing();
        for (int i = 0; i < 9; i++)
        {
            // .698 radians is a ninth of a full turn, so the nine stones close the ring.
            float a = i * .698f;
            s.Paint(i % 2 == 0 ? 0x8d8a86u : 0x77746fu).Ball(V(MathF.Sin(a) * .5f, .09f, MathF.Cos(a) * .5f), V(.16f, .13f, .14f));
        }
        for (int i = 0; i < 4; i++)
        {
            // 1.57 is about a quarter turn, and .4 turns the whole set away from the axes.
            var (sin, cos) = MathF.SinCos(i * 1.57f + .4f);
            // The foot stands .42 from the middle, while the negative signs put the tip .08 beyond
            // it on the other side. The four sticks therefore cross above the embers.
            s.Paint(0x4a3424).Cone(V(sin * .42f, .06f, cos * .42f), V(-sin * .08f, .34f, -cos * .08f), .06f, .05f);
        }
        return s.Paint(0xff7a20, 2.2f).Ball(V(0, .08f, 0), V(.3f, .06f, .3f));
    }

    [Model("suitcases")]
    static Sculpt Suitcases()
    {
        var s = Thing();
        s.Paint(0x8a4a38).Box(V(-.3f, .3f, 0), V(.34f, .26f, .12f), .04f, V(-8, 12, 0)); // standing case
        s.Paint(0xd0a050).Box(V(-.3f, .58f, -.03f), V(.1f, .03f, .03f), .01f); // handle
        s.Paint(0x3f6f8a).Box(V(.4f, .12f, .25f), V(.4f, .11f, .28f), .04f, V(0, -25, 0)); // open case
        // Has the same turn of -25 degrees as the open case, so that the hinge edges stay
        // parallel. Change both together.
        s.Paint(0x2f5468).Box(V(.42f, .3f, -.28f), V(.4f, .02f, .28f), .02f, V(-62, -25, 0)); // lid
        s.Paint(0xf2e8d4).Box(V(.4f, .25f, .2f), V(.22f, .04f, .15f), .03f, V(0, 10, 0)); // clothes
        s.Paint(0xd86a5a).Box(V(.75f, .03f, .65f), V(.25f, .03f, .16f), .03f, V(0, 40, 0));
        s.Paint(0x5a8a62).Box(V(.1f, .03f, .8f), V(.2f, .025f, .14f), .02f, V(0, -30, 0));
        return s;
    }

    [Model("pram")]
    static Sculpt Pram()
    {
        var s = Thing();
        s.Paint(0x3f5f8c).Box(V(0, .62f, 0), V(.25f, .17f, .42f), .1f); // body
        // A cylinder lying across the pram. Its lower part is sunk into the body, so just the
        // upper curve shows as a hood, in the body's colour.
        s.Cone(V(-.24f, .82f, -.2f), V(.24f, .82f, -.2f), .24f, .24f); // hood
        s.Paint(0xf2e8d4).Box(V(0, .78f, .14f), V(.2f, .03f, .25f), .02f); // blanket
        s.Paint(0x9aa0a8)
            .BothSides(
                (s, x) =>
                {
                    s.Cone(V(.22f * x, .5f, -.3f), V(.22f * x, 1.02f, .72f), .02f, .02f); // frame
                    // Two nested BothSides make four wheels. The metal colour is put back after
                    // each ring, or the frame on the second side would come out in the colour of
                    // the wheels.
                    s.BothSides((s, z) => s.Paint(0x2a2c32).Ring(V(.26f * x, .17f, .3f * z), .14f, .035f, V(0, 90, 0)).Paint(0x9aa0a8)); // wheels
                }
            );
        // Joins the upper ends of the two frame bars, so its points must match theirs.
        s.Cone(V(-.22f, 1.02f, .72f), V(.22f, 1.02f, .72f), .025f, .025f); // handle
        return s;
    }

    [Model("piano")]
    static Sculpt Piano()
    {
        var s = Thing();
        s.Paint(0x3a2a26).Box(V(0, .65f, 0), V(.8f, .62f, .3f), .03f).Box(V(0, .62f, .42f), V(.8f, .06f, .2f), .02f); // case and keybed
        s.Box(V(0, 1.3f, 0), V(.84f, .03f, .33f), .01f); // lid
        s.BothSides((s, x) => s.Box(V(.74f * x, .3f, .52f), V(.05f, .3f, .05f), .01f)); // legs
        s.Paint(0xf6f0e0).Box(V(0, .69f, .46f), V(.72f, .02f, .13f), 0); // white keys
        s.Paint(0x1c1a1c);
        // Steps 2 and 6 of each seven are left out, which gives the groups of two and three black
        // keys found on a keyboard. Of the 18 steps 13 have a key.
        for (int i = 0; i < 18; i++)
            if (i % 7 is not (2 or 6))
                s.Box(V(-.66f + i * .078f, .72f, .42f), V(.018f, .015f, .08f), 0); // black keys
        s.Paint(0xf2ead8).Box(V(.1f, .95f, .33f), V(.22f, .15f, .015f), 0, V(-12, 0, 0)); // music
        s.Paint(0x8a3a2e).Disc(V(.1f, .46f, 1.05f), .22f, .05f, .02f, V(90, 0, 0)); // stool
        s.Paint(0x3a2a26).Cone(V(.1f, 0, 1.05f), V(.1f, .42f, 1.05f), .05f, .04f); // leg of the stool
        return s;
    }

    [Model("stretcher")]
    static Sculpt Stretcher()
    {
        var s = Thing();
        s.Paint(0xc8ccd2)
            .BothSides(
                (s, x) =>
                {
                    s.Cone(V(.28f * x, .55f, -.95f), V(.28f * x, .55f, .95f), .03f, .03f); // rails
                    // Together with the next cone this forms an X on each side: both rise from a
                    // wheel at z = -.6 or .6 to the far side of the middle, and they cross at z =
                    // 0.
                    s.Cone(V(.25f * x, .1f, -.6f), V(.25f * x, .52f, .3f), .025f, .025f); // legs
                    s.Cone(V(.25f * x, .1f, .6f), V(.25f * x, .52f, -.3f), .025f, .025f);
                    // Centre and radius are both .08, so the wheels touch the ground. The metal
                    // colour is restored for the rails on the other side.
                    s.BothSides((s, z) => s.Paint(0x2a2c32).Ball(V(.25f * x, .08f, .6f * z), .08f).Paint(0xc8ccd2)); // wheels
                }
            );
        s.Paint(0xb8b8b0).Box(V(0, .61f, 0), V(.27f, .06f, .88f), .04f); // mattress
        s.Paint(0xd8382c).Box(V(0, .66f, -.2f), V(.28f, .03f, .45f), .02f); // blanket
        s.Paint(0xffffff).Box(V(0, .7f, .68f), V(.2f, .05f, .15f), .04f); // pillow
        return s;
    }

    [Model("medical_box")]
    static Sculpt MedicalBox()
    {
        var s = Thing();
        s.Paint(0xe0552c).Box(V(0, .2f, 0), V(.34f, .2f, .2f), .03f); // box
        // The second bar is .002 higher than the first, so their upper faces do not share a plane
        // where they cross.
        s.Paint(0xf6f2ea).Box(V(0, .41f, 0), V(.14f, .01f, .05f), 0).Box(V(0, .41f, 0), V(.05f, .012f, .14f), 0); // cross
        s.Paint(0xf2e8d8).Box(V(.6f, .04f, .2f), V(.12f, .04f, .08f), .01f, V(0, 30, 0)); // dressing
        // The radius equals the height of the axis, so the roll lies on the ground.
        s.Cone(V(.45f, .05f, -.2f), V(.62f, .05f, -.28f), .05f, .05f); // bandage
        return s;
    }

    /// <summary>Flowers, ribbons and tins on a string, to be added to a car.</summary>
    [Model("wedding_garland")]
    static Sculpt Garland()
    {
        var s = Thing();
        for (int i = 0; i < 11; i++)
        {
            // Runs from -1 to 1 across the car. The chain bends with t * t: the middle flower, at
            // i = 5, has z = 1.45 and the two end ones 1.75, where they also sit .05 higher.
            float t = i / 5f - 1;
            s.Paint(i % 2 == 0 ? 0xf4a0b8u : 0xfff4f0u).Ball(V(t * .68f, .8f + .05f * MathF.Abs(t), 1.35f - .3f * (1 - t * t) + .4f), .09f);
        }
        for (int i = 0; i < 9; i++)
        {
            // Three colours in turn on a ring. Nine steps of .7 radians come to 6.3, just over a
            // full turn, so the ring closes.
            s.Paint(
                    i % 3 == 0 ? 0x6a9a58u
                    : i % 3 == 1 ? 0xf4a0b8u
                    : 0xfff4f0u
                )
                .Ball(V(MathF.Sin(i * .7f) * .17f, .8f, 1.35f + MathF.Cos(i * .7f) * .17f), .09f); // flowers
        }
        for (int i = 0; i < 4; i++)
        {
            // The strings fan out from x * .5 to x. Alternate tins trail .25 farther, and each one
            // .15 more than the one before, so z is -2.6, -3, -2.9 and -3.3 and they do not lie in
            // a row.
            float x = -.45f + i * .3f,
                z = -2.6f - .25f * (i % 2) - .15f * i;
            s.Paint(0xe8e0d0)
                .Cone(V(x * .5f, .3f, -1.95f), V(x, .06f, z), .01f, .01f)
                .Paint(i % 2 == 0 ? 0xc8ccd4u : 0xd86a4au)
                .Cone(V(x, .07f, z), V(x + .05f, .07f, z - .2f), .07f, .07f);
        }
        return s;
    }

    [Model("wedding_arch")]
    static Sculpt Arch()
    {
        var s = Thing().Paint(0xf2ead8).BothSides((s, x) => s.Cone(V(1.3f * x, 0, 0), V(1.3f * x, 2.2f, 0), .06f, .05f));
        for (int i = 0; i <= 16; i++)
        {
            // Goes from 0 to half a turn in 16 steps; the loop includes both ends, so there are 17
            // bunches. They run from x = -1.3 over the crown at y = 2.85 to x = 1.3, and the end
            // ones at y = 2.1 hide the tops of the posts.
            float a = i * MathF.PI / 16;
            var at = V(-MathF.Cos(a) * 1.3f, 2.1f + MathF.Sin(a) * .75f, 0);
            s.Paint(i % 2 == 0 ? 0x5f8f4au : 0x76a45au).Ball(at, .2f); // leaves
            s.Paint(i % 3 == 0 ? 0xf48aa8u : 0xfff4f0u).Ball(at + V(.05f, -.02f, .16f), .11f); // flowers
        }
        return s;
    }

    [Model("folding_chairs")]
    static Sculpt FoldingChairs()
    {
        var s = Thing().Paint(0xf2ead8);
        for (int i = -1; i < 2; i++)
        {
            s.Box(V(i * .62f, .44f, 0), V(.21f, .025f, .2f), .01f); // seat
            s.Box(V(i * .62f, .78f, -.2f), V(.21f, .12f, .02f), .01f, V(-8, 0, 0)); // back
            s.BothSides(
                (s, x) =>
                {
                    // The long leg runs from the front foot up to the backrest. The next cone
                    // crosses it from the back foot to the front of the seat, as on a chair that
                    // folds.
                    s.Cone(V(i * .62f + .19f * x, 0, .18f), V(i * .62f + .19f * x, .9f, -.22f), .018f, .018f); // legs
                    s.Cone(V(i * .62f + .19f * x, 0, -.2f), V(i * .62f + .19f * x, .44f, .16f), .018f, .018f);
                }
            );
        }
        return s;
    }

    [Model("shopping_cart")]
    static Sculpt Cart()
    {
        var s = Thing().Paint(0xa8b0b8).Box(V(0, .42f, 0), V(.24f, .02f, .4f), 0);
        s.BothSides(
            (s, x) =>
            {
                for (int i = 0; i < 4; i++)
                    s.Cone(V(.27f * x, .48f + i * .1f, -.42f), V(.27f * x, .48f + i * .1f, .42f), .014f, .014f);
                // The chain ends by restoring the wire colour, because the rails on the other side
                // are drawn with whatever paint is left over.
                s.Cone(V(.25f * x, .12f, -.35f), V(.25f * x, .9f, -.45f), .02f, .02f)
                    .Cone(V(.25f * x, .1f, .35f), V(.25f * x, .8f, .42f), .02f, .02f)
                    .Paint(0x2a2c32)
                    .BothSides((s, z) => s.Ball(V(.25f * x, .07f, .35f * z), .07f))
                    .Paint(0xa8b0b8);
            }
        ); // basket
        s.Paint(0xd8402c).Cone(V(-.26f, .92f, -.5f), V(.26f, .92f, -.5f), .03f, .03f); // handle
        s.Paint(0xe8c060).Box(V(-.08f, .56f, .1f), V(.12f, .13f, .1f), .02f); // groceries
        s.Paint(0x4f8a5a).Ball(V(.1f, .54f, -.1f), .13f);
        s.Paint(0xf2ead8).Box(V(.1f, .55f, .2f), V(.08f, .12f, .08f), .01f);
        return s;
    }

    [Model("bus_stop")]
    static Sculpt BusStop()
    {
        var s = Thing();
        s.Paint(0x3f4a54).BothSides((s, x) => s.Box(V(1.4f * x, 1.1f, -.5f), V(.05f, 1.1f, .05f), .01f).Box(V(1.4f * x, 1.1f, .4f), V(.04f, 1.1f, .04f), .01f)); // posts
        s.Box(V(0, 2.2f, 0), V(1.55f, .04f, .75f), .03f); // roof
        // The panes are .64 wide and .75 apart, so strips of the roof show between them as a
        // frame.
        for (int i = 0; i < 4; i++)
            s.Paint(i == 2 ? 0x1c242cu : 0x6c94a4u).Box(V(-1.125f + i * .75f, 2.24f, 0), V(.32f, .02f, .66f), 0); // panes of the roof, one fallen in
        // Leaves are scattered without a random source: i * i spreads x from -1.4 to 1.16, densest
        // at the left end, and the sine throws z to and fro within .55. At 2.27 they lie on the
        // panes, whose upper faces are at 2.26.
        for (int i = 0; i < 9; i++)
            s.Paint(i % 2 == 0 ? 0x9c6630u : 0x7c4c2cu)
                .Box(V(-1.4f + i * i * .04f, 2.27f, MathF.Sin(i * 2.4f) * .55f), V(.1f, .005f, .06f), 0, V(0, i * 50, 0)); // leaves
        s.Paint(0x8fb8c8, .1f).Box(V(0, 1.3f, -.52f), V(1.32f, .75f, .015f), 0); // glass
        s.Paint(0xb5733a).Box(V(-.3f, .45f, -.3f), V(.9f, .04f, .17f), .02f); // bench
        s.Paint(0xffe2b0, .8f).Box(V(1.4f, 1.25f, -.05f), V(.07f, .65f, .35f), .02f); // light box
        // Starts at x = 1.47, where the outer face of the light box ends, so the poster sits on
        // the surface.
        s.Paint(0xc8462f).Box(V(1.48f, 1.3f, -.05f), V(.01f, .3f, .25f), 0); // poster
        s.Paint(0xe8b428).Disc(V(-1.55f, 2.5f, .4f), .25f, .03f, .01f); // sign
        return s;
    }

    [Model("street_clock")]
    static Sculpt Clock()
    {
        var s = Thing();
        s.Paint(0x2f4a44).Cone(default, V(0, .5f, 0), .2f, .1f).Cone(V(0, .4f, 0), V(0, 2.7f, 0), .07f, .06f); // foot and pole
        s.Box(V(0, 3.05f, 0), V(.42f, .42f, .2f), .08f); // case
        s.Paint(0xfff0cc, 1.1f).BothSides((s, z) => s.Disc(V(0, 3.05f, .2f * z), .34f, .02f, 0)); // faces
        // .23 places the hands directly in front of the faces, which end at .22 on both sides of
        // the case.
        s.Paint(0x22282c).BothSides((s, z) => s.Box(V(.0f, 3.16f, .23f * z), V(.02f, .13f, .01f), 0).Box(V(.09f, 3.05f, .23f * z), V(.1f, .018f, .01f), 0)); // hands
        return s;
    }
}
