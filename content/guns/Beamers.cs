/*
 * Sculpts the models of four guns out of boxes, cones, rings and balls, each registered under its
 * own key. Every method starts from Gun() and chains shapes onto it, with z running along the
 * barrel. A Paint colours the shapes after it until the next Paint, so moving a shape within a
 * chain can change its colour.
 */
using static Vornic.Content.Guns;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Guns that pour out light, current or fire.</summary>
static class Beamers
{
    [Sculpture("laser")]
    static Sculpt Laser() => Gun()
        .Paint(0xf0f3f8).Box(V(0, .005f, -.02f), V(.038f, .055f, .17f), .03f).Cone(V(0, .01f, .15f), V(0, .01f, .30f), .040f, .022f).Grip()
        .Paint(0xff4a6a, 1.4f).Cone(V(0, .01f, .28f), V(0, .01f, .43f), .013f, .013f).Ball(V(0, .01f, .45f), .024f).Box(V(0, .064f, -.02f), V(.010f, .010f, .12f), .006f)
        .Paint(Steel).Ring(V(0, .01f, .33f), .034f, .009f).Ring(V(0, .01f, .39f), .030f, .008f);

    [Sculpture("laserX")]
    static Sculpt HeavyLaser()
    {
        var s = Gun().Paint(0x3b3f78).Box(V(0, 0, -.05f), V(.060f, .065f, .17f), .03f).Paint(Dark).Disc(V(0, 0, .13f), .062f, .02f, .01f).Grip(-.08f)
            .Paint(0xb05aff, 1.6f).Cone(V(0, 0, .13f), V(0, 0, .42f), .020f, .026f);
        for (int i = 0; i < 3; i++)
        {
            // SinCos gives the sine first, hence (y, x). The quarter turn added puts the prongs at
            // 90, 210 and 330 degrees, so the first points straight up.
            var (y, x) = MathF.SinCos(i * MathF.Tau / 3 + MathF.PI / 2);
            // Two cones per prong that share the point at z = .30: outward from .055 to .085, then
            // in to .045 at z = .48, past the core's end at .42.
            s.Paint(0x5a60b0).Cone(V(x * .055f, y * .055f, .12f), V(x * .085f, y * .085f, .30f), .018f, .016f).Cone(V(x * .085f, y * .085f, .30f), V(x * .045f, y * .045f, .48f), .016f, .008f);
        }
        return s.Paint(0xe0b0ff, 1.2f).Sides((s, d) => s.Box(V(.060f * d, .01f, -.05f), V(.005f, .012f, .10f), .004f));
    }

    [Sculpture("elecgun")]
    static Sculpt Lightning()
    {
        var s = Gun().Paint(0x2f6fa8).Box(V(0, 0, -.04f), V(.045f, .055f, .14f), .022f).Paint(0xffd23a).Box(V(0, -.005f, -.19f), V(.034f, .045f, .03f), .012f).Grip().Paint(Dark).Cone(V(0, .005f, .1f), V(0, .005f, .40f), .017f, .014f);
        // The rings run from z = .14 to .32 and shrink from .044 to .028, which stays wider than
        // the barrel inside them.
        for (int i = 0; i < 5; i++) s.Paint(0xd0803a).Ring(V(0, .005f, .14f + i * .045f), .044f - i * .004f, .011f);
        return s.Paint(0x8feaff, 1.8f).Ball(V(0, .005f, .44f), .042f)
            .Paint(Steel).Sides((s, d) => s.Cone(V(.05f * d, .005f, .06f), V(.085f * d, .005f, .30f), .010f, .009f).Cone(V(.085f * d, .005f, .30f), V(.055f * d, .005f, .43f), .009f, .006f));
    }

    /// <summary>
    /// Shapes between Cut and Fill are taken away, so the nozzle must exist before them. The
    /// cutting cone runs to z = .52, past the nozzle's end at .47, so that the mouth is open.
    /// </summary>
    [Sculpture("firegun")]
    static Sculpt FlameThrower() => Gun()
        .Paint(0xd0402c).Cone(V(-.055f, -.02f, -.22f), V(-.055f, -.02f, .02f), .048f, .048f).Cone(V(.055f, -.02f, -.22f), V(.055f, -.02f, .02f), .048f, .048f)
        .Paint(0xf0d8b0).Ring(V(-.055f, -.02f, -.10f), .048f, .007f).Ring(V(.055f, -.02f, -.10f), .048f, .007f)
        .Paint(Steel).Box(V(0, .03f, .05f), V(.026f, .028f, .11f), .012f).Grip(.02f).Cone(V(0, .03f, .14f), V(0, .03f, .38f), .016f, .016f).Paint(Dark).Cone(V(0, .03f, .38f), V(0, .03f, .47f), .022f, .046f)
        .Cut().Paint(0x5a2010).Cone(V(0, .03f, .45f), V(0, .03f, .52f), .012f, .034f).Fill()
        .Paint(0xffa030, 1.8f).Ball(V(0, -.03f, .45f), V(.012f, .016f, .016f)).Paint(Dark).Cone(V(0, -.02f, .18f), V(0, -.035f, .43f), .007f, .007f);
}
