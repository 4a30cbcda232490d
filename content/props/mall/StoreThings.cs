/*
 * Models clothes, furniture and other goods for the stores. Rail, Sofa and Bed draw into a
 * sculpture handed to them, in whatever frame and position it has, so the shops and sample rooms
 * reuse them; the Lone methods wrap them as models of their own. Percent and Dummy are shared in
 * the same way by the models here. Random is seeded with fixed numbers or passed in by the caller,
 * so the standalone models come out the same each time.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The goods of the fashion house and the furniture store.</summary>
static class StoreThings
{
    /// <summary>
    /// The number after the name arrives as seed, so the two models differ in their garments but
    /// stay the same between builds.
    /// </summary>
    [Model("clothes_rail", 2), Model("clothes_rail_2", 5)]
    static Sculpt LoneRail(uint seed) => Rail(Thing(), new((int)seed));

    public static Sculpt Rail(Sculpt s, Random random)
    {
        s.Paint(Chrome).Cone(V(-1.1f, 1.2f, 0), V(1.1f, 1.2f, 0), .025f, .025f); // bar
        s.BothSides((s, x) => s.Cone(V(1.1f * x, 0, 0), V(1.1f * x, 1.2f, 0), .025f, .025f).Box(V(1.1f * x, .03f, 0), V(.03f, .03f, .35f), 0)); // legs
        for (float x = -.92f; x < 1; x += .2f)
        {
            // Half the garment's length: .28, .36 or .44. Taking it off 1.14 keeps the upper edges
            // level, just under the bar, while the hems vary.
            float drop = .28f + .08f * random.Next(3);
            s.Paint(Any(random)).Box(V(x, 1.14f - drop, 0), V(.07f, drop, .36f), .06f, V(0, random.Next(-12, 13), 0)); // garment
        }
        return s;
    }

    [Model("clothes_wheel")]
    static Sculpt Wheel()
    {
        var s = Thing();
        s.Paint(Chrome).Drum(0, 0, .35f, 0, .05f).Cone(default, V(0, 1.2f, 0), .04f, .04f).Ring(V(0, 1.18f, 0), .6f, .025f, Level); // stand
        // Sixteen dresses at 22.5 degrees fill the circle. The mix goes from 1 at i = 0 down to 0
        // at i = 8 and back up to 7/8 at i = 15, so the colours run round without a jump where the
        // circle closes.
        foreach (var (i, at) in Around(16, .6f))
            s.Paint(Brush.Mix(0xb85078, 0x4888a8, MathF.Abs(i - 8) / 8f)).Box(at + V(0, .78f, 0), V(.075f, .36f, .27f), .06f, V(0, i * 22.5f, 0)); // dress
        return Percent(s, V(0, 1.22f, 0), .32f);
    }

    [Model("bargain_bin")]
    static Sculpt Bin()
    {
        var random = new Random(4);
        var s = Thing();
        s.Paint(0x84384c).Box(V(0, .35f, 0), V(.85f, .35f, .65f), .03f); // bin
        s.Paint(Cream).BothSides((s, e) => s.Box(V(.85f * e, .72f, 0), V(.04f, .04f, .68f), 0).Box(V(0, .72f, .65f * e), V(.88f, .04f, .04f), 0)); // rim
        // Five across and four deep, with random height, tilt and turn to look heaped.
        for (int i = 0; i < 20; i++)
            s.Paint(Any(random))
                .Box(
                    V(-.6f + i % 5 * .3f, .72f + random.Next(3) * .05f, -.42f + i / 5 * .28f),
                    V(.2f, .05f, .13f),
                    .04f,
                    V(random.Next(20), random.Next(180), 0)
                ); // rummage
        s.Paint(Chrome).Cone(V(.5f, .7f, .4f), V(.5f, 1.1f, .4f), .02f, .02f); // stick
        return Percent(s, V(.5f, 1.1f, .4f), .3f);
    }

    /// <summary>A round sign that faces upwards.</summary>
    static Sculpt Percent(Sculpt s, Vector3 at, float radius)
    {
        s.Paint(0xa83c48).Drum(at.X, at.Z, radius, at.Y, at.Y + .03f); // sign
        s.Paint(Cream).Box(at + V(0, .035f, 0), V(.07f, .02f, .72f) * radius, 0, V(0, 35, 0)); // stroke
        // Offsets are fractions of the radius, so the sign scales as a whole. e flips x and z
        // together, which puts the rings on opposite sides of the stroke.
        return s.BothSides((s, e) => s.Ring(at + V(-.38f * e, .12f, .3f * e) * radius, radius * .17f, radius * .06f, Level)); // noughts
    }

    [Model("mannequin", 0xb04870), Model("mannequin_blue", 0x3c74a0)]
    static Sculpt Mannequin(uint dress)
    {
        var s = Thing();
        s.Paint(Stone).Drum(0, 0, .55f, 0, .22f); // plinth
        s.Paint(Brass).Ring(V(0, .22f, 0), .53f, .03f, Level); // edge of the plinth
        // Raises the frame to the top of the plinth. Dummy has its feet at y = 0, and the hat
        // below is measured from the same level.
        s.At(V(0, .22f, 0));
        Dummy(s, dress);
        s.Paint(Darker(dress)).Drum(0, 0, .36f, 1.68f, 1.71f).Ball(V(0, 1.72f, 0), V(.17f, .14f, .17f)); // hat
        return s.Paint(Cream).Ring(V(0, 1.74f, 0), .17f, .025f, Level); // band of the hat
    }

    /// <summary>
    /// Level turns the upright figure so that its height runs along z. Starting at -.8 roughly
    /// centres its length of about 1.75 on the origin, and .16 lifts it by about half its thickness
    /// so that it lies on the floor.
    /// </summary>
    [Model("mannequin_fallen")]
    static Sculpt Fallen() => Dummy(Thing().At(V(0, .16f, -.8f), Level), 0x7c6898);

    static Sculpt Dummy(Sculpt s, uint dress)
    {
        s.Paint(0xb0a8a0).Ball(V(0, 1.56f, 0), V(.15f, .19f, .15f)); // head
        // The hand's z is .1 * x, so one arm swings forwards and the other back.
        s.BothSides((s, x) => s.Cone(V(.1f * x, 0, 0), V(.08f * x, .7f, 0), .05f, .07f).Cone(V(.2f * x, 1.26f, 0), V(.44f * x, .9f, .1f * x), .055f, .04f)); // limbs
        return s.Paint(dress).Cone(V(0, .68f, 0), V(0, 1, 0), .27f, .13f).Ball(V(0, 1.16f, 0), V(.22f, .2f, .14f)); // dress
    }

    [Model("shirt_table")]
    static Sculpt ShirtTable()
    {
        var random = new Random(9);
        var s = Thing();
        s.Paint(Darker(Pine)).Box(V(0, .62f, 0), V(1, .04f, .6f), .02f).BothSides((s, x) => s.Box(V(.85f * x, .3f, 0), V(.04f, .3f, .5f), 0)); // table
        for (int i = 0; i < 8; i++)
        {
            // A point just below the pile's upper face, which ends .01 higher, where the collar
            // lies. The first four piles form the back row.
            var top = V(-.72f + i % 4 * .48f, .72f + random.Next(3) * .06f, i < 4 ? -.28f : .28f);
            s.Paint(Any(random)).Box(top - V(0, .08f, 0), V(.19f, .09f, .23f), .03f, V(0, random.Next(-9, 10), 0)); // pile
            s.Paint(Cream).Ring(top + V(0, .01f, .12f), .06f, .018f, Level); // collar
        }
        return s;
    }

    [Model("checkout")]
    static Sculpt Checkout()
    {
        var s = Thing();
        s.Paint(0x586070).Box(V(0, .42f, 0), V(.5f, .42f, 1.5f), .05f); // counter
        s.Paint(Chrome).Box(V(0, .85f, 0), V(.52f, .02f, 1.52f), .01f); // top
        s.Paint(Rubber).Box(V(0, .87f, -.55f), V(.36f, .015f, .85f), 0); // belt
        s.Paint(Darker(Cream)).Box(V(0, 1, .8f), V(.3f, .14f, .28f), .04f); // till
        s.Paint(0x6ae8a0, .8f).Box(V(0, 1.15f, .9f), V(.2f, .01f, .08f), 0); // figures on the till's display
        for (int i = 0; i < 6; i++)
            s.Paint(Rubber).Box(V(-.14f + i % 3 * .14f, 1.15f, .6f + i / 3 * .11f), V(.045f, .012f, .035f), 0); // keys
        return s.Tin(V(.1f, .88f, -.2f), .14f).Tin(V(-.12f, .88f, -.65f), .14f).Tin(V(.08f, .88f, -1.1f), .14f);
    }

    [Model("show_sofa", 0x4c7c88), Model("show_sofa_ochre", 0xa88440)]
    static Sculpt LoneSofa(uint cloth) => Sofa(Thing(), cloth);

    /// <summary>
    /// The back is at -z and the seats face +z; callers turn the frame to suit. The arms keep the
    /// darker paint of the base.
    /// </summary>
    public static Sculpt Sofa(Sculpt s, uint cloth)
    {
        s.Paint(Darker(cloth, .2f)).Box(V(0, .25f, 0), V(1.25f, .2f, .52f), .08f).Box(V(0, .6f, -.42f), V(1.25f, .34f, .14f), .1f); // base and back
        s.BothSides((s, x) => s.Box(V(1.16f * x, .48f, 0), V(.14f, .22f, .54f), .1f)); // arms
        for (int i = -1; i <= 1; i++)
            s.Paint(cloth).Box(V(i * .68f, .5f, .1f), V(.32f, .09f, .4f), .08f); // seats
        return s.Paint(Cream).Box(V(-.72f, .72f, -.16f), V(.2f, .18f, .07f), .06f, V(-30, 20, 0)); // cushion
    }

    [Model("show_bed", 0x6c5c98), Model("show_bed_green", 0x4c8468)]
    static Sculpt LoneBed(uint quilt) => Bed(Thing(), quilt);

    public static Sculpt Bed(Sculpt s, uint quilt)
    {
        s.Paint(Pine).Box(V(0, .18f, 0), V(.95f, .14f, 1.25f), .03f).Box(V(0, .5f, -1.25f), V(.98f, .5f, .06f), .04f); // frame and head
        s.Paint(Darker(Cream, .15f)).Box(V(0, .4f, 0), V(.88f, .12f, 1.18f), .08f); // mattress
        s.Paint(Cream).BothSides((s, x) => s.Box(V(.44f * x, .57f, -.88f), V(.34f, .08f, .22f), .08f, V(0, 6 * x, 0))); // pillows
        // Four by four patches. Adding the row number i / 4 shifts the pattern by one in each row,
        // which makes a chessboard: i = 3 and i = 4 are both dark. With i % 2 alone there would be
        // stripes.
        for (int i = 0; i < 16; i++)
            s.Paint(Darker(quilt, (i + i / 4) % 2 * .2f)).Box(V(-.69f + i % 4 * .46f, .48f, -.3f + i / 4 * .43f), V(.24f, .1f, .225f), .05f); // quilt
        return s;
    }

    /// <summary>Boxes with the parts of a wardrobe.</summary>
    [Model("flat_packs")]
    static Sculpt FlatPacks()
    {
        var s = Thing();
        for (int i = 0; i < 4; i++)
        {
            // Cartons are .18 thick and .19 apart. The formula stands in for a random turn: i = 0
            // to 3 gives -10, -3, -7 and 3 degrees.
            s.At(V(0, .1f + i * .19f, 0), V(0, i * i * 7 % 25 - 10, 0));
            s.Paint(Darker(0xa88458, i % 2 * .12f)).Box(default, V(.5f, .09f, .9f - i * .06f), .01f); // carton
            // Slightly larger than the carton in height and length, so that the tape shows on its
            // surface.
            s.Paint(0x6c5438).Box(default, V(.06f, .095f, .905f - i * .06f), 0); // tape
        }
        // Still in the frame of the last carton, so the sheet lies on top of the stack and turns
        // with it.
        return s.Paint(Cream).Box(V(.26f, .095f, .3f), V(.14f, .005f, .2f), 0); // instructions
    }
}
