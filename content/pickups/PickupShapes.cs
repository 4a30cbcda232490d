/*
 * Sculpts the models that pickups show, registered under names that the tables and builders in
 * Pickups refer to. Each method starts from New, which sets a common level of detail, and adds
 * shapes. The sculpt is a pen with state: Paint, Blend, At and the cutting mode hold for the
 * shapes that follow until they are set again, so moving a line can change its colour, softness or
 * place. Signs and labels lie in the same place as the body but are slightly thicker, which makes
 * them stand out on the front and the back.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The models of pickups. They stand on y = 0.</summary>
static class PickupShapes
{
    static Sculpt New() => new Sculpt().Detail(.035f, .014f).Blend(.006f);

    [Model("prop_heart")]
    static Sculpt Heart()
    {
        var s = New();
        // The wide blend melts the two lobes into one body. Both cones end at the same point, (0,
        // .13, 0), and so form the tip.
        s.Blend(.05f)
            .Paint(0xff3a4a, .25f)
            .BothSides((s, d) => s.Ball(V(.115f * d, .42f, 0), V(.145f, .14f, .1f)).Cone(V(.12f * d, .36f, 0), V(0, .13f, 0), .11f, .03f)); // lobes
        // Outside BothSides, so the glint is on one lobe. The narrow blend keeps its edge sharp.
        s.Blend(.004f).Paint(0xffd0d0, .3f).Ball(V(-.14f, .47f, .075f), V(.04f, .03f, .03f)); // glint
        return s;
    }

    [Model("prop_medkit")]
    static Sculpt Medkit()
    {
        var s = New();
        s.Paint(0xf4f4ee, .1f).Box(V(0, .28f, 0), V(.28f, .2f, .13f), .05f); // case
        s.Paint(0x8a9098).Box(V(0, .51f, 0), V(.1f, .025f, .03f), .02f); // handle
        // Two crossed bars with a half depth of .145 against the case's .13, so the cross stands
        // out by .015 on both faces.
        s.Paint(0xe8302e, .25f).Box(V(0, .28f, 0), V(.12f, .04f, .145f), .01f).Box(V(0, .28f, 0), V(.04f, .12f, .145f), .01f); // cross
        return s;
    }

    /// <summary>Looks like the pickup's icon.</summary>
    [Model("prop_shield")]
    static Sculpt Shield()
    {
        // Plate draws into this sculpt, and the thicker field goes over the rim: .05 against .035,
        // with the ridge at .058.
        var s = New().Faceted();
        Plate(0xc4d0dc, .25f, .035f); // rim
        Plate(0x2f8ae0, .19f, .05f); // field
        return s.Paint(0x8fd0ff, .3f).Box(V(0, .36f, 0), V(.022f, .2f, .058f), 0); // ridge

        // A box forms the upper part and a square turned by 45 degrees the point. Half the
        // square's side is half * .707, so its corners lie at a distance of half from the centre
        // and meet the box's sides. For the rim, half = .25: the box spans y .3 to .6 and the
        // point ends at y .05. The square is .001 thinner, so that the two faces don't coincide.
        void Plate(uint paint, float half, float thick) =>
            s.Paint(paint, .15f)
                .Box(V(0, .3f + half * .6f, 0), V(half, half * .6f, thick), .015f)
                .Box(V(0, .3f, 0), V(half * .707f, half * .707f, thick - .001f), .015f, V(0, 0, 45));
    }

    /// <summary>
    /// Draws one cartridge that leans by this many degrees about the base of its case.
    /// </summary>
    static Sculpt Round(this Sculpt s, float x, float lean)
    {
        s.At(V(x, .08f, 0), V(0, 0, lean)).Paint(0xe0a83a, .15f).Cone(default, V(0, .24f, 0), .065f, .065f); // case
        s.Paint(0xd8583a, .2f).Cone(V(0, .28f, 0), V(0, .4f, 0), .058f, .012f); // bullet
        // Back to the model's own axes, or the clip and the next shapes would be placed relative
        // to this cartridge.
        s.At(default);
        return s;
    }

    [Model("prop_rounds")]
    static Sculpt Rounds()
    {
        var s = New();
        s.Round(-.17f, 0).Round(0, 0).Round(.17f, 0);
        // Reaches to x = .26, just past the outer cases, which end at .17 + .065 = .235.
        s.Paint(0x3a4048).Box(V(0, .17f, 0), V(.26f, .04f, .075f), .02f); // clip
        return s;
    }

    /// <summary>
    /// The outer two lean in opposite directions, by 32 degrees.
    /// </summary>
    [Model("prop_fan")]
    static Sculpt Fan() => New().Round(-.12f, 32).Round(0, 0).Round(.12f, -32);

    /// <summary>Looks like the pickup's icon.</summary>
    [Model("prop_power")]
    static Sculpt Power()
    {
        var s = New();
        // The tilted axes hold for the rim and the bullet too, so their y runs along the cartridge
        // until At(default).
        s.At(V(.12f, .08f, 0), V(0, 0, 30)).Paint(0xb8642a, .15f).Cone(default, V(0, .28f, 0), .13f, .13f); // case
        s.Disc(V(0, .01f, 0), .15f, .025f, .01f, V(90, 0, 0)); // rim
        s.Blend(.03f).Paint(0xffc850, .4f).Cone(V(0, .33f, 0), V(0, .54f, 0), .12f, .03f); // bullet
        return s.At(default);
    }

    [Model("prop_flame")]
    static Sculpt Flame()
    {
        var s = New();
        // The wide blend also holds for the three tongues, which therefore grow out of the flame
        // without a seam.
        s.Blend(.06f).Paint(0xff5a1e, .5f).Ball(V(0, .2f, 0), V(.18f, .17f, .12f)); // flame
        s.Cone(V(0, .28f, 0), V(.03f, .58f, 0), .13f, .02f).Cone(V(-.1f, .24f, 0), V(-.17f, .44f, 0), .08f, .015f); // tongues
        s.Cone(V(.1f, .24f, 0), V(.19f, .4f, 0), .07f, .015f);
        // Narrower than the flame but deeper, .14 against .12, so it shows through on the front
        // and the back.
        s.Blend(.01f).Paint(0xffe05a, .8f).Ball(V(0, .17f, 0), V(.1f, .12f, .14f)); // core
        return s;
    }

    [Model("prop_boot")]
    static Sculpt Boot()
    {
        var s = New();
        s.Blend(.05f).Paint(0x2f8fe0, .1f).Cone(V(0, .5f, -.06f), V(0, .18f, -.05f), .1f, .1f); // shaft
        s.Cone(V(0, .12f, -.05f), V(0, .1f, .2f), .1f, .085f); // foot
        s.Blend(.006f).Paint(0xffffff).Box(V(0, .03f, .07f), V(.1f, .03f, .23f), .025f); // sole
        s.Box(V(0, .54f, -.06f), V(.115f, .03f, .115f), .02f); // cuff
        // The sign of d mirrors the wings. They run towards negative z, away from the toe at z =
        // .2.
        s.BothSides(
            (s, d) =>
            {
                s.Paint(0xffe45a, .4f).Cone(V(.1f * d, .3f, -.08f), V(.14f * d, .42f, -.36f), .05f, .015f); // wings
                s.Cone(V(.1f * d, .24f, -.08f), V(.13f * d, .28f, -.32f), .04f, .012f);
            }
        );
        return s;
    }

    [Model("prop_syringe")]
    static Sculpt Syringe()
    {
        var s = New();
        // From here on y runs along the syringe, with 0 at its middle. The needle's tip at -.38
        // comes to a height of .32 - .38 * cos 35° = .009, just above the ground, so a longer
        // needle needs a higher middle.
        s.At(V(0, .32f, 0), V(0, 0, -35)).Paint(0xc06aff, .6f).Cone(V(0, -.14f, 0), V(0, .12f, 0), .085f, .085f); // barrel
        s.Paint(0xe8eef4).Cone(V(0, .13f, 0), V(0, .17f, 0), .1f, .1f).Cone(V(0, -.17f, 0), V(0, -.2f, 0), .09f, .05f); // caps
        s.Cone(V(0, -.2f, 0), V(0, -.38f, 0), .014f, .006f).Cone(V(0, .18f, 0), V(0, .3f, 0), .03f, .03f); // needle and plunger
        s.Disc(V(0, .32f, 0), .09f, .02f, .01f, V(90, 0, 0)); // thumb rest
        s.At(default);
        return s;
    }

    /// <summary>Looks like the pickup's icon. The model is pale, so that it can be tinted.</summary>
    [Model("prop_chip")]
    static Sculpt Chip()
    {
        // The parts share this middle and grow in depth, .045 for the teeth, .055 for the hollow
        // and .068 for the sight, so that each shows above the one before.
        var middle = V(0, .34f, 0);
        var s = New().Faceted().Paint(0xf4f7fb, .25f);
        s.Box(middle, V(.215f, .215f, .045f), .035f).Box(middle, V(.215f, .215f, .044f), .035f, V(0, 0, 45)); // eight teeth
        s.Paint(0x5c6678).Disc(middle, .15f, .055f, .01f); // hollow
        return s.Paint(0xffffff, .7f).Box(middle, V(.1f, .028f, .068f), .01f).Box(middle, V(.028f, .1f, .068f), .01f); // sight
    }

    /// <summary>Looks like the pickup's icon.</summary>
    [Model("prop_bolt")]
    static Sculpt Bolt()
    {
        var s = New().Paint(0x4fd0ff, .6f);
        for (int half = 0; half < 2; half++)
        {
            // The second pass turns the same two boxes by 180 degrees about the middle, which
            // makes the halves match.
            s.At(V(0, .36f, 0), V(0, 0, half * 180));
            // The cutting mode must end first: the previous pass left it on, and the second line
            // would be cut away instead of added.
            s.EndCut().Box(V(-.03f, -.12f, 0), V(.09f, .23f, .055f), .005f, V(0, 0, -39)); // a line from the centre outwards
            // Deeper than the line, .1 against .055, so the cut goes right through.
            s.BeginCut().Box(V(-.21f, -.2f, 0), V(.12f, .19f, .1f), 0, V(0, 0, -12)); // pointed end
        }
        return s.EndCut().At(default);
    }

    /// <summary>Looks like the pickup's icon.</summary>
    [Model("prop_medal")]
    static Sculpt Medal()
    {
        var middle = V(0, .24f, 0);
        var s = New().Faceted();
        // The two bands differ in depth, .024 and .016, so their faces don't coincide where they
        // overlap.
        s.BothSides((s, d) => s.Paint(d > 0 ? 0x3a86e8u : 0xe8483au, .2f).Box(V(.09f * d, .54f, 0), V(.065f, .18f, .02f + .004f * d), 0, V(0, 0, -22 * d))); // ribbon
        s.Paint(0xffc83a, .3f).Disc(middle, .21f, .04f, .02f); // rim
        s.Paint(0xe08a1e, .2f).Disc(middle, .16f, .045f, 0); // field
        // Five bars, 72 degrees apart. Each reaches from -.01 to .13 along its own axis, so they
        // overlap in the middle and stay inside the field of .16.
        for (int point = 0; point < 5; point++)
            s.At(middle, V(0, 0, point * 72)).Paint(0xfff6d8, .5f).Box(V(0, .06f, 0), V(.024f, .07f, .052f), 0); // star
        return s.At(default);
    }

    [Model("prop_bread")]
    static Sculpt Bread()
    {
        var s = New();
        s.Blend(.03f).Paint(0xd8924a).Ball(V(0, .2f, 0), V(.32f, .15f, .16f)); // loaf
        // The outer cuts sit .02 lower and tilt by 20 degrees to follow the curve of the loaf.
        s.Blend(.006f).Paint(0xf8dca0).Box(V(-.13f, .32f, 0), V(.02f, .03f, .1f), .015f, V(0, 20, 20)); // cuts
        s.Box(V(0, .34f, 0), V(.02f, .03f, .1f), .015f, V(0, 20, 0));
        s.Box(V(.13f, .32f, 0), V(.02f, .03f, .1f), .015f, V(0, 20, -20));
        return s;
    }

    /// <summary>
    /// The upper log sets no paint and takes the brown of the lower two. Those lie at z = -.12 and
    /// .12 with a radius of .11, so the upper one rests over the gap between them.
    /// </summary>
    [Model("prop_wood")]
    static Sculpt Wood() =>
        New()
            .BothSides((s, d) => s.Paint(0x8a5a34).Cone(V(-.28f, .13f, .12f * d), V(.28f, .13f, .12f * d), .11f, .11f))
            .Cone(V(-.28f, .32f, 0), V(.28f, .32f, 0), .11f, .11f)
            .BothSides(
                (s, d) =>
                    s.Paint(0xe8c08a)
                        .Disc(V(.38f * d, .32f, 0), .085f, .015f, .01f, V(0, 90, 0))
                        .Disc(V(.38f * d, .13f, .12f), .085f, .015f, .01f, V(0, 90, 0))
                        .Disc(V(.38f * d, .13f, -.12f), .085f, .015f, .01f, V(0, 90, 0))
            );

    [Model("prop_stone")]
    static Sculpt Stone()
    {
        var s = New();
        s.Blend(.02f).Paint(0xa8a8b0).Box(V(-.08f, .17f, 0), V(.2f, .16f, .17f), .05f, V(0, 20, 8)); // large
        s.Paint(0x8a8c98).Box(V(.18f, .12f, .06f), V(.13f, .12f, .13f), .04f, V(0, -25, 0)); // small
        return s;
    }

    [Model("prop_iron")]
    static Sculpt Iron()
    {
        var s = New();
        // The bars leave a gap of .06 in the middle, which the upper bar covers.
        s.Paint(0x9ab0c4, .05f).BothSides((s, d) => s.Box(V(0, .1f, .14f * d), V(.27f, .08f, .11f), .03f)); // lower bars
        s.Paint(0xc0d4e4, .08f).Box(V(0, .27f, 0), V(.27f, .08f, .11f), .03f); // upper bar
        return s;
    }

    [Model("prop_water")]
    static Sculpt Water()
    {
        var s = New();
        s.Blend(.03f).Paint(0x4ab0f0, .25f).Cone(V(0, .14f, 0), V(0, .34f, 0), .14f, .13f); // bottle
        s.Cone(V(0, .44f, 0), V(0, .52f, 0), .055f, .05f); // neck
        s.Blend(.004f).Paint(0xffffff).Cone(V(0, .56f, 0), V(0, .6f, 0), .06f, .06f); // cap
        // Its radius of .147 is a little more than the bottle's .14, or the label would be hidden
        // inside.
        s.Disc(V(0, .25f, 0), .147f, .06f, .01f, V(90, 0, 0)); // label
        return s;
    }

    /// <summary>Medicine for the camp. It doesn't heal the hero, so nothing on it is red.</summary>
    [Model("prop_pills")]
    static Sculpt Pills()
    {
        var s = New();
        s.Paint(0xf08a28).Disc(V(0, .22f, 0), .18f, .22f, .04f, V(90, 0, 0)); // jar
        // Both are wider than the jar's .18, so they wrap around it.
        s.Paint(0xffffff).Disc(V(0, .48f, 0), .195f, .05f, .015f, V(90, 0, 0)).Disc(V(0, .21f, 0), .187f, .1f, .006f, V(90, 0, 0)); // lid and label
        // Lies on the lid, whose top is at .48 + .05 = .53, and is meant to be seen from above.
        return s.Paint(0x2fae5e).Box(V(0, .53f, 0), V(.13f, .015f, .04f), .005f).Box(V(0, .53f, 0), V(.04f, .015f, .13f), .005f); // cross
    }

    [Model("prop_photo")]
    static Sculpt Photo()
    {
        var s = New();
        s.Paint(0xf8f4e8, .1f).Box(V(0, .34f, 0), V(.21f, .25f, .02f), .01f); // card
        // Leaves a margin of .13 below and .05 above, as on an instant photograph. Hill and sun
        // are deeper still, so they show on the sky.
        s.Paint(0x6ab0d8, .2f).Box(V(0, .38f, 0), V(.16f, .16f, .028f), .01f); // sky
        s.Paint(0x4a8a4a, .1f).Ball(V(-.04f, .27f, 0), V(.1f, .06f, .034f)); // hill
        s.Paint(0xffd86a, .4f).Ball(V(.08f, .46f, 0), V(.035f, .035f, .034f)); // sun
        return s;
    }
}
