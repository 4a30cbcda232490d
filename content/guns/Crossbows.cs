/*
 * Sculpts the five crossbow models. Bow makes what they share, the stock, limbs, string and loaded
 * bolt, from a few colours and the position of the right tip, and each model then adds its own
 * ornaments to the sculpture it returns. Those ornaments use fixed coordinates, so moving a tip
 * means moving them by hand.
 */
using static Vornic.Content.Guns;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>One stock and five kinds of bow.</summary>
static class Crossbows
{
    /// <param name="tip">Where the right end of the bow lies.</param>
    static Sculpt Bow(uint stock, uint limbs, uint bolt, Vector3 tip, float thick = .016f, float glow = 0)
    {
        // The bend of the right limb, just over halfway out; the left one mirrors it by
        // multiplying X by d. For Plain's tip at x .27 it lies at x .1485, z .27. A tip with a
        // smaller z sweeps the limb back, a larger one, like Fire's .36, sweeps it forward.
        var middle = V(tip.X * .55f, tip.Y + .005f, .27f);
        return Gun()
            .Paint(stock).Box(V(0, -.015f, .04f), V(.024f, .028f, .20f), .012f).Cone(V(0, -.02f, -.14f), V(0, -.05f, -.30f), .026f, .034f).Grip(-.06f)
            .Paint(Dark).Box(V(0, .018f, .08f), V(.012f, .008f, .17f), .004f)
            .Paint(limbs, glow).Sides((s, d) => s.Cone(V(0, 0, .25f), middle with { X = middle.X * d }, thick * 1.3f, thick).Cone(middle with { X = middle.X * d }, tip with { X = tip.X * d }, thick, thick * .6f))
            .Paint(0xf0ead8).Sides((s, d) => s.Cone(tip with { X = tip.X * d }, V(0, .022f, -.02f), .0055f, .0055f))
            .Paint(Wood).Cone(V(0, .034f, -.02f), V(0, .034f, .33f), .007f, .007f).Paint(bolt, glow).Cone(V(0, .034f, .33f), V(0, .034f, .40f), .020f, .003f);
    }

    [Sculpture("crossbow")]
    static Sculpt Plain() => Bow(0x8a5428, 0xc98a4a, 0xd8e0ea, V(.27f, 0, .16f)).Paint(0xd8a83a).Disc(V(0, 0, .25f), .034f, .03f, .012f);

    /// <summary>
    /// The flames sit at x .24, z .38, just ahead of the tip at .24, .36.
    /// </summary>
    [Sculpture("firecrossbow")]
    static Sculpt Fire() => Bow(0x5a2420, 0xe0502a, 0xffb030, V(.24f, .02f, .36f), .020f)
        .Sides((s, d) => s.Paint(0xffa030, 1.6f).Ball(V(.24f * d, .045f, .38f), V(.026f, .036f, .026f)).Cone(V(.24f * d, .06f, .38f), V(.245f * d, .13f, .36f), .020f, .004f)
            .Paint(0xff6a20, 1.2f).Cone(V(.13f * d, .02f, .28f), V(.14f * d, .085f, .27f), .016f, .003f))
        .Paint(0xffd050, 1.6f).Ball(V(0, .034f, .37f), .026f);

    [Sculpture("icecrossbow")]
    static Sculpt Ice() => Bow(0x3f6a9a, 0x9fe4ff, 0xd8f8ff, V(.26f, 0, .12f), .018f, .25f)
        .Sides((s, d) =>
        {
            s.Melt(.001f).Paint(0xd8f8ff, .5f);
            // Three icicles a side, each further out, further back and smaller: the first runs
            // from x .08, z .28 to z .41, the last from x .22, z .21 to z .31.
            for (int i = 0; i < 3; i++) s.Cone(V((.08f + i * .07f) * d, 0, .28f - i * .035f), V((.11f + i * .085f) * d, .01f, .41f - i * .05f), .022f - i * .002f, .002f);
        })
        .Paint(0x9fe4ff, .5f).Cone(V(0, .03f, .30f), V(0, .034f, .47f), .028f, .002f);

    [Sculpture("elecrossbow")]
    static Sculpt Electric()
    {
        var s = Bow(0x343b52, 0x5a6a8a, 0x8feaff, V(.22f, 0, .20f), .015f);
        return s.Sides((s, d) =>
        {
            // Coils turned 90 degrees about y so that the limb threads them, at x .07, .115 and
            // .16, on both sides of its bend at .121.
            for (int i = 0; i < 3; i++) s.Paint(0xffc83a).Ring(V((.07f + i * .045f) * d, .004f, .265f - i * .01f), .030f, .009f, V(0, 90, 0));
            s.Paint(0x8feaff, 2).Ball(V(.235f * d, 0, .20f), .036f);
        }).Paint(0x8feaff, 1.6f).Cone(V(0, .034f, .33f), V(0, .034f, .42f), .022f, .004f);
    }

    /// <summary>
    /// The charge, .044 in radius from z .31 to .39, swallows most of the ordinary bolt head. On
    /// the drum below, the yellow disc is .006 thicker than the red one and so shows on both faces.
    /// </summary>
    [Sculpture("boomcrossbow")]
    static Sculpt Explosive() => Bow(0x4a4f3a, Steel, 0xd8452c, V(.25f, 0, .22f), .024f)
        .Paint(0xd8452c).Cone(V(0, .040f, .31f), V(0, .040f, .39f), .044f, .044f).Paint(0xffd23a).Ring(V(0, .040f, .35f), .046f, .009f).Paint(Dark).Cone(V(0, .040f, .42f), V(0, .040f, .46f), .020f, .012f)
        .Paint(0xd8452c).Disc(V(0, -.085f, .09f), .062f, .036f, .014f, V(0, 90, 0)).Paint(0xffd23a).Disc(V(0, -.085f, .09f), .026f, .042f, .01f, V(0, 90, 0));
}
