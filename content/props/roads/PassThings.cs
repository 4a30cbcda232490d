/*
 * Models the fir, rock, snowman and chalet of the mountain road, which share one snow colour. On
 * the fir, the rock and the chalet, snow is a layer of separate shapes laid over the thing below,
 * so moving a part means moving its snow as well.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>The things along the mountain road.</summary>
static class PassThings
{
    const uint Snow = 0xf2f6ff;

    [Model("fir")]
    static Sculpt Fir()
    {
        var s = Grown(.12f).Blend(.02f);
        s.Paint(0x5a4030).Cone(default, V(0, 1, 0), .16f, .14f); // trunk
        for (int tier = 0; tier < 4; tier++)
        for (int i = 0; i < 7; i++)
        {
            // Half a step more per tier, about 26 degrees, puts the boughs above the gaps of the
            // tier below.
            var (sin, cos) = MathF.SinCos((i + tier * .5f) * MathF.Tau / 7);
            var (stem, tip) = (V(0, 1.35f + .6f * tier, 0), V(sin, 0, cos) * (1.05f - .22f * tier) + V(0, .7f + .68f * tier, 0));
            s.Paint(0x2a6a52).Cone(stem, tip, .34f - .05f * tier, .13f); // a bough
            // The snow ends at 62 percent of the bough, so the green tip stays bare. Its paint
            // also colours the top, which is added after the loops.
            s.Paint(Snow).Cone(stem + V(0, .16f, 0), Vector3.Lerp(stem, tip, .62f) + V(0, .15f, 0), .26f - .04f * tier, .12f); // snow on the branch
        }
        return s.Cone(V(0, 3.3f, 0), V(0, 3.75f, 0), .16f, .06f); // top
    }

    [Model("snow_rock")]
    static Sculpt Rock()
    {
        var s = Grown().Blend(.02f);
        s.Paint(0x6a7084).Box(V(0, .3f, 0), V(.75f, .55f, .6f), .2f, V(8, 20, 10)); // boulder
        return s.Paint(Snow).Ball(V(0, .78f, 0), V(.7f, .22f, .58f)); // snow cap of the boulder
    }

    [Model("snowman")]
    static Sculpt Snowman()
    {
        var s = Grown(.05f).Blend(.02f);
        s.Paint(Snow).Ball(V(0, .4f, 0), .5f).Ball(V(0, 1.05f, 0), .36f).Ball(V(0, 1.55f, 0), .26f); // three balls
        // The head and the middle ball overlap between 1.29 and 1.41, and the scarf hides that
        // neck. The smaller blend also holds for the shapes after it.
        s.Blend(.005f).Paint(0xe0403a).Ring(V(0, 1.34f, 0), .22f, .07f, Upright); // scarf
        s.Paint(0xff8a1e).Cone(V(0, 1.54f, .22f), V(0, 1.52f, .52f), .06f, .025f); // carrot
        s.Paint(0x2a2c34).Disc(V(0, 1.88f, 0), .18f, .14f, .03f, Upright); // pot
        return s.BothSides((s, d) => s.Paint(0x5a4030).Cone(V(.3f * d, 1.1f, 0), V(.45f * d, 1.2f, .6f), .045f, .035f)); // arms stretched out like a zombie's
    }

    [Model("chalet")]
    static Sculpt Chalet()
    {
        var s = Built();
        s.Paint(0x8a5a38).Walls(2, 2.2f, 2.3f);
        s.Paint(0x4a3424).Roof(3.5f, 2.7f, 2.7f);
        // The snow is .1 narrower and shorter than the roof on each side, which leaves a dark
        // edge. Its underside dips slightly into the roof, so no gap shows.
        s.Paint(Snow).Roof(3.7f, 2.6f, 2.6f, .12f);
        s.Paint(0x7a7c88).Box(V(1, 3.4f, -.8f), V(.28f, .6f, .28f), .03f); // chimney
        s.Paint(0x4a3424).Box(V(0, .8f, 2.32f), V(.42f, .8f, .04f), .01f); // door
        s.Paint(0xffc870, 1.4f).Box(V(0, 2.5f, 2.32f), V(.3f, .26f, .04f), .01f); // the attic's window
        // These windows keep the lit paint of the attic's window.
        return s.BothSides(
            (s, d) =>
            {
                s.Box(V(1.3f * d, 1.2f, 2.32f), V(.36f, .34f, .04f), .01f); // a front window
                s.Box(V(2.22f * d, 1.1f, 1), V(.04f, .34f, .4f), .01f).Box(V(2.22f * d, 1.1f, -1), V(.04f, .34f, .4f), .01f); // side windows
            }
        );
    }
}
