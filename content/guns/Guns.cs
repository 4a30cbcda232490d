/*
 * Holds the colours, the starting shape and the grip that gun models share, along with sculptures
 * of several complete guns. Each sculpture starts from Gun() and chains shapes onto it; Paint sets
 * the colour for what follows until the next Paint. The minigun is registered whole and also as
 * separate body and barrels, and the same two methods build all three, so they cannot drift apart.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Guns lie with the grip at 0 and the barrel along z. At the height of a thumb each has to be known by its outline and one colour.</summary>
static class Guns
{
    /// <summary>
    /// These have to stay constants, because Grip uses Dark as a default argument and C# demands a
    /// compile-time value there.
    /// </summary>
    public const uint Steel = 0x3a4048, Dark = 0x22262b, Light = 0x9aa6b4, Wood = 0xa8642c;

    /// <summary>
    /// Returns a new Sculpt each time. Shapes are added to the object in place, so a shared one
    /// would collect the parts of every gun.
    /// </summary>
    public static Sculpt Gun() => new Sculpt().Detail(.016f, .008f).Melt(.003f);

    /// <summary>
    /// The last .03 of the barrel is covered by a second cylinder of radius .020 over .014, which
    /// makes the muzzle visible in the outline.
    /// </summary>
    [Sculpture("ak47")]
    static Sculpt Rifle() => Gun()
        .Paint(0x343b42).Box(V(0, 0, .05f), V(.034f, .048f, .17f), .012f)
        .Paint(0xb0702e).Box(V(0, 0, -.20f), V(.026f, .04f, .09f), .012f).Box(V(0, 0, .27f), V(.026f, .030f, .07f), .012f)
        .Paint(0xd9a02c).Box(V(0, -.10f, .08f), V(.022f, .075f, .032f), .01f, V(-14, 0, 0))
        .Paint(0x22262b).Box(V(0, -.075f, -.05f), V(.016f, .045f, .022f), .008f, V(18, 0, 0))
        .Paint(0x1b1f24).Cone(V(0, .012f, .30f), V(0, .012f, .50f), .014f, .014f).Cone(V(0, .012f, .47f), V(0, .012f, .50f), .020f, .020f)
        .Paint(0x49c6e8).Box(V(0, .07f, .04f), V(.012f, .016f, .05f), .008f);

    /// <summary>
    /// The barrels lie at x = .018 and -.018 with a radius of .018, so they just touch in the
    /// middle.
    /// </summary>
    [Sculpture("shotgun")]
    static Sculpt Shotgun() => Gun()
        .Paint(0x3a4048).Box(V(0, 0, 0), V(.036f, .05f, .12f), .014f)
        .Paint(0x8a4a24).Box(V(0, -.02f, -.2f), V(.028f, .05f, .11f), .02f, V(-6, 0, 0)).Box(V(0, -.03f, .22f), V(.034f, .026f, .09f), .02f)
        .Sides((s, d) => s.Paint(0x22262b).Cone(V(.018f * d, .012f, .1f), V(.018f * d, .012f, .48f), .018f, .018f));

    /// <summary>
    /// The barrels are added to the very Sculpt that the body returns, which joins both in one
    /// shape.
    /// </summary>
    [Sculpture("mg")]
    static Sculpt Minigun() => MinigunBarrels(MinigunBody());
    /// <summary>
    /// The posts of the handle stand at z = -.06 + .09 * d, which is .03 and -.15, under the ends
    /// of the bar.
    /// </summary>
    [Sculpture("mg_body")]
    static Sculpt MinigunBody() => Gun().Paint(0x4a545e).Disc(V(0, 0, -.06f), .085f, .12f, .03f).Paint(0x22262b).Box(V(0, .13f, -.06f), V(.018f, .016f, .1f), .012f).Sides((s, d) => s.Box(V(0, .10f, -.06f + .09f * d), V(.014f, .03f, .014f), .01f))
        .Paint(0xd9a02c).Box(V(.09f, -.07f, -.04f), V(.06f, .06f, .07f), .02f);
    /// <summary>
    /// A fresh shape without the body. The barrels are centred on the z axis, so they can turn
    /// about it without wobbling.
    /// </summary>
    [Sculpture("mg_barrels")]
    static Sculpt MinigunBarrels() => MinigunBarrels(Gun());

    /// <summary>
    /// Changes the Sculpt it is given and returns the same one, so that the caller can go on
    /// chaining.
    /// </summary>
    static Sculpt MinigunBarrels(Sculpt s)
    {
        for (int i = 0; i < 6; i++)
        {
            // Six barrels lie 60 degrees apart on a circle of .045. Neighbouring centres are
            // therefore also .045 apart, which leaves .015 between barrels of radius .015.
            float a = i * MathF.Tau / 6;
            s.Paint(0x2a2f35).Cone(V(MathF.Cos(a) * .045f, MathF.Sin(a) * .045f, .04f), V(MathF.Cos(a) * .045f, MathF.Sin(a) * .045f, .46f), .015f, .015f);
        }
        // The barrels reach out to .045 + .015 = .06, so discs of .07 and .068 enclose them and
        // look like clamps.
        return s.Paint(0x6a757f).Disc(V(0, 0, .36f), .07f, .018f, .01f).Disc(V(0, 0, .16f), .068f, .014f, .01f);
    }

    /// <summary>A grip that leans back.</summary>
    public static Sculpt Grip(this Sculpt s, float z = -.05f, uint color = Dark) => s.Paint(color).Box(V(0, -.085f, z), V(.018f, .055f, .024f), .009f, V(18, 0, 0));

    [Sculpture("scatter")]
    static Sculpt Scatter()
    {
        var s = Gun().Paint(0x3f7a4a).Box(V(0, 0, 0), V(.045f, .055f, .13f), .018f).Paint(Dark).Box(V(0, -.01f, -.19f), V(.022f, .034f, .08f), .012f).Grip()
            .Paint(0xe8c23a).Box(V(0, -.10f, .07f), V(.030f, .06f, .04f), .012f);
        // The barrels start at x = i * .018 and end at i * .062, so the outer ones spread from
        // .036 to .124. The collar starts at .0605 because that is where the slanted barrel has
        // got to at z = .39.
        for (int i = -2; i <= 2; i++) s.Paint(Dark).Cone(V(i * .018f, .005f, .1f), V(i * .062f, .005f, .40f), .017f, .021f).Paint(0xe8c23a).Cone(V(i * .0605f, .005f, .39f), V(i * .062f, .005f, .405f), .026f, .026f);
        return s;
    }

    /// <summary>
    /// Grip sets the paint too, so barrel, muzzle and legs after it stay dark until Steel is
    /// chosen. The lens at z = .178 sits just in front of the scope, which ends at .17, and so
    /// remains visible.
    /// </summary>
    [Sculpture("awp")]
    static Sculpt Sniper() => Gun()
        .Paint(0x5b7a46).Box(V(0, -.005f, .02f), V(.027f, .04f, .17f), .016f).Cone(V(0, -.02f, -.16f), V(0, -.055f, -.36f), .030f, .036f).Paint(Dark).Box(V(0, -.055f, -.39f), V(.026f, .055f, .016f), .01f).Grip(-.07f)
        .Cone(V(0, .012f, .16f), V(0, .012f, .74f), .013f, .012f).Box(V(0, .012f, .755f), V(.028f, .020f, .035f), .008f)
        .Sides((s, d) => s.Cone(V(.01f * d, -.02f, .30f), V(.08f * d, -.15f, .34f), .008f, .008f))
        .Paint(Steel).Cone(V(0, .098f, -.09f), V(0, .098f, .12f), .026f, .026f).Cone(V(0, .098f, .12f), V(0, .098f, .17f), .028f, .040f).Box(V(0, .06f, .02f), V(.010f, .03f, .05f), .005f)
        .Paint(0xff5a3a, 1.2f).Disc(V(0, .098f, .178f), .030f, .006f, .004f);
}
