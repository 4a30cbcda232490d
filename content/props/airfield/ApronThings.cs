/*
 * Builds the vehicles, luggage, lights and parachutes of an airfield apron from painted boxes,
 * cones, discs and balls. Each Model method starts with Built and adds parts in a chain; the paint
 * set last covers the parts after it, so the order of calls matters. Wheels and Case are shared
 * helpers that leave their own paint behind, so callers paint again before they add more. Box
 * takes a centre and half sizes, so an upright box rests on the ground when its y equals its half
 * height.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The vehicles and equipment of the apron. Everything stands on y = 0 and looks along z.</summary>
static class ApronThings
{
    const uint Iron = 0x30333a,
        Zinc = 0x8a9298,
        Ochre = 0xa8843a,
        Teal = 0x3c7478,
        Canvas = 0xb0a484;
    /// <summary>
    /// Cart picks from this list with i % 5, so that modulus has to follow the length. Luggage uses
    /// the first three entries directly.
    /// </summary>
    static readonly uint[] cases = [0x8a4434, 0x3c5470, 0x9a7c48, 0x4c6c50, 0x744868];

    [Model("boarding_stairs")]
    static Sculpt Stairs()
    {
        var s = Built().Wheels(.55f, .9f, .17f).Paint(Teal).Box(V(0, .3f, 0), V(.55f, .08f, 1.2f), .02f); // chassis
        for (int i = 0; i < 7; i++)
        {
            // Each step is .2 higher and .3 further on than the last. Step 6 ends up at y 1.65 and
            // z .7, reaching just under the landing, which begins at z .8; another count or pitch
            // would tear the two apart.
            var at = V(0, .45f + i * .2f, -1.1f + i * .3f);
            // The carpet is .01 thicker and .005 deeper than the step on each face, so that their
            // surfaces don't coincide.
            s.Paint(Zinc).Box(at, V(.48f, .03f, .16f), 0).Paint(0x8a3034).Box(at, V(.3f, .04f, .165f), 0); // a step with carpet
        }
        s.Paint(Zinc).Box(V(0, 1.8f, 1.05f), V(.5f, .04f, .25f), 0); // landing
        return s.BothSides(
            (s, x) =>
                s.Paint(Canvas)
                    .Cone(V(.5f * x, .9f, -1.2f), V(.5f * x, 2.3f, 1), .04f, .04f)
                    .Paint(Teal)
                    .Cone(V(.5f * x, .3f, 1), V(.5f * x, 2.3f, 1), .05f, .04f)
                    .Cone(V(.5f * x, .3f, -1.15f), V(.5f * x, .9f, -1.15f), .04f, .04f)
        ); // rail and posts
    }

    [Model("baggage_tug")]
    static Sculpt Tug()
    {
        var s = Built().Wheels(.52f, .5f, .24f).Paint(Teal).Box(V(0, .42f, 0), V(.5f, .18f, .85f), .06f).Box(V(0, .68f, .45f), V(.44f, .14f, .38f), .08f); // body and bonnet
        // i % 3 gives the column and i / 3, an integer division, the row: i = 5 lies at x .2 and z
        // .45 in Iron. As a row has three fields, alternating by i also alternates from row to
        // row.
        for (int i = 0; i < 9; i++)
            s.Paint(i % 2 == 0 ? Canvas : Iron).Box(V((i % 3 - 1) * .2f, .82f, .25f + i / 3 * .2f), V(.1f, .01f, .1f), 0); // chequers
        s.Paint(0x4a3428).Box(V(0, .65f, -.4f), V(.3f, .06f, .2f), .04f).Box(V(0, .85f, -.62f), V(.3f, .2f, .05f), .04f); // seat
        s.Paint(Iron).Ring(V(0, .95f, -.02f), .16f, .025f, V(50, 0, 0)); // wheel
        return s.Paint(0xff9030, 1.2f).Ball(V(.38f, .72f, -.72f), .08f); // beacon
    }

    [Model("baggage_cart")]
    static Sculpt Cart()
    {
        var s = Built().Wheels(.5f, .55f, .16f).Paint(Zinc).Box(V(0, .34f, 0), V(.55f, .04f, .85f), 0); // bed
        s.Paint(Teal).BothSides((s, z) => s.Box(V(0, .6f, .83f * z), V(.55f, .28f, .03f), .02f)).Paint(Iron).Box(V(0, .28f, 1), V(.04f, .03f, .2f), 0); // ends and drawbar
        // The first four cases form two rows of two on the bed; cases 4 and 5 lie on top at x -.1
        // and .1, z -.35 and .35. Their height of .74 just clears the lower layer, whose straps
        // end at .615.
        for (int i = 0; i < 6; i++)
            s.Case(i < 4 ? V(i % 2 * .52f - .26f, .5f, i / 2 * .76f - .38f) : V(i * .2f - .9f, .74f, i * .7f - 3.15f), i < 4 ? i * 3 : i * 50, cases[i % 5]);
        return s;
    }

    [Model("lost_luggage")]
    static Sculpt Luggage()
    {
        var s = Built().Case(V(-.45f, .11f, .2f), 20, cases[0]).Case(V(.1f, .11f, -.55f), 100, cases[1]);
        s.Paint(cases[2]).Box(V(.55f, .05f, .35f), V(.48f, .05f, .32f), .03f, V(0, -15, 0)); // an open suitcase
        return s.Paint(0xa86c80)
            .Box(V(.35f, .11f, .3f), V(.17f, .02f, .22f), .02f)
            .Paint(0x6c98a0)
            .Box(V(.8f, .11f, .45f), V(.16f, .02f, .24f), .02f, V(0, 25, 0)); // holiday shirts
    }

    [Model("freight_pod")]
    static Sculpt FreightPod()
    {
        var s = Built().Paint(Iron).Box(V(0, .05f, 0), V(.9f, .05f, .7f), 0); // base
        s.Paint(Zinc).Box(V(0, .62f, 0), V(.85f, .55f, .65f), .16f); // shell
        // Shell, curtain and straps reach .65, .67 and .675 along z, so each shows in front of the
        // one before.
        s.Paint(Upagain.Blue).Box(V(0, .64f, 0), V(.52f, .55f, .67f), .14f); // curtain
        s.Paint(Iron).BothSides((s, x) => s.Box(V(.58f * x, .64f, 0), V(.03f, .555f, .675f), .03f)); // straps
        return s.Logo(V(0, 1.19f, 0), .4f, V(90, 0, 0));
    }

    [Model("fuel_bowser")]
    static Sculpt Bowser()
    {
        var s = Built().Wheels(.72f, 1.2f, .34f).Paint(Iron).Box(V(0, .45f, 0), V(.65f, .1f, 1.95f), 0); // frame
        s.Paint(Teal).Box(V(0, 1, 1.4f), V(.72f, .52f, .55f), .16f).Paint(0x22384a).Box(V(0, 1.2f, 1.48f), V(.74f, .17f, .5f), .06f); // cab with its windows
        s.Paint(Canvas).Box(V(0, 1.53f, 1.35f), V(.5f, .03f, .36f), .03f).Paint(0xff9030, 1.2f).Ball(V(0, 1.62f, 1.4f), .09f); // sunroof and warning light
        // The tank's top is at 1.1 + .7 = 1.8, where the catwalk and the lids are placed. The
        // bands have a slightly larger radius, or they would vanish in the tank.
        s.Paint(Zinc).Disc(V(0, 1.1f, -.55f), .7f, 1.35f, .2f).Paint(0x9a4434).BothSides((s, z) => s.Disc(V(0, 1.1f, -.55f + .9f * z), .715f, .1f, 0)); // tank and bands
        s.Paint(Iron).Box(V(0, 1.8f, -.55f), V(.16f, .02f, 1.1f), 0); // catwalk
        return s.Paint(Ochre).BothSides((s, z) => s.Disc(V(0, 1.84f, -.55f + .45f * z), .22f, .05f, .02f, Upright)); // lids
    }

    [Model("wheel_chocks")]
    static Sculpt Chocks()
    {
        // Turned by 45 degrees about z, the square bar stands on its edge. Its centre is only .04
        // high, so the lower corner is under the ground and a wedge of about .2 remains visible.
        var s = Built().Paint(0x8c6c34).BothSides((s, x) => s.Box(V(.3f * x, .04f, .1f * x), V(.11f, .11f, .24f), .01f, V(0, 12 * x, 45))); // chocks
        return s.Paint(Iron).Ring(V(0, .02f, .3f), .26f, .018f, Upright); // rope
    }

    /// <summary>
    /// The second argument of Model arrives as the light's colour, so one method makes three
    /// models.
    /// </summary>
    [Model("edge_light_blue", 0x4c8cff), Model("edge_light_pale", 0xffe0a8), Model("edge_light_green", 0x40e090)]
    static Sculpt EdgeLight(uint light) => Built().Paint(Iron).Cone(default, V(0, .14f, 0), .17f, .1f).Paint(light, 1.6f).Ball(V(0, .2f, 0), .1f);

    /// <summary>A parachute spread on the ground. Its lines meet 2.4 units in front of it.</summary>
    [Model("chute_orange", 0x84503a), Model("chute_teal", 0x3c7478)]
    static Sculpt Parachute(uint cloth)
    {
        var s = Built();
        for (int i = -3; i <= 3; i++)
        {
            // At replaces the previous placement, so each gore starts again from the point where
            // the lines meet. The half turn makes local z run backwards, and i * 8 fans the gores
            // out from -24 to 24 degrees.
            s.At(V(0, 0, 2.4f), V(0, 180 + i * 8, 0));
            // The square of i makes the outer gores lower, shorter and nearer: the half height is
            // .32 in the middle and .176 at i = 3. The line ends at 2.3, inside each gore.
            s.Paint(i % 2 == 0 ? cloth : 0x847a64).Ball(V(0, .02f, 3.3f - i * i * .03f), V(.46f, .32f - i * i * .016f, 1.3f - i * i * .04f)); // a gore
            s.Paint(0x847a64).Cone(V(0, .2f, 0), V(0, .05f, 2.3f), .012f, .012f); // line of the parachute
        }
        return s;
    }

    /// <summary>
    /// Two nested BothSides give the four corners. The centre is as high as the radius, so wheels
    /// of any size touch y = 0.
    /// </summary>
    static Sculpt Wheels(this Sculpt s, float x, float z, float radius) =>
        s.Paint(0x22242a).BothSides((s, right) => s.BothSides((s, front) => s.Disc(V(x * right, radius, z * front), radius, radius * .4f, .03f, Across)));

    /// <summary>
    /// The case is built around its own centre, so at.Y must be .11 for one on the ground. This
    /// overwrites the caller's placement, and the last At(default) returns to the model's origin
    /// for the parts that follow.
    /// </summary>
    static Sculpt Case(this Sculpt s, Vector3 at, float turn, uint paint)
    {
        s.At(at, V(0, turn, 0)).Paint(paint).Box(default, V(.23f, .11f, .34f), .05f);
        s.Paint(0x2c2420).BothSides((s, z) => s.Box(V(0, 0, .19f * z), V(.235f, .115f, .02f), 0)); // straps
        return s.Paint(Canvas).Box(V(.06f, .11f, 0), V(.07f, .005f, .08f), 0, V(0, 20, 0)).At(default); // label
    }
}
