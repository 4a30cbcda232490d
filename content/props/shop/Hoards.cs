/*
 * Models what lies in an open box and lists it by name. Boxes registers the entries of All as
 * shapes of their own and also builds them into its pictures of open boxes. Most contents are
 * placed relative to Rim, on a bed that fills the box, and Heap spreads seven copies of one object
 * over such a bed. Chip and Diamond serve both the heaps and the mixed box.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The contents of open boxes.</summary>
static class Hoards
{
    /// <summary>The height of a chest's rim.</summary>
    const float Rim = .46f;
    const uint Steel = 0xa8b4c8,
        Green = 0x48b828,
        Blue = 0x2480e8,
        Purple = 0x9440e0,
        Orange = 0xf07c18,
        Ice = 0x38c8f0;

    /// <summary>
    /// The keys are also written out in Boxes, which looks them up here while registering and would
    /// throw for an unknown one. Renaming an entry means changing both.
    /// </summary>
    public static readonly Dictionary<string, Action<Sculpt>> All = new()
    {
        ["gold"] = Gold,
        ["purse"] = Purse,
        ["mixed"] = Mixed,
        ["goods"] = Goods,
        ["energy"] = Energy,
        ["medals"] = s => Heap(s, 0x7c1c30, (at, _) => Medal(s, at)),
        ["diamonds"] = s => Heap(s, 0x14588c, (at, i) => Diamond(s, at, .085f, i * 37)),
        ["chips"] = s => Chips(s, Steel),
        ["green"] = s => Chips(s, Green),
        ["blue"] = s => Chips(s, Blue),
        ["purple"] = s => Chips(s, Purple),
        ["orange"] = s => Chips(s, Orange),
        ["prism"] = s => Chips(s, Green, Purple, Orange, Blue, 0xf04878),
    };

    /// <summary>
    /// Boxes uses this both to register a shape and to find it again, so the two names agree.
    /// </summary>
    public static string Shape(string hoard) => "hoard_" + hoard;

    /// <summary>
    /// A flat slab with a mound on it that rises .15 above Rim. Contents have to lie higher than
    /// that or they sink in.
    /// </summary>
    static void Bed(Sculpt s, uint color, float shine = 0) =>
        s.Paint(color, shine).Box(V(0, Rim, 0), V(.44f, .045f, .3f), .03f).Ball(V(0, Rim, 0), V(.4f, .15f, .25f));

    /// <summary>Three rows of the same object, each higher than the one in front.</summary>
    static void Heap(Sculpt s, uint bed, Action<Vector3, int> thing)
    {
        // Two places at the back, three in the middle and two in front, as offsets from Rim.
        // Heights fall from about .3 to .12 towards the front, so the front row doesn't hide the
        // others.
        Vector3[] places =
        [
            V(-.15f, .29f, -.13f),
            V(.14f, .31f, -.14f),
            V(-.29f, .18f, 0),
            V(0, .23f, .02f),
            V(.29f, .17f, .01f),
            V(-.16f, .13f, .19f),
            V(.17f, .12f, .2f),
        ];
        Bed(s, bed);
        foreach (var (i, place) in places.Index())
            thing(place + V(0, Rim, 0), i);
    }

    static void Gold(Sculpt s)
    {
        Bed(s, 0xb4600c, .2f);
        Valuables.Scatter(s, V(0, Rim + .06f, 0), V(.39f, .12f, .25f), 24, .075f);
    }

    static void Purse(Sculpt s)
    {
        // Uses heights of its own instead of Rim, because this lies in the present, whose body
        // ends at .53. The mound reaches .60.
        s.Paint(0xb4600c, .2f).Ball(V(0, .52f, 0), V(.33f, .08f, .3f));
        Valuables.Scatter(s, V(0, .59f, 0), V(.25f, .06f, .23f), 14, .07f);
    }

    // The shop's boxes contain random items.
    static void Mixed(Sculpt s)
    {
        // The gold comes with its bed, and the rest is set on top of it, at least .17 above Rim.
        Gold(s);
        Chip(s, V(-.27f, Rim + .2f, -.04f), Green);
        Chip(s, V(.02f, Rim + .27f, -.08f), Purple);
        Chip(s, V(.28f, Rim + .19f, -.02f), Blue);
        Chip(s, V(-.11f, Rim + .17f, .16f), Steel);
        Diamond(s, V(.16f, Rim + .17f, .17f), .06f, 20);
    }

    static void Energy(Sculpt s)
    {
        Bed(s, 0xc8a050); // straw
        // The middle can stands .1 higher and .11 further back than the outer two, which get
        // opposite values of 7 so that they mirror each other.
        foreach (int side in (int[])[-1, 0, 1])
            Valuables.Can(s, V(side * .26f, Rim - (side == 0 ? .18f : .28f), side == 0 ? -.06f : .05f), side * -7);
    }

    static void Goods(Sculpt s)
    {
        Bed(s, 0xc8a050); // straw
        s.Paint(0xb87838)
            .Box(V(-.2f, Rim + .22f, -.16f), V(.06f, .24f, .025f), .012f, V(0, 0, 16))
            .Box(V(-.06f, Rim + .24f, -.19f), V(.06f, .26f, .025f), .012f, V(0, 0, -6)); // boards
        s.Paint(0x8890a0).Box(V(.03f, Rim + .18f, .03f), V(.1f, .08f, .09f), .04f, V(15, 30, 10)); // stone
        s.Paint(0xe09840).Ball(V(-.2f, Rim + .14f, .15f), V(.17f, .08f, .09f)); // loaf
        s.Paint(0x48a8f0, .2f).Disc(V(.25f, Rim + .2f, -.1f), .085f, .15f, .04f, V(90, 0, 0)); // bottle
        s.Paint(0xf0f4f8).Disc(V(.25f, Rim + .38f, -.1f), .04f, .04f, .01f, V(90, 0, 0)); // cap of the bottle
        var kit = V(.22f, Rim + .14f, .18f);
        // The kit has no Paint of its own and takes the white of the bottle's cap. The bars of the
        // cross are .01 deeper than the kit, so they show on its front and back.
        s.Box(kit, V(.12f, .09f, .04f), .02f); // first aid
        s.Paint(0x30a048).Box(kit, V(.06f, .02f, .05f), .005f).Box(kit, V(.02f, .06f, .05f), .005f); // cross of the first-aid kit
    }

    /// <summary>
    /// Needs at least one colour, since the first one also tints the bed. Colours repeat when there
    /// are fewer than places: with the five of the prism, the last two chips are green and purple
    /// again.
    /// </summary>
    static void Chips(Sculpt s, params uint[] colors) => Heap(s, Brush.Mix(colors[0], 0, .55f), (at, i) => Chip(s, at, colors[i % colors.Length]));

    static void Chip(Sculpt s, Vector3 at, uint color)
    {
        s.Paint(color, .1f).Disc(at, .1f, .026f, .01f); // wheel
        // A bar runs through the middle and makes two teeth, so four bars over half a turn give
        // eight. They reach .025 beyond the wheel.
        for (int degrees = 0; degrees < 180; degrees += 45)
            s.Box(at, V(.125f, .026f, .024f), .012f, V(0, 0, degrees)); // teeth
        s.Paint(Brush.Mix(color, 0, .55f)).Box(at, V(.055f, .015f, .036f), .006f).Box(at, V(.015f, .055f, .036f), .006f); // cross
    }

    /// <summary>
    /// A cube, with size as half its edge. Turns of 45 and 35 degrees stand it nearly on a corner,
    /// and yaw keeps the stones of a heap from looking alike.
    /// </summary>
    static void Diamond(Sculpt s, Vector3 at, float size, float yaw) => s.Paint(Ice, .3f).Box(at, new Vector3(size), .012f, V(35, yaw, 45));

    static void Medal(Sculpt s, Vector3 at)
    {
        // The two strips lean apart, and their lower ends disappear inside the medal.
        s.Paint(0xd83848).BothSides((s, d) => s.Box(at + V(.045f * d, .12f, -.01f), V(.032f, .07f, .014f), .005f, V(0, 0, -20 * d))); // ribbon
        s.Paint(0xe8a41c, .15f).Disc(at, .105f, .026f, .012f); // medal
        s.Paint(0xfff0b0, .2f).Box(at, V(.04f, .04f, .036f), .008f, V(0, 0, 45)); // mark on the medal
    }
}
