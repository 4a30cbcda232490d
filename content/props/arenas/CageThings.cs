/*
 * Builds the parts of a football cage: fence, goal, changing room doors, bench, ball and unlit
 * floodlights. Each Model method returns one finished sculpt made from Thing, and mirrored parts
 * are written once and placed by BothSides, which passes 1 and -1. Nets and wire are thin tilted
 * boxes whose lengths and angles are matched to the bars around them, so a change of a frame's
 * size has to be carried over to them.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The football cage and its floodlights.</summary>
static class CageThings
{
    const uint Frame = 0x3c5048,
        Exit = 0x48e08c;

    /// <summary>Two units of mesh.</summary>
    [Model("cage_mesh")]
    static Sculpt Mesh()
    {
        // There is a post at the left end only, because the next piece in a row supplies the one
        // at the right.
        var s = Thing().Paint(Frame).Box(V(-1, 1, 0), V(.06f, 1, .06f), 0); // post
        s.Box(V(0, 1.96f, 0), V(1, .035f, .035f), 0).Box(V(0, .1f, 0), V(1, .1f, .05f), 0); // rails
        // Each pair of wires crosses at its middle. At 21 degrees a wire covers y .19 to 1.97,
        // from rail to rail, and its ends lie .34 to the side, right above and below its
        // neighbours' middles.
        for (int i = 0; i < 6; i++)
            s.Paint(0x5c6c68).BothSides((s, x) => s.Box(V(-.84f + i * .34f, 1.08f, 0), V(.011f, .95f, .011f), 0, V(0, 0, 21 * x))); // wire
        return s;
    }

    /// <summary>The door to the changing rooms, with a lit sign.</summary>
    [Model("cage_exit_home", 0x38647c), Model("cage_exit_away", 0x84603c)]
    static Sculpt ChangingRoom(uint color)
    {
        var s = Thing().Paint(0x101416).Box(V(0, 1.1f, -1.6f), V(1.2f, 1.1f, 1.55f), 0); // dark inside of the room
        s.Paint(0x5c6464).BothSides((s, x) => s.Box(V(1.35f * x, 1.15f, -1.6f), V(.17f, 1.15f, 1.7f), .02f)); // walls
        // Nine strips, .32 wide and .34 apart, run from x -1.36 to 1.36; odd ones are darker.
        for (int i = 0; i < 9; i++)
            s.Paint(Darker(color, i % 2 * .22f)).Box(V(-1.36f + i * .34f, 2.36f, -1.6f), V(.16f, .06f, 1.78f), 0); // roof in the colours of the team
        s.Paint(0x1c3c30).Box(V(0, 2.68f, .12f), V(.95f, .3f, .06f), .02f).Paint(Exit, 1.3f).Box(V(0, 2.68f, .19f), V(.86f, .22f, .02f), 0); // sign
        // The sign's layers end at z .18, .21 and .23, so that the symbols lie on top of the lit
        // face.
        s.Paint(0xe8f4ec, .8f).Box(V(-.5f, 2.68f, .22f), V(.16f, .15f, .01f), 0).Box(V(.25f, 2.68f, .22f), V(.32f, .035f, .01f), 0); // door and arrow on the sign
        // Still in the white of the line before. The two strokes tilt in opposite directions and
        // meet near x .56, at the end of the shaft, as an arrow head that points along x.
        s.BothSides((s, y) => s.Box(V(.47f, 2.68f + .07f * y, .22f), V(.12f, .03f, .01f), 0, V(0, 0, -40 * y)));
        s.BothSides(
            (s, x) =>
            {
                // Frame has to be painted again for each side, as the wires below change the
                // paint. Posts at 1.56 and 2.32 are .38 from the middle of the gate at 1.94, which
                // is also the half length of its bars.
                s.Paint(Frame).Box(V(1.56f * x, 1, .02f), V(.05f, 1, .05f), 0).Box(V(2.32f * x, 1, .02f), V(.04f, .94f, .04f), 0); // gates, opened against the fence
                s.Box(V(1.94f * x, 1.92f, .02f), V(.38f, .04f, .04f), 0).Box(V(1.94f * x, .12f, .02f), V(.38f, .06f, .04f), 0);
                for (int i = -1; i <= 1; i++)
                    s.Paint(0x5c6c68).BothSides((s, way) => s.Box(V(1.94f * x + i * .24f, 1.02f, .02f), V(.011f, .92f, .011f), 0, V(0, 0, 12 * way)));
            }
        );
        return s.Paint(Exit, .5f).Box(V(0, 2.44f, -1.6f), V(.06f, .02f, 1.6f), 0); // light along the ridge of the roof
    }

    /// <summary>A goal in a gap of the fence that is six units wide.</summary>
    [Model("cage_goal")]
    static Sculpt Goal()
    {
        const uint post = 0xb0b0a8;
        var s = Thing()
            .Paint(post, .12f)
            .BothSides((s, x) => s.Cone(V(2.1f * x, 0, 0), V(2.1f * x, 1.7f, 0), .08f, .08f).Cone(V(2.1f * x, 0, -1.2f), V(2.1f * x, 1.7f, 0), .04f, .04f));
        s.Cone(V(-2.1f, 1.7f, 0), V(2.1f, 1.7f, 0), .08f, .08f).Cone(V(-2.1f, .04f, -1.2f), V(2.1f, .04f, -1.2f), .04f, .04f); // crossbar and ground bar
        s.Paint(Frame)
            .BothSides(
                (s, x) =>
                {
                    // These pieces go from x 2.12 to 3 and close the gap between the posts and the
                    // six units' ends.
                    s.Box(V(2.56f * x, 1.94f, -.05f), V(.44f, .035f, .035f), 0).Box(V(2.56f * x, .1f, -.05f), V(.44f, .1f, .05f), 0); // fence beside the goal
                    for (int i = -1; i <= 1; i++)
                        s.BothSides((s, way) => s.Box(V(2.56f * x + i * .28f, 1.06f, -.05f), V(.011f, .93f, .011f), 0, V(0, 0, 14 * way)));
                }
            );
        s.Paint(0x74787c);
        // At 35 degrees a strand of half length 1.02 runs from the crossbar, near z 0 and y 1.7,
        // down to the ground bar at z -1.2. Another depth or height of the goal needs another
        // angle and length.
        for (int i = -6; i <= 6; i++)
            s.Box(V(i * .33f, .85f, -.6f), V(.012f, 1.02f, .012f), 0, V(35, 0, 0)); // net
        // The cross strands follow the same slope: the first is at y .29 and z -1, the fifth at y
        // 1.45 and z -.2.
        for (int i = 1; i < 6; i++)
            s.Box(V(0, i * .29f, -1.2f + i * .2f), V(2.1f, .012f, .012f), 0);
        return s;
    }

    /// <summary>A floodlight without power.</summary>
    [Model("cage_floodlight")]
    static Sculpt Floodlight()
    {
        var s = Thing().Paint(Frame).Cone(default, V(0, 4.4f, 0), .14f, .08f).Box(V(0, 4.4f, 0), V(.9f, .05f, .05f), 0); // mast and arm
        // The glass is moved by .08 down and .1 forward, which is the direction of a lamp tilted
        // by 40 degrees. Both have to change together with the angle, or the glass leaves the
        // housing.
        for (int i = -1; i <= 1; i++)
            s.Paint(Rubber)
                .Box(V(i * .6f, 4.3f, .14f), V(.25f, .2f, .12f), .03f, V(40, 0, 0))
                .Paint(0x54606c)
                .Box(V(i * .6f, 4.22f, .24f), V(.2f, .15f, .02f), 0, V(40, 0, 0)); // dead lamps
        return s;
    }

    /// <summary>The bench for substitutes.</summary>
    [Model("cage_bench")]
    static Sculpt Bench()
    {
        var s = Thing()
            .Paint(Pine)
            .Box(V(0, .42f, 0), V(1.3f, .05f, .24f), .02f)
            .Paint(Frame)
            .BothSides((s, x) => s.Box(V(1.1f * x, .2f, 0), V(.05f, .2f, .2f), 0));
        // The seat's top is at .47, so the bibs and the bottle start there or just above.
        s.Paint(0xb0503c).Box(V(-.7f, .56f, 0), V(.24f, .08f, .2f), .05f).Paint(0x38647c).Box(V(.1f, .54f, 0), V(.22f, .06f, .2f), .05f, V(0, 20, 0)); // bibs
        return s.Paint(Cream).Drum(.8f, 0, .09f, .47f, .75f); // bottle
    }

    [Model("football")]
    static Sculpt Ball()
    {
        var s = Thing().Paint(0xb0b0a8).Ball(V(0, .24f, 0), .24f).Paint(Rubber);
        // The patches are balls that stick out of the white one: this one ends at .49, above its
        // top at .48. The five around the side use the same Rubber paint.
        s.Ball(V(0, .44f, 0), V(.1f, .05f, .1f));
        foreach (var (_, at) in Around(5, .19f))
            s.Ball(V(at.X, .28f, at.Z), V(.075f, .075f, .075f));
        return s;
    }
}
