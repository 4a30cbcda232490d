/*
 * Builds street objects as Sculpts out of painted primitives. The methods with a Model attribute
 * don't depend on each other's results; where one takes a colour, its attributes pair model names
 * with colours. Thing starts all but one of them, while Chair and the Stall with a lift hold
 * shapes that several models share. Paint and At stay in force for later shapes, so a step often
 * relies on the one before it, and code that moves the placement resets it with At(default). The
 * only random generator has a fixed seed, so layouts repeat.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things on the old town's pavements and squares. Everything stands on y = 0 and looks along z.</summary>
static class TownThings
{
    static Sculpt Thing() => new Sculpt().Faceted();

    [Model("lantern")]
    static Sculpt Lantern()
    {
        var s = Thing();
        s.Paint(0x2c343c).Cone(default, V(0, .35f, 0), .17f, .11f).Cone(V(0, .35f, 0), V(0, 2.6f, 0), .06f, .045f); // foot and pole
        s.Cone(V(0, 2.45f, 0), V(0, 2.6f, 0), .1f, .16f).Cone(V(0, 3.1f, 0), V(0, 3.3f, 0), .24f, .05f); // cup and roof
        // Fills the space between the cup, which ends at 2.6, and the roof, which starts at 3.1,
        // so these heights belong together.
        s.Paint(0xffdf9a, 2.4f).Cone(V(0, 2.62f, 0), V(0, 3.08f, 0), .13f, .2f); // glass
        return s;
    }

    [Model("cafe_table")]
    static Sculpt CafeTable()
    {
        var s = Thing();
        s.Paint(0x3b4148).Cone(default, V(0, .68f, 0), .04f, .04f).Disc(V(0, .03f, 0), .24f, .03f, .01f, V(90, 0, 0)); // foot
        s.Paint(0x9c9484).Disc(V(0, .72f, 0), .45f, .03f, .015f, V(90, 0, 0)); // top
        s.Paint(0xffffff).Cone(V(.15f, .75f, .1f), V(.15f, .85f, .1f), .05f, .065f); // cup
        s.Paint(0x8a3a2a).Cone(V(-.15f, .75f, -.12f), V(-.15f, 1.02f, -.12f), .05f, .03f); // bottle
        // The angle gives both place and turn: 20 puts a chair at about (.29, 0, .8), with its
        // back, on the local +z side, pointing away from the table. 200 is the opposite side.
        foreach (float a in (ReadOnlySpan<float>)[20, 200])
            Chair(s, V(MathF.Sin(a * MathF.PI / 180) * .85f, 0, MathF.Cos(a * MathF.PI / 180) * .85f), a);
        return s;
    }

    [Model("chair_fallen")]
    static Sculpt Fallen()
    {
        var s = Thing();
        // A lean of 88 lays the chair on its back, with its +z side about .2 below the origin of
        // the placement. The lift of .25 keeps that side above the ground.
        Chair(s, V(0, .25f, 0), 25, 88);
        return s;
    }

    /// <summary>
    /// Resets the placement at the end, so callers go on in their own space, but they must choose
    /// their paint again. turn and lean are degrees about y and x.
    /// </summary>
    static void Chair(Sculpt s, Vector3 at, float turn, float lean = 0)
    {
        s.At(at, V(lean, turn, 0)).Paint(0xc8462f).Box(V(0, .42f, 0), V(.2f, .03f, .2f), .015f); // seat
        s.Box(V(0, .72f, .2f), V(.2f, .14f, .02f), .015f); // back
        s.Paint(0x3b4148);
        s.BothSides(
            (s, x) =>
            {
                s.Cone(V(.17f * x, .01f, .18f), V(.17f * x, .86f, .2f), .018f, .018f); // legs
                s.Cone(V(.17f * x, .01f, -.18f), V(.17f * x, .42f, -.18f), .018f, .018f);
            }
        );
        s.At(default);
    }

    [Model("parasol_red", 0x8c4034), Model("parasol_yellow", 0x8c7038)]
    static Sculpt Parasol(uint cloth)
    {
        var s = Thing();
        s.Paint(0x6a6e74).Disc(V(0, .06f, 0), .3f, .06f, .02f, V(90, 0, 0)); // foot
        s.Paint(0xa88a60).Cone(default, V(0, 2.3f, 0), .035f, .03f); // pole
        for (int i = 0; i < 8; i++)
        {
            // The origin is at the top of the pole, so y is negative here. Each panel slopes down
            // to about z = 1.27, where the valance hangs. As eight is even, the colours also
            // alternate between the last panel and the first.
            s.At(V(0, 2.3f, 0), V(0, i * 45, 0)).Paint(i % 2 == 0 ? cloth : 0x9c9484).Box(V(0, -.2f, .68f), V(.42f, .02f, .62f), 0, V(17, 0, 0)); // panel
            s.Box(V(0, -.43f, 1.28f), V(.5f, .07f, .015f), 0); // valance
        }
        // Without At(default), 2.34 would count from the top of the pole. The last panel didn't
        // use the cloth's colour, so it is set again.
        return s.At(default).Paint(cloth).Ball(V(0, 2.34f, 0), .09f);
    }

    [Model("planter_red", 0xd8485a), Model("planter_yellow", 0xf0c040), Model("planter_violet", 0x9a6ac8)]
    static Sculpt Planter(uint flowers)
    {
        var s = Thing();
        s.Paint(0xb0a594).Box(V(0, .24f, 0), V(.75f, .24f, .3f), .04f); // trough
        s.Paint(0x5a4636).Box(V(0, .47f, 0), V(.68f, .03f, .24f), 0); // soil
        // The colour is the seed, so a variant gets the same arrangement whenever it is built.
        var random = new Random((int)flowers);
        for (int i = 0; i < 14; i++)
        {
            s.Paint(i % 3 == 0 ? 0x4f7f3au : 0x6a9a48u).Ball(V(-.62f + i * .095f, .56f + .04f * random.Next(3), -.14f + .14f * random.Next(3)), .13f); // leaves
            s.Paint(flowers).Ball(V(-.62f + i * .095f, .7f + .04f * random.Next(3), -.16f + .16f * random.Next(3)), .065f); // flowers
        }
        return s;
    }

    [Model("ad_column")]
    static Sculpt AdColumn()
    {
        var s = Thing();
        s.Paint(0x4a6a5c).Disc(V(0, .2f, 0), .62f, .2f, .04f, V(90, 0, 0)).Disc(V(0, 2.5f, 0), .68f, .09f, .04f, V(90, 0, 0)); // foot and cornice
        s.Paint(0x5c8874).Ball(V(0, 2.58f, 0), V(.56f, .36f, .56f)); // dome
        s.Paint(0xc8a050).Ball(V(0, 3, 0), .1f); // finial
        s.Paint(0xd8cdb4).Cone(V(0, .4f, 0), V(0, 2.45f, 0), .55f, .55f); // column
        uint[] posters = [0xc8462f, 0x2f6ca0, 0xe0a030, 0x6a8a4c, 0xf2ead8, 0x8a4a78];
        for (int i = 0; i < 6; i++)
        {
            // Odd posters hang .4 higher. At a poster's edge, x = .22, the column's surface is at
            // about z = .504, in front of the poster's back at .48, so no gap shows. The loop
            // needs six colours in the array.
            s.At(default, V(0, i * 60, 0)).Paint(posters[i]).Box(V(0, 1.25f + i % 2 * .4f, .52f), V(.22f, .4f, .04f), 0); // poster
            // Poster 4 is pale itself, so a pale headline would hardly show on it. The picture
            // keeps the headline's paint.
            s.Paint(i == 4 ? 0xc8462fu : 0xf6f0e0u).Box(V(0, 1.4f + i % 2 * .4f, .565f), V(.14f, .07f, .01f), 0); // headline
            s.Ball(V(0, 1.1f + i % 2 * .4f, .555f), V(.1f, .1f, .02f)); // picture
        }
        return s.At(default);
    }

    [Model("fountain")]
    static Sculpt Fountain()
    {
        var s = Thing().Paint(0xa9a194).Disc(V(0, .1f, 0), 3, .1f, .04f, V(90, 0, 0));
        for (int i = 0; i < 12; i++)
        {
            // Twelve straight blocks close the ring: at the outer face, z = 2.65, a side needs a
            // half width of 2.65 * tan(15 degrees), about .7, and further in the blocks overlap.
            s.At(default, V(0, i * 30, 0)).Paint(i % 2 == 0 ? 0xc2b9a8u : 0xb8ae9cu).Box(V(0, .45f, 2.45f), V(.7f, .4f, .2f), .06f); // basin
            s.Paint(0xd4cbb8).Box(V(0, .88f, 2.45f), V(.74f, .07f, .28f), .03f); // rim
        }
        // The inner corners of the basin lie about 2.33 from the centre, so this radius leaves no
        // gap and still ends within the blocks.
        s.At(default).Paint(0x3c7c94, .12f).Disc(V(0, .6f, 0), 2.35f, .05f, 0, V(90, 0, 0)); // water
        for (int i = 0; i < 3; i++)
            s.Paint(0x78b4c4, .15f).Ring(V(0, .63f, 0), 1.15f + i * .2f + i * i * .07f, .05f - i * .008f, V(90, i * 9, 0)); // ripples
        for (int i = 0; i < 22; i++)
        {
            // Steps of 137 degrees, close to the golden angle, scatter the leaves without lining
            // them up. Their centres stay between 1.5 and 2.1 from the middle, inside the basin's
            // wall at 2.25.
            s.At(default, V(0, i * 137, 0)).Paint(i % 3 == 0 ? 0xd8a0b0u : 0xa8702cu);
            s.Box(V(0, .66f, 1.5f + i % 5 * .15f), V(.1f, .005f, .06f), 0, V(0, i * 40, 0)); // a leaf, or a petal from the wedding
        }
        // A disc's axis is its local z. After a turn of 78 degrees -z points up, so the crown at
        // -.18 lies above the brim. The band needs the same placement, so the reset comes after
        // it.
        s.At(V(-1.2f, .66f, -1.3f), V(78, 20, 0)).Paint(0x24242c).Disc(default, .3f, .02f, 0).Disc(V(0, 0, -.18f), .19f, .18f, .02f); // the groom's hat
        s.Paint(0xa8343a).Disc(V(0, 0, -.08f), .2f, .04f, 0).At(default); // hat band
        s.Paint(0xc2b9a8).Cone(V(0, .3f, 0), V(0, 1.6f, 0), .42f, .26f).Cone(V(0, 1.5f, 0), V(0, 1.85f, 0), .35f, 1.15f); // stem and bowl
        s.Paint(0x7fc8dc, .25f).Disc(V(0, 1.85f, 0), 1.02f, .04f, 0, V(90, 0, 0)); // water in the bowl
        s.Paint(0xc2b9a8).Cone(V(0, 1.8f, 0), V(0, 2.5f, 0), .2f, .12f).Cone(V(0, 2.45f, 0), V(0, 2.6f, 0), .16f, .42f); // spire
        // A fish that stands on its tail, at the top.
        s.Paint(0x5f8a7c).Cone(V(0, 2.6f, 0), V(.08f, 3, .05f), .2f, .16f);
        s.Cone(V(.08f, 3, .05f), V(-.05f, 3.3f, 0), .15f, .05f).Box(V(-.05f, 3.38f, 0), V(.22f, .07f, .04f), .02f, V(0, 0, 18)); // fish
        return s;
    }

    [Model("statue")]
    static Sculpt Statue()
    {
        const uint bronze = 0x5f8a7c,
            dark = 0x3c5c54,
            brass = 0xa08c50;
        var s = Thing();
        s.Paint(0xa89e8c).Box(V(0, .25f, 0), V(.95f, .25f, .95f), .05f).Box(V(0, 1, 0), V(.62f, .6f, .62f), .04f); // plinth
        // The ledge keeps the plinth's paint, as Paint(dark) comes after it in the chain. The
        // stand ends at 1.77 and the boots start at 1.75, so a change of the plinth's height must
        // move everything above it.
        s.Box(V(0, 1.6f, 0), V(.75f, .08f, .75f), .03f).Paint(dark).Disc(V(0, 1.72f, 0), .56f, .05f, .02f, V(90, 0, 0)); // ledge and stand
        s.Paint(brass).Box(V(0, 1, .62f), V(.38f, .24f, .02f), .01f); // plaque
        s.Paint(bronze).Cone(V(0, 2.15f, 0), V(0, 2.6f, 0), .38f, .3f).Ball(V(0, 2.8f, .03f), V(.38f, .4f, .32f)); // coat and chest
        s.Ball(V(0, 3.36f, .04f), .25f).Ball(V(0, 3.36f, .29f), .06f); // head and nose
        s.Cone(V(.38f, 3, 0), V(.66f, 3.5f, .25f), .12f, .09f).Cone(V(-.38f, 3, 0), V(-.58f, 2.68f, .1f), .12f, .1f); // arms
        s.Cone(V(-.58f, 2.68f, .1f), V(-.1f, 2.8f, .33f), .1f, .08f); // hand inside the coat
        s.Paint(dark).Ball(V(0, 3.62f, 0), V(.55f, .2f, .17f)); // cocked hat
        s.BothSides(
            (s, x) =>
            {
                s.Paint(dark).Cone(V(.16f * x, 1.75f, .04f), V(.15f * x, 2.2f, 0), .13f, .15f).Ball(V(.17f * x, 1.82f, .16f), V(.12f, .08f, .2f)); // boot
                s.Cone(V(0, 3.29f, .27f), V(.22f * x, 3.33f, .24f), .05f, .02f); // moustache
                s.Paint(brass).Ball(V(.38f * x, 3.1f, 0), V(.17f, .07f, .15f)); // epaulette
            }
        );
        // The blade starts where the raised arm ends, so both have to move together.
        s.Paint(brass).Cone(V(.66f, 3.5f, .25f), V(.72f, 4.25f, .3f), .045f, .015f).Box(V(.67f, 3.62f, .26f), V(.13f, .025f, .04f), 0); // sword
        s.Paint(0x8c94a0).Ball(V(-.15f, 3.9f, 0), V(.17f, .1f, .1f)).Paint(0x54607c).Ball(V(-.3f, 4.01f, 0), .07f); // pigeon on the statue's head
        return s;
    }

    [Model("post_box")]
    static Sculpt PostBox()
    {
        var s = Thing();
        s.Paint(0x4a5058).Box(V(0, .3f, 0), V(.08f, .3f, .08f), .01f); // post
        s.Paint(0xe8b428).Box(V(0, .95f, 0), V(.28f, .4f, .2f), .05f).Box(V(0, 1.36f, 0), V(.31f, .05f, .23f), .03f); // box and lid
        s.Paint(0x3a3632).Box(V(0, 1.18f, .2f), V(.18f, .03f, .02f), 0); // slot
        s.Paint(0xf6f0e0).Box(V(0, .85f, .2f), V(.16f, .12f, .015f), 0); // notice
        return s;
    }

    [Model("barrels")]
    static Sculpt Barrels()
    {
        var s = Thing();
        foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.35f, 0), (.35f, .05f)])
        {
            // Two cones meet at the belly, with a radius of .32. Under the hoops the staves reach
            // about .293, so the hoops' radius of .3 just stands out.
            s.Paint(0x9a6a40).Cone(V(x, 0, z), V(x, .42f, z), .25f, .32f).Cone(V(x, .42f, z), V(x, .86f, z), .32f, .25f); // staves
            s.Paint(0x4a4f55).Cone(V(x, .2f, z), V(x, .26f, z), .3f, .3f).Cone(V(x, .6f, z), V(x, .66f, z), .3f, .3f); // hoops
        }
        return s;
    }

    [Model("bicycle")]
    static Sculpt Bicycle()
    {
        var s = Thing();
        // Turned about y, so the wheels roll along z. Radius plus thickness, .31 + .03, equals the
        // height of the axle, so they touch the ground.
        s.Paint(0x2a2c32).Ring(V(0, .34f, .52f), .31f, .03f, V(0, 90, 0)).Ring(V(0, .34f, -.52f), .31f, .03f, V(0, 90, 0)); // wheels
        s.Paint(0x2f8a80).Cone(V(0, .34f, -.52f), V(0, .8f, -.2f), .025f, .025f); // frame
        // The tubes meet at shared points, such as (0, .8, -.2) under the saddle. A moved point
        // has to change in each tube that uses it.
        s.Cone(V(0, .34f, -.02f), V(0, .8f, -.2f), .03f, .03f).Cone(V(0, .78f, -.2f), V(0, .82f, .36f), .03f, .03f);
        s.Cone(V(0, .34f, -.02f), V(0, .8f, .36f), .03f, .03f).Cone(V(0, .34f, .52f), V(0, 1, .34f), .028f, .028f);
        s.Paint(0x5a3a2a).Box(V(0, .92f, -.22f), V(.07f, .035f, .14f), .02f); // saddle
        s.Cone(V(-.26f, 1, .3f), V(.26f, 1, .3f), .022f, .022f); // handlebar
        s.Paint(0xb5834a).Box(V(0, .82f, .62f), V(.2f, .13f, .15f), .03f); // basket
        return s;
    }

    [Model("rubbish")]
    static Sculpt Rubbish()
    {
        // Without Thing, this model isn't faceted. The sacks reach a little below y = 0, the
        // larger one to .22 - .26 = -.04, so they rest on a flat patch instead of a point.
        var s = new Sculpt().Detail(.06f).Blend(.02f);
        s.Paint(0x34363e).Ball(V(0, .22f, 0), V(.32f, .26f, .3f)).Ball(V(0, .48f, 0), V(.08f, .08f, .08f)); // sack
        s.Paint(0x444752).Ball(V(.42f, .18f, .12f), V(.26f, .21f, .25f)); // small sack
        s.Paint(0xa9763e).Box(V(-.42f, .15f, .08f), V(.2f, .15f, .17f), .02f, V(0, 25, 0)); // carton
        return s;
    }

    /// <summary>A stall with a striped roof and boxes of fruit in front.</summary>
    [Model("stall_red", 0xc8462f), Model("stall_blue", 0x3f6fa8)]
    static Sculpt Stall(uint cloth) => Stall(cloth, 0);

    /// <summary>Its awning hangs higher, so that it may lie over the next stall's.</summary>
    [Model("stall_green", 0x4f8a5a)]
    static Sculpt HighStall(uint cloth) => Stall(cloth, .14f);

    /// <summary>
    /// lift raises the awning, its valance and the tops of the posts, while the counter and fruit
    /// stay in place.
    /// </summary>
    static Sculpt Stall(uint cloth, float lift)
    {
        var s = Thing();
        // The nested calls give four posts. The front pair, z > 0, is .4 shorter because the
        // awning slopes down that way. The brackets around the conditional make lift apply to both
        // pairs.
        s.Paint(0x8a6a48)
            .BothSides((s, x) => s.BothSides((s, z) => s.Cone(V(1.3f * x, 0, .7f * z), V(1.3f * x, (z > 0 ? 1.95f : 2.35f) + lift, .7f * z), .045f, .04f))); // posts
        s.Box(V(0, .45f, .1f), V(1.3f, .42f, .45f), .02f); // counter
        for (int i = 0; i < 8; i++)
        {
            s.Paint(i % 2 == 0 ? cloth : 0x9c9484).Box(V(-1.26f + i * .36f, 2.17f + lift, .05f), V(.18f, .03f, 1), 0, V(13, 0, 0)); // awning
            s.Box(V(-1.26f + i * .36f, 1.82f + lift, 1.03f), V(.18f, .12f, .015f), 0); // valance
        }
        uint[] fruit = [0xd8402c, 0xf0a030, 0x7fae3c, 0xe8d04a, 0x8a3f6a];
        for (int i = 0; i < 5; i++)
        {
            s.Paint(0xb98a58).Box(V(-1.04f + i * .52f, .9f, .35f), V(.24f, .08f, .3f), .01f, V(16, 0, 0)); // tray
            s.Paint(fruit[i]);
            // k % 3 is the column and k / 3, an integer division, the row: k = 5 lies in column 2
            // of row 1. Each row is .17 further forward and .045 lower, close to the tilt of the
            // tray.
            for (int k = 0; k < 9; k++)
                s.Ball(V(-1.2f + i * .52f + k % 3 * .15f, 1.05f - k / 3 * .045f, .18f + k / 3 * .17f), .085f); // fruit
        }
        return s;
    }

    /// <summary>An old tram with half of its lights on.</summary>
    [Model("tram")]
    static Sculpt Tram()
    {
        // w and l are half the width and length. The lower body ends at 1.45 and the upper one
        // starts at 1.41; the waistline, wider than both, covers the joint.
        const float h = 1.55f,
            w = 1.15f,
            l = 4.6f;
        var s = Thing();
        s.Paint(0x34383f).Box(V(0, .35f, 0), V(w - .15f, .25f, l - .5f), .03f); // chassis
        s.Paint(0xb53c2e).Box(V(0, .95f, 0), V(w, .5f, l), .1f); // lower body
        s.Paint(0xefe3c6).Box(V(0, h + .48f, 0), V(w - .02f, .62f, l - .05f), .08f); // upper body
        s.Box(V(0, 1.42f, 0), V(w + .03f, .05f, l + .02f), .01f); // waistline
        s.Paint(0x565e66).Box(V(0, 2.72f, 0), V(w - .1f, .1f, l - .25f), .05f); // roof
        for (int i = -6; i <= 6; i++)
            s.Paint(0x464d55).Box(V(0, 2.82f, i * .68f), V(w - .16f, .012f, .03f), 0); // seams of the roof
        s.Paint(0xd8c8a4).Box(V(0, 2.92f, 0), V(.5f, .12f, 3.1f), .03f); // clerestory
        s.Paint(0x8c3a30).Box(V(0, 3.06f, 0), V(.58f, .04f, 3.2f), .03f); // top of the clerestory
        s.BothSides(
            (s, x) =>
            {
                s.Paint(0x84643c).Box(V(.8f * x, 2.85f, 0), V(.12f, .015f, 3.5f), 0); // catwalk
                // x serves as the sign along z here: each pass puts four vents on one end, from
                // 1.3 to 2.86, and leaves the middle free for the pantograph.
                for (int i = 0; i < 4; i++)
                    s.Paint(0x9aa0a4).Disc(V(0, 3.14f, (1.3f + i * .52f) * x), .13f, .04f, .02f, V(90, 0, 0)); // vents
            }
        );
        for (int i = 0; i < 7; i++)
        {
            s.Paint(i is 2 or 3 or 5 ? 0xffd88au : 0x33434fu, i is 2 or 3 or 5 ? 1.2f : 0)
                .BothSides((s, x) => s.Box(V((w + .005f) * x, 2, -3.75f + i * 1.25f), V(.02f, .4f, .5f), .01f)); // windows
        }
        s.BothSides(
            (s, z) =>
            {
                for (int pane = -1; pane <= 1; pane++)
                    s.Paint(pane == 0 ? 0x4c6474u : 0x33434fu).Box(V(pane * .66f, 2, l * z), V(.28f, .42f, .03f), .02f); // windscreen
                s.Paint(0xc8a050).Ring(V(0, 1.05f, l * z), .19f, .035f); // brass ring around the headlight
                s.Paint(0xffe9b0, 1.8f).Ball(V(0, 1.05f, l * z), V(.15f, .15f, .08f)); // headlight
                s.Paint(0x2b3036).Box(V(0, .55f, (l - .05f) * z), V(w - .05f, .09f, .12f), .03f); // bumper
                s.Paint(0xf2d060, .9f).Box(V(0, 2.58f, (l - .02f) * z), V(.5f, .12f, .05f), .01f); // destination
                // The angle changes sign with z, so at both ends the outer face looks slightly
                // upwards. The layers get thicker, .06, .07 and .08, so each shows in front of the
                // last. The reset must close the pass, as the next shapes count from the middle of
                // the tram again.
                s.At(V(0, 3.05f, (l - .7f) * z), V(-35 * z, 0, 0)).Paint(0x2b3036).Disc(default, .34f, .06f, .02f); // the line's number
                s.Paint(0xf0e0b8, .5f).Disc(default, .28f, .07f, 0);
                s.Paint(0x2b3036).Box(default, V(.04f, .18f, .08f), 0).At(default);
            }
        );
        // The pantograph, without its wire.
        s.Paint(0x34383f).Box(V(0, 3.14f, 0), V(.5f, .04f, .6f), .01f); // base
        // Four arms bend outwards to z = .85 or -.85 and return to z = 0 at a height of 3.62,
        // where the shoe lies on them.
        s.BothSides(
            (s, x) =>
                s.BothSides(
                    (s, z) =>
                        s.Paint(0xa8aeb2)
                            .Cone(V(.42f * x, 3.16f, .3f * z), V(.42f * x, 3.4f, .85f * z), .03f, .03f)
                            .Cone(V(.42f * x, 3.4f, .85f * z), V(.3f * x, 3.62f, 0), .03f, .03f) // arms
                )
        );
        s.Paint(0xc87840).Cone(V(-.85f, 3.66f, 0), V(.85f, 3.6f, 0), .04f, .04f); // shoe
        return s;
    }

    // ---- low borders of areas that can't be entered ----

    [Model("railing")]
    static Sculpt Railing()
    {
        var s = Thing();
        s.Paint(0xaaa294).Box(V(0, .14f, 0), V(1, .14f, .16f), .03f); // kerb
        s.Paint(0x2f3840).Box(V(0, .82f, 0), V(1, .03f, .035f), .01f).Box(V(0, .36f, 0), V(1, .02f, .025f), 0); // rails
        // Bars are .25 apart and .125 from the ends, so segments set 2 apart along x keep an even
        // spacing. The only end post is at x = -1; a following segment supplies the one at x = 1.
        for (int i = 0; i < 8; i++)
            s.Cone(V(-.875f + i * .25f, .28f, 0), V(-.875f + i * .25f, .92f, 0), .016f, .012f); // bars
        return s.Cone(V(-1, 0, 0), V(-1, 1.02f, 0), .045f, .04f).Ball(V(-1, 1.06f, 0), .06f);
    }

    [Model("flower_bed")]
    static Sculpt FlowerBed()
    {
        var s = Thing().Paint(0x6a5240).Disc(V(0, .05f, 0), .75f, .06f, .02f, V(90, 0, 0));
        uint[] colors = [0xd8485a, 0xf0c040, 0xe8e0f0, 0x9a6ac8];
        for (int i = 0; i < 22; i++)
        {
            // 2.4 radians is close to the golden angle, and the square root gives each plant about
            // the same area, so the bed fills evenly. The last plant, i = 21, lies at .64, inside
            // the bed's radius of .75.
            float a = i * 2.4f,
                r = .14f * MathF.Sqrt(i);
            var at = V(MathF.Cos(a) * r, .16f, MathF.Sin(a) * r);
            s.Paint(0x5d8f3f).Ball(at, .12f).Paint(colors[i % 4]).Ball(at + V(0, .11f, 0), .07f);
        }
        return s;
    }

    [Model("washing")]
    static Sculpt Washing()
    {
        var s = Thing();
        s.Paint(0x8a7a64).BothSides((s, x) => s.Cone(V(1.2f * x, 0, 0), V(1.2f * x, 1.25f, 0), .035f, .03f)); // posts
        s.Paint(0xe8e2d2).Cone(V(-1.2f, 1.2f, 0), V(1.2f, 1.2f, 0), .012f, .012f); // line
        uint[] colors = [0xf2ead8, 0x5a8ab0, 0xd86a5a, 0xf0d080];
        // Odd pieces are .05 less in half height and hang .05 higher, so before the tilt their
        // tops all lie at 1.19, just under the line: .92 + .27 and .97 + .22.
        for (int i = 0; i < 4; i++)
            s.Paint(colors[i]).Box(V(-.85f + i * .56f, .92f + i % 2 * .05f, .02f), V(.2f, .27f - i % 2 * .05f, .015f), 0, V(0, 0, i * 3 - 4)); // laundry
        return s;
    }
}
