/*
 * Gives the road props their common ground: two kinds of fresh sculpt, two rotations for discs,
 * and the walls and roof of gabled buildings. It also models things that repeat along a road.
 * Walls and Roof are called separately but have to fit, since the steps of the gable follow the
 * pitch of the roof.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The things along all roads. Rails and fences are four units long.</summary>
static class Roadside
{
    /// <summary>
    /// Rotations in degrees. The axis of a disc runs along z by default; Upright turns it to y, as
    /// for a tower, and Across to x, as for a wheel.
    /// </summary>
    public static readonly Vector3 Upright = V(90, 0, 0),
        Across = V(0, 90, 0);

    public static Sculpt Built() => new Sculpt().Faceted();

    /// <summary>
    /// The blend is only a start: the fir, for example, sets its own afterwards.
    /// </summary>
    public static Sculpt Grown(float cell = .11f) => new Sculpt().Detail(cell).Blend(.04f);

    /// <summary>A gable roof whose ridge runs along z.</summary>
    public static void Roof(this Sculpt s, float ridge, float halfWidth, float halfLength, float thick = .07f)
    {
        // The gable steps in Walls rely on this value: .12 up for .185 inwards is a slope of .649,
        // the tangent of 33 degrees. Changing it here alone would open gaps or let the steps stick
        // out.
        const float pitch = 33;
        var (sin, cos) = MathF.SinCos(pitch * MathF.PI / 180);
        // The middle of a slab lies halfway between ridge and eaves. Half the thickness is added
        // to its half length, so that the two slabs overlap at the ridge.
        s.BothSides(
            (s, d) =>
                s.Box(
                    V(halfWidth / 2 * d, ridge - halfWidth / 2 * sin / cos, 0),
                    V(halfWidth / 2 / cos + thick / 2, thick, halfLength),
                    .02f,
                    V(0, 0, -pitch * d)
                )
        );
    }

    /// <summary>The walls and gables below a <see cref="Roof"/>.</summary>
    public static void Walls(this Sculpt s, float height, float halfWidth, float halfLength)
    {
        s.Box(V(0, height / 2, 0), V(halfWidth, height / 2, halfLength), .03f);
        // Five steps form the slope. Their corners aim at a ridge of about height + .72 *
        // halfWidth. For the beach hut that is 1.6 + .69 = 2.29, close to the 2.27 it passes to
        // Roof, so the corners end inside the thickness of the roof.
        for (int i = 0; i < 5; i++)
            s.Box(V(0, height + halfWidth * .12f * (i + .5f), 0), V(halfWidth * (.93f - .185f * i), halfWidth * .06f, halfLength), .005f);
    }

    [Model("guard_rail")]
    static Sculpt GuardRail()
    {
        var s = Built();
        s.Paint(0xc4ccd6).Box(V(0, .55f, 0), V(.05f, .13f, 2), .03f); // rail
        // Posts at -1 and 1 stay two units apart across the joint with the next rail.
        s.Paint(0x6a727e).Box(V(-.09f, .34f, -1), V(.06f, .36f, .06f), .02f).Box(V(-.09f, .34f, 1), V(.06f, .36f, .06f), .02f); // posts
        return s.Paint(0xff5a3a, .6f).Box(V(-.03f, .72f, 1), V(.07f, .05f, .03f), .01f); // reflector
    }

    [Model("field_fence")]
    static Sculpt FieldFence()
    {
        var s = Built();
        s.Paint(0xe8dcc4).Box(V(0, .72f, 0), V(.03f, .07f, 2), .01f).Box(V(0, .38f, 0), V(.03f, .07f, 2), .01f); // boards
        return s.Paint(0xc8b898).Box(V(0, .48f, -1), V(.08f, .48f, .08f), .02f).Box(V(0, .48f, 1), V(.08f, .48f, .08f), .02f); // posts
    }

    [Model("telegraph_pole")]
    static Sculpt TelegraphPole()
    {
        var s = Built();
        s.Paint(0x6a4a32).Cone(default, V(0, 4, 0), .12f, .09f).Box(V(0, 3.6f, 0), V(.6f, .05f, .05f), .01f); // pole and arm
        return s.BothSides(
            (s, d) =>
            {
                s.Paint(0xe8eef0).Cone(V(.48f * d, 3.66f, 0), V(.48f * d, 3.78f, 0), .06f, .04f); // insulator
                // The wires of neighbouring poles meet when the poles stand 16 units apart.
                s.Paint(0x3a3438).Box(V(.48f * d, 3.8f, 0), V(.012f, .012f, 8), .005f); // wire, half of the way to the next pole on each side
            }
        );
    }

    [Model("snow_pole")]
    static Sculpt SnowPole()
    {
        var s = Built();
        // The bands are .4 high and touch, up to 1.6. The factor i % 2 gives shine only to the
        // orange ones.
        for (int i = 0; i < 4; i++)
            s.Paint(i % 2 == 0 ? 0x2a2c34u : 0xff6a2au, .4f * (i % 2)).Box(V(0, .2f + .4f * i, 0), V(.05f, .2f, .05f), .01f); // a band
        return s;
    }
}
