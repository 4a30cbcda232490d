/*
 * Builds the props of the halls, from plants and railings to the escalator and the vending
 * machines. The builders stand alone: each starts a Thing(), adds shapes and returns it, and only
 * Rope has a helper of its own. At moves and tilts the frame for the shapes after it, so upright
 * parts are drawn before it. Where Random is used, its seed is fixed or comes from the Model
 * attribute, so a model looks the same whenever it is built.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things in the shopping centre's halls.</summary>
static class HallThings
{
    [Model("mall_palm")]
    static Sculpt Palm()
    {
        var s = Thing();
        s.Paint(Stone).Drum(0, 0, .5f, 0, .6f); // pot
        s.Paint(Brass).Ring(V(0, .6f, 0), .48f, .05f, Level); // rim
        s.Paint(Coffee).Drum(0, 0, .44f, .5f, .62f); // soil
        s.Paint(0x6a5038).Cone(V(0, .6f, 0), V(.06f, 1.7f, 0), .11f, .07f); // trunk
        return s.Fronds(V(.06f, 1.7f, 0), 1.25f, 12);
    }

    [Model("mall_fern")]
    static Sculpt Fern() => Thing().Fronds(V(0, .1f, 0), 1.15f, 12).Fronds(V(.1f, .3f, .1f), .65f, 8);

    /// <summary>A bed of plants with a seat on each side.</summary>
    [Model("mall_planter")]
    static Sculpt Planter()
    {
        var s = Thing();
        s.Paint(Stone).Box(V(0, .32f, 0), V(.55f, .32f, 1.4f), .05f); // trough
        s.Paint(Coffee).Box(V(0, .62f, 0), V(.44f, .04f, 1.28f), 0); // soil
        // Three passes lay three slats on each side, at x = .64, .79 and .94, and set one tuft of
        // fronds each. The slats are .13 wide, which leaves a gap of .02, and their undersides at
        // .39 rest in the brackets, which reach .4.
        for (int i = 0; i < 3; i++)
        {
            s.Paint(Darker(Pine, .15f + i % 2 * .08f)).BothSides((s, x) => s.Box(V((.64f + i * .15f) * x, .42f, 0), V(.065f, .03f, 1.3f), .01f)); // slats
            s.Fronds(V(0, .68f, -.85f + i * .85f), .75f, 8);
        }
        s.Paint(Rubber).BothSides((s, z) => s.Box(V(0, .2f, z), V(.95f, .2f, .05f), 0)); // brackets
        return s;
    }

    [Model("mall_lamp")]
    static Sculpt Lamp()
    {
        var s = Thing();
        s.Paint(Brass).Drum(0, 0, .24f, 0, .1f).Cone(default, V(0, 2.7f, 0), .07f, .045f); // foot and pole
        foreach (var (_, at) in Around(3, .34f))
        {
            s.Paint(Brass).Cone(V(0, 2.3f, 0), at + V(0, 2.55f, 0), .03f, .03f); // arm
            s.Paint(0xc8b088, .3f).Ball(at + V(0, 2.7f, 0), .17f); // globe
        }
        return s;
    }

    [Model("mall_rail")]
    static Sculpt Balustrade()
    {
        var s = Thing();
        s.Paint(Stone).Box(V(0, .1f, 0), V(1, .1f, .14f), .02f); // kerb
        s.Paint(Glass).Box(V(0, .5f, 0), V(.88f, .24f, .015f), 0); // pane
        // The post stands at the +x end only. Pieces set end to end, 2 units apart, thus get one
        // post at each joint instead of two.
        s.Paint(Brass).Box(V(0, .88f, 0), V(1, .035f, .05f), .02f).Box(V(.96f, .5f, 0), V(.04f, .38f, .04f), 0); // handrail and post
        return s;
    }

    /// <summary>Two flights of steps that rise along z to a landing.</summary>
    [Model("escalator")]
    static Sculpt Escalator()
    {
        var s = Thing();
        foreach (float x in (ReadOnlySpan<float>)[-.85f, .85f])
        {
            s.Paint(Darker(Chrome)).Box(V(x, .04f, -2.6f), V(.6f, .04f, .4f), 0); // comb plate
            // Step i is a block from the floor up to .22 + i * .22, so its centre and its half
            // height are the same number. The last step ends at 2.64, level with the landing.
            // Changing the count, rise or depth means moving the landing, the sides and the
            // handrails as well.
            for (int i = 0; i < 12; i++)
            {
                s.Paint(0x484e58).Box(V(x, .11f + i * .11f, -2 + i * .36f), V(.6f, .11f + i * .11f, .18f), 0); // step
                s.Paint(Brass).Box(V(x, .22f + i * .22f, -2.16f + i * .36f), V(.6f, .012f, .03f), 0); // edge of the step
            }
            s.Paint(x < 0 ? 0x58d890u : 0xd85858u, .8f).Box(V(x, .09f, -2.6f), V(.16f, .01f, .16f), 0, V(0, 45, 0)); // up or down
        }
        // The middle side serves both flights. A rise of .22 over a depth of .36 is a slope of
        // about 31.4 degrees, which is the tilt used here; the handrail's end points give the same
        // slope.
        foreach (float x in (ReadOnlySpan<float>)[-1.58f, 0, 1.58f])
        {
            s.Paint(Chrome).Box(V(x, 1.5f, -.1f), V(.14f, .34f, 2.6f), .06f, V(-31.4f, 0, 0)); // side
            s.Paint(0x7ad8e0, .6f).Box(V(x, 1.62f, -.17f), V(.15f, .04f, 2.5f), 0, V(-31.4f, 0, 0)); // strip of light
            s.Paint(Rubber).Cone(V(x, .62f, -2.4f), V(x, 3.25f, 1.9f), .08f, .08f).Cone(V(x, .1f, -2.5f), V(x, .62f, -2.4f), .08f, .08f); // handrail
        }
        s.Paint(Stone).Box(V(0, 1.32f, 2.55f), V(1.72f, 1.32f, .45f), .03f); // landing
        return s;
    }

    /// <summary>A map of the shopping centre.</summary>
    [Model("mall_directory")]
    static Sculpt Directory()
    {
        var random = new Random(3);
        var s = Thing();
        s.Paint(Stone).Box(V(0, .45f, 0), V(.5f, .45f, .2f), .04f); // foot
        s.At(V(0, 1, 0), V(25, 0, 0)).Paint(Brass).Box(default, V(.7f, .05f, .5f), .03f); // frame
        s.Paint(0x1c2838).Box(V(0, .03f, 0), V(.63f, .03f, .43f), 0); // glass
        // Two rows of five: i % 5 picks the column and i < 5 the row. An aisle stays free between
        // z = -.11 and .11, where the marker sits.
        for (int i = 0; i < 10; i++)
            s.Paint(Any(random), .5f).Box(V(-.48f + i % 5 * .24f, .06f, i < 5 ? -.24f : .24f), V(.1f, .01f, .13f), 0); // shops
        return s.Paint(0xff5a48, 1).Ball(V(.1f, .07f, 0), .05f); // here
    }

    [Model("vending_machine", Brand), Model("vending_machine_red", 0x9c3c44)]
    static Sculpt Vending(uint paint)
    {
        // The paint doubles as the seed, so the stock of packets goes with the colour and is the
        // same at each build.
        var random = new Random((int)paint);
        var s = Thing();
        s.Paint(paint).Box(V(0, 1, 0), V(.58f, 1, .42f), .05f); // case
        s.Paint(0x9cc8c8, .45f).Box(V(-.12f, 1.2f, .42f), V(.38f, .62f, .015f), 0); // window
        for (int i = 0; i < 4; i++)
            s.Packets(random, V(-.12f, .65f + i * .3f, .44f), .34f, .02f, .17f);
        s.Paint(Rubber).Box(V(0, .3f, .42f), V(.4f, .1f, .02f), 0).Box(V(.42f, 1.2f, .42f), V(.08f, .3f, .02f), 0); // flap and keys
        return s.Logo(V(0, 2, 0), .38f, V(-90, 0, 0));
    }

    /// <summary>A prize machine without its claw.</summary>
    [Model("prize_machine")]
    static Sculpt PrizeMachine()
    {
        var random = new Random(8);
        var s = Thing();
        s.Paint(Darker(Pink, .2f)).Box(V(0, .45f, 0), V(.65f, .45f, .65f), .05f); // cabinet
        // Seven rabbits in a ring and an eighth in the middle, raised by .15 to heap them up. The
        // 0 is only there to fit the pairs of index and position and is not used.
        foreach (var (_, at) in Around(7, .36f).Append((0, V(0, .15f, 0))))
            s.Paint(Any(random)).Ball(at + V(0, 1.02f, 0), .2f).BothSides((s, x) => s.Ball(at + V(.09f * x, 1.26f, 0), V(.05f, .14f, .04f))); // rabbits
        s.Paint(Chrome).BothSides((s, x) => s.BothSides((s, z) => s.Box(V(.6f * x, 1.4f, .6f * z), V(.035f, .5f, .035f), 0))); // posts
        s.Paint(0xff8ad0, .9f).BothSides((s, e) => s.Box(V(.6f * e, 1.92f, 0), V(.05f, .05f, .65f), 0).Box(V(0, 1.92f, .6f * e), V(.65f, .05f, .05f), 0)); // lit frame
        return s.Paint(0xc83c34).Ball(V(.2f, .95f, .72f), .08f); // stick
    }

    [Model("kiddie_rocket")]
    static Sculpt KiddieRide()
    {
        var s = Thing();
        s.Paint(0x3c4c78).Box(V(0, .14f, 0), V(.5f, .14f, .8f), .06f); // base
        s.Paint(Chrome).Drum(0, 0, .12f, .2f, .6f); // ram
        // From here on the shapes share the hull's frame, with the nose tipped up by 14 degrees.
        // The base and the ram come first because they must stay upright.
        s.At(V(0, .85f, 0), V(-14, 0, 0)).Paint(Cream).Ball(default, V(.42f, .4f, .95f)); // hull
        s.Paint(0xb8483c).Cone(V(0, 0, .62f), V(0, 0, 1.1f), .3f, .05f).Box(V(0, 0, -.7f), V(.68f, .04f, .22f), .03f); // nose and fins
        s.Box(V(0, .4f, -.72f), V(.04f, .26f, .2f), .03f); // rudder
        s.Paint(Rubber).Ball(V(0, .3f, -.05f), V(.27f, .13f, .38f)); // seat
        return s.Paint(Glass).Box(V(0, .46f, .34f), V(.22f, .12f, .02f), .02f, V(-25, 0, 0)); // screen
    }

    [Model("trolley_row")]
    static Sculpt Trolleys()
    {
        var s = Thing();
        for (int i = 0; i < 6; i++)
        {
            // A trolley is .67 long from handle to front, but the next one starts .36 further on,
            // so they nest. The sides narrow from .3 to .27 towards the front.
            float z = -1 + i * .36f;
            s.Paint(Chrome).Box(V(0, .5f, z + .1f), V(.27f, .015f, .3f), 0).Box(V(0, .72f, z + .42f), V(.27f, .2f, .012f), 0); // floor and end
            s.BothSides(
                (s, x) => s.Cone(V(.3f * x, .1f, z), V(.3f * x, 1, z - .25f), .02f, .02f).Cone(V(.3f * x, .9f, z - .2f), V(.27f * x, .9f, z + .42f), .02f, .02f)
            ); // frame
            s.Paint(Brand).Cone(V(-.3f, 1.02f, z - .25f), V(.3f, 1.02f, z - .25f), .04f, .04f); // handle
            s.Paint(Rubber).BothSides((s, x) => s.Ball(V(.3f * x, .07f, z), .07f)); // wheels
        }
        return s;
    }

    [Model("wet_floor")]
    static Sculpt WetFloor()
    {
        var s = Thing();
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The mirrored tilt brings the upper edges together near z = 0 at a height of about
            // .71, while the lower edges end near the floor, about .29 from the middle on either
            // side.
            s.At(V(0, .36f, .15f * side), V(-22 * side, 0, 0)).Paint(0xb89c38).Box(default, V(.24f, .38f, .015f), .01f); // board
            s.Paint(Rubber).Box(V(0, .06f, .016f * side), V(.03f, .13f, .005f), 0).Box(V(0, -.16f, .016f * side), V(.03f, .03f, .005f), 0); // warning on the board
        }
        return s;
    }

    [Model("shopping_bags", 1), Model("shopping_bags_2", 6)]
    static Sculpt Bags(uint seed)
    {
        var random = new Random((int)seed);
        var s = Thing();
        foreach (var (i, at) in Around(3, .36f))
        {
            uint paper = Any(random);
            // The first bag lies flat: pitched by 90 degrees, it needs only its half depth of .1
            // as height, where the standing bags need their half height of .22. The colour is
            // drawn before the turn; swapping the two draws changes how both models look.
            s.At(at + V(0, i == 0 ? .1f : .22f, 0), V(i == 0 ? 90 : 0, random.Next(180), 0));
            s.Paint(paper).Box(default, V(.2f, .22f, .1f), 0); // bag
            s.Paint(Darker(paper, .6f)).Box(V(0, .22f, 0), V(.17f, .005f, .075f), 0); // mouth of the bag
            s.Paint(Cream).Ring(V(0, .24f, -.1f), .1f, .015f); // handle
        }
        return s;
    }

    [Model("balloons")]
    static Sculpt Balloons()
    {
        var s = Thing();
        s.Paint(Brass).Drum(0, 0, .14f, 0, .14f); // weight
        foreach (var (i, around) in Around(5, .36f))
        {
            var at = around + V(0, 2 + i % 3 * .26f, 0);
            s.Paint(Chrome).Cone(default, at, .008f, .008f); // string
            s.Paint(
                    i % 2 == 0 ? Brand
                        : i == 1 ? Cream
                        : Pink,
                    .1f
                )
                .Ball(at, V(.25f, .3f, .25f)); // balloon
        }
        return s;
    }

    /// <summary>Four units of rope for a queue.</summary>
    [Model("queue_rope")]
    static Sculpt Rope()
    {
        var s = Thing();
        for (int i = -1; i <= 1; i++)
        {
            s.Paint(Brass).Drum(i * 1.6f, 0, .18f, 0, .05f).Cone(V(i * 1.6f, 0, 0), V(i * 1.6f, .85f, 0), .035f, .035f).Ball(V(i * 1.6f, .9f, 0), .08f); // post
            // Rope runs from post i to post i + 1, so the last post starts none. The f in 6f
            // matters: in whole numbers k / 6 would be 0 throughout.
            for (int k = 0; k < 6 && i < 1; k++)
                s.Paint(0x84304c).Cone(Sag(i, k / 6f), Sag(i, (k + 1) / 6f), .04f, .04f); // rope
        }
        return s;

        // A parabola between two posts: t = 0 and t = 1 give a height of .8, and t = .5 gives .8 -
        // 1.2 * .25 = .5.
        static Vector3 Sag(int span, float t) => V((span + t) * 1.6f, .8f - 1.2f * t * (1 - t), 0);
    }

    /// <summary>The switchboard of the shutters.</summary>
    [Model("switchboard")]
    static Sculpt Switchboard()
    {
        var s = Thing();
        s.Paint(0x587084).Box(V(0, .5f, 0), V(.5f, .5f, .36f), .04f); // cabinet
        s.At(V(0, 1.05f, 0), V(-24, 0, 0)).Paint(0xd0a830).Box(default, V(.58f, .07f, .44f), .03f); // desk
        s.Paint(Rubber).Box(V(0, .04f, 0), V(.5f, .05f, .36f), 0); // panel
        // The remainder is 1 for lamps 1 and 5, so one lamp in each row of three gets the first
        // colour.
        for (int i = 0; i < 6; i++)
            s.Paint(i % 4 == 1 ? 0xff6a48u : 0x6ae890u, 1).Ball(V(-.36f + i % 3 * .17f, .1f, i < 3 ? .16f : -.12f), .055f); // lamps
        s.Paint(Chrome).Cone(V(.28f, .05f, 0), V(.28f, .45f, .2f), .035f, .035f); // lever
        return s.Paint(0xd83c30).Ball(V(.28f, .48f, .21f), .11f); // knob
    }
}
