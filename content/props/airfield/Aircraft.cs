/*
 * Builds planes, an airliner and pieces of wreckage from boxes, cones, balls and discs. A Model
 * attribute gives each builder its name and, where the builder has a parameter, the colour for it;
 * wings, fins, engines and hulls come from the extension methods at the end. Paint and At set a
 * state that the following shapes use, so the order of the calls matters. Boxes are given in half
 * extents, and the ground is y = 0.
 */
using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>Aircraft and wrecks. Their noses point along z.</summary>
static class Aircraft
{
    const uint Alloy = 0x9aa2aa,
        Dull = 0x6c747e,
        Hollow = 0x1e2026,
        Glass = 0x2c5470,
        Primer = 0x6e7a48,
        Faded = 0xa85a3c;

    [Model("plane_fighter", 0x8c969e), Model("plane_fighter_olive", 0x66704c)]
    static Sculpt Fighter(uint paint)
    {
        var s = Built();
        s.Paint(paint).Cone(V(0, .55f, -1.9f), V(0, .6f, .9f), .36f, .44f).Cone(V(0, .6f, .9f), V(0, .52f, 1.9f), .44f, .24f); // body
        s.Paint(0x30333a).Cone(V(0, .52f, 1.9f), V(0, .47f, 2.45f), .24f, .03f).Cone(V(0, .55f, -1.9f), V(0, .55f, -2.25f), .33f, .25f); // nose and nozzle
        s.Paint(Glass).Ball(V(0, .93f, .85f), V(.26f, .27f, .62f)); // canopy
        s.Paint(Faded).Cone(V(0, .56f, -1), V(0, .565f, -.75f), .4f, .405f); // squadron's band
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The root is at x = .3 and the span is 1.95, so the wing ends at x = 2.25, where the
            // tip tank below is centred. A new span means moving the tank too.
            s.Wing(V(.3f * side, .5f, .75f), side, span: 1.95f, root: 2.1f, tip: .55f, sweep: 1.5f, paint);
            s.Wing(V(.25f * side, .66f, -1.55f), side, span: .8f, root: .6f, tip: .3f, sweep: .5f, paint);
            s.Roundel(V(1.35f * side, .56f, -.72f), .3f);
            s.Paint(Dull).Cone(V(.48f * side, .58f, -.2f), V(.5f * side, .58f, .85f), .14f, .2f); // intake
            s.Paint(Faded).Ball(V(2.25f * side, .5f, -.9f), V(.12f, .12f, .65f)); // tip tank
        }
        return s.Fin(V(0, .85f, -.9f), height: .75f, root: 1.1f, Faded);
    }

    [Model("plane_light", 0x3c8480), Model("plane_light_red", 0xa04838)]
    static Sculpt LightPlane(uint trim)
    {
        const uint cream = 0xbcb094;
        var s = Built();
        s.Paint(cream).Cone(V(0, .75f, .3f), V(0, .6f, -2.1f), .44f, .12f).Cone(V(0, .75f, .3f), V(0, .8f, 1.2f), .44f, .38f); // body
        s.Paint(trim).Cone(V(0, .8f, 1.2f), V(0, .8f, 1.7f), .39f, .3f).Cone(V(0, .67f, -1), V(0, .65f, -1.3f), .28f, .24f); // cowling and band
        s.Paint(Glass).Ball(V(0, 1.08f, .1f), V(.3f, .26f, .6f)); // cabin
        s.Paint(Alloy).Cone(V(0, .8f, 1.7f), V(0, .8f, 2), .14f, .02f).Paint(Hollow).Box(V(0, .8f, 1.8f), V(.8f, .07f, .02f), 0, V(0, 0, 25)); // propeller
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Wing(V(.3f * side, .62f, .95f), side, span: 1.9f, root: 1.1f, tip: .75f, sweep: .15f, cream);
            s.Paint(trim).Box(V(2.1f * side, .62f, .42f), V(.22f, .065f, .41f), .06f).Box(V(1.7f * side, .62f, .42f), V(.06f, .06f, .43f), 0); // tip and stripe
            s.Wing(V(.1f * side, .64f, -1.6f), side, span: .75f, root: .55f, tip: .35f, sweep: .15f, trim);
            s.Paint(Hollow).Disc(V(.7f * side, .2f, .9f), .2f, .08f, .04f, Across).Cone(V(.7f * side, .2f, .9f), V(.5f * side, .6f, .8f), .04f, .04f); // wheel
        }
        return s.Fin(V(0, .7f, -1.45f), height: .7f, root: .7f, trim);
    }

    /// <summary>The company's airliner. Its left engine is missing.</summary>
    [Model("airliner")]
    static Sculpt Airliner()
    {
        var s = Built();
        s.Paint(Upagain.Cream).Cone(V(0, 1.5f, -3), V(0, 1.5f, 3.2f), .95f, .95f).Cone(V(0, 1.5f, -3), V(0, 2, -5.4f), .95f, .25f); // cabin and tail
        s.Cone(V(0, 1.5f, 3.2f), V(0, 1.3f, 4.3f), .95f, .6f).Paint(Upagain.Blue).Ball(V(0, 1.28f, 4.3f), V(.6f, .6f, .7f)); // nose
        s.Paint(Upagain.Blue).Box(V(0, 2.42f, 0), V(.2f, .04f, 3), 0).Cone(V(0, 1.5f, -2.9f), V(0, 1.5f, -2.2f), .97f, .97f); // stripe and band
        foreach (float round in (ReadOnlySpan<float>)[-48, -16, 16, 48])
        {
            // The angle counts from the top of the nose, so the sine gives x and the cosine the
            // height. At z = 3.7 the nose has a radius of about .79, and .82 puts the panes just
            // outside. Its top falls by .55 over a length of 1.1, about 26 degrees, which the
            // pitch follows.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(round));
            s.Paint(Glass).Box(V(.82f * sin, 1.42f + .82f * cos, 3.7f), V(.19f, .06f, .22f), .02f, V(26 * cos, 0, -round)); // a cockpit window
        }
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            for (int i = 0; i < 9; i++)
                s.Paint(0xffd890, .7f).Box(V(.85f * side, 1.9f, -1.7f + i * .55f), V(.03f, .12f, .11f), .02f, V(0, 0, 25 * side)); // a window
            s.Wing(V(.8f * side, 1.2f, 1.7f), side, span: 4.4f, root: 2.6f, tip: .8f, sweep: 2.2f, Alloy);
            s.Paint(Upagain.Blue).Box(V(5.2f * side, 1.45f, -.95f), V(.05f, .32f, .42f), .03f, V(0, 0, -20 * side)); // winglet
            s.Logo(V(3.1f * side, 1.27f, -.35f), .6f, V(90, 0, 0));
            s.Wing(V(.3f * side, 2, -4.1f), side, span: 1.7f, root: 1.1f, tip: .5f, sweep: .9f, Upagain.Blue);
            s.Paint(Hollow)
                .Disc(V(1.1f * side, .35f, 0), .35f, .22f, .08f, Across)
                .Paint(Dull)
                .Cone(V(1.1f * side, .4f, 0), V(1.1f * side, 1.2f, 0), .08f, .08f); // wheels
        }
        s.Paint(Hollow).Disc(V(0, .28f, 3.3f), .28f, .16f, .06f, Across); // nose wheel
        s.Engine(V(2.4f, .7f, .75f));
        // Nothing is cut here: the dark disc has a half height of .075 against the wing's .055, so
        // it shows on both faces like a hole.
        s.Paint(Hollow).Disc(V(-2.4f, 1.2f, .4f), .5f, .075f, 0, Upright); // the bite
        for (int i = -1; i <= 1; i++)
            s.Paint(i == 0 ? Faded : Primer).Cone(V(-2.4f + i * .2f, 1.25f, .5f), V(-2.4f + i * .45f, .5f, 1.4f), .04f, .03f); // torn cables
        return s.Fin(V(0, 2.3f, -3.3f), height: 1.9f, root: 1.9f, Upagain.Blue);
    }

    /// <summary>The missing engine. It is placed where the airliner stands.</summary>
    [Model("airliner_mend")]
    static Sculpt Mend()
    {
        // The coordinates are the airliner's own: x = -2.4 is where its bite and torn cables are.
        // If those move, the engine, the patch and the tape must follow.
        var s = Built().Engine(V(-2.4f, .75f, .95f));
        s.Paint(Primer).Box(V(-2.4f, 1.29f, .4f), V(.56f, .02f, .56f), 0, V(0, 8, 0)); // patch
        return s.Paint(Upagain.Cream).BothSides((s, x) => s.Box(V(-2.4f, 1.32f, .45f), V(.09f, .015f, .85f), 0, V(0, 40 * x, 0))); // tape
    }

    /// <summary>A part of the cabin without its outer skin in the middle.</summary>
    [Model("wreck_cabin")]
    static Sculpt Cabin()
    {
        // The two hulls leave z = -.8 to 1 open. The floor reaches from -.85 to 1.05, a little
        // into both, so no gap appears at its ends.
        var s = Built().Hull(-2, -.8f).Hull(1, 2);
        s.Paint(0x3a3c44).Box(V(0, .25f, .1f), V(.85f, .2f, .95f), 0); // floor
        for (int i = 0; i < 3; i++)
        {
            float z = -.45f + i * .58f;
            s.Paint(Primer).Ring(V(0, .5f, z + .1f), .9f, .045f); // rib
            s.Paint(0x8a3c38)
                .BothSides((s, x) => s.Box(V(.42f * x, .55f, z), V(.28f, .07f, .17f), .04f).Box(V(.42f * x, .75f, z - .17f), V(.28f, .24f, .05f), .04f)); // seats
        }
        return s;
    }

    [Model("wreck_nose")]
    static Sculpt Nose()
    {
        var s = Built().Hull(-1.4f, .2f);
        s.Paint(Alloy).Cone(V(0, .5f, .2f), V(0, .35f, 1.2f), .95f, .62f).Paint(0x30333a).Ball(V(0, .35f, 1.2f), V(.62f, .62f, .65f)); // nose
        for (int i = -1; i <= 1; i++)
            s.Paint(i == 1 ? Hollow : Glass).Box(V(.38f * i, 1.19f - .1f * i * i, .65f), V(.16f, .04f, .24f), .02f, V(26, 0, -28 * i)); // a pane
        return s;
    }

    [Model("wreck_tail")]
    static Sculpt Tail()
    {
        var s = Built().Hull(.6f, 1.5f);
        s.Paint(Alloy).Cone(V(0, .5f, .6f), V(0, .95f, -1.6f), .95f, .25f); // cone
        s.Paint(Desert.Sand).Ball(V(0, 0, -.7f), V(1, .3f, 1.3f)); // sand that has blown against it
        s.Wing(V(.3f, .95f, -.4f), 1, span: .8f, root: 1, tip: .5f, sweep: .7f, Alloy)
            .Wing(V(-.3f, .95f, -.4f), -1, span: .6f, root: 1, tip: .75f, sweep: .4f, Primer);
        return s.Fin(V(0, 1.2f, .1f), height: 1.4f, root: 1.5f, Faded);
    }

    /// <summary>A wing that lies flat on the ground, so people can walk over it.</summary>
    [Model("wreck_wing")]
    static Sculpt LostWing()
    {
        // With y = .06 and a half height of .055, the underside is .005 above the ground and the
        // top at .115, just where the roundel is laid.
        var s = Built().Wing(V(-1.6f, .06f, .9f), 1, span: 3.4f, root: 1.8f, tip: .7f, sweep: 1, Dull).Roundel(V(.5f, .12f, -.25f), .36f);
        for (int i = 0; i < 3; i++)
            s.Paint(Primer).Box(V(-1.8f, .06f, .6f - i * .6f), V(.25f + i % 2 * .2f, .04f, .05f), 0); // a bare spar
        return s;
    }

    [Model("wreck_propeller")]
    static Sculpt Propeller()
    {
        var s = Built().Paint(Alloy).Cone(default, V(0, .34f, 0), .2f, .05f); // spinner
        // Each At replaces the frame before it, so the blades stand 120 degrees apart, each built
        // along its own z. The last frame is still set afterwards: a shape added after the loop
        // needs At(default) first.
        for (int i = 0; i < 3; i++)
            s.At(V(0, .08f, 0), V(0, i * 120, 0))
                .Paint(0x30333a)
                .Box(V(0, 0, .5f), V(.1f, .02f, .4f), .02f)
                .Paint(Faded)
                .Box(V(0, 0, .95f), V(.09f, .022f, .09f), .02f); // blade and tip
        return s;
    }

    [Model("spare_engine")]
    static Sculpt SpareEngine()
    {
        var s = Built().Paint(0x8a7434).BothSides((s, x) => s.Box(V(.5f * x, .12f, 0), V(.06f, .12f, .9f), 0)); // cradle
        return s.Engine(V(0, .62f, .1f));
    }

    /// <summary>
    /// The parts are placed relative to the given point and reach from 1 behind it to .9 in front.
    /// The colour of the pipes stays set, so callers paint again before they add more.
    /// </summary>
    static Sculpt Engine(this Sculpt s, Vector3 at)
    {
        s.Paint(Upagain.Blue).Cone(at + V(0, 0, -.2f), at + V(0, 0, .7f), .48f, .52f).Paint(Alloy).Ring(at + V(0, 0, .7f), .46f, .07f); // cowling and lip
        s.Paint(Hollow).Disc(at + V(0, 0, .7f), .42f, .02f, 0).Paint(Alloy).Cone(at + V(0, 0, .7f), at + V(0, 0, .9f), .13f, .02f); // fan and spinner
        s.Paint(Dull).Cone(at + V(0, 0, -.2f), at + V(0, 0, -1), .38f, .2f); // core
        return s.Paint(0x9a6a3c).Ring(at + V(0, 0, -.4f), .35f, .035f).Ring(at + V(0, 0, -.65f), .3f, .035f); // pipes
    }

    // Half sunk into the sand and open at both ends.
    static Sculpt Hull(this Sculpt s, float from, float to)
    {
        // The inside is a solid dark cone, .01 longer at each end, so its ends look like openings
        // with a rim of .11. It needs from < to, or the stripe below gets a negative length.
        s.Paint(Alloy).Cone(V(0, .5f, from), V(0, .5f, to), .95f, .95f).Paint(Hollow).Cone(V(0, .5f, from - .01f), V(0, .5f, to + .01f), .84f, .84f); // skin and inside
        s.Paint(Faded).Box(V(0, 1.42f, (from + to) / 2), V(.2f, .035f, (to - from) / 2), 0); // stripe
        // Hull(1, 2) gets windows at 1.25 and 1.7. They sit .72 beside and .6 above the axis,
        // where the round wall leans by about 40 degrees, hence their roll.
        for (float z = from + .25f; z < to; z += .45f)
            s.Paint(Hollow).BothSides((s, x) => s.Box(V(.72f * x, 1.1f, z), V(.03f, .12f, .1f), .02f, V(0, 0, 40 * x))); // windows
        return s.Paint(Dull).Cone(V(0, .5f, from + .03f), V(0, .5f, from + .1f), .965f, .965f); // seam
    }

    /// <summary>A wing of strips that get narrower and thinner towards the tip, so that their seams are visible.</summary>
    /// <param name="front">Where the front edge begins at the body.</param>
    /// <param name="sweep">How far behind that point the front edge ends at the tip.</param>
    static Sculpt Wing(this Sculpt s, Vector3 front, int side, float span, float root, float tip, float sweep, uint paint)
    {
        // This count keeps the step between strips at the root below their depth of .8 * tip, so
        // they overlap. The fighter's wing, 2.1 to .55, gives ceil(4.96) + 1 = 6. Two is the
        // least, so strips - 1 is never zero; above 10, the half height below would turn negative.
        int strips = (int)MathF.Ceiling(root / tip * 1.3f) + 1;
        for (int i = 0; i < strips; i++)
        {
            // At the body, inner is how far the strip's middle lies behind the front edge; back is
            // how much farther behind it lies at the tip, where the strips crowd together within
            // the tip's depth. The fighter's first strip has inner = .22 and back = 1.5 + .22 -
            // .22 = 1.5, which makes an angle of about 38 degrees.
            float part = i / (strips - 1f),
                inner = tip * .4f + part * (root - tip * .8f),
                back = sweep + tip * (.4f + .2f * part) - inner,
                angle = MathF.Atan2(back, span);
            // Dividing by the cosine lets the slanted box cover the whole span; multiplying the
            // depth by it keeps .4 * tip to either side when measured along z. The rearmost strip
            // is the darkest, and the others alternate.
            s.Paint(Brush.Mix(paint, 0x30343c, i == strips - 1 ? .28f : i % 2 * .1f))
                .Box(
                    front + V(span / 2 * side, 0, -inner - back / 2),
                    V(span / 2 / MathF.Cos(angle), .055f - i * .006f, tip * .4f * MathF.Cos(angle)),
                    .02f,
                    V(0, float.RadiansToDegrees(angle) * side, 0)
                );
        }
        return s;
    }

    /// <summary>
    /// The turn by 90 degrees about z points the wing's x upwards, so its span becomes the height.
    /// At(default) takes the turn back; otherwise it would also apply to what a caller adds next.
    /// </summary>
    static Sculpt Fin(this Sculpt s, Vector3 front, float height, float root, uint paint) =>
        s.At(front, V(0, 0, 90)).Wing(default, 1, height, root, root * .5f, root * .7f, paint).At(default);

    /// <summary>
    /// The square is thicker than the disc, .016 against .01, so it shows above it. Its corners
    /// reach .78 of the size and stay within the disc.
    /// </summary>
    static Sculpt Roundel(this Sculpt s, Vector3 at, float size) =>
        s.Paint(0xb8b09c).Disc(at, size, .01f, 0, Upright).Paint(0x2c5a58).Box(at, V(size * .55f, .016f, size * .55f), 0, V(0, 45, 0));
}
