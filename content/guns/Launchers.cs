/*
 * Builds the shapes of five guns out of painted cones, boxes, balls, rings and discs, each
 * registered under the key in its attribute. Each method starts from the sculpt that Gun() returns
 * and adds to it in a chain. Order matters in that chain: Paint holds for the pieces after it
 * until the next Paint, and what stands between Cut and Fill hollows out what was built before.
 * The barrels point along +z, so a larger z is nearer to the mouth.
 */
using static Vornic.Content.Guns;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Guns with a wide mouth.</summary>
static class Launchers
{
    /// <summary>
    /// The two front cones meet at z .42 with the same radius, .066, so the warhead has no step at
    /// its widest point. Change one and the other has to follow.
    /// </summary>
    [Sculpture("rpg")]
    static Sculpt Rocket() => Gun()
        .Paint(0x5f6b3c).Cone(V(0, .02f, -.34f), V(0, .02f, .26f), .040f, .040f).Paint(Wood).Cone(V(0, .02f, -.14f), V(0, .02f, .06f), .050f, .050f)
        .Paint(0x5f6b3c).Cone(V(0, .02f, -.34f), V(0, .02f, -.45f), .042f, .070f).Grip(0).Grip(.14f)
        .Paint(0xd8452c).Cone(V(0, .02f, .30f), V(0, .02f, .42f), .050f, .066f).Cone(V(0, .02f, .42f), V(0, .02f, .56f), .066f, .010f).Paint(0xf4e2b0).Ring(V(0, .02f, .41f), .064f, .009f)
        .Paint(Dark).Box(V(-.06f, .07f, .04f), V(.014f, .03f, .03f), .006f);

    /// <summary>
    /// The steps of 2 make x and y take just -1 and 1, which gives four tubes at x ±.040 and y
    /// -.003 or .063. Each missile is added after Fill, or it would be carved away instead of
    /// filling its tube.
    /// </summary>
    [Sculpture("patriot")]
    static Sculpt Missiles()
    {
        var s = Gun().Paint(0xa2b0c0).Box(V(0, .03f, .02f), V(.082f, .068f, .21f), .014f).Paint(0x2f6ac0).Box(V(0, .03f, -.13f), V(.087f, .073f, .035f), .012f).Box(V(0, .03f, .17f), V(.087f, .073f, .018f), .010f).Grip(-.04f).Grip(.10f);
        for (int x = -1; x <= 1; x += 2)
            for (int y = -1; y <= 1; y += 2)
                s.Cut().Paint(Dark).Cone(V(x * .040f, .03f + y * .033f, .18f), V(x * .040f, .03f + y * .033f, .28f), .026f, .026f).Fill().Paint(0xff6a2a).Cone(V(x * .040f, .03f + y * .033f, .16f), V(x * .040f, .03f + y * .033f, .27f), .020f, .005f);
        return s.Paint(Dark).Box(V(0, .115f, .0f), V(.014f, .016f, .05f), .006f).Paint(0x5affa0, 1.3f).Ball(V(0, .120f, .055f), .013f);
    }

    /// <summary>
    /// The hollow runs from z .32 to .42, past the rim at .34, so the mouth stays open. The ball in
    /// it has a radius of .040 against .046 for the hollow, which leaves a gap of .006 all round.
    /// </summary>
    [Sculpture("bouncegun")]
    static Sculpt Bouncer() => Gun()
        .Paint(0xff8a2a).Box(V(0, 0, -.05f), V(.046f, .052f, .12f), .03f).Grip().Paint(Dark).Cone(V(0, .01f, .06f), V(0, .01f, .28f), .046f, .046f).Paint(0xff8a2a).Cone(V(0, .01f, .28f), V(0, .01f, .34f), .050f, .064f)
        .Cut().Paint(Dark).Cone(V(0, .01f, .32f), V(0, .01f, .42f), .046f, .046f).Fill()
        .Paint(0x4fe06a, .5f).Ball(V(0, .01f, .345f), .040f).Ball(V(0, .085f, -.10f), .044f).Ball(V(0, .090f, -.01f), .044f).Ball(V(0, .085f, .08f), .044f)
        .Paint(Light).Cone(V(-.05f, .05f, -.14f), V(-.05f, .05f, .12f), .008f, .008f).Cone(V(.05f, .05f, -.14f), V(.05f, .05f, .12f), .008f, .008f);

    [Sculpture("bubble")]
    static Sculpt Bubbler() => Gun()
        .Paint(0xff7ab8).Box(V(0, .005f, -.03f), V(.040f, .050f, .13f), .035f).Grip(-.04f, 0xfff0f6).Paint(0xfff0f6).Cone(V(0, .01f, .1f), V(0, .01f, .22f), .030f, .026f)
        .Paint(0xffd84a).Cone(V(0, .01f, .22f), V(0, .01f, .30f), .028f, .066f).Cut().Paint(0xd88a1a).Cone(V(0, .01f, .28f), V(0, .01f, .36f), .020f, .060f).Fill()
        .Paint(0x7fe4ff, .7f).Ball(V(0, .135f, -.05f), V(.070f, .075f, .070f)).Ball(V(0, .01f, .335f), .044f).Ball(V(.055f, .08f, .40f), .024f).Paint(0xffffff, .5f).Ball(V(.025f, .165f, -.012f), V(.018f, .016f, .01f))
        .Paint(0xffd84a).Disc(V(0, .066f, -.05f), .046f, .012f, .006f, V(90, 0, 0));

    /// <summary>
    /// The seven rings run from z .13 to .382 while their radius grows from .026 to .101. Sine and
    /// cosine push each centre .008 off the axis, 1.1 radians further per ring, which gives the
    /// funnel its twist.
    /// </summary>
    [Sculpture("tornado")]
    static Sculpt Tornado()
    {
        var s = Gun().Paint(0x2fa8a0).Box(V(0, 0, -.08f), V(.044f, .055f, .12f), .03f).Grip(-.09f).Paint(Dark).Cone(V(0, 0, .02f), V(0, 0, .12f), .034f, .030f);
        // A funnel of rings that opens to the front, wound around an eye of light.
        for (int i = 0; i < 7; i++) s.Paint(i % 2 == 0 ? 0xd8fff6u : 0x49cfc0u).Ring(V(MathF.Sin(i * 1.1f) * .008f, MathF.Cos(i * 1.1f) * .008f, .13f + i * .042f), .026f + i * .0125f, .012f);
        return s.Paint(0x9ffff0, 1.2f).Cone(V(0, 0, .10f), V(0, 0, .30f), .020f, .012f).Paint(0xf2c23a).Sides((s, d) => s.Cone(V(.04f * d, 0, -.02f), V(.10f * d, .05f, -.16f), .012f, .005f));
    }
}
