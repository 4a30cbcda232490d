/*
 * Builds the models around a boxing ring: the stands with their audience, and the ropes, posts,
 * gates, bell table and stool at its edge. Stands passes the method Stand to an Architecture;
 * Stand receives a lot and builds rows of benches towards its open fronts, or hands over to Loft
 * when there are none. Both fill their benches through Guest and draw from the lot's one Random,
 * so an added, removed or reordered draw changes what comes after it. The remaining models are
 * methods with a Model attribute, which supplies the name and, where the method takes one, the
 * colour.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The boxing ring, its stands, and coffee sacks dressed as an audience.</summary>
static class RingThings
{
    const uint Jute = 0x9c8058,
        Red = 0xa04038,
        Blue = 0x38689c,
        Timber = 0x74583c;
    /// <summary>
    /// Bench is the depth of one row and Rise the step up to the next, so row 2 stands .3 + 2 * .42
    /// = 1.14 high.
    /// </summary>
    const float Bench = 1.2f,
        Rise = .42f;

    public static readonly Architecture Stands = new("stand", Stand) { Hides = 1, Before = .1f };

    /// <summary>
    /// Guest picks by random index, so a changed length also changes the colours that the same
    /// random numbers give.
    /// </summary>
    static readonly uint[] hats = [Red, Blue, 0xb08c38, 0x4c7c58, 0x8c8478];

    /// <summary>Rows of benches, or scaffolding in the corners.</summary>
    static Sculpt Stand(Lot lot)
    {
        // w and d are half sizes, as the ground box shows, so the lot measures 2 * w by 2 * d.
        var (w, d, fronts, _, random) = lot;
        var s = Thing().Paint(0x3c3834).Box(V(0, .05f, 0), V(w - .01f, .05f, d - .01f), 0); // ground
        if (fronts == Sides.None)
            return Loft(s, w, d, random);
        lot.EachFront(
            s,
            half =>
            {
                // The room behind a front is the full size of the lot in the other direction; when
                // w equals d, both choices give the same number.
                float deep = 2 * (half == w ? d : w);
                // A row is added only while its back edge still fits. With deep = 4, rows 0 and 1
                // end at 2.3 and 3.5, and row 2 would need 4.7, so there are two rows.
                for (int row = 0; 1.1f + (row + 1) * Bench < deep; row++)
                {
                    float z = -1.1f - (row + .5f) * Bench,
                        high = .3f + row * Rise;
                    s.Paint(Darker(Timber, .45f)).Box(V(0, high / 2, z), V(half, high / 2, Bench / 2), 0); // step
                    s.Paint(row % 2 == 0 ? Timber : Darker(Timber, .15f)).Box(V(0, high + .2f, z - .2f), V(half - .1f, .05f, .26f), 0); // bench
                    // Seats are .95 apart, and four in five are taken because Next(5) gives 0 to
                    // 4.
                    for (float x = -half + .6f; x < half - .3f; x += .95f)
                        if (random.Next(5) > 0)
                            Guest(s, V(x + random.NextSingle() * .2f, high + .25f, z - .2f), random);
                }
            }
        );
        return s;
    }

    static Sculpt Loft(Sculpt s, float w, float d, Random random)
    {
        // The block reaches up to 1.1 + 1.05 = 2.15. The planks lie on it with their tops at 2.2,
        // which is the height the cartons below rely on.
        s.Paint(Darker(Timber, .35f)).Box(V(0, 1.1f, 0), V(w, 1.05f, d), 0); // boards
        for (float x = -w + .5f; x < w; x += 1)
            s.Paint(Darker(Timber, .2f + .1f * random.NextSingle())).Box(V(x, 2.17f, 0), V(.46f, .03f, d - .05f), 0);
        for (float z = -d + .8f; z < d - .5f; z += 1.5f)
        {
            s.Paint(Darker(Timber, .1f)).Box(V(0, 2.4f, z), V(w - .2f, .05f, .26f), 0); // bench
            for (float x = -w + .6f; x < w - .4f; x += .95f)
                if (random.Next(4) > 0)
                    Guest(s, V(x + random.NextSingle() * .2f, 2.45f, z), random);
        }
        // The count grows with the area and rounds up: w = d = 3 gives 1.5, so i = 0 and 1 pass
        // and two cartons appear. Their middles stay within 80 percent of the half sizes, away
        // from the edge.
        for (int i = 0; i < w * d / 6; i++)
            s.Carton(V((random.NextSingle() * 1.6f - .8f) * w, 2.2f, (random.NextSingle() * 1.6f - .8f) * d), .4f, random.Next(90));
        return s;
    }

    /// <summary>A coffee sack with a face and a hat.</summary>
    static void Guest(Sculpt s, Vector3 seat, Random random)
    {
        // This is half the sack's height. The seat is its lower end, so the top lies at seat.Y + 2
        // * high, and eyes, hat and scarf are placed in proportion to it.
        float high = .34f + .08f * random.NextSingle();
        uint hat = hats[random.Next(hats.Length)];
        s.Paint(Darker(Jute, .1f * random.Next(3))).Box(seat + V(0, high, 0), V(.3f, high, .22f), .14f, V(0, random.Next(-18, 19), 0)); // sack
        s.Paint(Coffee).BothSides((s, x) => s.Box(seat + V(.11f * x, high * 1.45f, .22f), V(.035f, .05f, .03f), 0)); // eyes
        float top = seat.Y + high * 2;
        // Two guests in three get a hat made of a wide brim and a narrow crown. The others get a
        // scarf, a little wider and deeper than the sack so that it shows all round.
        if (random.Next(3) > 0)
            s.Paint(hat).Drum(seat.X, seat.Z, .3f, top - .02f, top + .05f).Drum(seat.X, seat.Z, .18f, top, top + .22f); // hat
        else
            s.Paint(hat).Box(seat + V(0, high * 1.1f, 0), V(.32f, .07f, .24f), .05f); // scarf
    }

    static void Ropes(Sculpt s, float half)
    {
        // The index sets the height, so the array runs from the lowest rope to the highest: .4,
        // .74 and 1.08.
        foreach (var (i, rope) in new[] { Darker(Blue, .1f), Darker(Cream, .25f), Darker(Red, .1f) }.Index())
            s.Paint(rope).Box(V(0, .4f + i * .34f, .02f), V(half, .04f, .04f), 0); // rope
        // Posts stand 2 apart, one unit in from the end. With half = 1 there is a single post at x
        // = 0, so pieces set side by side keep the spacing.
        for (float x = -half + 1; x < half; x += 2)
            s.Paint(Darker(Chrome, .35f)).Box(V(x, .62f, -.03f), V(.05f, .62f, .05f), 0); // post
        s.Paint(0x34485c).Box(V(0, .14f, -.12f), V(half, .14f, .12f), 0); // skirt
    }

    [Model("ring_ropes")]
    static Sculpt Edge()
    {
        var s = Thing();
        Ropes(s, 1);
        return s;
    }

    [Model("ring_post_red", Red), Model("ring_post_blue", Blue), Model("ring_post_white", Cream)]
    static Sculpt Post(uint color)
    {
        var s = Thing().Paint(Darker(color, .15f)).Box(V(0, .8f, 0), V(.2f, .8f, .2f), .06f); // pad
        return s.Paint(Brass).Ball(V(0, 1.68f, 0), .14f); // knob
    }

    /// <summary>A gate through which monsters enter the ring.</summary>
    [Model("ring_gate_red", Red), Model("ring_gate_blue", Blue)]
    static Sculpt Gate(uint color)
    {
        // This box ends at z = 0. The curtain hangs at z = .06, just in front of it, and would
        // vanish inside if it were moved back.
        var s = Thing().Paint(0x14121a).Box(V(0, 1.2f, -1.5f), V(1.3f, 1.2f, 1.5f), 0); // dark inside of the gate
        s.Paint(Darker(color, .3f)).BothSides((s, x) => s.Box(V(1.42f * x, 1.3f, -1.4f), V(.14f, 1.3f, 1.6f), .02f)); // walls
        // Stripes are .46 deep and .46 apart, so they join without gaps; seven of them make the
        // first and the last one coloured.
        for (int i = 0; i < 7; i++)
            s.Paint(i % 2 == 0 ? color : Darker(Cream, .2f)).Box(V(0, 2.62f, .05f - i * .46f), V(1.6f, .06f, .23f), 0); // striped awning
        // The strips start at x = .7 to 1.21 above and end at 1 to 1.3 below, so the curtain is
        // drawn aside and leaves the middle open.
        for (int i = 0; i < 4; i++)
            s.Paint(Darker(color, i % 2 * .2f)).BothSides((s, x) => s.Cone(V((.7f + i * .17f) * x, 2.4f, .06f), V((1 + i * .1f) * x, .1f, .06f), .09f, .1f)); // curtain
        s.Paint(0xffd890, 1.2f);
        for (int i = -3; i <= 3; i++)
            s.Ball(V(i * .42f, 2.5f, .32f), .08f); // bulbs
        return s.Paint(Brass).Ring(V(0, 2.72f, -1.3f), .4f, .08f, Level).Paint(color).Disc(V(0, 2.72f, -1.3f), .34f, .05f, 0, Level); // plate of a championship belt
    }

    /// <summary>The bell for the rounds.</summary>
    [Model("ring_bell")]
    static Sculpt Bell()
    {
        var s = Thing().Paint(Timber).Box(V(0, .4f, 0), V(.7f, .4f, .4f), .02f); // table
        s.Paint(Brass).Ball(V(-.2f, .95f, 0), V(.26f, .2f, .26f)).Ring(V(-.2f, .85f, 0), .26f, .05f, Level); // bell
        return s.Sheets(V(.35f, .82f, 0)).Cup(V(.55f, .8f, -.2f)).Paint(Rubber).Cone(V(0, .84f, .25f), V(.3f, .84f, .3f), .03f, .05f); // score sheets, a cup and the hammer
    }

    [Model("ring_stool")]
    static Sculpt Stool()
    {
        var s = Thing().Paint(Darker(Cream, .3f)).Drum(0, 0, .3f, .42f, .52f).Paint(Darker(Chrome)).Drum(0, 0, .07f, 0, .42f); // stool
        // The red drum ends at .41, just above the bucket's rim at .4, so it shows as the
        // contents.
        s.Paint(Darker(Chrome, .15f)).Drum(.62f, .1f, .22f, 0, .4f).Paint(Red).Drum(.62f, .1f, .19f, .36f, .41f); // bucket
        return s.Paint(Darker(Cream, .1f)).Box(V(-.05f, .54f, .05f), V(.16f, .02f, .26f), 0, V(0, 20, 0)); // towel
    }
}
