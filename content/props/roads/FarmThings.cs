/*
 * Models what stands beside the farm road: crops, hay, a scarecrow, a tractor and a barn. The
 * pumpkin and the scarecrow start from Grown, the rest from Built. Shapes are then added in an
 * order that matters, because a shape takes the last paint set before it. Mirrored parts go
 * through BothSides, whose d is 1 for one side and -1 for the other.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things along the farm road.</summary>
static class FarmThings
{
    /// <summary>A patch of maize, three by three units.</summary>
    [Model("maize")]
    static Sculpt Maize()
    {
        // The fixed seed gives the same patch on each build. A plant draws its height, offset and
        // turn in this order, so one more draw would change the plants after it.
        var (s, random) = (Built(), new Random(3));
        for (int i = 0; i < 16; i++)
        {
            float tall = 1.2f + .5f * random.NextSingle();
            // Columns lie at x = -1.12, -.37, .38 and 1.13. With a spacing of .75 four of them
            // fill three units, and an adjoining patch goes on at 1.88 without a seam.
            s.At(V(-1.12f + .75f * (i % 4), 0, -1.12f + .75f * (i / 4) + .2f * random.NextSingle()), V(0, random.Next(180), 0));
            s.Paint(0xa8b048).Box(V(0, tall / 2, 0), V(.035f, tall / 2, .035f), .005f); // stalk
            s.Paint(0xf4d050).Box(V(0, tall + .1f, 0), V(.055f, .15f, .055f), .02f); // tassel
            s.Paint(i % 3 == 0 ? 0xc4bc58u : 0x88a840u);
            s.Box(V(.22f, tall * .7f, 0), V(.26f, .012f, .075f), .005f, V(0, 0, 30)).Box(V(-.22f, tall * .55f, 0), V(.26f, .012f, .075f), .005f, V(0, 0, -30)); // leaves
            s.Box(V(0, tall * .85f, .18f), V(.07f, .012f, .22f), .005f, V(-35, 0, 0));
        }
        return s;
    }

    [Model("pumpkin")]
    static Sculpt Pumpkin()
    {
        var s = Grown(.075f).Blend(.02f);
        // The middles of the ribs lie .15 from the axis and so also .15 from their neighbours.
        // With a half width of .2 they overlap, and only grooves remain between them.
        for (int i = 0; i < 6; i++)
            s.Paint(0xf0821e).Ball(V(.15f * MathF.Sin(i * MathF.Tau / 6), .24f, .15f * MathF.Cos(i * MathF.Tau / 6)), V(.2f, .25f, .2f)); // a rib
        return s.Paint(0x4f7a30).Cone(V(0, .42f, 0), V(.05f, .58f, 0), .065f, .05f).Ball(V(.45f, .06f, .15f), V(.22f, .06f, .18f)); // stalk and leaf
    }

    [Model("hay_bale")]
    static Sculpt HayBale()
    {
        var s = Built();
        // The smaller the disc, the longer it is: half lengths of .52, .53 and .54 let the layer
        // and the core show at both ends instead of vanishing inside the roll.
        s.Paint(0xf0cc64).Disc(V(0, .6f, 0), .62f, .52f, .08f); // roll
        s.Paint(0xc89c40).Disc(V(0, .6f, 0), .4f, .53f, .01f).Disc(V(0, .6f, .25f), .63f, .025f, .01f).Disc(V(0, .6f, -.25f), .63f, .025f, .01f); // layers of the roll, and the twine
        return s.Paint(0xf0cc64).Disc(V(0, .6f, 0), .22f, .54f, .01f); // core
    }

    [Model("scarecrow")]
    static Sculpt Scarecrow()
    {
        var s = Grown(.06f).Blend(.02f);
        s.Paint(0x6a4a32).Cone(default, V(0, 1.5f, 0), .05f, .05f); // stake
        s.Paint(0x3a6ab0).Cone(V(0, .85f, 0), V(0, 1.3f, 0), .24f, .18f).Cone(V(-.6f, 1.35f, 0), V(.6f, 1.35f, 0), .1f, .1f); // coat
        s.Paint(0xf0821e).Ball(V(0, 1.68f, 0), .22f); // head
        s.Paint(0xf0cc64).Disc(V(0, 1.86f, 0), .38f, .04f, .02f, V(80, 0, 0)).Cone(V(0, 1.9f, 0), V(0, 2.1f, -.04f), .17f, .08f); // hat
        // The straw has no paint of its own and takes that of the hat.
        return s.BothSides((s, d) => s.Cone(V(.68f * d, 1.35f, 0), V(.84f * d, 1.28f, 0), .06f, .08f)); // straw
    }

    [Model("tractor")]
    static Sculpt Tractor()
    {
        var s = Built();
        s.Paint(0x3a9a48).Box(V(0, .85f, .5f), V(.38f, .28f, .7f), .1f).Box(V(0, .8f, -.5f), V(.5f, .25f, .45f), .06f); // bonnet and body
        s.Paint(0x2a2c34).Box(V(0, 1.2f, -.7f), V(.28f, .22f, .07f), .04f).Cone(V(.2f, 1.1f, .8f), V(.2f, 1.8f, .8f), .05f, .05f); // seat and stack
        s.Ring(V(0, 1.3f, -.2f), .17f, .03f, V(55, 0, 0)); // wheel
        return s.BothSides(
            (s, d) =>
            {
                // The height of an axle equals the radius of its tyre, .65 and .36, so both tyres
                // touch y = 0. The rims are .02 thicker on each face and stay visible.
                s.Paint(0x2a2c34).Disc(V(.7f * d, .65f, -.55f), .65f, .18f, .08f, Across).Disc(V(.52f * d, .36f, .85f), .36f, .11f, .05f, Across); // tyres
                s.Paint(0xf4cc30).Disc(V(.7f * d, .65f, -.55f), .34f, .2f, .02f, Across).Disc(V(.52f * d, .36f, .85f), .18f, .13f, .02f, Across); // rims
            }
        );
    }

    [Model("barn")]
    static Sculpt Barn()
    {
        var s = Built();
        s.Paint(0xb8402e).Walls(2.6f, 2.8f, 3);
        s.Paint(0x6e6a72).Roof(4.5f, 3.15f, 3.3f, .1f);
        s.Paint(0xf2ead8).Box(V(0, 2.2f, 3.03f), V(1.3f, .08f, .04f), .01f).Box(V(0, 3.2f, 3.03f), V(.42f, .42f, .04f), .01f); // lintel, and the frame of the loft
        s.Paint(0x3a2a24).Box(V(0, 3.2f, 3.05f), V(.32f, .32f, .04f), .01f); // loft
        return s.BothSides(
            (s, d) =>
            {
                // Only the tilt of the brace depends on d, not its middle, so the two cross in an
                // X. A half length of 1.6 at 48 degrees reaches about 1.19 sideways, which is as
                // far as the posts.
                s.Paint(0xf2ead8).Box(V(1.25f * d, 1.1f, 3.03f), V(.07f, 1.1f, .04f), .01f).Box(V(0, 1.1f, 3.03f), V(.06f, 1.6f, .04f), .01f, V(0, 0, 48 * d)); // door post and brace
                // The windows keep the paint of the brace and reach .05 out of the wall, which
                // ends at 2.8.
                for (int i = -1; i <= 1; i++)
                    s.Box(V(2.82f * d, 1.6f, 1.8f * i), V(.03f, .34f, .34f), .01f); // a window
            }
        );
    }
}
