/*
 * Builds the station furniture, the train cars and a few things to pick up. Each method starts
 * with Built, adds painted shapes and returns the result, and the Model attributes supply a colour
 * where one shape has several variants. At places and tilts the parts that follow, so methods that
 * go on with untilted parts call At(default) first. The colours at the top are shared with
 * Diggings. Thin details are set a little way out of the surface behind them, because they would
 * be hidden inside it otherwise.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The furniture of the stations, and their train. Everything stands on y = 0 and looks along z.</summary>
static class Metro
{
    public const uint Iron = 0x2c3038,
        Steel = 0x8c949c,
        Cream = 0xbcb69e,
        Livery = 0xb04434,
        Tube = 0xd8f4e8;

    /// <summary>The distance between the centres of two coupled cars.</summary>
    public const float Coupled = 8.4f;

    /// <summary>
    /// The colour goes to the glazed courses and the capital; the other parts look alike in all
    /// variants.
    /// </summary>
    [Model("metro_pillar_green", 0x2f7462), Model("metro_pillar_red", 0x8c3a40), Model("metro_pillar_yellow", 0xa87c34)]
    static Sculpt Pillar(uint glaze)
    {
        var s = Built().Paint(Iron).Box(V(0, .1f, 0), V(.62f, .1f, .62f), .03f); // plinth
        // Courses 0 to 2 and 6 are glazed and 3 to 5 are cream. They are .3 apart and .29 high,
        // which leaves a joint of .01.
        for (int i = 0; i < 7; i++)
            s.Paint(i is < 3 or 6 ? glaze : Cream).Box(V(0, .35f + i * .3f, 0), V(.5f, .145f, .5f), .04f); // courses
        s.Paint(glaze).Box(V(0, 2.38f, 0), V(.62f, .08f, .62f), .04f); // capital
        s.Paint(0x484650).Box(V(0, 2.46f, 0), V(.46f, .03f, .46f), 0); // the cut
        // A web and two flanges form the end of a girder in the shape of an I.
        s.Paint(0x74584a).Box(V(0, 2.54f, 0), V(.04f, .1f, .26f), 0).BothSides((s, z) => s.Box(V(0, 2.54f, .26f * z), V(.26f, .1f, .04f), 0)); // girder
        return s.Paint(Tube, 1.3f).BothSides((s, z) => s.Box(V(0, 1.9f, .53f * z), V(.3f, .05f, .04f), .02f)); // tubes
    }

    [Model("turnstiles")]
    static Sculpt Turnstiles()
    {
        var s = Built();
        for (int i = -1; i <= 1; i++)
        {
            // The axes move to this stand, so the lid, light, slot and arms below use the same
            // numbers for all three.
            s.At(V(i * 1.15f, 0, 0)).Paint(Steel).Box(V(0, .48f, 0), V(.2f, .48f, .7f), .08f); // stand
            s.Paint(Iron).Box(V(0, .96f, 0), V(.15f, .02f, .6f), .01f); // lid
            s.Paint(i == 0 ? 0xff6848u : 0x58f0a0u, 1.3f).Box(V(0, .99f, -.35f), V(.09f, .015f, .09f), 0, V(0, 45, 0)); // light
            s.Paint(0xb89840).Box(V(0, .99f, .2f), V(.08f, .012f, .14f), 0); // slot
            // The last stand has no passage beyond it and gets no arms: three stands make two
            // gates. The arms reach x = .85, short of the next stand's side at .95.
            if (i < 1)
                foreach (var tip in (Vector3[])[V(.85f, .75f, 0), V(.55f, .4f, .4f), V(.55f, .4f, -.4f)])
                    s.Paint(0xb8c0c8).Cone(V(.2f, .72f, 0), tip, .04f, .04f); // arms
        }
        return s;
    }

    /// <summary>
    /// Both machines share this shape and differ only in the colour of the case.
    /// </summary>
    [Model("ticket_machine", Livery), Model("snack_machine", 0x3c6898)]
    static Sculpt Machine(uint paint)
    {
        var s = Built().Paint(paint).Box(V(0, .85f, 0), V(.55f, .85f, .36f), .06f); // case
        s.Paint(Iron).Box(V(0, 1.72f, -.04f), V(.42f, .02f, .22f), 0).Box(V(0, .35f, .35f), V(.32f, .1f, .03f), .02f); // lid and tray
        for (int i = -2; i <= 2; i++)
            s.Paint(Steel).Box(V(i * .15f, 1.75f, -.04f), V(.03f, .012f, .17f), 0); // vents
        // The front of the case is at z = .36, and the screen ends at .38.
        s.Paint(0xa0e0d8, .8f).Box(V(-.12f, 1.2f, .35f), V(.32f, .3f, .03f), .02f); // screen
        for (int i = 0; i < 4; i++)
            s.Paint(0xe0b858, .5f).Box(V(.37f, .9f + i * .18f, .36f), V(.07f, .05f, .03f), 0); // buttons
        return s;
    }

    [Model("metro_seats")]
    static Sculpt Seats()
    {
        var s = Built().Paint(Iron).Box(V(0, .3f, 0), V(1.15f, .04f, .06f), 0).BothSides((s, x) => s.Box(V(.9f * x, .15f, 0), V(.05f, .15f, .26f), 0)); // beam and feet
        // Seats stand .6 apart, so the first and the last are directly above the feet at x = -.9
        // and .9. The third has a darker colour.
        for (int i = 0; i < 4; i++)
            s.Paint(i == 2 ? 0x985028u : 0xb86c30u)
                .Box(V(-.9f + i * .6f, .4f, .04f), V(.26f, .05f, .27f), .05f)
                .Box(V(-.9f + i * .6f, .7f, -.26f), V(.26f, .26f, .04f), .04f, V(-12, 0, 0)); // shells
        return s.Paint(Cream).Box(V(-.32f, .47f, .06f), V(.2f, .012f, .15f), 0, V(0, 25, 0)); // a newspaper
    }

    [Model("line_map")]
    static Sculpt LineMap()
    {
        var s = Built().Paint(Iron).BothSides((s, x) => s.Box(V(.85f * x, .5f, 0), V(.05f, .5f, .2f), 0)); // legs
        // The tilt lasts to the end of the method, so the lines and stations lie on the board
        // without any sums of their own.
        s.At(V(0, 1.15f, 0), V(-40, 0, 0)).Box(default, V(1, .62f, .05f), .03f).Paint(Cream, .3f).Box(V(0, 0, .02f), V(.92f, .54f, .04f), 0); // board
        foreach (var (color, y, slant) in (ReadOnlySpan<(uint, float, float)>)[(Livery, .1f, 22), (0x2f8468, -.05f, -28), (0x3c6898, -.22f, 0)])
        {
            s.Paint(color, .3f).Box(V(0, y, .06f), V(.8f, .035f, .01f), 0, V(0, 0, slant)); // a line
            // The limit of .7 leaves room for rounding in the sum, so the fourth station at .66 is
            // not lost.
            for (float x = -.66f; x < .7f; x += .44f)
                s.Paint(Iron).Disc(V(x, y + x * MathF.Tan(float.DegreesToRadians(slant)), .07f), .055f, .01f, 0); // stations of the line
        }
        return s;
    }

    /// <summary>A departures display that has stopped at one minute.</summary>
    [Model("sign_departures")]
    static Sculpt Departures()
    {
        var s = Built().Paint(Steel).Cone(default, V(0, 2.2f, 0), .08f, .06f); // post
        s.At(V(0, 2.3f, .1f), V(-25, 0, 0)).Paint(Iron).Box(default, V(.95f, .32f, .1f), .04f); // case
        // Two rows of six places. Place 4 stays empty as a space, and place 5 gets a narrow bar
        // that reads as a 1.
        for (int i = 0; i < 12; i++)
            if (i % 6 != 4)
                s.Paint(0xffa838, 1.4f).Box(V(.7f - i % 6 * .28f, .12f - i / 6 * .24f, .1f), V(i % 6 == 5 ? .03f : .1f, .07f, .01f), 0); // letters
        return s;
    }

    [Model("lamp_metro")]
    static Sculpt Lamp()
    {
        var s = Built().Paint(Iron).Disc(V(0, .1f, 0), .2f, .1f, .04f, Upright).Cone(default, V(0, 2.7f, 0), .08f, .05f); // foot and post
        s.Paint(0xa08448).Ring(V(0, 2.66f, 0), .14f, .04f, Upright).Ball(V(0, 3.2f, 0), .07f); // collar and knob
        // The globe spans y = 2.66 to 3.18, so it overlaps both the collar and the knob and leaves
        // no gap.
        return s.Paint(0xffecc0, 1.4f).Ball(V(0, 2.92f, 0), .26f); // globe
    }

    /// <summary>Two flights of steps that rise along z.</summary>
    [Model("metro_escalator")]
    static Sculpt Escalator()
    {
        var s = Built();
        // Three balustrades enclose two flights. Their tilt of 20 degrees matches the steps, which
        // rise .17 for every .46 along z.
        for (int i = -1; i <= 1; i++)
        {
            s.At(V(i * 1.7f, 1.35f, 0), V(-20, 0, 0)).Paint(Steel).Box(default, V(.26f, .5f, 2.9f), .12f); // balustrade
            s.Paint(0x16181c).BothSides((s, x) => s.Box(V(.19f * x, .5f, 0), V(.06f, .04f, 2.85f), .03f)); // handrails
            for (float z = -2; z < 3; z += 2)
                s.Paint(0xffecc0, 1.3f).Ball(V(0, .6f, z), .12f); // lamps
        }
        // Without this the steps would be built in the tilted axes of the last balustrade.
        s.At(default);
        for (int i = 0; i < 12; i++)
        {
            // Centre and half height grow together, so each step is a solid block from the floor
            // to y = .16 + .17 * i. One block is wide enough for both flights.
            s.Paint(0x50545c).Box(V(0, .08f + i * .085f, -2.5f + i * .46f), V(1.6f, .08f + i * .085f, .23f), 0); // step
            // Lies just above the step and passes its front face by .01, so it shows from the
            // front as well.
            s.Paint(0xa88c3c).Box(V(0, .165f + i * .17f, -2.7f + i * .46f), V(1.6f, .01f, .04f), 0); // edge of the step
        }
        return s;
    }

    [Model("metro_kiosk", 0x2f7462), Model("metro_kiosk_red", 0x8c3a40)]
    static Sculpt Kiosk(uint paint)
    {
        var s = Built().Paint(paint).Box(V(0, .95f, -.2f), V(1.4f, .95f, .7f), .04f); // booth
        s.Paint(0xffd890, .8f).Box(V(0, 1.2f, .5f), V(1.15f, .35f, .02f), 0); // hatch
        // Strips .38 apart with half widths of .19 touch and make a striped roof, which slopes
        // down towards the counter.
        for (int i = 0; i < 8; i++)
            s.Paint(i % 2 == 0 ? paint : Cream).Box(V(-1.33f + i * .38f, 2, -.2f), V(.19f, .04f, .85f), .02f, V(8, 0, 0)); // roof
        s.Paint(0x6c5038).Box(V(0, .35f, .78f), V(1.3f, .35f, .28f), .02f); // counter
        uint[] covers = [Cream, 0xb05850, 0x5080a8, Cream, 0xb89c48];
        // The sixth magazine starts the covers again. The term i * 7 % 12 - 6 gives turns of -6,
        // 1, -4, 3, -2 and 5 degrees, which looks untidy but is the same in every build.
        for (int i = 0; i < 6; i++)
            s.Paint(covers[i % 5]).Box(V(-1.05f + i * .42f, .76f, .8f), V(.17f, .025f, .22f), 0, V(22, i * 7 % 12 - 6, 0)); // magazines
        return s;
    }

    [Model("briefcases")]
    static Sculpt Briefcases()
    {
        // The case, its locks and its handle share these turned axes; the umbrella and the hat
        // come after the reset.
        var s = Built().At(V(-.3f, .08f, 0), V(0, 20, 0)).Paint(0x74482c).Box(default, V(.36f, .08f, .26f), .04f); // case
        s.Paint(0xb89850).BothSides((s, x) => s.Box(V(.2f * x, .08f, .18f), V(.04f, .01f, .06f), 0)).Paint(Iron).Ring(V(0, 0, .28f), .1f, .025f, Upright); // locks and handle
        s.At(default).Paint(0x38486c).Cone(V(.2f, .08f, -.5f), V(.75f, .05f, .3f), .09f, .02f).Paint(0x94744c).Ring(V(.1f, .05f, -.68f), .09f, .025f, Upright); // umbrella
        return s.Paint(0x40404c).Disc(V(-.3f, .02f, -.7f), .26f, .02f, 0, Upright).Ball(V(-.3f, .08f, -.7f), .17f); // hat
    }

    [Model("busker")]
    static Sculpt Busker()
    {
        // The two discs overlap, as their radii add up to .56 and their centres are .36 apart, and
        // so form the waisted body.
        var s = Built().Paint(0xb87c3c).Disc(V(0, .08f, 0), .32f, .08f, .02f, Upright).Disc(V(0, .08f, .36f), .24f, .08f, .02f, Upright); // guitar
        s.Paint(0x30201c)
            .Disc(V(0, .16f, .26f), .09f, .01f, 0, Upright)
            .Box(V(0, .15f, .85f), V(.05f, .03f, .42f), 0)
            .Box(V(0, .17f, -.08f), V(.12f, .01f, .03f), 0); // sound hole, neck and bridge
        s.Paint(Iron).Box(V(.85f, .06f, .3f), V(.32f, .06f, .75f), .06f, V(0, 14, 0)); // case
        // The same centre and turn as the case, but smaller and .01 higher, so a dark edge stays
        // around the lining.
        return s.Paint(0x6c2c48).Box(V(.85f, .11f, .3f), V(.26f, .02f, .68f), .02f, V(0, 14, 0)); // lining of the case
    }

    /// <summary>
    /// One car of the train. The gangways reach z = 4.2 at both ends, half of Coupled, so those of
    /// coupled cars meet; change the two together.
    /// </summary>
    [Model("metro_car", Livery), Model("metro_car_rust", 0x64483c)]
    static Sculpt Car(uint paint)
    {
        // The colour decides whether the car has power: only Livery lights the windows and
        // headlamps, and any other colour leaves them dark.
        float lit = paint == Livery ? .9f : 0;
        var s = Built().Paint(Iron).Box(V(0, .3f, 0), V(.95f, .22f, 3.7f), .03f).Box(V(0, .9f, 0), V(.5f, .7f, 4.2f), 0); // frame and gangways
        s.Paint(paint).Box(V(0, .85f, 0), V(1.2f, .45f, 4), .12f).Paint(Cream).Box(V(0, 1.65f, 0), V(1.17f, .45f, 3.98f), .12f); // body
        s.Paint(0x70767e).Box(V(0, 2.1f, 0), V(1.1f, .2f, 3.9f), .2f); // roof
        s.Paint(paint).BothSides((s, x) => s.Box(V(.72f * x, 2.29f, 0), V(.07f, .02f, 3.6f), 0)); // stripes of the roof
        for (int i = -2; i <= 2; i++)
        {
            s.Paint(0x484c56).Disc(V(0, 2.34f, i * 1.5f), .4f, .06f, .03f, Upright).Paint(Steel).Disc(V(0, 2.42f, i * 1.5f), .2f, .03f, .02f, Upright); // ventilator
            // Even places get windows and odd ones doors, so the order along the car is window,
            // door, window, door, window. Comparing with 0 also works for negative i, where -1 % 2
            // is -1.
            if (i % 2 == 0)
                s.Paint(lit > 0 ? 0xffdc98u : 0x20282cu, lit).Box(V(0, 1.62f, i * 1.45f), V(1.19f, .26f, .62f), .03f); // windows
            else
                s.Paint(Steel).Box(V(0, 1.2f, i * 1.45f), V(1.22f, .78f, .62f), 0).Paint(0x14161c).Box(V(0, 1.18f, i * 1.45f), V(1.23f, .72f, .36f), 0); // doors, ajar
        }
        s.Paint(0x20282c).Box(V(0, 1.62f, 0), V(.85f, .26f, 4), .03f); // windscreens
        return s.Paint(0xffecc0, lit * 2).BothSides((s, x) => s.BothSides((s, z) => s.Ball(V(.8f * x, .9f, 4 * z), .12f))); // headlamps
    }

    [Model("prop_ticket")]
    static Sculpt Ticket()
    {
        // All parts stay in these tilted axes, so the ticket leans as a whole.
        var s = Built().At(V(0, .32f, 0), V(-35, 0, 12));
        s.Paint(0xffb040, .5f).Box(default, V(.34f, .21f, .015f), .01f); // card
        // The hole is a dark disc and not a real opening. Like the stripe it is thicker than the
        // card and shows on both sides.
        s.Paint(0x4a3020).Box(V(0, -.1f, 0), V(.34f, .035f, .02f), 0).Disc(V(.24f, .1f, 0), .04f, .02f, 0); // stripe and hole
        return s.Paint(0xfff4dc, .5f).Box(V(-.08f, .08f, 0), V(.18f, .045f, .02f), 0); // name
    }

    [Model("prop_battery")]
    static Sculpt Battery()
    {
        // The battery is built along z, and the turn of -65 degrees raises its pole end. Cell, cap
        // and pole overlap by .01 to .02, so no gaps appear.
        var s = Built().At(V(0, .32f, 0), V(-65, 0, 0));
        s.Paint(0x48c860, .4f).Disc(V(0, 0, -.08f), .15f, .19f, .02f); // cell
        s.Paint(GoalMarks.Gold, .4f).Disc(V(0, 0, .19f), .152f, .09f, .02f); // cap
        return s.Paint(0xe0e8f0, .3f).Disc(V(0, 0, .3f), .06f, .04f, .01f); // pole
    }

    /// <summary>A blanket over two rows of seats, with a pot as a helmet.</summary>
    [Model("blanket_fort")]
    static Sculpt Fort()
    {
        var s = Built().Paint(0x94744c).BothSides((s, x) => s.Box(V(.95f * x, .35f, 0), V(.3f, .35f, .8f), .02f)); // cartons
        // Five strips .36 apart form the blanket in alternating colours, each placed by moving the
        // axes along z.
        for (int i = 0; i < 5; i++)
            s.At(V(0, 0, -.72f + i * .36f)).Paint(i % 2 == 0 ? 0x3c6898u : Cream).Roof(1.4f, 1.15f, .18f, .03f); // blanket
        // The reset puts the torch and everything after it back in the fort's own axes.
        s.At(default).Paint(0xffd890, 1.4f).Ball(V(0, .2f, .6f), .16f); // torch
        s.Paint(Steel).Cone(V(.9f, .7f, .7f), V(.9f, 2, .7f), .025f, .025f).Disc(V(-.6f, .12f, 1.1f), .2f, .12f, .03f, Upright); // pole and pot
        return s.Paint(Livery).Box(V(.62f, 1.8f, .7f), V(.27f, .16f, .01f), 0); // flag
    }
}
