/*
 * Builds the generator in two states, whole and broken, on the same Housing. Housing makes the
 * base, body, vents and straps in a given colour; Whole then adds the light, cap and warning
 * signs, and Broken a burnt top, bent pipes and embers. A change to Housing's measures moves the
 * ground under both, since their parts are placed by fixed heights.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The generator that the hero has to guard.</summary>
static class Generator
{
    const uint Yellow = 0xffd24a;

    [Model("generator")]
    static Sculpt Whole()
    {
        var s = Housing(0x3f7fa6);
        s.Blend(.01f).Paint(0x7df0ff, 1.6f).Disc(V(0, 1.45f, 0), .40f, .30f, .08f, V(90, 0, 0)); // light
        // The heights follow on: the housing ends at 1.15, the light at 1.75 and the cap at 1.95,
        // which is where the bolt is laid.
        s.Paint(0x2d3238).Disc(V(0, 1.85f, 0), .50f, .10f, .05f, V(90, 0, 0)); // cap
        Bolt(s.Paint(Yellow, 1), (across, along) => V(across, 1.95f, along), 1); // sign on the top, visible from above
        foreach (int d in (int[])[1, -1])
        {
            s.Paint(Yellow, .3f).Box(V(0, .68f, .68f * d), V(.33f, .33f, .04f), .05f); // warning plates
            // Multiplying across by -d turns the drawing round with the side, so the bolt reads
            // the same from front and back instead of mirrored on one of them.
            Bolt(s.Paint(0x2d3238), (across, along) => V(-across * d, .68f + along, .72f * d), .7f);
        }
        return s;
    }

    [Model("generator_broken")]
    static Sculpt Broken()
    {
        var s = Housing(0x4a4f55);
        s.Blend(.05f).Paint(0x1c1e21).Ball(V(.1f, 1.2f, .1f), V(.42f, .18f, .38f)); // burnt top
        s.Cone(V(-.2f, 1.1f, 0), V(-.75f, 1.7f, .2f), .09f, .04f).Cone(V(.2f, 1.1f, -.2f), V(.5f, 1.55f, -.5f), .07f, .03f); // bent pipes
        s.Paint(0xff5a1e, .7f).Ball(V(.1f, 1.32f, .1f), V(.14f, .06f, .12f)); // embers
        return s;
    }

    /// <summary>A lightning symbol on a surface, which is given by a function.</summary>
    static void Bolt(Sculpt s, Func<float, float, Vector3> on, float size)
    {
        // The bolt is three cones: tip to left, left to right, right to the other tip. Size scales
        // the points but not the thickness, so a smaller bolt looks fatter.
        Vector3 left = on(-.15f * size, -.03f * size),
            right = on(.15f * size, .03f * size);
        s.Cone(on(.1f * size, .36f * size), left, .045f, .075f).Cone(left, right, .07f, .07f).Cone(right, on(-.1f * size, -.36f * size), .075f, .045f);
    }

    static Sculpt Housing(uint paint)
    {
        var s = new Sculpt().Detail(.04f, .025f).Blend(.02f);
        s.Paint(0x2d3238).Box(V(0, .12f, 0), V(.85f, .12f, .85f), .05f); // base
        s.Blend(.06f).Paint(paint).Box(V(0, .65f, 0), V(.66f, .50f, .66f), .12f); // housing
        s.Blend(.01f)
            .BothSides(
                (s, a) =>
                {
                    s.Paint(0xd8dde0).Disc(V(.70f * a, .65f, 0), .30f, .06f, .03f, V(0, 90, 0)); // vents
                    s.Paint(0x2d3238).Box(V(.5f * a, .65f, 0), V(.05f, .53f, .70f), .02f); // straps
                }
            );
        return s;
    }
}
