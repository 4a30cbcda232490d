/*
 * Makes a bare body with a face and dresses it through extension methods that can be chained.
 * Person comes first; the later methods select a body part, blend and paint, add shapes and return
 * the same Sculpt. That selection stays in force afterwards, so callers can add shapes of their
 * own to it. Positions are fixed numbers that fit this one body, with y up, z to the front and x
 * to the sides, and BothSides passes the sign of the side as d.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Hair, hats and clothes for survivors. They are seen from above and from a distance, so the differences are on their heads.</summary>
static class Wardrobe
{
    /// <summary>
    /// Lays a disc or ring flat, since its axis is z when unturned. Hats use 80 to 84 instead to
    /// sit at a slant, and Headphones leaves its band unturned so that it stands upright over the
    /// head.
    /// </summary>
    static readonly Vector3 Level = V(90, 0, 0);

    /// <summary>A body with a friendly face, without hair and clothes.</summary>
    public static Sculpt Person(uint skin, uint top, uint legs, uint shoes = 0x3a2e28, float bulk = 1, bool sleeves = false, Rig? rig = null)
    {
        // The body's own eyes are switched off because the face below brings its own.
        var s = Body(
                new(skin, top, legs, shoes)
                {
                    Dead = false,
                    HasEyes = false,
                    Bulk = bulk,
                    LongSleeves = sleeves,
                    Rig = rig ?? Rig.TwoLegs,
                }
            )
            .Detail(.026f, .0125f);
        s.On("Head").Blend(.012f).Paint(skin).Ball(V(0, 1.315f, .226f), .024f); // nose
        s.BothSides(
            (s, d) =>
            {
                s.Blend(.02f).Paint(Brush.Mix(skin, 0xe0584c, .2f)).Ball(V(.09f * d, 1.295f, .125f), V(.075f, .055f, .07f)); // cheek
                // White, pupil and glint end at z = .223, .232 and .238, each a little in front of
                // the last; a layer moved further back would vanish in the one below.
                s.Blend(.002f).Paint(0xffffff).Ball(V(.082f * d, 1.365f, .195f), V(.044f, .052f, .028f)); // eye
                s.Paint(0x241a1c).Ball(V(.077f * d, 1.363f, .212f), V(.029f, .04f, .02f)); // pupil
                // The offset of −.01 is not multiplied by d, so both eyes catch the light on the
                // same side.
                s.Paint(0xffffff, .3f).Ball(V(.077f * d - .01f, 1.379f, .228f), .01f); // glint
                s.Paint(0x4a3428).Cone(V(.045f * d, 1.442f, .206f), V(.118f * d, 1.436f, .178f), .012f, .009f); // brow
            }
        );
        s.On("Jaw").Paint(0x96382e);
        // Two cones meet in the middle and rise by .016 to the corners. The jaw stays selected
        // when Person returns, so a shape added next without On would land there.
        return s.BothSides((s, d) => s.Cone(V(0, 1.252f, .202f), V(.04f * d, 1.268f, .196f), .014f, .012f)); // smile
    }

    /// <summary>
    /// Selects the head, blend and paint for the shapes that follow and adds none itself.
    /// </summary>
    static Sculpt Head(this Sculpt s, uint paint, float melt = .012f) => s.On("Head").Blend(melt).Paint(paint);

    static Sculpt Chest(this Sculpt s, uint paint) => s.On("Chest").Blend(.006f).Paint(paint);

    // ---- hair ----

    public static Sculpt Hair(this Sculpt s, uint color) =>
        s.Head(color).Ball(V(0, 1.45f, -.02f), V(.216f, .165f, .21f)).Ball(V(0, 1.34f, -.08f), V(.19f, .14f, .14f));

    public static Sculpt LongHair(this Sculpt s, uint color) => s.Hair(color).Head(color, .04f).Ball(V(0, 1.24f, -.11f), V(.23f, .22f, .13f));

    public static Sculpt Bun(this Sculpt s, uint color) => s.Hair(color).Ball(V(0, 1.63f, -.09f), .105f);

    public static Sculpt Ponytail(this Sculpt s, uint color) =>
        s.Hair(color).Ball(V(0, 1.53f, -.21f), .09f).Cone(V(0, 1.48f, -.28f), V(0, 1.2f, -.3f), .08f, .03f);

    public static Sculpt Pigtails(this Sculpt s, uint color) =>
        s.Hair(color).BothSides((s, d) => s.Cone(V(.23f * d, 1.45f, -.05f), V(.32f * d, 1.22f, -.06f), .085f, .04f));

    public static Sculpt Curls(this Sculpt s, uint color)
    {
        s.Hair(color).Blend(.02f).Ball(V(0, 1.6f, -.03f), .14f);
        for (int i = 0; i < 8; i++)
        {
            // The balls are 45 degrees apart and their height follows cos, so the ring is higher
            // at the front (y = 1.56) than at the back (1.46).
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            s.Ball(V(sin * .18f, 1.51f + cos * .05f, cos * .15f - .04f), .11f);
        }
        return s;
    }

    public static Sculpt Crest(this Sculpt s, uint color)
    {
        for (int i = 0; i < 5; i++)
        {
            // The angle runs from .6 to −1.4 radians, from in front of the crown to the back of
            // the head. A spike starts and ends on nearly the same ray, so it points away from the
            // skull.
            var (sin, cos) = MathF.SinCos(.6f - i * .5f);
            s.Head(color).Cone(V(0, 1.36f + cos * .2f, .03f + sin * .19f), V(0, 1.36f + cos * .39f, .03f + sin * .36f), .065f, .022f);
        }
        return s;
    }

    /// <summary>A ring of hair around a bald head.</summary>
    public static Sculpt Fringe(this Sculpt s, uint color) => s.Head(color).Ball(V(0, 1.37f, -.05f), V(.228f, .09f, .18f));

    /// <summary>
    /// The top stays near the mouth at 1.23 + .3 × length, while the tip goes down to 1.23 − 1.7 ×
    /// length, which is 1.094 for .08.
    /// </summary>
    public static Sculpt Beard(this Sculpt s, uint color, float length = .08f) =>
        s.On("Jaw").Blend(.012f).Paint(color).Ball(V(0, 1.23f - length * .7f, .12f), V(.14f, length, .11f));

    public static Sculpt Moustache(this Sculpt s, uint color) =>
        s.Head(color, .005f).BothSides((s, d) => s.Cone(V(.012f * d, 1.285f, .218f), V(.085f * d, 1.27f, .198f), .024f, .016f));

    public static Sculpt Glasses(this Sculpt s, uint frame = 0x2b2f3a) =>
        s.Head(frame, .002f).BothSides((s, d) => s.Ring(V(.088f * d, 1.365f, .225f), .078f, .014f, V(0, 14 * d, 0)));

    // ---- hats ----

    /// <summary>Adds a cap, whose peak points to the front (1) or the back (−1).</summary>
    public static Sculpt Cap(this Sculpt s, uint cloth, uint peak, int way = 1) =>
        s.Head(cloth, .004f).Ball(V(0, 1.5f, -.01f), V(.228f, .135f, .222f)).Head(peak).Ball(V(0, 1.48f, .24f * way - .01f), V(.15f, .028f, .13f));

    public static Sculpt Hat(this Sculpt s, uint felt, uint band, float brim = .33f, float crown = .09f)
    {
        s.Head(felt).Disc(V(0, 1.51f, 0), brim, .024f, .02f, V(80, 0, 0)); // brim
        // The centre rises with the half height, so the bottom stays near 1.52 for any crown. The
        // backward shift follows the tilt of ten degrees.
        s.Disc(V(0, 1.52f + crown, -crown * .2f), .185f, crown, .05f, V(80, 0, 0)); // crown
        return s.Head(band, .003f).Disc(V(0, 1.565f, -.01f), .196f, .03f, .01f, V(80, 0, 0)); // band
    }

    public static Sculpt Beanie(this Sculpt s, uint wool, uint trim)
    {
        s.Head(wool, .004f).Ball(V(0, 1.51f, -.01f), V(.215f, .17f, .215f));
        return s.Head(trim, .004f).Ring(V(0, 1.47f, -.005f), .195f, .042f, V(80, 0, 0)).Ball(V(0, 1.72f, -.04f), .065f);
    }

    public static Sculpt Helmet(this Sculpt s, uint shell)
    {
        s.Head(shell, .004f).Ball(V(0, 1.5f, 0), V(.232f, .16f, .235f)).Disc(V(0, 1.47f, .03f), .265f, .02f, .015f, V(84, 0, 0));
        return s.Blend(.01f).Box(V(0, 1.62f, 0), V(.035f, .06f, .15f), .03f); // ridge
    }

    public static Sculpt PeakedCap(this Sculpt s, uint cloth, uint band = 0x1c2030)
    {
        s.Head(band, .004f).Disc(V(0, 1.5f, 0), .215f, .045f, .015f, V(84, 0, 0)).Ball(V(0, 1.47f, .22f), V(.15f, .025f, .1f)); // band and peak
        s.Head(cloth, .004f).Disc(V(0, 1.585f, 0), .26f, .05f, .045f, V(80, 0, 0)); // top
        return s.Head(0xffd24a, .002f).Ball(V(0, 1.56f, .235f), V(.045f, .045f, .03f)); // badge
    }

    public static Sculpt Kerchief(this Sculpt s, uint cloth) =>
        s.Head(cloth, .004f)
            .Ball(V(0, 1.47f, -.02f), V(.228f, .155f, .225f))
            .BothSides((s, d) => s.Cone(V(0, 1.42f, -.24f), V(.09f * d, 1.31f, -.3f), .05f, .025f));

    public static Sculpt Headphones(this Sculpt s, uint shell) =>
        s.Head(shell, .004f).Ring(V(0, 1.39f, 0), .235f, .028f).BothSides((s, d) => s.Disc(V(.23f * d, 1.35f, .01f), .09f, .045f, .03f, V(0, 90, 0)));

    // ---- clothes ----

    public static Sculpt Skirt(this Sculpt s, uint cloth, float hem = .42f)
    {
        s.On("Hips").Blend(.05f).Paint(cloth);
        // Four widening discs go from y = .65 down to .04 above the hem. With the default hem they
        // lie .063 apart and overlap, being .1 thick; a hem of .3 spreads them to .103 and leaves
        // the joining to the blend.
        for (int i = 0; i < 4; i++)
            s.Disc(V(0, float.Lerp(.65f, hem + .04f, i / 3f), 0), .175f + i * .027f, .05f, .02f, Level);
        return s;
    }

    /// <summary>
    /// Here and in the other clothes with a bulk, it scales both size and offset, so pass about the
    /// value given to Person, or the cloth sinks into a wide body.
    /// </summary>
    public static Sculpt Apron(this Sculpt s, uint cloth, float bulk = 1) =>
        s.Chest(cloth).Box(V(0, .78f, .11f * bulk), V(.125f * bulk, .2f, .062f * bulk), .04f);

    public static Sculpt Scarf(this Sculpt s, uint wool) =>
        s.Chest(wool).Ring(V(0, 1.115f, .01f), .115f, .055f, Level).Box(V(.07f, .97f, .165f), V(.045f, .13f, .03f), .02f);

    public static Sculpt Tie(this Sculpt s, uint silk, float bulk = 1)
    {
        s.Chest(0xf4f2ea).Box(V(0, .97f, .115f * bulk), V(.06f, .12f, .06f * bulk), .02f); // shirt
        // The tie's front lies at .17 × bulk + .02 and the shirt's at .175 × bulk, so the tie
        // stays visible at any bulk below 4.
        return s.Chest(silk).Box(V(0, .94f, .17f * bulk), V(.026f, .12f, .02f), .012f);
    }

    public static Sculpt Stripes(this Sculpt s, uint color, float bulk = 1) =>
        s.Chest(color).Disc(V(0, .79f, 0), .156f * bulk, .028f, .01f, Level).Disc(V(0, .92f, 0), .176f * bulk, .028f, .01f, Level);

    public static Sculpt Bib(this Sculpt s, uint cloth, float bulk = 1) =>
        s.Chest(cloth)
            .Box(V(0, .8f, 0), V(.125f, .11f, .16f) * bulk, .05f)
            .BothSides((s, d) => s.Box(V(.09f * d * bulk, .99f, 0), V(.025f, .13f * bulk, .152f * bulk), .02f));

    /// <summary>
    /// The front face lies at −.15 + .01 × size, so a bigger pack stays at the back and grows away
    /// from it: 1.55 reaches z = −.41.
    /// </summary>
    public static Sculpt Backpack(this Sculpt s, uint cloth, float size = 1) =>
        s.Chest(cloth).Box(V(0, .92f, -.15f - .08f * size), V(.14f, .17f, .09f) * size, .06f);

    /// <summary>A handle that sticks forward out of the right fist.</summary>
    public static Sculpt Handle(this Sculpt s, uint wood, float length) =>
        s.On("ForeR").Blend(.004f).Paint(wood).Cone(V(.69f, 1.05f, -.08f), V(.69f, 1.05f, length), .026f, .026f);
}
