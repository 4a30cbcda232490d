/*
 * Builds the models of street, yard and harbour objects, one method to a model, from boxes, balls,
 * discs, cones and rings. The methods take a fresh Sculpt from Thing and return it filled, and
 * share no other state. Within a method a Paint or Blend holds until the next one, so moving a
 * line can recolour the shapes after it. Where a method has two Model attributes, their colour is
 * passed in as its paint.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things on pavements, in yards and on quays. Everything stands on y = 0 and looks along z.</summary>
static class Furniture
{
    /// <summary>
    /// The cell is the fineness given to Detail. Small things such as the hydrant and the sign ask
    /// for .04, bulky ones such as the boat and the rubble for up to .08.
    /// </summary>
    static Sculpt Thing(float cell = .05f) => new Sculpt().Detail(cell).Blend(.005f);

    [Model("bench")]
    static Sculpt Bench()
    {
        var s = Thing();
        s.Paint(0x4a5058)
            .BothSides(
                (s, d) =>
                {
                    // The feet end at .44 and the seat boards begin at .43, so the seat rests on
                    // them without a gap.
                    s.Box(V(.62f * d, .22f, 0), V(.04f, .22f, .22f), .02f); // feet
                    s.Box(V(.62f * d, .62f, -.24f), V(.04f, .24f, .03f), .02f, V(-10, 0, 0)); // back posts
                }
            );
        s.Paint(0xb5733a);
        // Boards .13 deep at a spacing of .16 leave slits of .03 between them.
        for (int i = 0; i < 3; i++)
            s.Box(V(0, .46f, -.16f + .16f * i), V(.75f, .03f, .065f), .02f); // seat
        // Both back boards lean by the same 10 degrees as the posts. The upper one is .18 higher
        // and so sits .03 further back, which is .18 times the tangent of 10 degrees.
        s.Box(V(0, .66f, -.25f), V(.75f, .07f, .03f), .02f, V(-10, 0, 0)); // back
        s.Box(V(0, .84f, -.28f), V(.75f, .07f, .03f), .02f, V(-10, 0, 0));
        return s;
    }

    [Model("hydrant")]
    static Sculpt Hydrant()
    {
        var s = Thing(.04f);
        s.Paint(0xc9352b).Disc(V(0, .06f, 0), .2f, .06f, .02f, V(90, 0, 0)).Cone(V(0, .1f, 0), V(0, .5f, 0), .13f, .13f); // foot and body
        s.Ball(V(0, .58f, 0), V(.155f, .12f, .155f)); // dome
        // One cone runs right through the body, whose radius is .13, and comes out .07 on either
        // side; the second makes the front outlet. The nut below keeps this paint.
        s.Paint(0xe8d9a0).Cone(V(-.2f, .4f, 0), V(.2f, .4f, 0), .06f, .06f).Cone(V(0, .4f, .1f), V(0, .4f, .2f), .075f, .075f); // outlets
        s.Cone(V(0, .66f, 0), V(0, .73f, 0), .04f, .04f); // nut
        return s;
    }

    [Model("bin")]
    static Sculpt Bin()
    {
        var s = Thing();
        s.Paint(0x4c7a52).Cone(V(0, .12f, 0), V(0, .62f, 0), .22f, .27f); // can
        s.Paint(0x2e3a36).Disc(V(0, .72f, 0), .3f, .05f, .03f, V(90, 0, 0)); // lid
        // At this height the can has a radius of about .253, and the label reaches z = .27, so it
        // stands just clear of the curve.
        s.Paint(0xd9d4c4).Box(V(0, .45f, .24f), V(.09f, .09f, .03f), .02f); // label
        return s;
    }

    [Model("dumpster", 0x3f7a64), Model("dumpster_blue", 0x3d6a9a)]
    static Sculpt Dumpster(uint paint)
    {
        var s = Thing(.07f);
        s.Paint(paint).Box(V(0, .62f, 0), V(1, .46f, .55f), .05f); // body
        s.BothSides((s, d) => s.Box(V(.7f * d, .62f, .55f), V(.05f, .44f, .04f), .02f)); // ribs
        s.Paint(0x2b3036).Box(V(0, 1.12f, .02f), V(1.04f, .06f, .58f), .04f, V(4, 0, 0)); // lid
        // Short cones along x serve as wheels. Their radius equals the height of their centre, .1,
        // so they touch the ground.
        s.BothSides((s, d) => s.BothSides((s, e) => s.Cone(V(.8f * d - .04f, .1f, .4f * e), V(.8f * d + .04f, .1f, .4f * e), .1f, .1f))); // wheels
        return s;
    }

    [Model("cone")]
    static Sculpt Cone()
    {
        var s = Thing(.04f);
        s.Paint(0xe8601f).Box(V(0, .03f, 0), V(.24f, .03f, .24f), .02f).Cone(V(0, .08f, 0), V(0, .62f, 0), .16f, .035f); // foot and cone
        // The band must be wider than the cone beneath it, which has radii of about .109 and .095
        // at these heights. Change the cone's slope and these two radii have to follow.
        s.Paint(0xf4efe4).Cone(V(0, .3f, 0), V(0, .36f, 0), .125f, .108f); // band
        return s;
    }

    [Model("traffic_light")]
    static Sculpt TrafficLight()
    {
        var s = Thing();
        s.Paint(0x3b4148).Cone(default, V(0, .2f, 0), .12f, .08f).Cone(V(0, .1f, 0), V(0, 2.7f, 0), .055f, .05f); // pole
        s.Box(V(0, 2.6f, .1f), V(.17f, .42f, .12f), .05f); // housing
        // Only the red lamp is given a glow, so the light always shows stop. The lamps reach z =
        // .25, past the front of the housing at .22.
        s.Paint(0xff4030, 1.2f).Ball(V(0, 2.86f, .2f), V(.09f, .09f, .05f)); // red
        s.Paint(0x5a4a20).Ball(V(0, 2.6f, .2f), V(.09f, .09f, .05f)); // amber
        s.Paint(0x1f4a30).Ball(V(0, 2.34f, .2f), V(.09f, .09f, .05f)); // green
        return s;
    }

    [Model("sign_stop", 0xc9352b), Model("sign_blue", 0x2f6cb5)]
    static Sculpt Sign(uint paint)
    {
        var s = Thing(.04f);
        s.Paint(0x8b939b).Cone(default, V(0, 2, 0), .04f, .04f); // pole
        // Rim, face and bar end at z = .075, .09 and .105. These steps of .015 keep the layers
        // from covering one another.
        s.Paint(0xf4efe4).Disc(V(0, 2.05f, .05f), .34f, .025f, .01f); // rim
        s.Paint(paint).Disc(V(0, 2.05f, .06f), .29f, .03f, .01f); // face
        s.Paint(0xf4efe4).Box(V(0, 2.05f, .08f), V(.2f, .05f, .025f), .01f); // bar
        return s;
    }

    [Model("tyres")]
    static Sculpt Tyres()
    {
        var s = Thing();
        s.Blend(.01f).Paint(0x24262b).Ring(V(0, .12f, 0), .24f, .12f, V(90, 0, 0)); // stack
        // The tyres are .24 thick but lie only .21 apart, so they sink into each other a little,
        // as if pressed by the weight.
        s.Ring(V(.03f, .33f, .02f), .24f, .12f, V(90, 0, 0)).Ring(V(-.02f, .54f, 0), .24f, .12f, V(90, 0, 0));
        s.Paint(0x3a3d44).Ring(V(.55f, .26f, .1f), .24f, .12f, V(20, 70, 0)); // a tyre that leans on the others
        return s;
    }

    [Model("rubble")]
    static Sculpt Rubble()
    {
        var s = Thing(.08f);
        // Even before it is tilted this slab reaches .04 below the ground, so no gap shows under
        // it.
        s.Blend(.01f).Paint(0xa39c90).Box(V(0, .18f, 0), V(.5f, .22f, .35f), .04f, V(12, 30, 8)); // slabs
        s.Box(V(.55f, .12f, .3f), V(.28f, .18f, .22f), .03f, V(-10, 60, 20));
        s.Paint(0x9a5a42).Box(V(-.5f, .1f, .25f), V(.22f, .12f, .14f), .02f, V(5, -25, 12)); // bricks
        s.Box(V(.15f, .42f, -.1f), V(.2f, .1f, .13f), .02f, V(-14, 80, 10));
        s.Paint(0x6a4a3a).Cone(V(-.3f, .1f, -.3f), V(.2f, .75f, -.5f), .025f, .025f); // iron rod
        return s;
    }

    [Model("fence")]
    static Sculpt Fence()
    {
        var s = Thing().Paint(0x8a5e38).Box(V(0, .35f, -.04f), V(1.5f, .05f, .03f), .01f).Box(V(0, .85f, -.04f), V(1.5f, .05f, .03f), .01f);
        for (int i = 0; i < 8; i++)
        {
            // The remainders vary the planks without a random source: planks 1, 4 and 7 are
            // darker, 2 and 6 lean by 3 degrees, and the half height goes .55, .58, .61. The
            // centres run from -1.32 to 1.32, inside the rails.
            s.Paint(i % 3 == 1 ? 0xa9763eu : 0xb98449u)
                .Box(V(-1.32f + .377f * i, .55f, 0), V(.14f, .55f + .03f * (i % 3), .03f), .015f, V(0, 0, i % 4 == 2 ? 3 : 0)); // plank
        }
        return s;
    }

    [Model("phone_box")]
    static Sculpt PhoneBox()
    {
        var s = Thing(.06f);
        s.Paint(0xc9352b).Box(V(0, 1.1f, 0), V(.48f, 1.1f, .48f), .05f); // booth
        s.Blend(.04f).Ball(V(0, 2.2f, 0), V(.46f, .14f, .46f)); // dome
        // A single box longer than the booth is deep makes the front and back panes at once,
        // standing out by .03; the next box does the same for the sides.
        s.Blend(.003f).Paint(0x9fd0e6, .15f).Box(V(0, 1.15f, 0), V(.36f, .78f, .51f), .03f); // glass
        s.Box(V(0, 1.15f, 0), V(.51f, .78f, .36f), .03f);
        s.Paint(0xf4efe4, .4f).Box(V(0, 2.06f, 0), V(.38f, .06f, .5f), .02f); // sign
        return s;
    }

    // ---- harbour ----

    [Model("boat")]
    static Sculpt Boat()
    {
        var s = Thing(.08f);
        s.Blend(.1f).Paint(0xb89c70).Ball(V(0, .5f, 0), V(.8f, .55f, 2.1f)); // hull
        // What stands between BeginCut and EndCut is taken away from the hull, so the hull has to
        // come before it and the thwarts and boards after it. The cut goes down to y = .5, where
        // the bottom boards lie.
        s.Blend(.03f).Paint(0x8a5e38).BeginCut().Box(V(0, 1.05f, -.1f), V(.6f, .55f, 1.6f), .2f).EndCut(); // hollow
        s.Blend(.006f).Paint(0xa9763e).Box(V(0, .66f, .4f), V(.62f, .035f, .14f), .02f); // thwarts
        s.Box(V(0, .66f, -.7f), V(.62f, .035f, .14f), .02f);
        s.Paint(0x8a5e38).Box(V(0, .5f, -.1f), V(.5f, .06f, 1.45f), .05f); // bottom boards
        // The shaft runs at about 15.5 degrees to z, and the blade is turned by 15 to continue its
        // line.
        s.Paint(0xc8a878).Cone(V(-.3f, .76f, -1.1f), V(.2f, .76f, .7f), .05f, .05f).Box(V(.27f, .76f, .95f), V(.11f, .04f, .3f), .03f, V(0, 15, 0)); // an oar
        return s;
    }

    [Model("net_crates")]
    static Sculpt FishCrates()
    {
        var s = Thing();
        s.Paint(0x3f8fb0).Box(V(0, .18f, 0), V(.42f, .18f, .3f), .03f); // lower crate
        // The lower crate ends at .36, exactly where this one begins. The small shift and turn
        // make the stack look set down by hand.
        s.Paint(0xd9a02c).Box(V(.05f, .54f, .03f), V(.42f, .18f, .3f), .03f, V(0, 8, 0)); // upper crate
        s.Paint(0xc9dbe2).Ball(V(0, .74f, 0), V(.3f, .07f, .2f)); // ice
        s.Paint(0x7fa6b4).Cone(V(-.2f, .79f, .05f), V(.15f, .8f, -.06f), .06f, .02f); // fish
        return s;
    }
}
