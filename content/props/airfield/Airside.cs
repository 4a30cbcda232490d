/*
 * Builds the standing objects of an airfield, such as its tower, hut, signs and lamps, and draws a
 * loudspeaker's portrait from one of these models. Each builder adds shapes to a Sculpt and
 * returns it; repeated parts come from loops whose index gives their place, turn or colour. At
 * sets the frame for the shapes after it until the next At. Boxes are given in half extents, so
 * parts in a row meet when the step is twice their size.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The airfield's masts, signs, fences and huts.</summary>
static class Airside
{
    const uint Iron = 0x30333a,
        Zinc = 0x8a9298,
        Plaster = 0xa89878,
        Orange = 0xb85c30,
        Pale = 0xbcb4a0;

    [Model("control_tower")]
    static Sculpt Tower()
    {
        var s = Built().Paint(Plaster).Box(V(0, .5f, 0), V(1.4f, .5f, 1.4f), .04f); // base
        // Each disc has a half height of .25 and the step is .5, so they stack without gaps from
        // the base at y = 1 up to 3.
        for (int i = 0; i < 4; i++)
            s.Paint(i % 2 == 0 ? Orange : Pale).Disc(V(0, 1.25f + i * .5f, 0), .85f, .25f, 0, Upright); // shaft
        s.Paint(Iron).Disc(V(0, 3.05f, 0), 1.45f, .06f, 0, Upright).Paint(Zinc).Ring(V(0, 3.4f, 0), 1.42f, .03f, Upright); // gallery and rail
        s.Paint(0x70c8b8, .8f).Cone(V(0, 3.1f, 0), V(0, 4.1f, 0), .95f, 1.2f); // cab
        for (int i = 0; i < 8; i++)
            s.At(default, V(0, i * 45, 0))
                .Paint(Iron)
                .Cone(V(0, 3.1f, .97f), V(0, 4.1f, 1.22f), .05f, .05f)
                .Paint(Zinc)
                .Cone(V(0, 4.18f, 1.25f), V(0, 4.46f, .3f), .03f, .03f); // mullion and seam
        s.At(default).Paint(0x56626a).Cone(V(0, 4.1f, 0), V(0, 4.45f, 0), 1.35f, .3f); // roof
        return s.Paint(Iron).Cone(V(0, 4.4f, 0), V(0, 4.8f, 0), .12f, .08f); // the radar's foot
    }

    [Model("radar_dish")]
    static Sculpt Radar()
    {
        var s = Built();
        // The square of the index bends the row of panels into a bowl: the outermost stand .27
        // farther forward, have a half height of .15 instead of .26 and are turned by 39 degrees.
        // Their half width of .13 exceeds half the step, so they overlap.
        for (int i = -3; i <= 3; i++)
            s.Paint(i % 2 == 0 ? Orange : Pale).Box(V(i * .24f, .25f, i * i * .03f), V(.13f, .26f - i * i * .012f, .03f), 0, V(-25, -i * 13, 0)); // dish
        return s.Paint(Iron).Cone(default, V(0, .25f, .65f), .04f, .03f).Ball(V(0, .27f, .65f), .08f); // horn
    }

    [Model("guard_hut")]
    static Sculpt GuardHut()
    {
        var s = Built().Paint(Plaster).Box(V(0, 1, 0), V(.9f, 1, 1.1f), .03f); // walls
        // Each box sticks out by .02 through two opposite walls and stays inside the other two, so
        // two boxes give windows on all four sides.
        s.Paint(0x34586c).Box(V(0, 1.4f, 0), V(.92f, .28f, .85f), 0).Box(V(0, 1.4f, 0), V(.68f, .28f, 1.12f), 0); // windows
        // i % 4 is the column and i / 4 the row. Adding the row shifts the pattern: tile 4 begins
        // the second row with 4 + 1 = 5, which is odd, so it differs from tile 0. Without that,
        // four columns would give stripes.
        for (int i = 0; i < 20; i++)
            s.Paint((i + i / 4) % 2 == 0 ? Orange : Pale).Box(V((i % 4 - 1.5f) * .52f, 2.05f, (i / 4 - 2) * .5f), V(.26f, .05f, .25f), 0); // chequered roof
        return s.Paint(Zinc).Box(V(.3f, 2.25f, .4f), V(.34f, .16f, .3f), .03f).Paint(Iron).Disc(V(.3f, 2.41f, .4f), .22f, .01f, 0, Upright); // cooler
    }

    /// <summary>A luggage scanner with a suitcase on its belt.</summary>
    [Model("luggage_scanner")]
    static Sculpt Scanner()
    {
        var s = Built().Paint(Zinc).Box(V(0, .25f, 0), V(.42f, .25f, 1.4f), .03f); // table
        for (int i = -6; i <= 6; i++)
            s.Paint(Iron).Box(V(0, .51f, i * .21f), V(.34f, .02f, .085f), .02f); // rollers
        s.Paint(0x3c7478).Box(V(0, .8f, .1f), V(.52f, .38f, .5f), .12f).Paint(0x1c1e24).Box(V(0, .75f, .1f), V(.34f, .22f, .51f), .03f); // tunnel
        s.Paint(0x60d8a0, .8f).Box(V(0, 1.18f, .1f), V(.3f, .015f, .24f), 0).Paint(Iron).Ring(V(0, 1.2f, .1f), .11f, .025f, Upright); // screen: a cup
        return s.Paint(0x8a4434).Box(V(0, .64f, -.8f), V(.24f, .11f, .33f), .05f, V(0, 10, 0)); // case
    }

    /// <summary>A departures board with cancelled flights.</summary>
    [Model("departure_board")]
    static Sculpt Departures()
    {
        var s = Built().Paint(Zinc).BothSides((s, x) => s.Box(V(1.05f * x, .7f, 0), V(.06f, .7f, .06f), 0)); // legs
        // The board leans back by 30 degrees. The frame stays set for the rows below, so their y
        // runs along the leaning face and their z out of it.
        s.At(V(0, 1.6f, 0), V(-30, 0, 0)).Box(default, V(1.3f, .8f, .07f), .04f).Paint(0x1c1e24).Box(V(0, 0, .02f), V(1.22f, .72f, .07f), 0); // frame and face
        for (int row = 0; row < 5; row++)
        {
            float y = .54f - row * .27f;
            // row * 2 % 3 yields 0, 2, 1, 0, 2, so the words have 4, 6, 5, 4 and 6 letters. Six
            // letters end at x = .09, clear of the red bar, which begins at -.28.
            for (int i = 0; i < 4 + row * 2 % 3; i++)
                s.Paint(Pale, .3f).Box(V(1.05f - i * .18f, y, .09f), V(.06f, .08f, .01f), 0); // where to
            s.Paint(0xe84830, .9f).Box(V(-.7f, y, .09f), V(.42f, .08f, .01f), 0); // cancelled
        }
        return s;
    }

    /// <summary>The loudspeakers through which the Chairman speaks.</summary>
    [Model("sign_speakers")]
    static Sculpt Speakers()
    {
        var s = Built().Paint(Zinc).Cone(default, V(0, 2.9f, 0), .08f, .06f); // mast
        for (int i = 0; i < 3; i++)
            s.At(V(0, 2.7f, 0), V(10, i * 120 + 60, 0))
                .Paint(Upagain.Blue)
                .Cone(default, V(0, 0, .55f), .07f, .24f)
                .Paint(Iron)
                .Disc(V(0, 0, .55f), .2f, .01f, 0); // a horn
        return s;
    }

    /// <summary>The picture of the Chairman in dialogues: a loudspeaker.</summary>
    [Model("chairman_speaker")]
    static Sculpt ChairmansSpeaker()
    {
        var s = new Sculpt().Detail(.02f).Blend(.01f).Paint(Zinc).Cone(default, V(0, 1.1f, 0), .08f, .08f); // mast
        s.Paint(Iron).Disc(V(0, 1.2f, -.2f), .2f, .16f, .05f); // driver
        s.Blend(.08f).Paint(Upagain.Blue).Cone(V(0, 1.2f, -.05f), V(0, 1.2f, .25f), .12f, .3f).Disc(V(0, 1.2f, .42f), .43f, .13f, .06f); // horn
        // The ball is carved out of the horn instead of being added. The lip and the tongue come
        // after EndCut, so they are solid again.
        s.Blend(.02f).BeginCut().Paint(0x1c3444).Ball(V(0, 1.2f, .62f), V(.38f, .38f, .36f)).EndCut(); // throat of the horn
        s.Blend(.004f).Paint(Upagain.Cream).Ring(V(0, 1.2f, .54f), .41f, .04f).Cone(V(0, 1.2f, .2f), V(0, 1.2f, .42f), .1f, .06f); // lip and tongue
        s.BothSides((s, x) => s.Box(V(.1f * x, .66f, .08f), V(.11f, .05f, .04f), .02f, V(0, 0, 28 * x))); // collar
        return s.Paint(0xc03030)
            .Ball(V(0, .62f, .12f), .06f)
            .Box(V(0, .38f, .11f), V(.065f, .2f, .025f), .02f)
            .Box(V(0, .2f, .11f), V(.07f, .07f, .025f), .01f, V(0, 0, 45)); // tie
    }

    /// <summary>
    /// The model is looked up by its name, which must stay the same as in the attribute above.
    /// </summary>
    [Sprite("UI/Dialogue/chairman_speaker", 512, 512)]
    static void Announcer(Brush b) => b.Model("chairman_speaker", 256, 280, 600, yaw: 28, pitch: 4);

    [Model("sign_windsock")]
    static Sculpt WindsockMast()
    {
        var s = Built().Paint(Plaster).Disc(V(0, .06f, 0), .3f, .06f, .02f, Upright); // foot
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? Orange : Pale).Disc(V(0, .3f + i * .56f, 0), .06f, .28f, 0, Upright); // mast
        return s;
    }

    /// <summary>The windsock points along x from the top of its mast.</summary>
    [Model("windsock")]
    static Sculpt Windsock()
    {
        var s = Built().Paint(Iron).Ring(V(.1f, 0, 0), .26f, .025f, Across); // hoop
        // A band begins with the radius at which the last one ended and is .05 of a step longer,
        // which closes the joints. The suffix u makes the conditional a uint; with plain literals
        // it would be an int, which does not convert implicitly.
        for (int i = 0; i < 5; i++)
            s.Paint(i % 2 == 0 ? 0xa04c28u : 0x9c9484u).Cone(Along(i), Along(i + 1.05f), .26f - i * .032f, .228f - i * .032f); // a band
        return s;

        // The sag grows with the square of the distance: the last band ends at 5.05, which is x =
        // 1.615 and .306 below the hoop's centre.
        static Vector3 Along(float band) => V(.1f + band * .3f, -band * band * .012f, 0);
    }

    [Model("lamp_flood")]
    static Sculpt Floodlight()
    {
        var s = Built().Paint(Orange).Cone(default, V(0, .7f, 0), .17f, .11f).Paint(Zinc).Cone(V(0, .7f, 0), V(0, 3.2f, 0), .08f, .06f); // mast
        s.Paint(Iron).Box(V(0, 3.15f, 0), V(.55f, .04f, .04f), 0); // crossbar
        for (int i = -1; i <= 1; i++)
            s.At(V(i * .4f, 3.15f, .14f), V(30, i * 18, 0))
                .Paint(0x56626a)
                .Box(default, V(.16f, .13f, .12f), .03f)
                .Paint(0xe8f0e0, 1.6f)
                .Box(V(0, 0, .12f), V(.13f, .1f, .02f), 0); // a lamp
        return s;
    }

    /// <summary>Two units of wire mesh. Where it runs up the screen, only the base is visible.</summary>
    [Model("mesh_fence")]
    static Sculpt Fence()
    {
        var s = Built().Paint(Plaster).Box(V(-1, .65f, 0), V(.06f, .65f, .06f), 0).Box(V(-1, 1.4f, -.1f), V(.04f, .17f, .04f), 0, V(-35, 0, 0)); // post
        s.Paint(Zinc).Box(V(0, 1.15f, 0), V(1, .02f, .02f), 0).Box(V(0, 1.5f, -.18f), V(1, .012f, .012f), 0); // wires
        // A wire with a half length of .62 that leans by 19 degrees reaches .2 to each side, half
        // the step of .4. So the ends of neighbours meet, and the mesh fills x = -1 to 1.
        for (int i = 0; i < 5; i++)
            s.Paint(0x6c747a).BothSides((s, x) => s.Box(V(-.8f + i * .4f, .58f, 0), V(.012f, .62f, .012f), 0, V(0, 0, 19 * x))); // mesh
        return s.BothSides((s, x) => s.Paint(x < 0 ? 0x94502cu : 0x948c7c).Box(V(.5f * x, .13f, 0), V(.49f, .13f, .17f), .04f)); // footing
    }
}
