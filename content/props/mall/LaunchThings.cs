/*
 * Builds the party's decoration: the fountain, the tins, the stage, a loudspeaker and the cup
 * ride. The methods are independent; each fills a new Thing() and returns it. Coffee is a drum
 * whose top lies slightly above the solid shape that holds it and whose radius is smaller, so the
 * wall or rim stays in view around it.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The decoration of the launch party for the coffee.</summary>
static class LaunchThings
{
    /// <summary>A fountain of coffee with a cup as large as a car.</summary>
    [Model("cup_fountain")]
    static Sculpt Fountain()
    {
        var s = Thing();
        s.Paint(Darker(Cream, .25f)).Drum(0, 0, 1.9f, 0, .36f).Ring(V(0, .38f, 0), 1.8f, .14f, Level); // saucer
        s.Paint(Brand).Ring(V(0, .47f, 0), 1.8f, .06f, Level); // line on the saucer
        s.Paint(Coffee).Drum(0, 0, 1.7f, .3f, .39f); // coffee in the saucer
        s.Paint(Brand).Ball(V(0, .95f, 0), V(1, .6f, 1)).Drum(0, 0, 1.02f, .95f, 1.6f).Ring(V(1.2f, 1.1f, 0), .36f, .11f); // cup and handle
        s.Paint(Cream).Ring(V(0, 1.6f, 0), .98f, .08f, Level); // lip
        s.Paint(0x58341c).Drum(0, 0, .94f, 1.5f, 1.62f); // coffee
        // The coins lie 1.42 from the middle, between the cup's wall at 1.02 and the coffee's edge
        // at 1.7. i % 3 shifts them by up to .16 along x, so they don't form a neat circle.
        foreach (var (i, at) in Around(9, 1.42f))
            s.Paint(Brass).Drum(at.X + i % 3 * .08f, at.Z, .07f, .38f, .405f); // wishes
        return s.Logo(V(0, 1.62f, 0), .62f, V(90, 0, 0));
    }

    [Model("sample_stand")]
    static Sculpt SampleStand()
    {
        var s = Thing();
        s.Paint(Brand).Box(V(0, .45f, 0), V(.95f, .45f, .42f), .08f); // counter
        s.Paint(Darker(Cream, .15f)).Box(V(0, .92f, 0), V(1.02f, .035f, .5f), .02f).Box(V(0, .5f, 0), V(.96f, .1f, .43f), .02f); // top and band
        s.Paint(Chrome).Drum(-.62f, 0, .25f, .95f, 1.5f).Ball(V(-.62f, 1.5f, 0), V(.25f, .12f, .25f)); // urn
        s.Paint(Rubber).Ball(V(-.62f, 1.64f, 0), .06f); // knob of the urn
        // The cups stand in rows of four; with 11 of them the last row, at z = .28, has only
        // three.
        for (int i = 0; i < 11; i++)
        {
            float x = -.1f + i % 4 * .27f,
                z = -.28f + i / 4 * .28f;
            s.Paint(Brand).Drum(x, z, .1f, .95f, 1.12f); // cup
            s.Paint(Coffee).Drum(x, z, .075f, 1.1f, 1.125f); // coffee
        }
        return s;
    }

    [Model("tin_pyramid")]
    static Sculpt Pyramid()
    {
        var s = Thing();
        // The layers have 9, 4 and 1 tins. Subtracting (side - 1) / 2f centres a layer: side 2
        // gives -.23 and .23. Dividing by a whole 2 would give 0 there and push the layer off the
        // middle.
        for (int floor = 0; floor < 3; floor++)
        for (int side = 3 - floor, i = 0; i < side * side; i++)
            s.Tin(V((i % side - (side - 1) / 2f) * .46f, floor * .44f, (i / side - (side - 1) / 2f) * .46f), .21f);
        return s;
    }

    [Model("tins_spilt")]
    static Sculpt Spilt()
    {
        var s = Thing();
        // The tins lie on their sides, so their origin is raised by the radius of .17. Starting
        // the tin at -.17 puts the pivot near its middle. The factor makes distances of .36, .6
        // and .84.
        foreach (var (i, at) in Around(5, .6f))
            s.At(at * (.6f + i % 3 * .4f) + V(0, .17f, 0), V(90, i * 77, 0)).Tin(V(0, -.17f, 0), .17f);
        return s;
    }

    /// <summary>The stage with a giant tin.</summary>
    [Model("launch_stage")]
    static Sculpt Platform()
    {
        var s = Thing();
        s.Paint(0x30283c).Box(V(0, .35f, 0), V(5, .35f, 2), .03f); // platform
        for (int i = 0; i < 20; i++)
        {
            s.Paint(Darker(Pine, .42f + i % 3 * .04f)).Box(V(-4.75f + i * .5f, .71f, 0), V(.235f, .02f, 1.95f), 0); // boards
            // Cones about .6 wide stand .5 apart, so they merge into folds. Odd ones end .02
            // lower, which keeps the overlapping tops out of one plane.
            s.Paint(Darker(0x84304c, i % 2 * .22f)).Cone(V(-4.75f + i * .5f, .7f, -1.4f), V(-4.75f + i * .5f, 4.2f - i % 2 * .02f, -1.4f), .3f, .28f); // curtain
            s.Paint(0xffd8a0, 1.2f).Ball(V(-4.75f + i * .5f, .74f, 1.95f), .07f); // footlights
        }
        s.Tin(V(0, .72f, -.1f), 1.3f).Logo(V(0, 3.44f, -.1f), .68f, V(-90, 0, 0));
        // The big tin's front is at z = -.1 + 1.3 = 1.2, so this logo stands .02 before it.
        s.Logo(V(0, 2.7f, 1.22f), .45f);
        s.BothSides((s, x) => s.Tin(V(2.4f * x, .72f, .2f), .55f).Tin(V(3.6f * x, .72f, .6f), .36f));
        return s.Paint(Chrome).Cone(V(1.4f, .7f, 1.5f), V(1.4f, 2, 1.5f), .025f, .02f).Paint(Rubber).Ball(V(1.4f, 2.05f, 1.5f), .08f); // microphone
    }

    [Model("loudspeaker")]
    static Sculpt Loudspeaker()
    {
        var s = Thing();
        s.Paint(0x343440).Box(V(0, .8f, 0), V(.55f, .8f, .45f), .04f); // case
        foreach (var (y, radius) in (ReadOnlySpan<(float, float)>)[(.5f, .36f), (1.22f, .22f)])
            s.Paint(Chrome).Ring(V(0, y, .45f), radius, .035f).Paint(0x14141a).Disc(V(0, y, .45f), radius, .02f, 0); // cones
        s.Paint(Chrome).BothSides((s, x) => s.Box(V(.5f * x, 1.6f, 0), V(.05f, .015f, .45f), 0)).Box(V(0, 1.62f, 0), V(.18f, .025f, .04f), 0); // edges and handle
        return s;
    }

    /// <summary>A children's ride with cups as seats.</summary>
    [Model("cup_ride")]
    static Sculpt Ride()
    {
        var s = Thing();
        s.Paint(0x4c3c68).Drum(0, 0, 1.9f, 0, .24f); // turntable
        // The count is even so that the two colours still alternate where the circle closes.
        foreach (var (i, at) in Around(18, 1.82f))
            s.Paint(i % 2 == 0 ? 0xff8ad0u : 0x8ae8f0u, 1).Ball(at + V(0, .26f, 0), .07f); // bulbs
        foreach (var (i, at) in Around(4, 1.12f))
        {
            s.Paint(i % 2 == 0 ? Brand : Darker(Pink, .2f)).Ball(at + V(0, .55f, 0), V(.52f, .32f, .52f)).Drum(at.X, at.Z, .53f, .55f, .88f); // cup
            s.Paint(Cream).Ring(at + V(0, .88f, 0), .5f, .05f, Level); // lip
            s.Paint(Coffee).Drum(at.X, at.Z, .47f, .8f, .89f); // seat
            s.Paint(Chrome).Drum(at.X, at.Z, .15f, .89f, .96f); // wheel
        }
        s.Paint(Brass).Ball(V(0, .8f, 0), V(.42f, .55f, .42f)).Ball(V(0, 1.42f, 0), .11f); // pot
        // The paint is still Brass. The spout's mouth at 1.3 is well above the cups, whose lips
        // end at .93.
        return s.Cone(V(.2f, .8f, .2f), V(.52f, 1.3f, .52f), .12f, .06f); // spout
    }
}
