/*
 * Models the furnishings of the shelter street and two of its people. The props start from a new
 * Sculpt with their own Detail and Blend, finest for the radio. The cook and the mechanic start
 * from Body instead and add clothes and hair to its named parts. Detail, Blend, Paint and On stay
 * in force until the next such call, so the order within a chain matters. Variation comes from
 * arithmetic on loop counters, not from random numbers, so a model comes out the same each time.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things in the survivors' street. Everything stands on y = 0 and looks along z.</summary>
static class ShelterThings
{
    [Model("fire_drum")]
    static Sculpt FireDrum()
    {
        var s = new Sculpt().Detail(.04f, .016f).Blend(.01f);
        s.Paint(0x7a4a38).Disc(V(0, .42f, 0), .30f, .42f, .03f, V(90, 0, 0)); // drum
        s.Paint(0x5a3428).Disc(V(0, .28f, 0), .315f, .03f, .01f, V(90, 0, 0)); // hoops
        s.Disc(V(0, .58f, 0), .315f, .03f, .01f, V(90, 0, 0));
        // The embers reach .85, just above the drum's top at .84, and their radius leaves a rim of
        // .05 around them.
        s.Paint(0xff9a30, 2.4f).Disc(V(0, .80f, 0), .25f, .05f, .02f, V(90, 0, 0)); // embers
        for (int i = 0; i < 5; i++)
        {
            // A fifth of a turn in radians. The glowing spots sit between the hoops, with their
            // middles just inside the drum's radius of .30, so that about .02 of them stands out.
            float a = i * 1.257f;
            s.Paint(0xff7a20, .9f).Ball(V(MathF.Sin(a) * .29f, .44f, MathF.Cos(a) * .29f), V(.032f, .05f, .032f));
        }
        return s;
    }

    [Model("sandbags")]
    static Sculpt Sandbags()
    {
        var s = new Sculpt().Detail(.06f, .025f);
        // Rows of four, three and two bags. Subtracting (3 - row) / 2f centres a row: the first
        // lies at -.69, -.23, .23 and .69, the second at -.46, 0 and .46, so bags rest on the
        // joints below. The division has to be one of floats, or the first row would shift. Rows
        // rise by .17 while a bag is .19 high, which lets them sink into each other.
        for (int row = 0; row < 3; row++)
        for (int i = 0; i < 4 - row; i++)
        {
            s.Blend(.012f)
                .Paint(i % 2 == 0 ? 0xb59a6au : 0xa58a5cu)
                .Box(V((i - (3 - row) / 2f) * .46f, .10f + row * .17f, row % 2 * .02f), V(.235f, .095f, .16f), .085f, V(0, (i + row) % 3 * 5 - 5, 0)); // bag
        }
        return s;
    }

    /// <summary>A cloth over four poles, with a back wall.</summary>
    [Model("awning_red", 0xc2503c), Model("awning_blue", 0x4a76a8)]
    static Sculpt Awning(uint cloth)
    {
        var s = new Sculpt().Detail(.085f, .03f).Blend(.02f);
        // The nested BothSides gives the four combinations of x and z. The front posts are .3
        // lower than the back ones over a depth of 1.6, which is about the 10 degrees by which the
        // cloth is tilted.
        s.Paint(0x6a5240)
            .BothSides((s, x) => s.BothSides((s, z) => s.Cone(V(1.15f * x, 0, .8f * z), V(1.15f * x, z > 0 ? 1.85f : 2.15f, .8f * z), .04f, .035f))); // posts
        for (int i = 0; i < 6; i++)
        {
            // Stripes are .43 wide but .42 apart, so they overlap slightly and leave no slit.
            s.Blend(.004f).Paint(i % 2 == 0 ? cloth : 0xf0e2c4).Box(V(-1.05f + i * .42f, 2.0f, 0), V(.215f, .05f, .95f), .03f, V(10, 0, 0)); // stripe
            // The valance keeps the paint of its stripe. The tilt lowers the front edge of the
            // cloth to about 1.84, and the valance reaches up to 1.85 to meet it.
            s.Box(V(-1.05f + i * .42f, 1.74f, .96f), V(.2f, .11f, .045f), .02f); // valance
        }
        return s.Blend(.01f).Paint(0x8a7a64).Box(V(0, 1.15f, -.84f), V(1.15f, .95f, .055f), .02f);
    }

    [Model("couch")]
    static Sculpt Couch()
    {
        var s = new Sculpt().Detail(.06f, .02f).Blend(.03f);
        s.Paint(0x3f8c82).Box(V(0, .26f, 0), V(.78f, .16f, .36f), .07f).Box(V(0, .56f, -.30f), V(.78f, .30f, .11f), .09f); // seat and back
        s.BothSides((s, d) => s.Box(V(.80f * d, .40f, .02f), V(.12f, .24f, .38f), .09f)); // arms
        // The cushions span .02 to .70 on their side, which leaves a gap of .04 in the middle.
        s.Blend(.008f).Paint(0x55a89c).BothSides((s, d) => s.Box(V(.36f * d, .46f, .06f), V(.34f, .08f, .30f), .06f)); // cushions
        s.Paint(0xf0b43c).Box(V(-.48f, .64f, -.08f), V(.19f, .18f, .07f), .06f, V(-14, 0, 12)); // pillow
        return s;
    }

    /// <summary>The radio.</summary>
    [Model("radio")]
    static Sculpt Radio()
    {
        var s = new Sculpt().Detail(.02f, .008f).Blend(.004f);
        // The front is built in layers along z, and each has to reach further than the one behind:
        // case .075, face .085, dial .095, speaker .097 and knob .104.
        s.Paint(0xd8583a).Box(V(0, .13f, 0), V(.21f, .13f, .075f), .03f); // case
        s.Paint(0xf4e6c8).Box(V(0, .13f, .065f), V(.175f, .095f, .02f), .012f); // face
        s.Paint(0x3a3230).Disc(V(-.085f, .13f, .085f), .065f, .012f, .004f); // speaker
        s.Paint(0xffd880, 1.6f).Box(V(.08f, .17f, .085f), V(.065f, .022f, .01f), .004f); // dial
        s.Paint(0x3a3230).Disc(V(.08f, .10f, .09f), .026f, .014f, .004f); // knob
        s.Paint(0xc8ccd4).Cone(V(.17f, .25f, -.02f), V(.30f, .70f, -.06f), .008f, .006f).Ball(V(.30f, .70f, -.06f), .015f); // aerial
        return s;
    }

    /// <summary>Lamps on a cord between two posts that are 6 units apart.</summary>
    [Model("lamp_string")]
    static Sculpt LampString()
    {
        var s = new Sculpt().Detail(.035f, .014f).Blend(.002f);
        const int count = 13;
        // A parabola for t from -1 to 1: y is 0 at the posts and -.75 in the middle. The origin is
        // therefore at the height of the cord's ends, with the model hanging below it.
        Vector3 Hang(float t) => V(t * 3, -.75f * (1 - t * t), 0);
        // Thirteen straight pieces join fourteen points of the curve. The 2f keeps the division
        // from being one of integers.
        for (int i = 0; i < count; i++)
            s.Paint(0x2c2a30).Cone(Hang(i * 2f / count - 1), Hang((i + 1) * 2f / count - 1), .022f, .022f); // wire
        uint[] colors = [0xffd27a, 0xff8a5a, 0xffe9a8, 0x8fe0c0];
        // Starts at 1 and stops before count, so the twelve inner joints get a lamp and the ends
        // at the posts stay bare. The first hangs at t = -.846, which is x = -2.54 and y = -.21.
        for (int i = 1; i < count; i++)
        {
            var at = Hang(i * 2f / count - 1);
            s.Paint(0x2c2a30).Cone(at, at - V(0, .06f, 0), .02f, .025f).Paint(colors[i % 4], 1.1f).Ball(at - V(0, .125f, 0), V(.055f, .068f, .055f));
        }
        return s;
    }

    /// <summary>A barricade of boards, a door and a road sign.</summary>
    [Model("palisade")]
    static Sculpt Palisade()
    {
        var s = new Sculpt().Detail(.09f, .03f).Blend(.006f);
        uint[] woods = [0x8f6a42, 0x7d5a38, 0xa07c50, 0x6d5038];
        // The products with remainders make the planks look irregular. The wood runs 0, 3, 2, 1
        // and repeats, the half height is .62, .80 or .71, and the lean stays within -3 to 3
        // degrees. Middle and half height use the same term, so that the planks stand on the
        // ground whatever their height.
        for (int i = 0; i < 9; i++)
        {
            s.Paint(woods[i * 7 % 4])
                .Box(V(-1.6f + i * .4f, .62f + .09f * (i * 5 % 3), 0), V(.185f, .62f + .09f * (i * 5 % 3), .045f), .02f, V(0, 0, i * 11 % 7 - 3)); // planks
        }
        // From here on the parts are stacked towards the front, each sunk a little into the layer
        // behind: battens reach z = .105, the sheet .13, the sign .15 and its mark .165.
        s.Paint(0x5d4630).Box(V(0, .42f, .07f), V(1.8f, .07f, .035f), .015f, V(0, 0, 2)); // battens
        s.Box(V(0, .98f, .07f), V(1.8f, .07f, .035f), .015f, V(0, 0, -2));
        s.Paint(0x4f86a8).Box(V(-.85f, .72f, .10f), V(.36f, .55f, .03f), .02f, V(0, 0, -7)); // sheet
        s.Paint(0xf2c230).Box(V(.8f, .82f, .13f), V(.32f, .32f, .02f), .03f, V(0, 0, 45)); // warning sign
        s.Paint(0x2a2620).Box(V(.8f, .86f, .155f), V(.035f, .13f, .01f), .01f).Ball(V(.8f, .66f, .155f), .04f); // exclamation mark
        return s;
    }

    // ---- people ----

    [Model("cook")]
    static Sculpt Cook()
    {
        var s = Body(
                new(0x9a6a48, 0xe8e2d4, 0x55606e, 0x3a2e28)
                {
                    Dead = false,
                    Bulk = 1.2f,
                    LongSleeves = true,
                }
            )
            .Detail(.026f);
        // On chooses the part that the following shapes belong to, so hat and moustache go with
        // the head and the apron with the chest. Positions are still measured from the ground, not
        // from the part.
        s.On("Head").Blend(.01f).Paint(0xf6f2ea).Cone(V(0, 1.54f, 0), V(0, 1.64f, 0), .155f, .17f); // hat
        s.Ball(V(0, 1.70f, 0), V(.20f, .09f, .20f));
        s.Paint(0x2a1f1a).Cone(V(-.07f, 1.285f, .215f), V(.07f, 1.285f, .215f), .022f, .022f); // moustache
        s.On("Chest").Blend(.004f).Paint(0xc2503c).Box(V(0, .80f, .13f), V(.14f, .18f, .05f), .03f); // apron
        return s;
    }

    [Model("mechanic")]
    static Sculpt Mechanic()
    {
        var s = Body(new(0xf0c09a, 0xe0903a, 0x3f5f8c, 0x2a2a30) { Dead = false, Bulk = .92f }).Detail(.026f);
        // Hair and ponytail have to come before On is called for the chest, or they would belong
        // to that.
        s.On("Head").Blend(.02f).Paint(0xb0482a).Ball(V(0, 1.44f, -.03f), V(.212f, .165f, .205f)); // hair
        s.Ball(V(0, 1.52f, -.20f), V(.10f, .10f, .10f)).Cone(V(0, 1.46f, -.26f), V(0, 1.22f, -.27f), .075f, .03f); // ponytail
        s.On("Chest").Blend(.006f).Paint(0x3f5f8c).Box(V(0, .84f, .02f), V(.13f, .12f, .145f), .03f); // bib
        return s;
    }
}
