/*
 * Covers a lot with square cells of side 2, each holding either a rack with one kind of goods or a
 * stretch of aisle. Build moves the frame to the middle of a cell, and Bay, Aisle and the load
 * methods draw around that origin. Bay puts up the steel and then calls one random entry of loads,
 * which sets its goods at the height Deck, the top face of the shelf. The signs on the fronts come
 * last.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The hardware store's racks: steel shelves with a pallet in each, and aisles between them.</summary>
static class Racking
{
    public static readonly Architecture Bays = new("rack", Build) { Hides = 1 };

    static readonly Action<Sculpt, Random>[] loads = [Cartons, Sacks, Rolls, Boards, Pots, Lavatories, Bricks];

    static Sculpt Build(Lot lot)
    {
        var (w, d, fronts, _, random) = lot;
        var s = Thing();
        s.Paint(0x3c4446).Box(V(0, .01f, 0), V(w, .01f, d), 0); // floor
        // Cells reach 1 to either side of x and z, so a whole w and d are covered exactly: w = 4
        // gives x = -3, -1, 1 and 3.
        for (float x = -w + 1; x < w; x += 2)
        for (float z = -d + 1; z < d; z += 2)
        {
            s.At(V(x, 0, z));
            // True for the row of cells directly behind a south or north front. Those cells get
            // racks even in the aisle's column, so the aisle does not run out to the front.
            bool inFront = fronts.HasFlag(Sides.South) && z < -d + 2 || fronts.HasFlag(Sides.North) && z > d - 2;
            // Lets through one column at most, and not the last one. With w = 4 that is x = 1;
            // with w = 5 the cells lie at x = 0 and 2, so there is no aisle.
            if (x > 0 && x < 2 && x < w - 2 && !inFront)
                Aisle(s, random);
            else
                Bay(s, random);
        }
        lot.EachFront(s, half => Sign(s, half, random));
        return s;
    }

    static void Aisle(Sculpt s, Random random)
    {
        s.Paint(0x846038).BothSides((s, e) => s.Box(V(.7f * e, .025f, 0), V(.04f, .005f, 1), 0)); // lines
        if (random.Next(3) == 0)
            s.Paint(0x7c664c).Box(V(0, .25f, 0), V(.32f, .25f, .4f), .02f, V(0, random.Next(90), 0)); // a fallen carton
    }

    static void Bay(Sculpt s, Random random)
    {
        s.Paint(0x34547c).BothSides((s, a) => s.BothSides((s, b) => s.Box(V(.93f * a, 1.2f, .93f * b), V(.05f, 1.2f, .05f), 0))); // uprights
        s.Paint(0x54442f).Box(V(0, .4f, 0), V(.8f, .4f, .8f), 0); // goods in the dark below
        s.Paint(0x8c5834).BothSides((s, e) => s.Box(V(0, 1.5f, .93f * e), V(.9f, .06f, .04f), 0).Box(V(.93f * e, 1.5f, 0), V(.04f, .06f, .9f), 0)); // beams
        s.Paint(Darker(Pine, .55f)).Box(V(0, 1.5f, 0), V(.88f, .03f, .88f), 0); // deck
        loads[random.Next(loads.Length)](s, random);
    }

    /// <summary>The department's sign, tilted so that it can be read from above.</summary>
    static void Sign(Sculpt s, float half, Random random)
    {
        if (half < 2.5f)
            return; // would overlap the sign around the corner
        var tilt = V(-50, 0, 0);
        s.Paint(0x9c582c).Box(V(0, 2.5f, -.1f), V(.9f, .34f, .04f), .03f, tilt); // board
        s.Paint(Darker(Cream, .15f)).Disc(V(-.55f, 2.52f, -.08f), .22f, .03f, 0, tilt); // number on the board
        for (float x = -.15f; x < .75f; x += .2f)
            s.Box(V(x, 2.52f, -.08f), V(.06f, .1f + .06f * random.Next(2), .03f), 0, tilt); // letters
    }

    // ---- goods on a shelf ----

    const float Deck = 1.53f;

    static uint Dusty(Random random) => Darker(Brush.Mix(Any(random), Stone, .25f), .2f);

    /// <summary>
    /// The middles of the shelf's four quarters, at -.4 and .4 on both axes. i / 2 is an integer
    /// division: i = 0 and 1 give the row at z = -.4, i = 2 and 3 the row at .4.
    /// </summary>
    static IEnumerable<Vector3> Quarters => Enumerable.Range(0, 4).Select(i => V(i % 2 * .8f - .4f, Deck, i / 2 * .8f - .4f));

    static void Cartons(Sculpt s, Random random)
    {
        // Skips the first quarter half of the time, which leaves a gap in the stack.
        foreach (var at in Quarters.Skip(random.Next(2)))
        {
            // Half the carton's height, so the tape at high * 2 lies on its top face.
            float high = .2f + .1f * random.Next(3);
            s.Paint(Darker(0x7c664c, random.Next(3) * .08f)).Box(at + V(0, high, 0), V(.35f, high, .35f), 0); // carton
            s.Paint(0x54442f).Box(at + V(0, high * 2, 0), V(.05f, .005f, .35f), 0); // tape
        }
    }

    static void Sacks(Sculpt s, Random random)
    {
        // Drawn once before the loop, so that all sacks on a shelf match.
        uint paint = Dusty(random);
        foreach (var at in Quarters)
        {
            s.Paint(paint).Box(at + V(0, .18f, 0), V(.37f, .18f, .34f), .14f); // sack
            s.Paint(Darker(Cream)).Box(at + V(0, .36f, 0), V(.16f, .005f, .11f), 0); // label
        }
    }

    static void Rolls(Sculpt s, Random random)
    {
        uint paint = Dusty(random);
        for (int i = 0; i < 4; i++)
            s.Paint(Darker(paint, i % 2 * .15f)).Disc(V(-.6f + i * .4f, Deck + .19f, 0), .18f, .82f, 0);
    }

    static void Boards(Sculpt s, Random random)
    {
        // Six boards lie side by side in the lower layer. i / 6 becomes 1 from the seventh on,
        // which lifts the last three by .14 into a second layer.
        for (int i = 0; i < 9; i++)
            s.Paint(Darker(Pine, .15f + random.Next(4) * .07f))
                .Box(V(random.Next(-1, 2) * .08f, Deck + .07f + i / 6 * .14f, -.7f + i % 6 * .28f), V(.85f, .06f, .12f), 0);
    }

    static void Pots(Sculpt s, Random random)
    {
        foreach (var at in Quarters)
        {
            s.Paint(Darker(Chrome)).Drum(at.X, at.Z, .33f, Deck, Deck + .45f); // pot
            s.Paint(Any(random)).Drum(at.X, at.Z, .26f, Deck + .45f, Deck + .47f); // lid
        }
    }

    static void Lavatories(Sculpt s, Random random) =>
        s.BothSides(
            (s, x) =>
            {
                // The paint has to be set again on both sides, because the drum below leaves its
                // dark colour behind. The bowl shares the cistern's colour.
                s.Paint(0x8c969c).Box(V(.42f * x, Deck + .35f, .5f), V(.3f, .35f, .15f), .05f); // cistern
                s.Box(V(.42f * x, Deck + .18f, -.05f), V(.27f, .18f, .42f), .17f); // bowl
                s.Paint(0x34484c).Drum(.42f * x, -.12f, .16f, Deck + .3f, Deck + .37f); // inside of the bowl
            }
        );

    static void Bricks(Sculpt s, Random random)
    {
        // Three stacks across and four deep, with their tops at .2 or .34 above the deck.
        for (int i = 0; i < 12; i++)
            s.Paint(Darker(0x844c3c, random.Next(3) * .1f))
                .Box(V(-.54f + i % 3 * .54f, Deck + .1f, -.6f + i / 3 * .4f), V(.25f, .1f + .14f * random.Next(2), .18f), 0);
    }
}
