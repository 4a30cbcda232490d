/*
 * Fills one shop lot with a floor, partitions, goods and fronts. Shop picks a livery, puts shelved
 * partitions on the sides that are not fronts, sets goods out on a grid and lets Front draw the
 * open sides. The display methods draw around the origin of the frame that Shop last set with At,
 * and shapes take the paint that was set last. One Random runs through all of it, so an added or
 * removed draw changes whatever is drawn afterwards.
 */
using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shops around the shopping centre's halls. They have no ceilings, so the camera sees inside.</summary>
static class MallWalls
{
    const float High = 2.5f;
    const uint Cut = 0x2a2632;

    public static readonly Architecture Shops = new("shop", Shop) { Hides = 1, Before = .55f };

    static readonly (uint Wall, uint Floor, uint Neon)[] liveries =
    [
        (0x74506c, 0x54404c, 0xff6ac0),
        (0x3c6c74, 0x3c5054, 0x58e0e8),
        (0x84684c, 0x5c4c3c, 0xffb858),
        (0x50588c, 0x40445c, 0xa090ff),
        (0x4c7458, 0x44503f, 0x88e890),
    ];

    /// <summary>
    /// Rail returns the sculpture, so it needs a lambda here: a method group with a return value
    /// does not fit an Action.
    /// </summary>
    static readonly Action<Sculpt, Random>[] displays = [Groceries, Televisions, Balls, Flowers, (s, random) => StoreThings.Rail(s, random)];

    static Sculpt Shop(Lot lot)
    {
        var (w, d, fronts, lit, random) = lot;
        var (wall, floor, neon) = liveries[random.Next(liveries.Length)];
        var s = Thing();
        s.Paint(floor, lit * .1f).Box(V(0, .03f, 0), V(w, .03f, d), 0); // floor
        (lot with { Fronts = ~fronts }).EachFront(
            s,
            half =>
            {
                s.Paint(wall).Box(V(0, High / 2, -.1f), V(half, High / 2, .1f), 0); // partition
                s.Paint(Cut).Box(V(0, High, -.11f), V(half, .03f, .12f), 0); // top of the partition
                for (int i = 0; i < 3; i++)
                {
                    s.Paint(Darker(Cream)).Box(V(0, .4f + i * .6f, -.38f), V(half - .6f, .03f, .22f), 0); // shelf
                    s.Packets(random, V(0, .43f + i * .6f, -.38f), half - .7f, .14f, .42f);
                }
            }
        );
        // A shop has two kinds of goods, and some of them were stolen.
        Action<Sculpt, Random>[] lines = [displays[random.Next(displays.Length)], displays[random.Next(displays.Length)], Counter];
        // Counts the places filled so far; the third one gets the counter. With w = 4 and d = 4
        // the places lie at x = -1.9 and 1.5 and z = -2, .1 and 2.2, so the counter ends the first
        // column. A shop with fewer than three places has none.
        int shown = 0;
        for (float x = -w + 2.1f; x < w - 1.4f; x += 3.4f)
        for (float z = -d + 2; z < d - 1.4f; z += 2.1f)
        {
            s.At(V(x + random.NextSingle() * .6f, 0, z), V(0, random.Next(-14, 15), 0));
            s.Paint(Darker(wall, .35f)).Box(V(0, .06f, 0), V(1.2f, .01f, .85f), 0); // mat
            lines[shown++ == 2 ? 2 : random.Next(2)](s, random);
        }
        lot.EachFront(s, half => Front(s, half, wall, neon, lit, random));
        return s;
    }

    static Sculpt Table(Sculpt s) => s.Paint(Darker(Cream, .5f)).Box(V(0, .35f, 0), V(.85f, .35f, .48f), .03f);

    static void Groceries(Sculpt s, Random random) => Table(s).BothSides((s, z) => s.Packets(random, V(0, .7f, .22f * z), .8f, .16f, .32f));

    static void Televisions(Sculpt s, Random random)
    {
        Table(s).Paint(Rubber).Box(V(0, 1.05f, .1f), V(.68f, .4f, .05f), .02f, V(30, 0, 0)); // set
        for (int i = -2; i <= 2; i++)
            s.Paint(Any(random), .25f).Box(V(i * .24f, 1.08f, .05f), V(.12f, .33f, .02f), 0, V(30, 0, 0)); // test card
    }

    static void Balls(Sculpt s, Random random)
    {
        Table(s);
        for (int i = 0, left = random.Next(4, 9); i < left; i++)
            s.Paint(Any(random)).Ball(V(-.6f + i % 4 * .4f, .87f, i < 4 ? -.22f : .22f), .17f);
    }

    static void Flowers(Sculpt s, Random random)
    {
        foreach (var (_, at) in Around(3, .52f))
        {
            s.Paint(Darker(Chrome)).Drum(at.X, at.Z, .24f, 0, .55f); // bucket
            s.Paint(Leaf).Ball(at + V(0, .65f, 0), V(.38f, .2f, .38f)); // leaves
            s.Paint(Any(random));
            foreach (var (_, off) in Around(4, .19f))
                s.Box(at + off + V(0, .82f, 0), V(.08f, .05f, .08f), .04f); // blooms
        }
    }

    static void Counter(Sculpt s, Random random)
    {
        s.Paint(Darker(Pine, .35f)).Box(V(0, .45f, 0), V(1, .45f, .4f), .04f); // counter
        s.Paint(Rubber).Box(V(-.45f, 1.02f, 0), V(.28f, .13f, .25f), .03f); // till
        s.Paint(0x6ae8a0, .6f).Box(V(-.45f, 1.16f, .08f), V(.18f, .01f, .07f), 0); // figures on the till's display
        // An x from .2 to .7 keeps the tin clear of the till, whose right side is at -.17.
        s.Tin(V(.2f + .5f * random.NextSingle(), .9f, 0), .16f);
    }

    static void Front(Sculpt s, float half, uint wall, uint neon, float lit, Random random)
    {
        // NextSingle stays below 1, so lit works as a chance: at 0 the tube is always dim, at 1
        // always bright.
        float glow = random.NextSingle() < lit ? 1.1f : .15f;
        s.Paint(Stone).BothSides((s, x) => s.Box(V((half - .22f) * x, High / 2 + .1f, -.1f), V(.22f, High / 2 + .1f, .3f), .03f)); // piers
        s.Paint(Darker(wall)).Box(V(0, High - .25f, -.1f), V(half - .4f, .3f, .22f), .02f); // fascia
        // The letters below set no paint, so they share this colour and glow.
        s.Paint(neon, glow).Box(V(0, High + .07f, .06f), V(half - .5f, .035f, .035f), 0); // tube
        for (float x = -MathF.Min(1.2f, half - .9f); x <= MathF.Min(1.2f, half - .9f); x += .4f)
            if (random.Next(3) == 0)
                s.Ring(V(x, High - .25f, .14f), .12f, .04f); // letters
            else
                s.Box(V(x, High - .25f, .14f), V(.05f, .12f + .06f * random.Next(2), .02f), 0, V(0, 0, random.Next(-1, 2) * 18));
        // Strips are .4 wide and centred on the front. For half = 3 the count is (int)12.75 = 12,
        // with centres from -2.2 to 2.2, so the awning stays inside the front.
        for (int i = 0, count = (int)((half - .45f) * 5); i < count; i++)
            s.Paint(i % 2 == 0 ? wall : Darker(Cream, .2f)).Box(V((i - (count - 1) / 2f) * .4f, 1.8f, .34f), V(.2f, .02f, .36f), 0, V(22, 0, 0)); // awning
        if (half < 2)
            return;
        // Half the width of one window, which reaches from the door post at .9 to half - .4, just
        // inside the pier. For half = 3 it is .85, so the window runs from .9 to 2.6 and the pier
        // begins at 2.56.
        float pane = (half - 1.3f) / 2;
        s.BothSides(
            (s, x) =>
            {
                s.Paint(wall).Box(V((.9f + pane) * x, .25f, -.2f), V(pane, .25f, .4f), .02f); // window sill
                s.Packets(random, V((.9f + pane) * x, .5f, -.1f), pane - .15f, .18f, .5f);
                s.Paint(Brass).Box(V(.9f * x, 1, .16f), V(.04f, 1, .04f), 0); // door post
            }
        );
        // The lowest slat starts at .3, .8 or 1.3, which decides how far the shutter is open. From
        // 1.3 there are four slats.
        for (float y = .3f + random.Next(3) * .5f; y < 1.9f; y += .16f)
            s.Paint(Darker(Chrome)).Box(V(0, y, .1f), V(.88f, .06f, .02f), 0); // shutter
    }
}
